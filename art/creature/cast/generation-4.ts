/** One line a row: numbers and size, types, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_4 = `
340-342/2 gr>gr>gr/ic    edelweiss    moss cream white gold chestnut | head:beaver ears:small tail:brush temper:jolly | mouse/sit flower@crown*0.8 | otter/cheer daisy@crown leafcollar | marmot hues:sage+white+white+gold
343-345/2 fr>fr/fl>fr/fl lampcanary   lemon butter orange coal     | head:finch glow:fire temper:jolly | bobble lantern@crown*1.2 | sparrow/soar lantern@tail flame@crown*0.7 | lampbird flame@crown temper:bold
346-348/2 wa>wa>wa/st    millwheel    azure ivory sky steel amber  | head:otter ears:small tail:beaver feet:web temper:curious | mouse/sit drop@crown millwheel@tail*1.1 | tortoise/proud millwheel@top*1.5 drop@around temper:bold | miller temper:bold
349-350/3 no/fl          footstool    white frost slate amber      | head:duck feet:web | head:heron scarf~trim heron/swim girth:1.3 | hawk/stork stump@under*0.45 head:heron girth:1.15 scarf~trim legs:2 neck:1.6
351/1     no             wardrobe     cream white azure scarlet    | sheep/sit cloak~accent collarbow~trim head:goat ears:side horns:nubs feet:hoof tail:none
352-353/2 gr>gr/gd       bracken      olive cream leaf bark        | head:goat ears:side feet:hoof tail:stub | sheep/graze fern@crown*1.1 leafcollar | bull/glance head:goat horns:crescent fern@back*1.2 fern@crown*0.9 girth:1.05
354-356/2 ro/fr>ro>ro/fa pressure     coal soot scarlet ice        | head:orb skin:stone glow:fire | coallump feet:stub marks:cracks eyes:round | squashed marks:cracks | brilliant hues:ice+white+lilac+azure skin:soft feet:none star@around*0.7
357-358/2 gd>gd/el       pitpony      chestnut fawn coal lemon     | head:horse ears:cat tail:flag feet:hoof glow:gold marks:blaze | horse/trot lantern@throat*0.8 girth:1.1 | horse/gallop mane bolt@back lantern@throat spark@feet girth:1.1
359-360/2 ro>ro/no       cavebison    brick sand coal bone         | head:bull horns:bull tail:tuft feet:hoof skin:stone marks:saddle | bull/square | bull/gallop mane*0.9 girth:1.15 spike@shoulders marks:cracks
361-362/2 ic             cliffibex    ice white azure silver       | head:goat ears:side tail:stub feet:hoof | sheep/climb horns:nubs crystal@back*0.9 | deer/climb horns:swept crystal@shoulders icicle@chest beard rock@under*0.9~pale girth:1.15
363-364/1 no/fl          eiderdown    fawn white azure cream       | head:duck eyes:merry feet:web | dumpling/perch nightcap@crown*1.2 pillow@under girth:1.1 neck:1.6 | duck/perch feathercoat~pale pillow@under moon@above*0.7 girth:1.15
365-366/1 ro>ro/ps       pebble       clay bone teal gold          | head:orb skin:stone eyes:merry | globe/wave feet:stub scarf girth:0.9 | boulders/hold skin:stone scarf~accent girth:1.05 flame@chest*0.5 glow:fire
367-368/1 ps/fl          fortune      tan ivory violet gold        | head:hawk hues:lavender+ivory+violet+gold | bobble/peer card@tail*1.4 gem@brow | hawk/mantle card@around*0.8 gem@brow cape
369-371/3 dr>dr/st>dr/st tunnel       slate bone amber coal        | head:drake feet:claw glow:gold marks:bands | burrower horns:none drill@crown*1.2 | loops cap@crown lantern@brow horns:swept | lion/trot head:drake drill@nose*1.8 bladewings*0.9 skin:metal tail:heavy horns:none girth:1.15
372-373/1 el>el/st       magnet       silver white scarlet steel   | head:meerkat ears:side tail:brush glow:gold | weasel/arch magnet@crown*0.8 | weasel/proud magnet@top*1.9 bolt@tail skin:metal girth:1.1
374-375/2 ro/wa          dripstone    pearl white aqua lagoon      | head:orb skin:gloss marks:bands feet:none | dripcone | dripcolumn
376-377/2 fr/po>fr/st    furnacedog   slate ash scarlet amber      | head:bulldog ears:folded tail:thin feet:paw glow:fire | hound/playbow flame@crown flame@tail | wolf/square stove@top*0.9 spikecollar backflames*0.7 skin:metal marks:socks eyes:fierce
378-379/1 no>no/fl       yodel        fawn cream scarlet pine      | head:beaver ears:small tail:brush hues:grey+cream+scarlet+pine | chick/crow head:finch mouth:open fedora@crown~trim bandana | gawk/crow head:finch mouth:open crest@crown*1.2~trim
380-381/3 wa/gh          lochblur     moss sage teal lagoon        | head:horse ears:none tail:none marks:dusk eyes:bead | lurker horns:nubs | lurker horns:prongs fog mane*0.7 girth:1.15 neck:1.3
382/3     dr/fl          skybearer    azure white navy gold        | skybearer head:wyrm horns:swept feet:claw glow:blue temper:bold
383/3     wa             lakebottom   lagoon foam teal pearl       | lakebed head:newt glow:frost eyes:calm hues:sage+foam+teal+pearl
384/3     gd             mountroot    bark white moss amber | mountain head:bull ears:side glow:green temper:grim
385/2     wa             tidedrop     aqua white cobalt azure | tidedrop head:otter ears:fin eyes:round glow:blue temper:jolly
386/2     wa             seamemory    aqua white rose blush | conch head:seal ears:fin eyes:calm glow:blue
387/2     po/fa          soup         rose blush copper leaf       | tureen head:orb tail:thin skin:metal eyes:merry smoke@crown
388-389/3 ro/da          sunrise      stone bone moss amber        | head:troll feet:boot tail:tuft ears:small | imp/stomp horns:nubs skin:stone | ogre/proud skin:stone marks:cracks moss sun@above*0.7 horns:nubs glow:gold mouth:open girth:1.1
390-391/2 ic>ic/no       rescuedog    white cream brown scarlet    | head:mastiff ears:floppy tail:brush feet:paw marks:saddle | digdog snow@crown*0.7 | bear/trot head:mastiff barrel@throat*0.8 cup@top scarf~trim girth:1.05
392-393/2 ro/gh          museum       bone ivory teal crimson      | tail:heavy feet:claw glow:violet eyes:glow head:saur ears:none hues:bone+ivory+teal+crimson marks:bands | raptor bone@back | sauropod/glance bone@back*1.2 spike@back~trim card@throat*0.8 girth:0.75 tail:lizard wisps neck:1.5
394-395/1 bu/st          miner        steel bone amber coal        | head:bug glow:gold horns:single | digger pick@right lantern@brow | minecart horns:none skin:metal pick@right horns:single eyes:bright
396-397/2 ro>ro/gd       uphill       clay dust moss coal          | head:orb skin:stone marks:cracks | pusher feet:stub | uphill feet:stub
398-399/1 po>po/fr       sulphur      lemon butter lime amber      | head:frog feet:web skin:gloss marks:speckle glow:fire | newt/sprawl smoke@back*0.8~accent | newt/lie vent@back*1.1 smoke@around~accent pool girth:1.2 mouth:wide eyes:calm
400/2     no/ic          liftsloth    bark sand azure scarlet      | monkey/sit head:skier ears:none tail:none feet:claw scarf~accent cap@crown eyes:calm girth:1.1 marks:socks hues:tan+cream+azure+scarlet
401-402/1 bu             watchcricket olive butter bark amber      | head:bug glow:gold | fiddlebug fedora@crown | watchman marks:bands lantern@right horns:prongs eyes:bright
403-404/1 wa/ps          olm          blush white rose ice         | head:newt ears:gills eyes:merry feet:none | slider tail:fin | olmring tail:fin orb@around~trim beads halo@crown glow:frost horns:none
405-406/3 da/ic          yeti         white frost slate scarlet    | head:shaggy ears:none feet:paw marks:mask temper:gentle | cub/hold hay*0.8~pale | brute/wave hay*1.05~pale collarbow horns:ram mane~pale flower@right girth:1.1 eyes:fierce
407-408/2 ro/fl          gargoyle     steel pearl violet azure     | head:grotesque ears:bat horns:nubs tail:thin feet:claw skin:stone | cat/crouch batwings*0.9 | ogre/knuckle batwings*1.1 horns:bull moss ears:bat girth:0.95
409-410/2 st/ro          swordstone   sage bone denim steel        | head:orb skin:stone | swordrock temper:curious | swordpuller temper:bold
411-413/1 dr>dr/gr>dr/fl coldwyrm     jade mint brick gold         | head:drake ears:none horns:nubs tail:whip | coil scarf*0.8 | muffler hues:jade+mint+leaf+bark nightcap@crown | coil horns:swept feathercoat*0.9 scarf hues:jade+mint+sky+gold
414-415/1 el/ro          geode        slate stone violet lemon     | head:orb skin:stone glow:gold | geodeegg feet:stub | geodehalves marks:cracks spark@crown
416-417/2 da>da/no       woolven      white ivory soot rose        | head:wolf ears:cat tail:brush feet:claw marks:panda | sheep/howl wool*0.9 | fighter/sneak head:wolf wool*0.8 needle@right scarf girth:1.1
418-419/3 fl             mistwhale    sky white lavender gold      | marks:speckle | spouter cloud@crown*1.3 | whale girth:1.1 halo@crown glow:frost cloud@top birdwings*0.7
420-421/1 gr             sundancer    amber butter leaf white      | head:orb | bulb/cheer eyes:merry flower@crown*1.1 | fairy/twirl head:orb petalmane skirt*1.2 leafwings*0.7 legs:1.6 headSize:0.8 eyes:bright
422-423/1 ic>ic/da       frostthief   silver white navy ice        | head:domino ears:cat tail:brush marks:tears glow:frost | cat/pounce snow@tail~pale | fighter/fly cape bandana snow@around*0.8~pale icicle@back ears:tufted
424-425/2 gd>gd/fa       stratacake   tan cream brick rose         | head:orb marks:bands | cupcakerock feet:stub berry@crown | layerslice glow:fire skin:soft candle@crown
426-427/1 ro/gr          krummholz    pine ivory bark moss         | head:orb marks:bands eyes:fierce | windbent horns:none | windswept
428-429/1 fi/wa          logroller    chestnut fawn bark azure     | head:beaver ears:round tail:beaver feet:web | otter/surf stump@under*0.6 | cub/balance stump@under*0.7 bandana axe@right girth:1.1
430/3     po/dr          sneezwyrm    gold butter scarlet lime     | lion/lie head:drake horns:swept ears:none tail:heavy feet:claw batwings coin@under*1.3 bubble@nose~ice eyes:merry
431-432/1 ic/fa          snowangel    white frost ice gold         | head:orb glow:frost | snowprint angelwings*0.8 eyes:calm | cloak/spread angelwings*1.25~accent halo@above eyes:calm horns:none hues:white+white+denim+gold
433/0     el/gh          flicker      lemon butter amber coal      | filament head:orb glow:gold eyes:staring
434-435/1 no>no/gd       mapgoat      cream ivory bark scarlet     | head:goat horns:nubs ears:side feet:hoof tail:stub marks:patches | sheep/sprawl scroll@top*1.4~bone | deer/glance horns:ram scroll@back~bone packs*0.8 flag@rump beard
436-438/2 ps             hermit       grey white indigo gold       | head:sage eyes:calm feet:stub ears:none temper:gentle hues:slate+white+indigo+gold | imp/stoop beard*0.8 gem@brow staff@right | monkey/tree beard orb@above~trim | monkey/lotus feet:none beard*1.5 orb@around~trim cape beads~trim eyes:merry halo@above
439-440/3 ic>ic/gd       mammoth      ice white azure bark         | head:trunk ears:leaf feet:pillar tail:thin | bull/paw hay*0.6 crystal@crown*0.6 | titan/climb hay*0.9 tusk@cheeks*1.4 icicle@chest clock@throat girth:1.05 marks:saddle eyes:fierce
441/2     ps/wa          nameless     azure white lagoon pink      | namelake head:saur ears:fin eyes:calm glow:blue
442/2     ps/ic          yearless     ice white navy gold          | yearlake head:saur ears:fin eyes:calm glow:frost
443/2     ps/gr          faceless     mint white leaf rose         | facelake head:saur ears:fin eyes:lashes glow:green
444/3     wa/dr          distance     lagoon foam violet gold      | distance head:wyrm horns:swept feet:claw glow:blue temper:plain
445/3     st/dr          yesterdays   steel bone scarlet gold      | hoarder head:wyrm horns:swept feet:claw glow:gold temper:grim
446/3     ic/gd          glacier      ice white lagoon navy        | glacier head:bear ears:small glow:frost temper:grim
447/2     st/gd          mountkey     gold butter teal ivory       | mountainkey head:cat ears:round feet:claw glow:green temper:bold
448-449/1 gd/da          knocker      clay cream umber lemon        | head:pitman ears:small feet:boot tail:none glow:gold | imp/wave cap@crown | cub/ready hammer@right lantern@left cap@crown beard eyes:bright
450-451/1 po/ps          monkshood    violet lavender leaf bone    | head:hood glow:violet | imp/stand head:hood bellflower@crown*1.5~body eyeSize:1.2 | cowl
452-453/3 gd/po>gd/gr    slagheap     lead ash moss scarlet        | head:orb skin:stone marks:cracks glow:fire | slagcart vent@crown | slagtip eyes:calm pine@top
454-455/2 el/ic          aurora       mint aqua violet navy        | glow:green head:fish ears:fin feet:none | auroraling | curtainlight marks:stripes tail:fin star@above*0.8
456/1     ic/fl          snowdance    white frost azure silver     | tutu/cheer head:orb snow@crown~pale hair eyes:merry
`;
