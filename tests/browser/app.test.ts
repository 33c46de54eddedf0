import { expect, inject } from "vitest";
import { installPhone, type MemoryPhone } from "../shell/memory-phone";
import { makePackage, PACKAGE_KEY } from "../shell/packages";
import { PHONE, type Player, story } from "./story";

story(
  "only within the app its code is fetched, and it asks once before the game starts",
  async (player) => {
    const { page } = player;
    const fetchedForApp = (): Promise<string[]> =>
      page.evaluate(() =>
        performance.getEntriesByType("resource").flatMap(({ name }) => (/\/app-|\.shell\./.test(name) ? name : [])),
      );
    await player.see("MESSAGE");
    expect(await fetchedForApp()).toEqual([]);

    // The app has been started before: else it would now restart.
    await page.addInitScript(`(${installPhone})().stored.set("data:boot-restart-done", "1")`);
    await page.reload();
    await page.locator("#permission-dialog").waitFor();
    expect([await page.locator("canvas").count(), (await fetchedForApp()).length]).toEqual([0, 2]);
    await player.tap("permission-allow");
    await player.see("MESSAGE");
    await player.open();
    expect(await page.locator("#permission-dialog").count()).toBe(0);
  },
  PHONE,
);

/** The built program under new names, as the next release would have them. */
async function buildUpdate(): Promise<Record<string, Buffer>> {
  const renamed = (text: string): string => text.replace(/(-[\w-]{8})\.(js|css)\b/g, "$1-next.$2");
  const files: Record<string, Buffer> = {};
  const paths = new Set(["index.html"]);
  for (const path of paths) {
    const text = await (await fetch(inject("address") + path, { headers: { Accept: "text/html" } })).text();
    files[renamed(path)] = Buffer.from(renamed(text));
    for (const [name] of text.matchAll(/[\w-]+-[\w-]{8}\.(?:js|css)\b/g)) {
      paths.add(`assets/${name}`);
    }
  }
  return files;
}

/** Puts the page into an app whose files outlive it, and which serves an installed update in place of its own files. */
async function moveIntoApp({ page }: Player): Promise<MemoryPhone> {
  const phone = installPhone(PACKAGE_KEY);
  phone.stored.set("data:boot-restart-done", "1");
  await page.exposeFunction("askPhone", (part: "app", action: "describe", given: []) => phone[part][action](...given));
  await page.addInitScript((packageKey) => {
    const { askPhone } = window as unknown as { askPhone(...asked: unknown[]): Promise<unknown> };
    const answering = (part: string): object =>
      new Proxy(
        {},
        {
          get:
            (_, action) =>
            (...given: unknown[]) =>
              askPhone(part, action, given),
        },
      );
    const parts = ["app", "files", "preferences", "OutlawFilePicker"].map((part) => [part, answering(part)]);
    const listen = async (): Promise<void> => {};
    const vantrelShell = { platform: "memory", packageKey, ...Object.fromEntries(parts), app: { listen } };
    Object.setPrototypeOf(vantrelShell.app, answering("app"));
    Object.assign(window, { vantrelShell });
  }, PACKAGE_KEY);
  await page.route(`${inject("address")}**`, (route) => {
    const path = new URL(route.request().url()).pathname.slice(1) || "index.html";
    const isUpdated = phone.calls.findLast((call) => call.startsWith("switchBase")) === "switchBaseToHotfix";
    const file = isUpdated ? phone.stored.get(`data:hotfix/${path}`) : undefined;
    const contentType = { html: "text/html", js: "text/javascript", css: "text/css" }[path.split(".").at(-1)!];
    return file === undefined ? route.continue() : route.fulfill({ contentType, body: Buffer.from(file, "latin1") });
  });
  return phone;
}

story(
  "an update is installed, played and removed, and a mode that had not been opened opens all the same",
  async (player) => {
    const { page } = player;
    const update = await buildUpdate();
    const phone = await moveIntoApp(player);
    const fetched = new Set<string>();
    page.on("requestfinished", (request) => fetched.add(new URL(request.url()).pathname.slice(1)));
    phone.stored.set("data:incoming-pkg.pkg", atob(makePackage({}, {}, undefined, update)));
    await page.reload();
    await player.tap("permission-allow");
    await player.pressUntil("TITLE");
    // All of it, and not only what the title needs.
    await expect
      .poll(() => Object.keys(update).filter((path) => path !== "index.html" && !fetched.has(path)))
      .toEqual([]);

    await player.press("KeyM");
    await player.until("MENU_OPTION_SELECT", () => player.tapLine("Manage Data", "↓"));
    while (!(await player.tapLine("Remove Update"))) {
      await player.tapLine("↓");
    }
    await expect.poll(() => phone.calls.at(-1)).toBe("switchBaseToApk");
    expect([...phone.stored.keys()].filter((path) => path.includes("hotfix"))).toEqual([]);
    await player.pressUntil("TITLE", "KeyX");
    await player.until("ERYOU_LOBBY", () => player.tapLine("Eryou Mode"));
    await player.shot("mode of a removed update");
  },
  PHONE,
);
