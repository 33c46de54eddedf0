import { GameModes } from "../../core/enums/run";
import { GameDataType } from "../../core/enums/save";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { fixedInt } from "../../core/fixed-int";
import { Overrides } from "../../core/overrides";
import { bypassLogin } from "../../core/platform/standalone";
import { beforeTimeout } from "../../core/platform/timeout";
import { t } from "../../core/text/i18n";
import { phoneApp } from "../../shell/load";
import type { MenuUiHandler } from "../../ui/menu/menu-ui-handler";
import { clientSessionId, updateUserInfo } from "../account";
import { isUnanswered } from "../api/savedata-api";
import type { GameData } from "../game-data";
import { isOpenInAnotherTab, saysOutOfDate, stampSaves } from "../out-of-date";
import type { Player } from "../player";
import { fromFileText, kindOfFile, SAVE_FILE_ENDING, toFileText } from "../save-file";
import { noteHeld, noteSent, savesAnswered } from "../server-copies";
import { readStored, tryToStore, userKey, writeStored } from "../storage";

const DIALOG_MS = 60_000;
const READING_MS = 3000;
/** A press that was meant for the file dialog must not answer the question. */
const SECOND_THOUGHTS_MS = 1000;
/** Far more than a browser would store. */
const LARGEST_FILE = 16 * 1024 * 1024;

const isOnServer = (type: GameDataType): boolean =>
  !bypassLogin && (type === GameDataType.SYSTEM || type === GameDataType.SESSION);

/** Offers a save for download. Answers whether there was one. */
export async function tryExportData(gameData: GameData, type: GameDataType, slot: number): Promise<boolean> {
  const key = userKey(gameData.player, type, slot);
  const own = guarded(`${key} can't be read:`, () => readStored(key), null);
  // The server hears of a run only every few waves, and another device may have played since: the later one counts.
  const kept = isOnServer(type) ? await fetchSave(gameData.player, type, slot) : null;
  const text = timeOf(kept) > timeOf(own) ? kept : own;
  if (!text) {
    return false;
  }
  const file = [toFileText(gameData, type, text), key + SAVE_FILE_ENDING, "text/json"] as const;
  if (phoneApp) {
    // It tells the player itself how that has gone.
    void phoneApp.MobileFileHelper.downloadFile(...file);
  } else {
    download(...file);
  }
  return true;
}

function download(text: string, fileName: string, mimeType: string): void {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(new Blob([text], { type: mimeType }));
  link.download = fileName;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), DIALOG_MS);
}

async function fetchSave(player: Player, type: GameDataType, slot: number): Promise<string | null> {
  const request =
    type === GameDataType.SYSTEM ? fetchSystem(player) : player.api.savedata.session.get({ slot, clientSessionId });
  const answer = await beforeTimeout(request);
  if (answer?.startsWith("{")) {
    return answer;
  }
  console.error("The server has sent no save:", answer);
  return null;
}

/** A page that has been overtaken may write again once it has asked for it, and would do so over the later progress. */
async function fetchSystem({ api }: Player): Promise<string | null> {
  const { system } = api.savedata;
  const ofAnotherPage = await system.verify({ clientSessionId });
  return ofAnotherPage ? JSON.stringify(ofAnotherPage) : system.get({ clientSessionId });
}

function timeOf(text: string | null): number {
  return text ? guarded("A save is damaged:", () => Number(JSON.parse(text).timestamp) || 0, -1) : -1;
}

/** Lets the player pick a file. */
export function importData(gameData: GameData, type: GameDataType, slot: number): void {
  if (gameData.importingData) {
    console.warn("[存档] 已在导入中，忽略重复的导入请求（多半是按键重复触发的）");
    return;
  }
  gameData.importingData = true;
  // The release of the key that has opened the dialog never reaches the page.
  globalScene.inputController.loseFocus();
  const release = (): void => {
    gameData.importingData = false;
    clearTimeout(timer);
    window.removeEventListener("focus", release);
  };
  const timer = setTimeout(release, DIALOG_MS);
  window.addEventListener("focus", release);

  document.getElementById("saveFile")?.remove();
  const input = document.createElement("input");
  Object.assign(input, { id: "saveFile", type: "file", accept: SAVE_FILE_ENDING, hidden: true });
  input.addEventListener("cancel", release);
  input.addEventListener("change", () => {
    release();
    const file = input.files?.[0];
    if (file) {
      void readFile(file).then((text) => processImportedFile(gameData, type, slot, text));
    }
  });
  document.body.append(input);
  input.click();
}

async function readFile(file: File): Promise<string> {
  return file.size > LARGEST_FILE ? "" : file.text().catch(() => "");
}

/** A file that was opened with the phone's app: its content tells the kind, and its name a run's slot. */
export async function importDataFromIncoming(gameData: GameData, fileText: string, fileName: string): Promise<void> {
  const type = kindOfFile(fileText);
  const slot = type === GameDataType.SESSION ? Number(/^sessionData([1-4])_/.exec(fileName)?.[1] ?? 0) : 0;
  await globalScene.ui.setOverlayMode(UiMode.MENU, { withoutTutorial: true });
  processImportedFile(gameData, type, slot, fileText);
}

/** Checks a file and asks, in the menu, before it replaces anything. One that comes after the menu was left is dropped. */
export function processImportedFile(gameData: GameData, type: GameDataType, slot: number, fileText: string): void {
  const { ui } = globalScene;
  if (ui.getMode() !== UiMode.MENU) {
    return;
  }
  const menu = ui.getHandler<MenuUiHandler>();
  const dataName = t(`menuUiHandler:dataName.${GameDataType[type]}`);
  const tell = (key: string): void =>
    menu.showText(t(`menuUiHandler:${key}`, { dataName }), {
      callback: () => menu.showText("", { delay: 0 }),
      callbackDelay: fixedInt(READING_MS),
    });
  const text = guarded<string | null>(
    "The file can't be imported:",
    () => fromFileText(gameData, type, fileText),
    null,
  );
  if (text === null) {
    return tell("importCorrupted");
  }
  const isPtRun = type === GameDataType.SESSION && gameData.parseSessionData(text).gameMode === GameModes.PT_SOUDACHE;
  if (isPtRun && !Overrides.PT_MODE_ALLOW_IMPORT_OVERRIDE) {
    return tell("importPtRefused");
  }
  const proceed = async (): Promise<void> => {
    menu.showText("", { delay: 0 });
    // Nothing may be played, and so saved, from here to the reload.
    await ui.setMode(UiMode.LOADING, {});
    const failure = await replaceSave(gameData, type, slot, text);
    if (failure) {
      await ui.revertMode();
      tell(failure);
    } else {
      window.location.reload();
    }
  };
  menu.ask(t("menuUiHandler:importQuestion", { dataName }), () => void proceed(), SECOND_THOUGHTS_MS);
}

/** Answers the key of the text that says what went wrong; then the save on the device is as it was. */
async function replaceSave(gameData: GameData, type: GameDataType, slot: number, text: string): Promise<string | null> {
  if (gameData.isOutOfDate || isOpenInAnotherTab(gameData.player)) {
    return "importOutOfDate";
  }
  stampSaves(gameData.player);
  const key = userKey(gameData.player, type, slot);
  const before = localStorage.getItem(key);
  try {
    writeStored(key, text);
  } catch (error) {
    console.error("[存档] The imported save can't be stored:", error);
    return "importStorageFull";
  }
  const failure = isOnServer(type) ? await sendSave(gameData, type, slot, text) : null;
  if (before) {
    tryToStore(failure ? key : `${key}_bak`, before);
  } else if (failure) {
    localStorage.removeItem(key);
  }
  return failure;
}

async function sendSave(gameData: GameData, type: GameDataType, slot: number, text: string): Promise<string | null> {
  const { player } = gameData;
  // A save that is still on its way would arrive after this one, and undo it.
  if (!(await beforeTimeout(savesAnswered(player).then(() => updateUserInfo(player))))?.[0]) {
    return "importNoServer";
  }
  const { system, session } = player.api.savedata;
  if (await system.verify({ clientSessionId, plays: true })) {
    return "importOutOfDate";
  }
  const query = { trainerId: gameData.trainerId, secretId: gameData.secretId, clientSessionId };
  const request = type === GameDataType.SYSTEM ? system.update(query, text) : session.update({ slot, ...query }, text);
  const answer = await beforeTimeout(request);
  if (answer === "") {
    noteHeld(player, userKey(player, type, slot), timeOf(text));
    return null;
  }
  console.error("The server has not taken the imported save:", answer);
  if (answer === undefined || isUnanswered(answer)) {
    // It may yet arrive, and must not pass for another device's progress then.
    noteSent(player, userKey(player, type, slot), timeOf(text));
    return "importNoServer";
  }
  return saysOutOfDate(answer) ? "importOutOfDate" : "importRefused";
}
