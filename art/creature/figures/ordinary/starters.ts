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
const CANDLE_DEER = `
  ball 8,24,16,8,8 under:pale
  flow -3,25,8 -9,33,5.5 -11,40,4.6 join
  leg -3,22,2.2 -6,0 both z4
  leg:hind 19,23,2.2 23,0 both z4
  flame 23,27,12,17,40
  flow -8,48,1.6 3,50,1.6 7,57,1.6 ~trim
  flow -16,48,1.6 -27,50,1.6 -31,57,1.6 ~trim
  rod -31,56,2.2 -31,63,2.2 ~pale row:3,19,0
  rod -12,48,1.6 -12,57,1.6 ~trim
  flame -31,65,8,12 row:3,19,0
  head -12,41,9.5,0,2 z4
`;
const ENGINE = `
  drum 2,26,13,19,13,90 hoops:trim
  box 26,34,9,17,11 ~accent
  box 26,53,12,2,13
  box 26,41,4.4,5,1 ~glow z11
  drum -6,46,4,9,7 top:trim
  disc 22,11,11,2 ~accent ribs:trim z13
  disc -8,8,8,2 ~accent ribs:trim z13 row:2,14,0
  rod -8,6,1.3 24,8,1.3 ~trim z17
  flat -16,16 -34,0 -14,0 ~trim z8
  head -24,28,11,-2,4 z4
`;
const KELPIE = `
  flow 40,22,1 34,8,4 16,7,7 0,18,9 -8,34,8 -12,48,5.5 belly:pale
  flow -10,30,4 -24,32,2.4 -28,22,2.2 z6
  flow -8,26,4 -19,20,2.4 -17,11,2 z-4
  shape:crescent -7,56,24,22,56 ~accent row:3,3,-9 sway z-1
  shape:fan 40,21,16,16,10 ~accent sway
  ball 6,2,32,3,14 ~water fine
  head -16,53,9.5,-10,12 z3
`;

/** The last stages of the first partners, and what they can become beyond that. */
export const STARTERS = {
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
  // It has gone to seed, and holds up the pavement that it came through.
  slabbreaker: front(`
    flow 0,20,8 0,29,11 0,38,14 breast:pale
    ball 0,68,5 ~pale both fan:4,32 about:0,50 z-3
    shape:ear 0,51,18,18,-96 ~trim fan:7,32 z1
    flow 6,18,6.4 19,13,5.4 21,3,5.4 ~accent both
    flow 14,41,7.5 30,40,6 33,53,5.4 both z2
    ball 33,58,8 ~accent both z5
    box 35,69,13,4,9,16 ~stone cracks:dim both z3
    ring 0,20,9,2.6,6 ~dark
    disc 0,20,5.4,1 ~trim z12
    box 36,4,9,3,8,-22 ~stone both
    head 0,50,10.5 z9
  `),
  // The main has burst.
  geyserhound: side(`
    drum 6,22,11,17,11,90 hoops:trim
    leg -7,16,4 -15,0 both z7
    leg:hind 18,17,4 26,0 both z7
    drum 4,37,6,6,5 ~trim
    flow 4,42,3 4,56,4.4 4,66,6 ~water
    flow 6,68,5 20,70,4.4 32,58,3 35,44,0.8 ~water end:ice sway
    flow 2,68,5 -10,72,4 -22,66,2.6 -26,58,0.8 ~water end:ice sway
    head -21,32,11,2,6 z6
  `),
  // It lunges, with a cloak of petals behind it.
  roselunge: side(`
    flow 8,22,7.5 0,30,8 -5,39,7.5 belly:pale
    shape:petal 0,42,34,30,48 ~accent rays:dim fan:3,28,0.9 z-5 sway
    flow 12,20,4 26,20,5.4 38,26,4.4 44,37,0.6 end:dark sway z-2
    flow:foot 4,21,5.6 -12,17,3.8 -14,3,3 z5
    flow:foot 10,20,5.4 19,9,3.4 32,3,2.8 z3
    arm -8,36,3 -18,33 -26,36 z6
    rod -29,36,1.7 -50,48,0.4 ~steel z9
    thing:flower -28,34,6.4,-70 z13
    shape:leaf -6,42,13,14,110 ~trim fan:4,40 z9
    head -8,51,11,-4,6 z5
  `),
  // Its cloak has come into bloom, and it has a thorn for either paw.
  fullbloom: front(`
    flow 0,20,6.4 0,30,7 0,39,8 breast:pale
    shape:petal 0,38,46,34,-108 ~accent rays:dim fan:5,54 z-9 sway
    flow:foot 4,19,5 13,11,3.4 12,2,2.8 both
    flow:hand 7,39,3.2 17,30,2.6 25,31,2.6 both z4
    rod 26,33,2.6 45,68,0.4 ~steel both z9
    thing:flower 26,31,6,30 ~pale both z12
    shape:leaf 0,43,14,15,110 ~trim fan:4,47 z9
    head 0,52,11,-2,6 z5
  `),
  candlestag: side(CANDLE_DEER),
  // A second tier, and all four feet are flame.
  vigil: side(`${CANDLE_DEER}
    flow 0,46,1.6 18,44,1.6 23,50,1.6 ~trim
    flow -22,46,1.6 -42,42,1.6 -47,48,1.6 ~trim
    flame -47,50,10,15 row:2,70,2
    flame -6,0,15,15 z7 row:2,29,0
    flame 30,22,18,26,84 z-2
  `),
  // The gondola has become the state barge, prow, canopy and all.
  regatta: side(`
    ball 2,28,12,15,10 ~pale rings:accent
    flow -40,50,1.5 -40,26,3.4 -26,10,7 0,7,8 26,10,7 40,26,3.4 36,42,1.5 ~accent z5
    box -45,46,5,1.4,1 ~gold row:3,0,-6 z5
    dome 8,66,24,11,14 ~trim ribs:pale
    rod 24,66,1.2 24,14,1.2 ~gold
    arm -4,34,3 -15,34 -23,44 z8
    head -1,48,10.5,8,4 z4
  `),
  // One leaf keeps the rain off all of it.
  taroleaf: front(`
    ball -2,20,16,17,12 bib:pale
    leg 7,10,4.4 10,0 both
    rod 22,16,1.6 22,50,1.4 12,66,1.2 ~accent z6
    dome 2,62,36,14,16,-10 ~accent ribs:dim z-2
    arm 11,27,3.6 20,21 22,28 z4
    arm -14,27,3.6 -23,22 -26,16 z4
    thing:drop -34,44,4 row:2,70,10 fine
    head -3,42,11 z6
  `),
  // It has taken to the sea, under a crater as wide as its shell.
  caldera: side(`
    dome 4,20,30,16,18,-6 ~accent cracks:glow
    drum 5,41,25,8,19 ~accent cracks:glow
    flame 5,46,36,34
    flame 5,46,14,28,-56 fan:2,112 z-3
    ball 4,19,31,4.4,19,-6 ~pale
    sheet -16,22 -2,20 4,6 20,-4,1 -8,-2 -20,10 tips:trim thick:3.4 z21 sway
    sheet 24,20 36,20 48,8,1 30,8 tips:trim thick:3 z12 sway
    flow -18,21,8 -30,27,6.6 -33,34,6 belly:pale
    head -35,38,11.5,0,10 z5
  `),
  // The little wave has grown up, and is about to break.
  breaker: side(`
    flow 40,4,2 22,9,9 14,26,14 10,46,12 -4,58,9 -18,54,7 belly:accent
    ball -14,66,6 ~pale about:2,42 fan:5,27,0.92 z2
    flow 4,8,6 -14,5,5 -28,10,3.4 -26,19,1 end:pale z5
    arm 4,34,3.4 -6,27 -14,31 z11
    head -21,47,10.5,-8,10 z7
  `),
  // All of it is bag now, and the drones stand like a crown.
  greatpipes: front(`
    ball 0,24,25,20,16 ~accent bricks:trim
    rod 12,36,2.4 22,68,1.8 ~trim bands:pale both z-8 about:0,20 fan:2,26,0.9
    thing:tuft 22,67,7,16 ~accent both z-8 about:0,20 fan:2,26,0.9
    leg 11,10,5 16,0 both
    arm 20,32,4.4 27,22 10,20 both z15
    head 0,50,11 z8
  `),
  engine: side(`${ENGINE}
    flame -6,55,13,17,20
  `),
  // A second boiler, and a drill to make its own tunnels.
  nighttrain: side(`${ENGINE}
    drum 8,50,4,12,7 top:trim
    flame -6,54,18,26,24 row:2,14,7
    drum -44,10,9,11,0.6,-90 ~steel layers:dim z6
    ball 22,72,10,7 ~dark row:2,14,2,0.8 fine
  `),
  kelpie: side(KELPIE),
  // The puddle was the top of a flood.
  floodmare: side(`${KELPIE}
    sheet 40,2 46,40 34,72 6,80 -10,68,1 10,66 18,46 6,10 ~water tips:ice z-8 sway
  `),
  // Only its head and feet stick out of the weed.
  weedball: side(`
    ball 8,30,21 ribs:trim
    ring 8,30,23,1.3,60 ~trim fan:3,60 z3
    shape:leaf 8,52,12,13,30 ~accent about:8,30 fan:5,38
    leg -6,16,3 -18,0 both z6
    leg:hind 20,15,3 30,0 both z6
    head -20,34,11,-2,8 z8
  `),
  // Its wool goes up in rings.
  smokerings: side(`
    ball 6,22,17,11,11 ~dark
    ball -6,27,8 ~dark row:4,8,0 z5
    flow -8,26,6 -14,40,4.4 -14,50,4.4
    leg -4,16,2.4 -7,0 both z5
    leg 16,16,2.4 20,0 both z5
    ring 14,44,6,2.4,24,14 ~pale row:3,5,11,1.32
    flame 24,24,13,19,56
    head -16,54,9.5,0,4 z3
  `),
  // A fish whose back is an oasis, and not there either.
  oasis: side(`
    flow 36,36,1.5 30,18,5 10,14,11 -12,22,12 bands:accent
    shape:fan 36,34,22,22,6 ~accent rays:dim sway
    ball 4,40,20,4,12 ~straw
    flow 4,42,1.8 8,54,1.4 5,64,1.2 ~wood
    shape:leaf 5,64,13,16,-116 ~leaf fan:6,46 z6 sway
    shape:fin -6,14,18,18,150 ~accent z13 sway
    head -21,25,12,0,2 z5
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
  // A dandelion in the heaviest class, with its guard up.
  paverbuster: front(`
    flow 0,22,8 0,31,10 0,40,13 breast:pale
    shape:ear 0,54,18,21,-96 ~trim fan:9,24 z-3
    flow 6,20,6 16,13,5 17,3,5 ~accent both
    shape:leaf 15,3,16,16,72 ~accent both z3
    ring 0,22,9,2.6,6 ~dark
    disc 0,22,5,1 ~trim z12
    flow 13,42,7 26,33,5.4 29,42,5 z3
    ball 29,48,8.5 ~accent z8
    flow -13,42,7 -24,29,5.4 -17,28,5,10 z3
    ball -13,30,8.5 ~accent z16
    head 0,53,10.5 z8
  `),
  // It tosses the wok with one paw and has a kick to spare.
  wokmaster: side(`
    flow 4,22,11 1,36,10 belly:pale
    flow 12,18,5 26,20,8 33,34,8 31,44,5 bands:accent sway z-4
    flame 31,44,15,19 z-4
    leg 6,16,5.4 8,0 z5
    flow:foot -2,19,6 -15,19,4.4 -26,13,3.4 z4
    sheet -8,33 4,33,1 6,14,1 -11,16,1 ~bone z11
    flow:hand -6,39,4 -17,36,3.2 -22,41,3 z3
    dome -31,48,14,7,11,190 ~steel skin:metal z3
    flame -31,47,20,27,-6 z3
    flow:hand 7,39,4.2 17,35,3.4 17,45,3 z9
    ring 0,43,8,2.4,8 ~trim
    head -1,52,11,0,-4 z6
  `),
  // In kilt and bonnet of down, with the bag under its arm.
  piper: front(`
    flow 0,24,10 0,38,12 breast:pale
    rod 13,34,1.8 15,68,1.6 ~wood bands:pale fan:3,20,0.9 z-6
    shape:fan 15,67,10,10 ~accent fan:3,20,0.9 about:13,34 z-6
    drum 0,18,16,7,11 ~trim checks:accent
    flow:foot 6,12,4.4 9,3,3.6 both
    ball 15,32,11,9,8,-20 ~accent checks:dim z9
    flow:hand -11,40,5 -22,31,4 -13,27,3.4,12 z2
    rod 6,31,1.6 -18,17,1.4 -22,14,3.2 ~wood z17
    shape:blade -9,42,26,16,-40 ~trim fan:3,-30 z3
    shape:blade 0,57,26,21,-44 ~accent tips:pale fan:5,22 z2
    head 0,51,10.5 z6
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
  // It found the volcano, and has carried it off.
  lavaback: side(`
    dome 6,17,28,17,18 ~accent cracks:dim
    drum 6,39,19,10,8 ~accent cracks:glow
    flame 6,47,20,25
    flow 5,48,2.8,8 10,38,2.6,15 6,26,1.6,18 ~glow
    ball 6,16,29,4,19 ~pale
    gem -13,31,3.6,9,-40 ~trim z8
    gem 27,31,3.6,9,44 ~trim z8
    leg -12,14,6.4 -20,0 both z13
    leg 22,14,6.4 28,0 both z13
    flow 30,15,4.4 41,18,3 44,28,2 sway
    ball 44,32,5 ~accent sway
    flow -16,18,7.5 -28,24,6.4 -31,30,6 belly:pale
    head -33,34,11,0,10 z5
  `),
};
