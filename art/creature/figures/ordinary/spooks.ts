import { sketch } from "../figure";

/** Ghosts and puddles: what has no bones takes the shape of what it haunts. */
export const SPOOKS = {
  threadtail: sketch(`
    flow 2,16,5 6,9,2 16,5,1.2 22,12,1.2,-2 15,16,1.2 13,6,1.2,3 22,1,1
    head -2,23,9
    flow:hand -4,14,1.6 -13,13,1.6 ~accent z4
  `),
  drowser: sketch(`
    flow -4,13,7 8,11,6.4 18,13,4 24,19,0.8
    head -10,17,9,-3,0,24
    ball -10,7,11,3.6,8,-8 ~pale
  `),
  floorshade: sketch(`
    ball 10,1,18,1.6,9
    flow 6,1,7 0,7,5 -3,12,6 melt
    head -5,19,9
    flow:hand 12,1,2 17,8,1.6 15,14,1.6
  `),
  longshade: sketch(`
    ball 12,1,16,1.6,8
    flow 14,1,6 15,14,3.4 9,27,4.6 0,34,6.4 melt
    head -6,38,8.4,-3,0,-10 square
    flow:hand 2,30,2.2 -10,22,1.6 -21,21,1.8 z4
    flow:hand 7,32,2.2 19,38,1.6 24,31,1.8
  `),
  echoes: sketch(`
    head -12,20,10
    flow 1,8,1 6,20,2 1,32,1 ~accent
    flow 9,3,1 15,20,2 9,37,1
    flow 17,-2,1 24,20,2 17,42,1 ~accent
  `),
  wailer: sketch(`
    flow 0,18,7 10,14,5.6 18,19,3 25,16,0.6
    flow 2,14,4 9,5,3 18,5,0.6 melt
    head -4,24,9,-3,0,14
    flow:hand -4,14,1.8 -13,13,1.6 -15,19,1.6 z5
  `),
  serenade: sketch(`
    box 0,11,19,11,1.6 ~pale z-3
    flat -19,22 0,40 19,22 ~accent z-4 through
    flow 0,12,5 0,24,4
    head 0,33,8 z2
    box 0,9,19,9,1.2 ~pale z5
    rod -18,17,0.6 0,7,0.6 18,17,0.6 ~accent z7
    ball 0,7,3,3,1 ~trim z8
    flow:hand -3,23,1.8 -11,20,1.6 -16,24,1.6 z7
    flow:hand 3,23,1.8 12,25,1.6 17,32,1.6
  `),
  snowprint: sketch(`
    flat 0,20 -12,2 -4,4 0,1 4,4 12,2 thick:4
    head 0,25,8.6
    place:wings 0,17,8
  `),
  filament: sketch(`
    ball 0,30,12,13
    drum 0,18,5,4,9 melt
    ball 0,30,11 melt
    face:flat -1,30,11,6.2
    drum 0,11,5,3.4,5 ~steel ridges:dim
    rod 0,8,1.6 7,4,1.6 9,10,1.4 17,3,1.2 20,9,0.6 ~glow
    rod 16,38,1 21,42,0.6 ~glow both
    rod 0,46,1 0,52,0.6 ~glow
  `),
  longscroll: sketch(`
    box 0,23,8,9,1.4 ~pale ridges:dim
    box 4,9,8,7,1.4,-32 ~pale ridges:dim
    box 15,3,9,1.2,6 ~pale
    disc 24,5,4.6,7 ~pale swirl:dim
    head -1,37,8.6 z2
    flow:hand 7,27,2 15,25,1.8 17,31,1.8 both
  `),
  receiver: sketch(`
    flow -12,36,4 -14,46,4 0,51,4.4 14,46,4 14,40,4
    drum 14,36,8,3.4,4
    ball -12,29,10,9
    face:flat -13,29,9,6
    flow 14,32,1.2 19,27,1.2 11,24,1.2,3 17,19,1.2 8,17,1.2,3 12,11,1.2 3,11,1.2,3 5,4,1.2 -6,4,1.2 ~dark
  `),
  threedots: sketch(`
    ball -14,14,11
    face:flat -15,14,11,6.2
    ball 6,12,7
    ball 21,10,5.4
  `),
  dustsheet: sketch(`
    drum 0,12,14,9,8 staves:dim
    ball 12,4,4,3 both melt
    ball 0,3,4,3 z11 melt
    head 0,24,8.6
    flow:hand 7,18,2.6 16,22,1.6 both
  `),
  smoketale: sketch(`
    rod -6,2,2.6 16,5,2.6 ~wood z3
    rod -6,6,2.6 17,2,2.6 ~wood z-2
    flame 5,5,14,14
    flow 6,12,2 14,21,3.4 9,29,5.4 0,33,6
    head -4,38,8.6 z2
    flow:hand -3,29,2 -13,25,1.8 -19,28,1.8 z4
    flow:hand 10,31,2 19,36,1.8 21,42,1.8
  `),
  speech: sketch(`
    ball 0,27,20,14,9
    flat -2,18 -17,2 -13,19 thick:4 melt
    ball 0,27,12,12,9.4 melt
    face:flat -2,28,9.4,7
    flow:hand 18,24,1.8 25,21,1.8 ~accent
    flow:hand -18,26,1.8 -25,29,1.8 ~accent
    place:crown 3,40,8
  `),
  grate: sketch(`
    box 0,10,15,1.4,8 ~steel
    rod -14,3,1.2 -14,22,1.2 ~steel z8 rank:5,7,0
    flame 0,10,24,20 z-3
    flow 0,12,7 0,24,6
    head:feelers -1,32,8.6 z3
    flow:hand 5,24,2 16,27,1.6 21,35,1.6 both
  `),
  webbed: sketch(`
    rod 0,22,0.7 0,44,0.7 ~pale z-4 through
    rod 0,22,0.7 19,33,0.7 ~pale z-4 both through
    rod 0,22,0.7 19,11,0.7 ~pale z-4 both through
    rod 0,38,0.7 14,30,0.7 14,14,0.7 0,6,0.7 ~pale z-4 both through
    drum 0,10,8,5,4
    head 0,22,8.4 z2
  `),
  sulk: sketch(`
    flow 16,16,0.6 15,6,2.6 5,6,6
    ball 0,14,11,11 melt
    face:flat -3,14,11,5.8
    flow:hand -9,12,2 -15,9,1.8 -17,4,2
    place:crown 0,24,8
  `),
  seether: sketch(`
    flow 4,1,0.8 -5,6,2.6 4,12,4.6 0,22,9
    head -1,29,8.6
    flow:hand 7,23,3 18,20,2.6 21,29,3.4 both
  `),
  emptycoat: sketch(`
    drum 0,19,11,11,8
    rod 0,29,0.6,8 0,9,0.6,11 ~accent
    head 0,35,8
    flow:hand -7,27,3.4 -17,24,3.2 -24,30,2.4
    flow:hand 7,27,3.4 17,21,3.2 13,14,2.4,6
    flat 6,12 20,2 9,5 2,0 0,9 ~accent thick:2
    place:wings 0,28,6
  `),
  marionette: sketch(`
    rod -17,56,1.4 17,52,1.4 ~wood
    rod -16,55,0.5 -18,32,0.5 ~pale
    rod 16,52,0.5 17,21,0.5 ~pale
    drum 0,19,7,7,4.6 ~accent
    head -1,33,8,-3,0,16
    flow:hand -4,24,1.6 -13,23,1.5 -18,31,1.6
    flow:hand 4,24,1.6 13,27,1.5 17,20,1.6
    flow:foot -3,13,1.8 -11,12,1.6 -11,4,1.8
    flow:foot 3,13,1.8 4,6,1.6 9,1,1.8
  `),
  geyser: sketch(`
    drum 0,2,14,2,14 ~dark
    drum 0,13,6,11,10 ~trim staves:dim
    ball 0,28,14,10
    face:flat -1,28,10,6.4
    drum 2,41,15,1.6,15,16 ~steel checks:dim
    flow 10,22,3 20,24,2.6 25,16,1 ~trim both
  `),
  pothole: sketch(`
    drum 0,1.4,19,1.4,19 ~stone
    ring 0,3,13,2,8 ~dark
    ball 0,6,11,10
    face:flat -1,10,10,5.4
    flow:hand 9,5,2,6 14,4,2,10 both
    place:crown 1,15,7
  `),
  sinkhole: sketch(`
    box -17,6,9,2,8,-32 ~stone
    box 18,7,9,2,8,38 ~stone
    flow 3,1,9 4,14,7 -1,26,10
    face:flat -2,27,10,6.4
    flow:hand -6,19,3 -17,21,2.6 -21,27,2.6
    flow:hand 8,19,3 17,19,2.6 21,15,2.6
    place:crown 0,35,8
  `),
  mudtongue: sketch(`
    ball 0,2,17,3,11
    flow 4,2,8 6,11,6 0,20,9 melt
    face:flat -2,21,9,5.8
    flow:hand -5,13,2.4 -14,14,2 -15,22,2
    flow:hand 9,14,2.4 17,17,2 15,24,2
    place:crown 1,28,7
  `),
  bogbelch: sketch(`
    ball 0,9,24,10,14
    face:flat -3,11,14,7
    ball 11,23,8 ~pale
    ball -10,24,5 ~pale
    ball 21,36,4 ~pale
    flow:hand -20,8,3 -27,14,2.6 -26,22,2.6
    place:crown 0,18,7
    place:top 18,13,5
  `),
  leftovers: sketch(`
    box 0,7,16,7,9 ~accent rim:trim
    box 19,22,1.6,11,9,20 ~accent
    ball -2,22,13,12,9
    face:flat -3,24,9,6.4
    flow -12,15,4,5 -18,10,3,7 -19,2,3.6,7 melt
    flow:hand -11,25,3 -21,30,2.4 -22,36,2.4
    place:crown 0,33,7
  `),
  flosscone: sketch(`
    drum 2,9,0.8,9,5,-8 ~pale rings:accent
    ball 0,26,13,11
    ball 8,33,7 melt
    ball -7,34,6 melt
    ball 0,26,11,10,11.4 melt
    face:flat -1,26,11.4,6
    place:crown 2,38,7
  `),
  corked: sketch(`
    drum 17,5,5,5,5,-50 ~water
    drum 10,11,2.4,4,2.4,-50 ~water
    flow 8,13,1.6 0,18,4 -2,26,8
    ball -12,32,9,7 melt
    ball 11,34,10,8 melt
    ball 0,41,9,7 melt
    ball -1,32,12,10 melt
    face:flat -2,32,10,6.4
    flow:hand 17,34,2 24,40,2 ~accent both
  `),
  phantom: sketch(`
    flat 0,34 24,40 30,20 22,24 18,6 10,14 4,0 -2,16 ~accent fins:dim z-3
    flow 2,4,0.6 -2,14,4 -4,28,6
    head -6,38,8.4 square
    flow:hand -7,28,2.4 -17,27,2 -23,33,1.8 z3
    flow:hand 0,29,2.4 13,34,2 23,39,1.8
  `),
  bench: sketch(`
    box 0,10,18,10,7 ~wood staves:dim
    box 0,20,20,1.4,8 ~wood
    ball 0,25,9,7
    head 0,35,8 z2
    flow:hand -7,26,2.6 -16,28,2.2 -20,33,2
    flow:hand 7,26,2.6 15,24,2.2 13,23,2,6
  `),
  taleteller: sketch(`
    drum 0,4,4,19,4,90 ~wood
    flame 19,6,11,15
    flame -19,6,8,10
    ball 3,16,9,10
    flow:foot -2,11,3 -11,14,2.6 -12,4,2.2 z6
    head -1,33,8.4 z2
    flow:hand -3,21,2.2 -13,21,2 -20,26,1.8
    flow:hand 9,22,2.2 18,28,2 19,38,1.8
  `),
};
