import { forgetUnknownMoveAnims } from "../../anims/first-animations";
import { BattleSpec, BattleType } from "../../core/enums/battle";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { SpeciesId } from "../../core/enums/species-id";
import { BiomeId } from "../../core/enums/world";
import { phases } from "../../core/phase";
import { randSeedInt } from "../../core/random";
import { fieldFx } from "../../core/rendering/sprite-fx";
import { NewArenaEvent } from "../../core/scene-events";
import { Arena } from "../../field/arena";
import type { PlayerCritter } from "../../field/player-critter";
import { freePassingFiles } from "../../loading/passing-files";
import { startingWave } from "../../run/starting-wave";
import { Battle } from "../battle";
import type { BattleScene } from "../battle-scene";
import { ask, tell } from "../moments";
import { type GivenWave, planWave } from "./wave-plan";

/** Opens a wave as it is planned, with what the run passes on its way there. */
export function newBattle(scene: BattleScene, waveIndex: number | undefined, given: GivenWave = {}): Battle {
  scene.callingCardExtraTurn = false;
  scene.callingCardSpikeDone = false;
  // What the last wave put off does not happen in this one.
  scene.nextCommandPhaseQueue = [];
  scene.taviAI = undefined;
  scene.dorrinAI = undefined;
  const wave = waveIndex || (scene.currentBattle ? scene.currentBattle.waveIndex + 1 : startingWave);
  scene.resetSeed(wave);
  const lastField = scene.getPlayerField();
  const guardian = ask("guardian", { wave });

  const plan = planWave(scene, wave, lastField, !!guardian, given);
  const lastBattle = scene.currentBattle;
  const lastLevelCap = scene.getMaxExpLevel();
  scene.lastEnemyTrainer = lastBattle?.trainer ?? null;
  scene.lastMysteryEncounter = lastBattle?.mysteryEncounter ?? null;
  if (plan.battleType === BattleType.MYSTERY_ENCOUNTER) {
    plan.double = false;
  }
  if (lastBattle?.double && !plan.double) {
    scene.tryRemovePhase((phase) => phases.is(phase, "SwitchPhase"));
    lapseCommanded(lastField);
  }

  scene.executeWithSeedOffset(
    () => (scene.currentBattle = new Battle(scene.gameMode, wave, plan.battleType, plan.trainer, plan.double)),
    wave << 3,
    scene.waveSeed,
  );
  const battle = scene.currentBattle!;
  battle.guardianBoss = guardian;
  battle.incrementTurn();
  tell("waveBegun", { wave });
  for (const critter of scene.party) {
    critter.lastAttacker = null;
  }
  if (battle.battleType === BattleType.MYSTERY_ENCOUNTER) {
    battle.mysteryEncounterType = given.mysteryEncounterType;
  }
  if (!waveIndex && lastBattle) {
    moveOn(scene, lastBattle, battle, lastField, lastLevelCap);
  }
  return battle;
}

function lapseCommanded(field: PlayerCritter[]): void {
  for (const critter of field) {
    critter.lapseTag(BattlerTagType.COMMANDED);
  }
}

/** Leads from the last wave into the new one. */
function moveOn(
  scene: BattleScene,
  lastBattle: Battle,
  battle: Battle,
  lastField: PlayerCritter[],
  lastLevelCap: number,
): void {
  const { gameMode, arena } = scene;
  const { waveIndex } = lastBattle;
  const isNewBiome =
    waveIndex % 10 === 0 ||
    (gameMode.hasShortBiomes && waveIndex % 5 === 0) ||
    ((gameMode.hasShortBiomes || gameMode.isDaily) && waveIndex % 50 === 49);
  const resetsField =
    isNewBiome ||
    [BattleType.TRAINER, BattleType.MYSTERY_ENCOUNTER].includes(battle.battleType) ||
    battle.battleSpec === BattleSpec.FINAL_BOSS;

  for (const enemy of lastBattle.enemyParty) {
    enemy.destroy();
  }
  scene.trySpreadMirevax();
  if (!isNewBiome && battle.waveIndex % 10 === 5) {
    arena.updatePoolsForTimeOfDay();
  }
  if (resetsField) {
    resetField(scene, battle, lastField);
  }
  for (const critter of scene.party) {
    scene.triggerCritterFormChange(critter, "SpeciesFormChangeTimeOfDayTrigger");
  }
  freePassingFiles(scene);
  forgetUnknownMoveAnims([...scene.party, ...scene.getEnemyParty()]);
  if (!isNewBiome) {
    scene.pushPhase(phases.create("NextEncounterPhase"));
    return;
  }
  scene.pushPhase(phases.create("SelectBiomePhase"));
  scene.pushPhase(phases.create("NewBiomeEncounterPhase"));
  if (scene.getMaxExpLevel() > lastLevelCap) {
    scene.pushPhase(phases.create("LevelCapPhase"));
  }
}

function resetField(scene: BattleScene, battle: Battle, lastField: PlayerCritter[]): void {
  scene.arena.resetArenaEffects();
  lapseCommanded(lastField);
  lastField.forEach((critter, fieldIndex) => {
    if (critter.isOnField()) {
      scene.pushPhase(phases.create("ReturnPhase", fieldIndex));
    }
  });
  const isFinalStretch = scene.gameMode.isClassic && battle.waveIndex > 180 && battle.waveIndex <= 190;
  for (const critter of scene.party) {
    critter.resetBattleData();
    critter.resetLucara();
    tell("battleForgotten", { critter });
    if (critter.hasSpecies(SpeciesId.DOMESHELL) || isFinalStretch) {
      scene.arena.playerLucarasUsed = 0;
    }
  }
  if (!scene.trainer.visible) {
    scene.pushPhase(phases.create("ShowTrainerPhase"));
  }
}

export function newArena(scene: BattleScene, biome: BiomeId, playerFaints: number | undefined): Arena {
  scene.arena = new Arena(biome, BiomeId[biome].toLowerCase(), playerFaints);
  scene.eventTarget.dispatchEvent(new NewArenaEvent());
  if (scene.arenaBg) {
    fieldFx(scene.arenaBg).terrainColorRatio = scene.arena.getBgTerrainColorRatioForBiome();
  }
  return scene.arena;
}

export function trySpreadMirevax(scene: BattleScene): void {
  const { party } = scene;
  const caughtNow = new Set<PlayerCritter>();
  party.forEach((critter, slot) => {
    if (!critter.mirevax || caughtNow.has(critter)) {
      return;
    }
    scene.executeWithSeedOffset(
      () => {
        for (const neighbour of [party[slot - 1], party[slot + 1]]) {
          if (neighbour && !neighbour.mirevax && randSeedInt(10) === 0) {
            neighbour.mirevax = true;
            caughtNow.add(neighbour);
          }
        }
      },
      scene.currentBattle!.waveIndex + (slot << 8),
    );
  });
}
