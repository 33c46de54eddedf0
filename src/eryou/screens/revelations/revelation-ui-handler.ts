import { Stat } from "../../../core/enums/creature";
import { RevelationSlot } from "../../../core/enums/eryou";
import type { SpeciesId } from "../../../core/enums/species-id";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import type { PermanentStat } from "../../../core/rules/stats";
import { levelText } from "../../../core/text/labelled";
import { writePercent } from "../../../core/text/numbers";
import { getCritterSpecies } from "../../../data/species/all-species";
import { registerScreen } from "../../../ui/screens";
import { type RevelationBonus, revelationBonusOf, revelationRaiseOf } from "../../revelations/bonus";
import { REVELATION_SLOTS, type RevelationCard } from "../../revelations/card";
import {
  assignRevelation,
  equippedRevelationUids,
  revelationEquipCount,
  revelationEquipOf,
  revelationOwnerOf,
} from "../../revelations/equip";
import { applyRevelationFilter, getSharedRevelationFilter } from "../../revelations/filter";
import {
  revelationCardLabel,
  revelationRarityName,
  revelationSlotName,
  revelationStatLabel,
} from "../../revelations/names";
import { revelationSetBonusSummary, revelationSpecialSetKindName } from "../../revelations/set-texts";
import { isRevelationPctStat } from "../../revelations/stats";
import { findRevelationCard, REVELATION_WAREHOUSE_SIZE } from "../../revelations/warehouse";
import { addRevelationCardIcon } from "../kit/icons";
import { EryouTextSize, goldIf, revelationRarityStyle, WIDE_GAP } from "../kit/text";
import { noticeRow } from "../notice-row";
import { EryouSubScreenHandler, type EryouSubScreenRequest, type EryouSubScreenRow } from "../sub-screen";
import {
  bestCardFirst,
  CARD_TEXT_WIDTH,
  cardRow,
  drawCardFace,
  drawSubStats,
  filterRow,
  say,
  subsKindOf,
  wordsOf,
} from "./card-view";

interface Row extends EryouSubScreenRow {
  uid?: number;
}

const { WINDOW, SUMMARY_GOLD, SUMMARY_GRAY, SUMMARY_RED } = TextStyle;
const { small, tiny } = EryouTextSize;

const speciesNameOf = (rootId: SpeciesId): string => getCritterSpecies(rootId)?.name ?? `#${rootId}`;

/** A line's five slots, and the cards that fit one of them. */
export class EryouRevelationUiHandler extends EryouSubScreenHandler<Row> {
  /** The slot whose cards are listed; none on the overview. */
  #pickSlot?: RevelationSlot;

  /** A swipe may have left it with the cards of a slot listed. */
  override show(request: EryouSubScreenRequest): boolean {
    this.#pickSlot = undefined;
    return super.show(request);
  }

  protected screenTitle(): string {
    return say("equip.title");
  }

  protected override keyHint(): string {
    return say(this.#pickSlot ? "equip.pickHint" : "equip.hint");
  }

  protected override onBackButton(): void {
    if (this.#pickSlot) {
      this.message = this.#turnTo(undefined);
      this.render();
    } else {
      this.close();
    }
  }

  /** Back on the overview the cursor is on the slot whose cards were listed. */
  #turnTo(slot: RevelationSlot | undefined): "" {
    const cursor = slot ? 0 : REVELATION_SLOTS.indexOf(this.#pickSlot!);
    this.#pickSlot = slot;
    this.changePage(cursor);
    return "";
  }

  #wornIn(slot: RevelationSlot): RevelationCard | undefined {
    return revelationEquipOf(this.data, this.rootId, slot);
  }

  protected buildRows(): Row[] {
    return this.#pickSlot ? this.#buildPickRows(this.#pickSlot) : REVELATION_SLOTS.map((slot) => this.#slotRow(slot));
  }

  #slotRow(slot: RevelationSlot): Row {
    const card = this.#wornIn(slot);
    const words = { slot: revelationSlotName(slot), n: revelationEquipCount(this.data, this.rootId) };
    return {
      label: say("equip.slot", words),
      state: card ? `${revelationRarityName(card.rarity)} ${levelText(card.level)}` : say("equip.bare", words),
      stateStyle: card ? revelationRarityStyle(card.rarity) : SUMMARY_GRAY,
      detail: card ? `${revelationCardLabel(card)}\n${say("equip.change", words)}` : say("equip.bareDetail", words),
      run: () => this.#turnTo(slot),
    };
  }

  #buildPickRows(slot: RevelationSlot): Row[] {
    const worn = this.#wornIn(slot);
    const wornAnywhere = equippedRevelationUids(this.data);
    const rankOf = ({ uid }: RevelationCard): number => (uid === worn?.uid ? 0 : wornAnywhere.has(uid) ? 1 : 2);
    const cards = this.data.revelationCards
      .filter((card) => card.slot === slot)
      .sort((a, b) => rankOf(a) - rankOf(b) || bestCardFirst(a, b));
    const shown = applyRevelationFilter(cards, getSharedRevelationFilter());
    const words = { slot: revelationSlotName(slot), n: cards.length };
    const rows: Row[] = [
      {
        label: say("equip.back.label"),
        state: say("equip.back.state", words),
        detail: say("equip.back.detail"),
        run: () => this.#turnTo(undefined),
      },
      filterRow(say("equip.filterDetail"), () => {
        this.cursor = 0;
        this.refresh();
      }),
      ...shown.map((card) => this.#cardRow(card, wornAnywhere.has(card.uid))),
    ];
    if (shown.length === 0) {
      const lack = cards.length > 0 ? "equip.filteredOut" : "equip.noCards";
      rows.push(noticeRow(say(`${lack}.label`, words), say(`${lack}.detail`, words), say(`${lack}.state`, words)));
    }
    if (worn) {
      rows.push({
        label: say("equip.takeOff.label", words),
        state: revelationCardLabel(worn),
        detail: say("equip.takeOff.detail"),
        run: () => this.#assign(worn, false),
      });
    }
    return rows;
  }

  #cardRow(card: RevelationCard, isWorn: boolean): Row {
    const { uid } = card;
    const ownerId = isWorn ? revelationOwnerOf(this.data, uid) : undefined;
    const wearer = ownerId === undefined ? "nobody" : ownerId === this.rootId ? "self" : "other";
    const owner = ownerId === undefined ? "" : speciesNameOf(ownerId);
    const describe = (): string => {
      const words = { ...wordsOf(card), owner };
      const main = isRevelationPctStat(card.main) ? "percent" : "flat";
      const lines = [`equip.main.${main}`, `equip.subs.${subsKindOf(card)}`, `equip.action.${wearer}`];
      return lines.map((line) => say(line, words)).join("\n");
    };
    return cardRow(card, describe, {
      uid,
      state: say(`equip.state.${wearer}`, { owner }),
      stateStyle: { nobody: WINDOW, self: SUMMARY_GOLD, other: SUMMARY_RED }[wearer],
      run: () => this.#assign(card, wearer !== "self"),
    });
  }

  #assign({ slot, uid }: RevelationCard, isPutOn: boolean): string {
    const message = this.settle(assignRevelation(this.data, this.rootId, slot, isPutOn ? uid : null));
    this.follow((row) => row.uid === uid);
    return message;
  }

  protected drawPanel(row: Row): void {
    if (this.#pickSlot) {
      this.#drawPickPanel(this.#pickSlot, findRevelationCard(this.data, row.uid));
    } else {
      this.#drawOverview();
    }
  }

  #drawOverview(): void {
    const { panel, data } = this;
    const bonus = revelationBonusOf(data, this.rootId);
    const stored = { n: data.revelationCards.length, size: REVELATION_WAREHOUSE_SIZE };
    panel.text(2, 1, say("equip.worn", { n: bonus.cards }), { style: SUMMARY_GOLD, size: small, width: 90 });
    panel.text(96, 2, say("equip.stored", stored), { style: TextStyle.MONEY, size: tiny, width: 80 });
    bonusLines(bonus).forEach(([label, value], i) => {
      const [x, y] = [i < 6 ? 2 : 80, 14 + 9.5 * (i % 6)];
      panel.text(x, y, label, { style: SUMMARY_GRAY, size: tiny, width: 26 });
      panel.text(x + 28, y, value, { size: tiny, width: 48 });
    });
    REVELATION_SLOTS.forEach((slot, i) => {
      if (this.#wornIn(slot)) {
        panel.put(addRevelationCardIcon(170, 20 + 15 * i, slot === RevelationSlot.SPACE, 0.45));
      }
    });
    const sets = bonus.setList.map(revelationSetBonusSummary).join(WIDE_GAP);
    panel.text(2, 71, say("equip.critNote"), { style: SUMMARY_GRAY, size: tiny, width: 158 });
    panel.text(2, 81, say("equip.sets", { sets: sets || say("equip.noSets") }), {
      style: goldIf(!!sets, SUMMARY_GRAY),
      size: tiny,
      width: 158,
    });
    panel.text(2, 91, say("equip.setNote"), { style: SUMMARY_GRAY, size: tiny });
  }

  #drawPickPanel(slot: RevelationSlot, card: RevelationCard | undefined): void {
    const { panel } = this;
    const worn = this.#wornIn(slot);
    const heading = panel.text(2, 1, say("equip.slot", { slot: revelationSlotName(slot) }), {
      style: SUMMARY_GOLD,
      size: small,
      width: 40,
    });
    const current = say("equip.current", { label: worn ? revelationCardLabel(worn) : say("equip.nothing") });
    panel.text(heading.displayWidth + 8, 2, current, { style: goldIf(!!worn, SUMMARY_GRAY), size: tiny });
    const face = card ?? worn;
    if (face) {
      drawCardFace(panel, face);
    }
    if (!card) {
      panel.paragraph(2, 14, say("equip.pickOne"), { style: WINDOW, width: CARD_TEXT_WIDTH, maxLines: 4 });
      return;
    }
    const need = card.set ? say("equip.needs", { kind: revelationSpecialSetKindName(card.set) }) : "";
    const words = { ...wordsOf(card), need };
    panel.text(2, 16, say("equip.mainStat", words), { style: SUMMARY_GOLD, size: tiny, width: CARD_TEXT_WIDTH });
    panel.text(2, 26, say("equip.atCap", words), { style: SUMMARY_GRAY, size: tiny, width: CARD_TEXT_WIDTH });
    drawSubStats(panel, 38, card, say("equip.noSubsYet"));
  }
}
registerScreen(UiMode.ERYOU_REVELATION, () => new EryouRevelationUiHandler(UiMode.ERYOU_REVELATION), {
  menuButton: "leaves",
});

function bonusLines(bonus: RevelationBonus): [label: string, value: string][] {
  const percent = (fraction: number): string => writePercent(fraction, 1);
  const raise = (stat: PermanentStat): string => {
    const [fraction, points] = revelationRaiseOf(bonus, stat);
    return say("equip.raise", { points, percent: percent(fraction) });
  };
  return [
    [revelationStatLabel("atkFlat"), raise(Stat.ATK)],
    [revelationStatLabel("spatkFlat"), raise(Stat.SPATK)],
    [revelationStatLabel("defFlat"), raise(Stat.DEF)],
    [revelationStatLabel("spdefFlat"), raise(Stat.SPDEF)],
    [revelationStatLabel("hpFlat"), raise(Stat.HP)],
    [revelationStatLabel("spdFlat"), raise(Stat.SPD)],
    [revelationStatLabel("critRate"), percent(bonus.critRate)],
    [revelationStatLabel("critDmg"), say("equip.critDamage", { percent: percent(bonus.critDmg) })],
    [revelationStatLabel("dmgBonus"), percent(bonus.dmgBonus)],
    [revelationStatLabel("penetration"), percent(bonus.penetration)],
  ];
}

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_REVELATION]: EryouSubScreenRequest;
  }
}
