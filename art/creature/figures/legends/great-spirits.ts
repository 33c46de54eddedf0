import { front, side } from "../figure";

/** Legends of thought, sleep and the sky, and their greater forms. */
export const GREAT_SPIRITS = {
  // A marble ape, chin on fist; over it hangs the thought, with the temple of those who had it.
  lastthought: side(`
    flow 12,20,10 10,32,11 1,42,13 belly:pale
    drum 13,7,13,7,12 ~pale ribs:dim
    drum 13,1,17,1.6,16 ~accent
    flow 10,19,7.5 -10,22,6 -9,4,4 z9
    ball -13,2.5,8,3,4.6 ~pale z10
    flow 6,18,6 -18,17,5 -20,3,4 z-7
    flow -6,42,6 -25,32,4.6 -32,22,4.6 z-8
    ball 3,43,9,8,7 ~accent z12 ridges:dim
    flow 2,40,6.4 -7,28,5.4 z15
    rod -7,28,5 -19,37,4.4 z17
    ring -15,34,5,1.6,0,-52 ~accent z17
    ball -21,39,5.4 ~pale z17
    ball -8,60,7 ~pale fan:5,42 about:-11,50 z2
    ball 24,62,10,8,8 ~pale z-6
    ball 37,61,7.5,6.5 ~pale z-4 row:2,-8,-5
    ball 12,62,7,6 ~pale z-4
    box 24,72,10,5,1 ~trim z-8
    rod 15,68,1.6 15,77,1.6 ~accent rank:4,6,0 z-5
    flat 10,77 38,77 24,86 ~accent thick:3 z-2
    ball -17,69,2.6 ~pale fine
    ball -5,73,4.4 ~pale fine
    head -16,51,10.5,-6,0 z8
  `),
  // It has made up its mind and got up, with the temple's roof on its shoulders and the pillars for arms.
  resolve: front(`
    flow 0,22,9 0,33,12 0,44,15 breast:pale
    flat -38,56 38,56 0,82 ~accent thick:4 z-10
    flat -23,60 23,60 0,76 ~trim z-6 through
    flow 7,22,7 17,14,6 16,4,5 both
    ball 18,2.5,8,3.4,7 ~pale both z3
    flat -10,25 10,25 7,8 0,3 -7,8 ~trim z11
    ring 0,25,10,2.2,6 ~accent
    flow 15,47,9 29,41,6.5 both z2
    drum 33,28,8.5,12,7,-10 ~pale ribs:dim both z7
    box 31,41,10,2.4,8,-10 ~accent both z7
    ball 36,11,9,8,8 both z9
    ball -13,55,6 ~pale fan:5,45 about:0,54 z5
    head 0,54,10,-3,4 z12
  `),
  // Thought gives rise to thought: it floats on one, and the rest go round it.
  afterthought: front(`
    flow 0,20,8 0,30,8.5 0,40,10.5 breast:pale
    ring 0,46,33,1.5 ~accent z-12
    ball -33,48,7,6 ~trim about:0,46 fan:5,43 z-9
    gem -33,57,3.4,6 ~accent about:0,46 fan:5,43 z-8 fine
    ball 0,5,9,7,9 ~pale z9
    ball 13,6,8,6.5 ~pale both z7 row:2,11,2,0.8
    flow 5,19,6 21,17,5,5 2,13,3.6,14 both z2
    flow 10,42,5.4 19,30,4 27,35,3.6 both z4
    ball 28,37,4.4 ~pale both z6
    ring 0,41,9,2,16 ~accent z2
    ball -13,52,6 ~pale fan:5,45 about:0,52 z2
    head 0,52,10,-3,4 z9
    gem 0,63,2.6,5 ~accent z15
  `),
  // The little bear of the sky, who walks round and round the nail in the tip of its tail.
  polestar: side(`
    ball 0,25,20,12,11 stars:pale
    ball -12,28,12,14,12 join
    ring 14,62,21,0.9,60,-12 ~accent z-12 fine
    leg -13,22,5.4 -25,0 z8
    leg -9,22,5 -7,0 z-6
    leg:hind 12,24,5.4 22,0 z8
    leg:hind 9,24,5 8,0 z-6
    flow 16,28,5 31,31,4 37,43,3.2 30,55,2.6 17,61,2 bands:accent
    shape:blade 15,62,24,21 ~trim fan:4,90 z4
    shape:blade 15,62,20,13,45 ~pale fan:4,90 z-3
    ball 15,62,4 ~glow z8
    shape:leaf -17,34,17,21,-10 ~accent tips:pale fan:6,34 z9
    gem 13,26,4,7,0,2 ~trim z14
    head -26,37,11,0,8 z10
  `),
  // The nail is out of the sky, and it runs with a tail of light.
  comet: side(`
    ball -6,26,20,10,10,-14 stars:pale
    flame 2,32,32,52,52 z-8
    flow -18,21,5.6 -29,11,4.4 -39,8,4.4 both z7
    flow 7,28,7 18,22,4.6 29,26,4 both z7
    flow 10,32,4.6 20,42,3.4 24,54,2.6 31,61,2 bands:accent
    shape:blade 32,62,22,17 ~trim fan:4,90 z4
    shape:leaf -20,31,17,24,10 ~accent tips:pale fan:4,28 z9
    head -29,29,11,-4,12 z10
  `),
  // The lynx has risen, and all its colours stand round it.
  spectrum: front(`
    gem 0,27,13,22,0,10 skin:gloss
    flat 0,34 8,80 26,70 ~accent both z-10 sway
    flat 0,34 28,72 41,55 ~gold both z-10 sway
    flat 0,34 43,56 46,35 ~leaf both z-10 sway
    flat 0,34 47,35 39,16 ~water both z-10 sway
    rod 5,18,5 11,10,3.4 9,0,3 both z3 skin:gloss
    arm:claw 8,37,3.6 19,31 26,39 both z6
    gem 0,29,4.6,8 ~trim z11
    head 0,51,12,-3,6 z7
  `),
  // The throne is the mountain, and his beard has grown down it.
  sleepingking: front(`
    ball 0,27,19,17,11 ~accent
    flat -44,0 -30,44 -22,38 -8,72 4,58 16,68 30,36 36,42 44,0 ~stone cracks:dim z-12
    ball 18,38,9,7 ~pale stars:dark both z3
    flow 20,34,5.5 27,23,5 23,18,5.5 both z8
    leg 10,14,5 13,0 both z10
    flow 0,40,9 2,28,8.5 -3,16,6 3,7,4 14,3,0.8 ~pale z17
    rod -28,0,0.6 -28,10,2.6 -28,34,2.6 ~steel z15
    rod -35,34,1.5 -21,34,1.5 ~trim z16
    rod -28,34,1.4 -28,43,2 ~trim z15
    head 0,49,10.5,-6 z9
  `),
  // An ermine that pours in at the window, with the stamp that puts spring off.
  frostclerk: side(`
    flow 30,36,6 18,24,9 0,20,10 -12,30,9 -15,44,7 belly:pale
    box 16,52,11,13,1 ~ice z-12
    rod 4,38,1.6 4,66,1.6 28,66,1.6 28,38,1.6 4,38,1.6 ~accent z-10
    flow 28,34,6 38,42,7 38,54,5 32,62,0.5 end:accent sway z-2
    leg:hind 4,18,4 4,0 both z6
    flow -16,37,3.6 -27,32,3 ~pale z6
    flow -26,32,3.2 -34,36,3 ~accent z6.4
    rod -35,42,3.4 -35,30,1.6 -35,24,2 ~wood z7
    box -35,21,8,3,5 ~trim z7
    thing:snow -35,4,7
    shape:leaf -14,45,14,17,110 ~trim fan:4,40 z9
    head -17,54,10.5,-3,8 z6
  `),
  // It rears, and the star has sunk into its breast and burns there.
  starheart: front(`
    flow 0,18,13 0,30,13 0,40,13 breast:pale
    flame 0,26,56,50 z-13
    leg 9,15,5.6 17,0 both
    arm:claw 12,41,5.4 26,38 32,52 both z4
    shape:leaf 0,47,17,22,70 ~accent tips:pale both fan:3,34 z6
    shape:blade 0,26,22,15 ~trim fan:4,90 z22
    ball 0,26,4.4 ~glow z23
    head 0,53,11,0,6 z11
  `),
  // It has lain down inside the hoops that the sky turns in.
  armillary: side(`
    ball 3,26,19,13,11 stars:pale
    ring 0,35,33,2.6 ~accent z-6 skin:metal
    ring 0,26,35,2.2,14,14 ~trim skin:metal
    drum 0,1,15,3,6 ~accent
    flow -8,22,6 -16,14,5 -25,16,4.6 z9
    ball 13,21,10,9,6 z9
    flow 19,30,4.6 24,44,3.4 12,54,2.6 1,66,2 bands:accent
    shape:blade 0,69,22,15 ~trim fan:4,90 z4
    shape:leaf -9,35,16,19,-10 ~accent tips:pale fan:5,34 z8
    head -15,39,11,0,8 z10
  `),
};
