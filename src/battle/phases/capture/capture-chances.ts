import { globalScene } from "../../../core/global-scene";
import { getSnareballCatchMultiplier } from "../../../core/rules/snareballs";
import { getStatusEffectCatchRateMultiplier } from "../../../core/rules/status";
import type { SnareballType } from "../../../core/enums/item";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { ask } from "../../moments";

/** At this rate nothing breaks free. */
const CERTAIN_RATE = 255;

/** The weaker the creature, the higher. Below 0 with a ball that never fails. */
export function getModifiedCatchRate(
  maxHp: number,
  hp: number,
  catchRate: number,
  ballMultiplier: number,
  statusMultiplier: number,
): number {
  return Math.round((((3 * maxHp - 2 * hp) * catchRate * ballMultiplier) / (3 * maxHp)) * statusMultiplier);
}

/** Of 65536 draws, how many keep the ball closed through a shake. */
export function getShakeThreshold(modifiedCatchRate: number): number {
  return Math.round(65536 / (CERTAIN_RATE / modifiedCatchRate) ** 0.1875);
}

/** The chance in 256 of a capture that needs a single shake. */
export function getCriticalCaptureChance(modifiedCatchRate: number): number {
  const charm = ask("criticalCaptureFactor", {}, 1);
  return Math.floor((charm * getCatcherExperience() * Math.min(255, modifiedCatchRate)) / 6);
}

/** It grows with the species that the player has caught. Who has caught few has none, and no charm helps. */
export function getCatcherExperience(): number {
  const { gameMode, gameData } = globalScene;
  if (gameMode.isFreshStartChallenge()) {
    return 0;
  }
  const speciesCaught = gameData.getSpeciesCount((entry) => !!entry.caughtAttr);
  if (gameMode.isDaily || speciesCaught > 800) {
    return 2.5;
  }
  const steps = [600, 400, 200, 100];
  const step = steps.findIndex((count) => speciesCaught > count);
  return step === -1 ? 0 : 2 - step / 2;
}

/** What one throw at one creature can come to. */
export class CaptureOdds {
  /** One shake decides. */
  readonly isCritical: boolean;
  readonly #isCertain: boolean;
  readonly #threshold: number;
  readonly #target: EnemyCritter;

  constructor(target: EnemyCritter, ball: SnareballType) {
    const ballMultiplier = getSnareballCatchMultiplier(ball);
    const { status, species } = target;
    const rate = getModifiedCatchRate(
      target.getMaxHp(),
      target.hp,
      species.catchRate,
      ballMultiplier,
      status ? getStatusEffectCatchRateMultiplier(status.effect) : 1,
    );
    this.#target = target;
    this.#isCertain = ballMultiplier < 0 || rate >= CERTAIN_RATE;
    this.#threshold = getShakeThreshold(rate);
    this.isCritical = target.randSeedInt(256) < getCriticalCaptureChance(rate);
  }

  /** What cannot be had breaks out at once, except from a trainer. */
  get isHopeless(): boolean {
    return !this.#target.species.isObtainable() && !globalScene.gameMode.kewadui;
  }

  /** The shake of a critical capture is a mere formality. */
  staysClosed(): boolean {
    return this.#isCertain || this.isCritical || this.#draw();
  }

  /** Whether the ball locks once it has lain still. */
  locks(): boolean {
    return !this.isCritical || this.#draw() || !!globalScene.gameMode.kewadui;
  }

  #draw(): boolean {
    return this.#target.randSeedInt(65536) < this.#threshold;
  }
}
