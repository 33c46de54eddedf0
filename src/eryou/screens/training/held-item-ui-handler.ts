import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { t } from "../../../core/text/i18n";
import { registerScreen } from "../../../ui/screens";
import {
  assignHeldItem,
  byItemLabel,
  heldItemAvailable,
  heldItemDescription,
  heldItemLabel,
} from "../../items/held-items";
import { isEryouFormItemId } from "../../items/ids";
import { stockOf } from "../../items/synthesis";
import { isEryouFormChangeActive } from "../../items/tickets";
import { eryouItemSearchText, matchesEryouItemSearch } from "../item-search";
import { EryouTextSize, goldIf } from "../kit/text";
import { heldItemIcon, selectedSpeciesOf } from "../looks";
import { noticeRow } from "../notice-row";
import { EryouSubScreenHandler, type EryouSubScreenRequest, type EryouSubScreenRow } from "../sub-screen";
import { FilterField } from "./filter-field";

interface Row extends EryouSubScreenRow {
  itemId?: string;
}

interface ItemName {
  label: string;
  searchText: string;
}

const { WINDOW, SUMMARY_GOLD, SUMMARY_GRAY } = TextStyle;
const { body, small, tiny } = EryouTextSize;

/** Up and down do as well, into the list. */
const LEAVE_FIELD = new Set([Button.ACTION, Button.SUBMIT, Button.CANCEL]);

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/training:held.${key}`, values);

/** Gives a line an item of the stock to carry, or takes it back. */
export class EryouHeldItemUiHandler extends EryouSubScreenHandler<Row> {
  #query = "";
  #field!: FilterField;
  /** Naming an item means making one, which is too slow for every letter typed. */
  readonly #names = new Map<string, ItemName>();

  protected screenTitle(): string {
    return say("title");
  }

  protected override keyHint(): string {
    return say(this.#field.isTyping ? "hintTyping" : "hint");
  }

  override setup(): void {
    super.setup();
    this.#field = new FilterField(say("search.placeholder"), {
      onText: (text) => this.#takeQuery(text),
      onEnd: () => this.refresh(),
    });
    this.container.add(this.#field);
  }

  override show(request: EryouSubScreenRequest): boolean {
    this.#query = "";
    this.#names.clear();
    this.#field.end();
    return super.show(request);
  }

  override clear(): void {
    super.clear();
    this.#field.end();
  }

  /** Never a key that is typed: the field keeps those. A phone's buttons and a gamepad's work beside it. */
  protected override onButton(button: Button): boolean {
    if (this.#field.isTyping && LEAVE_FIELD.has(button)) {
      this.#field.end();
      return true;
    }
    return super.onButton(button);
  }

  protected override onSelectionChanged(): void {
    this.#field.end();
  }

  protected override isBandCovered(): boolean {
    return this.#field.isTyping;
  }

  #takeQuery(query: string): void {
    if (query !== this.#query) {
      this.#query = query;
      this.cursor = 0;
      this.message = "";
      this.render();
    }
  }

  get #carried(): string | undefined {
    return this.data.heldItemAssignments[this.rootId];
  }

  #nameOf(id: string): ItemName {
    if (!this.#names.has(id)) {
      const label = isEryouFormItemId(id) ? say("formItem", { label: heldItemLabel(id) }) : heldItemLabel(id);
      this.#names.set(id, { label, searchText: eryouItemSearchText(label, id) });
    }
    return this.#names.get(id)!;
  }

  protected buildRows(): Row[] {
    const query = this.#query;
    const carried = this.#carried;
    const items = Object.keys(this.data.heldItems)
      .filter((id) => id === carried || heldItemAvailable(this.data, id) > 0)
      .filter((id) => matchesEryouItemSearch(this.#nameOf(id).searchText, query))
      .map((id) => this.#itemRow(id))
      .sort((a, b) => Number(b.itemId === carried) - Number(a.itemId === carried) || byItemLabel(a, b));
    const rows = [...this.#searchRows(items.length), ...items];
    if (carried) {
      rows.push(this.#takeOffRow(carried));
    }
    if (items.length === 0) {
      const lack = query ? "noMatch" : "noItems";
      rows.push(noticeRow(say(`${lack}.label`, { query }), say(`${lack}.detail`)));
    }
    return rows;
  }

  #searchRows(found: number): Row[] {
    const query = this.#query;
    const { isTyping } = this.#field;
    const search: Row = {
      label: query ? say("search.labelWithQuery", { query }) : say("search.label"),
      state: say(isTyping ? "search.stateTyping" : "search.state", { n: found }),
      detail: say(isTyping ? "search.detailTyping" : "search.detail"),
      run: () => {
        this.#field.begin(query);
        return "";
      },
    };
    const clear: Row = {
      label: say("clear.label"),
      state: query,
      detail: say("clear.detail"),
      run: () => {
        this.#query = "";
        return say("clear.done");
      },
    };
    return query ? [search, clear] : [search];
  }

  #itemRow(id: string): Row {
    const isCarried = id === this.#carried;
    const keepsForm = isCarried && isEryouFormChangeActive(this.data, this.rootId);
    const detail = say(keepsForm ? "item.keepsForm" : isCarried ? "item.carried" : "item.free");
    return {
      itemId: id,
      label: this.#nameOf(id).label,
      state: isCarried ? say("carried") : say("item.available", { n: heldItemAvailable(this.data, id) }),
      stateStyle: goldIf(isCarried),
      detail: isEryouFormItemId(id) ? `${detail}\n${say("item.formNote")}` : detail,
      run: () => this.#assign(id, !isCarried),
    };
  }

  #takeOffRow(id: string): Row {
    const warning = isEryouFormChangeActive(this.data, this.rootId) ? `\n${say("takeOff.warning")}` : "";
    return {
      itemId: id,
      label: say("takeOff.label"),
      state: this.#nameOf(id).label,
      detail: say("takeOff.detail") + warning,
      run: () => this.#assign(id, false),
    };
  }

  #assign(id: string, isGiven: boolean): string {
    const message = this.settle(assignHeldItem(this.data, this.rootId, isGiven ? id : null));
    this.follow((row) => row.itemId === id);
    return message;
  }

  protected drawPanel({ itemId }: Row): void {
    const { panel, data } = this;
    const species = this.species();
    const carried = this.#carried;
    panel.species(15, 12, species, 0.75);
    panel.text(32, 0, species.name, { style: SUMMARY_GOLD, size: body, width: 96 });
    panel.itemIcon(140, 0, heldItemIcon(carried));
    panel
      .text(182, 3, say(carried ? "carried" : "bare"), {
        style: goldIf(!!carried, SUMMARY_GRAY),
        size: small,
        width: carried ? 24 : 48,
      })
      .setOrigin(1, 0);
    panel.text(32, 12, carried ? this.#nameOf(carried).label : say("nothingCarried"), {
      style: WINDOW,
      size: small,
      width: 100,
    });
    if (itemId) {
      this.#drawItem(itemId);
      return;
    }
    const counts = Object.keys(data.heldItems).map((id) => stockOf(data, id));
    panel.paragraph(2, 34, say("stock", { kinds: counts.length, total: counts.reduce((sum, n) => sum + n, 0) }));
  }

  #drawItem(id: string): void {
    const { panel, data } = this;
    const stock = stockOf(data, id);
    const holders = Object.entries(data.heldItemAssignments)
      .filter(([, carried]) => carried === id)
      .map(([line]) => selectedSpeciesOf(data, Number(line)).name);
    const free = Math.max(stock - holders.length, 0);
    panel.itemIcon(3, 29, heldItemIcon(id), 0.75);
    panel.text(32, 29, this.#nameOf(id).label, { style: SUMMARY_GOLD });
    panel.text(32, 39, say("counts", { stock, held: holders.length, free }), { size: tiny });
    panel.bar(32, 48, 150, free / stock);
    const description = heldItemDescription(id);
    if (holders.length > 0) {
      panel.text(2, 57, say("holders", { names: holders.join(say("between")) }), { style: SUMMARY_GRAY, size: tiny });
      panel.paragraph(2, 67, description, { style: WINDOW, width: 180, maxLines: 3 });
    } else {
      panel.paragraph(2, 58, description, { style: WINDOW, width: 180, maxLines: 4 });
    }
  }
}
registerScreen(UiMode.ERYOU_HELD_ITEM, () => new EryouHeldItemUiHandler(UiMode.ERYOU_HELD_ITEM), {
  menuButton: "leaves",
});

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_HELD_ITEM]: EryouSubScreenRequest;
  }
}
