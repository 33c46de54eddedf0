import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { CritterType } from "../../../core/enums/creature";
import { EryouDungeonKind } from "../../../core/enums/eryou";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { getTypeName } from "../../../core/rules/type-chart";
import type { EryouLobbyController } from "../../../title/eryou-lobby";
import { registerScreen } from "../../../ui/screens";
import { abyssUnlockedLevel, refreshAbyssWeeklyFirstClear } from "../../abyss/progress";
import { dungeonName, hasAttribute, isDungeonKind } from "../../dungeons/kinds";
import { dungeonUnlockedDifficulty, materialBestDifficulty } from "../../dungeons/unlocks";
import { REVELATION_ATTR_GROUPS } from "../../revelations/sets";
import { ownPt } from "../../roster/costs";
import { allMaterialTypes } from "../../roster/materials";
import { activeEryouTeamIndex, eryouTeamName, selectActiveEryouTeam } from "../../roster/teams";
import { eryouBackdrop, eryouWindow } from "../kit/frames";
import { EryouList } from "../kit/list";
import { EryouPanel } from "../kit/panel";
import { eryouText, EryouTextSize, fitText } from "../kit/text";
import { EryouTitleBand } from "../kit/title-band";
import { ownStones } from "../looks";
import { EryouScreen, isBackSwipe } from "../screen";
import { drawEmblem } from "./emblems";
import { renderMainDetail } from "./main-panels";
import { buildRows, type LobbyRow } from "./rows";
import { renderAbyssDetail, renderDungeonDetail } from "./run-panels";
import { type TeamOption, TeamPrompt } from "./team-prompt";
import { attributeOf, canStartRun, isFirstRunDue, type LobbyPage, type LobbyState, type LobbyView, say } from "./view";

/** The rows that only hand over, by their ids. */
const HAND_OVERS: Partial<Record<string, (controller: EryouLobbyController) => void>> = {
  synthesis: (controller) => controller.openHeldItemSynthesis(),
  revelationUpgrade: (controller) => controller.openRevelationUpgrade(),
  revelationSynthesis: (controller) => controller.openRevelationSynthesis(),
  shop: (controller) => controller.openShop(),
  trial: (controller) => controller.startTrial(),
  lan: (controller) => controller.openLanRoom(),
};

const DETAILS = { main: renderMainDetail, dungeon: renderDungeonDetail, abyss: renderAbyssDetail };

/** The screens are built anew after every run; this lasts as long as the page. */
let lastEryouMaterialType: CritterType | undefined;

interface EryouLobbyRequest {
  controller: EryouLobbyController;
  /** The entry that is marked. */
  focus?: string;
}

/** The hub of the mode: teams, dungeons and the abyss, and the way to every other screen. It starts nothing itself. */
export class EryouLobbyUiHandler extends EryouScreen<EryouLobbyRequest> {
  readonly state: LobbyState = {
    page: "main",
    dungeonType: EryouDungeonKind.EXP,
    materialType: CritterType.NORMAL,
    group: 0,
  };
  entries: LobbyRow[] = [];
  /** Lies over the foot of the panel until the player moves on. */
  message = "";
  #controller!: EryouLobbyController;
  #titleBand!: EryouTitleBand;
  #list!: EryouList;
  #panel!: EryouPanel;
  #hint!: Phaser.GameObjects.Text;
  #prompt!: TeamPrompt;

  setup(): void {
    this.#titleBand = new EryouTitleBand(() => this.ifOpen(() => this.#goBack()));
    this.#list = new EryouList(4, 27, 106, 148, {
      onSelect: () => this.#change({ groupCursor: undefined }),
    });
    this.#panel = new EryouPanel(114, 22, 206);
    this.#hint = eryouText(120, 167.5, "", { size: EryouTextSize.tiny });
    this.#prompt = new TeamPrompt(
      (option) => this.ifOpen(() => this.#answerPrompt(option)),
      () => this.ifOpen(() => this.#closePrompt()),
    );
    this.createContainer("eryou-lobby", [
      eryouBackdrop(),
      this.#titleBand,
      eryouWindow(0, 22, 114, 158),
      eryouWindow(114, 22, 206, 141),
      eryouWindow(114, 163, 206, 17),
      this.#list,
      this.#panel,
      this.#hint,
      this.#prompt,
    ]);
  }

  override show(request: EryouLobbyRequest): boolean {
    super.show(request);
    this.#controller = request.controller;
    // The stones and the constellations are in a record that a new account lacks.
    globalScene.gameData.initPtSoudacheData();
    refreshAbyssWeeklyFirstClear(this.data);
    const types = allMaterialTypes();
    this.state.materialType = lastEryouMaterialType ??= materialBestDifficulty(this.data, types).type ?? types[0];
    this.#closePrompt();
    this.#openMain(request.focus);
    return true;
  }

  override refresh(): void {
    if (this.container.visible) {
      this.changePage();
      this.#list.setDragEnabled(true);
      this.#rebuild();
    }
  }

  override clear(): void {
    super.clear();
    this.#closePrompt();
    this.#panel.wipe();
  }

  /** The row under the cursor. */
  get row(): LobbyRow {
    return this.entries[this.#list.getCursor()];
  }

  #openPage(page: LobbyPage, findCursor: (rows: LobbyRow[]) => number): void {
    Object.assign(this.state, { page, groupCursor: undefined });
    this.message = "";
    this.changePage();
    this.#rebuild(findCursor);
  }

  #openMain(focus?: string): void {
    const team = `team${activeEryouTeamIndex(this.data)}`;
    const wanted = focus ?? team;
    // Whoever has put a first team together and only confirms goes on to a run, not into the editor again.
    const marked = wanted === team && isFirstRunDue(this.data) ? EryouDungeonKind.PT : wanted;
    this.#openPage("main", (rows) => rows.findIndex(({ id }) => id === marked));
  }

  #openDungeon(kind: EryouDungeonKind): void {
    this.getUi().playSelect();
    this.state.dungeonType = kind;
    this.#openPage("dungeon", () => dungeonUnlockedDifficulty(this.data, kind, attributeOf(this.state, kind)) - 1);
  }

  #openAbyss(): void {
    this.getUi().playSelect();
    refreshAbyssWeeklyFirstClear(this.data);
    this.#openPage("abyss", () => abyssUnlockedLevel(this.data) - 1);
  }

  #rebuild(findCursor?: (rows: LobbyRow[]) => number): void {
    const { candy, goldCandy } = this.data;
    this.entries = buildRows(this.data, this.state);
    this.#list.setRows(this.entries, findCursor?.(this.entries));
    this.#titleBand.write(this.#title(), say("resources", { candy, goldCandy, pt: ownPt(), stones: ownStones() }), 200);
    this.#renderDetail();
  }

  #title(): string {
    const { page, dungeonType, materialType } = this.state;
    const values = { name: dungeonName(dungeonType), type: getTypeName(materialType) };
    return say(
      page === "dungeon" && dungeonType === EryouDungeonKind.MATERIAL ? "title.material" : `title.${page}`,
      values,
    );
  }

  #renderDetail(): void {
    const panel = this.#panel;
    const view: LobbyView = {
      panel,
      data: this.data,
      state: this.state,
      cycleAttribute: (step) => this.ifOpen(() => this.#cycleAttribute(step)),
      enterGroup: (group) => this.ifOpen(() => this.#enterGroup(group)),
    };
    panel.wipe();
    drawEmblem(view, this.row.id);
    fitText(this.#hint, DETAILS[this.state.page](view, this.row), 194);
    if (this.message) {
      const strip = panel.put(eryouWindow(3, 122, 200, 17));
      const text = panel
        .wrapped(8, 135, this.message, { size: EryouTextSize.small, style: TextStyle.SUMMARY_GOLD, width: 190 })
        .setOrigin(0, 1);
      // A long message takes a second line.
      strip.setSize(200, text.displayHeight + 8).setY(131 - text.displayHeight);
    }
  }

  /** The player has moved within the page. */
  #change(changes: Partial<LobbyState>): void {
    Object.assign(this.state, changes);
    this.message = "";
    this.getUi().playSelect();
    this.#renderDetail();
  }

  protected onButton(button: Button): boolean {
    if (this.#prompt.team !== undefined) {
      this.#steerPrompt(button);
      return true;
    }
    switch (button) {
      case Button.UP:
      case Button.DOWN:
        return this.#moveVertically(button === Button.UP ? -1 : 1);
      case Button.LEFT:
      case Button.RIGHT:
        return this.#moveSideways(button === Button.LEFT ? -1 : 1);
      case Button.ACTION:
      case Button.SUBMIT:
        if (this.state.groupCursor === undefined) {
          this.#confirm();
        } else {
          this.#enterGroup(this.state.groupCursor);
        }
        return true;
      case Button.CANCEL:
        this.#goBack();
        return true;
      default:
        return false;
    }
  }

  protected override onSwipe(dx: number, dy: number): void {
    if (isBackSwipe(dx, dy) && this.#prompt.team === undefined) {
      this.#goBack();
    }
  }

  #moveVertically(step: number): boolean {
    const { groupCursor } = this.state;
    if (groupCursor === undefined) {
      return this.#list.move(step);
    }
    this.#change({ groupCursor: nextGroup(groupCursor, step) });
    return true;
  }

  #moveSideways(step: number): boolean {
    const { page, dungeonType, group, groupCursor } = this.state;
    if (page === "dungeon" && hasAttribute(dungeonType)) {
      this.#cycleAttribute(step);
    } else if (groupCursor !== undefined && step < 0) {
      this.#change({ groupCursor: undefined });
    } else if (groupCursor === undefined && step > 0 && this.row.id === EryouDungeonKind.REVELATION) {
      this.#change({ groupCursor: group });
    } else {
      return false;
    }
    return true;
  }

  #cycleAttribute(step: number): void {
    const { state } = this;
    if (state.dungeonType === EryouDungeonKind.MATERIAL) {
      const types = allMaterialTypes();
      state.materialType = lastEryouMaterialType = types.at((types.indexOf(state.materialType) + step) % types.length)!;
    } else {
      state.group = nextGroup(state.group, step);
    }
    this.message = "";
    this.getUi().playSelect();
    this.#rebuild();
  }

  #enterGroup(group: number): void {
    this.state.group = group;
    this.#openDungeon(EryouDungeonKind.REVELATION);
  }

  #confirm(): void {
    const { id = "", team, level, enabled = true } = this.row;
    const handOver = HAND_OVERS[id];
    if (!enabled) {
      this.#refuse(say(`refusals.${this.state.page}`));
    } else if (level) {
      this.#startRun(level);
    } else if (team !== undefined) {
      this.#openPrompt(team);
    } else if (handOver) {
      this.#leave(handOver);
    } else if (isDungeonKind(id)) {
      this.#openDungeon(id);
    } else if (id === "abyss") {
      this.#openAbyss();
    } else if (id === "guide") {
      this.getUi().playSelect();
      this.#list.setDragEnabled(false);
      this.#controller.openGuide();
    } else {
      this.#goBack();
    }
  }

  #startRun(level: number): void {
    const { page, dungeonType } = this.state;
    const dungeon = { dungeonType, attribute: attributeOf(this.state, dungeonType) };
    if (canStartRun(this.data)) {
      this.#leave((controller) =>
        controller.startRun(page === "abyss" ? { kind: "abyss", level } : { kind: "dungeon", level, ...dungeon }),
      );
    } else {
      this.#refuse(say("refusals.nobody"));
    }
  }

  #goBack(): void {
    const { page, dungeonType } = this.state;
    if (page === "main") {
      this.#leave((controller) => controller.back());
    } else {
      this.getUi().playSelect();
      this.#openMain(page === "abyss" ? "abyss" : dungeonType);
    }
  }

  #leave(handOver: (controller: EryouLobbyController) => void): void {
    this.busy = true;
    this.getUi().playSelect();
    handOver(this.#controller);
  }

  #refuse(message: string): void {
    this.message = message;
    this.getUi().playError();
    this.#renderDetail();
  }

  #openPrompt(team: number): void {
    const name = eryouTeamName(team);
    this.changePage();
    this.getUi().playSelect();
    this.#list.setDragEnabled(false);
    this.#prompt.open(team, team === activeEryouTeamIndex(this.data) ? say("prompt.active", { team: name }) : name);
  }

  #steerPrompt(button: Button): void {
    if (button === Button.UP || button === Button.DOWN) {
      this.#prompt.toggle();
      this.getUi().playSelect();
    } else if (button === Button.ACTION || button === Button.SUBMIT) {
      this.#answerPrompt(this.#prompt.option);
    } else if (button === Button.CANCEL) {
      this.#closePrompt();
    }
  }

  #answerPrompt(option: TeamOption): void {
    const team = this.#prompt.team!;
    this.#closePrompt();
    if (option === "edit") {
      this.#leave((controller) => controller.openTraining(team));
      return;
    }
    selectActiveEryouTeam(this.data, team);
    void globalScene.gameData.saveSystem();
    this.message = say("prompt.chosen", { team: eryouTeamName(team) });
    this.getUi().playSelect();
    this.refresh();
  }

  #closePrompt(): void {
    this.changePage();
    this.#prompt.close();
    this.#list.setDragEnabled(true);
  }
}

const nextGroup = (group: number, step: number): number =>
  Phaser.Math.Wrap(group + step, 0, REVELATION_ATTR_GROUPS.length);

registerScreen(UiMode.ERYOU_LOBBY, () => new EryouLobbyUiHandler(UiMode.ERYOU_LOBBY), { menuButton: "leaves" });

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_LOBBY]: EryouLobbyRequest;
  }
}
