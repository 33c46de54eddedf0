import { sketch } from "../figure";

/** Things of house and street. */
export const WARES = {
  swivelchair: sketch(`
    box 0,35,12,11,3 rim:accent
    face:flat -1,36,3,6.8
    ball -1,20,14,3.4,10 ~accent
    rod 0,18,2 0,8,2 ~steel
    rod 0,8,1.6 -13,4,1.3,5 ~dark both
    rod 0,8,1.6 -6,3,1.3,10 ~dark
    rod 0,8,1.6 8,3,1.3,10 ~dark
    ball -14,2,2.4 ~trim z5 both
    ball -6,1.4,2.4 ~trim z10
    ball 8,1.4,2.4 ~trim z10
    flow:hand 12,31,1.6 18,29,1.5 17,24,1.6,4 ~dark both
    place:crown 0,46,6
  `),
  airship: sketch(`
    ball 0,30,16,12,12 belly:pale
    face:flat -4,30,12,6.6
    sheet 9,36 20,47 27,44 19,34 ~accent fins:dim z-2
    sheet 9,24 20,13 27,16 19,26 ~accent fins:dim z-2
    ball 17,30,3.4 ~accent
    flow:hand -9,23,1.8 -15,19,1.7 z4
    flow:hand 6,21,1.8 9,15,1.7 z4
    flow:foot -3,20,2 -4,13,1.8 z-2
    flow:foot 4,20,2 5,12,1.8 z-2
    place:crown -2,42,6
  `),
  drape: sketch(`
    sheet -15,44 15,44 17,20 18,4 12,6 6,4 0,6 -6,4 -12,6 -18,4 -17,20 folds:dim thick:3
    face:flat -1,27,3,7
    rod -21,46,1.8 21,46,1.8 ~gold
    ball 22,46,3 ~gold both
    flow 18,24,1.2 21,16,1.2 ~gold both
    shape:fan 21,17,7,9,180 ~gold both
    flow 14,44,3 20,34,3.4 17,24,1.6 19,8,3.4 ~accent z4 both
    place:crown 0,48,6
  `),
  bubblewand: sketch(`
    ball 2,30,13,12
    face:flat 1,30,12,6.2
    ball 14,39,6
    ball -10,43,4
    ring -2,17,8,1.4,8 ~trim
    rod 4,15,1.3 15,1,1.6 ~trim
    ball 21,24,3
  `),
  mirrorball: sketch(`
    ball 0,22,13 checks:pale
    face:flat -1,22,13,6.2
    rod 0,34,0.9 0,45,0.9 ~steel
    flow:foot -4,11,1.6 -11,7,1.5 -10,1,1.6 ~dark
    flow:foot 4,11,1.6 7,6,1.5 14,2,1.6 ~dark
    flow:hand -11,26,1.6 -18,32,1.5 -22,41,1.6 ~dark
    flow:hand 12,21,1.6 19,17,1.5 12,12,1.6,6 ~dark
  `),
  prayerwheel: sketch(`
    drum 0,27,10,8,10 rim:trim
    face:flat -1,26,10,5.8
    drum 0,38,8,3,1 ~trim
    rod 0,19,2.2 0,2,2.6 ~wood
    flow 9,32,0.8 17,33,0.8 22,37,0.8 ~dark
    ball 23,38,3.2 ~trim
    place:crown 0,40,5
  `),
  wheelrow: sketch(`
    drum 0,19,8.6,10,8.6 rim:trim
    face:flat -1,18,8.6,5.6
    drum 17,19,5.4,8,5.4 rings:accent both
    box 0,32,26,1.8,6 ~wood
    box 0,6,26,1.8,6 ~wood
    rod 24,0,1.6 24,32,1.6 ~wood both
    drum 0,38,17,4,2 ~accent
    place:crown 0,42,6
  `),
  dripcandle: sketch(`
    drum 0,17,6.4,13,6.4
    face:flat -1,19,6.4,5
    drum 0,3,8,2,14 ~accent
    ring 16,8,4,1.3 ~accent
    flow 5,30,2 7,24,1.8 7,19,0.5 ~pale both
    flame 0,31,9,14
  `),
  ramekin: sketch(`
    drum 0,6,11,6,13 ~accent staves:dim
    ball 0,14,13,9,12
    face:flat -1,16,12,5.6
    place:crown 0,22,5
  `),
  risen: sketch(`
    drum 0,5,9,5,11 ~accent staves:dim
    drum 1,21,10,12,14,4
    face:flat 0,23,12,6.2
    ball 3,36,18,7,14,8 ~trim
    flow:hand 11,21,2 19,20,1.8 22,27,1.8 both
    place:crown 4,42,6
  `),
  eggtimer: sketch(`
    drum 0,23,2,7,10,16 ~ice
    ball 1,26,8,6,9 ~ice melt
    face:flat 0,26,9,5.4
    drum -3,10,10,7,2,16
    drum 3,32,11.4,1.6,11.4,16 ~accent
    drum -5,3,11.4,1.6,11.4,16 ~accent
    flow:hand 8,24,1.5 16,21,1.5 ~dark
    flow:hand -6,27,1.5 -14,31,1.5 ~dark
  `),
  wellpail: sketch(`
    drum -8,13,8,9,11 staves:dim
    face:flat -9,13,9.5,5.8
    ring -8,21,11,1.2,8 ~trim
    ball -8,22,9,3 ~gold
    flow -19,21,0.9 -8,34,0.9 3,21,0.9 ~trim
    rod -8,34,0.7 -8,45,0.7 ~straw
    rod -14,46,1.8 20,32,2.2 ~wood
    rod 13,35,2 13,0,2.6 ~wood
    ball 22,29,5 ~stone
  `),
  stonelamp: sketch(`
    drum 0,7,9,7,4 ~accent
    box 0,22,9,7,8
    face:flat -1,22,8,5.6
    box 0,14,11,1.4,9 ~accent
    drum 0,33,17,4,3 ~trim
    flame 0,37,7,10
  `),
  snowlamp: sketch(`
    box 0,25,10,8,8
    face:flat -1,25,8,6
    drum 0,37,25,4,4 ~trim
    ball 24,36,2,3 ~trim both
    flow 5,17,3.4 14,12,3 18,1,3 ~accent both
    box 0,16,13,1.6,9 ~accent
    flame 0,41,9,13
  `),
  stamp: sketch(`
    box 0,9,12,7,9
    face:flat -1,10,9,5.8
    box 0,1.6,12.4,1.6,9.4 ~accent
    drum 0,21,4,6,2.6
    ball 0,31,7,6 ~trim
  `),
  stamper: sketch(`
    box 2,22,12,9,8,24
    face:flat 1,22,8,6
    box -2,13,12.4,1.6,8.4,24 ~accent
    rod 5,30,3.4 10,40,2.6
    ball 12,44,7,6 ~trim
    box -8,1,14,0.8,9 ~bone
    drum -9,2,6,0.5,6 ~accent
    flow:hand -9,27,1.8 -17,31,1.8 ~dark
    flow:hand 13,18,1.8 21,20,1.8 ~dark
  `),
  cupcakerock: sketch(`
    drum 0,5,13,4,13 ~accent
    drum 1,14,11.6,5.4,11.6
    face:flat 0,14,11.6,5.6
    drum 2,22,9,2.4,9,6 ~pale
    place:crown 2,24,6
    flow:foot 7,3,1.6 15,2,1.6 ~dark z6 both
  `),
  tiffin: sketch(`
    drum 0,10,11,4.4,11 ~accent rim:trim
    drum 0,21,11,6.4,11
    face:flat -1,21,11,5.8
    drum 0,32,11,4.4,11 ~accent rim:trim
    rod 12,7,1 12,38,1 6,45,1 0,45,1 ~steel both
    flow:hand 11,21,1.8 19,19,1.8 21,26,1.8 ~dark both
    flow:foot 5,6,1.8 7,1.6,1.8 ~dark both
    place:crown 0,36,5
  `),
  lunchlid: sketch(`
    box 0,8,13,7,9
    face:flat -1,8,9,5.8
    box 2,22,14,1.6,9,28 ~accent
    ball -6,18,4.6 ~trim z2
    flat 0,15 5,15 -2,24 ~pale thick:3
  `),
  valise: sketch(`
    box 0,15,14,10,5 rim:trim
    face:flat -1,14,5,5.8
    flow -6,24,1.4 -5,31,1.4 5,31,1.4 6,24,1.4 ~dark
    box 10,15,1.4,10.3,5.3 ~trim both
    flow:foot -5,6,1.7 -11,2,1.7 ~dark
    flow:foot 5,6,1.7 12,4,1.7 ~dark
    place:crown -11,25,5
  `),
  trolleycase: sketch(`
    box 0,21,10,15,7,18 staves:dim
    face:flat 0,25,7,6
    rod 2,36,1 8,52,1 17,49,1 11,33,1 ~steel
    disc -9,5,3.6,1.4 ~dark z6
    disc 5,3,3.6,1.4 ~dark z7
    flow:hand -9,24,1.8 -17,22,1.8 -21,27,1.8 ~dark
    place:crown -2,37,6
  `),
  toypiano: sketch(`
    box 3,19,15,6,9
    face:flat 0,20,9,5.4
    box -1,12,15,1.6,4 ~pale awning:accent z9
    box 6,33,15,1,9,24
    rod -5,25,0.7 -6,37,0.7 ~trim
    flow:foot -8,13,1.8 -9,2,1.6
    flow:foot 14,13,1.8 15,2,1.6
    place:crown -11,25,4
  `),
  coinslot: sketch(`
    disc -2,31,11,2.4 ~gold
    face:flat -3,31,2.4,6
    box 0,7,15,7,9 rim:trim
    box 19,19,1.6,9,9,24 ~accent
    flow:hand -12,29,1.5 -19,32,1.5 ~dark
    flow:hand 9,30,1.5 14,37,1.5 ~dark
  `),
  handmirror: sketch(`
    disc 0,28,11,2.4 ~accent
    disc 0,28,8.8,1 z2
    disc 0,28,8,1 swirl:accent z-2
    gem 0,28,2.4,3 ~trim z-3.4
    face:flat -1,28,1,5.6 z2
    flow 2,18,2 5,10,1.8 8,2,2.8 ~accent
    flow:hand -10,25,1.4 -17,29,1.4 ~dark
    place:crown -1,39,5
  `),
  saloondoor: sketch(`
    box -7,17,7,10,2,-6
    face:flat -7,19,2,5
    box 10,15,6,9,1.6,14 ridges:dim
    rod -17,0,2 -17,34,2 19,36,2 19,0,2 ~accent
    place:crown 1,37,8
  `),
  icebox: sketch(`
    box 0,15,10,10,8
    face:flat -1,16,8,5.8
    box 0,25,10.4,1.6,8.4 ~accent
    box 17,14,6,9,1.2 ~pale z8
    flow -6,5,1.6,8 -6,0,0.3,8 ~ice
    flow:foot 6,5,1.7 7,1.6,1.7 ~dark both
    place:crown 0,27,6
  `),
  unicycle: sketch(`
    ring 2,11,9.6,2 ~dark
    rod -6,6,0.6 10,16,0.6 ~steel
    rod -4,18,0.6 8,4,0.6 ~steel
    rod 2,11,1.4 -1,28,1.4 ~steel z3
    ball -3,35,9.6
    face:flat -4,35,9.6,5.8
    flow:hand -11,35,1.6 -19,34,1.5 -24,38,1.6 ~dark
    flow:hand 5,37,1.6 13,41,1.5 19,40,1.6 ~dark
    place:crown -4,44,7
  `),
  mittens: sketch(`
    ball -13,17,9,11,6,-14
    flow -8,13,3.4 -2,19,3 melt
    drum -10,5,7,3,7,-14 ~accent staves:dim
    ball -13,17,8,9,6.4
    face:flat -14,18,6.4,5 square
    ball 14,23,8,10,6,16
    drum 11,12,6.4,3,6.4,16 ~accent staves:dim
    ball 14,23,7,8,6.4
    face:flat 13,24,6.4,4.4
    flow -9,3,0.9 0,-2,0.9 10,9,0.9 ~accent
  `),
  woolly: sketch(`
    box 0,12,10,10,5
    face:flat -1,13,5,5.8
    ring 0,23,4.6,2,8 ~accent
    box 0,2,10,1.6,5.2 ~accent staves:dim
    flow 9,19,3.6 18,15,3.2 21,6,3 both
  `),
  tureen: sketch(`
    ball 0,15,17,10,12
    face:flat -1,14,12,6
    drum 0,3,9,3,5 ~accent
    drum 0,23,14,1,14 ~trim
    ball -5,32,13,4,10,-24 ~accent
    ball -7,37,2.6 ~accent
    ring 19,19,3.6,1.2 ~accent both
    rod 8,23,1.2 19,40,1.2 ~steel
    place:crown 4,24,5
  `),
  cauldron: sketch(`
    ball 0,16,13,11
    face:flat -1,16,11,5.8
    ring 0,25,10,2,8 ~accent
    flow:foot 7,8,2 11,1.6,1.6 ~dark both
    flow -12,24,0.9 -8,37,0.9 8,37,0.9 12,24,0.9 ~steel
    flame 0,25,10,10
    flame 0,0,8,7 z6
  `),
  bellbuoy: sketch(`
    drum 0,5,12,4,15,8 ~accent
    rod 10,8,1.2 3,37,1.2 ~accent
    rod -9,10,1.2 3,37,1.2 ~accent z-3 through
    ring 0,2,17,1.6,8 ~water
    drum 1,17,9,6,6,8 z5 through
    face:flat 0,18,7.5,5.2 z5 through
    place:crown 3,37,6
  `),
  floatbuoy: sketch(`
    ball 0,9,12,9
    face:flat -1,11,9,5.6
    ring 0,3,13,1.6,8 ~water
    rod 2,17,1.6 8,33,1.2 ~accent
    flat 8,33 21,27 6,24 ~accent
  `),
  yarnball: sketch(`
    ball 0,12,12 swirl:dim
    face:flat -1,12,12,5.8
    flow 9,4,1.2 18,2,1.2 23,7,1.2 19,10,1.2 20,3,1.2,3 28,1,1.2
    rod -2,20,1 -13,34,1 ~wood
    rod 2,20,1 10,35,1 ~wood
    ball -13,34,2 ~trim
    ball 10,35,2 ~trim
  `),
  plugtail: sketch(`
    box -8,20,9,8,6,-10
    face:flat -9,20,6,5.6
    rod -13,27,1.3 -15,36,1.3 ~gold
    rod -5,28,1.3 -7,38,1.3 ~gold
    flow -6,13,2.4 -3,4,1.8 8,3,1.8,3 14,12,1.8,2 8,15,1.8,-3 10,4,1.8,-3 22,2,1.8
  `),
  cablenest: sketch(`
    ball 0,22,11
    face:flat -1,22,11,6.2
    flow 8,28,2 18,38,2 24,30,2,3 15,28,2,-3 20,44,1.8 both
    box 21,47,3,3,2 ~accent both
    flow 8,16,2 20,15,2 22,5,2 12,4,2,3 15,12,2,-3
    flow -8,16,2 -18,10,2 -26,14,1.8
    box -28,15,3,3,2 ~accent
    flow -2,12,2 -8,4,2 0,2,2 3,12,2
    place:crown 0,32,6
  `),
  paperplane: sketch(`
    flat -14,20 24,40 14,21 thick:1
    flat -14,20 14,21 28,14 ~accent thick:1 z3
    flat -14,20 14,20 12,7 ~pale thick:1 z2
    flat -26,17 -13,28 -4,21 -11,14 thick:3 z4
    face:side -13,22,3,4.8 z4
  `),
  opennest: sketch(`
    drum -3,7,9,7,12 rim:trim
    ball -3,19,7 ~accent
    face:flat -4,20,7,4.6
    ball 12,33,10,10,10,24
    ball 10,35,7,6,6 ~pale z5
    face:flat 10,35,6,5.2 z5
    place:crown 16,42,6
  `),
  nestrow: sketch(`
    ball -11,13,13,13 rim:trim
    ball -11,31,10 ~accent
    ball -12,31,7.4,7,6 ~pale z5
    face:flat -12,31,6,5.4 z5
    ball 10,8,8 rim:trim
    ball 10,19,6 ~accent
    ball 10,19,4.4 ~pale z3
    face:flat 9,19,4.4,3.6 z3
    ball 23,5,5
    ball 23,12,3.8 ~accent
    place:crown -11,40,7
  `),
  kiosk: sketch(`
    box 0,22,10,21,8
    ball 0,43,10,5,8
    box 0,27,7,9,0.6 ~dark z8
    face:flat -1,29,0.6,5.4 z8
    box 0,10,7,5,0.6 ~glow staves:dim z8
    box 0,23,7,14,0.6 ~body windows:glow z-7.9
    box 0,39.6,7,1.6,0.6 ~pale z-7.9
    flow 10,20,1 16,14,1 15,22,1 21,18,1 21,28,1 ~dark
    flow 19,28,2.6 24,33,1.6 20,40,2.6 ~dark
    place:crown 0,47,7
  `),
  pillarbox: sketch(`
    drum 0,16,8,14,8
    drum 0,2,9.4,2,9.4 ~dark
    ball 0,30,10.4,4.6
    face:flat -1,21,4.6,5
    box 0,9,4,3,0.6 ~pale z8
    flow:hand 7,17,1.6 14,19,1.5 15,25,1.6 ~dark
    place:crown 0,34,6
  `),
  sandman: sketch(`
    drum 0,30,2,8,13 ~ice
    ball 0,33,10,7,11 ~ice melt
    face:flat -1,33,11,5.8
    drum 0,14,13,8,2
    drum 0,41,15,1.8,15 ~accent
    drum 0,5,15,1.8,15 ~accent
    rod 14,6,1.2 14,40,1.2 ~accent both
    flow:hand 14,26,1.6 22,24,1.5 24,30,1.6 ~dark both
  `),
  // Three cars that met at the crossing and never parted.
  pileup: sketch(`
    box 0,10,24,6,9
    dome 4,15,14,8,8.5
    box 5,18,7,2,1 ~ice z8
    face:flat -9,11,9,6.2
    disc 15,4,5,1.6 ~dark z9
    disc -19,3,4,1.6 ~dark z8
    disc 15,4,2,1 ~steel z11
    box 2,29,17,4.4,7,-10 ~accent
    dome 3,33,10,8,6.5,-10 ~accent
    box 3,36,5,2,1,-10 ~ice z6.5
    disc -8,22,3.8,1.4 ~dark z8 rank:2,21,4
    box 0,47,12,3.4,6,14 ~trim
    dome 1,50,7,7,5.5,14 ~trim
    box 1,53,3.4,1.8,1,14 ~ice z5.5
    disc -8,45,3,1.4 ~dark z7 rank:2,14,-3.6
    place:crown -22,16,6
  `),
  jellymould: sketch(`
    drum 0,1,17,1,17 ~bone
    drum 0,8,14,6,12 staves:dim
    face:flat -1,9,13,5.8
    drum 1,17,9,3.4,8,4 staves:dim
    ball 2,22,5,3.4
    place:crown 2,24,6
  `),
  downpipe: sketch(`
    flow 14,36,6 14,22,6 9,13,6 -2,12,6.4
    ball -6,13,9,9 melt
    face:flat -7,14,9,5.6
    drum 14,38,6,3,9 ~accent
    ring 14,24,6,1.2,8 ~accent
    flow -8,5,2.6 -12,2,2.6 -22,1,1.6 ~water z3
    place:crown 14,41,7
  `),
  concertina: sketch(`
    box -13,14,8,9,7,-14
    face:flat -14,15,7,5.4
    box -3,19,1.4,9,7,-10 ~pale
    box 1,21,1.4,7,6 ~dark
    box 5,21,1.4,9,7,8 ~pale
    box 9,20,1.4,7,6,18 ~dark
    box 12,17,1.4,9,7,28 ~pale
    box 18,12,5,9,7,36
    box -13,5,8,1.6,7.6,-14 ~bone awning:accent
    ball 17,15,1.3 ~trim z7 rank:3,1,-3
  `),
  payphone: sketch(`
    box 0,15,9,11,6
    face:flat -1,18,6,5.4
    box 0,7,4,2,0.6 ~trim checks:dim z6
    flow -13,28,3.6 -9,33,2.4 9,35,2.4 14,31,3.6 ~accent
    flow 14,28,0.9 19,22,0.9 13,19,0.9 18,14,0.9 9,10,0.9 ~dark
    flow:foot 4,5,1.6 6,1.4,1.6 ~dark both
  `),
  gherkin: sketch(`
    drum -2,9,11,9,11 ~ice rim:trim
    flow -2,12,7 2,24,7.6 -2,34,6.4 coils:dim
    ball 1,26,7.4,7,8 melt
    face:flat -1,27,8,5.4
    drum -4,42,11,1.6,11,-18 ~accent
    flow:hand 7,23,1.6 15,23,1.5 18,30,1.6
    flow:hand -5,22,1.6 -14,21,1.5
    place:crown -4,43,5
  `),
  stockpot: sketch(`
    ball 0,22,20,16,16
    face:flat -1,21,16,7
    ring 0,35,15,2.6,8 ~accent
    ball -5,37,5 ~trim rank:2,10,1
    drum 5,48,16,2.4,5,16 ~accent
    ball 7,53,2.6 ~dark
    flow:foot 11,10,3.4 16,2.4,3 ~dark both
    flow:hand 18,26,3 28,24,2.6 30,33,2.4 both
    flame 0,0,14,11 z10
  `),
  lavaspill: sketch(`
    drum 0,6,13,6,7 ~trim skin:metal
    drum 0,25,12,13,8 skin:gloss
    face:flat -1,25,10.5,5.8
    ball 0,14,11,4,11 ~accent
    flow 0,37,6 -3,44,4 3,51,6.4 ~accent
    drum 6,59,5,3,3,20 ~trim skin:metal
    flow:hand 9,27,2.4 19,27,3.4 24,37,3 ~accent both
    ball 26,48,2.6 ~accent both
  `),
  cableknot: sketch(`
    ring 2,17,11,2.2,90
    ring 4,15,10,2.2,50,50 ~accent z3
    ring 0,15,10,2.2,50,-40 z-2
    box -4,35,9,7.4,6,-8 z3
    face:flat -5,35,6,5.6 z3
    rod -9,42,1.3 -10,49,1.3 ~gold rank:2,8,1
    flow 10,14,2 21,10,1.8 25,20,1.8
    box 25,23,3,3,2 ~accent
    flow -6,10,2 -16,4,1.8 -22,12,1.8
    box -23,15,3,3,2 ~accent
  `),
  // The last coach of the night, lit and empty, which trails off into nothing.
  lastcoach: sketch(`
    box 3,16,15,9,7
    box 3,26,16.5,1.8,8 ~accent
    box 3,10,15.4,1.3,7.4 ~accent
    box -3,19,2.6,3.4,1 ~glow z7.4 rank:3,7.5,0
    head -16,16,8 z5
    disc -5,4.4,4.4,1.2 ~trim z7 rank:2,16,0
    flow 17,14,6 25,16,4.6 28,24,2.8 24,31,0.5 ~pale z-2 sway
    rod 0,27,0.9 -6,33,0.9 0,39,0.9 ~pale
    thing:spark 0,38,5
  `),
  // The first car of the jam, at a light that never turns green.
  bubblecar: sketch(`
    box 0,10,18,6,9
    dome 3,15,12,12,8.5
    box 4,21,6,3,1 ~ice z8
    rod 4,18,0.7 4,24,0.7 z10
    face:flat -6,11,9,5.6
    disc 11,4,4.8,1.6 ~dark z9
    disc -14,3,4,1.6 ~dark z8
    disc 11,4,1.8,1 ~steel z11
    ball -19,12,2.4,3 ~trim z4
    rod 22,0,1.1 22,24,1.1 ~steel z-5
    box 22,31,4.4,9.5,2 ~dark z-5
    ball 22,37,2.6 z-2
    ball 22,31,2.6 ~trim z-2
    ball 22,25,2.6 ~leaf z-2
  `),
  // A shopping bag that has swallowed all the others, and they look out.
  bagofbags: sketch(`
    flat -15,0 15,0 19,30 -19,30 thick:8
    box 0,30,19,1.8,9 ~accent
    face:flat -1,17,9,7
    flow -9,29,1.5 -8,42,1.5 0,46,1.5 8,42,1.5 9,29,1.5 ~pale z10
    box -15,36,7,7,3,-18 ~pale z0
    ring -18,45,4,1 ~accent
    ball -18,38,1.2,2,1 ~dark z4 rank:2,5,1.4
    box 16,37,7,8,3,20 ~trim z-1
    ring 19,47,4,1 ~accent
    ball 14,40,1.2,2,1 ~glow z3 rank:2,5,-1.6
    flow 17,22,2.4 25,21,2 28,16,2 both
    box 29,6,5,5,3 ~accent both
    ring 29,12,3.4,0.9 ~pale both
  `),
};
