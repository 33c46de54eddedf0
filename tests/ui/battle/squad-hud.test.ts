import { getSquadStatusSide, nextSquadInfoView, setSquadInfoView } from "../../../src/ui/battle/squad/squad-view";
import Phaser from "phaser";
import { expect, test, vi } from "vitest";
import { BattlerIndex } from "../../../src/core/enums/battle";
import { Command } from "../../../src/core/enums/command";
import { CritterType, Stat } from "../../../src/core/enums/creature";
import { EryouDungeonKind } from "../../../src/core/enums/eryou";
import { GameModes } from "../../../src/core/enums/run";
import { SpeciesId } from "../../../src/core/enums/species-id";
import { UiMode } from "../../../src/core/enums/ui-mode";
import type { PhaseOf } from "../../../src/core/phase";
import { loadEryou } from "../../../src/eryou/load";
import { getGameMode } from "../../../src/run/game-mode/modes";
import { squadEnemyHeadRect } from "../../../src/ui/battle/squad/head-place";
import { updateSquadBattleHud } from "../../../src/ui/battle/squad/squad-battle-hud";
import { ensureQorvaTurnOrderBar } from "../../../src/ui/battle/squad/turn-order-bar";
import { EnemyBadge } from "../../../src/ui/battle/squad/unit-cards";
import { wear } from "../../eryou/fixtures";
import { Page } from "../../save/page";
import { applyQorvaEffect } from "../../../src/constellations/qorva-effects";

type GameObject = Phaser.GameObjects.GameObject;

const { LEAFKIT, SHELLIP, TIDRIN } = SpeciesId;
const page = new Page();

/** All that can be seen of it. */
function partsOf(object: GameObject): GameObject[] {
  const children = object instanceof Phaser.GameObjects.Container ? object.list.flatMap(partsOf) : [];
  return (object as Phaser.GameObjects.Container).visible ? [object, ...children] : [];
}

test.each([
  [160, 60, [], [149, 44]],
  [20, 10, [], [28, 19]],
  [319, 200, [], [296, 102]],
  [290, 40, [{ x: 280, y: 18, width: 40, height: 12 }], [279, 32]],
])("the badge of an enemy at %i, %i keeps clear of the edges and of texts", (x, top, texts, place) => {
  expect(squadEnemyHeadRect(x, top, texts)).toEqual(place);
});

test("an Eryou battle shows cards, boss, supporter and order, takes taps, and builds nothing twice", async () => {
  await page.open();
  await loadEryou();
  Object.assign(document.body, { classList: { toggle: () => {} } });
  const { scene } = page;
  const data = Object.assign(scene.gameData.getEryouData(), { presetTeam: [LEAFKIT, SHELLIP, TIDRIN] });
  wear(data, LEAFKIT, { level: 25 });
  Object.assign(scene.gameData.initPtSoudacheData().constellations, { [LEAFKIT]: 1, [TIDRIN]: 2 });
  (scene.currentPhase as PhaseOf<"TitlePhase">).launchEryouRun({
    kind: "dungeon",
    level: 1,
    dungeonType: EryouDungeonKind.EXP,
  });
  await page.playUntil(() => {
    scene.getPlayerParty().forEach((member) => member.setStat(Stat.SPD, 999));
    return page.shows("COMMAND");
  });
  const frame = (): GameObject[] => {
    ensureQorvaTurnOrderBar();
    updateSquadBattleHud(scene.ui);
    return [...partsOf(scene.ui), ...partsOf(scene.fieldUI)];
  };
  const texts = (): string[] => frame().flatMap((part) => (part instanceof Phaser.GameObjects.Text ? part.text : []));
  const tap = (name: string): unknown =>
    frame()
      .find((part) => part.name === name)!
      .emit("pointerdown");
  const [thief] = scene.getPlayerField();
  scene.getEnemyField()[0]!.setBoss(true, 3);
  thief!.setStatStage(Stat.ATK, 2);
  ["sorenne:song", "sorenne:dance", "olka:awareness", "ling:atk"].forEach((key) => applyQorvaEffect(thief, key));
  expect(texts()).toEqual(
    expect.arrayContaining(["Fight", "Foe Status", "Wait 6/6/12", "Boss · 100% left", "+2", "0/4"]),
  );

  const badges = (): EnemyBadge[] => frame().filter((part) => part instanceof EnemyBadge);
  const [enemy] = scene.getEnemyField();
  const { x, y, hp } = enemy!;
  const isToAct = (): boolean => frame().some(({ name }) => name === `qorva-turn-order-entry-${BattlerIndex.ENEMY}`);
  const count = badges().length;
  enemy!.setX(-300);
  expect(badges()).toHaveLength(count - 1);
  enemy!.setX(x);
  const height = badges()[0]!.y;
  enemy!.setPosition(x, y + 60).hp = 0;
  expect(badges()[0]!.y).toBe(height);
  expect(isToAct()).toBe(false);
  enemy!.setPosition(x, y).hp = hp;
  expect(isToAct()).toBe(true);

  const added = vi.fn<() => void>();
  scene.sys.events.on("addedtoscene", added);
  frame();
  expect(added).not.toHaveBeenCalled();

  thief!.customCritterData.types = [CritterType.BUG, CritterType.STEEL];
  tap("qorva-turn-order-entry-0");
  expect(texts().join()).toContain("Weak to Fire×4");
  tap("qorva-turn-order-entry-0");
  expect(texts().join()).not.toContain("Weak to");

  await page.wait(650);
  tap(`squad-command-${Command.BALL}`);
  expect(texts().join()).toMatch(/Attack \+2 ▲\s+Revelations: Crit Rate/);
  page.press("RIGHT", "RIGHT", "RIGHT");
  expect(texts().join()).toContain("Ally Status 2/2");

  // Another screen is covered by none of it, and the panel is still open afterwards.
  scene.ui.mode = UiMode.MODIFIER_SELECT;
  expect(frame().filter(({ name }) => /^(squad|qorva)-/.test(name))).toEqual([]);
  scene.ui.mode = UiMode.COMMAND;
  expect(getSquadStatusSide()).toBe("player");
  page.press("CANCEL");
  expect(getSquadStatusSide()).toBeUndefined();

  // One tap leads back from the supporter's skills.
  tap(`squad-command-${Command.JIEMING}`);
  await page.waitFor("JIEMING");
  const cancel = frame().find((part) => part instanceof Phaser.GameObjects.Text && part.text === "Cancel")!;
  cancel.parentContainer.list.at(-1)!.emit("pointerdown");
  await page.waitFor("COMMAND");
});

test("a list of the field's effects that is open closes with its run", async () => {
  await page.open();
  const { flyoutParent } = page.scene.arenaFlyout;
  setSquadInfoView("field");
  await page.wait(200);
  expect(flyoutParent.alpha).toBe(1);
  page.scene.reset();
  await page.wait(200);
  expect([flyoutParent.alpha, nextSquadInfoView()]).toEqual([0, "field"]);
});

test("texts have their window again after an Eryou run", async () => {
  await page.open();
  const { scene } = page;
  const { ui } = scene;
  const field = vi.spyOn(scene, "getField").mockReturnValue([{ isOnField: () => true } as never]);
  scene.gameMode = getGameMode(GameModes.ERYOU);
  await ui.setMode(UiMode.MESSAGE);
  expect(ui.getMessageHandler().bg.visible).toBe(false);
  field.mockRestore();
  ui.clearText();
  scene.reset();
  await ui.setMode(UiMode.OPTION_SELECT, { options: [{ label: "New Game", handler: () => true }] });
  ui.getMessageHandler().applySquadBattleLayout();
  await ui.setMode(UiMode.MESSAGE);
  expect(ui.getMessageHandler().bg.visible).toBe(true);
});
