/**
 * What other forms change: a species, then for each of its forms the key and the words that it adds. `bare` takes off
 * what the plain form wears.
 */
export const FORMS = `
3    | mega tower@shoulders*0.9 flower@neck~trim battlement@crown*0.8 girth:1.2
7    | mojing glasses~dark hues:denim+white+coal+amber eyes:calm
9    | colossize lighthouse@nape*1.4~accent anchor@left
15   | mega bladewings*1.2~accent rapier@left spike@shoulders feathers@crown*1.3
25   | partner bow@crown*0.8 | cosplay collarbow~accent hat@crown | cosplay-rock guitar@right quiff@crown~dark spikecollar | cosplay-belle skirt~accent crown@crown*0.8 beads | cosplay-star mic@right star@crown collarbow~accent | cosplay-scholar glasses~dark stack@left~trim cap@crown | cosplay-wrestler belt~accent cape~accent bandana~trim | colossize lantern@crown*1.4 spark@shoulders
33   | mega armour shield@chest~trim feathers@crown girth:1.15
52   | colossize coin@back*1.4 drum@shoulders*1.2
69   | mega kitewings*1.5~trim ribbons sail@back*1.3 | mega-z hues:navy+silver+lemon+coral bolt@back kitewings*1.5 spark@shoulders glow:gold
71   | mega mushroom@shoulders*1.3 flower@around~trim hat@crown*1.5 moss
89   | colossize tower@crown*1.5~body flag@shoulders~accent
94   | colossize cake@crown*1.5 pie@shoulders
95   | sj skin:metal hues:steel+silver+rust+coal bars@back*1.2 gear@shoulders~trim
103  | colossize anvil@crown*1.5 flame@shoulders*1.4 glow:fire
106  | green hues:leaf+butter+white+scarlet | blue hues:navy+ice+white+lemon
113  | mega chalkwing
114  | sky bare sprout@crown*1.6 angelwings*1.2 flower@hands~accent halo@above
117  | mega leafwings*1.5 flower@back~trim pipes@chest ribbons
120  | mega firemane*1.3 lantern@shoulders*1.1 feathers@crown*1.3 hay*1.2
123  | mega glass@shoulders*1.1 wave@back ring@head*1.1~trim
127  | colossize butterflywings*1.2 knot@around
133  | partner bandana~trim hues:fawn+cream+brown+azure | colossize house@top*1.3 tail:squirrel
142  | mega moon@top*1.4 hammer@left*1.3 star@around
143  | xr hues:ice+white+azure+scarlet snow@around~pale crystal@back~accent | colossize tree@back*1.6 tree@shoulders
149  | gala hues:crimson+blush+gold+white flower@crown | starlit hues:teal+foam+silver+lemon moon@crown | mega needle@shoulders*1.5 butterflywings*1.3~pale star@back | mega-gala hues:crimson+blush+gold+white needle@shoulders*1.5 butterflywings*1.3 flower@back~trim | mega-starlit hues:teal+foam+silver+lemon needle@shoulders*1.5 butterflywings*1.3 moon@shoulders
150  | mega-x resolve hues:ivory+white+gold+crimson eyes:fierce mouth:pout | mega-y afterthought glow:violet eyes:merry | kj resolve hues:slate+white+scarlet+gold eyes:glow firemane*1.7 glow:fire | kjy afterthought hues:indigo+lavender+gold+pink eyes:glow glow:pink
152  | mega mask@crown*1.6 spike@shoulders horns:crescent girth:1.2
154  | mega spark@back sun@above*1.3 feathers@crown*1.4
159  | mega tower@crown*0.9~body lantern@shoulders*1.3 backflames
164  | mega finwings*1.4~accent ring@head*1.2~trim mane~trim
166  | mega cloud@shoulders*1.4 bolt@back horns:ram fog
169  | mega parcel@shoulders*1.2 crystal@back~pale feathers@crown girth:1.15
171  | mega cape~trim horns:crescent ring@head~trim flame@hands | colossize moon@above*1.5 wisps
172  | striped marks:stripes hues:amber+cream+coal+scarlet
180  | mega bolt@back*1.3 horns:prongs bell@shoulders spark@crown*1.2
191  | mega crown@crown*1.2 horns:none cup@shoulders~pale armour
193  | mega umbrella@shoulders*0.9~body bladewings~accent wisps
197  | mega flower@back*1.2 smoke@shoulders~pale bottle@shoulders*0.8 ears:huge girth:1.2
207  | two-segment mouth:teeth | three-segment girth:1.25 bugle@shoulders ribbons*0.6
210  | mega eye@back*1.2~pale horns:crescent firemane ring@around*0.5~trim
215  | mega crystal@neck~accent crystal@back*1.4~pale angelwings*0.8
222  | amber hues:amber+butter+copper+azure | cobalt hues:cobalt+ice+rose+white
225  | female cup@right bow@crown*1.1 hues:lavender+white+rose+gold | mega lantern@shoulders*1.3 angelwings*1.2 bottle@around
228  | mega mast@shoulders*1.3~pale cannon@hands*1.1 flag@crown
231  | mega lighthouse@crown*1.3 brazier@back coral@shoulders
234  | mega bolt@back*1.3 cloud@shoulders wave@around*0.8
242  | mega thorn@back*1.6 leafwings*1.3 crown@crown*1.2 flower@shoulders*1.3 | colossize hedge*1.2 flower@around*1.3
245  | school girth:1.5 spike@back*1.4 fin@back~accent mask@crown*1.2
251  | mega butterflywings*1.5 letter@around*1.1 flower@shoulders hair~accent
256  | mega surf ring@head~trim orb@around~trim armour
262  | mega vent@back*1.3~body smoke@around~pale horns:ram girth:1.2
264  | mega harp@shoulders*1.4 horns:crescent armour girth:1.15
266  | mega curtain@shoulders*1.5 spike@back*1.3 veil~accent
267  | mega drum@shoulders bell@around horns:crescent girth:1.2
272  | mega crystal@back*1.4 crown@crown*1.2 finwings
279  | mega mast@shoulders*1.2~pale cannon@chest horns:crescent chain
283  | mega hair*1.5 ring@head*1.2~trim mask@around bladewings~accent
296  | colossize house@top*1.6 tower@nape
299  | colossize lighthouse@shoulders*1.6 floe@under*1.4
308  | silent bare eyes:merry | mega gear@shoulders*1.3~trim clock@crown*1.2 spikeshell~body
310  | mega cape~trim card@around*1.1 star@crown*1.2 ruff
314  | colossize palm@shoulders*1.4 house@nape
324  | blue hues:azure+white+lilac+pink | lime hues:lime+white+butter+rose
325  | blue hues:azure+white+lilac+pink | lime hues:lime+white+butter+rose
327  | mega rock@back*1.3 spike@crown*1.2 palm@top*0.8 girth:1.2
330  | mega gale
331  | mega indraught
335  | core hues:gold+butter+scarlet+white glow:fire firemane*1.5 | shell hues:slate+silver+steel+gold shield@hands*1.8~accent | tail comet glow:blue
336  | origin ghostwreck hues:bone+ivory+teal+night
342  | mega flower@neck*1.3~trim daisy@shoulders*1.4 snow@around~pale
345  | mega-x hues:coal+soot+azure+ice glow:blue horns:swept batwings*1.3 | mega-y sunburst@head lantern@shoulders*1.2 crest@crown | colossize lantern@crown*1.6
348  | mega wheel@shoulders*1.6~accent propeller@back~trim wave@around*0.7
351  | sunny hues:lemon+white+orange+scarlet bare wool*0.6 glasses~dark straw@crown | rainy hues:azure+white+navy+lemon umbrella@top*1.1~trim drop@around*0.7 | snowy hues:frost+white+scarlet+pine nightcap@crown scarf~accent snow@around~pale
356  | mega crystal@around*1.2~accent crown@crown*1.2 ring@head~pale angelwings
362  | mega crystal@neck*1.2 horns:spiral crystal@back*1.4~accent
368  | mega card@back*1.3 eye@brow~trim ring@around*0.5~trim
371  | mega drill@crown*1.4 wheel@shoulders~trim chimney@back~body | mega-z hues:coal+silver+azure+lemon bolt@back*1.3 drill@crown*1.4 spark@shoulders glow:blue
377  | mega stove@shoulders backflames*1.2 chain horns:bull
382  | mega skywheel horns:antlers
383  | primal deluge hues:pine+foam+pearl+white eyes:fierce
384  | primal moltenroot hues:ash+clay+amber+coal glow:fire
389  | mega sun@shoulders*1.2 rock@around*1.3~body horns:crescent
393  | mega skull@shoulders*1.3 bone@around*1.3 batwings~pale flame@crown
408  | mega tower@shoulders~body wave@hands horns:crescent spike@back
411  | sandy hues:sand+cream+tan+white bubble@crown~pale | trash hues:steel+silver+rust+lime screw@crown bottle@nape
412  | sandy bare hues:sand+cream+tan+white rock@back scarf~trim straw@crown | trash bare hues:steel+silver+rust+lime scarf gear@back~trim bottle@crown battery@nape
421  | overcast hues:mauve+ivory+sage+lemon eyes:calm cloud@above~pale | sunshine sun@above sprout@hands
433  | heat brazier@under*1.2 hues:orange+butter+scarlet+coal glow:fire | wash lantern@under*1.2 hues:azure+white+aqua+navy glow:blue | frost icicle@around hues:ice+white+azure+navy glow:frost | fan kitewings*0.9~trim hues:sky+white+silver+rose tail:string | mow glasswings leaf@crown hues:lime+butter+leaf+coal glow:green
438  | mega beard*1.6 eye@brow*1.2~trim orb@back~trim satellites~trim
444  | origin horizon hues:aqua+white+violet+gold
445  | origin dialwyrm hues:silver+white+azure+gold
447  | mega keyring
455  | mega ribbons*1.4 star@back*1.2~pale horns:antlers
459  | mega belt*1.2~trim medal@shoulders cape~trim grass@shoulders*1.3
465  | mega nozzle@back*1.3~accent wave@shoulders drop@crown*1.3
467  | trance eyes:merry flame@around backflames*0.8
469  | colossize bottle@shoulders*1.4 crate@rump*1.2 smoke@back~trim
473  | no-vacancy hues:navy+aqua+lime+pink eyes:calm | colossize board@shoulders*1.6 star@crown*1.5
478  | mega icicle@shoulders*1.3 crystal@crown*1.2 door@back armour
490  | mega angelwings~body sword@right*1.4~pale crown@crown stump@under*1.2~body
495  | colossize bars@shoulders*1.5 anchor@tail
504  | mega crown@crown*1.2 cape spike@shoulders~trim hammer@left*1.3
523  | right hues:teal+foam+rose+lemon
527  | mega bulb@shoulders*1.3 horns:bull bolt@back*1.3 plug@hands*0.8
528  | incarnate tie~accent | therian bare heron/spread head:cat hair*1.2 cloud@back~pale wisps glow:blue
529  | incarnate cap@crown | therian bare lion/leap head:cat firemane cloud@feet~pale sun@top glow:fire
530  | incarnate cap@crown | therian bare bear/prowl head:bear rock@back~body fog~trim veil
531  | incarnate cap@crown | therian bare wolf/leap head:wolf crystal@back~accent snow@around~pale scarf*1.2
532  | surge bolt@back*1.2 hues:silver+white+lemon+azure glow:gold | deluge drop@around hues:silver+white+azure+navy glow:blue | kindle flame@back hues:silver+white+scarlet+amber glow:fire | rime snow@around hues:silver+white+ice+navy glow:frost
537  | female hues:rose+blush+leaf+white berry@around~accent | mega berries@shoulders*1.4 swirl@crown*1.3 crown@above
540  | mega drill@crown*1.4 wheel@shoulders~trim horns:nose spike@back*1.3~trim
545  | blue hues:azure+ice+navy+white | green hues:leaf+lime+pine+white | orange hues:orange+butter+brick+white
546  | blue hues:azure+ice+navy+white | green hues:leaf+lime+pine+white | orange hues:orange+butter+brick+white
548  | colossize door@chest*1.4 horns:single
555  | colossize sign@back*1.5 lamps@crown
556  | bearish fighter/claws head:bear horns:none ears:round hues:slate+silver+crimson+coal marks:halves tie
562  | colossize knot@shoulders*1.4 flower@around*1.3
568  | express flag@rump~trim hues:scarlet+white+gold+coal | garden flower@top~trim hues:leaf+silver+rose+coal | library stack@top hues:bark+bone+crimson+gold | airport suitcase@top hues:azure+white+navy+lemon | royal crown@crown hues:gold+butter+violet+crimson
573  | mega flower@shoulders*1.4 lance@left*1.3~trim horns:prongs vines
576  | mega candle@neck*1.2 horns:moose firemane*1.1 wisps
579  | mega bugle@shoulders*1.3 boat*1.2 lantern@around crown@crown
583  | mega batwings*1.1~accent leaf@back*1.4 moon@above | mega-z hues:night+lavender+leaf+gold bladewings~accent mask@around star@around glow:violet
590  | female hues:pink+white+rose+lemon flower@crown | mega bow@shoulders*1.3~trim scoop@crown*1.3 spike@tail~trim glasswings
596  | busted bare eyes:bright hues:ivory+white+brown+rose
597  | yellow hues:lemon+white+leaf+rose | violet hues:violet+lavender+leaf+lemon
598  | yellow hues:lemon+white+leaf+rose | violet hues:violet+lavender+leaf+lemon
606  | mega mirror@around*1.2 crystal@crown*1.3 ring@head~accent
610  | mega candle@around*1.2 crown@crown*1.4 angelwings~pale horns:moose
617  | ivory hues:ivory+white+tan+gold | bronze hues:brown+fawn+rose+gold
624  | mega handbag@shoulders*1.4 crown@crown cape~trim butterflywings
628  | hero bare dancer/proud head:orb hair~trim crown@crown cape sword@right hues:fawn+white+crimson+gold feet:boot tail:none
629  | blond hues:coal+cream+lemon+azure | ginger hues:coal+cream+orange+leaf
630  | blond hues:coal+cream+lemon+azure | ginger hues:coal+cream+orange+leaf
638  | berry hues:lilac+white+violet+scarlet | mint hues:mint+white+leaf+scarlet | ruby hues:rose+white+crimson+lemon | lemon hues:butter+white+lemon+leaf | salted hues:silver+white+azure+amber | caramel hues:tan+cream+copper+scarlet | matcha hues:sage+cream+moss+scarlet | rainbow hues:pink+white+aqua+lemon | colossize cake@top*1.6 candle@back
643  | lx hues:navy+silver+crimson+gold cape~accent horns:crescent flower@chest wisps
644  | xs hues:crimson+blush+gold+white star@around crown@crown cape~trim
645  | white hues:white+ivory+lemon+scarlet eyes:merry hat@crown | black hues:coal+ash+violet+silver mask@around horns:bull glow:violet
648  | aria mic@right~trim | pirouette bare dancer/crane head:orb skirt*1.3~accent ribbons bow@crown halo@above hues:ivory+white+crimson+lemon feet:stub
656  | bond collarbow~trim
657  | bond collarbow~trim
658  | ash wave@shoulders*1.3 coin@left*1.4 hoop@back~accent hues:navy+ice+azure+scarlet
660  | mega lantern@shoulders*1.4 star@back ears:huge spark@around
664  | colossize pot@shoulders*1.4~accent flame@around
669  | lily hues:ivory+white+leaf+gold | cornflower hues:azure+white+navy+gold | marigold hues:orange+butter+brick+gold
670  | lily hues:ivory+white+leaf+gold | cornflower hues:azure+white+navy+gold | marigold hues:orange+butter+brick+gold
671  | lily hues:ivory+white+leaf+gold | cornflower hues:azure+white+navy+gold | marigold hues:orange+butter+brick+gold | mega flower@neck*1.3 key@shoulders butterflywings*1.3
674  | bloom petalmane flower@neck*1.4~trim butterflywings
676  | remembered star@around crown@crown eyes:bright
690  | mega vent@shoulders*1.4~dark horns:crescent backflames*1.2
698  | mega pinwheel@back*1.3 cloud@shoulders bolt@neck
699  | midnight hues:navy+silver+violet+aqua moon@above eyes:fierce | dusk hues:coral+butter+plum+gold feathers@crown
700  | gy flower@around*1.2 flower@crown*1.3 petalmane*1.3 ribbons
706  | mega palm@neck*1.1 house@shoulders~bone vent@top~body
707  | airmail hues:azure+white+scarlet+navy | misprint hues:violet+lavender+lime+orange marks:halves
711  | pompom bare puff@hands*1.4 puff@around~accent ears:puffs bow@crown hues:lemon+white+orange+azure | pau bare veil~accent skirt~accent gem@brow~trim hues:pink+white+rose+gold glow:pink | sensu bare fan@tail*1.6 fan@shoulders*1.2 hues:violet+lavender+plum+gold glow:violet
714  | 10 hound/prowl tail:whip hues:coal+stone+lime+gold key@tail marks:bricks glow:green | pc hues:stone+bone+lime+coal flag@top*1.3~accent glow:green | complete keep | mega keep batwings*1.5~accent hues:gold+ivory+crimson+coal crown@crown
715  | mega lighthouse@nape*1.1 anchor@chest horns:crescent finwings~accent
719  | cuican ring@head*1.2 star@back*1.2 satellites~accent sunburst@head hues:white+frost+pink+gold
737  | colossize palm@shoulders*1.4 apple@around~accent
746  | mega moon@crown butterflywings*1.2~accent star@around*1.3
755  | striped marks:stripes hues:ivory+white+rose+azure | dotted marks:spots hues:ivory+white+azure+lemon | checked marks:checks hues:ivory+white+leaf+rose | starry marks:speckle hues:indigo+lavender+lemon+white | wavy marks:grooves hues:ivory+white+teal+coral | golden hues:gold+butter+amber+white skin:metal | bare bare hen/spread head:finch crest@crown feet:web eyes:fierce | striped-bare bare hen/spread head:finch crest@crown marks:stripes hues:ivory+white+rose+azure | dotted-bare bare hen/spread head:finch crest@crown marks:spots hues:ivory+white+azure+lemon | checked-bare bare hen/spread head:finch crest@crown marks:checks hues:ivory+white+leaf+rose | starry-bare bare hen/spread head:finch crest@crown marks:speckle hues:indigo+lavender+lemon+white | wavy-bare bare hen/spread head:finch crest@crown marks:grooves hues:ivory+white+teal+coral | golden-bare bare hen/spread head:finch crest@crown hues:gold+butter+amber+white skin:metal
773  | mega vent@shoulders*1.3~body wave@crown flame@hands*1.3 horns:bull
777  | winter hues:slate+frost+azure+silver snow@around~pale
790  | afternoon hues:orange+butter+crimson+gold glow:fire
791  | small-hours hues:coal+ash+violet+silver star@back eyes:glow
792  | dusk-mane mane~accent sun@above*1.2 hues:amber+butter+scarlet+gold glow:fire | dawn-wings angelwings*1.3~accent moon@above*1.2 hues:indigo+lavender+azure+silver glow:blue | ultra ribbon head:drake horns:crescent mane~accent batwings*1.5~accent crystal@back*1.3 star@around hues:white+ivory+gold+rose glow:gold feet:claw
801  | colossize pipes@shoulders*1.4 thorn@back*1.4
804  | colossize chimney@shoulders*1.6 wheel@back
807  | colossize wave@back*1.5 frond@shoulders*1.3
811  | gulping baby@nose~trim | gorging baby@nose*1.4~accent girth:1.15
812  | hangry hues:coal+ash+scarlet+lemon eyes:fierce bolt@crown
813  | no-ice bare hues:frost+white+brown+navy eyes:fierce mouth:fang scarf~accent
831  | colossize mask@shoulders*1.6 curtain@nape
834  | mega firemane horns:crescent chain*1.2 batwings~accent
838  | colossize rock@crown*1.6~body moss
839  | striped marks:stripes hues:azure+white+navy+scarlet | spotted marks:spots hues:leaf+cream+lemon+brick
844  | colossize kettle@shoulders*1.5 cup@around
846  | mega cake@shoulders*1.3 pie@crown*1.4 pool horns:crescent
866  | colossize hammer@shoulders*1.8 flower@crown*1.4
868  | green hues:leaf+butter+white+scarlet | blue hues:navy+ice+white+lemon
870  | drawn sword@left*1.6~accent backflames glow:gold | mega sword@shoulders*1.4~accent angelwings~body crown@above
877  | plum hues:plum+lavender+rose+white | apricot hues:apricot+butter+scarlet+white
881  | peal hues:coal+silver+azure+lemon bell@shoulders | colossize-single bell@throat*2 armour | colossize-rapid hues:coal+silver+azure+lemon bell@around*1.6 armour
882  | frost-rider hues:ice+white+azure+gold crystal@shoulders*1.3~accent icicle@chest | shadow-rider hues:night+silver+violet+gold wisps bladewings~accent glow:violet
884  | unbound angelwings*1.2 star@around mouth:open ears:huge
888  | hero-of-many-battles bare bandana~trim eyes:calm | crowned crown@crown*1.2 sword@top*1.4~pale | jian crown@crown*1.2 sword@shoulders*1.5~pale backflames | dun crown@crown*1.2 shield@shoulders*1.5~trim
889  | hero-of-many-battles bare bandana~trim eyes:calm | crowned crown@crown*1.2 shield@chest*1.4~trim | jian crown@crown*1.2 sword@shoulders*1.5~pale | dun crown@crown*1.2 shield@shoulders*1.6~trim
890  | aeonize fullstop eyes:fierce temper:grim glow:fire hues:night+ivory+crimson+gold+lemon
4467 | trance eyes:fierce crystal@back~trim flame@around glow:blue
925  | four baby@top~trim | three mouth:open
940  | mega rock@shoulders*1.4 cactus@shoulders horns:crescent fog~accent sun@above
941  | female flower@crown hues:mauve+blush+plum+gold
942  | curly hues:scarlet+butter+gold+navy | droopy hues:azure+butter+navy+gold whiskers*1.5 | stretchy hues:lemon+white+scarlet+navy girth:0.8
999  | chest bare belt~trim | roaming bare imp/wave head:orb coin@crown*1.2 feet:boot hues:bone+ivory+slate+gold tail:none
1015 | rill-mask hues:lagoon+foam+azure+gold drop@around | brazier-mask hues:crimson+apricot+scarlet+gold flame@around glow:fire | boulder-mask hues:stone+bone+slate+gold rock@shoulders | bloom-mask-lucara flower@neck ring@head~trim hues:moss+cream+rose+gold | rill-mask-lucara hues:lagoon+foam+azure+gold drop@neck wave@shoulders ring@head~trim | brazier-mask-lucara hues:crimson+apricot+scarlet+gold firemane ring@head~trim glow:fire | boulder-mask-lucara hues:stone+bone+slate+gold rock@neck armour ring@head~trim
1024 | open star@above crystal@top*1.2~accent | stellar ring@head*1.2~accent star@back*1.2 butterflywings~accent hues:indigo+white+lemon+pink crystal@crown
8194 | blaze hues:coal+ash+scarlet+amber backflames glow:fire | aqua hues:coal+ash+azure+white drop@around wave@rump
`;
