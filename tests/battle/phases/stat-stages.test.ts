import { expect, test } from "vitest";
import { ArenaTagSide, ArenaTagType } from "../../../src/core/enums/arena-tag-type";
import type { BattlerIndex } from "../../../src/core/enums/battle";
import { Stat } from "../../../src/core/enums/creature";
import { TerrainType } from "../../../src/core/enums/world";
import { MoveId } from "../../../src/core/enums/move-id";
import { phases } from "../../../src/core/phase";
import type { BattleStat } from "../../../src/core/rules/stats";
import { type Fight, fight, foe, mine, type Place, type Traits, use } from "../../headless/fight";

const duel = (traits: Traits = {}, foeTraits: Traits = {}): Promise<Fight> =>
  fight({ mine: [["SHELLIP", 50, traits]], foes: [["SHELLIP", 50, foeTraits]] });

const stages = (battle: Fight, place: Place): [attack: number, defence: number] => {
  const critter = battle.critter(place);
  return [critter.getStatStage(Stat.ATK), critter.getStatStage(Stat.DEF)];
};
const change = (slot: BattlerIndex, stats: BattleStat[], by: number, isOwn = true) =>
  phases.create("StatStageChangePhase", slot, isOwn, stats, by);

test.each<[string, foe: Traits, move: keyof typeof MoveId, foeStages: number[], myStages: number[]]>([
  ["lowers nothing through a guard", { ability: "UNSHAKEN" }, "POKED_RIBS", [0, 0], [0, 0]],
  ["lowers the one stat without a guard", { ability: "FIRM_GRIP" }, "POKED_RIBS", [0, -1], [0, 0]],
  ["comes back whole, once", { ability: "THROWBACK" }, "POKED_RIBS", [0, 0], [-1, -1]],
  ["lowers twice as much", { ability: "SIMPLE" }, "POKED_RIBS", [-2, -2], [0, 0]],
  ["raises a contrary one", { ability: "CONTRARY" }, "POKED_RIBS", [1, 1], [0, 0]],
  ["is copied when it raises", { ability: "ME_TOO" }, "SWORDS_DANCE", [2, 0], [2, 0]],
  ["is copied from a herb", { items: ["MIRROR_HERB"] }, "SWORDS_DANCE", [2, 0], [2, 0]],
  ["is undone by a herb", { items: ["WHITE_HERB"] }, "POKED_RIBS", [0, 0], [0, 0]],
])("a change of stats %s", async (_what, foeTraits, move, foeStages, myStages) => {
  const battle = await duel({ ability: "THROWBACK" }, foeTraits);
  await battle.turn(use(move));
  expect([stages(battle, foe(0)), stages(battle, mine(0))]).toEqual([foeStages, myStages]);
});

test("mist keeps others' drops away, and not one's own", async () => {
  const battle = await duel();
  const { id } = battle.critter(mine(0));
  battle.scene.arena.addTag(ArenaTagType.MIST, 5, { sourceMove: MoveId.MIST, sourceId: id, side: ArenaTagSide.PLAYER });
  await battle.turn(use("RECKLESS_GRAPPLE"), use("POKED_RIBS"));
  expect(stages(battle, mine(0))).toEqual([-1, -1]);
});

test("equal changes that wait are made as one", async () => {
  const battle = await duel();
  const { ATK, DEF, ACC } = Stat;
  battle.scene.unshiftPhase(
    change(0, [ATK], 1),
    change(4, [ATK], 1),
    change(0, [ATK], 1),
    change(0, [ACC], 2),
    change(0, [DEF], 2),
    change(0, [ATK], 2, false),
  );
  await battle.turn();
  expect(battle.texts.slice(0, 4)).toEqual([
    "Shellip's Attack/Defense sharply rose!",
    "Wild Shellip's Attack rose!",
    "Shellip's Accuracy sharply rose!",
    "Shellip's Attack sharply rose!",
  ]);
});

test("no stat is named twice in one text", async () => {
  const battle = await duel();
  const { ATK, DEF, SPD } = Stat;
  battle.scene.unshiftPhase(change(0, [ATK, DEF], 1), change(0, [DEF, ATK], 1), change(0, [ATK, SPD], 2));
  await battle.turn();
  expect(battle.texts.slice(0, 2)).toEqual([
    "Shellip's Attack/Defense sharply rose!",
    "Shellip's Attack/Speed sharply rose!",
  ]);
});

test("limits are named first, then what changed, the least first", async () => {
  const battle = await duel();
  const critter = battle.critter(mine(0));
  critter.setStatStage(Stat.ATK, 5);
  critter.setStatStage(Stat.DEF, 6);
  battle.scene.unshiftPhase(change(0, [Stat.SPD, Stat.ATK, Stat.DEF], 2));
  await battle.turn();
  expect(battle.texts.slice(0, 3)).toEqual([
    "Shellip's Defense won't go any higher!",
    "Shellip's Attack rose!",
    "Shellip's Speed sharply rose!",
  ]);
});

test("a stat that goes from one side to the other's limit has changed drastically", async () => {
  const battle = await duel();
  const critter = battle.critter(mine(0));
  critter.setStatStage(Stat.ATK, -1);
  critter.setStatStage(Stat.DEF, 1);
  battle.scene.unshiftPhase(change(0, [Stat.ATK], 12), change(0, [Stat.DEF], -12));
  await battle.turn();
  expect(battle.texts.slice(0, 2)).toEqual(["Shellip's Attack rose drastically!", "Shellip's Defense severely fell!"]);
});

test("a seed sprouts on its own terrain, once", async () => {
  const battle = await duel({ items: ["ELECTRIC_SEED"] });
  const { arena } = battle.scene;
  for (const [terrain, defence, seeds] of [
    [TerrainType.GRASSY, 0, 1],
    [TerrainType.ELECTRIC, 1, 0],
    [TerrainType.GRASSY, 1, 0],
    [TerrainType.ELECTRIC, 1, 0],
  ] as const) {
    arena.trySetTerrain(terrain, false);
    await battle.turn();
    expect([stages(battle, mine(0))[1], battle.critter(mine(0)).getHeldItems().length]).toEqual([defence, seeds]);
  }
});
