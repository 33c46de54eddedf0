import type Phaser from "phaser";
import { TalentConditionType, TalentRarity } from "../../core/enums/talent";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { getTypeName } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import { squeezeToFit } from "../../ui/text/fit";
import { ScrollingText } from "../../ui/text/scrolling-text";
import { addTextObject, colorInWindow } from "../../ui/text/text";
import { addWindow } from "../../ui/window";
import { readTagCount, type TalentCondition, type TalentDefinition } from "../definition";
import { tagRegistry } from "../tags";
import { PAGE_HEIGHT, PAGE_WIDTH } from "./full-page";

/** Common talents are written like any text. Blue and violet are half white, as on the shop's cards: so they can be read. */
export const RARITY_COLORS: Partial<Record<TalentRarity, string>> = {
  [TalentRarity.RARE]: "#A5C8F1",
  [TalentRarity.EPIC]: "#CDACDB",
  [TalentRarity.ULTIMATE]: "#F39C12",
};

export const nameRarity = (rarity: TalentRarity): string => t(`talentCodex:rarities.${rarity}`);

const [WIDTH, HEIGHT] = [300, 138];
const [GOLD, GREEN, GREY, ORANGE] = ["#FFD700", "#00FF00", "#AAAAAA", "#FFA500"];

const DESCRIPTION_WIDTH = 162;
const DESCRIPTION_LINES = 5;
const [LINE_MS, PAUSE_MS] = [700, 3000];
/** The facts stand in two columns to the right of the description. */
const COLUMNS = [182, 236] as const;
const COLUMN_WIDTH = 52;

/** All about one talent, in a window over the darkened page. */
export function createCodexDetail(talent: TalentDefinition): Phaser.GameObjects.Container {
  const { add } = globalScene;
  const [left, top] = [(PAGE_WIDTH - WIDTH) / 2, (PAGE_HEIGHT - HEIGHT) / 2];
  const color = RARITY_COLORS[talent.rarity];
  const tags = talent.tags.map((tag) => tagRegistry.getDisplayName(tag));
  const stacks = talent.maxStacks > 1 ? [t("talentCodex:maxStacks", { maxStacks: talent.maxStacks })] : [];
  const conditions = talent.conditions.flatMap((condition) => describeCondition(condition, talent).split("\n"));
  const description = addTextObject(10, 46, "", TextStyle.WINDOW, {
    fontSize: "84px",
    wordWrap: { width: DESCRIPTION_WIDTH * 6 },
  });
  new ScrollingText(description, DESCRIPTION_LINES, LINE_MS, PAUSE_MS).show(talent.fullDescription);
  return add.container(left, top, [
    add.rectangle(-left, -top, PAGE_WIDTH, PAGE_HEIGHT, 0, 0.7).setOrigin(0),
    addWindow(0, 0, WIDTH, HEIGHT),
    colorInWindow(addTextObject(WIDTH / 2, 10, talent.name, TextStyle.WINDOW).setOrigin(0.5, 0), color),
    addSmall(10, 30, t("talentCodex:effect"), GOLD),
    description,
    ...createFact(COLUMNS[0], 30, t("talentCodex:rarity"), [nameRarity(talent.rarity)], color),
    ...createFact(COLUMNS[1], 30, t("talentCodex:stacks"), stacks, GREEN),
    ...createFact(COLUMNS[0], 60, t("talentCodex:tags"), tags, GREY),
    ...createFact(COLUMNS[1], 60, t("talentCodex:conditions"), conditions, ORANGE),
    addSmall(WIDTH / 2, HEIGHT - 18, t("talentCodex:close")).setOrigin(0.5, 0),
  ]);
}

function addSmall(x: number, y: number, content: string, color?: string): Phaser.GameObjects.Text {
  return colorInWindow(addTextObject(x, y, content, TextStyle.WINDOW, { fontSize: "72px" }), color);
}

/** A label over its lines; nothing where there are none. */
function createFact(x: number, y: number, label: string, lines: string[], color?: string): Phaser.GameObjects.Text[] {
  const rows = lines.length > 0 ? [label, ...lines] : [];
  return rows.map((row, i) => squeezeToFit(addSmall(x, y + 12 * i, row, i === 0 ? GOLD : color), COLUMN_WIDTH));
}

function describeCondition({ type, value }: TalentCondition, talent: TalentDefinition): string {
  switch (type) {
    case TalentConditionType.TAG_COUNT: {
      const [tag, amount] = readTagCount(talent, value);
      const name = tag ? tagRegistry.getDisplayName(tag) : t("talentCodex:condition.anyTag");
      return t("talentCodex:condition.tagCount", { amount, tag: name });
    }
    case TalentConditionType.CRITTER_TYPE:
      return t("talentCodex:condition.type", { type: getTypeName(value) });
    case TalentConditionType.CRITTER_SPECIES:
      return t("talentCodex:condition.species");
    case TalentConditionType.WAVE_MINIMUM:
      return t("talentCodex:condition.wave", { wave: value });
    default:
      return type;
  }
}
