import { front, side } from "../figure";

const CHALK_HORSE = `
  flow 46,16,0.8 38,34,2.6 22,39,4.6 4,38,5.6 -8,44,6 -14,55,4.6 -17,62,4
  flow 14,27,1 4,27,2.8 -6,31,1 z2
  flow 20,29,4 29,20,2.6 24,11,1.8 27,3,1.6 z4
  flow 30,31,3 39,22,2 37,12,1.6 42,5,1.4 z-3
  flow -12,37,3.6 -24,38,2.4 -29,28,1.8 -33,26,1.4 z5
  flow -6,26,2.8 -14,20,2 -12,10,1.6 -16,6,1.4 z-3
  flow -2,54,0.8 -7,62,2.2 -10,73,0.6 ~accent sway
  flow 6,50,0.8 1,60,2.2 0,70,0.6 ~accent sway
  head -19,65,8.5,-10,20 z2
`;

const LAKE = `
  ball 0,17,31,15,17 under:pale
  flow 22,16,9 36,22,5 39,34,2.5 join
  shape:fan 39,32,19,18,-6 ~accent rays:dim sway
  shape:fin -2,10,16,17,130 ~accent rays:dim z17 sway
  flow -32,16,1.4 -42,10,1.2 -38,1,0.6 ~trim z12 row:2,17,-2 sway fine
  head -23,20,13,0,6 z5
`;

/** Beasts of legend, and their greater forms. */
export const GREAT_BEASTS = {
  // It rears from the turf that it was cut into.
  chalkhorse: side(`${CHALK_HORSE}
    sheet -22,0,1 -16,22 2,46 22,54 40,44 50,20 56,0,1 ~leaf thick:2 z-14
  `),
  // Its mane has grown to wings, in the same long strokes of chalk.
  chalkwing: side(`${CHALK_HORSE}
    shape:blade -2,42,44,46,12 tips:accent z7 fan:4,19,0.92 sway
    rod -23,72,1.8 -32,88,0.3 ~trim z3
  `),
  // Three tongues tell of it, and its hind part is only their talk.
  rumour: side(`
    ball -4,24,21,11,10,-8 stripes:accent
    ball -14,25,11,13,11 stripes:accent join
    leg -16,20,4 -28,0 z7
    leg -12,20,4 -8,0 z-6
    leg:hind 11,24,3.8 20,0 both z6
    flow 14,28,4 18,42,3 6,52,2.4 bands:accent sway
    flow 14,28,4 27,42,3 26,58,2.4 bands:accent sway z-2
    flow 14,27,4 28,26,3 37,34,2.4 bands:accent sway
    flame 5,50,16,21 row:2,21,6
    flame 38,32,15,20
    head -27,32,12,-4,4 z6
  `),
  // A catfish whose back is the bed of a lake.
  lakebed: side(`${LAKE}
    drum 5,33,15,6,24 ~stone skin:stone
    ball 5,39,22,3.4,21 ~water ribs:ice
    thing:grass 22,39,10,8 z-4
    thing:pine -10,40,8 z-8
    dome 5,46,8,4,4,180 ~wood z6 fine
    flat 5,46 5,60 14,48 ~pale z6 fine
  `),
  // The lake as it was before there were shores.
  deluge: side(`${LAKE}
    sheet -10,26 6,40 6,54 -6,58 -16,50,1 -18,66 2,78 26,66 32,40 24,22 ~water tips:ice sway z-3
    ball -14,62,5 ~ice row:3,9,6,0.95 z0
    gem -4,32,3,9,10 ~accent row:3,9,-1 z8
  `),
  // The peaks are its back.
  mountain: side(`
    ball 6,24,28,14,15
    ball -10,27,16,18,15 join
    flat -22,36 -12,60 -7,56 3,80 13,58 19,63 38,26 8,32 ~stone thick:11 cracks:dim
    flat -5,62 3,81 11,63 6,66 3,60 -1,66 ~pale z11
    flat 8,30 22,54 37,26 ~accent thick:4 z12
    thing:pine -6,34,7 z15 row:2,11,-3,0.85
    flow -12,20,8.5 -17,9,6.4 -18,4,7 both z10
    flow 24,20,8.5 29,9,6 29,4,6.6 both z10
    flow -20,4,3.4 -27,2,2.4 -35,1,0.5 ~wood z14 row:2,47,0 fine
    flow -26,20,7 -29,11,4.6 -26,4,0.6 ~accent z9
    flow -22,35,3.6 -12,39,3.2 -11,47,2.2 -16,53,0.4 ~bone z21
    flow -34,35,3.6 -44,39,3.2 -46,47,2.2 -42,53,0.4 ~bone z8
    head -29,29,11.5,-6,4 z12
  `),
  // Before it cooled.
  moltenroot: side(`
    ball 6,24,28,14,15 cracks:glow
    ball -10,27,16,18,15 join
    drum 4,45,24,13,9 ~dark cracks:glow skin:stone
    flame 4,56,26,25
    flame 4,56,13,24,-54 fan:2,108
    flow 3,57,3.4,9 7,46,3,16 3,34,2,20 ~glow
    flow -12,20,8.5 -17,9,6.4 -18,4,7 end:dark both z10
    flow 24,20,8.5 29,9,6 29,4,6.6 end:dark both z10
    flame -28,20,14,18,180 z12
    flow -22,35,3.6 -12,39,3.2 -11,47,2.2 -16,53,0.4 ~accent z21
    flow -34,35,3.6 -44,39,3.2 -46,47,2.2 -42,53,0.4 ~accent z8
    head -29,29,11.5,-6,4 z12
  `),
  // A wall of ice, head down, with the moraine before it.
  glacier: side(`
    ball 6,28,26,17,14,10 layers:dim skin:stone
    gem -8,48,10,27,22 top:pale row:4,12,-5,0.84
    box -10,9,7,9,6,12 both z9
    box 26,8,6,8,6,-24 both z9
    flow -28,17,3.4 -38,14,3 -46,22,2 -45,34,0.4 ~pale both z10
    ball -30,3,5,4 ~stone skin:stone row:2,-8,-1,0.7 z8 fine
    gem -24,42,6,13,-12 ~accent z5
    head -25,28,12,-8,4 z8
  `),
  // It stalks on four trunks, and no axe has been in its fur.
  wildacre: side(`
    ball 4,36,21,10,10 under:pale
    flow -10,34,6 -14,18,3.2 -20,8,3 -22,2,4.4 ~wood z6
    flow -8,34,6 -4,18,3 -6,2,4.4 ~wood z-6
    flow 18,34,7 17,20,3.6 25,12,2.8 24,2,4.4 ~wood both z6
    thing:pine 6,42,15 z-3
    thing:tree 20,42,10,14 z2
    shape:leaf -17,40,20,25,-10 ~accent fan:6,34 z4
    shape:leaf 24,38,20,24,70 ~accent fan:3,30,0.9 sway
    thing:flower 6,34,5 ~trim z11 fine
    head -25,42,11,-6,12 z9
  `),
  // The sun stands at its highest between the antlers.
  noonstag: side(`
    ball 10,28,19,9,10,6 under:pale
    flow -3,29,11 -10,37,7.5 -13,45,5.4 belly:pale join
    leg -4,25,3.2 -7,0 z6
    flow -7,27,4.4 -21,24,2.6 -21,12,2.2 end:trim z-4
    leg:hind 22,27,3.4 29,0 both z6
    flame 26,30,16,26,44
    flame -4,38,14,22,54 row:2,8,-3,0.8 z3
    shape:leaf -12,38,15,19,150 ~pale fan:3,32 z10
    flow -9,53,2.4 8,57,2.2 15,68,1.8 8,82,0.4 ~accent
    flow -19,53,2.4 -36,57,2.2 -43,68,1.8 -36,82,0.4 ~accent
    rod 9,58,1.8 25,62,0.4 ~accent row:2,5,9
    rod -37,58,1.8 -50,62,0.4 ~accent row:2,-4,9
    disc -14,70,10 ~glow
    flat -17,80 -14,87 -11,80 ~trim about:-14,70 fan:10,36 z-2 fine
    head -15,47,9.5,0,6 z5
  `),
  // Its tail is the moon, and it carries a star in its pouch.
  midnight: side(`
    ball 0,28,13,15,11,-10 stars:pale
    sheet -36,52,1 -30,30 -16,14 4,8 24,16 36,34 40,56,1 46,34 36,10 16,-4 -6,-6 -28,6 -39,28 ~trim sway z-2
    ball 6,19,11,9,5 z9
    ball -4,36,1.1 ~pale z11
    ball 6,33,0.8 ~pale z11
    ball 1,26,0.9 ~pale z14
    ball 9,20,1.2 ~pale z14
    ball 3,15,0.7 ~pale z14
    ball -6,12,13,3,4 ~accent both z9
    flow 14,20,3 24,22,2.4 30,30,1 stars:pale z4
    arm -4,38,2.6 -12,34 -17,40 z7
    thing:star -21,40,7,-14 z10
    thing:star 24,50,6,10 fine
    head -7,52,11.5,0,6 z3
  `),
  // The sea turtle that passes for land.
  island: side(`
    dome 4,12,30,19,18 ~accent top:body
    drum 4,3,40,1.5,40 ~water fine
    gem 14,32,11,24 ~stone top:body skin:stone z-5
    flow -4,28,2 -8,42,1.6 -5,54,1.3 ~wood z3
    shape:leaf -5,54,15,18,-116 ~leaf fan:6,46 z7 sway
    shape:leaf -10,13,26,24,236 z20 sway
    shape:leaf 28,11,20,17,110 z14
    flow -18,14,7 -28,18,6 -31,25,6
    head -32,29,10.5,2,10 z4
  `),
  // It faces out, with the portcullis raised for wings.
  portcullis: side(`
    ball 6,27,20,9,9,6 under:pale
    ball -9,31,12,15,11 join
    leg -12,23,4.4 -20,0 z8
    leg -8,23,4 -5,0 z-6
    leg:hind 18,26,4.4 28,0 both z7
    flat -2,38 -4,68 0,80 4,68 2,38 ~accent skin:metal thick:2.4 fan:4,21,0.94 about:-2,30 z3
    flow -5,54,1.9 10,52,1.9 22,41,1.9 ~trim z5
    flow -5,66,1.9 15,62,1.9 32,46,1.9 ~trim z5
    flow 24,28,3.6 36,24,5.4 46,31,0.6 end:accent sway
    shape:blade -18,40,36,21,30 ~accent skin:metal fan:5,38 z12
    gem -18,29,3.6,6,0,2 ~trim z15
    head -25,46,11,-2,12 z9
  `),
  // It faces in, and the open leaves of the gate are its wings.
  gatekeeper: front(`
    ball 0,25,13,19,11 bib:pale
    sheet 9,24 10,52,1 22,70 46,80,1 44,34,1 34,36 ~accent folds:dim both z-9
    flow 10,52,2.2 23,69,2.2 46,80,1.8 ~trim both z-7 through
    rod 14,38,1.8 44,48,1.8 ~trim both z-7 through
    ring 34,59,4,1.3 ~trim both z-6 through
    ball 15,10,9,10,9 both z-1
    flow 16,6,4 30,6,6 38,16,5 35,27,0.6 end:pale sway z-3
    leg 7,26,4.4 9,0 both z9
    shape:leaf 0,44,19,23,96 ~pale tips:body fan:5,42 z13
    gem 0,35,3.6,6,0,2 ~trim z17
    head 0,53,11.5,0,6 z9
  `),
  // Horns first, and everything else trailing.
  unstoppable: side(`
    ball 4,28,21,10,9,6 under:pale
    flow -12,26,4.5 -25,19,2.6 -37,20,2 both z5
    flow 19,25,6 30,16,3 44,12,1.8 both z5
    flow -10,31,8 -19,37,6 join
    rod -23,47,2.6 -52,66,0.4 ~accent bands:trim z6 row:2,7,2
    flat -12,42 2,64 4,54 22,70 20,58 44,66 26,46 30,42 10,36 ~glow z-2 sway
    flat 22,30 36,38 35,33 48,36 36,26 ~glow
    head -24,39,10,-10,14 z5
  `),
  // Sat down for good, as square as a cornerstone.
  immovable: front(`
    box 0,26,25,20,14 ~stone bricks:dim
    box 0,3,34,3.5,18 ~accent
    box 17,13,7,8,6 under:dark both z15
    flow 8,56,6 22,66,7 35,56,6.5 33,41,5 23,40,3.6 22,49,1.5 ~trim bands:dim both z8
    head 0,50,12.5,2,-6 z19
  `),
  // An observatory on a snail's foot.
  observatory: side(`
    flow 40,3,2 20,6,7 -10,7,8 -24,14,7 -27,26,6 belly:pale
    drum 10,19,22,7,22 ~pale ribs:dim
    dome 10,26,23,26,22 ~accent stars:trim
    ring 10,26,23,1.5,0 ~trim
    drum -3,56,3.6,13,5.5,-32 ~trim hoops:pale skin:metal
    thing:star -22,68,5 fine
    head -28,31,10,2,6 z4
  `),
  // Where the whale would be, if there were one.
  nonwhale: side(`
    ball -20,28,22,19,15 under:pale
    flow -12,46,2.6 10,44,2.4 26,34,2.2 35,44,2 ~accent
    flow -12,10,2.6 12,12,2.4 30,24,2.2 37,44,2 ~accent
    ball 6,28,3,13,8 row:3,9,-1,0.66
    shape:leaf 36,42,22,20,-40 fan:2,76 sway
    shape:leaf -12,18,20,20,140 ~accent z15 sway
    flame -22,47,12,22,-24 fan:2,48
    face -23,28,17,7
  `),
  // It butts its way out of the door that you did not pick.
  thirddoor: side(`
    ball 4,27,19,10,10,10 under:pale
    box 25,33,13,32,1 ~glow z-10
    rod 11,0,2.2 11,66,2.2 39,66,2.2 39,0,2.2 ~accent z-8
    flat 10,66 -10,76 -10,10 10,0 ~accent folds:dim thick:2 z-11
    ball -5,58,2.4 ~trim z-8 fine
    leg:hind 15,25,4 22,0 both z6
    flow -9,28,4.6 -21,23,3 -20,12,2.8 end:trim both z6
    flow -8,31,9 -18,41,7 join
    flow -18,54,4.6 -8,62,5 2,54,4.4 -2,43,3.4 -11,44,1 ~trim bands:dim z13
    shape:leaf -20,36,14,16,170 ~pale fan:2,-36 z10
    head -23,46,11,-8,10 z7
  `),
  // It has put on the bell that it could not reach.
  tollcub: front(`
    drum 0,18,17,11,10 ~trim hoops:dim skin:metal
    dome 0,28,10.5,6,10.5 ~trim skin:metal
    ring 0,8,17,2,0 ~trim skin:metal
    leg 6,9,3.6 9,0 both
    arm:fist 9,27,3.2 18,26 20,35 both z4
    flat 26,10 31,20 29,30 34,20 ~pale both sway fine
    head 0,41,12 z4
  `),
  // A yoke across its shoulders, and a church bell at either end.
  bearlow: front(`
    ball 0,34,17,17,12 bib:pale
    leg 9,21,6.4 20,0 both
    rod -40,55,2.6 40,55,2.6 ~wood z-6
    drum 36,38,11,8,6.4 ~trim hoops:dim skin:metal both
    dome 36,45,6.6,7,6.6 ~trim skin:metal both
    ball 36,27,3 ~accent both sway
    arm:fist 14,44,5.4 25,44 22,57 both z6
    ring 0,23,15,2.4,0 ~accent
    thing:bell 0,20,5 z16
    head 0,56,11.5 z8
  `),
};
