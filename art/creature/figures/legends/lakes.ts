import { side } from "../figure";

/** The three monsters of the lakes: one neck and one face, and each with what its lake keeps. */
export const LAKES = {
  // Names hang from it on slips of paper.
  namelake: side(`
    flow -8,4,9 -6,20,9 -17,35,7 -14,52,5.5 -20,60,5 belly:pale
    ball 4,2,42,3,15 ~water
    flow 8,2,6 15,20,6 27,21,5.5 32,2,5 z-2
    shape:fin 17,23,14,15,-6 ~accent row:2,10,-2,0.8 z-3
    shape:leaf -10,18,20,22,236 ~accent z9 sway
    flow -16,66,2.4 -2,76,2 18,73,1.6 38,62,0.8 ~trim z-2
    box 2,63,3.4,10,0.6,-6 ~pale layers:accent rank:3,14,-5,0.95 sway z-1
    shape:fin -11,50,13,14,70 ~accent row:2,-1,-12 z-2
    head -22,62,9.5,-6,14 z4
  `),
  // Its shell has a ring of ice for every year.
  yearlake: side(`
    flow 0,10,10 -16,16,9 -24,32,6.5 -20,48,5.5 -25,56,5 belly:pale
    ball 4,2,42,3,15 ~ice
    gem 12,56,5,14 ~ice about:12,28 fan:4,30 z-3
    disc 12,28,25,5 ~accent z3
    ring 12,28,20,2.2 ~pale z8
    ring 12,28,12.5,2 z9
    ball 12,28,5.6 ~trim z8
    shape:leaf -12,13,20,24,250 ~accent z12 sway
    gem -19,68,3,11,26 ~ice fan:3,32 about:-23,57
    head -26,58,9.5,-6,14 z4
  `),
  // Its ruff is a lily, and a face looks out of every petal.
  facelake: side(`
    flow 40,22,1 34,9,4 16,7,8 -2,12,10 -4,28,7 -13,44,5.5 belly:pale
    drum 4,2,38,1.5,38 ~accent ribs:dim
    shape:petal -8,48,34,31,-50 ~trim tips:pale fan:5,44 z-8
    thing:mask -6,64,6.4,0 fan:3,46 about:-8,48 z-3
    shape:leaf -2,12,20,22,240 ~accent z11 sway
    thing:flower 40,21,8 ~trim
    head -18,47,10,-4,14 z6
  `),
};
