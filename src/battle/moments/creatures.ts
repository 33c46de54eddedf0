import { ability } from "../../abilities/apply";
import type { StatusReceived, StatusThreat, StatusTypeQuestion, TagThreat } from "../../abilities/hooks";
import type { StatusEffect } from "../../core/enums/creature";
import type { BattlerTagType } from "../../core/enums/battler-tag-type";
import type { SpeciesId } from "../../core/enums/species-id";
import type { Skin } from "../../field/critter/display/skin-keys";
import { items } from "../../items/apply";
import { change, type Facts, type Holder, question, told, yesOrNo } from "./kinds";

/** What a creature is, and the conditions and tags that it bears. */
export const creatureMoments = {
  /** It has just been made, for either side, and nobody has seen it. */
  creatureMade: told<Holder>(),
  weight: change<Holder, number>(ability("WeightMultiplierAbAttr")),
  /** Bone moves of its kind do more. */
  mastersBones: yesOrNo<Holder>(),
  /** What a talent of its own that an item would awaken does, in a few words. Empty where nothing can be said. */
  hiddenTalent: question<Holder, string>(),
  /** How far the talent has come that an item has awakened, where that is counted. */
  talentCount: question<Holder, number>(),
  /** Another look that the player has chosen for a species. */
  skin: question<{ species: SpeciesId }, Skin>(),
  panelRefreshing: told<Holder>(),
  /** The items of the creature's side have changed. */
  itemsUpdated: told<Holder>(items("EvoTrackerModifier")),
  /** It has taken on its Lucara form. */
  lucaralized: told<Holder>(ability("PostLucaraFormChangeStatChangeAbAttr")),
  /** The same. It lets go of the weather that it has brought, and then of the terrain. */
  weatherLetGo: told<Holder>(ability("ClearWeatherAbAttr")),
  terrainLetGo: told<Holder>(ability("ClearTerrainAbAttr")),

  // Conditions
  ignoresStatusImmunity: yesOrNo<Facts<StatusTypeQuestion>>(ability("IgnoreTypeStatusEffectImmunityAbAttr")),
  wardsOffStatus: yesOrNo<Facts<StatusThreat>>(ability("StatusEffectImmunityAbAttr")),
  wardsOffSideStatus: yesOrNo<Facts<StatusThreat>>(ability("UserFieldStatusEffectImmunityAbAttr")),
  /** For how many attempts to move it sleeps, where that isn't left to chance. */
  sleepTurns: question<Holder, number>(),
  /** A creature has a condition, be it new or out of a save. */
  statusSet: told<Holder>(),
  statusReceived: told<Facts<StatusReceived>>(ability("PostSetStatusAbAttr")),
  /** A creature has got a condition in battle. */
  statusObtained: told<Holder & { effect: StatusEffect; sleepTurns: number | undefined }>(),
  /** No berry is eaten against its condition. */
  bearsStatus: yesOrNo<Holder>(),
  /** A creature is rid of its condition, if it had one. */
  statusCleared: told<Holder>(),

  // Tags
  wardsOffTag: yesOrNo<Facts<TagThreat>>(ability("BattlerTagImmunityAbAttr")),
  wardsOffSideTag: yesOrNo<Facts<TagThreat>>(ability("UserFieldBattlerTagImmunityAbAttr")),
  tagReceived: told<Holder & { tagType: BattlerTagType }>(items("MentalHerbModifier")),
};
