/** What is built, heaped up or broken off. See strokes.ts for the words. */
// oxfmt-ignore
export const STONES = {
  brick: `box 0,12 15,7.4,7 | face -1,13 6.4 | leg 7,6,2 8,2,2 ~dark both | box 6,23 7,3.4,5 ~accent ^-6 | crown -7,19 7`,
  wallend: `box 0,14 20,8,5 | box -5,27 14,6,5 + | face -5,23 6.4 | box -12,37 6.6,4,5 ~accent | box 15,25 4,3,4 ~accent ^12 | leg 11,7,3 12,3,3 both
    | arm -19,18,2.6 -26,22,2.4 -27,29,2.6 ~dark | arm 19,15,2.6 25,10,2.6 ~dark | crown 2,33 6`,
  gatehouse: `box 0,28 15,10,6 | face 0,29 6.6 | box 11,10 5,10,6 both | box -11,41 3.2,3.4,5 ~accent 3x11,0 | rod -3.4,18,.8 -3.4,9,.4 ~steel 3x3.4,0
    | drum 23,22 6,14 both | drum 23,42 8,6,.5 ~accent both | box 23,6 6,5 ~accent z3 both`,
  anvilling: `box 2,19 12,6,7 | face 1,19 5.8 | line -8,21,4.4 -17,23,2.6 -24,25,.5 | drum 2,9 8,4,4.6 ~accent | leg -3,6,1.8 -4,2,1.8 ~dark | leg 7,6,1.8 8,2,1.8 ~dark`,
  anvilman: `box 3,33 15,7,8 | face 1,33 6.2 | line -10,36,4.6 -21,38,3 -29,41,.5 | drum 2,20 9,6,5 ~accent | leg -3,14,3 -10,10,3 -10,3,3.2 | leg 7,14,3 14,10,3 15,3,3.2
    | arm -4,23,2.2 -15,19,2.2 -21,24,3 ~dark z4 | arm 8,23,2.2 19,22,2.2 22,16,3 ~dark z4`,
  teabowl: `drum 0,12 8,8,15 | face -1,12 6 | drum 0,20 13,.6 ~dark | drum 0,2.4 6,2.4 ~accent | rod 9,20,.7,11 7,14,.7,10 9,9,.7,7 ~gold | flat 12,23 20,29 21,22 ~body t2 | arm 12,12,1.6 18,15,1.6 18,21,1.6 ~gold`,
  urn: `ball 0,25 14,13 | face -1,26 6.4 | drum 0,11 5,6,10 + | drum 0,41 4.6,5,9 ~accent | line 6,41,1.8 18,42,2 22,33,2 13,22,2.4 ~gold both
    | leg 3,7,2.4 7,2,2.6 ~accent both | rod 7,36,.7,7 11,29,.7,9 8,21,.7,11 3,15,.7,9 ~gold`,
  coallump: `gem 0,14 14,13,12 ^18 | box 1,13 8.6 ^34 + | face -1,13 5.8 | gem 9,24 3,5 ~ice ^30 | leg 5,5,1.8 7,2,1.8 ~dark both | arm 11,12,1.6 16,8,1.6 ~dark both`,
  squashed: `box 0,13 14,8,9 | face 0,13 6.2 | box 0,35 22,6,9 ~stone ^5 #ribs | arm 13,15,3 21,17,3 19,26,3 both | leg 8,7,3 17,7,3 17,3,3 both | gem 5,22 3,4 ~glow z6 both`,
  brilliant: `drum 0,17 .6,12,20 #staves | drum 0,33 20,4,12 ~pale #staves | drum 0,23 10,1,10 z4 | face -1,23 6.4 | gem 17,12 4,7 ~accent ^20 | gem -18,15 4,7 ~accent ^-20 | crown 0,37 7`,
  swordrock: `gem 11,6 9,9 ~accent ^20 | box -1,9 11,8,9 ^-8 | face -3,9 5.8 | box 4,24 2.4,9,.9 ~steel ^10 | box 5.8,33 7,1.3 ~gold ^10 | rod 6,34,1.4 7.4,41,1.4 ~wood | ball 7.6,42 2.2 ~gold`,
  swordpuller: `box 2,20 13,12,10 ^-5 | face -1,20 6.4 | box 3,39 2.8,9,1 ~steel | box 3,48 8,1.4 ~gold | rod 3,49,1.5 3,57,1.5 ~wood
    | arm -10,27,3.6 -17,40,3.2 -3,53,2.8 | arm 14,27,3.6 22,40,3.2 8,53,2.8 | leg -5,10,4 -15,10,3.6 -15,3,3.6 | leg 9,10,4 18,8,3.6 20,3,3.6`,
  throne: `box 0,31 12,15,4 z-3 | face 0,33 6.4 | box 0,12 15,4,10 | box 0,17 10,1.8,8 ~accent z2 | box 12,4 3.6,4.6,4 z6 both | arm 12,26,3 19,21,3.4 19,22,3.6,10 both | crown 0,46 8`,
  layerslice: `flat -20,6 18,6 18,32 t9 ~accent | box 4,9 17,3,8 ~accent | box 7,16 14,4,8 ~pale | box 10,24 11,5,8 | face 9,23 5.8 | box 12,31 9,2,8 ~trim
    | leg -4,7,2.4 -7,2,2.4 ~dark | leg 13,7,2.4 15,2,2.4 ~dark | arm 0,22,1.8 -9,25,1.8 -12,31,2 ~dark | crown 12,33 7`,
  cinder: `drum 0,11 15,9,6 | face -1,10 5.8 | ring 0,20 5,1.8 ~accent | flame 0,20 8,11 | leg 8,4,2 10,1.6,2 ~accent z8 both`,
  volcano: `drum 0,16 25,16,8 | face -2,16 7 | ring 0,32 7,2.2 ~glow | line 5,32,2.2,6 10,22,2,10 15,15,2.6,13 ~glow | flame 0,33 13,16
    | arm 13,19,3.4 24,24,3.2 27,33,3.4 both | ball 14,48 2.6 ~accent | ball -13,45 2 ~accent`,
  menhir: `drum 0,21 9,17,6 ^12 | ball 3.6,37 6,5 + | drum 1,25 7,1 + | face 0,26 5.6 | ball 0,3 13,3.4,9 ~leaf`,
  leaning: `box -9,19 6,19,6 ^14 | face -7,26 5 | box 12,14 5.4,14,5 ^-18 | face 10,18 4 | ball 0,2 22,3,9 ~leaf`,
  dolmen: `box 0,37 25,7.6,9 ^-4 | face -3,37 6.6 | box -14,15 6,15,7 ^4 | box 14,16 6,16,7 ^-5 | ball 0,1 24,2.6,9 ~leaf | gem 0,16 4,7 ~glow | crown 8,45 7`,
  shack: `box 0,27 11,10,8 ^-10 | face -1,26 6 | box -9,40 11,1.8,10 ~accent ^-48 | box 5,42 11,1.8,10 ~accent ^30 | box 10,46 2,5 ~dark ^14
    | leg -4,18,1.8 -12,11,1.6 -12,2,1.8 ~wood | leg 6,19,1.8 9,10,1.6 16,2,1.8 ~wood | box 18,26 4,6,.8 ~accent ^20`,
  highstreet: `box 0,18 12,12,8 | face -1,17 6.6 | box 3,37 9,7,7 ^8 #panes | drum 5,50 13,6,.5 ~accent ^8 | box -19,24 7,7,6 ^-14 #panes | drum -22,35 10,5,.5 ~accent ^-14
    | box 19,17 7,6,6 ^12 #panes | drum 21,27 10,5,.5 ~accent ^12 | leg 7,7,2.6 9,2,2.6 ~wood both`,
  floater: `ball 0,9 16,8,10 ^-8 | face -3,11 5.8 | ring 0,4 17,1.8 ~water | ball 13,19 2.6 ~pale | ball 18,25 1.8 ~pale | crown 2,16 7`,
  islet: `ball 0,12 23,11,13 | face -5,13 6.6 | ring 0,4 23,2 ~water | arm -19,13,3 -27,17,2.8 -29,24,3 | ball 6,22 11,3,8 ~straw | line 8,22,2 13,31,1.6 11,39,1.4 ~wood | crown 11,39 8`,
  tip: `flat -14,2 -9,17 -3,13 3,30 10,15 15,18 19,2 t9 | face 2,10 5.6 | ring 2,2 18,1.8 ~water`,
  berg: `gem 0,22 23,22,16 ~accent | gem -13,21 9,14 ~accent ^-10 | gem 13,18 8,15 ~accent ^12 | drum 0,31 25,1 ~water | gem 8,39 6,10 ^14 | ball -1,38 9,9,8 | face -2,39 5.6 | gem -2,45 6,9`,
  slagtip: `drum 6,14 22,14,3 | ball -12,9 11,9,10 z8 + | face -14,10 5.8 | rod 28,2,1 9,31,1 -3,34,1 ~dark z2 | box 1,38 5,3,3 ~accent ^-24 | arm -2,10,3,12 2,3,3.2,18 | top 18,14 6`,
  wanderer: `ball 2,35 17,13,12 ^-14 | face -4,33 6.4 | ball 4,44 12,5,9 ~pale ^-14 | leg -3,24,2.4 -11,15,2 -17,4,2.4 ~dark | leg 8,25,2.4 11,13,2 20,4,2.4 ~dark
    | arm -13,30,1.8 -22,24,1.8 -26,22,1.8 ~dark | arm 17,35,1.8 25,33,1.8 27,26,1.8 ~dark | crown 5,48 6`,
  dropstone: `box 0,24 10,8,8 ^16 | face -1,24 5.8 | drum 0,9 10,8,4 ~ice | arm 10,22,1.6 17,24,1.6 ~dark both`,
  flint: `flat -11,5 -12,16 1,35 11,17 9,5 t8 | face -1,15 5.6 | leg 4,6,1.8 6,2,1.8 ~dark both | arm 9,14,1.6 15,16,1.6 16,22,1.8 ~dark both`,
  hurdler: `box 2,5 6,5 ~stone | ball 0,27 12,12,10 | face -3,28 6 | leg -6,20,3.4 -16,19,3 -24,17,3.2 | leg 7,20,3.4 16,14,3 24,19,3.2 | arm -9,32,2.6 -17,35,2.4 -19,42,3 | arm 10,32,2.6 19,33,2.4 23,29,3 | crown 0,39 7`,
  snowroll: `disc 0,13 13,8 #swirl | ball -3,13 9,9,9 z2 | face -3,13 5.6 | line 10,2,2.4 20,1.6,1.8 28,1,1 ~pale | ball 18,9 2 ~pale`,
  snowslide: `ball -9,25 14,12,11 | face -12,25 6.4 | ball 6,15 14,12 + | ball 20,7 10,7 + | ball -8,6 12,6 + | ball -22,17 5 | ball -26,8 3 | ball -22,3 4 | arm -20,30,2.6 -28,36,2.8 | top 13,22 7 | crown -6,36 7`,
  pilehammer: `box 0,4 16,4,8 ~accent | rod 12,6,2.6 12,34,2.6 both | box 0,37 16,4,6 | rod 0,36,2 0,26,2 ~steel | box 0,21 8.6,7,7 z2 | face -1,21 5.4 | wings 0,40 16`,
  forgepress: `line 20,2,5.4 18,22,4.6 7,36,4.4 both | box 0,42 13,9,8 | face -1,42 6.2 | rod 0,34,2.6 0,24,2.6 ~steel | box 0,20 8,5,6 ~accent | box 0,3 9,3,6 ~steel
    | drum 17,42 3,9,4 ~dark ^18 both | ball 0,8 3,2.4 ~glow`,
  mallet: `drum 0,26 8.6,13 ^80 | face -1,26 5.8 | drum -13,24 9.4,1.6 ~accent ^80 | drum 13,28 9.4,1.6 ~accent ^80 | rod 1,18,2.6 3,5,2.4 ~wood | leg 3,6,1.8 -3,2,1.8 ~dark | leg 3,6,1.8 9,2,1.8 ~dark`,
  pusher: `ball 8,19 15 ~stone | ball -12,13 8.6 z4 | face -13,14 5.4 | arm -8,18,1.6,8 -1,24,1.6,12 ~dark | leg -14,6,1.8 -22,2,1.8 ~dark z4 | leg -10,6,1.8 -11,2,1.8 ~dark z6`,
  uphill: `flat -26,0 26,0 -26,19 ~accent t7 | ball -13,33 16 ~stone | ball 11,22 10 z4 | face 9,23 6 | arm 6,28,2,8 -1,35,2,12 ~dark | leg 14,15,2.2 23,5,2.2 ~dark z6 | leg 9,14,2.2 4,10,2.2 ~dark z8`,
  geodeegg: `ball 0,11 13,10,11 | face -1,10 5.6 | gem 0,21 3.4,7 ~accent | gem 6,20 3,6 ~accent ^24 both | ball 9,29 11,5,9 ^38 | leg 5,4,1.8 6,1.6,1.8 ~dark both`,
  geodehalves: `disc 17,22 13,4 both | disc 17,22 9.4,1 ~accent #swirl z4 both | gem 0,22 11,20,10 ~accent z6 | face -1,23 5.8 | leg 15,10,2.4 17,2,2.4 ~dark both | crown 0,40 6`,
  dripcone: `drum 0,11 11,11,3 #ribs | face -1,9 5.4 | ball 0,1 15,2.4,10 ~pale | ball 0,28 2,3 ~water | drum 0,40 .6,6,6 #ribs`,
  dripcolumn: `drum 0,12 16,12,6 #ribs | drum 0,38 6,10,17 #ribs | drum 12,35 .6,8,3.4 both | drum 17,7 4,7,.6 both | ball 0,25 9,8 + | face -1,25 5.8 | ball 13,22 1.6,2.4 ~water both`,
  slagcart: `ball 0,19 11,9 | face -1,21 5.4 | drum 0,10 10,5,14 ~steel ^-6 | disc 7,4 4,1.4 ~dark z9 both | crown 0,27 7`,
  grains: `drum 0,12 22,12,2 | face -1,9 6 | ball 1,29 1.6 3x.6,6 | arm 13,9,2 20,16,1.8 both`,
  paver: `box 2,12 18,6,7 ^6 | face -6,13 5.4 | box 14,10.8 3,6.3,7.3 ~accent ^6 | box 5,11.7 2,6.3,7.3 ~accent ^6 | leg -9,8,1.8 -12,1.8,1.8 ~dark z3 2x21,0`,
  longface: `box 0,20 9,17,8 ^-5 | face -1,26 5.6 | box -2,32 9.6,1.6,2 z8 ^-5 | box 10,22 1.8,8,3 both | ball 0,2 15,3.4,11 ~leaf | crown -1,37 7`,
  rakedbed: `box 0,2.4 24,2.4,13 ~pale #staves | ring -5,5 13,1 ~pale | ball -5,15 10,13,9 ^-8 | face -6,16 6 | ball 15,7 5,4 ~stone z4 | arm -13,14,2 -21,17,1.8 | crown -6,27 6`,
  crag: `drum 0,27 19,13,7 | face -2,27 6.6 | gem 0,43 9,10 ~pale | gem 13,35 6,9 ^18 both | leg 8,15,5.4 15,10,4.6 15,3,4.6 both | arm 15,22,4.4 26,20,4 27,31,4.4 both | top 21,20 5`,
  coralhead: `ball 0,11 13,10 #ribs | ball 0,11 10,8,10.4 + | face -1,11 5.8 | line 8,17,3 14,24,2.6 13,31,2.2 ~accent | rod 14,24,2.2 20,27,2 ~accent | line -6,19,2.6 -9,26,2.2 ~accent | leg 6,4,2 8,1.6,2 ~accent both`,
  reefwall: `box 0,15 17,9,6 | face -1,16 6.2 | line 11,22,3.4 13,32,3 19,39,2.4 ~accent both | rod 13,31,2.6 8,39,2.2 ~accent both | rod 0,23,3 0,32,2.4 ~accent | line 16,13,3 24,15,2.6 26,23,2.2 ~accent both | leg 10,7,3 11,3,3 both`,
};
