import type { Weather } from "../battle/weather";
import type { AbilityId } from "../core/enums/ability-id";
import type { StatusEffect } from "../core/enums/creature";
import type { HitResult } from "../core/enums/move";
import type { TerrainType, WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import type { BooleanHolder, NumberHolder } from "../core/holders";
import type { BattleStat } from "../core/rules/stats";
import type { Critter } from "../field/critter";
import type { Move } from "../moves/move";
import type { MoveUse } from "../moves/move-use";
import type { BattlerTag } from "../moves/tags/battler-tag";
import type { AbAttr, AbAttrName, AbilityUse, Asked } from "./ab-attr";
import type { Ability } from "./ability";
import type {
  AllyStatMultiplierAbAttr,
  AllyStatQuery,
  FieldMultiplyStatAbAttr,
  FieldStatQuery,
  StatMultiplierAbAttr,
  StatQuery,
} from "./attrs/stat-multipliers";
import { isAbilitySilenced, isAbilityWorking } from "./availability";
import type {
  Attack,
  CheckTrappedAbAttr,
  DamageTaken,
  Defence,
  Faint,
  HitLanded,
  HitTaken,
  KnockOut,
  MoveUsed,
  PostAttackAbAttr,
  PostBattleAbAttr,
  PostBattleInitAbAttr,
  PostDamageAbAttr,
  PostDefendAbAttr,
  PostFaintAbAttr,
  PostItemLostAbAttr,
  PostKnockOutAbAttr,
  PostMoveUsedAbAttr,
  PostSetStatusAbAttr,
  PostStatStageChangeAbAttr,
  PostSummonAbAttr,
  PostTerrainChangeAbAttr,
  PostTurnAbAttr,
  PostVictoryAbAttr,
  PostWeatherChangeAbAttr,
  PostWeatherLapseAbAttr,
  PreApplyBattlerTagAbAttr,
  PreAttackAbAttr,
  PreDefendAbAttr,
  PreLeaveFieldAbAttr,
  PreSetStatusAbAttr,
  PreStatStageChangeAbAttr,
  PreSwitchOutAbAttr,
  PreWeatherEffectAbAttr,
  StatDrop,
  StatsChanged,
  StatusReceived,
  StatusThreat,
  TagThreat,
  TerrainChanged,
  TrapCheck,
  WeatherChanged,
  WeatherPassed,
  WeatherThreat,
} from "./hooks";

/** How a moment reaches the attributes that answer to it. */
interface Moment<A extends AbAttr, Use extends AbilityUse> {
  check: (attr: A, use: Use) => boolean;
  effect: (attr: A, use: Use) => void;
  /** The owner answers its own faint: the lack of HP silences nothing. */
  afterFaint?: boolean;
  /** Attributes that answer only to a real entry stay out, and their ability with them. */
  onGain?: boolean;
}

const NO_ABILITIES: readonly Ability[] = [];

/** The abilities of one side that act now: the main ability, or the passive or passives. */
function getActingAbilities(
  name: AbAttrName,
  { critter, passive }: AbilityUse,
  { afterFaint, onGain }: { afterFaint?: boolean; onGain?: boolean },
): readonly Ability[] {
  // Nearly always there is nothing to do, and this is asked many times for every hit.
  if (passive ? !critter.hasPassive() : !critter.getAbility().hasAttr(name)) {
    return NO_ABILITIES;
  }
  const abilities = passive ? critter.getAllPassiveAbilities() : [critter.getAbility()];
  const working = abilities.filter(
    (ability) => ability.hasAttr(name) && isAbilityWorking(critter, ability, afterFaint),
  );
  // Triple passives are above all that follows.
  if (passive && critter.customCritterData.triplePassives?.length) {
    return working;
  }
  return working.filter(
    (ability) =>
      !isAbilitySilenced(critter, ability) &&
      !(passive && ability.id === critter.getAbility().id) &&
      !(onGain && ability.getAttrs("PostSummonAbAttr").some((attr) => !attr.shouldActivateOnGain())),
  );
}

/** Lets the attributes of one class act, for the side that `use` names. */
function applySingleAbAttrs<A extends AbAttr, Use extends AbilityUse>(
  moment: Moment<A, Use>,
  name: AbAttrName,
  use: Use,
  messages?: string[],
): void {
  const { critter, passive, simulated } = use;
  for (const ability of getActingAbilities(name, use, moment)) {
    for (const attr of ability.getAttrs(name) as AbAttr[] as A[]) {
      const condition = attr.getCondition();
      if ((condition && !condition(critter)) || !moment.check(attr, use)) {
        continue;
      }

      // The display ends the splice. Without it the phases of the effect run in reverse, and before the message.
      globalScene.setPhaseQueueSplice();
      const showsAbility = attr.showAbility && !simulated;
      if (showsAbility) {
        globalScene.queueAbilityDisplay(critter, passive, true, ability.id);
      }
      const message = attr.getTriggerMessage(use);
      if (message) {
        messages?.push(message);
        if (!simulated) {
          globalScene.queueMessage(message);
        }
      }
      moment.effect(attr, use);
      if (showsAbility) {
        globalScene.queueAbilityDisplay(critter, passive, false, ability.id);
      }
      noteApplied(critter.summonData?.abilitiesApplied, ability.id);
      if (!simulated) {
        noteApplied(critter.battleData?.abilitiesApplied, ability.id);
      }
      globalScene.clearPhaseQueueSplice();
    }
  }
}

function noteApplied(applied: AbilityId[] | undefined, id: AbilityId): void {
  if (applied && !applied.includes(id)) {
    applied.push(id);
  }
}

/** The main ability acts first, then the passive side. */
function applyAbAttrsInternal<A extends AbAttr, Use extends AbilityUse>(
  moment: Moment<A, Use>,
  name: AbAttrName,
  use: Use,
  messages?: string[],
): void {
  if (!use.critter) {
    return;
  }
  for (const passive of [false, true]) {
    use.passive = passive;
    applySingleAbAttrs(moment, name, use, messages);
    globalScene.clearPhaseQueueSplice();
  }
}

/** The enemy's choices reckon with a creature's ability from now on. */
export function setAbilityRevealed(critter: Critter): void {
  if (critter.battleData) {
    critter.battleData.abilityRevealed = true;
  }
}

const gain: Moment<PostSummonAbAttr, AbilityUse> = {
  check: (attr, use) => attr.canApplyPostSummon(use),
  effect: (attr, use) => attr.applyPostSummon(use),
  onGain: true,
};

/** For an ability just gained on the field. */
export function applyOnGainAbAttrs(critter: Critter, passive = false, simulated = false, ...args: unknown[]): void {
  applySingleAbAttrs(gain, "PostSummonAbAttr", { critter, passive, simulated, args });
}

/** For an ability about to be lost on the field. */
export function applyOnLoseAbAttrs(critter: Critter, passive = false, simulated = false, ...args: unknown[]): void {
  applySingleAbAttrs(preLeaveField, "PreLeaveFieldAbAttr", { critter, passive, simulated, args: [...args, true] });
}

// Each moment with its entry. The facts that a moment brings come after the creature.

type PlainEntry = (name: AbAttrName, critter: Critter, simulated?: boolean, ...args: unknown[]) => void;

/** For a moment that brings no facts of its own. */
function plainEntry<A extends AbAttr>(moment: Moment<A, AbilityUse>): PlainEntry {
  return (name, critter, simulated = false, ...args) =>
    applyAbAttrsInternal(moment, name, { critter, passive: false, simulated, args });
}

const asked: Moment<AbAttr, Asked> = {
  check: (attr, use) => attr.canApply(use),
  effect: (attr, use) => attr.apply(use),
};

/** A question to attributes that have no moment of their own. */
export function applyAbAttrs(
  name: AbAttrName,
  critter: Critter,
  cancelled: BooleanHolder | null,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(asked, name, { critter, passive: false, simulated, args, cancelled: cancelled! });
}

const preDefend: Moment<PreDefendAbAttr, Defence> = {
  check: (attr, use) => attr.canApplyPreDefend(use),
  effect: (attr, use) => attr.applyPreDefend(use),
};

export function applyPreDefendAbAttrs(
  name: AbAttrName,
  critter: Critter,
  attacker: Critter,
  move: Move | null,
  cancelled: BooleanHolder | null,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(preDefend, name, {
    critter,
    passive: false,
    simulated,
    args,
    attacker,
    move: move!,
    cancelled: cancelled!,
  });
}

const postDefend: Moment<PostDefendAbAttr, HitTaken> = {
  check: (attr, use) => attr.canApplyPostDefend(use),
  effect: (attr, use) => attr.applyPostDefend(use),
};

export function applyPostDefendAbAttrs(
  name: AbAttrName,
  critter: Critter,
  use: MoveUse,
  hitResult: HitResult | null,
  simulated = false,
  ...args: unknown[]
): void {
  const { user: attacker, move } = use;
  applyAbAttrsInternal(postDefend, name, { critter, passive: false, simulated, args, use, attacker, move, hitResult });
}

const preAttack: Moment<PreAttackAbAttr, Attack> = {
  check: (attr, use) => attr.canApplyPreAttack(use),
  effect: (attr, use) => attr.applyPreAttack(use),
};

export function applyPreAttackAbAttrs(
  name: AbAttrName,
  critter: Critter,
  defender: Critter | null,
  move: Move,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(preAttack, name, { critter, passive: false, simulated, args, defender, move });
}

const postAttack: Moment<PostAttackAbAttr, HitLanded> = {
  check: (attr, use) => attr.canApplyPostAttack(use),
  effect: (attr, use) => attr.applyPostAttack(use),
};

export function applyPostAttackAbAttrs(
  name: AbAttrName,
  use: MoveUse,
  defender: Critter,
  hitResult: HitResult | null,
  simulated = false,
  ...args: unknown[]
): void {
  const { user: critter, move } = use;
  applyAbAttrsInternal(postAttack, name, { critter, passive: false, simulated, args, use, defender, move, hitResult });
}

const postMoveUsed: Moment<PostMoveUsedAbAttr, MoveUsed> = {
  check: (attr, use) => attr.canApplyPostMoveUsed(use),
  effect: (attr, use) => attr.applyPostMoveUsed(use),
};

export function applyPostMoveUsedAbAttrs(
  name: AbAttrName,
  critter: Critter,
  use: MoveUse,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(postMoveUsed, name, { critter, passive: false, simulated, args, use });
}

const statMultiplier: Moment<StatMultiplierAbAttr, StatQuery> = {
  check: (attr, use) => attr.canApplyStatStage(use as StatQuery<[Move?]>),
  effect: (attr, use) => attr.applyStatStage(use),
};

export function applyStatMultiplierAbAttrs(
  name: AbAttrName,
  critter: Critter,
  stat: BattleStat,
  statValue: NumberHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(statMultiplier, name, { critter, passive: false, simulated, args, stat, statValue });
}

const allyStatMultiplier: Moment<AllyStatMultiplierAbAttr, AllyStatQuery> = {
  check: (attr, use) => attr.canApplyAllyStat(use),
  effect: (attr, use) => attr.applyAllyStat(use),
};

export function applyAllyStatMultiplierAbAttrs(
  name: AbAttrName,
  critter: Critter,
  stat: BattleStat,
  statValue: NumberHolder,
  simulated = false,
  checkedCritter: Critter,
  ignoreAbility: boolean,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(allyStatMultiplier, name, {
    critter,
    passive: false,
    simulated,
    args,
    stat,
    statValue,
    checkedCritter,
    ignoreAbility,
  });
}

const fieldStatMultiplier: Moment<FieldMultiplyStatAbAttr, FieldStatQuery> = {
  check: (attr, use) => attr.canApplyFieldStat(use),
  effect: (attr, use) => attr.applyFieldStat(use),
};

export function applyFieldStatMultiplierAbAttrs(
  name: AbAttrName,
  critter: Critter,
  stat: BattleStat,
  statValue: NumberHolder,
  checkedCritter: Critter,
  hasApplied: BooleanHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(fieldStatMultiplier, name, {
    critter,
    passive: false,
    simulated,
    args,
    stat,
    statValue,
    checkedCritter,
    hasApplied,
  });
}

const postSetStatus: Moment<PostSetStatusAbAttr, StatusReceived> = {
  check: (attr, use) => attr.canApplyPostSetStatus(use),
  effect: (attr, use) => attr.applyPostSetStatus(use),
};

export function applyPostSetStatusAbAttrs(
  name: AbAttrName,
  critter: Critter,
  effect: StatusEffect,
  source: Critter | null,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(postSetStatus, name, { critter, passive: false, simulated, args, effect, source });
}

const preSetStatus: Moment<PreSetStatusAbAttr, StatusThreat> = {
  check: (attr, use) => attr.canApplyPreSetStatus(use),
  effect: (attr, use) => attr.applyPreSetStatus(use),
};

export function applyPreSetStatusAbAttrs(
  name: AbAttrName,
  critter: Critter,
  effect: StatusEffect,
  cancelled: BooleanHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(preSetStatus, name, { critter, passive: false, simulated, args, effect, cancelled });
}

const preApplyBattlerTag: Moment<PreApplyBattlerTagAbAttr, TagThreat> = {
  check: (attr, use) => attr.canApplyPreApplyBattlerTag(use),
  effect: (attr, use) => attr.applyPreApplyBattlerTag(use),
};

export function applyPreApplyBattlerTagAbAttrs(
  name: AbAttrName,
  critter: Critter,
  tag: BattlerTag,
  cancelled: BooleanHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(preApplyBattlerTag, name, { critter, passive: false, simulated, args, tag, cancelled });
}

const preStatStageChange: Moment<PreStatStageChangeAbAttr, StatDrop> = {
  check: (attr, use) => attr.canApplyPreStatStageChange(use),
  effect: (attr, use) => attr.applyPreStatStageChange(use),
};

export function applyPreStatStageChangeAbAttrs(
  name: AbAttrName,
  critter: Critter,
  stat: BattleStat,
  cancelled: BooleanHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(preStatStageChange, name, { critter, passive: false, simulated, args, stat, cancelled });
}

const postStatStageChange: Moment<PostStatStageChangeAbAttr, StatsChanged> = {
  check: (attr, use) => attr.canApplyPostStatStageChange(use),
  effect: (attr, use) => attr.applyPostStatStageChange(use),
};

export function applyPostStatStageChangeAbAttrs(
  name: AbAttrName,
  critter: Critter,
  stats: BattleStat[],
  stages: number,
  selfTarget: boolean,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(postStatStageChange, name, {
    critter,
    passive: false,
    simulated,
    args,
    stats,
    stages,
    selfTarget,
  });
}

const postBattleInit: Moment<PostBattleInitAbAttr, AbilityUse> = {
  check: (attr, use) => attr.canApplyPostBattleInit(use),
  effect: (attr, use) => attr.applyPostBattleInit(use),
};
export const applyPostBattleInitAbAttrs = plainEntry(postBattleInit);

const postSummon: Moment<PostSummonAbAttr, AbilityUse> = {
  check: (attr, use) => attr.canApplyPostSummon(use),
  effect: (attr, use) => attr.applyPostSummon(use),
};
export const applyPostSummonAbAttrs = plainEntry(postSummon);

const preSwitchOut: Moment<PreSwitchOutAbAttr, AbilityUse> = {
  check: (attr, use) => attr.canApplyPreSwitchOut(use),
  effect: (attr, use) => attr.applyPreSwitchOut(use),
};
export const applyPreSwitchOutAbAttrs = plainEntry(preSwitchOut);

const preLeaveField: Moment<PreLeaveFieldAbAttr, AbilityUse> = {
  check: (attr, use) => attr.canApplyPreLeaveField(use),
  effect: (attr, use) => attr.applyPreLeaveField(use),
};
export const applyPreLeaveFieldAbAttrs = plainEntry(preLeaveField);

const postVictory: Moment<PostVictoryAbAttr, AbilityUse> = {
  check: (attr, use) => attr.canApplyPostVictory(use),
  effect: (attr, use) => attr.applyPostVictory(use),
};
export const applyPostVictoryAbAttrs = plainEntry(postVictory);

const postKnockOut: Moment<PostKnockOutAbAttr, KnockOut> = {
  check: (attr, use) => attr.canApplyPostKnockOut(use),
  effect: (attr, use) => attr.applyPostKnockOut(use),
};

export function applyPostKnockOutAbAttrs(
  name: AbAttrName,
  critter: Critter,
  knockedOut: Critter,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(postKnockOut, name, { critter, passive: false, simulated, args, knockedOut });
}

const postFaint: Moment<PostFaintAbAttr, Faint> = {
  check: (attr, use) => attr.canApplyPostFaint(use),
  effect: (attr, use) => attr.applyPostFaint(use),
  afterFaint: true,
};

export function applyPostFaintAbAttrs(
  name: AbAttrName,
  critter: Critter,
  attacker?: Critter,
  move?: Move,
  hitResult?: HitResult,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(postFaint, name, { critter, passive: false, simulated, args, attacker, move, hitResult });
}

const preWeatherEffect: Moment<PreWeatherEffectAbAttr, WeatherThreat> = {
  check: (attr, use) => attr.canApplyPreWeatherEffect(use),
  effect: (attr, use) => attr.applyPreWeatherEffect(use),
};

export function applyPreWeatherEffectAbAttrs(
  name: AbAttrName,
  critter: Critter,
  weather: Weather,
  cancelled: BooleanHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(preWeatherEffect, name, { critter, passive: false, simulated, args, weather, cancelled });
}

const postWeatherChange: Moment<PostWeatherChangeAbAttr, WeatherChanged> = {
  check: (attr, use) => attr.canApplyPostWeatherChange(use),
  effect: (attr, use) => attr.applyPostWeatherChange(use),
};

export function applyPostWeatherChangeAbAttrs(
  name: AbAttrName,
  critter: Critter,
  weatherType: WeatherType,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(postWeatherChange, name, { critter, passive: false, simulated, args, weatherType });
}

const postWeatherLapse: Moment<PostWeatherLapseAbAttr, WeatherPassed> = {
  check: (attr, use) => attr.canApplyPostWeatherLapse(use),
  effect: (attr, use) => attr.applyPostWeatherLapse(use),
};

export function applyPostWeatherLapseAbAttrs(
  name: AbAttrName,
  critter: Critter,
  weather: Weather,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(postWeatherLapse, name, { critter, passive: false, simulated, args, weather });
}

const postTerrainChange: Moment<PostTerrainChangeAbAttr, TerrainChanged> = {
  check: (attr, use) => attr.canApplyPostTerrainChange(use),
  effect: (attr, use) => attr.applyPostTerrainChange(use),
};

export function applyPostTerrainChangeAbAttrs(
  name: AbAttrName,
  critter: Critter,
  terrainType: TerrainType,
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(postTerrainChange, name, { critter, passive: false, simulated, args, terrainType });
}

const postTurn: Moment<PostTurnAbAttr, AbilityUse> = {
  check: (attr, use) => attr.canApplyPostTurn(use),
  effect: (attr, use) => attr.applyPostTurn(use),
};
export const applyPostTurnAbAttrs = plainEntry(postTurn);

const postItemLost: Moment<PostItemLostAbAttr, AbilityUse> = {
  check: (attr, use) => attr.canApplyPostItemLost(use),
  effect: (attr, use) => attr.applyPostItemLost(use),
};
export const applyPostItemLostAbAttrs = plainEntry(postItemLost);

const postBattle: Moment<PostBattleAbAttr, AbilityUse> = {
  check: (attr, use) => attr.canApplyPostBattle(use),
  effect: (attr, use) => attr.applyPostBattle(use),
};
export const applyPostBattleAbAttrs = plainEntry(postBattle);

const postDamage: Moment<PostDamageAbAttr, DamageTaken> = {
  check: (attr, use) => attr.canApplyPostDamage(use),
  effect: (attr, use) => attr.applyPostDamage(use),
};

export function applyPostDamageAbAttrs(
  name: AbAttrName,
  critter: Critter,
  damage: number,
  _passive = false,
  simulated = false,
  args: unknown[] = [],
  source?: Critter,
): void {
  applyAbAttrsInternal(postDamage, name, { critter, passive: false, simulated, args, damage, source });
}

const checkTrapped: Moment<CheckTrappedAbAttr, TrapCheck> = {
  check: (attr, use) => attr.canApplyCheckTrapped(use),
  effect: (attr, use) => attr.applyCheckTrapped(use),
};

/** `messages` receives what the trapping ability says, also when simulated. */
export function applyCheckTrappedAbAttrs(
  name: AbAttrName,
  critter: Critter,
  trapped: BooleanHolder,
  other: Critter,
  messages: string[],
  simulated = false,
  ...args: unknown[]
): void {
  applyAbAttrsInternal(checkTrapped, name, { critter, passive: false, simulated, args, trapped, other }, messages);
}
