import { front, side } from "../figure";

const EXHALE = `
  ball -4,34,18,8,8,8 under:pale
  flow -14,37,6 -21,44,4.5 join
  flow 10,31,4 24,24,3 38,28,2.2 40,38,1.6 33,38,0.6 ~accent sway
  flow 10,31,4 20,14,3 34,8,2.2 43,15,0.6 ~pale sway z3
  shape:blade -6,38,44,44,16 tips:accent z8 fan:3,20,0.88 sway
  head -24,49,9.5,-2,4 z3
`;

const INHALE = `
  ball 0,34,24,23,20 bib:pale
  shape:leaf 20,40,16,21,56 tips:accent both sway fan:3,28,0.9
  rod 7,13,1.4 8,3,1.2 ~hair both
  shape:plume 0,66,14,16,-30 ~accent fan:3,30
  head 0,57,10.5,4 z10
`;

/** The lesser legends, who come in twos, threes and fives: one face in common, and each a body of its own. */
export const SIBLINGS = {
  // The farming sisters: one is the furrow that she ploughs, and one the granary.
  sower: side(`
    flow -10,38,6 -8,24,9 2,10,10 20,5,6 42,3,2 end:accent
    thing:sprout 12,15,8 row:3,12,-5,0.8
    arm -13,36,2.6 -23,38 -31,47 z4
    ball -38,42,1.8 ~trim row:4,-1,-9 fine
    thing:basket 6,26,8 z9
    head -10,50,10.5 z4
  `),
  granary: front(`
    drum 0,26,21,14,18 ~wood layers:dim
    drum 0,42,29,5,12 ~accent top:pale
    box 0,22,5,8,1 ~glow z20
    rod 13,12,4.4 15,0,5.5 both
    gem 25,33,2,7 ~ice both z8
    arm 18,30,3.6 30,22 35,28 both
    head 0,55,11 z5
  `),
  // The witnesses: two hands too many for its eyes, drums for its ears, and a muffler up to the nose.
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
    drum 21,46,15,6,15,90 ~accent hoops:trim both z4
    flow -22,56,2 -14,68,2 14,68,2 22,56,2 ~trim
    arm 15,26,4.4 31,22 32,38 both z5
    thing:bolt 33,52,8,24 both fine
    head 0,44,12 z8
  `),
  unspeaking: front(`
    flow 0,40,9 0,24,12 0,10,11 0,5,13
    ring 0,45,10,5,8 ~accent ribs:trim z3
    ring 0,37,11,4.4,8 ~accent ribs:trim z3
    sheet 8,42 22,50 34,42 44,52,1 44,41,1 34,31 22,39 8,34 ~accent sway z-2
    sheet -8,38 -22,32 -22,18 -34,12,1 -28,4,1 -13,14 -14,26 -4,30 ~accent sway z9
    gem -6,26,2.6,9 ~ice z12 row:3,6,-1
    head 0,56,11.5 z3
  `),
  // The breaths: one streams out, the other is blown up like a balloon.
  exhale: side(EXHALE),
  gale: side(`${EXHALE}
    shape:blade -4,30,44,34,196 tips:accent z9 fan:3,-20,0.88 sway
    shape:blade -12,40,44,44,-4 ~pale tips:accent z-8 sway
    ring -2,36,30,1.2,70,20 ~trim fine
  `),
  inhale: front(INHALE),
  indraught: front(`${INHALE}
    shape:leaf 16,44,26,38,24 ~pale tips:accent both sway z-9 fan:4,24,0.95
    ring 0,12,20,2,12 ~trim row:3,0,-6,0.66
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
    flow 0,40,5.5 1,28,7 breast:pale
    flat -7,30 9,30 4,20 16,21 6,11 14,11 -10,-2 -2,9 -12,9 -5,19 -12,19 ~glow
    ball 0,64,17,11 ~accent z-6
    ball 17,59,12,9 ~accent both z-6 row:2,13,-3,0.7
    arm 5,37,2.2 16,34 25,40 both z3
    thing:drop 32,26,4 both fine
    head 0,50,10.5 z6
  `),
  // The lakes: a fountain of name tags, the rings of frozen years, and a lily with faces for petals.
  namelake: front(`
    flow 0,38,6 0,24,4.4 0,10,8
    drum 0,6,13,4,22 ~accent
    ball 0,10,20,2,18 ~water
    flow 6,58,4 20,62,3.4 30,50,2.6 31,34,1 ~water both sway
    box 31,28,5,7,0.8,-10 ~pale layers:accent both sway
    arm 4,35,2 11,28 4,27 both z5
    head 0,48,11.5 z4
  `),
  yearlake: front(`
    drum 0,28,2,12,9
    ring 0,30,27,2.4,12 ~accent row:3,0,-11,0.66
    gem 20,22,2.4,7 ~ice both z14
    gem 0,64,3.4,12 ~ice about:0,48 fan:3,32 both
    arm 5,37,2 14,37 22,42 both
    head 0,49,11.5 z4
  `),
  facelake: front(`
    flow 0,34,5 2,22,3 0,8,3
    drum 0,3,27,1.5,27 ~accent ribs:dim
    shape:petal 0,5,18,17,34 ~trim both z7 fan:2,38
    flow 0,14,1.6 16,26,1.4 27,36,1.2 ~accent both z-4
    thing:mask 27,34,9,16 both
    shape:leaf 3,52,16,18,40 ~accent both
    head 0,43,11.5 z4
  `),
  // The ages: a dolmen, an iceberg, a boiler, a pylon and a totem pole.
  stoneage: front(`
    ball 0,38,15,13,10 skin:stone
    box 11,14,6,14,6,-4 skin:stone cracks:dim both
    box 26,44,17,5,6,-14 skin:stone both z-2
    box 22,31,4,8,3 ~accent skin:stone both z-4 row:3,8,4,0.9
    gem 0,70,4,10,10 ~accent skin:stone
    head 0,56,11 z7
  `),
  iceage: front(`
    ball 0,26,15,20,12 bib:pale
    gem 22,46,7,27,34 ~accent top:pale both z-8 about:8,24 fan:3,28
    gem 0,6,6,14 ~ice
    gem 10,9,4,10 ~ice both z4
    gem 0,68,4,12 ~ice about:0,52 fan:2,30 both
    head 0,51,11 z7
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
    ball 0,36,8,10,7 layers:accent
    rod 4,28,1.4 14,0,1.2 ~accent both
    rod -6,22,0.9 10,11,0.9 -13,2,0.9 ~accent both fine
    rod 5,42,1.8 22,50,1.6 42,50,1.2 ~accent both
    flat 14,47 22,28 22,38 29,22 30,37 39,27 40,49 ~glow both sway
    rod 0,64,1.1 0,80,0.8 ~accent
    ball 0,80,3 ~trim
    flow 7,85,0.5 10,80,1.2 7,75,0.5 ~trim both fine
    head 0,56,10.5 z4
  `),
  totemage: front(`
    drum 0,12,13,12,12 ~accent
    drum 0,35,11.5,11,11.5 ~trim
    flat 8,56 42,62 40,53 34,53 33,46 26,46 25,40 8,40 folds:accent both z-8
    shape:plume 0,66,14,16,-36 ~accent tips:trim fan:3,36
    head 0,57,11.5 z3
    face 0,35,11.5,6
    face 0,13,13,6
  `),
  // The wishes: one bursts from the lamp, one has tied itself in a knot, and one is on its way back in.
  firstwish: front(`
    flow 0,40,7 -1,28,7 -8,17,3.4 -18,11,1
    flame 0,34,48,46 z-10
    ball 2,5,13,5.5 ~accent
    flow -8,5,3 -15,7,2 -19,11,1.4 ~accent
    ring 17,7,4,1.3 ~accent
    arm 6,38,2.4 17,41 25,52 both z3
    thing:star 27,53,6,14 both z8
    head 0,51,10.5 z5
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
  // The acts: one hangs a sword on the wall for later, one comes from behind a mask with a dagger, and one brings the curtain down.
  firstact: front(`
    ball 0,20,13,17,10 bib:pale
    shape:petal 0,46,30,25 ~accent tips:trim fan:9,40 z-8
    arm 10,28,3.2 22,28 29,38 z3
    box 31,52,11,13,1,10 ~trim z3
    box 31,52,8,10,1,10 ~pale z5
    thing:sword 30,45,6,10 z8
    ball 13,8,7,8,9 both
    leg 6,20,3.4 7,0 both z8
    flow -14,6,2.4 -26,10,2 -26,24,3 z6 sway
    head 0,44,12.5 z7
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
    drum 0,36,12,8,6
    sheet 0,48 16,46 40,60,1 42,30 38,0,1 28,6,1 20,0,1 10,6,1 0,0,1 folds:dim both sway
    flow 4,46,2 18,47,1.8 41,61,1.6 ~trim both sway z2
    flow 41,60,0.8 44,46,0.8 44,42,2.6 ~trim both sway z3 fine
    thing:moon 0,66,8
    head 0,53,11.5 z6
  `),
};
