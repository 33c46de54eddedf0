/** The villain teams: their grunts, admins and bosses. */
export const TEAMS = `
battle_corvax_grunt 132 -2 hall=0.8
  clarinet brass quick.push pizzicato.offbeat warm upright.walk funk battle
  I3 | A3 B4 A2 B4
  I: Am D7 / 6.7.8.#8.|9-----..
  A: Am D7 Am E7 Am D7 Bb Am / 6.7.8.#8.|9-----..|8.7._7.6.|#5-----..|=1|9-#b-9-..|b-a-9-_7-|6--.689a
  B: Dm Am Dm Am Bb F E7 E7 / b.b.a9..|8-6-....|=1|a-8-....|9.9.ab..|c-b-8-..|7.7.9a..|#c-----..

battle_corvax_boss 126 -4 hall=1.2
  brass clarinet crunch.chug quick.push choir growl.synco menace half
  I2 | A3 B2 A4
  I: Am Am Am.A7 Dm / 6-------|7-------|8---#8---|9-----..
  A: Am Am.A7 Dm E7 Am Am.A7 Bb Am / 6---7---|8---#8---|9-----ab|9-7-#5-..|=1|=2|9-b-a-9-|8-6-....
  B.push: Dm Am Dm Am Bb F B7 E / b--ba-9-|a--a9-8-|b--bc-d-|a-----..|d--dc-b-|b--ba-8-|#b-a-#9-7-|7-----..

battle_undessa_pyrelle_grunt 144 +1 hall=0.9
  chip brass quick.chug steelpan.tick strings picked.drive pulse drive
  I3 | A3 B4 A2 B4
  I: Am G / (aba)8-6-...|(bcb)9-7-...
  A: Am F G Am Am F G Am / (aba)8-6-...|8-9-a-b-|(bcb)9-7-...|a-----..|=1|=2|c-b-9-7-|8--.8567
  B: F C G Am F C G G / 8----9ab|c-----..|7----89b|a-----..|=1|c----dcb|9-b-c-b-|9-----..

battle_undessa_pyrelle_boss 138 -1 hall=1.4
  brass singer quick.chug crunch.stabs choir growl.gallop ritual war
  I2 | A3 B4 A2 B4
  I: Am G/A F/A Am / 8--9a---|b--a9---|8--9a--b|a-----..
  A: Am G/A F/A Em Am G/A F Am / 8--9a--9|b--a9---|8--9a--b|7-----..|=1|b--cd---|d--cb--a|a-----..
  B.gallop: C G Am F C G Dm Am / c-------|--b-9-b-|a-------|--b-8-b-|=1|--b-c-d-|d---b-9-|a-----..

battle_voidrune_grunt 136 hall=1.2
  thin theremin blip.spin clav.comp glass rubber.funk electro funk
  I3 | A3 B4 A2 B4
  I: Am D / 6-76-78-|9--86...
  A: Am D Am D C G F Am / 6-76-78-|9--86...|=1|#b--96...|a-9a-9c-|b--97...|8-78-79-|a--ca-9-
  B: F F D D Bb Bb G.Dm G / 8-------|--a-b-c-|d-------|--c-#b-a-|9-------|--b-a-9-|b-------|--a-9-..

battle_voidrune_admin 142 +2 hall=1.4
  theremin thin blip.ripple crystal.drops choir rubber.octaves electro drive
  I3 | A3 B4 A2 B4
  I: Am Bb/A / a-9-8-..|b-a-9-..
  A: Am Bb/A C/A Bb/A Am Bb/A D/A Am / a-_a9--8-|b-a9--_7-|c-_cb--a-|9---_7---|=1|=2|d-c#b--a-|a---..a-
  B: Dm Em F G Dm Em F G / ..b-a-9-|..c-b-a-|..d-c-b-|c--b9---|=1|=2|d-b-8-b-|9---....

battle_voidrune_boss 150 -3 hall=2
  singer theremin blip.ripple pipes.stabs choir growl.drive ritual double
  I2 | A3 B4 A2 B4
  I: F G/F F G/F / a-------|b-------|a---b---|c---9---
  A: Fmaj7 G/F Em Am Fmaj7 G/F Dm Am / a---b-a-|b-----9-|7---9-a-|8-----..|=1|c-----b-|d---c-b-|a-----..
  B.spin: Am Am C C D D F G / .68.89a-|a-----..|.58.9ac-|c-----..|.69.a#bd-|d-----..|d-c-b-a-|c--b9-..

battle_voltaine_grunt 140 +2 hall=1
  koto trumpet nylon.spin pipes.stabs strings picked.steady parade drive
  I3 | A3 B4 A2 B4
  I: Am E7 / a-a-(bab)a8-|7---#5-..
  A: Am E7 Am Dm Am E7 Am.E7 Am / a-a-(bab)a8-|7---#5-..|8-8-(989)86-|9---6-..|=1|=2|8-6-7-#5-|6--.6-89
  B: C G C G F C Dm E / c-abc-8-|9---7-..|c-abc-a-|9-----..|d-bcd-b-|=3|b-9ab-9-|#c-----..

battle_voltaine_boss 146 -2 hall=1.7
  pipes brass quick.chug koto.spin choir growl.drive parade rush
  I2 | A3 B4 A2 B4
  I: Am G F E / 6-78----|7-89----|8-9a----|7-#5-7-..
  A: Am G F E Am G F.G Am / 6-78--7-|7-89--8-|8-ab--a-|7---#5---|8-9a--9-|9-ab--a-|b-8-c-9-|a-----..
  B.push: Dm Am Dm Am Bb F Dm.E Am / d---c-b-|a-----..|b---a-9-|8-----..|9---a-b-|b---a-8-|b-a-#c-e-|d-----..

battle_galveric 130 -3 hall=2
  pipes violin pipes.ripple bell.chime choir growl.synco menace war
  I1 | A3 B2 A4
  I: Am Dm E E / a---8---|9---b---|#c-------|7-------
  A: Am F Dm Bb C F Bdim E / a--98--7|6-----..|b--a9--8|_7-----..|c--ba--9|8-----..|9---b-a-|#c-----..
  B.rise: Dm Am E7 Am Dm Am B7 E / b-----a9|a-----98|9-----87|8-----..|d-----cb|c-----ba|#b-a-#9-a-|a-----..

battle_blazeran_grunt 128 +3 hall=0.8
  lead brass clav.comp crunch.push warm slap.funk funk electro
  I3 | A3 B4 A2 B4
  I: Am Am / 6..89.8.|6..89a..
  A: Am Am C C D D F.C G / 6..89.8.|6.......|8..9a.9.|8.......|9..a#b.a.|9...6...|b..ba.8.|9-7-....
  B: F G Am Am F G F.Dm G / 8.8.89ab|c---9-..|8.8.89ac|d---a-..|=1|=2|d.d.dcba|9-b-c-..

battle_blazeran_boss 136 hall=1.2
  brass lead crunch.chug clav.stabs choir growl.synco half rock
  I3 | A3 B4 A2 B4
  I: Am C D F / 6..6..6.|8..8..8.|9..9..9.|b---8-..
  A: Am C D F Am C D G / 6..89---|a--98---|9..a#b---|b--a8---|a..cd---|c--ba---|d--#ba-9-|9-----..
  B.push: F G Am Em F G A A / .ddc-b--|.ccb-9--|.aa9-8--|7-----..|=1|=2|.aa9-#8--|a-----..

battle_zephrel_grunt 100 -1 swing=0.16 hall=0.8
  thin clarinet clav.comp steelpan.offbeat warm slap.funk breaks breaks
  I3 | A3 B2 A4
  I: Am7 D7 / a-a-8---..9-a---|..9-6-..........
  A: Am7 D7 Am7 D7 F7 F7 E7 E7 / a-a-8---..9-a---|..9-6-..........|=1|..#b-9-..........|b-b-8---..9-_a---|..8-6-..........|9-9-7---..8-9---|..7-#5-..........
  B: Dm7 Am7 Dm7 Am7 Bb F7 E7 E7 / ..9ab-9-|8---....|..9ab-d-|c---....|..d-c-b-|8---6-..|..7-9-a-|7-----..

battle_zephrel_boss 108 -3 swing=0.1 hall=1
  brass thin crunch.push clav.comp choir growl.funk breaks half
  I3 | A3 B2 A4
  I: Am Am F7 E7 / 6-------|--8-9-8-|b-------|7---#5-..
  A: Am7 Am7 F7 F7 Dm7 Am7 Bb E7 / (9a)----898|6-----..|(ab)----898|6-----..|(cd)----bab|a-----..|9-b-a-9-|#5-7-....
  B.comp: Dm Am Dm Am Bb F C.F G / 9-9-b-a9|a-8-....|9-9-b-cd|c-a-....|d-b-9---|b-a-8---|a-9-8---|9---....

battle_gravix_grunt 140 +4 hall=1
  chip vibes tines.push blip.ripple glass round.synco electro drive
  I3 | A3 B4 A2 B4
  I: C D / c-c-....|#b-a-....
  A: C D C D F C Bb.Dm G / c-c--#b-a|#b-a---..|c-c--#b-c|d-----..|b-b--a-8|a-8---..|9-9--b-9|c-----..
  B: Am Em F C Dm Am F.Dm G / .a.9.8.a|.9.8.7--|.8.7.6.8|.7.6.5--|.9.a.b.d|.c.b.a--|.b.a.8.b|c-----..

battle_gravix_admin 134 +1 hall=1.3
  vibes theremin crystal.roll tines.push choir round.drive pulse drive
  I2 | A3 B4 A2 B4
  I: C E / a--ba---|#c---7-..
  A: C E Am F C E F.G C / a--ba-8-|7-----..|8--98-6-|a--b8---|=1|#c-----..|b-a-9-7-|8-----..
  B: Ab Eb Bb F Ab Eb Bb G / 8---_a-8-|_7---5-..|9---b-9-|8-----..|_d---c-_a-|_7---_a-..|9-b-_e-d-|c--b9-..

battle_gravix_boss 176 -2 beats=3 hall=1.8
  violin singer crystal.three musicbox.dance choir growl.three waltz glide
  I2 | A3 B4 A2 B4
  I: Am F E E / a---d-|b---8-|#c-----|7-----
  A: Am Am F F Dm Dm G G Am Am F F Bb E Am Am / a--98-|a-----|b--a8-|6-----|9--ab-|d--cb-|c--b9-|7---..|=1|=2|=3|b---..|9--ab-|a-9-7-|6-----|......
  B.dance: C C G G Dm Dm Am Am F F C C G G G G / c-ca8-|a-----|b-b97-|9-----|d-db9-|b-----|c-ca8-|a---..|d-dcb-|8-----|c-cba-|5-----|7-79b-|c---d-|c-b-9-|9---..

battle_trusthal_grunt 132 hall=0.9
  trumpet chip clav.push guitar.offbeat strings picked.steady march drive
  I3 | A3 B4 A2 B4
  I: C G / 5.5.5678|9.9.9...
  A: C C F C G Am F.G C / 5.5.5678|8-5---..|6.6.6789|a-8---..|9.9.9ab9|c-a---..|b-8-9-7-|8-..5-89
  B: Am E7 Am E7 F C D7 G / a-98--6-|7-----..|a-98--d-|#c-----..|b-a8--b-|a-98--5-|a-9#b--a-|9---....

battle_trusthal_boss 140 -2 hall=1.5
  horn brass quick.chug guitar.chug choir growl.drive parade war
  I2 | A3 B4 A2 B4
  I: Am C G Dm / 6.6.678a|c-----..|7.7.789b|9-----..
  A: Am C G Dm Am C Dm Am / 6.6.678a|c-a---..|7.7.789b|9-b---..|=1|=2|d-b-9-b-|a-----..
  B.pulse: F C G Am F C Bb G / b---a-8b|c-----..|9---8-79|a-----..|=1|=2|d---c-bd|c-----..

battle_faelyn 146 +3 hall=1.1
  flute chip harp.ripple clav.push strings picked.synco half drive
  I3 | A3 B4 A2 B4
  I: C G / c-(cdc)a-8-.|9-(9a9)7-5-.
  A: C Am F G C Am F.G C / c-(cdc)a-8-.|a-----..|b-(bcb)8-6-.|9-----..|=1|d-c-a-..|b-a-9-7-|8-----..
  B: Am Em F C Dm Am D7 G7 / ..6789a-|9--87-..|..6789b-|a--98-..|..9abcd-|c--ba-..|#b-a-9-a-|b---9-..

battle_astrelle_grunt 138 +1 hall=0.9
  thin lead crunch.chug blip.offbeat warm growl.eights half rock
  I3 | A3 B4 A2 B4
  I: C Bb / 8-8-9-a8|_7---9---
  A: C C F F Am Am G G / 8-8-9-a8|5-....5-|8-8-9-ab|8-....8-|a-a-c-d-|c-a-....|b-9-7-9-|9-....5-
  B: F G C Am F G C C / .bb-.ab-|c-9-....|.cc-.bc-|d-a-....|=1|=2|.cc-a-9-|8-----..

battle_astrelle_admin 150 -3 hall=1
  lead thin crunch.chug blip.spin choir growl.drive electro double
  I3 | A3 B4 A2 B4
  I: Am F / ..adcdca|b---8-..
  A: Am F C G Am F Dm Am / ..adcdca|b-----..|..8cbcba|9-----..|=1|=2|..9badcb|a-----..
  B: C D F C C D F G / 8-c-b-c-|a---9-..|8-b-a-b-|c---a-..|=1|d---#b-..|d-c-b-a-|9-b-c-..

battle_astrelle_boss 132 +5 hall=1.8
  violin lead tines.push crystal.sparkle strings round.drive electro rock
  I1 | A3 B2 A4
  I: Cmaj7 Am7 Fmaj7 G / a-------|c-------|a---8---|9-------
  A: C Em F Fm C Am Dm G / .cbac---|.ba97---|.a98b---|.b_a8----|=1|.cbad---|.dcb9-b-|9-----..
  B.strum: Am Em F C Dm Am F.Dm G / d-ca--..|c-97--..|b-a8--..|a-85--..|9-ab--d-|c-ba--..|8-ab--d-|c--b9-..
`;
