import type Phaser from "phaser";
import type { ConstellationController } from "../../constellations/controller";
import { Button } from "../../core/enums/button";
import type { Nature } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { loadStarterPreferences } from "../../save/starter-preferences";
import type { EryouActionResult } from "../result";
import { ownPt } from "../roster/costs";
import { eryouFighterOf } from "../run/identity";
import { eryouBackdrop, eryouWindow } from "./kit/frames";
import { EryouList, type EryouListRow } from "./kit/list";
import { EryouPanel } from "./kit/panel";
import { eryouText, EryouTextSize, fitText, wrappedAt } from "./kit/text";
import { EryouTitleBand } from "./kit/title-band";
import { selectedSpeciesOf } from "./looks";
import { EryouScreen, isBackSwipe } from "./screen";

export interface EryouSubScreenRow extends Omit<EryouListRow, "kind" | "icon"> {
  /** Stands in the bottom band while there is no message. */
  detail: string;
  /** Answers the message to show; an empty one clears the last. */
  run(): string;
  /** It may be held, and tapped as fast as one likes. */
  repeats?: boolean;
  /** Nothing leads back from it. */
  isFinal?: boolean;
}

export interface EryouSubScreenRequest {
  rootId: SpeciesId;
  onChanged?: (message: string) => void;
  onClosed?: () => void;
  /** Makes the controller of the line's constellation screen, which calls back when that closes. */
  constellation?: (onClosed: () => void) => ConstellationController | undefined;
  startCursor?: number;
}

const BAND_WIDTH = 306;

/** A screen that works on one line of the roster: rows on the left, a panel on the right, the row's story below. */
export abstract class EryouSubScreenHandler<
  Row extends EryouSubScreenRow = EryouSubScreenRow,
> extends EryouScreen<EryouSubScreenRequest> {
  protected request!: EryouSubScreenRequest;
  protected message = "";
  protected currentRows: Row[] = [];
  protected list!: EryouList;
  protected panel!: EryouPanel;
  /** The row with which a held key goes on, as it has been pressed there. */
  #heldRow?: number;
  #titleBand!: EryouTitleBand;
  #band!: Record<"label" | "state" | "detail" | "hint", Phaser.GameObjects.Text>;

  protected abstract screenTitle(): string;

  /** From the present data, at every redraw. */
  protected abstract buildRows(): Row[];

  /** Into the wiped `panel`. */
  protected abstract drawPanel(row: Row | undefined, rows: Row[]): void;

  protected fullTitle(): string {
    return `${this.screenTitle()} · ${this.species().name}`;
  }

  protected keyHint(): string {
    return t("eryou/screens:keyHint");
  }

  protected onSelectionChanged(): void {}

  /** Something lies over the bottom band, which then shows only the hint. */
  protected isBandCovered(): boolean {
    return false;
  }

  protected onBackButton(): void {
    this.close();
  }

  setup(): void {
    this.#titleBand = new EryouTitleBand(() => this.ifOpen(() => this.onBackButton()));
    this.list = new EryouList(4, 26, 118, 102, {
      onSelect: (index) => this.#select(index),
    });
    this.panel = new EryouPanel(131, 26, 184);
    this.#band = {
      label: eryouText(7, 135.5, "", { style: TextStyle.SUMMARY_GOLD }),
      state: eryouText(313, 136, "", { size: EryouTextSize.small }).setOrigin(1, 0),
      detail: eryouText(7, 146, "", { size: 44, ...wrappedAt(BAND_WIDTH, 3) }),
      hint: eryouText(313, 169.5, "", { size: EryouTextSize.tiny }).setOrigin(1, 0).setAlpha(0.85),
    };
    this.createContainer(`eryou-screen-${this.mode}`, [
      eryouBackdrop(),
      this.#titleBand,
      eryouWindow(0, 22, 126, 110),
      eryouWindow(126, 22, 194, 110),
      eryouWindow(0, 132, 320, 48),
      this.list,
      this.panel,
      ...Object.values(this.#band),
    ]);
  }

  override show(request: EryouSubScreenRequest): boolean {
    this.request = request;
    this.cursor = Math.max(0, request.startCursor ?? 0);
    this.#heldRow = undefined;
    super.show(request);
    this.message = "";
    this.render();
    return true;
  }

  override refresh(): void {
    if (this.isOpen()) {
      this.changePage();
      this.render();
    }
  }

  protected render(): void {
    if (!this.container.visible) {
      return;
    }
    const { candy, goldCandy } = this.data;
    this.#titleBand.write(this.fullTitle(), t("eryou/screens:resources", { candy, goldCandy, pt: ownPt() }), 158);
    this.currentRows = this.buildRows();
    this.cursor = this.list.setRows(this.currentRows, this.cursor).getCursor();
    const row = this.currentRows.at(this.cursor);
    fitText(this.#band.label, row?.label ?? "", 192);
    fitText(this.#band.state, row?.state ?? "", 115.2);
    this.#band.detail.setText(this.message || (row?.detail ?? ""));
    [this.#band.label, this.#band.state, this.#band.detail].forEach((text) => text.setVisible(!this.isBandCovered()));
    fitText(this.#band.hint, this.keyHint(), BAND_WIDTH);
    this.panel.wipe();
    this.drawPanel(row, this.currentRows);
    if (this.getUi().getMode() === this.mode) {
      this.getUi().bringToTop(this.container);
    }
  }

  protected onButton(button: Button): boolean {
    const hasRows = this.currentRows.length > 0;
    switch (button) {
      case Button.UP:
      case Button.DOWN: {
        const moved = this.list.move(button === Button.UP ? -1 : 1);
        if (hasRows && !moved) {
          this.getUi().playError();
        }
        return moved;
      }
      case Button.ACTION:
      case Button.SUBMIT:
        this.confirm();
        return hasRows;
      case Button.CANCEL:
        this.onBackButton();
        return true;
      default:
        return false;
    }
  }

  override isFinal(button: Button): boolean {
    return button === Button.ACTION && !!this.currentRows.at(this.cursor)?.isFinal;
  }

  override repeats(button: Button): boolean {
    return super.repeats(button) || this.#heldRow === this.cursor;
  }

  /** Leaves even a screen whose back button leads to an inner page. */
  protected override onSwipe(dx: number, dy: number): void {
    if (isBackSwipe(dx, dy)) {
      this.close();
    }
  }

  #select(index: number): void {
    this.cursor = index;
    this.message = "";
    this.onSelectionChanged();
    this.getUi().playSelect();
    this.render();
  }

  protected confirm(): void {
    const row = this.currentRows.at(this.cursor);
    if (!row || row.enabled === false) {
      this.getUi().playError();
      return;
    }
    this.message = row.run();
    this.#heldRow = row.repeats ? this.cursor : undefined;
    if (!row.repeats) {
      this.getUi().gate.endTap();
    }
    this.getUi().playSelect();
    this.render();
  }

  /** Where the list sorts itself anew, a second press must not act on another row than the first. */
  protected follow(isChosen: (row: Row) => boolean): void {
    this.cursor = this.buildRows().findIndex(isChosen);
  }

  /** How a row's action ends: what was done is saved and reported, a refusal is heard. Answers the message. */
  protected settle({ ok, message }: EryouActionResult): string {
    if (ok) {
      void globalScene.gameData.saveSystem();
      this.notifyChanged(message);
    } else {
      this.getUi().playError();
    }
    return message;
  }

  protected notifyChanged(message: string): void {
    this.request.onChanged?.(message);
  }

  close(): void {
    this.closeOverlay(this.request.onClosed);
  }

  override clear(): void {
    super.clear();
    this.panel.wipe();
  }

  protected get rootId(): SpeciesId {
    return this.request.rootId;
  }

  /** The stage that takes the field. */
  protected species(): CritterSpecies {
    return selectedSpeciesOf(this.data, this.rootId);
  }

  /** The nature that its next run would give it. */
  protected previewNature(): Nature {
    const preferences = loadStarterPreferences(globalScene.player)[this.rootId] ?? {};
    return eryouFighterOf(getCritterSpecies(this.rootId)!, preferences).nature;
  }
}
