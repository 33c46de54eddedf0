import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { StarterAttributes } from "../../save/starter-preferences";
import type { OptionSelectItem } from "../../ui/options/option-select-item";
import { openList, row } from "../../ui/run/starters/menu-rows";
import type { StarterSelectUiHandler as Screen } from "../../ui/run/starters/starter-select-ui-handler";
import { askYesNo, PURCHASE, tell } from "../questions";

type Values = Record<string, unknown>;

/** Above a message box of two lines. */
const LIST = { yOffset: 2, maxOptions: 7 };

/** What the starter screen's two PT shops have in common: they list, ask, charge and tell, all for one species. */
export class Counter {
  readonly species: CritterSpecies;

  constructor(readonly screen: Screen) {
    this.species = screen.selected!.species;
  }

  get preferences(): StarterAttributes {
    return this.screen.preferencesOf(this.species);
  }

  text(key: string, values?: Values): string {
    return t(`partyUiHandler:${key}`, { speciesName: this.species.name, pt: globalScene.gameData.pt, ...values });
  }

  row(label: string, act: () => unknown): OptionSelectItem {
    return row(this.screen, label, act);
  }

  /** Only to be read. */
  note(key: string): OptionSelectItem {
    return { label: this.text(key), style: TextStyle.SUMMARY_GOLD, keepOpen: true, handler: () => true };
  }

  list(
    header: string,
    rows: OptionSelectItem[],
    startCursor: number,
    last = this.row(this.text("ptClose"), () => {}),
  ): void {
    this.screen.showText(header, { delay: 0 });
    openList(this.screen, rows, { ...LIST, startCursor }, last);
  }

  confirm(key: string, values?: Values, notes?: string): Promise<boolean> {
    return askYesNo(this.text(key, values), { notes, ...PURCHASE });
  }

  /** Asks, and takes the price. Answers whether it was paid. */
  async charge(
    key: string,
    price: number,
    { notes, ...values }: Values & { notes?: string } = {},
    pay = () => globalScene.gameData.trySpendPt(price),
  ): Promise<boolean> {
    if (!(await this.confirm(key, { price, ...values }, notes))) {
      return false;
    }
    const isPaid = pay();
    if (!isPaid) {
      globalScene.ui.playError();
      await this.tell("ptInsufficient", { price });
    }
    return isPaid;
  }

  /** What was bought is saved together with what it cost, and the panel shows it. */
  handOver(changes: StarterAttributes = {}): void {
    this.screen.change(changes);
    this.screen.saveNow();
    globalScene.playSound("se/buy");
  }

  /** Stands until it is answered, or else for so long. */
  async tell(key: string, values?: Values, milliseconds?: number): Promise<void> {
    const text = this.text(key, values);
    if (milliseconds) {
      this.screen.blockInput = true;
      await tell(text, milliseconds);
      this.screen.comeBack();
    } else {
      await new Promise<void>((resolve) => this.screen.showNotice(text, resolve));
    }
  }
}
