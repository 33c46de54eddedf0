import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { t } from "../../src/core/text/i18n";
import { EnemyCritter } from "../../src/field/enemy-critter";
import { getBattlefield } from "../headless/battlefield";
import { fight, type Fighter, use } from "../headless/fight";
import { Stock } from "../headless/fuzz";
import { Watch } from "../headless/watch";

beforeEach(() => void (Watch.compares = "everything"));
afterEach(() => void (Watch.compares = "choices"));

test("whatever is asked of moves and abilities changes nothing", async () => {
  await getBattlefield();
  const { moves, abilities } = new Stock();
  for (let i = 0; i < Math.max(moves.length, abilities.length); i += 2) {
    const [first, second] = [moves[i % moves.length]!, moves[(i + 1) % moves.length]!];
    const fighter = (species: Fighter[0], place: number): Fighter => [
      species,
      50,
      { moves: [first, second], ability: abilities[(i + place) % abilities.length]! },
    ];
    const battle = await fight({ mine: [fighter("SHELLIP", 0)], foes: [fighter("WIMBLE", 1)] });
    await expect(battle.turnAgainstWill(use(first))).resolves.toBeUndefined();
  }
});

test.each<Fighter[2]>([{ items: ["MULTI_LENS"] }, { ability: "TWIN_SPIRIT" }])(
  "whoever strikes once more does not draw a random target for it: %o",
  async (traits) => {
    const other: Fighter = ["EBBIN", 50];
    const user: Fighter = ["SHELLIP", 50, { moves: ["THRASH"], ...traits }];
    const battle = await fight({ mine: [user, other], foes: [other, other], double: true });
    await battle.turn(use("THRASH"));
    expect(battle.texts).toContain(t("battle:attackHitsCount", { count: 2 }));
  },
);

test("an enemy that writes while it thinks is noticed", async () => {
  const thinking = vi.spyOn(EnemyCritter.prototype, "getNextMove").mockImplementation(function (this: EnemyCritter) {
    this.customCritterData.hitsRecCount++;
    return this.getDefaultNextMove();
  });
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  await expect(battle.turnAgainstWill()).rejects.toThrow("hitsRecCount changed from 0 to 1");
  thinking.mockRestore();
});
