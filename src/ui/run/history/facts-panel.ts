import Phaser from "phaser";
import { GameModes } from "../../../core/enums/run";
import { TextStyle } from "../../../core/enums/text-style";
import { formatMoney, getPlayTimeString } from "../../../core/format";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { labelled } from "../../../core/text/labelled";
import { getLuckString, getLuckTextTint, MOST_LUCK } from "../../../items/rolls/luck";
import { modifierClasses } from "../../../items/modifier";
import type { SessionSaveData } from "../../../save/records/session-save-data";
import { squeezeToFit } from "../../text/fit";
import { markupInWindow } from "../../text/markup";
import { addBBCodeTextObject, addTextObject } from "../../text/text";
import { addWindow } from "../../window";
import { getEryouPlace, getModeLabel, withCritter } from "./saved-run";

type Text = Phaser.GameObjects.Text;

const WIDTH = 95;
const HEIGHT = 89;
const MARGIN = 7;
/** The letters of many rules are smaller, so that the items have a place below them. */
const MODE_HEIGHT = 44;
/** Where the run's length stands. */
const ITEMS_BOTTOM = 66;
const SHOWN_ITEMS = 20;
/** Where there is room. */
const ITEMS_IN_ROW = 7;
const ICON_SIZE = 26;
const SMALL = { fontSize: "50px", lineSpacing: 3 };
/** For the four corners of a text. */
const RAINBOW = [0xffef5c, 0x47ff69, 0x6b6bff, 0xff6969];

const WITH_RULES = new Set([GameModes.TOVIK, GameModes.KEWA, GameModes.SHUANGDA, GameModes.CHALLENGE]);

/** Mode and rules, the items of the whole party, length, money and luck. */
export function createFactsPanel(run: SessionSaveData): Phaser.GameObjects.Container {
  const mode = createModeText(run);
  const gain =
    run.gameMode === GameModes.PT_SOUDACHE
      ? t("runHistory:ptOfRun", { amount: run.ptSoudacheEarned ?? 0 })
      : t("battleScene:moneyOwned", { formattedMoney: formatMoney(globalScene.moneyFormat, run.money) });
  const length = labelled(t("runHistory:runLength"), getPlayTimeString(run.playTime));
  const luck = createLuckText(run);
  return globalScene.add.container(0, 89, [
    addWindow(0, 0, WIDTH, HEIGHT),
    mode,
    createItems(run, mode.y + mode.displayHeight + 1),
    squeezeToFit(addTextObject(7, 66, length, TextStyle.WINDOW, SMALL), WIDTH - 14),
    squeezeToFit(addTextObject(7, 75, gain, TextStyle.MONEY_WINDOW, SMALL), WIDTH - 17 - luck.displayWidth),
    luck,
  ]);
}

export const isEndless = ({ gameMode }: SessionSaveData): boolean =>
  gameMode === GameModes.ENDLESS || gameMode === GameModes.SPLICED_ENDLESS;

function createModeText(run: SessionSaveData): Text {
  const name = run.gameMode === GameModes.QORVA ? "" : getModeLabel(run.gameMode);
  const lines = [labelled(t("runHistory:mode"), [name, getEryouPlace(run)].filter(Boolean).join(" · "))];
  if (WITH_RULES.has(run.gameMode)) {
    const rules = run.challenges.filter(({ value }) => value !== 0).map((rule) => rule.toChallenge().getShortName());
    lines.push(labelled(t("runHistory:challengeRules"), rules.join(" + ")));
  }
  const isBest = isEndless(run) && run.waveIndex === globalScene.gameData.gameStats.highestEndlessWave;
  if (isBest) {
    lines.push(` [${t("runHistory:personalBest")}]`);
  }
  const font = { ...SMALL, wordWrap: { width: 500 } };
  const text = addBBCodeTextObject(MARGIN, 6, markupInWindow(lines.join("\n")), TextStyle.WINDOW, font);
  const { scale, style } = text;
  const wrapsAt = style.wordWrapWidth!;
  for (let size = 0.95; text.displayHeight > MODE_HEIGHT; size -= 0.05) {
    text.setScale(scale * size).setWordWrapWidth(wrapsAt / size);
  }
  return isBest ? text.setTint(...RAINBOW) : text;
}

function createLuckText({ party }: SessionSaveData): Text {
  const sum = party.reduce((total, data) => total + withCritter(data, (critter) => critter.getLuck()), 0);
  const luck = Phaser.Math.Clamp(sum, 0, MOST_LUCK);
  return addTextObject(WIDTH - 7, 75, labelled(t("runHistory:luck"), getLuckString(luck)), TextStyle.WINDOW, SMALL)
    .setOrigin(1, 0)
    .setTint(...(luck === MOST_LUCK ? RAINBOW : [getLuckTextTint(luck)]));
}

/** In rows of as many as it takes to keep clear of what stands below. One that can't be built leaves its place empty. */
function createItems({ modifiers }: SessionSaveData, y: number): Phaser.GameObjects.Container {
  const items = modifiers
    .map((data) => data.toModifier())
    .filter((item) => !modifierClasses.is(item, "CritterHeldItemModifier"));
  const places = Math.min(items.length, SHOWN_ITEMS) + Number(items.length >= SHOWN_ITEMS);
  let inRow = ITEMS_IN_ROW;
  const getPitch = (): number => (WIDTH - 2 * MARGIN) / inRow;
  while (Math.ceil(places / inRow) * getPitch() > ITEMS_BOTTOM - y) {
    inRow++;
  }
  const placeOf = (i: number): [number, number] => [(i % inRow) * ICON_SIZE, Math.floor(i / inRow) * ICON_SIZE];
  const icons = items.slice(0, SHOWN_ITEMS).flatMap((item, i) => item?.getIcon(false).setPosition(...placeOf(i)) ?? []);
  const grid = globalScene.add.container(5, y, icons).setScale(getPitch() / ICON_SIZE);
  if (items.length >= SHOWN_ITEMS) {
    grid.add(addTextObject(...placeOf(SHOWN_ITEMS), " +", TextStyle.WINDOW, { fontSize: "160px" }));
  }
  return grid;
}
