/*
 * Gives a freshly built enemy what sets it apart from other creatures, and turns an enemy into a
 * member of the player's party. Traits are first translated for the general creation code;
 * finishEnemyCritter then applies trainer slot, boss state and overrides, and rolls moves and
 * shininess only for an enemy without saved data. The remaining functions answer for its place on
 * the field, fill its moveset and move it over to the player's side.
 */
import { isPartyFull } from "../../battle/line-up";
import { BattlerIndex } from "../../core/enums/battle";
import { AiType, StatusEffect } from "../../core/enums/creature";
import type { SnareballType } from "../../core/enums/item";
import { MoveId } from "../../core/enums/move-id";
import { ChallengeId } from "../../core/enums/run";
import { SpeciesId } from "../../core/enums/species-id";
import { TrainerSlot } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { Overrides } from "../../core/overrides";
import { Status } from "../../core/rules/status";
import { critterEvolutions, critterPrevolutions } from "../../data/evolutions/critter-evolutions";
import type { CritterData } from "../../save/critter-data";
import type { Critter } from "../critter";
import { CritterMove } from "../critter-move";
import type { EnemyCritter } from "../enemy-critter";
import type { PlayerCritter } from "../player-critter";
import type { CritterTraits } from "./life/creation";
import * as movesets from "./moveset/moveset-generation";

export interface EnemyTraits {
  isBoss?: boolean;
  shinyLock?: boolean;
  dataSource?: CritterData;
}

/**
 * Without saved data the traits stay undefined, apart from shiny, which becomes false. A shiny
 * lock drops the saved variant along with the shininess.
 */
export function toCritterTraits({ shinyLock, dataSource }: EnemyTraits): CritterTraits {
  const { abilityIndex, formIndex, gender, nature, shiny = false, variant } = dataSource ?? {};
  const looks = shinyLock ? { shiny: false } : { shiny, variant };
  return { abilityIndex, formIndex, gender, nature, ...looks, dataSource };
}

export function finishEnemyCritter(
  enemy: EnemyCritter,
  trainerSlot: TrainerSlot,
  { isBoss, shinyLock, dataSource: source }: EnemyTraits,
): void {
  enemy.trainerSlot = trainerSlot;
  // The party's current length is the index the enemy will have if it is appended next; outside a
  // battle it is 0.
  enemy.initialTeamIndex = globalScene.currentBattle?.enemyParty.length ?? 0;
  if (isBoss) {
    enemy.setBoss(true, source?.bossSegments);
  }
  if (Overrides.OPP_STATUS_OVERRIDE !== StatusEffect.NONE) {
    enemy.status = new Status(Overrides.OPP_STATUS_OVERRIDE, 0, 4);
  }
  enemy.gender = Overrides.OPP_GENDER_OVERRIDE ?? enemy.gender;
  const formOverride = Overrides.OPP_FORM_OVERRIDES[enemy.species.speciesId];
  // A form override is ignored when the species has no form at that index.
  if (formOverride !== undefined && enemy.species.forms[formOverride]) {
    enemy.setForm(formOverride);
  }
  // Saved data already brings its own moves and looks, so rolling here would overwrite them. The
  // evolution conditions come after the moveset, because generating the moves afterwards would
  // replace a move they had put in.
  if (!source) {
    enemy.generateAndPopulateMoveset();
    rollShininess(enemy, shinyLock);
    enforceEvolutionConditions(enemy);
  }
  enemy.aiType = isBoss || enemy.hasTrainer() ? AiType.SMART : AiType.SMART_RANDOM;
}

/**
 * The lock and a false override both skip the roll. A true override is applied after it and makes
 * the enemy shiny whatever came before.
 */
function rollShininess(enemy: EnemyCritter, shinyLock?: boolean): void {
  if (shinyLock || Overrides.OPP_SHINY_OVERRIDE === false) {
    enemy.shiny = false;
  } else {
    enemy.trySetShiny();
  }
  if (!enemy.shiny && Overrides.OPP_SHINY_OVERRIDE) {
    enemy.shiny = true;
    enemy.initShinySparkle();
  }
  if (enemy.shiny) {
    enemy.variant = enemy.generateShinyVariant();
    enemy.variant = Overrides.OPP_VARIANT_OVERRIDE ?? enemy.variant;
  }
  // Each shiny half adds its variant plus one: a shiny of variant 2 fused with a shiny of variant
  // 0 has 3 + 1 = 4 luck.
  enemy.luck = (enemy.shiny ? enemy.variant + 1 : 0) + (enemy.fusionShiny ? enemy.fusionVariant + 1 : 0);
}

/** Whoever evolved by knowing a move, or as a female, knows it and is one. */
function enforceEvolutionConditions(enemy: EnemyCritter): void {
  let species = enemy.species.speciesId;
  // Walks back one evolution at a time until a species has no earlier stage, so a third-stage
  // enemy passes through twice and meets the conditions of both evolutions.
  for (let before = critterPrevolutions[species]; before !== undefined; before = critterPrevolutions[species]) {
    const target = species;
    // One species may evolve in several ways, so the entry must lead to the stage just left. An
    // entry with a form key must also match the enemy's present form, while a null key fits any
    // form.
    const taken = critterEvolutions[before]?.find(
      ({ speciesId, evoFormKey }) => speciesId === target && (evoFormKey === null || evoFormKey === enemy.getFormKey()),
    );
    taken?.condition?.enforceFunc?.(enemy);
    species = before;
  }
}

/** -1 off the field, as for the player's side. */
export function getBattlerIndex(enemy: EnemyCritter): BattlerIndex {
  const fieldIndex = enemy.getFieldIndex();
  return fieldIndex === -1 ? -1 : BattlerIndex.ENEMY + fieldIndex;
}

export function getTrainerSlotOf(critter: Critter): TrainerSlot {
  // The property itself tells an enemy from other creatures, which count as the trainer's.
  return "trainerSlot" in critter ? (critter as EnemyCritter).trainerSlot : TrainerSlot.TRAINER;
}

export function generateAndPopulateMoveset(enemy: EnemyCritter, formIndex: number | undefined): void {
  if (enemy.species.speciesId === SpeciesId.BRUSHET) {
    // The callback builds a separate CritterMove for each slot; one shared object would make the
    // four slots share their state.
    enemy.moveset = Array.from({ length: 4 }, () => new CritterMove(MoveId.SKETCH));
  } else if (enemy.species.speciesId === SpeciesId.VORLAXIS) {
    // An explicit form index wins over the enemy's own, so moves can be chosen for a form it
    // hasn't taken yet.
    enemy.moveset = getFinalBossMoveset(formIndex ?? enemy.formIndex);
  } else {
    movesets.generateAndPopulateMoveset(enemy);
  }
}

function getFinalBossMoveset(formIndex: number): CritterMove[] {
  const third = globalScene.gameMode.hasChallenge(ChallengeId.INVERSE_BATTLE)
    ? MoveId.THUNDERBOLT
    : MoveId.FLAMETHROWER;
  return formIndex === 0
    ? [MoveId.ETERNABEAM, MoveId.SLUDGE_BOMB, third, MoveId.COSMIC_POWER].map((move) => new CritterMove(move))
    : [
        new CritterMove(MoveId.TOWERIZE_CANNON),
        new CritterMove(MoveId.CROSS_POISON),
        new CritterMove(third),
        // It heals itself less often than others could.
        new CritterMove(MoveId.RECOVER, 0, -4),
      ];
}

/**
 * Returns null for a full party before anything on the enemy is touched. Otherwise a battle must
 * be under way, since the wave is read from it.
 */
export function addToParty(enemy: EnemyCritter, snareball: SnareballType, slotIndex: number): PlayerCritter | null {
  const party = globalScene.getPlayerParty();
  const maxSize = globalScene.getPartyMaxSize();
  if (isPartyFull()) {
    return null;
  }
  // The details of the meeting are written to the enemy first, because it then serves as the data
  // source for the new creature.
  enemy.snareball = snareball;
  enemy.metLevel = enemy.level;
  enemy.metBiome = globalScene.arena.biomeType;
  enemy.metWave = globalScene.currentBattle!.waveIndex;
  enemy.metSpecies = enemy.species.speciesId;
  const critter = globalScene.addPlayerCritter(enemy.species, enemy.level, { dataSource: enemy });
  // Whoever had called it in for the battle has lost it.
  delete critter.customCritterData.jiehuReleaseOnExit;
  // A valid slot pushes the later members back by one; a negative or too large index puts the
  // creature at the end.
  party.splice(slotIndex >= 0 && slotIndex < maxSize ? slotIndex : party.length, 0, critter);
  critter.resetTurnData();
  critter.setVisible(false);
  globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeActiveTrigger", { delayed: true });
  return critter;
}
