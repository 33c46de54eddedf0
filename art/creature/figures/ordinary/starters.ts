import { front, side } from "../figure";

const WATER_CLOCK = `
  ball 6,34,15,9,8,-10 top:accent
  flow -5,37,5 -13,46,3 -8,56,2.8 -12,63,3 join
  rod 5,27,1.4 5,2,1.2 ~trim
  rod 8,27,1.4 17,19,1.2 6,15,1.2 ~trim z3
  shape:blade -8,69,20,17,64 ~accent fan:2,26 sway
  dome -34,42,8,6,8,180 ~trim
  thing:drop -34,46,3.4 fine
  dome -26,12,12,9,11,180 ~trim
  flow -31,37,1.4 -28,26,1.6 -27,12,2.4 ~water
  head -13,65,8,-12,6
`;
const BEACON = `
  ball 0,17,19,10,12 under:pale
  rod 14,13,2.4 25,11,2 28,0,1 both row:2,-7,0
  flow 16,20,3 27,23,3 32,30,4 both
  shape:crescent 31,29,24,19 both z3
  shape:blade 29,30,26,13,-20 ~pale both z2
  face 0,18,14,7
`;
const MARMOT = `
  ball 8,20,15,19,13 bib:pale
  ball 12,4,11,4,5 ~pale both z9
  flow 20,10,5 32,14,6 36,28,4 end:pale sway
  shape:leaf 3,48,15,23,-20 ~pale fan:6,36 z-3
  arm 2,28,3.2 -6,22 -12,26 z11
  head 1,45,11,0,4 z4
`;
const CANARY = `
  ball 0,38,9,12,8 bib:pale
  ring 0,25,4,1.2 ~dark
  box 0,12,7,8,6 ~glow
  drum 0,21,10,2.4,4 ~trim
  drum 0,3,9,1.6,9 ~trim
  head 0,54,10 z4
`;
const MILL = `
  ball -8,22,13,18,11 under:pale
  leg -8,12,4 -13,0 both z7
  ball 16,5,17,4,8 ~accent ribs:dim
  arm:fist -12,30,3.6 -23,25 -30,31 z9
  head -14,46,10.5,0,4 z5
`;

/** The last stages of the first partners of the first four generations, and what they can become beyond that. */
export const EARLY_STARTERS = {
  // The maze has grown over it, with a tower at the heart.
  mazeboar: front(`
    ball 0,19,20,14,11
    box 0,42,42,10,6 ~accent bricks:dim z-9
    box 36,26,8,26,6 ~accent bricks:dim both z-8
    ball 36,58,7.5 ~accent both z-8
    drum 0,54,11,14,10 ~stone bricks:dim z-12
    drum 0,74,15,7,0.6 ~trim z-12
    thing:flower 36,34,6 ~trim z0 through both
    leg 14,18,7 19,0 both z8
    shape:leaf 0,32,19,25,-100 ~leaf fan:6,40 z10
    flow 7,23,3.8 19,22,3.4 26,32,2.6 22,46,0.4 ~bone both z19
    head 0,33,14,-4,0 z12
  `),
  // It wears the whole rescue ship, and hauls in the ring.
  rescueship: front(`
    ball 0,32,18,18,13 bib:pale
    dome 0,20,40,20,18,180 ~accent hoops:pale
    drum 24,40,5,20,5,8 ~trim top:dark both z-9
    ball 28,66,7,5 ~pale both z-9 fine
    arm 15,38,4.6 27,30 33,24 both z8
    disc -20,12,3,1 ~trim z17 row:2,40,0
    thing:anchor 0,5,7 z22
    head 0,54,11.5 z6
  `),
  // It stands on one leg and plays the longest of its own joints.
  flautist: front(`
    rod 0,24,7 0,40,8.5 breast:pale
    rod 6,30,2.8 20,68,2.6 ~accent coils:pale both z-9
    shape:blade 19,64,30,20,20 ~accent fan:3,34 both z-9 sway
    rod 3,22,3.8 5,11,3 3,1,3.4 coils:dim
    rod -3,22,3.8 -18,17,3 -5,10,2.8 coils:dim z3
    shape:leaf 0,27,17,20,116 ~accent fan:4,43 z8
    arm -7,39,2.8 -20,33 -20,43 z5
    arm 7,39,2.8 17,32 10,41 z7
    rod -38,38,2.2 18,43,2.2 ~trim coils:dark z17
    flow -34,38,1 -38,30,1.4 -35,22,2 ~pale z16 sway fine
    head 0,52,11 z3
  `),
  // A whole grove of pipes sounds with it.
  pipegrove: front(`
    rod 0,22,8 0,40,9.5 breast:pale
    rod 13,4,4 15,76,4 ~accent coils:pale both z-10 row:4,9.5,0,0.8
    shape:blade 16,74,26,16,30 ~leaf both z-8 row:4,9.5,-13 sway
    flow 4,18,5.4 20,14,4.4,4 2,8,3.4,12 both z3
    shape:leaf 0,42,17,19,104 ~trim fan:5,38 z9
    arm -8,39,3 -21,33 -20,43 z7
    arm 8,39,3 18,32 11,41 z9
    rod -36,39,2.4 22,43,2.4 ~trim coils:dark z19
    head 0,53,11.5 z6
  `),
  // The long cloth of the dance rears up, with more feet under it than a lion has.
  liondance: side(`
    flow -14,38,10 -4,26,10 12,22,10 26,22,8 bands:accent
    ball -6,16,4.4 ~pale rank:5,8.5,-1 z9
    leg 0,16,4 -6,0 both z6
    leg:hind 24,17,4 30,0 both z6
    flow:hand -16,33,4 -28,28,3.2 -35,35,3 z6
    flame 32,25,17,27,24
    shape:ear -2,34,12,11,30 ~trim row:3,10,-3,0.9
    flame -27,53,17,19,-74 about:-16,50 fan:5,46 z2
    thing:bell -19,35,6 z14
    head -19,51,12.5,2,2 z8
  `),
  // Up on the poles, the cloth has grown as long as a dragon's.
  poledance: side(`
    flow -16,42,10 -4,28,10 16,28,9 30,42,8 26,60,6.4 12,66,4.6 bands:accent
    ball -8,20,4.2 ~pale about:8,44 fan:6,-23 z9
    rod -6,0,2.4 -6,14,2.4 ~accent row:2,26,0
    drum -6,13,6,1.6,6 ~trim row:2,26,0
    flame 13,65,19,23,-56
    flow:hand -18,36,4.4 -31,29,3.4 -39,35,3.2 z7
    flame -31,55,19,22,-74 about:-19,52 fan:4,42 z-2
    thing:bell -22,36,7 z15
    head -23,53,13,2,2 z9
  `),
  clepsydra: side(`${WATER_CLOCK}
    shape:blade 0,38,36,36,72 tips:accent z8 fan:3,16,0.9 sway
  `),
  // Its wings open into a dial of falling water.
  waterdial: side(`${WATER_CLOCK}
    shape:blade 6,38,40,42,4 ~water tips:pale z-4 fan:6,25,0.98 sway
  `),
  // Two masts, all sails set, and a broadside under either arm.
  manofwar: front(`
    flow 0,22,12 0,36,14 breast:pale
    rod 29,14,1.8 33,76,1.4 ~wood both z-10
    sheet 32,72 47,70,1 49,58 44,48,1 16,50,1 20,60 17,73,1 ~accent rays:dim both z-9 sway
    dome 0,20,40,20,15,180 ~trim layers:dim
    rod -39,20,1.8 39,20,1.8 ~gold z14
    rod 20,30,5 40,35,6 ~steel skin:metal both z6
    flame 44,35,11,12,76 both z6 fine
    flow:hand 13,42,6 23,42,5 29,41,4,6 both z3
    thing:anchor 0,3,9 ~gold z17
    shape:leaf 0,46,18,19,100 ~accent fan:5,40 z12
    head 0,54,11.5 z7
  `),
  beacon: front(`${BEACON}
    drum 0,39,10,14,7 ~pale hoops:body skin:stone z-3
    drum 0,54,8,2,11 ~trim z-3
    flame 0,55,18,22
  `),
  // The light has come on.
  pharos: front(`${BEACON}
    drum 0,40,12,15,7 ~pale hoops:body skin:stone z-3
    ball 0,61,7 ~glow z-3
    drum 0,72,10,5,0.6 z-3
    flat 5,61 46,74 46,50 ~glow both sway z-9
  `),
  // It runs on the water, one wing's length ahead of the storm.
  petrel: side(`
    ball -6,32,16,9,8,-12 under:pale
    flat -8,36 -2,60 30,80 24,66 28,60 19,54 21,47 11,43 8,34 tips:pale z6 sway
    flat -12,38 -20,58 -6,80 -5,62 0,50 tips:pale z-8 sway
    flat 6,36 40,46 26,35 42,27 6,28 ~accent z1
    rod -4,26,2 -12,17,1.4 -20,9,1.4 ~trim z4
    rod 0,26,2 8,18,1.4 18,15,1.4 ~trim z-2
    flow -34,3,1 -18,4,4.4 8,4,4.4 30,8,6 38,18,4 30,22,1.6 ~water z2
    ball -26,10,2.6 ~pale row:2,-7,4,0.7 fine
    head -23,39,10,-4,10 z4
  `),
  // The storm that it foretold is its wings.
  stormfront: front(`
    ball 0,34,10,14,9 bib:pale
    flat 5,44 22,62 48,74 44,58 37,57 35,46 27,47 22,37 7,28 tips:accent both sway z-3
    ball 13,53,7,6.4 ~pale both z2 row:4,10,6.5,0.9
    flat 24,44 35,46 31,31 39,32 27,4 28,23 20,22 ~glow both z-9 sway
    flat 0,26 14,2 4,11 0,8 ~accent both z-3
    rod 4,22,1.8 7,14,1.4 ~trim both z5
    head 0,50,10.5,-3,8 z6
  `),
  marmot: side(`${MARMOT}
    flow -8,37,1.2 -20,22,2 -30,7,3 -38,8,4.4 -40,15,6 ~trim z12
  `),
  // One whistle brings the slope down.
  avalanche: side(`${MARMOT}
    gem 26,44,9,26,20 ~ice top:pale z-8 about:14,14 fan:3,-24
    flow -8,37,1.2 -22,24,2.4 -35,26,4.6 -37,42,9 ~trim z12
    thing:snow -37,56,7 ~pale fine
    ball -18,4,9,6 ~pale row:3,-10,-1,0.75
  `),
  // It carries the lamp ahead of the shift, with its own fire for a wick.
  lampbird: side(`
    ball -4,44,14,11,9,-20 under:pale
    shape:blade 0,48,40,36,8 tips:accent fan:4,21,0.92 z8 sway
    shape:blade -8,50,36,32,-14 ~accent z-7 sway
    flame 6,38,15,34,112 z-2 sway
    rod -8,35,1.5 -12,27,1.3 ~trim both z2
    ring -12,25,4,1.3 ~trim
    box -12,11,8,8,7 ~glow
    drum -12,20,11,2.4,4 ~trim
    drum -12,2,10,1.6,10 ~trim
    head -18,55,10.5,-3,6 z4
  `),
  // The gas that it warned of has caught.
  firedamp: front(`${CANARY}
    flame 6,38,26,44,58 both z-8
    flame 6,34,16,30,116 both z-9
  `),
  // It has come up out of the pit, and is the day.
  daybreak: front(`${CANARY}
    shape:blade 0,42,40,42,22 ~accent tips:pale both sway z-9 fan:6,24,0.96
  `),
  // The cage has grown into the pithead.
  pithead: front(`${CANARY}
    rod 32,0,2.4 20,70,2 0,80,2 ~trim both z-8
    rod 30,12,1.2 -24,44,1.2 ~trim both z-10 fine
    shape:leaf 6,42,26,36,60 tips:accent both sway z-3 fan:3,24,0.88
  `),
  miller: side(`${MILL}
    ring 14,36,17,2.4 ~wood z-3
    rod 14,36,1.4 14,56,1.4 ~wood fan:8,45 z2
    box 14,58,4,3,4 ~trim about:14,36 fan:8,45 z2
    flow 36,48,1.5 39,30,3 36,8,4 ~water fine
  `),
  // Iron paddles, and it rides the race inside them.
  turbine: side(`${MILL}
    ring -4,36,33,3 ~trim skin:metal z-4
    shape:crescent -4,70,22,13,50 ~water about:-4,36 fan:10,36
  `),
  // The hedge has been clipped into walls, and its tusks are roots.
  mazehog: side(`
    ball 4,22,25,14,13 under:pale
    ball -9,27,15,17,14 join
    leg -12,16,5.4 -18,0 both z8
    leg:hind 19,18,5.2 25,0 both z8
    box -3,45,11,11,13,-8 ~accent bricks:dim
    box 14,39,10,9,14,6 ~accent bricks:dim z1
    box 28,30,7,8,12,20 ~accent bricks:dim z1
    ball -4,61,7 ~accent
    thing:flower 0,44,6 ~trim z15 rank:2,19,-9,0.85
    shape:leaf -20,30,17,20,30 ~leaf fan:5,36 z11
    flow -31,17,3 -41,19,2.6 -44,32,0.4 ~bone both z9
    head -25,26,12,-4,6 z11
  `),
  // The oak has been built into a ship, and is its own captain.
  captain: side(`
    flow -8,18,10 -10,32,12 belly:pale
    rod 12,8,2 14,76,1.5 ~wood z-6
    sheet 14,72 34,60 42,30,1 14,34,1 ~accent rays:dim z-5 sway
    flat 14,77 27,74 14,71 ~pale sway fine
    dome 2,20,35,20,14,180 ~trim layers:dim
    flow -26,12,4 -37,22,3 -40,31,2 ~trim
    disc -12,12,3,1 ~gold rank:3,13,0 z13
    flow:hand -16,37,4.4 -27,35,3.6 -33,43,3.4 z6
    flow -34,44,1.8 -38,58,2.4 -33,70,0.4 ~steel z10
    flow:hand -2,37,4.6 7,29,3.8 2,22,3.4 z10
    shape:leaf -10,43,16,17,104 ~accent fan:5,38 z10
    head -11,51,11 z6
  `),
  // It strides the roofs in tails and top hat, and its own tail is the brush.
  chimneysweep: front(`
    flow 0,20,8 0,35,9.5 breast:pale
    flow 5,16,3.4 20,14,2.6 29,28,2.2 28,44,1.8 ~accent sway z-5
    flame 28,44,26,32 z-9 sway
    shape:blade 28,53,26,13 ~accent fan:9,40 z-4 sway
    sheet 3,43 11,41 11,22 17,8,1 5,17 ~trim both z8
    leg 5,16,4.2 12,0 both
    flow:hand -9,39,3.6 -20,33,3 -28,40,2.8 z3
    flame -30,43,12,16 z6
    flow:hand 9,39,3.6 18,30,3 11,23,2.8,8 z3
    head 0,50,11,0,6 z6
  `),
};
