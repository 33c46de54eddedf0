import { ability } from "../../abilities/apply";
import type { PlayerCritter } from "../../field/player-critter";
import { items } from "../../items/apply";
import type { ModifierType } from "../../items/modifier-type";
import type { ModifierTypeId } from "../../items/modifier-types";
import { change, first, type Holder, type Nothing, question, told, yesOrNo } from "./kinds";

/** What a run earns, what its members learn, and how lucky it is. */
export const growthMoments = {
  /** What a member has learned from a battle. */
  experience: change<Holder, number>(items("CritterExpBoosterModifier")),
  /** The same, when it is given to the member. */
  experienceGained: change<Nothing, number>(items("ExpBoosterModifier")),
  friendship: change<Holder, number>(items("CritterFriendshipBoosterModifier")),
  levelsOfCandy: change<Nothing, number>(items("LevelIncrementBoosterModifier")),

  /** A member has gained levels. Whoever acts has queued what becomes of it in place of its evolution. */
  levelsGained: first<{ critter: PlayerCritter; level: number; lastLevel: number }>(),

  /** As a prize, before `moneyGain`. */
  moneyWon: change<Nothing, number>(items("MoneyMultiplierModifier")),
  /** Of all money that is won. */
  moneyGain: change<Nothing, number>(),
  /** However it came about. */
  moneyChanged: told<{ before: number }>(),
  closesShop: yesOrNo(),
  /** It is neither sold nor found, though the shop and the pools have it. */
  isWithheld: yesOrNo<{ type: ModifierType }>(),
  /** Of a ware, in parts of what the wave asks. */
  wareValue: change<{ id: ModifierTypeId }, number>(),
  price: change<Nothing, number>(items("HealShopCostModifier")),
  /** Of all PT that a run earns. */
  ptGain: change<Nothing, number>(),
  rewardCount: change<Nothing, number>(items("ExtraModifierModifier", "TempExtraModifierModifier")),
  /** The kind of an item that isn't in the game's own table. */
  itemKind: question<{ id: string }, ModifierType>(),

  /** One battle in so many is double. */
  doubleBattleOdds: change<Nothing, number>(items("DoubleBattleChanceBoosterModifier")),
  /** The same, for each of the player's creatures on the field. */
  doubleOddsWith: change<Holder, number>(ability("DoubleBattleChanceAbAttr")),
  /** One creature in so many has one. */
  hiddenAbilityOdds: change<Nothing, number>(items("HiddenAbilityRateBoosterModifier")),
  /** Of 65536 equal chances so many are shiny. */
  shinyThreshold: change<Nothing, number>(items("ShinyRateBoosterModifier")),
  criticalCaptureFactor: change<Nothing, number>(items("CriticalCatchChanceBoosterModifier")),
};
