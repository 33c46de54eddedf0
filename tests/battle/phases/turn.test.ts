import { expect, test } from "vitest";
import { fight, foe, mine, use } from "../../headless/fight";

test("a wild battle goes on until somebody faints", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 40]] });
  while (battle.hp(foe(0)) > 0) {
    await battle.turn(use("TACKLE"), use("TACKLE"));
    expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  }
  expect(battle.hp(mine(0))).toBeGreaterThan(0);
  expect(battle.battle.outcome).toBe("won");
});
