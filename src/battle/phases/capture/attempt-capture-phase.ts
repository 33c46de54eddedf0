import { BattlerIndex } from "../../../core/enums/battle";
import { StatusEffect } from "../../../core/enums/creature";
import type { SnareballType } from "../../../core/enums/item";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { wait } from "../../../core/rendering/tween";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { CritterPhase } from "../bases/critter-phase";
import { CaptureOdds } from "./capture-chances";
import { getCaptureRefusal } from "./capture-refusal";
import { ThrownBall } from "./capture-throw";
import { keepCaught } from "./caught";

/** One ball thrown at one enemy. */
export class AttemptCapturePhase extends CritterPhase {
  readonly #type: SnareballType;

  constructor(targetIndex: number, snareballType: SnareballType) {
    super(BattlerIndex.ENEMY + targetIndex);
    this.#type = snareballType;
  }

  override start(): void {
    const target = this.getCritter() as EnemyCritter | undefined;
    // It may have fallen or fled before the ball's turn.
    if (!target?.hp || !target.isOnField()) {
      this.end();
      return;
    }
    const refusal = getCaptureRefusal(target, this.#type);
    if (refusal) {
      globalScene.queueMessage(refusal, { callbackDelay: 0, prompt: true });
      this.end();
    } else {
      this.endAfter(this.#throw(target));
    }
  }

  async #throw(target: EnemyCritter): Promise<void> {
    const doll = target.getTag("SubstituteTag")?.sprite;
    doll?.setVisible(false);
    globalScene.snareballCounts[this.#type]!--;
    const odds = new CaptureOdds(target, this.#type);
    const ball = new ThrownBall(target, this.#type);
    await ball.catch(odds.isCritical);
    if (await staysIn(odds, ball)) {
      await keepCaught(target, this.#type, this.fieldIndex);
    } else {
      const release = ball.release();
      if (target.status?.effect !== StatusEffect.SLEEP) {
        target.cry(target.getHpRatio() <= 0.25 ? { rate: 0.85 } : undefined);
      }
      doll?.setVisible(true);
      globalScene.currentBattle!.lastUsedSnareball = this.#type;
      await release;
    }
    void ball.remove();
  }
}
phases.register("AttemptCapturePhase", AttemptCapturePhase);

const SHAKES = 3;

async function staysIn(odds: CaptureOdds, ball: ThrownBall): Promise<boolean> {
  await wait(1000);
  if (odds.isHopeless) {
    return false;
  }
  for (let shake = 1; shake <= (odds.isCritical ? 1 : SHAKES); shake++) {
    if (!odds.staysClosed()) {
      return false;
    }
    await ball.shake(shake % 2 === 1 ? 1 : -1);
    await wait(500);
  }
  if (!odds.locks()) {
    return false;
  }
  await Promise.all([ball.lock(), wait(500)]);
  return true;
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    AttemptCapturePhase: typeof AttemptCapturePhase;
  }
}
