import { ability } from "../../abilities/apply";
import type { HitLanded, HitTaken, StatusInflicted } from "../../abilities/hooks";
import type { HitResult } from "../../core/enums/move";
import type { Critter } from "../../field/critter";
import { items, itemsInAnyOrder, usersItems } from "../../items/apply";
import { attributes } from "../../moves/apply";
import type { Move } from "../../moves/move";
import { change, type Facts, type Holder, type Intent, type Strike, told, yesOrNo } from "./kinds";

/** Whoever was hit, and by what. */
interface Struck extends Holder, Intent {}

/** What a strike sets off on both sides once it has reached a target, in this order. */
export const reactionMoments = {
  /** The terrain has changed, or whoever stands on it was hit. */
  terrainFelt: told<Holder>(items("TerrainSeedModifier")),
  /** A strike has taken HP. */
  hitDealt: told<Strike & { damage: number }>(usersItems("DamageMoneyRewardModifier")),

  // The move's own effects, as far as they don't need a hit
  /** In percent; below 0 there is no roll. */
  effectChance: change<Holder & { move: Move }, number>(ability("MoveEffectChanceMultiplierAbAttr")),
  /** The chance that a move's extra effect reaches the owner. */
  effectChanceReceived: change<Holder, number>(ability("IgnoreMoveEffectsAbAttr")),
  statusInflicted: told<Facts<StatusInflicted>>(ability("ConfusionOnStatusEffectAbAttr")),
  /** By which a move changes its target's stats, or its user's. */
  stagesGiven: change<Strike, number>(),
  hadNoEffect: told<Intent>(attributes("NoEffectAttr")),

  /** Before the move's effects on whom it has hit. */
  damagingHitLanded: told<Holder & { target: Critter; move: Move }>(items("FlinchChanceModifier")),
  hitFelt: told<Struck & { hitResult: HitResult }>(items("WeaknessPolicyModifier")),
  /** After them. */
  hitTaken: told<Facts<HitTaken>>(ability("PostDefendAbAttr")),
  touched: told<Struck>(items("RockyHelmetModifier")),
  /** A creature of the player's was attacked. */
  enemyAttackLanded: told<Holder & { target: Critter }>(itemsInAnyOrder("EnemyAttackStatusEffectChanceModifier")),
  /** The last that comes from whoever was hit. */
  struck: told<Struck>(items("RedCardModifier")),
  hitLanded: told<Facts<HitLanded>>(ability("PostAttackAbAttr")),
  attackLanded: told<Holder & { target: Critter }>(items("ContactHeldItemTransferChanceModifier")),

  blocksItemTheft: yesOrNo<Holder>(ability("BlockItemTheftAbAttr")),
  itemLost: told<Holder>(ability("PostItemLostAbAttr")),
};
