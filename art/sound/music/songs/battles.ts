/** Battles against the wild, trainers, the rival, and the last ones of a run; leaders and champions by their region. */
export const BATTLES = `
battle_wild 151 hall=0.9
  chip trumpet quick.chug blip.ripple strings picked.drive battle battle
  I3 | A3 B4 A3 C2 B4
  I: Am Am F G Am Am F E / a.a9a.8.|a.a9a.d.|b.bab.8.|9.989.7.|=1|a.abc-d-|b-a98-6-|7---#c---
  A: Am F G Em Am F G E / a-a98-68|b-a98--8|9-987-57|7---..79|=1|b-a98-8b|9-ba9-79|#c--97.(79)
  B: F G Am C F G E Am / 8--9a--b|--c-b-9-|8--9a--d|--c-a---|=1|--c-d-e-|e--d#c-e-|d-----..
  C: Dm Dm Am Am Dm Dm E E / 4--56---|..6-8-9-|8--76---|........|=1|..9-b-a-|#5--67---|..7-#c---

battle_wild_strong 172 -2 hall=1
  brass thin quick.chug crunch.chug strings growl.drive rush double
  I3 J4 | A3 B4 A4 C2 B3
  I: Am Am Bb/A Bb/A Am Am Bb E / a.aab.a.|8.8.a.8.|b.bbc.b.|9.9.b.9.|=1|c.b.a.8.|b.9._7.9.|#5.7.#c.7.
  J: E E / #c---7---|#c-----..
  A: Am Am Bb/A Bb/A Am Am F E / a-aab-a-|8-9-a---|b-bbc-b-|9-a-b---|=1|c-b-a-8-|b-a-8-6-|7-----..
  B: Dm Am Dm Am Bb F E E / b---9---|a-----89|b---d---|c-----..|9---b---|8-----9a|7---9---|#c-----..
  C: Am F/A G/A Am Am F/A E E / ..6-7-8-|6-----..|..5-6-7-|6-----..|..6-8-a-|b-----a-|#c--b9-7-|#5-----..

battle_trainer 140 +2 hall=0.8
  trumpet chip guitar.strum tines.stabs strings picked.synco drive drive
  I3 | A3 B3 C2 A4 B4
  I: C C Ab Bb C C Ab G / c-ccc-a-|8---....|8-888-_a-|9---....|=1|d---c---|_a--98-_a-|9-----..
  A: C G/B Am Em F C Dm G / 8.8.9a-c|--b-a-9-|8.8.9a-d|--c-b-a-|8.8.ab-d|--c-a-8-|9-b-a-9-|9-----..
  B: F G Em Am F G C C7 / b-ab8-..|c-bc9-..|c-9-7-9-|8---....|=1|c-bc9-c-|a--98-5-|8---....
  C: Ab Bb Cm Cm Ab Bb G G / 8--_78---|9--89---|_a--98-5-|..5-8-9-|_a--9_a---|b--_ab---|9--87-9-|c-----..

battle_rival 136 +4 hall=0.8
  lead trumpet crunch.push guitar.strum strings picked.synco rock rock
  I3 | A3 B4 C2 A4 B4
  I: C C Bb Bb F F G G / 8.8_78.5.|..5_78---|9.989._7.|.._79b---|8.898.6.|..68b---|9.9a9.7.|..79c---
  A: C Bb F C C Bb F G / .5_78-8.|9--8_7---|.5688-8.|a--98---|=1|b--a9-_7-|8-9-b-8-|c-----..
  B: F C G Am F C G G / d-----cb|c-----ba|b--a9--8|--a-8---|=1|c--ba-8-|9--ab-a-|9-----..
  C: Am Em F C Dm Am G G / ..a-9-8-|7-----..|..8-7-6-|5-----..|..9-8-6-|8-----..|..9-a-b-|c--b9---

battle_rival_2 152 +1 hall=0.9
  lead violin crunch.chug blip.spin strings growl.drive drive rock
  I3 | A3 B4 A4 B3
  I: Am Am F F G G E E / a.a.8.a.|a---....|b.b.8.b.|b---....|9.9.7.9.|b---c---|#c-9-7-9-|#c-------
  A: Am G F C Dm Am E E / a--a-9-a|b--9--7-|8--b-a-8|c-------|9--b-a-9|8--a--d-|7-9-#c-9-|7-------
  B: F G Em Am F G Am Am / d-c-b-8-|9-b-c---|7-9-c-9-|a---8---|b-a-8-b-|9-c-b-9-|d---c-a-|8---....

battle_rival_3 168 +3 hall=1.2
  violin lead quick.chug crunch.chug choir growl.drive rush double
  I2 | A3 B4 C2 A4 B4
  I: Am F C G Am F E E / a-------|8-------|c-------|9-------|a---d---|b---8---|#c-------|7-9-#c---
  A: Am F C G Am F Dm E / a--a-9-a|b--b-a-b|c--c-a-c|9--9-7-9|a--a-c-d|b--d-c-b|9--b-a-9|#c---9---
  B: F G C Am F G E Am / b---a-8-|9---c-b-|c---a-8-|a---d---|b---a-8-|9-b-c-e-|#c---9-7-|a-------
  C: C G Am F C G F G / c---a---|9---7---|a---8---|8-6-8---|5-8-a-c-|b-9-7-9-|8-b-a-8-|9-------

battle_final_encounter 120 -3 hall=2.2
  singer horn quick.pulse bell.chime choir growl.synco ritual war
  I2 | A3 B3 A4
  I: Am Am Bb Bb Am Am E E / 3-------|6---....|_7---9---|b-------|a-------|8---6---|#5---7---|9-------
  A: Am Bb Am G F Dm E E / a--8--a-|b--9--_7-|a--8--a-|9--7--9-|8--b--8-|9--b--d-|7--9--#c-|7-------
  B: Dm Am E Am Dm Am B7 E / 9---b-d-|a---8-a-|7---9-7-|8---....|9---b-d-|a-8-6-8-|#4-6-7-#9-|a---7---

battle_final 175 hall=1.7
  brass singer quick.chug crunch.chug choir growl.drive war double
  I3 J4 | A3 B4 C2 A4 B4
  I: Am Am F F Dm Dm E E / 6.6678..|6.667a..|8.89a...|b---8---|9.9ab...|d---b---|#c.#cde...|#c-----..
  J: Am G F E / a-----..|9-----..|8-----..|7-9-#c---
  A: Am F G Em Am F Dm E / a--9a-8-|b--ab-8-|9--89-7-|7-----..|=1|b--ab-d-|9-b-a-9-|#c-----..
  B: Am G F C Am G Dm.E7 E / 8--9a-c-|b-a9--5-|8--9a-d-|c-----..|=1|=2|9-b-a-9-|#c-----..
  C: Dm Am E Am Bb F E E / 9-------|8--76---|7-------|6--#56---|b-------|8--76-8-|#c-------|e-----..

battle_champion_ormond 150 -1 hall=1.3
  horn trumpet crunch.chug quick.push strings growl.drive drive rock
  I2 | A3 B4 A4 B3
  I: Am Am F F G G E E / a-------|a-8-6-8-|b-------|b-8-6-8-|9-------|9-7-5-7-|#c-------|#c-9-7-#5-
  A: Am C F Am Dm Am E E / d--c-a--|c--a-8--|b--a-8-6|8-------|9--b-d-b|a--8-a--|7--9-#c-9|7-------
  B: F G C Am F G Am Am / 8-b-d-b-|9-b-c-b-|c-a-8-a-|d---c-a-|b-d-b-8-|c-e-c-b-|d-------|........

battle_iridelle 152 +4 hall=1.6
  violin flute harp.ripple crystal.sparkle strings round.drive drive drive
  I2 | A3 B4 A4 B3
  I: Cmaj7 G Am Em / c-a-7-a-|b-9-7-9-|d-a-8-a-|c-9-7-9-
  A: C G Am Em F C F G / c---a-8-|9---b---|a-8-6-8-|7---9---|8-b-a-8-|c---a---|b-d-b-8-|9-------
  B: Am Em F C Dm Am B7 E / d-c-a-8-|9-c-9-7-|b-a-8-6-|a-------|9-b-d-b-|a-8-a-d-|#b-a-#9-a-|#c-------

battle_horatin 140 +1 hall=0.9
  trumpet clarinet guitar.strum marimba.stabs accordion picked.tresillo samba congas
  I3 | A3 B4 A4 B3
  I: Am G F G / 6-8-a-8-|7-9-b-9-|8-b-a-8-|9-b-9-7-
  A: Am G C F Am G F E / a--8-6-8|9--7-5--|8--a-c-a|b--a-8--|a--c-d-c|b--9-7-9|8-6-8-b-|#c-------
  B: F G Am C F G E E / b-b-a-8-|c-c-b-9-|d-d-c-a-|c-------|8-b-d-b-|9-c-e-c-|#c-9-7-9-|#c---....

battle_ursino 158 -2 hall=1
  pan lead koto.chug lute.tick strings picked.gallop taiko war
  I3 | A3 B4 A4 B3
  I: Am Am Dm E / 6.6.a.6.|8.8.a.8.|9.9.d.9.|#c.9.7.#5.
  A: Am F Dm E Am F Dm E / a.a-8-a-|b-8-6---|9.9-6-9-|7-#5-7-9-|a.a-c-a-|d-b-8---|9.b-d-b-|#c-------
  B: F C G Am F C E Am / d---b-8-|c---a-8-|9---b-c-|d-------|b-8-b-d-|c-a-c-a-|#c-9-7-9-|a-------

battle_gemmara 156 +2 hall=1.5
  brass singer quick.chug crystal.sparkle choir growl.drive parade double
  I2 | A3 B4 A4 B3
  I: Am E Am E / a---8---|#c---7---|d---a---|#c-------
  A: Am E F C Dm Am B7 E / a---d-c-|7---9-7-|8---b-a-|c---a---|9---b-d-|a---8-a-|#b---#9---|#c-------
  B: F G Am Am F G A A / 8-b-d-b-|c-b-9-b-|a-d-c-a-|8-------|b-8-b-d-|c-e-d-b-|a-#8-a---|a-------

battle_nerissa 166 hall=0.8
  lead chip guitar.strum crunch.push warm picked.drive rush rock
  I3 | A3 B4 A4 B3
  I: C F C G / c.c.c-a-|d.d.d-b-|c.c.a-8-|9-b-c-e-
  A: C F Am G C F Dm G / 8-a-c-a-|b-a-8---|a-c-d-c-|b-9-7---|8-a-c-a-|d-b-8-b-|9-b-a-9-|c---....
  B: Am F C G Am F G G / a-a-d-a-|b-b-d-b-|c-c-a-8-|9-9-b-c-|d-d-c-a-|b-b-a-8-|9-b-c-b-|e-------

battle_tavi 158 +1 hall=1.1
  flute violin blip.ripple pizzicato.offbeat strings picked.octaves drive drive
  I3 | A3 B4 A4 B3
  I: Am F Dm E / a-8-a-8-|b-8-b-8-|9-6-9-6-|7-9-#c---
  A: Am F C G Am F Dm E / a--8-a-d|b--8-b--|c--a-c--|9--7-9--|d--a-d-c|b--a-8--|9--b-a-9|#c-------
  B: F Em Dm C F Em Dm E / 8-b-a-8-|7-9-c---|6-9-b-a-|c-a-8---|d-b-8-b-|c-9-7-9-|b-9-6-9-|#c-------

battle_brenlow_gym 150 hall=0.9
  chip trumpet quick.pulse blip.ripple strings picked.drive battle drive
  I3 | A3 B4 A4 B3
  I: Am G F E / a.a.a-9-|b-9-7-9-|8.8.8-6-|7-#5-7-9-
  A: Am F G C Dm Am Bb E / a--a-9-8|b--a-8--|9--9-8-7|c--a----|9--b-a-9|8--a----|9--b-d-b|#c---9---
  B: F G C Am F G E E / 8-b-a-8-|9-c-b-9-|a-c-a-8-|a-------|b-d-c-b-|9-b-c-e-|#c-9-7-9-|#c-------

battle_brenlow_champion 164 +2 hall=1
  trumpet chip quick.chug blip.spin strings picked.drive battle rush
  I3 | A3 B4 A4 B3
  I: Am Am F G / a.8.a.c.|d---....|b.8.b.d.|c-b-9-b-
  A: Am F G Em F G Am Am / d--d-c-a|b--b-a-8|9--9-b-c|7-------|b--b-a-b|c--c-b-c|d---c-a-|8---....
  B: F C G Am F C E E / d---b-a-|c---a-8-|9---b-c-|a-------|b-a-8-b-|c-a-8-a-|7-9-#c-9-|7-9-#c---

battle_quessa_gym 146 -2 hall=1.1
  flute trumpet koto.pick quick.push strings picked.synco drive drive
  I3 | A3 B4 A4 B3
  I: Am C D Am / 6-8-9-a-|c---a---|9-d-#b-9-|a-------
  A: Am C G Am F C G Am / a-c-a-8-|c-a-8-a-|9-7-9-..|8---6---|8-b-a-8-|a-c-a-..|9-b-9-7-|a-------
  B: F G Am Em F G A A / d-b-8-b-|9-b-c---|a-c-d-c-|7-9-c---|8-b-d-b-|c-e-d-b-|#8-a-#8-a-|d-------

battle_quessa_champion 158 -1 hall=1.3
  trumpet violin quick.chug koto.spin strings picked.drive battle rush
  I2 | A3 B4 C3 A4 B4
  I: Am Am G G F F E E / a-------|8-a-c-a-|9-------|7-9-b-9-|8-------|6-8-b-8-|7-------|#5-7-9-7-
  A: Am G F Em Dm Am Bb E7 / a--c-a-8|b--9-7--|8--b-a-8|7-------|9--b-a-9|8--a-d--|9--b-d-b|#c---9---
  B: F C G Am F C Dm E / 8--b-d--|c--a-8--|9--b-c--|d---a---|b--d-b-8|a--c-a-8|9--a-b-d|#c-------
  C: F G Am C F G A A / b---8-b-|9---c-b-|d---c-a-|c-------|d-b-8-b-|e-d-b-9-|a---#8---|a-------

battle_marivel_gym 152 +3 hall=0.9
  trumpet brass quick.push tines.stabs strings picked.tresillo funk drive
  I3 | A3 B4 A4 B3
  I: C Ab Bb G / c.c.a.c.|_d-_a-8-..|9-_7-9-b-|7-9-b-9-
  A: C G Am Em F C Dm G / 8-5-8-9-|b-9-7---|a-8-a-c-|9-7-5---|8-6-8-b-|a-8-5---|9-b-a-9-|7-9-c---
  B: Ab Bb C C Ab Bb G G / c-_a-c-_a-|b-9-b-9-|c-a-c-a-|8---....|_d-c-_a-8-|b-9-_7-9-|7-9-b-c-|e-------

battle_marivel_elite 142 -3 hall=1.3
  brass violin quick.chug pipes.stabs choir growl.synco menace war
  I3 | A3 B4 A4 B3
  I: Am Bb Am E / a.a.8.8.|b.b.9.9.|a.a.c.a.|#c---7---
  A: Am Dm E Am F Dm Bb E / a-8-6-8-|9-b-9---|7-9-#c-9-|a-------|b-8-6-8-|9-b-d-b-|9-_7-9-b-|#c-a-#c---
  B: Dm G C F Dm Bb E E / b--a-9--|b--9-7--|c--a-8--|b--a-8--|d--b-9--|b--9-_7-.|7-#5-7-9-|#c-------

battle_marivel_champion_g5 156 +4 hall=1
  brass lead quick.push guitar.strum strings picked.drive drive rock
  I3 | A3 B4 A4 B3
  I: C C Bb Bb / c-c.c.a-|c---....|b-b.b.9-|b---c-b-
  A: C Bb F G C Bb F G / 8--8-9-a|b--9----|8--b-a-8|9--7----|8--a-b-c|9--b----|d--b-a-8|9---c---
  B: Am F C G Am F G G / a-d-c-a-|b-a-8---|a-c-a-8-|9-b-9---|a-8-a-d-|b-8-b-d-|c-b-9-b-|c---e---

battle_marivel_champion_g6 162 +4 hall=1.2
  lead brass crunch.chug blip.ripple choir growl.drive rush double
  I3 | A3 B4 A4 B3
  I: Am F G E / a--a-b-c|d--b----|e--d-b-.|#c---9---
  A: Am F G C Dm Am F E / a--a-b-c|d--b-a--|c--b-9-7|8---a---|9--a-b-d|a--8-a--|b--a-8-b|#c---....
  B: F G Em Am F G A A / d-c-b-a-|9-b-c---|c-9-7-9-|a-8-6---|b-a-8-b-|c-b-9-c-|a-#8-a-d-|a-------

battle_thorvale_gym 148 -4 hall=1.2
  thin violin blip.ripple tines.push strings picked.octaves pulse drive
  I3 | A3 B4 A4 B3
  I: Am D Am D / a.8.a.8.|9.#b.9.6.|a.8.a.c.|#b.d.#b.9.
  A: Am D F G Am D F E / a--8-6-8|9--6-#4-.|8--b-a-8|9---7---|a--8-a-c|#b--d-#b-.|b--a-8-6|7---#5---
  B: Bb F C G Bb F E E / 9---b-d-|8---b-a-|c---a-8-|9-------|b---9-_7-|8-6-8-b-|#c---9-7-|#c-------

battle_thorvale_champion 172 -2 hall=1.5
  violin thin tines.push crystal.sparkle strings growl.drive rush double
  I2 | A3 B4 A4 B3
  I: Am Am Bb Bb Am Am Bb E7 / a.8.6.8.|a.8.6.8.|b.9._7.9.|b.9._7.9.|a.8.6.8.|c.a.8.a.|b.9._7.9.|#c.9.7.9.
  A: Am Bb Am G F Em Dm E / a--a--8-|b--b--9-|a--a--c-|9--7----|8--b--8-|7--9--7-|4-6-9-b-|#c-------
  B: F G Am Am F G E E / b-8-b-d-|c-9-c-e-|d-a-8-a-|d-------|b-8-b-d-|e-d-b-9-|#c-9-7-9-|#c---7---

battle_estrava_gym 150 +1 hall=1
  lead trumpet blip.ripple guitar.strum strings picked.drive electro drive
  I3 | A3 B4 A4 B3
  I: Am F G Em / a.a-a.8.|b.b-b.8.|b.b-b.9.|7-9-c-9-
  A: Am F G Em Am F G E / a-a-8-a-|..b-a-8-|9-9-7-9-|..c-9-7-|a-a-8-a-|..d-b-8-|9-b-c-b-|#c---....
  B: F G Em Am F G A A / 8--b--d-|c--b--9-|7--9--c-|a--8----|8--b--d-|e--c--b-|a--#8--a-|d-------

battle_estrava_elite 138 -1 hall=1.8
  pipes violin crunch.chug bell.chime choir growl.drive menace rock
  I2 | A3 B4 A4 B3
  I: Am Am Dm E / a---8-a-|d-------|b---9-b-|#c-------
  A: Am Dm E Am F Dm B7 E / a---d-c-|b---9---|#c---9-7-|8-------|b---8-b-|9---6-9-|#b-a-#9-a-|7-------
  B: F C G Am Dm Am E E / 8-b-a-8-|c-a-8-a-|9-b-9-7-|a-------|9-b-d-b-|a-8-a-d-|#c-9-7-#5-|7-------

battle_lumbria_gym 144 +5 hall=0.9
  accordion violin nylon.strum vibes.sparkle strings upright.walk drive drive
  I3 | A3 B4 A4 B3
  I: C F G C / c-a-8-a-|d-b-8-b-|e-d-b-9-|c-------
  A: C Am Dm G Em Am Dm G / a-8-5-8-|a-8-6---|9-6-4-6-|7-9-b---|9-7-5-7-|8-6-8-a-|b-a-9-6-|7---....
  B: F Fm C Am Dm G C C / d-c-b-a-|_d-c-b-8-|c-a-8-a-|a-------|b-d-b-9-|b-9-7-9-|8---a---|c-------

battle_lumbria_elite 134 +2 hall=2
  violin pipes harp.ripple bell.chime choir round.steady parade war
  I2 | A3 B4 A4
  I: Am Em F C / d-c-a-8-|7---9---|8-b-a-8-|c-------
  A: Am Em F C Dm Am B7 E / a---c-d-|7---9-c-|b---a-8-|c-------|d-b-9-b-|a---8---|#b---#9-a-|#c-------
  B: F G C Am F G E E / 8-b-d---|9-b-c---|8-a-c---|d---a---|b-8-6-8-|9-7-9-b-|#c-9-#c-9-|7-------

battle_lumbria_champion 154 +3 hall=1.4
  violin trumpet quick.push harp.ripple strings round.drive parade rush
  I2 | A3 B4 A4 B3
  I: C Em F G / c---a-c-|9---7-9-|8---b-a-|9-b-c-e-
  A: C Em F G Am Em F G / c---a-8-|9---c---|b-a-8-b-|9---....|a---8-a-|7---9-c-|b-d-b-8-|9-b-c---
  B: F G C Am F G C C / d---b-8-|c---b-9-|c-a-8-a-|d-------|8-b-d-b-|9-c-e-c-|c---a---|c-------

battle_palumi_elite 148 hall=0.9
  pan steelpan guitar.strum marimba.pick warm picked.tresillo congas war
  I3 | A3 B4 A4 B3
  I: Am Am G G / 6.6.8.a.|6.6.8.a.|7.7.9.b.|c.b.9.7.
  A: Am G F E Am G F E / a.a-8-6-|b.b-9-7-|8.8-6-8-|7---#5---|a.a-c-a-|b.b-9-b-|8-b-a-8-|#c-------
  B: F C G Am F C E E / 8-b-8-6-|a-c-a-8-|9-b-9-7-|8-a-d---|b-d-b-8-|c-a-8-a-|7-9-#c-9-|7-------

battle_palumi_champion 160 +1 hall=0.9
  trumpet flute guitar.strum steelpan.stabs strings picked.synco samba rush
  I3 | A3 B4 A4 B3
  I: C F G C / 5-8-a-c-|d-b-8-b-|c-b-9-b-|c-------
  A: C F Am G C F G C / c-a-8-a-|b---a-8-|a-8-a-d-|c-b-9---|c-a-8-a-|d---b-8-|9-b-c-b-|8-------
  B: Am Em F C Dm Am G G / a-d-a-8-|7-c-9-7-|8-b-8-6-|a-------|9-d-b-9-|a-d-c-a-|b-9-7-9-|c-------

battle_wendmoor_gym 156 -3 hall=1.5
  singer lead crunch.chug clav.stabs choir picked.eights stomp rock
  I3 | A3 B4 A4 B3
  I: Am Am F G / a-a---a-|8-a-....|b-b---b-|9-b-c---
  A: Am F C G Am F C G / a-a-8-a-|8-8-6-8-|5-8-a-8-|9---7---|a-a-8-a-|b-b-8-b-|c-c-a-c-|b---9---
  B: F G Am C F G A A / b---a-8-|9---c-b-|a---d-c-|c-------|b-d-b-8-|9-c-b-9-|a-#8-a-..|a-------

battle_wendmoor_elite 150 +4 hall=1.2
  lead singer crunch.push blip.spin strings growl.synco breaks rock
  I3 | A3 B4 A4 B3
  I: Am Em F E / d-a-8-a-|c-9-7-9-|b-8-6-8-|#c-9-7-9-
  A: Am Em F E Am Em F E / a-8-6-8-|7---9---|8-b-a-8-|7-9-#c---|d-a-8-a-|c-9-7-9-|b-a-8-b-|#c-------
  B: Dm Am Dm E F C Dm E / 9-b-d-b-|a-8-a---|9-b-d---|#c---9---|8-b-d-b-|c-a-8-a-|9-6-9-b-|#c-------

battle_wendmoor_champion 164 +2 hall=1.3
  trumpet singer crunch.chug guitar.strum strings picked.drive stomp double
  I3 | A3 B4 A4 B3
  I: C G Am F / c-c-a-c-|b-b-9-b-|a-a-8-a-|b-8-b-d-
  A: C G Am F C G F G / c--a-8-a|b--9-7--|8--a-d-c|b--a-8--|c--a-8-a|9--b-c--|d--b-8-b|c-------
  B: F G Em Am F G C C / 8---b-d-|e---d-b-|c---9-7-|a-------|b-a-8-b-|9-b-c-e-|c---a---|c-------

battle_sarquesa_gym 154 hall=0.9
  trumpet violin guitar.chug lute.stabs strings upright.gallop gallop drive
  I3 | A3 B4 A4 B3
  I: E F E F / 3.3.#5.7.|8-7-6---|7.7.9.#c.|b-a-8-..
  A: E F G F E F Dm E / 7-8-7-#5-|6---8---|9-b-9-7-|8-6-4-..|7-8-9-b-|b-a-8-6-|4-6-9-8-|7-------
  B: Am G F E Am G F E / a---8-a-|b---9-7-|8---b-a-|#c-------|a-d-a-8-|b-9-7-9-|8-6-8-b-|#c-9-7---

battle_sarquesa_elite 146 -2 hall=1.2
  violin trumpet guitar.chug crystal.drops strings picked.gallop menace drive
  I3 | A3 B4 A4 B3
  I: Am F C E / a--8-a--|b--8-b--|c--a-c--|#c-------
  A: Am F C G Dm Am F E / a--8-a-c|b--a-8--|c--a-8-5|9-------|b--9-b-d|d--c-a-8|b--8-6-8|7---#5---
  B: F G Am Am Dm E Am Am / 8-b-d-b-|9-b-c-b-|a-8-a-d-|d-a-8---|9-b-d-b-|#c-9-7-9-|a-------|....a-c-

battle_fennwold_elite 140 +3 hall=1.1
  thin lead blip.spin tines.stabs glass rubber.octaves electro electro
  I3 | A3 B4 A4 B3
  I: Am C F G / a.c.a.8.|c.a.8.5.|b.d.b.8.|c.b.9.7.
  A: Am C F G Am C Dm E / a-8-a-c-|c-a-8-..|b-8-b-d-|c-b-9-..|d-a-8-a-|c-a-c-e-|b-a-9-6-|7-9-#c---
  B: F G C Am F G E E / b--8--b-|c--9--c-|a--8--a-|d--a----|b--d--b-|e--c--b-|#c--9--7-|#c-------
`;
