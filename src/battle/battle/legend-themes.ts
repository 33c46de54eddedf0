import { MusicPreference } from "../../core/enums/settings";
import { SpeciesId as S } from "../../core/enums/species-id";
import type { Critter } from "../../field/critter";

const THEMES: Readonly<Record<string, readonly S[]>> = {
  breath: [S.AERION, S.AERISSE],
  sirens: [S.CORALINDE, S.WRACKLINDE, S.GALELINDE],
  pole_star: [S.POLARIEL],
  ghost_ship: [S.REVENAUT],
  thought: [S.NOETHAR],
  gate: [S.VELUMIR, S.SURDAMAR, S.TACETUR],
  bell: [S.BOURDARA, S.TOLLCUB, S.BEARLOW],
  tiger: [S.TRIVOCAR],
  king: [S.REXOMNUS],
  moor: [S.MOORVENNA],
  wolves: [S.BLADWOLF, S.SHIELDWOLF],
  last_page: [S.VORLAXIS],
  paradox: [S.FERMINK, S.COASTLINGER, S.MONTIGOAT, S.BOOTSTRAPTOR, S.LIFTNOT, S.NONWHALE, S.INEXORYX, S.IMMOVYX],
  pillars: [S.CAELAVOR, S.LIMNARETH, S.OROGATH],
  lakes: [S.NOMENARA, S.ANNUARA, S.VISAGARA],
  distance: [S.SPATHEON],
  yesterday: [S.HORADRAX],
  glacier: [S.GLACIARCH],
  tragedy: [S.MELPORAX],
  comedy: [S.THALIORAX],
  acts: [S.SUFFLORAX, S.SORENNE, S.PROLOGIRA, S.INTRIGARA, S.EPILOGARA],
  garden: [S.EDENORA],
  endless_ball: [S.VALSEMPRE],
  ages: [S.OSTRAND, S.OSTREL, S.OSTRUM, S.OSTRIK, S.OSTRADO, S.OSTRUGAN],
  winds: [S.TEMPESTRA, S.SIROCCRA, S.KHAMSTRA, S.BISESTRA],
  city_dream: [S.URBANETH],
  wilderness: [S.WILDACRE],
  vault: [S.CELLARCH],
  visitors: [
    S.QUINDLE,
    S.ARBOFAUX,
    S.BOVIFAUX,
    S.PLUVIFAUX,
    S.DOMIFAUX,
    S.AVIFAUX,
    S.PISCIFAUX,
    S.MADAMFAUX,
    S.TUESDAFAUX,
    S.BABIFAUX,
    S.ADULTIFAUX,
  ],
  noon: [S.HALVORN],
  midnight: [S.NOLLABY],
  prism: [S.LUMNAR],
  island: [S.TERRANOVA],
  harvest: [S.SOWENNA, S.REAPERIS, S.GARNERTH],
  chalk: [S.CHALMARE],
};

/** Who is somebody else in another form has another tune then. */
const THEMES_OF_FORMS: { readonly [species: number]: Readonly<Record<string, string>> } = {
  [S.SUFFLORAX]: { white: "comedy", black: "tragedy" },
  [S.LUMNAR]: { "dusk-mane": "noon", "dawn-wings": "midnight" },
  [S.REXOMNUS]: { "frost-rider": "chalk", "shadow-rider": "chalk" },
  [S.SORENNE]: { pirouette: "endless_ball" },
};

const THEME_OF_SPECIES = new Map(
  Object.entries(THEMES).flatMap(([theme, members]) => members.map((species) => [species, theme] as const)),
);

/** Who wants the music of one style hears only these legends' own tunes; all others share two. */
const GENERATION_OF_STYLE = 5;

export function getLegendTheme(critter: Critter, preference: MusicPreference): string {
  const { speciesId, generation, legendary } = critter.species;
  const hasOwn = preference === MusicPreference.ALLGENS || generation === GENERATION_OF_STYLE;
  const ofForm = THEMES_OF_FORMS[speciesId]?.[critter.getSpeciesForm().getFormSpriteKey()];
  const theme = hasOwn ? (ofForm ?? THEME_OF_SPECIES.get(speciesId)) : undefined;
  return `battle_legendary_${theme ?? (legendary ? "thorvale" : "estrava")}`;
}
