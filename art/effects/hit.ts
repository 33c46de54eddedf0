import { ease, type Score } from "./score";
import type { Element } from "./sheet";
import { around, type Cast, dust, fading, glow, GROUND, matter, spread, white } from "./strokes";

/**
 * The target is struck. For an instant all stands still on a star; then it is thrown back, the element bursts, and
 * something of it stays.
 */
export function hit(s: Score, cast: Cast, at: number, size = 1): Score {
  const might = cast.might * size;
  s.sound(at, `${matter(cast)} ${might > 1.25 ? "Blast" : "Hit"}`);
  s.hold(at, Math.round(might * 3));
  s.target(at, 1, () => ({ wide: 1.12, tall: 0.88, tone: white(1) }));
  s.draw(at, 3, (_k, i) => [
    { target: [0, 0] },
    { drawing: "impact", frame: Math.min(i, 1), size: (0.62 + 0.14 * i) * might },
  ]);
  s.target(at + 1, 12, (k) => ({
    along: -0.11 * might * Math.cos(k * 7) * (1 - k),
    turn: 7 * might * Math.sin(k * 10) * (1 - k),
    tone: glow(cast, 0.9 * (1 - k)),
  }));
  s.draw(at + 1, 6, (k) => [
    { target: [0, 0] },
    { drawing: "burst", k: 0.25 + 0.75 * k, size: 0.85 * might, cover: fading(k) },
  ]);
  if (might > 1.25 && !cast.isFamous) {
    s.draw(at + 1, 6, (k) => [
      { target: [0, 0] },
      { drawing: "ring", k: 0.3 + 0.7 * k, size: 1.3 * might, cover: fading(k) },
    ]);
  }
  linger(s, { ...cast, might }, at + 3);
  return s;
}

/** One of several blows: over before the next is due. */
export function tap(s: Score, cast: Cast, at: number, place: readonly [number, number] = [0, 0]): Score {
  s.sound(at, `${matter(cast)} Hit`, 70, 120).hold(at, 1);
  s.target(at, 4, (k, i) => ({ along: -0.06 * (1 - k), tone: i ? glow(cast, 1 - k) : white(0.7) }));
  return s.draw(at, 4, (k) => [{ target: place }, { drawing: "impact", k, size: 0.4 + 0.15 * k }]);
}

/** What is seen of an element on the target for some time after. */
export function linger(s: Score, cast: Cast, at: number): Score {
  const count = Math.round(cast.might * 4.5);
  for (let i = 0; i < count; i++) {
    TRACES[cast.element](s, at + (i % 3), i, cast.might);
  }
  if (DUSTY.has(cast.element)) {
    dust(s, at, cast.might);
  }
  return s;
}

/** Draws the i-th of some few things. */
type Trace = (s: Score, at: number, i: number, might: number) => void;

const LASTS = 12;

const sparks: Trace = (s, at, i, might) =>
  s.draw(at - 1, 8, (k) => [
    { target: around(i + 1, (24 + 26 * ease.out(k)) * might, 0.9) },
    { drawing: "spark", size: 0.5 - 0.3 * k, turn: k * 90 },
  ]);

const flames: Trace = (s, at, i) =>
  s.draw(at, LASTS, (k, n) => [
    { target: [spread(i + 1) * 34, 18 - (i % 2) * 16 - 14 * k] },
    { drawing: "flame", frame: (n >> 1) + i, size: 0.1 + 0.34 * ease.there(0.2 + 0.8 * k) },
  ]);

/** Thrown up, and down again to the ground. */
const debris: Trace = (s, at, i, might) =>
  s.draw(at - 1, LASTS, (k) => [
    { target: [spread(i + 1) * (10 + 44 * k) * might, GROUND * k - (26 + (i % 3) * 8) * ease.there(k)] },
    { drawing: "piece", frame: i & 1, size: 0.5, turn: spread(i + 1) * (60 + 120 * k), cover: fading(k) },
  ]);

const flutter: Trace = (s, at, i, might) =>
  s.draw(at, LASTS + 2, (k) => [
    { target: [spread(i + 1) * 56 * might * ease.out(k) + 6 * Math.sin(k * 9 + i), (i % 3) * 9 - 32 + 36 * k] },
    { drawing: "piece", size: 0.65, turn: i * 70 + 40 * Math.sin(k * 9 + i), cover: fading(k) },
  ]);

const bubbles: Trace = (s, at, i) =>
  s.draw(at, LASTS, (k) => [
    { target: [spread(i) * 28 + 3 * Math.sin(k * 8), 14 - (i % 3) * 8 - 28 * k] },
    k > 0.85 ? { drawing: "ring", frame: 3, size: 0.34 } : { drawing: "bubble", size: 0.2 + 0.35 * k },
  ]);

const crackle: Trace = (s, at, i) =>
  s.draw(at, LASTS, (_k, n) =>
    ((n >> 1) + i) % 3 === 0
      ? undefined
      : [
          { target: around(i + (n >> 2) * 3, 22, 0.9) },
          { drawing: "lightning", frame: n >> 1, size: 0.3, turn: i * 67 + (n >> 2) * 50 },
        ],
  );

const frost: Trace = (s, at, i) =>
  s.draw(at, LASTS, (k) => [
    { target: [spread(i + 1) * 34, 20 - (i % 2) * 14] },
    k > 0.75
      ? { drawing: "spark", size: 1.3 - k }
      : { drawing: "piece", size: Math.min(0.9, 0.3 + 3 * k), turn: spread(i) * -40, cover: 0.9 },
  ]);

const ripples: Trace = (s, at, i) =>
  s.draw(at, LASTS - 2, (k) => [
    { target: around(i, 20) },
    { drawing: "ring", frame: 2 + Math.floor(k * 2.9), size: 0.2 + 0.35 * k, cover: fading(k) },
  ]);

const smoke: Trace = (s, at, i) =>
  s.draw(at, LASTS, (k) => [
    { target: [spread(i) * (16 + 16 * k), 10 - (i % 3) * 10 - 18 * k] },
    { drawing: "puff", k, size: 0.36, cover: fading(k) },
  ]);

const TRACES: Readonly<Record<Element, Trace>> = {
  normal: sparks,
  fighting: sparks,
  flying: flutter,
  poison: bubbles,
  ground: debris,
  rock: debris,
  bug: flutter,
  ghost: flames,
  steel: sparks,
  fire: flames,
  water: debris,
  grass: flutter,
  electric: crackle,
  psychic: ripples,
  ice: frost,
  dragon: flames,
  dark: smoke,
  fairy: sparks,
};

const DUSTY = new Set<Element>(["fighting", "ground", "rock"]);
