import { CAST } from "../creature/cast/index";
import { CRAWLERS } from "../creature/figures/ordinary/crawlers";
import { GREENS } from "../creature/figures/ordinary/greens";
import { SERPENTS } from "../creature/figures/ordinary/serpents";
import { SPOOKS } from "../creature/figures/ordinary/spooks";
import { STONES } from "../creature/figures/ordinary/stones";
import { SWIMMERS } from "../creature/figures/ordinary/swimmers";
import { WARES } from "../creature/figures/ordinary/wares";
import type { Species, TypeName } from "../creature/species";
import { Rng } from "../random";
import { limit, punch } from "./loudness";
import { turnOf, type ColourName } from "./music/voices";
import { along, NOISE, RATE, type Samples } from "./synth";

const LOUDNESS = -17;
/** Seconds, as a battle waits for it. */
const LONGEST = 1.3;
/** Samples of silence in front: the encoder smears a sudden start backwards, and would make the file begin with a step. */
const HUSH = 360;

/** A way to make a sound: what swings, what it resounds in, how calls are built from it. */
interface Throat {
  source: ColourName;
  /** Pitch of a middling creature. */
  pitch: number;
  /** Air in the voice, and how far pairs of pulses differ: a growl. */
  breath: number;
  growl: number;
  /** Trembles a second and how far the pitch goes with them. */
  shake: readonly [number, number];
  /** Beats a second and how deep the voice goes under with them. */
  beat?: readonly [number, number];
  /** How much of the voice goes through mouth and nose. */
  mouth: number;
  /** Calls in a cry, from and to, and the seconds of one. */
  calls: readonly [number, number, number];
  /** Steps by which the pitch wanders within a call. */
  range: number;
}

const THROATS = {
  beast: {
    source: "saw",
    pitch: 230,
    breath: 0.16,
    growl: 0.3,
    shake: [19, 0.02],
    mouth: 1,
    calls: [1, 2, 0.36],
    range: 7,
  },
  big: {
    source: "saw",
    pitch: 135,
    breath: 0.24,
    growl: 0.55,
    shake: [24, 0.03],
    mouth: 1,
    calls: [1, 2, 0.5],
    range: 6,
  },
  squeak: {
    source: "soft",
    pitch: 640,
    breath: 0.1,
    growl: 0.06,
    shake: [13, 0.02],
    mouth: 0.8,
    calls: [2, 3, 0.16],
    range: 8,
  },
  bird: {
    source: "ocarina",
    pitch: 1250,
    breath: 0.06,
    growl: 0.05,
    shake: [31, 0.045],
    mouth: 0.25,
    calls: [2, 4, 0.15],
    range: 12,
  },
  crow: {
    source: "thin",
    pitch: 420,
    breath: 0.22,
    growl: 0.45,
    shake: [38, 0.03],
    mouth: 0.9,
    calls: [1, 3, 0.24],
    range: 5,
  },
  bug: {
    source: "pulse",
    pitch: 520,
    breath: 0.16,
    growl: 0.1,
    shake: [11, 0.015],
    beat: [34, 0.85],
    mouth: 0.6,
    calls: [2, 4, 0.17],
    range: 4,
  },
  snake: {
    source: "thin",
    pitch: 190,
    breath: 0.7,
    growl: 0.4,
    shake: [15, 0.03],
    mouth: 0.9,
    calls: [1, 2, 0.4],
    range: 5,
  },
  frog: {
    source: "saw",
    pitch: 210,
    breath: 0.08,
    growl: 0.35,
    shake: [9, 0.02],
    beat: [26, 0.5],
    mouth: 1.1,
    calls: [1, 3, 0.24],
    range: 6,
  },
  fish: {
    source: "hollow",
    pitch: 330,
    breath: 0.08,
    growl: 0.1,
    shake: [8, 0.05],
    beat: [12, 0.55],
    mouth: 1,
    calls: [2, 3, 0.22],
    range: 9,
  },
  whale: {
    source: "voice",
    pitch: 190,
    breath: 0.05,
    growl: 0.12,
    shake: [5, 0.04],
    mouth: 0.6,
    calls: [1, 2, 0.62],
    range: 14,
  },
  spirit: {
    source: "voice",
    pitch: 400,
    breath: 0.16,
    growl: 0.02,
    shake: [5.5, 0.04],
    mouth: 0.6,
    calls: [1, 2, 0.5],
    range: 9,
  },
  dragon: {
    source: "saw",
    pitch: 120,
    breath: 0.35,
    growl: 0.7,
    shake: [27, 0.04],
    mouth: 1.1,
    calls: [1, 2, 0.56],
    range: 9,
  },
  thing: {
    source: "hollow",
    pitch: 260,
    breath: 0.1,
    growl: 0.2,
    shake: [6, 0.01],
    beat: [17, 0.35],
    mouth: 0.7,
    calls: [2, 3, 0.2],
    range: 7,
  },
  plant: {
    source: "reed",
    pitch: 340,
    breath: 0.2,
    growl: 0.08,
    shake: [7, 0.025],
    mouth: 0.8,
    calls: [2, 3, 0.24],
    range: 7,
  },
  blob: {
    source: "soft",
    pitch: 300,
    breath: 0.05,
    growl: 0.15,
    shake: [10, 0.07],
    beat: [14, 0.4],
    mouth: 1.2,
    calls: [2, 3, 0.22],
    range: 10,
  },
} satisfies Record<string, Throat>;

type ThroatName = keyof typeof THROATS;

/** Which throat an animal's head has. */
const HEADS: Readonly<Partial<Record<ThroatName, string>>> = {
  beast:
    "cat fox wolf hound terrier sighthound badger deer goat seal persian sphynx lynx tiger loaf sloth " +
    "gourmet domino poacher smirker starlet",
  big:
    "bear bulldog mastiff horse bull pig boar trunk ape walrus hippo croc teddy painted polar roarer grotesque " +
    "troll skier shaggy sage mandrill flanged hewn",
  squeak:
    "mouse rabbit otter anteater mole monkey beaver koala hamster shrew whiskers loris seaotter ferret meerkat sleek " +
    "leafnose count singer frizz rouged squirrel rat hedgehog glutton hare dumpling pierrot rooter pitman tenor " +
    "macaque alderman cracker",
  bird: "finch hawk duck parrot owl",
  crow: "crow heron toucan pelican vulture",
  bug: "bug fly ant mantis",
  snake: "lizard snake turtle saur frill",
  frog: "frog newt",
  fish: "fish",
  whale: "shark",
  dragon: "drake wyrm",
};

/** Where the head is a mask, a hood or a plain ball, the body tells; whatever isn't named here barks like a beast. */
const BODIES: Readonly<Partial<Record<ThroatName, string>>> = {
  big:
    "notacow lion bear boar bull horse llama titan sauropod croc ogre brute saurian raptor golem boulders cairn " +
    "coralhead reefwall reefkeep",
  squeak: "mouse weasel ball hopper otter cub imp monkey chick",
  bird: "sparrow hawk duck hen owl penguin seahorse",
  crow: "heron goose ostrich vulture bat",
  bug: "grub cocoon beetle moth bee dragonfly mantis spider scorpion crab fiddler lobster snail beacon",
  snake: "coil lizard slider eel burrower",
  frog: "newt tortoise clam",
  fish: "minnow puffer pike koi octopus jelly lurker",
  whale: "whale ray mermaid nonwhale notafish reefsiren wrecksiren stormsiren",
  spirit: "fairy dancer cloak gown nimbus crystals grin secondwish thirdwish lastwaltz notalady",
  thing:
    "locker chest can barrel slab wheel pillow mitten hive post papercrane thousandcrane globe vessel " +
    "envelope brolly jar bottle dome origami tumbler notahouse notaday notabird",
  plant: "bulb bloom mushroom cactus tangle heap notatree",
  blob: "blaze notrain notababy notaman notaparty",
};

/** The bodies that were drawn for one creature each sound as their kind does. */
const SKETCHED = {
  bug: CRAWLERS,
  plant: GREENS,
  snake: SERPENTS,
  spirit: SPOOKS,
  big: STONES,
  fish: SWIMMERS,
  thing: WARES,
};

const byWord = (table: typeof HEADS): ReadonlyMap<string, ThroatName> =>
  new Map(
    Object.entries(table).flatMap(([throat, words]) => words.split(" ").map((word) => [word, throat as ThroatName])),
  );

const throatOfHead = byWord(HEADS);
const throatOfBody = new Map([
  ...byWord(BODIES),
  ...Object.entries(SKETCHED).flatMap(([throat, kind]) =>
    Object.keys(kind).map((body) => [body, throat as ThroatName] as const),
  ),
]);

const throatOf = ({ design }: Species): ThroatName =>
  throatOfHead.get(design.head) ?? throatOfBody.get(design.body) ?? "beast";

/** Heads change as creatures grow, voices only break: a whole line has the throat that most of it would have. */
const throatOfLine = new Map<string, ThroatName>();
for (const { line } of CAST.values()) {
  if (!throatOfLine.has(line)) {
    const members = [...CAST.values()].filter((sp) => sp.line === line).sort((a, b) => b.stage - a.stage);
    const kinds = members.map(throatOf);
    const count = (kind: ThroatName): number => kinds.filter((one) => one === kind).length;
    throatOfLine.set(
      line,
      kinds.reduce((best, kind) => (count(kind) > count(best) ? kind : best)),
    );
  }
}

/** What a type adds to the voice: a second tone beside it, sparks or gravel in it, an echo. */
const TINTS: Readonly<Record<TypeName, { ring?: number; sparks?: number; metal?: number; echo?: number }>> = {
  normal: {},
  fighting: { sparks: 0.1 },
  flying: { ring: 2.01 },
  poison: { ring: 1.06 },
  ground: { sparks: 0.35 },
  rock: { sparks: 0.45, metal: 0.1 },
  bug: { ring: 1.5 },
  ghost: { ring: 1.03, echo: 0.5 },
  steel: { metal: 0.55 },
  fire: { sparks: 0.4 },
  water: { ring: 1.25 },
  grass: { ring: 1.5 },
  electric: { sparks: 0.3, ring: 3.02 },
  psychic: { ring: 1.498, echo: 0.3 },
  ice: { metal: 0.3, ring: 3.98 },
  dragon: { ring: 0.5 },
  dark: { ring: 0.749 },
  fairy: { ring: 2, echo: 0.25 },
};

/** Mouth shapes as three resonances: ah, eh, ee, oh, oo, aw. */
const VOWELS: readonly (readonly [number, number, number])[] = [
  [760, 1250, 2600],
  [560, 1850, 2550],
  [310, 2350, 3100],
  [480, 900, 2500],
  [340, 760, 2350],
  [640, 1020, 2450],
];

/** Forms that are larger or wilder than the creature they come from. */
const GROWN = /^(mega|colossize|aeonize|ultra|complete|unbound|crowned|hero|black|white|super|dusk|dawn|midnight)/;

/**
 * A creature's call. Relatives share throat and tune and grow into them: cubs are high and brief, the full grown low and
 * long. The size gives the throat its length, the types a colour.
 */
export function cry(sp: Species): Samples {
  const line = new Rng(`${sp.line}/cry`);
  const own = new Rng(`${sp.id}/${sp.form ?? ""}/cry`);
  const throat: Throat = THROATS[throatOfLine.get(sp.line) ?? throatOf(sp)];
  const tints = sp.types.filter((type) => type !== undefined).map((type) => TINTS[type]);
  const wild = sp.form !== undefined && GROWN.test(sp.form) ? 1 : 0;
  const size = sp.size - sp.youth * 1.2 + wild * 0.7;

  const base = throat.pitch * 2 ** (line.range(-0.3, 0.3) - (size - 1) * 0.3) * 2 ** own.range(-0.03, 0.03);
  // A longer throat resounds lower.
  const length = 2 ** (-(size - 1) * 0.16);
  const count = throat.calls[0] + line.int(throat.calls[1] - throat.calls[0] + 1);
  const calls = Array.from({ length: 4 }, () => ({
    tune: Array.from({ length: 4 }, () => line.range(-1, 1) * throat.range * 0.5),
    mouth: [line.pick(VOWELS), line.pick(VOWELS)] as const,
    time: throat.calls[2] * line.range(0.7, 1.35),
    gap: line.range(0.012, 0.05),
  })).slice(0, Math.min(4, count + (sp.stage > 2 || wild ? 1 : 0)));
  const time = calls.reduce((sum, call) => sum + call.time, 0);
  const slow = Math.min(1 + size * 0.14, LONGEST / time);
  const seconds = time * slow + 0.5;
  const out = new Float32Array(Math.ceil(seconds * RATE));

  let start = HUSH;
  calls.forEach((call, number) => {
    const n = Math.floor(call.time * slow * RATE);
    const last = number === calls.length - 1;
    voice(out, start, n, throat, tints, {
      // A cry opens up, and falls at its end.
      pitch: call.tune.map((step, i) => base * 2 ** ((step + (last && i === 3 ? -4 : 0)) / 12)),
      mouth: call.mouth.map((vowel) => vowel.map((f) => f * length)),
      growl: throat.growl * (1 - sp.youth * 0.6) + wild * 0.25,
      loud: last ? 1 : 0.82,
    });
    start += n + Math.floor(call.gap * RATE);
  });

  const echo = Math.max(0.16, ...tints.map((tint) => tint.echo ?? 0));
  const delay = Math.floor((0.047 + size * 0.008) * RATE);
  for (let i = delay; i < out.length; i++) {
    out[i] += out[i - delay] * echo;
  }
  // A lopsided wave leaves the speaker pushed to one side, which thumps when the game cuts a cry short.
  let lean = 0;
  for (let i = 0; i < out.length; i++) {
    lean += (out[i] - lean) * 0.005;
    out[i] -= lean;
  }
  const gain = 10 ** ((LOUDNESS - punch(out, RATE)) / 20);
  for (let i = 0; i < out.length; i++) {
    out[i] *= gain;
  }
  limit(out, RATE);
  let end = out.length;
  while (end > 1 && Math.abs(out[end - 1]) < 0.004) {
    end--;
  }
  const fade = Math.min(end, 480);
  return out.slice(0, end).map((v, i) => v * Math.min(1, (end - i) / fade));
}

interface Call {
  pitch: readonly number[];
  mouth: readonly (readonly number[])[];
  growl: number;
  loud: number;
}

function voice(
  out: Samples,
  start: number,
  n: number,
  throat: Throat,
  tints: readonly (typeof TINTS)[TypeName][],
  call: Call,
): void {
  const table = turnOf(throat.source, Math.max(...call.pitch) * 1.1);
  const bell = turnOf("sine", 1000);
  const at = (phase: number, from: Samples): number => from[Math.floor(phase * from.length) % from.length];
  const low = [0, 0, 0];
  const band = [0, 0, 0];
  const width = [4.5, 7, 8];
  const share = [1, 0.75, 0.4];
  const cut = [0, 0, 0];
  const logs = call.pitch.map(Math.log);
  let [phase, ring, metal, wander, f] = [0, 0, 0, 0, 0];
  const dust = start + Math.round(call.pitch[0] * 3);
  for (let i = 0; i < n; i++) {
    const k = i / n;
    const t = i / RATE;
    if (i % 24 === 0) {
      // No throat holds a pitch quite still.
      wander += (NOISE[(dust + i * 7) & 0x1ffff] * 0.03 - wander) * 0.2;
      f =
        Math.exp(along(logs, k)) *
        (1 + wander + throat.shake[1] * Math.sin(t * 6.283 * throat.shake[0]) * Math.min(1, k * 4));
      call.mouth[0].forEach((from, m) => {
        const open = from + (call.mouth[1][m] - from) * k;
        cut[m] = 2 * Math.sin((Math.PI * Math.min(open, RATE * 0.4)) / RATE / 2);
      });
    }
    const before = phase;
    phase = (phase + f / RATE) % 2;
    const half = phase % 1;
    let source = at(half, table);
    // Every other pulse is weaker: the voice growls an octave below itself.
    source *= 1 - call.growl * 0.55 * (phase >= 1 ? 1 : 0);
    const noise = NOISE[(dust + i) & 0x1ffff];
    source += noise * throat.breath * (0.35 + 0.65 * (1 - half)) * (before > phase ? 1.2 : 1);
    for (const tint of tints) {
      if (tint.ring) {
        ring = (ring + (f * tint.ring) / RATE) % 1;
        source += at(ring, bell) * 0.22;
      }
      if (tint.sparks) {
        const grit = NOISE[(dust * 5 + Math.floor(i / 90)) & 0x1ffff];
        source += noise * tint.sparks * (grit > 0.3 ? 1.1 : 0.1);
      }
    }
    let mouth = 0;
    for (let m = 0; m < 3; m++) {
      for (let twice = 0; twice < 2; twice++) {
        low[m] += cut[m] * band[m];
        band[m] += cut[m] * (source - low[m] - band[m] / width[m]);
      }
      mouth += (band[m] / width[m]) * share[m] * 2.1;
    }
    let v = mouth * throat.mouth + source * (1.15 - Math.min(1, throat.mouth)) * 0.6;
    for (const tint of tints) {
      if (tint.metal) {
        metal = (metal + (call.pitch[0] * 2.76) / RATE) % 1;
        v +=
          at(metal, bell) * tint.metal * 0.35 * Math.exp(-k * 4) + v * at((metal * 1.41) % 1, bell) * tint.metal * 0.3;
      }
    }
    if (throat.beat) {
      v *= 1 - throat.beat[1] * (0.5 - 0.5 * Math.cos(t * 6.283 * throat.beat[0]));
    }
    const shape = Math.min(1, k * 9) ** 0.7 * Math.min(1, (1 - k) * 3.2) * Math.min(1, i / 60, (n - i) / 240);
    out[start + i] += Math.tanh(v * 1.5) * shape * call.loud;
  }
}
