import { i18n } from "../../core/text/i18n";

export interface PanelTextSizes {
  info: string;
  hint: string;
  /** Where the values of ability, passive and nature begin. */
  x: number;
  yOffset: number;
}

// oxfmt-ignore
const SIZES: [script: RegExp, info: number, hint: number, x: number, yOffset: number][] = [
  [/^zh/, 47, 38, 24, 1],
  [/^ko/, 52, 38, 31, 0],
  [/^ja/, 51, 38, 31, 0],
  [/^/,   54, 38, 31, 0],
];

/** Wide letters are clearest where each of their dots has a whole size. */
export function getPanelTextSizes(): PanelTextSizes {
  const [, info, hint, x, yOffset] = SIZES.find(([script]) => script.test(i18n.resolvedLanguage ?? ""))!;
  return { info: `${info}px`, hint: `${hint}px`, x, yOffset };
}
