import type { CritterType } from "../../core/enums/creature";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import type { Attacker, Bonus, Change, Factor, Holder, Question, Strike, Told, TypedStrike } from "./kinds";

/** What a hit comes to, in the order of its calculation, and what it does to HP. */
export interface DamageMoments {
  /** In place of what the type chart says for one of the defender's types. */
  chartEntry: Question<{ defender: Critter; moveType: CritterType; multiplier: number }, number>;
  /** To an effectiveness above 1. */
  weaknessBonus: Bonus<{ target: Critter }>;
  /** A creature of the player's hits a weakness. Estimates don't count. */
  superEffectiveHit: Told<Attacker>;
  /** Bone moves of its kind do more. */
  mastersBones: Question<Holder>;

  alwaysCrits: Question<Attacker & { move: Move }>;
  critStages: Bonus<Attacker>;
  /** From 0 to 1, rolled before the chance by stage. */
  critChance: Bonus<Attacker>;
  /** To the 1.5 of a critical hit, before abilities multiply it. */
  critDamageBonus: Bonus<Attacker & { target: Critter }>;
  /** The same, after them. */
  lateCritDamageBonus: Bonus<Attacker & { target: Critter; moveType: CritterType }>;
  /** From 0 to 1, of a second kind of critical hit that is drawn apart from the ordinary one. */
  secondCritChance: Bonus<Attacker>;
  /** Of a hit that is critical by `secondCritChance`. */
  secondCritFactor: Factor<Attacker>;
  /** What others add to those two, from 0 up. */
  secondCritChanceBonus: Bonus<Attacker>;
  secondCritFactorBonus: Bonus<Attacker>;
  /** What others add to the share of a defence that the attacker goes through. */
  penetrationBonus: Bonus<Attacker>;

  /** Asked once in every calculation of damage, before the stats are read. */
  powerFactor: Factor<Strike>;
  /** What a hit's damage is divided by. */
  defense: Change<Attacker, number>;
  damageFactor: Factor<TypedStrike>;
  /** Asked for real hits of the player's alone, and may cost something. */
  paidFactor: Factor<Attacker & { move: Move }>;
  /** Whole points, before abilities and items change them. */
  hitDamage: Change<TypedStrike, number>;
  /** The same, after everything else. */
  finalHitDamage: Change<Strike, number>;

  /** It takes no damage at all. */
  isGuarded: Question<Holder>;
  /** Of conditions, traps, weather and whatever else goes by a creature's maximum HP. */
  shareTaken: Change<Holder, number>;
  /** Of any source, before shields take their share. */
  damageTaken: Change<Holder, number>;
  /** It rises again from a lethal hit, before anything has tried to keep it standing. */
  risesAgain: Question<Holder>;
  /** It keeps 1 HP of a lethal hit that no tag or item has stopped. */
  endures: Question<Holder>;
  /** It rises again from a lethal hit that nothing has stopped. */
  risesAtLast: Question<Holder>;
  /** A creature of the player's has lost HP and still stands. */
  allyHurt: Told<Holder>;
  /** A creature of the player's has lost HP to another, and may have fainted. */
  allyStruck: Told<Holder & Attacker & { damage: number }>;
  /** A creature of the player's has no HP left, and whoever struck it last is on the field. */
  allyFelled: Told<Holder & Attacker>;

  healing: Change<Holder, number>;
  /** What a heal had to spare; may be 0. */
  healOverflow: Told<Holder & { overflow: number }>;
}
