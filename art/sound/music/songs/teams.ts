/** The villain teams: their grunts, admins and bosses. */
export const TEAMS = `
battle_corvax_grunt 132 -2 hall=0.8
  clarinet brass quick.push pizzicato.offbeat warm upright.walk funk battle
  I3 | A3 B3 A4 B4
  I: Am Bb / 6.8.a.8.|9._7.b.9.
  A: Am Am Bb Bb Am Am E E / 6.8.a.8.|#9-a---..|9._7.b.9.|9-b---..|6.8.a.c.|b-a-8-..|7.9.#c.9.|7-------
  B: Dm Am E Am Dm Am B7 E / b-9-6-9-|a-8-6-8-|7-#5-7-9-|a-------|b-9-6-9-|a-8-a-c-|#b-a-#9-a-|#c-------

battle_corvax_boss 126 -4 hall=1.2
  brass clarinet crunch.chug quick.push choir growl.synco menace half
  I2 | A3 B4 A4
  I: Am Am Bb E / a-------|8---6---|b-------|#c---7---
  A: Am Am F F Dm Dm E E / a---#9-a-|d---c-a-|b---a-b-|8-------|9---#8-9-|b---a-9-|#c---9-7-|#c-------
  B: Am G F E Am G F E / a-8-6-8-|b-9-7-9-|8-6-4-6-|7-#5-3---|a-c-d-c-|b-9-b-c-|d-b-8-b-|#c-------

battle_undessa_pyrelle_grunt 144 +1 hall=0.9
  chip brass quick.chug steelpan.tick strings picked.drive battle drive
  I3 | A3 B3 A4 B4
  I: Am F / a.8.a.8.|b.8.b.8.
  A: Am F G Am Dm Am F E / a.a.a-8-|b.b.b-8-|c.c.b-9-|a---....|d.b.9-b-|a.8.6-8-|b-a-8-6-|7-#5-7-..
  B: F C G Am F C E E / 8-b-d---|c-a-8---|9-b-c-b-|a-------|b-8-b-d-|c-a-c---|#c-9-7-9-|7-------

battle_undessa_pyrelle_boss 138 -1 hall=1.4
  brass singer quick.chug crunch.stabs choir growl.gallop war war
  I2 | A3 B4 A4 B3
  I: Am Am F E / a---d---|c---a---|b---8---|#c-------
  A: Am F Dm E Am F Dm E / a---8-a-|b---8-b-|9---6-9-|7-9-#c---|d---a-d-|d---b-8-|9-b-d-b-|#c-------
  B: F G Am Am F G E E / 8--b-d--|9--c-e--|d--a-8--|a-------|b--d-b--|c--b-9--|7--9-#c-9|#c-------

battle_voidrune_grunt 136 hall=1.2
  thin theremin blip.spin clav.comp glass rubber.funk electro funk
  I3 | A3 B3 A4 B4
  I: Am D / a.8.6.8.|#b.9.6.9.
  A: Am C D F Am C D E / a--8-6--|c--a-8--|#b--9-6--|8---....|a--c-d--|c--a-c--|#b--d-9--|#c-------
  B: F G Am D F G E E / b-8-6-8-|9-7-5-7-|8-a-d---|#b-d-9---|b-d-b-8-|c-b-9-7-|#5-7-9-7-|#c-------

battle_voidrune_admin 142 +2 hall=1.4
  theremin thin blip.ripple crystal.drops choir rubber.octaves electro drive
  I3 | A3 B3 A4 B4
  I: Am Bb / a-8-a-8-|b-9-b-9-
  A: Am Bb Am G F Em Bb E / a---8-a-|b---9-b-|d---a-8-|9-------|8-b-a-8-|7-9-c---|9-b-d-b-|#c-------
  B: Dm Em F G Dm Em F E / 9-b-d---|c-9-7---|8-b-d---|c-b-9---|d-b-9-b-|c-9-7-9-|b-a-8-b-|#c-------

battle_voidrune_boss 150 -3 hall=2
  singer theremin blip.ripple pipes.stabs choir growl.drive war double
  I2 | A3 B4 A4 B3
  I: Am Bb Am E / a-------|b-------|d-------|#c-------
  A: Am Bb Am C F Em Dm E / a---d---|b---9---|a---8-a-|c-------|b-a-8-6-|7---9---|9-b-d-b-|#c---7---
  B: F G Am Am Bb C E E / 8-b-d-b-|9-c-e-c-|d---a---|d-------|b-d-b-9-|c-a-8-a-|#c-9-7-9-|#c-------

battle_voltaine_grunt 140 +2 hall=1
  koto trumpet nylon.spin pipes.stabs strings picked.steady parade drive
  I3 | A3 B3 A4 B4
  I: Am E / a-8-6-8-|7-#5-7-9-
  A: Am E Am G F C Dm E / a-8-a-c-|7-9-7-..|8-a-d-a-|b-9-7-..|8-b-a-8-|c-a-8-..|9-b-9-6-|7---#5---
  B: F G C Am Dm Am B7 E / 8--b-a-8|9--c-b-9|c--a-8--|d---a---|9--b-d-b|8--a-8-6|#4--6-7-.|#5-7-9---

battle_voltaine_boss 146 -2 hall=1.7
  pipes brass quick.chug koto.spin choir growl.drive parade rush
  I2 | A3 B4 A4 B3
  I: Am E F E / d---a---|#c---7---|b---8---|#c-------
  A: Am E F C Dm Am F E / a--d-c-a|#c--9-7--|b--a-8--|c-------|b--9-b-d|a--8-a--|b-a-8-6-|7-------
  B: F G Em Am F G E E / d-b-8-b-|e-c-9-c-|c-9-7-9-|a-------|b-d-b-8-|c-e-c-b-|#c-9-7-9-|#c-------

battle_galveric 130 -3 hall=2
  pipes violin pipes.ripple bell.chime choir growl.synco menace war
  I1 | A3 B3 A4
  I: Am Dm E E / a---8---|9---b---|#c-------|7-------
  A: Am Dm E Am F Bb E E / a-#9a-d-..|b-a-9---|#c-9-7-..|8---....|b-a-b-d-|9-b-9---|7-9-#c-9-|7-------
  B: Dm Am Bb F Dm Am B7 E / 9---b-d-|d---a-8-|9---b-9-|8-------|b-9-6-9-|a-8-6-8-|#b-a-#9-a-|#c-------

battle_blazeran_grunt 128 +3 hall=0.8
  lead brass clav.comp crunch.push warm slap.funk funk electro
  I3 | A3 B3 A4 B4
  I: Am F / a..8..6.|b..8..6.
  A: Am Am F G Am Am F E / a..8..a.|..d-c-a-|b..8..b.|..c-b-9-|a..8..a.|..d-a-8-|b-a-8-6-|7-#5-7-..
  B: F G Am C F G E E / 8--b--8-|9--b--c-|a--8--a-|c--a----|d--b--8-|c--b--9-|7--9--7-|#c-------

battle_blazeran_boss 136 hall=1.2
  brass lead crunch.chug clav.stabs choir growl.synco drive rock
  I3 | A3 B4 A4 B3
  I: Am Am F E / d..a..8.|d---....|b..8..6.|#c---....
  A: Am F C G Am F Dm E / d-..a-c-|b-..8-b-|c-..a-8-|9---b---|d-..a-c-|d-..b-8-|9-b-a-9-|#c-------
  B: F G Am Am F G A A / b---a-8-|c---b-9-|d---c-a-|8-------|b-8-b-d-|c-9-c-e-|a---#8---|a-------

battle_zephrel_grunt 100 -1 swing=0.16 hall=0.8
  thin clarinet clav.comp steelpan.offbeat warm slap.funk breaks breaks
  I3 | A3 B3 A4
  I: Am7 D7 / a.a.8.6.|9.9.6.#4.
  A: Am7 D7 Am7 D7 F7 F7 E7 E7 / a.a.8.a.|..9-6-..|a.c.a.8.|..#b-9-..|8.b.8.6.|.._a-8-..|7.9.7.#5.|..7-9-..
  B: Dm7 Dm7 Am7 Am7 Dm7 Dm7 E7 E7 / 9-b-9-6-|4---....|8-a-8-6-|5---....|9-b-d-b-|9---....|7-9-7-#5-|7---....

battle_zephrel_boss 108 -3 swing=0.1 hall=1
  brass thin crunch.push clav.comp choir growl.funk breaks half
  I3 | A3 B3 A4
  I: Am Am F7 E7 / a-..8-6-|a---....|b-.._a-8-|7---....
  A: Am G F E Am G F E / a-..8-a-|b-..9-7-|8-..b-a-|#5-7-9-..|d-..a-d-|c-..b-9-|b-..a-8-|7-------
  B: Dm Am Dm Am Bb F E E / b-9-6-9-|a-8-6-8-|b-9-b-d-|a---....|9-b-9-_7-|8-b-8-6-|7-9-#c-9-|7-------

battle_gravix_grunt 140 +4 hall=1
  chip vibes tines.push blip.ripple glass round.synco electro drive
  I3 | A3 B3 A4 B4
  I: Am F / 8.a.8.6.|8.b.8.6.
  A: Am F G C Am F G E / 8-a-d-a-|b-8-6-..|9-b-c-b-|a---....|8-a-d-a-|b-d-b-..|9-b-9-7-|#5-7-9-..
  B: Dm G C F Dm G E E / 9-b-a-9-|b-9-7-..|c-a-8-a-|b---....|d-b-9-b-|c-b-9-..|7-9-#c-9-|7-------

battle_gravix_admin 134 +1 hall=1.3
  vibes theremin crystal.roll tines.push choir round.drive pulse drive
  I2 | A3 B3 A4 B4
  I: Cmaj7 E / a---7---|#c---9---
  A: C E Am F C E F E / c---a-8-|#c---9-7-|d---a-8-|b-------|c---a-c-|#c---9---|b-a-8-b-|#c-------
  B: F G Am Am F G E E / 8-b-d-b-|9-c-e-c-|d-a-8-a-|8-------|b-8-6-8-|c-9-7-9-|#c-9-7-#5-|7-------

battle_gravix_boss 176 -2 beats=3 hall=1.8
  violin singer crystal.three musicbox.dance choir growl.three waltz glide
  I2 | A3 B4 A4 B3
  I: Am F E E / a---d-|b---8-|#c-----|7-----
  A: Am Am F F Dm Dm E E Am Am F F Dm E Am Am / a---8-|a-c-d-|b---8-|6-8-b-|9---6-|9-b-d-|#c---9-|7-----|d---a-|8-a-d-|b---a-|8-----|9-b-d-|#c---9-|a-----|......
  B: F F C C G G Am Am F F C C E E E E / d-c-b-|8-----|c-a-8-|a-----|b-9-7-|9-----|a-8-a-|d-----|b-d-b-|8-b-d-|c-a-c-|a-----|#c-9-7-|9-7-#5-|7-9-#c-|#c-----

battle_trusthal_grunt 132 hall=0.9
  trumpet chip clav.push guitar.offbeat strings picked.steady march drive
  I3 | A3 B3 A4 B4
  I: Am G / 6-6.8-a-|7-7.9-b-
  A: Am G F E Am G F E / a-a.8-a-|b-b.9-7-|8-8.b-a-|7---#5---|a-a.c-d-|c-b.9-b-|d-b.8-b-|#c-------
  B: C G Am F C G E E / c-a-8-5-|b-9-7---|a-8-a-d-|b---....|c-a-8-a-|9-b-9-7-|7-9-#c-9-|7-------

battle_trusthal_boss 140 -2 hall=1.5
  horn brass quick.chug guitar.chug choir growl.drive parade war
  I2 | A3 B4 A4 B3
  I: C G Am E / c---a---|b---9---|d---a---|#c-------
  A: Am C G F Am C Dm E / d-a.8-a-|c-a.8---|b-9.7-9-|8---b---|d-a.8-a-|c-a.c---|b-a.9-b-|#c-------
  B: F G C Am F G E E / b---d-b-|c---e-c-|c---a-8-|d-------|8-b-d-b-|9-b-c-b-|#c-9-7-9-|#c-------

battle_faelyn 146 +3 hall=1.1
  flute chip harp.ripple clav.push strings picked.synco drive drive
  I3 | A3 B3 A4 B4
  I: C Am / c-a-8-a-|d-a-8-a-
  A: C Am F G C Am Dm E / c--a-8--|d--a-8--|b--a-8-6|9-------|c--a-c--|d--a-d--|b--9-6-9|#c-------
  B: Am Em F C Dm Am B7 E / a-8-a-d-|c-9-7---|b-8-b-d-|c---....|b-9-6-9-|a-8-a-d-|#b-a-#9-a-|#c-------

battle_astrelle_grunt 138 +1 hall=0.9
  thin lead crunch.chug blip.offbeat warm growl.eights rock rock
  I3 | A3 B3 A4 B4
  I: C Bb / 8.8.5.8.|9.9._7.9.
  A: C Bb F C C Bb F G / 8-8-a-c-|b-9-_7-..|8-b-a-8-|5---....|8-8-a-c-|b-b-9-..|d-b-8-b-|9-7-9-..
  B: Am F C G Am F G G / a-a-8-a-|b-b-8-..|c-c-a-8-|9---....|d-d-c-a-|b-b-a-..|9-b-c-b-|c---....

battle_astrelle_admin 150 -3 hall=1
  lead thin crunch.chug blip.spin choir growl.drive electro double
  I3 | A3 B4 A4 B3
  I: Am C / a.a.c.d.|c.c.a.8.
  A: Am C G F Am C G E / d-a-8-a-|c-a-8-..|b-9-7-9-|8-b-a-..|d-a-c-d-|c-a-c-..|b-9-b-c-|#c-------
  B: F G Am Am F G E E / 8--b-8-b|9--c-9-c|a--d-a-d|8-------|b--d-b-8|c--e-c-9|#c--9-7-9|#c-------

battle_astrelle_boss 132 +5 hall=1.8
  violin lead tines.push crystal.sparkle strings round.drive electro rock
  I1 | A3 B4 A4
  I: Cmaj7 Am7 Fmaj7 G / a-------|c-------|a---8---|9-------
  A: C Am F G C Am F G / c---a-8-|a---8-6-|8-b-a-8-|9-------|c---a-c-|d---c-a-|b-d-b-8-|9-b-c---
  B: Am Em F C Dm Am F G / d---a-8-|c---9-7-|b-a-8-6-|5-8-a---|9-b-d-b-|a---8-a-|b-a-8-b-|9-------
`;
