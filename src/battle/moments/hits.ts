import type { Effectiveness, Strikes, TypeChange, TypeQuestion } from "../../abilities/hooks";
import { ability, targetsAbility, usersAbility } from "../../abilities/apply";
import type { CritterType } from "../../core/enums/creature";
import type { MoveCategory } from "../../core/enums/move";
import type { Critter } from "../../field/critter";
import { items, usersItems } from "../../items/apply";
import { attributes } from "../../moves/apply";
import {
  bonus,
  change,
  factor,
  type Facts,
  type Hit,
  type Holder,
  type Intent,
  type Nothing,
  question,
  type Strike,
  told,
  yesOrNo,
} from "./kinds";

/** As its user uses the move. */
interface TypedStrike extends Strike {
  moveType: CritterType;
}
/** A strike, for somebody beside its user or its target. */
interface Witnessed extends Strike, Holder {}

/** What one strike comes to against one target, in the order in which it is worked out. Enemies ask most of it, too. */
export const hitMoments = {
  ignoresAbilities: yesOrNo<Intent>(usersAbility("MoveAbilityBypassAbAttr")),

  // How many strikes there are. Each is as weak as both say: the formula asks them again, the items first
  strikes: change<Intent & { target: Critter | null }, Strikes>(usersAbility("AddSecondStrikeAbAttr")),
  itemStrikes: change<Holder & { move: Intent["move"] }, Strikes>(items("CritterMultiHitModifier")),

  // Whether it hits
  accuracy: change<Strike, number>(attributes("VariableAccuracyAttr"), targetsAbility("WonderSkinAbAttr")),
  /** Of moves that can miss and don't knock out at one blow. */
  itemAccuracy: change<Holder, number>(items("CritterMoveAccuracyBoosterModifier")),
  /** Also of barriers that lessen damage or keep stats and conditions as they are. */
  getsPastBarriers: yesOrNo<Holder>(ability("InfiltratorAbAttr")),
  category: change<Strike, MoveCategory>(attributes("VariableMoveCategoryAttr")),

  // Whether it is critical
  blocksCrits: yesOrNo<Holder>(ability("BlockCritAbAttr")),
  alwaysCrits: yesOrNo<Strike>(attributes("CritOnlyAttr"), usersAbility("ConditionalCritAbAttr")),
  /** From 0 to 1, rolled before the chance by stage. */
  critChance: bonus<{ user: Critter }>(),
  critStage: bonus<Strike>(attributes("HighCritAttr"), usersItems("CritBoosterModifier", "TempCritBoosterModifier")),
  /** By one stage, whatever the number of abilities that say so. */
  raisesCritStage: yesOrNo<Holder>(ability("BonusCritAbAttr")),
  /** What others than the user add to `secondCritChance`, from 0 up. */
  secondCritChanceBonus: bonus<{ user: Critter }>(),
  /** From 0 to 1, of a second kind of critical hit that is drawn apart from the ordinary one. */
  secondCritChance: bonus<{ user: Critter }>(),
  /** The damage is worked out next. */
  aboutToHurt: told<Hit>(attributes("StatChangeBeforeDmgCalcAttr")),

  // Its type, and how well the target bears it
  ownType: change<Intent, CritterType>(attributes("VariableMoveTypeAttr")),
  /** After `ownType`. */
  moveType: change<Intent & { target: Critter | null }, TypeChange>(usersAbility("MoveTypeChangeAbAttr")),
  /** What the run's rules make of any entry of the type chart. */
  chartFactor: change<Nothing, number>(),
  /** In place of that, for one of the target's types. */
  chartEntry: question<{ target: Critter; moveType: CritterType; multiplier: number }, number>(),
  /** The part that one of the target's types has in the effectiveness. Nobody may be using the move. */
  typeFactor: change<Omit<Strike, "user"> & { defendingType: CritterType }, number>(
    attributes("VariableMoveTypeChartAttr"),
  ),
  ignoresTypeImmunity: yesOrNo<Facts<TypeQuestion>>(ability("IgnoreTypeImmunityAbAttr")),
  effectiveness: change<Strike, number>(attributes("VariableMoveTypeMultiplierAttr")),
  typeImmunity: change<Strike, Effectiveness>(targetsAbility("TypeImmunityAbAttr")),
  moveImmunity: yesOrNo<Strike>(targetsAbility("MoveImmunityAbAttr")),
  /** Of each on the target's side. */
  priorityImmunity: yesOrNo<Witnessed>(ability("FieldPriorityMoveImmunityAbAttr")),
  fullHpResistance: change<Strike, number>(targetsAbility("FullHpResistTypeAbAttr")),
  /** A creature of the player's hits a weakness. Estimates don't count. */
  superEffectiveHit: told<{ user: Critter }>(),
  /** To an effectiveness above 1. */
  weaknessBonus: bonus<{ target: Critter }>(),
  /** What weather and terrain make of the move's type. */
  fieldFactor: change<Strike, number>(attributes("IgnoreWeatherTypeDebuffAttr")),

  // Moves that need no formula
  /** In place of the formula; 0 leaves it in force. */
  fixedDamage: change<Strike, number>(attributes("FixedDamageAttr")),
  knocksOut: yesOrNo<Strike>(attributes("OneHitKOAttr")),
  blocksOneHitKo: yesOrNo<Holder>(ability("BlockOneHitKOAbAttr")),

  // Its power
  movePower: change<Strike, number>(usersAbility("VariableMovePowerAbAttr")),
  /** Of each ally of the user. */
  allyMovePower: change<Witnessed, number>(ability("AllyMoveCategoryPowerBoostAbAttr")),
  /** Of each on the user's side, itself among them. */
  sideMovePower: change<Witnessed, number>(ability("UserFieldMoveTypePowerBoostAbAttr")),
  ownPower: change<Strike, number>(attributes("VariablePowerAttr")),
  itemMovePower: change<Holder & { move: Intent["move"] }, number>(
    items("AttackTypeBoosterModifier", "MetronomeModifier", "LifeOrbModifier"),
  ),
  /** Asked once in every calculation of damage, before the stats are read. */
  powerFactor: factor<Strike>(),

  // The formula
  attack: change<Strike, number>(attributes("VariableAtkAttr")),
  /** What others than the user add to the share of a defence that the user goes through. */
  penetrationBonus: bonus<{ user: Critter }>(),
  defense: change<Strike, number>(attributes("VariableDefAttr")),
  /** To the 1.5 of a critical hit. */
  critDamageBonus: bonus<{ user: Critter; target: Critter }>(),
  critFactor: change<Holder, number>(ability("MultCritAbAttr")),
  /** The same, after abilities have multiplied it. */
  lateCritDamageBonus: bonus<{ user: Critter; target: Critter; moveType: CritterType }>(),
  /** What others than the user add to `secondCritFactor`, from 0 up. */
  secondCritFactorBonus: bonus<{ user: Critter }>(),
  /** Of a hit that is critical by `secondCritChance`. */
  secondCritFactor: factor<{ user: Critter }>(),
  sameTypeFactor: change<Holder, number>(ability("StabBoostAbAttr")),
  /** The same, for moves that were joined. */
  pledgeFactor: change<Intent, number>(attributes("CombinedPledgeStabBoostAttr")),
  ignoresBurn: yesOrNo<Strike>(attributes("BypassBurnDamageReductionAttr")),
  /** The same, for all moves of whoever has been burnt. */
  withstandsBurn: yesOrNo<Holder>(ability("BypassBurnDamageReductionAbAttr")),
  damageFactor: factor<TypedStrike>(),

  // Whole points
  hitDamage: change<TypedStrike, number>(),
  damageDealt: change<Strike, number>(usersAbility("DamageBoostAbAttr")),
  enemyDamageDealt: change<Holder, number>(items("EnemyDamageBoosterModifier")),
  enemyDamageReceived: change<Holder, number>(items("EnemyDamageReducerModifier")),
  damageReceived: change<Strike, number>(targetsAbility("ReceivedMoveDamageMultiplierAbAttr")),
  /** Of real hits alone. */
  hitBlocked: change<Strike, number>(targetsAbility("FormBlockDamageAbAttr")),
  /** Of each ally of the target. */
  allyDamageReceived: change<Witnessed, number>(ability("AlliedFieldDamageReductionAbAttr")),
  damage: change<Strike, number>(attributes("ModifiedDamageAttr")),
  hitEndured: change<Strike, number>(targetsAbility("PreDefendFullHpEndureAbAttr")),
  /** Asked for real hits of the player's alone, and may cost something. */
  paidFactor: factor<Intent>(),
  finalHitDamage: change<Strike, number>(),
};
