/** Relatives from other regions: numbers and size, types, what they are about, colours, shared words, then each stage. */
export const REGIONS = `
2019-2020/1 wa>wa/gd       sandals      tan white sand azure         | head:badger ears:small marks:blaze feet:paw tail:stub | cub/tumble belt~trim bubble@crown | cub/surf surf straw@crown bandana~trim
2026/1    el/wa          surflight    orchid butter gold azure     | fighter/surf head:lizard ears:none tail:whip feet:web surf flower@crown lantern@tail*1.2 beads~trim glow:gold girth:1.2 legs:0.8
2034+2035/1 wa/fa          lagoonduck   aqua white lagoon pink       | head:duck feet:web marks:speckle | duck/hail coral@crown*0.7 pool | duck/brood pool palm@crown*0.8
2046+2047/1 bu/wa          lacenet      teal white azure coral       | head:bug marks:spots | longlegs | longlegs web@top*1.8 coral@crown
2052+2053/1 da>da/fa       nightbusk    night lavender violet gold   | head:seaotter ears:small tail:brush | otter/sing coin@hands moon@above | fighter/jig coin@around moon@crown guitar@right cape glow:violet marks:socks
2074+2075/1 gr/fi          palmpile     leaf butter fern bark        | head:orb | frondheap | head:orb feet:stub leafpile*0.9 palm@crown belt~trim ogre/jig eyes:fierce
2080/1    fl/fa          shellkeys    white ivory rose teal        | hawk/alight head:crow pearl@neck~bone key@tail crest@crown marks:cape
2087-2089/3 ro/wa          coralwall    coral blush teal rose        | head:orb skin:stone marks:spots | coralhead | reefwall | reefkeep temper:grim
2098+2099/1 bu/fa          conch        coral ivory pink azure       | head:fly | conchfly marks:plain coral@crown*0.7 | conchherald coral@crown*0.7
2105/1    gh/fl          griefdrum    slate bone teal violet       | owl/present head:owl skull@crown drum@feet~trim glow:violet flower@chest~trim
2670/1    fa             everflower   ivory white scarlet gold     | fairy/skip head:orb ears:none hair~trim glow:rose eyes:merry skirt legs:1.5 headSize:0.85 flower@left*1.6
4052/1    st             oildrum      steel silver rust coal       | otter/sit head:seaotter ears:small tail:brush skin:metal bandana marks:socks drum@right*1.5
4076+4077/2 bu/wa          pub          bark cream leaf gold         | head:lizard tail:none glow:gold | halfpint | tankard
4096+4097/1 no/fi          creamtea     fawn white crimson gold      | head:goat horns:nubs ears:side feet:hoof tail:stub | sheep/paw cup@top*1.4~accent bandana | deer/rear horns:ram cake@top*0.9 bandana berry@crown beard cup@rump~accent
4131+4132/1 wa/no          milktea      white cream bark blush       | ears:gills tail:thin marks:dusk | cupnewt head:newt | tallglass head:newt skin:soft eyes:bright
4160/1    gh/fl          insideout    slate silver lemon azure     | brolly/up eyes:round marks:stripes girth:1.05 ribbons*0.7
4248/2    no             highland     slate frost leaf crimson     | bear/howl head:walrus feet:web pipes@top*1.4~accent stripesash~trim cap@crown fog
4319+4320/2 po>po/ps       queuehippo   mauve blush lime violet      | head:hippo ears:small tail:stub feet:pillar eyes:calm hues:sage+ivory+violet+plum | bull/stand card@top~accent legs:1.2 trunk:0.7 | titan/sit tie~accent umbrella@rump~trim clock@throat eyes:bright
4466+4467/1 ic             wintercard   white frost scarlet azure    | head:finch temper:gentle | chick/scurry snow@crown scarf | sparrow/crow snow@around*0.8 scarf crest@crown ruff stump@under*0.7 eyes:bright
4468+4469/2 st>st/gr       recycling    steel white leaf azure       | head:goat ears:side tail:stub feet:hoof horns:nubs | sheep/trot wool*0.8~accent bottle@top*1.3~trim | sheep/balk wool~accent horns:ram bottle@top~trim scroll@nape~bone battery@rump~trim girth:1.15
4519+4520/2 gh/ps          redbox       scarlet white gold slate     | glow:violet | pillarbox head:orb feet:stub hues:crimson+white+gold+slate crown@crown | kiosk head:hood crown@crown
4580/1    fi             longleek     bark cream leaf white        | leekbunch head:hedgehog ears:small bandana eyes:fierce
4618/1    bu/ic          curling      slate ice azure scarlet      | grub/rear head:bug shell~body floe@under scarf~trim horns:nubs girth:1.1
6058+6059/2 gd/fa          porcelain    white ivory cobalt gold      | head:deer ears:side horns:nubs feet:hoof tail:stub skin:gloss marks:grooves | bull/splay pot@crown | deer/trot horns:moose beads~trim bell@throat girth:1.15
6157/1    ic/fa          snowpaper    white frost ice silver       | paperplane marks:plain eyes:bead snow@around*0.8
6179+6180/1 el/gr          snare        leaf butter bark lemon       | head:bug glow:gold | leafsnare | leaftrap spark@top
6348/2    wa/ro          millstone    stone bone bark lagoon       | saurian/stoop head:anteater ears:small tail:heavy feet:claw skin:stone wheel@shoulders*1.2~body shell~body moss drop@crown
6359+6360/2 no>no/gr       unpainted    white ivory leaf bark        | head:bull horns:bull tail:tuft feet:hoof | bull/playbow grass@crown*0.6 | bull/balk mane~trim hay*0.7~pale grass@back flower@crown*0.7 girth:1.1 eyes:fierce
6389/3    ro/gh          longnight    night slate violet silver    | ogre/stomp head:troll feet:claw ears:side tail:tuft skin:stone moon@above*0.9 marks:speckle cape horns:nubs glow:violet mouth:open
6398+6399/1 po/wa          holyspring   azure white aqua gold        | head:frog feet:web skin:gloss | newt/howl drop@crown | newt/lie drop@around pad@top pool halo@crown glow:blue eyes:merry girth:1.15
6410/2    st/fi          unproven     steel stone crimson gold     | golem/guard head:visor skin:metal sword@right*1.4~trim cape armour girth:1.0
6439+6440/3 gd>gd/gr       punctual     clay cream leaf gold          | head:trunk ears:leaf feet:pillar tail:thin | bull/trot hay*0.6~body clock@throat | titan/square hay*0.9~body tusk@cheeks*1.4 clock@chest*1.1 sprout@crown marks:saddle
6573/2    gr/fi          thornknight  crimson cream leaf steel     | fighter/strike head:fox ears:round tail:brush armour lance@right*1.1~accent flower@crown~body thorn@shoulders shield@left~trim cape~accent
6724/2    fr/gh          firststory   violet lavender scarlet bone | fighter/lotus head:mask horns:antlers flame@hands glow:violet beads~trim
8128/1    no/da          exampaper    coal white scarlet ivory     | cat/sit head:persian ears:cat tail:whip tome@under*1.1~bone eyes:calm marks:socks
8194/2    fi             angryplough  clay cream coal scarlet      | bull/buck head:bull horns:crescent ears:side tail:tuft feet:hoof plough@rump*1.2 rope smoke@nose~pale eyes:fierce marks:saddle girth:1.1
8802/2    bu/ss          starcaller   night lavender lemon aqua    | mantis head:bug glasswings*1.2 glow:gold girth:1.05 star@crown marks:plain hues:indigo+lavender+lemon+aqua
8803/2    bu/dr          dragonworm   jade butter gold leaf        | swoop head:drake horns:swept feet:none tail:lizard drill@nose glasswings*1.3 marks:bands spike@back girth:1.3
8804/3    wa/bu          deepshell    lagoon foam teal gold        | fiddler spikeshell~accent crystal@back~trim girth:1.2 marks:grooves bubble@around~pale pool horns:none
8805/3    dr/bu          skydrill     indigo lavender scarlet gold | sauropod/rear head:drake horns:swept feet:claw tail:scorpion glasswings*1.6 glow:indigo marks:bands drill@crown headSize:1.3
8806/3    gd/bu          earthdrill   bark sand moss amber         | auger head:drake horns:ram tail:club drill@nose girth:1.25 glow:fire marks:plain hues:tan+sand+moss+amber eyes:fierce
8901/3    gd/da          rustmoon     rust clay crimson night      | boar/howl head:boar ears:leaf tail:thin feet:hoof quills*1.05~trim armour moon@top*1.3 mane~trim skin:metal girth:1.2 eyes:glow glow:red
`;
