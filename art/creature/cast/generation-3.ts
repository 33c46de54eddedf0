/** One line a row: numbers and size, types, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_3 = `
226-228/3 gr>gr>gr/wa    timber       tan cream leaf bark fern     | head:orb temper:bold | imp/march acorn@crown*0.9 tail:leaf eyes:round | cub/lunge acorn@crown*0.9 sword@right bandana tail:leaf | captain acorn@crown
229-231/2 fr>fr>fr/ro    beacon       scarlet cream coral gold amber | glow:fire temper:jolly | crab brazier@top*1.2 | fiddler brazier@top*1.4 temper:bold | beacon head:orb temper:bold
232-234/1 wa>wa/fl>wa/fl petrel       navy white azure lemon sky   | head:finch feet:web marks:cape temper:bold | swift/fly wave@crown*0.7 | hawk/fly crest@crown | petrel head:hawk hues:navy+white+sky+lemon crest@crown~trim
235/0     wa/ps          bottled      mint frost bark rose         | drifter head:orb letter@crown*0.9 eyes:calm surf
236-239/1 fi             apprentice   fawn cream brown azure       | head:shrew ears:round tail:thin feet:boot | cub/run apron~trim cap@crown | fighter/strike broom@right apron~trim bandana hues:fawn+cream+leaf+straw | brute/strike hammer@right apron hues:tan+cream+soot+steel | fighter/lotus pot@crown pot@right apron hues:fawn+cream+clay+teal marks:socks
240-242/2 gr/po          sleephedge   fern butter rose orchid      | head:orb eyes:merry | tangle flower@crown | tangle thorn@back flower@around crown@crown girth:1.15 | briar/hold head:orb ears:leaf hair flower@crown eyes:calm
243-244/1 no/fl          patchcoat    denim cream brick mustard    | head:finch temper:sly hues:mustard+cream+denim+brick marks:socks | wren/perch scarf~trim marks:checks | hawk/bank scarf~trim crest@crown marks:checks
245/2     wa             makebelieve  silver white scarlet gold    | pike batwings*0.8 horn@crown spike@back mask@nape*0.8 marks:speckle eyes:fierce girth:1.1
246-247/1 ps             grin         rust cream brown lime        | mouth:teeth | grin | cat/repose head:smirker ears:cat tail:squirrel marks:stripes eyes:glow glow:gold mouth:grin
248/2     no/wa          foghorn      slate frost copper gold      | bear/lie head:walrus feet:web tail:none bugle@top*1.7 fog buoy*0.7 eyes:calm
249-252/1 ps/fa>ps/fa>ps/fa>da/fa loveletter   blush white rose gold        | head:orb | envelope/plain feet:none | fairy/sit letter@right skirt hair angelwings*0.7 ears:none headSize:0.85 | fairy/fly hair flower@crown angelwings*0.9 horns:none headSize:0.8 legs:1.5 skirt letter@right | serenade hues:navy+lavender+plum+lemon legs:1.5 guitar@right headSize:1 hair*0.8
253-254/2 po>po/wa       stormdrain   slate lime lead azure        | head:orb skin:stone | downpipe feet:stub marks:bands drop@crown | geyser mouth:wide skin:gloss marks:plain
255-256/1 ps/fi          balance      teal cream bark gold         | head:frog eyes:merry feet:web | cub/balance stump@under*0.5 | fighter/tree stump@under*0.5 beads~trim bandana halo@crown*0.7 glow:blue legs:1.3
257-258/1 wa             fishking     denim frost gold crimson     | marks:speckle | fishprince crown@crown*0.6 | fishking crown@crown
259-260/1 gr>gr/fi       truffle      plum fawn chestnut leaf      | head:orb skin:stone marks:spots | truffle sprout@crown*1.2 feet:stub | ogre/squat belt~trim sprout@crown feet:stub marks:cracks
261-262/2 fr/gd          sauna        copper bone slate bark       | head:turtle feet:pillar tail:none skin:metal glow:fire eyes:calm | saunit smoke@top~pale | saunaback smoke@top*1.3~pale
263-264/1 bu>bu/fi       lyre         amber butter bark scarlet    | head:bug | lyrebug horns:nubs | harpbug horns:none marks:ridge
265-266/1 bu/po          loom         magenta blush violet gold    | head:bug marks:bands | bobbin | weaver
267/2     no             tumbler      scarlet ivory gold azure     | tumbler head:painted ears:round belt~trim hat@crown bell@throat
268/1     ps/fr          sunwheel     gold butter scarlet amber    | wheel/plain head:orb feet:none sunburst@head glow:fire marks:plain eyes:merry
269/1     ps/wa          moonwheel    navy ice silver lavender     | wheel/plain head:orb feet:none moon@above*1.2~pale satellites~pale star@around*0.6~pale eyes:calm marks:speckle
270/1     bu/ro          barrel       bark cream crimson gold      | cask head:anteater horns:none ears:none tail:none
271-272/1 ro/fa          seaglass     mint white teal aqua         | head:orb | feet:none skin:gloss temper:curious crystals/stand crystal@crown | mermaid/hold ears:fin hair skin:gloss gem@crown crystal@shoulders
273-274/2 bu/wa          netmender    mustard butter teal sand     | marks:spots | stitcher | netcrab
275-276/2 da/fl          smuggler     white silver coal scarlet    | head:duck feet:web marks:cape | chick/scurry bandana~trim parcel@top*0.9 | hen/scurry head:pelican bandana~trim parcel@top crest@crown*1.1 girth:1.1
277-279/3 wa/dr          figurehead   bark gold teal scarlet       | head:drake tail:flag | seahorse horns:none hair~trim | prow feet:none head:horse hair~trim ears:fin fin@back | sauropod/rear horns:swept hair~trim finwings*1.2 ears:fin tail:heavy girth:0.9 eyes:fierce
280-281/2 ro/fi          cairn        steel bone clay moss         | head:orb | cairn sprout@crown*0.7 | cairn sprout@crown rock@around*0.8 girth:1.15
282-283/1 gh>gh/da       banshee      lavender white violet silver | head:orb hair glow:violet | wailer mouth:tiny | tatters mouth:open wisps horns:none eyes:bright hair*0.9 hues:grape+lavender+silver+white
284-285/3 ic/wa          iceberg      ice white azure navy         | head:orb | tip skin:stone feet:none | berg feet:none
286-287/1 el/fl          stelmo       coal white lemon azure       | head:crow glow:gold feet:web | masthead | heron/alight spark@shoulders spark@crown bolt@tail crest@crown
288-289/1 no             suitcase     chestnut cream gold teal     | head:orb marks:patches | valise feet:stub fedora@crown | trolleycase marks:patches fedora@crown
290-292/0 bu>bu/fl>bu/gh jacket       azure frost scarlet silver   | head:bug | tadpole scarf marks:bands | darter head:fly scarf | emptycoat head:hood feather@crown eyes:glow scarf
293-294/2 gr/ps          oldelm       rust cream brown leaf        | glasses head:squirrel ears:tufted | mouse/paw tail:squirrel acorn@chest*0.6 eyes:calm | hollowelm eyes:calm
295-296/1 wa             landlord     teal cream scarlet gold      | marks:ridge | lobster key@tail | lobster house@nape*1.35 girth:1.1 key@right
297-298/1 ic/fa          scoops       navy white pink tan          | head:finch feet:web temper:jolly | penguin/slide scoop@crown | penguin/balance scoop@crown*1.15 berry@above swirl@crown waffle@hands~trim
299/3     wa/ic          sealight     slate white scarlet gold     | titan/lie head:seal feet:web tail:fluke glow:gold eyes:calm lighthouse@top*1.25 floe@under*0.9
300-301/1 gd/fl          mudlark      tan cream mud teal           | head:finch marks:speckle | pecker/dash straw@crown*0.8 head:heron | bandana~trim hawk/mantle legs:1.6 head:heron crest@crown marks:plain hues:umber+cream+fawn+teal eyes:bright
302/1     wa/fa          choir        lilac pearl violet coral     | songclam head:orb mouth:laugh eyes:round
303-304/2 fi             knots        straw cream bark azure       | head:snake marks:grooves | overhand | eightknot knot@crown*1.2 anchor@tail
305-306/2 wa/da          angler       navy teal coal lemon         | glow:gold mouth:teeth | puffer lure@crown glow:gold hues:denim+foam+teal+lemon | puffer lure@crown*1.3 spike@back girth:1.2 horns:none hues:denim+foam+teal+lemon
307-308/2 wa/st          clockcroc    moss butter brick gold       | head:croc feet:claw tail:heavy | newt clock@top*1.1 | croc/proud gear@tail~trim girth:1.1 clock@flank*1.2 legs:1.5 trunk:0.85
309-310/1 fr>fr/da       pantomime    white ivory scarlet coal     | head:pierrot ears:tall tail:puff marks:diamonds | cub/bow ruff | fighter/jump ruff tophat@crown smoke@under~pale clock@right
311-312/1 no/gh          puppet       crimson cream azure gold     | head:doll feet:none | mitten/cheer ears:round eyes:button hues:coral+cream+azure+gold | marionette ears:none marks:diamonds hues:coral+cream+azure+gold ruff
313-314/3 ro/wa          pumice       pearl white aqua leaf        | head:orb skin:stone marks:spots | floater sprout@crown temper:curious | islet palm@crown
315-316/0 bu>bu/fi       fleacircus   chestnut cream scarlet gold  | head:fly | hopper/fly feet:stub tophat@crown | bigtop tophat@crown*0.8
317-318/1 gr>gr/el       luxflower    teal white azure lemon       | head:orb glow:gold | lampflower eyes:round | floodflower marks:bands
319-321/2 wa>wa/ps>wa/no hippo        mauve blush plum azure       | head:hippo ears:small tail:stub feet:pillar eyes:calm | ball/stand | titan/sprawl bubble@nose pad@back pillow@under*0.8 eyes:merry | ogre/stroll clock@right cup@left belt~trim
322-323/1 ps/ic          snowglobe    ice white scarlet pine       | head:orb snow@around*0.6~pale | dome/plain pine@crown*0.7 | dome girth:1.25 house@crown*0.8 snow@around~pale halo@above glow:frost
324-325/2 fa>fa/fl       candyfloss   pink white lilac aqua        | head:orb | flosscone bow@crown | nimbus angelwings swirl@crown girth:1.1 marks:plain
326-327/1 gd             sandray      sand cream copper gold       | marks:grooves | sandskimmer | ray spike@back rock@under*0.5 girth:1.15 marks:speckle
328-329/1 el/wa          buoy         scarlet white lemon coal     | head:orb tail:none glow:gold marks:bands | floatbuoy | bellbuoy horns:nubs lantern@crown
330/2     fl/ps          breathin     sky white azure gold         | exhale head:finch eyes:calm glow:blue hues:aqua+white+teal+gold
331/2     fl/ps          breathout    rose white magenta gold      | inhale head:finch eyes:calm glow:rose
332/2     wa/ro          reefsister   coral ivory teal gold        | reefsiren head:orb ears:fin hair glow:rose hues:coral+ivory+teal+rose eyes:fierce
333/2     gh/st          wrecksister  silver lavender slate copper | wrecksiren head:orb hair*1.2 eyes:sly glow:violet
334/2     fl/el          galesister   lemon white slate violet | stormsiren head:orb ears:fin mouth:open eyes:lashes glow:gold temper:jolly
335/2     st/fa          polestar     pearl white cobalt gold | polestar head:polar ears:small feet:claw glow:frost temper:bold
336/3     gh/dr          ghostship    teal foam night bone         | ghostship head:wyrm horns:swept glow:green eyes:glow temper:grim hues:teal+foam+night+bone
337/1     wa/fa          paperboat    white frost azure scarlet    | paperboat head:pelican glow:blue temper:jolly
338-339/1 wa/ro          whelk        tan cream coral gold         | head:lizard tail:thin | whelkling | conchcrab
`;
