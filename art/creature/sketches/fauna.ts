/** Beasts and birds whose idea is in their build. See strokes.ts for the words. */
// oxfmt-ignore
export const FAUNA = {
  bottlebear: `box 0,14 12,12,5 #ribs | ball 9,3 4.6,3.6 ~pale z5 both | arm 10,21,3 18,21,2.6 21,26,2.4 both | head 0,33 9.4 z2`,
  bathfawn: `ball 3,7 13,7 ~pale | ball -9,5 6,5 ~pale + | ball 15,6 6 ~pale + | ball 11,15 5 ~pale + | line 0,10,3.6 -3,17,3.2 | head -4,24 8 z2 | ball 19,21 3 ~water | ball 14,29 2 ~water | leg -6,12,1.6 -14,13,1.4 -17,10,1.3 z5`,
  cribber: `box 0,7 15,1.4,8 ~wood #staves | box 0,17 16,1.4,1 ~wood z9 | leg -12,7,1.4 -13,0,1.2 ~wood z6 2x25,0 | rod -12,7,.9 -12,17,.9 ~wood z9 5x6,0 | ball 5,17 10,8 ~pale | ball 10,23 5 ~pale + | head -5,27 8 z2`,
  pedalo: `ball 3,8 20,6,10 | ring 3,3 19,1.6 ~water | line -12,9,5 -17,18,3.4 -12,28,3 | head -15,33 7.4 | disc 17,10 8,2 ~accent #staves z9 | rod 3,12,.8 5,30,.8 ~wood | drum 5,32 12,3,1 ~accent #stripes`,
  masthead: `line 0,14,1 0,0,1 ~wood | ball 0,20 7,8 | head -1,31 7.6 z2 | flat 5,22 13,30 12,17 ~accent #rays both | rod -13,12,1 13,12,1 ~wood | flame 13,13 6,11 both`,
  rafter: `drum 0,3 3,20 ~wood ^90 z5 | drum 0,3 3,22 ~wood ^90 z-1 | rod 12,4,1.2 13,46,1 ~wood z-3 | flat 13,44 27,30 13,18 ~bone z-3 | ball -4,15 10,10 #belly | head -6,30 8.6 z2 | leg -6,9,3 -16,9,2.6 z7 | arm -11,20,2.6 -20,21,2.2 -23,27,2.2`,
  rockingfoal: `line -19,7,1.6 -9,2,1.6 9,2,1.6 19,7,1.6 ~accent z4 | ball 2,16 10,6 | rod 7,14,2.4 11,3,1.6 z4 | rod -3,14,2.4 -8,3,1.6 z4 | line -3,17,4.6 -6,23,4 | head -8,27 8 | box 3,21 4,1.6,6 ~trim | tail 11,18 6`,
  rockinghorse: `line -25,14,2 -14,4,2 8,2,2 26,8,2 ~accent z5 | ball 3,25 14,7.6 ^14 | rod 11,22,3.6 17,14,2.2 19,6,1.8 z5 | rod -6,26,3.4 -13,19,2.2 -18,8,1.8 z5
    | line -5,28,6 -9,37,4.4 | head -12,42 7.6 | box 4,32 5,1.8,7 ~trim ^14 | tail 16,24 8`,
  balloonpup: `ball 2,14 8,4.4 | ball -7,6 3.4,7 ^16 z3 | ball -3,6 3.4,7 ^-10 z-2 | ball 12,6 3.4,7 ^-16 z3 | ball 8,6 3.4,7 ^10 z-2 | ball 14,21 3,6.4 ^28 | ball 18,28 1.4 ~accent | head -8,23 8 z2`,
  balloonhound: `ball 4,20 13,4.4 | ball -11,9 3.6,10 ^14 z3 | ball -6,9 3.6,10 ^-8 z-2 | ball 20,9 3.6,10 ^-14 z3 | ball 15,9 3.6,10 ^8 z-2 | ball 21,29 3,9 ^20 | ball 25,40 3.4 ~accent | ball -10,29 3.8,9 ^-10 | head -12,42 7.6 z2`,
  archbridge: `line -13,3,5.6 -11,17,6 2,25,6.6 16,17,6 18,3,5.6 | box 3,31 21,2,8 ~accent | box -12,35 2,3,1.6 ~pale z6 5x7.6,0 | box 3,38 18,1,1.6 ~accent z6 | head -21,23 8.6 z4 | ball 3,1 11,1.2,9 ~water`,
  concertgrand: `box 6,21 19,7,10 | box 11,38 19,1.2,10 ^22 | rod 0,28,.9 -3,43,.9 ~trim z7 | box -2,14 15,1.8,3 ~pale #stripes z11 | leg -6,15,3.6 -7,3,3 z4 | leg 19,15,3.6 20,3,3 z4 | head -16,25 9 z6 | tail 25,22 6`,
  tiptoer: `ball 3,21 14,9 ~accent #checks ^10 | ball 3,17 14,3,9 ~pale ^10 | line -7,22,4 -15,26,3.4 | head -18,30 7.4 | leg -5,17,3 -13,12,2.6 -21,13,2.6 z4 | leg 10,15,3 12,8,2.6 12,2,2.6 z5 | top 4,29 7
    | rod -24,0,.8 -24,7,.8 ~wood | flat -24,7 -17,5 -24,3 ~trim`,
  hanger: `line -14,46,1.6 0,44,2 15,46,1.6 ~pale | rod 9,45,2 9,35,.2 ~accent both | rod 2,44,1.2 3,36,1.4 ~dark both | ball 0,28 9,10 ~accent #staves | line 6,33,3 10,22,3 8,10,.3 ~accent both | head 0,17 8.4 z4 ^20`,
  icebat: `flat 4,26 16,44 28,38 27,6 22,24 18,0 14,20 9,8 ~accent #rays both | ball 0,22 6,8 | rod 0,16,3 0,0,.2 ~accent | head 0,34 7.6 z3`,
  diva: `drum 0,11 15,11,5 ~accent #staves | ball 0,23 6.6 | flat -4,25 -14,40 -29,44 -24,35 -26,27 -17,28 -13,21 ~accent #rays | flat 4,26 16,26 23,14 15,16 12,10 ~accent #rays | head 1,35 8 ^14 z2`,
  cupnewt: `drum 0,1.4 15,1.4 ~accent | drum 0,9 7,6,12 ~pale #rim | hoop 14,10 4,1.4 ~accent | head -1,21 8 | arm 7,15,1.6,6 8,13,1.6,11 both`,
  tallglass: `drum 0,15 7,15,10 ~pale #rim | ball -4,4 2.2 ~dark z7 3x4,0 | rod 5,28,1.5 13,50,1.5 ~accent #bands z-3 | head -2,36 8 z2 | arm -8,30,1.8 -16,30,1.6 -19,36,1.6 | line 9,28,2.4 16,24,2 17,14,.6`,
  kettledrake: `ball 4,11 13,10 #belly | drum 4,21 6,1.4,4 ~accent | line -4,19,1.2 -1,30,1.2 10,30,1.2 13,19,1.2 ~accent | line -6,9,4.6 -14,13,3.6 -16,20,3.2 | head -17,25 7.6 z2 | leg -2,4,2.2 -3,1.6,2.2 z6 2x13,0 | tail 16,8 6`,
  eggchick: `head -1,21 8.6 | drum 0,9 7,7,13 ~bone ^8 | gem -9,16 3,4 ~bone z6 | gem 2,15 3,4 ~bone z11 | gem 11,14 3,4 ~bone z6 | ball 6,33 8,4 ~bone ^30 | leg 4,4,1.4 8,1,1.6 ~hair both`,
  hatching: `ball 0,24 14,18 | face -1,24 6.4 | leg -4,9,1.6 -9,6,1.3 -13,1,1.6 ~hair | leg 5,9,1.6 11,4,1.3 19,6,1.6 ~hair
    | flat 12,24 22,36 21,28 27,27 21,22 24,17 ~pale #rays both | crown 0,41 8`,
  airliner: `ball 2,20 22,8 #belly | head -19,23 8 z3 | disc -6,22 1.6,1 ~glow z7 4x5,0 | flat -4,18 14,1 22,2 9,18 ~accent t2 z8 | flat -2,25 9,36 15,36 8,25 ~accent t2 z-5 | flat 17,22 26,38 30,37 24,19 ~accent t2 | drum 3,9 3,4 ~steel ^90 z10`,
  digdog: `ring 2,2 14,3.4 ~bone | line 2,2,7 2,12,6 | head 0,20 8.4 ^10 | arm -4,8,2.2,5 -9,6,2,11 | arm 7,9,2.2,4 14,12,2,6 | tail 15,4 7`,
};
