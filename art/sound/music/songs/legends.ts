/** Battles against the great ones, each with what its story sounds like. Estrava and Thorvale serve all that have none. */
export const LEGENDS = `
battle_legendary_estrava 154 +1 hall=1.3
  trumpet violin quick.chug blip.ripple strings growl.drive drive rush
  I2 | A3 B4 A4
  I: Am Am Bb E / a---8---|d-------|b---9---|#c-------
  A: Am F Dm E Am F Bb E / a--8-a-d|b--a-8--|9--6-9-b|#5---7---|a--8-a-d|d--b-8--|9-b-d-b-|#c-------
  B: F G C Am F G E E / 8-b-a-8-|9-c-b-9-|c-a-8-a-|d-------|b-d-b-8-|c-e-c-9-|#c-9-7-9-|#c-------

battle_legendary_thorvale 148 -2 hall=1.7
  horn singer quick.chug crystal.sparkle choir growl.gallop war double
  I2 | A3 B4 A4
  I: Am F C E / 6-8-a---|8-b-d---|c-------|#c-------
  A: Am F C G Dm Am Bb E / d---a---|d-b-8---|c---a-8-|9-------|b---d-b-|a---8-a-|9-b-d-b-|#c-------
  B: F G Am C F G A A / b-a-8-b-|c-b-9-c-|d-c-a-d-|c-------|d-b-8-b-|e-d-b-9-|a---#8-a-|d-------

battle_legendary_harvest 126 -3 hall=1.2
  accordion violin guitar.chug lute.stabs strings picked.tresillo gallop war
  I2 | A3 B3 A4
  I: Am G Am G / a-..a-..|b-..9-..|a-..a-..|b-9-7---
  A: Am G Am Em F G Am Am / a--8--6-|b--9--7-|a--8--a-|7-------|8--b--8-|9--b--c-|d--a--8-|6-------
  B: Dm Am G C Dm Am E E / 9-b-d-b-|a-8-6---|7-9-b-9-|8-a-c---|9-b-d-b-|a-8-a-d-|#c-9-7-9-|#c-------

battle_legendary_chalk 184 +2 beats=3 hall=1.6
  flute horn harp.three crystal.six strings picked.six jig jig
  I2 | A3 B4 A4
  I: Am G F G / a-8-a-|b-9-b-|8-b-8-|9-b-c-
  A: Am Am G G F F C C Dm Dm Am Am F G Am Am / a---8-|a-c-d-|b---9-|7-9-b-|8---b-|8-6---|c-a-8-|5-----|9-b-d-|b-9---|a-8-a-|d-----|b---8-|9-b-c-|a-----|......
  B: F F G G C C Am Am F F G G E E E E / d-b-8-|b-----|e-c-9-|c-----|c-a-8-|a-c---|d-a-8-|a-----|b-a-8-|d-b---|c-b-9-|e-c---|#c-9-7-|9-#c---|#c-----|......

battle_legendary_thought 84 +4 hall=3
  glass flute crystal.ripple celesta.chime choir deep.slow pulse half
  A2 B3 A3
  A: Fmaj7 Em7 Am7 Cmaj7 Fmaj7 Em7 Dm7 E / a---c---|9-7-----|8---c---|7-------|a-c-d-c-|9---7---|4-6-8-a-|#5-------
  B: Am7 Em7 Fmaj7 G Am7 Em7 F E / c-a-8-a-|c---9---|8-a-c-a-|b---9---|d-c-a-8-|9-c-9-7-|8---b---|#c-------

battle_legendary_gate 118 -1 hall=1.7
  pan horn koto.pick bell.chime choir deep.synco taiko war
  I2 | A3 B4 A4
  I: Am Am F E5 / 6...6...|8...6...|4...6...|7.......
  A: Am F E5 Am Dm F E5 E5 / a--b-a-8|b--8-6--|7--a-7--|8---6---|9--b-a-9|8--6-8--|7-a-e---|a-------
  B: F C Dm Am F C E5 E5 / b---8-b-|c---a---|d---b-9-|a-------|8-b-d-b-|c-a-c---|a-e-a-7-|7-------

battle_legendary_bell 104 -4 hall=3
  bell horn harp.rise bell.chime choir deep.slow ritual war
  I1 | A2 B4 A3
  I: Am Em F E / a-------|7-------|8-------|#5-------
  A: Am Em F C Dm Am F E / a---8---|9---7---|b---8---|c-------|d---b---|a---8---|6-8-b---|#c-------
  B: F G Em Am F G Am Am / 8-b-d-b-|9-c-e---|c-9-7-9-|a-------|d-b-8-b-|e-c-9-c-|d---c---|a-------

battle_legendary_tiger 150 hall=1
  brass pan marimba.pick lute.stabs warm picked.tresillo congas congas
  I3 | A3 B4 A4
  I: Am Bb Am Bb / 6.8.a.8.|_7.9.b.9.|6.8.a.c.|b.9._7.9.
  A: Am Bb Am G Am Bb F E / a.a-8-a-|b.b-9-..|a.c-a-8-|9-7-5-..|a.a-d-a-|b.d-b-..|8-b-a-8-|#5-7-9---
  B: Dm Am Dm Am Bb F E E / 9-b-d-b-|a-d-a-..|9-b-d-b-|c-a-8-..|b-9-b-d-|b-8-6-8-|7-9-#c-9-|7-------

battle_legendary_breath 144 +3 hall=1.8
  flute pan harp.ripple vibes.sparkle glass round.drive stroll drive
  I2 | A3 B4 A4
  I: Fmaj7 G Em7 Am / a---8---|b---9---|c---9---|a-------
  A: F G Em Am F G C C / 8-a-c-a-|9-b-9---|7-9-c-9-|a-8-6---|8-a-c-d-|b---9-b-|c---a-8-|5-------
  B: Am Em F C Dm Am F G / d-c-a-8-|c-9-7---|b-a-8-b-|a-------|d-b-9-b-|a-8-a-d-|b-d-b-8-|9-------

battle_legendary_sirens 168 -2 beats=3 hall=2.4
  singer theremin harp.three crystal.six choir deep.three glide waltz
  I2 | A3 B4 A4
  I: Am F Dm E / a-----|b-----|9-----|#c-----
  A: Am Am F F Dm Dm E E Am Am F F Dm E Am Am / a---8-|a-----|b---a-|8-----|9---6-|9-b---|#c---9-|7-----|d---c-|a-----|d---b-|8-----|9-b-9-|#c-9-7-|a-----|......
  B: F F C C G G Am Am Bb Bb F F E E E E / b-d-b-|8-----|c-a-8-|a-----|9-b-9-|7-----|8-a-d-|a-----|b-9-b-|d-----|b-8-b-|a-8---|#c-9-7-|9-----|#c-----|......

battle_legendary_pole_star 120 +5 hall=2.4
  violin flute celesta.spin musicbox.drops strings round.steady pulse drive
  I1 | A3 B4 A4
  I: C G Am F / c-------|9-------|a-------|8-------
  A: C G Am F C G F G / c---a-c-|b---9---|a---d-c-|b-a-8---|c-a-8-a-|9---b-c-|d-b-8-b-|9-------
  B: Am Em F C Dm Am F G / a-d-c-a-|9---c---|8-b-d-b-|c-------|d-b-9-b-|a---d---|d-c-b-8-|9---c---

battle_legendary_ghost_ship 138 -4 hall=1.6
  accordion singer guitar.offbeat pipes.stabs choir tuba.oompah stomp war
  I2 | A3 B4 A4
  I: Am G Am E / 6---8---|7---9---|a---8---|#5-------
  A: Am G Am E Am G F.E Am / a-a.8-6-|b-9-7---|a-c-a-8-|7-#5-3-..|a-a.c-d-|b-9-7-9-|8-b-7-9-|6-------
  B: C G Dm Am C G E E / c-c.a-8-|b-9-7---|9-b-d-b-|a---....|c-c.d-c-|b-9-b-c-|#c-9-7-9-|#c-------

battle_legendary_pillars 160 hall=1.9
  brass singer quick.chug harp.ripple choir growl.drive war double
  I2 | A3 B4 C3 A4
  I: Am F Bb E / a-8-a-d-|d-b-8---|9-b-d-b-|#c-------
  A: Am F C G Am F Dm E / a---d---|b---8---|c---a---|9-------|a-d-c-a-|d-b-8-b-|9-b-d-b-|#c-------
  B: Bb C Dm Dm Bb C E E / b-9-b-d-|c-a-c-e-|d-------|b-9-b---|d-b-9-b-|e-c-a-c-|#c-9-7-9-|#c-------
  C: F G Em Am F G A A / 8-----b-|9-----c-|7-----9-|a-------|b-----d-|c-----e-|a---#8---|a-------

battle_legendary_lakes 136 +2 hall=2.2
  flute violin harp.ripple celesta.drops glass round.steady stroll drive
  I2 | A3 B4 A4
  I: Am7 Fmaj7 Cmaj7 E / c-a-8-a-|a-8-6-8-|7-5-7---|#5-------
  A: Am F C E Am F Dm E / a-c-a-8-|b-a-8---|c-a-8-5-|7---#5---|a-d-c-a-|b---8---|9-b-a-9-|#c-------
  B: Fmaj7 G Em7 Am F G E E / 8-a-c-a-|b-9-7-9-|9-c-9-7-|8-------|b-d-b-8-|c-b-9-b-|#c-9-7-9-|7-------

battle_legendary_distance 128 -3 hall=2.8
  horn theremin blip.spin crystal.drops choir growl.synco pulse half
  I1 | A3 B4 A4
  I: Am Cmaj7 D F / a-------|c-------|#b-------|8-------
  A: Am C D F Am C D E / a-----d-|c-----a-|#b---9---|b---8---|a-8-a-d-|c---a---|#b-9-#b-d-|#c-------
  B: F G Am Am F G E E / d-----b-|e-----c-|d-c-a---|a-------|8-b-d-b-|9-c-e-c-|#c---9---|#c-------

battle_legendary_yesterday 152 -1 hall=1.7
  violin horn musicbox.spin marimba.tick strings picked.octaves drip rush
  I2 | A3 B4 A4
  I: Am E Am E / a.8.a.8.|#c.7.#c.7.|a.8.a.8.|9.7.9.7.
  A: Am E Am Dm F C B7 E / a--8--a-|#c--9--7-|d--a--8-|b--9----|8--b--a-|c--a--8-|#b--d--#9-|7-------
  B: F G Em Am Dm Am B7 E / 8-b-a-8-|9-c-b-9-|7-9-c-9-|a-------|9-b-d-b-|8-a-d-a-|#b-a-#9-a-|#c-------

battle_legendary_glacier 92 -5 hall=3
  horn brass crystal.roll bell.chime choir growl.synco ritual half
  I1 | A3 B4
  I: Am Em / 6-------|3-------
  A: Am Em F C Dm Am F E / a---8---|7-----9-|8---b---|c-------|d---b-9-|a---8---|b-a-8-6-|#5-------
  B: F G Am C F G E E / b---d---|c---e---|d---a---|c-------|8-b-d-b-|9-b-c-b-|#c---9---|7-------

battle_legendary_ages 168 +1 hall=1
  trumpet pan guitar.gallop marimba.pick strings picked.gallop gallop double
  I3 | A3 B4 A4
  I: Am G F G / a.a.8.a.|b.b.9.b.|8.8.6.8.|9.b.c.b.
  A: Am G F E Am G F E / a-a.8-a-|b-b.9-7-|8-8.b-a-|7-#5-7---|a-a.d-c-|b-b.c-b-|8-b-d-b-|#c-------
  B: C G F C Dm Am E E / c-c.a-c-|b-b.9-b-|8-8.b-d-|c---a---|9-b-d-b-|a-c-d-a-|#c-9-7-9-|#c-------

battle_legendary_winds 156 +4 hall=1.2
  flute clarinet marimba.tick pizzicato.push strings picked.synco stroll rush
  I3 | A3 B4 A4
  I: Am D Am D / a8a8c-a-|9#b9#bd-..|a8a8c-d-|#b-9-6-..
  A: Am D F C Am D F E / a-8-acd-|#b---9---|b-a-8b8-|a-8-5-..|a-8-acd-|d-#b-9---|8-b-d-b-|#c---7---
  B: G F Am G F Em Dm E / b-9-bcb-|8-b-a-8-|a-c-d---|b---9---|8-b-dbd-|c-9-7-9-|9-b-d-b-|#c-------

battle_legendary_city_dream 112 -2 swing=0.1 hall=2.2
  vibes lead tines.comp crystal.drops choir slap.funk lofi city
  I1 | A3 B4 A4
  I: Fmaj7 E7 Am7 Gm7 / a-------|#c-------|c-------|b-------
  A: Fmaj7 E7 Am7 Dm7 Fmaj7 E7 Am7 C7 / a--8--a-|#c--9--7-|8--a--c-|b--9----|a--c--d-|#c--9--#c-|d--c-a-8|c-------
  B: Bbmaj7 Am7 Dm7 G7 Fmaj7 Em7 Dm7 E7 / 9-b-d-b-|c-a-8---|b-a-9-d-|b-9-7---|8-a-c-d-|c-9-7-9-|6-9-b-a-|#c-------

battle_legendary_wilderness 140 -3 hall=1.3
  pan brass marimba.pick kalimba.spin warm growl.tresillo congas war
  I2 | A3 B4 A4
  I: Am Am C D / 6.8.9.8.|a-------|8.a.c.a.|#b-------
  A: Am C D Am Am C G Am / a-8.a-c-|c-a.8---|9-#b.d-#b-|a-------|d-a.c-a-|c-a.8-a-|b-9.7-9-|a-------
  B: F G Am Am F G E E / 8--b-a-8|9--c-b-9|a--d-c-d|a-------|b--d-b-8|c--e-c-9|#c--9-7-9|7-------

battle_legendary_tragedy 146 -1 hall=1.8
  violin singer quick.chug harp.ripple strings growl.drive parade double
  I1 | A3 B4 A4
  I: Am F Dm E / a---8---|b---8---|9---6---|#5-------
  A: Am E Am F Dm Am B7 E / a--8-a-c|#c--9-7--|d--a-8-a|b--8----|9--b-d-b|8--a-d--|#b--a-#9-a|#c-------
  B: F C Dm Am Bb F E E / d---b-8-|c---a-8-|d---b-9-|a-------|9-b-d-b-|8-b-a-8-|7-9-#c-9-|7-------

battle_legendary_comedy 146 -1 hall=1
  trumpet clarinet guitar.offbeat marimba.push accordion tuba.steady skip parade
  I3 | A3 B4 A4
  I: C A7 D7 G7 / c-a-8-a-|#8-a-c-a-|9-#b-d-#b-|b-9-7-..
  A: C G C F Dm C D7 G / c--a-c-d|b--9-7--|c--a-8-a|d--b----|9--b-d-b|8--a-c--|9--#b-d-#b|c-------
  B: F C G Am Ab Eb G G / d---b-8-|c---a-8-|b---9-7-|a-------|8-_a-c-_a-|_e-c-_a-c-|b-9-7-9-|c-------

battle_legendary_acts 134 +3 hall=1.2
  clarinet violin pizzicato.push harp.rise strings upright.walk skip parade
  I3 | A3 B3 A4
  I: C E7 Am G / c-a-8-a-|#c-9-7-9-|d-a-8-a-|b-9-7-9-
  A: C E7 Am F C E7 F G / c-a.8-a-|#c-9.7-9-|a-8.a-d-|b-8-6-..|c-a.c-d-|#c-9.#c-..|b-d-b-8-|9-------
  B: Am E Am E F C B7 E / a-#9-a-8-|7-#5-7---|a-c-d-a-|#c-------|8-b-a-8-|c-a-8-5-|#b-a-#9-a-|#c---....

battle_legendary_garden 116 +5 hall=2
  oboe violin harp.rise celesta.sparkle strings round.steady brushes drive
  I1 | A2 B4 A4
  I: C Em F G / 5-8-a-c-|7-9-c---|8-b-d---|9-------
  A: C Em F C Am Em F G / c---a-8-|9---7---|8-b-a-b-|c-------|d---c-a-|c---9-7-|8-6-8-b-|9-------
  B: F G C Am Dm G E E / d-c-b-8-|9-b-c-e-|c---a-8-|d-------|9-b-d-b-|c-b-9-b-|#c---9---|#c-------

battle_legendary_endless_ball 186 -2 beats=3 hall=1.8
  violin theremin quick.dance harp.three choir upright.step waltz glide
  I2 | A3 B4 A4
  I: Am Dm E E / a-8-a-|b-9-b-|#c-9-#c-|7-----
  A: Am Am E E E E Am Am Dm Dm Am Am B7 E Am Am / a-#9-a-|d---a-|#c-9-#c-|7---9-|#c-9-7-|9-#5-7-|8-a-8-|6-----|9-#8-9-|b---9-|a-8-a-|d-----|#b-a-#9-|#c-9-7-|a-----|......
  B: C C G G G7 G7 C C F F C C D7 D7 E E / c-a-8-|a-c---|b-9-7-|9-----|b-9-b-|c-b-9-|a-8-a-|c-----|d-b-8-|b-d---|c-a-8-|a-----|#b-9-#b-|d-----|#c-9-7-|#c-----

battle_legendary_vault 110 -5 hall=1.4
  brass horn clav.push steelpan.tick warm growl.synco factory factory
  I2 | A3 B4 A4
  I: Am C D E / 6-6.8-..|8-8.a-..|9-9.#b-..|7-#5-7-..
  A: Am C D F Am C Bb E / a-a.8-a-|c-a-8-..|#b-9-6-9-|b-8-6-..|d-d.a-d-|c-a-c-..|9-b-d-b-|#c-------
  B: F F C C Dm Dm E E / 8-b-a-8-|b-------|c-a-8-a-|c-------|9-b-d-b-|d-------|#c-9-7-9-|7-------

battle_legendary_visitors 150 +2 hall=1.6
  theremin thin blip.spin clav.stabs glass rubber.octaves electro breaks
  I3 | A3 B4 A4
  I: C Ab E C / c.a.8.a.|c._a.8._a.|#c.7.#5.7.|c.a.8.5.
  A: C Ab E C C Ab E E / 8--a--c-|_a--8--_a-|7--#5--7-|8-------|c--a--c-|_d--c--_a-|#c--7--9-|#c-------
  B: F Db A F Bb Gb E E / b-8-b-d-|_d-b-_9-b-|a-#8-a-d-|b-------|9-b-d-b-|_9-_7-_9-_e-|#c-9-7-9-|#c-------

battle_legendary_noon 148 +4 hall=1.5
  brass trumpet quick.push harp.ripple strings picked.drive parade rush
  I2 | A3 B4 A4
  I: C D F G / c-------|#b---d---|b---8---|9---b---
  A: C D F C C D F G / c--a-8-a|#b--9-#b--|b--a-8-b|a---5---|c--a-c-d|d--#b-9--|b--8-b-d|c---9---
  B: Am Em F C Dm Am F G / d---a-8-|c---9-7-|b---8-b-|c-------|d-b-9-b-|a---8-a-|b-d-b-8-|9---c---

battle_legendary_midnight 148 -4 hall=2
  singer horn tines.push crystal.ripple choir growl.drive pulse double
  I2 | A3 B4 A4
  I: Am Bb F E / a-------|b---9---|b---8---|7---9---
  A: Am Bb F Am Am Bb F E / a--8-6-8|b--9-_7--|b--a-8-b|a---3---|a--8-a-c|d--b-9--|b--8-b-d|#c---7---
  B: F C Dm Am Bb F E E / d---b-8-|c---a-8-|d---b-9-|a-------|b-d-b-9-|8---6-8-|7-9-#c-9-|7-------

battle_legendary_prism 160 +1 hall=2
  crystal violin blip.ripple celesta.spin glass round.octaves electro double
  I2 | A3 B4 A4
  I: Am C E G / a-8-a-8-|c-a-c-a-|#c-7-#c-7-|b-9-b-9-
  A: Am C E G Am C F E / a-8-a-d-|c-a-8-..|#c-9-7-#5-|b-9-7-..|d-a-8-a-|c-a-c-e-|d-b-8-b-|#c-------
  B: F A Dm F G E Am Am / 8-b-d-b-|#8-a-d-a-|9-b-d-b-|b-8-6---|9-b-c-b-|#c-9-7-9-|d---c---|a-------

battle_legendary_island 124 -1 hall=1.3
  steelpan singer marimba.pick kalimba.drops choir picked.tresillo samba congas
  I2 | A3 B4 A4
  I: Am G F G / a--8--a-|b--9--7-|b--8--6-|9-------
  A: Am G F C Am G F E / a--8-a-c|b--9-7--|8--b-a-8|c---a---|d--a-8-a|b--9-b-c|b--8-6-8|#5---7---
  B: Dm Am Bb F Dm Am E E / 9-b-d-b-|c-a-8-a-|b-9-_7-9-|8-------|9-b-d-b-|d-a-8-a-|#c-9-7-9-|7-------

battle_legendary_king 100 +2 hall=2.2
  horn brass harp.rise bell.chime choir growl.synco march parade
  I1 | A2 B4 A4
  I: C G F G / 5-------|2-------|4-------|7-------
  A: C G Am F C G F G / c---5---|9-b-9---|a---8-a-|b-a-8---|c---8-a-|b---9-b-|d-b-8-b-|9-------
  B: Am Em F C Ab Bb C C / d---a-8-|c---9---|8-b-d-b-|c-------|c-_a-8-_a-|b-9-_7-9-|c---a---|c-------

battle_legendary_moor 118 -2 hall=1.9
  pan violin guitar.gallop harp.ripple strings deep.synco jig war
  I1 | A3 B3 A4
  I: Dm C Dm C / 9-------|8-------|d-------|c-------
  A: Dm C Dm Am Dm C Am Dm / 6-9-aba-|c-a-8---|9-b-d-b-|a-8-6---|d-b-aba-|c-a-8-a-|a-8-6-8-|9-------
  B: F C G Dm F C Am Am / b-a-8-b-|c-a-8-5-|9-b-9-7-|6-9-----|8-b-d-b-|c-a-c-e-|d-c-a-8-|a-------

battle_legendary_wolves 170 -3 hall=1.4
  trumpet lead crunch.chug steelpan.tick strings growl.drive double double
  I3 | A3 B4 A4
  I: Am F G E / a-.a.a8-|b-.b.b8-|b-.b.b9-|#c-......
  A: Am F G C Am F G Am / d--c-a-8|b--a-8--|9--b-c-b|c-------|d--c-a-d|d--b-8--|9--b-c-e|d-------
  B: F C G Am F C E E / 8-b-d-b-|c-a-c---|9-b-c-b-|d-a-----|d-b-8-b-|c-e-c-a-|#c-9-7-9-|#c-------

battle_legendary_paradox 162 hall=1.2
  thin pan blip.spin marimba.pick glass rubber.rush breaks rush
  I3 | A3 B4 A4
  I: Am Bb Am E / a.8.6.8.|b.9._7.9.|a.c.a.8.|7.#5.7.9.
  A: Am Am Bb Bb Am Am F E / a.8-a.c-|d---a---|b.9-b.d-|b---9---|a.8-a.c-|d-c-a-8-|b.8-6.8-|7-------
  B: Dm F Am C Dm F E E / 9.b-d.b-|b-8-6---|a.c-d.a-|c-a-8---|d.b-9.b-|d-b-8-b-|#c.9-7.9-|#c-------

battle_legendary_last_page 176 -2 hall=2
  singer brass quick.chug pipes.ripple choir growl.drive war double
  I2 | A3 B4 A4
  I: Am E F E / 6-------|#5-------|b-------|#c-------
  A: Am E F C Dm Am Bb E / a-8-6-8-|7-9-#c-9-|b-d-b-8-|c---a---|9-b-d-b-|8-a-d-a-|9-b-d-b-|#c-------
  B: F G Am Am F G E E / d---b-8-|e---c-9-|d---c-a-|a-------|b-8-b-d-|c-9-c-e-|#c---9---|#c-------
`;
