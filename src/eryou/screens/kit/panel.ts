import Phaser from "phaser";
import type { CritterType } from "../../../core/enums/creature";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import type { CritterSpecies } from "../../../data/species/critter-species";
import type { Area } from "../../../ui/window";
import { EryouBar, type EryouBarKind } from "./bar";
import { addItemIcon, addSkinSprite, addSpeciesIcon, addTrayPips, addTypeBadge } from "./icons";
import { eryouText, EryouTextSize, fitText, wrappedAt } from "./text";

type Image = Phaser.GameObjects.Image;
type Text = Phaser.GameObjects.Text;

interface PanelTextLook {
  style?: TextStyle;
  size?: number;
  width?: number;
}

export interface StatChange {
  label: string;
  before: number;
  after: number;
}

/** In a box no larger than this, a skin is shown by its icon. */
const SKIN_ICON_BOX = 56;
const STAT_PITCH = 9;

/** An area that is wiped and drawn anew at every change. Texts end at its right edge unless they are given a width. */
export class EryouPanel extends Phaser.GameObjects.Container {
  readonly panelWidth: number;
  /** What each text was made from. Every text is a texture of its own, and most are the same after a change. */
  readonly #recipes = new WeakMap<Phaser.GameObjects.GameObject, string>();
  /** The texts of the drawing before, hidden until this one asks for their like. */
  #spare: Text[] = [];

  constructor(x: number, y: number, width: number) {
    super(globalScene, x, y);
    this.panelWidth = width;
  }

  wipe(): void {
    this.#spare.forEach((text) => text.destroy());
    this.list.filter((object) => !this.#recipes.has(object)).forEach((object) => object.destroy());
    this.#spare = this.getAll<Text>().map((text) => text.setVisible(false));
  }

  #write(x: number, y: number, recipe: string, make: () => Text): Text {
    const index = this.#spare.findIndex((text) => this.#recipes.get(text) === recipe);
    const text = index < 0 ? this.put(make()) : this.#spare.splice(index, 1)[0];
    this.#recipes.set(text, recipe);
    this.bringToTop(text);
    return text.setPosition(x, y).setOrigin(0).setAlpha(1).setVisible(true);
  }

  /** Adds the object, if there is one, and hands it back. */
  put<T extends Phaser.GameObjects.GameObject | null>(object: T): T {
    if (object) {
      this.add(object);
    }
    return object;
  }

  /** One line. A width of 0 is no limit. It may be used again: change only its place, origin and opacity. */
  text(
    x: number,
    y: number,
    text: string,
    { style = TextStyle.WINDOW, size = EryouTextSize.small, width = this.panelWidth - x }: PanelTextLook = {},
  ): Text {
    const make = (): Text => fitText(eryouText(x, y, text, { style, size }), text, width);
    return this.#write(x, y, `line ${style} ${size} ${width} ${text}`, make);
  }

  /** Like `wrapped`, but answers the height that it takes. */
  paragraph(...args: Parameters<EryouPanel["wrapped"]>): number {
    return this.wrapped(...args).displayHeight;
  }

  wrapped(
    x: number,
    y: number,
    text: string,
    {
      style = TextStyle.WINDOW,
      size = EryouTextSize.tiny,
      width = this.panelWidth - x,
      maxLines,
    }: PanelTextLook & { maxLines?: number } = {},
  ): Text {
    const make = (): Text => eryouText(x, y, text, { style, size, ...wrappedAt(width, maxLines) });
    return this.#write(x, y, `lines ${style} ${size} ${width} ${maxLines} ${text}`, make);
  }

  species(x: number, y: number, species: CritterSpecies, scale = 1, formIndex = -1): Image {
    return this.put(addSpeciesIcon(x, y, species, formIndex, scale));
  }

  skinPortrait([x, y, width, height]: Area, key: string, iconKey?: string): Image | null {
    const isIcon = !!iconKey && Math.max(width, height) <= SKIN_ICON_BOX && globalScene.textures.exists(iconKey);
    return this.put(addSkinSprite(x, y, isIcon ? iconKey : key, width, height));
  }

  bar(x: number, y: number, width: number, ratio: number, kind: EryouBarKind = "hp"): EryouBar {
    return this.put(new EryouBar(x, y, width, kind).setRatio(ratio));
  }

  pips(x: number, y: number, count: number, filled: number, { scale = 0.8, spacing = 8 } = {}): void {
    addTrayPips(this.put(globalScene.add.container(x, y).setScale(scale)), count, filled, spacing);
  }

  typeBadge(x: number, y: number, type: CritterType, scale = 0.5): void {
    this.put(addTypeBadge(x, y, type, scale));
  }

  /** Answers whether there is such an icon. */
  itemIcon(x: number, y: number, frame: string | null | undefined, scale = 0.5): boolean {
    return !!this.put(addItemIcon(x, y, frame, scale));
  }

  /** A price against what the player has. Answers where the next row goes. */
  needRow(y: number, label: string, have: number, need: number, width = this.panelWidth): number {
    const style = have >= need ? TextStyle.SUMMARY_GREEN : TextStyle.SUMMARY_RED;
    this.text(2, y, label, { size: EryouTextSize.tiny, width: width / 2 });
    this.text(width - 2, y, `${have} / ${need}`, { style, size: EryouTextSize.tiny, width: 0 }).setOrigin(1, 0);
    this.bar(2, y + 8, width - 4, need > 0 ? have / need : 1, "need");
    return y + 16;
  }

  statTable(x: number, y: number, entries: StatChange[], columns = 2, width = this.panelWidth - x): void {
    const column = width / columns;
    const { tiny } = EryouTextSize;
    entries.forEach(({ label, before, after }, i) => {
      const left = x + (i % columns) * column;
      const top = y + Math.floor(i / columns) * STAT_PITCH;
      const change = after - before;
      this.text(left, top, label, { style: TextStyle.SUMMARY_GRAY, size: tiny, width: 16 });
      const values = this.text(left + 15, top, change ? `${before}→${after}` : `${before}`, {
        size: tiny,
        width: column - 30,
      });
      if (change) {
        const style = change > 0 ? TextStyle.SUMMARY_GREEN : TextStyle.SUMMARY_RED;
        this.text(values.x + values.displayWidth + 3, top, `${change > 0 ? "+" : ""}${change}`, {
          style,
          size: tiny,
          width: 0,
        });
      }
    });
  }
}
