import type { Design } from "../design";
import { FIGURES } from "../figures/index";
import { carve } from "../figures/carve";
import type { Build, Places } from "../kit";
import { BEARINGS } from "./bearings";
import { beast, type BeastName } from "./beasts";
import { bat, bird, BIRD_NAMES, type BirdName } from "./birds";
import { beetle, cocoon, flutter, grub, mantis, scorpion, spider } from "./bugs";
import { golem, vessel } from "./built";
import { brolly, cairn, dome, grin, lurker, mermaid, origami, tumbler } from "./crafted";
import { glass, GLASS_NAMES } from "./glassware";
import { figure, SKIRT_NAMES } from "./gowns";
import { larva, LARVA_NAMES } from "./larvae";
import { object, type ObjectName } from "./objects";
import { bloom, bulb, cactus, mushroom, tangle } from "./plants";
import { ON_FOUR, ON_TWO } from "./postures";
import { fish, type FishName, jelly, octopus, ray, seahorse } from "./sea";
import { crab, lobster, snail } from "./shellfish";
import { burrower, coil, slider } from "./snakes";
import { blaze, cloak, heap, nimbus } from "./spirits";
import { upright, type UprightName } from "./uprights";

type Body = (b: Build) => Places;
const each = <N extends string>(names: readonly N[], make: (b: Build, name: N) => Places): Record<N, Body> =>
  Object.fromEntries(names.map((name) => [name, (b: Build) => make(b, name)])) as Record<N, Body>;

const BEASTS = each<BeastName>(
  [
    "cat",
    "hound",
    "wolf",
    "lion",
    "bear",
    "boar",
    "bull",
    "deer",
    "horse",
    "llama",
    "sheep",
    "titan",
    "sauropod",
    "weasel",
    "mouse",
    "ball",
    "lizard",
    "croc",
    "newt",
    "tortoise",
  ],
  beast,
);

const UPRIGHTS = each<UprightName>(
  [
    "cub",
    "imp",
    "fighter",
    "brute",
    "ogre",
    "hopper",
    "raptor",
    "saurian",
    "penguin",
    "dancer",
    "monkey",
    "otter",
    "fairy",
  ],
  upright,
);

/** The ways to be built that many creatures share. */
export const PLANS: Readonly<Record<string, Body>> = {
  ...BEASTS,
  ...UPRIGHTS,
  ...each(BIRD_NAMES, bird),
  ...each(SKIRT_NAMES, figure),
  ...each(LARVA_NAMES, larva),
  ...each(GLASS_NAMES, glass),
  ...each<FishName>(["minnow", "puffer", "pike", "eel", "whale", "koi"], fish),
  ...each<ObjectName>(
    ["locker", "chest", "can", "slab", "wheel", "pillow", "envelope", "mitten", "hive", "post"],
    object,
  ),
  globe: (b) => object(b, "ball"),
  bat,
  coil,
  slider,
  burrower,
  seahorse,
  octopus,
  jelly,
  crab: (b) => crab(b),
  fiddler: (b) => crab(b, true),
  lobster,
  snail,
  ray,
  grub,
  cocoon,
  beetle,
  moth: (b) => flutter(b, "moth", "moth"),
  bee: (b) => flutter(b, "glass", "bee"),
  dragonfly: (b) => flutter(b, "glass", "needle"),
  mantis,
  spider,
  scorpion,
  bulb,
  bloom,
  mushroom,
  cactus,
  tangle,
  cloak: (b) => cloak(b),
  gown: (b) => cloak(b, true),
  blaze,
  nimbus,
  heap,
  golem: (b) => golem(b, "block"),
  boulders: (b) => golem(b, "boulder"),
  crystals: (b) => golem(b, "crystal"),
  vessel,
  brolly,
  dome,
  origami,
  cairn,
  mermaid,
  lurker,
  tumbler,
  grin,
};

/** Every way to be built, by the word that a description uses. */
export const BODIES = { ...PLANS, ...each([...FIGURES.keys()], (b, name) => carve(b, FIGURES.get(name)!)) };

const CRAWLERS = new Set([
  ...LARVA_NAMES,
  "wren",
  "wagtail",
  "cygnet",
  "pecker",
  "runner",
  "swift",
  "skulker",
  "grub",
  "beetle",
  "mantis",
  "scorpion",
  "snail",
  "lobster",
  "seahorse",
  "slider",
  "whale",
  "puffer",
]);
const BROAD = new Set([
  ...SKIRT_NAMES,
  "golem",
  "boulders",
  "crystals",
  "gown",
  "cloak",
  "cactus",
  "crab",
  "fiddler",
  "bat",
]);

/** Long bodies show their flank and broad ones both their arms: degrees that a body is turned from the usual view. */
export function asideOf({ body, pose }: Design): number {
  const posture = body in BEASTS ? ON_FOUR[pose] : body in UPRIGHTS ? ON_TWO[pose] : undefined;
  if (posture) {
    return (body in BEASTS ? 16 : -12) + (posture.turn ?? 0);
  }
  if (BEARINGS[pose] && BIRD_NAMES.includes(body as BirdName)) {
    return BEARINGS[pose].turn;
  }
  if (body in BEASTS || CRAWLERS.has(body) || body === "raptor") {
    return pose === "sit" ? 4 : 16;
  }
  return body in UPRIGHTS || BROAD.has(body) ? -12 : 0;
}
