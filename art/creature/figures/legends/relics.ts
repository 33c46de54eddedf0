import { front, side, sketch } from "../figure";

/** The legends that keep a thing, or are kept by one. */
export const RELICS = {
  // An ox cast in one piece with the first bell; its own hooves hold the hammers.
  firstbell: front(`
    drum 0,24,21,15,13 hoops:accent skin:metal
    ring 0,9,22,3.2,8 ~accent skin:metal
    dome 0,38,13,8,13 skin:metal
    ball 0,3,5 ~glow
    ring 0,44,30,1.4 ~glow z-12
    flow 12,38,6 26,30,5 33,37,4.6 both z3
    rod 34,30,1.5 36,54,1.5 ~wood both z9
    drum 36,57,5,7,5,90 ~trim both z9
    gem 0,24,4,6 ~trim z17
    head 0,49,12,-3,6 z9
  `),
  // The small guardian sewn into a charm has got its head out, and its tails are the tassels.
  amulet: front(`
    box 0,22,12,14,5 hoops:accent
    flow 8,14,2 21,14,2 28,24,4.6 27,38,5 22,47,0.6 ~trim end:accent both sway z-4
    flow 6,9,1.6 15,3,2.6 27,3,3.6 36,8,0.6 ~trim end:accent both sway z-4
    gem 0,21,5,7,0,2 ~accent z6
    ring 8,35,4.6,1.5 ~accent both z7
    ball 9,30,3.4 ~trim both z8
    ring 0,56,10,1.4 ~accent z-9
    head 0,44,10.5,-3,6 z5
  `),
  // A boat folded by a child, which has unfolded a neck and wings to get to the sea.
  paperboat: side(`
    flat -18,5 20,5 33,26 0,17 -29,24 thick:5
    ball 0,3,33,3,12 ~water
    thing:wave 30,3,9 z6
    flat -6,17 10,62 20,20 ~pale z-4
    flat -12,17 31,52 14,16 z7
    flat 14,16 31,52 22,21 ~accent z9
    flat -18,5 0,17 20,5 ~accent z8
    flat -27,22 -22,46 -15,46 -15,19 thick:3
    flat 10,63 23,60 12,55 ~trim sway
    head -21,49,8.5,-3,6 z4
  `),
  // A tapir asleep on a cloud: the city on its back is what it dreams.
  citydream: side(`
    ball 4,19,26,13,14 under:pale
    ball -18,5,13,6,13 ~pale rank:4,15,0
    box -8,38,5.4,11,5 ~accent windows:glow
    box 5,46,6.4,19,6 windows:glow z-2
    box 18,38,5.4,13,5 ~accent windows:glow
    box 28,29,4,8,4 windows:glow z-2
    gem 5,66,6,11 ~trim z-2
    dome 18,51,5,6,5 ~trim
    flow -10,15,6 -20,10,4.6 -29,10,4 z13
    ball 19,15,10,8,6 z11
    thing:moon -20,55,8 ~trim
    head -26,25,12,-8,10 z8
  `),
  // A firefly that has just thought of something.
  idea: side(`
    ball -10,26,8,8,7 ~trim
    drum 0,29,6,5,6,60 ~steel ridges:dim
    ball 17,40,15 ~glow
    ball 8,33,8 ~glow melt
    flow 8,34,0.9 16,44,0.9 19,39,0.9 23,44,0.9 11,31,0.9 ~accent z16
    shape:blade 17,59,16,9 ~accent fan:5,34 about:17,40
    shape:leaf -9,31,22,28,-4 ~pale z-5 sway
    shape:leaf -9,31,16,22,-34 ~pale z-7 sway
    rod -13,21,1.6 -17,13,1.4 -13,8,1.2 ~trim z5 rank:3,6,0
    head:feelers -22,31,10 z5
  `),
  // Nobody has seen it, only its tracks; no wonder, with such feet.
  footprint: front(`
    ball 0,22,11,13,9 bib:pale
    flow 6,16,4.6 17,12,4.4 both z5
    ball 21,15,10,15,4,18 both z12
    ball 20,12,6,8,2,18 ~trim both z15.5
    ball 18,32,3.2,4 ~pale both z12 rank:3,6.6,-1.8,0.92
    flow 8,31,3 17,40,2.6 20,48,3 both z-2
    shape:plume 0,34,22,32,-26 ~accent z-9 fan:3,26
    head 0,41,11,-3,4 z6
  `),
  // A cuckoo with a dial on its breast, from which one hour has been cut; it keeps that under its wing.
  losthour: front(`
    ball 0,28,15,16,11
    disc 0,26,12.5,1 ~trim z10
    disc 0,26,10.5,1 ~pale z12
    flat 0,26 3,37 10,32 ~dark z14
    rod 0,26,1.1 -6,30,0.8 ~dark z14
    rod 0,26,1 0,18,0.7 ~dark z14
    shape:plume 11,33,22,32,56 tips:pale both sway z-3 fan:3,27,0.88
    rod 0,14,1.1 4,3,1.1 ~trim sway
    disc 4,2,4.6,1.2 ~trim
    flat -30,57 -28,71 -19,65 ~glow
    head 0,49,11.5,-3,4 z5
  `),
  // A lynx of cut glass: light goes in white and comes out as its tail.
  prism: side(`
    gem 2,27,12,23,96,10 skin:gloss
    rod 13,26,6.4 22,14,3.4 20,0,3.2 both z6 skin:gloss
    rod -10,27,5.4 -14,13,3.4 -18,0,3.2 z7 skin:gloss
    rod -12,29,5 -26,23,3.2 -27,12,3.2 z-3 skin:gloss
    flat 12,30 -4,74 10,80 ~accent z-4 sway
    flat 12,30 10,80 25,76 ~gold z-4 sway
    flat 12,30 25,76 38,67 ~leaf z-4 sway
    flat 12,30 38,67 47,53 ~trim z-4 sway
    flat 12,30 47,53 49,37 ~water z-4 sway
    gem -14,35,11,13 ~pale skin:gloss
    gem -7,52,4.6,11,40,3 ~trim skin:gloss fan:4,42 about:-19,42 z11
    head -22,46,11,-3,12 z8
  `),
  // Its shell is the whole puzzle but for one piece, and that one it wears on its tail.
  jigsaw: side(`
    ball 0,13,20,7,11 ~pale
    box -9,23,9,8,9
    box 9,23,9,8,9 ~accent
    box -9,39,9,8,8 ~trim
    disc 2.4,23,4,1 z10
    disc -9,28.6,4,1 ~trim z10
    disc 9,33.6,4.2,4 ~accent
    disc -9,50,4.2,4 ~trim
    leg -12,11,4.4 -15,0 both z7
    leg 12,11,4.4 15,0 both z7
    flow 18,13,3.6 29,22,2.4 28,42,1.6 ~pale sway
    box 23,51,7,7,2,-16 ~gold
    disc 20,60,3.4,2 ~gold
    disc 32,54,3.4,2 ~gold
    flow -16,15,5.4 -26,22,5 ~pale
    head -29,26,9.5,-3,14 z5
  `),
  // A camel of straw under all that it can bear, and one straw more.
  laststraw: side(`
    ball 2,20,16,8.5,9 ribs:dim
    rod 12,18,3.6 19,9,2.4 14,0,2.6 both z6
    rod -8,18,3.6 -15,9,2.4 -11,0,2.6 both z6
    flow -11,21,6 -23,22,4.4 -27,35,4 join
    box 3,33,16,6,10 ~accent staves:trim
    box 5,44,12,5.4,9,-6 ~pale staves:trim
    box 2,54,10,5,8,5 ~accent staves:trim
    box 5,63,7,4.4,7,-8 ~pale staves:trim
    ball 4,70,4,3,4 ~trim
    rod -7,78,1.2 15,74,1.2 ~glow
    shape:blade 17,21,18,14,100 ~accent fan:3,24
    head -28,40,9,-3,14 z4
  `),
  // A newt that is only half hatched from the first seed, with the first two leaves on its head.
  firstseed: sketch(`
    dome 0,15,16,15,13,180 ~trim ribs:dim
    flat -16,14 -12,21 -7,15 -2,21 3,15 9,21 16,14 0,10 ~trim z12
    flow 0,14,7 -2,26,5.4
    ball -8,20,3.4 z14 rank:2,13,0
    flow 3,41,1.4 8,49,1.2 ~accent both
    shape:leaf 8,48,22,20,48 ~accent both sway
    shape:leaf 7,47,13,13,2 ~accent both z-3
    thing:daisy 0,44,6 ~pale z4
    flow 10,3,2 20,2,1.5 25,8,0.5 ~pale both
    head -1,34,10.5 z5
  `),
};
