import { expect, test } from "vitest";
import { damageMoments } from "../../src/battle/moments/damage";
import { hitMoments } from "../../src/battle/moments/hits";
import type { Row } from "../../src/battle/moments/kinds";
import { moveMoments } from "../../src/battle/moments/moves";
import { reactionMoments } from "../../src/battle/moments/reactions";
import { turnMoments } from "../../src/battle/moments/turns";
import { fight, foe, use, wait } from "../headless/fight";

/** What a turn tells and asks of a list while one creature attacks another. */
async function listen(list: Record<string, Row>): Promise<string[]> {
  const battle = await fight({ mine: [["SHELLIP", 50, { items: ["LEFTOVERS"] }]], foes: [["WIMBLE", 50]] });
  const heard: string[] = [];
  const rows = Object.entries(list);
  for (const [name, { hooks }] of rows) {
    hooks.push({ rank: Infinity, act: () => void heard.push(name), failure: "" });
  }
  await battle.turn(use("TACKLE", foe(0)), wait());
  rows.forEach(([, { hooks }]) => hooks.pop());
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  return heard;
}

test.each<[what: string, list: Record<string, Row>, least: number]>([
  ["a move's use", moveMoments, 18],
  ["a strike", hitMoments, 40],
  ["what a hit sets off", reactionMoments, 9],
  ["a loss of HP", damageMoments, 4],
])("the moments of %s stand in the order in which they come", async (_what, list, least) => {
  const heard = [...new Set(await listen(list))];
  expect(heard).toEqual(Object.keys(list).filter((name) => heard.includes(name)));
  expect(heard.length).toBeGreaterThanOrEqual(least);
});

test("so do those of a turn, whose end comes to one creature after the other", async () => {
  const heard = [...new Set((await listen(turnMoments)).toReversed())].toReversed();
  expect(heard).toEqual(Object.keys(turnMoments).filter((name) => heard.includes(name)));
  expect(heard).toEqual(expect.arrayContaining(["turnPrepared", "allyActed", "turnEnded", "turnClosed"]));
});
