import type { Route } from "../assets";
import { strip } from "../creature/export";
import { Pixels, toPng } from "../pixels";
import { drawPeople, type Look, SPRITE } from "./draw";
import { LOOKS } from "./looks";

/** How far into their pose somebody is, drawing by drawing, and for how many frames of the game's 24 a second. */
const GESTURE = [1, 0.84, 0.68, 1.08] as const;
const HELD = [18, 2, 4, 4] as const;

interface Atlas {
  png: Buffer;
  json: string;
}

/** Pictures side by side under names of their own. */
function named(pictures: Readonly<Record<string, Pixels>>): Atlas {
  const all = Object.values(pictures);
  const [{ w, h }] = all as [Pixels, ...Pixels[]];
  const sheet = new Pixels(w * all.length, h);
  all.forEach((picture, i) => sheet.draw(picture, i * w, 0));
  const frames = Object.keys(pictures).map((name, i) => [name, { frame: { x: i * w, y: 0, w, h } }]);
  return { png: toPng(sheet), json: JSON.stringify({ frames: Object.fromEntries(frames) }) };
}

function front(key: string): Atlas | undefined {
  const looks = LOOKS.get(key);
  if (looks) {
    const { sheet, json } = strip(drawPeople(looks, "front", [...GESTURE]), HELD, 4);
    return { png: toPng(sheet), json };
  }
}

/** Poses in which the ball is still in the hand. */
const BALL = new Set(["wait", "swing"]);

/** The game stands it far below the edge of the message box, which hides all from the hips down. */
const BACK_HEIGHT = 122;

/** The player from behind. */
function behind(look: Look, poses: readonly string[]): Atlas {
  const zoom = 1.2;
  const pictures = poses.map(
    (pose) =>
      drawPeople(
        [{ ...look, pose, things: look.things + (BALL.has(pose) ? " capsule@right" : "") }],
        "back",
        [1],
        zoom,
      )[0]!,
  );
  const top = Math.min(...pictures.map((p) => p.bounds().y));
  const cut = Math.round((SPRITE * (zoom - 1)) / 2);
  return named(Object.fromEntries(pictures.map((p, i) => [i, p.crop(cut, top, SPRITE, BACK_HEIGHT)])));
}

/** What a portrait's face can show: eyes, mouth and pose. */
export const FACES = {
  neutral: "largeBright largeSmile stand",
  smile: "largeMerry largeSmile stand",
  laugh: "largeMerry largeOpen cheer",
  smug: "largeCalm largeGrin crossed",
  serious: "largeFierce largeFlat crossed",
  angry: "largeFierce largeTeeth guard",
  sad: "largeCalm largeSad shy",
  shock: "largeWide largeGasp both",
  think: "largeCalm largeFlat think",
  proud: "largeFierce largeGrin hips",
} as const;

function portrait(look: Look): Atlas {
  const zoom = 2.2;
  const pictures = Object.entries(FACES).map(([name, words]) => {
    const [eyes, mouth, pose] = words.split(" ") as [string, string, string];
    const [whole] = drawPeople([{ ...look, eyes, mouth, pose: `${pose}+easy` }], "front", [1], zoom) as [Pixels];
    return [name, whole.crop(36, whole.bounds().y, 140, 112)] as const;
  });
  return named(Object.fromEntries(pictures));
}

/** Each picture is asked for once as an image and once as a list of frames, but drawn once. */
const recent = new Map<string, Atlas | undefined>();
function remembered(key: string, draw: () => Atlas | undefined): Atlas | undefined {
  if (!recent.has(key)) {
    recent.set(key, draw());
    if (recent.size > 8) {
      recent.delete(recent.keys().next().value!);
    }
  }
  return recent.get(key);
}

export const routes: readonly Route[] = [
  [
    /^images\/trainer\/trainer_([mf])_back(_snb)?\.(png|json)$/,
    (who, ball, kind) =>
      remembered(`${who}${ball}`, () =>
        behind(LOOKS.get(`player_${who}`)![0]!, ball ? ["wait", "swing", "throw", "after"] : ["stand"]),
      )![kind as keyof Atlas],
  ],
  [/^images\/trainer\/(\w+)\.(png|json)$/, (key, kind) => remembered(key, () => front(key))?.[kind as keyof Atlas]],
  [
    /^images\/character\/(\w+)\.(png|json)$/,
    (key, kind) => {
      const looks = LOOKS.get(key);
      return looks && remembered(`portrait ${key}`, () => portrait(looks[0]!))?.[kind as keyof Atlas];
    },
  ],
];

export function paths(): string[] {
  return [
    ...[...LOOKS.keys(), "trainer_m_back", "trainer_m_back_snb", "trainer_f_back", "trainer_f_back_snb"].map(
      (key) => `trainer/${key}`,
    ),
    "character/rival_m",
    "character/rival_f",
  ].flatMap((name) => [`images/${name}.png`, `images/${name}.json`]);
}
