/*
 * Chooses a layout for a pad by the name it reports. The word lists run in parallel: position i of
 * KEYS, CODES, LETTERS and BUTTONS describes one key, and table() joins them into records. The
 * other pads are built by spreading those records and replacing what differs. Several layouts
 * share the same record objects, so a caller must copy a layout before changing it, as
 * InputsController does with deepCopy.
 */
import { Button } from "../../core/enums/button";
import type { Binding, DeviceConfig } from "./device-config";

const KEYS = words(`
  RC_S RC_E RC_W RC_N START SELECT LB RB LT RT LS RS LC_N LC_S LC_W LC_E`);
const CODES = [0, 1, 2, 3, 9, 8, 4, 5, 6, 7, 10, 11, 12, 13, 14, 15];
const LETTERS = words(`
  XB_Letter_A_OL XB_Letter_B_OL XB_Letter_X_OL XB_Letter_Y_OL START SELECT Bumper_L Bumper_R Trigger_L Trigger_R
  LS RS UP DOWN LEFT RIGHT`);
const BUTTONS = words(`
  ACTION CANCEL CYCLE_NATURE CYCLE_LUCARA MENU STATS CYCLE_FORM CYCLE_SHINY CYCLE_GENDER CYCLE_ABILITY
  SPEED_UP SLOW_DOWN UP DOWN LEFT RIGHT`);

/**
 * Has to stay a hoisted function declaration, because the constants above call it while the module
 * loads.
 */
function words(list: string): string[] {
  return list.trim().split(/\s+/);
}

/**
 * Pairs by position, so a list must have an entry for each of the 16 KEYS, in their order. START
 * is at index 4 and thus gets code 9, "START.png" and "BUTTON_MENU".
 */
const table = <T>(values: readonly T[], map = (value: T): T => value): Record<string, T> =>
  Object.fromEntries(KEYS.map((key, i) => [key, map(values[i]!)]));

const without = <T>(record: Record<string, T>, keys: string[]): Record<string, T> =>
  Object.fromEntries(Object.entries(record).filter(([key]) => !keys.includes(key)));

/**
 * The cast hides a misspelt name from the compiler; it would get undefined as its button.
 */
const settings = (names: string[]): Record<string, Button> =>
  Object.fromEntries(names.map((name) => [`BUTTON_${name}`, Button[name as keyof typeof Button]]));

const mapping = table(CODES);
const icons = table(LETTERS, (name) => `${name}.png`);
const bindings: Record<string, Binding> = table(BUTTONS, (name) => `BUTTON_${name}`);

/**
 * TRIPLE_PASSIVE can be bound here but has no key at first. The blacklist keeps the four LC keys
 * from being rebound.
 */
const generic: DeviceConfig = {
  padID: "Generic",
  padType: "xbox",
  deviceMapping: mapping,
  icons,
  settings: settings([...BUTTONS, "TRIPLE_PASSIVE"]),
  default: bindings,
  blacklist: ["LC_N", "LC_S", "LC_W", "LC_E"],
};

const xbox360: DeviceConfig = {
  padID: "Xbox 360 controller (XInput STANDARD GAMEPAD)",
  padType: "xbox",
  deviceMapping: mapping,
  icons,
  settings: settings(BUTTONS),
  default: bindings,
};

/** Its letters stand the other way round. */
const proController: DeviceConfig = {
  ...xbox360,
  padID: "Pro Controller",
  deviceMapping: { ...mapping, RC_S: 1, RC_E: 0, RC_W: 3, RC_N: 2, MENU: 16 },
  icons: { ...icons, RC_S: icons.RC_E!, RC_E: icons.RC_S!, RC_W: icons.RC_N!, RC_N: icons.RC_W! },
};

const dualshock: DeviceConfig = {
  padID: "Dualshock",
  padType: "dualshock",
  deviceMapping: { ...mapping, TOUCH: 17 },
  icons: {
    ...icons,
    RC_S: "CROSS.png",
    RC_E: "CIRCLE.png",
    RC_W: "SQUARE.png",
    RC_N: "TRIANGLE.png",
    LB: "L1.png",
    RB: "R1.png",
    LT: "L2.png",
    RT: "R2.png",
    LS: "L3.png",
    RS: "R3.png",
    TOUCH: "TOUCH.png",
  },
  settings: settings([...BUTTONS, "SUBMIT"]),
  default: { ...bindings, TOUCH: "BUTTON_SUBMIT" },
};

/**
 * These keys leave the retro pad's codes and icons but stay in its defaults as -1, which means
 * unbound.
 */
const MISSING = ["LT", "RT", "LS", "RS"];

/** A small pad without triggers and sticks. */
const retro: DeviceConfig = {
  ...xbox360,
  padID: "081f-e401",
  deviceMapping: { ...without(mapping, MISSING), RC_S: 2, RC_W: 3, RC_N: 0 },
  icons: without(icons, MISSING),
  default: { ...bindings, LT: -1, RT: -1, LS: -1, RS: -1 },
};

/** The first whose marks all stand in the pad's name; every other pad is a generic one. */
const KNOWN: [marks: string[], config: DeviceConfig][] = [
  [["081f", "e401"], retro],
  [["xbox", "360"], xbox360],
  [["054c"], dualshock],
  [["057e", "2009"], proController],
];

/**
 * The marks are written in lower case, hence the conversion. Order matters, since the first match
 * wins.
 */
export function getPadConfig(id: string): DeviceConfig {
  const name = id.toLowerCase();
  return KNOWN.find(([marks]) => marks.every((mark) => name.includes(mark)))?.[1] ?? generic;
}
