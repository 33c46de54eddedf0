import { allAbilities } from "../../../../abilities/ability";
import { constellationBaseStatBonus } from "../../../../constellations/generic-nodes";
import type { AbilityId } from "../../../../core/enums/ability-id";
import { AbilityAttr } from "../../../../core/enums/creature";
import { BestiaryPageMenu } from "../../../../core/enums/menus";
import type { MoveId } from "../../../../core/enums/move-id";
import { TextStyle } from "../../../../core/enums/text-style";
import { BiomeId, BiomePoolTier, TimeOfDay } from "../../../../core/enums/world";
import { globalScene } from "../../../../core/global-scene";
import { getNatureName } from "../../../../core/rules/natures";
import { t } from "../../../../core/text/i18n";
import type { SpeciesBiome } from "../../../../data/biomes/pools";
import { allMoves } from "../../../../moves/all-moves";
import type { OptionSelectItem } from "../../../options/option-select-item";
import { getUnlockedNatures } from "../../../species-grid/unlocks";
import { getKnowledge, Knowledge, say } from "../catches";
import type { BestiaryPageUiHandler as Page } from "./bestiary-page-ui-handler";
import * as facts from "./facts";
import { isGenderForm } from "./subject";

interface Tab {
  /** Keys: what the page says with the cursor on it, once it is open, and when there is nothing to list. */
  description: string;
  heading?: string;
  empty?: string;
  /** The base stats are drawn, not listed. */
  getRows?: (page: Page) => OptionSelectItem[];
}

// oxfmt-ignore
export const TABS: Record<BestiaryPageMenu, Tab> = {
  [BestiaryPageMenu.BASE_STATS]:  { description: "showBaseStats" },
  [BestiaryPageMenu.ABILITIES]:   { description: "showAbilities",  getRows: listAbilities },
  [BestiaryPageMenu.LEVEL_MOVES]: { description: "showLevelMoves", getRows: listLevelMoves },
  [BestiaryPageMenu.EGG_MOVES]:   { description: "showEggMoves",   getRows: listEggMoves,  empty: "noEggMoves" },
  [BestiaryPageMenu.TM_MOVES]:    { description: "showTmMoves",    getRows: listTmMoves,   empty: "noTmMoves" },
  [BestiaryPageMenu.BIOMES]:      { description: "showBiomes",     getRows: listBiomes,    empty: "noBiomes" },
  [BestiaryPageMenu.NATURES]:     { description: "showNatures",    getRows: listNatures,   heading: "showNature" },
  [BestiaryPageMenu.EVOLUTIONS]:  { description: "showEvolutions", getRows: listRelatives, empty: "noEvolutions" },
};

const LAST_STARTER_LEVEL = 5;
const COMMON_EGG_MOVES = 3;

/** False where there is nothing to show. Having no egg moves is nothing unusual. */
export function openTab(page: Page, tab: BestiaryPageMenu): boolean {
  const { description, heading = description, empty, getRows } = TABS[tab];
  const rows = getRows?.(page);
  if (empty && rows?.length === 0) {
    page.showText(say(empty), { delay: 0 });
    return tab === BestiaryPageMenu.EGG_MOVES;
  }
  page.showText(say(heading), { delay: 0 });
  if (rows) {
    page.openList(rows, { yOffset: 19, maxOptions: 8, supportHover: true });
  } else {
    const { species, form } = page.subject;
    const bonuses = constellationBaseStatBonus(species.getRootSpeciesId(), globalScene.gameData.ptSoudacheData);
    const total = bonuses.reduce((sum, bonus) => sum + bonus, form.baseTotal);
    page.baseStats.show(form.baseStats, total, bonuses);
  }
  return true;
}

/** A row that is only there to be read. A finger can't point, so a tap explains it too. */
function fact(label: string, onHover?: () => unknown, isOwned = true): OptionSelectItem {
  const handler = (): boolean => {
    onHover?.();
    return false;
  };
  return { label, onHover, handler, style: isOwned ? TextStyle.SETTINGS_VALUE : TextStyle.SETTINGS_LOCKED };
}

const header = (key: string): OptionSelectItem => ({ ...fact(say(key)), style: TextStyle.MONEY_WINDOW, skip: true });

const section = (key: string, rows: OptionSelectItem[]): OptionSelectItem[] =>
  rows.length > 0 ? [header(key), ...rows] : [];

function listAbilities({ subject, info }: Page): OptionSelectItem[] {
  const { ability1, ability2, abilityHidden } = subject.form;
  const { abilityAttr, passiveAttr } = globalScene.gameData.starterData[subject.starterId]!;
  const row = (id: AbilityId, isOwned: number): OptionSelectItem[] =>
    id ? [fact(allAbilities[id]!.name, () => info.show(allAbilities[id]!.description), !!isOwned)] : [];
  return [
    ...row(ability1, abilityAttr & AbilityAttr.ABILITY_1),
    ...(ability2 === ability1 ? [] : row(ability2, abilityAttr & AbilityAttr.ABILITY_2)),
    ...section(
      "hidden",
      abilityHidden === ability1 ? [] : row(abilityHidden, abilityAttr & AbilityAttr.ABILITY_HIDDEN),
    ),
    ...section("passive", row(subject.species.getPassiveAbility(subject.formIndex), passiveAttr)),
  ];
}

function listLevelMoves(page: Page): OptionSelectItem[] {
  return facts.getLevelMoves(page.subject).map(([level, id]) =>
    fact(String(level > 0 ? level : "").padEnd(4) + allMoves[id]!.name, () => {
      page.moveInfo.show(allMoves[id]!);
      page.showText(say(howLearnt(level)), { delay: 0 });
    }),
  );
}

function howLearnt(level: number): string {
  if (level <= 0) {
    return level === 0 ? "onlyEvolutionMove" : "onlyRecallMove";
  }
  return level <= LAST_STARTER_LEVEL ? "onStarterSelectMove" : "byLevelUpMove";
}

const moveRow = (page: Page, id: MoveId, isOwned = true): OptionSelectItem =>
  fact(allMoves[id]!.name, () => page.moveInfo.show(allMoves[id]!), isOwned);

function listEggMoves(page: Page): OptionSelectItem[] {
  const { gameData } = globalScene;
  const { starterId } = page.subject;
  const { eggMoves } = gameData.starterData[starterId]!;
  const rows = gameData.getEffectiveEggMoves(starterId).map((id, i) => moveRow(page, id, !!(eggMoves & (1 << i))));
  return [...section("common", rows.slice(0, COMMON_EGG_MOVES)), ...section("rare", rows.slice(COMMON_EGG_MOVES))];
}

function listTmMoves(page: Page): OptionSelectItem[] {
  return facts.getTmMoves(page.subject).map((id) => moveRow(page, id));
}

function listBiomes({ subject }: Page): OptionSelectItem[] {
  const row = ({ biome, tier, tod }: SpeciesBiome): OptionSelectItem => {
    const times = tod.filter((time) => time !== TimeOfDay.ALL).map((time) => t(`biome:${TimeOfDay[time]}`));
    const when = times.length > 0 ? ` (${times.join(", ")})` : "";
    return fact(`${t(`biome:${BiomeId[biome]}`)} - ${t(`biome:${BiomePoolTier[tier]}`)}${when}`);
  };
  const [own, ofStarter] = facts.getBiomes(subject);
  return [...own.map(row), ...section("preBiomes", ofStarter.map(row))];
}

function listNatures({ subject }: Page): OptionSelectItem[] {
  return getUnlockedNatures(subject.species).map((nature) =>
    fact(getNatureName(nature, { includeStatEffects: true, forStarterSelect: true, ignoreBBCode: true })),
  );
}

function listRelatives(page: Page): OptionSelectItem[] {
  const { subject } = page;
  const link = ({ species, formIndex, label, description }: facts.Relative): OptionSelectItem => ({
    label,
    onHover: () => page.showText(description, { delay: 0 }),
    handler: () => {
      if (isGenderForm(species, formIndex)) {
        subject.wish.female = formIndex === 1;
      }
      page.comeBack();
      // The grid's list may not hold a relative.
      page.turnTo(species, formIndex, species === subject.species);
      return true;
    },
  });
  const dimmedLink = (relative: facts.Relative): OptionSelectItem => {
    const isCaught = getKnowledge(relative.species, relative.formIndex) === Knowledge.CAUGHT;
    return { ...link(relative), style: isCaught ? TextStyle.WINDOW : TextStyle.SETTINGS_LOCKED };
  };
  const forms = facts.getBattleForms(subject);
  return [
    ...section("prevolutions", facts.getPrevolutions(subject).map(link)),
    ...section("evolutions", facts.getEvolutions(subject).map(dimmedLink)),
    ...(forms.length > 0 ? [header("forms"), ...forms.filter(({ description }) => description).map(dimmedLink)] : []),
  ];
}
