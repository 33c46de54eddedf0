import { rgbHexToRgba } from "../../core/colors";
import type { SpeciesId } from "../../core/enums/species-id";
import { t } from "../../core/text/i18n";
import type { LegendaryEntry } from "./entry";
import { GREAT_SCENES } from "./table/great-scenes";
import { LEGENDS } from "./table/legends";
import { PARADOXES } from "./table/paradoxes";
import { VISITORS } from "./table/visitors";

export interface LegendaryConfig {
  bgGradient: string;
  /** The scene, as markup. */
  animation: string;
  borderColor: string;
  glowColor: string;
  title: string;
  subtitle: string;
}

/** The first that matches counts, so no key may stand inside the name of a later row's species. */
export const LEGENDARY_ENTRIES = [...GREAT_SCENES, ...LEGENDS, ...VISITORS, ...PARADOXES];

export function getLegendaryConfig(name: string, speciesId: SpeciesId): LegendaryConfig {
  const lowerName = name.toLowerCase();
  const found = LEGENDARY_ENTRIES.find(
    ({ nameKeys, species }) =>
      nameKeys.some((keys) => keys.every((key) => lowerName.includes(key))) || species.includes(speciesId),
  );
  return found ? configOf(found) : defaultConfig();
}

function configOf({ id, sceneClass, colors, elements }: LegendaryEntry): LegendaryConfig {
  const isShortRamp = colors.length === 4;
  const stops = isShortRamp ? [0, 30, 70, 100] : colors.map((_, i) => Math.round((100 * i) / (colors.length - 1)));
  const borderColor = colors.at(isShortRamp ? -2 : -1)!;
  return {
    bgGradient: `linear-gradient(180deg, ${colors.map((color, i) => `${color} ${stops[i]}%`).join(", ")})`,
    animation: `<div class="${sceneClass}">${elements.map((classes) => `<div class="${classes}"></div>`).join("")}</div>`,
    borderColor,
    glowColor: lighten(borderColor),
    ...textsOf(id),
  };
}

const defaultConfig = (): LegendaryConfig => ({
  bgGradient: "linear-gradient(180deg, #4a5568 0%, #2d3748 100%)",
  animation: '<div class="default-scene"></div>',
  borderColor: "#667eea",
  glowColor: "#764ba2",
  ...textsOf("default"),
});

const textsOf = (id: string): Pick<LegendaryConfig, "title" | "subtitle"> => ({
  title: t(`legends/popup:${id}.title`),
  subtitle: t(`legends/popup:${id}.subtitle`),
});

function lighten(color: string): string {
  const { r, g, b } = rgbHexToRgba(color.slice(1));
  return `#${[r, g, b].map((channel) => Math.min(channel + 48, 255).toString(16)).join("")}`;
}
