import { ramp } from "../color";
import { isOnBand } from "./balls";
import { fill, groove, HP_COLORS, levelMark, tab } from "./hud";
import { labelsOf } from "./labels";
import { Picture, weave } from "./picture";
import type { Frames } from "./sheet";
import { EVENING, type Theme } from "./theme";

/** A quiet ground for full screens: darker downwards, strewn with small diamonds. */
export function screenGround(color: number, w = 320, h = 180): Picture {
  const tones = ramp(color, 0.35);
  const out = new Picture(w, h);
  out.each(0, 0, w, h, (x, y) => {
    const at = 1.2 + (1 - y / h) * 2.4;
    const step = Math.floor(at) + (weave(x, y, at % 1) ? 1 : 0);
    const [dx, dy] = [Math.abs((x % 32) - 16), Math.abs(((((y + (x % 64 < 32 ? 0 : 16)) % 32) + 32) % 32) - 16)];
    out.dot(x, y, tones[Math.min(4, step + (dx + dy < 4 ? 1 : 0))]!);
  });
  return out;
}

/** The party's room: a bright floor for those on the field. */
export function partyGround(theme: Theme, double: boolean): Picture {
  const out = screenGround(theme.legacy ? 0x78b0a0 : 0x584c78);
  const [, deep, , base, light] = ramp(theme.legacy ? 0x78b0a0 : 0x6c5c90, 0.7) as [
    number,
    number,
    number,
    number,
    number,
  ];
  for (const y of double ? [73, 137] : [82]) {
    for (let ring = 0; ring < 3; ring++) {
      out.oval(64, y, 62 - ring * 7, 11 - ring * 2, [deep, base, light][ring]!);
    }
  }
  out.rect(0, 149, 320, 31, theme.legacy ? 0x58887c : theme.deep);
  return out;
}

const MEMBER = { plain: 0x38787f, fnt: 0x98505c, swap: 0x986828 } as const;

function card(w: number, h: number, color: number, selected: boolean): Picture {
  const [line, deep, shade, base, light] = ramp(color, 0.9) as [number, number, number, number, number];
  const out = new Picture(w, h).plate(0, 0, w, h, 3, selected ? 0xfff4c8 : line);
  out.plate(1, 1, w - 2, h - 2, 2, selected ? 0xf0a040 : deep);
  // Letters are light, so the card stays dark and plain behind them also when it is chosen.
  out.plate(2, 2, w - 4, h - 4, 2, selected ? base : shade);
  out.rect(4, 2, w - 8, 1, selected ? light : base);
  return out.rect(4, h - 3, w - 8, 1, selected ? shade : deep);
}

/** Cards of members on the bench: 175 x 24; the HP groove lies at (72, 6). */
export const benchSlots = (): Frames => slots("party_slot", (color, selected) => card(175, 24, color, selected));

/** Cards of members on the field: 114 x 49; the HP groove lies at (8, 31). */
export const fieldSlots = (): Frames => slots("party_slot_main", (color, selected) => card(114, 49, color, selected));

function slots(name: string, draw: (color: number, selected: boolean) => Picture): Frames {
  return Object.fromEntries(
    Object.entries(MEMBER).flatMap(([state, color]) =>
      [false, true].map((selected) => [
        `${name}${state === "plain" ? "" : `_${state}`}${selected ? "_sel" : ""}`,
        draw(color, selected),
      ]),
    ),
  );
}

/** The groove's fill, 80 long, lies at (16, 2). */
export function slotHpBar(theme: Theme, language = "en"): Picture {
  const out = new Picture(98, 7);
  tab(out, theme, 4, 0, labelsOf(language).panel.hp!, 0xf8c060);
  groove(out, { ...theme, legacy: false }, 16, 2, 80, 4);
  return out;
}

export const slotHpFills = (): Frames =>
  Object.fromEntries(Object.entries(HP_COLORS).map(([name, color]) => [name, fill(80, 4, color)]));

/** The cards are dark in both themes. */
export function slotLevel(language = "en"): Picture {
  const mark = levelMark(EVENING, language);
  return mark.crop(0, 1, mark.w - 1, 8);
}

/** A ball lies under each member's icon and lights up when chosen. */
export function slotBalls(): Frames {
  const draw = (lit: boolean): Picture => {
    const [line, , shade, base, light] = ramp(lit ? 0xe05048 : 0x8c7898) as [number, number, number, number, number];
    const out = new Picture(20, 20).oval(10, 10, 10, 10, line).oval(10, 10, 9, 9, base).oval(9, 8, 6, 5, light);
    out.each(0, 0, 20, 20, (x, y) => {
      if (isOnBand((x - 9.5) / 9, (y - 9.5) / 9) && out.color(x, y) !== line && out.has(x, y))
        out.dot(x, y, lit ? 0xf8d070 : shade);
    });
    return out.oval(10, 10, 3, 3, line).oval(10, 10, 2, 2, lit ? 0xffffff : light);
  };
  return { party_snb: draw(false), party_snb_sel: draw(true) };
}

function wideButton(w: number, color: number, selected: boolean): Picture {
  const [line, , shade, base, light] = ramp(color) as [number, number, number, number, number];
  const out = new Picture(w, 17)
    .plate(0, 0, w, 17, 3, selected ? 0xfff4c8 : line)
    .plate(1, 1, w - 2, 15, 2, selected ? 0xf0a040 : line);
  return out
    .plate(2, 2, w - 4, 13, 2, selected ? light : base)
    .rect(4, 2, w - 8, 1, light)
    .rect(4, 14, w - 8, 1, shade);
}

export const cancelButton = (): Frames => ({
  party_cancel: wideButton(54, 0x8c6078, false),
  party_cancel_sel: wideButton(54, 0x8c6078, true),
});

/** Stretched in width to fit their word. */
export const modeButton = (color: number): Frames => ({
  normal: wideButton(80, color, false),
  selected: wideButton(80, color, true),
});
