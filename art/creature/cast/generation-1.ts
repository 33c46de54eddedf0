/** One line a row: numbers and size, types, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_1 = `
1-3/2     gr             hedge        tan cream fern rose chestnut | head:mouse ears:small feet:paw temper:jolly | mouse/stand hedge*0.9 sprout@crown*0.7 headSize:0.92 | boar head:boar ears:leaf hedge temper:bold | mazehog head:boar ears:leaf feet:hoof temper:bold
4-6/2     fr             sweep        ash cream soot scarlet amber    | head:fox ears:round tail:flame marks:mask glow:fire temper:jolly | cub/cheer flame@crown*1.1 bandana~trim marks:mask | fighter/stroll sweep@right*1.2 flame@crown*1.1 scarf~trim girth:1.15 temper:bold marks:mask | chimneysweep tophat@crown temper:bold
7-9/2     wa             lifeboat     azure white scarlet amber navy | head:seal feet:web tail:none temper:jolly | lifering tuft@crown*0.6~body | otter/ready boat oar@left cap@crown~trim scarf~trim temper:bold | ogre/proud head:walrus buoy*1.2 cap@crown~bone oar@left*1.2 anchor@right surf girth:1.1 temper:bold
10-12/1   bu>bu>bu/gr    woodborer    fawn cream bark moss         | head:bug marks:bands | plump drill@crown*1.5 headSize:1.2 | cocoon marks:plain drill@crown*1.6 leaf@shoulders | moth marks:plain horns:swept drill@tail*1.3 hues:umber+tan+bark+moss
13-15/1   bu/po          fencer       wine sand gold crimson       | head:ant tail:pincers | lunger tail:none rapier@right*1.2 | mantis | fighter/lunge head:ant cape rapier@right feathers@crown feet:stub legs:1.2 girth:0.8 eyes:fierce
16-18/1   no/fl          gossip       indigo silver violet gold    | head:finch marks:plain temper:jolly | wagtail/perch crest@crown*0.6 mouth:open | wagtail crest@crown collarbow~trim | hawk/present head:crow crest@crown girth:1.1
19-20/1   gd             boots        ash white mud amber          | head:badger ears:small marks:blaze feet:boot tail:stub temper:bold hues:ash+white+amber+scarlet | cat/playbow | cub/march bandana bandana~trim
21-22/1   no/fl>da/fl    scarecrow    coal ash straw scarlet       | head:crow | stilt/spread straw@crown*0.9 temper:sly | hawk/signal straw@crown scarf~trim temper:sly legs:2.2
23-24/1   wa             hose         leaf butter forest gold      | head:snake tail:whip marks:bands | hoseloop nozzle@nose | hosereel nozzle@nose*1.2 tap@tail
25-26/1   el             lamplighter  plum butter gold brown       | head:lizard horns:none tail:fin feet:web glow:gold temper:jolly ears:fin | imp/wave lantern@right*1.2 spark@crown*0.8 | fighter/stroll horns:crest scarf spark@tail legs:1.45 girth:0.8 crook@right*1.4
27-28/1   gd>gd/gr       gardener     cocoa fawn rose blush        | head:rooter tail:stub feet:claw | mouse/beg tulip@crown*0.8 | cub/kneel spade@left petalmane~trim*0.8 tulip@tail
29-31/2   gr>gr>gr/st    haystack     straw butter gold bark       | head:orb temper:jolly skin:soft | haybale tuft@crown*1.3 | hayrick straw@crown*0.8 fork@right*1.3 | rickman fork@left*1.7 wheat@right*1.3 temper:bold
32-33/1   fl>fi/fl       border       white ivory pumpkin navy     | head:duck feet:web | duck/strut | goose/hail crest@crown*1.2 stripesash~trim
34-35/1   wa/gr          duckweed     moss butter leaf pink        | head:duck feet:web marks:speckle | duck/swim pad@crown*0.7 | duck/brood pad@crown*1.1 pool flower@top~trim girth:1.15
36-37/1   no>no/ps       counting     indigo ivory lilac lemon     | head:goat ears:side tail:none feet:hoof eyes:calm | sheep/lie wool*0.9 nightcap@crown | sheep/gallop wool*1.1 moon@above horns:ram
38/1      wa/fa          well         stone ice teal gold          | can/wave head:orb skin:stone feet:none wellhead@crown coin@right marks:bricks temper:jolly hues:silver+ice+teal+slate
39-41/2   gr>gr>gr/gd    turnip       orchid ivory leaf cream      | head:orb marks:plain | leaves@crown*1.3 bulb/squat | bulb/cheer girth:1.15 leaves@crown*1.6 leafcollar temper:bold | greatturnip leaves@crown*1.8
42-43/1   fr/fl          dawn         scarlet butter gold orange   | head:finch glow:fire temper:curious | wren/spread flame@crown*1.1 | hen/crow crest@crown sun@above flame@tail
44-45/2   no>no/gd       pedlar       grey white brick mustard     | head:horse ears:tall tail:tuft feet:hoof temper:gentle | horse/balk packs*0.8 girth:1.05 | horse/proud packs*1.2 mane~accent*0.8 girth:1.1 bell@throat
46-47/1   bu/fa          doily        white pearl rose lilac       | head:bug temper:gentle | spider daisy@top*1.2 | spider daisy@back*1.2 daisy@crown veil girth:1.1
48-49/1   bu/gr          beehive      straw butter amber coal      | head:orb feet:stub | hive/wave glasswings*0.7 flower@crown*0.8 | hive/cheer flower@crown glasswings*1.1 spoon@right girth:1.1
50-51/1   wa             toll         moss butter rust silver      | head:fish marks:plain hues:jade+butter+coral+gold | leaper coin@crown | pike coin@tail fin@back*1.2 girth:1.4 marks:stripes
52-53/1   no             busker       chestnut cream gold crimson  | head:seaotter ears:small tail:brush | otter/skip coin@left | fighter/jig coin@hands waistcoat~trim whiskers tuft@crown~body scarf~trim tail:brush
54-55/1   gh             mist         slate white silver ice       | head:sighthound ears:streaming tail:flag glow:frost eyes:calm | hound/sprawl fog*0.8 | hound/howl palemane fog bell@throat
56-57/2   fi             tugofwar     brown fawn chestnut sand     | head:bull horns:bull ears:side feet:hoof temper:bold | bull/balk rope tail:rope horns:nubs | brute/flex rope tail:rope girth:1.05
58-59/2   gd>gd/fr       clay         clay cream teal amber        | head:deer horns:nubs ears:side feet:hoof tail:stub marks:socks | bull/lie pot@top*0.9 | bull/square horns:moose skin:gloss head:bull vent@back*0.7 glow:fire
60-62/1   gr/fl          dandelion    leaf butter lemon white      | head:orb | bloom eyes:round | bloom marks:bands clover@crown*0.4 | seedclock hues:leaf+white+lemon+butter
63-64/1   ps>ps/wa       dowser       fawn ivory tan lagoon        | head:hare ears:tall tail:puff marks:socks | mouse/playbow ears:lop | hound/graze ears:lop drop@around hues:fawn+ivory+lagoon+aqua
65-66/1   fi>fi/po       cider        apricot cream rose scarlet   | head:pig ears:cat marks:spots tail:stub feet:hoof | cub/sit apple@left~trim leaf@crown*0.7 | ciderkeg cup@right apple@crown*0.7~trim
67-69/3   dr>dr/fl>dr/fl kite         coral butter azure lemon     | head:drake ears:none tail:string feet:claw | weasel kitewings*0.8 | hound/spring kitewings horns:swept | raptor/claws kitewings*1.15 horns:swept sail@back
70-71/1   ro/fa          gnome        blush white scarlet azure    | head:orb feet:boot skin:gloss temper:jolly | imp/stoop beard partyhat@crown*1.3 marks:plain | cub/sit beard rod@left belt waistcoat~trim partyhat@crown*1.6 beard*1.3
72-73/1   wa/po          leech        plum blush wine white        | head:snake marks:stripes | leechlet bowler@crown*0.8 | leech head:snake tophat@crown~dark handbag@right~dark collarbow~trim
74-75/1   gr/gh          leafpile     amber butter rust brick      | head:orb temper:jolly glow:gold eyes:round | heap leafpile leaves@crown~accent | leafwhirl eyes:fierce leaves@crown*1.2~accent
76-77/2   bu>bu/ro       inn          tan cream brick amber        | head:lizard tail:none glow:gold | snail house@rump*1.45 | innkeeper
78/1      gr/fa          maypole      white ivory rose leaf        | post/cheer head:orb ribbons flower@crown hues:ivory+white+rose+azure
79-80/1   st/fl          keys         night silver steel gold      | head:crow | wren/strut key@tail*1.6 temper:curious | hawk/peer crest@crown temper:curious key@right*1.3
81-82/1   ic/fl          icicle       ice white azure navy         | head:leafnose ears:huge | hanger | icebat headSize:1.4
83-84/1   bu/gh          sexton       coal bone amber gold         | head:bug marks:stripes glow:violet | gravedigger spade@right | sexton horns:moose lantern@right
85-86/1   wa             ferry        brown cream bark straw       | head:whiskers ears:small feet:web tail:beaver | otter/sit straw@crown*0.7 pad@under*1.3 oar@right | otter/kneel whiskers*1.2 tuft@crown lantern@tail floe@under*1.3~wood oar@right*1.3
87-89/3   ro             wall         dust bone brick amber        | head:orb skin:stone marks:plain | brick sprout@crown temper:curious | wallend temper:plain sprout@crown | gatehouse temper:grim
90-91/0   el>el/fa       static       mauve white lemon pink       | head:frizz ears:round tail:puff glow:gold | ball/pronk wool*0.8 spark@crown*0.7 | hopper/jump ears:dish eyes:staring wool*1.05 spark@hands bow@crown
92-93/1   gr>gr/fa       fairyring    cream ivory violet mint      | head:orb marks:speckle | mushroom | ringleader
94/2      da/fa          pantry       plum lilac night butter      | ogre/sneak head:pig ears:bat horns:nubs tail:thin feet:stub fork@left platter@right girth:1.05
95/3      ro/gd          bridge       stone dust brick moss        | archbridge head:turtle feet:pillar tail:stub skin:stone marks:bricks hues:sand+ivory+brick+dust temper:gentle
96-97/1   no>no/fa       churn        soot ivory bark butter       | head:goat horns:nubs ears:side feet:hoof tail:stub | sheep/buck barrel@top*1.2 | deer/buck horns:ram barrel@top bell@throat beard
98-99/1   bu/fl          brass        gold cream coal scarlet      | head:fly | bee bugle@nose hues:gold+cream+coal+gold | bee trumpet@left*2 ruff~pale girth:1.2 hues:scarlet+cream+coal+gold eyes:bright
100/1     no             letterbox    scarlet white crimson coal   | newt/square head:frog ears:none feet:web letter@crown girth:1.2 temper:jolly
101-103/3 st>st>st/fi    anvil        steel silver rust ash        | head:orb skin:metal | anvilling temper:curious | anvilman temper:bold | brute/swing feet:boot girth:1.1 apron anvil@crown*1.2 hammer@right*1.2 head:visor glow:fire
104-105/1 gd>gd/fl       bonedrum     clay cream bark bone         | head:owl marks:speckle | owl/hail bone@nape*0.8 | owl/signal drum@feet skull@crown
106/0     gh/ic          mitten       azure frost white scarlet    | mitten/wave head:orb feet:none marks:stripes snow@above
107/2     gr/da          signpost     bark cream mustard moss      | post/point head:orb lantern@right temper:sly eyes:glow glow:green board@above*1.2~trim
108-109/1 no>no/ro       cheese       butter ivory lemon scarlet   | head:mouse ears:leaf feet:claw tail:thin | mouse/plop cheese*0.8 ears:round | tortoise/proud head:anteater marks:bands skin:soft cheese*1.35
110/3     gr/gd          sowing       fawn ivory chestnut lime | sower head:rabbit ears:none straw@crown*0.8 eyes:lashes glow:green temper:jolly
111/3     gr/st          reaping      straw cream crimson silver   | reaper head:crow glow:gold temper:sly straw@crown hues:crimson+cream+gold+straw
112/3     ic/gd          storing      slate frost brick ice        | granary head:mouse ears:round glow:gold temper:grim
113/3     ro/fa          chalkhorse   white white mint frost       | chalkhorse head:horse ears:cat glow:green temper:bold hues:white+white+mint+gold
114/1     ps/gr          firstseed    butter white leaf amber      | firstseed head:newt ears:gills glow:green temper:jolly eyes:round
`;
