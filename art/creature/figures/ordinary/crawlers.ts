import { sketch } from "../figure";

/** Spiders, beetles, snails and what flies on thin wings. */
export const CRAWLERS = {
  dropline: sketch(`
    rod 1,26,0.6 1,50,0.6 ~pale
    ball 1,25,8,9
    head -1,13,8 z3
    rod 6,14,1.2 14,20,1.2 18,14,0.6 ~dark both
    rod 6,11,1.2 15,11,1.2 17,4,0.6 ~dark both
    rod 4,8,1.2 10,4,1.2 9,-2,0.6 ~dark both
    place:top 1,33,6
  `),
  tripwire: sketch(`
    rod -28,14,0.6 28,14,0.6 ~glow
    rod 28,0,1.2 28,17,1.2 ~wood both
    ball 5,36,10,9 z-4
    head -4,29,8 z3 square
    rod 4,28,1.4 13,29,1.3 9,14,0.6 ~dark z3 both
    rod 5,30,1.4 21,36,1.3 18,14,0.6 ~dark both
    rod 4,33,1.4 17,47,1.3 26,42,0.6 ~dark z-3 both
    place:top 6,44,6
    tail 14,34,6
  `),
  bobbin: sketch(`
    drum 5,19,7,7,7 ridges:dim
    drum 5,27,10,1.2,10 ~wood
    drum 5,11,10,1.2,10 ~wood
    head -7,14,8 z6
    rod 3,10,1.2 12,9,1.2 15,0,0.6 ~accent z5 both
    rod 3,10,1.2 18,13,1.2 22,0,0.6 ~accent both
    flow 10,21,0.6 19,27,0.6 17,35,0.6
  `),
  weaver: sketch(`
    box 0,24,13,13,0.8 ~accent checks:dim z-5 through
    rod 16,0,1.4 16,42,1.4 ~wood z-5 both through
    rod -19,39,1.4 19,39,1.4 ~wood z-5 through
    ball 0,11,9,10
    head -1,25,8 z4
    rod 5,20,1.3 15,24,1.3 23,32,0.7 z3 both
    rod 6,17,1.3 17,15,1.3 25,19,0.7 z3 both
    rod 6,12,1.3 15,9,1.3 20,0,0.7 z3 both
    rod 4,7,1.3 9,5,1.3 10,0,0.7 z5 both
  `),
  // A grub tucked up in a striped hammock between two twigs.
  slungsmall: sketch(`
    rod 22,0,1.6 24,29,1.3 ~wood both
    shape:leaf 24,28,12,9,30 ~leaf both
    ball 9,18,5.6 row:2,-7,-1,1.1
    head -9,22,8.5,-3,0,14 z3
    sheet -24,26 -12,15 0,13 12,16 24,26,1 16,9 0,3 -16,9 ~trim z9
    flow -24,26,0.8 -12,15,1.3 0,13,1.3 12,16,1.3 24,26,0.8 ~pale z11
    flow -17,15,0.6 -9,9.5,1.1 0,8,1.1 9,10,1.1 17,16,0.6 ~pale z11
  `),
  // Grown long, with its feet up between two palms.
  slung: sketch(`
    flow 29,0,2.8 32,20,2.2 29,42,1.8 ~wood bands:dim both
    shape:leaf 29,42,15,15,-80 ~leaf both fan:4,50
    ball 11,20,7 row:2,-9,-1,1.1
    head -12,26,9.5,-3,0,14 z4
    rod 9,23,1.8 14,34,1.6 22,31,1.4 z4
    ball 23,32,2,3 ~accent z4
    sheet -30,31 -15,17 0,14 15,18 30,31,1 20,10 0,2 -20,10 ~trim z10
    flow -30,31,0.8 -15,17,1.4 0,14,1.4 15,18,1.4 30,31,0.8 ~pale z12
    flow -22,17,0.6 -11,10,1.3 0,8,1.3 11,10,1.3 22,18,0.6 ~pale z12
    flow -5,19,2 -5,11,1.8 -7,3,2 z15 sway
  `),
  catcher: sketch(`
    ball 0,12,9,9
    head 0,24,8 z2
    flow:hand 5,18,1.3 14,20,1.2 17,29,1.8 ~accent both
    flow:hand 6,14,1.3 14,11,1.2 21,15,1.8 ~accent both
    rod 5,8,1.3 12,6,1.2 13,0,0.7 ~accent both
  `),
  keeper: sketch(`
    ball 9,18,12,9,9,20
    head -8,27,8,-3,0,-14 z3
    flow:hand -4,26,1.4 -7,40,1.3 -15,46,2.2 ~accent z-3
    flow:hand -6,21,1.4 -17,19,1.3 -26,26,2.2 ~accent
    flow:hand 3,25,1.4 8,35,1.3 5,44,2 ~accent
    flow:hand -1,18,1.4 -6,10,1.3 -15,8,2 ~accent z4
    rod 12,13,1.4 16,5,1.3 25,1,0.7 ~accent z4
    rod 16,15,1.4 24,11,1.3 31,12,0.7 ~accent
    ball -25,39,5.4 ~pale checks:dim
  `),
  gravedigger: sketch(`
    ball 4,15,10,12,10,-12
    ball 0,14,7,9,8 ~pale ridges:dim z4
    head:feelers -3,29,8 z3
    flow:foot -2,6,1.8 -6,1.6,1.8 ~dark z3
    flow:foot 8,6,1.8 11,1.6,1.8 ~dark z3
    flow:hand -4,19,1.5 -12,15,1.4 -17,19,1.4 ~dark z4
    flow:hand 10,20,1.5 18,20,1.4 20,26,1.4 ~dark z3
  `),
  sexton: sketch(`
    ball 8,23,13,16,13,-28
    head:feelers -11,29,8 z4
    flow:foot 3,10,2 -2,6,1.8 0,1.6,2 ~dark z3
    flow:foot 14,10,2 13,5,1.8 18,1.6,2 ~dark z3
    flow:hand -3,20,1.6 -13,15,1.5 -23,18,1.5 ~dark z5
    flow:hand 6,20,1.6,8 3,12,1.5,12 -4,12,1.5,12 ~dark
  `),
  lyrebug: sketch(`
    ball 0,11,10,10
    head 0,17,8 z6 through
    flow 4,22,2 12,30,2.2 8,39,1.6 12,44,1.2 ~trim both
    rod -9,38,1 9,38,1 ~trim
    rod -4,24,0.4 -4,38,0.4 ~pale rank:3,4,0
    rod 7,7,1.4 14,7,1.3 16,0,0.7 ~dark both
    rod 8,12,1.4 16,14,1.3 20,7,0.7 ~dark both
  `),
  harpbug: sketch(`
    ball 9,12,15,9
    head:feelers -11,13,8 z3
    flow -7,19,2.6 -9,36,2.2 -5,47,2.2 7,42,2.2 20,38,2 23,17,2.4 ~trim
    rod -2,20,0.4 -2,45,0.4 ~pale
    rod 4,20,0.4 4,42,0.4 ~pale rank:3,6,-1.4
    rod -1,7,1.5 -4,4,1.4 -5,0,0.7 ~dark z7 rank:3,9,0
  `),
  roller: sketch(`
    ball 13,13,13 ~accent swirl:dim
    ball -7,15,10,7,7,-34 z4
    head:feelers -16,10,7.6 z7
    rod -2,20,1.4 4,27,1.3 10,25,0.7 ~dark z6
    rod -3,16,1.4 3,19,1.3 7,15,0.7 ~dark z11
    rod -9,10,1.4 -6,5,1.3 -8,0,0.7 ~dark z10
  `),
  ballrider: sketch(`
    ball 0,12,12 ~glow
    ball 6,32,11,8,8,24
    head:feelers -8,38,8 z3
    rod -1,28,1.5 -8,26,1.4 -6,21,0.7 ~dark z5
    rod 5,27,1.5 4,24,1.4 2,21,0.7 ~dark z8
    rod 11,27,1.5 16,23,1.4 10,19,0.7 ~dark z5
  `),
  digger: sketch(`
    ring 8,2,11,3,8 ~wood
    ball 8,8,9,10,9,-14
    head:feelers 2,21,8.4 z3
    flow:hand -2,13,1.5 -11,13,1.4 -15,20,1.4 ~dark z4
    flow:hand 14,14,1.5 20,9,1.4 20,4,1.4 ~dark z4
    ball 24,16,2 ~wood
  `),
  minecart: sketch(`
    drum 2,12,12,7,17 ~accent rim:trim
    disc 9,4,4.4,1.5 ~dark z12 both
    ball 7,23,11,9
    head:feelers -6,28,8.4 z4
    gem 15,27,4,6,24 ~gold z5
    flow:hand -10,21,1.6 -20,22,1.5 -23,28,1.5 ~dark z3
  `),
  belle: sketch(`
    ball 9,9,9,7
    ball 0,12,4.6
    head:feelers -3,22,8.4 z2
    flow:foot -1,9,1.2 -5,1.4,1.2 ~dark z2
    flow:foot 3,9,1.2 4,1.4,1.2 ~dark z5
    flow:hand -3,13,1.1 -11,11,1.1 -15,16,1.1 ~dark z3
  `),
  updo: sketch(`
    ball 11,10,11,8
    ball 0,12,5
    head:feelers -4,21,7.6 z3
    ball -2,33,11,7 ~pale ridges:dim
    ball 0,42,9,6 ~pale ridges:dim
    ball 2,50,6,5 ~pale ridges:dim
    place:crown 3,54,6
    rod -2,9,1.2 -6,5,1.2 -7,0,0.7 ~dark z3 rank:3,7,0
    flow:hand -3,13,1.1 -13,11,1.1 -18,17,1.1 ~dark z3
  `),
  whelkling: sketch(`
    flow 12,2,1 2,3,4 -8,5,4.4 -11,11,4
    head:feelers -12,16,7.4 z2
    ball 3,12,9,8,8,30 ~accent rings:pale
    ball 9,19,6,5,5,30 ~accent
    flow 11,22,3.6 18,31,0.5 ~accent bands:pale
  `),
  mixerling: sketch(`
    flow 16,2,1 4,3,4 -9,4,4.4 -13,10,4
    head:feelers -14,15,7.4 z2
    drum 5,14,10,6,5,-80 ~accent rings:pale
    drum 14,13,10,3.4,6,100 ~accent
  `),
  mixertruck: sketch(`
    box 3,8,22,3,6
    disc -11,4,4.4,1.6 ~dark z6
    disc 9,4,4.4,1.6 ~dark z6 rank:2,10,0
    flow -13,9,5 -16,18,4.4
    head:feelers -17,24,7.4 z2
    drum 2,22,9,7,13,64 ~accent rings:pale
    drum 15,28,13,8,5,64 ~accent rings:pale
    flow 23,31,2.6 28,24,2 27,14,1.4 ~stone
  `),
  racer: sketch(`
    flow 22,7,1 8,6,4 -8,6,4.4 -15,9,4
    head:feelers -18,12,7.4 z2
    ball 5,13,12,6,6,-10 ~accent awning:pale
    disc -8,3,3.4,1.3 ~dark z5 rank:2,20,0
    place:top 6,18,6
  `),
  dragster: sketch(`
    flow 16,9,3 2,11,4.6 -10,19,4.4 -14,26,4
    head:feelers -16,32,7.4 z2
    disc 13,11,11,5 ~dark z3
    disc 13,11,7.4,1 ~accent swirl:dim z8
    disc -15,15,3.4,1.3 ~dark z4
    rod 18,20,1 22,31,1 ~steel
    box 23,32,7,1,6,-14 ~accent
    flame 24,12,8,13,80
  `),
  grandhotel: sketch(`
    flow 26,2,1 12,3,5 -10,4,5.4 -17,11,5 -18,17,4.6
    head:feelers -19,23,7.6 z3
    box 7,14,14,5.4,8 ~pale panes:glow
    box 7,25,12,5,7 ~pale panes:glow
    box 7,35,8,5,6 ~pale panes:glow
    box 7,19.6,15,0.9,9 ~accent
    box 7,30,13,0.9,8 ~accent
    drum 7,45,10,5,1 ~accent
    rod 7,49,0.6 7,57,0.6 ~dark
    flat 7,57 16,54 7,51 ~trim
  `),
  fiddlebug: sketch(`
    ball 7,14,12,6,6,14
    head:feelers -8,22,8 z3
    rod 8,13,2.6 16,29,1.6 22,0,0.8 ~accent z6
    rod -2,11,1.3 -6,6,1.2 -5,0,0.7 ~dark z4 rank:2,6,0
    flow:hand -5,16,1.3 -14,11,1.2 -19,14,1.2 ~dark z2
  `),
  watchman: sketch(`
    drum 2,19,10,11,5 ~accent
    head:feelers -1,35,8 z2
    rod -2,9,1.8 -8,6,1.3 -7,0,1
    rod 6,11,2.4 19,26,1.5 21,0,0.9
    flow:hand -3,26,1.4 -12,22,1.3 -20,28,1.3
    flow:hand 6,26,1.4 13,20,1.3 8,16,1.3,7
  `),
  signalman: sketch(`
    flow 14,5,1 8,9,4.6 1,15,3.4 0,28,3
    head:feelers -1,34,7.6 z2
    rod 0,25,1.6 -11,27,1.5
    rod -11,27,2.4 -26,36,2.4 ~accent bands:pale
    rod 0,25,1.6 11,24,1.5
    rod 11,24,2.4 27,22,2.4 ~accent bands:pale
    rod 2,11,1.3 9,8,1.2 11,0,0.7 ~dark z3 both
    rod 1,13,1.3 14,13,1.2 18,0,0.7 ~dark both
  `),
  hearthside: sketch(`
    ball 4,11,10,8,8,-30
    head:feelers 3,27,8,-3,0,12 z2
    rod -1,8,2.6 -11,22,1.6 -19,1,0.9 ~accent z5
    rod 3,7,2.6 -5,17,1.6 -11,1,0.9 ~accent z9
    flow:hand 8,18,1.3 17,21,1.2 14,29,1.2 ~dark
    tail 13,5,7
  `),
  bumbler: sketch(`
    ball 4,20,15,12 awning:accent
    head:feelers -10,21,8.4 z6
    flat 3,30 -2,43 6,45 9,35 ~pale fins:dim
    flat 7,30 14,42 21,38 15,30 ~pale fins:dim
    flow 18,18,2 24,16,0.3 ~dark
    rod -3,10,1 -4,4,0.8 ~dark z4 rank:3,6,0
  `),
  glowworm: sketch(`
    ball 12,11,10,9 ~glow
    flow 7,15,6 0,20,5 -3,25,4.6 coils:dim
    head:feelers -5,33,8.4 z2
    flat 1,26 13,38 22,34 15,24 ~accent thick:2
    flat 1,24 18,27 25,19 12,19 ~pale z-2
    flow:hand -4,22,1.2 -13,19,1.1 -17,23,1.1 ~dark z3
  `),
  darter: sketch(`
    flow 24,24,0.4 15,18,5.6 6,18,4.6 2,19,2 bands:accent
    ball -3,20,6,5
    head:feelers -13,21,7.6 z3
    flat -2,24 8,40 16,40 8,28 ~pale fins:dim
    flat 0,23 17,33 24,30 12,24 ~pale fins:dim z-2
    rod -5,16,0.9 -2,10,0.8 3,8,0.6 ~dark z3 rank:2,4,0
  `),
  cask: sketch(`
    drum 5,15,9,14,9,90 ~wood staves:dim rim:trim
    drum -3,15,11,2,11,90 ~trim
    drum 12,15,11,2,11,90 ~trim
    rod -6,9,1.7 -10,4,1.5 -11,0,1 z7
    rod 4,8,1.7 3,4,1.5 2,0,1 z9
    rod 13,9,1.7 16,4,1.5 18,0,1 z7
    rod -3,9,1.7 -5,4,1.5 -4,0,1 z-6
    rod 8,9,1.7 8,4,1.5 9,0,1 z-6
    rod 17,9,1.7 21,4,1.5 24,0,1 z-6
    head:feelers -14,24,8.6 z5
    place:top 5,26,8
  `),
  gadfly: sketch(`
    ball 3,15,8,11 rings:accent
    head:feelers -1,31,8 z2
    flat 5,24 17,16 20,1 10,8 ~pale fins:dim z-3
    flat 4,25 22,24 28,12 15,16 ~pale fins:dim z-4
    flow:foot 0,6,1.1 -5,-4,1.1 ~dark
    flow:foot 5,6,1.1 5,-4,1.1 ~dark
    flow:hand -3,21,1.1 -12,18,1 -16,24,1 ~dark z3
    flow:hand 8,20,1.1,5 4,14,1,9 -2,16,1,9 ~dark
  `),
  deltamoth: sketch(`
    flat 0,30 27,12 22,3 4,7 thick:2 both
    disc 17,11,4,0.6 ~pale z2 both through
    disc 17,11,2,0.6 ~dark z3 both through
    flow 0,26,5 0,12,4.6 0,3,2 bands:accent z3 through
    head:feelers 0,31,7.6 z5 through
    tail 0,2,5
  `),
  swallowtail: sketch(`
    flat 2,22 8,46 22,52 27,38 16,24 ~accent fins:dim both
    flat 2,20 17,21 20,10 15,7 17,-5 10,6 4,10 ~trim fins:dim both
    disc 17,39,4.4,0.6 ~ice z2 both through
    flow 0,22,3.4 0,13,3 0,6,1 bands:accent z3 through
    head:feelers 0,28,7.4 z5 through
  `),
  sidewing: sketch(`
    flat 2,18 -2,40 10,50 22,42 14,22 ~accent fins:dim
    flat 4,18 22,30 29,21 20,11 ~trim fins:dim z1
    disc 10,38,4,0.6 ~pale z2
    flow 16,9,1 7,12,3.6 -3,17,4 bands:accent z3
    head:feelers -9,22,7.6 z4
    rod -3,14,1 -6,7,1 -5,0,0.7 ~dark z4 rank:3,5,0
  `),
  sparkgrub: sketch(`
    ball 13,4,3.6 ~accent
    ball 7,5,4.4
    ball 3,11,4.8 ~accent
    ball 8,17,4.8
    ball 3,23,5 ~accent
    head:feelers -2,31,8 z2
    flow 15,4,1 21,8,1 20,16,1 ~dark
    box 20,19,3,3,2 ~trim
    rod 19,21,0.7 19,26,0.7 ~gold rank:2,3,0
  `),
  escalator: sketch(`
    box 22,4,5,4,5
    box 14,10,5,4,5 ~accent
    box 6,16,5,4,5
    box -2,22,5,4,5 ~accent
    box -10,28,5,4,5
    head:feelers -14,38,7.6 z2
    flow 27,14,1.1 10,27,1.1 -4,37,1.1 ~dark z-5 fine
    rod 23,7,0.8 23,17,0.8 ~dark z-5 rank:3,-10,7.6 fine
    rod 12,6,1 9,0,0.7 ~trim z4 fine
    rod 4,12,1 1,0,0.7 ~trim z4
    rod -4,18,1 -7,0,0.7 ~trim z4 fine
    rod -12,24,1 -15,0,0.7 ~trim z4
  `),
  // It has left the rails, and its coaches climb into the night behind it.
  ghosttrain: sketch(`
    box 27,45,9,6,5,-66
    box 25,41,2.2,3,1,-66 ~glow z5.5 rank:2,3.4,7.6
    box 15,25,10,7,6,-40 ~accent
    box 11,23,2.6,3.2,1,-40 ~glow z6.5 rank:2,7,6
    flow 30,53,4.4 29,61,3.4 21,65,0.5 ~pale z-2 sway
    drum -5,13,9,10,9,90 rings:accent
    head -18,15,9 z4
    drum -8,27,2.6,5,5 ~dark
    flow -8,36,4 -12,44,5 -5,51,3 2,50,0.5 ~pale sway
    disc -10,4,4.6,1.2 ~trim z9 rank:2,11,0
    disc 17,16,4,1.2 ~trim z7
    disc 32,38,3.4,1.2 ~trim z6
  `),
  abacus: sketch(`
    rod -18,0,1.8 -18,30,1.8 22,30,1.8 22,0,1.8 ~wood
    rod -18,7,0.7 22,7,0.7 ~steel rank:3,0,8
    ball -12,7,3.4,3.8 rank:2,7,0
    ball 16,7,3.4,3.8 ~accent
    ball 2,15,3.4,3.8 ~accent rank:3,7,0
    ball -12,23,3.4,3.8 rank:3,7,0
    head:feelers -15,36,8 z4
  `),
  longqueue: sketch(`
    ball 24,34,3.4
    ball 18,33,3.8 ~accent
    ball 11,31,4
    ball 7,25,4.2 ~accent
    ball 13,20,4.4
    ball 19,15,4.6 ~accent
    ball 16,7,4.8
    ball 8,6,5 ~accent
    ball 0,6,5.2
    ball -8,8,5.2 ~accent
    flow:foot -8,4,1.2 -9,0,1.2 ~dark z3 rank:4,8,0
    head:feelers -13,18,8 z3
    tail 26,34,5
  `),
  nailshell: sketch(`
    flow 16,2,1 5,3,4 -6,4,4.4 -10,10,4
    head:feelers -11,15,7.4 z2
    ball 5,11,9,8 ~accent
    rod 4,17,1.1 2,30,1.1 ~steel
    drum 2,30,3.6,0.9,3.6,-8 ~steel
    rod 10,15,1.1 19,24,1.1 ~steel
    drum 19,24,3.6,0.9,3.6,45 ~steel
  `),
  nailbed: sketch(`
    flow 22,2,1 8,3,5 -9,4,5.4 -15,12,4.6
    head:feelers -16,19,7.6 z2
    ball 6,15,14,12 ~accent
    rod 0,24,1.4 -5,41,1.4 ~steel
    drum -5,41,4.6,1,4.6,-16 ~steel
    rod 8,25,1.4 11,44,1.4 ~steel
    drum 11,44,4.6,1,4.6,9 ~steel
    rod 16,20,1.4 27,32,1.4 ~steel
    drum 27,32,4.6,1,4.6,42 ~steel
  `),
  innkeeper: sketch(`
    flow 24,2,1 10,3,5 -10,4,5.4 -17,11,5 -18,17,4.6
    head:feelers -19,23,8 z3
    box 8,19,12,11,8 ~pale panes:glow
    box 1,36,11,1.8,10,-42 ~accent
    box 15,36,11,1.8,10,42 ~accent
    flat -3,29 8,40 19,29 ~pale z7
    box 16,42,2.2,5,2.2 ~dark
    rod 19,27,0.8 29,27,0.8 ~dark
    box 26,22,3,3.4,0.8 ~trim
  `),
  vainpupa: sketch(`
    flow 18,22,0.6 15,11,4 5,7,8 -5,11,8.6 coils:dim
    ball -6,17,9,10 melt
    face:flat -7,18,9,5.4
    place:crown -6,27,7
  `),
  // The ringmaster wears the tent.
  bigtop: sketch(`
    drum 0,17,21,9,4 ~accent awning:pale
    drum 0,8,19,2.4,20 ~trim
    rod 8,7,1.8 14,1,1.2 ~dark both
    ball 0,29,6,7 ridges:dim
    rod 4,31,1.5 14,33,1.3 21,42,1.9 z3 both
    flow 21,42,0.8 27,50,0.7 31,42,0.5 ~dark
    head:feelers -1,41,8 z3
  `),
  // It takes its whole weight to throw the points.
  pointsman: sketch(`
    box 0,4,15,3,7 ~dark
    rod 8,6,1.3 19,31,1.3 ~accent
    ball 20,33,3.6 ~accent
    ball -3,15,6,8 rings:accent
    rod 1,19,1.3 8,23,1.2 15,23,1.6 ~dark z4
    rod -7,18,1.3 -14,16,1.2 -17,21,1.6 ~dark z3
    head:feelers -5,28,8 z3
  `),
};
