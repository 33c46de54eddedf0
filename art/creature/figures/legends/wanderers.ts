import { front, side, sketch } from "../figure";

/** The legends of winds, trades and endings. */
export const WANDERERS = {
  // The crow that was to be scared off has taken the scarecrow's coat, and brings in the harvest.
  reaper: front(`
    drum 0,21,15,16,7 ribs:dim
    shape:blade 0,30,30,38,-75 ~trim z-10 fan:7,25
    shape:blade 0,9,26,12,130 ~trim z6 fan:5,25
    rod 5,8,1.6 6,0,1.6 ~wood both
    flow 6,35,4.6 16,29,4.4 25,33,5 both z4
    ball 28,35,3.4 ~dark both z9
    rod 31,0,1.5 27,73,1.5 ~wood z7
    sheet 29,75 10,80 -14,76 -32,60,1 -10,68 10,69 28,66,1 ~steel skin:metal z5
    thing:wheat -29,36,10,-12 z8
    ring 0,38,7,2.6,10 ~accent
    head 0,47,10.5,-3,14 z6
  `),
  // A gale with the head of a hawk, and every loose sheet of the office for a feather.
  memowind: front(`
    flow 10,0,0.8 2,6,3 -4,15,6 0,27,9 0,40,8 coils:accent
    ring 0,11,9,1.3,16,10 ~accent
    ring -1,22,15,1.5,16,-8 ~accent
    flow 6,39,4 22,50,3.4 36,68,1 ~accent both sway z-3
    shape:page 9,38,26,40,46 print:accent both sway z-6 fan:3,27,0.88
    box 34,17,4,5.4,0.6,24 fine
    box -29,9,4,5.4,0.6,-30 fine
    flat 0,42 3.6,28 0,22 -3.6,28 ~dark z11
    head 0,51,10.5,-3,12 z6
  `),
  // The hot breath of noon, which rises from a bowl with noodles for a mane.
  noonwind: front(`
    flow 0,16,8 7,27,7.5 0,38,8 breast:pale
    dome 0,20,25,18,18,180 ~accent hoops:pale
    drum 0,2,11,2,9 ~accent
    ring 0,20,23,2,8 ~pale
    flame 0,34,46,42 z-10
    flow 9,48,2.4 18,40,2.4 14,30,2.4 20,21,2.4 ~pale both z2 fine
    flow 7,35,3.4 20,31,3 29,38,3 both z7 fine
    ball 30,40,4.4 ~pale both z8 fine
    rod 26,30,1.2 38,68,0.8 ~wood z12 fine
    rod 29,30,1.2 45,63,0.8 ~wood z12 fine
    flame -31,43,13,20 z8 fine
    head 0,49,11,-3,8 z7
  `),
  // A sphinx that the wind heaps up in front and blows away behind.
  dunewind: side(`
    ball 0,13,24,12,12 layers:dim
    flow -14,14,10 -19,30,8 join
    flow -14,8,6 -26,4,4.6 -38,4,4.6 z8 both
    flow 14,12,11 31,15,8 39,30,5.4 31,43,3.4 21,41,0.8 bands:pale sway
    flat -10,20 7,60 26,20 ~accent thick:3 z-2
    flat 7,60 -10,20 10,20 ~pale z2
    flat 7,61 2,49 12,49 ~gold z5
    drum -17,34,15,12,9 ~trim ridges:gold z-1
    ball 37,50,2 row:3,-6,6,0.8 fine
    head -24,40,10.5,-3,22 z11
  `),
  // It holds the last note of the song on the lyre of its own tail.
  lyretail: side(`
    ball -8,22,13,10,9,20 under:accent
    flow -14,25,6 -21,35,4 -19,45,4 join
    rod -9,14,1.4 -9,1,1.1 -15,0,1.1 ~gold z3 both
    flow 6,22,4 1,38,3.6 6,54,2.8 2,66,2.4 -4,64,1.4 ~accent z-4
    flow 6,20,4 28,26,4.4 34,42,3.4 29,56,2.8 35,66,2.4 40,62,1.4 ~accent z-4
    rod 5,57,1.6 30,57,1.6 ~gold z-2
    rod 11,24,0.7 11,57,0.7 ~trim z-4 rank:3,6.5,0
    shape:plume -13,26,20,25,106 ~trim z9
    ball -37,60,3.4,2.6 ~dark fine
    rod -34.5,60,0.8 -34.5,71,0.8 -30,68,1.2 ~dark fine
    head -21,50,8.5,10,10 z3
  `),
  // It dances on in a gown that flares into mist, with a partner of whom one glove is left.
  lastwaltz: sketch(`
    flow -4,26,5 -3,38,6 ~trim bib:pale
    sheet -4,30 14,26 40,30,1 34,14 24,4,1 14,8 3,0,1 -8,6 -22,2,1 -26,10 -36,13,1 -20,22 ~pale rays:dim z2 sway
    sheet -4,31 10,27 31,27,1 22,15 12,12,1 2,16 -8,10,1 -14,17 -26,16,1 -16,24 ~accent rays:dim z6 sway
    flow:hand 1,39,2.2 13,44,1.8 19,56,1.8 ~pale
    flow:hand -8,39,2.2 -19,38,1.8 -26,45,1.8 ~pale
    ball -32,50,3.6,4.4 ~accent
    rod -32,52,1.2 -35,59,1 ~accent fan:3,26
    flame -34,47,7,14,200
    flow 20,58,1.4 31,62,2 36,53,2 43,50,0.5 ~accent sway fine
    head -4,51,9.5,-3,0,10 z4
  `),
  // It lives in the jar at the back of the shelf and adds the pinch that nobody can name.
  spicer: sketch(`
    drum 0,11,12,11,12 ~accent
    box -1,10,7,5,1 ~bone z12
    shape:leaf -5,8,9,10,60 ~trim z14
    ring 0,22,11,2,8 ~steel
    flow -1,16,8 -3,29,6.5 ~pale
    flow 8,18,3.4 21,27,2.4 24,42,1.6 20,54,1 ~trim z-4
    shape:leaf 22,30,15,14,70 ~trim z-3 row:3,0.5,9,0.9
    shape:leaf 23,36,13,12,-50 ~trim z-3 row:2,-2,13
    flow:hand -8,29,2.2 -19,33,2 -24,44,2 ~pale
    thing:star -28,31,3.6 ~gold row:3,-1,-10,0.85
    flow:hand 3,28,2.2 9,23,2,12 ~pale z4
    head -4,39,10.5 z5
  `),
  // Its wings are on the loom still: the warp hangs loose from what it has woven.
  loomwing: front(`
    ball 0,32,9,14,8 bib:pale
    flow 6,40,3.6 22,52,2.8 43,56,1.2 both sway
    flat 7,39 22,51 42,55 41,44 24,39 8,29 ~accent both sway z-2
    flat 8,30 24,40 41,45 40,38 25,33 8,24 ~trim both sway z-3
    flat 8,25 25,34 40,39 39,33 25,28 8,20 ~pale both sway z-4
    rod 16,25,0.9 16,11,0.7 ~accent both z-5 rank:4,7.4,3.4
    flow 0,20,3 3,10,2.4 -4,4,2 -14,5,1 ~trim
    ball -20,5,8,2.6,2.6 ~wood
    ring 0,55,14,1.2 ~trim z-9
    head 0,52,9.5,-3,10 z5
  `),
  // A ram in front, a lion in the middle, a scorpion behind: all twelve signs in one wheel.
  zodiac: side(`
    ball 0,27,18,10,10 stars:pale
    ring 2,39,34,1.6 ~accent z-14
    thing:star 2,71,5,0 ~accent z-11 fan:7,32,1 about:2,39
    leg:hind 12,25,3.6 17,0 both z6
    leg -11,24,3.8 -13,0 z-6
    flow -12,25,4.4 -24,20,3.4 -27,12,3.8 z7
    ball -13,35,12,13,12 ~pale
    ball -16,26,8,9,9 ~pale melt
    flow 15,30,4.6 27,37,4.4 27,51,3.8 17,57,3.4 bands:trim
    flow 16,57,4.4 8,51,0.4 ~accent
    shape:fin 0,34,20,16,24 ~trim z2
    head -21,46,10,-3,14 z9
  `),
  // Nobody mentions it. It has put on the lampshade, and the armchair is giving way.
  roomelephant: front(`
    ball 0,27,20,19,15 bib:pale
    box 0,7,27,5,15 ~accent
    box 28,16,6,12,14 ~accent both
    box 0,27,29,20,3 ~accent z-15
    flow 11,16,7.5 15,9,7,12 z12 both
    disc 15,9,5.4,1 ~pale z31 both
    flow 16,37,6 27,33,5.4 29,28,5.4 both z8
    head 0,48,14,-3,4 z12
    drum 0,69,17,7,9,8 ~trim staves:dim z10
    rod 15,62,0.6 16,53,0.6 ~trim z20 fine
    flame 37,42,9,15 both fine
  `),
  // It hangs its four faces in its antlers, and takes down whichever the day asks for.
  masktree: front(`
    drum 0,17,14,14,6 ribs:dim
    shape:leaf 0,31,22,24,125 ~accent z7 fan:4,37
    flow:hand 6,27,2.8 15,20,2.4 22,23,2.4 both z5
    flow:foot 5,6,3 6,2,2.6 both
    flow 4,46,2.4 13,56,2.2 27,57,1.8 38,50,1 ~wood both
    flow 12,55,2 13,67,1.6 21,74,1 ~wood both
    ball 33,42,7,9,3 ~water z3
    ball -33,42,7,9,3 ~accent z3
    ball 20,67,6.4,8,3 ~trim z4
    ball -20,67,6.4,8,3 ~pale z4
    ball 30,44,1.4,2,1 ~dark z6.5 both rank:2,6,0
    ball 17.4,69,1.4,2,1 ~dark z7.5 both rank:2,5.4,0
    ball 33,38,2.8,1.1,1 ~dark z6.5 both fine
    ball 20,63.4,2.4,1.1,1 ~dark z7.5 both fine
    head 0,40,10,-3,6 z7
  `),
  // A swan that goes round on an old record, with the horn for its tail.
  gramoswan: side(`
    ball -2,17,19,10,11
    drum 0,3,27,2.4,27 ~wood
    drum 0,6,25,0.8,25 ~dark
    flow -15,19,6.4 -25,29,4.4 -19,42,3.6 -23,52,3.8 join
    flow 12,18,5 25,25,3.6 24,37,4 ~accent skin:metal
    drum 18,48,4,11,18,-26 ~accent ribs:dim skin:metal
    ball 13,58,16,4,13,-26 ~trim z2
    shape:plume -11,18,22,28,72 ~pale z10 fan:2,18,0.9
    head -25,55,8,-6,10 z3
  `),
  // Always on its way over the fence, where the grass is greener because it is the grass.
  fenceleaper: side(`
    ball 0,38,18,9,9,14 under:pale
    flat -20,0 -20,15 -16.5,20 -13,15 -13,0 ~accent z4 rank:5,9.5,0
    rod -23,8,1.4 28,8,1.4 ~accent
    flow 12,35,7 23,28,4 34,21,3 40,21,3.4 both z5
    flow -12,38,4 -23,31,2.8 -33,33,2.8 both z5
    shape:blade -8,46,26,17,14 z0 row:5,6,-1.6,1.06
    shape:blade 17,38,26,24,30 ~pale fan:4,20 sway
    thing:daisy 4,44,6 ~trim z8
    head -20,50,10,-3,16 z5
  `),
  // It carries everybody off into the sunset, and brings the sunset along.
  sunsetsteed: side(`
    ball 0,27,17,9,9,12
    disc 6,42,24 ~glow z-18
    shape:ear 6,66,9,10 ~trim z-19 fan:6,27 about:6,42
    leg:hind 11,25,3.4 17,0 both z5
    leg -10,26,3 -9,0 z-5
    flow -11,27,3.8 -24,25,2.6 -23,15,2.4 z6
    flow -10,30,8 -17,44,5.6 join
    flow -13,55,4 -6,46,5 -2,36,2 ~trim z2
    flow 16,27,2.6 27,29,5 32,17,4.6 41,11,0.6 ~trim sway
    ball 1,31,8,7,10.5,12 ~accent hoops:pale
    head -21,51,9.5,-3,12 z5
  `),
};
