/** What sounds while a run stays in a biome, by the biome's name. */
export const BIOMES = `
town 132 +5 hall=0.9
  flute clarinet nylon.pick musicbox.sparkle warm upright.oompah walk stroll
  I2 | A2 B3 A3 C1 B4
  I: C Am F G / a.abc-a-|8---....|b.bcd-b-|9---....
  A: C C/E F G C Am Dm7.G7 C / a.abc-a-|9-8-5-..|8.89b-a-|9-----..|=1|9-8-a-..|b.ba9-7-|8---.... / 8.7.5.4.|3...5.8.|4...6.8.|5.6.7.9.|8.7.5.7.|6.5.4.3.|2.4.5.4.|3...1...
  B.strum: F C/E Dm G F C/E D7 G / b-b-a-b-|c---a-..|9-9-8-9-|7---5-..|=1|c-e-f---|d-c-#b-a-|9---.... / 4-6-8-6-|3...5.8.|2-4-6-4-|5...4.5.|4-6-8-6-|3...5.3.|2-#4-6-8-|7.5.6.7.
  C.rise: Am Em F C Dm7 Am F G7sus4 / 8---7-6-|5-----..|6---5-4-|3-----..|4--56-4-|8---6-..|6--78-6-|9---.... / 6-------|3---5---|4-------|1---3---|2---4---|6---5---|4---2---|5---7---

plains 110 +2 hall=1.1
  whistle oboe guitar.strum celesta.drops strings round.walk stroll march
  I2 | A2 B3 C1 A4
  I: C Bb F C C Bb F G / 5-8--9a-|9--8_7---|8-6--45-|5-----..|=1|b-9--ba-|8--9b-d-|c-----..
  A: C F C G Am F G C / 5-8--9a-|b--a8---|=1|9-----..|a-d--ca-|b--a8---|7-9--b9-|8-----.. / 8---5-3-|4--68-9-|8-7-5-4-|5---9-87|6---8-5-|4--68---|5-4-3-2-|1---3-5-
  B.pick: F G Em Am F G Bb.Dm G / ..89a-b-|9-----..|..789-a-|8-----..|..abc-d-|e---d-c-|b---9---|c-----.. / 4-6-8---|7-9-7-5-|3-5-7---|8---6-5-|4-8-6-4-|5-6-7-9-|_7---9-8-|5-4-5-7-
  C.rise: Am F C G Am F Dm G / 8--76---|..6-5-4-|3--56-5-|2-----..|8--9a---|..b-a-8-|9--86-8-|7-----.. / 6---5---|4---6---|1---3---|5---4---|3---6---|4---6---|2---4---|5---7---

grass 120 +7 hall=0.7
  ocarina clarinet marimba.roll pizzicato.offbeat warm upright.steady walk skip
  I2 | A2 B3 A4 C3
  I: C / 5-5.8-..
  A: C F C G C F G C / 5-5.678-|8-6-....|=1|9-7-....|=1|b-ba8-..|7-789-7-|8---.... / 1-..3-5-|4-..4567|8-..3-4-|5-..5432|1-..3-5-|4-..6-4-|5-4-2-4-|3---5-1-
  B.alberti: Am Em F C Dm G C G / .8.89-8-|.7.78-7-|.6.67-8-|a---....|.9.9a-9-|.7.79-b-|a-8-5-8-|9---.... / 6---8---|7---5---|4---6---|8-..5-8-|9---6---|7---5---|3---5---|5-..5432
  C.rise: F Fm C Am Dm G C C / 8--9a-8-|8--9_a-8-|5---....|..5-6-8-|9--ab-9-|9--ab-7-|8---....|........ / 4---8-6-|4---8-_6-|5-..3-5-|6---8-6-|4---6-4-|5-4-5-7-|8-7-6-5-|3-5-1---

tall_grass 100 +3 hall=0.8
  clarinet oboe pizzicato.pick marimba.offbeat warm upright.walk drip skip
  I2 | A2 B3 A3 C2 B4
  I: Dm G Dm G / 9--a986-|7---....|9--a98a-|9---....
  A: Dm G Dm G F C G A7 / 9--a986-|7---....|9--a98a-|9---....|8--98765|3---5-..|.789b-9-|#8-a---.. / 2-..4-6-|5-..7654|2-..6-4-|5-..5679|8-..6-4-|3-5-8-5-|5-7-9-7-|6-#8-6-5-
  B.alberti: Bb C Am Dm Gm C F A7 / b--a9-..|c--ba-..|d-c-a-8-|9-----..|9--8_7-..|a--98-..|b-a-8-6-|#8-a-.... / _7---9-_7-|8---5-3-|6---8-6-|4-..6-4-|5---_7-9-|8---5-8-|6---4-6-|6-#8-a-#8-
  C: Dm Dm G G Bb Bb A7 A7 / 9...a.8.|6.......|7...9.7.|5.......|_7...9.b.|a-9-....|#8...a...|a-----.. / 2-------|6---4---|5-------|5---7---|9---_7---|_7---4---|6---#8---|6---3---

metropolis 102 -3 swing=0.1 hall=0.9
  lead flute tines.comp clav.stabs warm slap.funk stroll city
  I2 A2 B3 A3 C2 B3 A4 B4 | A2 B3 C3 B4
  I: Fmaj7 Em7 Dm7 G7sus4 / ........|........|........|....5-6-
  A: Fmaj7 G7 Em7 Am7 Dm7 G7 Cmaj7 C7 / 8--7-6-5|7--5--..|7-8-9-c-|a---8---|b--a-9-8|9--b--9-|a---7---|c---.... / 4..4..b...8.6.4.|5..5..c...9.7.5.|3..3..a...9.7.5.|6..6..d...c.a.b.|9..9..6...8.a.b.|c..c..9...7.6.5.|8..8..5...7.8.a.|8..8.._7...6.5...
  B.latin: Fmaj7 E7 Am7 Gm7.C7 Fmaj7 Em7 Dm7 G7 / a-a-9-8-|7---#5---|8-9-a-c-|_e-d-c-_7-|a--b-a-8|7--9-7-5|4-6-8-a-|9---7--- / 4..4..6...8.6.4.|3..3..#5...7.9.7.|6..6..8...a.8.6.|5..5.._7.8..8..5.|4..4..6...8.9.a.|a..a..7...9.a.9.|9..9..6...8.7.6.|5..5..7...9.b.9.
  C.halves: Bbmaj7 Am7 Dm9 G7 Bbmaj7 Am7 Dm7 G7sus4 / 9---a-b-|a---8---|a-b-c-a-|b---9---|9-b-d---|c---a-8-|9-a-b-d-|c------- / _7---9-8-|6---8-a-|9---8-6-|5---7-9-|_7---b-9-|6---8-7-|6---9-b-|5---9-8-

forest 92 -2 beats=3 hall=1.9
  pan clarinet harp.six musicbox.drops strings deep.three none glide
  A2 B3 C2 A4
  A: Am Fmaj7 C G Am Fmaj7 Dm E / a---98|8---..|5---67|7---..|=1|8---9a|b-a-9-|7---.. / 6-----|4-6-8-|3-----|5-7-9-|8---7-|6---4-|4---2-|3-#5-7-
  B.three: F G Em Am F G C E7 / ..8-9a|b---..|..7-9a|8---..|=1|b-c-d-|c--ba-|a-9-7- / 4---6-|5-4-2-|3---5-|6-5-3-|4---6-|5---7-|8-5-3-|3-#5-7-
  C: Dm Am Dm Am F C E7 E7 / 6---..|8--76-|9---..|a--98-|b--a8-|a---..|9--87-|#5---.. / 2-----|3---6-|4-----|6---3-|4-----|5---3-|3-----|#5---7-

sea 126 +2 beats=3 hall=1.2
  accordion flute guitar.three steelpan.dance strings round.step waltz jig
  A2 B3 A3 C1 B4
  A: C C G G C F G C / 5--89a|c-a---|b--a97|9---..|=1|d-b---|c--b97|8---.. / 8---5-|3-5-8-|7---5-|5-4-2-|1---5-|4-6-8-|7-5-4-|3-5-1-
  B.dance: F C G Am F C D7 G / d---cb|c---..|b---a9|a---..|8--9ab|c--a8-|9-a#ba-|9---.. / 4---6-|5-4-3-|5---7-|8-7-6-|4---6-|3---5-|2-#4-6-|5-7-9-
  C: Am Em Am Em F C Dm G7 / 8---76|7---..|6---56|7---..|4---56|8---5-|6-5-4-|5---.. / 6-----|5-----|3-----|7-----|6-----|3-----|4-----|5-----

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
  A: Cmaj7 Cmaj7 Dm7 G7 Em7 A7 Dm7 G7 / 7--5-6-7|5---....|6--4-5-6|4---....|9--7-8-9|#8--6-5-3|4-6-8-a-|9---.... / 8--85--6|7--73--5|9--96--8|7--75--4|3--35--7|6--6#8--6|4--42--6|5--59--7
  B.comp: Fmaj7 Fm6 Em7 A7 Dm7 G7 Cmaj7 G7sus4 / a--8-a-c|_d--8-9-.|9-7-9-c-|a---#8---|9--a-b-d|c--b-9-7|a---7---|........ / 4--48--6|4--4_6--4|3--37--5|#8--#86--5|4--46--8|7--75--9|8--85--3|5--59--8
  C: Am7 D7 Gmaj7 Em7 Am7 D7 Dm7 G7 / 8--6-8-a|9--#b-9-.|7--9-7-5|7---....|a--9-8-9|#b--a-9-8|9-8-6-4-|5-7-9-b- / 6--68--5|#4--#46--8|5--57--#4|3--35--7|8--86--5|#4--#49--6|4--48--9|7--75--4

lake 100 +2 beats=3 hall=1.7
  violin flute harp.six celesta.dance strings deep.three lullaby waltz
  I1 | A2 B3 C1 A3 B4
  I: C Fmaj7 C G7sus4 / 5-8-9-|a---..|5-8-9-|c---..
  A: C Am F G C Am Dm7 G7 / c-----|--b-a-|8-----|--9-7-|c-----|--d-c-|b-a-9-|7---.. / 1-3-5-|6---5-|4-6-8-|7---5-|8-7-5-|6---8-|2-4-6-|5-4-2-
  B.three: F Em Dm C F G Am G / .8b-a-|.7a-9-|.69-8-|5---..|=1|.9c-b-|.ad-c-|b---.. / 4---5-|7---5-|6---4-|3-5-8-|4---6-|7---5-|8---6-|7-6-5-
  C: Fmaj7 Cmaj7 Fmaj7 Cmaj7 Dm7 Em7 Fmaj7 G / a-----|--9-7-|8-----|--7-5-|6-----|--7-9-|8-----|--9--- / 4-----|1-----|6-----|5-----|4-----|3-----|4-----|5-----

seabed 92 +1 hall=3
  glass theremin crystal.roll celesta.drops choir deep.slow none ritual
  I1 | A1 B2 A3
  I: Fmaj9 / 8-------
  A: Fmaj9 G/F Em7 Am9 Fmaj9 G/F Dm9 Em7 / a-----c-|b-------|..a-9-7-|8-----..|=1|b---c-d-|c-----a-|9-----..
  B: Dm9 Am9 Dm9 Am9 Bbmaj7 Fmaj7 Em7 Esus4 / ..6-8-9-|a-----..|..8-9-a-|c-----..|..d-c-b-|a---8-..|..9-8-7-|a-------

mountain 120 -2 hall=1.6
  horn trumpet quick.pulse guitar.gallop strings picked.drive march parade
  I3 | A2 B3 A3 C2 B4
  I: C C / 5-8-a---|c-------
  A: C Bb F C C Am F.G C / c---(cdc)a-.|9-----..|b---(bcb)8-.|a-----..|=1|d---c-..|b-8-9-7-|8-----.. / 8.8.8-5-|_7._79b-..|6.6.6-4-|5.5678-.|8.8.8-7-|6.6.6-5-|4-6-5-7-|8-5-3...
  B.push: F G C/E F Dm G C C / 8-8b--ab|c---9-..|a-ac--bc|d-----..|d-cb--9-|c-ba--7-|8--9a-9-|8-----.. / 4.4.4-6-|5.5.7-5-|3.3.5-3-|4.4.6-8-|9.9.6-4-|5.5.7-9-|8.8.5-3-|5-3-5-7-
  C: Ab Bb C C Ab Bb G.Dm G / _a---8---|9-----9_a|a---c---|5-----..|8---_a-b-|9---b---|7---9-b-|c-----.. / _6---8---|_7---9---|8---5---|3---5---|_6---8---|_7---9---|7---4---|5---7---

badlands 108 hall=1.5
  whistle trumpet guitar.gallop nylon.drops strings picked.gallop drip gallop
  I1 | A2 B3 C2 A4
  I: Am Am G G F F E E / d-------|a-------|c-------|9-------|b-------|8---b---|a-------|7-----..
  A: Am Am F G Am Am F.G Am / a-----98|6-----..|8-----76|7-----..|=1|d-----..|b-a-9-7-|6-----..
  B: F C G Am F C E7 E7 / 8.88-9b-|a--98-..|7.77-89-|8--76-..|=1|c--ba-..|7-8-9-8-|7-----..
  C: Dm Am E7 Am Dm Am E7 E7 / ..9-a-b-|a-----..|..7-8-9-|8-----..|=1|c-b-a---|9-8-7-8-|#5-----..

cave 67 +4 hall=3
  marimba pan kalimba.drops musicbox.chime warm deep.whole drip drip
  I1 | A2 B3
  I: Am Am F E / a.......|8.......|6.......|7...#5...
  A: Am Em F C Dm Am E Am / a.a.8...|7.......|8.8.6...|5.......|6.8.b.a.|8-----..|7.8.7.#5.|6-----..
  B: F Em F Em Dm Am Bb.Dm E / b---a-8-|7-----..|b---a-c-|9-----..|9--ab-9-|8--9a-..|b--a9---|7-----..

desert 210 hall=1
  violin oboe lute.gallop koto.stabs strings upright.tresillo desert desert
  I2 | A2 B3 A4
  I: E / 3-------
  A: E E F F E E Dm E E E F F G F E E / 7--87-#5-|7-----..|8--98-6-|8-----..|=1|9-8-7-..|6--76-4-|#5-----..|a---b-a-|9-8-7-..|b---c-b-|a-9-8-..|9---a-9-|8-7-6-..|=1|#5-----..
  B: Am Am Dm Dm Am Am E E F F E E Dm Dm E E / a-------|--b-a-8-|9-------|--a-9-6-|8-------|--9-8-6-|7-------|........|8--98-7-|6-8-b---|a--ba-9-|7-----..|9--a9-8-|6---4-..|7--87-6-|#5-----..

ice_cave 76 +1 hall=2.8
  celesta flute crystal.roll musicbox.sparkle glass deep.slow none lullaby
  A1 B3 A2
  A: Am9 Em7 Fmaj7 Cmaj7 Dm9 Am9 Fmaj7 Esus4.E / ..edca--|..dca9--|..cba8--|7-----..|..89ab--|c-a---..|..89ac--|a---#c---
  B: Fmaj7 G Em7 Am Fmaj7 G C E7 / 8-9-a--c|b-----9-|7-9-a--c|a-----..|=1|d-----b-|c-b-a-9-|7-----..

meadow 92 +5 beats=3 hall=1.2
  oboe flute nylon.six musicbox.dance strings upright.swing lullaby waltz
  I2 | A2 B3 C1 A4
  I: C G7 / 5-89a-|9---..
  A: C Em F C C Am G7 C / 5-89a-|9-7---|6-898-|5---..|=1|c-a---|b-a97-|8---.. / 8---5-|7---5-|6---4-|3-5-8-|8---7-|6---5-|4---2-|3-5-1-
  B.three: Am Em F C Dm7 G7 C C / a-aba-|7---..|8-898-|5---..|9-9a9-|b---..|a-985-|8---.. / 6---8-|7---5-|4---6-|5-4-3-|2---4-|5-4-2-|3---5-|8-7-5-
  C: F Fm C A7 Dm7 G7 C G / 8-----|--9_a-8|5-----|--6-#8-|9-----|--a-b-|a-9-8-|9---.. / 4-----|_6-----|5-----|#1-----|4-----|5-----|8-----|7-----

power_plant 127 -2 hall=0.9
  thin lead blip.ripple clav.stabs warm growl.octaves pulse electro
  I2 J3 | A3 B3 C2 B4
  I: Am Am F G / 6.66.6..|6.66.8..|8.88.8..|9.99.b..
  J: G / 9-7-....
  A: Am Am F G Am C F.Dm G / 6.66.6.8|9-8-6-..|8.88.8.9|b-a-9-..|a.aa.a.b|c-a-8-..|b.bb.a.8|9-7-....
  B: F G Am Em F G Bb.Dm E / 8---..8b|a-9---..|8---..8c|b-a---..|8---..8d|c-b---..|9--ab-9-|#c---7-..
  C: Am Am Dm Dm F F E E / 6-7-8.8.|........|9-a-b.b.|........|8-9-b.b.|........|7-8-9.9.|#5-7-....

volcano 109 -1 hall=1.6
  brass horn quick.chug crunch.stabs strings growl.gallop ritual war
  I2 | A3 B2 A4 B4
  I: Am Bb Am Bb Am Bb F E / 6-------|_7-------|6-------|9-------|8-------|9-------|b---8---|7---#5---
  A: Am Bb Am G Am Bb F E / a-a-ba8-|9-----_7-|=1|b-a-9---|d-d-edc-|b-----d-|b-a-8-b-|7-----..
  B: F G Am Am F G Bb.Dm E / b-------|--c-b-9-|a-------|--b-a-8-|d-------|--d-c-b-|9---b-d-|#c-----..

graveyard 105 +2 beats=3 hall=2
  theremin clarinet musicbox.three celesta.dance choir upright.step lullaby waltz
  I1 | A2 B3 C2 A4
  I: Am Am E E Am Am E Am / a-----|8-----|7-----|#5-----|6-----|8-----|7-#5-..|6---..
  A: Am Dm E7 Am Am Dm E7 Am / a--#9a-|b---9-|9--#89-|8---..|8--78-|9---6-|7-#5-7-|6---..
  B: Dm Am E Am Dm Am B7 E / 9.9.b.|a---..|7.7.9.|8---..|b.b.d.|8---a-|#b-a-#9-|7---..
  C: Am E/G# C/G D/F# F E Am E / a-----|--9-7-|c-----|--#b-9-|8-----|--9-7-|6-----|7-#5-..

dojo 77 -1 hall=1.4
  pan koto koto.pick lute.tick warm upright.slow ritual taiko
  I1 | A2 B3 A4
  I: Am F / a-------|b-a-8-7-
  A: Am Am F E5 Am Am F E5 / 6--7-8-7|6---3---|4-3-4-6-|7-----..|=1|6---8---|8-7-6-4-|3-----..
  B: F F E5 E5 F F E5 Am / 8---b-a-|8-7-6-..|7---a-b-|a-----..|=1|8-7-8-..|a-7-4-3-|6-----..

factory 96 -3 swing=0.06 hall=0.8
  chip brass clav.comp steelpan.tick warm slap.funk funk factory
  I3 | A2 B3 A4 B3
  I: Am Am / 6.66....|6.66.789
  A: Am7 Am7 D7 D7 Am7 Am7 F7 E7 / 6.66.789|8-6-....|9.99.a#b9|6-----..|=1|a-8-....|b-a-_a-8-|7-#5-....
  B: Dm7 Em7 Fmaj7 Em7 Dm7 Em7 F7 E7 / 9-ab--a-|9-7---..|8-9a--9-|7-5---..|=1|c-a---..|b-_a-8-6-|7-----..

ruins 72 +3 hall=3
  singer horn harp.roll bell.chime choir deep.slow none ritual
  A2 B3 C1
  A: Am G F Em Am G F Am / 6---7-8-|7-----..|6---5-4-|3-----..|=1|9-----..|8-7-6-4-|6-----..
  B: F C G Dm F C E E / b-----ab|c-----..|b-----a9|6-----..|=1|c---a-..|9---7---|#5-----..
  C: Am Am F E / 3-6-|8---|6-4-|3---

wasteland 76 -5 hall=2
  horn brass crunch.stabs quick.chug strings growl.synco ritual half
  I2 | A2 B3 A4
  I: Am Am / 6-------|7---8---
  A: Am F Am G Am F Dm.E Am / a---(9a9)8-6|8-----..|=1|7-----..|d---(cdc)a-8|b-----..|9-b-a-7-|6-----..
  B: F G Am C Dm F E E / b---b-ab|9-----..|a---a-9a|c-----..|d---d-cd|b---8-..|7---9-b-|#c-----..

abyss 94 +3 hall=3.2
  theremin glass crystal.drops bell.chime choir deep.whole none ritual
  I1 | A1 B2 A2
  I: Am Am / ........|6-------
  A: Am Am Bb Bb Am Am F.Dm E / 6-------|..7-8-7-|_7-------|..8-9-8-|a-------|..9-8-7-|6-------|..7-#5---
  B: Dm Am Bb F Dm Am E E / 9-----a9|8-----..|_7-----8_7|6-----..|4-----56|8-----..|7-----6#5|3-----..

space 96 +4 hall=2.4
  lead theremin blip.spin crystal.drops glass growl.eights pulse electro
  I2 | A2 B3 A4
  I: Fmaj7 G/F Fmaj7 G/F Am7 Em7 Fmaj7 G / 8-------|9-------|a-------|b-------|c---a---|7-------|8---a---|9---b---
  A: Fmaj7 G Em7 Am7 Fmaj7 G Am7 C / a--c---b|--9---..|7--9---7|--8---..|=1|--c-b-..|a--c---d|--c-a-..
  B: Dm7 Em7 Fmaj7 G Dm7 Em7 Fmaj7 G / 9ab--a9-|9--7--..|abc--ba-|9-----..|=1|c--9--..|abc--bc-|b-----..

construction_site 196 +2 hall=0.7
  clarinet trumpet guitar.offbeat marimba.tick accordion tuba.steady stomp stomp
  I3 | A2 B3 A4
  I: C / 8.8.8...
  A: C C G7 G7 G7 G7 C C C C F F D7 G7 C C / 8-8-8-78|9-8-....|9-9-9-89|b-9-....|b-b-a-9-|7-9-....|a-9-8-5-|8---....|=1|a-c-....|d-d-c-b-|8-b-....|a-#b-a-9-|b-a-9-7-|8-5-8---|8...8...
  B: F F C C G7 G7 C C7 F F C A7 D7 G7 C C / d-----c-|b-a-8-..|c-----b-|a-9-8-..|b-----a-|9-8-7-..|8-9-a-b-|c-----..|=1|=2|=3|a-9-#8-..|9-a-#b-9-|b-a-9-7-|8-----..|........

jungle 112 +5 hall=1.1
  pan flute marimba.pick kalimba.spin warm upright.tresillo samba congas
  A2 C3 B3 A4
  A: Am D Am D Am D C Am / 6.68.6.8|9.9-6---|6.68.9.a|9---....|=1|9.9-#b---|a-9-8-5-|6---....
  B: F G Am Am F G Am Am / .8.8ab--|.9.9bc--|.a.acd--|c-a-8-..|=1|=2|d-c-a-8-|a-----..
  C: Am Am Am Am / 6...a...|....8.6.|6...c...|....a.8.

fairy_cave 106 +3 hall=2.2
  musicbox flute harp.rise celesta.sparkle choir deep.slow lullaby brushes
  I1 | A2 B3 C2 A4
  I: Cmaj7 Fmaj7 / 5.89a...|5.89a...
  A: Cmaj7 Fmaj7 Cmaj7 Fmaj7 Cmaj7 Am7 Dm7.G7 C / 5.89a.c.|b-a-....|5.89a.9.|8-6-....|=1|d-c-....|b-a-9-7-|8---....
  B: Fmaj7 G Em7 A7 Dm7 G7 Cmaj7 C7 / ..a-9-8-|9---7-..|..9-8-7-|#8---a-..|..b-a-9-|b---9-..|..a-9-8-|_7-----..
  C: Ab Bb C C Ab Bb G.Dm G / c--b_a-..|b--_a9-..|a-----..|........|=1|=2|7-8-9-b-|9-----..

temple 94 hall=2.8
  pipes singer harp.roll bell.chime choir deep.slow none ritual
  I1 | A2 B3 A4
  I: Am / 6-------
  A: Am G Am Dm Am G F.G Am / 6-6-6-76|5-----..|6-6-6-78|9-----..|a-a-a-98|7-----..|8-6-7-5-|6-----..
  B: F C G Am Dm Am E E / 8-8-8-98|c-----..|9-9-9-a9|a-----..|b-b-b-ab|a---8-..|7-7-7-87|#5-----..

slum 84 +1 swing=0.3 hall=0.8
  tines vibes nylon.comp tines.drops warm upright.synco lofi lofi
  A2 B3 A3
  A: Dm7 G7 Cmaj7 Am7 Dm7 G7 Em7 A7 / ..ba9--8|9---....|..a97--5|8---....|=1|b---....|..a97-9-|#8---....
  B: Fmaj7 Em7 Dm7 Cmaj7 Fmaj7 Em7 Am7 A7 / .a.a98--|.9.987--|.8.876--|7---5-..|=1|=2|8-9-a-c-|a---#8-..

snowy_forest 79 +2 hall=2.2
  musicbox violin harp.roll celesta.drops strings deep.halves lullaby brushes
  I1 | A1 B3 A2
  I: C / .c.a.8.5
  A: C G/B Am Em F C F.G C / .c.a.9.8|7-----..|.a.8.7.6|5-----..|.8.9.a.b|c-----..|.b.a.9.7|8-----..
  B: Am Em F C Dm7 Em7 F.C G / a-------|--9-8-7-|8-------|--7-6-5-|6-------|--7-9-a-|b---a-8-|9-----..

island 87 hall=0.9
  steelpan flute guitar.skank organ.offbeat warm round.reggae ska ska
  I2 | A2 B3 A4
  I: C / 5-8-9-a-
  A: C F C G C F G C / ..5-8-9a|8-----..|..5-8-9a|9-----..|=1|b--a8-..|..b-a-97|8-----..
  B: Am F C G Am F Dm G / c-cb-a--|b-ba-8--|a-a9-8--|9-----..|=1|=2|9-9a-b--|b-a-9-..

laboratory 125 +4 hall=1.3
  thin vibes blip.ripple marimba.tick glass rubber.eights pulse electro
  I1 A2 B3 A3 C2 B3 A2 B3 | A2 B3 C2 B4
  I: Am F C G / ........|........|........|........
  A: Am F C G Am F Dm E / 6.78.76.|8-----..|5.67.65.|7-----..|=1|8.9a.98.|9-8-6-..|7-#5-....
  B: F C G Am F C E E / b--a--8-|a--9--5-|9--8--7-|8-----..|=1|c--a--..|7--8--9-|7-----..
  C: Dm Dm Am Am Bb Bb E E / 9.a.b.a.|9-------|8.9.a.9.|8-------|_7.8.9.8.|_7-------|7.8.9.8.|#5-------

end 112 -2 hall=2.6
  singer horn quick.pulse bell.chime choir growl.drive ritual war
  I1 | A2 B3 C2 A4
  I: Am Am F F Dm Dm E E / 6-------|--------|8---6---|4-------|9---8---|6-------|7---#5---|3-------
  A: Am F C G Am F Dm E7 / a-----ba|8-----..|c-----dc|9-----..|=1|b-----cb|b-a-9-b-|7-----..
  B: Am C/G G/B G Fmaj7 Fmaj7 C E7 / 8-----9-|a---c---|b---a-9-|----5-..|8-----9-|a---d---|c-------|#c-----..
  C: Dm Am E Am Dm Am B7 E7 / 9---8-7-|6-----..|7---6-7-|8-----..|9---a-b-|a---8-..|#b---a-#9-|7-----..
`;
