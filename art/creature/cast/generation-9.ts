/** One line a row: numbers and size, types, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_9 = `
913-915/2 gr>gr/gd>gr/gd tumbleweed   straw butter leaf bark       | head:wolf tail:brush feet:paw temper:curious ears:cat | tumblet | driftail bandana~accent | weedball temper:bold
916-918/2 fr>fr>fr/ps    smokellama   silver white scarlet violet amber | head:deer ears:tall tail:flame feet:hoof glow:fire temper:gentle | llama wool flame@crown*0.7 | llama/proud wool flame@crown*0.9 scarf | smokerings gem@brow
919-921/2 wa>wa/ps>wa/ps mirage       ivory white aqua rose cobalt | marks:stripes temper:gentle | minnow drop@crown | koi gem@crown satellites~accent girth:1.1 | oasis head:fish ears:fin gem@brow eyes:bright
922-923/0 ps/gh          dejavu       silver white violet aqua     | head:loris ears:round tail:puff feet:paw marks:tears glow:violet hues:lavender+white+violet+aqua | ball/glance ears:dish | ball/pounce glow:violet wisps ears:dish
924-925/1 no             harmony      scarlet lemon azure leaf     | head:parrot | sparrow/show baby@crown*0.8 | hawk/crow baby@shoulders~accent baby@crown ribbons*0.5 mouth:open girth:1.05 eyes:bright
926-928/2 gr>gr/fa>gr/st hugcactus    jade butter rose steel       | head:orb mouth:smile | cactus/cheer flower@crown eyes:round | cactus/cheer flower@crown*1.1 flower@hands*0.9 girth:1.2 eyes:merry flower@shoulders*0.7 | cactus/guard hues:forest+sage+slate+steel thorn@back*1.2 armour shield@chest~trim eyes:fierce horns:prongs
929-931/1 da>da/ps>no/ps cribsheep    white ivory coal gold        | head:goat ears:side horns:nubs tail:none feet:hoof | cribber marks:letters pen@crown*0.8 | sheep/scratch wool*1.05 glasses~dark scroll@nape~bone scroll@rump~bone eyes:calm horns:ram | sheep/beg wool*1.05 glasses~trim beads~trim eyes:bright mortarboard@crown
932-934/1 gd>gd/st>gd/da compasspin   sand butter scarlet steel    | head:bug | scorpion | scorpion skin:metal star@top girth:1.1 marks:bands hues:steel+silver+scarlet+steel | lodestinger hues:night+lilac+violet+steel glow:violet eyes:glow
935-937/2 fl>fl/fa>fl/po hopevulture  slate white rose gold        | head:vulture | gawk/perch head:vulture ruff*1.3~accent girth:1.35 | vulture/alight ruff~accent hues:sky+white+rose+gold flower@crown*0.6 sun@above glow:gold eyes:round | vulture/peer ruff~accent hues:coal+silver+violet+lime smoke@crown umbrella@crown eyes:calm
938-940/3 ro>ro/dr>ro/dr canyon       brick sand clay teal         | head:drake feet:claw tail:lizard skin:stone ears:none marks:ridge | gulch horns:nubs | gorge horns:ram eyes:calm | sauropod/proud head:croc horns:ram cactus@top*0.7 mouth:open tail:heavy marks:strata girth:0.95 hues:brick+sand+apricot+teal
941/3     wa             grouper      teal sage moss gold          | bigmouth marks:spots mouth:wide eyes:fierce
942/0     dr/wa          captain      scarlet butter gold navy     | helmsman head:horse ears:fin eyes:fierce whiskers cap@crown
943-945/2 fa>fa/fi>fa/fl pinata       rose lemon azure lime        | head:bull horns:bull ears:side tail:rope feet:hoof marks:stripes | bull/pronk hay*0.7 eyes:button | brute/kick hay*0.9 candy@shoulders~trim bandana eyes:button girth:1.05 belt~trim | brute/stand hues:pink+white+aqua+lemon hay*0.9 butterflywings*1.3 eyes:merry
946-947/2 el>el/fr       solarfish    azure silver navy gold       | glow:gold eyes:round temper:jolly hues:sky+white+navy+gold | sunfry marks:checks | sunfish marks:checks sun@crown*0.8
948-950/1 no>ps/no>no/fl homework     tan cream brown azure        | head:hound ears:curly tail:tuft feet:paw marks:patches | hound/scratch scroll@nose*0.8~bone | hound/beg glasses~trim stack@top~trim collarbow~trim marks:cape mortarboard@crown~dark | hound/gallop bandana~trim birdwings*0.8 scroll@tail~bone eyes:merry
951-953/1 po>po/fi>po/gh lunchbox     scarlet white leaf lemon     | head:orb | lunchlid feet:stub | tiffin feet:stub mouth:teeth apple@crown fork@right | leftovers hues:sage+lime+violet+bone glow:poison marks:speckle mouth:wide fork@right smoke@crown
954-956/3 gh>gh/gd>gd/no ghosttown    tan bone brick amber         | glow:violet | saloondoor head:orb feet:none eyes:glow marks:plain roof@crown | shack head:hood marks:bands eyes:glow skin:soft wisps | highstreet head:orb marks:bands glow:gold skin:soft
957-959/2 bu>bu/fr>bu/fr scarab       teal butter gold azure       | head:ant glow:fire horns:nubs | roller | ballrider horns:crescent marks:stripes | beetle horns:crescent birdwings*1.1~accent sun@top*1.5 skin:metal hues:azure+butter+gold+scarlet girth:1.1
960-961/2 ic>ic/gd       icecamel     tan cream pink white         | head:goat ears:small tail:tuft feet:pillar | llama/repose scoop@top~accent neck:2 | llama/proud scoop@back*1.1~accent saddle~trim bell@throat packs*0.7 horns:ram girth:1.15
962-964/1 el>el>el/st    cables       slate silver azure lemon     | head:orb glow:gold | plugtail eyes:glow hues:white+silver+azure+lemon | cableknot eyes:glow hues:white+silver+azure+lemon | cablenest skin:metal hues:white+silver+azure+slate
965/2     no/ic          slalom       bark sand azure scarlet      | monkey/ski head:skier ears:none tail:none feet:boot scarf~trim cap@crown glasses~accent rapier@hands~pale floe@under girth:1.1 snow@around~pale
966/2     ic/fl          waltzer      white frost azure rose       | crinoline/spread head:orb snow@crown~pale hair baby@left~accent eyes:merry glow:frost
967/1     wa/ps          replied      mint frost rose gold         | bottle/cheer head:orb feet:none letter@around~bone birdwings*0.6 bow@chest*0.7 eyes:merry
968/2     dr/no          pairdragon   salmon cream teal lemon      | lion/glance head:drake horns:swept batwings*1.2 tail:lizard marks:bands bow@tail~trim ribbons collarbow crown@crown*0.8 girth:1.1
969/2     el             uncorked     night silver lemon azure     | corked head:orb feet:claw glow:gold eyes:glow mouth:wide hues:slate+silver+lemon+azure spark@hands
970/1     gh/ps          sent         azure white sky lime         | pillow/wave head:orb feet:none mouth:grin eyes:merry orb@above~trim marks:plain girth:1.1 glow:green
971/1     ro/ps          zeno         stone bone teal gold         | tiptoer head:turtle tail:stub feet:pillar glow:blue eyes:calm skin:stone glass@top beard
972/1     da/po          liar         leaf lime crimson gold       | twoheads head:snake marks:halves glow:red eyes:calm mouth:grin mask@tail*1.7
973/1     gr/no          undecided    grey white straw leaf        | horse/glance head:horse ears:tall tail:tuft feet:hoof wheat@shoulders*1.1 puff@around~accent marks:halves glow:green eyes:calm
974/1     fl/st          parts        white silver steel azure     | hawk/strut head:duck feet:web gear@rump~trim screw@crown marks:patches glow:blue skin:soft
975/0     da/gr          apple        leaf lime bark coal          | windfall head:orb feet:stub skin:gloss glow:green
976/1     ps/fl          grandowl     umber fawn violet gold       | owl/perch head:owl clock@chest*0.9~trim beard baby@crown*0.7 glow:violet glasses~trim girth:1.2
977/2     gd/wa          heap         sand ivory tan gold          | grains head:orb marks:speckle glow:gold eyes:calm skin:soft
978/2     wa/fi          dilemma      jade butter coal gold        | croc/glance head:croc marks:halves feet:claw tail:heavy horns:nubs glow:green spike@back~trim girth:1.2 eyes:fierce
979/1     el/dr          surprise     white frost scarlet azure    | raptor/jump head:lizard horns:crest tail:spark feet:claw bow@crown spark@around*0.7 glow:gold mouth:open parcel@left~trim
980/1     no/gh          bagofbags    crimson ivory gold coal      | bagofbags head:orb glow:gold mouth:wide
981/0     gh/el          boxcat       silver white violet lemon    | chest/plain head:cat ears:cat feet:none marks:plain glow:violet eyes:calm wisps hues:tan+white+violet+lemon
982/2     bu/ps          fullhive     amber butter coal violet     | hive/cheer head:orb feet:stub berry@around door@chest*0.8 glow:gold crown@crown girth:1.15
983/1     bu/dr          onesided     aqua white violet gold       | moebius head:snake horns:none feet:none marks:halves tail:none glow:blue
984/1     fl/ic          twinswift    ice white navy gold          | twinswifts head:finch glow:frost
985/1     fa/ps          whereis      pink white azure gold        | listener head:otter hues:mint+white+violet+gold glow:pink eyes:round temper:curious
986/3     wa/dr          coastline    sand white aqua leaf         | coastline head:wyrm ears:fin glow:blue
987/2     fi/st          threedoors   white ivory scarlet gold     | thirddoor head:goat ears:side feet:hoof glow:gold temper:sly eyes:fierce
988/2     dr/fi          bootstrap    crimson sand gold coal       | bootstrap head:wyrm horns:swept glow:fire temper:bold
989/3     ro/st          tooheavy     dust bone slate amber | selflifter head:boar horns:nose ears:small skin:stone glow:gold temper:grim
990/3     wa/gh          nonwhale     lavender white violet aqua   | nonwhale head:orb skin:gloss glow:violet eyes:calm
991-993/3 ro>ro>ro/fi    overcome     steel pearl moss ice         | head:orb skin:stone | flint feet:stub eyes:fierce | hurdler temper:bold sprout@crown | crag temper:grim
994-996/2 da>da>da/fr    grudge       soot ash crimson violet      | head:orb mouth:fang glow:red hues:plum+ash+crimson+violet | sulk flame@crown | seether flame@crown feet:claw chain eyes:fierce | fighter/swing head:hood feet:claw cape rapier@right~trim firemane*0.8 chain flame@hands horns:swept girth:1.05 eyes:glow
997/3     bu/ro          grandhotel   gold ivory scarlet azure     | grandhotel head:lizard tail:none glow:gold cap@crown headSize:1
998/1     gr/fa          realleaf     leaf lime rose gold          | bloom marks:socks head:orb palm@crown*0.7 flower@crown tub@under*0.8 flower@around girth:1.1 eyes:merry
999/1     gh             lastcoin     bark bone gold silver        | coinslot head:orb feet:none hues:bark+bone+scarlet+gold glow:gold eyes:bright
1000/2    st/fa          coinhoard    gold butter amber scarlet    | goose/glide head:duck feet:web skin:metal coin@back*1.1 coin@neck crown@crown glow:gold girth:1.2
1001-1003/1 bu>bu>bu/fa    flatterfly   pink blush rose azure        | head:bug eyes:calm | grub/rear mirror@right*1.4~trim bow@crown*1.3 | vainpupa marks:bands eyes:merry bow@crown | swallowtail horns:none bow@crown eyes:bright
1004-1006/3 ic>ic>ic/fi    avalanche    white frost ice scarlet      | head:orb | snowroll feet:stub eyes:round marks:grooves | globe/ready feet:stub scarf~trim girth:1.1 pine@crown*0.7 | snowslide skin:soft mouth:wide pine@top house@crown*0.8
1007/3    el/dr          unstoppable  azure white lemon navy       | unstoppable head:deer ears:side glow:gold temper:grim
1008/3    fi/dr          immovable    brick bone crimson gold      | immovable head:goat glow:fire temper:grim
1009-1011/2 ps>ps/po>ps/po punctuation  ivory white coal scarlet     | head:snake marks:bands | comma tail:whip | query horns:none eyes:calm tail:none | exclaim eyes:fierce mouth:open marks:bands tail:none
1012/2    fa/fr          firstwish    rose white gold scarlet      | firstwish head:fox ears:huge glow:fire temper:jolly
1013/2    da/gd          secondwish   plum lavender gold night     | secondwish head:orb ears:bat horns:nubs glow:violet temper:grim
1014/2    ps/no          thirdwish    teal white gold azure        | thirdwish head:orb ears:side glow:blue eyes:merry temper:gentle
1015/2    gr/fa          fourmasks    moss cream rose gold         | masktree head:deer ears:side glow:green eyes:calm
1016/3    wa/gd          drysea       sand ivory lagoon coral      | drysea head:wyrm ears:fin glow:blue temper:grim
1017/1    gr/fi          laststraw    straw butter gold scarlet    | laststraw head:horse ears:small glow:gold temper:bold
1018/1    ps/ro          lastpiece    azure white leaf scarlet     | jigsaw head:turtle glow:blue temper:curious
1019/2    ps/fa          goodolddays  gold butter amber rose       | gramoswan head:duck glow:gold eyes:merry flower@crown*0.7~trim hues:butter+white+amber+rose
1020/2    fa/da          beginner     white ivory cherry lime | luckythrow head:rabbit ears:none glow:rose eyes:sly
1021/2    gh/fa          doubtbenefit silver white azure gold      | scales head:sighthound ears:streaming halo@above glow:frost eyes:calm
1022/2    da/ps          plothole     night lavender violet ivory lemon | plothole head:fox ears:cat feet:claw glow:pink eyes:sly
1023/2    gr/ps          greener      leaf lime white gold         | fenceleaper head:rabbit ears:tall glow:green temper:jolly daisy@crown*0.7~accent
1024/2    no             planetarium  night silver lemon azure     | observatory head:lizard glow:gold eyes:calm hues:lavender+silver+indigo+lemon
1025/2    fa             happyend     blush white gold azure       | sunsetsteed head:horse ears:cat glow:gold eyes:merry hues:chestnut+apricot+amber+coral
`;
