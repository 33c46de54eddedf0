import { i18n } from "../../core/text/i18n";

export interface PanelTextSizes {
  info: string;
  hint: string;
  /** Where the values of ability, passive and nature begin. */
  x: number;
  yOffset: number;
}

// oxfmt-ignore
const SIZES: [language: string, info: number, hint: number, x?: number, yOffset?: number][] = [
  ["en",    56, 38],
  ["de",    48, 35, 33],
  ["es-ES", 52, 35],
  ["fr",    54, 38],
  ["it",    56, 38],
  ["zh",    47, 38, 24, 1],
  ["pt",    48, 42, 33],
  ["ko",    52, 38],
  ["ja",    51, 38],
  ["ca-ES", 56, 38],
];

export function getPanelTextSizes(): PanelTextSizes {
  const row = SIZES.find(([language]) => i18n.resolvedLanguage?.includes(language)) ?? SIZES[0]!;
  const [, info, hint, x = 31, yOffset = 0] = row;
  return { info: `${info}px`, hint: `${hint}px`, x, yOffset };
}
