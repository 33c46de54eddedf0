import type { BattlerIndex } from "../../core/enums/battle";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { Stat } from "../../core/enums/creature";
import type { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import type { BattleStat } from "../../core/rules/stats";
import { CritterMove } from "../../field/critter-move";
import { getEncounter } from "../current";
import { queueEncounterMessage } from "../texts";
import type { EnemyCritterConfig } from "./enemy-config";

// What an encounter's enemies do before the player has a say.

/** For an enemy's config: as it enters it raises its own stats, after the message if there is one. */
export function raisesStatsOnEntry(
  stats: readonly BattleStat[],
  stages: number,
  messageKey?: string,
): Pick<EnemyCritterConfig, "tags" | "mysteryEncounterBattleEffects"> {
  return {
    tags: [BattlerTagType.MYSTERY_ENCOUNTER_POST_SUMMON],
    mysteryEncounterBattleEffects: (enemy) => {
      if (messageKey) {
        queueEncounterMessage(messageKey);
      }
      globalScene.unshiftPhase(
        phases.create("StatStageChangePhase", enemy.getBattlerIndex(), true, [...stats], stages),
      );
    },
  };
}

/** It is made before the first commands, and costs no PP. */
export function addOpeningMove(user: BattlerIndex, move: MoveId, target: BattlerIndex): void {
  getEncounter().startOfBattleEffects.push({
    sourceBattlerIndex: user,
    targets: [target],
    move: new CritterMove(move),
  });
}

/** What an angry wild creature raises: early in a run it does not hit harder yet. */
export function getEnragedStats(): BattleStat[] {
  const { ATK, DEF, SPATK, SPDEF, SPD } = Stat;
  return globalScene.currentBattle!.waveIndex < 50 ? [DEF, SPDEF, SPD] : [ATK, DEF, SPATK, SPDEF, SPD];
}
