import { front, side } from "../figure";

/** What ordinary creatures of the third and fourth generations become when they outgrow their last stage. */
export const MIDDLE_MEGAS = {
  // The briar has closed over her castle.
  briarthrone: front(`
    drum 0,16,18,16,4 ribs:dim
    flow 8,4,4 30,14,3.6 36,40,3 24,62,2.4 8,68,1 both z-8
    gem 38,24,2,7,70 ~wood both about:6,36 fan:3,-30 z-8
    thing:flower 32,48,8,30 ~accent both z-4
    arm 4,32,2 12,27 18,32 both z4
    head 0,43,10.5 z4
  `),
  // Her wings are the envelope, and the heart its seal.
  sealedheart: front(`
    drum 0,16,12,16,3 under:trim
    sheet 0,6 30,28 44,52 32,72 10,68 0,52,1 ~accent both z-12
    flat 4,34 38,52 34,26 ~pale rays:dim both z-8 sway
    arm 4,32,2 13,30 19,37 both z3
    head 0,44,10.5 z4
  `),
  // Upside down on one finger would be easy; it does it with stones.
  cairnmaster: front(`
    ball 0,32,9,11,8 bib:pale
    flow 0,24,4 1,12,2.6 0,2,3
    flow 4,25,4 16,20,2.8 3,15,2.6 z4
    arm 7,38,2.6 19,34 29,38 both
    ball 30,45,10,4.4 ~stone both row:4,0,8,0.76
    head 0,50,10.5 z4
  `),
  // The whole sauna, chimney and all.
  bathhouse: side(`
    box 6,28,22,15,13 ~wood layers:dim
    flat -22,42 6,62 34,42 ~accent z13
    box 8,27,6,8,1 ~glow z13
    drum 20,58,4,9,4
    ball 22,72,7,5 ~pale row:3,-12,2,0.8
    leg -6,12,5 -10,0 both z8
    leg 20,12,5 24,0 both z8
    head -25,26,11,0,6 z5
  `),
  // It has stood up, and its horns are the lyre.
  lyrehorn: front(`
    ball 0,18,13,14,10 layers:accent
    flow 6,42,3.4 22,50,3.4 18,66,2.6 26,76,1 ~trim both
    rod -19,68,1.6 19,68,1.6 ~trim
    rod -9,46,0.6 -9,68,0.6 ~pale row:4,6,0
    shape:leaf 8,28,30,32,116 ~accent both z-8
    arm:fist 11,25,3 22,22 26,31 both z4
    leg 7,9,3 12,0 both
    head 0,37,10 z6
  `),
  // It wears what it wove, stretched between its legs.
  tapestry: front(`
    ball 0,34,10,14,9 layers:accent
    flat 4,40 40,70 34,44 44,26 26,20 22,0 4,16 ~accent rays:trim both z-9
    rod 6,40,2.2 24,62,2 42,72,0.6 both z-6
    rod 6,34,2.2 28,38,2 45,26,0.6 both z-6
    rod 6,26,2.2 20,18,2 22,0,0.6 both z-6
    head 0,48,10.5 z6
  `),
  // There were two more inside it.
  nesting: front(`
    ball 0,24,19,24,16 hoops:accent bib:pale
    ball 29,12,10,12 bib:pale both z4
    head 0,53,12 z3
    head 29,29,7.5 z6 both
  `),
  // The sea has ground her a bottle to ride in.
  glasswave: front(`
    flow 0,38,5.5 0,26,6.5 8,12,7 24,8,4 34,16,1.5 breast:pale
    gem 18,52,7,24,30 ~trim top:pale skin:gloss both z-9 about:2,30 fan:3,32,0.86
    arm 5,36,2.2 14,32 21,38 both z3
    head 0,49,10.5 z4
  `),
  // It has got the rest of the ship back, and rams with it.
  ramprow: side(`
    dome 12,22,28,20,12,180 layers:dim
    flow -6,12,9 -20,24,8 -20,42,6 belly:pale
    flat 0,24 6,78 42,30 ~accent rays:pale z-2 sway
    rod 0,22,1.5 6,80,1 ~pale
    rod -14,6,5 -44,3,0.5 ~pale skin:metal
    disc 4,13,3,2 ~trim z11 row:3,11,1
    head -23,49,10.5,-4,10 z3
  `),
  // All the voices that she took have a mouth of their own.
  choir: front(`
    flow 0,38,6 0,22,9 6,8,5 20,2,0.6
    flow 6,48,5 20,50,3.4 30,60,3 ~accent both about:0,44 fan:2,64 z-8 sway
    thing:mask 32,56,9,14 both z2
    thing:mask 32,20,9,24 both z2
    head 0,49,11 z4
  `),
  // The clock has won: it stands up and strikes.
  alarmcroc: side(`
    ball 2,26,19,19,11
    disc 0,26,14,2 ~pale z11
    ring 0,26,15,1.8 ~trim z12
    rod 0,36,1 0,26,1.4 7,22,1 ~dark z15
    dome 16,46,9,8,8,34 ~trim
    flow 16,14,7 30,8,5 40,16,3 40,28,0.6 sway
    leg 0,10,4.4 -5,0 both z6
    arm:claw -14,32,3 -24,28 -30,32
    head -10,53,10.5,4,8 z4
  `),
  // Out of the hat, with the chains flying.
  hattrick: front(`
    flow 0,22,5 0,36,7 breast:pale
    drum 0,10,12,10,14 ~trim hoops:accent
    drum 0,21,23,1.4,23 ~trim
    arm 6,38,2.4 17,40 24,50 both
    flame 26,52,16,22,16 both
    ring 24,36,3,1.1 ~steel both row:3,5,-5 fine
    head 0,49,10 z4
  `),
  // Its wings are two dunes, and the wind blows the crests off them.
  dunewing: side(`
    ball -8,28,22,8,13,-6 under:pale
    sheet -20,32 -10,54 8,70 34,76,1 20,58 20,42 10,28 tips:accent sway z-9
    sheet -12,27 -4,12 14,3 40,4,1 22,16 14,32 tips:accent sway z14 thick:3
    flow 10,30,5 26,32,3 38,42,2 42,54,1.2 bands:accent sway
    gem 42,60,4,9,8 ~trim sway
    gem -10,39,3,8,30 ~trim row:3,9,0,0.9 z3
    flow -24,38,3.4 -32,46,2.6 -30,54,0.6 ~accent both z6
    ball 30,68,2.4 ~trim row:3,-3,-8,0.8 fine
    ball -23,31,12,10,11 join under:pale z4
    face -23,32,11.5,7 z4
  `),
  // Cut for the last time: a seraph with a brilliant for its breast.
  facets: front(`
    gem 0,32,13,26,0,9 skin:gloss top:pale
    gem 25,62,7.5,23,34,3 ~accent top:pale both fan:3,34,0.92 about:4,38 z-9 skin:gloss
    gem 17,19,4.4,15,148,3 ~trim both z-4 skin:gloss
    gem 15,42,6,9,60 ~pale both z4 skin:gloss
    gem 0,33,4.6,8,0,2 ~trim z9
    gem 0,72,3.6,10,0 ~trim both fan:2,30,0.85 about:0,54 z3
    ball 0,55,11.5,10.5,10 skin:gloss z5
    face 0,55,10,7 z5
  `),
  // It has brought the cliff, and its horns are a cornice.
  summit: side(`
    ball 4,36,16,9,9,14 under:pale
    drum 10,9,26,9,9 ~pale skin:stone
    leg -5,34,2.6 -4,16 both z4
    leg:hind 16,32,2.6 18,16 both z4
    flow -6,40,7 -13,48,5 join
    flow -12,58,4 0,74,5 20,72,4.4 28,58,3 20,50,0.6 ~accent bands:pale both z5
    head -16,51,9.5,0,6 z4
  `),
  // Its wings are the whole spread.
  tarot: front(`
    ball 0,22,9,13,8 bib:pale
    box 14,54,6.5,10,0.8,26 ~pale hoops:accent both about:0,24 fan:4,27 z-9
    shape:leaf 4,26,22,24,44 tips:accent both fan:3,28 z-3
    shape:plume 0,14,16,16,156 ~accent fan:3,24
    head 0,41,10.5 z5
  `),
  // Up on its hind legs, with a drill for either arm.
  borer: front(`
    ball 0,26,13,16,11 layers:accent skin:metal
    leg 8,14,4.6 16,0 both
    flow 10,35,5 22,30,5 both
    drum 33,44,9,17,0.6,26 ~steel layers:dim both z3
    flow 4,12,6 24,6,4 38,12,0.6 z-8
    head 0,49,10.5,0,6 z7
  `),
  // The express: all tunnel, and no time for legs.
  throughtrain: side(`
    flow 42,50,1 34,28,6 14,14,9 -10,20,10 bands:accent skin:metal
    ring 16,18,17,3.4,84,20 ~stone row:2,16,12,0.7
    drum -32,52,6,13,0.6,-30 ~steel layers:dim z4
    flat -8,30 6,62 8,50 26,66 12,34 ~glow z-5
    head -22,32,11,-4,10 z6
  `),
  // A blast furnace, and it pours.
  blastfurnace: side(`
    drum 6,32,17,18,10 hoops:trim skin:metal
    box 4,26,6,6,2 ~glow z14
    flame 6,49,22,28
    leg -6,16,4.4 -14,0 both z8
    leg:hind 18,17,4.4 26,0 both z8
    flow 18,36,3 32,40,3 38,26,2.4 38,4,4 ~glow sway
    head -21,33,11,0,6 z7
  `),
  // It has caught the sun and will not let it rise.
  suncatcher: front(`
    ball 0,20,16,15,12 cracks:trim skin:stone
    disc 0,62,16 ~glow z-4
    flat -3,78 0,88 3,78 ~trim about:0,62 fan:3,40 both z-4
    arm:fist 14,28,5.5 30,38 21,56 both
    leg 9,10,5.5 17,0 both
    head 0,37,10 z10
  `),
  // Mounted wrongly, with two spare necks.
  misassembled: side(`
    flow 42,22,0.8 28,16,4 8,22,10 -6,24,8 bands:accent
    leg -4,18,3.4 -8,0 both z6
    leg 16,18,3.4 20,0 both z6
    flow -6,26,5 -18,28,3.4 -26,34,3.4 bands:accent
    flow -2,28,5 -4,44,3.4 -10,56,3.4 bands:accent
    flow 6,28,5 18,40,3.4 18,52,3.4 bands:accent
    head -11,61,9,0,6
    head -30,37,8,-6,6 z4
    head 17,56,8,6,-10
  `),
  // It has taken the cathedral's roof with it.
  buttress: front(`
    ball 0,26,13,14,10 bib:pale skin:stone
    drum 0,6,11,6,17 ~stone
    flat 8,34 14,56 26,78 38,56 42,14 ~accent rays:trim both z-9
    rod 8,34,2.4 14,56,2.2 26,79,1.6 38,56,2.2 42,12,2.2 both z-8
    arm:claw 11,32,4 17,22 9,14 both z8
    head 0,44,11 z8
  `),
  // He has thought of the answer, and it has six arms.
  enlightened: front(`
    ball 0,24,9,12,8 bib:pale
    ball 10,11,12,4.6,7,-8 ~accent both z4
    flow 7,31,2.6 18,34,2.2 24,46,2.6 both about:0,28 fan:3,38 z-2
    ball 26,52,4.6 ~trim both about:0,28 fan:3,38
    flow 0,36,6 0,22,5 3,6,0.6 ~pale z12
    head 0,44,10.5 z5
  `),
  // The whole curtain of the sky hangs from it.
  corona: side(`
    flow 40,40,1 30,62,4 10,68,6 -10,58,6.5 -20,44,6 bands:accent
    sheet -14,54 10,66 34,60 40,12,1 30,26,1 24,2,1 14,22,1 4,6,1 -4,28,1 -12,20,1 ~accent folds:pale z-4 sway
    head -25,39,10.5,-4,6 z5
  `),
};
