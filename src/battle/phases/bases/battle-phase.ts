import { TrainerSlot } from "../../../core/enums/trainer";
import { globalScene } from "../../../core/global-scene";
import { Phase, phases } from "../../../core/phase";

/** A step within a wave. */
export class BattlePhase extends Phase {
  /** Brings the trainer back into view: of a pair both, or the one whose slot is given. Waits for nothing. */
  showEnemyTrainer(trainerSlot = TrainerSlot.NONE): void {
    const trainer = globalScene.currentBattle?.trainer;
    if (!trainer) {
      return;
    }
    const sprites = trainer.getSprites();
    const tintSprites = trainer.getTintSprites();
    const isSingle = sprites.length < 2;
    sprites.forEach((sprite, i) => {
      const isShown =
        isSingle || !trainerSlot || trainerSlot === (i ? TrainerSlot.TRAINER_PARTNER : TrainerSlot.TRAINER);
      const x = isSingle || trainerSlot ? 0 : i ? 16 : -16;
      for (const layer of [sprite, tintSprites[i]!]) {
        layer.setVisible(isShown).clearTint();
        if (isShown) {
          layer.x = x;
        }
      }
    });
    globalScene.tweens.add({
      targets: trainer,
      x: "-=16",
      y: "+=16",
      alpha: 1,
      ease: "Sine.easeInOut",
      duration: 750,
    });
  }

  hideEnemyTrainer(): void {
    const trainer = globalScene.currentBattle?.trainer;
    if (trainer) {
      globalScene.tweens.add({
        targets: trainer,
        x: "+=16",
        y: "-=16",
        alpha: 0,
        ease: "Sine.easeInOut",
        duration: 750,
      });
    }
  }
}
phases.register("BattlePhase", BattlePhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    BattlePhase: typeof BattlePhase;
  }
}
