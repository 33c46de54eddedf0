import { constellationLevel } from "../../../constellations/nodes";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { registerScreen } from "../../../ui/screens";
import { heldItemLabel } from "../../items/held-items";
import { eryouDisplayFormOf } from "../../items/tickets";
import { speciesTypesOf } from "../../roster/costs";
import { getOrCreateProgress, levelCapOfProgress, MAX_BREAKTHROUGHS, MAX_LEVEL } from "../../roster/progress";
import { eryouTeamAt, eryouTeamName, getEditingEryouTeamIndex, isJiemingRoot } from "../../roster/teams";
import { eryouSkinKeyForSpecies } from "../../skins/textures";
import { EryouTextSize } from "../kit/text";
import { heldItemIcon, ownStones } from "../looks";
import { EryouSubScreenHandler, type EryouSubScreenRequest, type EryouSubScreenRow } from "../sub-screen";
import { listTopics, say, type Topic } from "./topics";

const { MONEY, SUMMARY_BLUE, SUMMARY_GRAY, WINDOW } = TextStyle;
const { body, tiny } = EryouTextSize;

const CONSTELLATION_NODES = 6;
/** Right of the portrait. */
const TEXT_X = 52;

/** Sums up one line of the roster, and leads to every page that trains it. */
export class EryouTrainingUiHandler extends EryouSubScreenHandler {
  protected screenTitle(): string {
    return say("title");
  }

  protected buildRows(): EryouSubScreenRow[] {
    const topics = listTopics(this.data, this.rootId);
    const rows = topics.map((topic) => ({ ...topic, run: () => this.#openPage(topic) }));
    return this.request.constellation ? [...rows, this.#constellationRow()] : rows;
  }

  /** The page is current at once, so a second press can't open another. */
  #openPage({ mode, startCursor }: Topic): string {
    void this.getUi().setOverlayMode(mode, {
      rootId: this.rootId,
      startCursor,
      onChanged: (message) => this.notifyChanged(message),
    });
    return "";
  }

  #constellationRow(): EryouSubScreenRow {
    const detail = say("constellation.detail", { stones: ownStones() });
    return {
      label: say("constellation.label"),
      state: `${this.#litNodes}/${CONSTELLATION_NODES}`,
      detail: detail + (isJiemingRoot(this.rootId) ? say("constellation.jieming") : ""),
      run: () => this.#openConstellation(),
    };
  }

  #openConstellation(): string {
    const controller = this.request.constellation?.(() => {
      this.notifyChanged(say("constellation.changed"));
      this.refresh();
    });
    if (!controller) {
      this.getUi().playError();
      return say("constellation.notReady");
    }
    void this.getUi().setOverlayMode(UiMode.PT_CONSTELLATION, controller);
    return "";
  }

  get #litNodes(): number {
    return constellationLevel(globalScene.gameData.ptSoudacheData, this.rootId);
  }

  protected drawPanel(): void {
    const { panel } = this;
    const progress = getOrCreateProgress(this.data, this.rootId);
    const { level, breakthroughs } = progress;
    const cap = levelCapOfProgress(progress);
    this.#drawLook();
    this.#drawTeamPlace();
    panel.text(TEXT_X, 24, say("panel.level", { level, cap }), { style: MONEY });
    panel
      .text(panel.panelWidth - 2, 25, say("panel.top", { top: MAX_LEVEL }), {
        style: SUMMARY_GRAY,
        size: tiny,
        width: 0,
      })
      .setOrigin(1, 0);
    panel.bar(TEXT_X, 34, panel.panelWidth - 54, level / cap, "exp");
    this.#drawPips(48, say("panel.breakthroughs", { breakthroughs }), MAX_BREAKTHROUGHS, breakthroughs);
    this.#drawHeldItem();
    if (this.request.constellation) {
      this.#drawPips(79, say("panel.nodes", { nodes: this.#litNodes }), CONSTELLATION_NODES, this.#litNodes);
    }
    panel.paragraph(2, 92, say("panel.forms", { forms: progress.unlockedForms.length }), {
      size: tiny,
      style: SUMMARY_GRAY,
    });
  }

  #drawLook(): void {
    const { panel } = this;
    const species = this.species();
    const form = eryouDisplayFormOf(this.rootId, species);
    const skin = eryouSkinKeyForSpecies(species.speciesId, form?.formIndex);
    if (!(skin && panel.skinPortrait([24, 20, 48, 42], skin))) {
      panel.species(22, 20, species, 1.1, form?.formIndex);
    }
    speciesTypesOf(species.speciesId).forEach((type, i) => panel.typeBadge(4 + 18 * i, 38, type));
    panel.text(TEXT_X, 2, form?.name ?? species.name, { size: body, width: panel.panelWidth - 54 });
  }

  #drawTeamPlace(): void {
    const index = getEditingEryouTeamIndex();
    const place = eryouTeamAt(this.data, index).indexOf(this.rootId) + 1;
    const role = !place ? "outside" : isJiemingRoot(this.rootId) ? "jieming" : "battler";
    const text = say(`panel.${role}`, { team: eryouTeamName(index), place });
    this.panel.text(TEXT_X, 13, text, { style: place ? SUMMARY_BLUE : SUMMARY_GRAY, size: tiny });
  }

  #drawPips(y: number, label: string, count: number, filled: number): void {
    const text = this.panel.text(2, y, label);
    this.panel.pips(Math.max(54, text.displayWidth + 6), y + 1.5, count, filled, { scale: 0.9, spacing: 9 });
  }

  #drawHeldItem(): void {
    const item = this.data.heldItemAssignments[this.rootId];
    const x = this.panel.itemIcon(1, 60, heldItemIcon(item)) ? 18 : 2;
    const text = item ? say("panel.item", { item: heldItemLabel(item) }) : say("panel.noItem");
    this.panel.text(x, 64, text, { style: item ? WINDOW : SUMMARY_GRAY, size: tiny });
  }
}

registerScreen(UiMode.ERYOU_TRAINING, () => new EryouTrainingUiHandler(UiMode.ERYOU_TRAINING), {
  menuButton: "leaves",
});

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_TRAINING]: EryouSubScreenRequest;
  }
}
