import { sketch } from "../figure";

/** Relatives from other regions, where another life has changed more than their colours. */
export const REGIONAL = {
  conchfly: sketch(`
    flow 20,30,0.5 12,21,5 2,17,8 ~accent bands:pale
    head:feelers -7,18,8 z4
    flat 2,24 -1,38 7,39 8,28 ~pale fins:dim
    flat 6,24 13,38 19,36 12,27 ~pale fins:dim z-3
    rod -1,11,1 -3,4,0.8 ~dark z4 rank:2,5,0
  `),
  conchherald: sketch(`
    flow 8,2,0.5 9,10,4.6 4,20,7 ~accent bands:pale
    head:feelers 1,32,8 z2
    flat 7,25 21,42 28,36 17,26 ~pale fins:dim
    flat 7,23 26,24 26,16 14,18 ~pale fins:dim
    flow -7,29,1.2,6 -15,31,2.6,6 -22,37,6.4,6 ~trim bands:pale
    flow:hand -1,22,1.2 -9,22,1.1 -13,28,1.1 ~dark z7
  `),
  longlegs: sketch(`
    ball 4,30,8,7 z-3
    head -3,27,8 z3
    rod 4,26,1.1 12,34,1.1 14,0,0.6 ~accent z3 both
    rod 5,28,1.1 19,41,1.1 24,0,0.6 ~accent both
    rod 2,22,1.1 6,17,1.1 5,0,0.6 ~accent z-3 both
    place:top 6,36,6
  `),
  tankard: sketch(`
    flow 24,2,1 10,3,5 -9,4,5.4 -15,11,5
    head:feelers -17,18,7.6 z3
    drum 6,21,11,14,10 ~wood staves:dim
    ring 6,12,11,1.2,8 ~accent rank:2,0,17
    ring 20,22,6.4,2 ~accent
    box 4,21,3,4,1 ~glow z10
    ball 5,37,11,5 ~pale
    ball -3,33,3,5 ~pale z6
    ball 9,41,5,4 ~pale
  `),
  // It hangs from a bent sapling, and passes for a leaf.
  leafsnare: sketch(`
    flow 16,0,1.6 17,22,1.3 9,40,1 -4,42,0.8 ~wood
    rod -4,42,0.6 -4,30,0.6 ~glow
    shape:leaf 14,30,10,13,50
    shape:leaf -4,16,22,20 fins:dim z-3
    head -4,14,8 z3
    rod 1,11,1.2 8,11,1.2 10,4,0.6 ~dark
    rod -9,11,1.2 -16,12,1.2 -19,5,0.6 ~dark
    rod -1,8,1.2 3,2,0.6 ~dark
    rod -7,8,1.2 -12,2,0.6 ~dark
  `),
  // Its back is a trap that stands open.
  leaftrap: sketch(`
    ball 0,22,19,5,11,-8 ~body z-5
    ball 3,38,19,4,11,-30 z-7
    rod -15,23,1.4,4 -17,30,0.3,4 ~glow rank:5,7,0.6
    rod -11,30,1.4 -10,24,0.3 ~glow rank:4,8,4.4 z-3
    head -5,14,9 z9
    rod 5,17,1.6 16,18,1.4 20,0,0.7 ~accent z4 both
    rod 6,19,1.6 24,25,1.4 29,0,0.7 ~accent both
    place:top 8,44,6
  `),
  // One leek on its back has bolted, and another is its cudgel.
  leekbunch: sketch(`
    shape:blade 6,24,12,34,-10 ~accent fins:dim fan:4,16,0.95 z-5
    drum 7,19,8,9,5,12 ~pale staves:dim z-3
    ball 2,11,10,9
    flow:foot 5,5,2.4 8,2,2.4 z3 both
    rod -19,6,2.4 -23,26,1.8 ~pale z8
    shape:blade -23,25,8,18,-26 ~accent fan:2,34 z8
    flow:hand -5,13,2.2 -13,11,2 -19,13,1.8 z10
    head -4,22,8.6 z6
  `),
  halfpint: sketch(`
    flow 20,2,1 8,4,4 -6,5,5 -12,12,4.4
    drum 6,15,6,8,7.6 ~gold skin:gloss
    ball 6,24,8.4,3.6,7 ~pale
    ball 11,21,2.4,4 ~pale z6
    head:feelers -13,18,7.6 z3
  `),
  reefkeep: sketch(`
    drum 0,17,17,15,12 ridges:dim
    face:flat -1,21,14,6.4
    box 0,7,4,5,1 ~dark z16.5
    flow 9,30,3.6 15,39,3 14,50,2.2 ~accent both
    rod 15,39,2.6 24,45,2 ~accent both
    flow 0,30,4 0,42,3 -3,54,2.2 ~accent
    flow 14,12,4.6 26,16,4 29,29,3 ~accent both
    rod 26,17,2.6 35,20,2 ~accent both
    ball 18,3,7,4 ~trim z8 both
  `),
  coralhead: sketch(`
    ball 0,11,13,10 ridges:dim
    ball 0,11,10,8,10.4 melt
    face:flat -1,11,10.4,5.8
    flow 8,17,3 14,24,2.6 13,31,2.2 ~accent
    rod 14,24,2.2 20,27,2 ~accent
    flow -6,19,2.6 -9,26,2.2 ~accent
    flow:foot 6,4,2 8,1.6,2 ~accent both
  `),
  reefwall: sketch(`
    box 0,15,17,9,6
    face:flat -1,16,6,6.2
    flow 11,22,3.4 13,32,3 19,39,2.4 ~accent both
    rod 13,31,2.6 8,39,2.2 ~accent both
    rod 0,23,3 0,32,2.4 ~accent
    flow 16,13,3 24,15,2.6 26,23,2.2 ~accent both
    flow:foot 10,7,3 11,3,3 both
  `),
};
