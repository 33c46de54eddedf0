/*
 * Writes a text to a file and reads one back, in the browser or on the phone. Export on the phone
 * tries the app's own dialog, then writes without one; import goes from the app's picker to the
 * page's file input to a typed name. A way gives up by throwing, which starts the next, except
 * that a cancel in the app's own dialogs ends the chain. The text that is read isn't returned but
 * handed to the callback.
 */
import { t } from "../../core/text/i18n";
import { bridge, isNativePlatform, type Place } from "../bridge";
import { element } from "../elements";
import { ignore, isCancel, reasonOf } from "./errors";
import { isSafePath, toSafeFileName } from "./paths";
import { showToast } from "./toast";

/** Gets the whole text of the file. If it throws, that way of reading has failed. */
type OnText = (text: string) => void;

const TAG = "[MobileFileHelper]";
const EXPORT_DIRECTORY = "Download/vantrel";
/**
 * Serves two waits: how long the page's file input may stay unanswered, and how long a download's
 * object URL is kept.
 */
const INPUT_PATIENCE_MS = 30_000;

/** Where a typed name is looked for, in this order. */
const PLACES: [place: Place, directory: string, label: string][] = [
  ["shared", `${EXPORT_DIRECTORY}/`, EXPORT_DIRECTORY],
  ["shared", "Download/", "Download"],
  ["documents", "", "Documents"],
  ["documents", "vantrel/", "Documents/vantrel"],
];

/** Moves save files between the game and the phone. Phones differ in what they allow, so each way has another behind it. */
export const MobileFileHelper = {
  isNativePlatform,
  downloadFile,
  readFile,
  readFileWithNativePicker,
  readFileWithHtmlInput,
  readFileByManualInput,
  showToast,
};

/** False when the player has left the dialog, or no way has worked. */
async function downloadFile(text: string, name: string, mimeType = "text/plain"): Promise<boolean> {
  // Cleaned before either way uses it, so a slash in the name can't add a directory: "a/b:c.vnsv"
  // becomes "a_b_c.vnsv".
  const fileName = toSafeFileName(name);
  try {
    if (isNativePlatform()) {
      // The await keeps a rejection inside this try; without it the caller would get the error
      // instead of the message and false.
      return await exportToPhone(text, fileName);
    }
    const link = element("a", { href: URL.createObjectURL(new Blob([text], { type: mimeType })), download: fileName });
    link.click();
    // The browser may still be fetching the blob after the click returns, so the URL is given up
    // later.
    setTimeout(() => URL.revokeObjectURL(link.href), INPUT_PATIENCE_MS);
    showToast(t("shell/files:downloaded", { fileName }));
    return true;
  } catch (error) {
    console.error("文件下载失败:", error);
    showToast(t("shell/files:exportFailed", { error: String(error) }));
    return false;
  }
}

async function exportToPhone(content: string, fileName: string): Promise<boolean> {
  try {
    const result = await bridge().OutlawFilePicker.exportFile({ filename: fileName, content });
    // An answer without `saved` is no cancel: it falls through to the write without a dialog, as
    // other errors do.
    if (result?.saved) {
      showToast(t("shell/files:exported", { fileName, place: result.path || EXPORT_DIRECTORY }));
      return true;
    }
  } catch (error) {
    if (isCancel(error)) {
      console.log(`${TAG} 用户取消导出`);
      return false;
    }
    console.warn(`${TAG} 原生导出不可用，回退旧导出路径:`, error);
  }
  // Outside the try on purpose of order: if this fails as well, the error goes up to downloadFile,
  // which tells the player.
  const place = await writeWithoutDialog(content, fileName);
  console.log(`文件已保存到 ${place}`);
  showToast(t("shell/files:written", { place }));
  return true;
}

/** Answers where the player finds the file. */
async function writeWithoutDialog(text: string, fileName: string): Promise<string> {
  const { files } = bridge();
  const path = `${EXPORT_DIRECTORY}/${fileName}`;
  // A failure here decides nothing, for the directory may already exist; the write that follows
  // shows whether the place is usable.
  await files.makeDirectory("shared", EXPORT_DIRECTORY).catch(ignore);
  try {
    const uri = await files.writeText("shared", path, text);
    return uri ? uri.replace("file://", "") : t("shell/files:inSharedStorage", { path });
  } catch {
    // The bare name, with no directory before it, is what the "documents" entry with an empty
    // directory finds again. A failure here is the caller's.
    await files.writeText("documents", fileName, text);
    return t("shell/files:inDocuments", { fileName });
  }
}

async function readFile(onText: OnText): Promise<void> {
  if (!isNativePlatform()) {
    // In the browser this is the only way, and its errors go to the caller without a toast.
    return readFileWithHtmlInput(onText);
  }
  try {
    if ((await bridge().OutlawFilePicker.hasFileManager()).available) {
      console.log(`${TAG} 使用原生文件选择器`);
      return await readFileWithNativePicker(onText);
    }
    console.log(`${TAG} 原生文件选择器不可用，尝试HTML5方案`);
  } catch (error) {
    // The player has decided to stop, so no second dialog may open.
    if (isCancel(error)) {
      throw error;
    }
    console.warn(`${TAG} 原生文件选择器失败:`, error);
  }
  try {
    console.log(`${TAG} 使用HTML5文件选择器`);
    return await readFileWithHtmlInput(onText);
  } catch (error) {
    // A web view that has no dialog may report a cancel, too.
    console.warn(`${TAG} HTML文件选择器失败，降级为手动输入模式:`, error);
  }
  try {
    console.log(`${TAG} 使用手动输入文件名模式`);
    await readFileByManualInput(onText);
  } catch (error) {
    console.error(`${TAG} 所有文件选择方式都失败:`, error);
    showToast(t("shell/files:importFailed", { message: reasonOf(error) }));
    throw error;
  }
}

async function readFileWithNativePicker(onText: OnText): Promise<void> {
  try {
    // No answer and an empty file are treated alike. The message thrown for them doesn't match
    // isCancel, so readFile goes on to the page's input.
    const content = (await bridge().OutlawFilePicker.pickFile())?.content;
    if (!content) {
      throw new Error("未选择文件或文件内容为空");
    }
    console.log(`${TAG} 原生文件选择器读取成功`);
    onText(content);
  } catch (error) {
    console.error(`${TAG} 原生文件选择器失败:`, error);
    // The new message still holds the text that isCancel looks for; readFile depends on that.
    throw isCancel(error) ? new Error("用户取消选择") : error;
  }
}

async function readFileWithHtmlInput(onText: OnText): Promise<void> {
  const input = addFileInput();
  try {
    const file = await chooseFile(input);
    const text = await file.text().catch(() => Promise.reject(new Error("文件读取失败")));
    if (!text) {
      throw new Error("文件内容为空");
    }
    onText(text);
  } finally {
    // Runs after success, timeout and cancel alike, so no input stays behind in the page.
    input.remove();
  }
}

function addFileInput(): HTMLInputElement {
  try {
    // An earlier call may still be waiting on its input; only one element may bear this id.
    document.getElementById("saveFile")?.remove();
    const input = element("input", { id: "saveFile", type: "file", accept: ".vnsv", hidden: true });
    document.body.append(input);
    return input;
  } catch (error) {
    console.error(`${TAG} HTML文件选择器创建失败:`, error);
    throw error;
  }
}

/** A file that is chosen after the time has run out is dropped: the next way has begun by then. */
function chooseFile(input: HTMLInputElement): Promise<File> {
  // Set while the promise is being built, which happens at once, so it has its value before the
  // cleanup below can run.
  let timer: ReturnType<typeof setTimeout>;
  return new Promise<File>((resolve, reject) => {
    const fail = (message: string): void => reject(new Error(message));
    timer = setTimeout(() => {
      console.warn(`${TAG} 文件选择器超时`);
      fail("文件选择器超时，请尝试手动输入文件名");
    }, INPUT_PATIENCE_MS);
    // Whichever of choice, cancel and timeout comes first settles the promise; the later ones have
    // no effect.
    input.addEventListener("change", () => (input.files?.[0] ? resolve(input.files[0]) : fail("未选择文件")));
    input.addEventListener("cancel", () => fail("用户取消选择"));
    try {
      input.click();
    } catch (error) {
      console.error(`${TAG} 无法打开文件选择器:`, error);
      fail("无法打开文件选择器，该设备可能不支持");
    }
  }).finally(() => clearTimeout(timer));
}

async function readFileByManualInput(onText: OnText): Promise<void> {
  try {
    const name = prompt(t("shell/files:askName"));
    // A dismissed prompt gives null and an empty entry "", and both end here.
    if (!name) {
      throw new Error(t("shell/files:noName"));
    }
    // An unsafe name such as "../x" gets no places and ends as not found. For "a.vnsv" the first
    // two tries are "Download/vantrel/a.vnsv" and "Download/a.vnsv".
    for (const [place, directory, label] of isSafePath(name) ? PLACES : []) {
      try {
        console.log(`${TAG} 尝试从 ${label} 读取...`);
        // The callback runs inside the try, so a text that it refuses by throwing sends the search
        // on to the next place.
        onText(await bridge().files.readText(place, directory + name));
        console.log(`${TAG} 导入成功：来自 ${label}`);
        return showToast(t("shell/files:imported", { label }));
      } catch {
        console.log(`${TAG} 从 ${label} 读取失败`);
      }
    }
    throw new Error(t("shell/files:notFound", { name }));
  } catch (error) {
    console.error(`${TAG} 手动输入文件名读取失败:`, error);
    throw error;
  }
}
