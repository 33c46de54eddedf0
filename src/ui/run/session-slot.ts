import Phaser from "phaser";
import { GameModes } from "../../core/enums/run";
import { TextStyle } from "../../core/enums/text-style";
import { getPlayTimeString } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import { i18n, t } from "../../core/text/i18n";
import { modifierClasses } from "../../items/modifier";
import { GameMode } from "../../run/game-mode";
import { SlotUnreachableError } from "../../save/game-data/server-runs";
import type { SessionSaveData } from "../../save/records/session-save-data";
import { squeezeToFit } from "../text/fit";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";
import { createLineUp, describeProgress } from "./history/saved-run";

export const SLOT_PITCH = 76;
export const SLOT_SIZE = { width: 304, height: 70 };
const SHOWN_ITEMS = 12;
const BESIDE_PARTY = 136;

/** One run in the list of slots. */
export class SessionSlot extends Phaser.GameObjects.Container {
  readonly slotId: number;
  /** Not set until the slot has been read. What can't be read counts as data too. */
  hasData?: boolean;
  malformed = false;
  /** The server did not say what it has there. */
  isUnreachable = false;
  saveData?: SessionSaveData;
  readonly #label: Phaser.GameObjects.Text;

  constructor(slotId: number) {
    super(globalScene, 0, slotId * SLOT_PITCH);
    this.slotId = slotId;
    const { width, height } = SLOT_SIZE;
    this.#label = addTextObject(width / 2, 33, "", TextStyle.WINDOW).setOrigin(0.5);
    this.add([addWindow(0, 0, width, height), this.#label]);
  }

  get isReadable(): boolean {
    return !!this.hasData && !this.malformed;
  }

  /** Whether the slot is taken. Never answers once the row is gone. */
  async load(): Promise<boolean> {
    this.isUnreachable = false;
    this.#label.setText(t("saveSlotSelectUiHandler:loading"));
    try {
      const session = await globalScene.gameData.getSession(this.slotId);
      if (this.active) {
        this.hasData = session !== null;
        if (session) {
          this.saveData = session;
          this.setupWithData(session);
        } else {
          this.#label.setText(t("saveSlotSelectUiHandler:empty"));
        }
      }
    } catch (error) {
      console.error(`Failed to load session slot #${this.slotId}:`, error);
      if (this.active && error instanceof SlotUnreachableError) {
        this.isUnreachable = true;
        this.#label.setText(t("saveSlotSelectUiHandler:unreachable"));
      } else if (this.active) {
        this.hasData = this.malformed = true;
        this.#label.setText(t("menu:failedToLoadSession"));
      }
    }
    return this.active ? !!this.hasData : new Promise(() => {});
  }

  decideFallback({ gameMode, timestamp, challenges }: SessionSaveData): string {
    const name = GameMode.getModeName(gameMode);
    const { gameStats } = globalScene.gameData;
    switch (gameMode) {
      case GameModes.CLASSIC:
        return `${name} (${gameStats.classicSessionsPlayed + 1})`;
      case GameModes.ENDLESS:
      case GameModes.SPLICED_ENDLESS:
        return `${name} (${gameStats.endlessSessionsPlayed + 1})`;
      case GameModes.DAILY:
        return `${name} (${new Date(timestamp).toLocaleDateString(i18n.resolvedLanguage)})`;
      case GameModes.CHALLENGE: {
        const names = challenges.filter(({ value }) => value).map((challenge) => challenge.toChallenge().getName());
        return names.length ? names.slice(0, 3).join(", ") + (names.length > 3 ? ", …" : "") : name;
      }
      default:
        return name;
    }
  }

  /** Throws, with the row as it was, when the run holds what this game does not know. */
  setupWithData(session: SessionSaveData): void {
    // Six as a rule; with a guest they move closer.
    const pitch = 125 / (Math.max(session.party.length, 6) - 1);
    const pictures = [createLineUp(session.party, 144, 16, pitch), this.#createItems(session)];
    if (!session.name) {
      session.name = this.decideFallback(session);
      // Stored, so that it stays the same; the row does not wait for a slow server.
      void globalScene.gameData.renameSession(this.slotId, session.name);
    }
    this.#label.destroy();
    const date = new Date(session.timestamp).toLocaleString(i18n.resolvedLanguage);
    const lines = [session.name, describeProgress(session), date, getPlayTimeString(session.playTime)].map((line, i) =>
      addTextObject(8, 5 + 14 * i, line, TextStyle.WINDOW),
    );
    squeezeToFit(lines[1]!, BESIDE_PARTY);
    this.add([...lines, ...pictures]);
  }

  #createItems({ modifiers }: SessionSaveData): Phaser.GameObjects.Container {
    const icons = modifiers
      .map((data) => data.toModifier())
      .filter((item) => !modifierClasses.is(item, "CritterHeldItemModifier"))
      .slice(0, SHOWN_ITEMS)
      .flatMap((item, i) => item?.getIcon(false).setPosition(24 * i, 0) ?? []);
    return globalScene.add.container(148, 43, icons).setScale(0.5);
  }
}
