import { expect, test } from "vitest";
import { BattlerIndex } from "../../../src/core/enums/battle";
import { BattlerTagType } from "../../../src/core/enums/battler-tag-type";
import { StatusEffect } from "../../../src/core/enums/creature";
import { phases } from "../../../src/core/phase";
import { getStatusEffectHealText } from "../../../src/core/rules/status";
import { t } from "../../../src/core/text/i18n";
import { fight, type Fighter, foe, mine, squad, type Traits, use } from "../../headless/fight";

const better = (): string => "Better!";

interface Wishes {
  revive?: boolean;
  healStatus?: boolean;
  preventFullHeal?: boolean;
  blocked?: boolean;
}
test.each<[what: string, traits: Traits, amount: number, wishes: Wishes, hp: number, text?: () => string]>([
  ["the wounded", { hp: 40 }, 30, {}, 70, better],
  ["the hardly wounded", { hp: 90 }, 30, {}, 100, better],
  ["the healthy", {}, 30, {}, 100, () => t("battle:hpIsFull", { critterName: "Shellip" })],
  ["all but a bit", { hp: 40 }, 90, { preventFullHeal: true }, 99, better],
  ["whoever may not be healed", { hp: 40 }, 30, { blocked: true }, 40],
  ["whoever may not be healed, but hurt", { hp: 40 }, -30, { blocked: true }, 10, better],
  [
    "the burnt",
    { status: "BURN" },
    0,
    { healStatus: true },
    100,
    () => getStatusEffectHealText(StatusEffect.BURN, "Shellip"),
  ],
  ["the fallen", { hp: 0 }, 50, { revive: true }, 50, better],
  ["the fallen without reviving them", { hp: 0 }, 50, {}, 0],
])("healing %s", async (_what, traits, amount, wishes, hp, text) => {
  const battle = await fight({ mine: [["SHELLIP", 50, { stats: { HP: 100 }, ...traits }]], foes: [["WIMBLE", 50]] });
  const critter = battle.critter(mine(0));
  if (wishes.blocked) {
    critter.addTag(BattlerTagType.HEAL_BLOCK, 5);
  }
  const { revive, healStatus, preventFullHeal } = wishes;
  const heal = phases.create("CritterHealPhase", BattlerIndex.PLAYER, amount, {
    message: healStatus ? null : better(),
    showFullHpMessage: true,
    skipAnim: true,
    revive,
    healStatus,
    preventFullHeal,
  });
  battle.scene.unshiftPhase(heal);
  await battle.turn();
  expect(critter.hp).toBe(hp);
  expect(battle.texts.includes((text ?? better)())).toBe(text !== undefined);
});

test.each([
  [100, false],
  [40, true],
])("whoever drains with %i of 100 HP is said to regain health: %s", async (hp, isTold) => {
  const battle = await fight({ mine: [["SHELLIP", 50, { stats: { HP: 100 }, hp }]], foes: [["WIMBLE", 50]] });
  await battle.turn(use("GIGA_DRAIN"));
  expect(battle.texts.includes(t("battle:regainHealth", { critterName: "Shellip" }))).toBe(isTold);
});

test("a last wish comes true before poison can hurt its heir, and before the wave is over", async () => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["SHELLIP", 50, { hp: 10, status: "POISON" }],
    ],
    foes: [["WIMBLE", 50, { hp: 1, status: "POISON" }]],
    double: false,
  });
  const heir = battle.critter(mine(1));
  await battle.turn(use("HEALING_WISH"));
  expect([battle.left, heir.isFullHp()]).toEqual([["NewBattlePhase"], true]);
});

test.each([0, 1])(
  "a squad's reserve comes for a last wish only when nobody else stands (HP of the others: %i)",
  async (hp) => {
    const other: Fighter = ["SHELLIP", 50, { hp }];
    const battle = await squad({
      mine: [["SHELLIP", 50], other, other, other, ["EBBIN", 50, { hp: 10 }]],
      foes: [["WIMBLE", 50]],
    });
    const heir = battle.critter(mine(4));
    const fallen = battle.scene.party.filter((member) => member.isFainted());
    fallen.forEach((member) => member.leaveField());
    await battle.turn(use("HEALING_WISH"));
    expect([battle.hp(mine(4)) > 0, heir.isFullHp()]).toEqual([hp > 0, hp === 0]);
    expect(battle.texts.includes(t("battle:attackFailed"))).toBe(hp > 0);
  },
);

test("a wish made when the last enemy has fallen comes true in the same wave, for whoever has come in", async () => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50, { stats: { SPD: 99 } }],
      ["SHELLIP", 50, { stats: { SPD: 9 } }],
      ["EBBIN", 50, { hp: 10 }],
    ],
    foes: [["WIMBLE", 50, { hp: 1, types: ["NORMAL"] }]],
  });
  await battle.turn(use("TACKLE"), use("HEALING_WISH"));
  expect(battle.texts).toContain(t("moveTriggers:sacrificialFullRestore", { critterName: "Ebbin" }));
  expect(battle.left).toEqual(["NewBattlePhase"]);
});

test("what seeds draw from the falling still reaches the one who sowed them", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50, { hp: 1 }]], foes: [["WIMBLE", 50, { hp: 1 }]] });
  battle.critter(foe(0)).addTag(BattlerTagType.SEEDED, 0, { sourceId: battle.critter(mine(0)).id });
  await battle.turn();
  expect([battle.hp(mine(0)), battle.hp(foe(0)), battle.left]).toEqual([2, 0, ["NewBattlePhase"]]);
});

test("whoever gives its life for two others goes down where none of them takes its place", async () => {
  const shellip: Fighter = ["SHELLIP", 50];
  const battle = await squad({ mine: [shellip, shellip, shellip], foes: [shellip] });
  const [one, other, user] = [0, 1, 2].map((place) => battle.critter(mine(place)));
  for (const fallen of [one!, other!]) {
    fallen.hp = 0;
    fallen.leaveField();
  }
  await battle.turn(use("FY", foe(0)));
  expect([one, other, user].map((member) => member!.isOnField())).toEqual([true, true, false]);
});

test("a partner who is given a life stands in its own place again", async () => {
  const shellip: Fighter = ["SHELLIP", 50];
  const battle = await fight({ mine: [shellip, shellip], foes: [shellip] });
  const partner = battle.critter(mine(1));
  partner.hp = 0;
  partner.leaveField();
  await battle.turn(use("FY", foe(0)));
  expect(battle.scene.getPlayerField().map((member) => member.isActive(true))).toEqual([true, true]);
});
