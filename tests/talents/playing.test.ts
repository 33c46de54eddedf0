import Phaser from "phaser";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Battle } from "../../src/battle/battle";
import { BattleScene } from "../../src/battle/battle-scene";
import { emptyAllQueues } from "../../src/battle/scene/phase-queue";
import { BattleType } from "../../src/core/enums/battle";
import { Button } from "../../src/core/enums/button";
import { CritterType } from "../../src/core/enums/creature";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TalentTag } from "../../src/core/enums/talent";
import { UiMode } from "../../src/core/enums/ui-mode";
import { Overrides } from "../../src/core/overrides";
import { type Phase, phases } from "../../src/core/phase";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { getGameMode } from "../../src/run/game-mode/modes";
import { getSuperBackpackManager } from "../../src/talents/backpack";
import { loadTalents } from "../../src/talents/initialize";
import { getTalentManager } from "../../src/talents/manager";
import { getTalentRegistry } from "../../src/talents/registry";
import { getTalentSystemData, restoreSuperBackpack, restoreTalents } from "../../src/talents/save-data";
import type { TalentCodexUiHandler } from "../../src/talents/screens/talent-codex-ui-handler";
import type { TalentShopUiHandler } from "../../src/talents/screens/talent-shop-ui-handler";
import { useStandingUi } from "../ui/standing-ui";

const { UP, DOWN, LEFT, RIGHT, ACTION, CANCEL } = Button;

const standing = useStandingUi();
let scene: BattleScene;
let next: Phase;

beforeEach(async () => {
  scene = standing.game.scene;
  await loadTalents();
  void scene.ui.setMode(UiMode.MESSAGE);
  await standing.game.until(isIn(UiMode.MESSAGE));
  emptyAllQueues(scene);
  scene.reset();
  scene.gameSpeed = 15;
  scene.shiftPhase = () => BattleScene.prototype.shiftPhase.call(scene);
  scene.gameData.saveAll = async () => true;
  scene.gameMode = getGameMode(GameModes.PT_SOUDACHE);
  scene.gameMode.hasDynamicBalance = true;
  scene.currentBattle = new Battle(scene.gameMode, 30, BattleType.WILD);
  scene.party = [SpeciesId.SHELLIP, SpeciesId.ORVESK].map((id) => scene.addPlayerCritter(getCritterSpecies(id)!, 20));
  next = phases.create("Phase");
});
afterEach(() => {
  Overrides.PT_TALENT_SHOP_FORCE_TALENTS_OVERRIDE.length = 0;
  vi.restoreAllMocks();
});

const see = (mode: UiMode): Promise<void> =>
  standing.game.until(() => scene.ui.getMode() === mode && !scene.ui.overlayActive && scene.ui.getHandler().isReady);
const pressUntil = (button: Button, isDone: () => boolean): Promise<void> =>
  standing.game.until(() => isDone() || (standing.press(button), false));
const isIn = (mode: UiMode) => (): boolean => scene.ui.getMode() === mode;
const isOver = (): boolean => scene.currentPhase === next;
const take = (id: string): boolean => getTalentManager().acquireTalent(getTalentRegistry().getTalent(id)!, 10);

async function enterShop(...forced: string[]): Promise<TalentShopUiHandler> {
  Overrides.PT_TALENT_SHOP_FORCE_TALENTS_OVERRIDE.push(...forced);
  scene.phaseQueue = [phases.create("SelectModifierPhase"), next];
  scene.shiftPhase();
  await see(UiMode.TALENT_SHOP);
  return scene.ui.getHandler();
}

async function confirm(button: Button): Promise<void> {
  standing.press(button);
  await see(UiMode.CONFIRM);
  await pressUntil(ACTION, () => scene.ui.getMode() !== UiMode.CONFIRM);
}

test("the shop sells new offers while the PT last, also after a look at the party, and gives what is chosen", async () => {
  scene.ptSoudacheEarned = 700;
  const shop = await enterShop();
  await confirm(CANCEL);
  await see(UiMode.TALENT_SHOP);
  standing.press(UP, UP, ACTION);
  await see(UiMode.PARTY);
  await pressUntil(CANCEL, isIn(UiMode.TALENT_SHOP));
  await see(UiMode.TALENT_SHOP);
  await confirm(CANCEL);
  await see(UiMode.TALENT_SHOP);
  expect([scene.ptSoudacheEarned, standing.press(CANCEL)]).toEqual([100, false]);

  const { id } = shop.talentOptions[4]!.talent;
  standing.press(LEFT);
  await confirm(ACTION);
  await standing.game.until(isOver);
  expect(getTalentSystemData()).toMatchObject({
    acquiredTalents: [{ talentId: id, stacks: 1, acquiredWave: 30, refreshPtSpent: 600 }],
    refreshCount: 0,
  });
  expect(scene.gameData.getSystemSaveData().talentCodexDiscovered).toContain(id);
});

test("the shop asks for types that last: a talent for what a battle or a called legend brought would do nothing", async () => {
  const types = scene.party.flatMap((member) => member.getTypes());
  const [member] = scene.party;
  member!.resetSummonData();
  member!.summonData!.types = [CritterType.GHOST];
  const legend = scene.addPlayerCritter(getCritterSpecies(SpeciesId.CELWYN)!, 20);
  legend.customCritterData.jiehuReleaseOnExit = true;
  scene.party.push(legend);
  const draw = vi.spyOn(getTalentManager(), "generateTalentPool");
  await enterShop();
  expect(draw.mock.lastCall![0].partyTypes).toEqual([...new Set(types)]);
});

test.each([
  ["a member", ACTION, 3],
  ["nobody", CANCEL, 0],
])("three passives are awakened in %s", async (_whom, button, count) => {
  await enterShop("san_beidong_juexing");
  standing.press(ACTION);
  await see(UiMode.CONFIRM);
  while (scene.ui.getMode() === UiMode.CONFIRM) {
    standing.press(ACTION);
    await standing.wait(300);
  }
  await see(UiMode.PARTY);
  // Whoever pressed until the question took the answer has not chosen yet.
  for (const pause of [0, 300, 300, 300]) {
    await standing.wait(pause);
    standing.press(button, button);
  }
  expect(scene.ui.getMode()).toBe(UiMode.PARTY);
  await pressUntil(button, isOver);
  expect(new Set(scene.party[0]!.customCritterData.triplePassives).size).toBe(count);
  expect(getTalentManager().hasTalent("san_beidong_juexing")).toBe(count > 0);
});

test("and never in a called legend, but in whom it has pushed out of the party screen", async () => {
  const [legend, ...others] = scene.party;
  legend!.customCritterData.jiehuReleaseOnExit = true;
  others.push(...Array.from({ length: 5 }, () => scene.addPlayerCritter(legend!.species, 20)));
  others.forEach((member) => (member.hp = 0));
  scene.party.splice(1, 1, ...others);
  await enterShop("san_beidong_juexing");
  await confirm(ACTION);
  await see(UiMode.PARTY);
  await pressUntil(ACTION, isOver);
  expect(scene.party.map((member) => [legend, ...others].indexOf(member))).toEqual([0, 1, 2, 3, 4, 5, 6]);
  expect(scene.party.findIndex(({ customCritterData }) => customCritterData.triplePassives)).toBe(6);
});

test("gifts come with every stack, no stack beyond the last, and nobody faints of a talent", () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  scene.money = 1000;
  scene.party[0]!.hp = 1;
  const taken = ["jiujiqian", "jiujiqian", "gutou_shouji", "nongye_daka", "nongye_daka", "shengming_liushi"].map(take);
  expect(taken).toEqual([true, true, true, true, false, true]);
  expect([scene.money, scene.party[0]!.hp]).toEqual([1323, 1]);
  const stacks = Object.fromEntries(scene.modifiers.map((item) => [item.type.id, item.stackCount]));
  expect(stacks).toEqual({ STACKABLE_THICK_CLUB: 2, BERRY_POUCH: 3 });
});

test("the backpack gains an item a wave while it has room, and a save brings back all that still exists", () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  // A berry: it must come back as the same one.
  vi.spyOn(Math, "random").mockReturnValue(26.5 / 34);
  take("chaoji_beibao");
  const counts = [21, 21, 22, 23, 24, 25, 26].map((wave) => {
    getSuperBackpackManager().onTurnEnd(wave);
    return getSuperBackpackManager().getItemCount();
  });
  expect(counts).toEqual([1, 1, 2, 3, 4, 5, 5]);

  const saved = getTalentSystemData();
  const stale = structuredClone(saved);
  stale.acquiredTalents.push({ talentId: "gone", stacks: 1, acquiredWave: 1, refreshPtSpent: 0 });
  stale.superBackpack!.items.push({ typeId: "constructor", generatedTurn: 1, id: "x" });
  restoreTalents(stale);
  restoreSuperBackpack(stale.superBackpack);
  expect(getTalentSystemData()).toEqual(saved);
});

async function openBackpack(...ids: string[]): Promise<void> {
  const items = ids.map((modifierTypeId) => ({ modifierTypeId, id: modifierTypeId, generatedTurn: 1 }));
  restoreSuperBackpack({ isActive: true, items });
  await standing.open(UiMode.SUPER_BACKPACK);
}

test("an item leaves the backpack only when it is used", async () => {
  await openBackpack("LEFTOVERS", "MAX_POTION");
  scene.party[0]!.hp = 1;
  for (const [button, left] of [
    [CANCEL, 2],
    [ACTION, 1],
  ] as const) {
    standing.press(DOWN, ACTION);
    await see(UiMode.PARTY);
    await pressUntil(button, isIn(UiMode.SUPER_BACKPACK));
    expect(getSuperBackpackManager().getItemCount()).toBe(left);
  }
  expect(scene.party[0]!.isFullHp()).toBe(true);
});

test("a partner that is revived in a double battle is sent in again", async () => {
  scene.currentBattle!.double = true;
  scene.party[1]!.hp = 0;
  await openBackpack("REVIVE");
  standing.press(ACTION);
  await see(UiMode.PARTY);
  scene.ui.setCursor(1);
  await pressUntil(ACTION, isIn(UiMode.SUPER_BACKPACK));
  expect(scene.phaseQueuePrepend.map(({ phaseName }) => phaseName)).toContain("SwitchSummonPhase");
});

test("the luck among the rewards stands clear of what the talents tell", () => {
  scene.setTalentRuntimeHudText("Ice Age Ice +1%\nIce Age Ostrel +2%");
  expect(scene.luckText.getBounds().top).toBeGreaterThan(scene.talentRuntimeHudText.getBounds().bottom);
});

test("what the talents tell stays above one's own panel, however much it is", () => {
  const { talentRuntimeHudText: text, ptText } = scene;
  ptText.setVisible(true);
  scene.setTalentRuntimeHudText(Array<string>(6).fill("Ice Age Ice +1%").join("\n"));
  expect(text.y + text.displayHeight).toBeLessThanOrEqual(-90);
  expect(text.x).toBeLessThan(ptText.x - ptText.displayWidth);
});

test("a finger turns the codex's pages by their arrows", async () => {
  const codex: TalentCodexUiHandler = await standing.open(UiMode.TALENT_CODEX);
  await standing.game.until(() => codex.list.items.length === 166);
  const zonesIn = (object: Phaser.GameObjects.GameObject): Phaser.GameObjects.Zone[] =>
    object instanceof Phaser.GameObjects.Container
      ? object.list.flatMap(zonesIn)
      : object instanceof Phaser.GameObjects.Zone
        ? [object]
        : [];
  const tapArrow = (index: number): boolean =>
    zonesIn(standing.ui)
      .filter(({ width, height }) => width === 60 && height === 50)
      [index]!.emit("pointerdown");
  tapArrow(1);
  expect(codex.list.range).toEqual({ first: 10, last: 18, total: 166 });
  tapArrow(0);
  expect(codex.list.range).toEqual({ first: 1, last: 9, total: 166 });
});

test("the codex keeps its page full when a filter shortens the list", async () => {
  const codex: TalentCodexUiHandler = await standing.open(UiMode.TALENT_CODEX);
  await standing.game.until(() => codex.list.items.length === 166);
  codex.list.moveTo(39);
  standing.press(LEFT);
  for (const tag of [TalentTag.STATUS, TalentTag.MECHANIC]) {
    codex.tags.moveTo(codex.tags.items.indexOf(tag));
    standing.press(ACTION);
  }
  const seen = (): string[] => codex.list.page.map(({ talent }) => talent.id);
  expect([seen(), codex.list.cursor]).toEqual([["tongxing", "zican", "mengxing"], 2]);
  // Common or epic.
  standing.press(CANCEL, RIGHT, ACTION, DOWN, ACTION, CANCEL);
  expect(seen()).toEqual(["zican", "mengxing"]);
});
