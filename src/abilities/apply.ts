import type { Weather } from "../battle/weather";
import type { AbilityId } from "../core/enums/ability-id";
import type { StatusEffect } from "../core/enums/creature";
import { globalScene } from "../core/global-scene";
import type { BooleanHolder, NumberHolder } from "../core/holders";
import type { BattleStat } from "../core/rules/stats";
import type { Critter } from "../field/critter";
import type { Move } from "../moves/move";
import type { BattlerTag } from "../moves/tags/battler-tag";
import type { AbAttrName, AbilityUse, Question } from "./ab-attr";
import type { Ability } from "./ability";
import { isAbilitySilenced, isAbilityWorking } from "./availability";
import { type Facts, type MomentName, moments } from "./moments";

/** A creature's abilities act, queue and show whatever they do at this moment. */
export function tell<M extends MomentName>(
  critter: Critter,
  moment: M,
  ...[facts]: object extends Facts<M> ? [facts?: Facts<M>] : [facts: Facts<M>]
): void {
  const { attr, afterFaint } = moments[moment];
  applyToBothSides(attr, { critter, passive: false, ...facts }, { afterFaint });
}

/** Tells of an ability just gained on the field. */
export function tellAbilityGained(critter: Critter, passive = false): void {
  applySingleAbAttrs("PostSummonAbAttr", { critter, passive }, { onGain: true });
}

/** Tells of an ability about to be lost on the field. */
export function tellAbilityLost(critter: Critter, passive = false): void {
  applySingleAbAttrs("PreLeaveFieldAbAttr", { critter, passive });
}

interface Options {
  /** The owner answers its own faint: the lack of HP silences nothing. */
  afterFaint?: boolean;
  /** Attributes that answer only to a real entry stay out, and their ability with them. */
  onGain?: boolean;
  messages?: string[];
}

const NO_ABILITIES: readonly Ability[] = [];

/** The abilities of one side that act now: the main ability, or the passive or passives. */
function getActingAbilities(
  name: AbAttrName,
  { critter, passive }: AbilityUse,
  { afterFaint, onGain }: Options,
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
function applySingleAbAttrs(name: AbAttrName, use: AbilityUse, options: Options = {}): void {
  const { critter, passive } = use;
  const { simulated = false } = use as Partial<Question>;
  for (const ability of getActingAbilities(name, use, options)) {
    for (const attr of ability.getAttrs(name)) {
      const condition = attr.getCondition();
      if ((condition && !condition(critter)) || !attr.canApply(use)) {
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
        options.messages?.push(message);
        if (!simulated) {
          globalScene.queueMessage(message);
        }
      }
      attr.apply(use);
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
function applyToBothSides<Use extends AbilityUse>(name: AbAttrName, use: Use, options?: Options): void {
  if (!use.critter) {
    return;
  }
  for (const passive of [false, true]) {
    use.passive = passive;
    applySingleAbAttrs(name, use, options);
    globalScene.clearPhaseQueueSplice();
  }
}

/** The enemy's choices reckon with a creature's ability from now on. */
export function setAbilityRevealed(critter: Critter): void {
  if (critter.battleData) {
    critter.battleData.abilityRevealed = true;
  }
}

// Questions. The facts that each brings come after the creature.

/** A question to attributes that have no moment of their own. */
export function applyAbAttrs(
  name: AbAttrName,
  critter: Critter,
  cancelled: BooleanHolder | null,
  simulated = false,
  ...args: unknown[]
): void {
  applyToBothSides(name, { critter, passive: false, simulated, args, cancelled: cancelled! });
}

export function applyPreDefendAbAttrs(
  name: AbAttrName,
  critter: Critter,
  attacker: Critter,
  move: Move | null,
  cancelled: BooleanHolder | null,
  simulated = false,
  ...args: unknown[]
): void {
  applyToBothSides(name, {
    critter,
    passive: false,
    simulated,
    args,
    attacker,
    move: move!,
    cancelled: cancelled!,
  });
}

export function applyPreAttackAbAttrs(
  name: AbAttrName,
  critter: Critter,
  defender: Critter | null,
  move: Move,
  simulated = false,
  ...args: unknown[]
): void {
  applyToBothSides(name, { critter, passive: false, simulated, args, defender, move });
}

export function applyStatMultiplierAbAttrs(
  name: AbAttrName,
  critter: Critter,
  stat: BattleStat,
  statValue: NumberHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyToBothSides(name, { critter, passive: false, simulated, args, stat, statValue });
}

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
  applyToBothSides(name, {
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
  applyToBothSides(name, {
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

export function applyPreSetStatusAbAttrs(
  name: AbAttrName,
  critter: Critter,
  effect: StatusEffect,
  cancelled: BooleanHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyToBothSides(name, { critter, passive: false, simulated, args, effect, cancelled });
}

export function applyPreApplyBattlerTagAbAttrs(
  name: AbAttrName,
  critter: Critter,
  tag: BattlerTag,
  cancelled: BooleanHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyToBothSides(name, { critter, passive: false, simulated, args, tag, cancelled });
}

export function applyPreStatStageChangeAbAttrs(
  name: AbAttrName,
  critter: Critter,
  stat: BattleStat,
  cancelled: BooleanHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyToBothSides(name, { critter, passive: false, simulated, args, stat, cancelled });
}

export function applyPreWeatherEffectAbAttrs(
  name: AbAttrName,
  critter: Critter,
  weather: Weather,
  cancelled: BooleanHolder,
  simulated = false,
  ...args: unknown[]
): void {
  applyToBothSides(name, { critter, passive: false, simulated, args, weather, cancelled });
}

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
  applyToBothSides(name, { critter, passive: false, simulated, args, trapped, other }, { messages });
}
