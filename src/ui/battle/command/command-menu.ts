import Phaser from "phaser";
import { getJiemingButtonState } from "../../../constellations/jieming/cooldowns";
import { Command } from "../../../core/enums/command";
import { CritterType } from "../../../core/enums/creature";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { critterFx, useCritterPipeline } from "../../../core/rendering/sprite-fx";
import { getTypeRgb } from "../../../core/rules/type-chart";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { getSuperBackpackManager, SuperBackpackManager } from "../../../talents/backpack";
import { getTextColor } from "../../text/styles";
import { addTextObject } from "../../text/text";
import { addChoiceZone, type Choice, offerToPointer } from "../pointing";
import { EryouRings, RING_CENTRES } from "./eryou-rings";
import { getJiemingPlace, JiemingButton } from "./jieming-button";
import { getEmblemPlace, MechanicButton } from "./mechanic-button";
import { type CommandOffer, isEmblemShown, type Mechanic, MECHANICS } from "./offer";

const OPTIONS = ["fight", "ball", "critter", "run"];
/** The words that may stand in a ring. */
const RINGED = [Command.FIGHT, Command.CRITTER] as const;

const placeOf = (option: Command): [x: number, y: number] => [(option % 2) * 55.8, option < 2 ? 0 : 16];

class Emblems extends Phaser.GameObjects.Container {
  /** Outside squads the list of what is in force on the field slides in behind them. */
  override willRender(camera: Phaser.Cameras.Scene2D.Camera): boolean {
    const { arenaFlyout, gameMode } = globalScene;
    return super.willRender(camera) && (!!gameMode.fightsInSquads || arenaFlyout.flyoutParent.alpha === 0);
  }
}

/** Everything that the command screen draws. */
export class CommandMenu extends Phaser.GameObjects.Container {
  readonly #rings: EryouRings;
  readonly #texts = OPTIONS.map((key, i) =>
    addTextObject(...placeOf(i), t(`commandUiHandler:${key}`), TextStyle.WINDOW).setName(key),
  );
  readonly #zones: Phaser.GameObjects.Zone[];
  readonly #lucara = globalScene.add.sprite(-32, 15, "button_lucara", "fire").setScale(1.3).setVisible(false);
  /** It stands in the message box, which is dark in both themes. */
  readonly #backpack = addTextObject(-120, 0, "", TextStyle.MESSAGE).setVisible(false);
  readonly #jieming = new JiemingButton();
  readonly #mechanics = new Map(MECHANICS.map((mechanic) => [mechanic, new MechanicButton(mechanic)]));
  readonly #emblems: Phaser.GameObjects.Container;
  readonly #arrow = globalScene.add.image(0, 0, "cursor");
  #isRinged = false;

  constructor(choiceOf: (command: Command) => Choice) {
    super(globalScene, 217, -38.7);
    this.#rings = new EryouRings(choiceOf);
    // The four fill their window, so that no tap falls between them.
    this.#zones = OPTIONS.map((_, i) => addChoiceZone([i % 2 ? 47 : -13, i < 2 ? -8 : 16, 58, 24], choiceOf(i)));
    useCritterPipeline(this.#lucara, {
      tone: [0, 0, 0, 0],
      hasShadow: false,
      ignoreOverride: false,
      lucaraColor: getTypeRgb(CritterType.FIRE),
      isLucaralized: false,
      ignoreTimeTint: true,
    });
    const gem = new Phaser.Geom.Rectangle(-4, -4, 21, 22);
    offerToPointer(this.#lucara.setInteractive(gem, Phaser.Geom.Rectangle.Contains), choiceOf(Command.LUCARA));
    // In the text's own pixels, whatever it says.
    const label = new Phaser.Geom.Rectangle(0, 0, 400, 110);
    offerToPointer(this.#backpack.setInteractive(label, Phaser.Geom.Rectangle.Contains), choiceOf(Command.BACKPACK));
    this.#mechanics.forEach(({ emblem }, mechanic) => offerToPointer(emblem, choiceOf(mechanic)));
    const { radius } = this.#jieming;
    this.#jieming.add(addChoiceZone([-radius, -radius, 2 * radius, 2 * radius], choiceOf(Command.JIEMING)));
    this.#emblems = new Emblems(globalScene, 0, 0, [this.#jieming, ...this.#mechanics.values()]).setName("emblems");
    this.add([this.#rings, ...this.#texts, ...this.#zones, this.#lucara, this.#backpack, this.#emblems, this.#arrow]);
    this.setName("commands").setVisible(false);
  }

  showLucara(type: CritterType | null): void {
    this.#lucara.setVisible(type !== null);
    if (type !== null) {
      this.#lucara.setFrame(CritterType[type].toLowerCase());
      critterFx(this.#lucara).lucaraColor = getTypeRgb(type);
    }
  }

  showBackpack(isShown: boolean): void {
    this.#backpack.setVisible(isShown);
    if (isShown) {
      const held = getSuperBackpackManager().getItemCount();
      this.#backpack.setText(t("commandUiHandler:backpack", { held, max: SuperBackpackManager.MAX_ITEMS }));
    }
  }

  /** Answers whether it has its place among the emblems now. */
  showMechanic(mechanic: Mechanic, critter: Critter | undefined, offer: CommandOffer): boolean {
    const button = this.#mechanics.get(mechanic)!;
    if (critter && isEmblemShown(mechanic, offer, !!globalScene.gameMode.hasSquadHud)) {
      button.show(critter);
      if (!this.#isRinged) {
        button.setPosition(...getEmblemPlace());
      }
    } else {
      button.hide();
    }
    return button.visible;
  }

  /** Four rings beside a squad's display, else two columns of words. */
  setRinged(isRinged: boolean): void {
    if (isRinged === this.#isRinged) {
      return;
    }
    this.#isRinged = isRinged;
    const either = <T>(ringed: T, standard: T): T => (isRinged ? ringed : standard);
    const place = (object: Phaser.GameObjects.Components.Transform, ...places: (readonly [number, number])[]): void =>
      void object.setPosition(...either(places[0]!, places[1]!));
    this.#rings.setVisible(isRinged);
    for (const object of [...this.#zones, this.#texts[Command.BALL]!, this.#texts[Command.RUN]!]) {
      object.setVisible(!isRinged);
    }
    for (const command of RINGED) {
      const text = this.#texts[command]!.setFontSize(either(40, 96)).setOrigin(either(0.5, 0));
      place(text, RING_CENTRES[command], placeOf(command));
      text.setColor(getTextColor(TextStyle.WINDOW, false, globalScene.uiTheme));
    }
    this.#jieming.setInRing(isRinged);
    const wish = this.#mechanics.get(Command.WISH)!;
    place(wish, RING_CENTRES[Command.WISH], getEmblemPlace());
    place(wish.countText, [11.5, 0], [0, 11.5]);
    place(this.#lucara.setScale(either(0.65, 1.3)), [27, -20], [-32, 15]);
    place(this.#backpack.setFontSize(either(40, 96)), [-211, -23], [-120, 0]);
  }

  showCursor(cursor: Command, offer: CommandOffer): void {
    const place = this.#isRinged ? undefined : this.#getArrowPlace(cursor);
    this.#arrow.setVisible(!!place).setPosition(...(place ?? [0, 0]));
    const isAtEmblem = cursor === Command.JIEMING || this.#mechanics.has(cursor as Mechanic);
    (isAtEmblem ? this.#emblems : this).add(this.#arrow);
    if (this.#isRinged) {
      this.#rings.draw(cursor, offer);
      RINGED.forEach((command) => this.#texts[command]!.setColor(command === cursor ? "#f1d598" : "#ffffff"));
    }
    critterFx(this.#lucara).isLucaralized = cursor === Command.LUCARA;
    this.#mechanics.forEach((button, mechanic) => button.setSelected(mechanic === cursor));
    this.#jieming.setPosition(...(this.#isRinged ? RING_CENTRES[Command.JIEMING] : getJiemingPlace()));
    this.#jieming.sync(getJiemingButtonState(), cursor === Command.JIEMING);
  }

  /** The lucara button lights up instead. */
  #getArrowPlace(cursor: Command): [x: number, y: number] | undefined {
    if (cursor <= Command.RUN) {
      return [-5 + 56 * (cursor % 2), cursor < 2 ? 8 : 24];
    }
    if (cursor === Command.JIEMING) {
      const [x, y] = getJiemingPlace();
      return [x - this.#jieming.radius - 4, y];
    }
    if (this.#mechanics.has(cursor as Mechanic)) {
      const [x, y] = getEmblemPlace();
      return [x - 18, y];
    }
    return cursor === Command.BACKPACK ? [-125, 8] : undefined;
  }

  hide(): void {
    this.#mechanics.forEach((button) => button.hide());
    this.#jieming.hide();
    this.#backpack.setVisible(false);
    this.setVisible(false);
  }
}
