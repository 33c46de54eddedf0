/** Title, menu, what follows a victory, chance meetings, and the few notes that mark a moment. */
export const GAME = `
title 124 hall=1.7
  horn flute harp.roll celesta.sparkle strings round.steady walk parade
  A1 B2 I3 | A3 B4 C2 A4 B4
  I: C Fmaj7 C G Am Fmaj7 Dm7 G7sus4 / 8-----9-|a-------|8-----a-|9-------|8-----9-|a---d---|b-----a-|9---..5-
  A: C G/B Am Em C G/B Dm7.G7 C / 8--9a-c-|b-a9--5-|8--9a-d-|c-----..|=1|=2|9-b-a97-|8-----.. / 8---5-8-|7---9-7-|6---8-6-|3-4-5-7-|8---5-8-|7-9-5---|4---5-4-|3---1---
  B.ripple: F G Em Am F C/E Dm7.G7 C / ..d-c-ba|b--a9---|..c-b-a9|a--98---|..d-b-de|f---e-c-|b--a9-7-|8-----.. / 4---6-4-|5---7-5-|3---5-7-|8---6-5-|8---6-4-|3---1-3-|2-4-5-7-|8---5---
  C.rise: Ab Bb C C F G C G7sus4.G / _a--_a9-8-|9--98-_7-|8---5---|..5-8-9-|b--ba-8-|c--cb-9-|a-----9-|9---..5- / _6---8---|_7---9---|8---3---|5---8---|4---6---|5---7---|8---5---|2---5---

menu 92 +2 hall=1.5
  tines flute nylon.pick vibes.drops warm upright.slow none brushes
  A2 B3 C1
  A: Cmaj7 Am7 Fmaj7 G Cmaj7 Am7 Dm7 G7 / ..a-9-89|a--85---|..a-9-89|9--75---|=1|a--8d---|.c-ba-9-|9-----.. / 8-----7-|6---5-3-|4-----6-|5---6-7-|8---7-5-|6---8-6-|4---2---|5---2-5-
  B: Fmaj7 Em7 Dm7 Cmaj7 Fmaj7 Em7 Dm7 G7sus4 / a--98-6-|9--87-5-|8--76-4-|5-----..|=1|=2|6-8-9-b-|a-9---.. / 4---6-8-|3---5-7-|2---4-6-|8---7-5-|4---8-6-|3---7-5-|4---2---|5---2-5-
  C.rise: Am7 Em7 Fmaj7 C/E Dm7 Am7 Fmaj7 G7sus4 / 8---9-a-|c-----..|d---c-a-|c---a-..|b---a-9-|8---a---|d---f-e-|c-----.. / 6---5---|3---5---|4---6---|3---5-3-|2---4---|6---5---|4---2---|5---2-5-

end_summit 96 +3 hall=2.6
  violin horn harp.roll celesta.drops choir deep.halves none parade
  I1 J2 | A2 B3 A4
  I: C Em Am F C Em F G / 5-8-|7-5-|8-a-|8-6-|5-8-|7-c-|b-8-|9---
  J: F G C C / 8-b-|9-c-|a---|....
  A: C G/B Am Em Fmaj7 G Dm7.G7 C / 8--9a-c-|b-a9--5-|8--9a-d-|c-----..|=1|=2|9-b-a97-|8-----..
  B: Am Em F C F C D7 G / c--ba---|9--87---|8--9a-b-|c-----..|d--cb---|c--ba---|a-#b-a-9-|9-----..

victory_trainer 138 +3 hall=0.9
  trumpet flute guitar.strum marimba.stabs strings round.walk stroll skip
  A4 B3
  A: C F G C / c--ccdc-|b--bbcb-|9-ab9-7-|8---....
  B: C Am Dm G C Am F.G C / a-98--5-|8-76--..|b-a9--6-|9-87--..|=1|c-df--..|d-b-c-9-|8---....

victory_gym 126 +5 hall=1.2
  brass trumpet quick.push tines.comp strings picked.synco drive drive
  A4 B3 C3
  A: C Bb F G / a-ab--c-|b-ba--9-|8-89--b-|9---....
  B: C G/B Am F C G/B F.C G / c-c-a--8|9-9-7---|a-a-8--6|b-a-8---|=1|=2|8-b-a-8-|9-----..
  C: F G C Am / b-bab-d-|c-cbc-9-|a-----..|........

victory_champion 108 +2 hall=2
  horn violin harp.rise bell.chime strings round.steady march parade
  A4 B3 A4
  A: C Em F G C Em F.G C / c---a-bc|9-----..|b---a-89|7-----..|=1|e---c-..|d-b-c-9-|8-----..
  B: Am Em F C Ab Bb C.G C / a-a9a-c-|9-7---..|8-898-b-|a-----..|8-8_78-_a-|9-989-b-|c-----..|........

victory_team_voltaine 118 -2 swing=0.24 hall=0.8
  clarinet trumpet tines.comp pizzicato.offbeat warm upright.walk stroll city
  A3 B3
  A: Am6 D7 Am6 E7 Am6 D7 F7.E7 Am6 / a-#9a-8-.|9-8-6-..|a-#9a-c-.|#c-a-9-..|a-#9a-8-.|9-#b-d-..|b-8-7-#5-|6---....
  B: Dm6 Am6 E7 Am6 Dm6 Am6 B7 E7 / 9--b--d-|a--8--6-|7-9-#5-7-|8---....|9--b--d-|a--8--a-|#b-a-#9-7-|a---....

mystery_encounter_ravelloy 128 +2 swing=0.12 hall=1
  ocarina trumpet guitar.offbeat celesta.sparkle accordion tuba.oompah walk skip
  I2 | A2 B3 A4
  I: C G7 C G7 / a-9-a-c-|b-----..|a-9-a-8-|9-----..
  A: C F C G C F G7 C / a-9-a-c-|b-a-8-..|a-9-a-8-|9-----..|=1|b-c-d-..|c-b-9-7-|8-----..
  B: F C G7 C F C D7 G / ..bab-d-|c---a-..|..9a9-b-|a---8-..|=1|=2|..a9a-#b-|9-----..

mystery_encounter_weird_dream 93 +1 hall=3
  theremin singer crystal.roll musicbox.drops choir deep.slow none pulse
  I1 J2 | A2 B3 A3
  I: Cmaj7 Abmaj7 Cmaj7 Abmaj7 Am7 Fmaj7 Bbmaj7 E7 / 7-------|c-------|a-------|8-------|c---a---|8-------|9---d---|#c-------
  J: Cmaj7 Abmaj7 Cmaj7 Abmaj7 Am7 Fmaj7 Bbmaj7 E7 / a-7-5-7-|_a-8-_6-8-|a-7-a-c-|8-------|8-a-c-a-|8-6-8---|9-b-d-b-|9---7---
  A: Am7 Fmaj7 Cmaj7 G Am7 Fmaj7 Dm7 E7 / c-b-a--8|--a---..|b-a-9--7|--9---..|=1|--c---..|b-a-9-8-|7---#5-..
  B: Abmaj7 Bb Cmaj7 Cmaj7 Abmaj7 Bb E7 E7 / c---b-_a-|9-----..|c---b-a-|7-----..|=1|9--_ab---|a-9-7-9-|#5-----..

mystery_encounter_fun_and_games 168 beats=3 hall=0.9
  accordion clarinet organ.dance musicbox.three pipes tuba.three waltz waltz
  I3 | A3 B3 A4 B4
  I: C G7 C G7 / c-#b-c-|b-#a-b-|a-8-5-|7-9-b-
  A: C C G7 G7 G7 G7 C C C C F F D7 G7 C C / a--ba8|5-----|9--a97|5---..|b--cb9|7-----|a-9-8-|a---..|=1|8-----|b--cb8|d---..|d-#b-9-|b-a97-|8-----|......
  B: F F C C G7 G7 C C7 F F C A7 D7 G7 C C / d-#c-d-|b---8-|c-#b-c-|a---8-|b-9-7-|9-b-9-|a-8-a-|c-----|d-b-8-|b---d-|c-a-8-|#8-a-c-|#b-9-#b-|b-9-7-|8-5-8-|8-....

mystery_encounter_gen_5_gts 116 +4 hall=1.4
  lead flute blip.spin tines.comp glass round.synco pulse electro
  I2 | A2 B3 A4
  I: Fmaj7 G Am7 Em7 / 8---a---|9---b---|c---a---|9---7---
  A: Fmaj7 G Em7 Am7 Fmaj7 G C C / 89a--98-|9-----..|79a--97-|8-----..|=1|b-----..|a-9-8-5-|8-----..
  B: Dm7 G Cmaj7 Am7 Dm7 E7 Am7.C G / 9-8-6-9-|b-a-9---|7-8-a-7-|8-------|9-b-a-9-|7-9-#c---|c---a-8-|9-------

mystery_encounter_gen_6_gts 122 -3 hall=1.3
  flute lead guitar.strum vibes.sparkle strings picked.steady stroll drive
  I2 | A2 B3 A4
  I: C G/B Am F / c---a---|9---7---|8---a---|b---8---
  A: C G/B Am F C G/B F G / c-ca--9-|b-b9--7-|a-a8--6-|8-----..|=1|=2|8-9-b-a-|9-----..
  B: Am Em F C Am Em F G / c--ba-8-|9--87-..|b--a8-6-|5-----..|=1|9--ac-..|b-a-8-9-|9-----..

level_up_fanfare 150 +3 hall=0.5
  trumpet flute quick.pulse celesta.sparkle strings round.eights none none
  A4
  A: C.F.G.C / 589ac---

item_fanfare 138 +5 hall=0.6
  flute trumpet harp.rise celesta.sparkle strings round.steady none none
  A4
  A: F.G.C.C / b-d-c-8-a---....

minor_fanfare 132 hall=0.6
  flute oboe harp.rise celesta.sparkle warm round.steady none none
  A3
  A: F.G.C.C / 6-8-7-9-8---....

evolution_fanfare 160 +2 hall=0.5
  trumpet horn harp.ripple bell.chime strings round.steady march parade
  A4
  A: C.Ab.Bb.G C / 5-8-_a-c-9-b-9-b-|c-------

heal 138 +4 hall=0.4
  celesta musicbox harp.rise none warm round.whole none none
  A3
  A: C.F.G.C / 5-8-6-b-7-9-c---

evolution 138 hall=1.6
  singer glass blip.ripple crystal.sparkle strings growl.eights pulse electro
  A2 B3 C4
  A: Am Am F F / 6-------|8-------|8---a---|b-------
  B: G G Am Am / 9-------|b---9---|a---8---|a---d---
  C: Bb C D E / 9-b-d---|c---e---|#b---d---|#c-------
`;
