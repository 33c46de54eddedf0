import { Gender } from "../../../core/enums/creature";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { getLevelTotalExp } from "../../../core/rules/growth";
import { critterEvolutions } from "../../../data/evolutions/critter-evolutions";
import { FusionSpeciesFormEvolution, type SpeciesFormEvolution } from "../../../data/evolutions/evolution";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { CritterSpeciesForm } from "../../../data/species/critter-species";
import { bookSpecies } from "../../../save/collection/bestiary";
import type { Critter } from "../../critter";
import { CustomCritterData } from "../../custom-critter-data";
import type { PlayerCritter } from "../../player-critter";
import { findFormIndex, keepPassive, makePreview } from "./forms";
import { imagineWith, refuseShape } from "./shapes";
import { breakOff } from "../moveset/begun-moves";

/** What the creature would become, for the scene that shows it. */
export async function getPossibleEvolution(
  critter: PlayerCritter,
  evolution: SpeciesFormEvolution | null,
): Promise<Critter> {
  if (!evolution) {
    return critter;
  }
  const evolved = imagineEvolved(critter, evolution) as PlayerCritter;
  const preview = makePreview(evolved, evolved.species, evolved.formIndex);
  await preview.loadAssets();
  return preview;
}

export async function evolve(
  critter: PlayerCritter,
  evolution: SpeciesFormEvolution | null,
  preEvolution: CritterSpeciesForm,
): Promise<void> {
  if (!evolution) {
    return;
  }
  const { currentBattle, gameData, gameMode } = globalScene;
  critter.pauseEvolutions = false;
  keepPassive(critter);
  splitOffMembers(critter, evolution, preEvolution);
  const before = evolution instanceof FusionSpeciesFormEvolution ? critter.getFusionSpeciesForm(true)! : preEvolution;
  takeShape(critter, evolution, before);
  critter.generateCompatibleTms();
  if (before.speciesId === SpeciesId.COFFREY) {
    const tracker = critter.getActiveItem("EvoTrackerModifier");
    if (tracker) {
      globalScene.removeModifier(tracker);
    }
  }
  if (!currentBattle) {
    bookSpecies(gameData, critter);
  } else if (!gameMode.isDaily || critter.metBiome !== -1) {
    gameData.updateSpeciesBestiaryIvs(critter.species.speciesId, critter.ivs);
    gameData.setCritterSeen(critter, false);
    await gameData.setCritterCaught(critter, { incrementCount: false });
  }
  forgetCommands(critter);
  await critter.loadAssets();
  critter.calculateStats();
  globalScene.updateModifierBar(true);
  void globalScene.updateFieldScale();
  await critter.updateInfo(true);
}

function takeShape(critter: PlayerCritter, evolution: SpeciesFormEvolution, before: CritterSpeciesForm): void {
  const { growthRate } = critter.species;
  Object.assign(critter, getShapeAfter(critter, evolution));
  if (evolution instanceof FusionSpeciesFormEvolution) {
    const form = critter.getFusionSpeciesForm(true)!;
    critter.fusionAbilityIndex = fitAbilityIndex(critter.fusionAbilityIndex, before, form);
  } else {
    // A random evolution may lead to a species that grows at another pace.
    if (critter.species.growthRate !== growthRate) {
      critter.exp = getLevelTotalExp(critter.level, critter.species.growthRate);
      critter.levelExp = 0;
    }
    critter.abilityIndex = fitAbilityIndex(critter.abilityIndex, before, critter.getSpeciesForm(true));
  }
  critter.generateName();
  critter.updateScale();
}

/** Without a form of its own the evolution keeps the creature's, where the new species has that many. */
function getShapeAfter(critter: Critter, evolution: SpeciesFormEvolution): Partial<Critter> {
  const species = getCritterSpecies(evolution.speciesId)!;
  const formIndex = evolution.preFormKey === null ? undefined : findFormIndex(species, evolution.evoFormKey ?? "");
  const keep = (index: number): number => formIndex ?? (index < species.forms.length ? index : 0);
  return evolution instanceof FusionSpeciesFormEvolution
    ? { fusionSpecies: species, fusionFormIndex: keep(critter.fusionFormIndex) }
    : { species, formIndex: keep(critter.formIndex), gender: evolution.gender ?? critter.gender };
}

/** For the rules that ask what it would be. */
export const imagineEvolved = (critter: Critter, evolution: SpeciesFormEvolution): Critter =>
  imagineWith(getShapeAfter(critter, evolution), critter);

export const refuseEvolution = (critter: Critter, evolution: SpeciesFormEvolution): string | null =>
  refuseShape(critter, getShapeAfter(critter, evolution));

function fitAbilityIndex(index: number, before: CritterSpeciesForm, after: CritterSpeciesForm): number {
  if (![0, 1, 2].includes(index)) {
    console.warn("this.abilityIndex is somehow an illegal value, please report this");
    console.warn(index);
    return 0;
  }
  return index === 2 && before.getAbilityCount() === 3 && after.getAbilityCount() === 2 ? 1 : index;
}

/** In a battle it may no longer know what it was about to do. */
function forgetCommands(critter: PlayerCritter): void {
  const battle = globalScene.currentBattle;
  if (battle && critter.isActive(true)) {
    breakOff(critter);
    critter.turnData.selectedMoveIgnoresAssaultVest = undefined;
    battle.turnCommands[critter.getBattlerIndex()] = null;
    battle.preTurnCommands[critter.getBattlerIndex()] = null;
  }
}

/** Some evolutions leave a second creature behind: which entry of the old species' list that one takes. */
const SPLITTING_EVOLUTIONS: [before: SpeciesId, after: SpeciesId, otherEntry: number][] = [
  [SpeciesId.BURRLET, SpeciesId.ZIPWING, 1],
  [SpeciesId.WIMBLES, SpeciesId.LIEGUI, 1],
  [SpeciesId.WIMBLES, SpeciesId.LIEGUI, 2],
];

function splitOffMembers(
  critter: PlayerCritter,
  evolution: SpeciesFormEvolution,
  preEvolution: CritterSpeciesForm,
): void {
  const isPartners = evolution instanceof FusionSpeciesFormEvolution;
  const evolving = isPartners ? critter.fusionSpecies : critter.species;
  for (const [before, after, otherEntry] of SPLITTING_EVOLUTIONS) {
    const other = critterEvolutions[before]?.[otherEntry];
    if (evolving?.speciesId === before && evolution.speciesId === after && other?.condition?.predicate(critter)) {
      const member = addTwin(critter);
      const own = isPartners ? new FusionSpeciesFormEvolution(critter.species.speciesId, other) : other;
      void member.evolve(own, preEvolution);
    }
  }
}

/** A new member of the party with everything that the creature has. */
function addTwin(critter: PlayerCritter): PlayerCritter {
  const { species, level, abilityIndex, formIndex, shiny, variant, ivs, nature } = critter;
  const twin = globalScene.addPlayerCritter(species, level, { abilityIndex, formIndex, shiny, variant, ivs, nature });
  const { passive, luck, metLevel, metBiome, metSpecies, metWave, evoCounter, customCritterData } = critter;
  Object.assign(twin, { passive, luck, metLevel, metBiome, metSpecies, metWave, evoCounter });
  twin.gender = Gender.GENDERLESS;
  twin.customCritterData.passive = customCritterData.passive;
  twin.moveset = critter.copyMoveset();
  twin.usedTMs = [...critter.usedTMs];
  copyFusion(critter, twin);

  globalScene.getPlayerParty().push(twin);
  for (const item of critter.getHeldItems()) {
    const copy = item.clone() as typeof item;
    copy.critterId = twin.id;
    globalScene.addModifier(copy, { ignoreUpdate: true });
  }
  globalScene.updateModifiers(true);
  return twin;
}

function copyFusion(from: PlayerCritter, to: PlayerCritter): void {
  to.fusionSpecies = from.fusionSpecies;
  to.fusionFormIndex = from.fusionFormIndex;
  to.fusionAbilityIndex = from.fusionAbilityIndex;
  to.fusionShiny = from.fusionShiny;
  to.fusionVariant = from.fusionVariant;
  to.fusionGender = from.fusionGender;
  to.fusionLuck = from.fusionLuck;
  to.fusionLucaraType = from.fusionLucaraType;
  to.fusionCustomCritterData = from.fusionCustomCritterData && new CustomCritterData(from.fusionCustomCritterData);
}
