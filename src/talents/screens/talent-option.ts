import Phaser from "phaser";
import { TalentRarity } from "../../core/enums/talent";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { WIDE_LETTER } from "../../core/text/fonts";
import { squeezeToFit } from "../../ui/text/fit";
import { addTextObject } from "../../ui/text/text";
import { addWindow } from "../../ui/window";
import type { TalentDefinition } from "../definition";

export const CARD_SIZE = 78;
const NAME_WIDTH = 68;
/** Between the icon and the card's edge. */
const NAME_HEIGHT = 42;

const COLORS: Record<TalentRarity, number> = {
  [TalentRarity.COMMON]: 0xffffff,
  [TalentRarity.RARE]: 0x5555ff,
  [TalentRarity.EPIC]: 0xaa55ff,
  [TalentRarity.ULTIMATE]: 0xffaa00,
};

/** In two lines, behind the dot of a name that has one, or else at the end of the word that is nearest to the middle. */
function halve(name: string): string {
  const ends = [...new Intl.Segmenter("zh", { granularity: "word" }).segment(name)]
    .map(({ index }) => index)
    .filter((index) => index > 0 && !/[？！，。、]/.test(name[index]!))
    .toSorted((a, b) => Math.abs(a - name.length / 2) - Math.abs(b - name.length / 2));
  const at = name.search(/[·・]/) + 1 || ends[0] || name.length;
  return `${name.slice(0, at)}\n${name.slice(at)}`.trim();
}

/** A talent's card in the shop: blank until it is shown. */
export class TalentOption extends Phaser.GameObjects.Container {
  readonly talent: TalentDefinition;
  readonly #window = addWindow(0, 0, CARD_SIZE, CARD_SIZE).setOrigin(0.5);
  readonly #bar: Phaser.GameObjects.Rectangle;
  readonly #face: (Phaser.GameObjects.GameObject & Phaser.GameObjects.Components.AlphaSingle)[];
  #pulse?: Phaser.Tweens.Tween;

  constructor(x: number, y: number, talent: TalentDefinition) {
    super(globalScene, x, y);
    this.talent = talent;
    const icon = globalScene.add.image(0, -17, "items", "unknown");
    // Chinese names are short, and their letters need the room.
    const isWide = WIDE_LETTER.test(talent.name);
    const fontSize = isWide ? "112px" : "88px";
    const style = { fontSize, align: "center", wordWrap: { width: NAME_WIDTH * 6 } };
    const name = addTextObject(0, 15, talent.name, TextStyle.WINDOW, style);
    if (isWide && name.getWrappedText().length > 1) {
      name.setWordWrapWidth(null).setText(halve(talent.name));
    }
    squeezeToFit(name, NAME_WIDTH);
    name.scaleY = Math.min(name.scaleY, NAME_HEIGHT / name.height);
    name.setOrigin(0.5).setTint(this.getRarityTint());
    this.#bar = globalScene.add.rectangle(0, -35, 65, 3, this.getRarityColor());
    this.#face = [icon, name, this.#bar].map((part) => part.setAlpha(0));
    this.add([this.#window, ...this.#face]);
    this.once("destroy", () => globalScene.tweens.killTweensOf([this, this.#window, ...this.#face]));
  }

  show(delay: number): void {
    globalScene.tweens.add({ targets: this.#face, alpha: 1, delay, duration: 250, ease: "Sine.easeOut" });
  }

  setHighlight(isOn: boolean): void {
    const { tweens } = globalScene;
    tweens.add({ targets: this.#window, scale: isOn ? 1.1 : 1, duration: 150, ease: "Sine.easeOut" });
    if (this.#pulse) {
      this.#pulse.remove();
      this.#pulse = undefined;
      this.#bar.setAlpha(1);
    }
    if (isOn && this.talent.rarity === TalentRarity.ULTIMATE) {
      const alpha = { from: 1, to: 0.5 };
      this.#pulse = tweens.add({ targets: this.#bar, alpha, duration: fixedInt(500), yoyo: true, repeat: -1 });
    }
  }

  getRarityColor(): number {
    return COLORS[this.talent.rarity] ?? 0xffffff;
  }

  /** Halfway to white: small letters in the bar's blue or violet can't be read on the card. */
  getRarityTint(): number {
    return (this.getRarityColor() >> 1) | 0x808080;
  }
}
