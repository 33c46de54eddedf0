import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { isEnemyPartyWipedOut } from "../../line-up";
import { tell } from "../../moments";
import { CritterPhase } from "../bases/critter-phase";

/** All that happens because a creature has entered: what lies on the field, its ability, what it holds. */
export class PostSummonPhase extends CritterPhase {
  override start(): void {
    const critter = this.getCritter();
    if (critter) {
      enter(critter);
    }
    this.end();
  }
}
phases.register("PostSummonPhase", PostSummonPhase);

function enter(critter: Critter): void {
  if (critter.status?.effect === StatusEffect.TOXIC) {
    critter.status.toxicTurnCount = 0;
  }
  // The attack that has brought the creature in may also have won the battle.
  const traps = isEnemyPartyWipedOut() ? [] : globalScene.arena.getTags("ArenaTrapTag");
  for (const trap of traps) {
    trap.meet(globalScene.arena, critter);
  }
  if (globalScene.currentBattle!.isBattleMysteryEncounter()) {
    critter.lapseTag(BattlerTagType.MYSTERY_ENCOUNTER_POST_SUMMON);
  }
  tell("entered", { critter });
  for (const ally of critter.getAlliedField()) {
    tell("alliesGathered", { critter: ally });
  }
}

/** Shows everybody that the creature is shiny. */
export class ShinySparklePhase extends CritterPhase {
  override start(): void {
    this.getCritter()?.sparkle();
    globalScene.time.delayedCall(1000, () => this.end());
  }
}
phases.register("ShinySparklePhase", ShinySparklePhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    PostSummonPhase: typeof PostSummonPhase;
    ShinySparklePhase: typeof ShinySparklePhase;
  }
}
