/** A few bars for the trainer who steps into the way, until the battle begins. */
export const MEETINGS = `
encounter_ace_trainer 134 +2 hall=0.8
  trumpet chip guitar.chug clav.stabs strings picked.synco drive drive
  A3 B3
  A: Am F G Am / a-a.8-a-|b-a-8-..|b-b.9-b-|d-c-a-..
  B: F G E E / 8-b-d-b-|9-b-c-b-|#c-9-7-9-|#c---....

encounter_backpacker 112 +5 swing=0.14 hall=0.7
  whistle clarinet guitar.strum pizzicato.offbeat accordion upright.oompah stroll skip
  A3 B3
  A: C F C G / 5-8-a-8-|6-8-b-a-|8-5-8-a-|9---....
  B: F C G C / b-a-8-6-|8-a-c-a-|9-b-9-7-|8---....

encounter_clerk 118 -2 hall=0.7
  clarinet vibes marimba.tick pizzicato.push warm upright.walk stroll city
  A3 B3
  A: Cmaj7 A7 Dm7 G7 / 5.8.a.c.|a-c-#8-..|9.6.9.b.|a-9-7-..
  B: Em7 A7 Dm7 G7 / c-9-7-9-|a-#8-a---|b-a-9-6-|7-9-5-..

encounter_critterfan 146 +3 hall=0.6
  ocarina flute blip.pick marimba.offbeat warm round.oompah skip skip
  A3 B3
  A: C Am F G / c.c.a.8.|a.a.8.6.|b.b.a.8.|9-b-9-..
  B: C Am Dm.G C / c-d-c-a-|a-c-a-8-|9-b-b-9-|8---....

encounter_cyclist 158 +1 hall=0.7
  chip lead quick.chug guitar.push strings picked.drive rush rush
  A3 B3
  A: C Bb F G / c-a.8-a-|b-9._7-9-|8-b.a-8-|9-b.c-b-
  B: C Bb F G / a-c.d-c-|b-d.b-9-|b-a.8-b-|c---....

encounter_final 92 -3 hall=2.4
  violin horn harp.rise bell.chime choir deep.slow ritual half
  A2 B3
  A: Am F C G / a---8-a-|b---a-8-|c---a-8-|9-------
  B: Dm Am E E / 9-b-d-b-|a---8-a-|#c---9---|7-------

encounter_lass 128 +4 hall=0.8
  flute oboe nylon.roll musicbox.sparkle warm round.steady skip skip
  A3 B3
  A: C Em F G / c-a-8-a-|9-7-5-..|6-8-b-a-|9---....
  B: Am Em Dm7 G7 / 8-a-d-c-|c-9-7-..|9-8-6-4-|5-7-9-..

encounter_parasol_lady 138 +1 beats=3 hall=1.2
  oboe violin harp.dance celesta.six strings upright.step waltz waltz
  A3 B3
  A: C Am Dm G7 / c-a-8-|a---8-|b-a-9-|7-----
  B: Em A7 Dm G7 / 9-c-9-|a---#8-|b-9-6-|7-9-..

encounter_psychic 104 -1 hall=2
  theremin glass crystal.spin musicbox.drops choir deep.synco pulse pulse
  A2 B3
  A: Am E Bb Am / a---8---|7---#5---|9---b---|a-------
  B: F E Am E / b---8---|#c---9---|8-a-d---|#c-------

encounter_rich 116 +2 hall=1.3
  violin flute koto.alberti pipes.push strings upright.steady parade march
  A3 B3
  A: C G Am Em / 5-8-acac|b-9-bcb-|a-8-acd-|c-9-7---
  B: F C D7 G / 8-b-ab8-|c-a-8---|9-#bdb9-|7---....

encounter_rival 136 +4 hall=0.8
  lead trumpet guitar.strum crunch.push strings picked.synco rock rock
  A3 B3
  A: C Bb F C / 8--8-7-8|9--b--9-|8--b-a-8|5-------
  B: C Bb F G / 8--8-9-a|b--9--_7-|8-b-a-8-|9---....

encounter_roughneck 124 -4 hall=0.8
  brass chip crunch.chug clav.stabs warm growl.eights rock rock
  A3 B3
  A: Am C D Am / 6.6.8.6.|8-a-8-..|9.9.#b.9.|8-6---..
  B: Am C F E / a.a.c.a.|c-a-8-..|b.8.6.8.|7-#5-..

encounter_scientist 132 +3 hall=1
  vibes thin blip.ripple marimba.tick glass rubber.synco electro electro
  A3 B3
  A: Am7 D7 Am7 D7 / a.8.5.8.|9-#b-9-..|a.c.a.8.|#b-9-6-..
  B: Fmaj7 Em7 Dm7 E7 / a-8-6-8-|9-7-5-7-|8-6-4-6-|#5-7-9-..

encounter_twins 152 +5 hall=0.7
  flute ocarina musicbox.pick celesta.tick warm round.oompah skip skip
  A4 B4
  A: C F G C / 5-5.8-8.|6-6.b-b.|7-7.9-9.|8---....
  B: F C G C / b-b.a-8-|c-c.a-8-|b-b.9-7-|8---....

encounter_voltaine_grunt 120 -3 hall=1
  clarinet koto pizzicato.push pipes.stabs warm upright.walk menace battle
  A3 B3
  A: Am Bb Am E / a-8-6-..|b-9-_7-..|a-#9a-8-|7-#5-..
  B: Dm Am E E / 9-b-9-6-|8-a-8-6-|7-9-#c-9-|#c---....

encounter_youngster 142 hall=0.6
  chip ocarina blip.strum marimba.offbeat warm round.oompah skip skip
  A3 B3
  A: C G C F / 8.8.a.8.|9-b-9-..|8.8.a.c.|b-a-8-..
  B: C Am F.G C / c-a-8-a-|a-c-a-8-|b-8-9-7-|8---....

encounter_tavi 126 +1 hall=1.4
  flute violin harp.ripple celesta.sparkle strings round.synco stroll drive
  A3 B3
  A: Am F Dm E / a--8-a-d|b--8-b--|9--6-9--|7-9-#c---
  B: F C Dm E / 8-b-a-8-|c---a---|9-b-d-b-|#c-------
`;
