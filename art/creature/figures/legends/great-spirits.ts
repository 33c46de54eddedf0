import { front, sketch } from "../figure";

const THOUGHT = `
  ball 0,44,21,17,14
  ball 21,42,11,10 both join z-2
  ball 12,32,10,8 both join z-2
  ball 13,56,10,8 both join z-3
  ball -6,16,6.5,5.5 row:3,-9,-6,0.66
  face 0,43,15,8
`;

const POLE_STAR = `
  ball 0,46,14 skin:metal
  gem 0,66,6,17 about:0,46 fan:2,90 both skin:metal
  gem 12,58,3.4,11,45 ~accent about:0,46 fan:2,90 both z-3
  face 0,46,14,7
`;

/** Legends that are no kind of animal, and their greater forms. */
export const GREAT_SPIRITS = {
  // A thought's bubble, still carrying the temple of those who had it.
  lastthought: front(`${THOUGHT}
    rod -13,60,2.2 -13,72,2 ~accent row:4,8.6,0 z-3
    flat -20,73 20,73 0,83 ~accent
    gem 0,55,2.4,4 ~trim z14
    ball 33,24,4.4,5.4 both z6 sway
  `),
  // It has made up its mind, and has the temple's pillars for arms.
  resolve: front(`${THOUGHT}
    flat -17,61 17,61 0,73 ~accent z4
    drum 33,32,6,13,6,-14 ~accent ribs:dim both z6
    box 37,12,9,8,8,-14 both z8
    box 29,48,9,3,8,-14 ~trim both z6
  `),
  // Thought gives rise to thought.
  afterthought: front(`${THOUGHT}
    ring 0,46,37,1.2 ~accent z-12
    ball -34,64,9,8 ~trim about:0,44 fan:4,40 z-9
    gem 0,56,3,6 ~accent z14
    flame 32,26,12,16,140 both
  `),
  // The nail that the sky turns on.
  polestar: front(`${POLE_STAR}
    rod 0,36,6 0,0,0.5 skin:metal z-2
    ring 0,20,25,1.2,16,-14 ~trim
    thing:star 24,22,5 fine
    thing:star -26,12,4 fine
  `),
  // Drawn out of the sky, it flies with a tail of light.
  comet: front(`${POLE_STAR}
    flame 8,38,34,52,128 z-9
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
  // Not yet broken into colours: the plates that would do it stand round it.
  whitelight: front(`
    flow 0,46,13 0,30,9 3,14,4 -4,0,0.6
    shape:blade 8,36,40,44,52 ~accent tips:pale both sway z-9 fan:3,36,0.86
    ring 0,52,20,1.4 ~glow z-10
    box 0,77,3.4,5,1 ~accent about:0,52 fan:2,30 both z-9
    ring 0,31,10,1.6,10 ~accent
    head 0,51,12 z4
  `),
  // A long-case clock with an owl's face and an old man's beard.
  grandfather: front(`
    box 0,26,13,24,8 ~trim
    box 0,3,19,3.5,11 ~trim
    box 0,17,7,11,1 ~dark z8
    rod 0,30,0.9 0,13,0.9 0,12,4 ~accent z10 sway
    shape:leaf 12,48,26,42,128 ~accent tips:pale both z-8 fan:3,17,0.94 sway
    flow 0,44,8 1,35,6 -2,25,0.6 ~pale z12
    flat 0,66 0,82 7,73 19,80 15,64 ~accent both
    head 0,56,13 z6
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
  // A tree that is also the garden's gate.
  firstgarden: front(`
    ball 0,42,14,13,11 ~wood
    flow 8,36,7 19,22,6 20,8,6 28,2,3 ~wood both join
    ball 0,66,18,12 z-2
    ball 22,58,14,11 both z-3 row:2,12,-11,0.7
    ball 14,60,3 ~trim both z10 row:2,16,-8 fine
    rod -12,1,1.5 -12,18,1.5 ~pale row:5,6,0 z4
    rod -16,12,1.2 16,12,1.2 ~pale z4
    thing:flower 30,4,6,20 ~accent both z8
    face 0,42,13,7.5
  `),
  // The moor on the move, on legs of mist.
  moor: front(`
    dome 0,24,38,26,18 top:accent
    flow 0,40,9 0,52,6 join
    flow 14,24,7 20,12,5 14,4,6 ~pale both z4
    flow 30,24,5 38,14,3.4 34,6,4 ~pale both z-3
    box 25,47,2.6,8,2,14 ~stone both
    flame 38,44,9,13 both fine
    ball 0,24,38,4,17 ~pale
    head 0,55,11.5 z8
  `),
  // It leans out of the window that it is about to close.
  frostclerk: sketch(`
    box 0,46,24,23,1 ~ice z-12
    rod -25,22,2 -25,70,2 25,70,2 25,22,2 -25,22,2 ~accent z-10
    rod 0,22,1.4 0,70,1.4 ~accent z-10
    flat 26,70 39,75 39,18 26,22 ~trim ridges:dim both z-10
    box 0,21,29,2,5 ~pale z2
    drum -22,13,0.4,7,2.6 ~ice rank:2,44,0 z4
    flow 0,36,9 1,22,8 -4,10,5 6,3,2.6 16,6,0.6
    flow:hand 7,35,3 18,31,2.6 25,38,2.4 z6 both
    head 0,47,10.5 z5
  `),
};
