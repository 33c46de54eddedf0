import { GameDataType } from "../../core/enums/save";
import { globalScene } from "../../core/global-scene";
import { bypassLogin } from "../../core/standalone";
import { t } from "../../core/text/i18n";
import { loggedInUser, updateUserInfo } from "../../save/account";
import { vantrelApi } from "../../save/api/vantrel-api";
import { linkWith, loginServices, type LoginService } from "../../save/external-logins";
import { GameData } from "../../save/game-data";
import { SESSION_SLOTS } from "../../save/storage-keys";
import { clearHotfixPackage, getHotfixStatus, isNativePlatform } from "../../shell/hotfix";
import type { OptionSelectItem } from "../options/option-select-item";
import type { MenuUiHandler } from "./menu-ui-handler";
import { renameTrainer } from "./rename-trainer";
import { testDialogue } from "./test-dialogue";

/** The rows with which saves are taken out of the game, into it, or away; the last leads back. */
export function getSaveDataOptions(menu: MenuUiHandler): OptionSelectItem[] {
  const { gameData, ui } = globalScene;
  const stay = (label: string, act: () => unknown): OptionSelectItem => ({
    label,
    keepOpen: true,
    handler: () => {
      act();
      return true;
    },
  });
  const close = (label: string, act?: () => unknown): OptionSelectItem =>
    stay(label, () => void ui.revertMode().then(act));

  const onPhone = [
    close("修改名称", () => renameTrainer(menu)),
    close("清除更新包", async () => menu.showText(await clearHotfix())),
  ];
  return [
    close(t("menuUiHandler:importSession"), () =>
      chooseSlot(menu, "importSlotSelect", SESSION_SLOTS, (slot) => gameData.importData(GameDataType.SESSION, slot)),
    ),
    close(t("menuUiHandler:exportSession"), async () => {
      const sessions = await Promise.all(SESSION_SLOTS.map((slot) => gameData.getSession(slot).catch(() => null)));
      const filled = SESSION_SLOTS.filter((slot) => sessions[slot]);
      chooseSlot(menu, "exportSlotSelect", filled, (slot) => gameData.tryExportData(GameDataType.SESSION, slot));
    }),
    stay(t("menuUiHandler:importRunHistory"), () => gameData.importData(GameDataType.RUN_HISTORY)),
    stay(t("menuUiHandler:exportRunHistory"), () => gameData.tryExportData(GameDataType.RUN_HISTORY)),
    close(t("menuUiHandler:importData"), () => gameData.importData(GameDataType.SYSTEM)),
    stay(t("menuUiHandler:exportData"), () => gameData.tryExportData(GameDataType.SYSTEM)),
    stay(t("menuUiHandler:consentPreferences"), openConsentPreferences),
    stay("Test Dialogue", () => testDialogue(menu)),
    close("清理历史战绩（释放存档空间）", () => menu.showText(clearRunHistory())),
    ...(isNativePlatform() ? onPhone : []),
    close("清空所有存档", () => menu.ask("确定要清空所有存档吗？此操作不可恢复！", () => void clearEverything(menu))),
    ...(bypassLogin ? [] : loginServices.map((service) => stay(...getLinkRow(service)))),
    close(t("menuUiHandler:cancel")),
  ];
}

function chooseSlot(menu: MenuUiHandler, question: string, slots: number[], act: (slot: number) => unknown): void {
  const close = (label: string, choose?: () => unknown): OptionSelectItem => ({
    label,
    keepOpen: true,
    handler: () => {
      choose?.();
      void globalScene.ui.revertMode().then(() => menu.showText("", 0));
      return true;
    },
  });
  const rows = slots.map((slot) => close(t("menuUiHandler:slot", { slotNumber: slot + 1 }), () => act(slot)));
  menu.showText(t(`menuUiHandler:${question}`), null, () =>
    menu.openList({ options: [...rows, close(t("menuUiHandler:cancel"))] }),
  );
}

/** The page may carry the button of a service that keeps what the player has agreed to. */
function openConsentPreferences(): void {
  const button = document.querySelector<HTMLElement>("[data-consent-preferences]");
  button?.click();
  button?.focus();
}

const inMegabytes = (characters: number): string => `${(characters / 1024 / 1024).toFixed(2)}MB`;

function clearRunHistory(): string {
  const freed = globalScene.gameData.clearLocalRunHistory();
  const { total, runHistory } = globalScene.gameData.getLocalStorageUsage();
  const result = freed > 0 ? `已清空历史战绩，释放约 ${inMegabytes(freed)}。` : "没有可清理的历史战绩。";
  const ofHistory = runHistory > 0 ? `（其中历史战绩 ${inMegabytes(runHistory)}）` : "";
  return `${result}本地存储占用约 ${inMegabytes(total)}${ofHistory}。`;
}

async function clearHotfix(): Promise<string> {
  try {
    const manifest = await getHotfixStatus();
    if (!(await clearHotfixPackage())) {
      return "当前没有已应用的更新包。";
    }
    return `已清除更新包${manifest ? `（${manifest.hotfixVersion}）` : ""}，游戏将回退到安装包自带版本。`;
  } catch (error) {
    return `清除更新包失败：${error instanceof Error ? error.message : error}`;
  }
}

async function clearEverything(menu: MenuUiHandler): Promise<void> {
  await globalScene.ui.revertMode();
  localStorage.clear();
  // What is in memory would be written back otherwise.
  globalScene.gameData = new GameData();
  await globalScene.gameData.saveSystem();
  menu.showText("所有存档已清空，请刷新页面！");
}

function getLinkRow(service: LoginService): [label: string, act: () => unknown] {
  const name = service === "discord" ? "Discord" : "Google";
  if (!loggedInUser?.[`${service}Id`]) {
    return [t(`menuUiHandler:link${name}`), () => linkWith(service)];
  }
  return [
    t(`menuUiHandler:unlink${name}`),
    async () => {
      await vantrelApi[`unlink${name}`]();
      await updateUserInfo();
      globalScene.reset(true, true);
    },
  ];
}
