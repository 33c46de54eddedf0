import { sketch } from "../figure";

/** Fish, crabs and what has many arms. */
export const SWIMMERS = {
  carpflag: sketch(`
    flow -10,20,8.4 2,21,7.4 12,17,5 19,20,3
    face:side -10,22,8.4,6
    ring -18,19,3,1.6 ~pale z3
    flow 18,20,1.6 24,27,1.6 30,26,0.8 ~accent
    flow 18,19,1.6 24,13,1.6 30,15,0.8 ~trim
    flat -2,27 5,33 9,24 ~accent fins:dim
    place:crown -8,28,6
  `),
  fishprince: sketch(`
    flow 6,7,2.6 4,14,6 -1,23,9
    face:flat -2,24,9,5.8
    flat 6,8 -4,0 7,2 19,0 16,8 ~accent fins:dim
    flat 6,20 17,23 15,13 ~accent fins:dim
    flat -7,18 -17,19 -13,11 ~accent fins:dim
    place:crown -1,31,8
  `),
  fishking: sketch(`
    ball -2,27,13,14 under:pale
    face:flat -4,30,13,6.4 square
    flow 0,18,10 8,7,6 19,7,3.4 23,15,2.4 melt
    flat 23,14 15,27 24,23 32,28 29,17 ~accent fins:dim
    flat 9,27 21,34 19,21 ~accent fins:dim
    flat -12,23 -25,27 -21,15 ~accent fins:dim
    flow -7,25,1,12 -15,23,0.9,13 -17,17,0.5,13 ~trim
    flow 0,25,1,13 7,23,0.9,13 9,17,0.5,13 ~trim
    place:crown -2,40,9
  `),
  flatfish: sketch(`
    flat -19,9 -10,20 6,21 17,10 6,0 -10,0 ~accent fins:dim
    ball -2,10,15,8,4 z2
    face:flat -7,12,4,5.4 z2
    flat 13,10 26,18 24,10 26,2 ~accent fins:dim
    place:crown -4,18,6
  `),
  palettefish: sketch(`
    flat -23,20 -15,39 4,43 18,27 12,7 -10,3 ~accent fins:dim
    ball -3,23,17,16,4 z2
    face:flat -9,26,4,6 z2
    ball 7,30,3,3,1 ~trim z6
    ball 8,21,3,3,1 ~gold z6
    ball 1,14,3,3,1 ~leaf z6
    ball -8,13,3,3,1 ~water z6
    flow 13,19,2 22,15,1.6 ~wood
    flow 22,15,3 27,19,3.4 29,27,0.5 ~trim
  `),
  sunfry: sketch(`
    disc 0,18,11,4
    face:side -6,20,4.6,5.8
    flat 0,26 8,42 9,24 ~accent fins:dim
    flat 0,10 8,-5 9,12 ~accent fins:dim
    ball 11,18,3,8,2 ~accent
  `),
  sunfish: sketch(`
    ball -2,24,17,14,6 under:pale
    face:side -9,27,6,6.2
    box 6,45,6,10,1,14 ~accent checks:dim
    box 6,4,6,9,1,-14 ~accent checks:dim
    ball 15,32,4,4,2 ~trim rank:3,1,-8
    place:crown -8,37,6
  `),
  leaper: sketch(`
    flow -9,25,8 2,26,7 10,18,4.6 11,10,2.4
    ball -8,25,8.4 melt
    face:side -10,27,8.4,5.8
    flat 11,11 3,1 11,4 20,1 ~accent fins:dim
    flat 0,31 12,36 10,24 ~accent fins:dim
    flat -4,21 2,13 -6,14 ~accent fins:dim z7
    place:crown -8,33,7
  `),
  finpeek: sketch(`
    ball -3,11,13,10 under:pale
    face:flat -6,13,10,5.6
    flat -3,19 6,36 10,16 thick:3
    flow 7,10,6 17,9,3.4 21,15,2 melt
    flat 21,14 18,25 23,19 29,20 ~accent thick:2
    flat -3,6 4,-2 7,6 thick:2 z8
    place:crown -8,20,6
  `),
  sharkboss: sketch(`
    flow 14,4,2.4 5,7,7 0,20,12 -4,33,9
    ball -9,36,11,6.4,8,14 melt
    ball -4,18,8,11,8 ~pale z5
    ball -6,34,9,7,9 melt
    face:flat -7,35,9,5.6 square
    rod -13,29,1.2,7 -13,26,0.2,7 ~bone rank:4,3.4,0
    flat 9,28 24,32 12,15 thick:3
    flat 13,4 24,16 22,5 27,0 thick:2
    flow:hand -9,23,3 -19,19,2.4 -24,23,1.6
    place:crown -4,41,8
  `),
  minisub: sketch(`
    ball 0,11,15,9 under:pale
    face:flat -6,12,9,5.6
    rod 2,18,1.8 2,31,1.8 -4,31,2.2 ~accent
    disc 7,12,2.8,1 ~glow z8
    rod 14,11,2 20,11,1.2 ~accent
    ball 20,11,1.4,7,2,10 ~trim
  `),
  jester: sketch(`
    ball 0,20,11 under:pale
    face:flat -1,21,11,5.8
    flat 9,20 21,29 19,18 ~accent fins:dim both
    flat 0,11 -8,0 0,3 8,0 ~accent fins:dim
    rod 5,29,1.6 8,35,0.2 ~accent both
    rod 0,30,1.6 0,37,0.2 ~accent
    place:crown 0,31,7
  `),
  volleyball: sketch(`
    ball 0,24,11,11,11,30 rings:accent
    face:flat -1,24,11,5.8
    flat -8,29 -14,41 -19,33 ~accent fins:dim
    flat 9,20 20,17 15,10 ~accent fins:dim
    flat 4,15 2,3 8,8 14,5 ~accent fins:dim
  `),
  bigmouth: sketch(`
    ball 0,22,20,15,11 under:pale
    face:side -9,28,11,6
    flow -20,19,2.4,3 -15,17,2.8,8 -7,15,1.4,11 ~accent
    flow -20,15,2.4,3 -14,13,2.8,8 -7,14,1.4,11 ~accent
    flat 18,21 30,34 27,21 30,8 ~accent fins:dim
    flat -6,34 -1,45 3,37 9,43 11,35 17,38 17,27 ~accent fins:dim
    flat 2,18 13,12 4,7 ~accent fins:dim z11
    place:top 0,37,6
  `),
  bus: sketch(`
    box 0,20,17,9,8
    face:flat -8,20,8,5.4
    box 9,22,7,3,0.6 ~glow staves:dim z8
    flow -12,12,2.6,4 -14,5,2.2,4 -9,2,1.6,4 -7,6,0.8,4 rank:4,8,0
    place:crown -8,29,6
  `),
  doubledecker: sketch(`
    box 0,30,17,17,8
    face:flat -7,23,8,6
    box 0,39,15,3.4,0.6 ~glow staves:dim z8
    box 10,25,5,3.4,0.6 ~glow staves:dim z8
    box 0,32,17.3,1,8.3 ~accent
    flow -13,14,3,4 -17,6,2.6,4 -11,2,2,4 -8,7,0.8,4 rank:4,9,0
    flow -16,24,2.6 -25,26,2 -26,35,1.2
    place:crown -8,47,6
  `),
  rollerbrush: sketch(`
    drum 0,27,9,14,9 rings:accent
    ball 0,41,9,5 melt
    drum 0,29,9.4,5,9.4
    face:flat -1,30,9.4,6
    flow 7,37,2.4 17,41,2.2 24,37,1 ~accent both
    flow 7,28,2.4 18,27,2.2 26,32,1 both fine
    flow 7,19,2.4 17,15,2.2 25,18,1 ~accent both
    flow 4,14,2.6 9,4,2.2 17,2,1 both
    place:crown 0,45,6
  `),
  chimes: sketch(`
    ball 0,36,13,9
    face:flat -1,36,9,5.8
    rod 0,44,0.6 0,52,0.6 ~dark
    ring 0,30,12,1.4,8 ~accent
    rod -10,27,1.5 -12,14,1.5 ~steel
    rod -4,27,1.5 -5,6,1.5 ~steel z5
    rod 4,27,1.5 6,11,1.5 ~steel z5
    rod 10,27,1.5 14,18,1.5 ~steel
    flow 0,28,0.5 3,12,0.5 11,4,0.5 ~dark
    box 14,1,3,5,0.5,-50 ~accent
  `),
  printray: sketch(`
    flat -26,30 -8,38 8,38 26,30 12,22 -12,22 thick:5
    box 0,29,11,6,5
    face:flat -1,30,5,5.6
    box 0,22,10,1,5.4 ~dark
    box 2,14,8,8,0.6,-14 ~pale ridges:dim z3
    box 10,3,8,4,0.6,-36 ~pale ridges:dim z3
    rod 6,35,2 8,42,1 both
  `),
  sandskimmer: sketch(`
    flat -18,10 -4,24 10,34 9,17 16,10 4,2 -10,3 thick:4
    ball -6,10,11,6,6 z2
    face:flat -8,11,6,5.4 z2
    flow 14,10,1.6 22,9,1.2 26,16,0.6 ~accent
    ball 6,1,16,2,8 ~straw
  `),
  maskcrab: sketch(`
    ball 0,18,13,13,7
    face:flat -1,20,7,6.4
    flow 7,28,2 12,34,1.4 11,39,0.3 ~bone both
    rod 8,9,1.5 15,8,1.4 17,0,0.7 ~accent both
    rod 4,7,1.5 9,5,1.4 9,0,0.7 ~accent z4 both
    rod 11,16,1.6 18,17,1.6 both
    flow 18,17,3 23,22,2.6 21,28,0.4 ~accent both
    rod 18,18,1.8 16,25,0.4 ~accent both
  `),
  stitcher: sketch(`
    ball 0,13,12,8,8,-14 under:pale
    face:flat -1,14,8,5.6
    rod 8,11,1.4 17,12,1.3 21,0,0.7 ~accent
    rod 5,8,1.4 11,6,1.3 12,0,0.7 ~accent z5 both
    rod -9,9,1.4 -17,7,1.3 -19,0,0.7 ~accent
    rod -10,14,1.5 -16,17,1.5
    flow -16,17,2.8 -21,21,2.4 -19,27,0.4 ~accent
    rod -15,18,1.6 -14,24,0.4 ~accent
    rod 8,19,1.5 12,28,1.5
    flow 12,28,2.8 15,34,2.4 11,39,0.4 ~accent
    rod 17,42,1.2 2,31,0.3 ~steel
    flow 17,42,0.5 24,34,0.5 20,24,0.5 26,17,0.5 ~pale
  `),
  netcrab: sketch(`
    box 0,33,17,10,0.6 ~pale checks:dim z-3
    ball 0,13,15,9 under:pale
    face:flat -1,15,9,6
    rod 11,10,1.8 20,11,1.6 24,0,0.7 ~accent both
    rod 8,7,1.8 14,6,1.6 15,0,0.7 ~accent z5 both
    rod 12,17,2 23,24,2 21,35,2 both
    flow 21,35,4 24,43,3.2 18,48,0.4 ~accent both
    rod 20,36,2.4 15,43,0.4 ~accent both
    place:crown 0,21,5
  `),
  minicab: sketch(`
    box 0,11,14,5,8
    ball 2,17,9,7
    face:flat 0,18,7,5.2
    box 0,11,14.2,1.4,8.2 ~dark checks:dim
    rod -8,7,1.4 -10,4,1.3 -9,0,0.7 ~accent z7 rank:4,6,0
    rod -12,13,1.5 -18,16,1.5
    flow -18,16,2.8 -22,22,2.4 -19,27,0.4 ~accent
    rod -17,17,1.6 -14,23,0.4 ~accent
    place:crown 2,23,6
  `),
  cab: sketch(`
    box 4,12,21,6,9
    box 7,23,12,7,8
    face:flat 4,23,8,5.8
    box 4,12,21.2,1.6,9.2 ~dark checks:dim
    box 7,33,5,2.4,2 ~glow
    rod -10,7,1.8 -13,4,1.6 -12,0,0.8 ~accent z8 rank:4,10,0
    rod -14,16,2.2 -21,25,2 -20,34,2.2
    flow -20,34,4.6 -25,43,3.6 -20,50,0.4 ~accent
    rod -19,35,2.6 -14,45,0.4 ~accent
  `),
  conchcrab: sketch(`
    ball 7,22,14,13,13,30 ~accent rings:pale
    ball 15,34,9,7,7,30 ~accent
    flow 18,38,5 25,50,0.5 ~accent bands:pale
    rod 0,32,2 -3,41,0.3 ~accent
    ball -7,13,10,9 z6
    face:flat -9,15,9,5.6 z6
    rod -1,8,1.7 4,5,1.5 3,0,0.7 z9 rank:3,6,0
    rod -14,10,2 -20,10,2 z6
    flow -20,10,4 -26,16,3 -24,23,0.4 ~accent z6
    rod -20,12,2.2 -18,20,0.4 ~accent z6
    place:crown -8,21,5
  `),
  barbell: sketch(`
    ball 0,11,12,9 ~accent staves:dim
    ball 0,13,9,5,9 z3
    face:flat -1,14,9,5.2 z3
    flow:hand 10,13,2.4 17,16,2.8 15,25,2 both
    rod -22,27,1 22,27,1 ~steel
    ball 23,27,4.4 ~bone both
    flow:foot 5,4,1.8 7,1.4,1.8 both
  `),
  songclam: sketch(`
    ball 0,20,13,12,10 ~trim
    face:flat -1,22,10,7.4
    sheet 0,6 -15,20 -21,33 -17,43 -9,48 0,50 9,48 17,43 21,33 15,20 rays:dim z-7 thick:4
    ball 0,7,19,7,12 ribs:dim
    ball 12,14,3 ~pale z9
    place:crown 0,50,6
  `),
  warmask: sketch(`
    flat 0,5 15,12 20,34 11,45 -11,45 -20,34 -15,12 thick:7
    face:flat -1,33,7,8
    flat -12,24 -6,20 5,20 11,24 9,13 0,9 -10,13 ~dark z7 thick:1.4
    rod -8,22,1.7 -8,17,0.3 ~bone z9
    rod -2,21,1.7 -2,16,0.3 ~bone z9
    rod 5,21,1.7 5,16,0.3 ~bone z9
    rod -5,10,1.7 -5,15,0.3 ~bone z9
    rod 3,9,1.7 3,14,0.3 ~bone z9
    flow 10,41,3 20,46,2.6 21,58,0.3 ~bone both
    rod 10,12,2 19,11,1.8 22,0,0.8 ~accent both
    rod 5,9,2 11,6,1.8 11,0,0.8 ~accent z4 both
    flow 17,22,3 26,22,4 28,34,0.4 ~accent both
    rod 23,23,2.4 22,31,0.4 ~accent both
  `),
  spouter: sketch(`
    ball -4,15,17,12 under:pale
    face:side -11,15,12,5.6
    flow 8,14,8 19,16,4 23,26,2.4 melt
    flat 23,25 14,34 23,31 32,35 thick:2
    flat -2,9 7,0 9,9 ~accent thick:2 z10
    place:crown -7,27,7
  `),
  corkpop: sketch(`
    flow 8,3,1 1,1,1.8 -3,7,3 2,15,6 1,24,4
    head -1,30,7.6 z2
    flat 6,17 15,24 14,12 ~accent fins:dim
    drum 9,46,3,3.4,3.6,24 ~wood
    ball 4,40,2 ~pale
    ball 13,37,2.4 ~pale
  `),
  flute: sketch(`
    drum 0,1.4,9,1.4,3 ~ice
    rod 0,2,1.2 0,13,1.2 ~ice
    drum 0,20,3,7,13 ~ice
    flow 0,24,6 2,32,5 -1,38,3.6
    head -3,43,7.6 z2
    flow 8,26,2.4 16,28,2 19,20,1.6 15,16,0.8
    flat 4,33 14,43 15,32 ~accent fins:dim
    ball 16,50,2.4 ~pale
    ball -17,32,2 ~pale
  `),
  helmsman: sketch(`
    ring -9,16,9,1.4 ~wood z7
    rod -22,16,1 4,16,1 ~wood z7
    rod -9,3,1 -9,29,1 ~wood z7
    rod -18,7,1 0,25,1 ~wood z7
    rod -18,25,1 0,7,1 ~wood z7
    flow 16,6,1 11,1,2 5,6,3.4 7,18,7 6,28,4.4
    head 3,34,8
    flat 12,20 23,28 22,13 ~accent fins:dim
  `),
  // A scrap of the northern lights, hung from a small fish.
  auroraling: sketch(`
    flow -10,26,5 0,31,3.8 9,26,3 18,31,1.6
    head -14,27,9 z4
    flat -8,25 0,30 9,25 18,30 19,14 14,8 10,13 5,3 0,10 -6,7 ~accent tips:glow z-2
    rod -1,28,0.8 -1,14,0.5 ~pale z1 rank:3,7,-1 fine
    thing:star 22,31,5 ~gold
  `),
  longboat: sketch(`
    ball 0,12,26,8 under:pale
    face:side -17,14,8,5.4
    box 0,24,6,5,3 ~accent
    rod -2,28,1.2 -2,36,1.2 -7,36,1.5 ~steel
    disc -5,12,2.2,1 ~glow z7 rank:3,7,0
    flat 20,12 29,23 27,12 29,2 ~accent thick:2
  `),
  dreadnought: sketch(`
    ball 0,20,26,11,11,16 under:pale
    face:side -15,26,11,5.6
    flow -22,27,3.4 -31,33,0.3 ~bone
    box 5,35,7,7,4,16 ~accent panes:glow
    rod 5,41,1.2 7,50,1.2 2,51,1.6 ~steel
    disc -2,19,2.4,1 ~glow z10 rank:3,7,-2
    flat 20,15 32,24 27,12 27,1 ~accent thick:2
    flat -4,13 2,0 8,10 ~accent thick:2 z8
  `),
  spiker: sketch(`
    ball 0,20,14,14,14,-24 rings:accent
    face:flat -2,20,14,6.4
    rod 6,32,2 9,40,0.2 ~accent both
    rod 13,19,2 21,19,0.2 ~accent both
    rod 10,11,2 16,5,0.2 ~accent both
    flat -10,28 -17,46 -26,38 ~accent fins:dim
    flat 0,8 -7,-3 7,-3 ~accent fins:dim
    ball -20,50,4.6 ~bone
  `),
  // A wave that is only just learning to break.
  ripple: sketch(`
    ball 2,3,19,3,10 ~accent
    flow 9,6,10 5,17,10 1,28,6.4 -8,33,4 -15,29,2.4
    face:flat 5,16,8.4,5.4
    ball -16,27,3.4 ~pale z2
    ball -11,35,3.8 ~pale about:-3,22 fan:3,36,0.9 z3
    ball -13,6,3 ~pale z5
    ball 22,7,2.4 ~pale z3
  `),
  mussellift: sketch(`
    ball 0,22,12,14,8
    face:flat -1,25,8,5.6
    ball 0,37,15,6,10,-12 ~accent staves:dim
    ball 0,13,13,8,10 ~accent staves:dim
    flow:hand 10,24,3.4 20,21,4.4 23,32,3 both
    flow:foot 6,8,2.8 10,2,2.6 both
  `),
  musselbound: sketch(`
    ball 19,46,11,19,3,32 ~accent ridges:dim z-9 both
    ball 0,32,16,15,10
    face:flat -1,35,10,6.4
    ball 0,16,14,8,11 ~accent staves:dim
    ring 0,22,14,1.8,8 ~trim
    flow:hand 14,32,5 28,22,6.6 36,35,4.2 z3 both
    flow:foot 7,11,4.4 14,3,3.6 both
  `),
  // The crest has begun to curl, and there is a creature in it.
  comber: sketch(`
    ball 4,3,21,3,10 ~accent
    flow 24,14,1 20,6,3.4 9,7,7 4,19,8 2,31,6.4 under:accent
    shape:fan 24,13,11,10,20 ~accent
    flow 4,36,6 0,46,4.6 -10,49,3 -16,43,1.6 z-3
    ball -17,42,3 ~pale
    ball -11,51,3.4 ~pale about:-4,38 fan:3,38,0.9 z1
    flow:hand -2,24,2.4 -10,20,2 -16,24,1.8 z6
    head -3,33,8.4 z5
  `),
};
