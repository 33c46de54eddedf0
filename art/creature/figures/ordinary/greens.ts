import { sketch } from "../figure";

/** What grows, and what is mown or raked together. */
export const GREENS = {
  windbent: sketch(`
    flow -9,16,4.4 -2,24,2.6 10,26,1.6 ~wood
    flow -9,5,7.4 -9,12,6.8 ~wood melt
    face:flat -10,11,7.4,5
    flat -8,25 2,35 6,31 13,34 15,29 25,27 8,23 thick:3
    flat 0,17 8,23 11,20 20,19 7,15 thick:2
  `),
  windswept: sketch(`
    ball -10,3,13,5,9 ~stone
    flow -8,28,5 3,36,3 18,37,1.6 ~wood
    flow -7,20,3 6,22,2 18,20,1.2 ~wood
    flow -12,6,8 -14,17,8 -8,27,6 ~wood
    face:flat -14,18,8,5.8
    flat -14,35 -2,49 3,44 12,48 15,42 30,39 8,33 thick:4 z2
    flat 0,22 10,30 14,26 20,28 30,22 12,18 thick:3 z2
  `),
  // The old squirrel leans on a stick: its tail has grown into the elm it lived in.
  hollowelm: sketch(`
    flow 6,6,5 19,11,6 21,26,5 17,38,6 ~wood z-6
    ball 17,47,16,10,9 ~leaf z-6
    ball 1,50,10,7 ~leaf melt z-6
    ball 29,38,8,7 ~leaf melt z-6
    thing:acorn 25,43,5 z5 fine
    ball -3,13,12,13,10 bib:pale
    flow:foot -9,6,4 -12,2,3 z8 rank:2,14,0
    flow:hand -10,19,3 -18,16,2.6 -23,19,2.4 z6
    rod -24,0,1.2 -24,25,1.5 ~wood z9
    head -7,31,10.5 z6 square
    flat -14,24 -2,24 -5,14 -9,9 -13,16 ~pale z16
    rod 30,33,0.5 30,19,0.5 ~straw z3 rank:2,6,1 fine
    box 33,18,5,1,3 ~straw z3 fine
  `),
  frondheap: sketch(`
    ball 0,10,11,10
    face:flat -1,10,10,5.8
    flat 0,18 10,27 22,22 26,8 17,17 ~accent fins:dim both
    flat 0,18 -2,30 6,37 7,27 ~accent fins:dim
    flow:foot 5,4,1.6 7,1.4,1.6 ~wood both
  `),
  greatturnip: sketch(`
    ball 0,29,19,17,16 top:accent
    face:flat -2,28,16,8.4
    flow -7,15,6 -9,7,4 -13,0,1 ~pale
    flow 7,15,6 9,7,4 14,0,1 ~pale
    flow:hand 16,26,2.6 24,29,2.4 28,37,2.6 ~leaf both
    place:crown 0,45,9
  `),
  cowl: sketch(`
    flow 0,2,2 -2,12,2 0,20,2.4 ~leaf
    flat -1,2 -14,9 -20,3 ~leaf fins:dim both
    drum 0,22,11,5,5
    head -1,33,8.6
    flow 2,38,7 5,47,5 -3,52,2.6 -10,49,0.6
    flow 0,14,1 13,19,1 18,26,1 ~leaf both
    drum 19,23,5,4,2 both
  `),
  uprooted: sketch(`
    ball 0,22,11,12
    face:flat -1,22,11,6
    flow 3,12,5 8,6,3 16,5,0.5 melt
    flow:foot -3,12,2.4 -9,7,2 -8,1,1.8
    flow:hand 9,24,2 17,27,1.6 19,35,1.4 both
    place:crown 0,33,9
  `),
  rootstrider: sketch(`
    ball 0,31,10,12
    face:flat -1,32,10,6
    flow -3,22,4.4 -12,13,3 -15,4,2 -23,1,0.6 melt
    flow 3,22,4.4 8,12,3 17,7,2 20,0,0.6 melt
    flow 8,32,3 17,29,2.2 22,37,1.4 28,39,0.5 both melt
    place:crown 0,42,10
  `),
  ringleader: sketch(`
    drum 0,15,6,12,5 ~pale
    ball 0,20,8,7 ~pale melt
    face:flat -1,19,7,5.4
    ball 0,31,19,6,15 ~accent
    ball -8,35,3,1.4 ~pale z5 rank:3,8,0
    rod 19,0,1.6 19,7,1.6 ~pale both
    ball 19,8,5.4,3 ~accent both
    flow:hand 5,14,1.6 12,17,1.5 ~pale both
  `),
  seedclock: sketch(`
    ball 0,33,11,10 ~pale
    face:flat -1,33,10,6
    rod 0,33,0.6 0,53,0.6 ~pale
    rod 8,38,0.6 15,48,0.6 ~pale both
    rod 9,33,0.6 21,37,0.6 ~pale both
    ball 0,53,5,3 ~pale
    ball 15,48,5,3,3,45 ~pale both
    ball 21,37,5,3,3,80 ~pale both
    flow 0,24,1.6 2,15,1.4 6,9,1.4
    ball 8,6,3,6,3,-30
    flat 1,17 -8,21 -15,16 -7,13 fins:dim
  `),
  lampflower: sketch(`
    drum 0,3,6,3,8 ~leaf
    rod 0,5,1.5 7,13,1.5 0,20,1.5 ~leaf
    ball 0,28,8.6 ~pale z3
    face:flat -1,28,8.6,5.4 z3
    drum 0,37,14,4.6,6,-10 ~accent staves:dim
    flat 6,12 13,20 20,17 14,10 ~leaf fins:dim
    rod -11,32,0.5 -12,22,0.5 ~dark
    ball -12,21,1.6 ~trim
    place:crown -1,41,5
  `),
  snowbell: sketch(`
    flow 8,0,1.6 12,16,1.4 8,33,1.3 -1,35,1.3 -5,29,1.6
    ball -6,20,8.6 ~pale
    face:flat -7,20,8.6,5.4
    flat -8,28 -19,22 -22,11 -14,16 ~pale thick:2
    flat -4,28 5,22 7,11 1,16 ~pale thick:2
    flat 8,0 17,8 21,22 13,12
    ball 7,1,11,2,7 ~pale
  `),
  potplant: sketch(`
    drum 0,8,7,8,10 rim:trim
    face:flat -1,8,8.5,5.4
    rod 0,16,1.2 0,30,1 ~leaf
    flat 0,22 8,30 17,29 11,21 ~leaf fins:dim both
    flat 0,28 -5,36 0,43 5,36 ~leaf fins:dim
  `),
  hangingpot: sketch(`
    ball 0,17,13,9 ~accent
    ball 0,24,9.6 ~pale z2
    face:flat -1,25,9.6,5.6 z2
    rod 12,20,0.6 0,50,0.6 ~dark both
    ring 0,52,2.4,0.8 ~dark
    flow 10,22,1.2 19,20,1.2 20,3,1 both
    flat 19,19 25,16 24,9 18,13 fins:dim both
    flat 20,8 16,3 19,-3 24,3 fins:dim both
  `),
  trellis: sketch(`
    rod -10,0,1 -15,36,1 ~wood
    rod 10,0,1 15,36,1 ~wood
    rod -15,10,1 15,10,1 ~wood rank:3,0,11
    flow 0,0,2 -4,8,1.8,3 3,14,1.8,3 ~leaf
    ball 7,22,9 z4
    face:flat 6,22,9,5.4 z4
    flat -2,9 -12,17 -19,13 -11,6 ~leaf fins:dim z4
    place:crown 7,30,8 z4
  `),
  coconut: sketch(`
    ball 0,12,14,11,11,-14 staves:dim
    face:flat -2,11,11,5.8
    drum 3,22,8,0.8,8,14 ~pale
    rod 4,22,1.1 7,34,1.1 15,36,1.1 ~trim
    flow:foot -7,5,1.8,6 -15,3,1.8,8 ~dark
    place:crown -5,22,5
  `),
  windfall: sketch(`
    ball -4,17,10,12
    ball 4,17,10,12 melt
    ball 0,16,10,10,11 melt
    face:flat -1,16,11,6
    rod 0,27,1.2 3,35,1.2 ~wood
    flat 3,33 10,40 18,37 11,31 ~leaf fins:dim
    flow:hand 12,20,1.6 19,23,1.5 21,30,1.6 ~dark both
    flow:foot 5,7,1.6 13,3,1.6 ~dark both
  `),
  pineapple: sketch(`
    ball 0,16,13,15 checks:pale
    head -5,14,8 z8
    flat 0,28 -3,38 0,49 4,38 ~leaf fins:dim
    flat 1,28 7,39 15,43 10,32 ~leaf fins:dim both
    flat 2,28 12,33 20,30 11,27 ~leaf fins:dim both
    flow:foot 6,4,2 9,1.6,2 z4 both
  `),
  truffle: sketch(`
    ball 0,11,11,9
    ball -8,16,6 melt
    ball 7,18,7 melt
    ball 11,8,6 melt
    ball 0,12,9,8,10 melt
    face:flat -1,11,10,5.6
    ring 0,2,12,2.6,8 ~wood
    place:crown 6,24,7
  `),
  haybale: sketch(`
    box 0,11,13,8,8 staves:dim
    face:flat -1,11,8,5.8
    box 10,11,0.9,8.4,8.4 ~trim both
    rod 12,8,1.2 19,6,0.3 both
    rod 12,14,1.2 19,17,0.3 both
    flow:foot 6,4,1.6 7,1.4,1.6 ~wood both
    place:crown 0,19,7
  `),
  hayrick: sketch(`
    drum 0,15,12,10,15 staves:dim
    face:flat -1,15,13.5,6.4
    drum 0,32,20,8,1 staves:dim
    flow:foot 6,6,1.8 7,2,1.8 ~wood both
    flow:hand 13,16,2 21,15,1.8 both
    place:crown 0,35,7
  `),
  leafwhirl: sketch(`
    ball 0,32,15,11
    face:flat -1,32,11,6.4
    ball 3,19,10,4.6,4.6,-10 ~accent
    ball 0,11,6.6,3.4,3.4,10
    ball 3,4,3.4,2.6 ~accent
    flat 16,18 21,25 27,24 23,17 ~accent fins:dim
    flat -12,14 -19,20 -24,16 -19,11 ~trim fins:dim
    flat -15,38 -20,47 -26,46 -23,39 ~accent fins:dim
    place:crown 0,42,8
  `),
  // A snail whose shell is a roll of turf, and whose trail is a lawn.
  turfroll: sketch(`
    box 2,2,27,2,8 ~wood
    box 2,5,27,1.6,8.4 awning:pale
    disc 10,21,15,7 ~body
    flow 11,21,1.2 14,23,1.4 10,27,1.5 5,21,1.5 11,14,1.5 19,21,1.5 11,32,1.5 0,24,1.5 1,12,1.5 ~wood z7.5
    flow -4,8,6 -14,11,6 -17,20,5.4 ~pale z3
    ball -17,24,9,8,8 ~pale melt z3
    face:flat -18,24,8,5.8 z3
    rod -21,30,1 -24,37,0.9 ~accent z3 rank:2,8,1
    thing:daisy -24,36,6 ~trim z4 rank:2,9,2
    shape:blade 9,34,12,8,-24 fan:4,20 about:10,21
    shape:blade 24,6,9,7,10 z7 rank:2,4,0
  `),
  peat: sketch(`
    box 0,7,15,7,9 ridges:dim
    face:flat -2,7,9,5.8
    box 0,15,15.4,1.6,9.4 ~leaf
    rod 9,16,0.8 11,32,0.7 ~leaf
    ball 11,31,1.8,4.4 ~wood
    rod 13,16,0.8 17,26,0.7 ~leaf
    ball 17,26,1.6,3.6,1.6,18 ~wood
    place:crown -6,16,7
  `),
  bogelder: sketch(`
    flow 14,20,4 24,22,3.4 27,4,4.6 coils:dim both
    drum 0,18,15,14,13 ridges:dim
    face:flat -1,22,14,6.4
    ball 0,33,17,4.4,15 ~leaf
    rod -8,14,2.6,13 -8,1,0.4,14 ~accent rank:3,6,1
    flow:foot 8,5,4.6 10,2.4,4.4 both
    flow 7,34,2.6 10,43,2 ~wood
    ball 11,48,11,7 ~leaf
    rod -10,36,0.8 -13,48,0.7 ~leaf
    ball -13,47,1.8,4.4 ~wood
  `),
  floodflower: sketch(`
    drum 0,2,10,2,4 ~leaf
    rod 0,3,2 0,24,1.6 ~leaf
    flat 0,8 10,17 20,14 11,7 ~leaf fins:dim both
    ball 0,31,9 ~pale z2
    face:flat -1,31,9,5.6 z2
    drum 0,41,17,5,6 ~accent staves:dim
    flow 0,17,1.2 13,21,1.2 19,31,1.2 23,29,1.2 ~leaf both
    drum 23,27,5,2.4,2 ~accent both
    ball 23,23,3 ~glow both
    place:crown 0,46,5
  `),
  stinger: sketch(`
    flow 0,2,2.6 -2,9,2.4 0,16,3
    flat 0,12 -9,14 -8,18 -14,21 -10,25 -13,30 -7,32 -7,37 -2,38 1,46 4,38 9,37 8,32 14,30 11,25 14,21 8,18 9,14 thick:5
    face:flat -1,25,5,5.6
    flat 0,6 9,12 17,9 9,4 ~accent fins:dim both
  `),
  rickman: sketch(`
    drum 0,29,15,11,18 staves:dim
    face:flat -1,30,17,7
    drum 0,46,25,6,12 staves:dim
    drum 0,57,14,6,1 ~accent staves:dim
    drum 0,16,19,4,15 ~accent staves:dim
    ring 0,20,15.6,1.3,8 ~trim
    flow:foot 7,14,3 13,9,2.6 13,2.6,3 ~wood both
    flow:hand 17,32,3.6 28,28,3 32,36,2.6 both
    place:crown 0,62,6
  `),
  peatstack: sketch(`
    box 0,11,15,6,9 ridges:dim
    box -2,24,13,7,8,-4
    face:flat -3,24,8,5.8
    box -2,32,14,1.6,9,-4 ~leaf
    flow:foot 8,6,3 9,2,3 both
    flow:hand 13,20,2.8 21,17,2.6 22,10,2.6 both
    rod 7,33,0.8 10,47,0.7 ~leaf
    ball 10,46,1.8,4.4 ~wood
    place:crown -7,33,7
  `),
  // The ball of yarn has knitted itself a body, and is still at it.
  knitter: sketch(`
    drum 0,15,13,9,5 ~accent rings:pale
    flow:foot 4,7,2 5,2,2 both
    ball 0,36,12.5 swirl:dim
    face:flat -1,35,12.5,6.2
    ring 0,24,6,2.6,10 ~trim
    rod -2,44,1.1 -14,57,1.1 ~wood
    rod 2,44,1.1 11,58,1.1 ~wood
    ball -14,57,2.2 ~trim
    ball 11,58,2.2 ~trim
    flow:hand 5,21,2 14,20,1.8 19,26,1.8 both
    flow 20,27,1.1 27,20,1.1 23,11,1.1 25,5,1.1
    ball 26,5,5 swirl:dim
    flow -20,27,2 -25,20,3 -22,11,3 -27,3,3 ~accent bands:trim sway
    place:crown 0,47,7
  `),
};
