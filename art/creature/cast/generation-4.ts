/** One line a row: numbers and size, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_4 = `
340-342/2 edelweiss   moss cream white gold        | head:beaver ears:small tail:brush | mouse/sit flower@crown*0.6 | otter/cheer daisy@crown leafcollar | cub/cheer daisy@back*1.2 daisy@crown*1.2 ruff snow@around*0.7~pale girth:1.1
343-345/2 lampcanary  lemon butter orange coal     | head:finch glow:fire | chick lantern@throat*0.9 | sparrow/spread lantern@tail flame@crown*0.7 | phoenix/fly flame@tail*1.5 flame@crown firemane*0.7 lantern@feet*0.8
346-348/2 millwheel   azure ivory bark steel       | head:anteater ears:small tail:heavy feet:claw marks:bands | ball wheel@back*0.01 drop@crown~accent | tortoise wheel@rump*1.2~accent cupola*0.9~body | saurian/guard gear@shoulders*1.3~trim spikeshell~body skin:soft propeller@crown~trim
349-350/3 footstool   white frost slate amber      | head:duck feet:web | chick stump@under*0.5 | hawk/spread stump@under*0.45 head:heron girth:1.15 scarf~trim
351/1     wardrobe    cream white azure scarlet    | sheep wool~accent head:goat ears:side horns:nubs feet:hoof tail:none scarf~trim needle@nape cap@crown~trim
352-353/2 bracken     olive cream leaf bark        | head:goat ears:side feet:hoof tail:stub | sheep fern@crown*0.7 | bull/proud head:goat fern@shoulders*1.2 fern@crown*1.1 fern@back leafcollar girth:1.05
354-356/2 pressure    coal soot scarlet ice        | head:orb skin:stone glow:fire | heap/stand eyes:round mouth:open feet:stub | golem/guard marks:cracks spike@shoulders | crystals/cheer hues:ice+white+lilac+azure skin:soft crystal@crown*1.1 star@around*0.7~trim feet:none
357-358/2 pitpony     chestnut fawn coal lemon     | head:horse ears:cat tail:flag feet:hoof glow:gold marks:blaze | horse lantern@throat*0.8 girth:1.1 | horse/leap mane bolt@back~trim lantern@throat spark@feet girth:1.1
359-360/2 cavebison   brick sand coal bone        | head:bull horns:bull tail:tuft feet:hoof marks:grooves skin:stone | bull | bull/prowl mane*0.9 girth:1.15 spike@shoulders marks:cracks
361-362/2 cliffibex   ice white azure silver       | head:goat ears:side tail:stub feet:hoof | sheep horns:nubs crystal@back*0.5 | deer/proud horns:swept crystal@shoulders icicle@chest beard rock@under*0.9~pale girth:1.15
363-364/1 eiderdown   fawn white azure cream       | head:duck eyes:merry feet:web | chick feathercoat*0.6~pale nightcap@crown | duck/perch feathercoat~pale pillow@under moon@above*0.7~trim girth:1.15
365-366/1 pebble      dust bone rust gold          | head:orb skin:stone eyes:merry | globe/plain feet:stub girth:0.9 | boulders/hold skin:stone scarf~accent girth:1.05 flame@chest*0.5 glow:fire
367-368/1 fortune     tan ivory violet gold        | head:hawk | sparrow/perch card@crown*0.8 | hawk/fly card@around*0.8 gem@brow cape
369-371/3 tunnel      slate bone amber coal        | head:drake feet:claw glow:gold marks:bands | burrower drill@nose~trim horns:none | coil cap@crown~accent lantern@brow horns:swept | lion/prowl head:drake drill@shoulders*1.1~trim bladewings*0.9 skin:metal tail:heavy lantern@brow horns:swept girth:1.15
372-373/1 magnet      silver white scarlet steel   | head:otter ears:round tail:brush glow:gold | weasel magnet@crown*0.8 | weasel/proud magnet@shoulders screw@back key@around~trim bolt@tail skin:metal
374-375/2 dripstone   sand ivory tan aqua          | head:orb skin:gloss marks:bands feet:none | totem drop@above~trim | totem icicle@around~body drop@above~trim spike@crown~body girth:1.2
376-377/2 furnacedog  coal ash scarlet amber       | head:hound ears:floppy tail:thin feet:paw glow:fire | hound/sit smoke@nape | wolf/prowl stove@top*0.9 spikecollar backflames*0.7 skin:metal marks:socks
378-379/1 yodel       fawn cream scarlet pine      | head:mouse ears:round tail:puff | cub/cheer mouth:open hat@crown*0.7~trim | sparrow/spread head:finch hat@crown~trim feather@crown ring@head*0.9 mouth:open
380-381/3 lochblur    moss sage teal lagoon        | head:horse ears:none tail:none marks:dusk eyes:bead | lurker horns:nubs | lurker horns:prongs fog finwings*0.01 mane*0.7 girth:1.15
382/3     skybearer   azure white navy gold        | sauropod/proud head:drake horns:antlers tail:heavy feet:claw angelwings*1.6 cloud@back marks:speckle sunburst@head glow:blue star@around*0.7
383/3     lakebottom  lagoon foam teal pearl       | ribbon head:fish ears:fin feet:none tail:fin sail@back*1.2 pearl@around*1.1 mane*0.8 pool sunburst@head glow:frost eyes:calm
384/3     mountroot   bark stone moss amber        | titan/prowl head:ape horns:bull tail:club feet:claw skin:stone pine@back*1.2 rock@shoulders*1.4 sunburst@head glow:green moss girth:1.1
385/0     tidedrop    azure frost white aqua       | drop/wave head:orb feet:none pearl@crown bubble@around*0.7 eyes:round halo@above glow:blue
386/0     seamemory   aqua white azure pearl       | fairy/hold head:orb ears:fin finwings wave@under*0.7 pearl@chest*0.8 hair eyes:calm halo@above glow:blue
387/2     soup        rose blush copper leaf       | vessel/ready head:orb tail:thin skin:metal apron~pale spoon@right smoke@crown~pale girth:1.15 eyes:merry
388-389/3 sunrise     slate stone moss amber       | head:ape feet:boot ears:side tail:tuft | imp/guard horns:nubs skin:stone | ogre/punch skin:stone marks:cracks moss sun@above*0.7 horns:nubs glow:gold mouth:open girth:1.1
390-391/2 rescuedog   white cream brown scarlet    | head:hound ears:floppy tail:brush feet:paw marks:saddle | hound/sit snow@crown~pale | bear/stand head:hound barrel@throat*0.8~accent cup@top scarf~trim girth:1.05
392-393/2 museum      bone ivory teal crimson      | head:skull tail:heavy feet:claw marks:grooves glow:violet | raptor bone@back | sauropod bone@back*1.2 spike@back~trim card@throat*0.8 girth:0.75 tail:lizard wisps
394-395/1 miner       steel bone amber coal        | head:bug glow:gold | beetle lantern@brow pick@nape*0.8 | beetle/stand lantern@brow pick@shoulders cap@crown horns:none girth:1.15 skin:metal
396-397/2 uphill      clay dust moss coal          | head:orb skin:stone marks:cracks | globe/plain feet:stub | globe/ready feet:stub moss girth:1.25 bandana baby@chest*0.8
398-399/1 sulphur     lemon butter lime amber      | head:frog feet:web skin:gloss marks:speckle glow:fire | newt/sit smoke@back*0.8~accent | newt/lie vent@back*1.1 smoke@around~accent pool~accent girth:1.2 mouth:wide eyes:calm
400/2     liftsloth   bark sand azure scarlet      | monkey/cheer head:ape ears:none tail:none feet:claw scarf~accent cap@crown~accent eyes:calm marks:mask girth:1.1
401-402/1 watchcricket olive butter bark amber     | head:bug glow:gold | grub/rear lantern@tail | mantis hat@crown~trim lantern@chest cape marks:bands
403-404/1 olm         blush white rose ice         | head:newt ears:gills eyes:merry feet:none | slider tail:fin | ribbon tail:fin orb@around~trim beads halo@crown glow:frost horns:none
405-406/3 yeti        white frost slate scarlet    | head:ape ears:none feet:paw marks:mask | cub/hold hay*0.8~pale | brute/wave hay*1.05~pale collarbow tophat@crown~accent flower@right girth:1.1
407-408/2 gargoyle    stone dust slate azure       | head:bear ears:bat horns:nubs tail:thin feet:claw skin:stone | cat/sit batwings*0.9 drop@nose~trim | ogre/hang batwings*1.1 drop@nose~trim horns:bull moss ears:bat girth:0.95
409-410/2 swordstone  stone dust moss steel        | head:orb skin:stone | golem sword@crown*0.9 | golem/proud sword@crown*1.4 moss cape~trim girth:1.15
411-413/1 coldwyrm    jade mint brick gold         | head:drake ears:none horns:nubs tail:whip | coil scarf*0.8 | coil leafpile*0.7 scarf hat@crown hues:jade+mint+leaf+bark | coil horns:swept feathercoat*0.9 scarf hues:jade+mint+sky+gold
414-415/1 geode       slate stone violet lemon     | head:orb skin:stone glow:gold | globe/plain feet:stub crystal@crown*0.7 | globe/claws crystal@crown crystal@back*1.2 spark@crown*0.8 bolt@shoulders~trim marks:cracks girth:1.15
416-417/2 woolven     white ivory soot rose        | head:wolf ears:cat tail:brush feet:claw marks:panda | sheep wool*0.9 | fighter/hold head:wolf wool*0.8 needle@right scarf girth:1.1
418-419/3 mistwhale   sky white lavender gold      | marks:speckle | whale cloud@back*0.7 | whale cloud@back birdwings*1.1 girth:1.1 halo@crown glow:frost
420-421/1 sundancer   rose pink leaf lemon         | head:orb | bulb/stand eyes:merry petalmane*0.01 tulip@crown | fairy/wave head:orb petalmane skirt*1.2 leafwings*0.7 eyes:calm
422-423/1 frostthief  silver white navy ice        | head:fox ears:cat tail:brush marks:tears glow:frost | cat/prowl snow@tail~pale | fighter/point head:fox cape bandana snow@around*0.8~pale tophat@crown
424-425/2 stratacake  tan cream brick rose         | head:orb marks:bands | box/plain feet:stub berry@crown~accent | golem/cheer cake@crown*1.1 candle@shoulders glow:fire girth:1.05 skin:soft
426-427/1 krummholz   pine ivory bark moss         | head:orb marks:bands eyes:fierce | tree/stand horns:none | tree/guard girth:1.15 moss rock@under*0.7 snow@crown*0.6~pale
428-429/1 logroller   chestnut fawn bark azure     | head:beaver ears:round tail:beaver feet:web | otter/cheer barrel@under*0.01 stump@under*0.6 | cub/crane stump@under*0.7 bandana axe@right girth:1.1
430/3     sneezwyrm   gold butter scarlet lime     | lion/lie head:drake horns:swept ears:none tail:heavy feet:claw batwings coin@under*1.3~accent coin@around~accent bubble@nose~trim crown@crown*0.8~accent eyes:merry
431-432/1 snowangel   white frost ice gold         | head:orb glow:frost | wraith angelwings*0.8 eyes:calm | cloak/spread angelwings*1.25 snow@around*0.8~pale halo@above scarf eyes:calm horns:none
433/0     flicker     lemon butter amber coal      | blaze head:orb glow:gold eyes:round
434-435/1 mapgoat     cream ivory bark scarlet     | head:goat horns:nubs ears:side feet:hoof tail:stub marks:letters | sheep scroll@nose*0.8 | deer/stand horns:ram scroll@back~bone packs*0.8 flag@rump beard
436-438/2 hermit      grey white indigo gold       | head:ape eyes:calm feet:stub ears:none | imp/hold beard*0.8 gem@brow | cloak/hold beard orb@above~trim | monkey/hold feet:none beard*1.5 halo@head*1.3 orb@around~trim cape beads~trim ring@head*0.9~accent eyes:merry
439-440/3 mammoth     ice white azure bark         | head:trunk ears:leaf feet:pillar tail:thin | bull hay*0.6~accent crystal@crown*0.6 | titan hay*0.9~trim tusk@cheeks*1.4 icicle@chest clock@throat girth:1.05 marks:saddle
441/1     nameless    azure white lagoon pink      | mermaid/hold head:orb ears:fin hair eyes:merry letter@chest*0.7 halo@above glow:blue
442/1     yearless    ice white navy gold          | mermaid/wave head:orb ears:none hair eyes:calm clock@chest*0.7 snow@crown~pale halo@above glow:frost
443/1     faceless    mint white leaf rose         | mermaid/cheer head:mask ears:leaf hair eyes:calm mask@around*0.7 halo@above glow:green
444/3     distance    lagoon foam violet gold      | sauropod/rear head:drake horns:crescent ears:fin tail:fin feet:claw ring@head*1.2 ring@around finwings*1.3 pearl@shoulders sunburst@head glow:blue
445/3     yesterdays  steel bone scarlet gold      | saurian/claws head:drake horns:swept tail:heavy feet:claw skin:metal clock@chest*1.2 gear@back~trim glass@shoulders bladewings sunburst@head glow:gold
446/3     glacier     ice white lagoon navy        | crystals/point head:orb skin:soft feet:none crystal@back*1.3 crystal@crown*1.3 icicle@around girth:1.2 beard sunburst@head glow:frost
447/0     mountkey    gold butter teal ivory       | imp/point head:visor skin:metal key@right*1.3 key@crown~accent halo@above glow:green gem@chest
448-449/1 knocker     clay fawn umber lemon        | head:mole ears:side feet:boot tail:none glow:gold | imp/punch cap@crown~trim | cub/punch hammer@right lantern@left cap@crown~trim beard
450-451/1 monkshood   violet lavender leaf bone    | head:hood glow:violet | bulb bellflower@crown | cloak/hold bellflower@crown*1.2 bellflower@shoulders leafcollar beads~trim
452-453/3 slagheap    lead ash moss scarlet        | head:orb skin:stone marks:cracks glow:fire | heap/stand feet:stub smoke@crown | boulders/hang pine@back*1.1~trim sprout@shoulders moss vent@crown eyes:calm girth:1.15
454-455/2 aurora      mint aqua violet navy        | glow:green marks:stripes | eel spark@tail | ribbon head:fish ears:fin feet:none tail:fin sail@back*1.1 ribbons*0.7 glow:green star@back*0.5~pale
456/1     snowdance   white frost azure silver     | gown/cheer head:orb skirt*1.2 feet:none snow@around~pale hair ribbons*0.8 eyes:merry
`;
