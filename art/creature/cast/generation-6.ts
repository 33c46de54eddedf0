/** One line a row: numbers and size, types, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_6 = `
571-573/2 gr>gr>gr/st    rosestoat    chestnut cream crimson leaf  | head:fox ears:round tail:brush temper:sly | cub/twirl flower@crown*0.7 | fighter/point cape rapier@right flower@crown*0.7 | roselunge petalmane~accent*0.8 flower@crown*0.7 eyes:fierce
574-576/2 fr>fr>fr/gh    candledeer   cream ivory amber scarlet chestnut | head:deer ears:side tail:stub feet:hoof glow:fire marks:socks temper:gentle | deer flame@crown*0.9 flame@tail*0.7 | deer/pronk horns:nubs candle@crown flame@tail ruff | candlestag hues:ivory+white+violet+amber glow:violet
577-579/2 wa>wa>wa/fa    gondolier    brown cream navy scarlet     | head:duck ears:none tail:beaver feet:web temper:jolly | otter/sing straw@crown*0.8 bandana~trim oar@right mouth:open | punter straw@crown bandana~trim | baritone straw@crown bandana~trim mouth:open
580/1     no             leeks        bark cream leaf white        | ball/beg head:hedgehog ears:small quills~pale leaf@back fan@nape grass@top feet:paw
581-583/2 gr>gr>gr/da    leafthief    pine butter lime night       | head:poacher ears:tufted tail:leaf marks:mask | cat/glance | fighter/run bandana leafcollar | fighter/ski cape~trim leafcollar hat@crown leaf@around*0.8 ears:none girth:1.05
584-585/2 fr>fr/no       rockinghorse brick ivory coal gold        | head:horse ears:cat tail:flag feet:hoof glow:fire | rockingfoal | rockinghorse firemane*0.8
586-587/1 wa/gr          rowturtle    moss butter bark azure       | head:turtle ears:none tail:stub feet:web | tortoise/gallop shell cap@crown~trim pool*1.3 | tortoise/proud grass@crown*1.2 pool shell*1.1 oar@shoulders*1.4
588-589/2 gh/fl          weepswan     night white violet azure      | head:duck feet:web eyes:calm | cygnet/perch drop@cheeks*0.6 bowler@crown pool | goose/mantle head:duck veil~accent drop@around*0.7 girth:1.1 crest@crown*1.1
590/0     bu/no          bonnet       lemon cream coal rose        | bumbler head:fly horns:none scoop@crown
591-592/2 gh/fa          bride        ivory white pearl rose       | head:orb eyes:calm | gown/hold feet:stub veil flower@crown hair~trim | train/hold veil*1.2 flower@crown flower@right~trim glow:rose hair~trim
593-594/1 fa/no          souffle      butter white tan amber       | head:orb eyes:merry | ramekin feet:stub marks:dusk cloud@crown | risen feet:stub skin:soft
595-596/2 no             pantomime    brown cream mustard rose     | head:horse ears:tall tail:rope feet:boot marks:patches | horse/dance eyes:button | eyes:button mane~trim collarbow~trim girth:1.25 marks:halves horse/buck
597-598/1 gr             tulip        rose white leaf lemon        | head:orb | bulb/stilts tulip@crown*1.6~body | fairy/tree tulip@crown*1.15~body skirt~body leafwings*0.7 ears:none legs:1.7 headSize:0.85 eyes:bright
599-600/2 ro/fa          marble       white pearl silver gold      | head:orb skin:stone eyes:calm feet:none hues:pearl+white+silver+gold | imp/kneel hair~body crown@crown*0.6~leaf | plinth/plain head:orb hair~body skin:stone crown@crown*0.8
601-602/1 bu             speedsnail   lime cream scarlet white     | head:lizard tail:thin eyes:fierce | racer marks:stripes hues:leaf+cream+scarlet+white propeller@top | dragster glow:fire glasses
603-604/1 fa/fl          soprano      plum pink gold white         | head:singer ears:huge mouth:largeGasp | bat bow@crown*1.2 beads*1.2 ears:round | diva crown@crown*0.7
605-606/1 st/fa          mirror       silver white gold azure      | head:orb eyes:calm | handmirror feet:none skin:gloss gem@crown | slab/hold feet:none mirror@hands gem@crown*1.4 skin:gloss marks:dusk girth:1.1
607/2     wa/no          swanboat     white ivory scarlet azure    | pedalo head:duck feet:web
608-610/3 dr>dr/fa>dr/fa chandelier   gold ivory copper ice        | head:drake feet:claw glow:fire ears:none skin:gloss | sconce horns:nubs tail:none | candelabra horns:swept tail:none | chandelier horns:antlers tail:none headSize:1
611-612/1 el/ps          theremin     indigo lavender aqua gold    | head:sphynx ears:cat tail:thin eyes:calm glow:pink | cat/beg antenna@crown | cat/rear antenna@shoulders*1.2 ring@head*0.9~accent collarbow~trim
613-614/2 ic             iceswan      ice white azure silver       | skin:stone head:duck feet:web | cygnet/peer crystal@crown*0.6~pale floe@under~pale | goose/glide head:duck crystal@back*0.8~pale floe@under~pale girth:1.1
615-616/1 wa>wa/fa       dabs         azure white rose lemon       | marks:spots | flatfish | palettefish marks:rosettes eyes:bright
617/0     fa             powder       blush white rose gold        | ball/spring head:rouged ears:puffs tail:puff wool cloud@around*0.6 girth:0.9 headSize:1.15 hues:pink+white+rose+gold
618/1     bu/gr          croquet      slate silver scarlet gold    | wicket head:bug marks:bands hammer@top*1.0 bowler@crown~trim
619-620/2 fi>fi/no       cancan       coral cream crimson white    | head:deer ears:tall tail:heavy | hopper/skip skirt*0.8 | hopper/kick skirt*1.4 feathers@crown beads~trim girth:1.1 flower@back
621-622/2 gh             theatreghost plum lavender crimson gold   | head:orb glow:violet | dustsheet glasses~trim bow@crown | phantom eyes:glow tophat@crown mask@right
623-624/2 no>no/fa       silkpurse    pink blush rose gold         | head:pig feet:hoof tail:stub ears:cat | ball/trot coin@top | cub/stroll skirt~trim beads~trim handbag@left bow@crown girth:1.15
625-626/1 gr/ro          wallflower   moss ivory orchid amber      | head:orb | trellis feet:stub marks:plain hues:brick+ivory+orchid+amber flower@crown | corolla/cheer flower@crown*1.1 leafwings*0.7 skin:soft ears:none
627-628/1 wa>wa/no       exprince     leaf butter crimson gold     | head:frog ears:none feet:web | newt/crouch tail:fin crown@crown*0.9 | fighter/recline crown@crown cape ruff girth:1.35
629-630/1 bu>bu/po       bouffant     coal cream rose gold         | head:ant | belle hair*1.2 bow@crown | updo bow@crown horns:nubs
631-632/2 da             redcarpet    crimson cream gold wine      | head:snake marks:ridge tail:whip | carpetroll | staircarpet glasses~dark beads~accent girth:1.1 star@crown
633-634/2 no/fl          conductor    coal white scarlet gold      | head:heron marks:cape | stilt/present collarbow~pale rapier@right*1.2 | heron/hail tie~pale hair~pale rapier@shoulders*0.6 girth:1.1 scroll@feet
635-636/1 bu/da          critic       olive cream crimson coal     | head:orb eyes:sly hues:lime+cream+crimson+coal | stacked tophat@crown*1.2 quill@right | gadfly quill@right
637-638/2 fa             cream        white ivory rose scarlet     | head:duck feet:web eyes:calm | cygnet/brood swirl@top*1.5 berry@crown*0.7 | goose/curtsy swirl@back*0.9 berry@crown candy@around*0.6 girth:1.1 eyes:bright
639-640/3 no/st          grandpiano   coal ivory white scarlet     | head:bull ears:none tail:stub feet:pillar skin:gloss mouth:teeth | toypiano head:orb feet:stub mouth:teeth marks:plain candle@crown | concertgrand head:hippo mouth:teeth glow:fire marks:panda candle@crown*0.7
641-642/1 no/fl          triplebird   azure white lemon scarlet    | head:finch | bobble/fly propeller@crown | sparrow/bank hoop@under~accent feather@back crest@crown propeller@tail marks:bands girth:1.1
643/3     dr/el          hero         azure white gold scarlet     | tragedian head:wyrm feet:claw crown@crown glow:gold temper:plain hues:azure+white+navy+gold eyes:fierce
644/3     dr/fr          clown        scarlet ivory lemon azure    | comedian head:lizard feet:boot glow:fire eyes:merry temper:jolly
645/3     dr/ic          prompter     ice white navy silver        | prompter head:wyrm horns:swept feet:claw glow:frost temper:curious eyes:fierce
646/2     gd/fa          firstact     tan cream rose gold          | firstact head:otter ears:round eyes:calm glow:gold
647/2     po/da          secondact    violet lilac lime coal       | secondact head:snake glow:violet hues:lime+butter+violet+plum eyes:fierce
648/2     no/ps          lastnote     white ivory rose azure       | lyretail head:finch ears:none glow:rose eyes:lashes crest@crown~accent
649/2     gh/ps          lastact      navy lavender crimson gold | lastact head:crow eyes:glow glow:gold
650/2     fa/el          encore       gold butter scarlet white    | applause head:finch glow:gold eyes:merry temper:jolly
651-652/1 gd/ps          operamole    umber blush crimson gold     | head:tenor ears:none tail:stub feet:claw hues:brown+blush+crimson+gold | mouse/howl glasses~trim tophat@crown~dark | cub/sing glasses*1.25~trim cape hair~accent collarbow girth:1.35 legs:0.7
653-655/2 gh/gr          mandrake     tan cream leaf violet        | head:orb mouth:open glow:violet | bulb/root palm@crown*1.1 mouth:open eyes:staring | uprooted leaves@crown*1.1 | rootstrider leaves@crown*1.3 flower@crown eyes:fierce
656-658/1 wa>wa>wa/fi    skimmer      denim white azure scarlet    | head:sleek ears:streaming tail:brush feet:web | weasel/spring drop@crown | fighter/swing bandana | fighter/surf scarf~trim surf coin@right*1.2 drop@around girth:1.05
659-660/1 el/fa          limelynx     white butter lime coal       | head:starlet ears:huge tail:stub glow:gold | cat/dance marks:spots spark@tail*1.2 ruff | lion/paw ears:huge lantern@tail sunburst@head*0.8 marks:spots feet:paw
661-662/1 no/ps          ventriquail  rust cream azure plum        | head:finch marks:speckle temper:curious | bobble/present feather@crown baby@shoulders*0.8~trim | hen/present baby@shoulders*0.8~trim feather@crown mask@tail tie~trim
663-664/2 fr             stew         copper bone scarlet leaf     | head:orb skin:metal glow:fire eyes:merry | cauldron feet:stub eyes:round tail:thin | stockpot spoon@right*1.5
665-666/1 no             wig          ivory white rose gold        | head:orb eyes:calm | cloak/wave hair*0.8~pale bow@crown~trim hues:rose+blush+silver+gold | bench head:orb hair*1.2 hammer@right glasses
667/1     gr/gd          lawn         leaf lime fern white         | turfroll head:orb eyes:calm
668/1     ro/fl          cherub       pearl white silver gold      | cub/sit temper:jolly cloud@under*1.2 head:orb skin:stone ears:none angelwings*1.1 halo@above harp@right glow:gold
669-671/1 fa             musicbox     ice white azure gold         | head:orb hair~accent eyes:calm | imp/twirl key@shoulders*1.2 flower@crown*0.7 | fairy/twirl skirt*1.1 flower@right bow@crown legs:1.5 headSize:0.8 | musicbox/cheer flower@crown*1.1 ears:none eyes:bright
672-673/1 wa             champagne    gold butter leaf white       | head:horse ears:fin eyes:merry | corkpop | flute
674/3     gr/fa          firstgarden  jade ivory pink gold | firstgarden head:snake glow:green temper:gentle eyes:bright
675/2     gh/fa          lastdance    silver lavender rose night   | lastwaltz head:mask tophat@crown~trim glow:rose eyes:merry
676/2     ps             thisword     violet lavender gold pink | question head:lizard glow:gold temper:curious mouth:open
677/1     fa/gr          ingredient   white mint rose leaf         | spicer head:newt ears:leaf glow:green eyes:merry toque@crown
678-679/2 st/gr          lawnmoose    leaf butter scarlet steel    | head:deer horns:moose ears:side tail:stub feet:hoof marks:stripes | deer/stand grass@top*0.8 | bull/trot head:deer horns:moose wheel@shoulders*0.9 grass@back*0.9 smoke@tail skin:metal girth:1.1 legs:1.5
680-681/1 el/da          paparazzi    soot fawn gold azure         | head:owl marks:speckle glow:gold | chick/hail camera@chest*1.1~dark ears:plume | owl/present camera@chest*1.1~dark spark@above scarf~accent ears:plume
682-684/2 no/ps          nesting      scarlet blush gold leaf      | head:orb eyes:merry feet:none marks:dusk | tumbler head:orb ears:none flower@chest*0.7~trim | opennest head:orb | nestrow head:orb crown@crown
`;
