import { hit } from "../hit";
import { ease } from "../score";
import { glow, shake, white, windUp } from "../strokes";
import {
  aglow,
  brace,
  by,
  circle,
  crouch,
  escort,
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
  sprout,
  suffer,
  track,
  underTarget,
  underWay,
  way,
} from "./staging";

export const FIRE: Plays = {
  /** Three sparks hop over, and small flames stay where they land. */
  CINDER(s, cast) {
    windUp(s.sound(2, "Fire Charge", 80, 140), 3, 0.05);
    for (let i = 0; i < 3; i++) {
      fly(s, 3 + i * 2, 8, { drawing: "comet", size: 0.26 }, { lift: 14 + i * 9, end: 0.88 + i * 0.1, side: -14 });
      show(s, 11 + i * 2, 12, on(i * 15 - 15, 14), { drawing: "flame", size: 0.34 });
    }
    hit(s, cast, 14, 0.8);
  },
  /** Stamps on the spot like an engine, and leaves a line of fire. */
  STOKED_SPRINT(s, cast) {
    s.sound(0, "Fire Charge").actor(0, 9, (k, i) => ({ y: -3 * (i & 1), turn: 6 * shake(i), tone: glow(cast, k) }));
    for (const at of [0, 3, 6])
      s.draw(at, 7, (k) => [by(-16 - 24 * k, -10 - 20 * k), { drawing: "puff", k, size: 0.35 }]);
    run(s, 9, 6, () => ({ turn: -12, tone: glow(cast, 1) }));
    track(s, 10, 5, { drawing: "flame", size: 0.34 });
    hit(s, cast, 15, 0.9);
    home(s, 15);
  },
  /** A pyre closes over it, flies, and bursts on both. */
  FLARE_BLITZ(s, cast) {
    crouch(s.dusk(0, 22, 0.6).sound(0, "Fire Charge").sound(15, "Explosion", 70), 0, 10);
    circle(s, 0, 9, by, 7, { drawing: "flame", size: 0.45 }, { reach: [48, 10], turns: 0.8, flat: 0.35, y: 10 });
    show(s, 5, 7, by(0, -12), { drawing: "flame", size: 1.3, wide: 1.3 });
    run(s.hold(9, 2), 10, 6, () => SHADOW);
    escort(s, 10, 6, { drawing: "comet", size: 1.7, cover: 0.85 }, -0.1);
    circle(s, 17, 9, on, 9, { drawing: "flame", size: 0.5, turn: -90 }, { reach: [12, 56], pointing: true });
    hit(s, cast, 16, 1.35);
    home(s, 16, 0.76, 30);
    rise(s, 23, by, 2, { drawing: "puff", size: 0.3 });
  },
  /** Stamps across in a rage, and fire answers every step. */
  RAGING_FURY(s, cast) {
    show(s.sound(0, "Roar", 80), 0, 7, by(16, -24), { drawing: "vein", size: 0.7 });
    s.actor(0, 5, (k, i) => ({ x: 2 * shake(i), tone: glow(cast, k) }));
    s.actor(5, 15, (k) => ({ along: 0.76 * k, y: -22 * Math.abs(Math.sin(k * 9.42)), tone: glow(cast, 1) }));
    for (let i = 1; i < 4; i++) {
      sprout(s.sound(4 + i * 5, "Stomp", 60, 80 + i * 15), 4 + i * 5, 10, underWay(i * 0.33), {
        drawing: "pillar",
        size: 0.45 + i * 0.2,
      });
    }
    hit(s, cast, 20, 1.3);
    home(s, 20);
  },
  /** Glows red, then yellow, then white; the heat rolls over, and it is spent. */
  WHITE_HEAT(s, cast) {
    s.dusk(0, 22, 0.75).sound(0, "Fire Charge", 100, 80).sound(12, "Fire Aura");
    s.actor(0, 20, (k) => ({
      tone: [255 * soon(k, 5), 255 * Math.min(1, k * 2) ** 2, 255 * Math.min(1, k * 1.7) ** 5, 0],
    }));
    show(s, 4, 16, by(), { drawing: "sun", size: 1.1, behind: true }, 60);
    for (let i = 0; i < 4; i++)
      fly(s, 12 + i * 2, 7, { drawing: "arc", size: 1.2 + i * 0.2, light: true }, { end: 1.15 });
    s.target(16, 7, (k, i) => ({ tone: white(k), wide: 1 + 0.1 * shake(i) }));
    hit(s, cast, 23, 1.4).actor(20, 14, (k) => ({ tone: [-60, -60, -60, 1 - k], tall: 0.88 + 0.12 * k }));
    rise(s, 22, by, 3, { drawing: "puff", size: 0.3 });
  },
  /** A fist to the ground; the crack runs over, and a ring of volcanoes opens. */
  BLAST_BURN(s, cast) {
    s.dusk(0, 30, 0.85).sound(6, "Stomp").sound(17, "Explosion", 100, 80);
    s.actor(0, 7, (k) => ({ y: -26 * ease.there(k), tone: glow(cast, k) })).hold(3, 2);
    crouch(s, 7, 8);
    track(s, 7, 7, { drawing: "crack", size: 0.5, behind: true });
    for (const [i, x] of [-44, 44, -24, 24].entries())
      sprout(s, 14 + i * 2, 16, underTarget(x), { drawing: "pillar", size: 0.8 });
    sprout(s, 22, 11, underTarget(0), { drawing: "pillar", size: 1.6 });
    suffer(s, cast, 14, 10);
    hit(s, cast, 24, 1.6).target(25, 10, (k) => ({ y: -30 * ease.there(k) }));
  },
  /** Wings of fire open, and their feathers settle in a holy ring. */
  SACRED_FIRE(s, cast) {
    show(s.dusk(0, 28, 0.7).sound(0, "Healing Wish").sound(14, "Fire Charge"), 0, 16, by(0, -18), {
      drawing: "wings",
      size: 1.5,
      behind: true,
    });
    aglow(s, cast, 0, 16);
    ray(s, 8, 9, 0.4, { drawing: "rainbow", cover: 0.7 });
    circle(s, 12, 15, on, 7, { drawing: "flame", size: 0.4 }, { reach: [46, 12], turns: 1, flat: 0.4, y: 12 });
    show(s, 23, 11, on(0, -18), { drawing: "flame", size: 1.4, cover: 0.85 });
    hit(s, cast, 25, 1.3);
  },
  /** Two fires circle each other until they are one sun, which is let fall. */
  FUSION_FLARE(s, cast) {
    aglow(s.dusk(0, 24, 0.7).sound(0, "Fire Charge").sound(11, "Ball"), cast, 0, 15);
    circle(s, 0, 12, by, 2, { drawing: "orb", size: 0.6 }, { reach: [44, 2], turns: 1.5, y: -44, flat: 0.7 });
    show(s, 11, 5, by(0, -44), { drawing: "sun" });
    s.draw(15, 8, (k) => [way(ease.in(k), 44 * (1 - k * k)), { drawing: "sun", turn: 120 * k }]);
    for (const turn of [0, 90]) show(s, 24, 9, on(), { drawing: "streak", size: 2.2, turn });
    hit(s, cast, 23, 1.4);
  },
  /** A deep breath, and a tongue of fire that sweeps up and down the target. */
  FLAMETHROWER(s, cast) {
    s.dusk(0, 22, 0.4)
      .sound(4, "Fire Charge")
      .sound(12, "Fire Aura")
      .actor(0, 6, (k) => ({ turn: 18 * k, tall: 1 + 0.15 * k }))
      .hold(5, 2);
    brace(s, 6, 16);
    for (let i = 0; i < 20; i++) {
      s.draw(6 + i * 0.65, 7, (k, n) => [
        way(0.14 + 0.92 * k, 18 * k * Math.sin(i * 0.55)),
        { drawing: "flame", frame: n + i, size: 0.2 + 0.55 * k, turn: -63, fromFoe: "turned round" },
      ]);
    }
    suffer(s, cast, 11, 12);
    hit(s, cast, 23, 1.1);
  },
};
