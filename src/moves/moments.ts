import type { CritterType } from "../core/enums/creature";
import type { MoveCategory, MoveTarget, MultiHitType } from "../core/enums/move";
import type { Critter } from "../field/critter";
import type { Aim, Effect, Intent, MoveAttrName, Question } from "./move-attr";

/** The attributes that have a say in a question about their move. */
interface Topic<Asked> {
  attr: MoveAttrName;
  /** Never there: it carries the type. */
  asked?: Asked;
}

const about = <Value, About = Aim>(attr: MoveAttrName): Topic<Question<Value, About>> => ({ attr });

/** One of the target's types against the move's own. Nobody may be using it. */
export interface Match {
  target: Critter;
  defendingType: CritterType;
}

/** Everything that a move is asked. */
export const questions = {
  type: about<CritterType, Intent>("VariableMoveTypeAttr"),
  category: about<MoveCategory>("VariableMoveCategoryAttr"),
  /** In place of the target kind that stands in the table. */
  reach: about<MoveTarget | undefined, Intent>("VariableTargetAttr"),
  priority: about<number, Intent>("IncrementMovePriorityAttr"),
  isCalledOff: about<boolean>("PreUseInterruptAttr"),
  accuracy: about<number>("VariableAccuracyAttr"),
  multiHitType: about<MultiHitType, Intent>("ChangeMultiHitTypeAttr"),

  power: about<number>("VariablePowerAttr"),
  attack: about<number>("VariableAtkAttr"),
  defense: about<number>("VariableDefAttr"),
  ignoresStages: about<boolean>("IgnoreOpponentStatStagesAttr"),
  alwaysCrits: about<boolean>("CritOnlyAttr"),
  critStage: about<number>("HighCritAttr"),
  effectiveness: about<number>("VariableMoveTypeMultiplierAttr"),
  /** The part that one of the target's types has in the effectiveness. */
  typeFactor: about<number, Match>("VariableMoveTypeChartAttr"),
  sameTypeFactor: about<number, Intent>("CombinedPledgeStabBoostAttr"),
  /** What weather and terrain make of the move's type. */
  fieldFactor: about<number>("IgnoreWeatherTypeDebuffAttr"),
  ignoresBurn: about<boolean>("BypassBurnDamageReductionAttr"),
  /** In place of the formula; 0 leaves it in force. */
  fixedDamage: about<number>("FixedDamageAttr"),
  knocksOut: about<boolean>("OneHitKOAttr"),
  damage: about<number>("ModifiedDamageAttr"),
} satisfies Record<string, Topic<unknown>>;

export type QuestionName = keyof typeof questions;
type Asked<Q extends QuestionName> = NonNullable<(typeof questions)[Q]["asked"]>;
/** What must be known to answer, apart from the move. */
export type Matter<Q extends QuestionName> = Omit<Asked<Q>, "move" | "value">;
export type Answer<Q extends QuestionName> = Asked<Q>["value"];

interface Moment<Facts> {
  attr: MoveAttrName;
  /** Never there: it carries the type. */
  facts?: Facts;
}

const on = <Facts extends Intent>(attr: MoveAttrName): Moment<Facts> => ({ attr });

/** Everything that a move is told of, apart from the side effects: those have their triggers. */
export const moments = {
  /** Nobody has acted this turn. */
  turnOpened: on<Intent>("MoveHeaderAttr"),
  triedAsleep: on<Intent>("BypassSleepAttr"),
  announced: on<Aim<Critter | null>>("PreMoveMessageAttr"),
  /** Before anything else of a strike. */
  strikeOpened: on<Effect<Critter | null>>("OverrideMoveEffectAttr"),
  /** The damage is worked out next. */
  aboutToHurt: on<Effect>("StatChangeBeforeDmgCalcAttr"),
  missed: on<Intent>("MissEffectAttr"),
  hadNoEffect: on<Intent>("NoEffectAttr"),
  /** Its target has fainted. */
  knockedOut: on<Intent>("PostVictoryStatStageChangeAttr"),
} satisfies Record<string, Moment<unknown>>;

export type MomentName = keyof typeof moments;
export type Facts<M extends MomentName> = Omit<NonNullable<(typeof moments)[M]["facts"]>, "move">;
