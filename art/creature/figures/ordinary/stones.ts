import { sketch } from "../figure";

/** What is built, heaped up or broken off. */
export const STONES = {
  brick: sketch(`
    box 0,12,15,7.4,7
    face:flat -1,13,7,6.4
    flow:foot 7,6,2 8,2,2 ~dark both
    box 6,23,7,3.4,5,-6 ~accent
    place:crown -7,19,7
  `),
  wallend: sketch(`
    box 0,14,20,8,5 bricks:dim
    box -5,27,14,6,5 melt
    face:flat -5,23,5,6.4 square
    box -12,37,6.6,4,5 ~accent
    box 15,25,4,3,4,12 ~accent
    flow:foot 11,7,3 12,3,3 both
    flow:hand -19,18,2.6 -26,22,2.4 -27,29,2.6 ~dark
    flow:hand 19,15,2.6 25,10,2.6 ~dark
    place:crown 2,33,6
  `),
  gatehouse: sketch(`
    box 0,28,15,10,6
    face:flat 0,29,6,6.6
    box 11,10,5,10,6 bricks:dim both
    box -11,41,3.2,3.4,5 ~accent rank:3,11,0
    rod -3.4,18,0.8 -3.4,9,0.4 ~steel rank:3,3.4,0
    drum 23,22,6,14,6 bricks:dim both
    drum 23,42,8,6,0.5 ~accent both
    box 23,6,6,5,5 ~accent z3 both
  `),
  anvilling: sketch(`
    box 2,19,12,6,7
    face:flat 1,19,7,5.8
    flow -8,21,4.4 -17,23,2.6 -24,25,0.5
    drum 2,9,8,4,4.6 ~accent
    flow:foot -3,6,1.8 -4,2,1.8 ~dark
    flow:foot 7,6,1.8 8,2,1.8 ~dark
  `),
  anvilman: sketch(`
    box 3,33,15,7,8
    face:flat 1,33,8,6.2
    flow -10,36,4.6 -21,38,3 -29,41,0.5
    drum 2,20,9,6,5 ~accent
    flow:foot -3,14,3 -10,10,3 -10,3,3.2
    flow:foot 7,14,3 14,10,3 15,3,3.2
    flow:hand -4,23,2.2 -15,19,2.2 -21,24,3 ~dark z4
    flow:hand 8,23,2.2 19,22,2.2 22,16,3 ~dark z4
  `),
  teabowl: sketch(`
    drum 0,12,8,8,15
    face:flat -1,12,11.5,6
    drum 0,20,13,0.6,13 ~dark
    drum 0,2.4,6,2.4,6 ~accent
    rod 9,20,0.7,11 7,14,0.7,10 9,9,0.7,7 ~gold
    flat 12,23 20,29 21,22 ~body thick:2
    flow:hand 12,12,1.6 18,15,1.6 18,21,1.6 ~gold
  `),
  urn: sketch(`
    ball 0,25,14,13
    face:flat -1,26,13,6.4
    drum 0,11,5,6,10 melt
    drum 0,41,4.6,5,9 ~accent
    flow 6,41,1.8 18,42,2 22,33,2 13,22,2.4 ~gold both
    flow:foot 3,7,2.4 7,2,2.6 ~accent both
    rod 7,36,0.7,7 11,29,0.7,9 8,21,0.7,11 3,15,0.7,9 ~gold
  `),
  coallump: sketch(`
    gem 0,14,14,13,18,12
    box 1,13,8.6,8.6,8.6,34 melt
    face:flat -1,13,8.6,5.8
    gem 9,24,3,5,30 ~ice
    flow:foot 5,5,1.8 7,2,1.8 ~dark both
    flow:hand 11,12,1.6 16,8,1.6 ~dark both
  `),
  squashed: sketch(`
    box 0,13,14,8,9
    face:flat 0,13,9,6.2
    box 0,35,22,6,9,5 ~stone ridges:dim
    flow:hand 13,15,3 21,17,3 19,26,3 both
    flow:foot 8,7,3 17,7,3 17,3,3 both
    gem 5,22,3,4 ~glow z6 both
  `),
  brilliant: sketch(`
    drum 0,17,0.6,12,20 staves:dim
    drum 0,33,20,4,12 ~pale staves:dim
    drum 0,23,10,1,10 z4
    face:flat -1,23,10,6.4 z4
    gem 17,12,4,7,20 ~accent
    gem -18,15,4,7,-20 ~accent
    place:crown 0,37,7
  `),
  swordrock: sketch(`
    gem 11,6,9,9,20 ~accent
    box -1,9,11,8,9,-8
    face:flat -3,9,9,5.8
    box 4,24,2.4,9,0.9,10 ~steel
    box 5.8,33,7,1.3,1.3,10 ~gold
    rod 6,34,1.4 7.4,41,1.4 ~wood
    ball 7.6,42,2.2 ~gold
  `),
  swordpuller: sketch(`
    box 2,20,13,12,10,-5
    face:flat -1,20,10,6.4
    box 3,39,2.8,9,1 ~steel
    box 3,48,8,1.4,1.4 ~gold
    rod 3,49,1.5 3,57,1.5 ~wood
    flow:hand -10,27,3.6 -17,40,3.2 -3,53,2.8
    flow:hand 14,27,3.6 22,40,3.2 8,53,2.8
    flow:foot -5,10,4 -15,10,3.6 -15,3,3.6
    flow:foot 9,10,4 18,8,3.6 20,3,3.6
  `),
  throne: sketch(`
    box 0,31,12,15,4 z-3
    face:flat 0,33,4,6.4 z-3
    box 0,12,15,4,10
    box 0,17,10,1.8,8 ~accent z2
    box 12,4,3.6,4.6,4 z6 both
    flow:hand 12,26,3 19,21,3.4 19,22,3.6,10 both
    place:crown 0,46,8
  `),
  layerslice: sketch(`
    flat -20,6 18,6 18,32 ~accent thick:9
    box 4,9,17,3,8 ~accent
    box 7,16,14,4,8 ~pale
    box 10,24,11,5,8
    face:flat 9,23,8,5.8
    box 12,31,9,2,8 ~trim
    flow:foot -4,7,2.4 -7,2,2.4 ~dark
    flow:foot 13,7,2.4 15,2,2.4 ~dark
    flow:hand 0,22,1.8 -9,25,1.8 -12,31,2 ~dark
    place:crown 12,33,7
  `),
  cinder: sketch(`
    drum 0,11,15,9,6
    face:flat -1,10,10.5,5.8
    ring 0,20,5,1.8,8 ~accent
    flame 0,20,8,11
    flow:foot 8,4,2 10,1.6,2 ~accent z8 both
  `),
  volcano: sketch(`
    drum 0,16,25,16,8
    face:flat -2,16,16.5,7
    ring 0,32,7,2.2,8 ~glow
    flow 5,32,2.2,6 10,22,2,10 15,15,2.6,13 ~glow
    flame 0,33,13,16
    flow:hand 13,19,3.4 24,24,3.2 27,33,3.4 both
    ball 14,48,2.6 ~accent
    ball -13,45,2 ~accent
  `),
  menhir: sketch(`
    drum 0,21,9,17,6,12
    ball 3.6,37,6,5 melt
    drum 1,25,7,1,7 melt
    face:flat 0,26,7,5.6
    ball 0,3,13,3.4,9 ~leaf
  `),
  leaning: sketch(`
    box -9,19,6,19,6,14
    face:flat -7,26,6,5
    box 12,14,5.4,14,5,-18
    face:flat 10,18,5,4
    ball 0,2,22,3,9 ~leaf
  `),
  dolmen: sketch(`
    box 0,37,25,7.6,9,-4
    face:flat -3,37,9,6.6
    box -14,15,6,15,7,4
    box 14,16,6,16,7,-5
    ball 0,1,24,2.6,9 ~leaf
    gem 0,16,4,7 ~glow
    place:crown 8,45,7
  `),
  shack: sketch(`
    box 0,27,11,10,8,-10
    face:flat -1,26,8,6
    box -9,40,11,1.8,10,-48 ~accent
    box 5,42,11,1.8,10,30 ~accent
    box 10,46,2,5,2,14 ~dark
    flow:foot -4,18,1.8 -12,11,1.6 -12,2,1.8 ~wood
    flow:foot 6,19,1.8 9,10,1.6 16,2,1.8 ~wood
    box 18,26,4,6,0.8,20 ~accent
  `),
  highstreet: sketch(`
    box 0,18,12,12,8
    face:flat -1,17,8,6.6
    box 3,37,9,7,7,8 panes:glow
    drum 5,50,13,6,0.5,8 ~accent
    box -19,24,7,7,6,-14 panes:glow
    drum -22,35,10,5,0.5,-14 ~accent
    box 19,17,7,6,6,12 panes:glow
    drum 21,27,10,5,0.5,12 ~accent
    flow:foot 7,7,2.6 9,2,2.6 ~wood both
  `),
  floater: sketch(`
    ball 0,9,16,8,10,-8
    face:flat -3,11,10,5.8
    ring 0,4,17,1.8,8 ~water
    ball 13,19,2.6 ~pale
    ball 18,25,1.8 ~pale
    place:crown 2,16,7
  `),
  islet: sketch(`
    ball 0,12,23,11,13
    face:flat -5,13,13,6.6
    ring 0,4,23,2,8 ~water
    flow:hand -19,13,3 -27,17,2.8 -29,24,3
    ball 6,22,11,3,8 ~straw
    flow 8,22,2 13,31,1.6 11,39,1.4 ~wood
    place:crown 11,39,8
  `),
  tip: sketch(`
    flat -14,2 -9,17 -3,13 3,30 10,15 15,18 19,2 thick:9
    face:flat 2,10,9,5.6
    ring 2,2,18,1.8,8 ~water
  `),
  berg: sketch(`
    gem 0,22,23,22,0,16 ~accent
    gem -13,21,9,14,-10 ~accent
    gem 13,18,8,15,12 ~accent
    drum 0,31,25,1,25 ~water
    gem 8,39,6,10,14
    ball -1,38,9,9,8
    face:flat -2,39,8,5.6
    gem -2,45,6,9
  `),
  slagtip: sketch(`
    drum 6,14,22,14,3
    ball -12,9,11,9,10 z8 melt
    face:flat -14,10,10,5.8 z8
    rod 28,2,1 9,31,1 -3,34,1 ~dark z2
    box 1,38,5,3,3,-24 ~accent
    flow:hand -2,10,3,12 2,3,3.2,18
    place:top 18,14,6
  `),
  wanderer: sketch(`
    ball 2,35,17,13,12,-14
    face:flat -4,33,12,6.4
    ball 4,44,12,5,9,-14 ~pale
    flow:foot -3,24,2.4 -11,15,2 -17,4,2.4 ~dark
    flow:foot 8,25,2.4 11,13,2 20,4,2.4 ~dark
    flow:hand -13,30,1.8 -22,24,1.8 -26,22,1.8 ~dark
    flow:hand 17,35,1.8 25,33,1.8 27,26,1.8 ~dark
    place:crown 5,48,6
  `),
  dropstone: sketch(`
    box 0,24,10,8,8,16
    face:flat -1,24,8,5.8
    drum 0,9,10,8,4 ~ice
    flow:hand 10,22,1.6 17,24,1.6 ~dark both
  `),
  flint: sketch(`
    flat -11,5 -12,16 1,35 11,17 9,5 thick:8
    face:flat -1,15,8,5.6
    flow:foot 4,6,1.8 6,2,1.8 ~dark both
    flow:hand 9,14,1.6 15,16,1.6 16,22,1.8 ~dark both
  `),
  hurdler: sketch(`
    box 2,5,6,5,5 ~stone
    ball 0,27,12,12,10
    face:flat -3,28,10,6
    flow:foot -6,20,3.4 -16,19,3 -24,17,3.2
    flow:foot 7,20,3.4 16,14,3 24,19,3.2
    flow:hand -9,32,2.6 -17,35,2.4 -19,42,3
    flow:hand 10,32,2.6 19,33,2.4 23,29,3
    place:crown 0,39,7
  `),
  snowroll: sketch(`
    disc 0,13,13,8 swirl:dim
    ball -3,13,9,9,9 z2
    face:flat -3,13,9,5.6 z2
    flow 10,2,2.4 20,1.6,1.8 28,1,1 ~pale
    ball 18,9,2 ~pale
  `),
  snowslide: sketch(`
    ball -9,25,14,12,11
    face:flat -12,25,11,6.4
    ball 6,15,14,12 melt
    ball 20,7,10,7 melt
    ball -8,6,12,6 melt
    ball -22,17,5
    ball -26,8,3
    ball -22,3,4
    flow:hand -20,30,2.6 -28,36,2.8
    place:top 13,22,7
    place:crown -6,36,7
  `),
  pilehammer: sketch(`
    box 0,4,16,4,8 ~accent
    rod 12,6,2.6 12,34,2.6 both
    box 0,37,16,4,6
    rod 0,36,2 0,26,2 ~steel
    box 0,21,8.6,7,7 z2
    face:flat -1,21,7,5.4 z2
    place:wings 0,40,16
  `),
  forgepress: sketch(`
    flow 20,2,5.4 18,22,4.6 7,36,4.4 both
    box 0,42,13,9,8
    face:flat -1,42,8,6.2
    rod 0,34,2.6 0,24,2.6 ~steel
    box 0,20,8,5,6 ~accent
    box 0,3,9,3,6 ~steel
    drum 17,42,3,9,4,18 ~dark both
    ball 0,8,3,2.4 ~glow
  `),
  mallet: sketch(`
    drum 0,26,8.6,13,8.6,80
    face:flat -1,26,8.6,5.8
    drum -13,24,9.4,1.6,9.4,80 ~accent
    drum 13,28,9.4,1.6,9.4,80 ~accent
    rod 1,18,2.6 3,5,2.4 ~wood
    flow:foot 3,6,1.8 -3,2,1.8 ~dark
    flow:foot 3,6,1.8 9,2,1.8 ~dark
  `),
  pusher: sketch(`
    ball 8,19,15 ~stone
    ball -12,13,8.6 z4
    face:flat -13,14,8.6,5.4 z4
    flow:hand -8,18,1.6,8 -1,24,1.6,12 ~dark
    flow:foot -14,6,1.8 -22,2,1.8 ~dark z4
    flow:foot -10,6,1.8 -11,2,1.8 ~dark z6
  `),
  uphill: sketch(`
    flat -26,0 26,0 -26,19 ~accent thick:7
    ball -13,33,16 ~stone
    ball 11,22,10 z4
    face:flat 9,23,10,6 z4
    flow:hand 6,28,2,8 -1,35,2,12 ~dark
    flow:foot 14,15,2.2 23,5,2.2 ~dark z6
    flow:foot 9,14,2.2 4,10,2.2 ~dark z8
  `),
  geodeegg: sketch(`
    ball 0,11,13,10,11
    face:flat -1,10,11,5.6
    gem 0,21,3.4,7 ~accent
    gem 6,20,3,6,24 ~accent both
    ball 9,29,11,5,9,38
    flow:foot 5,4,1.8 6,1.6,1.8 ~dark both
  `),
  geodehalves: sketch(`
    disc 17,22,13,4 both
    disc 17,22,9.4,1 ~accent swirl:dim z4 both
    gem 0,22,11,20,0,10 ~accent z6
    face:flat -1,23,7,5.8 z6
    flow:foot 15,10,2.4 17,2,2.4 ~dark both
    place:crown 0,40,6
  `),
  dripcone: sketch(`
    drum 0,11,11,11,3 ridges:dim
    face:flat -1,9,7,5.4
    ball 0,1,15,2.4,10 ~pale
    ball 0,28,2,3 ~water
    drum 0,40,0.6,6,6 ridges:dim
  `),
  dripcolumn: sketch(`
    drum 0,12,16,12,6 ridges:dim
    drum 0,38,6,10,17 ridges:dim
    drum 12,35,0.6,8,3.4 both
    drum 17,7,4,7,0.6 both
    ball 0,25,9,8 melt
    face:flat -1,25,8,5.8
    ball 13,22,1.6,2.4 ~water both
  `),
  slagcart: sketch(`
    ball 0,19,11,9
    face:flat -1,21,9,5.4
    drum 0,10,10,5,14,-6 ~steel
    disc 7,4,4,1.4 ~dark z9 both
    place:crown 0,27,7
  `),
  grains: sketch(`
    drum 0,12,22,12,2
    face:flat -1,9,12,6
    ball 1,29,1.6 rank:3,.6,6
    flow:hand 13,9,2 20,16,1.8 both z3
  `),
  paver: sketch(`
    box 2,12,18,6,7,6
    face:flat -6,13,7,5.4
    box 14,10.8,3,6.3,7.3,6 ~accent
    box 5,11.7,2,6.3,7.3,6 ~accent
    flow:foot -9,8,1.8 -12,1.8,1.8 ~dark z3 rank:2,21,0
  `),
  longface: sketch(`
    box 0,20,9,17,8,-5
    face:flat -1,26,8,5.6
    box -2,32,9.6,1.6,2,-5 z8
    box 10,22,1.8,8,3 both
    ball 0,2,15,3.4,11 ~leaf
    place:crown -1,37,7
  `),
  rakedbed: sketch(`
    box 0,2.4,24,2.4,13 ~pale staves:dim
    ring -5,5,13,1,8 ~pale
    ball -5,15,10,13,9,-8
    face:flat -6,16,9,6
    ball 15,7,5,4 ~stone z4
    flow:hand -13,14,2 -21,17,1.8
    place:crown -6,27,6
  `),
  crag: sketch(`
    drum 0,27,19,13,7
    face:flat -2,27,13,6.6
    gem 0,43,9,10 ~pale
    gem 13,35,6,9,18 both
    flow:foot 8,15,5.4 15,10,4.6 15,3,4.6 both
    flow:hand 15,22,4.4 26,20,4 27,31,4.4 both
    place:top 21,20,5
  `),
  // The volcano has grown into an island, and wades with a geyser for a plume.
  hotspot: sketch(`
    drum 0,22,23,18,8
    ball 0,2,36,2.6,15 ~water
    face:flat -2,22,16.5,7.4
    ring 0,40,7,2.2,8 ~glow
    flow 6,40,2,6 12,29,1.8,10 16,19,2.4,13 ~glow
    flow 0,40,3 0,54,4.6 ~water
    ball -8,58,7,5 ~ice rank:3,8,0
    flow 10,57,2.4 19,54,2 23,46,1 ~water both fine
    flow 12,28,5.4 27,27,5.4 31,16,5.4 both z2
    ball 31,10,8,8,7 cracks:glow both z4
    thing:palm 26,31,7 both
  `),
  cobbleroo: sketch(`
    box 2,17,9,10,7,-8 rings:accent
    box -3,33,11,6.4,7,-4
    face:flat -5,33,7,5.4
    box 1,44,2,5.4,2,10 ~accent rank:2,-9,0
    box -4,3,9,2.6,4 ~accent z6
    box 14,7,5,4,4,20 rank:2,9,-2
    flow:hand -5,21,2 -14,20,2 ~dark z7
  `),
  pavemount: sketch(`
    box 6,13,23,6,10
    box 9,24,16,5,9 awning:accent
    box 13,33,9,4,7
    box -20,21,10,8,8,-6 z5
    face:flat -21,21,8,5.8 z5
    box -9,4,5,4,4 ~accent z8 rank:2,29,0
    place:top 14,37,7
    place:crown 14,37,8
  `),
};
