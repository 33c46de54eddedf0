/** One line a row: numbers and size, types, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_5 = `
457-459/2 gr>gr/fi>gr/fi weed         leaf butter fern gold        | head:orb temper:bold | bulb/root grass@crown*1.7 bandana~trim eyes:fierce | fighter/kick feet:stub grass@crown*1.2 bandana~trim belt~trim girth:1.2 | paverbuster
460-462/2 fr>fr/fi>fr/fi streetcook   brick cream coal amber       | head:bear ears:cat tail:brush marks:mask glow:fire temper:jolly | cub/wave flame@tail*1.2 spoon@right toque@crown*0.7 | cub/jig flame@hands flame@tail*1.2 toque@crown*0.8 bandana~trim | wokmaster toque@crown temper:bold
463-465/2 wa             hydrant      scarlet ivory azure gold navy | head:terrier ears:folded tail:thin marks:blaze temper:jolly | hound/sit tap@crown*0.9 drop@tail | hound/trot tap@nape*0.9 screw@crown spikecollar drop@tail*1.2 | wolf/proud nozzle@shoulders*1.2 tap@crown*0.8 spikecollar tail:fin girth:1.15 wave@tail*1.6 temper:bold
466-467/1 fr             handwarmer   brown cream scarlet amber    | head:finch marks:plain glow:fire | dumpling/perch flame@tail*0.8 neck:1.6 | dumpling/perch flame@tail*1.3 crest@crown girth:1.15 neck:1.7
468-469/2 po             litter       sage ivory soot lime         | head:goat ears:side tail:stub feet:hoof marks:plain | sheep/playbow wool*0.8 bone@top | sheep/square wool*1.1~accent horns:ram bottle@back~trim bone@top smoke@around*0.7~trim girth:1.2
470-471/1 no/fl          commuter     silver white teal coral      | marks:plain head:duck temper:plain | auk/strut tie~trim suitcase@crown*1.2~trim legs:0.7 | hawk/dash crest@crown~trim tie~trim glasses~dark girth:1.1 suitcase@tail*1.2
472-473/1 el>el/po       neon         magenta pink aqua lemon      | head:newt ears:none glow:pink marks:grooves | neonzig tail:whip bolt@crown | fighter/twirl feet:web tail:bolt star@above bolt@shoulders ears:gills legs:1.15 eyes:fierce
474/1     da             smallprint   night ivory coal crimson     | longscroll quill@right*1.3~pale tail:none feet:claw glow:red head:cat ears:cat eyes:sly hues:indigo+ivory+coal+crimson
475-476/1 no             traffic      lime butter scarlet amber    | head:lizard ears:none horns:crest tail:whip feet:claw marks:bands | lizard/paw | lizard/climb horns:crest lamps@top girth:1.1
477-478/2 ic>ic/st       fridge       white frost azure silver     | head:orb glow:frost | icebox feet:stub snow@crown | locker/ready feet:stub fork@right snow@around skin:metal girth:1.15 magnet@chest*0.4
479-480/2 bu/st          escalator    steel silver scarlet coal    | head:bug skin:metal marks:bands | stairs handbag@tail~accent horns:prongs | escalator horns:none
481/3     ro             ageofstone   stone bone brick moss        | stoneage head:hawk skin:stone glow:green hues:stone+bone+brick+moss
482/3     ic             ageofice     ice white azure navy         | iceage head:hawk glow:frost
483/3     st             ageofsteam   copper bone coal gold        | steamage head:hawk tophat@crown*0.8 glow:fire
484/3     el             ageofnews    lemon white coal azure       | newsage head:hawk glow:gold eyes:staring
485/3     dr             ageoftotem   teal cream scarlet amber     | totemage head:hawk temper:bold
486/3     no             fatherages   white ivory gold bark        | grandfather head:owl glow:gold temper:grim
487-488/1 st             taxi         lemon white coal scarlet     | marks:checks skin:metal | minicab sign@crown*0.7 | cab glow:gold
489-490/2 st/ps          statue       silver white slate copper    | feet:boot skin:metal ears:none glow:frost head:alderman hues:steel+white+copper+slate temper:curious eyes:bright | cub/tree bowler@crown | fighter/balance stump@under*0.8 cape coin@feet girth:1.1 bowler@crown
491-492/1 ps             curtain      crimson rose plum gold       | head:orb | drape hues:blush+rose+crimson+gold | proscenium/spread crown@crown*0.7 headSize:1.25 hues:blush+white+crimson+gold
493/3     no             whitelight   white white gold aqua | whitelight head:hawk eyes:calm glow:gold temper:gentle
494-495/3 fl/st          crane        amber butter coal steel      | head:heron skin:metal marks:stripes | heron/strut cap@crown neck:1.6 | ostrich/strut head:heron bars@back*1.1 anchor@nose lantern@crown glow:gold girth:1.1 neck:1.5
496-497/3 gh/st          lasttrain    slate silver crimson violet  | skin:metal marks:bands head:orb glow:gold eyes:round | lastcoach | ghosttrain horns:none eyes:glow headSize:1.25
498-500/2 el/no          loudspeaker  coal silver azure lemon      | head:hound tail:thin marks:socks | hound/square ears:dish speaker@top*0.8 | hound/balk ears:dish speaker@top*0.8 ring@head*0.8 | bear/proud head:mastiff ears:dish speaker@shoulders*1.2 speaker@top*1.2 spikecollar ring@head*1.1~trim girth:1.1 eyes:fierce
501-502/1 gd/gh          pothole      slate stone pumpkin amber    | head:orb skin:stone eyes:glow mouth:wide glow:gold | pothole feet:stub partyhat@crown*1.3 | sinkhole marks:cracks girth:1.15 sign@right*1.5 partyhat@crown*1.2
503-504/2 da/st          nutcracker   crimson ivory coal gold      | mouth:teeth feet:boot ears:none marks:plain hues:crimson+ivory+coal+gold head:cracker eyes:staring | imp/squat tophat@crown | fighter/heave tophat@crown*1.15 beard armour mouth:teeth girth:1.1 sword@right trunk:1.3 legs:0.7 headSize:1.2
505-506/1 no             sable        chestnut cream coal gold     | head:loris ears:side tail:brush | weasel/repose ruff*1.3 | fighter/stroll ruff*1.4~pale cloak~accent beads~trim legs:1.2
507-508/1 fr             hotwater     scarlet blush rose white     | head:orb marks:bands eyes:merry glow:fire | warmer eyes:calm | bottlebear head:teddy ears:round tail:puff trunk:1.3 cork@crown
509-510/2 fi/el          courier      azure white lemon coal       | head:hawk | runner/perch cap@crown parcel@top*0.8 | ostrich/dash crest@crown*1.3~trim bolt@back packs*0.8 parcel@top glow:gold spark@feet*0.8
511-512/2 bu/gd          mixer        tan cream amber grey         | head:lizard tail:thin hues:silver+cream+amber+coal | mixerling marks:stripes | mixertruck marks:stripes skin:metal eyes:bright
513-514/1 po/fl          laundry      lilac white pink lime        | head:duck marks:dusk | duck/swim bubble@crown*0.9 bubble@around tub@under*0.9 | heron/curtsy bubble@around bubble@back pool crest@crown hues:pink+white+magenta+aqua
515-516/1 gr/no          plastic      leaf lime fern white         | head:orb skin:gloss | potplant feet:stub hues:brick+cream+fern+white | hangingpot marks:socks skin:gloss
517-518/1 bu/el          moth         lime butter coal azure       | head:bug glow:gold | sparkgrub marks:bands horns:nubs | deltamoth marks:plain horns:none battery@crown*0.7
519-520/2 gh/el          phonebox     scarlet white slate lemon    | head:orb glow:gold | payphone feet:stub | receiver head:orb eyes:glow marks:plain
521-522/1 ic>ic/fa       rink         ice white azure rose         | head:seal feet:web tail:none skin:gloss | otter/skip floe@under broom@right | otter/twirl head:seal skirt scarf~trim snow@around*0.8~pale legs:1.6
523-524/1 dr/no          hoard        salmon cream teal lemon      | head:drake tail:whip feet:none ears:none | imp/recline horns:nubs batwings*0.7 marks:bands | lion/repose head:drake horns:swept batwings*0.9 pillow@under*1.2~trim marks:bands nightcap@crown tail:lizard
525-527/3 da/dr          blackout     indigo lavender violet lemon | head:drake ears:none feet:claw glow:gold marks:plain | flex eyes:calm bulb@tail*1.4 | raptor/sneak horns:swept batwings*0.9 bulb@tail eyes:calm | saurian/fly horns:crescent batwings*1.25 bolt@back plug@tail mouth:open spark@hands girth:1.1 tail:heavy
528/2     fl             officewind   white ice azure silver       | memowind head:hawk horns:swept eyes:fierce glow:blue
529/2     fr/fl          lunchwind    orange butter scarlet gold   | noonwind head:pig ears:folded hues:blush+ivory+crimson+gold glow:fire temper:jolly
530/2     gd/fl          sandwind     sand cream tan lagoon        | dunewind head:cat ears:cat glow:gold eyes:fierce
531/2     ic/fl          windowwind   frost white navy azure       | frostclerk head:fox ears:round marks:mask glow:frost temper:sly
532/2     bu/st          compass      steel silver gold cobalt     | compasses head:mantis glow:gold eyes:fierce
533/3     st/ps          citydream    slate silver violet amber    | citydream head:anteater ears:round eyes:merry glow:gold temper:gentle hues:denim+pearl+violet+amber
534/3     gr/da          wildcorner   forest leaf fern rose        | wildacre head:wolf ears:cat glow:green temper:sly hues:fern+butter+pine+rose eyes:fierce
535/1     el/ps          idea         lemon white amber azure      | idea head:bug glow:gold eyes:round temper:jolly
536-537/1 fa/po          jelly        scarlet rose leaf white      | head:orb skin:gloss feet:none | jellymould leaves@crown*0.8 marks:speckle | jelly swirl@crown girth:1.05 berries@crown
538-540/3 gd>gd/st>st/gd excavator    amber butter coal steel      | head:saur ears:none tail:heavy feet:pillar skin:metal marks:stripes | bull/playbow horns:nose | bull/stand head:saur crate@top*0.8 horns:nose smoke@rump girth:1.1 | saurian/strike drill@shoulders chimney@back lantern@crown girth:1.15 glow:gold
541-542/2 da>da/wa       nightbus     denim ice scarlet lemon      | glow:gold marks:plain | bus eyes:round lantern@crown | doubledecker eyes:bright lantern@crown
543-544/1 el>el/fl       battery      coal silver amber lime       | head:finch glow:gold marks:halves | auk/crow battery@crown*1.3 plug@tail*1.3 girth:1.4 | hen/hail bolt@back spark@tail battery@shoulders crest@crown
545-546/1 fa/fl          balloondog   pink blush magenta azure     | head:hound tail:puff skin:gloss | balloonpup feet:stub ears:puffs | balloonhound head:hound ears:puffs tail:puff feet:stub skin:gloss neck:1.8 trunk:1.3
547-548/3 fi             bouncer      slate silver coal gold       | head:bull horns:nose ears:side feet:pillar tail:thin | bull/square collarbow | brute/proud horns:nose tie waistcoat girth:1.2
549-550/2 wa             carwash      azure aqua scarlet lemon     | head:orb | jelly marks:stripes bubble@around*0.7 | rollerbrush marks:stripes bubble@crown
551-552/1 st/po          nails        rust copper lead orange      | head:lizard tail:thin | nailshell marks:speckle | nailbed skin:metal marks:speckle horns:prongs
553/0     gh/ps          ellipsis     lavender white violet pink   | threedots head:orb mouth:tiny eyes:bead
554-555/2 gd             detour       olive bone pumpkin white     | head:turtle feet:pillar tail:stub | tortoise/glance shell horns:none | tortoise/sit shell*1.05 hat@top*1.2 sign@nape lantern@crown glow:gold girth:1.15 eyes:bright
556/2     no/fi          market       brown cream crimson leaf     | fighter/squat head:bull horns:bull tail:stub ears:round feet:claw marks:halves tie girth:1.6 headSize:1.15
557-558/1 no>no/fa       karaoke      grey white pink gold         | head:koala ears:dish tail:none feet:claw | cub/skip mic@right | cub/sing mic@right*1.1 star@above bow@crown skirt*0.8 marks:speckle eyes:merry
559-560/1 fr/po          lavalamp     violet lilac orange lemon    | head:orb glow:fire marks:plain eyes:round | lavalamp | lavaspill eyes:calm
561-562/1 gr>gr/fa       yarnbomb     leaf butter rose lemon       | head:orb | yarnball flower@crown*0.7 | knitter flower@crown*0.9
563-564/1 da>da/fi       pickpocket   silver white coal rose       | head:rat ears:round tail:thin marks:socks | cub/tumble waistcoat handbag@left | fighter/sneak waistcoat~accent coin@around*0.8 key@tail ears:dish bandana handbag@left legs:1.25 girth:0.85
565-566/2 po/no          jam          scarlet rose azure lemon     | head:orb skin:gloss marks:plain | bubblecar | pileup mouth:wide lamps@crown
567-568/2 st>st/da       trolley      steel silver coal scarlet    | head:wolf ears:cat tail:thin skin:metal feet:none | hound/stand basket@top wheel@feet*0.6 feet:paw | wolf/gallop basket@top*1.3 bars@back wheel@feet*0.6 feet:paw spikecollar apple@top
569/1     no/st          printer      white silver coal azure      | printray marks:letters eyes:calm
570/1     ps             swivel       indigo lavender gold teal    | swivelchair head:orb
`;
