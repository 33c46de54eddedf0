import type { BattleScene } from "../battle-scene";

interface TargetLists {
  _pendingInsertion: Phaser.GameObjects.GameObject[];
  queueForRemoval(object: Phaser.GameObjects.GameObject): unknown;
}

/**
 * The engine never lets go of an object that takes the pointer and is destroyed in the frame in which it was made, and looks
 * at it at every move. The item bars make such objects in every wave.
 */
export function forgetShortLivedTargets(scene: BattleScene): void {
  const input = scene.input as unknown as TargetLists;
  const remove = input.queueForRemoval.bind(input);
  input.queueForRemoval = (object) => {
    input._pendingInsertion = input._pendingInsertion.filter((waiting) => waiting !== object);
    return remove(object);
  };
}
