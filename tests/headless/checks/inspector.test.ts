import { expect, test, vi } from "vitest";
import { BattlerIndex } from "../../../src/core/enums/battle";
import { phases } from "../../../src/core/phase";
import { type Fight, fight, foe, mine, squad, use } from "../fight";
import { Inspector } from "./inspector";

test.each<[complaint: string, spoil: (battle: Fight) => void]>([
  ["Wimble has 9999 of", (battle) => (battle.critter(foe(0)).hp = 9999)],
  ["nobody holds it", (battle) => (battle.critter(mine(0)).getHeldItems()[0]!.critterId = 1)],
  ["waits for the empty place 3", ({ scene }) => scene.pushPhase(phases.create("PostSummonPhase", 3))],
  [
    "Wimble's SPLASH comes before Shellip's SPLASH",
    (battle) => vi.spyOn(battle.critter(mine(0)), "getEffectiveStat").mockReturnValueOnce(1),
  ],
])("the inspector complains: %s", async (complaint, spoil) => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { items: ["LEFTOVERS"], stats: { SPD: 200 } }]],
    foes: [["WIMBLE", 50]],
  });
  const inspector = new Inspector(battle.scene);
  spoil(battle);
  try {
    await expect(battle.turn(use("SPLASH"), use("SPLASH"))).rejects.toThrow(complaint);
  } finally {
    inspector.stop();
  }
});

test("the inspector complains when a squad's round passes somebody over", async () => {
  const battle = await squad({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  const inspector = new Inspector(battle.scene);
  battle.battle.qorvaActedOrder.push(BattlerIndex.ENEMY);
  try {
    await expect(battle.turn(use("SPLASH"), use("SPLASH"))).rejects.toThrow("Wimble was not called up");
  } finally {
    inspector.stop();
  }
});
