import { front, side, sketch } from "../figure";

/** The small ones of myth, each of which has a thing or a saying for its own. */
export const MYTHS = {
  // Out of its husk at last, it rides the wind under a crown of down.
  windseed: sketch(`
    ball 4,15,11,7,7,-14
    flow -3,12,2.6 -12,8,2 -15,2,2 z4
    flow 11,15,3.4 19,10,2 26,9,2 z4
    flow 12,17,4 22,21,3 28,29,0.6
    rod 3,20,1.2 6,48,1 ~accent z-6
    shape:blade 6,47,20,22,-80 ~pale z-6 fan:9,20 sway
    ball 6,47,4 ~trim z-2
    shape:leaf -7,33,15,15,-40 ~accent fan:2,66
    head -9,26,9.5 z5
  `),
  // An otter leaps ahead with the first drop in its paws, and the whole tide follows as its tail.
  tidedrop: side(`
    flow -19,46,6 -11,36,8.5 1,29,8 13,22,6 belly:pale
    sheet -30,0 -6,6 14,14 22,34 16,52 2,58,1 8,72 30,72 46,50 45,20 38,0,1 ~accent tips:trim z-9 sway
    flow 8,25,6.4 22,22,6 33,34,5.4 32,52,4.6 22,62,3 ~trim z-2
    ball 6,62,5 ~pale fan:5,27,0.96 about:22,52 z2
    flow 2,28,5.4 3,17,3.2 12,11,2.6 z8
    shape:fin -11,42,15,16,30 ~trim row:2,11,-7,0.85 z-1
    flow -14,38,3.6 -23,30,2.8 -31,31,2.8 z8
    ball -37,34,6 ~water skin:gloss z8
    drum -37,43,4.6,5,0.4 ~water melt z8 skin:gloss
    ball -22,3,4.6 ~pale rank:3,9,1.5,0.85 z-5 fine
    head -21,54,10.5,0,6 z5
  `),
  // It lives in the shell in which the sea is heard, and holds out what it has brought back.
  conch: side(`
    ball 12,26,20,20,15 ~trim ribs:dim
    drum 29,50,14,17,1,36 ~trim layers:accent
    gem 4,48,3.4,10,-20 ~pale about:12,26 fan:2,130
    ball -3,24,7,16,12,-14 ~accent z3
    flow 0,20,9 -14,20,8.5 -21,32,6.4 -19,44,5.4 belly:pale z5
    flow -8,12,6 -22,4,4.4 -38,4,3 -42,12,1 ~water z6
    shape:fin -13,42,15,17,50 ~accent row:2,0,-10 z6
    flow:hand -22,30,2.8 -31,25,2.4 -38,29,2.2 z10
    ball -40,36,5 ~gold skin:gloss z12
    head -22,50,10.5,-3,10 z8
  `),
  // A lion on a peak: its mane is the bow of a key, and its tail the bit.
  mountainkey: side(`
    ball 2,33,18,9,9,14 under:pale
    ball -10,37,10,12,10 join
    flat -34,0 -20,19 -6,20 8,9 24,10 36,0 ~stone cracks:dim thick:9
    leg -12,33,4 -18,18 z8
    leg -8,33,3.8 -8,18 z-5
    leg:hind 13,30,4.2 21,8 both z7
    flow 17,31,3.4 27,35,3 29,46,2.6 skin:metal
    rod 29,44,2.6 29,78,2.6 skin:metal
    ring 29,48,3.4,1.6,0 ~accent
    flat 30,76 44,76 44,70 38,70 38,66 44,66 44,59 30,59 skin:metal thick:2.4
    ring -16,51,15,3.6 ~accent z1
    ring -34,58,4.6,2 ~accent fan:4,56 about:-16,51 z1
    disc -10,34,2.4,1 ~dark z12 fine
    flat -10,34 -7,27 -13,27 ~dark z13 fine
    head -18,51,10.5,0,4 z8
  `),
  // The key to every door at once: it wears them all as wings.
  keyring: front(`
    ball 0,26,11,16,10 bib:pale
    rod 8,32,2.2 24,70,2.2 skin:metal both fan:3,27,0.93 about:8,32 z-9 sway
    flat 24,71 34,67 32,62 28,63 27,60 31,58 29,54 19,58 skin:metal both fan:3,27,0.93 about:8,32 z-9 sway thick:2
    ball 13,11,8,10,9 both
    ball 19,2.5,6,3,6 ~pale both z6
    leg 6,26,4.2 7,0 both z9
    ring 0,50,16,3.8 ~accent z2
    ring -19,59,4.6,2 ~accent fan:3,65 about:0,50 z2
    disc 0,28,2.8,1 ~dark z12
    flat 0,28 3,19 -3,19 ~dark z13
    ring 0,36,9,2,10 ~trim z3
    head 0,49,11,0,4 z9
  `),
  // A mantis on a pair of compasses, with set squares for wings and pens for arms.
  compasses: side(`
    flow 2,30,6 -7,38,5 -12,50,6 skin:metal belly:accent
    flow 4,30,6 17,28,8 33,34,1 bands:accent skin:metal
    flat -5,44 8,80 38,52 ~pale z-4 sway
    flat 3,51 11,70 26,54 ~trim z-2 sway
    flat -3,42 46,60 34,38 ~accent z-7 sway
    rod 0,29,3 -11,19,2.4 -15,0,0.4 skin:metal both z6
    rod 5,28,3 20,17,2.4 28,0,0.4 skin:metal both z8
    disc 2,29,4.4,1.5 ~accent z12
    ring 6,1,27,0.9,8 ~trim fine
    rod -13,47,2.8 -22,37,2.4 -33,48,2.6 skin:metal both z6
    shape:blade -33,50,34,24,200 ~accent both z7
    head:feelers -17,59,9.5,-3,8 z4
  `),
  // A songbird in a tailcoat takes its bow; its wings are a pair of hands, about to clap.
  applause: front(`
    ball 0,31,9,13,8 bib:pale ~accent
    flow 6,38,3.6 15,38,3.4 21,44,4 ~accent both z-2
    ball 25,49,8,9,3,24 ~pale both sway z-2
    rod 25,52,2.7 24,73,2.1 tips:pale both about:24,44 fan:4,21,0.93 z-4 sway
    shape:plume 0,25,18,27,116 ~accent tips:pale both fan:2,28 sway z-5
    rod 3,19,1.3 3,3,1.1 8,1,1 both
    thing:bow 0,38,5 z10
    shape:plume 0,57,12,17,-24 ~accent tips:body fan:3,24
    head 0,49,10,4,8 z5
  `),
  // A chameleon: its tail asks the question, and the word is on the tip of its tongue.
  question: side(`
    ball 2,23,17,11,9,8 stripes:dim
    flow 15,23,6 25,33,4.6 26,45,4.2 37,56,4.2 34,72,4 19,75,3.6 11,64,2.6 bands:accent sway
    shape:fin -6,31,14,14,-14 ~accent row:3,8,0,0.9 z-1
    flow -8,20,3.8 -6,10,2.8 -14,2,3 both z6
    flow 12,20,4.6 6,11,3 16,2,3 both z6
    flow -27,30,1.4 -40,36,1.2 -38,48,1.2 -30,54,1.4 ~trim z7 sway
    ball -27,59,5.4 ~glow sway z7
    shape:crescent -15,38,22,17,26 ~accent z4
    head -19,32,11,4,12 z6
  `),
  // The word has come back to it, and its tail stands straight up.
  exclamation: side(`
    flow 6,14,9 -2,24,9 -8,34,7 belly:pale
    flow 12,13,5 24,14,4 28,22,2.4
    ball 28,29,5.4 ~glow
    drum 28,58,3,19,8 rings:accent
    shape:fin 0,33,14,14,50 ~accent row:2,6,-8 z-1
    flow 6,12,5 -3,8,3.2 2,2,3 both z7
    flow:hand -8,30,3 -20,30,2.4 -29,41,2.4 both z6
    shape:crescent -7,51,22,17,20 ~accent z4
    head -11,45,11,8,10 z6
  `),
  // A bird of silver, wrapped round the edge of a cloud.
  lining: front(`
    ball 0,31,20,14,8 ~dark
    ball -17,27,12,10,7 ~dark
    ball 18,27,12,10,7 ~dark
    ball -8,42,11,9,7 ~dark
    ball 10,42,11,9,7 ~dark
    ball 0,30,24,18,3 ~pale z-8
    ball -18,27,16,14,3 ~pale z-8
    ball 19,27,16,14,3 ~pale z-8
    ball -9,43,15,13,3 ~pale z-8
    ball 11,43,15,13,3 ~pale z-8
    shape:blade 20,34,46,42,42 tips:pale both fan:3,24,0.88 sway z-13
    shape:blade 0,16,20,26,160 tips:pale fan:3,20 z-8
    flow -2,40,6 -4,52,6 -5,58,5.4 z-1
    head -5,63,11 z5
  `),
  // Four leaves are its wings. The fifth, which is of gold, it keeps on its tail.
  fiveleaf: front(`
    flow 0,22,7 0,33,6 breast:pale
    sheet 2,34 10,60 24,68 28,56,1 40,56 36,42 ~accent rays:pale both sway z-9
    sheet 2,32 28,38 38,30 29,24,1 28,12 14,14 ~accent rays:pale both sway z-10
    flow 2,18,2.4 4,7,2 -8,3,1.6 -20,6,1.2 sway
    sheet -19,6 -24,20 -34,19 -32,12,1 -41,8 -35,0 ~trim z3 sway
    flow:foot 4,18,3.4 8,11,2.4 both z4
    flow:hand 5,32,2 12,27,1.8 16,32,1.8 both z5
    head 0,45,11 z4
  `),
  // Each wing has a storm's eye in it.
  stormwing: front(`
    flow 0,42,5 0,28,5.5 0,12,1 bands:accent
    ball 25,52,20,20,3 swirl:pale ~accent both z-8
    ball 21,17,14,14,3 swirl:pale ~accent both z-9
    sheet 36,66 50,72 58,86,1 42,80 ~pale both z-10 sway
    sheet 30,8 40,2 52,4,1 38,13 ~pale both z-10 sway
    thing:bolt 25,52,8,160 both z-4 fine
    flow 3,58,0.9 6,70,0.8 11,74,1.8 both
    head 0,50,10.5 z4
  `),
  // It has thrown a six again, and rides the die as it rolls.
  luckythrow: side(`
    flow 2,34,8 -4,44,7 belly:pale
    box 0,15,14,14,12,14 ~accent
    disc -5,23,2.4 ~pale z13 rank:3,-1.8,-7
    disc 8,20,2.4 ~pale z13 rank:3,-1.8,-7
    box 31,24,7,7,6,-24 ~dark
    disc 30,24,2.4 ~pale z7
    flow:foot 0,33,5 -9,33,3.4 -13,30,2.6 z8
    flow 6,33,5 18,36,3.2 27,42,3 z2
    flow:hand -8,46,2.8 -20,45,2.2 -28,53,2.2 z4
    thing:clover -30,54,9,-16 z6
    shape:longEar -2,62,28,32,44 tips:accent fan:2,30 z3 sway
    head -7,57,10.5,2,2 z5
  `),
  // A pale hound holds the scales on its wings, and they always tip your way.
  scales: front(`
    flow 0,42,7 0,29,8 4,16,6 -3,7,3.4 5,0,0.6 breast:pale
    shape:blade 5,42,36,42,40 ~pale tips:accent fan:3,17,0.85 z-9
    shape:blade -5,42,36,38,-68 ~pale tips:accent fan:3,-17,0.85 z-9
    rod 26,36,0.7 33,72,0.7 41,36,0.7 ~trim
    dome 33,36,10,6,8,180 ~trim
    rod -46,17,0.7 -39,56,0.7 -30,17,0.7 ~trim
    dome -38,17,10,6,8,180 ~trim
    flame -38,17,11,16 z3
    flow:hand 5,38,2.4 10,29,2 3,26,2,5 both z5
    ring 0,45,6.4,1.8,10 ~accent z2
    head 0,55,10,0,6 z4
  `),
  // A black fox goes in at one page and comes out of another; how is never explained.
  plothole: side(`
    flow -6,30,9 -15,33,10 -22,43,7 belly:pale
    flat -18,6 8,2 12,58 4,68 -16,66 ~trim z-9
    rod -12,60,0.9 3,61,0.9 ~dark z-7 row:2,0,-6 fine
    shape:ear -3,32,20,20 ~glow fan:9,40 z-4
    flat 20,16 44,12 47,50 24,55 ~trim z-9
    disc 33,33,8.5,1 ~glow z-6
    flow 32,33,4.4 37,46,7 31,61,8.5 17,72,4.6 9,80,0.5 end:accent sway z2
    flow 32,31,5.6 31,19,3.4 38,11,2.4 35,1,2.8 z3
    leg -14,27,3.6 -16,0 z7
    flow -19,31,4 -32,26,2.8 -35,16,3 z2
    shape:leaf -21,40,14,17,130 ~accent fan:3,36 z10
    head -26,50,11,-3,8 z7
  `),
};
