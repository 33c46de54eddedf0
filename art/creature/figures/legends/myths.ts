import { front, side, sketch } from "../figure";

const KEY = `
  ring 0,52,16,4 skin:metal
  rod 0,36,4 0,2,3.6 skin:metal
  flat 2,20 18,20 18,15 12,15 12,10 20,10 20,3 2,3 skin:metal
  ring 0,32,5,2,0 ~accent
  head 0,52,11.5 z4
`;

/** The small ones of myth, each of which is a thing or a saying come to life. */
export const MYTHS = {
  // Out of its husk at last, it rides the wind under a crown of down.
  windseed: sketch(`
    ball 4,15,11,7,7,-14
    flow -3,12,2.6 -12,8,2 -15,2,2 z4
    flow 11,15,3.4 19,10,2 26,9,2 z4
    flow 12,17,4 22,21,3 28,29,0.6
    rod 3,20,1.2 6,48,1 ~accent z-6
    shape:blade 6,47,20,22,-80 ~pale z-6 fan:9,20 sway
    ball 6,47,4 ~trim z-2
    shape:leaf -7,33,15,15,-40 ~accent fan:2,66
    head -9,26,9.5 z5
  `),
  // It falls, and the whole sea rises round the place like a crown.
  tidedrop: front(`
    ball 0,36,15,14 skin:gloss
    drum 0,54,11,11,0.6 join skin:gloss
    drum 0,4,16,4,20 ~trim
    flow 17,6,4 25,14,2.4 28,24,1.4 ~trim both row:2,-10,-2,0.6 z8
    ball 29,30,3.2 ~accent both z8
    face 0,36,15,8
    `),
  // It lives in the shell in which the sea is heard.
  conch: side(`
    ball 6,24,19,18,15 ~trim ribs:dim
    drum 24,42,13,15,1,42 ~trim layers:accent
    gem 6,46,3,8,-10 ~trim row:2,22,-22
    flow -4,14,9 -18,12,8 -28,5,4 -38,7,1 ~water
    arm -14,18,2.2 -23,19 -29,24 z8
    ball -31,27,4 ~pale skin:gloss z12
    head -14,32,12 z10
  `),
  mountainkey: front(KEY),
  // The key to every door at once.
  keyring: front(`${KEY}
    ring 0,48,28,2 ~accent z-9
    thing:key 26,40,13,140 both z-8 about:0,48 fan:2,-52
  `),
  // A pair of compasses, in the middle of a circle.
  compasses: front(`
    ball 0,42,7,8,6 skin:metal
    rod 3,38,3.2 15,20,2.4 19,2,0.4 skin:metal
    rod -3,38,3.2 -15,20,2.4 -17,11,2.4 -19,2,0.4 ~accent
    rod -14,26,1 14,26,1 ~trim
    ring 0,2,21,0.9,8 ~trim fine
    flat 6,44 38,62 32,38 ~pale rays:trim both z-8 sway
    head 0,55,11 z3
  `),
  // Its wings are a pair of hands, about to clap.
  applause: front(`
    flow 0,30,6 0,18,7 2,4,1 ~accent
    ball 24,34,9,10,3,20 ~pale both sway z-4
    rod 24,38,2.8 24,57,2.4 ~pale both about:24,30 fan:4,19,0.95 z-4 sway
    rod 20,28,3 8,26,3 ~accent both z-4
    thing:star 0,56,7
    head 0,43,11.5 z5
  `),
  // All question mark, with the word as its dot.
  question: front(`
    flow 0,20,3 1,30,4.4 16,42,6 16,60,6.5 -2,66,7 -14,56,7 bands:dim
    ball 0,6,6 ~accent skin:gloss
    shape:plume 18,56,20,22,50 ~pale tips:accent fan:3,30 sway z-4
    head -15,49,12 z6
  `),
  // The word has come back to it.
  exclamation: front(`
    flow 0,18,2.4 0,34,5.5 0,52,8 bands:dim
    ball 0,6,6 ~accent skin:gloss
    shape:plume 6,46,20,24,44 ~pale tips:accent both fan:3,30 sway z-8
    head 0,58,12 z4
    `),
  // A bird of silver, wrapped round the edge of a cloud.
  lining: front(`
    flow 20,20,4 0,14,5 -22,20,5.5 -26,36,5.5 -18,48,5 skin:metal
    ball 4,34,20,15 ~dark z-4
    ball 22,32,13,11 ~dark z-4 row:2,-12,14
    shape:blade -12,48,40,42,44 ~pale tips:accent fan:3,14,0.9 sway z-9
    shape:blade 18,19,36,26,70 ~pale tips:accent fan:3,22,0.9 sway z4
    head -19,55,10.5 z5
  `),
  fiveleaf: front(`
    flow 0,32,4 3,16,3.4 -2,4,2.4 -12,3,0.8
    shape:petal 0,50,34,24 rays:dim about:0,44 fan:4,72 z-8
    shape:petal -6,46,34,24,-72 ~trim z-8
    shape:leaf 2,14,14,15,66 sway
    head 0,44,11.5 z4
  `),
  // Each wing has a storm's eye in it.
  stormwing: front(`
    flow 0,40,5 0,26,5.5 0,10,1 bands:accent
    sheet 2,36 14,62 44,74,1 42,46 26,34 ~accent tips:body both sway z-8
    sheet 2,32 30,32 34,16 24,-2,1 18,12 6,16 ~accent tips:body both sway z-9
    ring 26,52,7,1.6 ~pale both z-6
    ball 26,52,3.4,3.4,1 ~trim both z-6
    thing:bolt 17,24,6,150 both z-5 fine
    flow 3,56,0.9 6,68,0.8 11,72,1.8 both
    head 0,48,10 z4
  `),
  // It has thrown a six again.
  luckythrow: front(`
    ball 0,34,7,8,6
    box 0,14,13,13,12,12 ~accent
    disc -6,20,2.2 ~pale z13 row:3,-1.4,-6.4
    disc 6,18,2.2 ~pale z13 row:3,-1.4,-6.4
    arm 5,37,2 14,38 20,46 both
    thing:clover 21,47,6,20 fine
    head 0,49,11 z4
  `),
  // The scales always tip your way.
  scales: front(`
    flow 0,38,7 0,22,8 3,8,4 -5,0,0.6
    rod -30,32,1.6 30,46,1.6 ~trim z-2
    rod -38,14,0.7 -30,32,0.7 -22,14,0.7 ~trim row:2,60,14
    dome -30,14,10,6,8,180 ~accent row:2,60,14
    flame -30,14,9,12
    head 0,50,11.5 z4
  `),
  // A page with a hole in it, which looks back.
  plothole: sketch(`
    ball 0,36,17,17,8
    flat -25,4 20,0 27,60 15,72 -28,68 ~trim z-8
    flat 27,60 15,72 14,61 ~pale z-6
    rod -21,62,0.9 8,64,0.9 ~accent z-6 row:2,3,-54
    flat -4,52 0,60 5,52 ~dark about:0,36 fan:9,40 z-3 fine
    flow 12,28,4 26,20,3 38,28,2 36,38,0.6 both sway z4
    face:flat 0,37,8,9
  `),
};
