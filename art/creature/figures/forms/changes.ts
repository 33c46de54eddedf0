import { front, side } from "../figure";

/** The second shapes of legends, made of the same things as their first. */
export const CHANGES = {
  // The gale swoops: its pages are spread to wings, and the whirl trails behind it.
  memoswoop: side(`
    flow -16,32,8 -2,28,10 14,22,7.5 28,14,4.4 40,16,2 44,25,0.6 coils:accent
    ring 15,22,12,1.5,20,-62 ~accent
    ring 28,14,8,1.3,20,-76 ~accent
    flow -4,34,4 -2,54,3.4 10,76,1 ~accent sway z9
    shape:page -2,35,26,42,22 print:accent sway z7 fan:3,24,0.88
    flow -10,35,3.4 -20,54,3 -22,72,1 ~accent sway z-7
    shape:page -10,36,24,36,-8 print:accent sway z-9
    leg -6,22,2.6 -17,5 z6
    flat -20,28 -14,15 -17,8 -22,15 ~dark z10
    box 42,44,4,5.4,0.6,24 fine
    head -25,37,10.5,-6,12 z6
  `),
  // It has tipped the bowl over and charges off under it, with the noodles streaming out.
  noonboar: side(`
    ball 2,23,21,12,12 under:pale
    leg -11,19,4.6 -21,0 z7
    leg -8,19,4.4 -6,0 z-6
    leg:hind 14,20,4.8 26,0 z7
    leg:hind 11,20,4.4 12,0 z-6
    dome 6,29,23,19,16,10 ~accent hoops:pale
    drum 10,49,8,2,10,10 ~accent
    ring 6,29,22,2,4,10 ~pale
    flow 24,27,2.2 34,31,2.2 39,24,2.2 47,29,2 ~pale sway z4 row:2,-2,-7 fine
    rod 12,44,1.2 32,68,0.8 ~wood z-3 rank:2,5,-3
    flame -17,32,30,36,8 z-3
    head -24,28,12,-4,12 z10
  `),
  // The sphinx has got up, and walks off with its pyramid.
  dunestrider: side(`
    ball 2,31,22,10,10.5 layers:dim
    flow -13,32,9 -19,44,7.5 join
    leg -13,27,4.8 -24,0 z7
    leg -10,27,4.4 -7,0 z-6
    leg:hind 16,29,5 25,0 z7
    leg:hind 13,29,4.6 10,0 z-6
    flow 20,33,6 34,36,5.4 42,49,4.4 36,61,3 28,59,0.8 bands:pale sway
    flat -9,38 8,72 25,38 ~accent thick:3 z-2
    flat 8,72 -9,38 11,38 ~pale z2
    flat 8,73 3,62 13,62 ~gold z5
    drum -18,46,14,11,8.5 ~trim ridges:gold z-1
    ball 44,66,2 row:3,-6,5,0.8 fine
    head -25,52,10.5,-3,22 z11
  `),
  // It has climbed out of its window, and flies with the shutters for wings.
  frostflight: front(`
    flow 0,42,9 1,28,8.5 -5,15,6 5,5,3.4 19,7,0.6
    flat 9,46 38,72 47,46 14,28 ~trim ridges:dim both sway z-10
    rod 9,46,1.8 38,72,1.8 47,46,1.8 14,28,1.8 ~accent both sway z-8
    drum 40,35,0.4,7,2.6 ~ice both z-9 row:2,-11,-6
    flow:hand 7,40,3 17,33,2.6 23,26,2.4 z6 both
    place:crown 0,64,10
    head 0,53,10.5,-3,10 z6
  `),
  // On the tip of one toe, with its wings flung out and the lyre swung up behind.
  lyredance: front(`
    ball 0,33,9,11,8 under:accent
    flow 0,40,5 -1,48,3.8 -2,54,3.8 join
    rod 0,22,1.5 0,10,1.2 0,0,0.9 ~gold
    rod 3,22,1.5 15,14,1.2 2,10,1 ~gold z3
    shape:plume 0,28,13,20,106 ~accent both z4 fan:2,30
    flow 4,34,4 20,46,4.2 22,60,3.4 16,71,2.8 21,80,2.4 27,77,1.4 ~accent both z-12
    rod -17,72,1.6 17,72,1.6 ~gold z-10
    rod -9,40,0.7 -9,72,0.7 ~trim z-13 rank:4,6,0
    shape:plume 6,39,20,32,78 ~trim both sway z5
    ball -37,60,3.4,2.6 ~dark fine
    rod -34.5,60,0.8 -34.5,71,0.8 -30,68,1.2 ~dark fine
    head -2,57,8.5,10,22,-8 z5
  `),
};
