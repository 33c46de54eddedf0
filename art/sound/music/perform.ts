import { heard, limit, loudness } from "../loudness";
import { RATE, type Samples } from "../synth";
import { arrange, type Note, type Role } from "./arrange";
import { drum, type DrumName } from "./drums";
import { barsIn, type Piece } from "./piece";
import { VOICES, type VoiceName } from "./voices";

/** How loud each player is beside the tune, in decibels as the ear weighs them, and how much of it goes into the room. */
const DESK: Record<Role, readonly [level: number, room: number]> = {
  lead: [0, 0.22],
  harmony: [-7, 0.25],
  counter: [-10, 0.3],
  answer: [-9, 0.4],
  keys: [-5.5, 0.18],
  spice: [-10, 0.3],
  pad: [-11, 0.35],
  bass: [-1.5, 0.02],
  drums: [-3.5, 0.08],
};

export const MUSIC_LOUDNESS = -18;

/** Samples over which the end of a loop and its beginning melt into each other. */
const SEAM = 960;

export interface Tune {
  samples: Samples;
  /** What sounds before the first sample and after the last one when the tune goes round. */
  before: Samples;
  after: Samples;
}

/** How loud the tune comes back, three sixteenths late. */
const ECHO = 0.25;

const STILL = 24;

/** How long an encoder wants to have listened before it is asked for the first sample. */
const RUN_UP = 1152;

/** Several echoes of different length that feed each other and grow duller: a room. */
function room(input: Samples, out: Samples, seconds: number): void {
  const sizes = [1187, 1367, 1543, 1759].map((n) => Math.round(n * (0.7 + Math.min(1.2, seconds) * 0.5)));
  const lines = sizes.map((n) => new Float32Array(n));
  const keep = sizes.map((n) => 10 ** ((-3 * n) / (seconds * RATE)));
  const places = [0, 0, 0, 0];
  let [d0, d1, d2, d3, before] = [0, 0, 0, 0, 0];
  const [l0, l1, l2, l3] = lines;
  for (let i = 0; i < input.length; i++) {
    const a = l0[places[0]];
    const b = l1[places[1]];
    const c = l2[places[2]];
    const d = l3[places[3]];
    d0 += (a - d0) * 0.55;
    d1 += (b - d1) * 0.55;
    d2 += (c - d2) * 0.55;
    d3 += (d - d3) * 0.55;
    // Lows would only blur.
    const x = input[i] - before;
    before += x * 0.03;
    l0[places[0]] = x + (d0 + d1 + d2 + d3) * 0.5 * keep[0];
    l1[places[1]] = x + (d0 - d1 + d2 - d3) * 0.5 * keep[1];
    l2[places[2]] = x + (d0 + d1 - d2 - d3) * 0.5 * keep[2];
    l3[places[3]] = x + (d0 - d1 - d2 + d3) * 0.5 * keep[3];
    out[i] += (a + b + c + d) * 0.7;
    for (let k = 0; k < 4; k++) {
      places[k] = places[k] + 1 === sizes[k] ? 0 : places[k] + 1;
    }
  }
}

interface Sounded {
  samples: Samples;
  /** Energy as the ear weighs it. */
  energy: number;
}

/**
 * Plays a piece. The loop begins `loop` seconds into it; the samples end where it would begin again. Without a loop the
 * piece is played once and rings out.
 */
export function perform(piece: Piece, name: string, loop: number | undefined): Tune {
  const bar = (piece.beats ?? 4) * 4;
  const before = piece.intro ? barsIn(piece, piece.intro) * bar : 0;
  const round = barsIn(piece, piece.form) * bar;
  // The tempo gives way so that the intro ends at the loop point; a loop lasts a whole number of samples.
  const about = before && loop ? loop / before : 15 / piece.bpm;
  const period = Math.round(about * round * RATE);
  const sixteenth = period / round;
  const opening = Math.round((loop ?? 0) * RATE) - before * sixteenth;
  const start = before || loop !== undefined ? opening : 0;

  const intro = piece.intro ? arrange(piece, piece.intro, `${name}/intro`) : [];
  const body = arrange(piece, piece.form, name);
  const total = loop === undefined ? period + Math.round(2.2 * RATE) : Math.round(loop * RATE) + period + SEAM;

  const known = new Map<string, Sounded>();
  const sound = (note: Note): Sounded => {
    const long = note.role === "drums" ? 0 : Math.round(note.long * 50) / 50;
    const hard = Math.round(note.hard * 12) / 12;
    const key = `${note.voice}/${note.pitch}/${long}/${hard}`;
    let made = known.get(key);
    if (!made) {
      const samples =
        note.role === "drums"
          ? drum(note.voice as DrumName, hard, note.pitch)
          : VOICES[note.voice as VoiceName](
              440 * 2 ** ((note.pitch + (piece.up ?? 0) - 69) / 12),
              (long * sixteenth) / RATE,
              hard,
            );
      made = { samples, energy: heard(samples, RATE)[0] };
      known.set(key, made);
    }
    return made;
  };

  // Each player's level follows from how loud his notes come out over the bars in which there are any.
  const player = ({ role, voice }: Note): string => (role === "drums" ? role : `${role}/${voice}`);
  const levels = new Map<string, number>();
  for (const note of [...body, ...intro]) {
    if (levels.has(player(note))) {
      continue;
    }
    // Some play in the intro only.
    const own = (body.includes(note) ? body : intro).filter((n) => player(n) === player(note));
    const bars = new Set(own.map((n) => Math.floor(n.at / bar))).size;
    const energy = own.reduce((sum, n) => sum + sound(n).energy, 0);
    const power = energy / (bars * bar * sixteenth);
    levels.set(player(note), 10 ** ((DESK[note.role][0] - 26) / 20) / Math.sqrt(power + 1e-9));
  }

  const out = new Float32Array(total);
  const hall = new Float32Array(total);
  const put = (note: Note, from: number, share = 1): void => {
    const { samples } = sound(note);
    const swing = piece.swing && Math.round(note.at) % 4 === 2 ? piece.swing * 2 : 0;
    // Nobody plays quite together.
    const late = note.role === "drums" || note.role === "bass" ? 0 : ((note.pitch * 37 + note.at * 11) % 7) * 0.0012;
    const first = Math.round(from + (note.at + swing) * sixteenth + late * RATE);
    const loud = levels.get(player(note))! * share;
    const wet = loud * DESK[note.role][1];
    const end = Math.min(samples.length, total - first);
    for (let i = Math.max(0, -first); i < end; i++) {
      out[first + i] += samples[i] * loud;
      hall[first + i] += samples[i] * wet;
    }
  };
  const echo = (note: Note, from: number): void => {
    if (note.role === "lead") {
      put({ ...note, at: note.at + 3, hard: note.hard * 0.3 }, from, ECHO);
    }
  };
  intro.forEach((note) => put(note, start));
  const first = start + before * sixteenth;
  for (const from of loop === undefined ? [first] : [first, first + period]) {
    for (const note of body) {
      if (from + note.at * sixteenth < total) {
        put(note, from);
        echo(note, from);
      }
    }
  }
  room(hall, out, piece.hall ?? 1.2);

  const gain = 10 ** ((MUSIC_LOUDNESS - loudness(out, RATE)) / 20);
  for (let i = 0; i < total; i++) {
    out[i] *= gain;
  }
  limit(out, RATE);
  if (loop === undefined) {
    return { samples: ringOut(out), before: NOTHING, after: NOTHING };
  }

  // Where the loop begins the sound goes over from what follows the end to what the intro led to.
  const point = Math.round(loop * RATE);
  const end = total - SEAM;
  for (let i = 0; i < SEAM; i++) {
    const k = i / SEAM;
    out[point + i] = out[end + i] * (1 - k) + out[point + i] * k;
  }
  // A browser that resamples the file spoils the outermost samples: at the seam the sound is still for a thousandth.
  for (let i = 0; i < STILL; i++) {
    const k = Math.sin(((i + 0.5) / STILL) * (Math.PI / 2)) ** 2;
    out[point + i] *= k;
    out[end - 1 - i] *= k;
    if (point > i) {
      out[point - 1 - i] *= k;
    }
  }
  return {
    samples: out.subarray(0, end),
    before: point < RUN_UP ? out.subarray(end - RUN_UP, end) : NOTHING,
    after: out.subarray(point, point + 2 * RUN_UP),
  };
}

const NOTHING = new Float32Array(0);

/** Ends a piece where nothing more is heard. */
function ringOut(samples: Samples): Samples {
  let end = samples.length;
  while (end > 0 && Math.abs(samples[end - 1]) < 0.003) {
    end--;
  }
  const fade = Math.round(0.06 * RATE);
  return samples.subarray(0, end).map((v, i) => v * Math.min(1, (end - i) / fade));
}
