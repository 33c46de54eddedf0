import { expect, test } from "vitest";
import { phases } from "../../../src/core/phase";
import { fight, mine } from "../../headless/fight";

test.each([
  ["One.$Two.$Three.", ["One.", "Two.", "Three."]],
  ["Ca$h is here. $Hello, Ca$h!", ["Ca$h is here.", "Hello, Ca$h!"]],
  ["5$for $pot on the bench", ["5", "for $pot on the bench"]],
])("%s is told in pages", async (text, pages) => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 5],
      ["SHELLIP", 5],
    ],
    foes: [["WIMBLE", 5]],
    double: false,
  });
  battle.critter(mine(0)).nickname = btoa("Ca$h");
  battle.critter(mine(1)).nickname = btoa("$pot");
  battle.scene.unshiftPhase(phases.create("MessagePhase", text));
  await battle.turn();
  expect(battle.texts).toEqual(pages);
});
