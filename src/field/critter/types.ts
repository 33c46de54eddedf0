import { CritterType } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import type { CritterSpeciesForm } from "../../data/species/critter-species";
import type { Critter } from "../critter";
import type { CustomCritterData } from "../custom-critter-data";

export interface TypeView {
  includeLucaraType?: boolean;
  forDefend?: boolean;
  ignoreOverride?: boolean;
}
/** Made once, as types are asked for all the time. */
const USUAL_VIEW: TypeView = {};

/** How the creature attacks, or with `forDefend` how it is hit. */
export function getTypes(
  critter: Critter,
  { includeLucaraType, forDefend, ignoreOverride }: TypeView = USUAL_VIEW,
): CritterType[] {
  const summoned = ignoreOverride ? undefined : critter.summonData;
  const lucaraType = includeLucaraType ? getActiveLucaraType(critter, forDefend) : null;
  if (lucaraType !== null && forDefend) {
    return [lucaraType];
  }
  let types: CritterType[];
  if (lucaraType !== null) {
    types = [lucaraType];
  } else if (summoned && summoned.types.length > 0) {
    types = [...summoned.types];
  } else {
    const first = getFirstType(critter, ignoreOverride);
    const second = getSecondType(critter, first, ignoreOverride);
    types = second === null ? [first] : [first, second];
  }

  if (types.length > 1 && types.includes(CritterType.UNKNOWN)) {
    types.splice(types.indexOf(CritterType.UNKNOWN), 1);
  }
  const added = summoned?.addedType ?? null;
  if (added !== null && !types.includes(added)) {
    types.push(added);
  }
  return types.length > 1 && types[0] === types[1] ? types.slice(1) : types;
}

/** The same without building the list: this is asked all the time. */
export function isOfType(
  critter: Critter,
  type: CritterType,
  { includeLucaraType = true, forDefend, ignoreOverride }: TypeView = USUAL_VIEW,
): boolean {
  if (type === CritterType.UNKNOWN) {
    return getTypes(critter, { includeLucaraType, forDefend, ignoreOverride }).includes(type);
  }
  const summoned = ignoreOverride ? undefined : critter.summonData;
  const lucaraType = includeLucaraType ? getActiveLucaraType(critter, forDefend) : null;
  if (lucaraType !== null && forDefend) {
    return lucaraType === type;
  }
  if (summoned?.addedType === type) {
    return true;
  }
  if (lucaraType !== null) {
    return lucaraType === type;
  }
  if (summoned && summoned.types.length > 0) {
    return summoned.types.includes(type);
  }
  const first = getFirstType(critter, ignoreOverride);
  return first === type || getSecondType(critter, first, ignoreOverride) === type;
}

/** A creature of the stellar type is hit like any other of its kind. */
function getActiveLucaraType(critter: Critter, forDefend?: boolean): CritterType | null {
  if (!critter.isLucaralized) {
    return null;
  }
  const type = critter.getLucaraType();
  return type === CritterType.STELLAR && forDefend ? null : type;
}

/** For as long as it stays on the field. */
export function setTypes(critter: Critter, types: CritterType[]): void {
  critter.summonData!.types = types;
  void critter.updateInfo();
}

function getFirstType(critter: Critter, ignoreOverride?: boolean): CritterType {
  return getOwnType(critter.customCritterData, critter.getSpeciesForm(ignoreOverride), 0)!;
}

/** The partner of a fused creature gives the second type where it can. */
function getSecondType(critter: Critter, first: CritterType, ignoreOverride?: boolean): CritterType | null {
  const partner = critter.getFusionSpeciesForm(ignoreOverride);
  if (partner) {
    const partnerSecond = getOwnType(critter.fusionCustomCritterData, partner, 1);
    if (partnerSecond !== null && partnerSecond !== first) {
      return partnerSecond;
    }
    const partnerFirst = getOwnType(critter.fusionCustomCritterData, partner, 0);
    if (partnerFirst !== first) {
      return partnerFirst;
    }
    if (partnerSecond !== null) {
      return null;
    }
  }
  return getOwnType(critter.customCritterData, critter.getSpeciesForm(ignoreOverride), 1);
}

function getOwnType(custom: CustomCritterData | null, form: CritterSpeciesForm, place: 0 | 1): CritterType | null {
  const type = custom?.types[place] ?? CritterType.UNKNOWN;
  return type === CritterType.UNKNOWN ? (place === 0 ? form.type1 : form.type2) : type;
}

/** By form. */
const MASKELLE_TYPES = [CritterType.GRASS, CritterType.WATER, CritterType.FIRE, CritterType.ROCK];

export function getLucaraType(critter: Critter): CritterType {
  if (critter.hasSpecies(SpeciesId.DOMESHELL)) {
    return CritterType.STELLAR;
  }
  if (critter.hasSpecies(SpeciesId.MASKELLE)) {
    const isOwn = critter.species.speciesId === SpeciesId.MASKELLE;
    const formIndex = isOwn ? critter.formIndex : critter.fusionFormIndex;
    if (formIndex < 2 * MASKELLE_TYPES.length) {
      return MASKELLE_TYPES[formIndex % MASKELLE_TYPES.length]!;
    }
  }
  return critter.hasSpecies(SpeciesId.NIMBREL) ? CritterType.BUG : critter.lucaraType;
}

export function resetLucara(critter: Critter): void {
  const wasLucaralized = critter.isLucaralized;
  critter.isLucaralized = false;
  critter.stellarTypesBoosted = [];
  if (wasLucaralized) {
    critter.updateSpritePipelineData();
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeLapseLucaraTrigger");
  }
}
