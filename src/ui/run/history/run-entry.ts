import Phaser from "phaser";
import { GameModes } from "../../../core/enums/run";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { genderContext } from "../../../core/text/gender";
import { i18n, t } from "../../../core/text/i18n";
import type { RunHistoryEntry } from "../../../save/game-data/run-history";
import type { SessionSaveData } from "../../../save/records/session-save-data";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { addWindow } from "../../window";
import {
  createLineUp,
  describeProgress,
  describeWave,
  getModeLabel,
  getOpponent,
  getTrainerName,
  isRival,
} from "./saved-run";

export const ENTRY_PITCH = 51;
export const ENTRY_SIZE = { width: 304, height: 52 };
const PARTY_X = 144;

/** One finished run in the list. */
export class RunEntryContainer extends Phaser.GameObjects.Container {
  readonly entryData: RunHistoryEntry;
  readonly isReadable: boolean;

  constructor(entryData: RunHistoryEntry, index: number) {
    super(globalScene, 0, index * ENTRY_PITCH);
    this.entryData = entryData;
    this.add(addWindow(0, 0, ENTRY_SIZE.width, ENTRY_SIZE.height));
    try {
      this.#fill(globalScene.gameData.parseSessionData(JSON.stringify(entryData.entry)));
      this.isReadable = true;
    } catch (error) {
      console.error("A run of the history can't be shown:", error);
      this.list.slice(1).forEach((object) => object.destroy());
      this.#write(1, t("runHistory:unreadable"), ENTRY_SIZE.width);
      this.isReadable = false;
    }
  }

  #fill(run: SessionSaveData): void {
    this.#tellEnd(run);
    this.#tellProgress(run);
    this.#write(2, new Date(run.timestamp).toLocaleString(i18n.resolvedLanguage));
    this.add(createLineUp(run.party, PARTY_X, 22, 25));
  }

  #write(line: number, text: string, right = PARTY_X): Phaser.GameObjects.Text {
    const object = squeezeToFit(addTextObject(8, 4 + 14 * line, text, TextStyle.WINDOW), right - 8);
    this.add(object);
    return object;
  }

  #tellEnd(run: SessionSaveData): void {
    const trainer = getOpponent(run);
    const isPtRun = run.gameMode === GameModes.PT_SOUDACHE;
    let right = ENTRY_SIZE.width - 8;
    if (isPtRun && run.ptSoudacheEarned !== undefined) {
      const earned = t("runHistory:ptEarned", { amount: run.ptSoudacheEarned });
      const text = addTextObject(right, 6, earned, TextStyle.MONEY_WINDOW).setOrigin(1, 0);
      this.add(text);
      right -= text.displayWidth + 4;
    }
    if (this.entryData.isVictory) {
      const victory = t(isPtRun && run.ptSoudacheRetreated ? "runHistory:retreated" : "runHistory:victory");
      this.add(addTextObject(8, 4, victory, TextStyle.PERFECT_IV));
    } else if (trainer) {
      const defeated = isRival(trainer)
        ? `${t("runHistory:defeatedRival", genderContext())} `
        : t("runHistory:defeatedTrainer", genderContext());
      this.#write(0, defeated + getTrainerName(trainer), right);
    } else {
      const { x, displayWidth } = this.#write(0, t("runHistory:defeatedWild", genderContext()));
      this.add(createLineUp(run.enemyParty, x + displayWidth + 2, 1, 20, 0.6));
    }
  }

  #tellProgress(run: SessionSaveData): void {
    if (run.gameMode !== GameModes.SPLICED_ENDLESS) {
      this.#write(1, describeProgress(run));
      return;
    }
    const mode = getModeLabel(GameModes.ENDLESS);
    const line = this.#write(1, `${mode}    - ${describeWave(run)}`);
    line.style.syncFont(line.canvas, line.context);
    const x = line.x + line.context.measureText(mode).width * line.scaleX + 2;
    this.add(
      globalScene.add
        .image(x, line.y + 8, "icon_spliced")
        .setOrigin(0, 0.5)
        .setScale(0.75),
    );
  }
}
