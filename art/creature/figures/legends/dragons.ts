import { front, side } from "../figure";

/** The dragons of legend, and their greater forms. */
export const DRAGONS = {
  // Ink that rises from an open book, with the pages for wings.
  lastpage: front(`
    flow 2,8,8 12,18,8.5 9,29,9.5 0,38,9.5 0,50,7 breast:accent z2
    flow -14,8,5 -26,18,4.4 -40,15,3.4 -50,22,0.6 bands:accent sway
    flat 0,0 40,3 43,8 0,4 ~accent both z13
    sheet 0,3 39,7,1 35,14,1 22,16 8,14 0,8,1 ~pale rays:dim both z11
    flat -3,6 3,6 4,-3 0,0 -4,-3 ~trim z16
    flat 8,38 46,82 66,78 60,66 68,56 60,48 63,34 52,32 46,22 ~accent both sway z-15
    shape:page 8,38,48,54,48 ~pale print:dark both sway z-9 fan:3,25,0.94
    flow 7,38,4 24,62,3 44,82,0.6 ~trim both sway z-8
    flow 9,38,5 21,30,3.6 29,24,4 both z8
    flow 29,24,2.2 31,18,1.8 29,12,0.3 ~trim both z18 fan:3,-36 about:30,25
    flow 7,62,3.4 16,66,3 18,75,2 12,83,0.4 ~trim both z6
    gem 0,70,3,10 ~accent z9
    head 0,55,13,-2,6 z10
  `),
  // The full stop that ends every story is its sun, and its face a mask of paper.
  fullstop: front(`
    flow 50,20,0.6 44,7,3.5 24,5,6.5 4,9,9 0,22,11 0,40,12 bands:dim
    flow -50,20,0.6 -44,7,3.5 -24,5,6 -4,7,7 bands:dim z-3
    disc 0,52,27 ~glow z-24
    disc 0,52,22.5 ~dark z-20
    flat 10,34 30,64 55,81 50,67 56,55 48,50 53,34 44,36 42,22 34,30 26,22 ~accent rays:dark both sway z-11
    flow 10,34,4 29,64,3.2 56,82,0.6 both sway z-8
    flame 33,65,11,15,-6 both z-13 row:2,11,7,0.8 fine
    shape:page 10,34,26,34,56 ~pale print:dark both sway z-8 fan:2,30,0.92
    flow 11,32,7 26,27,5 35,19,6 both z8
    flow 35,19,3 37,10,2.6 34,2,0.4 ~trim both z15 fan:3,-32,1 about:36,21
    flow 9,57,4.4 21,61,3.8 25,71,2.6 19,82,0.4 ~trim both z10
    ball 0,47,14,17,13 z10
    ball 2,53,11,11,7 z0
    gem 0,36,3.8,7 ~trim z-7.9 rank:3,0,-11
    flat -3,64 -13,64 -15,58 -22,57 -19,51 -26,41 -22,36 -12,38 -5,44 -7,51 -1,55 ~pale z-4.5
    flat -7,57 -20,48 -12,44 ~dark z-6.2
    flat -10,53 -17,48 -12.5,46.4 ~glow z-7.9
    flat 0,68 4,59 10,63 11,56 20,57 15,47 17,41 9,37 7,27 4,34 0,31 ~pale both z25
    flat 0,18 7,20 11,31 6,24 3,28 0,23 ~pale both z22
    ball 0,30,7,7,4 ~glow z19
    flat 1,44 15,53.5 13,43 6,40 ~dark both z28
    flat 4.5,44 12,49.5 10.5,44.5 7,43 ~glow both z29.5
    gem 0,55,2.4,6 ~accent z27
    crown 0,50,14
  `),
  // The hull is its body and the prow its neck.
  ghostship: side(`
    dome 4,25,30,19,12,180 layers:dim
    box 28,28,8,6,9 windows:glow
    rod -24,25,1.4 34,25,1.4 ~bone z11
    flow -16,14,8 -28,26,7 -26,38,5.5 -29,48,5 belly:pale
    rod 0,24,1.3 0,76,1 ~dark row:2,22,0,0.8
    sheet 0,70 -13,70,1 -18,54 -13,36,1 -7,42,1 -2,34,1 4,42,1 11,36,1 8,54 12,70,1 ~bone rays:dim z3
    sheet 23,61 15,61,1 13,50 16,39,1 22,44,1 26,38,1 33,42,1 30,52 33,61,1 ~bone z3
    flat 0,77 14,75 0,72 ~glow sway fine
    rod -8,17,1 -13,1,2 ~bone z13 row:3,11,0 sway fine
    flame 34,12,14,20,70
    head -30,52,9.5,-4,16 z3
  `),
  // Only keel and ribs are left, and its sails have turned to wings.
  ghostwreck: side(`
    flow 42,34,0.6 34,16,2.5 12,5,3.5 -12,8,4 -26,22,5 -25,36,4.5 -29,46,4.5 bands:dim
    flow -12,8,2 -17,19,1.8,7 -13,30,0.6,6 row:4,11,-1,0.95 both
    flame 3,8,30,30 ~glow
    flat -8,28 -6,70 10,78 8,66 24,70 18,56 38,56 26,46 36,38 14,34 ~accent rays:dark sway z-4
    rod -8,26,1.8 -6,70,1.4 12,79,0.5 sway
    thing:anchor 38,30,8,170 fine
    head -29,51,10,-4,16 z3
  `),
  // On its hind legs under the vault of the sky.
  skybearer: front(`
    flow 0,20,11 0,30,11 0,39,13 breast:pale
    dome 0,62,43,20,10 ~accent stars:trim z-10
    ball 39,62,7,4.6 ~pale both z-2 row:2,-10,0,0.8 fine
    shape:batWing 10,32,27,24,24 ~accent rays:dim both z-9 sway fine
    flow 12,41,7 26,45,5.4 27,58,4.4 both z2
    flow 27,58,2.4 28,63,2 25,67,0.4 ~trim both z8 fan:3,34 about:27,57 fine
    leg:hind 9,18,5.6 20,0 both z2
    flow 4,12,7 -16,7,5.4 -33,8,3.6 -42,20,0.6 z-7 sway bands:accent
    ring 26,50,5.4,1.6,6 ~trim both z2 fine
    head 0,49,10,0,8 z9
  `),
  // It has let go with its hands: the whole round of the sky rides on its wings.
  skywheel: front(`
    flow 26,6,1 14,3,4 2,9,7 -2,20,10 0,32,8 breast:pale
    disc 0,50,27 ~accent stars:trim z-16
    ring 0,50,28,1.6 ~trim z-14
    shape:leaf 8,28,24,44,48 ~pale tips:body both sway z-9 fan:4,21,0.88
    thing:moon 0,60,9 z-8 fine
    arm:claw 8,29,3.8 16,21 23,25 both z5
    head 0,42,11,0,6 z7
  `),
  // Its fore legs are here and its hind legs there.
  distance: side(`
    flow 44,44,0.6 43,30,3 34,28,6 24,46,5.5 6,56,5 -10,46,5.5 -18,28,7 -28,30,5.5 -32,40,5 belly:pale
    shape:fin -9,48,13,14,-40 ~accent about:7,36 fan:4,29 z-1
    leg -19,26,3 -22,0 both z5
    leg:hind 34,27,3 36,0 both z5
    thing:pine -2,0,7 fine
    thing:house 14,0,7 fine
    head -33,45,9.5,-2,14 z4
  `),
  // Stretched so far that it comes round to itself.
  horizon: side(`
    flow -20,52,0.6 -6,70,3 18,70,5 34,50,6 32,22,7 10,8,7.5 -14,14,7 -24,28,6 -24,38,5 belly:pale
    shape:fin 2,72,13,13,-6 ~accent about:6,40 fan:6,33 z-2
    ring 7,41,13,1.3 ~trim fine
    ball 7,41,7 ~accent skin:gloss
    arm:claw -18,18,3 -26,12 -34,15 z6
    head -25,42,10,-2,14 z6
  `),
  // Wound about the hourglass that is its hoard.
  hoarder: side(`
    flow 42,20,0.6 38,6,3 22,5,5,12 -4,8,7,10 -20,18,8.5 -22,34,7 -24,50,5 belly:pale
    drum 14,22,15,13,2.5 ~ice under:trim skin:gloss
    drum 14,48,2.5,13,15 ~ice skin:gloss
    drum 14,62,17,2,17 ~accent
    drum 14,8,17,2,17 ~accent
    drum 14,42,3,5,9 ~trim z5
    rod 31,9,1.4 31,62,1.4 ~trim
    flat -18,42 -8,70 12,80 6,72 20,72 0,62 ~trim z-8 sway
    arm:claw -20,36,3.4 -11,30 -1,37 z9
    head -26,56,10,-4,14 z4
  `),
  // It has swallowed the dial, and the hands are its wings.
  dialwyrm: front(`
    disc 0,30,19,5 ~pale
    ring 0,30,19,3.4 z3
    gem 0,55,3,7 ~trim about:0,30 fan:12,30 z-1
    rod 0,42,1 0,30,1.6 -8,25,1 ~dark z7
    flat 14,40 30,58 27,62 45,74 39,54 35,56 20,36 ~accent both sway z-8
    leg 12,14,4 19,0 both z3
    arm:claw 18,34,3.4 29,28 36,34 both z4
    head 0,60,10.5,-4,6 z8
  `),
  // It declaims, one claw on high, and its wings hang like a mourner's cloak.
  tragedian: front(`
    flow 2,12,10 0,26,10 2,38,7 0,50,5 breast:pale
    sheet 6,46 24,54,1 36,34 40,0,1 31,8,1 25,0,1 18,8,1 8,2,1 ~accent rays:dim both z-8
    flow 6,44,3 24,55,2.2 36,32,1.6 40,2,0.5 both z-6
    leg 7,12,4 10,0 both z3
    arm:claw -8,38,3.2 -22,42 -31,56 z5
    thing:mask -33,57,11,-8 z10
    arm:claw 9,38,3.2 17,28 6,29 z9
    head 1,58,10.5,12,14 z5
  `),
  // On one foot on a ball, juggling.
  comedian: front(`
    ball 2,35,12,13,10,12 bib:pale
    ball -1,9,9.5 ~trim ribs:pale
    leg -1,28,3 -1,17 z2
    flow 9,28,5 20,24,3 28,31,3 z3
    ball 31,34,3.4,6,4,20 ~accent z3
    flow -6,28,5 -20,20,4 -32,24,3 -33,34,2 -26,35,0.8 bands:accent z-4 sway
    arm:claw 10,42,2.8 21,44 27,54 both z2
    ball 0,46,13,3.4,9 ~pale ribs:accent z2
    flow 4,64,5 13,75,3.4 22,69,1 ~accent both z2 sway
    ball 23,67,2.6 ~trim both z2
    flame 33,59,10,14 both
    head 0,56,10,6,4 z6
  `),
  // Under the prompter's shell, with a script that has no end.
  prompter: side(`
    flow 42,16,0.6 34,5,3.5 14,6,7 -4,9,8 -10,22,6.5 -14,34,5.5 belly:pale
    shape:petal 12,6,34,60,-16 ~accent tips:trim fan:5,15,0.9 z-9
    sheet -34,26 -20,27,1 -22,12 -10,5 4,7 4,0,1 -18,0 -36,8 ~pale layers:dim z12
    rod -37,27,2 -18,28,2 ~wood z13
    arm:claw -8,22,2.8 -12,16 -19,21 z11
    gem 8,16,3,8,20 ~ice row:3,9,-2,0.85 fine
    head -17,42,11,-6,12 z5
  `),
  // A strongroom on legs.
  vault: side(`
    box 8,31,23,21,13 bricks:dim
    disc 8,31,15,2 ~steel skin:metal z13
    ring 8,31,15,1.6 ~accent z15
    rod 8,31,1.3 8,40,1.6 ~accent fan:5,72 z23
    box -10,55,4,4,12 row:3,17,0 ~trim
    leg -8,14,5 -11,0 both z9
    leg 24,14,5 26,0 both z9
    flow 30,22,5 40,28,3.5 41,42,1.5 sway
    thing:key 41,40,8 fine
    flow -12,30,9 -22,34,7
    head -28,38,10.5,-4,14 z4
  `),
  // The vault stands up as a keep, and its door is a shield.
  keep: front(`
    drum 0,30,15,18,19 bricks:dim
    drum 25,50,8,12,8 bricks:dim both z-4
    drum 25,69,10,7,0.6 ~accent both z-4
    leg 10,14,6 14,0 both
    arm:fist 20,40,5.5 31,30 33,18 both z3
    disc -27,24,14,2 ~steel skin:metal z15
    ring -27,24,14,1.6 ~accent z17
    rod -27,24,1.3 -27,32,1.6 ~accent fan:5,72 z25
    head 0,56,11,-4,4 z9
  `),
  // Every bay of it has smaller bays.
  coastline: side(`
    flow 36,70,1 42,58,3 30,50,4.5 36,34,5.5 30,14,6.5 14,22,7 2,8,7.5 -16,12,7.5 -14,30,6.5 -22,44,5.5 belly:accent
    ball 40,40,4 row:2,1,-17 join
    ball 15,31,4 row:2,9,22,0.8 join
    thing:pine 15,33,6 fine
    thing:lighthouse 28,54,6,-10 fine
    shape:finWing -12,28,20,26,-14 ~accent rays:pale z-4 sway
    flow -30,2,1 -20,2,3 0,1,2.5 22,4,3.5 40,5,1 ~water z8 fine
    head -24,50,10,-2,14 z4
  `),
  // It climbs out of the egg that its own tail is laying.
  bootstrap: side(`
    flow -10,16,9 -12,30,9 -16,44,6 belly:pale
    dome -9,20,17,20,14,180 ~bone stars:accent
    flat -26,19 -24,27 -18,20 -13,27 -7,20 -1,27 3,20 8,26 8,18 ~bone z13
    flow 2,16,6 22,12,5.5 36,28,4.5 34,52,3.5 20,66,2.5 8,66,1.5 bands:accent
    ball 6,60,6,8 ~bone stars:accent
    shape:batWing -8,34,26,24 ~accent rays:dim z-3 sway
    arm:fist -14,34,3.2 -25,29 -33,36 z8
    head -18,53,10,2,12 z3
  `),
  // A breaker of sand that still carries its last boat.
  drysea: side(`
    flow 40,5,3 24,9,9 10,22,13 6,42,11 -4,56,8 -18,56,6 belly:pale
    sheet 44,0 34,20 30,50 14,74 -10,76 -22,66,1 -8,66 0,50 -6,20 -30,0,1 ~accent tips:pale z-5
    ball 0,2,36,4,14 cracks:dim
    dome 27,27,11,6,5,215 ~wood z8 fine
    rod 27,27,0.9 35,41,0.7 ~wood z8 fine
    thing:coral -24,3,9 ~trim z6
    arm:claw 2,30,3.6 -9,24 -18,29 z9
    head -23,50,10.5,-8,14 z6
  `),
};
