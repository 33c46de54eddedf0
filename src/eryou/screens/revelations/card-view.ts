import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import {
  isSpaceRevelationCard,
  type RevelationCard,
  revelationMainStatMax,
  revelationMainStatValue,
  revelationMaxLevelOf,
  rulesOfRarity,
} from "../../revelations/card";
import { getSharedRevelationFilter, revelationFilterCount } from "../../revelations/filter";
import {
  revelationCardLabel,
  revelationRarityName,
  revelationSlotName,
  revelationStatFigure,
  revelationStatLabel,
  revelationSubLabel,
} from "../../revelations/names";
import { revelationSpecialSetHint, revelationSpecialSetShortHint } from "../../revelations/set-texts";
import { addRevelationCardIcon } from "../kit/icons";
import type { EryouPanel } from "../kit/panel";
import { EryouTextSize, goldIf, revelationRarityStyle, WIDE_GAP } from "../kit/text";
import type { EryouSubScreenRow } from "../sub-screen";

// How the screens that list cards tell of one, and draw it.

const { WINDOW, SUMMARY_GOLD, SUMMARY_GRAY } = TextStyle;
const { tiny } = EryouTextSize;

/** Up to the card's face. */
export const CARD_TEXT_WIDTH = 112;

export const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/cards:${key}`, values);

/** What a text may say of the card. */
export function wordsOf(card: RevelationCard): Record<string, string | number> {
  return {
    slot: revelationSlotName(card.slot),
    rarity: revelationRarityName(card.rarity),
    level: card.level,
    cap: revelationMaxLevelOf(card),
    stat: revelationStatLabel(card.main),
    value: revelationStatFigure(card.main, revelationMainStatValue(card)),
    max: revelationStatFigure(card.main, revelationMainStatMax(card)),
    special: card.set ? say("card.special", { hint: revelationSpecialSetShortHint(card.set) }) : "",
    subs: card.subs.map(revelationSubLabel).join(WIDE_GAP),
    subCount: card.subs.length,
    maxSubs: rulesOfRarity(card.rarity).maxSubs,
  };
}

/** Which of a text's three wordings is the card's. */
export function subsKindOf(card: RevelationCard): "space" | "some" | "none" {
  return isSpaceRevelationCard(card) ? "space" : card.subs.length > 0 ? "some" : "none";
}

export const bestCardFirst = (a: RevelationCard, b: RevelationCard): number =>
  b.rarity - a.rarity || b.level - a.level || a.uid - b.uid;

/** Of hundreds of rows only a few are ever in sight, so their texts are made when they are read. */
export function cardRow<Rest extends object>(
  card: RevelationCard,
  describe: () => string,
  rest: Rest,
): Rest & Omit<EryouSubScreenRow, "run"> {
  return {
    ...rest,
    labelStyle: revelationRarityStyle(card.rarity),
    labelSize: EryouTextSize.small,
    get label() {
      return revelationCardLabel(card);
    },
    get detail() {
      return describe();
    },
  };
}

export function drawCardFace(panel: EryouPanel, card: RevelationCard): void {
  panel.put(addRevelationCardIcon(156, 48, isSpaceRevelationCard(card), 2));
}

/** Two to a line, which leaves room for the set's hint. `none` is the lines for a card that has yet to get any. */
export function drawSubStats(panel: EryouPanel, y: number, card: RevelationCard, none: string): void {
  const heading = { space: say("card.spaceNoSubs"), some: say("card.subs"), none }[subsKindOf(card)];
  heading
    .split("\n")
    .forEach((line, i) => panel.text(2, y + 10 * i, line, { style: SUMMARY_GRAY, size: tiny, width: CARD_TEXT_WIDTH }));
  card.subs.forEach((sub, i) => {
    panel.text(4 + 60 * (i % 2), y + 10 + 9.5 * Math.floor(i / 2), revelationSubLabel(sub), {
      style: WINDOW,
      size: tiny,
      width: 58,
    });
  });
  if (card.set) {
    panel.paragraph(2, y + 31, revelationSpecialSetHint(card.set), {
      size: tiny - 4,
      style: SUMMARY_GOLD,
      width: CARD_TEXT_WIDTH + 12,
      maxLines: 3,
    });
  }
}

/** Opens the filter over the present screen. */
export function filterRow(detail: string, onBack: () => void): EryouSubScreenRow {
  const n = revelationFilterCount(getSharedRevelationFilter());
  return {
    label: say("filter.row"),
    state: n > 0 ? say("filter.chosen", { n }) : say("filter.unset"),
    stateStyle: goldIf(n > 0, SUMMARY_GRAY),
    detail,
    run: () => {
      void globalScene.ui.setOverlayMode(UiMode.ERYOU_REVELATION_FILTER, { onBack });
      return "";
    },
  };
}

/** Answers whether the value is in it now. */
export function toggle<T>(chosen: Set<T>, value: T): boolean {
  return !chosen.delete(value) && !!chosen.add(value);
}
