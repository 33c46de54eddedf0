/** One line a row: numbers and size, types, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_7 = `
685-687/2 gr>gr>gr/wa    tarotapir    jade cream leaf azure amber  | head:trunk ears:round tail:stub feet:paw temper:gentle | ball pad@crown | cub/ready leaf@right*1.6 marks:saddle | taroleaf feet:claw temper:plain
688-690/3 fr>fr/ro>fr/ro lavaturtle   sand butter soot scarlet chestnut   | head:turtle ears:none feet:stub glow:fire temper:curious tail:stub | tortoise shell*1.1 vent@top~dark marks:socks | tortoise/climb shell*1.1 temper:bold vent@back*0.8~dark marks:socks horns:nose neck:1.6 tail:club hues:apricot+butter+soot+scarlet | lavaback feet:claw horns:nose temper:grim hues:rust+amber+coal+orange
691-693/3 wa             babywave     azure white aqua lagoon navy | head:orb skin:gloss feet:none temper:jolly | ripple | comber head:lizard ears:fin | breaker head:wyrm ears:fin temper:bold
694-695/2 ro>el/ro       amberlynx    copper butter amber lemon    | head:lynx skin:gloss glow:gold ears:cat marks:spots tail:stub | cat/repose gem@brow~trim crystal@back~trim | lion/climb crystal@back~trim gem@brow~trim spark@tail feet:paw
696-698/2 el>el/fl>el/fl pinwheel     white ivory azure lemon      | head:tiger ears:round tail:whip feet:paw glow:gold marks:stripes | cat/sit pinwheel@tail | cat/pounce pinwheel@tail*1.3 ruff | lion/leap pinwheel@top*2.4 mane*0.8~trim girth:1.05
699/1     fl/fr          weathercock  copper butter scarlet teal   | hen/stork head:finch crest@crown stump@under*0.5 skin:metal feather@back~trim glow:fire legs:1.8
700/1     fa             garland      pink white rose leaf         | garland head:orb ears:none flower@back flower@neck~trim petalmane*0.8 leaf@tail eyes:merry
701-703/2 fi             logdrummer   bark cream scarlet leaf      | head:mandrill ears:small tail:none feet:paw | imp/sit feather@crown drum@right*1.2 | cub/stomp bandana beads drum@left*1.4 | brute/heave drum@belly*1.7 feathers@crown*1.2 leafcollar girth:1.1 headSize:1.25
704-706/3 dr>dr/gd>dr/gd atoll        sand ivory leaf lagoon       | head:drake feet:web tail:lizard ears:none | tortoise/paw head:lizard palm@crown*0.7 | sauropod/trot girth:0.8 marks:plain palm@top*1.1 | sauropod/proud horns:crescent pool*1.2 finwings*1.2~accent palm@top*1.2
707-708/1 no/fl          postcard     scarlet ivory azure gold     | head:finch | swift/bank letter@nose*1.1~bone | swift/dive crest@crown letter@tail~bone packs*0.6
709-710/1 bu/gr          hammock      leaf cream brown white       | head:bug eyes:merry hues:lime+cream+brown+coral | slungsmall | slung straw@crown*0.7
711/1     fr/fa          ribbondance  scarlet white gold azure     | weasel/pounce head:fox ears:cat tail:flame ribbons flower@crown glow:fire marks:socks
712-713/1 fi/gd          limbo        mustard cream scarlet teal   | head:snake eyes:merry marks:diamonds | limbo flower@crown*0.6 | backbend beads~trim glow:fire girth:1.1 flower@crown*0.6
714/3     gd/dr          livingvault  brick stone gold coal        | vault head:wyrm horns:bull feet:pillar glow:gold temper:grim
715/2     wa             pilotmoray   teal butter scarlet white    | wreckhole head:snake feet:none ears:fin tail:fin eyes:fierce marks:spots
716-717/1 po/wa          comedian     scarlet white violet lemon   | marks:stripes mouth:teeth | jester | puffer quills mic@left*1.3~accent marks:plain girth:1.05 eyes:fierce
718/1     wa/fa          rubberduck   lemon butter orange azure    | duck/swim head:duck feet:web skin:gloss crown@crown*0.9 pool girth:1.15 beads~accent eyes:bright
719/1     el/ro          discoball    silver white violet pink     | mirrorball head:orb feet:none skin:metal glow:pink marks:diamonds hues:silver+white+violet+pink temper:jolly spark@around*0.7
720-721/2 gr/fi          castaway     copper cream leaf bark          | head:flanged ears:none tail:none feet:stub | monkey/sit beard~accent straw@crown | rafter beard*1.3 straw@crown*0.8
722-724/2 fr>fr>fr/ps    campfire     orange butter scarlet bark   | head:orb glow:fire | blaze marks:plain stump@under*0.7 eyes:round | smoketale flame@crown*1.3 scroll@right~bone | taleteller flame@crown*1.2 book@right
725-726/1 wa/fi          volleyfugu   lemon white azure scarlet    | marks:spots eyes:fierce | volleyball | spiker
727-728/1 po>po/fi       bullseye     azure white lemon coal       | head:frog ears:none feet:web skin:gloss marks:spots | newt/spring tail:fin target@top*0.9 | fighter/kneel target@chest needle@right~pale bandana target@crown*0.8 girth:1.05 eyes:fierce
729-730/3 ro>ro/no       stonehead    clay sand jade rust          | head:hewn skin:stone eyes:calm ears:none | longface head:orb feet:stub ears:side sprout@crown marks:cracks | brute/knuckle feet:pillar moss skin:stone marks:cracks girth:1.2 ears:side tail:none horns:bull grass@crown eyes:fierce
731-732/1 ic/gr          juicebar     navy white leaf orange       | feet:web head:toucan hues:teal+white+leaf+orange | penguin/sit straw@crown | penguin/sit umbrella@crown*0.8~accent glass@left*1.4 leafcollar skirt~accent
733-734/1 no             tourist      leaf butter scarlet lemon    | head:lizard ears:none horns:crest tail:whip feet:claw | imp/stroll straw@crown | fighter/stroll camera@chest~dark straw@crown glasses~dark waistcoat suitcase@left marks:spots girth:1.6 legs:0.7
735/0     el             stormbottle  navy silver lemon bark       | flask head:orb feet:none spark@around*0.7 glow:gold eyes:fierce cloud@crown*1.3
736-737/1 gr             pineapple    amber butter leaf brown      | head:hamster ears:small feet:paw marks:checks | ball/plop palm@crown*0.7 quills*0.6~body | pineapple head:hamster
738-739/2 da/wa          loanshark    denim white navy gold        | marks:plain eyes:sly | finpeek coin@crown | sharkboss tophat@crown coin@right eyes:fierce
740-741/1 fl/gr          painter      white ivory scarlet azure    | head:toucan marks:patches | wagtail/strut brush@tail*1.4 beret@crown~trim | hawk/curtsy head:toucan crest@crown*1.2~trim brush@tail apple@around*0.8 brush@shoulders~trim girth:1.05
742-743/2 gr/wa          driftwood    silver ivory bark azure      | head:horse ears:leaf tail:flag feet:hoof marks:grooves | horse/repose sprout@crown | horse/trot horns:antlers wave@feet*0.9 mane~trim coral@back*0.6 leaf@nape girth:0.95
744-746/2 bu/ps          zodiac       indigo lavender aqua lemon   | glow:gold marks:plain | rolled head:bug star@crown*0.8 marks:speckle | dipper head:snake horns:prongs | starwheel head:drake horns:antlers star@back orb@tail~trim feet:none girth:1.1 ring@tail*0.5
747/3     fl/st          jumbojay     azure white steel scarlet    | airliner head:parrot skin:metal marks:bands cap@crown
748-749/1 gr/ps          coconut      bark fawn leaf white         | head:orb marks:tears | coconut feet:stub grass@crown | cub/lounge head:orb palm@crown girth:1.05 cup@right~trim vines feet:stub tail:none
750-752/3 wa/st          submarine    silver white steel lemon     | marks:speckle glow:gold eyes:calm | minisub | longboat skin:metal | dreadnought skin:metal eyes:fierce
753-755/2 no/ps          whichegg     ivory white scarlet amber    | head:orb eyes:bright | eggchick feet:stub head:finch marks:plain | hen/strut head:finch crest@crown eyes:round | hatching feet:stub marks:cracks crest@crown
756-758/2 fi/wa          musselbeach  violet ivory navy scarlet    | head:orb | barbell eyes:fierce | mussellift temper:bold | musselbound temper:grim
759-760/1 gr/el          bananaeel    lemon butter bark azure      | glow:gold marks:bands | eel girth:0.7 eyes:round | banana head:fish ears:leaf feet:none tail:spark marks:bands
761-762/2 po>po/fa       maraca       scarlet butter teal gold     | head:snake marks:diamonds tail:none | rattle tail:none | maracas feathers@crown beads
763-764/1 bu/fl          mosquito     slate rose coal scarlet      | head:fly eyes:merry | wriggler drill@nose*1.2 hues:denim+blush+rose+scarlet | dragonfly drill@nose*0.7 violin@tail collarbow
765-767/2 fa/wa          foamfawn     white frost aqua azure       | head:deer ears:side tail:stub feet:hoof skin:gloss | bathfawn | deer/gallop wool*0.8 wave@feet*0.6 | deer/leap horns:antlers wool*0.9 wave@feet bubble@around*0.8 palemane
768-770/2 da>da>da/fi    eclipse      indigo lavender violet gold  | head:wolf ears:cat tail:brush feet:paw glow:gold | cat/paw head:wolf moon@crown*0.8 | wolf/howl moon@top*1.1 marks:dusk | fighter/heave sun@above*1.2 cape~accent moon@chest*0.8 feet:claw headSize:1.15 girth:1.15
771-773/3 gd/ro>gd/fr>gd/wa volcano      ash stone scarlet amber      | head:orb skin:stone glow:fire marks:cracks | cinder temper:curious | volcano temper:bold | hotspot temper:grim
774/1     fl/fa          weaver       teal white rose gold         | loomwing head:finch crest@crown glow:gold eyes:bright
775/2     ps/fa          everysign    indigo lavender gold rose    | zodiac head:goat horns:ram ears:side glow:gold eyes:calm
776/1     gd/fa          footprint    sand ivory tan aqua          | footprint head:rabbit ears:side glow:green eyes:round
777/1     ps/gh          losthour     violet lavender silver gold  | losthour head:finch crest@crown~trim glow:violet temper:jolly
778/3     fr/fa          notabirthday pink white violet aqua | notaparty head:cyclops eyes:lashes glow:fire temper:jolly
779/3     gr/st          notatree     steel silver lime violet | notatree head:cyclops eyes:fierce glow:green
780/3     no/fi          notacow      white white coal lime        | notacow head:cyclops horns:bull ears:side glow:green mouth:teeth
781/3     el/wa          notrain      azure white lemon navy | notrain head:cyclops eyes:fierce glow:gold
782/3     ro/st          notahouse    bone white brick teal | notahouse head:cyclops eyes:fierce glow:gold
783/2     fl/fi          notabird     white silver azure scarlet | notabird head:cyclops ears:wing eyes:fierce glow:red temper:bold
784/3     da/dr          notafish     night indigo magenta aqua    | notafish head:cyclops eyes:staring glow:pink hues:indigo+lavender+magenta+aqua
785/2     bu/po          notalady     plum blush lime gold         | notalady head:cyclops fedora@crown eyes:lashes
786/3     ps/st          notaday      steel white scarlet cobalt | notaday head:cyclops eyes:fierce skin:metal glow:blue
787-788/2 no>no/el       notababy     lavender white teal lemon    | head:cyclops glow:gold | notababy bow@crown*0.8 | notaman bowler@crown~dark
789/3     no             patchwork    tan cream teal rose | patchwork head:wolf ears:side horns:nubs feet:claw marks:patches eyes:fierce
790/3     ps/fr          noonstag     gold ivory white scarlet     | noonstag head:deer ears:side feet:hoof glow:fire temper:bold
791/3     ps/da          nightwallaby night lavender silver lemon  | midnight head:deer ears:tall glow:violet temper:sly hues:indigo+lavender+silver+lemon
792/3     ps             prism        white frost pink aqua        | prism head:lynx ears:tufted glow:gold temper:sly
793/3     gr/gd          noisland     leaf butter sand lagoon      | island head:turtle glow:green eyes:bright
794-795/2 gr/fl          palmbird     leaf cream bark lemon        | head:parrot | gawk/dash palm@crown*1.3 | ostrich/stork palm@crown*1.4 glasses~dark feathercoat*0.8 beads~trim
796-798/2 gd>gd/gh>gd/gh hourglass    sand butter gold violet      | head:orb glow:violet marks:plain eyes:round | eggtimer feet:stub skin:gloss marks:halves | sandman orb@right | hourglass/cheer hat@crown orb@right~trim
`;
