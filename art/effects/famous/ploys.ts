import { ease } from "../score";
import { dust, fading, glow, GROUND, shake, spread, white } from "../strokes";
import {
  aglow,
  by,
  circle,
  crouch,
  fall,
  flare,
  fly,
  on,
  ray,
  type Repertoire,
  rise,
  SHADOW,
  show,
  soon,
  way,
} from "./staging";

/** Moves that do no damage, and are aimed at somebody else. */
export const PLOYS: Repertoire = {
  normal: {
    /** A lamp flickers, catches, and its cone finds the target. */
    LAMP_FLASH(s) {
      s.dusk(0, 12, 0.8).sound(7, "Spotlight2");
      s.draw(0, 16, (_k, i) => [by(12, -22), { drawing: "orb", size: i > 6 ? 0.7 : i & 2 ? 0.15 : 0.35 }]);
      show(s, 7, 10, way(0.62, 8), { drawing: "horn", size: 2.2, wide: 0.85, turn: 196, cover: 0.5, light: true });
      s.target(8, 13, (k) => ({ tone: white(1 - k), turn: -14 * ease.there(k), tall: 1 - 0.12 * ease.there(k) }));
      circle(s, 13, 9, on, 3, { drawing: "spark", size: 0.35 }, { reach: [16, 20], turns: 1, flat: 0.3, y: -20 });
    },
    /** A hand reaches over, and the two clap. */
    HELPING_HAND(s) {
      s.actor(0, 9, (k) => ({ y: -10 * ease.there(k) })).target(6, 12, (k) => ({ y: -12 * ease.there(k) }));
      for (const side of [-1, 1]) {
        s.draw(0, 15, (k) => [
          way(0.5 + side * (0.06 + 0.4 * (1 - ease.in(Math.min(1, k * 2)))), 24),
          { drawing: "palm", size: 0.7, turn: side * 16, mirror: side > 0, cover: fading(k) },
        ]);
      }
      flare(s.sound(7, "Scratch", 100, 80).sound(9, "Buff", 70).hold(7, 3), 7, 7, way(0.5, 34), {
        drawing: "impact",
        size: 0.55,
      });
    },
    /** A wall drops across the way out. */
    BLOCK(s) {
      s.actor(0, 8, (k) => ({ wide: 1 + 0.25 * ease.there(k) })).target(0, 8, (k) => ({ x: 18 * k }));
      fall(s.sound(7, "Block").hold(8, 3), 2, 6, 44, { drawing: "bricks", size: 0.75, wide: 0.6 });
      s.draw(8, 12, (k) => [on(44, 4), { drawing: "bricks", size: 0.75, wide: 0.6, cover: fading(k) }]);
      s.target(8, 9, (k) => ({ x: 18 * (1 - soon(k, 1.5)), turn: 16 * ease.there(k) }));
      dust(s, 8);
    },
    /** Ah, ah, and a sneeze all over the other. */
    SNIFFLE(s, cast) {
      s.sound(0, "Fake Tears", 60, 130)
        .sound(10, "Powder", 100, 150)
        .actor(0, 10, (k, i) => ({ turn: 18 * k, tall: 1 + (i % 5) * 0.04 }))
        .hold(9, 2);
      s.actor(10, 7, (k) => ({ turn: -22 * (1 - k), along: 0.08 * (1 - k) }));
      for (let i = 0; i < 7; i++)
        fly(s, 10 + i / 3, 6, { drawing: i % 2 ? "bubble" : "puff", frame: 0, size: 0.28 }, { side: spread(i) * 24 });
      s.target(15, 8, (k, i) => ({ x: 2 * shake(i), tone: glow(cast, 0.6 * (1 - k)) }));
    },
    /** Leans in with a look like two daggers, and the other grows small. */
    HARD_STARE(s) {
      s.sound(3, "Glare").actor(0, 18, (k) => ({ along: 0.14 * soon(k) * fading(k), turn: -8 * fading(k) }));
      show(s, 1, 16, way(0.25, 12), { drawing: "eyes", size: 0.5 });
      for (const side of [3, 12]) ray(s, 5, 11, 0.4, { drawing: "streak" }, side);
      s.target(8, 12, (k) => ({ wide: 1 - 0.2 * ease.there(k), tall: 1 - 0.2 * ease.there(k), y: 5 * ease.there(k) }));
    },
    /** A trail of blossoms winds over, and the target floats after its nose. */
    SWEET_SCENT(s) {
      s.sound(0, "Captivate", 80).actor(0, 10, (k) => ({ turn: 9 * Math.sin(k * 12.6) }));
      for (let i = 0; i < 8; i++)
        s.draw(i, 12, (k) => [
          way(0.1 + 0.9 * k, 14 * Math.sin(k * 9)),
          { drawing: i % 2 ? "puff" : "blossom", size: 0.34, turn: 200 * k, cover: fading(k) },
        ]);
      s.target(10, 14, (k) => ({
        along: 0.12 * ease.there(k),
        y: -8 * ease.there(k),
        turn: 16 * ease.there(k),
        tone: [70 * ease.there(k), 0, 40 * ease.there(k), 0],
      }));
    },
  },
  poison: {
    /** The ground under the target turns to a bog, and it soaks the colour up. */
    TOXIC(s, cast) {
      fly(
        s.sound(0, "Venom Drench").sound(9, "Poison Aura"),
        0,
        7,
        { drawing: "orb", size: 0.35 },
        { lift: 26, side: -20 },
      );
      show(s, 6, 18, on(0, GROUND), { drawing: "hole", size: 0.26, wide: 3.8, behind: true });
      rise(s, 8, on, 7, { drawing: "bubble", size: 0.45 });
      s.target(8, 17, (k, i) => ({ y: 6 * ease.there(k), x: shake(i), tone: glow(cast, 1.6 * k * fading(k)) }));
    },
  },
  fairy: {
    /** A wink, one heart, and the target goes soft. */
    CHARM(s, cast) {
      s.sound(2, "Charm").actor(0, 10, (k) => ({ turn: -16 * ease.there(k) }));
      show(s, 2, 6, by(14, -12), { drawing: "spark", size: 0.6 }, 90);
      s.draw(5, 9, (k, i) => [way(0.15 + 0.85 * k, 10), { drawing: "heart", size: 0.5 + 0.7 * k + 0.12 * shake(i) }]);
      circle(s, 14, 9, on, 6, { drawing: "heart", size: 0.45 }, { reach: [6, 36], y: -8 });
      s.target(13, 11, (k) => ({
        tall: 1 - 0.25 * ease.there(k),
        wide: 1 + 0.2 * ease.there(k),
        y: 6 * ease.there(k),
        tone: glow(cast, ease.there(k)),
      }));
    },
  },
};

/** Moves that do no damage, and need nobody else. A change of stats is shown after most of them, so they are short. */
export const EXERCISES: Repertoire = {
  normal: {
    /** Clenches in three jerks, turns to stone, and a gleam runs over it. */
    HARDEN(s) {
      s.sound(0, "Block", 80).sound(9, "Steel Aura", 80, 130);
      s.actor(0, 18, (k, i) => {
        const set = Math.min(3, 1 + Math.floor(i / 3)) * fading(k);
        return { wide: 1 - 0.04 * set, tall: 1 - 0.05 * set, y: set, tone: [15 * set, 15 * set, 20 * set, set / 3] };
      });
      s.draw(8, 7, (k) => [by(-20 + 40 * k, 0), { drawing: "streak", size: 1.4, wide: 0.45, turn: 65, light: true }]);
      show(s, 13, 6, by(18, -18), { drawing: "spark", size: 0.7 }, 45);
    },
    /** Blades dance round it, and meet over its head. */
    SWORDS_DANCE(s, cast) {
      circle(
        s.sound(0, "Slash", 80).sound(14, "Block", 80, 140),
        0,
        14,
        by,
        5,
        { drawing: "sword", size: 0.7, turn: -45 },
        { reach: [46, 26], turns: 1.3, flat: 0.35 },
      );
      s.actor(0, 12, (k) => ({ wide: Math.cos(k * 6.28) }));
      for (const side of [-1, 1])
        s.draw(11, 11, (k) => [
          by(side * 26 * (1 - soon(k)), -34),
          { drawing: "sword", size: 0.85, mirror: side < 0, cover: fading(k) },
        ]);
      flare(s.hold(14, 3), 14, 7, by(0, -38), { drawing: "burst", size: 0.7 });
      aglow(s, cast, 14, 7);
    },
    /** A dome snaps up, and a spark glances off it. */
    PROTECT(s) {
      crouch(s.sound(0, "Barrier").sound(10, "Block", 60, 140), 0, 16, 0.1);
      show(s, 0, 19, by(), { drawing: "bubble", size: 2.1, cover: 0.85 });
      circle(s, 2, 15, by, 6, { drawing: "shield", size: 0.22 }, { reach: [22, 24], turns: 0.16 });
      s.draw(7, 8, (k) => [
        by(34 + 50 * Math.abs(k - 0.45), -10 - 40 * k * k),
        { drawing: "spark", size: 0.6, turn: 200 * k },
      ]);
    },
    /** Its lost pieces come back from all round, and it stands up straight. */
    RECOVER(s) {
      circle(s.sound(0, "Recover"), 0, 12, by, 9, { drawing: "orb", size: 0.26 }, { reach: [62, 4], turns: 0.35 });
      s.actor(0, 11, (k) => ({ tall: 0.85, y: 4, tone: [0, 0, 0, 1 - k] }));
      s.actor(11, 10, (k) => ({ tall: 1 + 0.15 * (1 - k), tone: [70 * (1 - k), 160 * (1 - k), 80 * (1 - k), 0] }));
      rise(s, 10, by, 3, { drawing: "spark", size: 0.5 });
    },
    /** Flickers from side to side so fast that there seem to be three. */
    DOUBLE_TEAM(s) {
      s.sound(0, "Agility", 100, 120).actor(0, 22, (k, i) => ({
        x: [-38, 0, 38][i % 3]! * soon(k) * fading(k),
        cover: i % 3 === 1 ? 1 : 0.6,
      }));
      for (const x of [-38, 38]) {
        show(s, 3, 16, by(x, GROUND), { drawing: "ring", frame: 4, size: 0.14, wide: 3.4, behind: true });
        flare(s, 17, 6, by(x, 0), { drawing: "puff", size: 0.6 });
      }
    },
  },
  psychic: {
    /** Floats, while rings spread below it as on a still pond. */
    CALM_MIND(s, cast) {
      s.dusk(0, 16, 0.45)
        .sound(0, "Focus")
        .actor(0, 22, (k) => ({ y: -12 * ease.there(k), tone: glow(cast, 0.5 * ease.there(k)) }));
      s.draw(0, 6, (k) => [by(0, -60 + 34 * ease.in(k)), { drawing: "orb", size: 0.2 }]);
      for (const at of [5, 9, 13])
        flare(s, at, 10, by(0, GROUND - 4), { drawing: "ring", size: 0.4, wide: 3.4, behind: true });
      show(s, 6, 15, by(0, -16), { drawing: "ring", frame: 4, size: 0.75, behind: true });
    },
    /** Runs a figure of eight, with the air streaming behind it. */
    AGILITY(s) {
      const lap = (k: number) => [44 * Math.sin(k * 6.28), 10 * Math.sin(k * 12.57)] as const;
      s.sound(0, "Agility").actor(0, 18, (k) => ({
        x: lap(k)[0],
        y: lap(k)[1],
        turn: -14 * Math.cos(k * 6.28),
        wide: 1.1,
      }));
      for (let i = 1; i < 9; i++)
        show(s, i * 2, 6, by(lap(i / 9 - 0.06)[0], spread(i) * 18), { drawing: "streak", size: 0.6 });
    },
  },
  fighting: {
    /** Two lifts, and it is broader after each. */
    BULK_UP(s, cast) {
      const lift = (k: number) => Math.abs(Math.sin(k * 4.7));
      s.sound(5, "Punch", 60, 70).sound(15, "Buff").hold(17, 3);
      s.draw(0, 20, (k) => [by(0, -8 - 30 * lift(k)), { drawing: "barbell", size: 0.9, turn: 5 * Math.sin(k * 20) }]);
      s.actor(0, 22, (k) => ({ wide: 1 + 0.3 * k * fading(k), tall: 0.85 + 0.3 * lift(k), tone: glow(cast, 0.7 * k) }));
      for (const side of [-1, 1]) flare(s, 16, 7, by(side * 32, -10), { drawing: "puff", size: 0.35 });
    },
  },
  dragon: {
    /** A dragon winds up round it, and roars at the top. */
    DRAGON_DANCE(s, cast) {
      s.sound(0, "Dragon Charge")
        .sound(13, "Roar", 60, 130)
        .actor(0, 20, (k) => ({ turn: 12 * Math.sin(k * 12.6), tone: glow(cast, k) }));
      for (let i = 5; i >= 0; i--) {
        s.draw(i, 18, (k) => {
          const a = k * 11;
          const link = {
            drawing: i ? "orb" : "wyrm",
            size: 0.55 - i * 0.04,
            mirror: Math.cos(a) < 0,
            behind: Math.cos(a) < 0,
          } as const;
          return [by(34 * Math.sin(a), 22 - 62 * k), { ...link, cover: fading(k) }];
        });
      }
    },
  },
  dark: {
    /** Paces under a gathering thought, until it has it. */
    NASTY_PLOT(s) {
      s.sound(0, "Dark Aura")
        .sound(13, "Glare", 80, 130)
        .actor(0, 13, (k) => ({ x: 14 * Math.sin(k * 6.28), wide: Math.cos(k * 6.28) < 0 ? -1 : 1 }));
      for (let i = 0; i < 3; i++)
        show(s, i * 3, 21 - i * 3, by(14 + i * 10, -22 - i * 9), {
          drawing: "puff",
          frame: 0,
          size: 0.14 + i * i * 0.13,
        });
      s.actor(13, 8, () => SHADOW);
      show(s.hold(16, 3), 13, 8, by(34, -42), { drawing: "eyes", size: 0.4 });
    },
  },
  steel: {
    /** Plates fly in from all sides and lock into a shield. */
    IRON_DEFENSE(s) {
      circle(
        s.sound(0, "Steel Charge", 80, 130).sound(8, "Block"),
        0,
        9,
        by,
        6,
        { drawing: "shield", size: 0.3 },
        { reach: [60, 14] },
      );
      show(s.hold(10, 3), 8, 11, by(), { drawing: "buckler", size: 0.85 });
      flare(s, 11, 7, by(), { drawing: "ring", size: 1.5, behind: true });
      s.actor(6, 15, (k) => ({ tone: [40, 50, 70, fading(k)] }));
    },
  },
  flying: {
    /** Wind from behind: it leans into it, and feathers overtake it. */
    TAILWIND(s) {
      s.sound(0, "Wind").actor(0, 20, (k) => ({ x: 14 * ease.there(k), turn: -12 * ease.there(k) }));
      for (let i = 0; i < 14; i++) {
        const drawing = (["streak", "piece", "lash"] as const)[i % 3]!;
        s.draw(i, 8, (k) => [
          by(-100 + 200 * k, spread(i) * 36 - 8 - 12 * k),
          { drawing, k, size: 0.7, turn: drawing === "piece" ? 200 * k : 4, cover: ease.there(0.1 + 0.8 * k) },
        ]);
      }
    },
  },
  fire: {
    /** The clouds part, and there is the sun. */
    SUNNY_DAY(s) {
      const sky = (x: number, y = 0) => ({ screen: [54 + x, y - 84] as const });
      show(s.sound(2, "Sun"), 1, 22, sky(0), { drawing: "sun", size: 0.75 }, 60);
      circle(s, 7, 15, sky, 8, { drawing: "streak", size: 0.9 }, { reach: [60, 110], turns: 0.06, pointing: true });
      for (const side of [-1, 1])
        s.draw(0, 12, (k) => [sky(side * (12 + 60 * ease.in(k)), 6), { drawing: "puff", size: 0.9, cover: fading(k) }]);
      s.actor(8, 14, (k) => ({ tone: [90 * ease.there(k), 60 * ease.there(k), 0, 0] }));
    },
  },
};
