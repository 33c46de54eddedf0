/** Beasts, plants and robed folk whose idea is in their build. See strokes.ts for the words. */
// oxfmt-ignore
export const ODDITIES = {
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
  abacus: `rod -18,0,1.8 -18,30,1.8 22,30,1.8 22,0,1.8 ~wood | rod -18,7,.7 22,7,.7 ~steel 3x0,8 | ball -12,7 3.4,3.8 2x7,0 | ball 16,7 3.4,3.8 ~accent | ball 2,15 3.4,3.8 ~accent 3x7,0 | ball -12,23 3.4,3.8 3x7,0 | head -15,36 8 z4`,
  longqueue: `ball 24,34 3.4 | ball 18,33 3.8 ~accent | ball 11,31 4 | ball 7,25 4.2 ~accent | ball 13,20 4.4 | ball 19,15 4.6 ~accent | ball 16,7 4.8 | ball 8,6 5 ~accent | ball 0,6 5.2 | ball -8,8 5.2 ~accent
    | leg -8,4,1.2 -9,0,1.2 ~dark z3 4x8,0 | head -13,18 8 z3 | tail 26,34 5`,
  warmask: `flat 0,7 15,14 19,34 11,44 -11,44 -19,34 -15,14 t7 | face -1,28 7.4 | line 10,41,3 18,46,2.2 18,55,.3 ~bone both | rod 5,14,1.6,6 6,20,.2,7 ~bone both | rod 10,12,2 19,11,1.8 22,0,.8 ~accent both | rod 5,9,2 11,6,1.8 11,0,.8 ~accent z4 both
    | line 17,22,3 26,22,4 28,34,.4 ~accent both | rod 23,23,2.4 22,31,.4 ~accent both`,
  hollowelm: `line 8,4,4 20,1,1.6 ~wood both | line -4,28,4 -16,31,2.6 -24,27,1.6 ~wood | line 3,30,4 14,38,2.6 ~wood | line 4,8,10 5,15,9 0,27,9 ~wood | face -1,22 6
    | ball 12,43 15,8,9 | ball -4,42 11,7 + | ball 24,35 6,5 + | rod -20,29,.5 -20,13,.5 ~straw | box -20,12 4,1,3 ~accent | ball 7,8 3.4,5,1 ~dark z10 | top 4,49 6`,
  windbent: `line -9,16,4.4 -2,24,2.6 10,26,1.6 ~wood | line -9,5,7.4 -9,12,6.8 ~wood + | face -10,11 5 | flat -8,25 2,35 6,31 13,34 15,29 25,27 8,23 t3 | flat 0,17 8,23 11,20 20,19 7,15 t2`,
  windswept: `ball -10,3 13,5,9 ~stone | line -8,28,5 3,36,3 18,37,1.6 ~wood | line -7,20,3 6,22,2 18,20,1.2 ~wood | line -12,6,8 -14,17,8 -8,27,6 ~wood | face -14,18 5.8
    | flat -14,35 -2,49 3,44 12,48 15,42 30,39 8,33 t4 z2 | flat 0,22 10,30 14,26 20,28 30,22 12,18 t3 z2`,
  nailshell: `line 16,2,1 5,3,4 -6,4,4.4 -10,10,4 | head -11,15 7.4 #feelers z2 | ball 5,11 9,8 ~accent | rod 4,17,1.1 2,30,1.1 ~steel | drum 2,30 3.6,.9 ~steel ^-8 | rod 10,15,1.1 19,24,1.1 ~steel | drum 19,24 3.6,.9 ~steel ^45`,
  frondheap: `ball 0,10 11,10 | face -1,10 5.8 | flat 0,18 10,27 22,22 26,8 17,17 ~accent #rays both | flat 0,18 -2,30 6,37 7,27 ~accent #rays | leg 5,4,1.6 7,1.4,1.6 ~wood both`,
  paperplane: `flat -14,20 24,40 14,21 t1 | flat -14,20 14,21 28,14 ~accent t1 z3 | flat -14,20 14,20 12,7 ~pale t1 z2 | flat -26,17 -13,28 -4,21 -11,14 t3 z4 | eye -13,22 4.8`,
  cupnewt: `drum 0,1.4 15,1.4 ~accent | drum 0,9 7,6,12 ~pale #rim | hoop 14,10 4,1.4 ~accent | head -1,21 8 | arm 7,15,1.6,6 8,13,1.6,11 both`,
  tallglass: `drum 0,15 7,15,10 ~pale #rim | ball -4,4 2.2 ~dark z7 3x4,0 | rod 5,28,1.5 13,50,1.5 ~accent #bands z-3 | head -2,36 8 z2 | arm -8,30,1.8 -16,30,1.6 -19,36,1.6 | line 9,28,2.4 16,24,2 17,14,.6`,
  kettledrake: `ball 4,11 13,10 #belly | drum 4,21 6,1.4,4 ~accent | line -4,19,1.2 -1,30,1.2 10,30,1.2 13,19,1.2 ~accent | line -6,9,4.6 -14,13,3.6 -16,20,3.2 | head -17,25 7.6 z2 | leg -2,4,2.2 -3,1.6,2.2 z6 2x13,0 | tail 16,8 6`,
  opennest: `drum -3,7 9,7,12 #rim | ball -3,19 7 ~accent | face -4,20 4.6 | ball 12,33 10,10 ^24 | ball 10,35 7,6,6 ~pale z5 | face 10,35 5.2 | crown 16,42 6`,
  nestrow: `ball -11,13 13,13 #rim | ball -11,31 10 ~accent | ball -12,31 7.4,7,6 ~pale z5 | face -12,31 5.4 | ball 10,8 8 #rim | ball 10,19 6 ~accent | ball 10,19 4.4 ~pale z3 | face 9,19 3.6 | ball 23,5 5 | ball 23,12 3.8 ~accent | crown -11,40 7`,
  phantom: `flat 0,34 24,40 30,20 22,24 18,6 10,14 4,0 -2,16 ~accent #rays z-3 | line 2,4,.6 -2,14,4 -4,28,6 | head -6,38 8.4 | arm -7,28,2.4 -17,27,2 -23,33,1.8 z3 | arm 0,29,2.4 13,34,2 23,39,1.8`,
  cowl: `line 0,2,2 -2,12,2 0,20,2.4 ~leaf | flat -1,2 -14,9 -20,3 ~leaf #rays both | drum 0,22 11,5,5 | head -1,33 8.6 | line 2,38,7 5,47,5 -3,52,2.6 -10,49,.6 | line 0,14,1 13,19,1 18,26,1 ~leaf both | drum 19,23 5,4,2 both`,
  bench: `box 0,10 18,10,7 ~wood #staves | box 0,20 20,1.4,8 ~wood | ball 0,25 9,7 | head 0,35 8 z2 | arm -7,26,2.6 -16,28,2.2 -20,33,2 | arm 7,26,2.6 15,24,2.2 13,23,2,6`,
  kiosk: `box 0,22 10,21,8 | ball 0,43 10,5,8 | box 0,27 7,9,.6 ~dark z8 | face -1,29 5.4 | box 0,10 7,5,.6 ~glow #staves z8 | line 10,20,1 16,14,1 15,22,1 21,18,1 21,28,1 ~dark | line 19,28,2.6 24,33,1.6 20,40,2.6 ~dark | crown 0,47 7`,
  pillarbox: `drum 0,16 8,14 | drum 0,2 9.4,2 ~dark | ball 0,30 10.4,4.6 | face -1,21 5 | box 0,9 4,3,.6 ~pale z8 | arm 7,17,1.6 14,19,1.5 15,25,1.6 ~dark | crown 0,34 6`,
  sandman: `drum 0,30 2,8,13 ~ice | ball 0,33 10,7,11 ~ice + | face -1,33 5.8 | drum 0,14 13,8,2 | drum 0,41 15,1.8 ~accent | drum 0,5 15,1.8 ~accent | rod 14,6,1.2 14,40,1.2 ~accent both | arm 14,26,1.6 22,24,1.5 24,30,1.6 ~dark both`,
  conchfly: `line 20,30,.5 12,21,5 2,17,8 ~accent #bands | head -7,18 8 z4 | flat 2,24 -1,38 7,39 8,28 ~pale #rays | flat 6,24 13,38 19,36 12,27 ~pale #rays z-3 | rod -1,11,1 -3,4,.8 ~dark z4 2x5,0`,
  conchherald: `line 8,2,.5 9,10,4.6 4,20,7 ~accent #bands | head 1,32 8 z2 | flat 7,25 21,42 28,36 17,26 ~pale #rays | flat 7,23 26,24 26,16 14,18 ~pale #rays | line -7,29,1.2,6 -15,31,2.6,6 -22,37,6.4,6 ~trim #bands | arm -1,22,1.2 -9,22,1.1 -13,28,1.1 ~dark z7`,
  uprooted: `ball 0,22 11,12 | face -1,22 6 | line 3,12,5 8,6,3 16,5,.5 + | leg -3,12,2.4 -9,7,2 -8,1,1.8 | arm 9,24,2 17,27,1.6 19,35,1.4 both | crown 0,33 9`,
  rootstrider: `ball 0,31 10,12 | face -1,32 6 | line -3,22,4.4 -12,13,3 -15,4,2 -23,1,.6 + | line 3,22,4.4 8,12,3 17,7,2 20,0,.6 + | line 8,32,3 17,29,2.2 22,37,1.4 28,39,.5 + both | crown 0,42 10`,
  spouter: `ball -4,15 17,12 #belly | eye -11,15 5.6 | line 8,14,8 19,16,4 23,26,2.4 + | flat 23,25 14,34 23,31 32,35 t2 | flat -2,9 7,0 9,9 ~accent z10 t2 | crown -7,27 7`,
};
