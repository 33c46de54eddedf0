import { sketch } from "../figure";

/** Long bodies, each laid out in the line that its idea draws. */
export const SERPENTS = {
  hoseloop: sketch(`
    flow:snake 30,4,2 20,4,3,-4 6,8,3.4,-5 4,22,3.4,-4 16,25,3.4 19,12,3.4,4 6,4,3.4,5 -8,5,3.4,4 -12,13,3.4,3
    head -13,20,8.4 z3
  `),
  hosereel: sketch(`
    disc 10,17,15,1 ~trim z-4
    ring 10,17,11,3.4
    ring 10,17,5,3 z2
    rod 0,0,1.4 10,17,1.4 20,0,1.4 ~steel z6
    flow:snake 18,8,3 4,5,3.4,2 -10,7,3.4,2 -16,16,3.4,2 -12,26,3.4,2 -15,34,3.4,2
    head -17,39,7.6 z3
    tail 22,10,6
  `),
  joss: sketch(`
    drum 4,3,6,3,10 ~trim
    flow:snake 16,24,1.2 13,15,2.4 5,8,3.6 -4,11,3.8 -3,19,3.6
    head -5,26,8
  `),
  censer: sketch(`
    drum 0,3,7,3,12 ~trim
    flow:snake 20,30,1.4 17,17,2.4,-4 4,9,3.4,-6 -11,12,3.6 0,15,3.6,8 9,19,3.6 0,22,3.4,-6 -7,26,3.4 -1,29,3.2,5 4,34,3.2 -1,40,3.2
    head -3,45,7.4
  `),
  noodle: sketch(`
    flow:snake 24,3,2.4 19,13,2.8 14,3,2.8 9,14,2.8 4,3,2.8 -2,14,2.8 -7,4,2.8 -13,11,2.8
    head -15,18,8
  `),
  noodlebowl: sketch(`
    drum 0,7,8,7,17 ~accent rim:trim
    rod -4,44,0.9 24,52,1.2 ~wood z-3
    rod -4,41,0.9 25,46,1.2 ~wood z3
    flow:snake 21,8,2 16,17,2.6,3 12,18,2.8 11,40,2.8 7,46,2.8 4,38,2.8 3,15,3,3 -6,15,3.2,4 -10,22,3.2,3
    head -11,28,8 z4
  `),
  overhand: sketch(`
    flow:snake 14,2,1.8,-2 6,10,3,-3 -8,20,3.4,-3 -17,15,3.4 -12,6,3.4,3 12,6,3.4,3 17,15,3.4 9,20,3.4,2 1,17,3.4,5 -2,24,3.4,5
    head -3,31,8.4 z5
  `),
  eightknot: sketch(`
    flow:snake 24,3,2 8,4,4,-3 -8,8,4.4,-4 -8,18,4.4 6,22,4.4,6 18,28,4.4,2 14,38,4.4,-3 4,32,4.4,-6 12,13,4.4,-3 3,9,4.2,5 -10,28,4,7 -11,37,4,4
    head -13,43,8 z4
  `),
  leechlet: sketch(`
    drum 16,1.4,5,1.4,3 ~accent
    flow:snake 16,2,2.6 16,12,4.6 8,21,6 -3,17,5 -8,10,4
    head -11,9,7.6 z3
  `),
  leech: sketch(`
    drum 4,1.6,8,1.6,4 ~accent
    flow:snake 4,2,3 7,11,9 6,22,10 -1,32,6 -5,37,4.6 bands:dim
    flow:hand -2,27,2.2 -11,23,2 -16,15,2.2 z7
    flow:hand 11,27,2.2 19,30,2 23,37,2.2
    head -7,42,7.6 z4
  `),
  brushmark: sketch(`
    flow:snake 26,3,1 16,5,2.6 12,12,4 20,19,4.6 12,24,5.2 -2,21,5
    head -8,22,8.4 z2
  `),
  inkcircle: sketch(`
    flow:snake -12,12,1 -2,3,2.6 14,4,4 24,18,4.8 19,35,5 4,41,4.6 -7,37,4
    head -12,34,8 z3
    flow:hand 16,34,2,3 11,26,1.6,5
  `),
  inkscroll: sketch(`
    flow:snake 26,4,1.2 14,2,3 -4,5,4.4 -8,14,4.8 6,19,5 21,26,5 19,39,4.8 4,42,4.4 -6,40,4
    head -12,42,8.4 z3
    flow:hand 8,40,2.2,3 -2,29,1.8,5 -14,25,1.6,5
    flow:foot 0,6,2.2,3 -14,2,1.8,4
  `),
  sconce: sketch(`
    flow:snake 18,22,1.6 20,11,2.6 10,4,3.4 -2,5,3.6 -8,12,3.6
    head -9,19,8.4
    drum 18,24,2,1,5 ~trim
    drum 18,28,2,4,2 ~pale
    flame 18,32,5,7
  `),
  candelabra: sketch(`
    drum 0,2,9,2,3 ~trim
    flow:snake 0,4,2.6 0,14,4 0,24,3.6 0,31,3.4
    head -1,37,8
    flow 0,13,2.2 11,11,2 19,18,1.8 19,24,1.6 both
    drum 19,25,2,1,5 ~trim both
    drum 19,29,2,4,2 ~pale both
    flame 19,33,5,8 both
  `),
  chandelier: sketch(`
    flow:snake 2,0,1.4 -3,7,3 3,14,4 0,26,4.4 0,36,4
    head -1,42,8.4 z2
    ring 0,17,21,3.2,8
    flow 0,30,1 10,22,1 20,19,1 ~trim both
    drum 22,25,2,5,2 ~pale both
    flame 22,30,5,8 both
    drum 11,22,2,4,2 ~pale z18 both
    flame 11,26,4,6 z18 both
    gem 21,8,2.6,5 ~ice both
    gem 11,6,2.4,4 ~ice z16 both
  `),
  carpetroll: sketch(`
    disc 12,12,12,7 swirl:dim
    box -4,1.6,16,1.6,7 rim:trim
    flow:snake 0,2,2 -12,3,3.4 -17,10,3.6
    head -18,17,8 z2
  `),
  staircarpet: sketch(`
    box 6,4,20,4,7 ~pale
    box -1,12,13,4,7 ~pale
    box -7,20,7,4,7 ~pale
    flow:snake 32,2,2 26,9,3.4,5 16,11,3.8,5 12,18,3.8,5 3,19,3.8,5 -1,27,3.8,5 -9,29,3.8,4 -10,37,3.6,3
    head -11,43,7.6 z3
  `),
  garland: sketch(`
    flow:snake 22,2,1.6 21,16,3 14,29,3.6 2,33,3.6 -9,27,3.4 -13,19,3.2
    head -14,13,8 z3
  `),
  limbo: sketch(`
    flow:snake 26,3,1.4 16,5,3 6,3,3.6 -4,4,3.6 -10,7,3.4
    head -14,11,8,-3,0,20
    rod 0,0,1 0,17,1 22,17,1 22,0,1 ~trim bands:pale z-5
  `),
  backbend: sketch(`
    rod 22,0,1.2 22,34,1.2 -22,34,1.2 -22,0,1.2 ~trim bands:pale z-7
    flame 22,35,7,10 z-7 both
    flow:snake 27,8,1.6 18,4,3.6 7,5,4.6 9,17,4.6 -1,22,4.4 -8,19,4
    head -12,19,8.4,-3,0,-20 z4
  `),
  comma: sketch(`
    flow 4,0,0.6 11,7,2.6 12,16,5 6,22,6
    head 0,23,9.6 z2
  `),
  query: sketch(`
    ball 4,4,4.6 ~accent
    flow:snake 4,13,2.4 5,20,3.8 15,28,4.2 16,40,4.2 5,47,4.2 -5,44,4
    head -8,38,8 z3
  `),
  exclaim: sketch(`
    ball 2,5,5.4 ~accent
    flow:snake 2,15,2 1,26,5 0,38,7.4
    head -1,47,8.6 z2
  `),
  neonzig: sketch(`
    rod 22,26,1.4 20,4,2.6 8,17,2.8 2,3,2.8 -9,15,2.8
    head -12,21,8
  `),
  rattle: sketch(`
    flow:snake 12,15,2 9,7,2.8,-3 -2,4,3.6,-5 -9,4,3.8 0,4,4,6 6,6,3.8,3 -1,10,3.6
    head -4,17,8 z3
    ball 16,22,7,8,7,24 ~trim rings:pale
  `),
  maracas: sketch(`
    flow:snake 12,3,2 2,4,4.4 -8,8,4.6 3,15,4.6 4,23,4.4 -1,30,4
    head -2,36,8
    flow 3,20,2.2 14,22,1.8 19,30,1.4 both
    ball 21,36,6,7.4,6,20 ~trim rings:pale both
  `),
  twoheads: sketch(`
    flow:snake 17,30,3.6 20,18,4 12,5,4.4 -4,5,4.4 -15,14,4.4 -13,26,4
    head -14,32,8.4
  `),
  moebius: sketch(`
    flow:snake -8,26,2.6,-4 -22,26,3.6,-3 -26,14,4 -14,9,4,4 0,18,4,5 14,28,4,3 26,22,4 20,9,4,-3 6,14,4,-5 -2,26,3.8,-3
    head -4,33,8 z3
  `),
  banana: sketch(`
    flow:snake 24,28,1.6 20,14,5 7,7,6.6 -7,10,6.4 -14,20,5.4
    head -15,29,7.6 z2
    flow -12,20,3.4 -22,20,3.4 -27,10,0.8 ~pale z3
    flow -11,20,3.4 -2,23,3.4 4,17,0.8 ~pale z6
  `),
  windsock: sketch(`
    rod -24,0,1.2 -24,46,1 ~wood
    ball -24,47,2.4 ~trim
    flow:snake 28,24,3 20,32,4 9,28,5.4 -2,33,6.6 -8,33,6.6
    head -12,34,8.4 z2
  `),
  // It swims across the sky and trails the lights below it.
  curtainlight: sketch(`
    flow:snake 34,56,1.2 25,45,3 12,52,4 -2,42,4.6 -16,47,4.6
    head -22,50,9 z4
    flat -15,46 -2,41 12,51 25,44 33,53 35,22 27,12 21,22 12,17 6,1 -3,11 -14,5 ~accent tips:glow z-2
    rod -9,42,1 -9,18,0.5 ~pale z1 rank:2,9,-3
    rod 10,48,1 10,26,0.5 ~pale z1 rank:3,9,-1 fine
  `),
  starwheel: sketch(`
    flow:snake 4,22,1.2 11,26,2 15,17,2.8 5,9,3.4 -8,16,3.8 -5,33,4 12,40,4 26,28,4.2 24,8,4.2 4,-2,4.2 -16,5,4 -21,22,3.8
    head -21,30,8 z3
  `),
  dipper: sketch(`
    rod 26,34,1.4 16,36,2 8,29,2.4 1,22,2.8 3,6,3 -15,4,3.2 -18,18,3.2
    head -18,25,7.6
    gem 26,34,4,4 ~glow z2
    gem 16,36,4,4 ~glow z2
    gem 1,22,4,4 ~glow z3
    gem 3,6,4,4 ~glow z3
    gem -15,4,4,4 ~glow z3
  `),
  wreckhole: sketch(`
    flat 30,17,1 -2,14 -9,16 -6,3 2,0 22,0 ~wood ridges:dim thick:8
    rod 17,14,1.5 17,38,1.1 ~wood z-3
    sheet 17,37 30,31 17,24 ~pale thick:1 z-3 sway
    disc 2,8,6.4,1 ~dark z9
    disc 15,8,2.6,1 ~gold z9
    flow:snake 22,4,1.6,3 10,7,3.4,1 2,9,4.6,9 -9,15,4.6,11 -12,27,4.2,9
    head -14,35,8.8 z8
  `),
  prow: sketch(`
    flat 26,2 0,2 -8,12 -9,18 28,17 ~wood ridges:dim thick:5
    flow:snake 26,22,1.6,4 18,10,3.4,5 4,9,4.4,5 -8,17,4.4,4 -14,29,4,3
    head -17,35,8 z3
  `),
  olmring: sketch(`
    flow:snake -2,12,1.6 8,4,3 20,8,3.6 20,22,3.8 6,27,4 -6,25,4
    head -12,28,8.4 z2
    flow:hand 2,25,1.6,3 0,17,1.2,5
    flow:hand -6,23,1.6,3 -13,14,1.2,5
  `),
  loops: sketch(`
    ring 21,1,6,2,8 ~wood
    ring 6,1,6,2,8 ~wood
    ring -12,1,7,2.4,8 ~wood
    flow 21,1,4 20,12,4.4 13,17,4.4 7,12,4.6 6,1,4.6
    flow:snake -11,1,4.6 -9,10,5 -10,19,4.6
    head -12,26,8.4
  `),
  gorge: sketch(`
    box 17,11,7,11,7 ~accent ridges:dim
    box -10,6,8,6,7 ~accent ridges:dim
    flow:snake 28,12,1.6,5 20,26,3.6 10,21,4.4,3 4,6,4.6,5 -4,15,4.6,3 -10,22,4.4 -10,29,4
    head -12,35,8
  `),
  auger: sketch(`
    ring 0,1,9,2.6,8 ~wood
    flow:snake 0,0,0.4 3,6,2.4,2 -5,11,3.6 0,15,4.4,7 9,19,5 0,23,5.4,-7 -12,28,6 -1,32,6,7 3,38,5 ~steel coils:dim
    head 0,46,11 z3
  `),
  swoop: sketch(`
    flow:snake 26,44,1.4 14,42,3 14,30,4 20,20,4.6 12,9,4.8 -2,10,4.6 -8,14,4.2
    head -14,15,8.4 z3
    place:wings 4,16,8
  `),
  muffler: sketch(`
    flow:snake 22,3,1.4 10,4,3.6 -2,4,4.6 0,12,4.4 0,24,4.2 0,33,4
    head -1,39,8
    ring 0,14,5,3,8 ~accent awning:pale
    ring 0,20,5,3,8 ~trim
    ring 0,26,5,3,8 ~accent awning:pale
    flow 4,26,2.4 14,24,2.6 22,28,2.6 ~accent bands:pale
  `),
  flex: sketch(`
    flow:snake 14,4,1.6 4,3,2.6 -4,7,3 6,12,3.2,3 12,18,3.2 3,21,3.4
    head -3,27,8.4 z2
  `),
  // It suns itself on the first rock that it has left standing.
  gulch: sketch(`
    drum 2,8,13,8,10 ~accent layers:pale
    flow:snake 19,3,1 16,14,2.4,3 7,19,3.8,3 -3,19,4,3 -6,25,3.8,3
    head -7,31,8.6 z4
  `),
};
