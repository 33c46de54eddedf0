import { front, side, sketch } from "../figure";

const RINGER = `
  ball 0,26,14,16,11 bib:pale
  leg 8,14,5 19,0 both
  head 0,47,11 z7
`;

/** Giant forms: each has become a building or a piece of the landscape. */
export const GIANTS = {
  // It winds up a street lamp that lights a whole county.
  lamppost: front(`
    flow 22,4,1 10,6,4 -8,14,6 6,26,7 -10,38,6.5 breast:pale
    rod 6,0,4 6,50,2.4 ~trim z-6
    drum 6,62,8,11,13 ~glow z-6
    drum 6,77,17,4,2 ~trim z-6
    arm -6,34,2.6 4,38 12,44 z4
    head -17,46,11.5 z6
  `),
  // A one-otter band.
  bigband: front(`
    ball 0,30,13,18,10 bib:pale
    disc 0,18,16,5 ~pale z12
    ring 0,18,16,2.4 ~trim z17
    flow 10,30,3 26,40,3.4 24,58,5 ~accent z-8
    drum 26,68,5,7,15,10 ~accent z-8
    arm 11,38,3.4 24,26 30,30 both z4
    thing:gong -30,34,10
    head -2,55,11 z5
  `),
  // The gate has a whole castle behind it.
  citadel: front(`
    box 0,18,24,18,10 bricks:dim
    box 0,6,7,7,1 ~dark z10
    drum 0,50,11,15,11 bricks:dim z-4
    drum 0,73,14,9,0.6 ~accent z-4
    drum 31,22,8,22,8 bricks:dim both
    drum 31,53,11,9,0.6 ~accent both
    face 0,25,13,8
  `),
  // It has eaten the pantry, shelves and all.
  larder: front(`
    ball 0,25,28,24,18
    box 0,24,15,15,2 ~dark z17
    box 0,23,16,1.2,2 ~wood z20 row:2,0,-13
    thing:cake -7,25,6 z22
    thing:bread 7,25,6 z22
    thing:pie 0,12,7 z22
    arm 24,34,4.4 35,34 37,46 both
    thing:fork 37,44,11 z6
    head 0,56,11 z6
  `),
  // The anvil is its shoulders, and the forge its belly.
  smithy: front(`
    drum 0,24,18,16,12 skin:metal
    flat -44,52 -20,40 26,40 32,44 32,54 ~body skin:metal z8
    box 4,47,24,7,10 skin:metal
    flame 0,12,18,20 z18
    box 13,5,9,5,9 ~accent both
    rod 26,40,4 33,24,3 both
    box 34,16,9,7,7 ~trim both
    head 2,62,10.5 z4
  `),
  // Sleeves as long as rivers.
  silkroad: front(`
    drum 0,22,18,22,5 hoops:accent
    sheet 4,44 24,50 42,46,1 44,20 36,0,1 24,10 22,34 6,34 tips:accent both sway z-2
    ring 0,30,9,3,0 ~trim
    flow 3,62,1.2 10,74,2.4 20,74,0.6 ~accent both
    head 0,54,10.5 z4
  `),
  // It has taken in a whole street, which lives on its tail.
  strayhome: side(`
    ball -12,18,14,18,12 under:pale
    flow 0,8,8 22,12,13 30,34,14 22,50,9 end:pale
    thing:house 22,56,10
    thing:house 30,26,8 z14 fine
    leg -20,18,3.4 -23,0 both z6
    head -18,44,12,0,2 z5
  `),
  // By now it is a range.
  sleepingrange: side(`
    ball 8,12,32,12,16
    drum 4,38,24,20,1 ~accent top:pale skin:stone
    drum 26,30,15,14,1 ~accent top:pale skin:stone z6
    thing:tree -8,20,7 z16 row:3,14,-1 fine
    ball -24,4,12,4,5 ~pale z12
    head -26,17,12.5,-4,0 z8
  `),
  // One rose, as large as a hill, and she asleep in it.
  greatrose: front(`
    ball 0,30,8,10
    shape:petal 0,14,46,44,20 ~accent rays:dim both z-9 fan:3,32,0.95
    shape:petal 0,6,36,24,-50 ~accent fan:3,50 z12
    shape:leaf 4,6,26,34,96 both
    head 0,43,11.5 z4
  `),
  // A block of flats, and it collects the rent with both claws.
  tenement: front(`
    ball 0,14,19,10,12 under:pale
    box 0,42,14,22,9 ~pale windows:body z-6
    flat -19,63 0,78 19,63 ~accent z4
    rod 14,9,2.4 24,8,2 27,0,1 ~accent both
    flow 16,17,3 29,20,3 33,28,5 both
    shape:crescent 32,27,28,24 ~accent both z3
    face 0,15,14,7
  `),
  // It has stood up, and is the tower itself.
  seamark: front(`
    drum 0,26,19,22,11 ~pale hoops:accent
    ball 0,3,34,4,16 ~ice
    shape:leaf 14,26,24,26,120 both sway
    ball 0,70,7 ~glow
    flat 5,70 44,80 44,60 ~glow both sway z-9
    head 0,54,11.5 z4
  `),
  // It has left the water altogether, and the lagoon runs off it.
  skyisland: front(`
    drum 0,30,5,15,32 skin:stone stars:accent
    dome 0,45,32,6,22 ~trim
    flow 0,48,2 4,60,1.6 1,70,1.3 ~wood row:2,-20,0,0.6
    shape:leaf 1,70,15,18,-116 ~leaf fan:6,46 z6 sway
    flow 28,45,3 34,34,3 33,4,4.4 ~water end:ice both
    face 0,35,23,8
  `),
  // The tip has a ram in it somewhere.
  landfill: side(`
    dome 8,6,32,44,18 ~accent stars:trim
    thing:bottle 4,46,11,-16 ~trim
    thing:wheel 26,30,10 z12
    thing:crate 4,18,8,14 z18
    thing:bone 26,42,8,50 fine
    leg -16,14,4 -24,0 both z8
    head -24,28,11.5,0,4 z9
  `),
  // It has become the hoarding.
  billboard: front(`
    flow 0,14,6 0,34,8 breast:pale
    box 0,52,38,21,1 ~dark z-12
    rod -38,31,1.6 -38,73,1.6 38,73,1.6 38,31,1.6 -38,31,1.6 ~accent z-10
    thing:star 27,54,8 both z-8 fine
    leg 4,14,3.4 14,0 both
    arm 7,34,3 19,32 27,40 both z3
    head 0,48,11.5 z4
  `),
  towercrane: side(`
    ball 14,44,13,8,8 stripes:accent
    rod 10,38,1.8 4,0,1.8 ~accent row:2,14,0
    rod 10,34,1 22,24,1 6,14,1 18,2,1 ~accent fine
    flow 6,48,4.4 4,60,3.4 2,68,3.4
    rod -6,68,2.4 -44,66,1.2 bands:accent
    rod -40,66,0.7 -40,38,0.7 ~accent
    box -34,34,14,2.6,3,-6 ~trim
    box 32,48,7,6,6 ~stone
    head 2,70,9,0,6 z3
  `),
  // He is the door now.
  doorman: front(`
    box 0,46,28,12,11 ~accent
    rod 27,46,9 31,18,8 both
    box 31,9,10,9,9 both z2
    rod 11,34,6 12,2,6 ~accent both z-6
    flow -22,20,1.6 0,12,1.8 22,20,1.6 ~trim z12 fine
    flat -4,54 4,54 3,40 0,36 -3,40 ~trim z12
    head 0,62,10.5 z9
  `),
  // Its shell is a cone that closes whole countries.
  roadblock: side(`
    ball 6,12,24,9,14
    box 6,19,29,2.4,18 ~accent
    drum 6,46,21,26,4 ~accent hoops:trim
    ball 6,75,4.4 ~glow
    leg -8,10,4.6 -13,0 both z10
    leg 22,10,4.6 26,0 both z10
    flow -14,12,7 -28,18,6
    head -31,24,10.5,0,6 z6
  `),
  // It sits on the ball that it will knit the meadow from.
  meadowskein: front(`
    ball 0,21,23,21,20 ~accent layers:dim
    ball 0,44,7,8
    rod -34,58,1 20,4,1.6 ~wood both z14 fine
    thing:flower 34,54,8,20 both
    flow 20,8,1.6 34,3,1.6 42,10,1.4 ~accent sway
    head 0,56,10.5 z4
  `),
  // A swan of cream on top of the sundae.
  sundae: side(`
    ball 4,36,24,10,14 ribs:dim
    drum 4,20,5,9,24 ~ice ribs:dim
    drum 4,5,14,5,3 ~ice
    ring 10,46,13,5,0 row:3,0,7,0.62
    ball 10,68,4.6 ~trim skin:gloss
    flow -14,38,6 -24,48,4 -20,60,4
    head -22,63,9.5,0,4 z3
  `),
  // Enough for everybody.
  soupkitchen: front(`
    ball 0,27,28,21,20 skin:metal
    ring 0,44,22,3,6 ~accent
    ball 0,45,20,4,18 ~trim
    flame 0,0,20,15 z18 row:2,18,0,0.8 both
    arm 25,32,4 37,34 37,46 both
    thing:spoon 37,44,12 z5
    ball -6,56,7,5 ~pale row:3,8,7,0.8 fine
    face 0,29,21,9
  `),
  // It has grown into the whole fruit, and looks out of the door.
  wholefruit: sketch(`
    ball 0,28,23,27,19 bricks:trim
    shape:blade 0,50,40,32,-56 ~accent fan:5,28 sway
    gem 24,36,2.4,6,70 ~pale both row:3,0,-10 fine
    ball 11,3,7,4 ~pale both z12
    head 0,26,11.5 z17 flank
  `),
  // All of its faces at once, on a wheel.
  masquerade: front(`
    drum 0,16,20,16,4 ~accent ribs:pale
    ring 0,46,29,1.6 ~trim z-10
    thing:mask -29,40,9,-20 about:0,46 fan:2,50 both z-8
    arm 4,31,2.2 14,26 22,30 both z3
    head 0,45,11.5 z4
  `),
  // The whole ring has come, and stands on each other's shoulders.
  henge: front(`
    box 0,58,22,9,8 cracks:dim skin:stone
    box 13,42,5,8,6 skin:stone both
    box 21,29,18,4.6,7 skin:stone both
    box 9,12,5,12,6 skin:stone both row:2,23,0
    gem 0,40,4,8 ~glow
    face 0,59,11,8
  `),
  // Coiled in its cup, and still steeping.
  highteapot: side(`
    drum 4,18,17,14,27 ~pale hoops:trim
    drum 4,2,30,2,34 ~pale
    ring 35,20,8,2.4 ~trim
    flow 8,28,9 2,40,8 -8,50,6 belly:pale
    shape:batWing 6,40,30,34 ~accent rays:dim z-3 sway
    arm:claw -4,40,3 -14,34 -21,35 z9
    head -13,57,10.5,0,8 z4
  `),
  // It drives piles with both fists.
  piledriver: front(`
    box 0,46,18,13,11 skin:metal
    rod 16,54,4 31,56,4 31,30,3 ~pale both skin:metal
    box 31,16,11,13,10 ~accent hoops:trim both
    rod 8,34,4.4 9,3,5.5 both
    drum 10,65,3.4,7,5 both
    ball 13,77,6,4 ~pale both fine
    face 0,47,13,8
  `),
  // One great stroke.
  greatbell: front(`${RINGER}
    arm:fist 12,34,5 25,42 22,58 both
    drum 0,68,22,9,13 ~trim hoops:dim z-8
    dome 0,77,13,7,13 ~trim z-8
  `),
  // A whole peal.
  carillon: front(`${RINGER}
    flow 11,34,3.6 22,38,3 29,50,3.4 both about:0,30 fan:3,36 z-2
    thing:bell 31,50,8,30 both about:0,30 fan:3,36 z4
  `),
};
