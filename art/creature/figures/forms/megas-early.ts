import { front, side } from "../figure";

const KITE = `
  flow 0,42,6 0,28,7 4,14,4 16,5,2 32,10,0.8 breast:pale
  thing:bow 16,3,5 ~trim row:2,14,4 fine
  arm:claw 5,36,2.4 12,29 17,32 both z5
  head 0,50,10,0,4 z7
`;
const SHADOW = `
  flow 22,2,1 6,3,5 -2,16,6 0,34,11
  head 0,48,11 z5
`;

/** What ordinary creatures of the first two generations become when they outgrow their last stage. */
export const EARLY_MEGAS = {
  // Four arms, four blades.
  fourblades: front(`
    flow 0,20,4 0,28,4 0,38,7 breast:pale
    rod 3,20,3 14,13,2.2 17,0,1.6 both
    ball 0,14,6,10 ~accent layers:dark z-6 fine
    rod 6,39,2 16,44,2 ~body both about:0,36 fan:2,44 z3
    disc 18,46,3.4 ~accent both about:0,36 fan:2,44 z6 fine
    rod 18,46,1.5 36,74,0.4 ~steel both about:0,36 fan:2,44,0.9 z4
    head 0,50,10 z4
  `),
  // Its wings have become the barrier, and both halves are up.
  checkpoint: front(`
    ball 0,20,14,14,12 bib:pale
    flow 0,28,6 1,40,4 0,50,4.4 join
    rod 12,24,3.4 42,66,2.4 bands:accent both sway
    shape:leaf 14,28,16,18,130 tips:accent both row:3,8,11,0.9 z-3
    rod 6,8,1.8 8,1,1.6 14,1,1.6 ~accent both
    thing:shield 0,12,9 ~trim z14
    head 0,54,9.5 z3
  `),
  // The whole sail is one kite.
  greatkite: front(`${KITE}
    flat 0,44 0,80 44,50 ~accent both z-9
    flat 0,44 44,50 0,8 ~trim both z-9
    rod 0,44,1.2 46,50,1 ~wood both z-8
  `),
  // Flown in a thunderstorm, with a key on the string.
  stormkite: front(`${KITE}
    flat 4,40 18,72 22,58 44,76 32,48 46,46 22,30 24,38 ~accent both z-9 sway
    thing:key -16,8,8,-20
  `),
  // Throned on the ring's largest toadstool, with its beard down to the ground.
  toadstoolking: front(`
    ball 0,30,16,14,11 ~trim
    dome 0,6,36,13,18 ~accent stars:pale
    drum 0,2,14,5,12 ~pale
    flow:foot 8,22,4.6 15,16,4,12 ~dark both z4
    flow:hand 13,36,4.6 24,30,3.6 30,37,3.2 ~trim both z3
    rod -32,16,1.5 -33,62,1.5 ~wood z9
    dome -33,61,10,9,9 ~glow z9
    flow 0,37,7 0,30,8 -3,20,5.4 4,10,3,8 11,9,0.6,8 ~pale z12
    flow 0,61,9.5 2,69,7 11,77,4.4 23,74,1.2 ~accent coils:pale z4
    ring 0,58,10,2.2,6 ~gold z5
    head 0,48,11.5 z9
  `),
  // It leaps to pound the cake, with the full moon for a mallet.
  moonmallet: side(`
    flow -4,22,9 -9,33,8 belly:pale
    disc 24,56,21,4 ~gold z-8
    ball 30,63,4,4,1 ~straw row:3,-8,-8,0.8 z-3
    rod 12,48,2 -22,26,2 ~wood z9
    flow 0,19,7 14,14,4.4 24,4,3.4 z4
    ball 27,2,7,3,4,30 z4
    flow -8,19,6.4 -22,17,4.4 -20,6,3.4 z2
    ball -24,4,7,3,4 z2
    flow:hand -6,35,3.4 4,34,3 0,41,2.8 z9
    flow:hand -13,34,3.4 -20,31,3 z9
    flow -2,26,2.4 14,27,2.6 26,22,2.4 38,26,0.5 ~accent sway
    ring -6,26,8.6,2.2,6,-14 ~accent
    head -16,45,10.5,-4,4 z4
  `),
  // She has unrolled the bolt and sewn the night sky into it.
  starquilt: front(`
    drum 0,18,15,17,4 ribs:dim
    sheet 4,36 22,56 44,60,1 40,36 44,12,1 26,22 12,8,1 ~body stars:trim tips:accent both z-9 sway
    arm 4,37,2 14,35 22,42 both z3
    rod 22,24,0.4 24,66,1.8 ~steel both z7
    ring 24,69,3,1 ~steel both z7
    head 0,48,10.5 z4
  `),
  // The face on its shell has taken over.
  grimshell: front(`
    ball 0,13,16,8,10 under:pale
    flat 0,20 14,22 22,44 20,60 30,76 10,64 0,66 ~pale both z-3
    flat 3,46 17,54 14,44 ~body both z0
    flat 0,36 14,39 10,28 0,26 ~accent both z0
    rod 12,9,2 22,8,2 25,0,1 ~accent both
    flow 14,16,3 28,18,3 34,26,5 both
    shape:crescent 34,24,28,28 ~accent both z3
    face 0,14,12,6.5
  `),
  // It goes up itself, and its tail is the display.
  finale: side(`
    ball -12,44,13,9,9,40 under:pale
    rod -4,36,1.6 6,6,0.8 ~trim fan:4,-28 z-2
    thing:spark 6,0,8 about:-4,36 fan:4,-28
    shape:blade -10,48,36,30,40 tips:accent fan:3,20 z8 sway
    head -23,58,9.5,10,4 z3
  `),
  // The lantern has grown to a pagoda, and a stone lion to carry it.
  pagoda: side(`
    ball 5,20,22,10,12 under:dim
    leg -10,17,5 -15,0 both z8
    leg:hind 18,18,5 24,0 both z8
    box 9,35,13,7,10 ~accent
    box 8,35,5,4,1 ~glow z10
    drum 9,44,25,3.4,11 ~trim
    box 9,53,9,6,8 ~accent
    box 8,53,4,3.4,1 ~glow z8
    drum 9,61,18,3.4,4 ~trim
    flame 9,64,12,17
    flame 31,24,16,22,30
    ball -22,41,5.4 ~accent fan:7,46 about:-22,29 z6
    head -24,29,11,-2,4 z11
  `),
  // Off its pole, up the waterfall, and half a dragon.
  carpdragon: side(`
    flow 30,14,2 14,5,5 0,14,8 12,30,9 8,48,9.5 -8,56,9 bands:accent
    shape:fan 29,13,24,20,60 ~accent rays:pale sway
    shape:finWing 14,38,26,28,-10 ~accent rays:pale z-3 sway
    flow -24,50,1.2 -36,42,1.1 -30,28,0.5 ~trim z9 sway
    head -17,57,11.5,6,4 z4
  `),
  // It has eaten the whole front.
  thunderhead: side(`
    ball 8,36,24,17,14 ~pale
    ball -8,48,10 ~pale row:4,12,2 z3
    ball -8,24,9 ~accent row:4,12,0,0.96 z6
    flat -6,18 2,18 -2,10 3,10 -8,-4 -5,6 -10,6 ~gold row:2,26,0
    head -24,40,11,0,4 z9
  `),
  // Airmail: it brings the whole day's post at once.
  airfreight: front(`
    ball 0,48,9,10,8
    shape:blade 6,52,44,40,66 tips:accent both sway fan:3,17,0.86 z-2
    box 0,13,17,12,11 ~straw
    box 0,13,2.4,12.6,11.6 ~trim
    rod 4,40,1.2 13,25,1 ~trim both
    head 0,61,9.5 z5
  `),
  // It throws hand shadows, larger than itself.
  shadowplay: front(`${SHADOW}
    flow 8,34,4 22,26,3.4 30,38,6.5 both
    rod 30,38,3 26,60,0.8 both fan:4,22,0.94 sway
  `),
  // The evening's shadow, which has no end.
  longshadow: front(`${SHADOW}
    sheet 4,40 24,50 40,70,1 44,30 40,0,1 30,12,1 24,0,1 14,10,1 4,0,1 ~accent both z-9 sway
    thing:moon 26,62,9,20 z-8
  `),
  // It rears in a web of lightning.
  livewire: front(`
    ball 0,50,15,17,12 rings:accent z-8
    flat 0,44 14,60 20,55 40,78 26,48 19,52 ~glow both fan:3,42,0.9 about:0,44 z-16 sway
    ring 0,44,31,0.9 ~trim z-19
    flow 7,31,3.6 22,46,3 31,50,2.6 38,32,0.5 ~accent end:body both z2
    flow 7,27,3.6 24,30,3 34,20,2.6 37,1,0.5 ~accent end:body both z4
    flow 6,23,3.4 16,16,3 18,0,0.5 ~accent end:body both z7
    flow 4,20,2.6 6,13,2 2,8,0.4 ~trim both z15
    head 0,28,11 z9
  `),
  // It has been broken once more, and has put itself together as a warrior; the gold holds the shards in the air.
  goldseams: front(`
    ball 0,38,16,17,12 cracks:trim skin:gloss
    drum 0,19,17,6,9 ~accent staves:trim
    flow 7,16,5 15,10,4.4 16,3,5 both skin:gloss
    ball 18,2,7,3,6 ~accent both z3
    flow 14,46,2.6 29,42,2.4 33,28,2.4 ~trim both skin:metal
    dome 24,45,11,11,9,28 ~accent hoops:pale both z4
    ball 35,23,9,11,8 cracks:trim both z6 skin:gloss
    flat 22,60 32,78 35,63 ~pale tips:accent both z-9 fan:2,26,0.85 about:6,40 sway
    drum 0,57,7,4,8 ~accent
    drum 0,65,7,4,14 ~accent top:trim
    flow 8,60,2.2 17,66,2 15,78,0.5 ~trim both
    face 0,40,13,8
  `),
  // It has opened all the way, and hangs from its own handle.
  canopy: front(`
    ball 0,26,8,11,7 bib:pale
    sheet 0,74 26,70 44,44,1 34,48,1 28,36,1 18,44,1 8,34,1 0,40,1 ~accent rays:body both z-9 sway
    rod 0,72,1.6 0,82,0.5 ~trim z-9
    flow 0,18,1.8 0,5,1.8 6,0,1.8 11,6,1.6 ~trim
    head 0,43,10.5 z4
  `),
  atomiser: side(`
    drum 4,22,21,14,16 ribs:dim skin:gloss
    drum 6,42,6,6,8 ~trim
    flow 10,46,1.5 24,52,1.5 32,44,1.5 ~trim
    ball 35,36,8,10 ~accent ribs:dim
    leg -8,10,4 -10,0 both z8
    leg 16,10,4 18,0 both z8
    thing:flower -22,54,8,-20 ~pale row:2,14,10,0.8
    head -20,28,12,8,4 z8
  `),
  // The eyes have been painted in, and it leaves the scroll.
  unscrolled: side(`
    flow 26,8,3 30,24,6 12,30,7 14,52,7 -2,62,6.5 -16,54,5.5 bands:accent
    box 18,8,24,7,1 ~pale z-4
    rod -7,-1,2.6 -7,17,2.6 ~trim row:2,50,0
    flame 14,58,16,24,40 ~accent row:2,20,-30
    arm:claw 8,42,2.8 -4,36 -12,30 z7
    ball -18,27,5 ~trim z10 skin:gloss
    head -23,53,10.5,-6,10 z4
  `),
  // Its antlers have crystallised into a salt mine's roof.
  saltcrown: side(`
    ball 10,22,18,9,9
    flow -2,24,8 -10,36,5 join
    gem -2,8,4,13 ~accent both z5
    gem 22,8,4,13 ~accent both z5
    gem -12,66,5,17 ~accent top:pale about:-12,40 fan:3,36,0.95 z-2
    gem -27,61,5,17,-36 ~accent top:pale about:-12,40 fan:2,-34,0.9 z-2
    gem 22,34,5,12,40 ~trim
    head -12,41,9.5,0,2 z4
  `),
  // The whole bed, with her for its canopy.
  fourposter: front(`
    drum 0,30,12,12,4
    box 0,11,30,6,12 ~pale under:accent
    rod 30,0,2 30,62,1.6 ~trim both
    sheet 0,74 20,70 36,60,1 34,24,1 26,46 8,58 ~accent both z-8 sway
    arm 4,38,2 13,33 20,38 both z4
    thing:lantern 20,24,6 z12
    head 0,50,11 z4
  `),
};
