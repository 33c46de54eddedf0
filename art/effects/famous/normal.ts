import { hit, tap } from "../hit";
import { ease } from "../score";
import { around, dust, GROUND, shake, SLOPE, spread, white, windUp } from "../strokes";
import {
  aglow,
  brace,
  by,
  circle,
  crouch,
  escort,
  fall,
  flare,
  fly,
  home,
  on,
  type Plays,
  ray,
  rise,
  run,
  SHADOW,
  show,
  soon,
  suffer,
  way,
} from "./staging";

export const NORMAL: Plays = {
  /** Two bounds, shoulder first, and a bump that sends both back. */
  TACKLE(s, cast) {
    windUp(s, 4);
    run(s.sound(4, "Agility", 70), 4, 6, (k) => ({ y: -9 * Math.abs(Math.sin(k * 6.3)), turn: -14 * k }));
    flare(s, 4, 7, by(-14, GROUND - 4), { drawing: "puff", size: 0.4 });
    hit(s, cast, 10, 0.85);
    home(s, 10);
  },
  /** A zigzag too quick for the eye, which sees only its corners. */
  QUICK_ATTACK(s, cast) {
    crouch(s.sound(2, "Extremespeed1"), 0, 3);
    for (const [i, side] of [28, -22, 20].entries()) {
      s.actor(3 + i * 3, 3, () => ({ along: 0.2 + i * 0.22, y: -side, wide: 1.3, tall: 0.8, cover: 0.6 }));
      show(s, 3 + i * 3, 8, way(0.1 + i * 0.22, i ? 0 : 12), {
        drawing: "streak",
        size: 0.8,
        turn: side > 0 ? 68 : -35,
      });
    }
    hit(s, cast, 12, 0.85);
    home(s, 12, 0.76, 0);
  },
  /** Left paw, right paw, and sparks from the claws. */
  SCRAPE(s, cast) {
    run(s.sound(4, "Scratch").sound(9, "Scratch", 100, 120), 0, 4, (k) => ({ along: 0.55 * k }));
    s.actor(4, 9, (k) => ({ along: 0.55, turn: 16 * Math.cos(k * 6.3) }));
    flare(s, 4, 7, on(-5, -3), { drawing: "claw", size: 0.6 });
    flare(s, 9, 7, on(5, 3), { drawing: "claw", size: 0.6, mirror: true });
    hit(s, cast, 13, 0.7);
    home(s, 13, 0.55);
  },
  /** A brawl in a cloud of dust, from which only fists and feet stick out. */
  THRASH(s, cast) {
    run(s.sound(0, "Roar", 70, 150), 0, 5, (_k, i) => ({ turn: 14 * shake(i) }));
    s.actor(5, 17, (_k, i) => ({ along: 0.86, turn: i * 50 }));
    circle(s, 5, 19, on, 6, { drawing: "puff", frame: 0, size: 0.7 }, { reach: [16, 22], turns: 1.5, flat: 0.7 });
    for (let i = 0; i < 4; i++) {
      show(s, 6 + i * 4, 5, on(...around(i, 40)), { drawing: i % 2 ? "foot" : "fist", size: 0.55, turn: i * 80 });
      tap(s, cast, 6 + i * 4, around(i + 5, 30));
    }
    hit(s, cast, 22, 1.2);
    home(s, 22, 0.86, 26);
  },
  /** Swells, blinks faster and faster, and is a column of smoke. */
  SELF_DESTRUCT(s, cast) {
    s.dusk(0, 20, 0.7).sound(16, "Explosion", 100, 75);
    s.actor(0, 16, (k) => ({
      wide: 1 + 0.4 * k,
      tall: 1 + 0.3 * k,
      tone: Math.sin(k * k * 26) > 0 ? [220, 20, 0, 0] : white(0.2),
    }));
    for (const at of [0, 7, 11, 14]) s.sound(at, "Trap", 50, 150 + at * 4);
    flare(s.hold(16, 3), 16, 8, by(), { drawing: "impact", size: 2.2 });
    flare(s, 17, 9, by(), { drawing: "ring", size: 4.5 });
    s.actor(16, 16, (k) => ({ tone: [-160, -160, -160, 1], tall: 0.8 + 0.2 * k }));
    rise(s, 19, by, 7, { drawing: "puff", size: 0.9 }, 90);
    hit(s, cast, 21, 1.5);
  },
  /** Rings line up like a barrel; a thread of light, then the whole flood through them. */
  HYPER_BEAM(s, cast) {
    aglow(s.dusk(0, 32, 0.85).sound(0, "Normal Charge").sound(15, "Beam", 100, 70), cast, 0, 15);
    for (let i = 0; i < 6; i++) {
      fly(s, i, 7, { drawing: "streak", size: 0.6 }, { start: 0.9, end: 0.12, lift: spread(i) * 36 });
    }
    s.draw(4, 12, (k, i) => [way(0.14), { drawing: "orb", frame: i, size: 0.9 * ease.there(0.9 * k) }]);
    for (let i = 0; i < 3; i++) {
      show(s, 5 + i * 2, 24, way(0.22 + i * 0.16), {
        drawing: "ring",
        frame: 4,
        size: 1.1 - i * 0.15,
        wide: 0.35,
        turn: SLOPE,
      });
    }
    ray(s, 10, 7, 0.08);
    ray(s, 15, 16, 1.35);
    brace(s, 15, 16, 0.2);
    suffer(s, cast, 18, 11, 5);
    hit(s, cast, 29, 1.6);
  },
  /** A crown of stars goes up, and comes down as a shower. */
  LUCARA_STARSTORM(s, cast) {
    aglow(s.dusk(0, 32, 0.85).sound(0, "Wish"), cast, 0, 14);
    circle(s, 0, 14, by, 5, { drawing: "star", size: 0.26 }, { reach: [10, 44], turns: 1, flat: 0.3, y: -34 });
    for (let i = 0; i < 8; i++) {
      fall(s, 11 + i * 2, 7, spread(i) * 44, { drawing: "rainbow", size: 0.3, wide: 2, turn: -50, cover: 0.7 }, -80);
      fall(s, 10 + i * 2, 7, spread(i) * 44, { drawing: "star", size: 0.3, turn: i * 30 }, -80);
      if (i % 2) tap(s, cast, 15 + i * 2, [spread(i) * 30, 6]);
    }
    fall(s, 26, 7, 0, { drawing: "star", size: 0.9 }, -60);
    hit(s, cast, 33, 1.4);
  },
  /** A fan of stars opens, and every one of them curves home. */
  SPARKLE_SHOWER(s, cast) {
    s.sound(0, "Wish", 70, 130).actor(0, 6, (k) => ({ wide: Math.cos(k * 6.28) }));
    for (let i = 0; i < 7; i++) {
      fly(s, 4 + i, 9, { drawing: "spark", size: 0.3 }, { lift: (i - 3) * 15, spin: 90 });
      fly(s, 3 + i, 9, { drawing: "star", size: 0.24 }, { lift: (i - 3) * 15, spin: 300 });
    }
    tap(s, cast, 12, [-8, 8]);
    hit(s, cast, 17, 0.85);
  },
  /** Fire, frost and lightning turn as a triangle, and strike one by one. */
  TRI_ATTACK(s, cast) {
    aglow(s.sound(0, "Focus").sound(15, "Fire Hit", 60).sound(18, "Ice Hit", 60), cast, 0, 8);
    for (const [i, drawing] of (["torch", "frost", "lightning"] as const).entries()) {
      s.draw(0, 15, (k, n) => {
        const a = k * 9 + i * 2.09;
        return [way(0.1 + 0.8 * ease.in(k) + 0.16 * Math.cos(a), 22 * Math.sin(a)), { drawing, frame: n, size: 0.36 }];
      });
      show(s, 15 + i * 3, 6, on(i * 14 - 14, -4), { drawing, size: 0.8, turn: i === 2 ? 90 : 0 });
    }
    suffer(s, cast, 15, 7);
    hit(s, cast, 22);
  },
  /** Paws the ground, puts its head down, and both see stars. */
  HEADFIRST_RUSH(s, cast) {
    s.sound(0, "Scratch", 60, 60)
      .sound(14, "Headbutt")
      .actor(0, 9, (k, i) => ({ along: -0.14 * k, turn: -30 * k, y: 2 * shake(i) }));
    for (const at of [1, 5]) s.draw(at, 6, (k) => [by(-26 - 22 * k, 14 - 14 * k), { drawing: "puff", k, size: 0.35 }]);
    run(s, 9, 6, () => ({ turn: -62 }));
    escort(s, 9, 6, { drawing: "arc", size: 0.9 }, 0.14);
    hit(s, cast, 15, 1.3);
    s.actor(15, 11, (k) => ({ along: 0.76 * (1 - ease.out(k)), y: -24 * ease.there(k), turn: 360 * k }));
    for (const who of [on, by]) {
      circle(s, 22, 10, who, 3, { drawing: "star", size: 0.14 }, { reach: [18, 20], turns: 1, flat: 0.3, y: -26 });
    }
  },
  /** Hangs over the target with all its limbs spread, and comes down belly first. */
  BODY_SLAM(s, cast) {
    crouch(s.sound(4, "Wing", 80, 80).sound(15, "Heavy Slam2"), 0, 4, 0.3);
    s.actor(4, 8, (k) => ({ along: soon(k, 1.3), y: -44 * soon(k, 1.5), wide: 1 + 0.5 * k })).hold(11, 2);
    s.actor(12, 7, (k) => ({ along: 1, y: -44 + 44 * Math.min(1, k * 2), wide: 1.5, tall: 1 - 0.3 * k }));
    flare(s, 16, 9, on(0, GROUND - 4), { drawing: "ring", size: 0.5, wide: 3.6 });
    dust(s, 15, 1.4);
    hit(s, cast, 15, 1.1).target(15, 11, (k) => ({ tall: 0.3 + 0.7 * k ** 3, y: 16 * (1 - k ** 3) }));
    home(s, 19, 1, 28);
  },
  /** Bangs pots in every direction. */
  UPROAR(s, cast) {
    s.sound(0, "Roar", 70, 160).actor(0, 18, (k, i) => ({
      y: -12 * Math.abs(Math.sin(k * 12.6)),
      wide: i & 4 ? -1 : 1,
    }));
    for (let i = 0; i < 4; i++) {
      show(s.sound(2 + i * 4, "Block", 60, 70 + i * 20), i * 4, 6, by(i % 2 ? 28 : -28, -22), {
        drawing: "kettle",
        turn: i * 50,
      });
      flare(s, 2 + i * 4, 4, by(i % 2 ? 20 : -20, -32), { drawing: "impact", size: 0.4 });
      fly(s, 2 + i * 4, 6, { drawing: "note", size: 1.1 }, { spin: 400, lift: spread(i) * 30 });
    }
    s.target(8, 12, (_k, i) => ({ tall: 0.85, y: 4, x: 3 * shake(i) }));
    hit(s, cast, 20, 1.1);
  },
  /** Three voices take up the tune one after another, and chase each other round the target. */
  ROUND(s, cast) {
    s.actor(0, 14, (k) => ({ turn: 8 * Math.sin(k * 9.4) }));
    for (let i = 0; i < 3; i++) {
      fly(s.sound(i * 4, "Song", 50, [100, 126, 150][i]), i * 4, 6, { drawing: "note", turn: 0 }, { end: 0.75 });
      circle(
        s,
        6 + i * 4,
        15 - i * 4,
        on,
        2,
        { drawing: "note", size: 0.8 },
        { reach: [-38, -34], turns: 1.5 - i * 0.55, flat: 0.7 },
      );
    }
    hit(s, cast, 20, 0.9);
  },
  /** Turns its back, and the tail comes round. */
  TAIL_SWAT(s, cast) {
    run(s.sound(7, "Tail"), 0, 5, (k) => ({ along: 0.6 * k }));
    s.actor(5, 8, (k) => ({ along: 0.6, wide: Math.cos(k * 6.28) }));
    flare(s, 6, 7, way(0.82), { drawing: "lash", size: 0.8, wide: 0.8 });
    show(s, 7, 7, way(0.65), { drawing: "swirl", size: 0.9, cover: 0.7 });
    hit(s, cast, 10, 0.85);
    home(s, 13, 0.6);
  },
  /** A shell of force closes round it, and cracks open on the target. */
  GIGA_IMPACT(s, cast) {
    windUp(s.dusk(0, 22, 0.85).sound(0, "Normal Charge", 100, 70).sound(17, "Explosion"), 11, 0.2);
    s.draw(0, 11, (k) => [
      way(-0.2 * ease.out(k)),
      { drawing: "shield", size: 2 - 1.1 * soon(k, 1.5), turn: 120 * k, cover: 0.2 + 0.5 * k },
    ]);
    run(s, 11, 6, () => ({ tone: white(0.7) }));
    escort(s, 11, 6, { drawing: "shield", size: 0.9, cover: 0.7 });
    for (const side of [-26, 26]) escort(s, 11, 6, { drawing: "streak", size: 1.3 }, -0.3, side);
    circle(s, 18, 10, on, 8, { drawing: "shield", size: 0.22 }, { reach: [16, 70], pointing: true });
    hit(s, cast, 17, 1.7);
    home(s, 17);
  },
  /** Light breaks out of it through cracks, and blast after blast walks over the field. */
  EXPLOSION(s, cast) {
    s.dusk(0, 26, 0.9).sound(0, "Fire Charge", 100, 70).sound(11, "Explosion", 100, 65);
    s.actor(0, 11, (k, i) => ({ x: 3 * k * shake(i), tone: white(k) })).actor(11, 20, (k) => ({ ...SHADOW, cover: k }));
    for (let i = 0; i < 6; i++)
      show(s, i * 1.5, 12 - Math.round(i * 1.5), by(), { drawing: "streak", size: 1.6, turn: i * 67 });
    for (let i = 0; i < 7; i++) {
      flare(s, 11 + i * 1.5, 5, way(i / 6, spread(i) * 22), { drawing: "impact", size: 1.5 });
      show(s, 13 + i * 1.5, 9, way(i / 6, spread(i) * 22 + 10), { drawing: "torch", size: 0.9 });
    }
    hit(s, cast, 21, 1.7);
  },
};
