import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { PartyUiMode } from "../../core/enums/menus";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { getEncounter } from "../../encounters/current";
import type { MysteryEncounterOption, OptionSelectSettings } from "../../encounters/option";
import { getEncounterText } from "../../encounters/texts";
import { addChoiceZone } from "../battle/pointing";
import { registerScreen } from "../screens";
import { addTextObject } from "../text/text";
import { UiHandler } from "../ui-handler";
import { addOptionLabel, getNeighbour, getOptionPlace } from "./option-grid";
import { BestiaryBadge, DescriptionPanel, TooltipPanel } from "./panels";

/** The first encounter ever must not be chosen by the press that dismissed its intro. */
const FIRST_BLOCK_MS = 1000;
const FADED = 0.5;

/** An encounter's situation and its options. The cursor's last place is the button that shows the party. */
export class MysteryEncounterUiHandler extends UiHandler<OptionSelectSettings> {
  overrideSettings: OptionSelectSettings = {};
  encounterOptions: MysteryEncounterOption[] = [];
  optionsMeetsReqs: boolean[] = [];
  blockInput = true;

  #options!: Phaser.GameObjects.Container;
  #arrow!: Phaser.GameObjects.Image;
  #labels: Phaser.GameObjects.Text[] = [];
  #viewPartyX = 0;
  #description!: DescriptionPanel;
  #tooltip!: TooltipPanel;
  #badge!: BestiaryBadge;

  constructor() {
    super(UiMode.MYSTERY_ENCOUNTER);
  }

  get viewPartyIndex(): number {
    return this.encounterOptions.length;
  }

  setup(): void {
    this.#options = globalScene.add.container(12, -38.7);
    this.#arrow = globalScene.add.image(0, 0, "cursor").setVisible(false);
    this.#badge = new BestiaryBadge();
    this.#description = new DescriptionPanel();
    this.#tooltip = new TooltipPanel();
    this.getUi().add([this.#badge, this.#description, this.#tooltip, this.#options, this.#arrow]);
  }

  override show(settings: OptionSelectSettings): boolean {
    super.show(settings);
    const encounter = getEncounter();
    this.overrideSettings = settings;
    this.encounterOptions = settings.overrideOptions ?? encounter.options;
    this.optionsMeetsReqs = this.encounterOptions.map((option) => option.meetsRequirements());
    this.getUi().getMessageHandler().clearText();
    this.displayEncounterOptions();
    if (!settings.hideDescription) {
      this.#description.show(encounter, settings.slideInDescription ?? true);
    }
    this.#badge.setVisible(true);
    this.#arrow.setVisible(true);
    this.setCursor(settings.startingCursorIndex ?? 0);
    if (this.blockInput) {
      globalScene.time.delayedCall(fixedInt(FIRST_BLOCK_MS), () => this.unblockInput());
    }
    return true;
  }

  override isFinal(button: Button): boolean {
    return button === Button.ACTION && this.cursor !== this.viewPartyIndex;
  }

  processInput(button: Button): boolean {
    const phase = globalScene.getCurrentPhase();
    if (!phases.is(phase, "MysteryEncounterPhase") || phase.isDecided) {
      return false;
    }
    let isUsed = false;
    if (button !== Button.ACTION) {
      isUsed = this.setCursor(getNeighbour(this.encounterOptions.length, this.cursor, button));
    } else if (this.cursor === this.viewPartyIndex) {
      this.#showParty();
      isUsed = true;
    } else if (!this.blockInput && !this.isDisabled(this.cursor)) {
      isUsed = phase.handleOptionSelect(this.encounterOptions[this.cursor]!, this.cursor);
      if (!isUsed) {
        this.getUi().playError();
      }
    }
    if (isUsed) {
      this.getUi().playSelect();
    }
    return isUsed;
  }

  override setCursor(cursor: number): boolean {
    const moved = super.setCursor(cursor);
    if (cursor === this.viewPartyIndex) {
      this.#arrow.setPosition(this.#viewPartyX - 4, this.#options.y - 17);
    } else {
      const [x, y] = getOptionPlace(this.encounterOptions.length, cursor);
      this.#arrow.setPosition(this.#options.x + x - 4.5, this.#options.y + y + 7);
    }
    if (moved || !this.#tooltip.visible) {
      this.displayOptionTooltip();
    }
    return moved;
  }

  isDisabled(index: number): boolean {
    return !this.optionsMeetsReqs[index] && this.encounterOptions[index]!.canBeDisabled;
  }

  displayEncounterOptions(): void {
    this.#options.removeAll(true);
    // A single row has the window to itself.
    const height = this.encounterOptions.length > 2 ? 16 : 32;
    this.#labels = this.encounterOptions.map((option, i) => {
      const [x, y] = getOptionPlace(this.encounterOptions.length, i);
      const label = addOptionLabel(x, y, getLabel(option, this.optionsMeetsReqs[i]!));
      this.#options.add([label, this.#addZone(i, [x - 8, y + 8 - height / 2, 100, height])]);
      return label;
    });
    this.#fadeLabels();

    const button = addTextObject(0, -24, t("mysteryEncounterMessages:view_party_button"), TextStyle.PARTY);
    // It stands on the field, whose ground may be pale.
    button.setShadow(0, 0).setStroke("#2a2434", 12);
    button.x = 304 - button.displayWidth - this.#options.x + 8;
    this.#viewPartyX = this.#options.x + button.x - 2;
    this.#options.add([button, this.#addZone(this.viewPartyIndex, [button.x - 10, -28, button.displayWidth + 18, 18])]);
  }

  displayOptionTooltip(): void {
    const option = this.encounterOptions[this.cursor];
    const { buttonTooltip, disabledButtonTooltip } = option?.dialogue ?? {};
    this.#tooltip.show((option && this.isDisabled(this.cursor) && disabledButtonTooltip) || buttonTooltip);
    this.#badge.slide(!!option?.hasBestiaryProgress);
  }

  unblockInput(): void {
    this.blockInput = false;
    this.#fadeLabels();
  }

  override clear(): void {
    super.clear();
    this.overrideSettings = {};
    this.#options.removeAll(true);
    this.#labels = [];
    this.#arrow.setVisible(false);
    this.#badge.hide();
    this.#description.hide();
    this.#tooltip.hide();
    this.getUi().getMessageHandler().clearText();
  }

  #fadeLabels(): void {
    this.#labels.forEach((label, i) => label.setAlpha(this.blockInput || this.isDisabled(i) ? FADED : 1));
  }

  #addZone(index: number, area: Parameters<typeof addChoiceZone>[0]): Phaser.GameObjects.Zone {
    const atOnce = index === this.viewPartyIndex;
    return addChoiceZone(area, { mode: UiMode.MYSTERY_ENCOUNTER, select: () => this.setCursor(index), atOnce });
  }

  #showParty(): void {
    const ui = this.getUi();
    const settings = { ...this.overrideSettings, slideInDescription: false, startingCursorIndex: this.viewPartyIndex };
    const choose = (): void => void ui.setMode(UiMode.MYSTERY_ENCOUNTER, settings);
    void ui.setMode(UiMode.PARTY, { purpose: PartyUiMode.CHECK, choose });
  }
}
registerScreen(UiMode.MYSTERY_ENCOUNTER, () => new MysteryEncounterUiHandler(), { menuButton: "covers" });

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.MYSTERY_ENCOUNTER]: OptionSelectSettings;
  }
}

function getLabel({ dialogue = {}, canBeSpecial }: MysteryEncounterOption, isMet: boolean): string {
  const key = (!isMet && dialogue.disabledButtonLabel) || dialogue.buttonLabel;
  const style = isMet && canBeSpecial ? TextStyle.ME_OPTION_SPECIAL : (dialogue.style ?? TextStyle.ME_OPTION_DEFAULT);
  return getEncounterText(key ?? "-", style);
}
