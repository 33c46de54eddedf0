import { UPDATE_PAGE } from "../../core/build-options";
import { t } from "../../core/text/i18n";
import type { OptionSelectItem } from "../../ui/options/option-select-item";
import { bridge } from "../bridge";
import { reasonOf } from "./errors";
import { applyHotfixPackage } from "./hotfix";
import { showToast } from "./toast";

const RESTART_MS = 1600;
/** Some refusals are three sentences long. */
const READING_MS = 8000;

/** Two installs at once would write into one directory. */
let isApplying = false;

/** What the title offers in the phone's app only. */
export function getAppTitleEntries(): OptionSelectItem[] {
  const entry = (label: string, act: () => Promise<void>): OptionSelectItem => ({
    label,
    keepOpen: true,
    handler: () => {
      void act();
      return true;
    },
  });
  return [
    entry(t("shell/packages:applyEntry"), applyPickedPackage),
    ...(UPDATE_PAGE ? [entry(t("shell/packages:updatesEntry"), openUpdatePage)] : []),
  ];
}

/** It answers in toasts: the title has no message box, and its menu stands where the text would. */
async function applyPickedPackage(): Promise<void> {
  if (isApplying) {
    return;
  }
  isApplying = true;
  try {
    const file = await bridge().files.pickBytes();
    if (!file?.data) {
      throw new Error(t("shell/packages:nothingPicked"));
    }
    console.log(`[热更] 应用更新包：${file.name || "未命名"}，内容 ${file.data.length} 字符`);
    showToast(t("shell/packages:applied", await applyHotfixPackage(file.data)));
    setTimeout(() => window.location.reload(), RESTART_MS);
  } catch (error) {
    isApplying = false;
    console.error("[热更] 应用更新包失败：", error);
    showToast(t("shell/packages:notApplied", { message: reasonOf(error) }), READING_MS);
  }
}

async function openUpdatePage(): Promise<void> {
  try {
    await bridge().app.openInSystemBrowser(UPDATE_PAGE);
  } catch {
    window.open(UPDATE_PAGE, "_blank", "noopener");
  }
}
