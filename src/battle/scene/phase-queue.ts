import type { AbilityId } from "../../core/enums/ability-id";
import type { CritterAnimType } from "../../core/enums/battle-anim";
import { type Phase, type PhaseName, phases } from "../../core/phase";
import type { Critter } from "../../field/critter";
import type { BattleScene } from "../battle-scene";

/** What is still to come of a battle that is decided belongs to it, and not to the next one. */
export function pushPhase(scene: BattleScene, phase: Phase, defer: boolean): void {
  const queue = defer ? scene.nextCommandPhaseQueue : scene.phaseQueue;
  const isDecided = phases.is(queue.at(-1), "NewBattlePhase");
  const end = isDecided ? queue.findIndex((next) => phases.is(next, "BattleEndPhase")) : -1;
  queue.splice(end === -1 ? queue.length : end, 0, phase);
}

/** Behind a splice mark, later calls come in front of earlier ones: the mark itself does not move. */
export function unshiftPhase(scene: BattleScene, phaseList: Phase[]): void {
  const use = scene.currentPhase?.use;
  if (use) {
    phaseList.forEach((phase) => (phase.use ??= use));
  }
  const at = scene.phaseQueuePrependSpliceIndex;
  scene.phaseQueuePrepend.splice(at === -1 ? scene.phaseQueuePrepend.length : at, 0, ...phaseList);
}

/** Ends the seam between two phases and starts the next one. */
export function shiftPhase(scene: BattleScene): void {
  if (scene.standbyPhase) {
    // It was started before it was parked and goes on waiting for its own callback.
    scene.currentPhase = scene.standbyPhase;
    scene.standbyPhase = null;
    return;
  }
  scene.clearPhaseQueueSplice();
  scene.phaseQueue.unshift(...scene.phaseQueuePrepend.splice(0));
  // Before the turn that drops them all: there may be nothing else to wait for.
  queueNextConditional(scene);
  if (scene.phaseQueue.length === 0) {
    scene.populatePhaseQueue();
    scene.conditionalQueue = [];
  }
  scene.currentPhase = scene.phaseQueue.shift()!;
  start(scene, scene.currentPhase);
}

/** Only the first entry is looked at; those behind it wait until it has gone. */
function queueNextConditional(scene: BattleScene): void {
  const entry = scene.conditionalQueue[0];
  if (entry?.[0]()) {
    scene.conditionalQueue.shift();
    scene.pushPhase(entry[1]);
  }
}

function start(scene: BattleScene, phase: Phase): void {
  console.log(`%cStart Phase ${phase.phaseName}`, "color:green;");
  try {
    phase.start();
  } catch (error) {
    console.error(`${phase.phaseName} failed`, error);
    // Not at once: a phase that fails every time would never give the engine its turn.
    scene.time.delayedCall(0, () => phase.abandon());
  }
}

export function overridePhase(scene: BattleScene, phase: Phase): boolean {
  if (scene.standbyPhase) {
    return false;
  }
  scene.standbyPhase = scene.currentPhase;
  scene.currentPhase = phase;
  start(scene, phase);
  return true;
}

export function tryReplacePhase(scene: BattleScene, predicate: (phase: Phase) => boolean, phase: Phase): boolean {
  const index = scene.phaseQueue.findIndex(predicate);
  if (index === -1) {
    return false;
  }
  scene.phaseQueue[index] = phase;
  return true;
}

export function removeFirst(queue: Phase[], predicate: (phase: Phase) => boolean): boolean {
  const index = queue.findIndex(predicate);
  if (index === -1) {
    return false;
  }
  queue.splice(index, 1);
  return true;
}

/** All that wait, of these kinds. Answers which. */
export function removePhases(scene: BattleScene, names: PhaseName[]): Phase[] {
  const goes = (phase: Phase): boolean => names.some((name) => phases.is(phase, name));
  const removed = [...scene.phaseQueuePrepend, ...scene.phaseQueue].filter(goes);
  scene.phaseQueue = scene.phaseQueue.filter((phase) => !goes(phase));
  scene.phaseQueuePrepend = scene.phaseQueuePrepend.filter((phase) => !goes(phase));
  return removed;
}

/** Puts phases before (0) or behind (1) the first phase of a class; without one they run next, and the answer is false. */
export function insertAt(scene: BattleScene, phase: Phase | Phase[], anchor: PhaseName, offset: 0 | 1): boolean {
  const phaseList = [phase].flat();
  const index = scene.phaseQueue.findIndex((waiting) => phases.is(waiting, anchor));
  if (index === -1) {
    scene.unshiftPhase(...phaseList);
    return false;
  }
  scene.phaseQueue.splice(index + offset, 0, ...phaseList);
  return true;
}

export function populatePhaseQueue(scene: BattleScene): void {
  scene.phaseQueue.push(...scene.nextCommandPhaseQueue.splice(0), phases.create("TurnInitPhase"));
}

/** Nothing of an earlier run or of a display that is gone may run: not even what was parked. */
export function emptyAllQueues(scene: BattleScene): void {
  const started = [scene.currentPhase, scene.standbyPhase];
  scene.phaseQueue = [];
  scene.phaseQueuePrepend = [];
  scene.phaseQueuePrependSpliceIndex = -1;
  scene.nextCommandPhaseQueue = [];
  scene.conditionalQueue = [];
  scene.currentPhase = null;
  scene.standbyPhase = null;
  // One that waits for a file or the server still comes to its end, and would end a phase of the new queue.
  started.forEach((phase) => phase?.abandon());
}

export interface MessageFlow {
  callbackDelay?: number | null;
  prompt?: boolean | null;
  promptDelay?: number | null;
  /** Said behind everything that waits already. */
  defer?: boolean;
  /** Said ahead of the first of these phases, if one comes next. */
  before?: PhaseName;
}

export const createMessage = (message: string, { callbackDelay, prompt, promptDelay }: MessageFlow): Phase =>
  phases.create("MessagePhase", message, callbackDelay, prompt, promptDelay);

export function queueMessage(scene: BattleScene, message: string, flow: MessageFlow = {}): void {
  const { before, defer } = flow;
  const phase = createMessage(message, flow);
  const follower = before ? scene.phaseQueuePrepend.findIndex((next) => phases.is(next, before)) : -1;
  if (follower !== -1) {
    scene.phaseQueuePrepend.splice(follower, 0, phase);
  } else if (defer) {
    scene.pushPhase(phase);
  } else {
    scene.unshiftPhase(phase);
  }
}

export function queueAbilityDisplay(
  scene: BattleScene,
  critter: Critter,
  passive: boolean,
  show: boolean,
  ability: AbilityId | undefined,
): void {
  const slot = critter.getBattlerIndex();
  const last = scene.phaseQueuePrepend.at(-1);
  if (show && phases.is(last, "HideAbilityPhase") && last.getCritter() === critter && last.abilityId === ability) {
    // The same ability goes on acting: its name stays.
    scene.phaseQueuePrepend.pop();
  } else if (slot >= 0) {
    // The second of a pair has no place any more when it is called back for a single battle.
    scene.unshiftPhase(phases.create(show ? "ShowAbilityPhase" : "HideAbilityPhase", slot, passive, ability));
  }
  scene.clearPhaseQueueSplice();
}

export interface AnimDetails {
  fieldAssets?: Phaser.GameObjects.Sprite[];
  delayed?: boolean;
  source?: Critter;
}

export function triggerCritterBattleAnim(
  scene: BattleScene,
  critter: Critter,
  animType: CritterAnimType,
  { fieldAssets = [], delayed, source }: AnimDetails = {},
): boolean {
  const phase = phases.create("CritterAnimPhase", animType, critter, fieldAssets, source);
  if (delayed) {
    scene.pushPhase(phase);
  } else {
    scene.unshiftPhase(phase);
  }
  return true;
}
