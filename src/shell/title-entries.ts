import { UPDATE_PAGE } from "../core/build-options";
import { globalScene } from "../core/global-scene";
import type { OptionSelectItem } from "../ui/options/option-select-item";
import { applyHotfixPackage, openInSystemBrowser, pickPackageFile } from "./hotfix";

const RESTART_MS = 1600;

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
  return [entry("应用更新包", applyPickedPackage), entry("查看更新", openUpdatePage)];
}

async function applyPickedPackage(): Promise<void> {
  const { ui } = globalScene;
  try {
    const file = await pickPackageFile();
    if (!file?.data) {
      throw new Error("未读取到文件内容，请重新选择");
    }
    console.log(`[热更] 应用更新包：${file.name || "未命名"}，内容 ${file.data.length} 字符`);
    const { hotfixVersion, fileCount } = await applyHotfixPackage(file.data);
    ui.showText(`更新包已应用：${hotfixVersion}（覆盖 ${fileCount} 个文件）。\n正在自动重启以应用新版本…`);
    setTimeout(() => window.location.reload(), RESTART_MS);
  } catch (error) {
    console.error("[热更] 应用更新包失败：", error);
    ui.showText(`应用更新包失败：${error instanceof Error ? error.message : String(error)}`);
  }
}

async function openUpdatePage(): Promise<void> {
  if (!(await openInSystemBrowser(UPDATE_PAGE).catch(() => false))) {
    window.open(UPDATE_PAGE, "_blank");
  }
}
