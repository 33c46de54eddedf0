import { front, side, sketch } from "../figure";

const RINGER = `
  ball 0,26,14,16,11 bib:pale
  leg 8,14,5 19,0 both
  head 0,47,11 z7
`;

/** Giant forms: each has become a building or a piece of the landscape. */
export const GIANTS = {
  // Its tail lights the whole town.
  lamppost: side(`
    ball -8,18,22,10,11,6 under:pale
    leg -20,16,5 -29,0 both z8
    leg:hind 6,16,5.4 12,0 both z8
    flow 10,17,7 30,14,5.4 44,28,4 43,52,3 32,64,2.4 23,60,1.6 bands:trim
    disc 22,41,15 ~glow z-6
    drum 22,54,12,3,2 ~trim
    rod 14,52,1 16,32,1.2 28,32,1.2 30,52,1 ~trim
    shape:fin -14,26,15,14,0 ~accent row:3,9,-1,0.9
    head -33,33,13,0,4 z6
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
  // The castle has got up on its towers, and the gate is its jaw.
  citadel: front(`
    box 0,30,20,19,13 bricks:dim
    box 0,51,4,4,12 both rank:3,8.5,0
    drum 0,57,8,8,8 z-9
    drum 0,70,11,6,0.6 ~accent z-9
    drum 31,47,9,8,9 bricks:dim both z-1
    drum 31,62,12,7,0.6 ~accent both z-1
    flow 30,42,7 43,32,7 both
    drum 47,15,11,14,9,-6 bricks:dim both z6
    box 47,2,12,3,10 ~accent both z6
    box 12,6,7,7,7 both
    box 0,22,12,7,1 ~dark z13
    flat -11,29 -8,19 -5,29 ~steel z15 rank:3,8,0
    face:flat 0,39,3,9 z11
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
  // The anvil is its shoulders, and the forge its heart.
  smithy: front(`
    drum 0,26,13,15,20 skin:metal
    flat 0,52 30,52 52,56 34,40 16,34 0,34 thick:9 both skin:metal
    flame 0,17,20,24 z19
    flow 9,14,6.4 17,4,6.4 ~accent both
    flow 28,40,7 41,29,6 both z3
    box 45,14,12,11,10,-8 ~trim hoops:accent both z8
    flame 24,52,13,16,14 both z-5
    head 0,55,10 z10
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
  // So light that it has left the sea, and swims on with its waterfalls.
  skyisland: side(`
    ball -4,32,36,17,17 under:dim
    dome -2,42,29,8,15 ~leaf
    flow 22,32,10 40,34,6 48,46,3.4 join
    shape:fan 47,44,18,16,10 ~accent sway
    shape:leaf -8,28,24,24,130 ~accent z17 sway
    flow 16,43,3,15 20,34,3.4,18 20,8,3.6,18 ~water
    ball 20,7,7,4 ~pale z18
    flow -10,46,2.4 -13,56,2 -10,66,1.6 ~wood
    shape:leaf -10,66,15,17,-110 ~leaf fan:5,55 z4 sway
    gem 10,52,9,13 ~stone top:pale z-3
    face -27,32,14,8 z4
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
  // It has become the great sign over the town, with a ring of lamps.
  billboard: front(`
    flow 0,16,8 0,35,10 breast:pale
    ball 0,50,31,31,1.4 ~dark z-14
    ring 0,50,31,2 ~accent z-10 through
    gem -37,57,3.4,6,-80 ~trim fan:7,26.7 about:0,50 z-10 through
    rod -6,14,4.4 -24,10,3.6 -27,22,3 -42,16,2.6 -40,32,2 ~glow z-4 sway
    thing:star -40,33,7 z-2
    leg 5,16,4.6 17,0 both
    arm 8,36,3.6 22,33 31,41 both z3
    ring 21,33,4.4,1.4,20,70 ~trim both z4 fine
    thing:bolt 32,43,10,16 both z8
    head 0,52,14 z4
  `),
  // It stands over the whole site, with the jib for a beak.
  towercrane: side(`
    ball 14,36,20,10,10,-6 under:pale
    flat 6,40 24,66 52,68 44,60 50,54 40,50 42,43 28,38 rays:accent z-5 sway
    rod 8,30,3.4 0,15,2.6 4,0,3.4 ~accent z6
    rod 20,30,3.4 30,16,2.6 27,0,3.4 ~accent z6
    rod 6,24,1.2 29,15,1.2 3,4,1.2 ~accent z5
    flow 0,38,7 -10,46,4.6 -8,56,4.6 join
    shape:blade 28,36,32,22,96 ~accent fan:2,22
    rod -16,56,3 -54,56,1.8 bands:accent z3
    rod -46,55,0.8 -46,30,0.8 ~dark
    box -46,26,13,3.6,3,-8 ~trim
    head -11,58,9.5,0,16 z3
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
  // Three cones are its shell, and nothing gets past it.
  roadblock: side(`
    dome 6,14,34,22,18 ~accent hoops:trim
    drum 4,48,11,15,1.6 ~accent hoops:trim
    drum 27,38,9,12,1.4,34 ~accent hoops:trim
    drum -16,40,8,11,1.4,-28 ~accent hoops:trim z-4
    ball 4,64,4 ~glow
    ring 6,14,33,3,0 ~pale
    leg -12,13,7 -18,0 z15
    leg 26,13,7 31,0 z15
    flow -22,16,8 -35,22,7
    head -41,26,12.5,0,8 z6
  `),
  // It sits on the ball that it knits the meadow from, and the meadow hangs from its shoulders.
  meadowskein: front(`
    ball 0,22,27,22,21 ~accent swirl:dim
    sheet 0,46 18,48 36,38 47,16 45,3,1 34,8 22,2,1 0,6,1 ~body checks:pale both z-12
    ring 0,22,25,1.8,20,28 ~pale
    ring 0,22,25,1.8,20,-32 ~trim
    ball 0,47,10,9
    ring 0,52,9,3,8 ~trim z3
    flow:hand 8,49,3 19,44,2.8 25,49,2.8 both z10
    rod 14,36,1.8 42,68,1.8 ~wood both z13
    thing:flower 42,66,9,24 both z14
    ball 37,6,7 ~trim swirl:dim z12
    ball -37,6,7 ~pale swirl:dim z12
    head 0,63,13 z4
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
  // It boils over, and serves with four arms.
  soupkitchen: front(`
    ball 0,26,28,19,18 skin:metal
    ring 0,41,23,3,8 ~accent
    ball 0,43,21,5,15 ~trim
    ball 8,49,7 ~pale both rank:2,-8,5
    dome 0,61,18,6,12,-14 ~accent
    flow:hand 24,32,5 39,34,4.2 43,46,3.8 both
    flow:hand 22,22,5 36,16,4.2 45,22,3.8 both z4
    rod 44,42,1.6 47,62,1.6 ~steel both z8
    ball 48,64,6,5 ~steel both z8
    flame 0,0,16,16 z16 both rank:2,15,0
    face 0,27,18,9
  `),
  // It has grown into the whole fruit, and looks out of the door.
  wholefruit: sketch(`
    ball 0,28,23,27,19 bricks:trim
    shape:blade 0,50,40,32,-56 ~accent fan:5,28 sway
    gem 24,36,2.4,6,70 ~pale both row:3,0,-10 fine
    ball 11,3,7,4 ~pale both z12
    head 0,26,11.5 z17 flank
  `),
  // It has a whole cast in its cloak.
  masquerade: front(`
    flow 0,10,5 0,22,5 0,34,7 breast:pale
    sheet 3,38 22,54 50,58,1 50,30 44,4,1 32,12 22,2,1 10,10 ~trim folds:dim both z-10 sway
    flow 6,36,3 22,50,2.6 49,58,1.8 both z-7 through sway
    thing:mask 36,32,9,10 both z-4
    thing:mask 20,20,7.4,-8 both z-4
    flow:foot 3,12,3 5,2,2.4 both
    ring 0,37,8,3,8 ~pale z2
    head 0,47,11 z6
  `),
  // The whole ring has stood up, with the midsummer sun for its heart.
  henge: front(`
    box 0,52,17,9,9
    box 15,26,5.4,17,6,-4 cracks:dim both
    disc 0,29,9 ~glow
    box 0,17,16,4,7
    box 33,47,14,5,7,12 cracks:dim both z-2
    box 45,27,7,16,7,-8 cracks:dim both z4
    box 48,7,10,7,9 top:accent both z7
    box 15,5,8,5,8 both z2
    gem 0,65,4,8 ~accent both rank:2,12,-2,0.8
    gem 36,57,4,9,24 ~accent both
    face:flat 0,53,3,8 z7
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
  // It goes on its knuckles, and each step drives a pile.
  piledriver: side(`
    box 8,36,22,13,13,12 skin:metal
    drum 12,56,4,9,5,14 ~trim row:2,13,-4,0.9
    ball 19,68,5,4 ~pale row:3,10,-1,0.85 fine
    flow 24,28,8 35,16,5.4 32,4,6 skin:metal both z9
    rod -6,42,5 -14,22,3.4 skin:metal z16
    drum -16,12,11,12,11 ~accent hoops:trim z16
    rod -14,44,5 -38,44,3.4 skin:metal z-9
    drum -45,42,10,11,10,80 ~accent hoops:trim z-9
    disc -3,43,8,2 ~trim z21
    box 17,33,6,4,1,12 ~glow z13
    box -20,47,11,10,10 skin:metal z5
    face:flat -20,47,3,7 z13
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
