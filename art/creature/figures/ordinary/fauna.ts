import { sketch } from "../figure";

/** Beasts and birds whose idea is in their build. */
export const FAUNA = {
  bottlebear: sketch(`
    box 0,14,12,12,5 ridges:dim
    ball 9,3,4.6,3.6 ~pale z5 both
    flow:hand 10,21,3 18,21,2.6 21,26,2.4 both
    head 0,33,9.4 z2
  `),
  bathfawn: sketch(`
    ball 3,7,13,7 ~pale
    ball -9,5,6,5 ~pale melt
    ball 15,6,6 ~pale melt
    ball 11,15,5 ~pale melt
    flow 0,10,3.6 -3,17,3.2
    head -4,24,8 z2
    ball 19,21,3 ~water
    ball 14,29,2 ~water
    flow:foot -6,12,1.6 -14,13,1.4 -17,10,1.3 z5
  `),
  cribber: sketch(`
    box 0,7,15,1.4,8 ~wood staves:dim
    box 0,17,16,1.4,1 ~wood z9
    flow:foot -12,7,1.4 -13,0,1.2 ~wood z6 rank:2,25,0
    rod -12,7,0.9 -12,17,0.9 ~wood z9 rank:5,6,0
    ball 5,17,10,8 ~pale
    ball 10,23,5 ~pale melt
    head -5,27,8 z2
  `),
  pedalo: sketch(`
    ball 3,8,20,6,10
    ring 3,3,19,1.6,8 ~water
    flow -12,9,5 -17,18,3.4 -12,28,3
    head -15,33,7.4
    disc 17,10,8,2 ~accent staves:dim z9
    rod 3,12,0.8 5,30,0.8 ~wood
    drum 5,32,12,3,1 ~accent awning:pale
  `),
  masthead: sketch(`
    flow 0,14,1 0,0,1 ~wood
    ball 0,20,7,8
    head -1,31,7.6 z2
    flat 5,22 13,30 12,17 ~accent fins:dim both
    rod -13,12,1 13,12,1 ~wood
    flame 13,13,6,11 both
  `),
  rafter: sketch(`
    drum 0,3,3,20,3,90 ~wood z5
    drum 0,3,3,22,3,90 ~wood z-1
    rod 12,4,1.2 13,46,1 ~wood z-3
    flat 13,44 27,30 13,18 ~bone z-3
    ball -4,15,10,10 under:pale
    head -6,30,8.6 z2
    flow:foot -6,9,3 -16,9,2.6 z7
    flow:hand -11,20,2.6 -20,21,2.2 -23,27,2.2
  `),
  rockingfoal: sketch(`
    flow -19,7,1.6 -9,2,1.6 9,2,1.6 19,7,1.6 ~accent z4
    ball 2,16,10,6
    rod 7,14,2.4 11,3,1.6 z4
    rod -3,14,2.4 -8,3,1.6 z4
    flow -3,17,4.6 -6,23,4
    head -8,27,8
    box 3,21,4,1.6,6 ~trim
    tail 11,18,6
  `),
  rockinghorse: sketch(`
    flow -25,14,2 -14,4,2 8,2,2 26,8,2 ~accent z5
    ball 3,25,14,7.6,7.6,14
    rod 11,22,3.6 17,14,2.2 19,6,1.8 z5
    rod -6,26,3.4 -13,19,2.2 -18,8,1.8 z5
    flow -5,28,6 -9,37,4.4
    head -12,42,7.6
    box 4,32,5,1.8,7,14 ~trim
    tail 16,24,8
  `),
  balloonpup: sketch(`
    ball 2,14,8,4.4
    ball -7,6,3.4,7,3.4,16 z3
    ball -3,6,3.4,7,3.4,-10 z-2
    ball 12,6,3.4,7,3.4,-16 z3
    ball 8,6,3.4,7,3.4,10 z-2
    ball 14,21,3,6.4,3,28
    ball 18,28,1.4 ~accent
    head -8,23,8 z2
  `),
  balloonhound: sketch(`
    ball 4,20,13,4.4
    ball -11,9,3.6,10,3.6,14 z3
    ball -6,9,3.6,10,3.6,-8 z-2
    ball 20,9,3.6,10,3.6,-14 z3
    ball 15,9,3.6,10,3.6,8 z-2
    ball 21,29,3,9,3,20
    ball 25,40,3.4 ~accent
    ball -10,29,3.8,9,3.8,-10
    head -12,42,7.6 z2
  `),
  archbridge: sketch(`
    flow -13,3,5.6 -11,17,6 2,25,6.6 16,17,6 18,3,5.6
    box 3,31,21,2,8 ~accent
    box -12,35,2,3,1.6 ~pale z6 rank:5,7.6,0
    box 3,38,18,1,1.6 ~accent z6
    head -21,23,8.6 z4
    ball 3,1,11,1.2,9 ~water
  `),
  concertgrand: sketch(`
    box 6,21,19,7,10
    box 11,38,19,1.2,10,22
    rod 0,28,0.9 -3,43,0.9 ~trim z7
    box -2,14,15,1.8,3 ~pale awning:accent z11
    flow:foot -6,15,3.6 -7,3,3 z4
    flow:foot 19,15,3.6 20,3,3 z4
    head -16,25,9 z6
    tail 25,22,6
  `),
  tiptoer: sketch(`
    ball 3,21,14,9,9,10 ~accent checks:dim
    ball 3,17,14,3,9,10 ~pale
    flow -7,22,4 -15,26,3.4
    head -18,30,7.4
    flow:foot -6,16,3 -11,10,2.8 -12,6,2.6 z5
    flow:foot 10,15,3 12,8,2.8 12,2,2.8 z5
    flow:foot 0,14,3 -1,8,2.8 -2,2,2.8 z-4
    flow:foot 16,15,3 19,8,2.8 19,2,2.8 z-4
    place:top 4,29,7
    rod -31,0,0.9 -31,16,0.9 ~wood
    flat -31,16 -22,13 -31,10 ~trim
  `),
  hanger: sketch(`
    flow -14,46,1.6 0,44,2 15,46,1.6 ~pale
    rod 9,45,2 9,35,0.2 ~accent both
    rod 3,46,1.2 3,38,1.4 ~dark both
    ball 0,33,8,8 ~accent staves:dim
    flow 5,38,2.6 10,31,2.6 9,22,0.3 ~accent both
    head 0,15,10,-3,0,6 z9
  `),
  icebat: sketch(`
    flat 4,26 16,44 28,38 27,6 22,24 18,0 14,20 9,8 ~accent fins:dim both
    ball 0,22,6,8
    rod 0,16,3 0,0,0.2 ~accent
    head 0,34,7.6 z3
  `),
  diva: sketch(`
    drum 0,11,15,11,5 ~accent staves:dim
    ball 0,23,6.6
    flat -4,25 -14,40 -29,44 -24,35 -26,27 -17,28 -13,21 ~accent fins:dim
    flat 4,26 16,26 23,14 15,16 12,10 ~accent fins:dim
    head 1,35,8,-3,0,14 z2
  `),
  cupnewt: sketch(`
    drum 0,1.4,15,1.4,15 ~accent
    drum 0,9,7,6,12 ~pale rim:trim
    ring 14,10,4,1.4 ~accent
    head -1,21,8
    flow:hand 7,15,1.6,6 8,13,1.6,11 both
  `),
  tallglass: sketch(`
    drum 0,15,7,15,10 ~pale rim:trim
    ball -4,4,2.2 ~dark z7 rank:3,4,0
    rod 5,28,1.5 13,50,1.5 ~accent bands:pale z-3
    head -2,36,8 z2
    flow:hand -8,30,1.8 -16,30,1.6 -19,36,1.6
    flow 9,28,2.4 16,24,2 17,14,0.6
  `),
  kettledrake: sketch(`
    ball 4,11,13,10 under:pale
    drum 4,21,6,1.4,4 ~accent
    flow -4,19,1.2 -1,30,1.2 10,30,1.2 13,19,1.2 ~accent
    flow -6,9,4.6 -14,13,3.6 -16,20,3.2
    head -17,25,7.6 z2
    flow:foot -2,4,2.2 -3,1.6,2.2 z6 rank:2,13,0
    tail 16,8,6
  `),
  eggchick: sketch(`
    head -1,21,8.6
    drum 0,9,7,7,13,8 ~bone
    gem -9,16,3,4 ~bone z6
    gem 2,15,3,4 ~bone z11
    gem 11,14,3,4 ~bone z6
    ball 6,33,8,4,4,30 ~bone
    flow:foot 4,4,1.4 8,1,1.6 ~hair both
  `),
  hatching: sketch(`
    ball 0,24,14,18
    face:flat -1,24,14,6.4
    flow:foot -4,9,1.6 -9,6,1.3 -13,1,1.6 ~hair
    flow:foot 5,9,1.6 11,4,1.3 19,6,1.6 ~hair
    flat 12,24 22,36 21,28 27,27 21,22 24,17 ~pale fins:dim both
    place:crown 0,41,8
  `),
  airliner: sketch(`
    ball 2,20,22,8 under:pale
    head -19,23,8 z3
    disc -6,22,1.6,1 ~glow z7 rank:4,5,0
    flat -4,18 14,1 22,2 9,18 ~accent thick:2 z8
    flat -2,25 9,36 15,36 8,25 ~accent thick:2 z-5
    flat 17,22 26,38 30,37 24,19 ~accent thick:2
    drum 3,9,3,4,3,90 ~steel z10
  `),
  digdog: sketch(`
    ring 2,2,14,3.4,8 ~bone
    flow 2,2,7 2,12,6
    head 0,20,8.4,-3,0,10
    flow:hand -4,8,2.2,5 -9,6,2,11
    flow:hand 7,9,2.2,4 14,12,2,6
    tail 15,4,7
  `),
  // A pup that cannot swim yet.
  lifering: sketch(`
    ball 3,12,10,10 under:pale
    ring 2,10,13,4.6,14 ~accent awning:pale
    flow 12,8,4 21,7,2.6 25,13,1.6
    shape:fan 25,12,11,9,30
    flow -5,17,2.8 -14,20,2.4 -18,26,1.8 z6
    flow 9,16,2.8 13,14,2.4 z12
    head -1,27,10 z3
  `),
  // It stands in the stern, and poles.
  punter: sketch(`
    flow -24,17,0.8 -18,6,2.6 0,3,4 18,6,2.6 25,15,0.8 ~accent z4
    ball 2,19,7,10 ~pale rings:accent
    flow 7,12,3 16,12,3.4 20,14,2 ~dark z-3
    rod -15,48,0.9 -8,0,0.9 ~gold z10
    flow:hand -2,24,2.2 -7,23,2 -12,26,1.8 z8
    flow:hand 7,24,2.2 14,26,2 17,32,1.8
    head 0,35,8.4 z3
  `),
  // All chest, and in full song.
  baritone: sketch(`
    flow -33,36,1 -31,18,2.6 -20,6,4.6 0,3,5.4 20,6,4.6 31,18,2.6 30,28,1 ~accent z7
    box -36,34,3.6,0.9,1 ~gold rank:3,0,-4 z7
    ball 3,22,14,15,11 ~pale rings:accent
    flow 12,13,4 22,20,4.6 24,26,3 ~dark z-5
    rod 24,58,1.1 18,0,1.1 ~gold z12
    flow:hand 13,29,3.2 20,28,2.8 22,34,2.4 z9
    flow:hand -8,30,3.2 -17,33,2.8 -23,42,2.4 z3
    head 1,43,9.6,8 z5
  `),
  tumblet: sketch(`
    ball 7,14,12 swirl:dim
    ring 7,14,13,1,60 ~trim fan:3,60
    shape:leaf 10,26,8,9,30 ~accent
    flow:foot -1,7,2.2 -5,2,2.2 z6 rank:2,14,0
    head -7,17,9 z9
  `),
  // The ball has become its tail.
  driftail: sketch(`
    ball 0,17,12,6.4,6,6
    ball 20,27,11 swirl:dim
    ring 20,27,12,0.9,60 ~trim fan:3,60
    shape:leaf 24,38,8,9,30 ~accent
    flow:foot -7,15,2.6 -14,9,2 -19,4,1.9 z4
    flow:foot -5,14,2.4 -5,7,1.9 -8,2,1.9 z-3
    flow:foot 8,16,3.4 12,9,2 19,3,1.9 z4
    flow:foot 6,15,3 6,8,2 9,2,1.9 z-3
    head -13,25,8.4 z4
  `),
  // It wears what it has drunk.
  ciderkeg: sketch(`
    drum 2,17,13,12,13 ~wood staves:dim
    ring 2,9,13,1.1,8 ~dark rank:2,0,16
    rod -1,14,1.4,12 -3,14,1.4,18 -3,10,1.2,18 ~gold
    flow:foot 8,6,3 10,2,3 both
    flow:hand -9,25,3.4 -18,24,3 -21,32,2.6 z3
    flow:hand 13,25,3.4 21,20,3 19,13,2.6 z3
    head 0,36,10 z3
  `),
  cindrick: sketch(`
    ball 5,11,10,7,7,-12 ridges:dim
    head:feelers -7,16,8.4 z4
    rod 6,10,2.6 15,23,1.5 19,1,0.9 ~accent z7
    rod -3,7,1.1 -7,0,0.9 ~dark z4 rank:2,6,0
    flame 15,11,8,12,50
  `),
  papercrane: sketch(`
    flat -6,14 -1,2 12,4 14,16 4,22 ~pale thick:3
    flat 2,18 14,46 30,44 12,14 ~accent z4 sway
    flat 0,18 -4,44 8,50 8,18 z-5 sway
    flat 10,6 36,24 14,16 ~pale
    flat -2,4 -18,36 -13,38 0,16 thick:2 z3
    ball -16,38,5.4,5 z4
    face:side -16,38,5,4.2 z4
    flat -20,40 -31,33 -19,35 ~trim z4
    place:crown -16,42,5
  `),
  thousandcrane: sketch(`
    flat -8,26 0,14 9,26 0,36 ~pale thick:4
    flat 4,30 22,56 42,58 30,44 ~accent both sway
    flat 4,28 30,44 40,38 20,26 both sway z2
    flat 4,26 20,26 28,16 8,20 ~pale both sway z3
    flat -2,30 -5,52 1,52 3,30 thick:2 z5
    ball -3,54,6,5.4 z6
    face:side -3,54,5.4,4.4 z6
    flat -8,56 -20,50 -7,51 ~trim z6
    flat 0,16 -6,8 0,4 6,8 ~accent rank:3,0,-9
    place:crown -3,58,5
  `),
  // Its tail is the rim of a compass that points the wrong way.
  lodestinger: sketch(`
    disc 12,34,17,1.4 ~pale z-9
    ring 12,34,17,1.8 ~trim z-7
    flat 12,34 8,36 2,54 15,38 ~accent z-5 sway
    flow 12,10,6 28,12,4 35,30,3.2 30,50,2.6 18,57,2.6 coils:dim
    rod 18,57,3 8,56,0.3 ~bone
    ball 2,11,14,7,8 ridges:dim
    rod 0,8,1.4 3,0,0.8 ~dark rank:3,6,0 z7
    flow -8,10,2.4 -20,6,2.4 -26,12,4.4 ~accent z9
    shape:crescent -27,12,14,12,-20 ~accent z9
    flow -8,14,2.4 -20,22,2.4 -22,29,4 ~accent z-3
    shape:crescent -22,29,13,11 ~accent z-3
    head -10,16,8.4 z7
  `),
  saunit: sketch(`
    ball 4,12,11,9,9 ~accent
    disc 5,11,4,1 ~glow z9
    ball 1,22,4,3 ~stone rank:2,6,0
    flow:foot -2,6,2.4 -3,2,2.2 z6 rank:2,13,0
    flow -4,11,4 -10,14,4
    head -13,17,8 z5
    place:top 5,24,5
  `),
  saunaback: sketch(`
    box 7,20,17,12,11 ~accent
    box 9,17,8,5,1 ~glow staves:dark z11
    rod 19,30,3 19,48,3 ~dark
    ball -4,35,5.4,4.4 ~stone rank:3,8,0 z3
    ball 0,41,5,4 ~stone rank:2,8,0
    flow:foot -5,10,4.6 -8,3,4.2 z9 rank:2,26,0
    flow -8,18,5.4 -18,23,5
    head -22,26,9 z6
    place:top 19,49,5
  `),
  steelpan: sketch(`
    ball 2,21,8,11 under:pale
    flow:foot 5,12,3 11,2,2.6 both
    tail 9,15,8
    drum -6,15,13,4,13 ~accent skin:metal z13
    ball -6,19,11,1.6,11 ~pale z13
    flow:hand -4,27,2.4 -14,27,2.2 -17,33,2 z6
    flow:hand 8,27,2.4 17,29,2.2 16,37,2 z6
    rod -17,33,0.8 -25,40,0.8 ~wood z8
    ball -26,41,2.4 ~trim z8
    rod 16,37,0.8 22,46,0.8 ~wood z8
    ball 23,47,2.4 ~trim z8
    head 0,37,9.4 z3
  `),
  // The one that flew far has come back younger.
  twinswifts: sketch(`
    ball -2,33,11,5,5,-8 under:pale
    flat -2,35 6,52 24,56 10,42 6,34 z3 sway
    flat 7,33 24,38 17,32 24,27 ~body
    head -14,35,7 z3
    ball 6,11,11,5,5,8 ~accent under:pale
    flat 6,13 14,24 31,25 14,12 ~accent z3 sway
    flat 15,10 31,12 24,7 30,2 ~accent
    ball -7,12,6.4 ~accent z3
    face:side -7,13,6.4,4.4 z3
    rod -12,11,1.8 -18,10,0.4 ~hair z5
  `),
};
