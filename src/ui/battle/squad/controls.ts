import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { Command } from "../../../core/enums/command";
import { CritterType } from "../../../core/enums/creature";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { CommandUiHandler } from "../command/command-ui-handler";
import { addZone, takesPointer } from "../pointing";
import type { Area } from "../../window";
import { cycleSquadInfoView, nextSquadInfoView } from "./squad-view";
import { SUPPORT_AREA } from "./support-slot";
import { hudText } from "./unit-texts";
import { addSquadWindow, label, onPress, write } from "./widgets";

type Key = [text: string, button: Button, ...area: Area];

const CORE = { x: 229, y: 141, width: 44.5, height: 18.5, count: 4 };
const INFO_BUTTON: Area = [228, 132, 36, 8];

const ARROWS: Key[] = [
  ["up", Button.UP, 232, 149, 18, 11],
  ["down", Button.DOWN, 253, 149, 18, 11],
];
/** Side by side: they are too low for a finger to tell apart one above the other, and "confirm" can't be taken back. */
const ANSWERS: Key[] = [
  ["back", Button.CANCEL, 231, 165, 40, 11],
  ["confirm", Button.ACTION, 276, 165, 40, 11],
];

/** By screen: the windows behind what it shows itself, and the buttons that stand in for keys. */
// oxfmt-ignore
const SCREENS: Partial<Record<UiMode, { windows?: Area[]; keys?: Key[]; hasInfo?: boolean }>> = {
  [UiMode.COMMAND]:       { hasInfo: true, windows: [[CORE.x, CORE.y, 2 * CORE.width, 2 * CORE.height]] },
  [UiMode.FIGHT]:         { hasInfo: true, windows: [[229, 95, 89, 36], [229, 137, 89, 41]], keys: [["back", Button.CANCEL, 267, 132, 40, 8]] },
  [UiMode.MESSAGE]:       { hasInfo: true, keys: [["continue", Button.ACTION, 276, 165, 40, 11]] },
  [UiMode.TARGET_SELECT]: { keys: ANSWERS },
  [UiMode.BALL]:          { keys: [...ARROWS, ...ANSWERS] },
  [UiMode.JIEMING]:       { keys: [...ARROWS, ...ANSWERS] },
};

/** A word in a window of its own. */
class SquadButton extends Phaser.GameObjects.Container {
  readonly #text: Phaser.GameObjects.Text;
  readonly #room: number;

  constructor([x, y, width, height]: Area, action?: () => unknown) {
    super(globalScene, x, y);
    this.#room = width - 5;
    this.#text = label(width / 2, height / 2, 30).setOrigin(0.5);
    this.add([addSquadWindow(0, 0, width, height), this.#text]);
    if (action) {
      this.add(onPress(addZone(0, 0, width, height), action));
    }
  }

  say(text: string): this {
    write(this.#text, text, this.#room);
    return this;
  }
}

/** What a squad's display offers on one screen of the battle. */
export class ScreenControls extends Phaser.GameObjects.Container {
  readonly #keys: [SquadButton, text: string][];
  readonly #info?: SquadButton;

  constructor(mode: UiMode) {
    super(globalScene, 0, 0);
    const { windows = [], keys = [], hasInfo } = SCREENS[mode]!;
    this.#keys = keys.map(([text, button, ...area]) => [
      new SquadButton(area, () => globalScene.ui.processInput(button)),
      text,
    ]);
    this.#info = hasInfo ? new SquadButton(INFO_BUTTON, cycleSquadInfoView) : undefined;
    this.add([...windows.map((area) => addSquadWindow(...area)), ...this.#keys.map(([button]) => button)]);
    this.add(this.#info ?? []);
  }

  render(): void {
    this.#keys.forEach(([button, text]) => button.say(hudText(`keys.${text}`)));
    this.#info?.say(hudText(`views.${nextSquadInfoView()}`));
  }
}

/** The four words that are always there, the further commands in a row above the cards, and the supporter's slot. */
export class CommandButtons extends Phaser.GameObjects.Container {
  readonly #screen: CommandUiHandler;
  readonly #cursor = globalScene.add.image(0, 0, "cursor");
  readonly #cursorPlaces = new Map<Command, [x: number, y: number, scale: number]>();

  constructor(screen: CommandUiHandler, commands: { id: Command; label: string }[], actor: Critter | undefined) {
    super(globalScene, 0, 0);
    this.#screen = screen;
    commands.forEach(({ id, label: text }, i) => {
      if (id === Command.JIEMING) {
        this.#addZone(id, SUPPORT_AREA);
      } else if (i < CORE.count) {
        this.#addWord(id, text, i);
      } else {
        this.#addFurther(id, text, i - CORE.count, actor);
      }
    });
    this.add(this.#cursor);
  }

  render(): void {
    const place = this.#cursorPlaces.get(this.#screen.getCursor());
    this.#cursor.setVisible(!!place);
    if (place) {
      this.#cursor.setPosition(place[0], place[1]).setScale(place[2]);
    }
  }

  #addWord(id: Command, text: string, place: number): void {
    const { width, height } = CORE;
    const [x, y] = [CORE.x + width * (place % 2), CORE.y + height * Math.floor(place / 2)];
    this.add(write(label(x + 10, y + height / 2, 40).setOrigin(0, 0.5), text, width - 13));
    this.#cursorPlaces.set(id, [x + 5.5, y + height / 2, 0.75]);
    this.#addZone(id, [x, y, width, height]);
  }

  #addFurther(id: Command, text: string, place: number, actor: Critter | undefined): void {
    const area: Area = [87 + 34.4 * place, 134, 32.4, 11];
    const [x, y, width, height] = area;
    this.add(new SquadButton(area).say(id === Command.LUCARA ? "" : text));
    if (id === Command.LUCARA) {
      const frame = CritterType[actor?.getLucaraType() ?? CritterType.FIRE].toLowerCase();
      this.add(globalScene.add.image(x + width / 2, y + height / 2, "button_lucara", frame).setScale(0.5));
    }
    this.#cursorPlaces.set(id, [x + 1.5, y + height / 2, 0.45]);
    this.#addZone(id, area);
  }

  #addZone(id: Command, area: Area): void {
    const screen = this.#screen;
    const zone = addZone(...area).on("pointermove", (pointer: Phaser.Input.Pointer) => {
      if (!pointer.wasTouch && takesPointer(UiMode.COMMAND) && screen.getCursor() !== id) {
        globalScene.ui.setCursor(id);
      }
    });
    this.add(onPress(zone.setName(`squad-command-${id}`), () => screen.activateSquadCommand(id)));
  }
}
