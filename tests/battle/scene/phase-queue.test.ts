import { expect, test } from "vitest";
import type { BattleScene } from "../../../src/battle/battle-scene";
import { emptyAllQueues } from "../../../src/battle/scene/phase-queue";
import { type Phase, phases } from "../../../src/core/phase";
import { fight } from "../../headless/fight";

/** Phases by letter; "m" stands for a message. Each notes that it started, and waits. */
type Make = (letter: string) => Phase;

/** Lets a phase queue others while X and a message wait, and answers what ran until the turn was over. */
async function play(queue: (scene: BattleScene, phase: Make) => unknown): Promise<string> {
  const { scene } = await fight({ mine: [["SHELLIP", 50]], foes: [["SHELLIP", 50]] });
  const started: string[] = [];
  const phase: Make = (letter) =>
    Object.assign(letter === "m" ? phases.create("MessagePhase", "") : phases.create("Phase"), {
      start: () => void started.push(letter),
    });
  emptyAllQueues(scene);
  scene.phaseQueue = [phase(""), phase("X"), phase("m")];
  scene.shiftPhase();
  queue(scene, phase);
  while (scene.currentPhase !== scene.pause) {
    scene.shiftPhase();
  }
  return started.join("");
}

// oxfmt-ignore
test.each<[string, (scene: BattleScene, phase: Make) => unknown, string]>([
  ["unshifted phases come next, in their order; pushed ones last",
    (scene, p) => [scene.pushPhase(p("C")), scene.unshiftPhase(p("A")), scene.unshiftPhase(p("B"))], "ABXmC"],
  ["deferred phases come behind all that is pushed",
    (scene, p) => [scene.pushPhase(p("A"), true), scene.pushPhase(p("B"), true), scene.pushPhase(p("C"))], "XmCAB"],
  ["behind a splice the latest comes first",
    (scene, p) => [scene.unshiftPhase(p("A")), scene.setPhaseQueueSplice(), ..."FBC".split("").map((l) => scene.unshiftPhase(p(l)))], "ACBFXm"],
  ["behind a splice the phases of one call keep their order",
    (scene, p) => [scene.setPhaseQueueSplice(), scene.unshiftPhase(p("F")), scene.unshiftPhase(p("B"), p("C"))], "BCFXm"],
  ["a splice can be cleared",
    (scene, p) => [scene.setPhaseQueueSplice(), scene.unshiftPhase(p("A")), scene.clearPhaseQueueSplice(), scene.unshiftPhase(p("B"))], "ABXm"],
  ["a splice ends with its phase",
    (scene, p) => [scene.setPhaseQueueSplice(), scene.shiftPhase(), scene.unshiftPhase(p("A")), scene.unshiftPhase(p("B"))], "XABm"],
  ["before and behind the first of a class",
    (scene, p) => [scene.pushPhase(p("m")), scene.prependToPhase([p("A"), p("B")], "MessagePhase"), scene.appendToPhase(p("C"), "MessagePhase")], "XABmCm"],
  ["without one of the class they come next",
    (scene, p) => [scene.prependToPhase(p("A"), "MovePhase"), scene.appendToPhase(p("B"), "MovePhase")], "ABXm"],
  ["a replacement takes the place",
    (scene, p) => [scene.pushPhase(p("m")), scene.tryReplacePhase((phase) => phases.is(phase, "MessagePhase"), p("A"))], "XAm"],
  ["clearing spares what was unshifted or deferred",
    (scene, p) => [scene.unshiftPhase(p("A")), scene.pushPhase(p("C"), true), scene.clearPhaseQueue(), scene.pushPhase(p("B"))], "ABC"],
  ["conditions are asked one a phase, and join the end",
    (scene, p) => [scene.pushConditionalPhase(p("A"), () => true), scene.pushConditionalPhase(p("B"), () => true), scene.shiftPhase(), scene.pushPhase(p("C"))], "XmACB"],
  ["conditions that hold when nothing else waits come before the turn",
    (scene, p) => [scene.clearPhaseQueue(), scene.pushConditionalPhase(p("A"), () => true), scene.pushConditionalPhase(p("B"), () => true)], "AB"],
  ["a condition that fails holds up those behind it, until the turn drops them all",
    (scene, p) => [scene.pushConditionalPhase(p("A"), () => false), scene.pushConditionalPhase(p("B"), () => true)], "Xm"],
  ["one phase at a time can be parked, and it does not start again",
    (scene, p) => [scene.shiftPhase(), scene.overridePhase(p("A")), scene.overridePhase(p("B")), scene.unshiftPhase(p("C"))], "XACm"],
])("%s", async (_rule, queue, order) => {
  expect(await play(queue)).toBe(order);
});
