/** Animals that no posture told apart from their like. See strokes.ts for the words. */
// oxfmt-ignore
export const FAUNA = {
  bottlebear: `box 0,14 12,12,5 #ribs | ball 9,3 4.6,3.6 ~pale z5 both | arm 10,21,3 18,21,2.6 21,26,2.4 both | head 0,33 9.4 z2`,
  bathfawn: `ball 3,7 13,7 ~pale | ball -9,5 6,5 ~pale + | ball 15,6 6 ~pale + | ball 11,15 5 ~pale + | line 0,10,3.6 -3,17,3.2 | head -4,24 8 z2 | ball 19,21 3 ~water | ball 14,29 2 ~water | leg -6,12,1.6 -14,13,1.4 -17,10,1.3 z5`,
  cribber: `box 0,7 15,1.4,8 ~wood #staves | box 0,17 16,1.4,1 ~wood z9 | leg -12,7,1.4 -13,0,1.2 ~wood z6 2x25,0 | rod -12,7,.9 -12,17,.9 ~wood z9 5x6,0 | ball 5,17 10,8 ~pale | ball 10,23 5 ~pale + | head -5,27 8 z2`,
  pedalo: `ball 3,8 20,6,10 | ring 3,3 19,1.6 ~water | line -12,9,5 -17,18,3.4 -12,28,3 | head -15,33 7.4 | disc 17,10 8,2 ~accent #staves z9 | rod 3,12,.8 5,30,.8 ~wood | drum 5,32 12,3,1 ~accent #stripes`,
  masthead: `line 0,14,1 0,0,1 ~wood | ball 0,20 7,8 | head -1,31 7.6 z2 | flat 5,22 13,30 12,17 ~accent #rays both | rod -13,12,1 13,12,1 ~wood | flame 13,13 6,11 both`,
  pineapple: `ball 0,16 13,15 #checks | head -5,14 8 z8 | flat 0,28 -3,38 0,49 4,38 ~leaf #rays | flat 1,28 7,39 15,43 10,32 ~leaf #rays both | flat 2,28 12,33 20,30 11,27 ~leaf #rays both | leg 6,4,2 9,1.6,2 z4 both`,
  rafter: `drum 0,3 3,20 ~wood ^90 z5 | drum 0,3 3,22 ~wood ^90 z-1 | rod 12,4,1.2 13,46,1 ~wood z-3 | flat 13,44 27,30 13,18 ~bone z-3 | ball -4,15 10,10 #belly | head -6,30 8.6 z2 | leg -6,9,3 -16,9,2.6 z7 | arm -11,20,2.6 -20,21,2.2 -23,27,2.2`,
  corkpop: `line 8,3,1 1,1,1.8 -3,7,3 2,15,6 1,24,4 | head -1,30 7.6 z2 | flat 6,17 15,24 14,12 ~accent #rays | drum 9,46 3,3.4,3.6 ~wood ^24 | ball 4,40 2 ~pale | ball 13,37 2.4 ~pale`,
  flute: `drum 0,1.4 9,1.4,3 ~ice | rod 0,2,1.2 0,13,1.2 ~ice | drum 0,20 3,7,13 ~ice | line 0,24,6 2,32,5 -1,38,3.6 | head -3,43 7.6 z2 | line 8,26,2.4 16,28,2 19,20,1.6 15,16,.8 | flat 4,33 14,43 15,32 ~accent #rays | ball 16,50 2.4 ~pale | ball -17,32 2 ~pale`,
  helmsman: `hoop -9,16 9,1.4 ~wood z7 | rod -22,16,1 4,16,1 ~wood z7 | rod -9,3,1 -9,29,1 ~wood z7 | rod -18,7,1 0,25,1 ~wood z7 | rod -18,25,1 0,7,1 ~wood z7 | line 16,6,1 11,1,2 5,6,3.4 7,18,7 6,28,4.4 | head 3,34 8 | flat 12,20 23,28 22,13 ~accent #rays`,
  auroraling: `line -8,18,6.4 2,25,5 10,15,4 19,20,2.6 24,29,.8 | ball -9,17 7.6 + | eye -11,19 5.4 | flat -6,23 -2,37 3,31 9,33 8,19 ~accent #rays | flat 8,14 6,3 13,8 19,5 18,18 ~accent #rays`,
  longboat: `ball 0,12 26,8 #belly | eye -17,14 5.4 | box 0,24 6,5,3 ~accent | rod -2,28,1.2 -2,36,1.2 -7,36,1.5 ~steel | disc -5,12 2.2,1 ~glow z7 3x7,0 | flat 20,12 29,23 27,12 29,2 ~accent t2`,
  dreadnought: `ball 0,20 26,11 #belly ^16 | eye -15,26 5.6 | line -22,27,3.4 -31,33,.3 ~bone | box 5,35 7,7,4 ~accent ^16 #panes | rod 5,41,1.2 7,50,1.2 2,51,1.6 ~steel | disc -2,19 2.4,1 ~glow z10 3x7,-2
    | flat 20,15 32,24 27,12 27,1 ~accent t2 | flat -4,13 2,0 8,10 ~accent t2 z8`,
  nailbed: `line 22,2,1 8,3,5 -9,4,5.4 -15,12,4.6 | head -16,19 7.6 #feelers z2 | ball 6,15 14,12 ~accent | rod 0,24,1.4 -5,41,1.4 ~steel | drum -5,41 4.6,1 ~steel ^-16 | rod 8,25,1.4 11,44,1.4 ~steel | drum 11,44 4.6,1 ~steel ^9 | rod 16,20,1.4 27,32,1.4 ~steel | drum 27,32 4.6,1 ~steel ^42`,
  innkeeper: `line 24,2,1 10,3,5 -10,4,5.4 -17,11,5 -18,17,4.6 | head -19,23 8 #feelers z3 | box 8,19 12,11,8 ~pale #panes | box 1,36 11,1.8,10 ~accent ^-42 | box 15,36 11,1.8,10 ~accent ^42 | flat -3,29 8,40 19,29 ~pale z7
    | box 16,42 2.2,5 ~dark | rod 19,27,.8 29,27,.8 ~dark | box 26,22 3,3.4,.8 ~trim`,
  ringleader: `drum 0,15 6,12,5 ~pale | ball 0,20 8,7 ~pale + | face -1,19 5.4 | ball 0,31 19,6,15 ~accent | ball -8,35 3,1.4 ~pale z5 3x8,0 | rod 19,0,1.6 19,7,1.6 ~pale both | ball 19,8 5.4,3 ~accent both | arm 5,14,1.6 12,17,1.5 ~pale both`,
};
