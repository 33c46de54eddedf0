/*
 * Draws a line of advice and two buttons under a short grid. Guide.draw() reads the screen's state
 * afresh each time, picks the advice and tells both buttons their text and whether they apply.
 * Presses go to the callbacks handed in by the owner, so nothing here changes the party. The owner
 * has to call draw() after a change of selection, party or area.
 */
import Phaser from "phaser";
import { SettingKeyboard } from "../../../core/enums/setting-keys";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { addZone } from "../../battle/pointing";
import { KeyIcon } from "../../settings/key-icon";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { Area } from "./layout";
import { READY_COLOR } from "./party-column";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

const BUTTON_WIDTH = 76;
const BUTTON_HEIGHT = 20;
const ADD_COLOR = 0x3878c0;
/** With more rows the grid needs the room, and the player no help. */
const MOST_ROWS = 6;

class GuideButton extends Phaser.GameObjects.Container {
  readonly #key: KeyIcon;
  readonly #label = addTextObject(0, BUTTON_HEIGHT / 2, "", TextStyle.SUMMARY, { fontSize: "72px" }).setOrigin(0, 0.45);

  constructor(x: number, color: number, binding: string, onPress: () => void) {
    super(globalScene, x, 20);
    this.#key = new KeyIcon(0, BUTTON_HEIGHT / 2, binding).setScale(0.8);
    const plate = globalScene.add.rectangle(0, 0, BUTTON_WIDTH, BUTTON_HEIGHT, color).setStrokeStyle(1, 0x282430);
    // The zone covers the whole plate and is added last, so it lies above the key and label.
    const zone = addZone(0, 0, BUTTON_WIDTH, BUTTON_HEIGHT).on("pointerdown", onPress);
    this.add([plate.setOrigin(0), this.#key, this.#label, zone]);
  }

  /**
   * Works only sets the opacity. The zone still passes presses on, so the callback has to check
   * for itself whether it may act.
   */
  draw(text: string, works: boolean): void {
    // The icon is refreshed before its width is read, as the shown key can change its size.
    this.#key.refresh();
    this.#key.setVisible(globalScene.inputMethod !== "touch");
    // Touch players see no key, so the label gets its room too.
    const indent = this.#key.visible ? this.#key.displayWidth + 3 : 0;
    squeezeToFit(this.#label.setText(text), BUTTON_WIDTH - 6 - indent);
    // Centres key and label as one block. With a key 12 wide the indent is 15; a label 40 wide
    // then puts the key at (76 - 15 - 40) / 2 = 10.5 and the label at 25.5.
    this.#key.x = (BUTTON_WIDTH - indent - this.#label.displayWidth) / 2;
    this.#label.x = this.#key.x + indent;
    this.setAlpha(works ? 1 : 0.35);
  }
}

/** In the rows that a young collection leaves empty: the two things there are to do, as buttons with their keys. */
export class Guide extends Phaser.GameObjects.Container {
  readonly #screen: Screen;
  readonly #task = addTextObject(81, 4, "", TextStyle.SUMMARY, { fontSize: "72px" }).setOrigin(0.5, 0);
  readonly #pick: GuideButton;
  readonly #start: GuideButton;

  constructor(screen: Screen, onPick: () => void, onStart: () => void) {
    super(globalScene, 115, 131);
    this.#screen = screen;
    this.#pick = new GuideButton(3, ADD_COLOR, SettingKeyboard.Button_Action, onPick);
    this.#start = new GuideButton(83, READY_COLOR, SettingKeyboard.Button_Submit, onStart);
    this.add([this.#task, this.#pick, this.#start]);
  }

  draw(): void {
    const { party, grid, selected, area, offersUncaught } = this.#screen;
    // Hidden as well while the filters have the cursor, and for a party that may take uncaught
    // species, unless it is the team being built.
    this.setVisible(grid.rows <= MOST_ROWS && area !== Area.FILTERS && (party.isEryouTeam || !offersUncaught));
    if (!this.visible) {
      return;
    }
    // Every text is offered the points still free: a limit of 10 with 7 spent gives 3.
    const say = (key: string): string =>
      t(`starterSelectUiHandler:${key}`, { points: party.getValueLimit() - party.value });
    const hasMembers = party.members.length > 0;
    squeezeToFit(this.#task.setText(say(this.#getTask())), 156);
    // The selection counts only while the cursor is on a cell or a member; on the other buttons
    // there is nothing to pick.
    const species = area === Area.GRID || area === Area.PARTY ? selected?.species : undefined;
    const isMember = !!species && party.indexOf(species) !== -1;
    // A member can be put back at any time, whereas a newcomer must be able to join.
    this.#pick.draw(say(isMember ? "putBack" : "pick"), isMember || (!!species && this.#screen.canJoin(species)));
    this.#start.draw(party.isEryouTeam ? say("saveTeam") : t("common:start"), hasMembers);
  }

  /**
   * Answers a text key. A party with members comes first, so the later cases may take it to be
   * empty.
   */
  #getTask(): string {
    const { party, validSpecies } = this.#screen;
    if (party.members.length > 0) {
      const hasRoom = this.#screen.getCandidates().length > 0;
      return !hasRoom ? "partyReady" : party.isEryouTeam ? "pickMoreForTeam" : "pickMore";
    }
    if (party.isEryouTeam) {
      return "pickTeam";
    }
    // Searches all valid species, not just the filtered ones, so a narrow filter does not bring up
    // this message.
    if (!validSpecies.some((species) => this.#screen.canJoin(species))) {
      return "nobodyFits";
    }
    return party.currency === "uses" ? "pickFirstByUses" : "pickFirst";
  }
}
