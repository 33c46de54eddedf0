/*
 * Tells whether a creature may evolve, and words the requirement for the player. A subclass
 * usually hands the base class a test that closes over its constructor's arguments, and keeps
 * those arguments in fields from which the description is put together at each reading. The tests
 * look at the creature, at the global scene or at both, so the scene has to be there when a test
 * runs, though not when a condition is made. The functions at the end answer what several tests
 * ask: which moves are known, what time it is and whether a creature is a rare one.
 */
import { type CritterType, Gender, type Nature } from "../../core/enums/creature";
import { SnareballType } from "../../core/enums/item";
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { type BiomeId, TimeOfDay, WeatherType } from "../../core/enums/world";
import { toCamelCaseString } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import { getSnareballName } from "../../core/rules/snareballs";
import { getTypeName } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import { labelled } from "../../core/text/labelled";
import type { Critter } from "../../field/critter";
import { getBiomeName } from "../biomes/biome-names";

/** What an evolution asks for beside its level or item. Shared by all creatures, so it remembers nothing of them. */
export class SpeciesEvolutionCondition {
  /**
   * Only answers and changes nothing, so it can be asked as often as needed.
   */
  readonly predicate: (critter: Critter) => boolean;
  /** Makes a generated creature fit what it has evolved from. */
  readonly enforceFunc: ((critter: Critter) => void) | null;

  constructor(predicate: (critter: Critter) => boolean, enforceFunc?: (critter: Critter) => void) {
    this.predicate = predicate;
    // Null means that there is nothing to enforce. Among the classes here only the one for gender
    // passes a function.
    this.enforceFunc = enforceFunc ?? null;
  }

  /**
   * Empty where a subclass has no text of its own, as with `LorritEvolutionCondition`.
   */
  get description(): string {
    return "";
  }
}

export type DayOrNight = "day" | "night";

export class GenderEvolutionCondition extends SpeciesEvolutionCondition {
  readonly gender: Gender;

  constructor(gender: Gender) {
    // Both functions use the parameter, because `this` can't be touched before `super` has
    // returned.
    super(
      (critter) => critter.gender === gender,
      (critter) => {
        critter.gender = gender;
      },
    );
    this.gender = gender;
  }

  override get description(): string {
    // `Gender[...]` turns the number back into the member's name, so MALE asks for the text
    // "critterEvolutions:MALE". Renaming a member would lose its text.
    return t("critterEvolutions:gender", { gender: t(`critterEvolutions:${Gender[this.gender]}`) });
  }
}

export class TimeOfDayEvolutionCondition extends SpeciesEvolutionCondition {
  readonly timesOfDay: TimeOfDay[];
  readonly #time: DayOrNight;

  constructor(time: DayOrNight) {
    // The time is looked up at each call, so one shared instance follows the clock of the arena.
    super(() => isTime(time));
    this.timesOfDay = getTimes(time);
    this.#time = time;
  }

  override get description(): string {
    return t("critterEvolutions:timeOfDay", { tod: getTimeName(this.#time) });
  }
}

export class MoveEvolutionCondition extends SpeciesEvolutionCondition {
  readonly move: MoveId;

  constructor(move: MoveId) {
    super((critter) => getOwnMoves(critter).includes(move));
    this.move = move;
  }

  override get description(): string {
    return t("critterEvolutions:move", { move: getMoveName(this.move) });
  }
}

export class FriendshipEvolutionCondition extends SpeciesEvolutionCondition {
  readonly amount: number;

  constructor(amount: number) {
    // The amount itself is enough: with 120 asked for, 120 passes and 119 doesn't.
    super((critter) => critter.friendship >= amount);
    this.amount = amount;
  }

  override get description(): string {
    return t("critterEvolutions:friendship");
  }
}

export class FriendshipTimeOfDayEvolutionCondition extends SpeciesEvolutionCondition {
  readonly amount: number;
  readonly timesOfDay: TimeOfDay[];
  readonly #time: DayOrNight;

  constructor(amount: number, time: DayOrNight) {
    super((critter) => critter.friendship >= amount && isTime(time));
    this.amount = amount;
    this.timesOfDay = getTimes(time);
    this.#time = time;
  }

  override get description(): string {
    return t("critterEvolutions:friendshipTimeOfDay", { tod: getTimeName(this.#time) });
  }
}

export class FriendshipMoveTypeEvolutionCondition extends SpeciesEvolutionCondition {
  readonly amount: number;
  readonly type: CritterType;

  constructor(amount: number, type: CritterType) {
    // Where everybody is given the same moves, `knowsType` is true for any type and friendship
    // alone decides.
    super((critter) => critter.friendship >= amount && knowsType(critter, type));
    this.amount = amount;
    this.type = type;
  }

  override get description(): string {
    return t("critterEvolutions:friendshipMoveType", { type: getTypeName(this.type) });
  }
}

/** An extra creature joins the party: there must be room for it and a ball to put it into. */
export class NimbrelEvolutionCondition extends SpeciesEvolutionCondition {
  readonly ball: SnareballType;

  constructor(ball = SnareballType.SNAREBALL) {
    // The creature itself isn't looked at. The test takes no ball away and adds nobody to the
    // party; that is left to whoever carries out the evolution.
    super(() => !globalScene.isPartyFull() && globalScene.snareballCounts[ball]! > 0);
    this.ball = ball;
  }

  override get description(): string {
    return t("critterEvolutions:nimbrel", { ball: getSnareballName(this.ball) });
  }
}

/**
 * The same test and text with another ball.
 */
export class yuanguiEvolutionCondition extends NimbrelEvolutionCondition {
  constructor() {
    super(SnareballType.MASTER_BALL);
  }
}

/**
 * Adds nothing, but is a class of its own. An `instanceof` check for either parent class is true
 * for it too, so the narrower class has to be checked first.
 */
export class gulongEvolutionCondition extends yuanguiEvolutionCondition {}

export class PartyTypeEvolutionCondition extends SpeciesEvolutionCondition {
  readonly type: CritterType;

  constructor(type: CritterType) {
    // One member of the type is enough, and the evolving creature counts as well if it is in the
    // party.
    super(() =>
      globalScene.getPlayerParty().some((critter) => critter.getTypes({ ignoreOverride: true }).includes(type)),
    );
    this.type = type;
  }

  override get description(): string {
    return t("critterEvolutions:partyType", { type: getTypeName(this.type) });
  }
}

export class CaughtEvolutionCondition extends SpeciesEvolutionCondition {
  readonly species: SpeciesId;

  constructor(species: SpeciesId) {
    // Any mark in `caughtAttr` will do. The species needs an entry in the bestiary data, since a
    // missing one would throw here.
    super(() => !!globalScene.gameData.bestiaryData[species]!.caughtAttr);
    this.species = species;
  }

  override get description(): string {
    return t("critterEvolutions:caught", { species: t(`critter:${SpeciesId[this.species].toLowerCase()}`) });
  }
}

export class WeatherEvolutionCondition extends SpeciesEvolutionCondition {
  readonly weatherTypes: WeatherType[];

  constructor(weatherTypes: WeatherType[]) {
    super(() => weatherTypes.includes(globalScene.arena.getWeatherType()));
    this.weatherTypes = weatherTypes;
  }

  override get description(): string {
    // The text keys are built from the enum's member names, so these have to stay in step with the
    // "arenaFlyout" texts.
    const names = this.weatherTypes.map((weather) => t(`arenaFlyout:${toCamelCaseString(WeatherType[weather])}`));
    return labelled(t("critterEvolutions:weather"), names.join(t("critterEvolutions:connector")));
  }
}

export class MoveTypeEvolutionCondition extends SpeciesEvolutionCondition {
  readonly type: CritterType;

  constructor(type: CritterType) {
    super((critter) => knowsType(critter, type));
    this.type = type;
  }

  override get description(): string {
    return t("critterEvolutions:moveType", { type: getTypeName(this.type) });
  }
}

/** Coins found, and items that bring treasure: they count once, however high they are stacked. */
export function countTreasure(critter: Critter): number {
  // This kind counts only when the creature itself holds it. The three kinds below count for every
  // creature, whoever holds them.
  const own = globalScene.getModifiers("DamageMoneyRewardModifier").filter((item) => item.critterId === critter.id);
  const shared = [
    ...globalScene.getModifiers("MoneyMultiplierModifier"),
    ...globalScene.getModifiers("ExtraModifierModifier"),
    ...globalScene.getModifiers("TempExtraModifierModifier"),
  ];
  // The lists are counted by length, not by stack size: a counter of 7, one item of its own and
  // two shared ones make 10, even if one of them is stacked five high.
  return critter.evoCounter + own.length + shared.length;
}

export class TreasureEvolutionCondition extends SpeciesEvolutionCondition {
  constructor() {
    // Ten is the least that passes.
    super((critter) => countTreasure(critter) > 9);
  }

  override get description(): string {
    return t("critterEvolutions:treasure");
  }
}

const HOLLICK_MOVES = [MoveId.LOW_SWEEP, MoveId.MACH_PUNCH, MoveId.RAPID_SPIN];

/** Of the three trades the one that stands first in the move slots decides. */
export class HollickEvolutionCondition extends SpeciesEvolutionCondition {
  readonly move: MoveId;

  constructor(move: MoveId) {
    // `find` stops at the first of the three, so at most one of three conditions made for them can
    // hold. With RAPID_SPIN in the first slot and LOW_SWEEP in the second, only the one for
    // RAPID_SPIN does. A creature with none of them gives undefined, which equals no move.
    super((critter) => getOwnMoves(critter).find((own) => HOLLICK_MOVES.includes(own)) === move);
    this.move = move;
  }

  override get description(): string {
    return t("critterEvolutions:move", { move: getMoveName(this.move) });
  }
}

export class NatureEvolutionCondition extends SpeciesEvolutionCondition {
  readonly natures: Nature[];

  constructor(natures: Nature[]) {
    super((critter) => natures.includes(critter.getNature()));
    // The list is kept as it was passed, not copied, and the test reads the same one. Changing it
    // later would change the condition.
    this.natures = natures;
  }

  override get description(): string {
    return t("critterEvolutions:nature");
  }
}

export class MoveTimeOfDayEvolutionCondition extends SpeciesEvolutionCondition {
  readonly move: MoveId;
  readonly timesOfDay: TimeOfDay[];
  readonly #time: DayOrNight;

  constructor(move: MoveId, time: DayOrNight) {
    super((critter) => getOwnMoves(critter).includes(move) && isTime(time));
    this.move = move;
    this.timesOfDay = getTimes(time);
    this.#time = time;
  }

  override get description(): string {
    return t("critterEvolutions:moveTimeOfDay", { move: getMoveName(this.move), tod: getTimeName(this.#time) });
  }
}

export class BiomeEvolutionCondition extends SpeciesEvolutionCondition {
  readonly biomes: BiomeId[];

  constructor(biomes: BiomeId[]) {
    super(() => biomes.includes(globalScene.arena.biomeType));
    this.biomes = biomes;
  }

  override get description(): string {
    const names = this.biomes.map(getBiomeName);
    return labelled(t("critterEvolutions:biome"), names.join(t("critterEvolutions:connector")));
  }
}

export class KessomEvolutionCondition extends SpeciesEvolutionCondition {
  constructor() {
    // The roll comes second and is skipped without the move. As it is fixed for each creature,
    // learning the move again gives no new chance.
    super((critter) => getOwnMoves(critter).includes(MoveId.HYPER_DRILL) && isOneInFour(critter));
  }

  override get description(): string {
    return t("critterEvolutions:move", { move: getMoveName(MoveId.HYPER_DRILL) });
  }
}

export class LorritEvolutionCondition extends SpeciesEvolutionCondition {
  constructor() {
    super(isOneInFour);
  }
}

/** The same answer for the same creature all through a run. */
function isOneInFour(critter: Critter): boolean {
  let isRare = false;
  // The creature's id shifts the seed, so the answer depends on neither the moment nor the number
  // of times it is asked. The result leaves through the variable, which works only because the
  // callback runs before the call returns.
  globalScene.executeWithSeedOffset(() => (isRare = randSeedInt(4) === 0), critter.id);
  return isRare;
}

/**
 * What the creature has learned, whatever the present battle makes of it. Where everybody is given the same moves, that is
 * what it would have learned by now.
 */
function getOwnMoves(critter: Critter): MoveId[] {
  // Each pair of level moves holds the move in second place. In the other branch an empty slot
  // becomes an empty list, which `flatMap` drops, so the order of the slots is kept without gaps.
  // `HollickEvolutionCondition` relies on that order.
  return globalScene.gameMode.ishuizhi
    ? critter.getLevelMoves(1).map(([, move]) => move)
    : critter.moveset.flatMap((slot) => slot?.moveId ?? []);
}

/** Where everybody is given the same moves, they don't matter. */
const knowsType = ({ moveset }: Critter, type: CritterType): boolean =>
  !!globalScene.gameMode.ishuizhi || moveset.some((slot) => slot?.getMove().type === type);

function getTimes(time: DayOrNight): TimeOfDay[] {
  // Dawn belongs to the day and dusk to the night, so of these four times each falls on exactly
  // one side. Every call makes new arrays, so no two conditions share one.
  return { day: [TimeOfDay.DAWN, TimeOfDay.DAY], night: [TimeOfDay.DUSK, TimeOfDay.NIGHT] }[time] ?? [];
}

function isTime(time: DayOrNight): boolean {
  return getTimes(time).includes(globalScene.arena.getTimeOfDay());
}

const getTimeName = (time: DayOrNight): string => t(`critterEvolutions:${time}`);
const getMoveName = (move: MoveId): string => t(`move:${toCamelCaseString(MoveId[move])}.name`);
