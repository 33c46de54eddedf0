import type { BattleScene } from "../battle-scene";

export function preload(_scene: BattleScene): void {}

export function create(scene: BattleScene): void {
  scene.field = scene.add.container(0, 0).setScale(6);
  scene.uiContainer = scene.add.container(0, 0).setScale(6).setDepth(2);
}

export function update(_scene: BattleScene): void {}
export function launchBattle(..._: any[]): any {
  throw new Error("lifecycle.launchBattle is not there yet");
}
export function reset(..._: any[]): any {
  throw new Error("lifecycle.reset is not there yet");
}
export function initSession(..._: any[]): any {
  throw new Error("lifecycle.initSession is not there yet");
}
