import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import type { SpeciesId } from "../../../core/enums/species-id";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { levelText } from "../../../core/text/labelled";
import { critterPrevolutions } from "../../../data/evolutions/critter-evolutions";
import { allSpecies, getCritterSpecies } from "../../../data/species/all-species";
import { registerScreen } from "../../../ui/screens";
import { isRestrictedSpecies } from "../../dungeons/species";
import { ownPt } from "../../roster/costs";
import { FIRST_LEVEL, getOrCreateProgress, levelCapOf } from "../../roster/progress";
import { isJiemingRoot } from "../../roster/teams";
import { eryouBackdrop, eryouTapZone, eryouWindow } from "../kit/frames";
import { EryouPanel } from "../kit/panel";
import { EryouTextSize } from "../kit/text";
import { selectedSpeciesOf } from "../looks";
import { EryouScreen } from "../screen";
import { startEvolution } from "../training/start-evolution";
import {
  currentActions,
  editedTeam,
  evolutionActions,
  heldItemActions,
  type RosterAction,
  type RosterPanel,
  say,
} from "./actions";

const { MONEY, WINDOW } = TextStyle;
const { small, tiny } = EryouTextSize;

const PAGE = 12;
const LIST_SIZE = 44;
/** Of a panel's rows; there is no room for more. */
const MOST_ACTIONS = 8;

/** The whole roster on one screen: the lines on the left, and all that can be done for one of them on the right. */
export class EryouProgressionUiHandler extends EryouScreen {
  roots: SpeciesId[] = [];
  /** What the keys drive. */
  state: "list" | "action" | RosterPanel = "list";
  message = "";
  #scrollTop = 0;
  #actionCursor = 0;
  #page!: EryouPanel;

  setup(): void {
    this.#page = new EryouPanel(0, 0, 310);
    const frames = [eryouBackdrop(0.98, 0x0b0f1e), eryouWindow(3, 23, 106, 138), eryouWindow(115, 23, 199, 138)];
    this.createContainer("eryou-progression", [...frames, this.#page]);
  }

  override show(): boolean {
    super.show();
    const { unlockedRestricted } = this.data;
    this.roots = allSpecies
      .filter((species) => !isRestrictedSpecies(species) || unlockedRestricted.includes(species.speciesId))
      .map(({ speciesId }) => speciesId)
      .filter((id) => !(id in critterPrevolutions))
      .sort((a, b) => a - b);
    this.cursor = 0;
    this.#enter("list", say("welcome"));
    return true;
  }

  get actions(): RosterAction[] {
    const list = { list: currentActions, action: currentActions, heldItem: heldItemActions, evolve: evolutionActions };
    return list[this.state](this.data, this.roots[this.cursor]).slice(0, MOST_ACTIONS);
  }

  get #isInPanel(): boolean {
    return this.state === "heldItem" || this.state === "evolve";
  }

  override refresh(): void {
    const page = this.#page;
    const { candy, goldCandy } = this.data;
    page.wipe();
    page.text(6, 4, say("title"), { size: 58 });
    page
      .text(314, 4, say("resources", { candy, goldCandy, pt: ownPt() }), { style: MONEY, size: small, width: 0 })
      .setOrigin(1, 0);
    page.text(314, 14, t("eryou/screens:back"), { size: small, width: 0 }).setOrigin(1, 0).setAlpha(0.8);
    this.#onTap(286, 12, 34, 12, () => this.#goBack());
    page.text(6, 170, this.message, { size: LIST_SIZE });
    this.#renderList();
    this.#renderDetail();
  }

  #renderList(): void {
    const { data } = this;
    this.#scrollTop = Phaser.Math.Clamp(this.#scrollTop, this.cursor - PAGE + 1, this.cursor);
    this.roots.slice(this.#scrollTop, this.#scrollTop + PAGE).forEach((root, i) => {
      const index = this.#scrollTop + i;
      const y = 26 + 11 * i;
      const place = editedTeam(data).indexOf(root) + 1;
      const mark = place ? say(isJiemingRoot(root) ? "marks.jieming" : "marks.battler", { place }) : "";
      if (this.state === "list" && index === this.cursor) {
        this.#highlight(6, y, 100, 11);
      }
      const label = `${getCritterSpecies(root)!.name} ${levelText(data.critter[root]?.level ?? FIRST_LEVEL)}${mark}`;
      this.#page.text(8, y + 1.5, label, { size: LIST_SIZE, width: 96 });
      this.#onTap(6, y, 100, 11, () => this.#select(index));
    });
    for (const [arrow, y, rows] of [
      ["▲", 14, -PAGE],
      ["▼", 162, PAGE],
    ] as const) {
      this.#page.text(52, y, arrow, { size: LIST_SIZE });
      this.#onTap(34, y - 2, 40, 12, () => this.#select(this.cursor + rows));
    }
  }

  #renderDetail(): void {
    const page = this.#page;
    const root = this.roots[this.cursor];
    const { level, breakthroughs } = getOrCreateProgress(this.data, root);
    page.species(144, 56, selectedSpeciesOf(this.data, root), 1.6);
    page.text(172, 32, getCritterSpecies(root)!.name);
    page.text(172, 44, t("eryou/hub:panel.level", { level, cap: levelCapOf(breakthroughs) }), {
      style: WINDOW,
      size: tiny,
    });
    page.text(172, 54, t("eryou/hub:panel.breakthroughs", { breakthroughs }), { size: tiny });
    if (this.#isInPanel) {
      page.text(172, 66, say(`${this.state}.heading`), { size: tiny });
    }
    const { actions } = this;
    this.#actionCursor = Math.min(this.#actionCursor, actions.length - 1);
    actions.forEach((action, i) => {
      const y = (this.#isInPanel ? 77 : 72) + 10 * i;
      if (this.state !== "list" && i === this.#actionCursor) {
        this.#highlight(170, y - 1.5, 140, 10);
      }
      page.text(174, y, action.label, { size: tiny }).setAlpha(action.enabled === false ? 0.45 : 1);
      this.#onTap(170, y - 1.5, 140, 10, () => this.#run(action));
    });
  }

  #highlight(x: number, y: number, width: number, height: number): void {
    this.#page.put(globalScene.add.rectangle(x, y, width, height, 0x4a6a9a, 0.5).setOrigin(0));
  }

  #onTap(x: number, y: number, width: number, height: number, act: () => void): void {
    this.#page.put(eryouTapZone(x, y, width, height, () => this.ifOpen(act)));
  }

  protected onButton(button: Button): boolean {
    const isInList = this.state === "list";
    const confirms = button === Button.ACTION || button === Button.SUBMIT;
    if (button === Button.CANCEL) {
      this.#goBack();
    } else if (button === Button.UP || button === Button.DOWN) {
      this.#move(button === Button.UP ? -1 : 1);
    } else if (button === Button.LEFT && !this.#isInPanel) {
      this.#select(this.cursor - (isInList ? PAGE : 0));
    } else if (isInList && (confirms || button === Button.RIGHT)) {
      this.#enter("action");
    } else if (confirms) {
      this.#run(this.actions[this.#actionCursor]);
    } else {
      return false;
    }
    return true;
  }

  #move(step: number): void {
    if (this.state === "list") {
      this.#select(Phaser.Math.Wrap(this.cursor + step, 0, this.roots.length));
    } else {
      this.#actionCursor = Phaser.Math.Wrap(this.#actionCursor + step, 0, this.actions.length);
      this.getUi().playSelect();
      this.refresh();
    }
  }

  #select(index: number): void {
    this.cursor = Phaser.Math.Clamp(index, 0, this.roots.length - 1);
    this.getUi().playSelect();
    this.#enter("list");
  }

  #enter(state: EryouProgressionUiHandler["state"], message = this.message): void {
    // A key that is held must not go on to spend what the next row costs.
    if (state !== this.state) {
      this.changePage();
    }
    this.state = state;
    this.message = message;
    this.#actionCursor = 0;
    this.refresh();
  }

  #run(action: RosterAction): void {
    if (action.enabled === false) {
      return;
    }
    if ("opens" in action) {
      this.#enter(action.opens, say(`${action.opens}.help`));
    } else if ("evolution" in action) {
      const { ok, message } = startEvolution(this.roots[this.cursor], action.evolution);
      if (!ok) {
        this.#saveAndRefresh(message);
      }
    } else {
      this.state = this.#isInPanel ? "list" : this.state;
      this.#saveAndRefresh(action.run());
    }
  }

  #saveAndRefresh(message: string): void {
    void globalScene.gameData.saveSystem();
    this.message = message;
    this.refresh();
  }

  #goBack(): void {
    if (this.#isInPanel) {
      this.#enter("list", "");
    } else {
      this.closeOverlay();
    }
  }

  override clear(): void {
    super.clear();
    this.#page.wipe();
  }
}

registerScreen(UiMode.ERYOU_PROGRESSION, () => new EryouProgressionUiHandler(UiMode.ERYOU_PROGRESSION));
