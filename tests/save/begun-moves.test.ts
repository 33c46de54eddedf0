import { expect, test } from "vitest";
import type { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { MoveId } from "../../src/core/enums/move-id";
import { CritterData, type SavedCritter } from "../../src/save/critter-data";
import { fight, foe, mine, switchTo } from "../headless/fight";

// What a save of an earlier version holds of a creature in the middle of a move.

const { SOLAR_BEAM, FLY, OUTRAGE, NATURE_POWER, THUNDERBOLT } = MoveId;
const tag = (tagType: string, sourceMove: MoveId) => ({ tagType, turnCount: 1, sourceMove, sourceId: 7 });
const called = { virtual: true, ignorePP: true, ignoreAssaultVest: true };

test.each([
  {
    begun: "a charge",
    move: SOLAR_BEAM,
    moveQueue: [{ move: SOLAR_BEAM, targets: [4] }],
    tags: [tag("CHARGING", SOLAR_BEAM)],
    strikes: true,
    pp: 1,
  },
  {
    begun: "a flight",
    move: FLY,
    moveQueue: [{ move: FLY, targets: [4] }],
    tags: [tag("FLYING", FLY), tag("CHARGING", FLY)],
    strikes: true,
    pp: 1,
  },
  {
    begun: "a rampage",
    move: OUTRAGE,
    moveQueue: [{ move: OUTRAGE, targets: [4], ignorePP: true }],
    tags: [tag("FRENZY", OUTRAGE)],
    strikes: true,
    pp: 0,
  },
  {
    begun: "a rest",
    move: MoveId.HYPER_BEAM,
    moveQueue: [{ move: MoveId.NONE, targets: [] }],
    tags: [tag("RECHARGING", MoveId.HYPER_BEAM)],
    strikes: false,
    pp: 0,
  },
  {
    begun: "a move that was called and is over",
    move: NATURE_POWER,
    moveQueue: [{ move: THUNDERBOLT, targets: [4], ...called }],
    tags: [],
    strikes: false,
    pp: 0,
  },
])("$begun goes on after a load, and then its user is asked again", async ({ move, moveQueue, tags, strikes, pp }) => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["SHELLIP", 50],
    ],
    foes: [["WIMBLE", 50, { stats: { HP: 9999 } }]],
    double: false,
  });
  const { id, species, level } = new CritterData(battle.critter(mine(0)));
  const moveset = [{ moveId: move, ppUsed: 0, ppUp: 0, virtual: false }];
  const saved = { id, species, level, formIndex: 0, player: true, moveset, summonData: { moveQueue, tags } };
  const data = new CritterData(saved as unknown as SavedCritter);
  const critter = battle.replace(mine(0), () => data.toCritter());
  await battle.turn();
  expect(battle.damageTaken(foe(0)) > 0).toBe(strikes);
  const left = ["CHARGING", "FLYING", "FRENZY", "RECHARGING"].filter((name) => critter.getTag(name as BattlerTagType));
  expect([critter.getMoveQueue(), left, critter.moveset[0]!.ppUsed]).toEqual([[], [], pp]);
  await battle.turn(switchTo(mine(1)));
  expect(critter.isOnField()).toBe(false);
});
