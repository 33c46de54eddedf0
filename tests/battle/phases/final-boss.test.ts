import { expect, test } from "vitest";
import { BattleSpec } from "../../../src/core/enums/battle";
import { Stat } from "../../../src/core/enums/creature";
import type { EnemyCritter } from "../../../src/field/enemy-critter";
import { fight, type Fighter, foe, mine, use } from "../../headless/fight";
import { checkField } from "../../headless/checks/legal";

test.each([
  ["the lead stands", 2, false, [true, true]],
  ["the lead falls in that turn, and the only other replaces it", 2, true, [true, false]],
  ["the lead falls in that turn, and two others come", 3, true, [true, true, false]],
  ["the lead is alone", 1, false, [true]],
] as const)(
  "the last boss's second life is fought in pairs from the next turn on: %s",
  async (_case, size, falls, onField) => {
    const lead: Fighter = ["SHELLIP", 50, { hp: falls ? 1 : undefined, status: "POISON" }];
    const others = Array.from({ length: size - 1 }, (): Fighter => ["EBBIN", 50]);
    const battle = await fight({ mine: [lead, ...others], foes: [["VORLAXIS", 200]], double: false, wave: 200 });
    const boss = battle.critter(foe(0)) as EnemyCritter;
    battle.battle.battleSpec = BattleSpec.FINAL_BOSS;
    Object.assign(boss, { formIndex: 0, bossSegments: 4, bossSegmentIndex: 0 });

    await battle.turn(use("TACKLE"));

    const { party } = battle.scene;
    expect([boss.formIndex, battle.battle.double]).toEqual([1, true]);
    expect(party.map((member) => member.isOnField())).toEqual(onField);
    checkField(battle.scene);
  },
);

test("whoever fights the last boss in pairs from the start stays as it is when the second life begins", async () => {
  const one: Fighter = ["SHELLIP", 50];
  const battle = await fight({ mine: [one, one, one], foes: [["VORLAXIS", 200]], double: true, wave: 200 });
  battle.battle.battleSpec = BattleSpec.FINAL_BOSS;
  Object.assign(battle.critter(foe(0)), { formIndex: 0, bossSegments: 4, bossSegmentIndex: 0 });
  await battle.turn(use("TACKLE", foe(0)), use("SWORDS_DANCE"));
  expect(battle.critter(mine(1)).getStatStage(Stat.ATK)).toBe(2);
});
