import { front, side, sketch } from "../figure";

/** Legends that are not what they seem: visitors in disguise, and those pieced together or still looked for. */
export const STRANGERS = {
  // It wears the cake as a gown, spreads candles as a peacock would, and has lit the one on its head.
  notaparty: front(`
    flow 0,28,5 0,36,5 0,43,6.5 breast:accent ~pale
    drum 0,11,24,6,23 top:pale
    drum 0,23,16,6,15 top:pale
    ball -17,18,2.6 ~trim z17 rank:5,8.5,0 fine
    flow 14,6,4 26,3,3.4 37,7,2.4 38,16,1.6 32,17,0.6 ~trim both sway z4
    rod 10,45,2.3 22,64,2.3 ~gold both fan:3,27,0.94 about:0,30 z-10
    flame 22,65,11,15,28 both fan:3,27,0.94 about:0,30 z-10
    flow 5,42,2.8 14,35,2.4 22,38,2 25,45,0.8 ~trim both z7 sway
    ring 0,45,7,2.4,8 ~accent z3
    drum 0,68,6,7,0.8 ~accent rings:pale z6
    flame 0,74,9,12 z6
    ball 0,56,11,10,9 z7
    disc 0,56,6.4,1 ~pale z16
    face:flat 0,56,3,7 z14.5
  `),
  // A steel giraffe that holds very still, with the leaves bolted to its antlers.
  notatree: side(`
    ball 10,27,18,10,10,10 ribs:dim skin:metal
    flow -1,28,9 -7,42,6 -8,55,5 coils:dim join skin:metal
    flow 0,25,6 -6,14,3.6 -8,5,4 -19,1,1.4 skin:metal both z8
    flow 20,24,6.5 27,14,3.6 26,5,4 37,1,1.4 skin:metal both z8
    disc 1,27,4,1.4 ~trim z16 rank:2,20,-2
    flow 26,28,2.6 36,33,2 38,43,1.4 sway
    shape:leaf 38,41,18,15,10 ~accent sway
    flow -7,62,2.4 4,68,2 18,66,1.6 skin:metal z-3
    flow -10,62,2.4 -18,71,2 -28,72,1.6 skin:metal z-3
    shape:leaf 14,66,24,20,-30 ~accent rays:dim fan:4,48 z-3 sway
    shape:leaf -24,71,22,17,-110 ~accent rays:dim fan:3,52 z-3 sway
    shape:leaf -5,66,24,22,-18 ~leaf fan:2,40 z-9
    ball 14,66,2.6 ~trim z2 rank:2,-38,5
    ball -12,57,10,8.5,7.5 skin:metal z4
    flow -15,55,6 -28,51,4.4 melt skin:metal z4
    rod -15,49,3 -27,46,2 ~pale z5
    disc -11,58,5.6,1 ~pale z11
    face:side -11,58,2,6.4 z12
  `),
  // Every feather of its wings is an arm, and has a boxing glove on.
  notabird: front(`
    flow 0,23,6 0,32,9 0,41,12 breast:pale
    shape:plume 0,22,20,26,128 ~accent tips:trim both fan:2,30 z-9
    flow 9,43,4 21,52,3 27,65,2.6 ~accent both fan:3,34,0.95 about:9,40 z-4 sway
    ball 27,64,5,2.4,5,22 ~pale both fan:3,34,0.95 about:9,40 z-2 sway
    ball 24,71,3.4 ~trim both fan:3,34,0.95 about:9,40 z3 sway
    ball 30,72,6.5,7.5 ~trim skin:gloss both fan:3,34,0.95 about:9,40 z-2 sway
    flow 5,23,5 12,16,3.6 both
    rod 12,16,1.8 10,3,1.6 17,1,1.4 ~hair both
    ring 0,25,7.4,2.2,6 ~gold
    disc 0,24,4,1 ~gold z10
    shape:plume 0,61,16,19,-28 ~trim fan:3,28 z2
    head 0,55,10,0,4 z7
    flow 0,51,4.4,15 -2,47,3,21 -2,41,0.5,22 ~hair
  `),
  // A wasp's waist, a moth's shawl and five arms: nearly right.
  notalady: front(`
    flow 0,30,3 0,37,5 0,44,6.4 breast:pale
    sheet 4,42 20,62 42,62 38,42 24,34 ~pale tips:accent both z-11 sway
    dome 0,8,25,23,17 ribs:accent
    flow 6,8,3.4 11,2,2.6 21,2,0.6 ~accent both z14
    ring 0,30,4.6,2,6 ~trim
    flow:hand 5,43,2.2 16,41,1.9 22,49,1.8 both z4
    flow:hand 4,38,2.2 17,32,1.9 27,34,1.8 both z6
    flow:hand 0,38,2.2 -6,31,1.9,8 -2,25,1.8,14 z4
    thing:handbag 29,23,8 ~trim z12
    thing:fan -23,50,9,-20 ~trim z10
    head 0,55,10.5 z5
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
  // A steel cobra with a calendar's leaf for a hood. Its tail is the week's second Tuesday.
  notaday: front(`
    flow 30,34,3 35,20,4.4 24,7,6.5,2 0,6,7.5,8 -18,12,7,4 -10,24,7,2 -8,44,6,3 coils:trim skin:metal
    sheet -8,18 10,30 18,44,1 18,66,1 -34,66,1 -34,44,1 -26,30 ~pale z-8
    box -8,67,27,5,2 ~accent z-7 through
    ring -26,73,4,1.4 ~trim rank:4,12,0 z-4 through
    box -27,55,2.4,2.4,0.6 ~trim rank:2,0,-8 z-6 through fine
    box 11,55,2.4,2.4,0.6 ~accent rank:2,0,-8 z-6 through fine
    box 32,40,11,11,1,10 ~pale z-8
    box 34,51,11.5,2.6,2,10 ~accent z-7 through
    ball 31,39,6.6,6,5 skin:metal z2
    disc 31,40,3.6,1 ~pale z7
    disc 30.5,40,1.8,1 ~dark z8.5
    flat -15,44 -13,35 -11,44 ~pale z19 rank:2,9,0
    flow -8,43,1.2 -9,34,1.2 -13,28,0.6 ~accent z15 sway
    ball -8,53,13,10,9 skin:metal z8
    ball -8,46,8,5,7 melt skin:metal z12
    disc -8,54,6,1 ~pale z17
    face:flat -8,54,3,6.6 z15.5
  `),
  // A ray as wide as a storm, trailing what it takes for rain.
  notrain: front(`
    ball 0,44,15,17,10
    sheet 4,58 20,66 36,66 48,78,1 46,52 34,38 18,36 6,26 ~trim tips:body both sway z-8
    ball 17,60,8,7,6 ~pale both row:3,11,3,0.82 z-2 through
    flow 8,55,4 11,66,3 6,75,0.6 ~accent both z6
    flat -5,32 6,32 3,21 13,22 4,10 10,10 -9,-6 -2,6 -9,6 -3,16 -11,15 ~glow z-2
    flow 14,36,2.8 19,26,2.2 16,16,1.6 both sway z-2 row:3,11,6,0.9
    ball 16,12,3.4,4.6 ~water skin:gloss both row:3,11,8,0.9
    ball 0,34,9,4,5 ~dark z7
    flat -7,37 -5,32 -2,37 ~pale z14 rank:3,4.6,0
    disc 0,47,8,1 ~pale z10
    face:flat 0,47,11.5,7.5
  `),
  // It stalks about with the walls round its middle, a fence for teeth and the carpet for a tongue.
  notahouse: side(`
    box 8,37,17,13,12
    flat -15,49 8,74 31,49 ~accent thick:13
    box 20,62,3.6,13,3.6 ~accent bricks:dim
    ball 23,79,4,3 ~pale row:2,7,3,0.8 fine
    box 6,57,3.6,5.4,1,18 ~gold z13
    box 1,39,3.6,4.4,1 ~glow z12.5 rank:2,13,0
    flow 22,30,7 35,25,5 44,32,3.4 45,44,0.8 ~trim bands:dim sway
    flow 12,26,8 4,16,5 13,8,3.6 10,2,4 ~trim z11
    flow 4,26,7 -8,16,4.6 -4,8,3.4 -8,2,4 ~trim z-6
    flow 10,2,3 1,2,2.4 -4,0,0.5 ~steel z12 row:2,-18,0
    flow -6,34,9 -17,38,8 -22,45,8 ~trim
    box -29,48,14,7,7,8 ~trim z3
    box -27,31,12,3,6,-16 ~trim z3
    ball -24,38,10,6,5 ~dark z2
    flat -42,44 -40,37 -37,44 ~pale z10 rank:4,5,-0.6
    flow -24,36,2.6 -37,32,3 -42,22,3 -38,12,2.4 ~accent z9 sway
    flat -37,56 -24,66 -11,53 ~accent thick:6 z3
    disc -24,49,5.4,1 ~pale z10.5
    face:side -24,49,2,6 z11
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
