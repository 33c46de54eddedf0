import { globalScene } from "../../core/global-scene";
import type { GameData } from "../../save/game-data";
import { isNativePlatform } from "../bridge";
import { MobileFileHelper } from "./file-helper";

const CHECK_MS = 2000;
const DIALOG_MS = 60_000;
/** The press that has closed the dialog must not open it again. */
const AFTERMATH_MS = 500;

let isImporting = false;

/** Has saves imported through the phone's own dialogs. The scene and its save data come later, and may be replaced. */
export function patchMobileSaveIo(): void {
  if (isNativePlatform()) {
    const check = (): void => globalScene?.gameData && patchImportData(globalScene.gameData);
    check();
    setInterval(check, CHECK_MS);
  }
}

export function patchImportData(gameData: GameData & { __mobileImportPatched?: boolean }): void {
  if (gameData.__mobileImportPatched) {
    return;
  }
  gameData.__mobileImportPatched = true;
  gameData.importData = (dataType, slotId = 0) => {
    if (isImporting) {
      console.warn("[Mobile Import] 已在导入中，忽略重复请求");
      return;
    }
    isImporting = true;
    const release = (): void => void (isImporting = false);
    window.addEventListener("focus", release, { once: true });
    const timer = setTimeout(release, DIALOG_MS);
    void MobileFileHelper.readFile((text) => gameData.importDataFromString(dataType, slotId, text))
      .catch((error) => console.warn("[Mobile Import] 读取文件失败:", error))
      .finally(() => {
        clearTimeout(timer);
        setTimeout(release, AFTERMATH_MS);
      });
  };
}
