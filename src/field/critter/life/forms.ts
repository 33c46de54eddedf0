import { globalScene } from "../../../core/global-scene";
import type { SpeciesFormChange } from "../../../data/forms/form-change";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { tellAbilityGained, tellAbilityLost } from "../../../abilities/apply";
import type { Critter } from "../../critter";
import type { PlayerCritter } from "../../player-critter";
import { refuseShape } from "./shapes";

export function findFormIndex(species: CritterSpecies, formKey: string): number {
  return Math.max(
    species.forms.findIndex((form) => form.formKey === formKey),
    0,
  );
}

export const refuseForm = (critter: Critter, { formKey }: SpeciesFormChange): string | null =>
  refuseShape(critter, { formIndex: findFormIndex(critter.species, formKey) });

/** All that is told and worked out from the form follows it. */
export function setForm(critter: Critter, formIndex: number): void {
  if (formIndex !== critter.formIndex) {
    putIntoForm(critter, formIndex);
    critter.calculateStats();
    void critter.updateInfo(true);
  }
}

function putIntoForm(critter: Critter, formIndex: number): void {
  critter.formIndex = formIndex;
  critter.generateName();
  critter.generateCompatibleTms();
}

export async function changeForm(critter: Critter, formChange: SpeciesFormChange): Promise<void> {
  const gainsAbility = takeForm(critter, formChange);
  globalScene.gameData.setCritterSeen(critter, false);
  await critter.loadAssets();
  settleIn(critter, gainsAbility);
  await Promise.all([critter.updateInfo(), globalScene.updateFieldScale()]);
}

export async function changePlayerForm(critter: PlayerCritter, formChange: SpeciesFormChange): Promise<void> {
  keepPassive(critter);
  if (formChange.findTrigger("SpeciesFormChangeItemTrigger")?.active) {
    critter.customCritterData.formBeforeItem = formChange.preFormKey;
  }
  const gainsAbility = takeForm(critter, formChange);
  if (!globalScene.gameMode.isDaily || critter.metBiome !== -1) {
    globalScene.gameData.setCritterSeen(critter, false);
    void globalScene.gameData.setCritterCaught(critter, { incrementCount: false });
  }
  await critter.loadAssets();
  settleIn(critter, gainsAbility);
  void globalScene.updateFieldScale();
  await critter.updateInfo(true);
}

/** Answers whether the creature has lost its ability to another one in the middle of a battle. */
function takeForm(critter: Critter, formChange: SpeciesFormChange): boolean {
  const formIndex = findFormIndex(critter.species, formChange.formKey);
  const form = critter.species.forms[formIndex] ?? critter.species;
  const { abilityIndex } = critter;
  const changesAbility =
    !!globalScene.currentBattle &&
    critter.isOnField() &&
    form.getAbility(abilityIndex) !== critter.getSpeciesForm(true).getAbility(abilityIndex);
  if (changesAbility) {
    tellAbilityLost(critter);
  }
  putIntoForm(critter, formIndex);
  critter.updateScale();
  critter.abilityIndex = Math.min(abilityIndex, form.getAbilityCount() - 1);
  return changesAbility;
}

function settleIn(critter: Critter, gainsAbility: boolean): void {
  critter.calculateStats();
  if (gainsAbility) {
    tellAbilityGained(critter);
  }
  globalScene.updateModifiers(critter.isPlayer(), { instant: true });
}

/** Where passives are paid for, the creature takes its own along into its next shape. */
export function keepPassive(critter: Critter): void {
  const custom = critter.customCritterData;
  if (globalScene.gameMode.sellsPassives && custom.passive === -1 && critter.hasPassive()) {
    custom.passive = critter.getPassiveAbility().id;
  }
}

/** What the creature would be in the form, for the scene that shows the change. */
export async function getPossibleForm(critter: PlayerCritter, formChange: SpeciesFormChange): Promise<Critter> {
  const formIndex = findFormIndex(critter.species, formChange.formKey);
  const preview = makePreview(critter, critter.species, formIndex);
  await preview.loadAssets();
  return preview;
}

export const makePreview = (critter: PlayerCritter, species: CritterSpecies, formIndex: number): PlayerCritter =>
  globalScene.addPlayerCritter(species, critter.level, { formIndex, dataSource: critter });
