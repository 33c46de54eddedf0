/** Fish, crabs and what has many arms. See strokes.ts for the words. */
// oxfmt-ignore
export const SWIMMERS = {
  carpflag: `line -10,20,8.4 2,21,7.4 12,17,5 19,20,3 | eye -10,22 6 | hoop -18,19 3,1.6 ~pale z3 | line 18,20,1.6 24,27,1.6 30,26,.8 ~accent | line 18,19,1.6 24,13,1.6 30,15,.8 ~trim | flat -2,27 5,33 9,24 ~accent #rays | crown -8,28 6`,
  fishprince: `line 6,7,2.6 4,14,6 -1,23,9 | face -2,24 5.8 | flat 6,8 -4,0 7,2 19,0 16,8 ~accent #rays | flat 6,20 17,23 15,13 ~accent #rays | flat -7,18 -17,19 -13,11 ~accent #rays | crown -1,31 8`,
  fishking: `ball -2,27 13,14 #belly | face -4,30 6.4 | line 0,18,10 8,7,6 19,7,3.4 23,15,2.4 + | flat 23,14 15,27 24,23 32,28 29,17 ~accent #rays | flat 9,27 21,34 19,21 ~accent #rays | flat -12,23 -25,27 -21,15 ~accent #rays
    | line -7,25,1,12 -15,23,.9,13 -17,17,.5,13 ~trim | line 0,25,1,13 7,23,.9,13 9,17,.5,13 ~trim | crown -2,40 9`,
  flatfish: `flat -19,9 -10,20 6,21 17,10 6,0 -10,0 ~accent #rays | ball -2,10 15,8,4 z2 | face -7,12 5.4 | flat 13,10 26,18 24,10 26,2 ~accent #rays | crown -4,18 6`,
  palettefish: `flat -23,20 -15,39 4,43 18,27 12,7 -10,3 ~accent #rays | ball -3,23 17,16,4 z2 | face -9,26 6 | ball 7,30 3,3,1 ~trim z6 | ball 8,21 3,3,1 ~gold z6 | ball 1,14 3,3,1 ~leaf z6 | ball -8,13 3,3,1 ~water z6
    | line 13,19,2 22,15,1.6 ~wood | line 22,15,3 27,19,3.4 29,27,.5 ~trim`,
  sunfry: `disc 0,18 11,4 | eye -4,20 5.8 | flat 0,26 8,42 9,24 ~accent #rays | flat 0,10 8,-5 9,12 ~accent #rays | ball 11,18 3,8,2 ~accent`,
  sunfish: `ball -2,24 17,14,6 #belly | eye -9,27 6.2 | box 6,45 6,10,1 ~accent #checks ^14 | box 6,4 6,9,1 ~accent #checks ^-14 | ball 15,32 4,4,2 ~trim 3x1,-8 | crown -8,37 6`,
  leaper: `line -9,25,8 2,26,7 10,18,4.6 11,10,2.4 | ball -8,25 8.4 + | eye -10,27 5.8 | flat 11,11 3,1 11,4 20,1 ~accent #rays | flat 0,31 12,36 10,24 ~accent #rays | flat -4,21 2,13 -6,14 ~accent #rays z7 | crown -8,33 7`,
  finpeek: `ball -3,11 13,10 #belly | face -6,13 5.6 | flat -3,19 6,36 10,16 t3 | line 7,10,6 17,9,3.4 21,15,2 + | flat 21,14 18,25 23,19 29,20 ~accent t2 | flat -3,6 4,-2 7,6 z8 t2 | crown -8,20 6`,
  sharkboss: `line 14,4,2.4 5,7,7 0,20,12 -4,33,9 | ball -9,36 11,6.4,8 ^14 + | ball -4,18 8,11,8 ~pale z5 | ball -6,34 9,7,9 + | face -7,35 5.6 | rod -13,29,1.2,7 -13,26,.2,7 ~bone 4x3.4,0
    | flat 9,28 24,32 12,15 t3 | flat 13,4 24,16 22,5 27,0 t2 | arm -9,23,3 -19,19,2.4 -24,23,1.6 | crown -4,41 8`,
  minisub: `ball 0,11 15,9 #belly | face -6,12 5.6 | rod 2,18,1.8 2,31,1.8 -4,31,2.2 ~accent | disc 7,12 2.8,1 ~glow z8 | rod 14,11,2 20,11,1.2 ~accent | ball 20,11 1.4,7,2 ~trim ^10`,
  jester: `ball 0,20 11 #belly | face -1,21 5.8 | flat 9,20 21,29 19,18 ~accent #rays both | flat 0,11 -8,0 0,3 8,0 ~accent #rays | rod 5,29,1.6 8,35,.2 ~accent both | rod 0,30,1.6 0,37,.2 ~accent | crown 0,31 7`,
  volleyball: `ball 0,24 11 #bands ^30 | face -1,24 5.8 | flat -8,29 -14,41 -19,33 ~accent #rays | flat 9,20 20,17 15,10 ~accent #rays | flat 4,15 2,3 8,8 14,5 ~accent #rays`,
  bigmouth: `ball 0,22 20,15,11 #belly | eye -9,28 6 | line -20,19,2.4,3 -15,17,2.8,8 -7,15,1.4,11 ~accent | line -20,15,2.4,3 -14,13,2.8,8 -7,14,1.4,11 ~accent | flat 18,21 30,34 27,21 30,8 ~accent #rays
    | flat -6,34 -1,45 3,37 9,43 11,35 17,38 17,27 ~accent #rays | flat 2,18 13,12 4,7 ~accent #rays z11 | top 0,37 6`,
  bus: `box 0,20 17,9,8 | face -8,20 5.4 | box 9,22 7,3,.6 ~glow #staves z8 | line -12,12,2.6,4 -14,5,2.2,4 -9,2,1.6,4 -7,6,.8,4 4x8,0 | crown -8,29 6`,
  doubledecker: `box 0,30 17,17,8 | face -7,23 6 | box 0,39 15,3.4,.6 ~glow #staves z8 | box 10,25 5,3.4,.6 ~glow #staves z8 | box 0,32 17.3,1,8.3 ~accent | line -13,14,3,4 -17,6,2.6,4 -11,2,2,4 -8,7,.8,4 4x9,0
    | line -16,24,2.6 -25,26,2 -26,35,1.2 | crown -8,47 6`,
  rollerbrush: `drum 0,27 9,14 #bands | ball 0,41 9,5 + | drum 0,29 9,1 | face -1,30 6 | line 7,37,2.4 17,41,2.2 24,37,1 ~accent both | line 7,28,2.4 18,27,2.2 26,32,1 both | line 7,19,2.4 17,15,2.2 25,18,1 ~accent both | line 4,14,2.6 9,4,2.2 17,2,1 both | crown 0,45 6`,
  chimes: `ball 0,36 13,9 | face -1,36 5.8 | rod 0,44,.6 0,52,.6 ~dark | ring 0,30 12,1.4 ~accent | rod -10,27,1.5 -12,14,1.5 ~steel | rod -4,27,1.5 -5,6,1.5 ~steel z5 | rod 4,27,1.5 6,11,1.5 ~steel z5 | rod 10,27,1.5 14,18,1.5 ~steel
    | line 0,28,.5 3,12,.5 11,4,.5 ~dark | box 14,1 3,5,.5 ~accent ^-50`,
  printray: `flat -26,30 -8,38 8,38 26,30 12,22 -12,22 t5 | box 0,29 11,6,5 | face -1,30 5.6 | box 0,22 10,1,5.4 ~dark | box 2,14 8,8,.6 ~pale #ribs z3 ^-14 | box 10,3 8,4,.6 ~pale #ribs z3 ^-36 | rod 6,35,2 8,42,1 both`,
  sandskimmer: `flat -18,10 -4,24 10,34 9,17 16,10 4,2 -10,3 t4 | ball -6,10 11,6,6 z2 | face -8,11 5.4 | line 14,10,1.6 22,9,1.2 26,16,.6 ~accent | ball 6,1 16,2,8 ~straw`,
  maskcrab: `ball 0,18 13,13,7 | face -1,20 6.4 | line 7,28,2 12,34,1.4 11,39,.3 ~bone both | rod 8,9,1.5 15,8,1.4 17,0,.7 ~accent both | rod 4,7,1.5 9,5,1.4 9,0,.7 ~accent z4 both
    | rod 11,16,1.6 18,17,1.6 both | line 18,17,3 23,22,2.6 21,28,.4 ~accent both | rod 18,18,1.8 16,25,.4 ~accent both`,
  stitcher: `ball 0,13 12,8 #belly ^-14 | face -1,14 5.6 | rod 8,11,1.4 17,12,1.3 21,0,.7 ~accent | rod 5,8,1.4 11,6,1.3 12,0,.7 ~accent z5 both | rod -9,9,1.4 -17,7,1.3 -19,0,.7 ~accent
    | rod -10,14,1.5 -16,17,1.5 | line -16,17,2.8 -21,21,2.4 -19,27,.4 ~accent | rod -15,18,1.6 -14,24,.4 ~accent | rod 8,19,1.5 12,28,1.5 | line 12,28,2.8 15,34,2.4 11,39,.4 ~accent
    | rod 17,42,1.2 2,31,.3 ~steel | line 17,42,.5 24,34,.5 20,24,.5 26,17,.5 ~pale`,
  netcrab: `box 0,33 17,10,.6 ~pale #checks z-3 | ball 0,13 15,9 #belly | face -1,15 6 | rod 11,10,1.8 20,11,1.6 24,0,.7 ~accent both | rod 8,7,1.8 14,6,1.6 15,0,.7 ~accent z5 both
    | rod 12,17,2 23,24,2 21,35,2 both | line 21,35,4 24,43,3.2 18,48,.4 ~accent both | rod 20,36,2.4 15,43,.4 ~accent both | crown 0,21 5`,
  minicab: `box 0,11 14,5,8 | ball 2,17 9,7 | face 0,18 5.2 | box 0,11 14.2,1.4,8.2 ~dark #checks | rod -8,7,1.4 -10,4,1.3 -9,0,.7 ~accent z7 4x6,0 | rod -12,13,1.5 -18,16,1.5 | line -18,16,2.8 -22,22,2.4 -19,27,.4 ~accent | rod -17,17,1.6 -14,23,.4 ~accent | crown 2,23 6`,
  cab: `box 4,12 21,6,9 | box 7,23 12,7,8 | face 4,23 5.8 | box 4,12 21.2,1.6,9.2 ~dark #checks | box 7,33 5,2.4,2 ~glow | rod -10,7,1.8 -13,4,1.6 -12,0,.8 ~accent z8 4x10,0
    | rod -14,16,2.2 -21,25,2 -20,34,2.2 | line -20,34,4.6 -25,43,3.6 -20,50,.4 ~accent | rod -19,35,2.6 -14,45,.4 ~accent`,
  conchcrab: `ball 7,22 14,13 ~accent ^30 #bands | ball 15,34 9,7 ~accent ^30 | line 18,38,5 25,50,.5 ~accent #bands | rod 0,32,2 -3,41,.3 ~accent | ball -7,13 10,9 z6 | face -9,15 5.6
    | rod -1,8,1.7 4,5,1.5 3,0,.7 z9 3x6,0 | rod -14,10,2 -20,10,2 z6 | line -20,10,4 -26,16,3 -24,23,.4 ~accent z6 | rod -20,12,2.2 -18,20,.4 ~accent z6 | crown -8,21 5`,
  barbell: `ball 0,11 12,9 ~accent #staves | ball 0,13 9,5,9 z3 | face -1,14 5.2 | arm 10,13,2.4 17,16,2.8 15,25,2 both | rod -22,27,1 22,27,1 ~steel | ball 23,27 4.4 ~bone both | leg 5,4,1.8 7,1.4,1.8 both`,
  warmask: `flat 0,7 15,14 19,34 11,44 -11,44 -19,34 -15,14 t7 | face -1,28 7.4 | line 10,41,3 18,46,2.2 18,55,.3 ~bone both | rod 5,14,1.6,6 6,20,.2,7 ~bone both | rod 10,12,2 19,11,1.8 22,0,.8 ~accent both | rod 5,9,2 11,6,1.8 11,0,.8 ~accent z4 both
    | line 17,22,3 26,22,4 28,34,.4 ~accent both | rod 23,23,2.4 22,31,.4 ~accent both`,
  spouter: `ball -4,15 17,12 #belly | eye -11,15 5.6 | line 8,14,8 19,16,4 23,26,2.4 + | flat 23,25 14,34 23,31 32,35 t2 | flat -2,9 7,0 9,9 ~accent z10 t2 | crown -7,27 7`,
  corkpop: `line 8,3,1 1,1,1.8 -3,7,3 2,15,6 1,24,4 | head -1,30 7.6 z2 | flat 6,17 15,24 14,12 ~accent #rays | drum 9,46 3,3.4,3.6 ~wood ^24 | ball 4,40 2 ~pale | ball 13,37 2.4 ~pale`,
  flute: `drum 0,1.4 9,1.4,3 ~ice | rod 0,2,1.2 0,13,1.2 ~ice | drum 0,20 3,7,13 ~ice | line 0,24,6 2,32,5 -1,38,3.6 | head -3,43 7.6 z2 | line 8,26,2.4 16,28,2 19,20,1.6 15,16,.8 | flat 4,33 14,43 15,32 ~accent #rays | ball 16,50 2.4 ~pale | ball -17,32 2 ~pale`,
  helmsman: `hoop -9,16 9,1.4 ~wood z7 | rod -22,16,1 4,16,1 ~wood z7 | rod -9,3,1 -9,29,1 ~wood z7 | rod -18,7,1 0,25,1 ~wood z7 | rod -18,25,1 0,7,1 ~wood z7 | line 16,6,1 11,1,2 5,6,3.4 7,18,7 6,28,4.4 | head 3,34 8 | flat 12,20 23,28 22,13 ~accent #rays`,
  auroraling: `line -8,18,6.4 2,25,5 10,15,4 19,20,2.6 24,29,.8 | ball -9,17 7.6 + | eye -11,19 5.4 | flat -6,23 -2,37 3,31 9,33 8,19 ~accent #rays | flat 8,14 6,3 13,8 19,5 18,18 ~accent #rays`,
  longboat: `ball 0,12 26,8 #belly | eye -17,14 5.4 | box 0,24 6,5,3 ~accent | rod -2,28,1.2 -2,36,1.2 -7,36,1.5 ~steel | disc -5,12 2.2,1 ~glow z7 3x7,0 | flat 20,12 29,23 27,12 29,2 ~accent t2`,
  dreadnought: `ball 0,20 26,11 #belly ^16 | eye -15,26 5.6 | line -22,27,3.4 -31,33,.3 ~bone | box 5,35 7,7,4 ~accent ^16 #panes | rod 5,41,1.2 7,50,1.2 2,51,1.6 ~steel | disc -2,19 2.4,1 ~glow z10 3x7,-2
    | flat 20,15 32,24 27,12 27,1 ~accent t2 | flat -4,13 2,0 8,10 ~accent t2 z8`,
  spiker: `ball 0,20 14 #bands ^-24 | face -2,20 6.4 | rod 6,32,2 9,40,.2 ~accent both | rod 13,19,2 21,19,.2 ~accent both | rod 10,11,2 16,5,.2 ~accent both | flat -10,28 -17,46 -26,38 ~accent #rays | flat 0,8 -7,-3 7,-3 ~accent #rays | ball -20,50 4.6 ~bone`,
};
