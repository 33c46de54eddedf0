import { fixedInt } from "../../../core/fixed-int";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { wait } from "../../../core/rendering/tween";
import { getAllMoves } from "../../../field/critter/moveset/moves";
import type { PlayerCritter } from "../../../field/player-critter";
import { BattlePhase } from "../bases/battle-phase";

const FADE_MS = 1000;

/** A night's rest: the whole party is well again. */
export class PartyHealPhase extends BattlePhase {
  readonly #resumeBgm: boolean;

  constructor(resumeBgm: boolean) {
    super();
    this.#resumeBgm = resumeBgm;
  }

  override start(): void {
    this.endAfter(this.#heal());
  }

  async #heal(): Promise<void> {
    const hadMusic = globalScene.isBgmPlaying();
    if (hadMusic) {
      globalScene.fadeOutBgm(FADE_MS, { destroy: false });
    }
    globalScene.arena.playerLucarasUsed = 0;
    await globalScene.ui.fadeOut(FADE_MS);
    globalScene.getPlayerParty().forEach(recover);
    const sound = globalScene.playSoundWithoutBgm("heal");
    await wait(fixedInt(Math.ceil(sound.totalDuration * 1000)));
    sound.destroy();
    if (this.#resumeBgm && hadMusic) {
      globalScene.playBgm();
    }
    await globalScene.ui.fadeIn(500);
  }
}
phases.register("PartyHealPhase", PartyHealPhase);

export function recover(critter: PlayerCritter): void {
  critter.hp = critter.getMaxHp();
  critter.resetStatus();
  getAllMoves(critter).forEach((move) => move && (move.ppUsed = 0));
  void critter.updateInfo(true);
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    PartyHealPhase: typeof PartyHealPhase;
  }
}
