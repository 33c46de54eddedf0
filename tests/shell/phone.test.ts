/*
 * Drives the phone's side of the shell, from update packages and save files to links, preferences,
 * screen turns and the keyboard, with no browser or device. Each test starts with a new phone in
 * memory, an empty list of elements and installed timers, and every element that the code creates
 * lands in that list. Delayed steps run when a test advances the timers; after that it reads the
 * phone's files and calls, the elements or the texts told. The expected messages are Chinese
 * because the zh-CN texts are loaded first.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { loadLateTexts } from "../../src/core/text/i18n";
import { ScreenOrientationHandler } from "../../src/shell/orientation";
import { DeepLinkHandler } from "../../src/shell/phone/deep-links";
import { MobileFileHelper } from "../../src/shell/phone/file-helper";
import { applyHotfixPackage, dropUnfitPackage, getHotfixStatus } from "../../src/shell/phone/hotfix";
import { handleIncomingPkgFile } from "../../src/shell/phone/incoming";
import { MobileInitializer } from "../../src/shell/phone/initializer";
import { PermissionDialog } from "../../src/shell/phone/permission-dialog";
import { storageAdapter } from "../../src/shell/phone/storage-adapter";
import { initSoftKeyboardAdapt } from "../../src/shell/soft-keyboard";
import { loadTexts } from "../core/texts";
import { timers } from "../headless/timers";
import { installPhone, type MemoryPhone } from "./memory-phone";
import { claimingSize, FILES, makePackage, newKeys, PACKAGE_KEY } from "./packages";

/** Enough of an element to be found, read and pressed. */
class Element extends EventTarget {
  id = "";
  text = "";
  style: Record<string, string> = {};
  files?: Blob[];
  append(...children: unknown[]): void {
    // Only strings are kept. Child elements needn't be, since createElement has already listed
    // them for find.
    this.text += children.filter((child) => typeof child === "string").join("");
  }
  click(): void {
    this.dispatchEvent(new Event("click"));
  }
  remove(): void {
    elements = elements.filter((other) => other !== this);
  }
}

let elements: Element[];
let phone: MemoryPhone;
const find = (id: string): Element | undefined => elements.find((element) => element.id === id);
const toast = (): string | undefined => find("mobile-file-helper-toast")?.text;
/**
 * Lets promise callbacks that are already waiting run, without moving the timers.
 */
const settle = (): Promise<void> => new Promise((resolve) => setImmediate(resolve));
/**
 * Gives a function, so that the rejection arises only when it is called and can be handled there.
 */
const fails = (message: string) => (): Promise<never> => Promise.reject(new Error(message));

function makeEventful(target: object): void {
  const events = new EventTarget();
  for (const name of ["addEventListener", "dispatchEvent"] as const) {
    // Event methods work only on a real EventTarget, hence the bind. A new one for each test also
    // leaves the listeners of earlier tests behind.
    Reflect.set(target, name, events[name].bind(events));
  }
}

beforeAll(async () => {
  await loadTexts("zh-CN");
  await loadLateTexts("shell");
});

beforeEach(() => {
  timers.install();
  phone = installPhone(PACKAGE_KEY);
  elements = [];
  // push returns the new length, so one less is the index of the element just added.
  const createElement = (): Element => elements[elements.push(new Element()) - 1]!;
  Object.assign(document, { head: new Element(), getElementById: find, createElement });
  [window, document].forEach(makeEventful);
});

afterEach(() => void vi.restoreAllMocks());

describe("an update package", () => {
  test("is installed byte for byte, without the paths that would leave its directory", async () => {
    // Only index.html, assets/a.js and manifest.json may remain. "../x" is really in the archive,
    // so it would be written if its path were let through; most others are in no archive, and
    // keeping one would fail as a missing file.
    const files = ["index.html", "a//b", "../x", "a/./b", "assets/a.js", 5, "/etc", "b\\c", "c/", "manifest.json"];
    const result = await applyHotfixPackage(makePackage({ files, note: "备注" }, { "../x": Buffer.from("x") }));
    expect(result).toEqual({ hotfixVersion: "20261101", fileCount: 3 });
    expect(phone.stored.size).toBe(3);
    // Latin-1 gives one character for each byte, as the phone stores them.
    expect(phone.stored.get("data:hotfix/assets/a.js")).toBe(FILES["assets/a.js"]!.toString("latin1"));
    expect(await getHotfixStatus()).toMatchObject({ note: "备注" });
    expect(phone.calls).toEqual(["switchBaseToHotfix"]);
  });

  // The rows are built while tests are collected, before any hook has made a phone. Some also
  // settle the order of the checks: a foreign key with a wrong baseVersion must be told as a bad
  // signature, and "1.0 " without index.html as a wrong version. The index in the title tells rows
  // with the same message apart.
  test.each([
    ["无法解析", btoa("no archive")],
    ["解压后过大", claimingSize(9 * 2 ** 20)],
    ["缺少 manifest.json", makePackage({}, { "manifest.json": undefined })],
    ["签名无效", makePackage({}, { "manifest.sig": undefined })],
    ["签名无效", makePackage({ baseVersion: "Call this number" }, {}, newKeys().privateKey)],
    ["签名无效", makePackage({}, { "assets/a.js": Buffer.from("steal()") })],
    ["签名无效", makePackage({ hashes: undefined })],
    ["版本不匹配", makePackage({ baseVersion: "1.0 ", files: ["assets/a.js"] })],
    ["缺少版本号", makePackage({ hotfixVersion: 20261201 })],
    ["太旧", makePackage({ hotfixVersion: "2026101" })],
    ["已有更新的热更版本 20261101", makePackage({ hotfixVersion: "20261015" })],
    ["内容为空", makePackage({ files: ["../index.html"] })],
    ["缺少 index.html", makePackage({ files: ["assets/a.js"] })],
  ])("that is refused leaves the one before: %s (%#)", async (message, text) => {
    await applyHotfixPackage(makePackage());
    // A copy, because phone.stored is one map that changes in place and would always equal itself.
    const before = new Map(phone.stored);
    await expect(applyHotfixPackage(text)).rejects.toThrow(message);
    expect(phone.stored).toEqual(before);
  });

  test("is never taken by an app without a key", async () => {
    // Takes the place of the phone from beforeEach, this time with no key to check against.
    installPhone();
    await expect(applyHotfixPackage(makePackage())).rejects.toThrow("签名无效");
  });

  test("that fails half way leaves none, and the installed files are served again", async () => {
    await expect(applyHotfixPackage(makePackage({}, { "assets/a.js": undefined }))).rejects.toThrow(
      "应用更新包失败（已回退到未更新状态）：更新包内缺少文件：assets/a.js",
    );
    // The return to the installed files may wait on a timer, so time must pass before the calls
    // are read.
    timers.advance(2500);
    expect([phone.stored.size, phone.calls]).toEqual([0, ["switchBaseToApk"]]);
  });

  test("doesn't count as installed before its last file is written, though it lists its manifest first", async () => {
    const write = vi.spyOn(phone.files, "writeBytes");
    await applyHotfixPackage(makePackage({ files: ["manifest.json", "index.html"] }));
    // The manifest comes last whatever the list says, so an installation that breaks off before
    // the end leaves none behind.
    expect(write.mock.calls.map(([, path]) => path)).toEqual(["hotfix/index.html", "hotfix/manifest.json"]);
  });

  test("is dropped at the start when the app has another version by then", async () => {
    await applyHotfixPackage(makePackage());
    expect(await dropUnfitPackage()).toBe(false);
    const app = await phone.app.describe();
    phone.app.describe = async () => ({ ...app, version: "2.0" });
    // Or the page would reload for ever.
    vi.spyOn(phone.files, "removeDirectory").mockImplementationOnce(fails("busy"));
    // The entries are evaluated in order: the first call meets the failing removal and answers
    // false, the second removes the files and answers true, and the size is read after both.
    expect([await dropUnfitPackage(), await dropUnfitPackage(), phone.stored.size]).toEqual([false, true, 0]);
  });

  test("that is opened with the app is tried once, good or bad", async () => {
    const [reload, alert] = [vi.fn<() => void>(), vi.fn<() => void>()];
    Object.assign(window, { alert, location: { reload } });
    // An empty file counts as unreadable, and it must still be removed, or each start would try it
    // again.
    phone.stored.set("data:incoming-pkg.pkg", "");
    expect([await handleIncomingPkgFile(), phone.stored.size]).toEqual([false, 0]);
    expect(alert).toHaveBeenCalledWith(expect.stringContaining("打开更新包失败：未读取到"));
    expect(find("incoming-pkg-overlay")).toBeUndefined();

    phone.stored.set("data:incoming-pkg.pkg", atob(makePackage()));
    // Two calls at once must share one installation: both answer true, yet one switch and one
    // reload are expected.
    expect(await Promise.all([handleIncomingPkgFile(), handleIncomingPkgFile()])).toEqual([true, true]);
    timers.advance(900);
    expect([phone.calls, reload.mock.calls.length]).toEqual([["switchBaseToHotfix"], 1]);
    expect(await handleIncomingPkgFile()).toBe(false);
  });
});

describe("a save file", () => {
  // With no failure the file goes to the shared Download directory, with one to the documents, and
  // with two it is given up. The slash in "../a.vnsv" becomes an underscore, so the name can't
  // lead out of its directory.
  test.each([
    [0, true, "导出成功：已保存到\n内部存储/Download/vantrel/.._a.vnsv", ["shared:Download/vantrel/.._a.vnsv"]],
    [1, true, "导出成功：已保存到\n应用文档/Documents/.._a.vnsv", ["documents:.._a.vnsv"]],
    [2, false, "导出失败：Error: full", []],
  ])("is written without a dialog where there is none, after %i failures", async (failures, result, told, files) => {
    const write = vi.spyOn(phone.files, "writeText");
    // Each queued failure uses up one write; later writes reach the phone.
    Array.from({ length: failures }).forEach(() => write.mockImplementationOnce(fails("full")));
    expect(await MobileFileHelper.downloadFile("text", "../a.vnsv")).toBe(result);
    expect([toast(), [...phone.stored.keys()]]).toEqual([told, files]);
  });

  test("whose dialog the player leaves is neither written nor asked for in another way", async () => {
    phone.OutlawFilePicker.exportFile = fails("用户取消了");
    expect(await MobileFileHelper.downloadFile("text", "a.vnsv")).toBe(false);
    // The phone's own pickFile rejects as cancelled. The empty list of elements below shows that
    // neither a file input nor a toast followed.
    await expect(MobileFileHelper.readFile(() => {})).rejects.toThrow("用户取消选择");
    expect([elements, phone.stored.size]).toEqual([[], 0]);
  });

  test("is asked for by name when no dialog answers, and one that is picked too late is dropped", async () => {
    // Empty content counts as no answer, so reading goes on to a file input and, when that has
    // waited in vain, to the prompt.
    phone.OutlawFilePicker.pickFile = async () => ({ content: "" });
    phone.stored.set("documents:vantrel/a.vnsv", "by name");
    window.prompt = () => "a.vnsv";
    const texts: string[] = [];
    const read = MobileFileHelper.readFile((text) => texts.push(text));
    // The input must be on the page before it can be found, and time must pass only after that.
    await settle();
    const input = find("saveFile")!;
    timers.advance(30_000);
    await read;
    // The reading has ended by now, so this file must not reach the callback as a second text.
    input.files = [new Blob(["late"])];
    input.dispatchEvent(new Event("change"));
    await settle();
    expect([texts, toast()]).toEqual([["by name"], "导入成功\n来自：Documents/vantrel"]);
  });

  test("is not looked for outside its places", async () => {
    // The phone in memory takes paths literally, so this entry would be found if the typed name
    // were used as it stands.
    phone.stored.set("documents:../secret", "secret");
    window.prompt = () => "../secret";
    await expect(MobileFileHelper.readFileByManualInput(() => {})).rejects.toThrow("找不到文件");
  });
});

test("the permission dialog answers although neither the storage nor the phone plays along", async () => {
  // The one throw falls in the first round: that answer is not kept, so the dialog would be shown
  // again. The second round can store its answer and asks no more.
  vi.spyOn(localStorage, "setItem").mockImplementationOnce(() => {
    throw new Error("full");
  });
  phone.files.requestAccess = fails("no");
  for (const [button, answer, asksAgain] of [
    ["allow", true, true],
    ["deny", false, false],
  ] as const) {
    elements = [];
    const shown = PermissionDialog.show();
    // Nothing is awaited before the click, so show must have made its buttons by the time it
    // returns.
    find(`permission-${button}`)!.click();
    expect([await shown, PermissionDialog.shouldShow()]).toEqual([answer, asksAgain]);
  }
});

test.each([
  ["vantrel://team/a/b?x=1", ["a", "a/b"]],
  ["vantrel:team/a", ["team", "team/a"]],
  ["vantrel://team", ["default", ""]],
  ["https://vantrel.example/constructor", ["default", "constructor"]],
  ["file:///a", []],
  ["javascript:a", []],
  ["no address", []],
])("%s is routed to %j", (address, expected) => {
  const links = new DeepLinkHandler();
  const heard: string[] = [];
  ["a", "team", "default"].forEach((key) => links.registerHandler(key, (_, path) => heard.push(key, path)));
  links.handleDeepLink(address);
  expect(heard).toEqual(expected);
});

test("the address of the launch is routed a second after the start, and later ones at once", async () => {
  phone.app.launchAddress = async () => "vantrel:first?a=1&a=2";
  const log = vi.spyOn(console, "log");
  const received = () => log.mock.calls.flatMap(([line, link]) => (line === "Deep Link received:" ? link : []));
  await new MobileInitializer().initialize();
  // Raised before the second is over, so it is received ahead of the launch address. Of the
  // repeated parameter a, the last value counts.
  phone.raise("link", "vantrel:second");
  timers.advance(1000);
  expect(received()).toMatchObject([{ path: "second" }, { path: "first", params: { a: "2" } }]);
});

test("the phone's preferences stand apart from the page's storage until that is copied", async () => {
  // An empty string is a value too: it must be copied, and read back as "" where a missing key
  // gives null.
  localStorage.setItem("a", "");
  expect(await storageAdapter.hasItem("a")).toBe(false);
  await storageAdapter.migrateFromLocalStorage();
  expect(await storageAdapter.getMultiple(["a", "b"])).toEqual({ a: "", b: null });
});

test("a burst of resizes fits the picture once, and only a turn is told", () => {
  const handler = new ScreenOrientationHandler();
  const refresh = vi.fn<() => void>();
  const heard: string[] = [];
  handler.onOrientationChange(() => {
    throw new Error("This must not keep the others from hearing");
  });
  handler.onOrientationChange((orientation) => heard.push(orientation));
  handler.initialize({ scale: { refresh } } as never);
  for (const innerWidth of [1500, 1080, 500]) {
    Object.assign(window, { innerWidth });
    // Ten events come 50 ms apart, then 200 ms pass after the last. One refresh for each width
    // means that the wait starts anew with every event and lasts longer than 50 ms, but no longer
    // than 200.
    for (let i = 0; i < 10; i++) {
      window.dispatchEvent(new Event("resize"));
      timers.advance(50);
    }
    timers.advance(150);
  }
  expect([heard, refresh.mock.calls.length]).toEqual([["landscape", "unknown", "portrait"], 3]);
});

test("a field stays above the keyboard however often that is checked", () => {
  const app = Object.assign(document.createElement("div"), { id: "app" });
  const shift = (): number => Number(/\d+/.exec(app.style.transform)?.[0] ?? 0);
  const field = Object.assign(new HTMLElement(), {
    tagName: "INPUT",
    // The field moves with the shift, as on a real page. Its bottom at 640 lies 140 below the
    // visible edge at 500, and 152 leaves 12 to spare. Once shifted it reports 488, so a check
    // that ignored the present shift would move it back.
    getBoundingClientRect: () => ({ top: 600 - shift(), bottom: 640 - shift() }),
  });
  const visualViewport = Object.assign(new EventTarget(), { height: 500, offsetTop: 0 });
  Object.assign(window, { innerHeight: 800, visualViewport, requestAnimationFrame: setTimeout });
  initSoftKeyboardAdapt();
  // Dispatching on the document would make that the target, so the field is set as the event's own
  // property.
  document.dispatchEvent(Object.defineProperty(new Event("focusin"), "target", { value: field }));
  expect([16, 120, 200].map((time) => (timers.advance(time), shift()))).toEqual([152, 152, 152]);
  document.dispatchEvent(new Event("focusout"));
  // No time passes after focusout, so the shift must be taken back at once.
  expect(shift()).toBe(0);
});
