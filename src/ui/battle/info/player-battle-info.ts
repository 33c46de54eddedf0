import { globalScene } from "../../../core/global-scene";
import { tween, wait } from "../../../core/rendering/tween";
import { getLevelRelExp } from "../../../core/rules/growth";
import type { Critter } from "../../../field/critter";
import { showTalentRuntimeLines } from "../../../talents/effects/runtime-lines";
import type { BattleInfoSlot } from "../../../field/field-positions";
import { BattleInfo, type PanelLayout, type PanelPart } from "./battle-info";
import { getExpAnimationDuration, getLevelsGainedFactor } from "./durations";

/** Also tells the HP in digits, and how far the next level is. */
export class PlayerBattleInfo extends BattleInfo {
  protected override readonly layout: PanelLayout = {
    name: [-115, -15.2],
    level: [-41, -10],
    hpBar: [-61, -1],
    types: [
      [-139, -17],
      [-139, -1],
      [-154, -17],
    ],
    stats: [8, 7],
    cues: [-145, 3],
  };
  // `declare`: the base constructor fills these, before field initialisers would run.
  declare private hpNumbers: Phaser.GameObjects.Container;
  declare private expBar: Phaser.GameObjects.Image;
  #lastExp = -1;
  #lastLevelExp = -1;
  /** Of the bar. */
  #expFill = 0;
  #gain?: Promise<void>;

  constructor(slot?: BattleInfoSlot) {
    super(310, -72, true, slot);
  }

  protected override addBars(): void {
    this.hpNumbers = globalScene.add.container(-15, 10).setName("container_hp");
    this.expBar = globalScene.add.image(-98, 18, "overlay_exp").setOrigin(0).setName("overlay_exp");
    this.add([this.hpNumbers, this.expBar]);
  }

  protected override shiftOf(part: PanelPart): [number, number] {
    if (!this.mini) {
      return [0, 0];
    }
    const shifts: Record<PanelPart, [number, number]> = {
      name: [0, -1.5],
      hpBar: [0, 0],
      types: [4, -8],
      stats: [2, -3],
      cues: [4, -8],
    };
    return shifts[part];
  }

  override setMini(mini: boolean): void {
    super.setMini(mini);
    this.hpNumbers.setVisible(!this.mini);
    this.expBar.setVisible(!this.mini);
  }

  override initInfo(critter: Critter): void {
    super.initInfo(critter);
    this.setHpNumbers(critter.hp, critter.getMaxHp());
    this.#lastExp = critter.exp;
    this.#lastLevelExp = critter.levelExp;
    const span = getLevelRelExp(critter.level + 1, critter.species.growthRate);
    this.#fillExp(span && critter.levelExp / span);
  }

  override setHpNumbers(hp: number, maxHp: number): void {
    this.hpNumbers.removeAll(true);
    const digits = [...`${hp}/${maxHp}`].toReversed();
    this.hpNumbers.add(digits.map((digit, i) => globalScene.add.image(-8 * i, 0, "numbers", digit)));
  }

  #fillExp(fill: number): void {
    this.#expFill = fill;
    const { width, height } = this.expBar;
    this.expBar.setCrop(0, 0, width * fill, height);
  }

  override updateInfo(critter: Critter, instant?: boolean): Promise<void> {
    showTalentRuntimeLines(critter);
    return super.updateInfo(critter, instant);
  }

  protected override async updateProgress(critter: Critter): Promise<void> {
    if (critter.level < this.lastLevel) {
      this.lastLevel = critter.level;
      this.setLevel(critter.level);
    }
    if (critter.exp !== this.#lastExp || critter.level !== this.lastLevel) {
      // What is gained while the bar fills is added at its end.
      this.#gain ??= this.#showGain(critter).finally(() => (this.#gain = undefined));
      await this.#gain;
    } else {
      this.updateLevelCap(critter.level);
    }
  }

  /** Fills the bar level by level. */
  async #showGain(critter: Critter): Promise<void> {
    const durationFactor = getLevelsGainedFactor(critter.level - this.lastLevel);
    const { growthRate } = critter.species;
    while (this.scene && (this.lastLevel < critter.level || critter.exp !== this.#lastExp)) {
      const isLevelled = this.lastLevel < critter.level;
      const isAtLimit = this.lastLevel >= globalScene.getMaxExpLevel(true);
      const span = getLevelRelExp(this.lastLevel + 1, growthRate);
      const target = isLevelled ? span : critter.levelExp;
      const fill = isAtLimit ? (isLevelled ? 1 : 0) : span && target / span;
      const isInstant = isAtLimit || !this.visible;
      const share = span && Math.max(target - this.#lastLevelExp, 0) / span;
      const base = BattleInfo.EXP_GAINS_DURATION_BASE * durationFactor;
      const duration = isInstant ? 0 : getExpAnimationDuration(share, this.lastLevel, base, globalScene.expGainsSpeed);
      await this.#animateExp(fill, duration);
      if (!isLevelled) {
        this.#lastExp = critter.exp;
        this.#lastLevelExp = critter.levelExp;
        return;
      }
      this.#lastLevelExp = 0;
      this.lastLevel++;
      if (this.visible) {
        globalScene.playSound("se/level_up");
      }
      this.setLevel(this.lastLevel);
      await wait(isInstant ? 0 : 500 * durationFactor);
      this.#fillExp(0);
    }
  }

  async #animateExp(fill: number, duration: number): Promise<void> {
    if (!duration) {
      this.#fillExp(fill);
      return;
    }
    const sound = globalScene.playSound("se/exp");
    const bar = { fill: this.#expFill };
    await tween({
      targets: bar,
      fill,
      duration,
      ease: "Sine.easeIn",
      onUpdate: () => this.scene && this.#fillExp(bar.fill),
    });
    sound?.stop();
  }
}
