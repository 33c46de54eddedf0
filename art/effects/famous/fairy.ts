import { hit } from "../hit";
import { ease } from "../score";
import { around, fading, glow, GROUND, SLOPE, spread, white } from "../strokes";
import {
  aglow,
  brace,
  by,
  circle,
  fly,
  home,
  on,
  type Plays,
  ray,
  run,
  show,
  soon,
  sprout,
  suffer,
  track,
  underTarget,
  way,
} from "./staging";

export const FAIRY: Plays = {
  /** The moon rises, and sends a piece of its light. */
  MOONBLAST(s, cast) {
    s.dusk(0, 22, 0.85).sound(0, "Fairy Charge").sound(13, "Ball");
    s.draw(0, 22, (k) => [
      by(10, -30 - 34 * soon(k, 2)),
      { drawing: "moon", size: 0.75, behind: true, cover: soon(k) * fading(k) },
    ]);
    aglow(s, cast, 3, 14);
    circle(s, 5, 8, (x, y) => by(x + 10, y - 62), 6, { drawing: "spark", size: 0.4 }, { reach: [46, 8] });
    for (let i = 2; i >= 0; i--)
      s.draw(13 + i, 7 - i, (_k, n) => [
        way(0.1 + n * 0.15, 56 - n * 9.3),
        { drawing: i ? "spark" : "orb", size: 1 - i * 0.2 },
      ]);
    hit(s, cast, 20, 1.15);
  },
  /** Turns like a mirror ball, and rays of all colours sweep the field. */
  DAZZLING_GLEAM(s, cast) {
    s.dusk(0, 16, 0.6)
      .sound(0, "Fairy Charge")
      .sound(6, "Spotlight2")
      .actor(0, 18, (k, i) => ({ tone: white(soon(k) * fading(k)), wide: Math.cos(i * 0.74) }));
    circle(
      s,
      4,
      14,
      by,
      7,
      { drawing: "rainbow", size: 0.22, wide: 5 },
      { reach: [60, 84], turns: 0.25, pointing: true },
    );
    for (let i = 0; i < 6; i++) show(s, 9 + i, 7, on(...around(i, 30)), { drawing: "spark", size: 0.7 }, 90);
    s.target(10, 7, (k) => ({ tone: white(k), turn: -14 * k }));
    hit(s, cast, 17);
  },
  /** A flower opens as wide as a cannon's mouth, and fires. */
  FLEUR_CANNON(s, cast) {
    s.dusk(0, 24, 0.7).sound(0, "Fairy Charge").sound(11, "Beam", 100, 115);
    ray(s, 11, 13, 0.8);
    s.draw(0, 24, (k) => [
      way(0.16),
      { drawing: "blossom", size: 1.7 * soon(k, 2.4), wide: 0.7, turn: SLOPE, cover: fading(k) },
    ]);
    for (let i = 0; i < 6; i++)
      fly(s, 11 + i * 1.5, 6, { drawing: "blossom", size: 0.45 }, { spin: 200, side: spread(i) * 26 });
    brace(s, 11, 13, 0.12);
    suffer(s, cast, 14, 9);
    circle(s, 24, 10, on, 6, { drawing: "blossom", size: 0.5 }, { reach: [10, 48], turns: 0.2 });
    hit(s, cast, 23, 1.35);
  },
  /** Spring comes all at once: blossoms open under the target and whirl it up. */
  BLOSSOM_TEMPEST(s, cast) {
    aglow(s.sound(0, "Fairy Aura").sound(9, "Wind"), cast, 0, 10);
    track(s, 0, 7, { drawing: "blossom", size: 0.4 });
    for (let i = 0; i < 4; i++) {
      circle(
        s,
        7 + i * 2,
        18 - i * 2,
        on,
        4,
        { drawing: "blossom", size: 0.42 },
        { reach: [14 + i * 8, 18 + i * 9], turns: 2, flat: 0.25, y: 20 - i * 17 },
      );
    }
    s.target(10, 13, (k, i) => ({ y: -24 * ease.there(k * 0.9), wide: Math.cos(i * 1.05) }));
    hit(s, cast, 23, 1.25);
  },
  /** Thorn, crag, fire and storm rise against the target together. */
  NATURES_MADNESS(s, cast) {
    s.dusk(0, 24, 0.7)
      .sound(0, "Terrain")
      .sound(10, "Roar", 70, 140)
      .actor(0, 12, (k) => ({ y: -12 * ease.there(k), tone: glow(cast, 1) }));
    show(s, 2, 22, on(0, GROUND), { drawing: "seal", size: 0.36, wide: 3.4, behind: true });
    for (const [i, drawing] of (["thorn", "crag", "torch"] as const).entries())
      sprout(s, 7 + i * 3, 18 - i * 3, underTarget([-32, 32, 0][i]!), { drawing, size: 0.75 });
    show(s, 17, 6, on(0, -30), { drawing: "lightning", turn: 90, size: 0.9 });
    suffer(s, cast, 8, 12);
    hit(s, cast, 20, 1.3);
  },
  /** Steals a kiss, and sips a string of small hearts. */
  SIPPED_KISS(s, cast) {
    run(s.sound(4, "Attract2", 70).sound(17, "Heal", 60), 0, 6, (k) => ({ along: 0.7 * k, turn: -18 * k }));
    hit(s, cast, 6, 0.6);
    show(s, 6, 8, on(-10, -10), { drawing: "heart", size: 1.1 });
    home(s, 6, 0.7);
    for (let i = 0; i < 5; i++)
      fly(s, 11 + i * 1.5, 8, { drawing: "heart", size: 0.45, turn: 0 }, { start: 1, end: 0, lift: 18 });
    s.actor(18, 8, (k) => ({ tone: glow(cast, ease.there(k)) }));
  },
};
