/**
 * What other forms change: a species, then for each of its forms the key and the words that it adds. `bare` takes off
 * what the plain form wears.
 */
export const FORMS = `
3    | mega mazeboar
7    | mojing glasses~dark hues:denim+white+coal+amber eyes:calm
9    | colossize rescueship cap@crown~bone
15   | mega fourblades feathers@crown
25   | partner lampfriend bow@crown*1.1 hues:plum+butter+rose+tan | cosplay lampwitch hat@crown*1.1 hues:plum+butter+azure+brown | cosplay-rock lamprocker eyes:fierce mouth:fang hues:plum+butter+scarlet+coal | cosplay-belle lampbelle crown@crown*0.8 eyes:lashes hues:plum+butter+sky+white | cosplay-star lampidol eyes:merry hues:plum+white+pink+white | cosplay-scholar lampscholar mortarboard@crown*1.4 glasses~dark hues:plum+butter+jade+scarlet | cosplay-wrestler lampwrestler marks:mask eyes:fierce hues:plum+butter+orange+gold | colossize lamppost
33   | mega checkpoint cap@crown
52   | colossize bigband
69   | mega greatkite | mega-z stormkite hues:navy+silver+lemon+coral glow:gold
71   | mega toadstoolking
89   | colossize citadel eyes:fierce mouth:flat
94   | colossize larder
95   | sj skin:metal hues:steel+silver+rust+coal bars@back*1.2 gear@shoulders~trim
103  | colossize smithy
106  | green hues:leaf+butter+white+scarlet | blue hues:navy+ice+white+lemon
113  | mega chalkwing
114  | sky windseed
117  | mega pipegrove
120  | mega poledance
123  | mega waterdial
127  | colossize silkroad
133  | partner bandana~trim hues:fawn+cream+brown+azure | colossize strayhome
142  | mega moonmallet
143  | xr hues:ice+white+azure+scarlet snow@around~pale crystal@back~accent | colossize sleepingrange
149  | gala hues:crimson+blush+gold+white flower@crown | starlit hues:teal+foam+silver+lemon moon@crown | mega starquilt | mega-gala starquilt hues:crimson+blush+gold+white | mega-starlit starquilt hues:teal+foam+silver+lemon
150  | mega-x resolve hues:slate+white+gold+crimson eyes:fierce mouth:pout | mega-y afterthought glow:violet eyes:calm | kj resolve hues:coal+silver+scarlet+gold eyes:glow firemane*1.4 glow:fire | kjy afterthought hues:indigo+lavender+gold+pink eyes:glow glow:pink
152  | mega grimshell
154  | mega finale crest@crown
159  | mega pagoda head:bulldog eyes:glow
164  | mega carpdragon head:fish horns:antlers
166  | mega thunderhead horns:ram
169  | mega airfreight cap@crown
171  | mega shadowplay hat@crown | colossize longshadow hat@crown
172  | striped marks:stripes hues:amber+cream+coal+scarlet
180  | mega livewire
191  | mega goldseams
193  | mega canopy
197  | mega atomiser
207  | two-segment mouth:teeth | three-segment hues:cobalt+ivory+coal+gold ribbons*0.8
210  | mega unscrolled eyes:fierce
215  | mega saltcrown horns:none
222  | amber hues:amber+butter+copper+azure | cobalt hues:cobalt+ice+rose+white
225  | female cup@right bow@crown*1.1 hues:lavender+white+rose+gold | mega fourposter hair~accent
228  | mega manofwar acorn@crown glow:fire
231  | mega pharos
234  | mega stormfront crest@crown~trim glow:gold
242  | mega briarthrone hair crown@crown | colossize greatrose hair
245  | school girth:1.5 baby@around*1.6 hues:denim+white+scarlet+gold
251  | mega sealedheart hair flower@crown
256  | mega cairnmaster
262  | mega bathhouse
264  | mega lyrehorn
266  | mega tapestry
267  | mega nesting hat@crown
272  | mega glasswave hair
279  | mega ramprow
283  | mega choir hair
296  | colossize tenement
299  | colossize seamark
308  | silent bare eyes:merry | mega alarmcroc
310  | mega hattrick
314  | colossize skyisland
324  | blue hues:azure+white+lilac+pink | lime hues:lime+white+butter+rose
325  | blue hues:azure+white+lilac+pink | lime hues:lime+white+butter+rose
327  | mega dunewing
330  | mega gale
331  | mega indraught
335  | core starheart hues:gold+butter+scarlet+white glow:fire | shell armillary hues:slate+silver+steel+gold | tail comet glow:blue
336  | origin ghostwreck hues:bone+ivory+teal+night
342  | mega avalanche
345  | mega-x firedamp hues:lime+butter+jade+steel glow:green flame@crown | mega-y daybreak crest@crown | colossize pithead flame@crown
348  | mega turbine
351  | sunny hues:lemon+white+orange+scarlet bare wool*0.6 glasses~dark straw@crown | rainy hues:azure+white+navy+lemon umbrella@top*1.1~trim drop@around*0.7 | snowy hues:frost+white+scarlet+pine nightcap@crown scarf~accent snow@around~pale
356  | mega facets
362  | mega summit horns:none
368  | mega tarot gem@brow
371  | mega borer | mega-z throughtrain hues:coal+silver+azure+lemon glow:blue horns:none
377  | mega blastfurnace
382  | mega skywheel horns:antlers
383  | primal deluge hues:pine+foam+pearl+white eyes:fierce
384  | primal moltenroot hues:ash+clay+amber+coal glow:fire
389  | mega suncatcher
393  | mega misassembled
408  | mega buttress
411  | sandy hues:sand+cream+tan+white bubble@crown~pale | trash hues:steel+silver+rust+lime screw@crown bottle@nape
412  | sandy bare hues:sand+cream+tan+white rock@back scarf~trim straw@crown | trash bare hues:steel+silver+rust+lime scarf gear@back~trim bottle@crown battery@nape
421  | overcast hues:mauve+ivory+sage+lemon eyes:calm cloud@above~pale | sunshine sun@above sprout@hands
433  | heat brazier@under*1.2 hues:orange+butter+scarlet+coal glow:fire | wash lantern@under*1.2 hues:azure+white+aqua+navy glow:blue | frost icicle@around hues:ice+white+azure+navy glow:frost | fan kitewings*0.9~trim hues:sky+white+silver+rose tail:string | mow glasswings leaf@crown hues:lime+butter+leaf+coal glow:green
438  | mega enlightened halo@above
444  | origin horizon hues:aqua+white+violet+gold
445  | origin dialwyrm hues:silver+white+azure+gold
447  | mega keyring
455  | mega corona
459  | mega slabbreaker
465  | mega geyserhound
467  | trance eyes:merry flame@around backflames*0.8
469  | colossize landfill
473  | no-vacancy hues:navy+aqua+lime+pink eyes:calm | colossize billboard
478  | mega deepfreeze
490  | mega equestrian bowler@crown
495  | colossize towercrane
504  | mega greatjaw tophat@crown
523  | right hues:teal+foam+rose+lemon
527  | mega gridlock
528  | incarnate tie~accent | therian memoswoop
529  | incarnate cap@crown | therian noonboar feet:hoof
530  | incarnate cap@crown | therian dunestrider
531  | incarnate cap@crown | therian frostflight scarf snow@left*1.4~pale quill@right*1.2
532  | surge bolt@around*1.3 hues:mustard+white+lemon+coal glow:gold | deluge drop@around*1.3 hues:azure+white+aqua+navy glow:blue | kindle flame@around*1.3 hues:scarlet+white+amber+coal glow:fire | rime snow@around*1.3 hues:frost+white+ice+navy glow:frost
537  | female hues:rose+blush+leaf+white berry@around~accent | mega centrepiece
540  | mega bucketwheel
545  | blue hues:azure+ice+navy+white | green hues:leaf+lime+pine+white | orange hues:orange+butter+brick+white
546  | blue hues:azure+ice+navy+white | green hues:leaf+lime+pine+white | orange hues:orange+butter+brick+white
548  | colossize doorman
555  | colossize roadblock
556  | bearish fighter/claws head:bear horns:none ears:round hues:slate+silver+crimson+coal marks:halves tie
562  | colossize meadowskein flower@crown
568  | express flag@rump~trim hues:scarlet+white+gold+coal | garden flower@top~trim hues:leaf+silver+rose+coal | library stack@top hues:bark+bone+crimson+gold | airport suitcase@top hues:azure+white+navy+lemon | royal crown@crown hues:gold+butter+violet+crimson
573  | mega fullbloom fedora@crown
576  | mega vigil
579  | mega regatta straw@crown
583  | mega leafcloak hat@crown | mega-z threethieves hat@crown hues:night+lavender+leaf+gold
590  | female hues:pink+white+rose+lemon flower@crown | mega hivebonnet
596  | busted bare eyes:bright hues:ivory+white+brown+rose
597  | yellow hues:lemon+white+leaf+rose | violet hues:violet+lavender+leaf+lemon
598  | yellow hues:lemon+white+leaf+rose | violet hues:violet+lavender+leaf+lemon
606  | mega triptych crown@crown
610  | mega ballroom
617  | ivory hues:ivory+white+tan+gold | bronze hues:brown+fawn+rose+gold
624  | mega claspgown crown@crown
628  | hero bare dancer/proud head:orb hair~trim crown@crown cape sword@right hues:fawn+white+crimson+gold feet:boot tail:none
629  | blond hues:coal+cream+lemon+azure | ginger hues:coal+cream+orange+leaf
630  | blond hues:coal+lemon+lemon+azure | ginger hues:coal+orange+orange+leaf
638  | berry hues:lilac+white+violet+scarlet | mint hues:mint+white+leaf+scarlet | ruby hues:rose+white+crimson+lemon | lemon hues:butter+white+lemon+leaf | salted hues:silver+white+azure+amber | caramel hues:tan+cream+copper+scarlet | matcha hues:sage+cream+moss+scarlet | rainbow hues:pink+white+aqua+lemon | colossize sundae
643  | lx hues:navy+silver+crimson+gold cape~accent horns:crescent flower@chest wisps
644  | xs hues:violet+blush+aqua+gold star@around glow:pink
645  | white hues:white+ivory+lemon+scarlet eyes:merry hat@crown | black hues:coal+ash+violet+silver mask@around horns:bull glow:violet
648  | aria bow@throat~trim | pirouette lyredance crest@crown~accent
656  | bond scarf*1.2~accent hues:navy+ice+scarlet+gold
657  | bond scarf*1.2~accent hues:navy+ice+scarlet+gold
658  | ash bare fighter/surf surf*1.2 scarf*1.5 coin@hands*1.3 hues:navy+ice+scarlet+gold
660  | mega headliner
664  | colossize soupkitchen
669  | lily hues:ivory+white+leaf+gold | cornflower hues:azure+white+navy+gold | marigold hues:orange+butter+brick+gold
670  | lily hues:ivory+white+leaf+gold | cornflower hues:azure+white+navy+gold | marigold hues:orange+butter+brick+gold
671  | lily hues:ivory+white+leaf+gold | cornflower hues:azure+white+navy+gold | marigold hues:orange+butter+brick+gold | mega carousel hair~accent
674  | bloom flower@around*1.7~accent hues:white+butter+rose+scarlet eyes:merry
676  | remembered exclamation eyes:bright mouth:laugh
690  | mega caldera
698  | mega windwheel
699  | midnight hues:navy+silver+violet+aqua moon@above eyes:fierce | dusk hues:coral+butter+plum+gold feathers@crown
700  | gy flower@around*1.2 flower@crown*1.3 petalmane*1.3 ribbons
706  | mega islandchain
707  | airmail hues:azure+white+scarlet+navy | misprint hues:violet+lavender+lime+orange marks:halves
711  | pompom bare puff@hands*1.4 puff@around~accent ears:puffs bow@crown hues:lemon+white+orange+azure | pau bare veil~accent skirt~accent gem@brow~trim hues:pink+white+rose+gold glow:pink | sensu bare fan@tail*1.6 fan@shoulders*1.2 hues:violet+lavender+plum+gold glow:violet
714  | 10 hound/prowl tail:whip hues:coal+stone+lime+gold key@tail marks:bricks glow:green | pc hues:stone+bone+lime+coal flag@top*1.3~accent glow:green | complete keep | mega keep hues:gold+ivory+crimson+coal crown@crown flag@hands*2~accent
715  | mega helm cap@crown
719  | cuican ring@head*1.2 star@back*1.2 satellites~accent sunburst@head hues:white+frost+pink+gold
737  | colossize wholefruit
746  | mega starchart
755  | striped marks:stripes hues:ivory+white+rose+azure | dotted marks:spots hues:ivory+white+azure+lemon | checked marks:checks hues:ivory+white+leaf+rose | starry marks:speckle hues:indigo+lavender+lemon+white | wavy marks:grooves hues:ivory+white+teal+coral | golden hues:gold+butter+amber+white skin:metal | bare bare hen/spread head:finch crest@crown feet:web eyes:fierce | striped-bare bare hen/spread head:finch crest@crown marks:stripes hues:ivory+white+rose+azure | dotted-bare bare hen/spread head:finch crest@crown marks:spots hues:ivory+white+azure+lemon | checked-bare bare hen/spread head:finch crest@crown marks:checks hues:ivory+white+leaf+rose | starry-bare bare hen/spread head:finch crest@crown marks:speckle hues:indigo+lavender+lemon+white | wavy-bare bare hen/spread head:finch crest@crown marks:grooves hues:ivory+white+teal+coral | golden-bare bare hen/spread head:finch crest@crown hues:gold+butter+amber+white skin:metal
773  | mega twinvents
777  | winter hues:slate+frost+azure+silver snow@around~pale
790  | afternoon hues:orange+butter+crimson+gold glow:fire
791  | small-hours hues:coal+ash+violet+silver star@back eyes:glow
792  | dusk-mane firemane*1.2 hues:amber+butter+scarlet+gold glow:fire | dawn-wings moon@above hues:indigo+lavender+azure+silver glow:blue | ultra spectrum hues:white+ivory+rose+gold eyes:fierce
801  | colossize greatpipes tuft@crown*1.4
804  | colossize nighttrain
807  | colossize floodmare
811  | gulping duck/perch baby@top*1.2~trim | gorging duck/spread baby@crown*1.5~trim girth:1.4
812  | hangry hues:coal+ash+scarlet+lemon eyes:fierce bolt@crown
813  | no-ice bare hues:frost+white+brown+navy eyes:fierce mouth:fang scarf~accent
831  | colossize masquerade tophat@crown~trim
834  | mega illtidings
838  | colossize henge
839  | striped marks:stripes hues:azure+white+navy+scarlet | spotted marks:spots hues:leaf+cream+lemon+brick
844  | colossize highteapot
846  | mega mudgateau toque@crown
866  | colossize piledriver
868  | green hues:leaf+butter+white+scarlet | blue hues:navy+ice+white+lemon
870  | drawn sword@left*2~accent firemane*1.6 glow:gold hues:silver+white+gold+crimson | mega swordinstone crown@crown
877  | plum hues:plum+lavender+rose+white | apricot hues:apricot+butter+scarlet+white
881  | peal hues:coal+silver+azure+lemon bell@shoulders | colossize-single greatbell | colossize-rapid carillon hues:coal+silver+azure+lemon
882  | frost-rider hues:ice+white+azure+gold crystal@shoulders*1.3~accent icicle@chest | shadow-rider hues:night+silver+violet+gold wisps bladewings~accent glow:violet
884  | unbound angelwings*1.2 star@around mouth:open ears:huge
888  | hero-of-many-battles eyes:fierce | crowned crown@crown*1.1 hues:silver+white+gold+crimson | jian crown@crown sword@around*1.8~pale hues:crimson+silver+silver+coal | dun crown@crown shield@around*1.5~trim hues:navy+silver+silver+gold
889  | hero-of-many-battles eyes:calm | crowned crown@crown*1.1 hues:ivory+butter+pine+gold | jian crown@crown sword@hands*2.2~pale hues:fern+butter+crimson+gold | dun crown@crown shield@hands*2~trim hues:fern+butter+navy+gold
890  | aeonize fullstop eyes:fierce temper:grim glow:fire hues:night+ivory+crimson+gold+lemon
4467 | trance eyes:fierce crystal@back~trim flame@around glow:blue
925  | four baby@around*1.2~trim | three mouth:open hues:azure+lemon+scarlet+leaf
940  | mega rockarch horns:swept
941  | female flower@crown hues:mauve+blush+plum+gold
942  | curly hues:scarlet+butter+gold+navy | droopy hues:azure+butter+navy+gold whiskers*1.5 | stretchy hues:lemon+white+scarlet+navy girth:0.8
999  | chest mouth:grin | roaming bare imp/wave head:orb coin@crown*1.2 feet:boot hues:bone+ivory+slate+gold tail:none
1015 | rill-mask hues:lagoon+foam+azure+gold drop@around | brazier-mask hues:crimson+apricot+scarlet+gold flame@around glow:fire | boulder-mask hues:stone+bone+slate+gold rock@shoulders | bloom-mask-lucara flower@neck ring@head~trim hues:lime+white+pink+gold | rill-mask-lucara hues:ice+white+cobalt+gold drop@neck wave@shoulders ring@head~trim | brazier-mask-lucara hues:orange+butter+lemon+gold firemane ring@head~trim glow:fire | boulder-mask-lucara hues:pearl+white+violet+gold rock@neck armour ring@head~trim
1024 | open star@around*1.2 hues:lavender+silver+sky+gold | stellar star@back*1.2~pale hues:indigo+white+rose+lemon crown@crown
8194 | blaze hues:coal+ash+scarlet+amber backflames glow:fire | aqua hues:coal+ash+azure+white drop@around wave@rump
`;
