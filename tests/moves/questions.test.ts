import { afterEach, beforeEach, expect, test, vi } from "vitest";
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

test("an enemy that writes while it thinks is noticed", async () => {
  const thinking = vi.spyOn(EnemyCritter.prototype, "getNextMove").mockImplementation(function (this: EnemyCritter) {
    this.customCritterData.hitsRecCount++;
    return this.getDefaultNextMove();
  });
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  await expect(battle.turnAgainstWill()).rejects.toThrow("hitsRecCount changed from 0 to 1");
  thinking.mockRestore();
});
