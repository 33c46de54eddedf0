import { beforeEach, expect, test } from "vitest";
import { Battle } from "../../../src/battle/battle";
import { BattleScene } from "../../../src/battle/battle-scene";
import { emptyAllQueues } from "../../../src/battle/scene/phase-queue";
import { BattleType } from "../../../src/core/enums/battle";
import { Button } from "../../../src/core/enums/button";
import { GameModes } from "../../../src/core/enums/run";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { BiomeId } from "../../../src/core/enums/world";
import { phases } from "../../../src/core/phase";
import { makeModifierType } from "../../../src/items/give";
import { getGameMode } from "../../../src/run/game-mode/modes";
import type { ConfirmUiHandler } from "../../../src/ui/options/confirm-ui-handler";
import { useStandingUi } from "../../ui/standing-ui";

const standing = useStandingUi();

beforeEach(() => {
  const { scene } = standing.game;
  emptyAllQueues(scene);
  scene.reset();
  scene.shiftPhase = () => BattleScene.prototype.shiftPhase.call(scene);
  scene.gameMode = getGameMode(GameModes.CLASSIC);
  scene.currentBattle = new Battle(scene.gameMode, 20, BattleType.WILD);
  scene.newArena(BiomeId.FOREST);
  scene.addModifier(makeModifierType("MAP", [])!.newModifier());
});

test("a finger marks the end of a run that may be tried again before it takes it", async () => {
  const { scene } = standing.game;
  Object.assign(scene, { inputMethod: "touch", enableRetries: true });
  scene.phaseQueue = [phases.create("GameOverPhase"), phases.create("Phase")];
  scene.shiftPhase();
  await standing.game.until(() => scene.ui.getMode() === UiMode.CONFIRM);
  const list = scene.ui.getHandler<ConfirmUiHandler>();
  const tapNo = async (): Promise<UiMode> => {
    await standing.wait(3000);
    const text = list["optionSelectText"]!;
    text.emit("pointerdown", {}, 0, text.height * 0.99);
    return scene.ui.getMode();
  };
  expect([await tapNo(), await tapNo()]).toEqual([UiMode.CONFIRM, UiMode.MESSAGE]);
});

test.each(["SelectBiomePhase", "SelectGenderPhase"] as const)("nothing is chosen by cancelling %s", async (name) => {
  const { scene } = standing.game;
  const next = phases.create("Phase");
  scene.phaseQueue = [phases.create(name), next];
  scene.shiftPhase();
  await standing.game.until(() => scene.ui.getMode() === UiMode.OPTION_SELECT);
  // The list takes no presses at first.
  await standing.wait(3000);
  standing.press(Button.CANCEL);
  await standing.wait(1000);
  expect(scene.ui.getMode()).toBe(UiMode.OPTION_SELECT);
  standing.press(Button.ACTION);
  await standing.game.until(() => scene.ui.getMode() === UiMode.MESSAGE);
});

test.each([
  ["touch", UiMode.OPTION_SELECT],
  ["keyboard", UiMode.MESSAGE],
])("a finger marks the next biome before it goes there, a mouse goes at once: %s", async (inputMethod, after) => {
  const { scene } = standing.game;
  scene.inputMethod = inputMethod;
  scene.phaseQueue = [phases.create("SelectBiomePhase"), phases.create("Phase")];
  scene.shiftPhase();
  await standing.game.until(() => scene.ui.getMode() === UiMode.OPTION_SELECT);
  const tapLast = async (): Promise<UiMode> => {
    await standing.wait(3000);
    const list = scene.ui.getByName<Phaser.GameObjects.Container>("option-select-OPTION_SELECT");
    const [text] = (list.list[1] as Phaser.GameObjects.Container).list as Phaser.GameObjects.Text[];
    text!.emit("pointerdown", {}, 0, text!.height * 0.99);
    return scene.ui.getMode();
  };
  expect([await tapLast(), await tapLast()]).toEqual([after, UiMode.MESSAGE]);
});
