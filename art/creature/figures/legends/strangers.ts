import { front, side, sketch } from "../figure";

/** Legends that are not what they seem: visitors in disguise, and those pieced together or still looked for. */
export const STRANGERS = {
  // The candles are on its head, and it has brought its own balloons.
  notaparty: front(`
    drum 0,36,19,12,19 top:pale
    rod -11,46,2 -11,58,2 ~accent row:3,11,0
    flame -11,60,7,11 row:3,11,0
    flow 5,26,3.4 9,14,2.6 4,3,1.6 12,0,0.6 ~trim both sway
    flow 16,28,2 28,28,1.2 32,46,0.7 ~trim both sway
    ball 32,54,7,9 ~accent skin:gloss both sway
    face 0,35,19,9
  `),
  // A pole on a tripod, with the leaves bolted on.
  notatree: front(`
    drum 0,32,8,20,10 hoops:dim skin:metal
    flow 4,16,4 16,12,3 22,0,1.6 both
    rod 4,48,2.6 22,50,2.2 22,60,2 both skin:metal
    rod 0,50,2.6 0,64,2.2 skin:metal
    shape:leaf 22,56,34,26,30 ~accent rays:dim both sway
    shape:leaf 0,62,32,24 ~accent rays:dim sway
    ball 22,57,2.4 ~trim both z3
    face 0,40,10,8
  `),
  // Where the wings should be, it has boxing gloves.
  notabird: front(`
    ball 0,30,17,16,15 under:dim
    rod 14,32,1.6 20,40,1.6 24,32,1.6 30,44,1.6 ~accent both sway
    ball 33,50,8,9 ~trim skin:gloss both sway
    rod 6,16,1.2 8,2,1.2 14,1,1.4 ~hair both
    drum 0,21,5,5,0.6,180 ~hair z14
    thing:propeller 0,45,9
    face 0,33,16,8
  `),
  // Three arms: nearly right.
  notalady: front(`
    drum 0,20,20,12,4 hoops:trim
    rod 0,30,4 0,42,5
    flow 5,10,2.4 8,3,2 16,2,0.6 ~accent row:3,-9,0
    arm 5,40,2 16,36 24,44 both z3
    arm 5,34,2 18,27 28,28 z3
    thing:handbag 29,18,8 ~trim z8
    thing:umbrella -25,44,11,-16 ~accent
    head 0,52,10.5 z4
  `),
  // No two of its limbs come from the same animal.
  patchwork: side(`
    ball 4,26,21,11,11 cracks:dark
    ball 13,28,11,11,11.5 ~accent cracks:dark
    leg -10,22,4.4 -16,0 z7
    rod -4,20,1.8 -2,2,1.4 -9,1,1.4 ~hair z-6
    flow 18,22,6 24,10,4 20,3,3 32,2,1 ~trim z7
    shape:birdWing 0,32,26,34,-16 ~accent tips:pale z6 sway
    shape:batWing -4,34,-20,34,14 ~trim z-8 sway fine
    flow 22,28,3.4 36,30,3 41,44,2.4 bands:dark sway fine
    shape:fan 41,43,13,13 ~accent sway fine
    head -23,34,11,-2,6 z6
  `),
  // It listens to the sky with both ears, and hears nobody.
  listener: front(`
    flow 0,38,6 0,20,8 0,8,9 breast:pale
    ball 21,58,14,14,3 ~pale hoops:accent both z-3
    rod 21,58,1.2 27,68,0.8 ~trim both z4
    flow 6,6,4 22,6,3.4 30,18,2.4 24,24,1 sway
    arm 6,32,2.2 12,26 5,24 both z6
    head 0,46,11 z5
  `),
  // It has mixed up the cow with what came for it.
  notacow: side(`
    ball 4,34,27,8,16 ~steel skin:metal
    dome 6,38,15,15,13
    ball 0,46,5,4,3 ~accent z11
    ball 13,43,4,3,3 ~accent z11
    disc -12,33,2,1 ~glow row:5,8,0 z17
    flat 2,28 -10,0 22,0 10,28 ~glow z-9
    flow -12,29,3 -20,18,2.2 -16,8,2 -21,2,3 end:accent z8 row:2,38,0
    flow -2,28,3 -6,17,2.2 0,9,2 -2,2,3 end:accent z10 row:2,16,0
    flow 29,35,1.4 38,42,1.2 36,53,1 sway
    ball 36,55,3.4 ~trim sway
    head -25,44,11,-2,-10 z8
  `),
  // A leaf from a tear-off calendar.
  notaday: sketch(`
    box 0,34,20,20,3 ~pale
    box 0,56,21,5,4 ~accent
    ring 11,63,4,1.3 ~trim both z3
    flat 20,16 8,14 30,2 ~pale sway z4
    flow -12,14,2.6 -15,6,2 -10,0,1 ~trim row:2,14,0 sway
    flow 20,40,2.4 30,38,2 34,48,1 ~trim both sway
    face:flat 0,36,3,10
  `),
  // What hangs from this cloud is not rain, and it feels its way.
  notrain: sketch(`
    ball 0,50,20,14,13 ~pale
    ball 20,46,13,9,9 ~pale melt both
    ball 9,61,11,8,9 ~pale melt
    ball -11,59,9,7,8 ~pale melt
    face:flat -2,50,13,8
    flow 6,40,3 9,28,2.4 4,18,2 7,9,1.6 both sway z2
    ball 7,5,4,5 both z2 skin:gloss
    flow 17,40,3 22,30,2.2 19,21,1.6 both sway
    ball 19,17,3.6,4.6 both skin:gloss
    flow 27,41,2.6 36,35,2 37,27,1.4 both sway z-2
    ball 37,24,3.2,4 both skin:gloss
    thing:bolt 0,38,8,180 z-4
  `),
  // The door is a mouth and the carpet a tongue; it walks to wherever a guest is tired.
  notahouse: sketch(`
    box 0,35,18,17,12
    flat -27,50 0,74 27,50 ~accent thick:13
    box 15,68,3.6,8,3.6 ~accent bricks:dim
    disc -1,44,7,1 ~pale z12
    face:flat -1,44,13.5,7
    box -1,26,11,7,1 ~dark z12.5
    flat -11,33 -8,27 -5,33 ~pale z15 rank:3,7,0
    flow -1,22,4,13 -4,14,4.4,19 -12,5,4,20 -21,5,2.4,20 ~accent
    rod 16,27,3.4 33,39,3 39,0,1 ~wood both z-2
    rod 14,20,3.4 25,23,3 26,0,1 ~wood both z6
    flow 15,77,2.4 22,81,3 30,79,0.6 ~pale fine sway
  `),
  // A small fish swims ahead on a stalk. The rest of it is the dark behind.
  notafish: sketch(`
    ball 8,27,24,22,14
    flow 24,24,10 38,29,4
    shape:fan 37,29,20,17,80 ~accent
    ball -7,17,16,10,9 ~dark z8
    flow -24,14,2.4 -15,5,4.4,6 2,6,4.6,10 11,16,2,12 z4
    flat -21,26 -17,17 -14,27 ~pale z19 rank:4,7,-0.6
    flat -18,8 -15,16 -11,8 ~pale z20 rank:3,7.4,0
    disc 2,37,7.6,1 ~trim z13
    face:flat 2,37,1.5,7 z13 flank
    shape:fin 16,45,16,16,30 ~accent
    shape:fan 21,20,14,14,130 ~accent z13
    flow 2,47,2 -6,63,1.4 -22,64,1.1 -29,54,0.9 ~accent sway
    ball -31,48,7,4.6,3 ~gold
    flat -26,48 -18,54 -18,42 ~gold
    ball -35,49,1.1 ~dark z3
  `),
  // Whatever lies in the pram has more arms than it should.
  notababy: sketch(`
    dome 0,21,18,13,11,180 ~accent hoops:pale
    ball 10,27,12,14,10 ~accent ribs:dim z-5
    ball -3,28,11,10,9 z3
    face:flat -4,29,9,6.6 z3
    disc 10,6,6,1.2 ~trim z10 both
    disc 10,6,2.2,1 ~dark z12 both
    flow -12,22,3 -22,23,2.4 -24,33,1.8 z6 sway
    ball -24,37,4 ~trim z6
    flow -4,21,3,11 -7,14,2.2,13 -2,11,0.8,13
    flow 16,21,2.6 26,26,2 24,35,1.4 29,38,0.6 sway
    place:crown -3,37,7
  `),
  // Grown up, it has a coat, a hat and a job, and still more arms than it should.
  notaman: sketch(`
    drum 0,28,15,17,11 ~accent
    flow 6,13,4 11,4,3.4 22,3,2.2 26,10,0.6 both
    flow 0,12,4 -2,3,3 5,1,1 z8
    flat -9,46 0,26 9,46 ~pale z13
    flat 0,44 3,33 0,27 -3,33 ~trim z15
    ball 0,54,12,11,10
    face:flat -1,54,10,7
    flow 10,41,4.6 21,34,4.2 ~accent both
    flow 21,34,3 31,38,2.4 31,49,1.8 37,54,0.6 sway
    thing:spark 37,54,6
    flow -21,34,3 -29,31,2.4 -30,24,1.6
    box -30,17,9,6.4,3 ~wood
    flow 12,24,2.6 23,21,2 29,26,0.6 z-4 sway
    place:crown 0,63,10
  `),
};
