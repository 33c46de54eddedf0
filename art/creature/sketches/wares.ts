/** Things of house and street. See strokes.ts for the words. */
// oxfmt-ignore
export const WARES = {
  bubblewand: `ball 2,30 13,12 | face 1,30 6.2 | ball 14,39 6 | ball -10,43 4 | ring -2,17 8,1.4 ~trim | rod 4,15,1.3 15,1,1.6 ~trim | ball 21,24 3`,
  mirrorball: `ball 0,22 13 #checks | face -1,22 6.2 | rod 0,34,.9 0,45,.9 ~steel | leg -4,11,1.6 -11,7,1.5 -10,1,1.6 ~dark | leg 4,11,1.6 7,6,1.5 14,2,1.6 ~dark
    | arm -11,26,1.6 -18,32,1.5 -22,41,1.6 ~dark | arm 12,21,1.6 19,17,1.5 12,12,1.6,6 ~dark`,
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
  paperplane: `flat -14,20 24,40 14,21 t1 | flat -14,20 14,21 28,14 ~accent t1 z3 | flat -14,20 14,20 12,7 ~pale t1 z2 | flat -26,17 -13,28 -4,21 -11,14 t3 z4 | eye -13,22 4.8`,
  opennest: `drum -3,7 9,7,12 #rim | ball -3,19 7 ~accent | face -4,20 4.6 | ball 12,33 10,10 ^24 | ball 10,35 7,6,6 ~pale z5 | face 10,35 5.2 | crown 16,42 6`,
  nestrow: `ball -11,13 13,13 #rim | ball -11,31 10 ~accent | ball -12,31 7.4,7,6 ~pale z5 | face -12,31 5.4 | ball 10,8 8 #rim | ball 10,19 6 ~accent | ball 10,19 4.4 ~pale z3 | face 9,19 3.6 | ball 23,5 5 | ball 23,12 3.8 ~accent | crown -11,40 7`,
  kiosk: `box 0,22 10,21,8 | ball 0,43 10,5,8 | box 0,27 7,9,.6 ~dark z8 | face -1,29 5.4 | box 0,10 7,5,.6 ~glow #staves z8 | line 10,20,1 16,14,1 15,22,1 21,18,1 21,28,1 ~dark | line 19,28,2.6 24,33,1.6 20,40,2.6 ~dark | crown 0,47 7`,
  pillarbox: `drum 0,16 8,14 | drum 0,2 9.4,2 ~dark | ball 0,30 10.4,4.6 | face -1,21 5 | box 0,9 4,3,.6 ~pale z8 | arm 7,17,1.6 14,19,1.5 15,25,1.6 ~dark | crown 0,34 6`,
  sandman: `drum 0,30 2,8,13 ~ice | ball 0,33 10,7,11 ~ice + | face -1,33 5.8 | drum 0,14 13,8,2 | drum 0,41 15,1.8 ~accent | drum 0,5 15,1.8 ~accent | rod 14,6,1.2 14,40,1.2 ~accent both | arm 14,26,1.6 22,24,1.5 24,30,1.6 ~dark both`,
  pileup: `box 0,9 20,5,8 | disc 12,4 4.4,1.6 ~dark z8 both | box -3,22 13,7,7 ^-8 | face -4,22 6 | box 6,34 11,4,6 ~accent ^14 #panes | disc 15,28 3.4,1.4 ~dark z7 | disc -1,31 3,1.4 ~dark z7 | crown 7,38 6`,
  jellymould: `drum 0,1 17,1 ~bone | drum 0,8 14,6,12 #staves | face -1,9 5.8 | drum 1,17 9,3.4,8 #staves ^4 | ball 2,22 5,3.4 | crown 2,24 6`,
  downpipe: `line 14,36,6 14,22,6 9,13,6 -2,12,6.4 | ball -6,13 9,9 + | face -7,14 5.6 | drum 14,38 6,3,9 ~accent | ring 14,24 6,1.2 ~accent | line -8,5,2.6 -12,2,2.6 -22,1,1.6 ~water z3 | crown 14,41 7`,
  concertina: `box -13,14 8,9,7 ^-14 | face -14,15 5.4 | box -3,19 1.4,9,7 ~pale ^-10 | box 1,21 1.4,7,6 ~dark | box 5,21 1.4,9,7 ~pale ^8 | box 9,20 1.4,7,6 ~dark ^18 | box 12,17 1.4,9,7 ~pale ^28
    | box 18,12 5,9,7 ^36 | box -13,5 8,1.6,7.6 ~bone #stripes ^-14 | ball 17,15 1.3 ~trim z7 3x1,-3`,
  payphone: `box 0,15 9,11,6 | face -1,18 5.4 | box 0,7 4,2,.6 ~trim #checks z6 | line -13,28,3.6 -9,33,2.4 9,35,2.4 14,31,3.6 ~accent | line 14,28,.9 19,22,.9 13,19,.9 18,14,.9 9,10,.9 ~dark | leg 4,5,1.6 6,1.4,1.6 ~dark both`,
  gherkin: `drum -2,9 11,9 ~ice #rim | line -2,12,7 2,24,7.6 -2,34,6.4 #ribs | ball 1,26 7.4,7,8 + | face -1,27 5.4 | drum -4,42 11,1.6 ~accent ^-18 | arm 7,23,1.6 15,23,1.5 18,30,1.6 | arm -5,22,1.6 -14,21,1.5 | crown -4,43 5`,
};
