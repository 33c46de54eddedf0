/** Battles against the great ones, each with what its story sounds like. Estrava and Thorvale serve all that have none. */
export const LEGENDS = `
battle_legendary_estrava 154 +1 hall=1.3
  trumpet violin quick.chug blip.ripple strings growl.drive half rush
  I2 | A3 B3 A2 B4 A4
  I: Am C G D / a-------|c-------|9---7---|#b-------
  A: Am C G D Am C G.Em Am / a---a9ab|c---a-..|9---989a|#b---a-..|=1|c---e-..|d-c-b-9-|a-----..
  B.push: F G Am Em F G Am Am / b--b--cd|c--9--..|a--a--bc|9--7--..|=1|c--d--e-|d--c--a-|d-----..

battle_legendary_thorvale 148 -2 hall=1.7
  horn singer quick.chug crystal.sparkle choir growl.gallop ritual double
  I2 | A3 B2 A4 B4
  I: Am Em F C / 6-6-a---|7-----..|8-8-b---|c-----..
  A: Am Em F C Dm Am G Am / 6-6-a-9a|7-----..|8-8-b-ab|c-----..|d-d-c-bc|a-----..|b-b-9-79|8-----..
  B.pulse: F C G Dm F C G Am / 8-------|--9-a-c-|b-------|--a-9-..|=1|--a-c-d-|c---b-9-|a-----..

battle_legendary_harvest 126 -3 hall=1.2
  accordion violin guitar.chug lute.stabs strings picked.tresillo gallop war
  I2 | A3 B2 A4
  I: Am G Am G / 8--7--6-|7--6--5-|=1|=2
  A: Am G Am Em Am G F.G Am / 8--7--6-|7--6--5-|6-6789--|7-----..|=1|=2|8-9-b-9-|6-----..
  B: Dm Am G C Dm Am E Am / 9-b-b-a9|a--86-..|7-b-b-a9|c--a8-..|=1|=2|a-9-7-#5-|6-----..

battle_legendary_chalk 184 +2 beats=3 hall=1.6
  flute horn harp.three crystal.six strings picked.six jig jig
  I2 | A3 B2 A4
  I: Am G F G / a-a---|b-9---|8-8---|9-b---
  A: Am Am G G F C G G Am Am G G F G Am Am / a-aba8|6---..|9-9a97|5---..|8-89ab|c---a-|b-a-9-|7---..|=1|=2|=3|b---..|=5|c-b97-|6-----|......
  B: F F C C G G Am Am F F C C G G Am Am / d--dcb|a-b---|c--cba|9-a---|b--ba9|8-9---|a-----|......|=1|=2|=3|9-c---|b-c-d-|c-b-9-|a-----|......

battle_legendary_thought 84 +4 hall=3
  glass flute crystal.ripple celesta.chime choir deep.slow pulse half
  A2 B3 A3
  A: Fmaj7 Em7 Am7 Cmaj7 Fmaj7 Em7 Dm7 G / a---98--|9-----..|8---76--|7-----..|=1|9---ac--|b-----a-|9-----..
  B: Am7 Em7 Fmaj7 G Dm7 C F.Dm E7 / ..c-d-c-|9-----..|..a-b-a-|7-----..|..b-c-b-|a-----..|8-a-b-d-|#c-----..

battle_legendary_gate 118 -1 hall=1.7
  pan horn koto.pick bell.chime choir deep.synco taiko war
  I2 | A3 B2 A4
  I: Am Am F E5 / 6...6...|8...6...|4...6...|7.......
  A: Am F E5 Am Am F E5 Am / a.ba8---|b-----..|a.b87---|6-----..|=1|b.abd---|7-8-a-7-|6-----..
  B.roll: F C Dm Am F C E5 Am / b-a-b-..|a-8-a-..|d-b-d-..|a-----..|=1|=2|7-8-7-a-|a-----..

battle_legendary_bell 104 -4 hall=3
  bell horn harp.rise bell.chime choir deep.slow ritual war
  I1 | A2 B4 A3
  I: C F C G / c-------|8-------|a-------|9-------
  A: C F C G Am F Dm G / c--ba-b-|8-----..|c--ba-9-|7-----..|8--9a-c-|b--a8-..|9-b-a-9-|9-----..
  B.roll: Am Em F C Am Em F G / d-----c-|c---b-a-|b-----a-|a---9-8-|=1|=2|b---c-d-|c-----..

battle_legendary_tiger 150 hall=1
  brass pan marimba.pick lute.stabs warm picked.tresillo congas congas
  I3 | A3 B2 A4
  I: Am Bb Am Bb / a.ab.a..|9._79....|a.ab.c..|b-9-....
  A: Am Bb Am G Am Bb Bb.G Am / a.ab.a8.|9._79....|a.ab.cd.|c.9b....|=1|=2|b.ba.9_7.|6-----..
  B: Dm Dm Am Am Bb Bb G.C G / d-------|--c-b-a-|8-------|--9-a-8-|b-------|--a-9-b-|c-------|--b-9-..

battle_legendary_breath 144 +3 hall=1.8
  flute pan harp.ripple vibes.sparkle glass round.drive stroll drive
  I2 | A3 B2 A4
  I: F G Em7 Am / 89ab----|9abc----|c-a-7---|8-------
  A: F G Em Am F G C C / 89abd---|c--b9---|789ac---|a-----..|=1|c--de---|c--ba-9-|8-----..
  B.roll: Am Em F C Dm Am F G / 8-9-a--8|7-----..|6-7-8--b|a-----..|9-a-b--d|c-----..|b-a-8--b|9-----..

battle_legendary_sirens 168 -2 beats=3 hall=2.4
  singer theremin harp.three crystal.six choir deep.three glide waltz
  I2 | A3 B2 A4
  I: Am F Dm E / a-----|b-----|9-----|#c-----
  A: Am Am F F Dm Dm E E Am Am F F Bb E Am Am / a---ba|a-----|8---98|8-----|9---a9|b-----|7---87|#5---..|=1|c-----|b---cb|d-----|b---ab|9-7---|6-----|......
  B: F F C C G G Am Am Bb Bb F F E E E E / ..8ab-|d-----|..89a-|c-----|..789-|b-----|..678-|a-----|..9ab-|d-----|=1|8-----|..78a-|9-----|..#567-|#5---..

battle_legendary_pole_star 120 +5 hall=2.4
  violin flute celesta.spin musicbox.drops strings round.steady pulse drive
  I1 | A3 B2 A4
  I: C G Am F / c-------|9-------|a-------|8-------
  A: C C G G F F C G / c-------|--b-a-9-|9-------|--8-7-5-|8-------|--9-a-b-|a---9-8-|9-----..
  B: Am Em F C Dm Am F.Dm G / 8-9a--8-|7-----5-|6-78--a-|c-----..|9-ab--9-|8-----a-|b-cd--b-|c--b9-..

battle_legendary_ghost_ship 138 -4 hall=1.6
  accordion singer guitar.offbeat pipes.stabs choir tuba.oompah stomp war
  I2 | A3 B2 A4
  I: Am G Am E / a.aba---|9.9a9---|8.898---|7---#5---
  A: Am G Am Em Am G F.E Am / a.aba-8-|9.9a9-7-|8.898-6-|7-----..|=1|b.bcb-9-|8-b-7-#5-|6-----..
  B: C G Am Em F C Dm.E Am / c-c-abc-|b-9---..|a-a-89a-|9-7---..|8-8-9-b-|c-a-8---|9-b-a-7-|6-----..

battle_legendary_pillars 160 hall=1.9
  brass singer quick.chug harp.ripple choir growl.drive ritual double
  I2 | A3 B4 C2 A3 C4
  I: Am F C G / a-a-a-..|b-b-b-..|c-c-c-..|9--b--9-
  A: Am F C G Am F G Am / a-a-a-9a|b---8-..|c-c-c-bc|9---7-..|d-d-d-cd|b---8-..|c-b-9-b-|a-----..
  B.gallop: Bb C Dm Dm Bb C Dm Am / b-9--b-c|c-a--c-d|d-------|--c-b-a-|=1|=2|d-b--a-9|a-----..
  C: F G Em Am F G A A / 6-----78|9-----87|7-----9a|8-----..|8-----9a|b-----a9|#8-----9a|a-----..

battle_legendary_lakes 136 +2 hall=2.2
  flute violin harp.ripple celesta.drops glass round.steady stroll drive
  I2 | A3 B2 A4
  I: Am7 Fmaj7 Cmaj7 G / ..a98---|=1|..a97---|9-----..
  A: Am7 Fmaj7 Cmaj7 G Am7 Fmaj7 Dm7 Am / ..a98-9-|a-----..|..cba-b-|9-----..|=1|8-----..|..ba9-a-|8-----..
  B.rise: F G Em Am F G C.G C / d--c--b-|c--b--9-|9--a--7-|8-----..|=1|=2|a--9--5-|8-----..

battle_legendary_distance 128 -3 hall=2.8
  horn theremin blip.spin crystal.drops choir growl.synco pulse half
  I1 | A3 B2 A4
  I: Am Cmaj7 D F / a-------|c-------|#b-------|8-------
  A: Am C D F Am C D F / a-------|..8-a-c-|#b-------|..8-a-b-|d-------|..c-b-a-|9-----a-|8-----..
  B.roll: C G Dm Am F C Bb G / c-c-b-a-|9-----..|d-d-c-b-|a-----..|8-8-9-a-|c-----..|b-b-a-9-|9-----..

battle_legendary_yesterday 152 -1 hall=1.7
  violin horn musicbox.spin marimba.tick strings picked.octaves drip rush
  I2 | A3 B2 A4
  I: Am E Am E / a.8.a.8.|#c.7.#c.7.|a.8.a.8.|9.7.9.7.
  A: Am E7 Am Dm F C Bdim.E Am / a-a-9-a-|9-9-7-9-|8-8-7-8-|9-----..|b-b-a-b-|a-a-9-a-|9-8-7-#5-|6-----..
  B: F G Em Am F G Am Am / 8---bab-|9---cbc-|7---a9a-|8-----..|=1|=2|a---dcd-|a-----..

battle_legendary_glacier 92 -5 hall=3
  horn brass crystal.roll bell.chime choir growl.synco ritual half
  I1 | A2 B4
  I: Am Em / 6-------|3-------
  A: Am Em F C Dm Am F.G Am / 6-----7-|3-----..|4-----6-|5-----..|6-----8-|a-----8-|b---9---|8-----..
  B: F G Am C F G Em.G Am / b-a-b---|c-b-c---|d-c-a---|c-----..|=1|=2|a---9-7-|6-----..

battle_legendary_ages 168 +1 hall=1
  trumpet pan guitar.gallop marimba.pick strings picked.gallop gallop double
  I3 | A3 B2 A4
  I: Am G F G / a.aab...|9.99a...|8.889...|9.99abc-
  A: Am G Am C F C G Am / 6.66789-|9-7-5-..|6.66789a|c-a-8-..|b.bba98-|a-8-5-..|7.7789b-|a-----..
  B.chug: C G Am F C G F Am / c--c--ba|9--9--..|a--a--98|8--6--..|=1|b--b--..|b--b--ab|a-----..

battle_legendary_winds 156 +4 hall=1.2
  flute clarinet marimba.tick pizzicato.push strings picked.synco stroll rush
  I3 | A3 B2 A4
  I: Am D Am D / a(9a)b(ab)c-..|#b--a9-..|=1|d--#ba-..
  A: Am D F C Am D G Am / a(9a)b(ab)c---|#b--a9---|8(78)9(89)b---|a-8-5---|=1|#b--ad---|c-b-9-7-|a-----..
  B: G F Am G F Em Dm G / .b.b.a9-|.a.a.98-|.c.c.ba-|9-----..|.d.d.cb-|=3|=1|7-9-b-..

battle_legendary_city_dream 112 -2 swing=0.1 hall=2.2
  vibes lead tines.comp crystal.drops choir slap.funk lofi city
  I1 | A3 B2 A4
  I: Fmaj7 E7 Am7 Gm7 / a-------|#c-------|c-------|b-------
  A: Fmaj7 E7 Am7 Dm7 Fmaj7 E7 Am7 C7 / a--8-.89|a--9--7-|8--6-.68|9--8--6-|=1|#c--a--9-|c--a-.8a|_7-----..
  B: Bbmaj7 Am7 Dm7 G7 Fmaj7 Em7 Dm7 E7 / ..9-a-b-|c---a-..|..8-9-a-|b---9-..|..c-a-8-|9---7-..|..a-9-8-|7---#5-..

battle_legendary_wilderness 140 -3 hall=1.3
  pan brass marimba.pick kalimba.spin warm growl.tresillo congas war
  I2 | A3 B2 A4
  I: Am Am C D / 6-8-9...|a-98-6..|8-9-a...|#b-----..
  A: Am Am C D Am C G Am / 6-8-9...|a-98-6..|8-9-a...|#b-a9-6..|a-c-d...|c-a9-8..|9-a-b-9-|a-----..
  B: F G Am C F G Am Am / b--b--b-|b--c--9-|a--a--a-|a--c--8-|d--d--d-|c--c--b-|a--c--a-|d-----..

battle_legendary_tragedy 146 -1 hall=1.8
  violin singer quick.chug harp.ripple strings growl.drive parade double
  I1 | A3 B2 A4
  I: Am F Dm E / b-a-----|9-8-----|a-9-----|6-#5-----
  A: Am F Bdim E Am F Bdim.E Am / b-a---8-|9-8---6-|a-9---7-|6-#5---..|=1|9-8---b-|a-9-8-7-|6-----..
  B.push: Dm Am Bdim Am F C B7 E / d---b---|c---a-..|b---9---|a---8-..|8--9a-b-|c--ba---|#9--a#b-a-|a-----..

battle_legendary_comedy 146 -1 hall=1
  trumpet clarinet guitar.offbeat marimba.push accordion tuba.steady skip parade
  I3 | A3 B2 A4
  I: C A7 D7 G7 / b.a.a...|9.#8.#8...|a.9.9...|8.7.7...
  A: C F Dm G C F D7.G7 C / b.a.a.8.|9.8.8.6.|a.9.9.b.|8.7.7.5.|=1|=2|a-9-8-7-|8---8...
  B.strum: F C G C F C D7 G / dcba9-8-|5---c...|cba98-7-|8---a...|=1|=2|#b-a-9-#b-|c---....

battle_legendary_acts 134 +3 hall=1.2
  clarinet violin pizzicato.push harp.rise strings upright.walk skip parade
  I3 | A3 B2 A4
  I: C E7 Am G / 5-#56-8-.|7---....|8-78-a-.|9---....
  A: C E7 Am F C E7 F.G C / 5-#56-8-.|7-----..|8-78-a-.|b--a8-..|=1|#c-----..|b-a-9-7-|8-----..
  B: Am E Am G F C D7 G / a-ac--a-|#c-#c---..|d-dc--a-|b-b---..|8-8b--8-|a-a---..|#b-a-9-a-|9-----..

battle_legendary_garden 116 +5 hall=2
  oboe violin harp.rise celesta.sparkle strings round.steady brushes drive
  I1 | A2 B4 A4
  I: C Em F G / 5-6-8---|7---....|6-8-a---|9---....
  A: C Em F C C Em F.G C / 8--9a-9-|7---..5-|6--78-a-|5-----..|=1|9--ac-..|b-a-9-7-|8-----..
  B: F C G Am Dm Am F G / ..d-c-b-|a--98-..|..c-b-a-|8-----..|..b-a-9-|c--ba-..|b-a-8-b-|9-----..

battle_legendary_endless_ball 186 -2 beats=3 hall=1.8
  violin theremin quick.dance harp.three choir upright.step waltz glide
  I2 | A3 B2 A4
  I: Am Dm E E / a-8-a-|b-9-b-|#c-9-#c-|7-----
  A: Am Am E E E7 E7 Am Am Dm Dm Am Am B7 E Am Am / a-#9a8-|6---..|7-#67#5-|7---..|9-#89b-|9---7-|8-78a-|a---..|d-#cdb-|9---..|=1|=2|#b-a-#9-|a-9-7-|6-----|......
  B: C C G G G7 G7 C C F F C C D7 D7 G G / c-----|a-b-c-|9-----|7-8-9-|b-----|9-a-b-|a-----|......|d-----|b-c-d-|c-----|a-b-c-|#b-----|9-a-#b-|c-----|b-9-..

battle_legendary_vault 110 -5 hall=1.4
  brass horn clav.push steelpan.tick warm growl.synco factory factory
  I2 | A3 B2 A4
  I: Am C D F / 6.68....|8.8a....|9.9#b....|b-a-8-..
  A: Am C D F Am C Bb Am / 6.68.6..|8.8a.8..|9.9#b.9..|b-a-8-..|=1|=2|b-9-_7-9-|6-----..
  B.stabs: F F C C Dm Dm G G / 8-----9a|b-----..|c-----ba|a-----..|9-----ab|d-----..|c-----b9|7---9-..

battle_legendary_visitors 150 +2 hall=1.6
  theremin thin blip.spin clav.stabs glass rubber.octaves electro breaks
  I3 | A3 B2 A4
  I: C Ab E C / 8.8.a...|8.8._a...|7.7.#5...|8-----..
  A: C Ab E C C Ab Bb.F C / 8.9.a.c.|_a---8-..|7.7.#5.7.|8-----..|c.d.c.a.|_a---c-..|9.b.d.b.|c-----..
  B: C B C B C B F.C G / c---a---|#b---#9---|c---a-c-|#b-----..|d---c-a-|#b---e-..|b---a-8-|9-----..

battle_legendary_noon 148 +4 hall=1.5
  brass trumpet quick.push harp.ripple strings picked.drive parade rush
  I2 | A3 B2 A4
  I: C D F G / c-------|#b---d---|b---8---|9---b---
  A: C D F C C D F.G C / 8--8a--8|9--9#b---|b--ba--8|c-----..|=1|#b--#bd---|d-b-c-9-|8-----..
  B.pulse: Am Em F C Dm Am F.Dm G / d-c-a---|c-a-7---|b-a-8---|a-9-5---|9-a-b---|a-b-c---|b-c-d---|c-----..

battle_legendary_midnight 148 -4 hall=2
  singer horn tines.push crystal.ripple choir growl.drive pulse double
  I2 | A3 B2 A4
  I: Am Bb F E / a-------|b---9---|b---8---|7---9---
  A: Am C/G Fmaj7 Em Am C/G Bb Am / a-----98|5---8---|=1|7-----..|=1|c---a---|b---a-9-|a-----..
  B.pulse: Dm G C F Dm G Am Am / .9.9.ab-|9-----..|.8.8.9a-|8-----..|.b.b.cd-|b-----..|.a.a.cd-|a-----..

battle_legendary_prism 160 +1 hall=2
  crystal violin blip.ripple celesta.spin glass round.octaves electro double
  I2 | A3 B2 A4
  I: Am Am E G / 6789a...|=1|#56789...|9---....
  A: Am C E G Am C F.G Am / 6789a-8-|89abc-a-|#56789-7-|9-----..|=1|=2|d-c-b-9-|a-----..
  B.roll: F A Dm F G E Am Am / 8---ba8-|a---#8-..|9---ba9-|8-----..|b---cb9-|#c---7-..|8-9-a-c-|a-----..

battle_legendary_island 124 -1 hall=1.3
  steelpan singer marimba.pick kalimba.drops choir picked.tresillo samba congas
  I2 | A3 B2 A4
  I: C Dm C G / c--a--8-........|9--8--6-........|=1|9-b-c-..
  A: C Dm C G C Dm F C / c--a--8-a-9-8---|9--8--6-9-......|c--a--8-a-b-c---|9---------......|=1|=2|b--a--8-b-a-9---|8---------......
  B: Am F C G Am F C.G C / a-a-89a-|8-----..|c-c-abc-|9-----..|d-d-cbc-|b-----..|a-8-9-7-|8-----..

battle_legendary_king 100 +2 hall=2.2
  horn brass harp.rise bell.chime choir growl.synco march parade
  I1 | A2 B3 A4 B4
  I: C G F G / 5-------|2-------|4-------|7-------
  A: C F/C G/C C C F G C / 5--58-9-|8-----6-|7--79-a-|8-----..|=1|b-----a-|9--9a-b-|c-----..
  B.roll: Am Em F C Ab Bb C.G C / d-----cb|a---9-7-|b-----a9|8---5-..|8-8-_a-c-|9-9-b-d-|c-------|......5-

battle_legendary_moor 118 -2 hall=1.9
  pan violin guitar.gallop harp.ripple strings deep.synco jig war
  I1 | A3 B2 A4
  I: Dm C Dm C / 9-------|8-------|d-------|c-------
  A: Dm C Dm Am Dm C C Dm / 6-9-9a9-|8-a-98..|9-b-ba9-|a-----..|=1|=2|c-a-98a-|9-----..
  B.strum: F C Dm Am F C Am.C Dm / d-dcb-..|c-cba-..|b-ba9-..|8-----..|=1|=2|a-bca-8-|9-----..

battle_legendary_wolves 170 -3 hall=1.4
  trumpet lead crunch.chug steelpan.tick strings growl.drive half double
  I3 | A3 B2 A4
  I: Am F G Am / 6a------|8b------|79------|a-----..
  A: Am F G Am Am F G Am / 6a------|--b-a-8-|59------|--a-8-6-|=1|--b-c-d-|c-b-9-b-|a-----..
  B.push: F C G Am F C G Am / b.bab.8.|a.a9a.8.|9.989.7.|8---a---|=1|=2|9.9ab.c.|d-----..

battle_legendary_paradox 162 hall=1.2
  thin pan blip.spin marimba.pick glass rubber.rush breaks rush
  I3 | A3 B2 A4
  I: Am Am Bb Bb / aa.a....|=1|bb.b....|bb.b.a.9
  A: Am Am Bb Bb Am Am F Am / aa.a.9.8|9.......|bb.b.a.9|_7.......|=1|a...c...|bb.a.8.b|a-----..
  B.ripple: Dm F Am C Dm F Bb G / 9--9b--9|8--8b---|a--a8--a|c--ca---|d--db--9|b--b8---|9--9_7--9|b-9-....

battle_legendary_last_page 176 -2 hall=2
  singer brass quick.chug pipes.ripple choir growl.drive ritual double
  I2 | A2 B3 A4 B2 A3 B4
  I: Am E F E / 6-------|#5-------|b-------|#c-------
  A: Am E7 F C Dm Am Bb Am / 8-78--a-|9-89--7-|8-78--b-|a-----..|9-89--d-|c-bc--a-|b-ab--9-|a-----..
  B.gallop: F G Am Em F G Am Am / b---d---|c---b-9-|a---c---|9--87-..|=1|c---d-e-|d---c-a-|d-----..
`;
