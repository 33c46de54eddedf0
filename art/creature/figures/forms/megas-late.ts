import { front, side, sketch } from "../figure";

const THIEF = `
  flow 0,22,4.4 0,36,6.5 breast:pale
  flow 2,22,3.6 10,14,2.6 4,2,2.2 both
  arm 5,37,2.2 16,34 24,41 both z3
  head 0,47,10 z4
`;

/** What ordinary creatures of the later generations become when they outgrow their last stage. */
export const LATE_MEGAS = {
  // The cold has got out: a mammoth of a freezer, with its door swinging open.
  deepfreeze: side(`
    box 6,34,22,19,14 skin:metal
    box 8,35,15,14,1 ~accent z14
    rod -5,31,1 21,31,1 ~pale z15.5 row:2,0,9
    flat 24,50 38,56 38,16 24,20 ~pale thick:2.4 z17
    rod 34,30,1.2 34,42,1.2 ~trim z20
    gem -6,59,6,15,-6 ~ice row:3,13,-1,0.85
    box -9,8,7,9,6 under:accent both z8
    box 20,8,7,9,6 under:accent both z8
    box -24,42,12,12,11,-6 skin:metal z3
    flow -32,34,5.4 -38,22,4.4 -37,11,3.6 -44,6,3.4 ~trim bands:dim z6
    flow -25,31,3.4 -30,19,3 -43,19,2.2 -50,32,0.4 ~ice z16
    shape:roundEar -15,43,20,17,64 ~accent z14
    face:flat -25,44,3,6.4 z12
  `),
  // It has been given a horse, and a plinth to match.
  equestrian: side(`
    ball 6,33,19,9.4,9,24 ~accent skin:metal
    box 12,3,27,3,13 ~stone
    box 12,8,22,3,10 ~pale
    flow 18,27,7 12,19,3.6 19,12,2.8 ~accent both z5
    flow -8,36,4.6 -24,35,2.8 -27,25,2.6 ~accent z6
    flow -8,39,4.6 -28,45,2.8 -37,38,2.6 ~accent z-5
    flow -7,40,8 -14,52,6 -19,61,5 ~accent join
    flow -19,62,6 -28,57,4.4 -33,53,3.8 ~accent z2
    gem -17,70,2,5,10 ~accent both z3
    ball -23,62,1.5 ~dark z8 fine
    shape:leaf -14,64,7,13,60 ~pale row:3,3.4,-6,1 z1
    flow 23,28,2.4 33,33,4.6 39,24,4.4 43,13,0.6 ~pale sway
    sheet 10,58 26,62 46,54,1 38,49 42,39,1 30,42 12,42 ~accent folds:dim sway z-5
    flow 8,39,6 10,53,7 breast:pale z2
    flow 8,40,4 0,35,3.4 3,26,3 z10
    arm 14,54,2.8 24,60 26,69 z4
    rod 26,69,2 36,90,0.4 ~glow z7
    rod 22,73,1.2 32,69,1.2 ~gold z8 fine
    head 8,66,10 z5
  `),
  // A general who is nearly all jaw, with one nut between his teeth and the next in his hand.
  greatjaw: front(`
    box 0,41,19,7,11 under:trim
    box 0,15,17,4.4,12 top:trim
    box 0,28,16,9,4 ~dark z1
    box 0,28,17,9,3 z-6
    sheet 0,47 20,46 34,26 42,6,1 30,10 20,4,1 10,9 0,5,1 ~accent tips:trim both z-12
    box -13,32,2.6,2.8,1.6 ~pale rank:5,6.5,0 z10
    ball 0,24,6,5.4 ~gold cracks:dim z11
    sheet 0,15 11,14 9,7 0,0,1 -9,7 -11,14 ~pale folds:dim thick:2 z14
    ball 9,42,2 ~trim both z12 fine
    rod 12,12,4.4 15,3,5 ~accent both
    ball 17,3,7,3.4,7 ~accent both z4
    dome 23,46,9,6,8,20 ~trim both z2
    rod 27,46,1.1 29,39,1.1 ~trim both row:2,4,-1 z6 fine
    arm:fist 22,41,4.2 33,33 40,42 both
    rod 40,36,1.4 40,46,1.4 ~trim z8
    flat 36,48 36,74 40,83 44,74 44,48 ~steel z6
    rod 33,48,1.6 47,48,1.6 ~trim z8
    ball -41,52,8,7.4 ~wood ribs:dim z5
    head 0,57,11 z3
  `),
  // It has drunk the grid, and has the pylons for wings.
  gridlock: front(`
    ball 0,24,13,17,11 bib:pale
    rod 8,32,2 30,74,1.6 42,20,1.2 8,32,1.2 36,48,1 19,53,1 ~accent both z-9
    flat 14,36 30,66 39,26 ~glow both z-11
    leg 8,12,4.4 14,0 both
    arm:claw 10,32,3.4 19,24 24,28 both z6
    head 0,48,11,0,6 z7
  `),
  // Turned out of the mould in three tiers, with a sting at the end of every frill.
  centrepiece: front(`
    dome 0,36,30,24,20 ribs:dim skin:gloss
    dome 0,55,17,14,13 ~pale ribs:dim skin:gloss
    ball 0,72,5 ~accent skin:gloss
    shape:leaf 0,73,12,11,50 ~leaf both
    ball 4,35,5,4.4 ~trim both z18 row:4,8.5,0.6
    flow 4,32,4 9,20,4 3,10,3 8,0,1 ~pale both sway z4
    flow 14,32,3.4 22,20,3 18,10,2.4 26,3,1 both sway skin:gloss
    flow 26,34,3 38,26,2.6 44,36,2 41,48,1.4 both sway z-2 skin:gloss
    gem 41,54,3.6,8 ~accent both sway
    face:flat 0,46,18,8
  `),
  // On tracks, with a bucket wheel for a tail.
  bucketwheel: side(`
    ball -10,26,14,15,11 stripes:accent skin:metal
    rod -22,7,7 12,7,7 ~accent both z7
    disc -20,7,4 ~trim z14 row:4,10,0
    rod -2,28,4 24,52,3
    ring 24,52,12,2.2 ~trim z4
    box 24,68,4,3.4,3,20 about:24,52 fan:7,51 z6
    arm:claw -16,30,3.4 -26,24 -33,28 z8
    head -16,49,10.5,0,8 z4
  `),
  // Gone behind a cloak of leaves, as wide as the night.
  leafcloak: front(`${THIEF}
    shape:leaf 3,38,34,42,52 ~accent rays:dim both z-9 fan:2,56,0.85 sway
    shape:leaf 3,38,31,39,80 ~accent rays:dim both z-12 fan:2,56,0.85 sway fine
  `),
  // Which of the three is he?
  threethieves: front(`${THIEF}
    flow 29,2,1 27,16,5 29,30,6 ~accent both z-8 sway
    head 29,38,8 both z-8
  `),
  // The bonnet is a hive now, and she its queen.
  hivebonnet: front(`
    ball 0,18,10,14,9 layers:accent
    ring 0,48,20,4,0 ~straw row:4,0,7,0.76 z-6 through
    ball 0,56,14 ~straw z-6 through
    shape:glassWing 6,24,28,26 ~pale both z-8 fan:2,40 sway
    rod 0,8,3 0,-4,0.4 ~accent
    head 0,36,11 z13
  `),
  // What it reflected has stepped out of the glass, with the side mirrors for wings.
  triptych: front(`
    flow 0,42,6.5 0,30,5 0,22,8 skin:gloss breast:pale
    sheet 0,28 12,20 20,0,1 8,5 0,0,1 ~trim both tips:pale z2
    ball 29,50,13,24,2,24 ~accent both z-10 sway skin:metal
    ball 29,50,10,20.5,2,24 ~ice both z-8.5 sway
    flat 22,42 36,62 38,57 24,37 ~pale both z-6 through sway
    gem 40,75,3,6,24 ~accent both z-9 sway
    flow:hand 6,42,2.4 15,32,2 23,29,2 both z4
    ring 0,28,6,1.8,6 ~accent
    ball 0,56,13,15,3 ~accent z1
    head 0,55,10 z6
    place:crown 0,69,8
  `),
  // Three tiers, all lit.
  ballroom: front(`
    flow 0,0,1 2,12,4 -3,30,6 0,50,5.5 breast:pale
    flow 0,16,2 20,12,2 36,24,1.8 both
    flow 0,34,2 14,32,2 24,42,1.8 both
    rod 36,24,2.4 36,31,2.2 ~pale both row:2,-12,18 fine
    flame 36,33,9,13 both row:2,-12,18
    gem 22,4,3,7 ~trim both row:2,12,9,0.8 fine
    head 0,58,10.5,0,6 z4
  `),
  // She has moved into the purse.
  claspgown: front(`
    ball 0,18,28,18,14 ~accent ribs:dim
    flow -24,30,2 0,36,2.2 24,30,2 ~trim z7
    ring 0,44,28,1.8 ~trim z-9
    ball 0,38,9,8
    arm 7,41,3 18,42 22,51 both z3
    thing:coin 23,53,6 both fine
    head 0,53,11 z5
  `),
  // Top of the bill, between its own two spotlights.
  headliner: front(`
    ball 0,24,10,14,9 bib:pale
    flat 34,6 8,78 42,72 ~glow both z-12 sway
    drum 34,7,4,6,6,-10 ~trim both
    leg 5,14,3.2 9,0 both
    arm 8,32,2.8 18,34 23,45 both z3
    head 0,46,11 z5
  `),
  // The box has become a roundabout.
  carousel: front(`
    drum 0,26,13,10,3 ~pale
    drum 0,7,32,6,32 ~accent hoops:trim
    drum 0,70,36,8,2 ~accent ribs:pale z-3
    rod 29,12,1.4 29,63,1.4 ~trim bands:pale both
    arm 4,37,2 13,36 20,43 both z3
    head 0,47,10 z10
  `),
  // One great wheel, and it runs at the hub.
  windwheel: side(`
    ball -2,26,17,8,8,8 stripes:accent
    flat 10,42 10,80 32,66 ~accent fan:4,90 z-5 sway
    flat 10,42 32,66 28,42 ~trim fan:4,90 z-6 sway
    flow -12,24,4 -24,17,2.6 -34,19,3 both z5
    flow 10,23,5 22,12,3 32,8,3 both z5
    head -22,36,11,0,4 z7
  `),
  // Every hump is an island.
  islandchain: side(`
    flow -14,4,8 -26,20,7 -24,42,5.5 belly:pale
    ball 6,3,42,3,16 ~water
    dome 2,3,14,18,12 top:accent row:2,28,0,0.76
    flow 2,20,1.8 6,38,1.5 2,52,1.2 ~wood row:2,28,-4,0.66
    shape:leaf 2,52,15,18,-116 ~leaf fan:6,46 z6 sway
    shape:leaf 30,37,11,13,-116 ~leaf fan:6,46 z6 sway
    head -26,48,10.5,0,10 z3
  `),
  // Curled round into a ship's wheel.
  helm: side(`
    flow -2,58,2 18,56,5 28,36,6 16,16,6.5 -6,16,6.5 -18,32,6 -20,46,5.5 belly:pale
    rod 5,36,1.6 5,70,1.6 ~wood fan:8,45 z2
    ball 5,71,3 ~accent about:5,36 fan:8,45 z2
    disc 5,36,6 ~accent z6
    head -23,50,10.5,0,8 z8
  `),
  // Nothing is left of it but stars and the lines between them.
  starchart: side(`
    rod -18,48,3.4 -12,24,3 8,10,2.6 30,20,2.2 20,42,2 38,62,1.6
    flat -12,26 -2,72 18,58 20,42 ~body stars:trim z-4
    rod -12,24,1.2 -2,72,1.2 18,58,1.2 20,42,1.2 ~accent
    thing:star -2,66,7 row:2,40,-9 z5
    thing:star -12,18,6 row:2,42,-4 z5
    thing:star 8,3,7 z5
    head -24,51,10.5,0,8 z4
  `),
  // Two more craters have opened, one of fire and one of steam, and it has a fist of each.
  twinvents: sketch(`
    drum 0,22,25,20,10
    ball 0,2,42,2.6,15 ~water
    face:flat -2,23,17,8.4
    ring 0,42,9,2.6,8 ~glow
    flame 0,42,22,32
    flow 7,41,2.6,8 14,31,2.2,12 17,17,2.6,15 20,6,3.4,17 ~glow
    drum 27,36,12,12,6,26 top:accent z-3
    drum -27,36,12,12,6,-26 top:ice z-3
    flame 32,46,18,27,24 z-3
    gem 22,72,3,4,30 ~accent row:2,21,4,0.8 fine
    flow -32,46,3.6 -38,60,5 ~water
    ball -46,63,7,5.4 ~ice rank:3,8,3
    flow 20,24,6.4 36,23,6.4 40,14,6 both z5
    ball 40,10,11,10,9 ~accent cracks:glow z8
    ball -40,10,11,10,9 ~water top:ice z8
    gem 46,23,3.4,8,30 ~accent fan:2,34 about:40,10 z6
    gem -46,23,3.4,8,-30 ~ice fan:2,-34 about:-40,10 z6
  `),
  // It howls, and the knell round its neck tolls.
  illtidings: side(`
    ball 8,24,20,10,10
    leg -4,18,3.8 -12,0 both z6
    leg:hind 20,20,3.6 28,0 both z6
    flow -6,28,8 -12,46,5
    flow 26,26,2.6 38,30,2 42,46,0.6 sway
    drum -19,22,11,8,5 ~gold z12
    shape:blade 2,32,44,46,8 ~accent tips:trim fan:4,20,0.92 z7 sway
    head -19,48,11.5,14,8 z5
  `),
  // A toad of five tiers, with a pie ready in either hand.
  mudgateau: front(`
    ball 0,34,19,14,13 bib:pale
    drum 0,18,26,7,24 ~accent top:pale
    drum 0,5,36,6,34 top:pale
    ball 0,12,3 ~trim z29 rank:2,11,0 both
    flow 14,38,6.4 30,34,5 35,47,4.4 both z2
    drum 35,54,8,3,12,14 ~pale both z4
    dome 36,57,10,6,9,14 ~trim both z4
    head 0,50,14,2,0 z6
  `),
  // The stone has drawn the sword from itself, and so is king.
  swordinstone: front(`
    box 0,36,16,15,10 cracks:dim
    sheet 6,52 26,50 42,2,1 28,6 20,0,1 6,6 ~trim folds:dim both z-11
    box 11,11,6.4,11,6,-6 both
    box 0,22,15,3,11 ~accent
    box 23,48,9,6.4,9,18 top:accent both z3
    flow 24,42,6 28,30,5.4 8,31,5,14 both z4
    flat -5,26 5,26 5,-2 0,-9 -5,-2 ~steel thick:2.4 z22
    rod -13,27,2 13,27,2 ~accent z24
    rod 0,28,2 0,39,2 0,41,3.4 ~accent z22
    box 0,59,11,10,9 z3
    face:flat 0,58,3,6.6 z9
    place:crown 0,68,11
  `),
  // It has worn itself through, into a natural arch.
  rockarch: side(`
    flow -16,4,9 -14,28,8 6,42,10 26,30,8 30,4,9 bands:accent skin:stone
    box 8,54,13,5,8 layers:pale
    thing:cactus 8,58,8 fine
    flow 30,30,5 40,38,3 43,52,0.6
    flow -10,36,8 -22,46,6
    flow -4,2,1.5 6,3,3 18,2,1.5 ~water z6 fine
    head -27,50,10.5,2,10 z4
  `),
};
