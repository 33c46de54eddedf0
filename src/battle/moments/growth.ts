import { ability } from "../../abilities/apply";
import { items } from "../../items/apply";
import type { ModifierType } from "../../items/modifier-type";
import { change, type Holder, type Nothing, question, told } from "./kinds";

/** What a run earns, what its members learn, and how lucky it is. */
export const growthMoments = {
  /** What a member has learned from a battle. */
  experience: change<Holder, number>(items("CritterExpBoosterModifier")),
  /** The same, when it is given to the member. */
  experienceGained: change<Nothing, number>(items("ExpBoosterModifier")),
  friendship: change<Holder, number>(items("CritterFriendshipBoosterModifier")),
  levelsOfCandy: change<Nothing, number>(items("LevelIncrementBoosterModifier")),

  /** As a prize, before `moneyGain`. */
  moneyWon: change<Nothing, number>(items("MoneyMultiplierModifier")),
  /** Of all money that is won. */
  moneyGain: change<Nothing, number>(),
  /** However it came about. */
  moneyChanged: told<{ before: number }>(),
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
