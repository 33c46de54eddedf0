import { Button } from "../../../core/enums/button";
import type { RevelationSlot } from "../../../core/enums/eryou";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { registerScreen } from "../../../ui/screens";
import { REVELATION_SET_SLOTS, type RevelationCard } from "../../revelations/card";
import { equippedRevelationUids } from "../../revelations/equip";
import { byLevelAndAge } from "../../revelations/fodder";
import { revelationCardLabel, revelationSetKeyName, revelationSlotName } from "../../revelations/names";
import { revelationAttrTypeName, revelationSpecialSetTeamBonusShort } from "../../revelations/set-texts";
import { REVELATION_SET_KEYS, type RevelationSetKey } from "../../revelations/sets";
import {
  REVELATION_SYNTHESIS_COST,
  type RevelationSynthesisOption,
  revelationSynthesisOptions,
  revelationSynthesisPool,
  synthesizeRevelation,
} from "../../revelations/synthesis";
import { concludeAction } from "../conclude";
import { eryouBackdrop, eryouWindow } from "../kit/frames";
import { addRevelationCardIcon } from "../kit/icons";
import { EryouList, type EryouListRow } from "../kit/list";
import { EryouPanel } from "../kit/panel";
import { EryouTextSize, goldIf, revelationRarityStyle } from "../kit/text";
import { EryouTitleBand } from "../kit/title-band";
import { EryouScreen, type WayBack } from "../screen";
import { say } from "./card-view";
import { SynthesisQuestion } from "./synthesis-question";

const { MONEY, SUMMARY_GOLD, SUMMARY_GRAY, SUMMARY_GREEN, SUMMARY_RED } = TextStyle;
const { small, tiny } = EryouTextSize;

const COST = REVELATION_SYNTHESIS_COST;
const TEXT_WIDTH = 118;
const LINE = 9.5;

/** Five gold cards make one of a chosen slot and set. */
export class EryouRevelationSynthesisUiHandler extends EryouScreen<WayBack> {
  /** Once it is chosen, the list shows the sets. */
  #targetSlot?: RevelationSlot;
  #message = "";
  #question?: SynthesisQuestion;
  #onBack!: () => void;
  #titleBand!: EryouTitleBand;
  #list!: EryouList;
  #panel!: EryouPanel;

  setup(): void {
    this.#titleBand = new EryouTitleBand(() => this.close());
    this.#list = new EryouList(4, 27, 182, 148, {
      onSelect: () => {
        this.getUi().playSelect();
        this.#render();
      },
    });
    this.#panel = new EryouPanel(190, 22, 6 + TEXT_WIDTH);
    this.createContainer("eryou-revelation-synthesis", [
      eryouBackdrop(),
      this.#titleBand,
      eryouWindow(0, 22, 190, 158),
      eryouWindow(190, 22, 130, 141),
      eryouWindow(190, 163, 130, 17),
      this.#panel,
      this.#list,
    ]);
  }

  override show(request: WayBack): boolean {
    this.#onBack = request.onBack;
    this.#message = "";
    this.#targetSlot = undefined;
    this.#dropQuestion();
    super.show(request);
    this.#render();
    return true;
  }

  override isFinal(button: Button): boolean {
    return button === Button.ACTION && !!this.#question?.isYes;
  }

  protected onButton(button: Button): boolean {
    if (this.#question) {
      return this.#question.processInput(button);
    }
    switch (button) {
      case Button.UP:
      case Button.DOWN:
        return this.#list.move(button === Button.UP ? -1 : 1);
      case Button.ACTION:
      case Button.SUBMIT:
        this.#confirm();
        return true;
      case Button.CANCEL:
        if (this.#targetSlot) {
          this.#turnTo(undefined);
        } else {
          this.close();
        }
        return true;
      default:
        return false;
    }
  }

  /** The cards that may be spent, in the order in which they would be. */
  get #pool(): RevelationCard[] {
    return revelationSynthesisPool(this.data.revelationCards, equippedRevelationUids(this.data)).sort(byLevelAndAge);
  }

  #confirm(): void {
    const cursor = this.#list.getCursor();
    if (this.#targetSlot) {
      this.#ask(this.#targetSlot, REVELATION_SET_KEYS[cursor]!);
    } else if (this.#pool.length >= COST) {
      this.#turnTo(REVELATION_SET_SLOTS[cursor]);
    } else {
      this.getUi().playError();
    }
  }

  #turnTo(slot: RevelationSlot | undefined): void {
    this.#targetSlot = slot;
    this.#message = "";
    this.#list.setRows([]);
    this.changePage();
    this.getUi().playSelect();
    this.#render();
  }

  #ask(slot: RevelationSlot, setKey: RevelationSetKey): void {
    const labels = this.#pool.slice(0, COST).map(revelationCardLabel);
    this.#question = new SynthesisQuestion(
      [
        say("fuse.ask.spends", { cost: COST }),
        labels.join(say("fuse.between")) || say("fuse.noCards"),
        say("fuse.ask.product", { slot: revelationSlotName(slot), set: revelationSetKeyName(setKey) }),
      ],
      (isYes) => {
        this.#dropQuestion();
        if (isYes) {
          this.#synthesize(slot, setKey);
        }
        this.#render();
      },
    );
    this.container.add(this.#question);
    this.#list.setDragEnabled(false);
    this.changePage();
    this.getUi().playSelect();
  }

  #dropQuestion(): void {
    this.#question?.destroy();
    this.#question = undefined;
    this.#list.setDragEnabled(true);
    this.changePage();
  }

  #synthesize(slot: RevelationSlot, setKey: RevelationSetKey): void {
    const result = synthesizeRevelation(this.data, slot, setKey);
    this.#message = result.message;
    concludeAction(result);
  }

  #render(): void {
    const { data } = this;
    const pool = this.#pool;
    const missing = COST - pool.length;
    const setRow = (key: RevelationSetKey): EryouListRow => ({
      label: revelationSetKeyName(key),
      state: missing > 0 ? say("fuse.missingShort", { n: missing }) : whatFor(key),
      stateStyle: SUMMARY_GRAY,
    });
    const options = revelationSynthesisOptions(data.revelationCards, equippedRevelationUids(data));
    this.#titleBand.write(say("fuse.title", { n: data.revelationCards.length }), "", 0);
    this.#list.setRows(this.#targetSlot ? REVELATION_SET_KEYS.map(setRow) : options.map(slotRow));
    this.#drawPanel(pool);
  }

  #drawPanel(pool: RevelationCard[]): void {
    const panel = this.#panel;
    const cursor = this.#list.getCursor();
    const page = this.#targetSlot ? "fuse.setPage" : "fuse.slotPage";
    const words = {
      slot: revelationSlotName(this.#targetSlot ?? REVELATION_SET_SLOTS[cursor]!),
      set: revelationSetKeyName(REVELATION_SET_KEYS[cursor]),
    };
    const labels = pool.slice(0, COST).map(revelationCardLabel);
    const spare = pool.length - COST;
    panel.wipe();
    panel.text(6, 4, say(`${page}.heading`, words), { style: SUMMARY_GOLD, size: small });
    panel.text(6, 16, say("fuse.spends", { cost: COST, n: pool.length }), { size: tiny });
    labels.forEach((label, i) => panel.text(8, 26 + LINE * i, `・${label}`, { size: tiny }));
    if (labels.length === 0) {
      panel.text(8, 26, `・${say("fuse.noCards")}`, { style: SUMMARY_GRAY, size: tiny });
    }
    let y = 28 + LINE * Math.max(labels.length, 1);
    y += panel.paragraph(6, y, say(`${page}.product`, words), { size: tiny, style: MONEY }) + 2;
    if (spare < 0) {
      panel.text(6, y, say("fuse.missing", { n: -spare }), { style: SUMMARY_RED, size: tiny });
    } else if (spare > 0 && !this.#targetSlot) {
      panel.text(6, y, say("fuse.spare", { n: spare }), { style: SUMMARY_GRAY, size: tiny });
    }
    panel.paragraph(6, y + 11, this.#message, { style: SUMMARY_GREEN });
    panel.put(this.#targetSlot ? null : addRevelationCardIcon(110, 120, false));
    panel.text(6, 145.5, say(`${page}.hint`), { size: tiny });
  }

  close(): void {
    if (this.isOpen()) {
      this.closeOverlay(this.#onBack);
    }
  }

  override clear(): void {
    super.clear();
    this.#panel.wipe();
    this.#dropQuestion();
  }
}
registerScreen(
  UiMode.ERYOU_REVELATION_SYNTHESIS,
  () => new EryouRevelationSynthesisUiHandler(UiMode.ERYOU_REVELATION_SYNTHESIS),
  { menuButton: "leaves" },
);

/** A type's set is for its moves; a special one is named for what four cards do for the team. */
const whatFor = (key: RevelationSetKey): string =>
  typeof key === "number" ? revelationAttrTypeName(key) : revelationSpecialSetTeamBonusShort(key);

function slotRow({ slot, rarity, available, cost, ready }: RevelationSynthesisOption): EryouListRow {
  return {
    label: say("fuse.slot", { slot: revelationSlotName(slot) }),
    labelStyle: revelationRarityStyle(rarity),
    state: say("fuse.available", { available, cost }),
    stateStyle: goldIf(ready, SUMMARY_GRAY),
    enabled: ready,
  };
}

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_REVELATION_SYNTHESIS]: WayBack;
  }
}
