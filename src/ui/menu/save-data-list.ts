import { GameDataType } from "../../core/enums/save";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { bypassLogin } from "../../core/platform/standalone";
import { t } from "../../core/text/i18n";
import { writeDecimals } from "../../core/text/numbers";
import { linkWith, loginServices, type LoginService } from "../../save/external-logins";
import { changePlayer } from "../../save/player";
import type { SessionSaveData } from "../../save/records/session-save-data";
import { clearStorage } from "../../save/storage";
import { SESSION_SLOTS } from "../../save/storage-keys";
import { phoneApp } from "../../shell/load";
import { actionRow, type OptionSelectItem } from "../options/option-select-item";
import type { MenuUiHandler } from "./menu-ui-handler";
import { renameTrainer } from "./rename-trainer";
import { testDialogue } from "./test-dialogue";

/** Two quick presses must not erase everything. */
const SECOND_THOUGHTS_MS = 1000;
const READING_MS = 3000;

/** The rows with which saves are taken out of the game, into it, or away; the last leads back. */
export function getSaveDataOptions(menu: MenuUiHandler): OptionSelectItem[] {
  const { gameData, ui } = globalScene;
  const close = (label: string, act?: () => unknown): OptionSelectItem =>
    actionRow(label, () => void ui.revertMode().then(act));

  const onPhone = [
    close(t("menuUiHandler:renameTrainer"), () => renameTrainer(menu)),
    close(t("menuUiHandler:clearHotfix"), async () => menu.showText(await clearHotfix())),
  ];
  /** What can't be read is no free slot, nor anything to export. */
  const readSlots = (): Promise<(SessionSaveData | null | undefined)[]> =>
    Promise.all(SESSION_SLOTS.map((slot) => gameData.getSession(slot).catch(() => undefined)));
  const files = [
    close(t("menuUiHandler:importSession"), async () => {
      const free = (await readSlots()).indexOf(null);
      const act = (slot: number): void => gameData.importData(GameDataType.SESSION, slot);
      chooseSlot(menu, "importSlotSelect", SESSION_SLOTS, act, Math.max(free, 0));
    }),
    close(t("menuUiHandler:exportSession"), async () => {
      const sessions = await readSlots();
      const filled = SESSION_SLOTS.filter((slot) => sessions[slot]);
      chooseSlot(menu, "exportSlotSelect", filled, (slot) => exportData(menu, GameDataType.SESSION, slot));
    }),
    close(t("menuUiHandler:importRunHistory"), () => gameData.importData(GameDataType.RUN_HISTORY)),
    close(t("menuUiHandler:exportRunHistory"), () => exportData(menu, GameDataType.RUN_HISTORY)),
    close(t("menuUiHandler:importData"), () => gameData.importData(GameDataType.SYSTEM)),
    close(t("menuUiHandler:exportData"), () => exportData(menu, GameDataType.SYSTEM)),
  ];
  return [
    ...files,
    ...getConsentRows(),
    actionRow(t("menuUiHandler:testDialogue"), () => testDialogue(menu)),
    close(t("menuUiHandler:clearHistory"), () => menu.showText(clearRunHistory())),
    ...(phoneApp ? onPhone : []),
    close(t("menuUiHandler:clearAll"), () =>
      menu.ask(t("menuUiHandler:clearAllQuestion"), () => void clearEverything(menu), SECOND_THOUGHTS_MS),
    ),
    ...(bypassLogin ? [] : loginServices.map((service) => ({ ...actionRow(...getLinkRow(service)), isFinal: true }))),
    close(t("menuUiHandler:cancel")),
  ];
}

async function exportData(menu: MenuUiHandler, type: GameDataType, slot = 0): Promise<void> {
  if (!(await globalScene.gameData.tryExportData(type, slot)) && menu.active) {
    menu.showText(t("menuUiHandler:nothingToExport"));
  }
}

function chooseSlot(
  menu: MenuUiHandler,
  question: string,
  slots: number[],
  act: (slot: number) => unknown,
  startCursor = 0,
): void {
  const { ui } = globalScene;
  // The player may have left while the slots were read.
  if (ui.getMode() !== UiMode.MENU) {
    return;
  }
  const close = (label: string, choose?: () => unknown): OptionSelectItem =>
    actionRow(label, () => {
      choose?.();
      void ui.revertMode().then(() => menu.showText("", { delay: 0 }));
    });
  const rows = slots.map((slot) => close(t("menuUiHandler:slot", { slotNumber: slot + 1 }), () => act(slot)));
  menu.showText(t(`menuUiHandler:${question}`), {
    callback: () => menu.openList({ options: [...rows, close(t("menuUiHandler:cancel"))], startCursor }),
  });
}

/** The page may carry the button of a service that keeps what the player has agreed to. */
function getConsentRows(): OptionSelectItem[] {
  const button = document.querySelector<HTMLElement>("[data-consent-preferences]");
  const open = (): void => {
    button?.click();
    button?.focus();
  };
  return button ? [actionRow(t("menuUiHandler:consentPreferences"), open)] : [];
}

const inMegabytes = (characters: number): string => `${writeDecimals(characters / 1024 / 1024, 2)}MB`;

function clearRunHistory(): string {
  const freed = globalScene.gameData.clearLocalRunHistory();
  const { total, runHistory } = globalScene.gameData.getLocalStorageUsage();
  const result = t(`menuUiHandler:${freed > 0 ? "historyCleared" : "noHistory"}`, { amount: inMegabytes(freed) });
  const ofHistory = runHistory > 0 ? t("menuUiHandler:storageOfHistory", { amount: inMegabytes(runHistory) }) : "";
  return result + t("menuUiHandler:storageUsed", { amount: inMegabytes(total), ofHistory });
}

async function clearHotfix(): Promise<string> {
  try {
    const manifest = await phoneApp?.getHotfixStatus();
    if (!(await phoneApp?.clearHotfixPackage())) {
      return t("menuUiHandler:noHotfix");
    }
    const version = manifest ? t("menuUiHandler:hotfixVersion", { version: manifest.hotfixVersion }) : "";
    return t("menuUiHandler:hotfixCleared", { version });
  } catch (error) {
    return t("menuUiHandler:hotfixNotCleared", { reason: error instanceof Error ? error.message : error });
  }
}

async function clearEverything(menu: MenuUiHandler): Promise<void> {
  const { gameData, player, ui } = globalScene;
  menu.showText("", { delay: 0 });
  // Nothing may be played from here to the reload: a slow server would have it deleted as well.
  await ui.setMode(UiMode.LOADING, {});
  // First of all, or the account would bring back what is gone from the device.
  const deletions = await Promise.all(SESSION_SLOTS.map((slot) => gameData.deleteSession(slot)));
  if (deletions.every(Boolean)) {
    clearStorage(player);
    // What is in memory would be written back otherwise.
    changePlayer(player);
    if (!bypassLogin) {
      await player.progress.saveSystem();
    }
    menu.showText(t("menuUiHandler:allCleared"), {
      callback: () => window.location.reload(),
      callbackDelay: fixedInt(READING_MS),
    });
  } else {
    await ui.revertMode();
    menu.showText(t(gameData.isOutOfDate ? "menuUiHandler:importOutOfDate" : "saveSlotSelectUiHandler:unreachable"));
  }
}

function getLinkRow(service: LoginService): [label: string, act: () => unknown] {
  const name = service === "discord" ? "Discord" : "Google";
  const { player } = globalScene;
  if (!player.user?.[`${service}Id`]) {
    return [t(`menuUiHandler:link${name}`), () => linkWith(service, player)];
  }
  return [
    t(`menuUiHandler:unlink${name}`),
    async () => {
      await player.api[`unlink${name}`]();
      globalScene.reset({ rebuildDisplay: true, newGameData: true });
    },
  ];
}
