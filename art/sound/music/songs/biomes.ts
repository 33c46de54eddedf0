/** What sounds while a run stays in a biome, by the biome's name. */
export const BIOMES = `
town 132 +5 hall=0.9
  flute clarinet nylon.pick musicbox.sparkle warm upright.oompah walk stroll
  I2 | A2 B3 A3 C1 B4
  I: C Am F G / a.abc-a-|8---....|b.bcd-b-|9---....
  A: C C/E F G C Am Dm7.G7 C / a.abc-a-|9-8-5-..|8.89b-a-|9-----..|=1|9-8-a-..|b.ba9-7-|8---....
  B: F C/E Dm G F C/E D7 G / b-b-a-b-|c---a-..|9-9-8-9-|7---5-..|=1|c-a-8-..|9-a-#b-a-|9---....
  C: Am Em F C Dm7 Am F G7sus4 / 8---7-6-|5-----..|6---5-4-|3-----..|4--56-4-|8---6-..|6--78-6-|9---....

plains 110 +2 hall=1.1
  whistle oboe guitar.strum celesta.drops strings round.walk stroll march
  I2 | A2 B3 C1 A4
  I: C Bb F C C Bb F G / 5-8--9a-|9--8_7---|8-6--45-|5-----..|=1|b-9--ba-|8--9b-d-|c-----..
  A: C F C G Am F G C / 5-8--9a-|b--a8---|=1|9-----..|a-d--ca-|b--a8---|7-9--b9-|8-----..
  B: F G Em Am F G Bb G / ..89a-b-|9-----..|..789-a-|8-----..|..abc-d-|e---d-c-|b---9---|c-----..
  C: Am F C G Am F Dm G / 8--76---|..6-5-4-|3--56-5-|2-----..|8--9a---|..b-a-8-|9--86-8-|7-----..

grass 120 +7 hall=0.7
  ocarina clarinet marimba.roll pizzicato.offbeat warm upright.steady walk skip
  I2 | A2 B3 A4 C3
  I: C / 5-5.8-..
  A: C F C G C F G C / 5-5.678-|8-6-....|=1|9-7-....|=1|b-ba8-..|7-789-7-|8---....
  B: Am Em F C Dm G C G / .8.89-8-|.7.78-7-|.6.67-8-|a---....|.9.9a-9-|.7.79-b-|a-8-5-8-|9---....
  C: F Fm C Am Dm G C C / 8--9a-8-|8--9_a-8-|5---....|..5-6-8-|9--ab-9-|9--ab-7-|8---....|........

tall_grass 100 +3 hall=0.8
  clarinet oboe pizzicato.pick marimba.offbeat warm upright.walk drip skip
  I2 | A2 B3 A3 C2 B4
  I: Dm G Dm G / 9--a986-|7---....|9--a98a-|9---....
  A: Dm G Dm G F C G A7 / 9--a986-|7---....|9--a98a-|9---....|8--98765|3---5-..|.789b-9-|#8-a---..
  B: Bb C Am Dm Gm C F A7 / b--a9-..|c--ba-..|d-c-a-8-|9-----..|9--8_7-..|a--98-..|b-a-8-6-|#8-a-....
  C: Dm Dm G G Bb Bb A7 A7 / 9...a.8.|6.......|7...9.7.|5.......|_7...9.b.|a-9-....|#8...a...|a-----..

metropolis 102 -3 swing=0.1 hall=0.9
  lead flute tines.comp clav.stabs warm slap.funk stroll city
  I2 A2 B3 A3 C2 B3 A4 B4 | A2 B3 C3 B4
  I: Fmaj7 Em7 Dm7 G7sus4 / ........|........|........|....5-6-
  A: Fmaj7 G7 Em7 Am7 Dm7 G7 Cmaj7 C7 / 8--7-6-5|7--5--..|7-8-9-c-|a---8---|b--a-9-8|9--b--9-|a---7---|c---....
  B: Fmaj7 E7 Am7 Gm7.C7 Fmaj7 Em7 Dm7 G7 / a-a-9-8-|7---#5---|8-9-a-c-|_e-d-c-_7-|a--b-a-8|7--9-7-5|4-6-8-a-|9---7---
  C: Bbmaj7 Am7 Dm9 G7 Bbmaj7 Am7 Dm7 G7sus4 / 9---a-b-|a---8---|a-b-c-a-|b---9---|9-b-d---|c---a-8-|9-a-b-d-|c-------

forest 92 -2 beats=3 hall=1.9
  pan clarinet harp.six musicbox.drops strings deep.three none glide
  A2 B3 C2 A4
  A: Am Fmaj7 C G Am Fmaj7 Dm E / a---8-|7-8---|5-3-5-|7-----|a---8-|9-8-6-|4-6-9-|7-----
  B: F G Em Am F G C E7 / 8-9-a-|b---9-|7-9-5-|8-----|8-b-d-|c---b-|a---c-|7---#5-
  C: Dm Am Dm Am F C E7 E7 / 6-4-6-|8---a-|9-8-6-|8-----|b-a-8-|c---a-|9---7-|#5-----

sea 126 +2 beats=3 hall=1.2
  accordion flute guitar.three steelpan.dance strings round.step waltz jig
  A2 B3 A3 C1 B4
  A: C C F C Am Em F G / 5-8-a-|c---a-|b-a-8-|a---5-|8-7-8-|9-7-5-|6-8-b-|9-----
  B: F C G Am F C D7 G / d---b-|c---a-|b-a-9-|a-8---|b-d-c-|a-c-a-|9-#b-d-|c-----
  C: Am Em Am Em F C Dm G7 / 8-----|7-----|6-7-8-|5-----|4-6-8-|3-5-8-|4-6-9-|7-----

swamp 108 -4 swing=0.3 hall=1
  clarinet violin kalimba.pick nylon.stabs warm upright.walk drip lofi
  I2 | A2 B3 C2 A4
  I: Am7 Am7 / ........|....3-5-
  A: Am7 Am7 D7 D7 Am7 F7 E7 Am7 / 6--8-6-.|....3-5-|6--8-9-8|6---....|a--9-8-6|8-6-_3---|3-#5-7-9-|8---6---
  B: Dm7 Am7 Dm7 Am7 F7 E7 Am7 E7 / 9--8-6-4|5---3---|9--8-6-8|a---....|b-_a-8-6-|7-#5-3---|6-8-9#9a-|7---....
  C: Am7 Am7 Am7 Am7 / 6...3...|5.6.....|6...3...|9#98-6---

beach 139 hall=0.9
  flute vibes nylon.latin marimba.stabs warm upright.bossa stroll bossa
  I2 | A2 B3 C3 A4
  I: Cmaj7 Dm7.G7 / ........|......5-
  A: Cmaj7 Cmaj7 Dm7 G7 Em7 A7 Dm7 G7 / 7--5-6-7|5---....|6--4-5-6|4---....|9--7-8-9|#8--6-5-3|4-6-8-a-|9---....
  B: Fmaj7 Fm6 Em7 A7 Dm7 G7 Cmaj7 G7sus4 / a--8-a-c|_d--8-9-.|9-7-9-c-|a---#8---|9--a-b-d|c--b-9-7|a---7---|........
  C: Am7 D7 Gmaj7 Em7 Am7 D7 Dm7 G7 / 8--6-8-a|9--#b-9-.|7--9-7-5|7---....|a--9-8-9|#b--a-9-8|9-8-6-4-|5-7-9-b-

lake 100 +2 beats=3 hall=1.7
  violin flute harp.six celesta.dance strings deep.three lullaby waltz
  I1 | A2 B3 C1 A3 B4
  I: C Fmaj7 C G7sus4 / 5-8-a-|8-a---|5-8-a-|9-----
  A: C Am F G C Am Dm7 G7 / a---8-|d---c-|b-a-8-|9-----|a---8-|d-c-a-|b-a-9-|7-----
  B: F Em Dm C F G Am G / 8-b-a-|7-a-9-|6-9-8-|5-8---|6-8-b-|9-b-c-|d---a-|9-----
  C: Fmaj7 Cmaj7 Fmaj7 Cmaj7 Dm7 Em7 Fmaj7 G / a-----|7-----|8---a-|7---5-|6---8-|7---9-|8---a-|9-----

seabed 92 +1 hall=3
  glass theremin crystal.roll celesta.drops choir deep.slow none ritual
  I1 | A1 B2 A3
  I: Fmaj9 / 8-------
  A: Fmaj9 G/F Em7 Am9 Fmaj9 G/F Dm9 Em7 / a---c---|b---9---|7-------|8---7---|a---c---|d---b---|a---9-8-|7-------
  B: Dm9 Am9 Dm9 Am9 Bbmaj7 Fmaj7 Em7 Esus4 / 4-6-8-a-|7---....|9-8-6-4-|3---....|9---b---|a---8---|7-9-c-9-|a-------

mountain 120 -2 hall=1.6
  horn trumpet quick.pulse guitar.gallop strings picked.drive march parade
  I3 | A2 B3 A3 C2 B4
  I: C C / 1-5-8---|c-------
  A: C Bb F C Am F G G / 5---8-98|_7---4---|8---6-8-|5-------|8---a-9-|b-a-8-6-|7---9---|c-------
  B: F G C/E F Dm G C C / 8-8-b---|9-9-c---|c-b-a-8-|d---b---|9-a-b-d-|c-b-9-7-|8---a---|c-------
  C: Ab Bb C C Ab Bb G G / 8---_a---|9---b---|c---a---|8-------|_d---8---|b---9---|9-b-c-9-|7-------

badlands 108 hall=1.5
  whistle trumpet guitar.gallop nylon.drops strings picked.gallop drip gallop
  I1 | A2 B3 C2 A4
  I: Am Am G G F F E E / 3-6-|8---|7-5-|9---|8-6-|4---|7---|3---
  A: Am Am F G Am Am F.G Am / 3---6--7|8-7-6---|8---6--8|9-----..|a---8--9|a-9-8-6-|8-6-7-9-|6-------
  B: F C G Am F C E E / b---a-8-|c-------|9---7-5-|8-------|6-8-b-a-|c---a---|9-7-#5-3-|#5-------
  C: Dm Am E Am Dm Am E E / 6-4-6-9-|8---....|7-#5-7-9-|8---....|9-b-9-6-|a-8-a---|7-9-7-#5-|3-------

cave 67 -3 hall=3
  marimba pan kalimba.drops musicbox.chime warm deep.whole drip drip
  I1 | A3 B3
  I: Am Am F E / 6...3...|8...6...|6...4...|3.......
  A: Am Em F C Dm Am E E / 6--38---|7--5....|8--64---|5--3....|4--69---|8--6....|7--#53---|7-------
  B: F Em F Em Dm Am Bb E / 8--a--8-|7--5----|8--a--c-|7-------|9--8--6-|6--3....|9--b--9-|7--#5----

desert 210 hall=1
  violin oboe lute.gallop koto.stabs strings upright.tresillo desert desert
  I2 | A2 B3 A4
  I: E / 3---
  A: E E F F E E Dm E E E F F G F E E / 7-8-|7-#5-|6---|8-6-|7-8-|7-#5-|4-6-|3---|a-b-|a-9-|8-7-|6-8-|7-9-|8-6-|#5-4-|3---
  B: Am Am Dm Dm Am Am E E F F E E Dm Dm E E / a---|8-a-|b-a-|9---|8-9-|a-8-|7---|#5---|8-b-|a-8-|7-8-|9-7-|6-8-|9-6-|7-#5-|3---

ice_cave 76 +1 hall=2.8
  celesta flute crystal.roll musicbox.sparkle glass deep.slow none lullaby
  A1 B3 A2
  A: Am9 Em7 Fmaj7 Cmaj7 Dm9 Am9 Fmaj7 Esus4.E / a-c-d-c-|9-7-----|8-a-c-a-|7-------|b-a-9-a-|8---7---|6-8-a-8-|a---#c---
  B: Fmaj7 G Em7 Am Fmaj7 G C E7 / a---8-a-|b---9---|9-7-9-c-|a-------|8-a-c-d-|e---d-b-|c---a---|9-7-#5---

meadow 92 +5 beats=3 hall=1.2
  oboe flute nylon.six musicbox.dance strings upright.swing lullaby waltz
  I2 | A2 B3 C1 A4
  I: C G7 / 5-8-a-|9-----
  A: C Em F C F C Dm7 G7 / a-a-9-|7---5-|8-8-7-|5-----|6-8-b-|a-8-5-|6-4-6-|9-----
  B: Am Em F C Dm7 G7 C C / 8-a-d-|c---7-|b-a-8-|a-----|9-b-d-|c-b-7-|8-----|......
  C: F Fm C A7 Dm7 G7 C G / 6-8-b-|_d---b-|c---a-|a-#8---|b-a-9-|b---7-|8-5-3-|5-----

power_plant 127 -2 hall=0.9
  thin lead blip.ripple clav.stabs warm growl.octaves pulse electro
  I2 J3 | A3 B3 C2 B4
  I: Am Am F G / 6.6.8.6.|6.6.9.8.|6.6.8.6.|7.7.9.7.
  J: G / 7.9.b.9.
  A: Am Am F G Am C F E / 6-6-8-a-|..9-8-6-|8-8-6-8-|9---7---|a-a-c-a-|..8-9-a-|b-a-8-6-|7---#5---
  B: F G Am Em F G Bb E / 8--a--c-|b--9--7-|8--a--d-|c--7----|8--a--c-|e--d--b-|9--b--9-|a---7---
  C: Am Am Dm Dm F F E E / 6.3.6.8.|6.3.5...|9.6.9.b.|9.6.8...|8.6.8.b.|8.6.7...|7.#5.7.9.|b.9.7.#5.

volcano 109 -1 hall=1.6
  brass horn quick.chug crunch.stabs strings growl.gallop ritual war
  I2 | A3 B3 A4 B4
  I: Am Bb Am Bb Am Bb F E / 6-------|_7-------|6-------|9-------|8-------|9-------|b---8---|7---#5---
  A: Am Bb Am G Am Bb F E / 6-68a-8-|9-8-_7---|6-68a-c-|b-9-7---|a-acd-c-|b-a-9-_7-|8-b-a-8-|7---#5---
  B: F G Am Am F G Bb E / 8---b-a-|9---c-b-|a---d-c-|a-------|8-b-d-b-|9-b-e-9-|_e---d-b-|7-9-#c---

graveyard 105 +2 beats=3 hall=2
  theremin clarinet musicbox.three celesta.dance choir upright.step lullaby waltz
  I1 | A2 B3 C2 A4
  I: Am Am E E Am Am E Am / 8-6-3-|6-----|7-#5-3-|......|8-6-3-|a-----|9-7-#5-|6-----
  A: Am Dm E Am F Dm E7 E7 / a---8-|9-8-6-|7-#5-7-|8---6-|b---a-|9---6-|#5-7-9-|9-----
  B: Dm Am E Am Dm Am B7 E / 9-b-a-|8-a---|7-9-7-|6-----|4-6-9-|8-6-3-|#4-6-7-|3-----
  C: Am E/G# C/G D/F# F E Am E / 6-8-a-|#5-7-a-|5-8-a-|#4-6-9-|b-a-8-|a-7-#5-|8-----|7-----

dojo 77 -1 hall=1.4
  pan koto koto.pick lute.tick warm upright.slow ritual taiko
  I1 | A2 B3 A4
  I: Am F / a-------|b-a-8-7-
  A: Am Am F E5 Am F Dm E5 / 6--7-8-7|6---3---|4-3-4-6-|7-------|a--b-a-8|b-a-8---|6-8-b-a-|7-------
  B: F F E5 E5 F F E5 Am / 8---b-a-|8-7-6---|7---a-b-|a-------|b--a-8-7|8-a-b---|a-7-4-3-|6-------

factory 96 -3 swing=0.06 hall=0.8
  chip brass clav.comp steelpan.tick warm slap.funk funk factory
  I3 | A2 B3 A4 B3
  I: Am Am / 6.66..8.|6.66..5.
  A: Am7 Am7 D7 D7 Am7 Am7 F7 E7 / 6.6.8.6.|..9-8-6-|9.9.#b.9.|..8-6---|a.a.9.8.|..c-a-8-|b-8-_a-8-|7-#5-3---
  B: Dm7 Em7 Fmaj7 Em7 Dm7 Em7 F7 E7 / 9--a-b--|c--a-9--|a--8-6--|7-------|9--a-b--|c--d-e--|b.8._a.b.|a.7.#5.3.

ruins 72 -4 hall=3
  singer horn harp.roll bell.chime choir deep.slow none ritual
  A2 B3 C1
  A: Am G F Em Am G F E / 6---7-8-|7---5---|6---8---|7-------|a---9-8-|9---b---|8---6-4-|3-------
  B: F C G Dm F C E E / b-a-8---|c-------|b-9-7---|6-------|8-b-d---|c---a---|a---9---|7-------
  C: Am Am F E / 3-6-|8---|6-4-|3---

wasteland 76 -5 hall=2
  horn brass crunch.stabs quick.chug strings growl.synco ritual half
  I2 | A2 B3 A4
  I: Am Am / 6-------|7---8---
  A: Am F Am G Am F Dm E / a-----8-|b---a-8-|a-----d-|c---b-9-|a---8-6-|b---8---|9---b-a-|7---#5---
  B: F G Am C Dm F E E / d---b---|9-b-c---|8-a-d---|c---a-8-|9-a-b-d-|b---8---|7-9-#c-9-|7-------

abyss 94 hall=3.2
  theremin glass crystal.drops bell.chime choir deep.whole none ritual
  I1 | A1 B2 A2
  I: Am Am / ........|6-------
  A: Am Am Bb Bb Am Am F E / 3---6---|8---7---|_7---9---|b-------|a---8---|7---6---|4---6---|#5-------
  B: Dm Am Bb F Dm Am E E / 9---b---|a---8---|9---_7---|8---6---|4-6-9-8-|6-------|7---#5---|3-------

space 96 +4 hall=2.4
  lead theremin blip.spin crystal.drops glass growl.eights pulse electro
  I2 | A2 B3 A4
  I: Fmaj7 G/F Fmaj7 G/F Am7 Em7 Fmaj7 G / 8-------|9-------|a-------|b-------|c---a---|7-------|8---a---|9---b---
  A: Fmaj7 G Em7 Am7 Fmaj7 G Am7 C / 8--a--c-|b--9--7-|9--7--5-|8-------|8--a--c-|e--d--b-|c--a--8-|c-------
  B: Dm7 Em7 Fmaj7 G Dm7 Em7 Fmaj7 E7 / b-a-9-8-|9---7---|a-8-a-c-|b---9---|d-c-b-9-|c-a-9-7-|8---a---|#c---9---

construction_site 196 -5 hall=0.7
  clarinet trumpet guitar.offbeat marimba.tick accordion tuba.steady stomp stomp
  I3 | A2 B3 A4
  I: C / 5-8-
  A: C C G7 G7 G7 G7 C C C C F F D7 G7 C C / 5-8-|a-8-|9-7-|5---|4-7-|9-7-|8-a-|5---|5-8-|a-c-|b-8-|6---|#4-6-|9-7-|8-5-|8-..
  B: F F C C G7 G7 C C7 F F C A7 D7 G7 C C / b-a-|8-6-|c-a-|8---|b-9-|7-5-|8-9-|a---|b-d-|b-8-|a-c-|a-#8-|9-#b-|b-9-|8-5-|8-..

jungle 112 -2 hall=1.1
  pan flute marimba.pick kalimba.spin warm upright.tresillo samba congas
  A2 C3 B3 A4
  A: Am D Am D Am C D Am / 6.68.6.8|9.9-6---|6.68.9.a|9---....|a.a9.8.6|c.ca.8..|9-8-6-#4-|6---....
  B: F G Am Am F G E E / 8--b-a-8|9--c-b-9|a--d-c-a|8---....|b--a-8-6|9--b-9-7|a-9-7-#5-|7-------
  C: Am Am Am Am / 6...a...|....8.6.|6...c...|....a.8.

fairy_cave 106 +3 hall=2.2
  musicbox flute harp.rise celesta.sparkle choir deep.slow lullaby brushes
  I1 | A2 B3 C2 A4
  I: Cmaj7 Fmaj7 / c-a-7-5-|a-8-6-4-
  A: Cmaj7 Fmaj7 Cmaj7 Fmaj7 Am7 Em7 Dm7 G7 / c---a-c-|d---b-a-|c---a-8-|a-------|8-a-c-e-|9-7-9-c-|b-a-9-8-|7-------
  B: Fmaj7 G Em7 A7 Dm7 G7 Cmaj7 C7 / a-c-d-c-|b---9---|7-9-c-b-|a-#8-a---|b-a-9-d-|c-b-9-7-|8---7---|a---....
  C: Abmaj7 Bb Cmaj7 Cmaj7 Abmaj7 Bb G G / 8-_a-c-_a-|9-b-_e-b-|c---7---|a-------|c-_a-8-_6-|b-9-_7-9-|7-9-c-b-|9-------

temple 94 hall=2.8
  pipes singer harp.roll bell.chime choir deep.slow none ritual
  I1 | A2 B3 A4
  I: Am / 6-------
  A: Am Dm Am E Am F G E / a---8-6-|9---6---|8-7-6-3-|7-------|a---c-a-|b---8---|9---7-9-|#5-------
  B: F G C Am Dm Am E E / 8-6-8-b-|9-7-9---|a-8-c---|8-------|b-a-9---|a-8-6---|#5-7-9-7-|3-------

slum 84 +1 swing=0.3 hall=0.8
  tines vibes nylon.comp tines.drops warm upright.synco lofi lofi
  A2 B3 A3
  A: Dm7 G7 Cmaj7 Am7 Dm7 G7 Em7 A7 / 8--9-a-8|9---....|a--9-7-5|8---....|8--9-b-a|9-7-5-7-|9---7-5-|6-#8-a---
  B: Fmaj7 Em7 Dm7 Cmaj7 Fmaj7 Em7 Am7 A7 / a-8-6-a-|9-7-5---|8-6-4-8-|7-5-3---|6-8-a-c-|9--c-a-7|8---6---|5-6-#8-a-

snowy_forest 79 +2 hall=2.2
  musicbox violin harp.roll celesta.drops strings deep.halves lullaby brushes
  I1 | A1 B3 A2
  I: C / c-a-8-5-
  A: C G/B Am Em F C F G / a---c-a-|9---7---|8-7-8-a-|7-------|8-6-8-b-|a---5---|6-8-b-a-|9-------
  B: Am Em F C Dm7 Em7 F G / d-c-a-8-|7---5---|b-a-8-6-|5-------|6-9-8-6-|7-9-c-9-|8-b-a-8-|9-------

island 87 hall=0.9
  steelpan flute guitar.skank organ.offbeat warm round.reggae ska ska
  I2 | A2 B3 A4
  I: C / 5-3-5-8-
  A: C F C G C F G C / a-a-8-a-|..b-a-8-|c-c-a-8-|..9-7---|a-a-8-a-|..d-b-8-|b-9-7-9-|8---....
  B: Am F C G Am F Dm G / 8--7-8-a|..b-a-8-|5--8-a-8|..7-9---|d--c-a-8|..b-8-b-|9-b-a-9-|7---....

laboratory 125 -1 hall=1.3
  thin vibes blip.ripple marimba.tick glass rubber.eights pulse electro
  I1 A2 B3 A3 C2 B3 A2 B3 | A2 B3 C2 B4
  I: Am F C G / ........|........|........|........
  A: Am F C G Am F Dm E / 6.8.a.8.|6.8.b.8.|5.8.a.8.|5.7.9.7.|6-8-a-c-|b---a-8-|9---b-9-|7---#5---
  B: F C G Am F C E E / 8--b--a-|c--a--8-|b--9--7-|8-------|b--d--b-|c--a--5-|7--9--7-|#5-------
  C: Dm Dm Am Am Bb Bb E E / 9.6.9.b.|a.b.9.6.|8.6.8.a.|9.a.8.6.|_7.9.b.9.|8.9._7.4.|#5.7.9.7.|#5.3.#5.7.

end 112 -2 hall=2.6
  singer horn quick.pulse bell.chime choir growl.drive ritual war
  I1 | A2 B3 C2 A4
  I: Am Am F F Dm Dm E E / 6-------|--------|8---6---|4-------|9---8---|6-------|7---#5---|3-------
  A: Am F C G Am F Dm E7 / a---8-a-|b---a-8-|c---a-c-|9-----7-|8---a-d-|b---d-b-|9-a-b-d-|#c---9---
  B: F G Am Em F G A A / d-d-b-8-|9---b-9-|a-a-8-a-|7---5---|8-b-a-8-|9-c-b-9-|a---#8-a-|d-------
  C: Dm Am E Am Dm Am B7 E7 / 6---9-8-|6---3---|#5---7-9-|8-------|9---b-a-|8---6---|#4-6-7-#9-|7-------
`;
