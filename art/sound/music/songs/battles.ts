/** Battles against the wild, trainers, the rival, and the last ones of a run; leaders and champions by their region. */
export const BATTLES = `
battle_wild 151 hall=0.9
  chip trumpet quick.chug blip.ripple strings picked.drive pulse battle
  I3 | A3 B4 A3 C2 B4
  I: Am Am F G Am Am F E / a.a9a.8.|a.a9a.d.|b.bab.8.|9.989.7.|=1|a.abc-d-|b-a98-6-|7---#c---
  A: Am F G Em Am F G.Dm E / a-a98-68|b-a98--8|9-987-57|7---..79|=1|b-a98-8b|9-ba9-79|#c--97..(79) / 66.689a8|44.46864|55.57987|3--3579a|=1|=2|55.72469|33.3#579#5
  B.push: F G Am C F G E Am / 8--9a--b|--c-b-9-|8--9a--d|--c-a---|=1|--c-d-e-|e--d#c-e-|d-----.. / 4-3-2-1-|5--55-7-|6-5-4-3-|1--13-5-|=1|5--57-9-|3--3#5-7-|6--65-3-
  C.pulse: Dm Dm Am Am Dm Dm E E / 4--56---|..6-8-9-|8--76---|........|=1|..9-b-a-|#5--67---|..7-#c--- / 2-------|2---4-6-|6-------|a-a98-68|9-------|9---8-6-|3-------|3---#5-7-

battle_wild_strong 172 -2 hall=1
  brass thin quick.chug crunch.chug strings growl.drive pulse double
  I3 J4 | A3 B4 A4 C2 B3
  I: Am Am Bb/A Bb/A Am Am Bb E / a.aab.a.|8.8.a.8.|b.bbc.b.|9.9.b.9.|=1|c.b.a.8.|b.9._7.9.|#5.7.#c.7.
  J: E E / #c---7---|#c-----..
  A: Am Am Bb/A Bb/A Am Am F.Am E / a-aab-a-|8-9-a---|b-bbc-b-|9-a-b---|=1|c-b-a-8-|b-a-8-6-|7-..789a / 66.66-8-|66.6789a|66.66-_7-|66.6_79b-|66.66-8-|a-8-6-5-|4-4.6-8-|7-#5-3-#5-
  B.gallop: Dm Am Dm Am Bb F E E / b---9---|a-----89|b---d---|c-----..|9---b---|8-----9a|7---9---|#c--d#c97- / 2-2.4-6-|8-8.6-3-|9-9.6-4-|3-3.3456|_7-_7.9-_7-|6-6.8-6-|3-3.#5-7-|9-7-#5-3-
  C: Am F/A G/A Am Am F/A E E / ..6-7-8-|6-----..|..5-6-7-|6-----..|..6-8-a-|b-----a-|#c--b9-7-|#5-----.. / 6-------|6---4---|6---5---|6---8---|6-------|6---4---|3---7---|#5---3---

battle_trainer 140 +2 hall=0.8
  trumpet chip guitar.strum tines.stabs strings picked.synco half drive
  I3 | A3 B3 C2 A4 B4
  I: C C Ab Bb C C Ab G / c-ccc-a-|8---....|8-888-_a-|9---....|=1|d---c---|_a--98-_a-|9-----..
  A: C G/B Am Em F C Dm G / 8.8.9a-c|--b-a-9-|8.8.9a-d|--c-b-a-|8.8.ab-d|--c-a-8-|9-b-a-9-|9--.789a / 8-8.5-8-|7-7.9-7-|6-6.8-5-|3-3.5-3-|4-4.8-6-|5-5.3-8-|4-2-6-4-|5-5.6-7-
  B.push: F G Em Am F G C C7 / b-ab8-..|c-bc9-..|c-9-7-9-|8---....|=1|c-bc9-de|f--ec-a-|8--..567 / 4--4..56|5--5..98|7--75-3-|6-..8765|4--4..56|5--5..67|8--87-5-|3--35-_7-
  C.pick: Ab Bb Cm Cm Ab Bb G G / 8--_78---|9--89---|_a--98-5-|..5-8-9-|_a--9_a---|b--_ab---|9--87-9-|c-----.. / _6---8---|_7---9---|8---5---|_a---8---|_6---8---|_7---9---|5---7---|9-7-5-7-

battle_rival 136 +4 hall=0.8
  lead trumpet crunch.push guitar.strum strings picked.synco half rock
  I3 | A3 B4 C2 A4 B4
  I: C C Bb Bb F F G G / 8.8_78.5.|..5_78---|9.989._7.|.._79b---|8.898.6.|..68b---|9.9a9.7.|..79c---
  A: C Bb F C C Bb F G / .5_78-8..|9--8_7---|.5688-8.|a--98---|=1|b--a9-_7-|8-9-b-8-|c--.8-9b / 8--8..89|_7--_79-b-|6--6..68|5-5.3-5-|8--8..98|_7--_7b-8-|6-5-4-6-|5-5.7-5-
  B.chug: F C G Am F C G G / d-----cb|c-----ba|b--a9--8|--a-8---|=1|c--ba-8-|9--ab-a-|9-----.. / 4-4.4-68|3-3.3-58|2-2.2-57|1-1.3-6-|4-4.4-68|5-5.5-8a|7-7.7-9-|5-4-5-7-
  C.halves: Am Em F C Dm Am G G / ..a-9-8-|7-----..|..8-7-6-|5-----..|..9-8-6-|8-----..|..9-a-b-|c--b9--- / 6---8---|5---3---|4---6---|8---3---|2---4---|6---5---|7---9---|5-6-7---

battle_rival_2 152 +1 hall=0.9
  lead violin crunch.chug blip.spin strings growl.drive half rock
  I3 | A3 B4 A2 B4
  I: Am Am F F G G E E / .acd-d..|........|.8ab-b..|........|.9bc-c..|........|#c.#c.#cde-|#c-----..
  A: Am G F C Am G F.G Am / .acd-d..|c--ba---|.9ab-b..|a--98---|=1|c--ba-9-|8-a-9-7-|6--.3567 / 66.66.56|77.75-5-|44.44.34|55.53-8-|66.66.78|99.97-5-|6-4-7-5-|6-3-6...
  B.push: F G Am Am F G E Am / 8-8b-ab-|9-9c-bc-|a-ad-cd-|d-----..|d-cb--8-|e-dc--9-|#c-de-d-.|d--ca-.. / 6-6.4-6-|5-5.7-5-|6-6.8-5-|8-7-6-5-|4-4.6-8-|7-7.5-7-|3-#5-7-9-|6-8-7-5-

battle_rival_3 168 +3 hall=1.2
  violin lead quick.chug crunch.chug choir growl.drive pulse double
  I2 | A3 C2 B4 A3 C4 B4
  I: Am F C G Am F E E / d-------|--c-b-a-|c-------|--b-9---|d-------|--c-b-8-|#c-------|--d-e---
  A: Am F C G Am F Dm E / ..a-c-d-|d---c-b-|..9-a-c-|c---b-9-|=1|d--cb-a-|b-a-9-b-|a---#c--- / 6-6.6-5-|4-4.46-8|3-3.3-4-|5-5.57-9|8-8.8-7-|6-6.65-4|4-2-4-6-|7-#5-3-#5-
  B.strum: F G Em Am F G Am Am / 8-b--a8-|9-c--b9-|7-a--97-|8---6---|=1|9-c--de-|d---c-a-|d--cb-9- / 4-4.4-6-|7-7.5-4-|3-3.5-7-|6-3.3-5-|4-4.6-8-|7-7.9-7-|8-8.6-3-|6-8-7-5-
  C: C G Am F C G F G / a--98-9-|7-----..|8--76-8-|6-----..|a--98-c-|b--a9---|8-9-a-b-|c---9--- / 8---5---|7-5-4-5-|6---3---|4-5-6-4-|3---5---|5---7---|6---4---|5-4-2-5-

battle_final_encounter 120 -3 hall=2.2
  singer horn quick.pulse bell.chime choir growl.synco ritual war
  I2 | A3 B2 A4
  I: Am Am Bb Bb Am Am E E / 3-------|6---....|_7---9---|b-------|a-------|8---6---|#5---7---|9-------
  A: Am Bb/A Am G/A F/A Dm Dm.E E / a---b-a-|9-----..|8---9-8-|7-----..|8---b-a-|9---6---|b-a-9-7-|#5-----.. / 6-------|6-..6-_7-|6-------|6-..6-5-|4---6---|9---8-6-|4---3---|3-#5-7-#5-
  B.rise: Dm Am Bb F Dm Am B7 E / ..9-b-d-|d--ca---|..9-b-9-|8-----..|=1|c--ba-8-|#b---a-#9-|a-----.. / 9---6---|8---6---|_7---9---|8---6---|4---6---|3---6---|#4---7---|3---#5---

battle_final 175 hall=1.7
  brass singer quick.chug crunch.chug choir growl.drive ritual double
  I3 J4 | A3 B4 C1 C3 A4 B4
  I: Am Am F F Dm Dm E E / 6.6678..|6.667a..|8.89a...|b---8---|9.9ab...|d---b---|#c.#cde...|#c-----..
  J: Am G F E / a-----..|9-----..|8-----..|7-9-#c---
  A: Am F G Em Am F Dm E / a--9a-8-|b--ab-8-|9--89-7-|7-----..|=1|b--ab-d-|9-b-a-9-|#c--b-9-7 / 66.65-3-|44.46-8-|77.79-5-|33.34567|88.87-6-|66.65-4-|44.46-4-|3-3.#5-79
  B.gallop: Am G F C Am G Dm.E7 E / 8--9a-c-|b-a9--5-|8--9a-d-|c-----..|=1|=2|9-b-a-9-|#c-7-#c-d- / 88.87-6-|55.56-7-|66.65-4-|33.35-8-|88.87-6-|55.57-9-|44.23-#5-|77.7#5-3-
  C.pulse: Dm Am E Am Bb F E E / 9-------|8--76---|7-------|6--#56---|b-------|8--76-8-|#c-------|e-----.. / 2-4-6---|3---6---|3-#5-7---|8---6---|2---4-_7-|6---4---|3---#5-7-|3-3-#5-7-

battle_champion_ormond 150 -1 hall=1.3
  horn trumpet crunch.chug quick.push strings growl.drive half rock
  I2 | A2 A4 B3 A3 B4
  I: C C Bb Bb F F G G / 5-------|..5-8---|_7-------|..9-b---|8-------|..8-b---|9-------|..9-c---
  A: C Bb/C F/C C C Bb F.G C / 5-58-9a-|9--8_7-..|6-68-ab-|a-----..|=1|b--a9---|8-b-9-7-|8--.5-89
  B.push: Am Em F C Dm Am F G / a--cd---|c--97---|8--ab---|a-9-8---|9--ab-d-|c-a-8---|b-a-8-b-|c--b9-..

battle_iridelle 152 +4 hall=1.6
  violin flute harp.ripple crystal.sparkle strings round.drive half drive
  I2 | A3 B2 A4 B4 A2
  I: Cmaj7 D/C Cmaj7 D/C / 7-9-a-c-|#b-a-9---|7-9-c-e-|d---#b---
  A: Cmaj7 D/C Cmaj7 D/C Am7 D7 F.C G / c-#ba7---|#b-a96---|=1|9-a#bd---|c-a98---|#b-a96-8-|b-a-8-a-|9--bd---
  B.rise: Am Em F C Dm Am F G / ..a-8-a-|9--87---|..8-6-8-|7--65---|..9-6-9-|a-98-6-.|b--ab-c-|c--b9-..

battle_horatin 140 +1 hall=0.9
  trumpet clarinet guitar.strum marimba.stabs accordion picked.tresillo samba congas
  I3 | A3 B4 A2 B4
  I: Am D F G / a--a--8-........|#b--#b--9-........|b--b--8-........|9-b-c-b-
  A: Am D Am D F G Am Am / a--a--8-..9-a...|#b--a--9-..6-....|=1|9--#b--9-........|8--8--b-..a-8...|9--9--b-..a-9...|a--b--a-..8-6...|6---------......
  B.latin: F C G Am F C Dm.G C / b-a-8-..|..a-9-8-|b-9-7-..|..9-8-6-|=1|..c-a-8-|9-b-9-7-|8-----..

battle_ursino 158 -2 hall=1
  pan lead koto.chug lute.tick strings picked.gallop taiko war
  I3 | A3 B4 A2 B4
  I: Am G Am G / 6...6.6.|5...5.5.|6...6.89|9-----..
  A: Am Am Dm Am G G Am Am / 6-89a---|a-986-..|d-ca9---|8-986-..|5-679---|9-975-..|8-9-a-c-|a-----..
  B.spin: F C G Am F C E5 Am / .88a-8-.|.88a-c-.|.99c-9-.|a-986---|=1|=2|7-9-a-b-|a-----..

battle_gemmara 156 +2 hall=1.5
  brass singer quick.chug crystal.sparkle choir growl.drive parade double
  I2 | A3 B4 A2 B4
  I: Am F/A D/A Am / a---898a|b---....|#b---....|a-----..
  A: Am F/A Am D/A G F Dm.E Am / a---898a|b---a-8-|=1|#b---a-9-|c---9a9b|b---a-8-|9-b-a-7-|a-----..
  B.gallop: C G/B Am Em F C Dm G / c---8---|b--a9---|a---6---|9--87---|8---b---|a---8-..|9-a-b-d-|c-----..

battle_nerissa 166 hall=0.8
  lead chip guitar.strum crunch.push warm picked.drive pulse rock
  I3 | A3 B4 A2 B4
  I: C F C G / 8.88-9a-|........|8.88-9a-|c-----..
  A: C F G C C F G C / 8.88-9a-|b-a8-..8|9.99-ab-|a-98-...|=1|b-a8-..a|9-b9-7-9|8-----..
  B.push: Am F C G Am F G.Dm G / ..a-a-9a|8-----..|..c-c-ac|9-----..|=1|b-----..|..b-b-ab|c-----..

battle_tavi 158 +1 hall=1.1
  flute violin blip.ripple pizzicato.offbeat strings picked.octaves half drive
  I3 | A3 B4 A2 B4
  I: Am F Dm E / a9a-....|b9b-....|9a9-....|a-#c---..
  A: Am F Am G Am F Dm.G Am / 898-a9a-|b-a-8-..|=1|9-----..|=1|b-d-c-b-|9a9-7-9-|6-----..
  B.rise: F G Em Am F G Dm Am / ..8-b-a-|9-----..|..7-a-9-|8-----..|=1|b--a9-..|9-a-b-9-|a-----..

battle_brenlow_gym 150 hall=0.9
  chip trumpet quick.pulse blip.ripple strings picked.drive pulse drive
  I3 | A3 B4 A2 B4
  I: Am G/A F/A E / a-(9a)b-...|9-(89)a-...|8-(78)9-...|7-#5-7---
  A: Am G/A F/A G/A Am G/A F.G Am / a-(9a)b-a-.|9-(89)a-9-.|8-(78)9-8-.|7-----..|=1|=2|8-a-9-7-|6-----..
  B: C G F C Dm Am Bb.Dm G / 8-9-a-8-|7---..5-|8-9-a-b-|c---..c-|d-c-b-a-|8---..8-|9-a-b-9-|c-----..

battle_brenlow_champion 164 +2 hall=1
  trumpet chip quick.chug blip.spin strings picked.drive pulse rush
  I3 | A3 A4 B2 A3 B4
  I: C Bb Ab G / c--cc-..|b--bb-..|_a--_a_a-..|9-b-c---
  A: C G/B Bb F/A Ab Eb/G F G / c--cc-ba|9-----..|b--bb-a9|8-----..|_a--_a_a-98|_7-----..|8-8-9-a-|9-b-c-..
  B.gallop: Am F C G Am F Bb.Dm G / 8-a--98-|8-b--a8-|8-c--a8-|9-----..|=1|=2|9-d--cb-|c--.89ab

battle_quessa_gym 146 -2 hall=1.1
  flute trumpet koto.pick quick.push strings picked.synco half drive
  I3 | A3 B4 A2 B4
  I: Am C G D / 6--89---|8--9a---|9--ac---|d-----..
  A: Am C G D Am C G Am / a--cd-c-|a---..8-|9--ac-a-|9---..6-|=1|a---..c-|9-a-9-7-|6-----..
  B: F G Am Am F G Am Am / d-b-a-8-|c-9---..|a-cd---.|c-a-8-..|=1|=2|e-d-c-a-|d-----..

battle_quessa_champion 158 -1 hall=1.3
  trumpet violin quick.chug koto.spin strings picked.drive pulse rush
  I2 | A3 B3 C1 A2 B4 A4
  I: Em Em C C D D B7 B7 / a-------|--c-#b-a-|c-------|--#b-a-8-|9-------|--a-#b-9-|#9-------|#b-------
  A: Em C D Em Em C D Em / 7.7a--#b-|c--#ba---|9.9#b--c-|a-----..|=1|c--#ba-c-|d-c-#b-9-|a-----..
  B.pulse: G D/F# Em C G D/F# Am.B7 Em / c--de---|d--c#b---|c--#ba---|8-----..|=1|=2|c-a-#b-#9-|a-----..
  C: Am Am G G C C B7 B7 / ..8-9-a-|a-----..|..7-9-c-|9-----..|..8-a-c-|a-----..|#9--a#b---|#b-----..

battle_marivel_gym 152 +3 hall=0.9
  trumpet brass quick.push tines.stabs strings picked.tresillo funk drive
  I3 | A3 B4 A2 B4
  I: C7 F7 C7 G7 / 8..8..5-|8..8..6-|8..8.._7-|9-7-5---
  A: C7 C7 F7 C7 G7 F7 C7 G7 / 5-8-_aa8-|_7-8-....|6-8-_a-8-|5-----..|7-9-b-9-|8-_a-8-6-|=1|9-7-5-..
  B: F7 F7 C7 C7 D7 D7 G7 G7 / .b.b_a-8-|.b.b_a-..|.a.a8-_7-|8-----..|.9.9#b-a-|.9.9d---|.b.b9-7-|9-b-c-..

battle_marivel_elite 142 +1 hall=1.3
  brass violin quick.chug pipes.stabs choir growl.synco menace war
  I3 | A3 B4 A2 B4
  I: Dm Bb A7 A7 / 9.9.b.9.|9.9.b.d.|#8.#8.a.#8.|a-----..
  A: Dm Bb Gm A7 Dm Bb Gm.A7 Dm / b---a-9-|9-----ab|c---b-9-|a-----..|=1|b-----cd|_e-d-c-a-|9-----..
  B.gallop: F C Gm Dm Bb F A7.C Dm / d--cb---|c--ba---|_e--dc---|d-----..|b-9-b-d-|d-b-a-8-|#8-a-c-a-|9-----..

battle_marivel_champion_g5 156 +4 hall=1
  brass lead quick.push guitar.strum strings picked.drive half rock
  I3 | A3 B3 A4 B2 B4
  I: F C G G / ..d-d-cb|c---....|..b-b-a9|c---....
  A: F C G Am F C G C / ..d-d-cb|c-----..|..b-b-a9|8-----..|=1|c---..8-|9-9-b-9-|c-----..
  B.strum: Am Am F F C C G G / a-a9a-8-|6-----..|b-bab-8-|6-----..|c-cbc-a-|8-----..|c-cbc-9-|c-----..

battle_marivel_champion_g6 162 +4 hall=1.2
  lead brass crunch.chug blip.ripple choir growl.drive pulse double
  I3 | B3 A3 B4 A2 A4
  I: Am F G Em / d---c-a-|b---a-8-|c---b-9-|7-----..
  A: Am Em F C Dm Am Bb G / 6--89-a-|7-----..|8--ab-d-|c-----..|d--cb-a-|c--ba-8-|b--a9-_7-|9-----..
  B.gallop: F C Dm Am F G A A / d-d-cb--|c-c-ba--|b-b-a9--|a-a-98--|8-8-ab--|9-9-bc--|a-a-#8-a-|d-----..

battle_thorvale_gym 148 -4 hall=1.2
  thin violin blip.ripple tines.push strings picked.octaves pulse drive
  I3 | A3 B4 A2 B4
  I: Am D Am D / 8.6.8.9a|--9.6...|8.6.8.9a|--#b-d---
  A: Am D Am D F G Bb Am / 8-6-8-9a|--9-6---|8-6-8-9c|--#b-a---|8-6-8-9a|--9-7---|b-9-b-d-|c-a-....
  B: C D F Am C D Bb G / c---b-a-|9---#b-..|b---a-9-|8---a-..|=1|d-----..|b---9-_7-|9-----..

battle_thorvale_champion 172 -2 hall=1.5
  violin thin tines.push crystal.sparkle strings growl.drive pulse double
  I2 | A3 A4 B2 A3 B4
  I: Am Am Bb Bb Am Am Bb E7 / a.ab..a.|a.ab..a.|b.bc..b.|b.bc..b.|=1|c.cd..c.|b.bc..b.|#c.#cd..#c.
  A: Am Am/G F F Am Am/G F.G Am / a-ab--a-|8-89--8-|6-68--a-|b--a8---|=1|=2|8-a-9-b-|a-----..
  B.spin: C G Dm Am C G Bb.Dm G / c-----ba|9-----ab|d-----cb|a-----..|=1|=2|d-c-b-9-|c--b9-..

battle_estrava_gym 150 +1 hall=1
  lead trumpet blip.ripple guitar.strum strings picked.drive electro drive
  I3 | A3 B4 A2 B4
  I: Am F C G / a.a.ab..|8.8.89..|5.5.58..|7.7.79b.
  A: Am F C G Am F C.G Am / .a.ab-a-|.8.89-8-|.5.58-9-|7-----..|=1|=2|.c.cb-9-|a-----..
  B: F G Em Am F G F G / b---8-ab|c---9---|a---7-9a|8---....|=1|c---9-bc|d-c-b-a-|9-b-c-..

battle_estrava_elite 138 -1 hall=1.8
  pipes violin crunch.chug bell.chime choir growl.drive menace rock
  I2 | A3 B4 A2 B4
  I: Am Dm Bdim E / a-------|b-------|9---b---|#c---7---
  A: Am Dm G C F Bdim E Am / d--cba8-|b-----..|c--ba97-|a-----..|b--a986-|9-----..|a--987#5-|6-----..
  B.push: Am E/G# C/G D/F# F C/E Dm.E Am / a--98---|7--89---|c--ba---|#b--a9---|b--a8---|a--9c---|9-b-a-#c-|d-----..

battle_lumbria_gym 144 +5 hall=0.9
  accordion violin nylon.strum vibes.sparkle strings upright.walk half drive
  I3 | A3 B4 A2 B4
  I: C A7 Dm G7 / a-#9a-c..|a-#9a-#8..|9-#89-b..|c-b-9-..
  A: C A7 Dm G7 C A7 Dm.G7 C / a-#9a-c-.|a-#9a-#8-.|9-#89-b-.|a-9-7-..|=1|d-c-a-#8-|9-b-a97-|8-----..
  B: F Fm C A7 D7 G7 C C / d--cb-8-|_d--cb-8-|c--ba-8-|#8-----..|a-#b-a-9-|b-a-9-7-|a--98-5-|8-----..

battle_lumbria_elite 134 +2 hall=2
  violin pipes harp.ripple bell.chime choir round.steady parade war
  I2 | A3 B2 A4
  I: Am Em F C / ..a-9-8-|7--5....|..b-a-8-|c-----..
  A: Am Em F C Dm Am Bb.Dm E / ..a-9-8-|7--5....|..b-a-8-|c--a....|..d-c-b-|a--8....|9-a-b-9-|#c-----..
  B.roll: F G C Am F G Am Am / ..8-9-a-|b--a9---|..8-a-c-|d--ca---|=1|=2|..c-d-e-|d-----..

battle_lumbria_champion 154 +3 hall=1.4
  violin trumpet quick.push harp.ripple strings round.drive parade rush
  I2 | A2 B3 A3 B4
  I: C C F G / c-cdc---|........|b-bcb---|9-b-c---
  A: C G/B Am G F C/E Dm G / c-cdc-a-|9-9a9---|8-898-6-|7-----..|8-89a-b-|c-a-8---|9-b-a-9-|9-b-c-..
  B.pulse: Am Em F C Ab Bb C C / a---d-c-|7-----..|8---b-a-|c-----..|c---_a-8-|b---9-_7-|8--9a-c-|c-----..

battle_palumi_elite 148 hall=0.9
  pan steelpan guitar.strum marimba.pick warm picked.tresillo congas war
  I3 | A3 B4 A2 B4
  I: Am Am G G / 8-6-....|8-6-....|9-7-....|9-7-.579
  A: Am Am G G F F G Am / 8-6-.689|a-----..|9-7-.579|9-----..|8-6-.689|b--a8-..|9-b-a-9-|a-----..
  B: C G Dm Am C G F Am / c-a-cba-|9-----..|b-9-ba9-|8-----..|=1|9---b-c-|d-b-dcb-|a-----..

battle_palumi_champion 160 +1 hall=0.9
  trumpet flute guitar.strum steelpan.stabs strings picked.synco samba rush
  I3 | A3 B4 A2 B4
  I: C F G C / c.c.ac..|d.d.bd..|c.c.bc..|c-----..
  A: C Am Dm G7 C Am Dm.G C / .5.8.9a-|--98---.|.6.9.ab-|--a9---.|.8.a.bc-|--ba---.|d-b-9-7-|8-----..
  B.latin: F G Em Am F G C C / b-b-ab-d|--c-b-9-|a-a-9a-c|--a-8---|=1|=2|c-a-9-8-|8-----..

battle_wendmoor_gym 156 -3 hall=1.5
  singer lead crunch.chug clav.stabs choir picked.eights stomp rock
  I3 | A3 B4 A2 B4
  I: Am Am F G / a-a-a-..|........|b-b-b-..|9-b-c-..
  A: Am Am C C G G F G / a-a-a-9a|8-6-....|c-c-c-ac|a-8-....|9-9-9-89|7-5-....|8-8-a-b-|9-----..
  B: F C G Am F C G G / b-bd----|a-ac----|9-9b--a9|8-----..|=1|=2|9-bc--b9|9-----..

battle_wendmoor_elite 150 +4 hall=1.2
  lead singer crunch.push blip.spin strings growl.synco breaks rock
  I3 | A3 B4 A2 B4
  I: Am F/A G/A E / a--c--b-a-......|b--d--c-b-......|c--e--d-c-......|a-#c-e---
  A: Am F/A G/A Am Am F/A Dm G / a--c--b-a---....|b--d--c-b---....|c--e--d-c---....|a-----..|=1|=2|d--c--b-a-b-d---|c-----..
  B.gallop: C Em F C Dm Em F G / .c.ca-8-|.9.97---|.8.86-8-|.5.58---|.9.9b-a-|.a.a9-7-|.8.8a-b-|c-----..

battle_wendmoor_champion 164 +2 hall=1.3
  trumpet singer crunch.chug guitar.strum strings picked.drive stomp double
  I3 | A3 B3 A2 A4 B4
  I: C G Am F / c-cc-c..|9-99-9..|a-aa-a..|b-b-c-d-
  A: C C F F Am Am F G / 5-5-8---|..9-a-98|6-6-8---|..9-b-a8|a-a-d---|..c-b-a-|b-b-a-8-|9---9abc
  B.push: F G C Am F G C C / d-dd-cb-|c-cc-b9-|a-aa-bc-|d-----..|=1|=2|a-a9-89-|8-----..

battle_sarquesa_gym 154 hall=0.9
  trumpet violin guitar.chug lute.stabs strings upright.gallop gallop drive
  I3 | A3 B4 A2 B4
  I: E F E F / 7.7.#5.7.|8-6-....|=1|8-(989)8-...
  A: E F E F G F Dm E / 7-(878)7-#5-.|6-8-....|7-(878)7-9-.|8-6-....|9-(a9a)9-7-.|8-(989)8-6-.|4-6-9-8-|7-----..
  B: Am G F E Am G F.Am E / ..a-d-c-|b-----a9|..8-b-a-|7-----..|=1|b---c-b-|a-8-(898)a-.|#c-----..

battle_sarquesa_elite 146 -2 hall=1.2
  violin trumpet guitar.chug crystal.drops strings picked.gallop menace drive
  I3 | A3 B4 A2 B4
  I: Am F C E / a-#9a-...|b-ab-...|c-#bc-...|#c-de-...
  A: Am Am F F G C Bb Am / a-#9a-8-.|a-#9a-d-.|b-ab-8-.|b-ab-d-.|c-#bc-9-.|c-#bc-a-.|b-a-9-b-|a-----..
  B: F C/E Dm C Bb F/A G.Dm G / 8---b-cd|c-----..|9---b-cd|a-----..|_7---9-ab|8-----..|7---9-bc|9-----..

battle_fennwold_elite 140 +3 hall=1.1
  thin lead blip.spin tines.stabs glass rubber.octaves electro electro
  I3 | A3 B4 A2 B4
  I: Am D Am D / a.aa....|9.99....|=1|#b.#b#b.d..
  A: Am D Am D F G Am.G Am / a.aa.9a.|9--6....|=1|#b--a....|b.bb.ab.|c--9....|d.dd.cd.|a-----..
  B: F C G Am F C G Am / 8-----6-|5-----8-|9-----7-|8---....|8-----b-|a-----c-|b-----9-|a---....
`;
