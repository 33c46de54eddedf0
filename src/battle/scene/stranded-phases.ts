import Phaser from "phaser";
import { UiMode } from "../../core/enums/ui-mode";
import { fixedInt } from "../../core/fixed-int";
import type { Phase } from "../../core/phase";
import { AwaitableUiHandler } from "../../ui/awaitable-ui-handler";
import type { BattleScene } from "../battle-scene";

const LOOK_EVERY_MS = 250;
/** Longer than any text stands by itself. */
const PATIENCE_MS = 3000;
/** In any other mode the player is being asked something. */
const SHOWING_MODES = [UiMode.MESSAGE, UiMode.EVOLUTION_SCENE];

/**
 * What fails in a timer, a tween, a promise or an answer of the player may be the very thing that would have ended the
 * phase. There is no telling whose failure it was, so the phase is only given up once nothing has happened for a while.
 */
export function rescueStrandedPhases(scene: BattleScene): void {
  let watch: Phaser.Time.TimerEvent | undefined;
  const onFailure = (): void => {
    watch?.remove();
    watch = scene.currentPhase ? watchPhase(scene, scene.currentPhase) : undefined;
  };
  for (const event of ["error", "unhandledrejection"]) {
    window.addEventListener(event, onFailure);
    scene.events.once(Phaser.Scenes.Events.DESTROY, () => window.removeEventListener(event, onFailure));
  }
}

function watchPhase(scene: BattleScene, phase: Phase): Phaser.Time.TimerEvent {
  let stillMs = 0;
  const look = (): void => {
    stillMs = isStill(scene) ? stillMs + LOOK_EVERY_MS : 0;
    if (scene.currentPhase !== phase) {
      timer.remove();
    } else if (stillMs >= PATIENCE_MS) {
      console.error(`${phase.phaseName} was given up`);
      void scene.ui.setMode(UiMode.MESSAGE);
      phase.abandon();
    }
  };
  const timer = scene.time.addEvent({ delay: fixedInt(LOOK_EVERY_MS), loop: true, callback: look });
  return timer;
}

function isStill({ ui, load, tweens }: BattleScene): boolean {
  const handler = ui.getHandler();
  return (
    SHOWING_MODES.includes(ui.getMode()) &&
    !(handler instanceof AwaitableUiHandler && handler.isWaitingForAction) &&
    !load.isLoading() &&
    tweens.getTweens().every((tween) => tween.isInfinite || tween.loop === -1 || !tween.isPlaying())
  );
}
