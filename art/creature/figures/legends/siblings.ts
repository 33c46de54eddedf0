import { front, side } from "../figure";

/** The lesser legends, who come in twos, threes and fives: one face in common, and each a body of its own. */
export const SIBLINGS = {
  // The farming sisters: a hare whose skirt is the furrows that she sows, and a hamster who wears the granary.
  sower: side(`
    flow -11,28,7 -12,36,6 -14,44,7 belly:pale
    sheet -14,34 0,30 20,18 47,12,1 44,0,1 -26,0,1 -24,18 ~accent thick:3
    flow -12,20,9 4,10,10 36,4,4 ~accent melt z-7
    flow -6,27,0.9 12,15,1.1 43,6,1.1 ~dark z3
    flow -10,24,0.9 2,10,1.1 22,1,1.1 ~dark z3
    flow -14,22,0.9 -13,10,1.1 -4,1,1.1 ~dark z3
    sheet -13,35 0,31 12,22,1 0,19 -4,11,1 -12,17 -24,12,1 -22,26 z8 ~pale tips:trim
    shape:leaf 8,24,16,19,10 ~leaf rank:3,14,-6,0.88 z1 sway
    shape:leaf 8,24,14,15,58 ~trim rank:3,14,-6,0.88 z3 sway
    flow:hand -17,43,2.8 -28,43,2.4 -36,53,2.2 z4
    ball -42,46,1.9 ~trim row:4,0.5,-10 fine
    flow:hand -9,43,3 0,37,2.4 -4,31,2.2 z8
    shape:leaf -10,60,22,36,44 tips:trim z4 fan:2,26,0.94 sway
    shape:leaf -13,48,12,14,110 ~trim fan:4,44 z8
    head -16,56,10,0,6 z5
  `),
  granary: front(`
    ball 0,23,22,21,16 bib:pale
    flat -44,30 -30,38 -16,60 0,78 16,60 30,38 44,30 ~accent top:pale folds:dim thick:4 z-12
    flow 0,79,3 16,61,3.4 30,40,3.4 45,31,2.4 ~pale both z-9
    gem 41,23,2.4,8 ~ice both z-8 row:2,-8,2,0.8
    ball 14,3,8,3.6,8 ~trim both z7
    flow 17,34,6.4 27,24,5 21,19,4.6,12 both z3
    drum 0,13,11,9,14 ~wood hoops:gold z15
    dome 0,22,13,6,10 ~gold z15
    thing:wheat 24,22,12,20 both z9
    ring 0,39,14,3.4,8 ~accent z2
    head 0,49,12.5,0,4 z9
    ball 10,42,6.6,5.2 ~pale both z16
  `),
  // The witnesses: two hands too many for its eyes, drums for its ears, and a muffler against the cold of what it knows.
  unseeing: front(`
    ball 0,27,14,16,10 bib:pale
    leg 8,14,4.4 17,0 both
    arm:fist 13,33,5 27,22 33,32 both z2
    flow 12,39,4 27,48,3.2 20,64,3.4 both z-3
    ball 17,68,5.5,6.5 ~accent both
    ring 0,41,11,2.4,14 ~trim bands:dim
    head 0,52,11 z6
  `),
  unhearing: front(`
    ball 0,19,17,15,12 bib:pale
    ball 14,5,13,5,7 both z9
    drum 23,46,14,5,14,90 ~accent hoops:trim both z-3 through
    flow -22,56,2 -14,68,2 14,68,2 22,56,2 ~trim
    arm 15,26,4.4 31,22 32,38 both z5
    thing:bolt 33,52,8,24 both fine
    head 0,44,12 z8
  `),
  unspeaking: front(`
    flow 0,20,11 0,30,11 0,40,13 breast:pale
    gem 18,58,5,20,26 ~ice both z-10 about:0,34 fan:2,32,0.9 fine
    ball 13,9,11,8,9 both z3
    ball 17,3,6,3,6 ~accent both z10
    flow 13,41,7 27,30,5.4 30,16,6.4 both z3
    ball 30,8,7,7 ~accent both z5
    ring 0,43,11,4.6,6 ~trim ribs:pale z6
    sheet -5,42 -13,30 -9,14,1 -4,18,1 1,13,1 -2,28 4,40 ~trim z22 tips:pale sway fine
    sheet 8,46 22,54 32,48 45,60,1 45,47,1 33,38 22,44 ~trim tips:pale sway z-4
    head 0,55,11.5,0,4 z6
  `),
  // The breaths: one streams out, the other is blown up like a balloon.
  exhale: side(`
    ball -6,38,17,9,8,14 under:pale
    flow -15,42,7 -22,49,5 join
    flow 8,33,4 22,24,3.2 38,28,2.6 44,40,2 35,44,0.6 ~accent sway
    flow 8,33,4 14,14,3.2 32,6,2.6 43,14,1.8 37,19,0.6 ~pale sway z3
    flow 4,32,3.4 -4,16,2.6 -20,8,2.2 -30,16,1.6 -24,21,0.6 ~trim sway z-3
    shape:blade -6,42,44,40,14 tips:accent z8 fan:4,19,0.92 sway
    shape:blade -11,44,40,36,-12 ~accent z-7 sway
    shape:plume -24,58,12,17,14 ~accent tips:trim fan:2,28 z4
    head -26,53,9.5,-2,6 z3
  `),
  // One breath that never ends: its wings have the span of the storm.
  gale: front(`
    flow 0,44,8 0,32,9 3,20,5 breast:pale
    shape:blade 6,42,44,48,22 ~pale tips:accent both fan:4,20,0.94 z-10 sway
    shape:blade 7,38,36,30,60 tips:trim both fan:3,26,0.9 z-1 sway
    flow 2,22,4 16,10,3.2 32,6,2.6 40,14,1.8 33,18,0.6 ~accent both sway z-3
    flow 2,22,4 -3,10,3 3,0,0.6 ~trim sway
    shape:plume 0,61,12,19,-26 ~accent tips:trim fan:3,26
    head 0,54,9.5,-2,10 z5
  `),
  inhale: front(`
    ball 0,32,19,20,17 bib:pale
    shape:blade 13,38,46,44,26 tips:accent both sway fan:4,22,0.9 z-4
    flow 2,16,3.4 10,4,3 26,2,2.4 36,10,1.8 30,15,0.6 ~accent sway z-3
    flow 8,18,3 18,11,2.4 28,17,0.6 ~pale sway z-5
    flow -6,14,1.6 -8,7,1.2 -12,5,1.2 ~hair rank:2,7,-1 z6
    shape:leaf 0,48,14,15,130 ~trim fan:3,50 z17
    shape:plume 0,63,14,19,-30 ~accent tips:trim fan:3,30
    head 0,56,9.5,4,6 z10
  `),
  // It has drawn in the whole wind, and stands on the whirl.
  indraught: front(`
    ball 0,40,17,17,15 bib:pale
    shape:blade 11,44,42,46,16 ~pale tips:accent both sway fan:5,21,0.93 z-10
    shape:blade 13,42,36,28,44 tips:trim both sway fan:3,28,0.9 z-2
    flow 0,26,10 4,16,7 -2,7,4 5,0,0.8 ~accent coils:pale
    ring 2,18,15,1.5,14,-8 ~trim row:2,-2,-9,0.62
    shape:plume 0,67,14,19,-44 ~accent tips:trim fan:4,30
    head 0,60,9.5,4,6 z10
  `),
  // The sirens: before a fan of coral, on the ribs of a wreck, and under a thunderhead.
  reefsiren: front(`
    flow 0,40,5.5 0,28,6.5 8,15,8,4 22,12,5,6 32,20,2,6 breast:pale
    shape:fan 31,19,16,16,30 ~accent z6 sway
    ball -4,7,20,8,10 ~stone skin:stone z-3
    rod 0,26,2.6 12,58,2 17,72,1.6 ~trim about:0,26 fan:3,26,0.94 both z-10
    rod 11,54,1.8 22,61,1.4 ~trim about:0,26 fan:3,26 both z-10 fine
    arm 5,38,2.2 14,33 20,39 both z3
    head 0,51,10.5 z4
  `),
  wrecksiren: front(`
    flow -8,42,5.5 -8,30,6.5 -12,17,7 -24,10,4.4 -32,18,1.5 breast:pale
    shape:fan -31,17,15,15,-30 ~accent sway
    rod 20,66,2.4 20,6,2.8 ~trim skin:metal
    flow 0,20,0.8 6,8,2.8 20,3,3.4 34,8,2.8 40,20,0.8 ~trim skin:metal
    rod 10,56,2 30,56,2 ~trim
    ring 20,71,4.6,1.6 ~trim
    arm -3,39,2.2 7,36 17,42 z3
    flame -30,40,10,15
    head -8,53,10.5 z4
  `),
  stormsiren: front(`
    flow -4,46,5.5 -5,35,6.5 2,24,8 15,20,6 24,24,3.4 breast:pale
    flat 20,26 36,38 33,28 46,30 34,18 40,8 28,14 26,-2 19,16 ~glow z3 sway
    ball -4,66,13,10 ~accent z-8
    ball 11,66,11,9 ~accent z-8 row:3,11,-3,0.8
    ball -18,62,10,8 ~accent z-8 row:3,-9,-5,0.8
    flat -30,52 -22,52 -26,38 -19,39 -36,8 -31,31 -38,30 ~glow z-9 sway
    arm -9,43,2.2 -18,38 -27,44 z3
    arm 1,43,2.2 12,41 20,48 z3
    shape:fin 6,27,14,14,24 ~trim z-1
    ring -4,35,6.6,1.6,8 ~trim
    head -4,56,10,6,6 z6
  `),
  // The ages: a dolmen, an iceberg, a boiler, a pylon and a totem pole.
  stoneage: front(`
    ball 0,34,14,16,11 skin:stone
    gem 27,60,8,23,36,3 skin:stone top:pale both fan:3,30,0.9 about:8,36 z-5
    flow 9,42,7 21,49,5.4 27,60,3.4 ~accent skin:stone both z2
    box 11,12,6.4,11,6,-8 skin:stone cracks:dim both
    gem 15,3,3,6,120 ~pale both z8 row:2,-8,0
    ring 0,42,10,1.5,24 ~trim z3
    gem 0,31,4.4,8,0,2 ~accent z12
    gem 0,68,4,10,-24 ~accent skin:stone fan:3,24 about:0,52
    head 0,54,10.5,-3,8 z7
  `),
  iceage: front(`
    ball 0,32,13,18,11 bib:pale
    gem 27,62,7,25,34,3 ~accent top:pale both z-8 about:6,36 fan:4,25,0.9 skin:gloss
    flow 8,44,6 18,50,5 24,60,3 ~pale both z1
    gem 0,9,5,15,0,3 ~accent
    gem 10,13,4,12,-22,3 ~ice both z-2
    shape:leaf 0,45,15,17,124 ~pale fan:4,37 z12
    gem 0,71,3.6,12 ~ice about:0,54 fan:2,28,0.85 both
    head 0,54,10.5,-3,8 z7
  `),
  steamage: side(`
    drum 6,28,14,20,14,90 hoops:trim skin:metal
    drum 8,50,4,11,6.5 ~accent top:trim row:2,15,-3,0.8
    ball 14,69,7,5 ~pale row:3,11,3,0.8 fine
    rod 0,16,2.4 3,8,2 -1,2,2 -9,1,1.6 ~trim both z7
    thing:gear 8,16,12 ~trim z16
    shape:blade 24,28,36,22,64 ~accent fan:3,22
    flow -12,30,7 -20,34,5 -21,42,5 bands:dim
    head -22,48,10.5 z4
  `),
  newsage: front(`
    ball 0,36,9,13,8 layers:accent
    flow 5,43,3.4 21,54,2.4 40,76,1.2 ~accent both z-2
    box 20,43,3.4,10,0.6,-14 ~trim windows:glow both row:3,8,6,1.12 z-4 sway
    flat 36,72 46,52 41,54 46,30 36,50 ~glow both z-9 sway
    rod 4,25,2.4 11,13,1.6 8,2,1.4 15,0,1 ~accent both
    flat -5,26 5,26 2,16 8,16 -3,-2 -1,10 -7,10 ~glow z-4
    disc 0,37,5,1 ~trim z8
    ring 0,60,15,1.2 ~trim z-10
    rod 0,62,1.2 0,78,0.8 ~accent
    ball 0,79,2.8 ~glow
    head 0,54,10,-3,8 z5
  `),
  totemage: front(`
    drum 0,34,13,11,14 ~trim hoops:dim
    drum 0,12,17,11,15 ~accent
    flat 10,50 26,66 47,76 46,62 39,62 41,51 32,52 33,41 24,43 22,33 10,34 tips:accent both z-9 sway
    flow 10,50,3.4 26,66,3 46,76,2 ~trim both z-7 through sway
    disc 27,55,4.4,1 ~pale both z-6 through
    disc 27,55,2,1 ~dark both z-4.5 through
    arm:claw 14,17,4.4 26,15 31,4 ~accent both
    flat -8,8 -5,2 -2,8 ~pale z17 rank:3,5,0
    drum 0,29,4.4,5,0.5,180 ~pale z15
    shape:plume 0,64,14,18,-36 ~accent tips:trim fan:3,36
    head 0,56,11.5,-3,6 z4
    face 0,37,13,6
    face 0,15,16,6
  `),
  // The wishes: one leaps from the lamp, one has tied itself in a knot, and one is on its way back in.
  firstwish: side(`
    flow 2,13,1.4 16,24,4 14,38,7.5 0,44,8.5 -12,48,8 belly:pale
    flame 8,42,32,40,44 z-8
    dome 24,9,13,8,8,180 ~accent skin:metal
    dome 24,9,8,5,6 ~accent skin:metal
    flow 14,6,3 6,8,2 1,13,1.4 ~accent
    ring 39,8,4,1.3 ~accent
    flow -13,44,3.6 -24,36,2.6 -33,39,2.6 both z6
    thing:star -37,42,6,-14 z8
    flow 10,38,6 2,28,3.2 -6,26,2.6 z8
    shape:leaf -14,52,15,18,70 ~pale fan:4,36 z8
    head -19,59,10.5,2,8 z6
  `),
  secondwish: front(`
    ball 0,44,17,11,10 bib:pale
    flow 0,38,8 12,26,6 8,14,5,8 -12,16,4.6,8 -12,28,4.4,0 4,24,4,-8 18,10,3,-4 26,8,1
    drum 29,7,6,7,8,20 ~accent cracks:dark
    arm:fist 16,48,5 30,42 33,54 both
    ring 31,47,5,1.6,10 ~accent both z3
    head 0,61,10 z6
  `),
  thirdwish: side(`
    flow -12,40,8 -8,58,8 10,66,7 27,54,5.5 29,34,3.4 20,17,1.2
    ball 0,7,15,7 ~accent skin:metal
    flow 10,7,3.4 17,10,2.2 20,17,1.6 ~accent
    ring -17,9,4.6,1.4 ~accent
    dome 0,13,6,4,6 ~accent
    flow -20,36,6 -21,27,4.4 -16,18,0.6 ~pale z10
    arm -6,44,2.6 2,36 9,41 z8
    thing:star 11,41,5 z12 fine
    head -18,45,11 z5
  `),
  // The acts: one comes up out of the ground with the first morning, one from behind a mask with a dagger, and one brings the curtain down.
  firstact: front(`
    flow 0,12,11 0,26,8 0,39,8 breast:pale
    disc 0,34,27 ~trim z-14
    shape:ear 0,60,14,14,0 ~glow about:0,34 fan:4,32 both z-15
    dome 0,0,36,9,16 ~wood cracks:dim
    sheet 4,44 16,42 30,8,1 18,12 8,6,1 ~accent both z-5
    flow:hand 7,38,3.2 18,36,2.6 27,44,2.6 z4
    rod 28,38,1.4 28,46,1.4 22,46,1.4 34,46,1.4 ~trim z9
    flat 25,47 31,47 31,68 28,76 25,68 ~steel thick:2 z9
    flow:hand -7,38,3.2 -18,33,2.6 -28,38,2.6 z4
    ring 0,43,8,2.6,8 ~accent z2
    head 0,52,10.5,4,8 z5
  `),
  secondact: side(`
    flow 22,44,2 32,28,3.6 26,9,6 4,6,7 -8,16,6.5 2,32,6 -6,48,5.5 belly:pale
    flat 2,30 22,68 8,62 2,74 -6,62 -22,68 -10,38 ~trim z-7
    flat 18,45 26,45 24,62 20,70 ~steel sway
    rod 15,44,1.4 28,44,1.4 ~gold
    thing:mask -30,24,9,-16 z6
    flow -10,14,3 -22,10,2.4 -28,24,1.2
    head -10,52,10.5,-6,8 z5
    `),
  lastact: front(`
    flow 0,45,6.4 0,33,6 4,20,5 -3,10,3.4 4,1,0.5 breast:pale
    sheet 4,50 22,70 46,76,1 44,50 36,30,1 44,2,1 34,6 26,0,1 27,28,1 18,40 ~accent folds:dim both sway z-9
    flow 3,48,3 21,69,2.6 46,77,1.6 ~trim both sway z-6 through
    rod 26,29,2 37,30,2 ~trim both z-6 through
    arm:claw 6,43,2.4 15,36 20,43 both z4
    flow -20,42,1 -15,26,1.1 0,20,1.1 15,26,1.1 20,42,1 ~trim z13
    thing:bow 0,17,7 ~trim z15
    shape:leaf 0,49,13,14,110 ~pale fan:4,47 z9
    thing:moon 0,68,8
    head 0,57,10.5,-3,12 z6
  `),
};
