import Phaser from "phaser";
import { expect, test } from "vitest";
import { Button } from "../../../src/core/enums/button";
import { ChallengeId, GameModes } from "../../../src/core/enums/run";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { getGameMode } from "../../../src/run/game-mode/modes";
import { achvs } from "../../../src/save/achvs";
import type { UiHandler } from "../../../src/ui/ui-handler";
import { useStandingUi } from "../standing-ui";

const standing = useStandingUi();

test("whoever has left the rules of a run may tap on while they fade", async () => {
  const { scene } = standing.game;
  scene.gameMode = getGameMode(GameModes.CHALLENGE);
  await standing.open<UiMode.CHALLENGE_SELECT, UiHandler>(UiMode.CHALLENGE_SELECT);
  standing.press(Button.CANCEL);
  const zones = standing.ui.getAll<Phaser.GameObjects.Container>().flatMap((page) => page.list ?? []);
  const taps = zones.filter((zone) => zone instanceof Phaser.GameObjects.Zone && zone.listenerCount("pointerdown"));
  expect(taps.length).toBeGreaterThan(9);
  expect(() => taps.forEach((zone) => zone.emit("pointerdown"))).not.toThrow();
});

test("a rule beside which another one brings no achievement says so", () => {
  const { scene } = standing.game;
  const spoils = getGameMode(GameModes.CHALLENGE).challenges.filter(({ id }) => {
    scene.gameMode = getGameMode(GameModes.CHALLENGE);
    const oneType = scene.gameMode.challenges.find((challenge) => challenge.id === ChallengeId.SINGLE_TYPE)!;
    scene.gameMode.challenges.find((challenge) => challenge.id === id)!.value = 1;
    oneType.value = 1;
    return !achvs.MONO_NORMAL.validate([oneType]);
  });
  expect(spoils).toHaveLength(2);
  expect(spoils.filter((challenge) => !challenge.getDescription().includes("One Type"))).toEqual([]);
});
