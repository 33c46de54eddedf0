import { expect, test } from "vitest";
import { assign, type Binding, deleteBind, type DeviceConfig, swap } from "../../src/ui/input/device-config";
import { getPadConfig } from "../../src/ui/input/gamepads";
import { keyboard } from "../../src/ui/input/keyboard";

const RB = 5;
const codeOf = (key: string): number => keyboard.deviceMapping[key]!;

/** What a change of a fresh device answers, and the keys whose bindings it changed. */
function change(config: DeviceConfig, act: (live: DeviceConfig) => boolean): [boolean, Record<string, Binding>] {
  const live = { ...config, custom: { ...config.default } };
  const answer = act(live);
  return [answer, Object.fromEntries(Object.entries(live.custom).filter(([key, to]) => to !== config.default[key]))];
}

test.each<[binding: string, key: string, answer: boolean, changed: Record<string, Binding>]>([
  ["BUTTON_STATS", "KEY_Q", true, { KEY_Q: "BUTTON_STATS", KEY_C: -1 }],
  ["BUTTON_STATS", "KEY_R", true, { KEY_R: "BUTTON_STATS", KEY_C: -1 }],
  ["ALT_BUTTON_CYCLE_SHINY", "KEY_PLUS", true, { KEY_PLUS: "ALT_BUTTON_CYCLE_SHINY" }],
  ["BUTTON_ACTION", "KEY_Q", false, {}],
  ["BUTTON_STATS", "KEY_SPACE", false, {}],
])("on a keyboard %s goes to %s: %s", (binding, key, answer, changed) => {
  expect(change(keyboard, (live) => assign(live, binding, codeOf(key)))).toEqual([answer, changed]);
});

test("a key that confirms or leads back keeps its binding when it is deleted", () => {
  expect(change(keyboard, (live) => deleteBind(live, "BUTTON_MENU"))).toEqual([false, {}]);
  expect(change(keyboard, (live) => deleteBind(live, "ALT_BUTTON_MENU"))).toEqual([true, { KEY_M: -1 }]);
});

test("two buttons of a pad exchange their bindings, but never lose the one that confirms", () => {
  const exchanged = { RB: "BUTTON_CYCLE_NATURE", RC_W: "BUTTON_CYCLE_SHINY" };
  expect(change(getPadConfig("xbox 360"), (live) => swap(live, "BUTTON_CYCLE_NATURE", RB))).toEqual([true, exchanged]);
  const small = getPadConfig("081f e401");
  expect(change(small, (live) => swap(live, "BUTTON_CYCLE_GENDER", RB))).toEqual([true, { RB: "BUTTON_CYCLE_GENDER" }]);
  const confirms = small.deviceMapping.RC_S!;
  expect(change(small, (live) => swap(live, "BUTTON_CYCLE_GENDER", confirms))).toEqual([false, {}]);
});
