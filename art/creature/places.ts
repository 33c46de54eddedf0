import { Joint } from "../vec";
import { type Build, type Places, sideOf, toViewer } from "./kit";

/** Gives a body the places it lacks, so that nothing it is meant to wear is lost: what has no hands lets things float. */
export function completed(b: Build, p: Places): Places {
  const { j, r } = p.head;
  const below = new Joint(j.at([0, -r * 0.95, 0]));
  const beside = (x: number, out: number, up: number): Joint => toViewer(b, j.o).move([x * r * out, r * up, r * 0.5]);
  const rump = p.back[3].j;
  return {
    neck: { j: below, r: r * 0.9 },
    chest: { j: below.move([0, 0, r * 1.1]).turn(0, -90), r: r * 0.6 },
    shoulders: [1, -1].map((x) => ({ j: j.move([x * r * 0.9, 0, -r * 0.4]), r })),
    feet: [1, -1].map((x) => ({ j: new Joint([x * p.bulk * 0.7, 1, p.bulk * 0.6]), r: p.bulk * 0.6 })),
    tail: { j: toViewer(b, rump.o).move([sideOf(b, [0, 0, -1]) * r * 0.6, 0, 0]), r: r * 0.6 },
    ...p,
    hands: p.hands ?? [1, -1].map((x) => ({ j: beside(x, 1.9, -0.7), r: r * 0.55 })),
  };
}
