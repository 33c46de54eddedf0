/*
 * Holds the conditions under which a creature changes its form. Triggers are asked for by kind
 * through hasTriggerType or find, and canChange then tests the creature against the battle, the
 * arena or its own state. Kinds are plain strings, so a trigger answers to its own name and to
 * those of the kinds it refines. The triggers keep just what their constructors were given and
 * read the rest from globalScene or the creature at the moment of asking, so one instance can
 * stand in a table and serve many creatures.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { StatusEffect } from "../../core/enums/creature";
import { FormChangeItem } from "../../core/enums/form-change-item";
import { MoveId } from "../../core/enums/move-id";
import { ChallengeId } from "../../core/enums/run";
import type { TimeOfDay, WeatherType } from "../../core/enums/world";
import { toCamelCaseString } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";

/** The kinds by which the rest of the game asks for form changes. */
export interface FormChangeTriggers {
  SpeciesFormChangeManualTrigger: SpeciesFormChangeManualTrigger;
  SpeciesFormChangeAbilityTrigger: SpeciesFormChangeAbilityTrigger;
  SpeciesFormChangeItemTrigger: SpeciesFormChangeItemTrigger;
  SpeciesFormChangeTimeOfDayTrigger: SpeciesFormChangeTimeOfDayTrigger;
  SpeciesFormChangeActiveTrigger: SpeciesFormChangeActiveTrigger;
  SpeciesFormChangeStatusEffectTrigger: SpeciesFormChangeStatusEffectTrigger;
  SpeciesFormChangeMoveLearnedTrigger: SpeciesFormChangeMoveLearnedTrigger;
  SpeciesFormChangeMoveTrigger: SpeciesFormChangeMoveTrigger;
  SpeciesFormChangePreMoveTrigger: SpeciesFormChangePreMoveTrigger;
  SpeciesFormChangePostMoveTrigger: SpeciesFormChangePostMoveTrigger;
  SorenneFormChangePostMoveTrigger: SorenneFormChangePostMoveTrigger;
  SpeciesDefaultFormMatchTrigger: SpeciesDefaultFormMatchTrigger;
  SpeciesFormChangeLucaraTrigger: SpeciesFormChangeLucaraTrigger;
  SpeciesFormChangeLapseLucaraTrigger: SpeciesFormChangeLapseLucaraTrigger;
  SpeciesFormChangeWeatherTrigger: SpeciesFormChangeWeatherTrigger;
  SpeciesFormChangeRevertWeatherFormTrigger: SpeciesFormChangeRevertWeatherFormTrigger;
}
export type FormChangeTriggerName = keyof FormChangeTriggers;

/** What causes a form change. */
export interface FormChangeTrigger {
  /** Empty where the bestiary has nothing to tell. */
  readonly description: string;
  canChange(critter: Critter): boolean;
  hasTriggerType(name: FormChangeTriggerName): boolean;
  find(name: FormChangeTriggerName): SpeciesFormChangeTrigger | undefined;
}

/**
 * Kind and condition are separate here: a subclass that does not override canChange passes for
 * every creature, and the kind it is asked by is then its whole test.
 */
export abstract class SpeciesFormChangeTrigger implements FormChangeTrigger {
  /** The kind, then those it is a special case of. */
  protected abstract readonly kinds: readonly FormChangeTriggerName[];

  get description(): string {
    return "";
  }

  canChange(_critter: Critter): boolean {
    return true;
  }

  hasTriggerType(name: FormChangeTriggerName): boolean {
    return this.kinds.includes(name);
  }

  find(name: FormChangeTriggerName): SpeciesFormChangeTrigger | undefined {
    return this.hasTriggerType(name) ? this : undefined;
  }
}

/** Several at once. */
export class SpeciesFormChangeCompoundTrigger implements FormChangeTrigger {
  readonly triggers: SpeciesFormChangeTrigger[];

  constructor(...triggers: SpeciesFormChangeTrigger[]) {
    this.triggers = triggers;
  }

  /**
   * Parts with an empty description are dropped before joining, so they leave no stray commas
   * behind.
   */
  get description(): string {
    return this.triggers
      .map(({ description }) => description)
      .filter(Boolean)
      .join(", ");
  }

  /**
   * All parts must hold at the same moment, while a single part is enough for hasTriggerType. With
   * no parts this is true and hasTriggerType false.
   */
  canChange(critter: Critter): boolean {
    return this.triggers.every((trigger) => trigger.canChange(critter));
  }

  hasTriggerType(name: FormChangeTriggerName): boolean {
    return this.triggers.some((trigger) => trigger.hasTriggerType(name));
  }

  /**
   * Returns the first matching part, not the compound, so canChange on the result tests that part
   * alone. If two parts are of one kind, the second is not reachable this way, though the
   * compound's canChange still tests it.
   */
  find(name: FormChangeTriggerName): SpeciesFormChangeTrigger | undefined {
    return this.triggers.find((trigger) => trigger.hasTriggerType(name));
  }
}

export class SpeciesFormChangeManualTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeManualTrigger"] as const;
}

export class SpeciesFormChangeAbilityTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeAbilityTrigger"] as const;

  override get description(): string {
    return t("critterEvolutions:Forms.ability");
  }
}

/** The player's creature holds the item, switched on or off as asked. */
export class SpeciesFormChangeItemTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeItemTrigger"] as const;
  readonly item: FormChangeItem;
  readonly active: boolean;

  constructor(item: FormChangeItem, active = true) {
    super();
    this.item = item;
    this.active = active;
  }

  override get description(): string {
    const item = t(`modifierType:FormChangeItem.${FormChangeItem[this.item]}`);
    return t(`critterEvolutions:Forms.${this.active ? "item" : "deactivateItem"}`, { item });
  }

  /**
   * The modifiers are searched for one that matches creature, item and state at once. A creature
   * without the item therefore fails even when active is false: that asks for an item held but
   * switched off.
   */
  override canChange(critter: Critter): boolean {
    return globalScene
      .getModifiers("CritterFormChangeItemModifier")
      .some(
        (held) => held.critterId === critter.id && held.formChangeItem === this.item && held.active === this.active,
      );
  }
}

export class SpeciesFormChangeTimeOfDayTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeTimeOfDayTrigger"] as const;
  readonly timesOfDay: TimeOfDay[];

  constructor(...timesOfDay: TimeOfDay[]) {
    super();
    this.timesOfDay = timesOfDay;
  }

  override get description(): string {
    return t("critterEvolutions:Forms.timeOfDay");
  }

  override canChange(): boolean {
    return this.timesOfDay.includes(globalScene.arena.getTimeOfDay());
  }
}

/** The creature enters or leaves the field. */
export class SpeciesFormChangeActiveTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeActiveTrigger"] as const;
  readonly active: boolean;

  constructor(active = false) {
    super();
    this.active = active;
  }

  override get description(): string {
    return t(`critterEvolutions:Forms.${this.active ? "enter" : "leave"}`);
  }

  override canChange(critter: Critter): boolean {
    return critter.isActive(true) === this.active;
  }
}

export class SpeciesFormChangeStatusEffectTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeStatusEffectTrigger"] as const;
  readonly statusEffects: StatusEffect[];
  readonly invert: boolean;

  constructor(statusEffects: StatusEffect | StatusEffect[], invert = false) {
    super();
    // One effect or a list both end up as a flat list: [3] stays [3], and [[3, 4]] becomes [3, 4].
    this.statusEffects = [statusEffects].flat();
    this.invert = invert;
  }

  override get description(): string {
    return t("critterEvolutions:Forms.statusEffect");
  }

  override canChange(critter: Critter): boolean {
    // A creature without a status counts as having NONE. So [NONE] passes for it, and [NONE] with
    // invert passes for a creature with some other effect.
    return this.statusEffects.includes(critter.status?.effect ?? StatusEffect.NONE) !== this.invert;
  }
}

export class SpeciesFormChangeMoveLearnedTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeMoveLearnedTrigger"] as const;
  readonly move: MoveId;
  readonly known: boolean;

  constructor(move: MoveId, known = true) {
    super();
    this.move = move;
    this.known = known;
  }

  override get description(): string {
    const move = t(`move:${toCamelCaseString(MoveId[this.move])}.name`);
    return t(`critterEvolutions:Forms.${this.known ? "moveLearned" : "moveForgotten"}`, { move });
  }

  override canChange(critter: Critter): boolean {
    // With known false this passes when no slot holds the move, also for an empty moveset. Empty
    // slots are skipped by the optional chaining.
    return critter.moveset.some((slot) => slot?.moveId === this.move) === this.known;
  }
}

/**
 * Shared ground of the triggers before and after a move. It has no kinds of its own; the
 * subclasses name it in theirs so that both are found when asked for by this name.
 */
export abstract class SpeciesFormChangeMoveTrigger extends SpeciesFormChangeTrigger {
  readonly movePredicate: (move: MoveId, critter: Critter) => boolean;
  readonly used: boolean;

  constructor(move: MoveId | ((move: MoveId, critter: Critter) => boolean), used = true) {
    super();
    this.movePredicate = typeof move === "function" ? move : (other) => other === move;
    this.used = used;
  }
}

/** Just before the creature uses a move. */
export class SpeciesFormChangePreMoveTrigger extends SpeciesFormChangeMoveTrigger {
  protected readonly kinds = ["SpeciesFormChangePreMoveTrigger", "SpeciesFormChangeMoveTrigger"] as const;

  override get description(): string {
    return t("critterEvolutions:Forms.preMove");
  }

  override canChange(critter: Critter): boolean {
    const move = globalScene.currentBattle?.turnCommands[critter.getBattlerIndex()]?.move?.move;
    // Without a battle, a command or a move in it there is nothing to judge, so the answer is
    // false even where used is false. That case needs a chosen move which the predicate rejects.
    return move !== undefined && this.movePredicate(move, critter) === this.used;
  }
}

/** After the creature has used a move. */
export class SpeciesFormChangePostMoveTrigger extends SpeciesFormChangeMoveTrigger {
  /**
   * Typed as a list of names, not as a fixed tuple with as const, so that a subclass can override
   * it with a longer one.
   */
  protected readonly kinds: readonly FormChangeTriggerName[] = [
    "SpeciesFormChangePostMoveTrigger",
    "SpeciesFormChangeMoveTrigger",
  ];

  override get description(): string {
    return t("critterEvolutions:Forms.postMove");
  }

  override canChange(critter: Critter): boolean {
    const lastMove = critter.getLastXMoves(1)[0];
    // Having made no move counts as not having used it, so used false passes then, unlike before a
    // move. Without summonData the answer is false whichever way used is set.
    return !!critter.summonData && (!!lastMove && this.movePredicate(lastMove.move, critter)) === this.used;
  }
}

/** Only where a song may change the singer: not under the single-type challenge, and not with brute force. */
export class SorenneFormChangePostMoveTrigger extends SpeciesFormChangePostMoveTrigger {
  /**
   * This list replaces the parent's, so the parent's kinds must be repeated or a search for
   * SpeciesFormChangePostMoveTrigger would miss this one.
   */
  protected override readonly kinds: readonly FormChangeTriggerName[] = [
    "SorenneFormChangePostMoveTrigger",
    "SpeciesFormChangePostMoveTrigger",
    "SpeciesFormChangeMoveTrigger",
  ];

  override canChange(critter: Critter): boolean {
    return (
      !globalScene.gameMode.hasChallenge(ChallengeId.SINGLE_TYPE) &&
      !critter.hasAbility(AbilityId.SHEER_FORCE) &&
      super.canChange(critter)
    );
  }
}

/** The form is the one that a new creature of this species, gender and nature would have. */
export class SpeciesDefaultFormMatchTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesDefaultFormMatchTrigger"] as const;
  readonly formKey: string;

  constructor(formKey: string) {
    super();
    this.formKey = formKey;
  }

  /**
   * An index without a form gives undefined, which equals no key, so the trigger then fails.
   */
  override canChange({ species, gender, nature }: Critter): boolean {
    return species.forms[globalScene.getSpeciesFormIndex(species, gender, nature, true)]?.formKey === this.formKey;
  }
}

export class SpeciesFormChangeLucaraTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeLucaraTrigger"] as const;

  override get description(): string {
    return t("critterEvolutions:Forms.lucara");
  }
}

export class SpeciesFormChangeLapseLucaraTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeLapseLucaraTrigger"] as const;

  override get description(): string {
    return t("critterEvolutions:Forms.lucaraLapse");
  }
}

/** An ability answers the weather. */
export class SpeciesFormChangeWeatherTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeWeatherTrigger"] as const;
  readonly ability: AbilityId;
  readonly weathers: WeatherType[];

  constructor(ability: AbilityId, weathers: WeatherType[]) {
    super();
    this.ability = ability;
    this.weathers = weathers;
  }

  override get description(): string {
    return t("critterEvolutions:Forms.weather");
  }

  /**
   * A creature without summonData counts as not suppressed, and where no weather is set there is
   * no effect to suppress; the list of weathers still decides.
   */
  override canChange(critter: Critter): boolean {
    const { arena } = globalScene;
    return (
      !critter.summonData?.abilitySuppressed &&
      !arena.weather?.isEffectSuppressed() &&
      critter.hasAbility(this.ability) &&
      this.weathers.includes(arena.getWeatherType())
    );
  }
}

/** Back from a weather's form: that weather is over, or the ability no longer answers it. */
export class SpeciesFormChangeRevertWeatherFormTrigger extends SpeciesFormChangeTrigger {
  protected readonly kinds = ["SpeciesFormChangeRevertWeatherFormTrigger"] as const;
  readonly ability: AbilityId;
  readonly weathers: WeatherType[];

  constructor(ability: AbilityId, weathers: WeatherType[]) {
    super();
    this.ability = ability;
    this.weathers = weathers;
  }

  override get description(): string {
    return t("critterEvolutions:Forms.weatherRevert");
  }

  /**
   * The weathers are those that do not keep the form. With FORECAST and a list holding NONE, the
   * rainy form goes back when the weather type is NONE; if the rain goes on, it goes back once its
   * effect or the ability is suppressed, or another ability has taken over.
   */
  override canChange(critter: Critter): boolean {
    const { arena } = globalScene;
    // NONE stands for no replacement and is excluded below; without that test a creature that
    // still has its own ability would count as having lost it and change back in the midst of the
    // weather.
    const replacement = critter.summonData?.ability ?? AbilityId.NONE;
    // The cases below include a suppressed or replaced ability, so hasAbility is asked with
    // canApply false and ignoreOverride true, where the weather trigger asks plainly.
    return (
      critter.hasAbility(this.ability, { canApply: false, ignoreOverride: true }) &&
      (this.weathers.includes(arena.getWeatherType()) ||
        !!arena.weather?.isEffectSuppressed() ||
        !!critter.summonData?.abilitySuppressed ||
        (replacement !== AbilityId.NONE && replacement !== this.ability))
    );
  }
}
