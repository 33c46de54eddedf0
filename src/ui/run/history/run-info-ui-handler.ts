import type Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { guarded } from "../../../core/guarded";
import { t } from "../../../core/text/i18n";
import type { RunHistoryEntry } from "../../../save/game-data/run-history";
import type { SessionSaveData } from "../../../save/records/session-save-data";
import { loadTalents } from "../../../talents/initialize";
import { addZone, onTap } from "../../battle/pointing";
import { registerScreen } from "../../screens";
import { addTextObject } from "../../text/text";
import { UiHandler } from "../../ui-handler";
import { addWindow } from "../../window";
import { addPage, createHeaderHints, HEADER_HEIGHT, PAGE_WIDTH, showPage } from "../records/page";
import { createResultPanel, createStatusPanel } from "./battle-panel";
import { createFactsPanel } from "./facts-panel";
import { createMemberRows, type MemberRow } from "./member-row";
import { createTalentHistory } from "./talent-history";
import { createEndingCard, createHallOfFame } from "./victory-pages";

type Container = Phaser.GameObjects.Container;
type View = "default" | "heldItems" | "talents";

const VIEW_HINTS = { heldItems: "runHistory:viewHeldItems", talents: "runHistory:talentHistory" };

type RunInfoRequest = { record: RunHistoryEntry } | { session: SessionSaveData; record?: undefined };

/** One run in detail: a finished one of the history, or one that waits in a slot. */
export class RunInfoUiHandler extends UiHandler<RunInfoRequest> {
  #run!: SessionSaveData;
  #isVictory = false;
  #view: View = "default";
  #container!: Container;
  #content!: Container;
  #members: MemberRow[] = [];
  #talents?: Container;
  /** The hall of fame or the ending, and the button that has opened it. */
  #victoryPage?: { button: Button; page?: Container };

  override setup(): void {
    this.#content = globalScene.add.container(0, 0);
    this.#container = addPage().add([
      addWindow(0, 0, PAGE_WIDTH, HEADER_HEIGHT),
      addTextObject(8, 4, t("runHistory:runInfo"), TextStyle.SETTINGS_LABEL),
      this.#content,
    ]);
  }

  override show(request: RunInfoRequest): boolean {
    super.show(request);
    const { record } = request;
    const run = record ? globalScene.gameData.parseSessionData(JSON.stringify(record.entry)) : request.session;
    this.#run = run;
    this.#isVictory = !!record?.isVictory;
    this.#view = "default";
    if (this.#furtherViews.includes("talents")) {
      void loadTalents();
    }
    const hint = this.#furtherViews.map((view) => t(VIEW_HINTS[view])).join(" / ");
    this.#add(() =>
      hint ? createHeaderHints(UiMode.RUN_INFO, [Button.CYCLE_ABILITY, hint]) : createHeaderHints(UiMode.RUN_INFO),
    );
    this.#add(() => (record ? createResultPanel(run, this.#isVictory) : createStatusPanel(run)));
    this.#add(() => createFactsPanel(run));
    this.#members = this.#add(() => createMemberRows(run)) ?? [];
    showPage(this.#container);
    return true;
  }

  /** A run may come from a file or from another version: what can't be drawn of it is left out. */
  #add<T extends Container | Container[]>(create: () => T): T | undefined {
    const made = guarded<T | undefined>("Not all of the run can be shown:", create, undefined);
    this.#content.add(made ?? []);
    return made;
  }

  /** Over the whole screen; a tap on it is as good as the button. */
  #cover(button: Button, create: () => Container): Container | undefined {
    const { width, height } = globalScene.scaledCanvas;
    return this.#add(() => {
      const page = create();
      const zone = addZone(-1, -1, width, height);
      onTap(zone, UiMode.RUN_INFO, () => this.processInput(button));
      return page.add(zone);
    });
  }

  get #furtherViews(): (keyof typeof VIEW_HINTS)[] {
    const { modifiers, talentSystemData } = this.#run;
    const has = { heldItems: modifiers?.length, talents: talentSystemData?.history?.length };
    return (["heldItems", "talents"] as const).filter((view) => has[view]);
  }

  override processInput(button: Button): boolean {
    switch (button) {
      case Button.CANCEL:
      case Button.LEFT:
        if (this.#victoryPage) {
          this.#closeVictoryPage();
        } else {
          void this.getUi().revertMode();
        }
        break;
      case Button.CYCLE_SHINY:
        this.#toggleVictoryPage(button, () => createHallOfFame(this.#run));
        break;
      case Button.CYCLE_FORM:
        this.#toggleVictoryPage(button, createEndingCard);
        break;
      case Button.CYCLE_ABILITY:
        if (!this.#victoryPage) {
          this.#nextView();
        }
        break;
      default:
        return false;
    }
    this.getUi().playSelect();
    return true;
  }

  #toggleVictoryPage(button: Button, create: () => Container): void {
    if (this.#victoryPage?.button === button) {
      this.#closeVictoryPage();
    } else if (this.#isVictory && !this.#victoryPage) {
      this.#victoryPage = { button, page: this.#cover(button, create) };
    }
  }

  #closeVictoryPage(): void {
    this.#victoryPage?.page?.destroy();
    this.#victoryPage = undefined;
  }

  #nextView(): void {
    const views: View[] = ["default", ...this.#furtherViews];
    this.#view = views[(views.indexOf(this.#view) + 1) % views.length]!;
    this.#members.forEach((member) => member.showDetails(this.#view === "default"));
    this.#talents?.destroy();
    if (this.#view === "talents") {
      this.#talents = this.#cover(Button.CYCLE_ABILITY, () => createTalentHistory(this.#run.talentSystemData!.history));
    }
  }

  override clear(): void {
    super.clear();
    this.#closeVictoryPage();
    this.#content.removeAll(true);
    this.#members = [];
    this.#container.setVisible(false);
  }
}
registerScreen(UiMode.RUN_INFO, () => new RunInfoUiHandler(UiMode.RUN_INFO), { uses: ["cycle"] });

declare module "../../screens" {
  interface ScreenRequests {
    [UiMode.RUN_INFO]: RunInfoRequest;
  }
}
