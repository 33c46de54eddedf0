/*
 * Visits the sale's four counters by option number, and checks that each offers its fixed count of
 * wares, every one matching its pattern, before the closing text is shown.
 */
import { expect, test } from "vitest";
import { meet } from "../../headless/meet";

test.each([
  [1, 5, /^TM_(COMMON|GREAT|ULTRA)$/],
  [2, 3, /^(PP_UP|BASE_STAT_BOOSTER)$/],
  [3, 5, /^(DIRE_HIT|TEMP_STAT_STAGE_BOOSTER)$/],
  [4, 4, /^(SNARE|GREAT_|ULTRA_|OUTLAW_)BALL$/],
])("counter %i offers %i of its wares", async (counter, count, ware) => {
  const sale = await meet("DEPARTMENT_STORE_SALE");
  await sale.choose(counter);
  expect(sale.offers).toEqual(Array(count).fill(expect.stringMatching(ware)));
  await sale.finish();
  expect(sale.texts.at(-1)).toContain("Last Day");
});
