import { afterEach, expect, test, vi } from "vitest";
import { Button } from "../../src/core/enums/button";
import { AdminMode, ScanFilterRow } from "../../src/core/enums/menus";
import { UiMode } from "../../src/core/enums/ui-mode";
import { VantrelAccountApi } from "../../src/save/api/account-api";
import { VantrelAdminApi } from "../../src/save/api/admin-api";
import { vantrelApi } from "../../src/save/api/vantrel-api";
import type { AutoCompleteUiHandler } from "../../src/ui/options/auto-complete-ui-handler";
import type { TextInput } from "../../src/ui/text-input";
import { useStandingUi } from "./standing-ui";

const screen = useStandingUi();
afterEach(() => vi.restoreAllMocks());

function fill(...texts: string[]): void {
  const { inputs } = screen.ui.getHandler() as unknown as { inputs: TextInput[] };
  texts.forEach((text, i) => inputs[i]!.setText(text));
}

function shownError(): string {
  return (screen.ui.getHandler() as unknown as { errorMessage: { text: string } }).errorMessage.text;
}

test.each([
  [["", "secret"], "Please enter a username", 0],
  [["Mira", "secret"], "Wrong password", 1],
])("a login with %j shows what is wrong", async (texts, error, requests) => {
  const login = vi.spyOn(vantrelApi.account, "login").mockResolvedValue("password doesn't match: twice");
  await screen.open(UiMode.LOGIN_FORM, { buttonActions: [] });
  fill(...texts);
  screen.press(Button.SUBMIT);
  await screen.wait(100);
  expect(shownError()).toBe(error);
  expect(login).toHaveBeenCalledTimes(requests);
});

test.each([
  [
    502,
    "<html>\r\n<head><title>502 Bad Gateway</title></head>\r\n<body>nginx</body></html>",
    "Could not connect to the server",
  ],
  [500, "the server has failed", "Could not connect to the server"],
  [403, "<!doctype html><p>Sign in to this network", "Could not connect to the server"],
  [400, "come back\nlater", "come back"],
  [400, "wait ".repeat(100), `${"wait ".repeat(12)}…`],
])("an answer of status %i to a login leaves one short line", async (status, body, line) => {
  vi.spyOn(globalThis, "fetch").mockImplementation(() => Promise.resolve(new Response(body, { status })));
  await screen.open(UiMode.LOGIN_FORM, { buttonActions: [] });
  fill("Mira", "secret");
  screen.press(Button.SUBMIT);
  await screen.wait(100);
  expect(shownError()).toBe(line);
});

test("an account is made and logged in to with the trimmed texts", async () => {
  const register = vi.spyOn(vantrelApi.account, "register").mockResolvedValue(null);
  vi.spyOn(vantrelApi.account, "login").mockResolvedValue(null);
  const done = vi.fn<() => void>();
  await screen.open(UiMode.REGISTRATION_FORM, { buttonActions: [done] });
  fill("Mira ", "secret", "secret ");
  screen.press(Button.SUBMIT);
  await screen.wait(100);
  expect(register).toHaveBeenCalledWith("Mira", "secret");
  expect(done).toHaveBeenCalledOnce();
});

test("a name is handed over trimmed, in a form that plain letters carry", async () => {
  const rename = vi.fn<(name: string) => void>();
  await screen.open(UiMode.RENAME_CRITTER, { buttonActions: [rename], text: "Hedlin" });
  fill(" 刺猬 ");
  screen.press(Button.SUBMIT);
  expect(decodeURIComponent(atob(rename.mock.lastCall![0]))).toBe("刺猬");
});

test("a tap takes a suggestion, though the confirming keys are letters there", async () => {
  await screen.open(UiMode.BESTIARY_SCAN, { buttonActions: [], row: ScanFilterRow.NAME });
  const [input] = (screen.ui.getHandler() as unknown as { inputs: TextInput[] }).inputs;
  input!.emit("textchange", "hed", "insertText");
  await screen.wait(500);
  const text = screen.ui.getHandler<AutoCompleteUiHandler>()["optionSelectText"]!;
  text.emit("pointerdown", {}, 0, text.height / 2);
  await screen.wait(100);
  expect(input!.text).toBe("Hedlin");
  expect(screen.ui.getMode()).toBe(UiMode.BESTIARY_SCAN);
});

test("the arrows and the cancel button reach a form's buttons, so that a pad can leave it", async () => {
  const cancel = vi.fn<() => void>();
  await screen.open(UiMode.RENAME_CRITTER, { buttonActions: [() => {}, cancel] });
  screen.press(Button.RIGHT, Button.RIGHT, Button.ACTION, Button.CANCEL);
  expect(cancel).toHaveBeenCalledTimes(2);
});

test("the server is asked again after 5 seconds, and then ever less often", async () => {
  const ask = vi.spyOn(VantrelAccountApi.prototype, "getInfo").mockResolvedValue([null, 500]);
  const back = vi.fn<() => void>();
  await screen.open(UiMode.UNAVAILABLE, { reconnected: back });
  await screen.wait(5100);
  expect(ask).toHaveBeenCalledTimes(1);
  await screen.wait(9800);
  expect(ask).toHaveBeenCalledTimes(1);
  ask.mockResolvedValue([null, 400]);
  await screen.wait(10_300);
  expect(back).toHaveBeenCalledOnce();
});

test("an administrator finds an account and unlinks it, by keys alone", async () => {
  const account = { username: "Mira", discordId: "17", googleId: "", lastLoggedIn: "", registered: "" };
  vi.spyOn(VantrelAdminApi.prototype, "searchAccount").mockResolvedValue([account, undefined]);
  const unlink = vi.spyOn(VantrelAdminApi.prototype, "unlinkAccountFromDiscord").mockResolvedValue(null);
  await screen.open(UiMode.ADMIN, { buttonActions: [], adminMode: AdminMode.SEARCH });
  fill("Mira");
  screen.press(Button.SUBMIT);
  await screen.wait(100);
  screen.press(Button.RIGHT, Button.RIGHT, Button.RIGHT, Button.ACTION);
  await screen.wait(100);
  expect(unlink).toHaveBeenCalledWith({ username: "Mira", discordId: "17" });
  expect(shownError()).toBe("Username and discord successfully unlinked");
});
