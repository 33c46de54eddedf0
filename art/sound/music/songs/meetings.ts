/** A few bars for the trainer who steps into the way, until the battle begins. */
export const MEETINGS = `
encounter_ace_trainer 134 +2 hall=0.8
  trumpet chip guitar.chug clav.stabs strings picked.synco drive drive
  A3 B3
  A: Am F G Am / a-ab-a8-|b-a8---.|9-9a-97-|8-6-....
  B: F G Am Am / 8-8a-b--|9-9b-c--|d-c-a-8-|a---....

encounter_backpacker 112 +5 swing=0.14 hall=0.7
  whistle clarinet guitar.strum pizzicato.offbeat accordion upright.oompah stroll skip
  A3 B3
  A: C F C G / 5-89a-8-|b-a8---.|5-89a-c-|9---....
  B: F C G C / b-ab-8-.|a-9a-5-.|9-89-7-.|8---....

encounter_clerk 118 -2 hall=0.7
  clarinet vibes marimba.tick pizzicato.push warm upright.walk stroll city
  A3 B3
  A: Cmaj7 A7 Dm7 G7 / ..a-9-7-|#8---....|..b-a-9-|7---....
  B: Em7 A7 Dm7 G7 / 9-a-9-7-|a-#8---..|b-a-9-8-|7-9-....

encounter_critterfan 146 +3 hall=0.6
  ocarina flute blip.pick marimba.offbeat warm round.oompah skip skip
  A3 B3
  A: C Am F G / .c.c.cba|8-a-....|.b.b.ba8|9-b-....
  B: C Am Dm.G C / .c.c.cdc|a-8-....|b-9-7-9-|8---....

encounter_cyclist 158 +1 hall=0.7
  chip lead quick.chug guitar.push strings picked.drive rush rush
  A3 B3
  A: C Bb F G / 8989a-8-|9-_7-....|8989b-a-|9-----..
  B: C Bb F G / ababc-a-|b-9-....|8989b-d-|c-----..

encounter_final 92 -3 hall=2.4
  violin horn harp.rise bell.chime choir deep.slow ritual half
  A2 B3
  A: Am G F C / 8--9a-c-|b-a9--5-|8--9a-d-|c-----..
  B: Dm Am E7 E7 / 9-b-a-9-|8-----..|7-8-9-8-|7-----..

encounter_lass 128 +4 hall=0.8
  flute oboe nylon.roll musicbox.sparkle warm round.steady skip skip
  A3 B3
  A: C Em F G / a-898-5-|7---....|b-a98-b-|9---....
  B: Am Em Dm7 G7 / a-aba-8-|9---7-..|b-bcb-9-|7-9-....

encounter_parasol_lady 138 +1 beats=3 hall=1.2
  oboe violin harp.dance celesta.six strings upright.step waltz waltz
  A3 B3
  A: C Am Dm G7 / c--ba-|8-----|b--a9-|7---..
  B: Em A7 Dm G7 / 9--a9-|#8-----|9--ab-|9---..

encounter_psychic 104 -1 hall=2
  theremin glass crystal.spin musicbox.drops choir deep.synco pulse pulse
  A2 B3
  A: Am E Bb Am / a---#9-a-|#5-----..|9---#8-9-|8-----..
  B: F E Am E / 8---7-8-|7-----..|a---#9-a-|#c-----..

encounter_rich 116 +2 hall=1.3
  violin flute koto.alberti pipes.push strings upright.steady parade march
  A3 B3
  A: C G Am Em / c-(bcb)a-8-.|9-7-....|a-(9a9)8-6-.|7-----..
  B: F C D7 G / d-(cdc)b-8-.|c-a-....|#b-(a#ba)9-a-.|9---....

encounter_rival 136 +4 hall=0.8
  lead trumpet guitar.strum crunch.push strings picked.synco rock rock
  A3 B3
  A: C Bb F C / .5_78-8..|9--8_7---|.5688-8.|a--98---
  B: C Bb F G / .5_78-8..|b--a9-_7-|8-9-b-8-|c-----..

encounter_roughneck 124 -4 hall=0.8
  brass chip crunch.chug clav.stabs warm growl.eights rock rock
  A3 B3
  A: Am C D Am / 6.676-5-|8-5-....|9.9a9-6-|6-----..
  B: Am C F E / a.aba-8-|c-a-....|b.bab-8-|7-#5-....

encounter_scientist 132 +3 hall=1
  vibes thin blip.ripple marimba.tick glass rubber.synco electro electro
  A3 B3
  A: Am7 D7 Am7 D7 / a.#9.a.8.|9-#b-....|a.#9.a.c.|#b-9-....
  B: Fmaj7 Em7 Dm7 E7 / 8.9.a.8.|7---....|6.8.9.b.|#5-7-....

encounter_twins 152 +5 hall=0.7
  flute ocarina musicbox.pick celesta.tick warm round.oompah skip skip
  A4 B4
  A: C F G C / 89a-89a-|b-a-....|789-789-|8---....
  B: F C G C / 8ab-8ab-|c-a-....|79b-79b-|8---....

encounter_voltaine_grunt 120 -3 hall=1
  clarinet koto pizzicato.push pipes.stabs warm upright.walk menace battle
  A3 B3
  A: Am E7 Am Dm / a-a-(bab)a8-|7---#5-..|8-8-(989)86-|9---6-..
  B: Dm Am E E / b--a9-..|a--98-..|7-8-9-8-|7---....

encounter_youngster 142 hall=0.6
  chip ocarina blip.strum marimba.offbeat warm round.oompah skip skip
  A3 B3
  A: C G C F / 8.89a-..|9.987-..|8.89a-c-|b-a-....
  B: C Am F.G C / c.cba-..|a.a98-..|b-8-9-7-|8---....

encounter_tavi 126 +1 hall=1.4
  flute violin harp.ripple celesta.sparkle strings round.synco stroll drive
  A3 B3
  A: Am F Am G / 898-a9a-|b-a-8-..|=1|9-----..
  B: Am F Dm.G Am / 898-a9a-|b-d-c-b-|9a9-7-9-|6-----..
`;
