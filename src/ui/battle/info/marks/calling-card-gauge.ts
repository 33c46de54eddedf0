/*
 * Draws a small resource counter as a centred row of pips, with colours and texture taken from a
 * style. setMax and setValue hold the state and redraw the row only when something changed; a full
 * row also starts a glow and a timer that emits wisps. Call setMax before setValue, because the
 * value is clamped to the current maximum. Many of the tweens repeat forever, so each layer has
 * its tweens killed before its children are destroyed.
 */
import Phaser from "phaser";
import type { ResourceId } from "../../../../constellations/resources";
import { globalScene } from "../../../../core/global-scene";

/**
 * `wisps` is a palette from which each wisp draws one colour at random, so repeating an entry
 * would make it more frequent. Without `litTexture` a lit pip uses the flame texture.
 */
export interface GaugeStyle {
  name: string;
  glow: number;
  flash: number;
  wisps: number[];
  outline: number;
  litTexture?: string;
  /** A ring around one pip, counted from 1. */
  threshold?: { pip: number; color: number };
}

// oxfmt-ignore
export const GAUGE_STYLES: Partial<Record<ResourceId, GaugeStyle>> = {
  callingCard: { name: "calling_card", glow: 0xff3b52, flash: 0xffe9ec, outline: 0x120a0c, wisps: [0xff3b52, 0xd7263d, 0xff8a95, 0xb3122b] },
  chiXin:      { name: "chi_xin",      glow: 0xffa53b, flash: 0xfff2d6, outline: 0x1a0f08, wisps: [0xffa53b, 0xff7a1a, 0xffd98a, 0xe8590c] },
  nianLi:      { name: "nian_li",      glow: 0xb07bff, flash: 0xf2e9ff, outline: 0x150c22, wisps: [0xb07bff, 0x8a4dff, 0xd9b8ff, 0x6a2fd8] },
  healer:      { name: "healer_vigor", glow: 0x69db7c, flash: 0xeafff0, outline: 0x0f1a12, wisps: [0x69db7c, 0x40c057, 0xb2f2bb, 0x2f9e44],
                 litTexture: "constellation_vigor", threshold: { pip: 3, color: 0x8ce99a } },
};

/**
 * An unlit pip's outline reaches RADIUS + 0.8 = 4, half of PITCH, so neighbouring outlines just
 * touch.
 */
const RADIUS = 3.2;
const PITCH = 8;
const EMPTY = 0x4a4448;
const EMPTY_INNER = 0x3a3438;
const WISP_EVERY_MS = 90;
/**
 * Tweens with repeat -1 never finish by themselves; whoever starts one has to see that it is
 * removed.
 */
const BACK_AND_FORTH = { yoyo: true, repeat: -1, ease: "Sine.easeInOut" };

const { ADD } = Phaser.BlendModes;
const { Between, FloatBetween } = Phaser.Math;

/** A row of pips that burn when they are lit, and give off wisps when all are. */
export class CallingCardGauge extends Phaser.GameObjects.Container {
  readonly style: GaugeStyle;
  max = 4;
  /** -1 until something is shown. */
  value = -1;
  /**
   * Drawn for all pips on each redraw but left at alpha 0; only the tween of a full row makes it
   * visible.
   */
  readonly #glow = globalScene.add.graphics().setBlendMode(ADD).setAlpha(0);
  readonly #pips = globalScene.add.graphics();
  readonly #flames = globalScene.add.container();
  readonly #wisps = globalScene.add.container();
  #wispTimer?: Phaser.Time.TimerEvent;
  #pulse?: Phaser.Tweens.Tween;
  /**
   * The resting scale, kept so that setWindowActive can tell a new size from a repeated call.
   */
  #size = 1;

  constructor(x: number, y: number, style: GaugeStyle) {
    super(globalScene, x, y);
    this.style = style;
    this.setName(`container_${style.name}_gauge`).add([this.#glow, this.#pips, this.#flames, this.#wisps]);
  }

  setMax(count: number): this {
    // Fractions are cut off, and NaN, 0 or a negative count becomes 1: 3.7 gives 3, -2 gives 1.
    const max = Math.max(Math.floor(count) || 1, 1);
    if (max !== this.max) {
      this.max = max;
      if (this.value >= 0) {
        this.#draw();
      }
    }
    return this;
  }

  /** Pips that are gained flash, but not those of the first value. */
  setValue(count: number): this {
    const before = this.value;
    this.value = Phaser.Math.Clamp(count, 0, this.max);
    if (this.value !== before) {
      // Drawing comes before flashing, because a row that isn't full empties the wisp layer, where
      // the flashes live too. Going from 1 to 3 flashes pips 1 and 2, counted from 0; a drop
      // flashes none.
      this.#draw();
      for (let pip = before; before >= 0 && pip < this.value; pip++) {
        this.#flash(pip);
      }
    }
    return this;
  }

  /**
   * The presence of the tween doubles as the active flag, so repeated calls don't restart the
   * pulse. Removing a tween leaves the scale wherever it was, hence the reset before a new one
   * starts: at size 0.5 it swings between 0.5 and 0.59.
   */
  setWindowActive(active: boolean, size = 1): this {
    if (active !== !!this.#pulse || size !== this.#size) {
      this.#size = size;
      this.#pulse?.remove();
      this.setScale(size);
      this.#pulse = active
        ? globalScene.tweens.add({ targets: this, scale: 1.18 * size, duration: 520, ...BACK_AND_FORTH })
        : undefined;
    }
    return this;
  }

  /**
   * Timer and tweens go first, while the layers still have their children; super.destroy would
   * take those away.
   */
  override destroy(fromScene?: boolean): void {
    this.#stopWisps();
    empty(this.#flames);
    this.#pulse?.remove();
    super.destroy(fromScene);
  }

  /**
   * Centres the row on x = 0: four pips stand at -12, -4, 4 and 12, three at -8, 0 and 8.
   */
  #pipX(pip: number): number {
    return (pip - (this.max - 1) / 2) * PITCH;
  }

  #draw(): void {
    const { glow, outline, threshold } = this.style;
    const pips = this.#pips.clear();
    this.#glow.clear().fillStyle(glow, 0.35);
    empty(this.#flames);
    for (let pip = 0; pip < this.max; pip++) {
      const x = this.#pipX(pip);
      this.#glow.fillCircle(x, 0, RADIUS + 2.4);
      if (pip < this.value) {
        this.#light(pip);
      } else {
        pips.fillStyle(outline).fillCircle(x, 0, RADIUS + 0.8);
        pips.fillStyle(EMPTY).fillCircle(x, 0, RADIUS);
        pips.fillStyle(EMPTY_INNER).fillCircle(x, 0.4, 0.62 * RADIUS);
      }
    }
    // The style counts from 1 and #pipX from 0, so pip 3 of 4 is ringed at x = 4. A row too short
    // to have that pip gets no ring.
    if (threshold && threshold.pip <= this.max) {
      pips.lineStyle(1.1, threshold.color, 0.95).strokeCircle(this.#pipX(threshold.pip - 1), 0, RADIUS + 1.9);
    }
    if (this.value >= this.max) {
      this.#startWisps();
    } else {
      this.#stopWisps();
    }
  }

  #light(pip: number): void {
    const { glow, flash, litTexture = "constellation_flame" } = this.style;
    const x = this.#pipX(pip);
    // If the texture isn't loaded, two plain circles stand in and nothing is animated.
    if (!globalScene.textures.exists(litTexture)) {
      this.#pips.fillStyle(glow).fillCircle(x, 0, RADIUS + 0.6);
      this.#pips.fillStyle(flash, 0.9).fillCircle(x, 0, 0.55 * RADIUS);
      return;
    }
    const flame = globalScene.add.image(x, 0, litTexture).setDisplaySize(1.9 * RADIUS, 3.1 * RADIUS);
    this.#flames.add(flame.setName("calling-card-flame"));
    // Neighbours drift out of step.
    const duration = 340 + 70 * pip;
    // Width shrinks while height grows, which makes the flame lick upwards. The factors multiply
    // the scale that setDisplaySize has just set, so the texture's own size doesn't matter.
    globalScene.tweens.add({
      targets: flame,
      scaleX: { from: 1.1 * flame.scaleX, to: 0.9 * flame.scaleX },
      scaleY: { from: 0.84 * flame.scaleY, to: 1.18 * flame.scaleY },
      y: { from: 0.4, to: -0.4 },
      duration,
      ...BACK_AND_FORTH,
    });
    globalScene.tweens.add({
      targets: flame,
      alpha: { from: 0.75, to: 1 },
      duration: 1.3 * duration,
      ...BACK_AND_FORTH,
    });
  }

  #flash(pip: number): void {
    const flash = globalScene.add.circle(this.#pipX(pip), 0, RADIUS + 1.5, this.style.flash, 0.9).setBlendMode(ADD);
    this.#wisps.add(flash);
    const onComplete = (): void => flash.destroy();
    globalScene.tweens.add({ targets: flash, scale: 2, alpha: 0, duration: 420, ease: "Cubic.easeOut", onComplete });
  }

  #startWisps(): void {
    // The timer marks the effect as running, so redrawing a full row adds no second timer or glow
    // tween.
    if (!this.#wispTimer) {
      globalScene.tweens.add({ targets: this.#glow, alpha: { from: 0.35, to: 0.9 }, duration: 700, ...BACK_AND_FORTH });
      this.#wispTimer = globalScene.time.addEvent({
        delay: WISP_EVERY_MS,
        loop: true,
        callback: () => this.#addWisp(),
      });
    }
  }

  /**
   * Also called for rows that were never full, where there is simply nothing to stop.
   */
  #stopWisps(): void {
    this.#wispTimer?.remove();
    this.#wispTimer = undefined;
    globalScene.tweens.killTweensOf(this.#glow.setAlpha(0));
    empty(this.#wisps);
  }

  #addWisp(): void {
    // The timer keeps running while the parent is hidden, but no wisps pile up unseen.
    if (!this.parentContainer?.visible) {
      return;
    }
    const { add, tweens } = globalScene;
    const { wisps, flash } = this.style;
    const color = wisps[Between(0, wisps.length - 1)];
    const size = FloatBetween(1.3, 2.2);
    const x = this.#pipX(Between(0, this.max - 1)) + FloatBetween(-1.4, 1.4);
    const y = FloatBetween(-0.5, 1) - RADIUS;
    const targets = add.container(x, y, [
      add.ellipse(0, 0, 3 * size, 3.8 * size, color, 0.35).setBlendMode(ADD),
      add.ellipse(0, 0, 2 * size, 2.8 * size, color, 0.9),
      add.ellipse(0, 0.4, size, 1.4 * size, flash, 0.95).setBlendMode(ADD),
    ]);
    this.#wisps.add(targets);
    const life = Between(650, 1000);
    const sway = FloatBetween(1, 2.4) * (Between(0, 1) ? 1 : -1);
    const rise = { y: y - FloatBetween(7, 13), scaleX: 0.25, scaleY: 0.45 };
    // The three tweens end together. For a life of 1000 ms the wisp rises throughout, fades from
    // 350 ms on, and sways 500 ms out and 500 ms back; the rise then destroys it.
    tweens.add({ targets, ...rise, duration: life, ease: "Sine.easeIn", onComplete: () => targets.destroy() });
    tweens.add({ targets, alpha: 0, delay: 0.35 * life, duration: 0.65 * life, ease: "Quad.easeIn" });
    tweens.add({ targets, x: x + sway, duration: life / 2, yoyo: true, ease: "Sine.easeInOut" });
  }
}

/**
 * Killing tweens by the layer's list works because they target its direct children, not objects
 * nested deeper. It has to come before removeAll, which clears that list.
 */
function empty(layer: Phaser.GameObjects.Container): void {
  globalScene.tweens.killTweensOf(layer.list);
  layer.removeAll(true);
}
