import { front, side } from "../figure";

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

/** The last stages of the first partners of the later generations, and what they can become beyond that. */
export const LATE_STARTERS = {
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
