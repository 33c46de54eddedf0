import type { BattleScene } from "../battle-scene";

export function updateGameInfo(_scene: BattleScene): void {}
export function updateBiomeWaveText(..._: any[]): any {
  throw new Error("hud.updateBiomeWaveText is not there yet");
}
export function updateMoneyText(..._: any[]): any {
  throw new Error("hud.updateMoneyText is not there yet");
}
export function updatePtText(..._: any[]): any {
  throw new Error("hud.updatePtText is not there yet");
}
export function updateScoreText(..._: any[]): any {
  throw new Error("hud.updateScoreText is not there yet");
}
export function setTalentRuntimeHudText(..._: any[]): any {
  throw new Error("hud.setTalentRuntimeHudText is not there yet");
}
export function updateAndShowText(..._: any[]): any {
  throw new Error("hud.updateAndShowText is not there yet");
}
export function hideLuckText(..._: any[]): any {
  throw new Error("hud.hideLuckText is not there yet");
}
export function animateMoneyChanged(..._: any[]): any {
  throw new Error("hud.animateMoneyChanged is not there yet");
}
export function animatePtChanged(..._: any[]): any {
  throw new Error("hud.animatePtChanged is not there yet");
}
export function getEnemySpriteHudRects(..._: any[]): any {
  throw new Error("hud.getEnemySpriteHudRects is not there yet");
}
export function sendTextToBack(..._: any[]): any {
  throw new Error("hud.sendTextToBack is not there yet");
}
export function updateUIPositions(..._: any[]): any {
  throw new Error("hud.updateUIPositions is not there yet");
}
