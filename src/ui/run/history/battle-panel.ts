import type Phaser from "phaser";
import { BattleType } from "../../../core/enums/battle";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { TrainerVariant } from "../../../core/enums/trainer";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { getSnareballAtlasKey } from "../../../core/rules/snareballs";
import { genderContext } from "../../../core/text/gender";
import { loadLateTexts, t } from "../../../core/text/i18n";
import { getBiomeName } from "../../../data/biomes/biome-names";
import { eryouWaveLabel } from "../../../eryou/run/labels";
import type { SessionSaveData } from "../../../save/records/session-save-data";
import type { TrainerData } from "../../../save/records/trainer-data";
import { squeezeToFit } from "../../text/fit";
import { addTextObject, colorInWindow } from "../../text/text";
import { addWindow } from "../../window";
import { HEADER_HEIGHT, KeyHint } from "../records/page";
import { addLatePicture } from "./late-picture";
import { createLineUp, describeWave, getEryouPlace, getOpponent, getTrainerName, withTrainer } from "./saved-run";

type Container = Phaser.GameObjects.Container;
type Piece = Phaser.GameObjects.GameObject;

const WIDTH = 95;
const HEIGHT = 65;

/** How a finished run ended: against whom, or with what there is to see of its victory. */
export function createResultPanel(run: SessionSaveData, isVictory: boolean): Container {
  const result = `${t(isVictory ? "runHistory:victory" : "runHistory:defeated", genderContext())} - ${describeWave(run)}`;
  const line = addTextObject(7, 6, result, isVictory ? TextStyle.PERFECT_IV : TextStyle.SUMMARY_PINK, {
    fontSize: "65px",
  });
  return createPanel([
    squeezeToFit(colorInWindow(line), WIDTH - 14),
    ...(isVictory ? createVictoryHints() : createVictors(run)),
  ]);
}

/** The battle in which a saved run stands. */
export function createStatusPanel(run: SessionSaveData): Container {
  const place = getEryouPlace(run);
  const caption = (y: number, text: string): Piece =>
    squeezeToFit(addTextObject(WIDTH / 2, y, text, TextStyle.WINDOW, { fontSize: "60px" }).setOrigin(0.5), WIDTH - 14);
  return createPanel([
    ...createWaiting(run),
    caption(11, place || describeWave(run)),
    caption(HEIGHT - 10, place ? eryouWaveLabel(run.waveIndex) : getBiomeName(run.arena.biome)),
  ]);
}

function createPanel(pieces: Piece[]): Container {
  return globalScene.add.container(0, HEADER_HEIGHT, [addWindow(0, 0, WIDTH, HEIGHT), ...pieces]);
}

function createVictoryHints(): Piece[] {
  return [
    new KeyHint(UiMode.RUN_INFO, Button.CYCLE_SHINY, t("runHistory:viewHallOfFame"), { x: 8, y: 29, reach: 18 }),
    new KeyHint(UiMode.RUN_INFO, Button.CYCLE_FORM, t("runHistory:viewEndingSplash"), { x: 8, y: 47, reach: 18 }),
  ];
}

function createVictors(run: SessionSaveData): Piece[] {
  const trainer = getOpponent(run);
  if (!trainer) {
    return createWild(run, 22);
  }
  const rows = [0, 1].map((row) =>
    createLineUp(run.enemyParty.slice(3 * row, 3 * row + 3), 30, 17 + 20 * row, 19, 0.6),
  );
  return [createTrainerFigure(trainer, 19, 54, 0.4), ...rows];
}

function createWaiting(run: SessionSaveData): Piece[] {
  if (run.battleType === BattleType.MYSTERY_ENCOUNTER) {
    return createEncounter(run);
  }
  const trainer = getOpponent(run);
  if (!trainer) {
    return createWild(run, 16);
  }
  const balls = run.enemyParty.map(({ snareball }, i) =>
    globalScene.add.image(50 + (i % 3) * 8, i < 3 ? 20 : 27, "snb", getSnareballAtlasKey(snareball)).setScale(0.5),
  );
  const key = trainer.variant === TrainerVariant.DOUBLE ? "battle:trainerAppearedDouble" : "battle:trainerAppeared";
  const words = t(key, { trainerName: getTrainerName(trainer) }).replaceAll("\n", " ");
  return [createTrainerFigure(trainer, 25, 50, 0.45), ...balls, addNote(words, 35)];
}

function createWild({ enemyParty }: SessionSaveData, y: number): Piece[] {
  const pitch = 36;
  return enemyParty.length > 2
    ? []
    : [createLineUp(enemyParty, (WIDTH - pitch * enemyParty.length) / 2 - 2, y, pitch, 1)];
}

function createEncounter({ mysteryEncounterType: type }: SessionSaveData): Piece[] {
  const encounter = type === -1 ? undefined : globalScene.getMysteryEncounter(type, true);
  const note = addNote("", 45);
  if (encounter) {
    void loadLateTexts("mystery-encounters").then(
      () => note.active && note.setText(t(`${encounter.localizationKey}:title`)),
    );
  }
  return [
    addLatePicture(28, 22, "encounter_exclaim", "mystery-encounters").setScale(0.65),
    globalScene.add.image(28, 38, "critter__sub").setScale(0.65),
    note,
  ];
}

function addNote(text: string, size: number): Phaser.GameObjects.Text {
  return addTextObject(46, 31, text, TextStyle.WINDOW, { fontSize: `${size}px` }).setWordWrapWidth(260);
}

/** With the feet at this place, once the pictures have come. */
function createTrainerFigure(data: TrainerData, x: number, y: number, scale: number): Container {
  const figure = globalScene.add.container(x, y);
  const [keys, loaded] = withTrainer(
    data,
    (trainer) => [trainer.getSprites().map((_, i) => trainer.getKey(i > 0)), trainer.loadAssets()] as const,
  );
  const isPair = keys.length > 1;
  void loaded.then(() => {
    if (figure.active && keys.every((key) => globalScene.textures.exists(key))) {
      figure.add(keys.map((key, i) => globalScene.add.image(isPair ? 30 * i - 15 : 0, 0, key).setOrigin(0.5, 1)));
    }
  });
  return figure.setScale(isPair ? 0.8 * scale : scale);
}
