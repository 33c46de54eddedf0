import { side } from "../figure";

/** The legends that look after a season, a place or a saying. */
export const KEEPERS = {
  // The serpent is the garden now: the first tree grows out of its coils.
  firstgarden: side(`
    flow 44,22,0.6 38,7,4 18,6,7.5,10 -6,8,8.5,10 -22,18,8 -15,32,7 -22,46,5.5 belly:pale
    flow 12,4,9 8,24,5.5 14,42,4.6 12,54,4 ~wood z-4
    flow 0,22,5,2 10,25,5.4,6 21,32,5,0 belly:pale
    ball 12,66,16,12 ~accent top:pale z-6
    ball 30,57,13,10 ~accent top:pale z-4
    ball -5,63,11,9 ~accent top:pale z-8
    ball 13,53,11,8 ~accent z1
    ball 26,46,3.6 ~trim skin:gloss z7 row:2,9,8
    ball 8,63,3.4 ~trim skin:gloss z8
    shape:petal -20,47,18,19,-20 ~accent tips:pale fan:5,40 z1
    thing:flower 8,10,5 ~accent z19 rank:2,17,-2 fine
    head -26,49,10.5,-4,12 z7
  `),
  // An elk as broad as the moor, under heather and standing stones; its legs end in mist.
  moor: side(`
    ball 7,31,26,14,14 under:dim
    dome 5,37,27,15,16,6 ~accent stars:pale
    box 5,58,3.4,10,2.6,-4 ~stone row:3,11,-4,0.85
    flow -9,28,7 -13,15,4.4 -11,5,4.6 end:pale both z9
    flow 23,28,7.5 28,15,4.4 25,5,4.6 end:pale both z9
    ball -22,3,8,4,6 ~pale rank:5,15,0 z12
    flame 39,33,11,17,20
    flow -22,32,6 -24,22,4 -21,14,0.6 ~accent z10
    flat -20,48 -8,54 -3,72 -9,65 -11,76 -15,65 -19,72 -19,58 ~bone z9
    flat -27,48 -40,53 -48,69 -41,63 -40,74 -35,63 -30,70 -30,57 ~bone z4
    head -24,40,11,-6,6 z9
  `),
  // It strains under a boulder, which is the end of its own tail.
  selflifter: side(`
    flow 4,17,12 -2,27,12 -6,33,11 belly:pale skin:stone
    flow 12,14,7 30,14,5.4 40,30,4.6 34,48,4.6 22,58,5 ~accent bands:dim skin:stone
    ball 2,65,25,15,14 ~accent cracks:trim skin:stone
    flow 6,14,8 -6,11,6 -4,3,5.4 end:pale z11 skin:stone
    flow 0,14,7 -18,12,5.6 -21,3,5.4 end:pale z-5 skin:stone
    flow 1,35,7 14,38,5.4 12,51,5 z12 skin:stone
    flow -10,36,6 -24,44,5 -20,54,5 z-7 skin:stone
    ball 11,54,6.4,4.6 ~pale z15
    gem 2,40,3,8,-10 ~trim z19 fine
    head -18,35,11,-6,12 z11
  `),
};
