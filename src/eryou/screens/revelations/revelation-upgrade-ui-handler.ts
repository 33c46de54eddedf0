import type { RevelationRarity } from "../../../core/enums/eryou";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { levelText } from "../../../core/text/labelled";
import { registerScreen } from "../../../ui/screens";
import {
  isSpaceRevelationCard,
  REVELATION_RARITIES,
  type RevelationCard,
  revelationMaxLevelOf,
  rulesOfRarity,
} from "../../revelations/card";
import { equippedRevelationUids } from "../../revelations/equip";
import { applyRevelationFilter, getSharedRevelationFilter } from "../../revelations/filter";
import { defaultRevelationFodderAllowed, planRevelationFodder } from "../../revelations/fodder";
import { revelationCardLabel, revelationRarityName } from "../../revelations/names";
import { resetRevelation, revelationUpgradeCost, upgradeRevelationCardBy } from "../../revelations/upgrade";
import { findRevelationCard, toggleRevelationLock } from "../../revelations/warehouse";
import { ownPt } from "../../roster/costs";
import { goldIf, revelationRarityStyle, WIDE_GAP } from "../kit/text";
import { noticeRow } from "../notice-row";
import { EryouSubScreenHandler, type EryouSubScreenRequest, type EryouSubScreenRow } from "../sub-screen";
import { bestCardFirst, cardRow, filterRow, say, subsKindOf, toggle, wordsOf } from "./card-view";
import { drawCardPanel, drawWarehousePanel, nextNodeOf } from "./upgrade-panels";

type Row = EryouSubScreenRow;

const { WINDOW, SUMMARY_GRAY, SUMMARY_GREEN, SUMMARY_RED } = TextStyle;

/** The whole warehouse, and what can be done to one of its cards. */
export class EryouRevelationUpgradeUiHandler extends EryouSubScreenHandler {
  #targetUid?: number;
  /** The rarities that may be eaten. Never saved. */
  readonly #allowed = defaultRevelationFodderAllowed();
  #resetArmed = false;

  protected screenTitle(): string {
    return say("upgrade.title");
  }

  protected override fullTitle(): string {
    return this.screenTitle();
  }

  protected override keyHint(): string {
    return say(this.#target ? "upgrade.cardHint" : "upgrade.hint");
  }

  override show(request: EryouSubScreenRequest): boolean {
    this.#targetUid = undefined;
    this.#resetArmed = false;
    return super.show(request);
  }

  protected override onSelectionChanged(): void {
    this.#resetArmed = false;
  }

  protected override onBackButton(): void {
    if (this.#target) {
      this.message = this.#backToList();
      this.render();
    } else {
      this.close();
    }
  }

  /** None on the list, to which the screen also goes back when the card is gone. */
  get #target(): RevelationCard | undefined {
    return findRevelationCard(this.data, this.#targetUid);
  }

  #turnTo(uid: number | undefined, cursor = 0): "" {
    this.#targetUid = uid;
    this.#resetArmed = false;
    this.changePage(cursor);
    return "";
  }

  /** To where the card stands now. */
  #backToList(): "" {
    return this.#turnTo(undefined, 1 + this.#shownCards.findIndex(({ uid }) => uid === this.#targetUid));
  }

  get #shownCards(): RevelationCard[] {
    return applyRevelationFilter(this.data.revelationCards, getSharedRevelationFilter()).sort(bestCardFirst);
  }

  protected buildRows(): Row[] {
    const card = this.#target;
    return card ? this.#buildCardRows(card) : this.#buildListRows();
  }

  protected drawPanel(): void {
    const card = this.#target;
    if (card) {
      drawCardPanel(this.panel, this.data, card, this.#allowed);
    } else {
      drawWarehousePanel(this.panel, this.data);
    }
  }

  #buildListRows(): Row[] {
    const cards = this.data.revelationCards;
    const worn = equippedRevelationUids(this.data);
    const filter = filterRow(say("upgrade.filterDetail"), () => {
      this.cursor = 0;
      this.refresh();
    });
    const shown = this.#shownCards;
    if (shown.length > 0) {
      return [filter, ...shown.map((card) => this.#listRow(card, worn.has(card.uid)))];
    }
    const lack = cards.length > 0 ? "upgrade.filteredOut" : "upgrade.noCards";
    return [filter, noticeRow(say(`${lack}.label`), say(`${lack}.detail`), say(`${lack}.state`, { n: cards.length }))];
  }

  #listRow(card: RevelationCard, isWorn: boolean): Row {
    const marks = [isWorn && say("equip.state.self"), card.locked && say("upgrade.locked.state")];
    const describe = (): string => {
      const { node, kind } = nextNodeOf(card);
      const lines = ["upgrade.main", `upgrade.subs.${subsKindOf(card)}`, `upgrade.next.${kind}`];
      return lines.map((line) => say(line, { ...wordsOf(card), node })).join("\n");
    };
    return cardRow(card, describe, {
      state: marks.filter(Boolean).join(" · "),
      stateStyle: goldIf(isWorn),
      run: () => this.#turnTo(card.uid, firstRowFor(card)),
    });
  }

  #buildCardRows(card: RevelationCard): Row[] {
    return [
      ...this.#upgradeRows(card),
      ...(isSpaceRevelationCard(card) ? [] : [this.#resetRow(card)]),
      this.#lockRow(card),
      ...REVELATION_RARITIES.map((rarity) => this.#fodderRow(rarity)),
      { label: say("upgrade.back.label"), detail: say("upgrade.back.detail"), run: () => this.#backToList() },
    ];
  }

  #upgradeRows(card: RevelationCard): Row[] {
    const cap = revelationMaxLevelOf(card);
    const { node, kind } = nextNodeOf(card);
    if (node === undefined) {
      return [];
    }
    const words = { ...wordsOf(card), node };
    return [
      this.#upgradeRow(card, card.level + 1, say("upgrade.byOne"), ""),
      this.#upgradeRow(card, node, say("upgrade.toNode", words), say(`upgrade.atNode.${kind}`, words)),
      this.#upgradeRow(card, cap, say("upgrade.toCap", words), say("upgrade.atOnce")),
    ];
  }

  #upgradeRow(card: RevelationCard, to: number, label: string, extra: string): Row {
    const { uid, level } = card;
    const { data } = this;
    const { pt, fodderValue: points } = revelationUpgradeCost(card, to - level);
    const plan = planRevelationFodder(data.revelationCards, equippedRevelationUids(data), uid, points, this.#allowed);
    const enabled = ownPt() >= pt && plan.enough;
    const overflow = plan.overflow > 0 ? say("upgrade.overflow", { n: plan.overflow }) : "";
    const cards = plan.cards.map(revelationCardLabel).join(say("fuse.between")) || say("upgrade.noFodder");
    const lacks = [
      ownPt() < pt && say("upgrade.ptShort"),
      !plan.enough && say("upgrade.fodderShort", { points: plan.value }),
    ];
    // The band shows three lines: what is lacking and what is lost for good come first.
    const lines = [
      lacks.filter(Boolean).join(WIDE_GAP),
      say("upgrade.eats", { n: plan.cards.length, overflow, cards }),
      say("upgrade.detail", { ...wordsOf(card), to, extra, pt, points, have: ownPt() }),
    ];
    return {
      label,
      state: say("upgrade.cost", { pt, points }),
      stateStyle: enabled ? WINDOW : SUMMARY_RED,
      detail: lines.filter(Boolean).join("\n"),
      enabled,
      isFinal: true,
      run: () => {
        const message = this.settle(upgradeRevelationCardBy(this.data, uid, to - level, this.#allowed));
        const grown = this.#target ?? card;
        if (nextNodeOf(grown).node === undefined) {
          // Whoever raises it level by level presses on after the last one, where the lock has taken the row's place.
          this.changePage(firstRowFor(grown));
        }
        return message;
      },
    };
  }

  #resetRow(card: RevelationCard): Row {
    const stage = this.#resetArmed ? "upgrade.reset.armed" : "upgrade.reset.idle";
    return {
      label: say(`${stage}.label`),
      state: `${levelText(card.level)} → ${levelText(1)}`,
      stateStyle: SUMMARY_RED,
      detail: `${say(`${stage}.note`)} ${say("upgrade.reset.detail", wordsOf(card))}`,
      isFinal: true,
      run: () => {
        if (this.#resetArmed) {
          this.#turnTo(undefined, this.cursor);
          return this.settle(resetRevelation(this.data, card.uid));
        }
        this.#resetArmed = true;
        this.changePage();
        return say("upgrade.reset.ask");
      },
    };
  }

  #lockRow({ uid, locked }: RevelationCard): Row {
    const lock = locked ? "upgrade.locked" : "upgrade.unlocked";
    return {
      label: say(`${lock}.label`),
      state: say(`${lock}.state`),
      stateStyle: goldIf(!!locked, SUMMARY_GRAY),
      detail: say(`${lock}.detail`),
      isFinal: locked,
      run: () => this.settle(toggleRevelationLock(this.data, uid)),
    };
  }

  #fodderRow(rarity: RevelationRarity): Row {
    const allowed = this.#allowed;
    const names = REVELATION_RARITIES.filter((other) => allowed.has(other)).map(revelationRarityName);
    const words = {
      rarity: revelationRarityName(rarity),
      points: rulesOfRarity(rarity).fodderValue,
      names: names.join(" / ") || say("upgrade.fodder.nothing"),
    };
    return {
      label: say("upgrade.fodder.label", words),
      labelStyle: revelationRarityStyle(rarity),
      state: say(allowed.has(rarity) ? "upgrade.fodder.on" : "upgrade.fodder.off"),
      stateStyle: allowed.has(rarity) ? SUMMARY_GREEN : SUMMARY_GRAY,
      detail: say("upgrade.fodder.detail", words),
      run: () => say(toggle(allowed, rarity) ? "upgrade.fodder.allowed" : "upgrade.fodder.spared", words),
    };
  }
}

/** Where nothing is left to upgrade, the reset stands first: two taps meant for the row below it would lose all levels. */
const firstRowFor = (card: RevelationCard): number =>
  nextNodeOf(card).node === undefined && !isSpaceRevelationCard(card) ? 1 : 0;

registerScreen(
  UiMode.ERYOU_REVELATION_UPGRADE,
  () => new EryouRevelationUpgradeUiHandler(UiMode.ERYOU_REVELATION_UPGRADE),
  { menuButton: "leaves" },
);

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_REVELATION_UPGRADE]: EryouSubScreenRequest;
  }
}
