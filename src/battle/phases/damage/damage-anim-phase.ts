import type { BattlerIndex } from "../../../core/enums/battle";
import { HitResult } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { showBattleInfoExclusively } from "../../../ui/battle/info/squad-panels";
import { CritterPhase } from "../bases/critter-phase";

const SOUNDS: Partial<Record<HitResult, string>> = {
  [HitResult.EFFECTIVE]: "se/hit",
  [HitResult.SUPER_EFFECTIVE]: "se/hit_strong",
  [HitResult.ONE_HIT_KO]: "se/hit_strong",
  [HitResult.NOT_VERY_EFFECTIVE]: "se/hit_weak",
};
const BLINKS = 6;
const BLINK_MS = 100;
const INVERSION_MS = 1000;

/** Shows what a creature has lost: its HP are lower already. */
export class DamageAnimPhase extends CritterPhase {
  #amount: number;
  readonly #result: HitResult;
  readonly #critical: boolean;
  readonly #secondCritical: boolean;

  constructor(
    battlerIndex: BattlerIndex,
    amount: number,
    damageResult = HitResult.EFFECTIVE,
    critical = false,
    secondCritical = false,
  ) {
    super(battlerIndex);
    this.#amount = amount;
    this.#result = damageResult;
    this.#critical = critical;
    this.#secondCritical = secondCritical;
  }

  /** What was really lost, once shields and the like have had their share. */
  updateAmount(amount: number): void {
    this.#amount = amount;
  }

  override start(): void {
    if (this.#result !== HitResult.ONE_HIT_KO) {
      this.#show();
      return;
    }
    if (globalScene.moveAnimations) {
      globalScene.toggleInvert(true);
    }
    globalScene.time.delayedCall(fixedInt(INVERSION_MS), () => {
      globalScene.toggleInvert(false);
      this.#show();
    });
  }

  #show(): void {
    const sound = SOUNDS[this.#result];
    if (sound) {
      globalScene.playSound(sound);
    }
    const critter = this.getCritter();
    if (!critter) {
      this.end();
      return;
    }
    if (this.#amount) {
      globalScene.damageNumberHandler.add(critter, this.#amount, this.#result, this.#critical, this.#secondCritical);
    }
    showBattleInfoExclusively(critter);
    critter.getBattleInfo()?.cues.showHit(this.#result);
    const finish = (): void => void critter.updateInfo().then(() => this.end());
    if (this.#result !== HitResult.OTHER && this.#amount > 0) {
      blink(critter, finish);
    } else {
      finish();
    }
  }

  override end(): void {
    this.endAndRaiseFinalBoss();
  }
}
phases.register("DamageAnimPhase", DamageAnimPhase);

function blink(critter: Critter, finish: () => void): void {
  let tick = 0;
  const callback = (): void => {
    tick++;
    critter.getSprite()?.setVisible(tick % 2 === 0);
    if (tick === BLINKS) {
      finish();
    }
  };
  callback();
  globalScene.time.addEvent({ delay: BLINK_MS, repeat: BLINKS - 2, callback });
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    DamageAnimPhase: typeof DamageAnimPhase;
  }
}
