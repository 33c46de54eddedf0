import { expect, test } from "vitest";
import { CAST } from "../../art/creature/cast/index";
import { cry } from "../../art/sound/cry";
import { GAME_SOUNDS } from "../../art/sound/effects/game";
import { MOVE_SOUNDS } from "../../art/sound/effects/moves";
import { punch } from "../../art/sound/loudness";
import { RATE, type Samples } from "../../art/sound/synth";

/** What would be heard as a fault: clicks at the ends, clipping, silence or a shout. */
function faults(samples: Samples): string {
  const peak = samples.reduce((top, v) => Math.max(top, Math.abs(v)), 0);
  const loud = punch(samples, RATE);
  return [
    Math.abs(samples[0]) > 0.02 && "clicks at its start",
    Math.abs(samples.at(-1)!) > 0.005 && "clicks at its end",
    !(peak <= 0.9) && "clips",
    !(loud > -33 && loud < -12) && `has ${loud} LUFS`,
  ]
    .filter(Boolean)
    .join(", ");
}

test("effects begin and end softly, never clip and are heard", () => {
  // The egg machine's drum rolls on from its end to its beginning.
  const sounds = Object.entries({ ...GAME_SOUNDS, ...MOVE_SOUNDS }).filter(([key]) => key !== "se/gacha_running");
  expect(sounds.map(([key, make]) => [key, faults(make())]).filter(([, fault]) => fault)).toEqual([]);
});

test("every throat gives a sound cry", () => {
  const kinds = new Map(
    [...CAST.values()].flatMap(
      (sp) =>
        [
          [sp.design.body, sp],
          [sp.design.head, sp],
        ] as const,
    ),
  );
  expect([...kinds].map(([kind, sp]) => [kind, faults(cry(sp))]).filter(([, fault]) => fault)).toEqual([]);
});
