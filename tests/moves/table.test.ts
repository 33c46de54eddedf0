/*
 * Checks the finished move table as data, without playing a battle. One call of initMoves before
 * the tests fills allMoves, and the tests then only read it, so their order doesn't matter. They
 * compare ids with places in the array, tally the base moves by one property after another, and
 * look at flags and the first attribute. The last group holds the table against the English and
 * Chinese texts: where a move has a trait, its description has to name it.
 */
import { beforeAll, expect, test } from "vitest";
import english from "../../locales/en/move.json";
import chinese from "../../locales/zh-CN/move.json";
import { getEnumValues } from "../../src/core/enumerations";
import { CritterType } from "../../src/core/enums/creature";
import { MoveCategory, MoveFlags, MoveTarget } from "../../src/core/enums/move";
import { MoveId } from "../../src/core/enums/move-id";
import { toCamelCaseString } from "../../src/core/format";
import { allMoves } from "../../src/moves/all-moves";
import "../../src/moves/attrs/all";
import { ChargingAttackMove, ChargingSelfStatusMove } from "../../src/moves/charging-move";
import { initMoves } from "../../src/moves/init-moves";
import { AttackMove, type Move, SelfStatusMove, StatusMove } from "../../src/moves/move";
import { moveAttrs } from "../../src/moves/move-attr";

beforeAll(() => initMoves());

/**
 * Tallies moves under whatever key returns. A key that no move yields is absent rather than 0, so
 * comparing with toEqual also fails when a value turns up that nobody listed.
 */
function count(moves: Move[], key: (move: Move) => string | number): Record<string, number> {
  const counts: Record<string, number> = {};
  for (const move of moves) {
    counts[key(move)] = (counts[key(move)] ?? 0) + 1;
  }
  return counts;
}

test("each move stands at its number", () => {
  // Matching the enum and then the array index is what lets other code write allMoves[MoveId.X]
  // without a search.
  expect(allMoves.map(({ id }) => id)).toEqual(getEnumValues(MoveId));
  expect(allMoves.map(({ id }) => id)).toEqual(allMoves.map((_, index) => index));
  expect(allMoves[0]).toMatchObject({ name: "", effect: "", attrs: [] });
});

test("the base moves keep the mix that learnsets, machines and rewards are made for", () => {
  // Numbers 1 to 919. Entry 0 and whatever stands from 920 on are left out, so each full tally
  // below adds up to 919, and a move that changes its value shifts two counts at once.
  const base = allMoves.slice(1, 920);
  // findIndex stops at the first class that fits, so the charging classes must stand ahead of the
  // plainer ones. The tallies agree with the categories: 16 + 632 = 390 + 258 = 648 attacks, and 1
  // + 96 + 174 = 271 status moves.
  const kinds = [ChargingAttackMove, ChargingSelfStatusMove, AttackMove, SelfStatusMove, StatusMove];
  expect(count(base, (move) => kinds.findIndex((kind) => move instanceof kind))).toEqual({
    0: 16,
    1: 1,
    2: 632,
    3: 96,
    4: 174,
  });
  expect(count(base, (move) => MoveCategory[move.category])).toEqual({ PHYSICAL: 390, SPECIAL: 258, STATUS: 271 });
  expect(count(base, (move) => CritterType[move.type])).toEqual({
    NORMAL: 199,
    PSYCHIC: 79,
    GRASS: 59,
    FIGHTING: 57,
    DARK: 52,
    WATER: 49,
    ELECTRIC: 49,
    FIRE: 47,
    STEEL: 39,
    POISON: 36,
    GHOST: 34,
    BUG: 34,
    FAIRY: 33,
    ICE: 33,
    FLYING: 31,
    DRAGON: 31,
    GROUND: 31,
    ROCK: 26,
  });
  expect(count(base, (move) => move.generation)).toEqual({
    1: 165,
    2: 86,
    3: 103,
    4: 113,
    5: 92,
    6: 62,
    7: 121,
    8: 108,
    9: 69,
  });
  expect(count(base, (move) => move.priority)).toEqual({
    [-7]: 1,
    [-6]: 5,
    [-5]: 2,
    [-4]: 2,
    [-3]: 3,
    [-1]: 1,
    0: 862,
    1: 16,
    2: 7,
    3: 6,
    4: 13,
    5: 1,
  });
  expect(count(base, (move) => move.pp)).toEqual({
    1: 39,
    5: 157,
    8: 8,
    10: 296,
    12: 16,
    15: 146,
    16: 9,
    20: 158,
    25: 20,
    30: 37,
    35: 10,
    40: 23,
  });
  expect(count(base, (move) => MoveTarget[move.moveTarget])).toEqual({
    NEAR_OTHER: 656,
    USER: 98,
    ALL_NEAR_ENEMIES: 61,
    ALL_NEAR_OTHERS: 20,
    NEAR_ENEMY: 20,
    BOTH_SIDES: 17,
    USER_SIDE: 12,
    RANDOM_NEAR_ENEMY: 6,
    USER_AND_ALLIES: 6,
    ENEMY_SIDE: 5,
    NEAR_ALLY: 5,
    ATTACKER: 4,
    ALL: 4,
    USER_OR_NEAR_ALLY: 2,
    PARTY: 2,
    CURSE: 1,
  });
  // Only the power count is limited to the 648 attacks; accuracy and chance are counted over all
  // 919.
  const attacks = base.filter((move) => move.category !== MoveCategory.STATUS);
  expect(attacks.filter((move) => move.power === -1)).toHaveLength(75);
  expect(base.filter((move) => move.accuracy === -1)).toHaveLength(290);
  expect(base.filter((move) => move.chance === -1)).toHaveLength(710);
  expect(base.filter((move) => move.chance === 100)).toHaveLength(63);
});

test("every fire attack thaws first of all", () => {
  const fire = allMoves.filter((move) => move.type === CritterType.FIRE && move.category !== MoveCategory.STATUS);
  // Guards the next line, which would also pass if the filter had found no fire attacks.
  expect(fire).toContain(allMoves[MoveId.FLAMETHROWER]);
  // Only attrs[0] is looked at, so an attack that has the attribute in a later place fails too.
  // Comparing with an empty list makes a failure show the moves concerned.
  expect(fire.filter((move) => moveAttrs.nameOf(move.attrs[0]) !== "HealStatusEffectAttr")).toEqual([]);
});

test("traits follow from the row", () => {
  const has = (id: MoveId, flag: MoveFlags) => allMoves[id].hasFlag(flag);
  expect(has(MoveId.TACKLE, MoveFlags.MAKES_CONTACT)).toBe(true);
  expect(has(MoveId.EARTHQUAKE, MoveFlags.MAKES_CONTACT)).toBe(false);
  expect(has(MoveId.GRASS_KNOT, MoveFlags.MAKES_CONTACT)).toBe(true);
  expect(has(MoveId.DADI, MoveFlags.IGNORE_PROTECT)).toBe(false);
  expect(has(MoveId.DUNWANG, MoveFlags.IGNORE_PROTECT)).toBe(true);
});

/**
 * Both ends are shut out: -1 and 100 don't count as a chance that a text must give.
 */
const hasChanceToTell = (move: Move) => move.chance > 0 && move.chance < 100;
const isAttack = (move: Move) => move.category !== MoveCategory.STATUS;
const signed = (value: number) => (value > 0 ? `+${value}` : `${value}`);

// Each row holds what is told, which moves it concerns and the pattern for the text. One pattern
// serves both languages. The word boundary keeps a chance of 5 from being found in "15%", and the
// backslash before a signed priority makes "+1" a literal plus instead of a quantifier.
test.each<[string, (move: Move) => boolean, (move: Move) => RegExp]>([
  ["its chance", hasChanceToTell, (move) => new RegExp(`\\b${move.chance}%`)],
  ["its priority", (move) => move.priority !== 0, (move) => new RegExp(`\\${signed(move.priority)}`)],
  ["that it takes two turns", (move) => move.isChargingMove(), () => /one turn|一回合/],
  ["that it hits several", (move) => isAttack(move) && move.isMultiTarget(), () => /all opponents|everyone|所有/],
  [
    "that protection does not help",
    (move) => isAttack(move) && move.hasFlag(MoveFlags.IGNORE_PROTECT) && !move.hasAttr("DelayedAttackAttr"),
    () => /protection|守护|防护/,
  ],
  ["that it ignores abilities", (move) => move.hasFlag(MoveFlags.IGNORE_ABILITIES), () => /ability|特性/],
])("a move's description tells %s", (_what, applies, words) => {
  // Gathers the moves whose text lacks the words, once per language, so a name can appear twice. A
  // move with no entry under its camel-case key throws here instead of being listed.
  const silent = [english, chinese].flatMap((texts: Record<string, { effect: string }>) =>
    allMoves
      .filter((move) => !move.isUnimplemented() && applies(move) && move.pp !== -1)
      .filter((move) => !words(move).test(texts[toCamelCaseString(MoveId[move.id])]!.effect))
      .map((move) => MoveId[move.id]),
  );
  expect(silent).toEqual([]);
});
