/** Ghosts and puddles: what has no bones takes the shape of what it haunts. See strokes.ts for the words. */
// oxfmt-ignore
export const SPOOKS = {
  threadtail: `line 2,16,5 6,9,2 16,5,1.2 22,12,1.2,-2 15,16,1.2 13,6,1.2,3 22,1,1 | head -2,23 9 | arm -4,14,1.6 -13,13,1.6 ~accent z4`,
  drowser: `line -4,13,7 8,11,6.4 18,13,4 24,19,.8 | head -10,17 9 ^24 | ball -10,7 11,3.6,8 ~pale ^-8`,
  floorshade: `ball 10,1 18,1.6,9 | line 6,1,7 0,7,5 -3,12,6 + | head -5,19 9 | arm 12,1,2 17,8,1.6 15,14,1.6`,
  longshade: `ball 12,1 16,1.6,8 | line 14,1,6 15,14,3.4 9,27,4.6 0,34,6.4 + | head -6,38 8.4 ^-10 | arm 2,30,2.2 -10,22,1.6 -21,21,1.8 z4 | arm 7,32,2.2 19,38,1.6 24,31,1.8`,
  echoes: `head -12,20 10 | line 1,8,1 6,20,2 1,32,1 ~accent | line 9,3,1 15,20,2 9,37,1 | line 17,-2,1 24,20,2 17,42,1 ~accent`,
  wailer: `line 0,18,7 10,14,5.6 18,19,3 25,16,.6 | line 2,14,4 9,5,3 18,5,.6 + | head -4,24 9 ^14 | arm -4,14,1.8 -13,13,1.6 -15,19,1.6 z5`,
  serenade: `box 0,11 19,11,1.6 ~pale z-3 | flat -19,22 0,40 19,22 ~accent z-4 | line 0,12,5 0,24,4 | head 0,33 8 z2 | box 0,9 19,9,1.2 ~pale z5 | rod -18,17,.6 0,7,.6 18,17,.6 ~accent z7 | ball 0,7 3,3,1 ~trim z8
    | arm -3,23,1.8 -11,20,1.6 -16,24,1.6 z7 | arm 3,23,1.8 12,25,1.6 17,32,1.6`,
  snowprint: `flat 0,20 -12,2 -4,4 0,1 4,4 12,2 t4 | head 0,25 8.6 | wings 0,17 8`,
  filament: `ball 0,30 12,13 | drum 0,18 5,4,9 + | ball 0,30 11 + | face -1,30 6.2 | drum 0,11 5,3.4 ~steel #ribs | rod 0,8,1.6 7,4,1.6 9,10,1.4 17,3,1.2 20,9,.6 ~glow
    | rod 16,38,1 21,42,.6 ~glow both | rod 0,46,1 0,52,.6 ~glow`,
  longscroll: `box 0,23 8,9,1.4 ~pale #ribs | box 4,9 8,7,1.4 ~pale #ribs ^-32 | box 15,3 9,1.2,6 ~pale | disc 24,5 4.6,7 ~pale #swirl | head -1,37 8.6 z2 | arm 7,27,2 15,25,1.8 17,31,1.8 both`,
  receiver: `line -12,36,4 -14,46,4 0,51,4.4 14,46,4 14,40,4 | drum 14,36 8,3.4,4 | ball -12,29 10,9 | face -13,29 6
    | line 14,32,1.2 19,27,1.2 11,24,1.2,3 17,19,1.2 8,17,1.2,3 12,11,1.2 3,11,1.2,3 5,4,1.2 -6,4,1.2 ~dark`,
  threedots: `ball -14,14 11 | face -15,14 6.2 | ball 6,12 7 | ball 21,10 5.4`,
  dustsheet: `drum 0,12 14,9,8 #staves | ball 12,4 4,3 + both | ball 0,3 4,3 z11 + | head 0,24 8.6 | arm 7,18,2.6 16,22,1.6 both`,
  smoketale: `rod -6,2,2.6 16,5,2.6 ~wood z3 | rod -6,6,2.6 17,2,2.6 ~wood z-2 | flame 5,5 14,14 | line 6,12,2 14,21,3.4 9,29,5.4 0,33,6 | head -4,38 8.6 z2
    | arm -3,29,2 -13,25,1.8 -19,28,1.8 z4 | arm 10,31,2 19,36,1.8 21,42,1.8`,
  speech: `ball 0,27 20,14,9 | flat -2,18 -17,2 -13,19 t4 + | ball 0,27 12,12,9.4 + | face -2,28 7 | arm 18,24,1.8 25,21,1.8 ~accent | arm -18,26,1.8 -25,29,1.8 ~accent | crown 3,40 8`,
  grate: `box 0,10 15,1.4,8 ~steel | rod -14,3,1.2 -14,22,1.2 ~steel z8 5x7,0 | flame 0,10 24,20 z-3 | line 0,12,7 0,24,6 | head -1,32 8.6 z3 | arm 5,24,2 16,27,1.6 21,35,1.6 both`,
  webbed: `rod 0,22,.7 0,44,.7 ~pale z-4 | rod 0,22,.7 19,33,.7 ~pale z-4 both | rod 0,22,.7 19,11,.7 ~pale z-4 both | rod 0,38,.7 14,30,.7 14,14,.7 0,6,.7 ~pale z-4 both
    | drum 0,10 8,5,4 | head 0,22 8.4 z2`,
  sulk: `line 16,16,.6 15,6,2.6 5,6,6 | ball 0,14 11,11 + | face -3,14 5.8 | arm -9,12,2 -15,9,1.8 -17,4,2 | crown 0,24 8`,
  seether: `line 4,1,.8 -5,6,2.6 4,12,4.6 0,22,9 | head -1,29 8.6 | arm 7,23,3 18,20,2.6 21,29,3.4 both`,
  emptycoat: `drum 0,19 11,11,8 | rod 0,29,.6,8 0,9,.6,11 ~accent | head 0,35 8 | arm -7,27,3.4 -17,24,3.2 -24,30,2.4 | arm 7,27,3.4 17,21,3.2 13,14,2.4,6 | flat 6,12 20,2 9,5 2,0 0,9 ~accent t2 | wings 0,28 6`,
  marionette: `rod -17,56,1.4 17,52,1.4 ~wood | rod -16,55,.5 -18,32,.5 ~pale | rod 16,52,.5 17,21,.5 ~pale | drum 0,19 7,7,4.6 ~accent | head -1,33 8 ^16
    | arm -4,24,1.6 -13,23,1.5 -18,31,1.6 | arm 4,24,1.6 13,27,1.5 17,20,1.6 | leg -3,13,1.8 -11,12,1.6 -11,4,1.8 | leg 3,13,1.8 4,6,1.6 9,1,1.8`,
  geyser: `drum 0,2 14,2 ~dark | drum 0,13 6,11,10 ~water #staves | ball 0,28 14,10 | face -1,28 6.4 | drum 2,41 15,1.6 ~steel ^16 #checks | line 10,22,3 20,24,2.6 25,16,1 ~water both`,
  pothole: `drum 0,1.4 19,1.4 ~stone | ring 0,3 13,2 ~dark | ball 0,6 11,10 | face -1,10 5.4 | arm 9,5,2,6 14,4,2,10 both | crown 1,15 7`,
  sinkhole: `box -17,6 9,2,8 ~stone ^-32 | box 18,7 9,2,8 ~stone ^38 | line 3,1,9 4,14,7 -1,26,10 | face -2,27 6.4 | arm -6,19,3 -17,21,2.6 -21,27,2.6 | arm 8,19,3 17,19,2.6 21,15,2.6 | crown 0,35 8`,
  mudtongue: `ball 0,2 17,3,11 | line 4,2,8 6,11,6 0,20,9 + | face -2,21 5.8 | arm -5,13,2.4 -14,14,2 -15,22,2 | arm 9,14,2.4 17,17,2 15,24,2 | crown 1,28 7`,
  bogbelch: `ball 0,9 24,10,14 | face -3,11 7 | ball 11,23 8 ~pale | ball -10,24 5 ~pale | ball 21,36 4 ~pale | arm -20,8,3 -27,14,2.6 -26,22,2.6 | crown 0,18 7 | top 18,13 5`,
  leftovers: `box 0,7 16,7,9 ~accent #rim | box 19,22 1.6,11,9 ~accent ^20 | ball -2,22 13,12,9 | face -3,24 6.4 | line -12,15,4,5 -18,10,3,7 -19,2,3.6,7 + | arm -11,25,3 -21,30,2.4 -22,36,2.4 | crown 0,33 7`,
  flosscone: `drum 2,9 .8,9,5 ~pale #bands ^-8 | ball 0,26 13,11 | ball 8,33 7 + | ball -7,34 6 + | ball 0,26 11,10,11.4 + | face -1,26 6 | crown 2,38 7`,
  corked: `drum 17,5 5,5 ~water ^-50 | drum 10,11 2.4,4 ~water ^-50 | line 8,13,1.6 0,18,4 -2,26,8 | ball -12,32 9,7 + | ball 11,34 10,8 + | ball 0,41 9,7 + | ball -1,32 12,10 + | face -2,32 6.4
    | arm 17,34,2 24,40,2 ~accent both`,
  phantom: `flat 0,34 24,40 30,20 22,24 18,6 10,14 4,0 -2,16 ~accent #rays z-3 | line 2,4,.6 -2,14,4 -4,28,6 | head -6,38 8.4 | arm -7,28,2.4 -17,27,2 -23,33,1.8 z3 | arm 0,29,2.4 13,34,2 23,39,1.8`,
  bench: `box 0,10 18,10,7 ~wood #staves | box 0,20 20,1.4,8 ~wood | ball 0,25 9,7 | head 0,35 8 z2 | arm -7,26,2.6 -16,28,2.2 -20,33,2 | arm 7,26,2.6 15,24,2.2 13,23,2,6`,
  taleteller: `drum 0,4 4,19 ~wood ^90 | flame 19,6 11,15 | flame -19,6 8,10 | ball 3,16 9,10 | leg -2,11,3 -11,14,2.6 -12,4,2.2 z6 | head -1,33 8.4 z2
    | arm -3,21,2.2 -13,21,2 -20,26,1.8 | arm 9,22,2.2 18,28,2 19,38,1.8`,
};
