/** One line a row: numbers and size, types, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_1 = `
1-3/2     gr             hedge        tan cream fern rose          | head:mouse ears:small feet:paw | ball hedge*0.6 | boar head:boar hedge horns:none | boar/proud head:boar ears:leaf hedge*1.3 girth:1.1
4-6/2     fr             sweep        ash ivory soot scarlet       | head:fox ears:round tail:brush marks:mask glow:fire | cat/sit flame@tail*0.7 | cub/ready sweep@left flame@tail | fighter/proud tophat@crown~dark sweep@left scarf~trim flame@tail*1.2
7-9/2     wa             lifeboat     denim white scarlet amber    | head:seal feet:web tail:none | otter/hold boat | otter/ready boat buoy oar@left | ogre/proud head:walrus buoy cap@crown~trim oar@left girth:1.05
10-12/1   bu>bu>bu/gr    woodborer    fawn cream bark moss         | head:bug marks:bands | grub drill@nose*1.5~trim horns:nubs | cocoon marks:plain drill@crown | moth horns:swept leafwings*0.5
13-15/1   bu/po          fencer       wine sand gold crimson       | head:ant tail:pincers | grub/rear tail:none | mantis | fighter/point head:ant cape rapier@right feathers@crown feet:stub
16-18/1   no/fl          gossip       night silver violet gold     | head:finch marks:speckle | sparrow/perch ears:plume | sparrow crest@crown | hawk/spread head:crow scroll@feet~bone glasses crest@crown girth:1.1
19-20/1   gd             boots        ash white mud amber          | head:bear ears:small marks:blaze feet:boot tail:stub | cat/stand | cub/proud bandana
21-22/1   no/fl>da/fl    scarecrow    coal ash straw scarlet       | head:crow | sparrow/perch straw@crown*0.7 | hawk/spread straw@crown hay*0.6 scarf~trim
23-24/1   wa             hose         leaf butter forest gold      | head:snake tail:whip marks:bands | coil nozzle@nose | coil nozzle@nose*1.2 drop@around tap@tail
25-26/0   el             lamplighter  lemon cream orange brown     | head:lizard ears:none horns:none tail:whip feet:web glow:gold | imp/wave lantern@tail*1.3 eyes:round headSize:1.08 | fighter/ready tophat@crown~trim crook@left scarf lantern@tail
27-28/1   gd>gd/gr       gardener     umber blush leaf magenta     | head:mole tail:stub feet:claw | mouse tulip@back~trim | cub/ready spade@left straw@crown tulip@back~trim
29-31/2   gr>gr>gr/st    haystack     straw butter gold bark       | head:hood marks:plain | heap hay | heap/cheer hay*1.15 straw@crown | boulders/ready hay*1.1 needle@left straw@crown
32-33/1   fl>fi/fl       border       white ivory pumpkin navy     | head:duck feet:web | duck/perch | goose/spread cap@crown~trim stripesash~trim
34-35/1   wa/gr          duckweed     moss butter leaf pink        | head:duck feet:web marks:speckle | duck/perch pad@crown*0.7 | duck/perch pad@back pool girth:1.15
36-37/1   no>no/ps       counting     indigo ivory lilac lemon     | head:goat ears:side tail:none feet:hoof eyes:calm | sheep/lie wool*0.9 nightcap@crown | sheep wool*1.1 moon@above~trim horns:ram
38/1      wa/fa          well         stone ice teal gold          | can/plain head:orb skin:stone feet:none wellhead@crown coin@chest*0.9 girth:0.95
39-41/2   gr>gr>gr/gd    turnip       orchid ivory leaf cream      | head:orb marks:dusk | bulb leaves@crown*1.3 | bulb/cheer leaves@crown*1.3 girth:1.15 | ogre/proud head:orb feet:stub leaves@crown*1.6 girth:1.1
42-43/1   fr/fl          dawn         scarlet butter gold orange   | head:finch glow:fire | chick flame@crown*1.1 | hen/spread crest@crown~trim sun@above flame@tail
44-45/2   no>no/gd       pedlar       grey white brick mustard     | head:horse ears:tall tail:tuft feet:hoof | horse packs*0.8 girth:1.05 | horse/proud packs*1.2 straw@crown girth:1.1 bell@throat
46-47/1   bu/fa          doily        white pearl rose lilac       | head:bug | spider daisy@top*1.6 | spider daisy@back*1.2 daisy@crown veil girth:1.1
48-49/1   bu/gr          beehive      straw butter amber coal      | head:orb feet:stub | hive/plain berry@back*0.5 | hive/cheer flower@crown berry@around*0.6 girth:1.1
50-51/1   wa             toll         moss butter rust silver      | head:fish marks:stripes | minnow | pike coin@crown coin@tail~trim cap@crown~accent
52-53/1   no             busker       chestnut cream gold crimson  | head:otter ears:small tail:brush | otter/wave coin@left | fighter/cheer coin@hands waistcoat~trim cap@crown scarf~trim tail:brush
54-55/1   gh             mist         slate white silver ice       | head:hound ears:floppy tail:flag glow:frost eyes:calm | hound/sit fog*0.8 | hound/proud palemane fog bell@throat
56-57/2   fi             tugofwar     brown fawn chestnut sand     | head:bull horns:bull ears:side feet:hoof | bull rope tail:rope horns:nubs | brute/guard rope tail:rope girth:1.05
58-59/2   gd>gd/fr       clay         clay cream teal amber        | head:deer horns:nubs ears:side feet:hoof tail:stub marks:dusk | bull | deer/proud horns:moose skin:gloss girth:1.2 head:bull vent@back*0.6 glow:fire
60-62/0   gr/fl          dandelion    leaf butter lemon white      | head:orb | bulb bud@crown*1.4 | bloom marks:bands clover@crown*0.4 | wraith hues:leaf+white+lemon+butter puffball@crown*1.5 puffball@hands*0.6
63-64/1   ps>ps/wa       dowser       fawn ivory tan lagoon        | head:rabbit ears:tall tail:puff marks:socks | mouse/stand ears:lop | hound/proud ears:lop drop@around~trim hues:fawn+ivory+lagoon+aqua
65-66/1   fi>fi/po       cider        coal white scarlet bark      | head:bear ears:small marks:blaze tail:stub feet:claw | cub/ready apple@left | ogre/cheer barrel@nape~trim cup@left bandana girth:0.95
67-69/3   dr>dr/fl>dr/fl kite         coral butter azure lemon     | head:drake ears:none tail:string feet:claw | weasel kitewings*0.8 | hound/proud kitewings horns:swept | raptor/claws kitewings*1.15 horns:swept sail@back
70-71/1   ro/fa          gnome        blush white scarlet azure    | head:orb feet:boot skin:gloss | imp/ready hat@crown beard | cub/ready hat@crown*1.1 beard rod@left belt waistcoat~trim
72-73/1   wa/po          leech        plum blush wine white        | head:snake marks:stripes | slider bottle@crown*0.5 | cobra head:snake tophat@crown~dark bottle@tail glasses collarbow~trim
74-75/1   gr/gh          leafpile     amber butter rust brick      | head:orb eyes:glow | heap leafpile | heap/cheer leafpile*1.2 leaves@crown eyes:glow girth:1.1
76-77/2   bu>bu/ro       inn          tan cream brick amber        | head:lizard tail:none glow:gold | snail house@top*0.9 | snail house@top*1.35 lantern@nape girth:1.1
78/1      gr/fa          maypole      white ivory rose leaf        | post/cheer head:orb ribbons flower@crown hues:ivory+white+rose+azure
79-80/1   st/fl          keys         night silver steel gold      | head:crow | sparrow/perch key@crown~trim | hawk/spread key@neck~trim key@tail~trim crest@crown
81-82/1   ic/fl          icicle       ice white azure navy         | head:mouse ears:huge | bat icicle@feet icicle@chest | bat icicle@back*1.2 ears:fin horns:prongs ruff girth:1.1
83-84/1   bu/gh          sexton       coal bone amber gold         | head:bug marks:stripes glow:violet | beetle spade@top*1.1 | beetle lantern@top horns:moose girth:1.1
85-86/1   wa             ferry        brown cream bark straw       | head:otter ears:small feet:web tail:beaver | otter/ready boat~trim oar@left | otter/ready boat~trim*1.1 oar@left straw@crown lantern@tail
87-89/3   ro             wall         stone bone moss amber        | head:orb skin:stone | golem/stand | golem/guard moss girth:1.1 | golem/ready battlement@crown*1.2~trim tower@shoulders moss hues:stone+bone+moss+dust
90-91/0   el>el/fa       static       lemon white gold pink        | head:mouse ears:round tail:puff glow:gold | ball wool*0.8 spark@crown*0.7 | hopper/cheer head:rabbit ears:dish wool*1.05 spark@hands bow@crown~trim
92-93/1   gr>gr/fa       fairyring    blush ivory scarlet mint     | head:orb marks:spots | mushroom | mushroom/proud butterflywings*0.8 mushroom@around
94/2      da/fa          pantry       plum lilac night butter      | ogre/ready head:pig ears:bat horns:nubs tail:thin feet:stub fork@left platter@right girth:1.05
95/3      ro/gd          bridge       stone dust brick moss        | titan head:turtle feet:pillar tail:stub skin:stone bridge moss*0.7~trim
96-97/1   no>no/fa       churn        white ivory bark butter      | head:goat horns:nubs ears:side feet:hoof tail:stub | sheep/proud barrel@top*1.2 | deer/leap horns:ram barrel@top~trim bell@throat beard
98-99/1   bu/fl          brass        gold cream coal scarlet      | head:fly | bee bugle@nose~accent hues:gold+cream+coal+gold | bee/fly bugle@nose*1.3 bugle@hands cap@crown girth:1.15 hues:scarlet+cream+coal+gold
100/1     no             letterbox    scarlet white crimson coal   | newt/sit head:frog ears:none feet:web scroll@nose*0.8~bone girth:1.2 cap@crown
101-103/3 st>st>st/fi    anvil        lead silver rust ash         | head:orb skin:metal | golem/stand anvil@crown*0.9 | golem/guard anvil@crown*1.2 girth:1.05 | brute/guard head:visor feet:boot girth:1.1 apron anvil@crown*1.2 hammer@right*1.2
104-105/1 gd>gd/fl       bonedrum     clay cream bark bone         | head:owl marks:speckle | owl/perch bone@nape*0.8 | owl/spread drum@feet bone@around skull@crown
106/0     gh/ic          mitten       azure frost white scarlet    | mitten/wave head:orb feet:none marks:stripes snow@above
107/2     gr/da          signpost     bark cream mustard moss      | post/ready head:orb board@crown*1.1 board@top*1.2 board@rump*1.1 lantern@left feather@crown
108-109/1 no>no/ro       cheese       butter ivory lemon scarlet   | head:mouse ears:leaf feet:claw tail:thin | tortoise cheese*0.9 | tortoise/proud cheese*1.15 head:anteater marks:bands skin:soft
110/3     gr/gd          sowing       leaf butter bark gold        | ogre/point head:ape ears:leaf feet:boot straw@crown basket@right wheat@back moss glow:green sprout@around
111/3     gr/st          reaping      straw cream crimson silver   | dancer/point head:skull feet:boot hay wheat@crown scythe@left cape glow:gold
112/3     ic/gd          storing      slate frost brick ice        | titan/stand head:bear feet:pillar house@top*1.5 icicle@chest marks:blaze snow@around
113/3     ro/fa          chalkhorse   white white mint frost       | horse/leap head:horse ears:cat tail:flag feet:hoof mane sunburst@head glow:green marks:ridge
114/0     ps/gr          firstseed    butter white leaf amber      | fairy/cheer head:orb acorn@crown~trim leafwings halo@crown wheat@hands glow:gold
`;
