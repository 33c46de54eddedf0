import { front, side } from "../figure";

/** What the little lamplighter dresses up as: each outfit has an outline of its own. */
export const COSTUMES = {
  // It rides in its partner's satchel.
  lampfriend: front(`
    flow 0,16,6 0,26,6 breast:pale
    box 0,10,15,10,8 ~trim
    sheet -15,21 15,21,1 15,12 0,7 -15,12 ~accent z9
    disc 0,11,2.4,1 ~gold z11
    flow 14,16,1.6 22,36,1.6 14,58,1.6 0,63,1.6 ~trim both z-9
    flow:hand 5,26,2.2 12,24,2,6 both z3
    head 0,37,12 z3
  `),
  // It flies its rounds on a broom.
  lampwitch: side(`
    flow 2,16,6.4 -2,27,5.4 belly:pale
    rod -30,15,1.5 18,9,1.5 ~wood z2
    flat 14,10 36,20 33,12 39,7 32,4 34,-3 ~straw thick:3 z2
    sheet 0,32 14,34 27,31,1 18,25 20,18,1 4,18 ~accent sway
    flow:foot 2,15,3.4 -5,9,2.6 -3,3,2.2 z7
    flow:hand -3,25,2.2 -13,18,2 z6
    thing:lantern -28,3,7
    head -5,37,12,0,0 z3
  `),
  // Legs apart, behind a guitar as long as itself.
  lamprocker: front(`
    flow 0,13,6 0,25,6 breast:pale ~dark
    flow:foot 4,11,3.4 13,3,2.6 both
    flat -4,21 -26,20 -17,12 -20,0 2,14 ~accent thick:2.6 z10
    rod -8,14,1.6 29,29,1.4 ~pale z13
    flat 27,26 37,28 36,36 26,31 ~accent z14
    flow:hand 6,24,2.2 14,19,2 20,25,2,12 z2
    flat -7,46 -13,60 -4,54 0,68 4,54 13,61 7,46 ~accent thick:3 z3
    head 0,37,12 z3
  `),
  // In a crinoline twice as wide as itself.
  lampbelle: front(`
    flow 0,18,5 0,28,5 ~accent
    dome 0,2,26,20,18 ~accent ribs:pale
    ball 4,2,4.6 ~pale both z17 rank:3,9,0.6
    flow:hand 5,27,2 13,24,1.8 18,27,1.8 both z5
    head 0,39,12 z3
  `),
  // It sings before a star in lights.
  lampidol: front(`
    flow 0,15,5 0,26,5 ~pale
    flat 0,70 10,47 35,45 17,28 24,2 0,15 -24,2 -17,28 -35,45 -10,47 ~gold z-12
    drum 0,14,12,4,5 ~accent
    flow:foot 3,10,2.6 5,2,2.2 both
    flow:hand 5,25,2 13,22,1.8 19,28,1.8 both z5
    thing:mic -19,27,7 z9
    head 0,37,12 z3
  `),
  // On top of all that it has read.
  lampscholar: front(`
    flow 0,24,7 0,33,5.4 ~accent
    box 0,4,19,4,10 ~accent bib:pale
    box 3,12,16,3.6,9,-4 ~trim bib:pale
    flow:foot 4,21,3 9,17,2.4,9 both
    flow:hand 5,32,2.2 14,30,2 20,34,2 z5
    rod 20,32,1 28,58,0.8 ~wood z8
    flat -6,27 -14,24 -24,28 -23,39 -14,35 -6,38 ~pale z9
    head 0,45,12 z3
  `),
  // The muscles are padding.
  lampwrestler: front(`
    flow 0,14,6.4 0,24,9 breast:pale
    flow:foot 5,11,4 12,3,3 ~accent both
    flow 9,27,5 20,26,5.4 27,29,3.4 28,39,3.2 both
    ball 27,43,5.4 ~accent both
    ring 0,14,7.4,2.4,6 ~trim
    disc 0,14,4.6,1 ~trim z10
    head 0,38,11 z5
  `),
};
