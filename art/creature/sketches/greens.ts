/** What grows, and what is mown or raked together. See strokes.ts for the words. */
// oxfmt-ignore
export const GREENS = {
  windbent: `line -9,16,4.4 -2,24,2.6 10,26,1.6 ~wood | line -9,5,7.4 -9,12,6.8 ~wood + | face -10,11 5 | flat -8,25 2,35 6,31 13,34 15,29 25,27 8,23 t3 | flat 0,17 8,23 11,20 20,19 7,15 t2`,
  windswept: `ball -10,3 13,5,9 ~stone | line -8,28,5 3,36,3 18,37,1.6 ~wood | line -7,20,3 6,22,2 18,20,1.2 ~wood | line -12,6,8 -14,17,8 -8,27,6 ~wood | face -14,18 5.8
    | flat -14,35 -2,49 3,44 12,48 15,42 30,39 8,33 t4 z2 | flat 0,22 10,30 14,26 20,28 30,22 12,18 t3 z2`,
  hollowelm: `line 8,4,4 20,1,1.6 ~wood both | line -4,28,4 -16,31,2.6 -24,27,1.6 ~wood | line 3,30,4 14,38,2.6 ~wood | line 4,8,10 5,15,9 0,27,9 ~wood | face -1,22 6
    | ball 12,43 15,8,9 | ball -4,42 11,7 + | ball 24,35 6,5 + | rod -20,29,.5 -20,13,.5 ~straw | box -20,12 4,1,3 ~accent | ball 7,8 3.4,5,1 ~dark z10 | top 4,49 6`,
  frondheap: `ball 0,10 11,10 | face -1,10 5.8 | flat 0,18 10,27 22,22 26,8 17,17 ~accent #rays both | flat 0,18 -2,30 6,37 7,27 ~accent #rays | leg 5,4,1.6 7,1.4,1.6 ~wood both`,
  cowl: `line 0,2,2 -2,12,2 0,20,2.4 ~leaf | flat -1,2 -14,9 -20,3 ~leaf #rays both | drum 0,22 11,5,5 | head -1,33 8.6 | line 2,38,7 5,47,5 -3,52,2.6 -10,49,.6 | line 0,14,1 13,19,1 18,26,1 ~leaf both | drum 19,23 5,4,2 both`,
  uprooted: `ball 0,22 11,12 | face -1,22 6 | line 3,12,5 8,6,3 16,5,.5 + | leg -3,12,2.4 -9,7,2 -8,1,1.8 | arm 9,24,2 17,27,1.6 19,35,1.4 both | crown 0,33 9`,
  rootstrider: `ball 0,31 10,12 | face -1,32 6 | line -3,22,4.4 -12,13,3 -15,4,2 -23,1,.6 + | line 3,22,4.4 8,12,3 17,7,2 20,0,.6 + | line 8,32,3 17,29,2.2 22,37,1.4 28,39,.5 + both | crown 0,42 10`,
  ringleader: `drum 0,15 6,12,5 ~pale | ball 0,20 8,7 ~pale + | face -1,19 5.4 | ball 0,31 19,6,15 ~accent | ball -8,35 3,1.4 ~pale z5 3x8,0 | rod 19,0,1.6 19,7,1.6 ~pale both | ball 19,8 5.4,3 ~accent both | arm 5,14,1.6 12,17,1.5 ~pale both`,
  seedclock: `ball 0,33 11,10 ~pale | face -1,33 6 | rod 0,33,.6 0,53,.6 ~pale | rod 8,38,.6 15,48,.6 ~pale both | rod 9,33,.6 21,37,.6 ~pale both
    | ball 0,53 5,3 ~pale | ball 15,48 5,3 ~pale ^45 both | ball 21,37 5,3 ~pale ^80 both | line 0,24,1.6 2,15,1.4 6,9,1.4 | ball 8,6 3,6 ^-30 | flat 1,17 -8,21 -15,16 -7,13 #rays`,
  lampflower: `drum 0,3 6,3,8 ~leaf | rod 0,5,1.5 7,13,1.5 0,20,1.5 ~leaf | ball 0,28 8.6 ~pale z3 | face -1,28 5.4 | drum 0,37 14,4.6,6 ~accent #staves ^-10 | flat 6,12 13,20 20,17 14,10 ~leaf #rays | rod -11,32,.5 -12,22,.5 ~dark | ball -12,21 1.6 ~trim | crown -1,41 5`,
  snowbell: `line 8,0,1.6 12,16,1.4 8,33,1.3 -1,35,1.3 -5,29,1.6 | ball -6,20 8.6 ~pale | face -7,20 5.4 | flat -8,28 -19,22 -22,11 -14,16 ~pale t2 | flat -4,28 5,22 7,11 1,16 ~pale t2 | flat 8,0 17,8 21,22 13,12 | ball 7,1 11,2,7 ~pale`,
  potplant: `drum 0,8 7,8,10 #rim | face -1,8 5.4 | rod 0,16,1.2 0,30,1 ~leaf | flat 0,22 8,30 17,29 11,21 ~leaf #rays both | flat 0,28 -5,36 0,43 5,36 ~leaf #rays`,
  hangingpot: `ball 0,17 13,9 ~accent | ball 0,24 9.6 ~pale z2 | face -1,25 5.6 | rod 12,20,.6 0,50,.6 ~dark both | hoop 0,52 2.4,.8 ~dark | line 10,22,1.2 19,20,1.2 20,3,1 both | flat 19,19 25,16 24,9 18,13 #rays both | flat 20,8 16,3 19,-3 24,3 #rays both`,
  trellis: `rod -10,0,1 -15,36,1 ~wood | rod 10,0,1 15,36,1 ~wood | rod -15,10,1 15,10,1 ~wood 3x0,11 | line 0,0,2 -4,8,1.8,3 3,14,1.8,3 ~leaf | ball 7,22 9 z4 | face 6,22 5.4
    | flat -2,9 -12,17 -19,13 -11,6 ~leaf #rays z4 | crown 7,30 8 z4`,
  coconut: `ball 0,12 14,11 ^-14 #staves | face -2,11 5.8 | drum 3,22 8,.8 ~pale ^14 | rod 4,22,1.1 7,34,1.1 15,36,1.1 ~trim | leg -7,5,1.8,6 -15,3,1.8,8 ~dark | crown -5,22 5`,
  windfall: `ball -4,17 10,12 | ball 4,17 10,12 + | ball 0,16 10,10,11 + | face -1,16 6 | rod 0,27,1.2 3,35,1.2 ~wood | flat 3,33 10,40 18,37 11,31 ~leaf #rays
    | arm 12,20,1.6 19,23,1.5 21,30,1.6 ~dark both | leg 5,7,1.6 13,3,1.6 ~dark both`,
  pineapple: `ball 0,16 13,15 #checks | head -5,14 8 z8 | flat 0,28 -3,38 0,49 4,38 ~leaf #rays | flat 1,28 7,39 15,43 10,32 ~leaf #rays both | flat 2,28 12,33 20,30 11,27 ~leaf #rays both | leg 6,4,2 9,1.6,2 z4 both`,
  truffle: `ball 0,11 11,9 | ball -8,16 6 + | ball 7,18 7 + | ball 11,8 6 + | ball 0,12 9,8,10 + | face -1,11 5.6 | ring 0,2 12,2.6 ~wood | crown 6,24 7`,
  haybale: `box 0,11 13,8,8 #staves | face -1,11 5.8 | box 10,11 .9,8.4,8.4 ~trim both | rod 12,8,1.2 19,6,.3 both | rod 12,14,1.2 19,17,.3 both | leg 6,4,1.6 7,1.4,1.6 ~wood both | crown 0,19 7`,
  hayrick: `drum 0,15 12,10,15 #staves | face -1,15 6.4 | drum 0,32 20,8,1 #staves | leg 6,6,1.8 7,2,1.8 ~wood both | arm 13,16,2 21,15,1.8 both | crown 0,35 7`,
  leafwhirl: `ball 0,32 15,11 | face -1,32 6.4 | ball 3,19 10,4.6 ~accent ^-10 | ball 0,11 6.6,3.4 ^10 | ball 3,4 3.4,2.6 ~accent
    | flat 16,18 21,25 27,24 23,17 ~accent #rays | flat -12,14 -19,20 -24,16 -19,11 ~trim #rays | flat -15,38 -20,47 -26,46 -23,39 ~accent #rays | crown 0,42 8`,
  turfroll: `disc 9,14 14,8 #swirl | box -10,2 16,2,8 | ball 7,14 10,10,9.4 | face 6,14 6 | rod -23,3,1.2 -24,10,.3 ~leaf z3 5x4,0 | crown 9,27 7 | top -14,4 5`,
  peat: `box 0,7 15,7,9 #ribs | face -2,7 5.8 | box 0,15 15.4,1.6,9.4 ~leaf | rod 9,16,.8 11,32,.7 ~leaf | ball 11,31 1.8,4.4 ~wood | rod 13,16,.8 17,26,.7 ~leaf | ball 17,26 1.6,3.6 ~wood ^18 | crown -6,16 7`,
  bogelder: `line 14,20,4 24,22,3.4 27,4,4.6 #ribs both | drum 0,18 15,14,13 #ribs | face -1,22 6.4 | ball 0,33 17,4.4,15 ~leaf | rod -8,14,2.6,13 -8,1,.4,14 ~accent 3x6,1 | leg 8,5,4.6 10,2.4,4.4 both
    | line 7,34,2.6 10,43,2 ~wood | ball 11,48 11,7 ~leaf | rod -10,36,.8 -13,48,.7 ~leaf | ball -13,47 1.8,4.4 ~wood`,
  floodflower: `drum 0,2 10,2,4 ~leaf | rod 0,3,2 0,24,1.6 ~leaf | flat 0,8 10,17 20,14 11,7 ~leaf #rays both | ball 0,31 9 ~pale z2 | face -1,31 5.6 | drum 0,41 17,5,6 ~accent #staves
    | line 0,17,1.2 13,21,1.2 19,31,1.2 23,29,1.2 ~leaf both | drum 23,27 5,2.4,2 ~accent both | ball 23,23 3 ~glow both | crown 0,46 5`,
  stinger: `line 0,2,2.6 -2,9,2.4 0,16,3 | flat 0,12 -9,14 -8,18 -14,21 -10,25 -13,30 -7,32 -7,37 -2,38 1,46 4,38 9,37 8,32 14,30 11,25 14,21 8,18 9,14 t5 | face -1,25 5.6 | flat 0,6 9,12 17,9 9,4 ~accent #rays both`,
};
