/*
 * Each entry makes a fresh Score, lays sounds, poses and drawings on it by frame number, and
 * returns it, some by way of `hit` or `linger`. The callbacks get k, which runs from 0 to 1 over
 * the span, and the count of frames since its start. Poses set on the same frame are merged, and a
 * frame without a pose stands at rest, so spans that follow one another have to meet in their
 * values. Nothing is shared between calls. With "self" the record shows only the actor's poses, so
 * those entries pose no target.
 */
import { hit, linger } from "./hit";
import { ease, Score } from "./score";
import { around, fading, type Figure, gather, glow, matter, shake, SLOPE, spread, windUp } from "./strokes";

/** Ways that belong to one move or to a few that are alike. */
export const ODDITIES = {
  /** Flops about, and nothing comes of it. */
  splash() {
    const s = new Score("self").sound(2, "Liquidation1", 70, 130).sound(12, "Liquidation1", 70, 120);
    s.actor(0, 24, (k) => ({
      y: -20 * Math.abs(Math.sin(k * 9.42)),
      turn: 16 * Math.sin(k * 9.42),
      tall: 1 - 0.1 * Math.abs(Math.cos(k * 9.42)),
    }));
    // 9.42 is close to three times π, so the hop above comes down at each third of its span, near
    // frames 7.7, 15.3 and 23, and each spray starts just before a landing. Its six pieces begin
    // between x -16 and 16.5 and end three times as far out, as the factor goes from 0.5 to 1.5.
    for (const at of [7, 15, 22]) {
      for (let i = 0; i < 6; i++)
        s.draw(at, 6, (k) => [
          { target: [(i * 13 - 32) * (0.5 + k), 26 - 24 * ease.there(k)] },
          { drawing: "piece", frame: i & 1, size: 0.45, turn: i * 60 },
        ]);
    }
    return s;
  },
  /** Grows white and flat, and is someone else. */
  transform() {
    // Odd and even frames stretch in opposite directions, and the stretch grows with k, so the
    // body trembles harder until it changes. Frame 13, the last of this span, is odd: 1.12 wide
    // and 0.88 tall.
    const s = new Score().sound(1, "Transform");
    s.actor(0, 14, (k, i) => ({
      tone: [220 * k, 220 * k, 220 * k, 0],
      wide: 1 + (i % 2 ? 0.12 : -0.1) * k,
      tall: 1 + (i % 2 ? -0.12 : 0.1) * k,
    }));
    // Starts at the full 220 on which the first span ended, so the white doesn't jump, and lets
    // colour and shape return to rest together. The burst from frame 13 lies over the seam.
    s.actor(14, 10, (k) => ({
      tone: [220 * (1 - k), 220 * (1 - k), 220 * (1 - k), 0],
      wide: 1.2 - 0.2 * k,
      tall: 0.8 + 0.2 * k,
    }));
    s.target(4, 8, (k) => ({ tone: [90 * ease.there(k), 90 * ease.there(k), 110 * ease.there(k), 0] }));
    s.draw(13, 7, (k) => [{ actor: [0, 0] }, { drawing: "burst", k, size: 1.2 }]);
    return s;
  },
  /** Becomes a thread of light, and is back from elsewhere. */
  teleport(cast) {
    const s = new Score("self").sound(2, "Teleport");
    s.actor(0, 8, (k) => ({
      wide: 1 - 0.94 * ease.in(k),
      tall: 1 + 0.9 * ease.in(k),
      y: -30 * ease.in(k),
      tone: glow(cast, 1.4 * k),
    }));
    // Only these seven frames are hidden. Cover isn't carried on, so the body is seen again at
    // frame 15 without being told to be.
    s.actor(8, 7, () => ({ cover: 0 }));
    // Begins just as the first span ended, 0.06 wide, 1.9 tall and 30 up, and undoes it. If one of
    // these numbers changes, its partner in the first span has to change too.
    s.actor(15, 6, (k) => ({
      wide: 0.06 + 0.94 * k,
      tall: 1.9 - 0.9 * k,
      y: -30 * (1 - k),
      tone: glow(cast, 1.4 * (1 - k)),
    }));
    s.draw(6, 10, (k) => [{ actor: [0, -26 * k] }, { drawing: "burst", k, size: 0.9 }]);
    return s;
  },
  shrink(cast) {
    const s = new Score("self").sound(2, "Vanish");
    // Each size lasts two frames, since `i >> 1` turns frames 0 to 15 into 0 to 7. A longer span
    // would read past the end of the list. The sizes fall with small returns, so the body flickers
    // down instead of shrinking evenly.
    const size = [1, 0.8, 0.9, 0.62, 0.72, 0.42, 0.5, 0.3];
    s.actor(0, 16, (_k, i) => ({
      wide: size[i >> 1]!,
      tall: size[i >> 1]!,
      y: 22 * (1 - size[i >> 1]!),
      tone: glow(cast, i % 2 ? 0.9 : 0),
    }));
    // Without this pose the body would spring back to full size at frame 16. The 15 follows from
    // the shift above: 22 * (1 - 0.3) is 15.4.
    s.actor(16, 6, () => ({ wide: 0.3, tall: 0.3, y: 15 }));
    s.actor(22, 4, (k) => ({ wide: 0.3 + 0.7 * k, tall: 0.3 + 0.7 * k, y: 15 * (1 - k) }));
    return s;
  },
  /** Notes that swing over to the one who listens. */
  song(cast) {
    const s = new Score().sound(2, "Sing");
    s.actor(0, 24, (k) => ({ turn: 7 * Math.sin(k * 12.6), y: -3 * Math.abs(Math.sin(k * 12.6)) }));
    // The starts are fractions that `draw` rounds: 2, 4.4 and 6.8 become frames 2, 4 and 7. The
    // first note comes level with the listener around frame 12, which is when the listener begins
    // to sway.
    for (let i = 0; i < 7; i++)
      s.draw(2 + i * 2.4, 12, (k) => [
        { way: 0.08 + k, side: (i % 2 ? 15 : -9) + 11 * Math.sin(k * 9 + i) },
        {
          drawing: "note",
          size: 0.75 + 0.25 * Math.sin(k * 9),
          turn: 14 * Math.sin(k * 9 + i),
          cover: fading(k),
        },
      ]);
    s.target(12, 16, (k) => ({ turn: 5 * Math.sin(k * 12.6), tone: glow(cast, 0.6 * ease.there(k)) }));
    return s;
  },
  /** Pays with hard coin. */
  coins(cast) {
    const s = new Score().sound(3, "Money");
    windUp(s, 4, 0.05);
    for (let i = 0; i < 9; i++) {
      // `(i * 7) % 15 - 7` scatters the coins between -7 and 7 without chance, so every build
      // gives the same record. The 0.12 added to the width keeps a coin seen edge-on from
      // vanishing.
      s.draw(4 + i, 7, (k) => [
        { way: k, side: ((i * 7) % 15) - 7 + 18 * ease.there(k) },
        { drawing: "coin", size: 0.7, wide: Math.abs(Math.cos(k * 7 + i)) + 0.12 },
      ]);
      // Coin i ends its flight on frame 10 + i, and this one starts at the target on the next, so
      // the two look like one coin that bounces. The sine lifts it first, then 36 * k wins and it
      // drops to about y 20 while it fades.
      s.draw(11 + i, 9, (k) => [
        { target: [(i * 11 - 44) * k, -8 - 26 * ease.there(k * 0.9) + 36 * k] },
        { drawing: "coin", size: 0.6, wide: Math.abs(Math.cos(k * 9 + i)) + 0.12, cover: fading(k) },
      ]);
    }
    return hit(s, cast, 12, 0.7);
  },
  /** Falls asleep on the spot. */
  slumber(cast) {
    const s = new Score("self").sound(1, "Sleep");
    s.actor(0, 30, (k) => ({
      tall: 1 - 0.07 * Math.abs(Math.sin(k * 6.3)),
      y: 2 * Math.abs(Math.sin(k * 6.3)),
      tone: glow(cast, 0.3 * ease.there(k)),
    }));
    // The fade begins at k 0.75, where (1 - k) * 4 is still 1, so there is no jump, and it reaches
    // 0 on the last frame.
    for (let i = 0; i < 4; i++)
      s.draw(2 + i * 5, 12, (k) => [
        { actor: [10 + 22 * k + 4 * Math.sin(k * 7), -18 - 32 * k] },
        { drawing: "zed", size: 0.3 + 0.5 * k, turn: 12 * Math.sin(k * 6), cover: k > 0.75 ? (1 - k) * 4 : 1 },
      ]);
    return s;
  },
  /** A great bubble of sleepiness drifts across. */
  yawn(cast) {
    const s = new Score().sound(2, "Sleep", 80);
    s.actor(0, 10, (k) => ({ tall: 1 + 0.1 * ease.there(k), wide: 1 - 0.05 * ease.there(k) }));
    s.draw(6, 16, (k) => [
      { way: ease.both(k), side: 8 * Math.sin(k * 9) },
      { drawing: "bubble", size: 0.4 + 0.7 * k },
    ]);
    // Frame 21 is also the bubble's last, so the burst opens over it and the target grows drowsy
    // in the same moment.
    s.draw(21, 6, (k) => [{ target: [0, 0] }, { drawing: "burst", k, size: 0.7 }]);
    s.target(21, 9, (k) => ({ y: 4 * ease.there(k), tone: glow(cast, 0.4 * ease.there(k)) }));
    return s;
  },
  /** Leaves a puff of smoke and a likeness behind. */
  decoy() {
    const s = new Score("self").sound(4, "Substitute2");
    s.actor(0, 5, (k) => ({ wide: 1 + 0.1 * k, tall: 1 - 0.12 * k }));
    s.actor(5, 8, (k) => ({ x: -10 * k, cover: 1 - 0.6 * k }));
    // Picks up at x -10 and cover 0.4, where the slide away left off, and brings the body back to
    // its place.
    s.actor(13, 6, (k) => ({ x: -10 * (1 - k), cover: 0.4 + 0.6 * k }));
    for (let i = 0; i < 5; i++)
      s.draw(5 + i, 8, (k) => [
        { actor: [i * 13 - 26, 14 - (i % 3) * 12 - 8 * k] },
        { drawing: "puff", k, size: 0.7, cover: fading(k) },
      ]);
    return s;
  },
  /** Everything grows heavy. */
  press(cast) {
    const s = new Score().dusk(0, 20, 0.5).sound(2, `${matter(cast)} Charge`, 100, 70);
    // One function serves both creatures, so they are pressed alike. The shift down goes with the
    // loss of height, and the sine brings everything back to rest at the end.
    const flat = (k: number) => ({
      tall: 1 - 0.35 * ease.there(k),
      wide: 1 + 0.16 * ease.there(k),
      y: 12 * ease.there(k),
    });
    s.actor(3, 18, flat).target(3, 18, flat);
    for (let i = 0; i < 10; i++)
      s.draw(2 + i, 10, (k) => [
        { screen: [((i * 61) % 270) - 70, -100 + 105 * ease.in(k)] },
        { drawing: "beam", frame: i, size: 0.12, wide: 4, turn: 90, cover: 0.8 * ease.there(k) },
      ]);
    return s;
  },
  /** Walls of another space turn about the field. */
  chamber(cast) {
    const s = new Score()
      .dusk(0, 20, 0.45)
      .sound(1, `${matter(cast)} Aura`)
      .sound(12, "Barrier");
    // Panels start at frames 1, 3, 5 and 7, but the later ones last shorter, so all of them end on
    // frame 22. The cosine takes the width through 0 to below it, which mirrors the drawing and
    // makes the panel seem to turn round.
    for (let i = 0; i < 8; i++)
      s.draw(1 + (i % 4) * 2, 22 - (i % 4) * 2, (k) => [
        { screen: [i * 42 - 92, (i % 2 ? -24 : -70) + 6 * Math.sin(k * 6 + i)] },
        { drawing: "shield", size: 0.62, wide: Math.cos(k * 6 + i * 0.6), cover: 0.55 * ease.there(k) },
      ]);
    const strange = (k: number) => ({
      tone: glow(cast, 0.7 * ease.there(k)),
      wide: 1 - 0.1 * Math.sin(k * 12.6) * ease.there(k),
    });
    s.actor(2, 22, strange).target(2, 22, strange);
    return s;
  },
  /** Sways its hips to take the other off its guard. */
  sway() {
    const s = new Score().sound(1, "Charm", 80);
    s.actor(0, 20, (k) => ({ x: 8 * Math.sin(k * 18.8), turn: 6 * Math.sin(k * 18.8) }));
    for (let i = 0; i < 3; i++)
      s.draw(4 + i * 5, 6, (k) => [
        { actor: [i % 2 ? -24 : 24, 4 - 10 * k] },
        { drawing: "piece", frame: 0, size: 0.7 * ease.there(k) },
      ]);
    s.target(12, 12, (k) => ({
      y: 4 * ease.there(k),
      tone: [-30 * ease.there(k), -30 * ease.there(k), 0, 0.4 * ease.there(k)],
    }));
    return s;
  },
  /** Fire that spreads from its heart into five arms. */
  fiveFires(cast) {
    const s = new Score().sound(0, "Fire Charge").sound(14, "Fire Blast");
    gather(s, cast, 8);
    s.draw(8, 5, (k, i) => [{ way: 0.1 + 0.9 * k }, { drawing: "orb", frame: i, size: 0.7 + 0.3 * k }]);
    for (let arm = 0; arm < 5; arm++) {
      // Starts straight up, since y grows downwards, and goes on by a fifth of a full turn for
      // each arm.
      const a = -Math.PI / 2 + arm * 1.2566;
      // Flames lie 15, 30 and 45 from the middle and light up one frame after another. Starting at
      // 12 + step and lasting 12 - step, they all go out on frame 23, where `hit` is set.
      for (let step = 1; step < 4; step++)
        s.draw(12 + step, 12 - step, (k, i) => [
          { target: [Math.cos(a) * step * 15, Math.sin(a) * step * 15] },
          {
            drawing: "flame",
            frame: (i >> 1) + step,
            size: 0.5 - step * 0.05,
            cover: k > 0.7 ? (1 - k) * 3.3 : 1,
          },
        ]);
    }
    s.target(13, 10, (_k, i) => ({ x: 4 * shake(i), tone: glow(cast, 1) }));
    return hit(s, cast, 23, 1.1);
  },
  /** Beats a rhythm on its own belly. */
  drum(cast) {
    const s = new Score("self");
    for (let beat = 0; beat < 5; beat++) {
      // The gaps shrink from five frames to three, so the rhythm quickens. The pose lasts three
      // frames, so a gap below three would let one beat overwrite the end of the last.
      const at = [0, 5, 10, 13, 16][beat]!;
      s.sound(at, "Punch", 80, 80 + beat * 8);
      s.actor(at, 3, (k) => ({ wide: 1.14 - 0.14 * k, tall: 0.88 + 0.12 * k, tone: glow(cast, 0.25 * beat) }));
      s.draw(at, 5, (k) => [
        { actor: [0, 4] },
        { drawing: "ring", frame: 1 + Math.floor(k * 3.9), size: 0.8 + beat * 0.1, cover: 1 - k * 0.6 },
      ]);
    }
    s.draw(18, 7, (k) => [{ actor: [0, 0] }, { drawing: "burst", k, size: 1.3 }]);
    return s;
  },
  /** Wags a finger, and lets chance decide. */
  wag(cast) {
    const s = new Score("self").sound(1, "Follow Me", 90);
    s.actor(0, 22, (k) => ({ turn: 11 * Math.sin(k * 18.8), tone: glow(cast, 0.5 * k) }));
    for (let i = 0; i < 5; i++) {
      s.draw(4, 18, (k) => {
        const [x, y] = around(i, 40 * ease.there(k), 0.8);
        return [{ actor: [x, y - 12] }, { drawing: i % 2 ? "note" : "piece", size: 0.7, turn: 160 * k }];
      });
    }
    return s;
  },
  /** Calls to the night sky, and it answers. */
  meteors(cast) {
    const s = new Score().dusk(0, 30, 0.85).sound(0, `${matter(cast)} Charge`, 100, 80);
    gather(s, cast, 8);
    s.draw(8, 5, (k) => [{ actor: [0, -120 * ease.in(k)] }, { drawing: "orb", size: 0.7 }]);
    for (let i = 0; i < 6; i++) {
      // The sixth falls in the middle and is nearly twice as large. It lands on frame 33, the
      // frame given to `hit`.
      const [x, size] = i === 5 ? [0, 1.3] : [spread(i + 1) * 50, 0.7];
      const falling = (k: number) => ({ target: [x - 70 * (1 - k), 10 - 130 * (1 - k)] as const });
      // The flame gets a k that is 0.1 behind, which puts it 7 to the left and 13 above the orb,
      // as a tail along its path.
      s.draw(12 + i * 3, 6, (k, n) => [falling(k - 0.1), { drawing: "flame", frame: n, size, turn: 28 }]);
      s.draw(12 + i * 3, 6, (k) => [falling(k), { drawing: "orb", size: size * 0.8 }]);
      s.draw(18 + i * 3, 6, (k) => [{ target: [x, 14] }, { drawing: "burst", k, size }]);
      s.sound(18 + i * 3, "Ground Hit", 70, 120 - i * 10);
    }
    s.target(18, 15, (_k, i) => ({ x: 4 * shake(i) }));
    return hit(s, cast, 33, 1.2);
  },
  /** A storm that fills the whole field and buries the target. */
  storm(cast) {
    const s = new Score()
      .dusk(0, 26, 0.5)
      .sound(0, "Wind")
      .sound(8, `${matter(cast)} Aura`);
    s.actor(0, 8, (k) => ({ tone: glow(cast, k), tall: 1 + 0.1 * k }));
    // Starts half a frame apart are rounded, so after the first, two drawings set out on each
    // frame. They run from -0.5 to 1.7 of the way, and so come from behind the actor and pass
    // beyond the target.
    for (let i = 0; i < 36; i++)
      s.draw(4 + i * 0.5, 7, (k) => [
        { way: -0.5 + 2.2 * k, side: spread(i) * 62 },
        { drawing: (["streak", "piece", "puff"] as const)[i % 3]!, size: 0.7, turn: SLOPE, cover: 0.9 },
      ]);
    // The -0.001 keeps `along` from being exactly 0 on the first frame. At 0 the target would be
    // placed by another focus than in the frames after it. Being negative, the share pushes the
    // target away from the actor.
    s.target(9, 17, (k, i) => ({ along: -0.14 * k - 0.001, x: 2 * shake(i), tone: glow(cast, 1.3 * k) }));
    return hit(s, cast, 26);
  },
  /** Pale flames that dance over and settle. */
  wisps(cast) {
    const s = new Score().dusk(0, 18, 0.5).sound(1, "Ghost Charge");
    // 2.1 is about a third of a full turn, so the three flames stay evenly apart on one loop while
    // its middle travels across.
    for (let i = 0; i < 3; i++)
      s.draw(1, 19, (k, n) => [
        { way: ease.both(k) + 0.16 * Math.cos(k * 9 + i * 2.1), side: 18 * Math.sin(k * 9 + i * 2.1) },
        { drawing: "flame", frame: (n >> 1) + i, size: 0.36 },
      ]);
    return linger(s, cast, 19);
  },
} as const satisfies Readonly<Record<string, Figure>>;
