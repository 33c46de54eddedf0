import { LUMNAR_FUSING_ITEMS } from "../../core/enums/form-change-item";
import { SpeciesId } from "../../core/enums/species-id";
import { TrainerSlot } from "../../core/enums/trainer";
import { Overrides } from "../../core/overrides";
import { type Phase, phases } from "../../core/phase";
import { randSeedInt } from "../../core/random";
import { getIvsFromId } from "../../core/rules/stats";
import { critterFormChanges } from "../../data/forms/critter-form-changes";
import type { SpeciesFormChange } from "../../data/forms/form-change";
import type { FormChangeTriggerName } from "../../data/forms/triggers";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";
import type { EnemyTraits } from "../../field/critter/enemy";
import type { CritterTraits } from "../../field/critter/life/creation";
import { refuseForm } from "../../field/critter/life/forms";
import { EnemyCritter } from "../../field/enemy-critter";
import { PlayerCritter } from "../../field/player-critter";
import type { BattleScene } from "../battle-scene";
import { tell } from "../moments";

/** Six values for every enemy; -1 leaves a roll as it is. */
const OPPONENT_IVS = [Overrides.OPP_IVS_OVERRIDE]
  .flat()
  .flatMap((value, _i, all) => (all.length === 1 ? Array.from({ length: 6 }, () => value) : [value]))
  .map((value) => (typeof value !== "number" || Number.isNaN(value) || value > 31 ? -1 : value));

export function addPlayerCritter(
  species: CritterSpecies,
  level: number,
  traits?: CritterTraits,
  postProcess?: (critter: PlayerCritter) => void,
): PlayerCritter {
  const critter = new PlayerCritter(species, level, traits);
  tell("creatureMade", { critter });
  postProcess?.(critter);
  critter.init();
  return critter;
}

export interface NewEnemy extends EnemyTraits {
  /** Has the last word before it is shown. */
  postProcess?: (critter: EnemyCritter) => void;
}

export function addEnemyCritter(
  scene: BattleScene,
  species: CritterSpecies,
  level: number,
  trainerSlot: TrainerSlot,
  { isBoss = false, shinyLock, dataSource, postProcess }: NewEnemy = {},
): EnemyCritter {
  const wave = scene.currentBattle?.waveIndex ?? 0;
  if (Overrides.OPP_LEVEL_OVERRIDE > 0) {
    level = Overrides.OPP_LEVEL_OVERRIDE;
  }
  if (Overrides.OPP_SPECIES_OVERRIDE) {
    species = getCritterSpecies(Overrides.OPP_SPECIES_OVERRIDE)!;
    isBoss = scene.getEncounterBossSegments(wave, level, species) > 1;
  }
  const critter = new EnemyCritter(species, level, trainerSlot, { isBoss, shinyLock, dataSource });
  tell("creatureMade", { critter });
  if (Overrides.OPP_FUSION_OVERRIDE) {
    critter.generateFusionSpecies();
  }
  // Where everybody is born alike, so is a boss, and so it is read from a save.
  if (isBoss && !dataSource && scene.gameMode.evenIvs !== "everybody") {
    const second = getIvsFromId(randSeedInt(2 ** 32));
    critter.ivs = critter.ivs.map((iv, i) => {
      const low = Math.min(iv, second[i]!);
      return Math.round(low + (Math.max(iv, second[i]!) - low) * 0.75);
    });
  }
  postProcess?.(critter);
  OPPONENT_IVS.forEach((iv, i) => {
    if (iv !== -1) {
      critter.ivs[i] = iv;
    }
  });
  if (scene.gameMode.hasKeenEnemies && trainerSlot !== TrainerSlot.NONE) {
    critter.ivs.fill(trainerIv(wave));
  }
  if (!dataSource) {
    critter.calculateStats();
    critter.hp = critter.getMaxHp();
  } else if (critter.ivs.some((iv, i) => iv !== dataSource.ivs?.[i])) {
    critter.calculateStats();
  }
  critter.init();
  return critter;
}

/** Doubles with every ten waves above 250. */
const trainerIv = (wave: number): number => 31 * 2 ** Math.max(Math.floor((wave - 250) / 10), 0);

export interface ChangeScene {
  delayed?: boolean;
  modal?: boolean;
}

/** What a cause would make of a creature now. */
export function findFormChange(
  scene: BattleScene,
  critter: Critter,
  trigger: FormChangeTriggerName,
): SpeciesFormChange | undefined {
  const candidates = (critterFormChanges[critter.species.speciesId] ?? []).filter(
    (change) => change.findTrigger(trigger) && change.canChange(critter),
  );
  if (critter.species.speciesId === SpeciesId.LUMNAR && candidates.length > 1) {
    return lumnarChange(scene, critter, candidates);
  }
  const [first] = candidates;
  const { formBeforeItem } = critter.customCritterData;
  const isWayBack = first?.findTrigger("SpeciesFormChangeItemTrigger")?.active === false;
  return (isWayBack && candidates.find(({ formKey }) => formKey === formBeforeItem)) || first;
}

export function triggerCritterFormChange(
  scene: BattleScene,
  critter: Critter,
  trigger: FormChangeTriggerName,
  { delayed, modal = false }: ChangeScene = {},
): boolean {
  const formChange = findFormChange(scene, critter, trigger);
  if (!formChange || refuseForm(critter, formChange)) {
    return false;
  }
  if (!critter.isPlayer() || formChange.quiet) {
    queueChange(scene, phases.create("QuietFormChangePhase", critter, formChange), delayed);
    return true;
  }
  const phase = phases.create("FormChangePhase", critter as PlayerCritter, formChange, modal);
  if (modal) {
    scene.overridePhase(phase);
  } else {
    queueChange(scene, phase, delayed);
  }
  return true;
}

function queueChange(scene: BattleScene, phase: Phase, delayed?: boolean): void {
  if (delayed) {
    scene.pushPhase(phase);
  } else {
    scene.unshiftPhase(phase);
  }
}

/** Of its two fusions the active item decides, the lunar one first. */
function lumnarChange(
  scene: BattleScene,
  critter: Critter,
  candidates: SpeciesFormChange[],
): SpeciesFormChange | undefined {
  const items = scene
    .getModifiers("CritterFormChangeItemModifier")
    .filter((item) => item.critterId === critter.id && item.active)
    .map((item) => item.formChangeItem);
  const index = LUMNAR_FUSING_ITEMS.findIndex((item) => items.includes(item));
  return candidates[index];
}
