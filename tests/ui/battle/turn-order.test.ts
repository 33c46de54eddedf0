import { expect, test, vi } from "vitest";
import { getTurnPlaces } from "../../../src/ui/battle/info/turn-order";
import { command, type Fight, fight, type Fighter, foe, mine, type Order, recordOf, use } from "../../headless/fight";

const withSpeed = (SPD: number): Fighter => ["WIMBLE", 50, { stats: { SPD, HP: 900 } }];

/** What the panels of mine and then of the foes show as each move is announced; a star marks who acts. */
async function watchPanels(battle: Fight, ...orders: Order[]): Promise<string[]> {
  const { scene } = battle;
  const critters = [mine(0), mine(1), foe(0), foe(1)].map((place) => battle.critter(place));
  const shown = new Set<string>();
  const shiftPhase = scene.shiftPhase.bind(scene);
  const spy = vi.spyOn(scene, "shiftPhase").mockImplementation(() => {
    if (scene.currentPhase?.phaseName === "MoveEffectPhase") {
      const places = getTurnPlaces(scene);
      const marks = critters.map((critter) => places.get(critter));
      shown.add(marks.map((mark) => (mark ? `${mark.place}${mark.isActing ? "*" : ""}` : "-")).join(" "));
    }
    shiftPhase();
  });
  await battle.turn(...orders);
  spy.mockRestore();
  return [...shown];
}

test("the panels count a turn's moves in the order they come, and say nothing between turns", async () => {
  const battle = await fight({ mine: [withSpeed(40), withSpeed(10)], foes: [withSpeed(30), withSpeed(20)] });
  const tackle = use("TACKLE", mine(0));
  expect(await watchPanels(battle, use("TACKLE", foe(0)), use("QUICK_ATTACK", foe(0)), tackle, tackle)).toEqual([
    "2 1* 3 4",
    "2* - 3 4",
    "- - 3* 4",
    "- - - 4*",
  ]);
  expect(getTurnPlaces(battle.scene).size).toBe(0);
});

test("they follow a move that changes the order", async () => {
  const battle = await fight({ mine: [withSpeed(40), withSpeed(10)], foes: [withSpeed(30), withSpeed(20)] });
  const tackle = use("TACKLE", mine(0));
  const shown = await watchPanels(battle, use("AFTER_YOU", mine(1)), use("TACKLE", foe(0)), tackle, tackle);
  expect(shown.slice(1)).toEqual(["- 2* 3 4", "- - 3* 4", "- - - 4*"]);
});

test("the count goes on when one who has acted leaves the field", async () => {
  const benched = withSpeed(5);
  const battle = await fight({ mine: [withSpeed(40), withSpeed(10), benched], foes: [withSpeed(30), withSpeed(20)] });
  const tackle = use("TACKLE", mine(1));
  const shown = await watchPanels(battle, use("U_TURN", foe(0)), use("TACKLE", foe(0)), tackle, tackle);
  expect(shown).toEqual(["- 4 2 3", "- 4 2* 3", "- 4 - 3*", "- 4* - -"]);
});

test("and when one who has acted falls, and its partner steps up", async () => {
  const fragile: Fighter = ["WIMBLE", 50, { stats: { SPD: 40 }, hp: 1 }];
  const battle = await fight({ mine: [fragile, withSpeed(20)], foes: [withSpeed(30), withSpeed(10)] });
  const shown = await watchPanels(battle, use("TACKLE", foe(0)), use("TACKLE", foe(0)), use("TACKLE", mine(0)));
  expect(shown).toEqual(["1* 3 2 -", "- 3 2* -", "- 3* - -"]);
});

test("an extra action before the turn is not counted", async () => {
  const thief: Fighter = ["LEAFKIT", 50, { stats: { SPD: 40, HP: 900 } }];
  const battle = await fight({ mine: [thief], foes: [withSpeed(30)], lit: { LEAFKIT: 1 } });
  recordOf(battle.critter(mine(0))).callingCards = 4;
  const shown = await watchPanels(battle, command("CALLING_CARD", use("TACKLE")), use("TACKLE"));
  expect(shown).toEqual(["- - - -", "1* - 2 -", "- - 2* -"]);
});
