import { front, side } from "../figure";

const BAMBOO = `
  rod 0,20,6.5 0,40,7.5 breast:pale
  rod 3,20,3 13,12,2.4 12,1,3 both
  shape:leaf 0,22,14,16,130 ~accent fan:3,50 z6
  arm -5,38,2.2 -15,33 -14,41 z5
  arm 5,38,2.2 14,32 8,40 z7
  rod -30,36,1.9 14,40,1.9 ~trim bands:dim z16
  shape:blade 2,58,26,20,-20 ~accent fan:3,34 sway
  head 0,50,10 z3
`;
const LION_HEAD = `
  flame -33,35,18,20,-84 about:-21,33 fan:5,44 z3
  flow -26,24,5 -28,16,0.6 ~pale z12
  head -23,34,12,2,2 z7
`;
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
const PETREL = `
  ball 0,30,8,11,8 bib:pale
  flat 4,38 22,50,1 46,44 24,38 20,30 6,26 tips:pale both sway z-2
  flat 0,24 12,6 3,14 0,14 ~accent both z-3
  head 0,44,9.5 z5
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
const STOAT = `
  flow 8,22,6 0,30,6.5 -5,39,6 belly:pale
  flow 5,21,4.4 -10,16,3 -12,2,2.4 z4
  flow 10,21,4.4 20,10,2.8 32,2,2.4 z-2
  arm -7,36,2.4 -17,34 -25,36 z5
  rod -29,36,1.2 -52,42,0.4 ~steel z8
  thing:flower -28,34,5,-70 z12
  head -7,49,10,-4,6 z4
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
  // Its back has been clipped into a maze, with a tower at the heart.
  mazeboar: side(`
    ball 4,19,24,12,12 under:pale
    leg -10,14,4 -14,0 both z8
    leg 20,14,4 24,0 both z8
    box 8,33,27,7,14 ~accent bricks:dim
    box 10,46,18,6,10 ~accent bricks:dim
    box 12,58,9,6,7 ~accent bricks:dim
    thing:flower 12,63,8 ~trim
    thing:flower -10,40,5 ~trim z12 row:2,40,0 fine
    flow -28,15,2.6 -40,16,2.4 -44,30,0.4 ~bone both z8
    head -25,23,11.5,-4,4 z6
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
  flautist: front(BAMBOO),
  // A whole grove of pipes sounds with it.
  pipegrove: front(`${BAMBOO}
    rod 12,20,3 17,70,3 ~accent bands:dim both z-9 row:3,10,-2,0.76
  `),
  // The long cloth of the dance, with more feet under it than a lion has.
  liondance: side(`
    flow -14,28,9 2,22,9 16,30,9 28,24,7 ~accent bands:pale
    leg -12,20,3.2 -18,0 both z5
    leg 24,20,3.2 28,0 both z5
    shape:fin 0,18,14,10,180 ~pale z9 row:2,15,7
    flame 33,27,16,24,20
    ${LION_HEAD}
  `),
  // Up on the poles, the cloth has grown as long as a dragon's.
  poledance: side(`
    flow -14,30,9 0,22,8 16,30,8 14,48,7 24,62,6 36,56,4 ~accent bands:pale
    rod 0,0,2 0,16,2 ~trim row:2,18,0,1.4
    flame 38,56,16,22,130
    flame 8,52,11,15,-50 row:2,10,14
    leg -14,22,3.2 -30,8 z6
    ${LION_HEAD}
  `),
  clepsydra: side(`${WATER_CLOCK}
    shape:blade 0,38,36,36,72 tips:accent z8 fan:3,16,0.9 sway
  `),
  // Its wings open into a dial of falling water.
  waterdial: side(`${WATER_CLOCK}
    shape:blade 6,38,40,42,4 ~water tips:pale z-4 fan:6,25,0.98 sway
  `),
  // The hull is built round it, and its arms are the yards.
  manofwar: front(`
    ball 0,32,15,16,11 layers:dim
    dome 0,18,30,18,15,180 ~trim layers:dim
    sheet 6,72 38,66,1 42,48 36,30,1 8,36,1 ~accent rays:dim both z-9 sway
    rod -40,67,1.6 0,74,1.6 40,67,1.6 ~trim z-8
    arm:fist 13,38,4.4 24,30 30,24 both z5
    disc 13,10,4,3 ~dark both z14
    head 0,52,10.5 z6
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
  petrel: front(`${PETREL}
    rod 3,21,1.2 5,10,1 ~trim both z4
    flow -26,3,1 -12,3,4 6,3,3.4 22,8,5 18,16,2 ~water z2
  `),
  // The storm that it foretold is its wings.
  stormfront: front(`${PETREL}
    ball 18,56,12,9 ~dark both z-9 row:3,11,4,0.8
    flat 22,40 34,42 30,28 38,28 26,4 28,21 20,21 ~trim both z-8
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
  lampbird: front(`${CANARY}
    shape:leaf 6,42,24,32,44 tips:accent both sway z-3 fan:3,28,0.88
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
  // It has come up through the pavement, and holds the slabs.
  slabbreaker: front(`
    flow 0,4,6 0,18,8 0,32,12 breast:pale
    box 16,5,12,2.6,9,22 ~stone both z3
    arm:fist 11,35,5 26,36 29,52 both
    box 29,62,13,3,9,14 ~stone cracks:dark both
    shape:blade 0,54,24,22,-34 ~accent fan:3,34
    thing:daisy 0,28,7 ~trim z14
    head 0,47,10 z5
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
  roselunge: side(`${STOAT}
    sheet -2,42 14,48 34,44,1 26,36 30,26,1 8,28 ~accent rays:dim sway z-5
  `),
  // Its cloak has come into bloom, and its blade is one long thorn.
  fullbloom: side(`${STOAT}
    shape:petal 4,38,44,34,-10 ~accent rays:dim fan:4,40 z-5 sway
    rod -26,36,4 -54,44,0.4 ~trim z10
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
    ball 4,17,26,10,14 under:pale
    dome 5,22,27,17,17 ~accent cracks:glow skin:stone
    ring 5,37,15,3,14 ~accent skin:stone
    flame 5,36,26,26
    flame -6,35,12,16,-24 z4
    flame 16,35,12,16,24 z4
    shape:leaf -12,16,26,26,222 z16 sway
    shape:leaf 24,14,22,22,120 z14 sway
    flow -18,18,7 -28,24,6
    head -32,28,10.5,2,8 z4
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
};
