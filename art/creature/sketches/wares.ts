/** Things of house and street, and plants that are kept there. See strokes.ts for the words. */
// oxfmt-ignore
export const WARES = {
  bubblewand: `ball 2,30 13,12 | face 1,30 6.2 | ball 14,39 6 | ball -10,43 4 | ring -2,17 8,1.4 ~trim | rod 4,15,1.3 15,1,1.6 ~trim | ball 21,24 3`,
  mirrorball: `ball 0,22 13 #checks | face -1,22 6.2 | rod 0,34,.9 0,45,.9 ~steel | leg -4,11,1.6 -11,7,1.5 -10,1,1.6 ~dark | leg 4,11,1.6 7,6,1.5 14,2,1.6 ~dark
    | arm -11,26,1.6 -18,32,1.5 -22,41,1.6 ~dark | arm 12,21,1.6 19,17,1.5 12,12,1.6,6 ~dark`,
  coconut: `ball 0,12 14,11 ^-14 #staves | face -2,11 5.8 | drum 3,22 8,.8 ~pale ^14 | rod 4,22,1.1 7,34,1.1 15,36,1.1 ~trim | leg -7,5,1.8,6 -15,3,1.8,8 ~dark | crown -5,22 5`,
  windfall: `ball -4,17 10,12 | ball 4,17 10,12 + | ball 0,16 10,10,11 + | face -1,16 6 | rod 0,27,1.2 3,35,1.2 ~wood | flat 3,33 10,40 18,37 11,31 ~leaf #rays
    | arm 12,20,1.6 19,23,1.5 21,30,1.6 ~dark both | leg 5,7,1.6 13,3,1.6 ~dark both`,
  hatching: `ball 0,24 14,18 | face -1,24 6.4 | leg -4,9,1.6 -9,6,1.3 -13,1,1.6 ~hair | leg 5,9,1.6 11,4,1.3 19,6,1.6 ~hair
    | flat 12,24 22,36 21,28 27,27 21,22 24,17 ~pale #rays both | crown 0,41 8`,
  eggchick: `head -1,21 8.6 | drum 0,9 7,7,13 ~bone ^8 | gem -9,16 3,4 ~bone z6 | gem 2,15 3,4 ~bone z11 | gem 11,14 3,4 ~bone z6 | ball 6,33 8,4 ~bone ^30 | leg 4,4,1.4 8,1,1.6 ~hair both`,
  prayerwheel: `drum 0,27 10,8 #rim | face -1,26 5.8 | drum 0,38 8,3,1 ~trim | rod 0,19,2.2 0,2,2.6 ~wood | line 9,32,.8 17,33,.8 22,37,.8 ~dark | ball 23,38 3.2 ~trim | crown 0,40 5`,
  wheelrow: `drum 0,19 8.6,10 #rim | face -1,18 5.6 | drum 17,19 5.4,8 #bands both | box 0,32 26,1.8,6 ~wood | box 0,6 26,1.8,6 ~wood | rod 24,0,1.6 24,32,1.6 ~wood both | drum 0,38 17,4,2 ~accent | crown 0,42 6`,
  dripcandle: `drum 0,17 6.4,13 | face -1,19 5 | drum 0,3 8,2,14 ~accent | hoop 16,8 4,1.3 ~accent | line 5,30,2 7,24,1.8 7,19,.5 ~pale both | flame 0,31 9,14`,
  ramekin: `drum 0,6 11,6,13 ~accent #staves | ball 0,14 13,9,12 | face -1,16 5.6 | crown 0,22 5`,
  risen: `drum 0,5 9,5,11 ~accent #staves | drum 1,21 10,12,14 ^4 | face 0,23 6.2 | ball 3,36 18,7,14 ~trim ^8 | arm 11,21,2 19,20,1.8 22,27,1.8 both | crown 4,42 6`,
  eggtimer: `drum 0,23 2,7,10 ~ice ^16 | ball 1,26 8,6,9 ~ice + | face 0,26 5.4 | drum -3,10 10,7,2 ^16 | drum 3,32 11.4,1.6 ~accent ^16 | drum -5,3 11.4,1.6 ~accent ^16 | arm 8,24,1.5 16,21,1.5 ~dark | arm -6,27,1.5 -14,31,1.5 ~dark`,
  wellpail: `drum -8,13 8,9,11 #staves | face -9,13 5.8 | ring -8,21 11,1.2 ~trim | ball -8,22 9,3 ~gold | line -19,21,.9 -8,34,.9 3,21,.9 ~trim | rod -8,34,.7 -8,45,.7 ~straw
    | rod -14,46,1.8 20,32,2.2 ~wood | rod 13,35,2 13,0,2.6 ~wood | ball 22,29 5 ~stone`,
  stonelamp: `drum 0,7 9,7,4 ~accent | box 0,22 9,7,8 | face -1,22 5.6 | box 0,14 11,1.4,9 ~accent | drum 0,33 17,4,3 ~trim | flame 0,37 7,10`,
  snowlamp: `box 0,25 10,8,8 | face -1,25 6 | drum 0,37 25,4,4 ~trim | ball 24,36 2,3 ~trim both | line 5,17,3.4 14,12,3 18,1,3 ~accent both | box 0,16 13,1.6,9 ~accent | flame 0,41 9,13`,
  stamp: `box 0,9 12,7,9 | face -1,10 5.8 | box 0,1.6 12.4,1.6,9.4 ~accent | drum 0,21 4,6,2.6 | ball 0,31 7,6 ~trim`,
  stamper: `box 2,22 12,9,8 ^24 | face 1,22 6 | box -2,13 12.4,1.6,8.4 ~accent ^24 | rod 5,30,3.4 10,40,2.6 | ball 12,44 7,6 ~trim | box -8,1 14,.8,9 ~bone | drum -9,2 6,.5 ~accent
    | arm -9,27,1.8 -17,31,1.8 ~dark | arm 13,18,1.8 21,20,1.8 ~dark`,
  cupcakerock: `drum 0,5 13,4 ~accent | drum 1,14 11.6,5.4 | face 0,14 5.6 | drum 2,22 9,2.4 ~pale ^6 | crown 2,24 6 | leg 7,3,1.6 15,2,1.6 ~dark z6 both`,
  tiffin: `drum 0,10 11,4.4 ~accent #rim | drum 0,21 11,6.4 | face -1,21 5.8 | drum 0,32 11,4.4 ~accent #rim | rod 12,7,1 12,38,1 6,45,1 0,45,1 ~steel both
    | arm 11,21,1.8 19,19,1.8 21,26,1.8 ~dark both | leg 5,6,1.8 7,1.6,1.8 ~dark both | crown 0,36 5`,
  lunchlid: `box 0,8 13,7,9 | face -1,8 5.8 | box 2,22 14,1.6,9 ~accent ^28 | ball -6,18 4.6 ~trim z2 | flat 0,15 5,15 -2,24 ~pale t3`,
  valise: `box 0,15 14,10,5 #rim | face -1,14 5.8 | line -6,24,1.4 -5,31,1.4 5,31,1.4 6,24,1.4 ~dark | box 10,15 1.4,10.3,5.3 ~trim both | leg -5,6,1.7 -11,2,1.7 ~dark | leg 5,6,1.7 12,4,1.7 ~dark | crown -11,25 5`,
  trolleycase: `box 0,21 10,15,7 ^18 #staves | face 0,25 6 | rod 2,36,1 8,52,1 17,49,1 11,33,1 ~steel | disc -9,5 3.6,1.4 ~dark z6 | disc 5,3 3.6,1.4 ~dark z7 | arm -9,24,1.8 -17,22,1.8 -21,27,1.8 ~dark | crown -2,37 6`,
  toypiano: `box 3,19 15,6,9 | face 0,20 5.4 | box -1,12 15,1.6,4 ~pale #stripes z9 | box 6,33 15,1,9 ^24 | rod -5,25,.7 -6,37,.7 ~trim | leg -8,13,1.8 -9,2,1.6 | leg 14,13,1.8 15,2,1.6 | crown -11,25 4`,
  coinslot: `disc -2,31 11,2.4 ~gold | face -3,31 6 | box 0,7 15,7,9 #rim | box 19,19 1.6,9,9 ~accent ^24 | arm -12,29,1.5 -19,32,1.5 ~dark | arm 9,30,1.5 14,37,1.5 ~dark`,
  handmirror: `disc 0,28 11,2.4 ~accent | disc 0,28 8.8,1 z2 | face -1,28 5.6 | line 2,18,2 5,10,1.8 8,2,2.8 ~accent | arm -10,25,1.4 -17,29,1.4 ~dark | crown -1,39 5`,
  trellis: `rod -10,0,1 -15,36,1 ~wood | rod 10,0,1 15,36,1 ~wood | rod -15,10,1 15,10,1 ~wood 3x0,11 | line 0,0,2 -4,8,1.8,3 3,14,1.8,3 ~leaf | ball 7,22 9 z4 | face 6,22 5.4
    | flat -2,9 -12,17 -19,13 -11,6 ~leaf #rays z4 | crown 7,30 8 z4`,
  saloondoor: `box -7,17 7,10,2 ^-6 | face -7,19 5 | box 10,15 6,9,1.6 #ribs ^14 | rod -17,0,2 -17,34,2 19,36,2 19,0,2 ~accent | crown 1,37 8`,
  icebox: `box 0,15 10,10,8 | face -1,16 5.8 | box 0,25 10.4,1.6,8.4 ~accent | box 17,14 6,9,1.2 ~pale z8 | line -6,5,1.6,8 -6,0,.3,8 ~ice | leg 6,5,1.7 7,1.6,1.7 ~dark both | crown 0,27 6`,
  unicycle: `hoop 2,11 9.6,2 ~dark | rod -6,6,.6 10,16,.6 ~steel | rod -4,18,.6 8,4,.6 ~steel | rod 2,11,1.4 -1,28,1.4 ~steel z3 | ball -3,35 9.6 | face -4,35 5.8
    | arm -11,35,1.6 -19,34,1.5 -24,38,1.6 ~dark | arm 5,37,1.6 13,41,1.5 19,40,1.6 ~dark | crown -4,44 7`,
  mittens: `ball -13,17 9,11,6 ^-14 | line -8,13,3.4 -2,19,3 + | drum -10,5 7,3 ~accent #staves ^-14 | ball -13,17 8,9,6.4 | face -14,18 5
    | ball 14,23 8,10,6 ^16 | drum 11,12 6.4,3 ~accent #staves ^16 | ball 14,23 7,8,6.4 | face 13,24 4.4 | line -9,3,.9 0,-2,.9 10,9,.9 ~accent`,
  woolly: `box 0,12 10,10,5 | face -1,13 5.8 | ring 0,23 4.6,2 ~accent | box 0,2 10,1.6,5.2 ~accent #staves | line 9,19,3.6 18,15,3.2 21,6,3 both`,
  tureen: `ball 0,15 17,10,12 | face -1,14 6 | drum 0,3 9,3,5 ~accent | drum 0,23 14,1 ~trim | ball -5,32 13,4,10 ~accent ^-24 | ball -7,37 2.6 ~accent | hoop 19,19 3.6,1.2 ~accent both | rod 8,23,1.2 19,40,1.2 ~steel | crown 4,24 5`,
  cauldron: `ball 0,16 13,11 | face -1,16 5.8 | ring 0,25 10,2 ~accent | leg 7,8,2 11,1.6,1.6 ~dark both | line -12,24,.9 -8,37,.9 8,37,.9 12,24,.9 ~steel | flame 0,25 10,10 | flame 0,0 8,7 z6`,
  bellbuoy: `drum 0,5 12,4,15 ~accent ^8 | rod 10,8,1.2 3,37,1.2 ~accent | rod -9,10,1.2 3,37,1.2 ~accent z-3 | ring 0,2 17,1.6 ~water | drum 1,17 9,6,6 ^8 z5 | face 0,18 5.2 | crown 3,37 6`,
  floatbuoy: `ball 0,9 12,9 | face -1,11 5.6 | ring 0,3 13,1.6 ~water | rod 2,17,1.6 8,33,1.2 ~accent | flat 8,33 21,27 6,24 ~accent`,
  yarnball: `ball 0,12 12 #swirl | face -1,12 5.8 | line 9,4,1.2 18,2,1.2 23,7,1.2 19,10,1.2 20,3,1.2,3 28,1,1.2 | rod -2,20,1 -13,34,1 ~wood | rod 2,20,1 10,35,1 ~wood | ball -13,34 2 ~trim | ball 10,35 2 ~trim`,
  plugtail: `box -8,20 9,8,6 ^-10 | face -9,20 5.6 | rod -13,27,1.3 -15,36,1.3 ~gold | rod -5,28,1.3 -7,38,1.3 ~gold | line -6,13,2.4 -3,4,1.8 8,3,1.8,3 14,12,1.8,2 8,15,1.8,-3 10,4,1.8,-3 22,2,1.8`,
  cablenest: `ball 0,22 11 | face -1,22 6.2 | line 8,28,2 18,38,2 24,30,2,3 15,28,2,-3 20,44,1.8 both | box 21,47 3,3,2 ~accent both | line 8,16,2 20,15,2 22,5,2 12,4,2,3 15,12,2,-3 | line -8,16,2 -18,10,2 -26,14,1.8 | box -28,15 3,3,2 ~accent
    | line -2,12,2 -8,4,2 0,2,2 3,12,2 | crown 0,32 6`,
  lampflower: `drum 0,3 6,3,8 ~leaf | rod 0,5,1.5 7,13,1.5 0,20,1.5 ~leaf | ball 0,28 8.6 ~pale z3 | face -1,28 5.4 | drum 0,37 14,4.6,6 ~accent #staves ^-10 | flat 6,12 13,20 20,17 14,10 ~leaf #rays | rod -11,32,.5 -12,22,.5 ~dark | ball -12,21 1.6 ~trim | crown -1,41 5`,
  snowbell: `line 8,0,1.6 12,16,1.4 8,33,1.3 -1,35,1.3 -5,29,1.6 | ball -6,20 8.6 ~pale | face -7,20 5.4 | flat -8,28 -19,22 -22,11 -14,16 ~pale t2 | flat -4,28 5,22 7,11 1,16 ~pale t2 | flat 8,0 17,8 21,22 13,12 | ball 7,1 11,2,7 ~pale`,
  potplant: `drum 0,8 7,8,10 #rim | face -1,8 5.4 | rod 0,16,1.2 0,30,1 ~leaf | flat 0,22 8,30 17,29 11,21 ~leaf #rays both | flat 0,28 -5,36 0,43 5,36 ~leaf #rays`,
  hangingpot: `ball 0,17 13,9 ~accent | ball 0,24 9.6 ~pale z2 | face -1,25 5.6 | rod 12,20,.6 0,50,.6 ~dark both | hoop 0,52 2.4,.8 ~dark | line 10,22,1.2 19,20,1.2 20,3,1 both | flat 19,19 25,16 24,9 18,13 #rays both | flat 20,8 16,3 19,-3 24,3 #rays both`,
};
