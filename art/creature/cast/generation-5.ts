/** One line a row: numbers and size, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_5 = `
457-459/2 weed        leaf butter fern gold        | head:orb | bulb grass@crown eyes:fierce | fighter/guard feet:stub grass@crown*1.2 bandana~trim belt~trim | brute/guard feet:stub grass@crown*1.3 flower@crown~trim medal@chest belt~trim girth:1.15
460-462/2 streetcook  brick cream coal amber       | head:bear ears:cat tail:brush marks:mask glow:fire | cub/hold platter@right*0.7 | cub/cheer platter@right flame@hands apron~trim | fighter/cheer platter@left*1.1 flame@around flame@hands apron~trim hat@crown~pale cap@crown~trim
463-465/2 hydrant     scarlet ivory azure gold     | head:hound ears:floppy tail:thin marks:blaze | hound/sit tap@back*0.6~accent | hound/stand tap@nape*0.9 screw@crown~trim spikecollar | wolf/proud nozzle@shoulders*1.2 tap@crown*0.8 drop@around~accent spikecollar tail:fin girth:1.15
466-467/1 handwarmer  brown cream scarlet amber    | head:finch marks:plain glow:fire | chick flame@chest*0.5 | sparrow/perch flame@chest*0.8 scarf crest@crown girth:1.15
468-469/2 litter      sage ivory soot lime         | head:goat ears:side tail:stub feet:hoof marks:patches | sheep wool*0.8 bone@top | sheep/proud wool*1.1~accent horns:ram bottle@back~trim bone@top smoke@around*0.7~trim girth:1.2
470-471/1 commuter    slate silver violet gold     | head:finch marks:cape | sparrow/perch tie~trim | hawk/perch cap@crown~trim tie~trim glasses~dark girth:1.1
472-473/1 neon        magenta pink aqua lemon      | head:newt ears:none glow:pink marks:grooves | slider tail:whip bolt@crown~accent | fighter/point feet:web tail:bolt star@above~trim bolt@shoulders~accent ears:gills
474/1     smallprint  night ivory coal crimson     | wraith/claws head:mask quill@right*1.3~pale scroll@left*1.2 glasses~trim tail:none feet:claw glow:red
475-476/1 traffic     lime butter scarlet amber    | head:lizard ears:none horns:crest tail:whip feet:claw marks:bands | lizard | lizard/proud horns:crest lamps@top girth:1.1
477-478/2 fridge      white frost azure silver     | head:orb glow:frost | box/plain feet:stub icicle@chest | locker/ready feet:stub fork@right snow@around~accent skin:metal girth:1.15 magnet@chest*0.4
479-480/2 escalator   steel silver scarlet coal    | head:bug skin:metal marks:bands | grub | centipede board@back*0.01 girth:1.25 horns:none key@tail
481/3     ageofstone  stone bone brick moss        | ostrich/spread head:hawk crest@crown rock@back*1.2 skin:stone moss~trim bone@neck marks:grooves
482/3     ageofice    ice white azure navy         | ostrich/perch head:hawk crystal@back*1.3 crystal@crown ruff icicle@chest snow@around*0.7~pale
483/3     ageofsteam  copper bone coal gold        | ostrich/stand head:hawk skin:metal chimney@back*1.1 gear@shoulders*0.01 gear@chest~trim smoke@tail tophat@crown
484/3     ageofnews   lemon white coal azure       | ostrich/spread head:hawk antenna@crown dish@top~accent spark@tail marks:letters glow:gold
485/3     ageoftotem  teal cream scarlet amber     | ostrich/show head:parrot feathers@crown*1.3 mask@chest*0.9 beads marks:diamonds
486/3     fatherages  white ivory gold bark        | ostrich/proud head:hawk beard*1.3 crown@crown rock@nape*0.7 crystal@top*0.8~pale sunburst@head glow:gold girth:1.2 beads~trim
487-488/1 taxi        lemon white coal scarlet     | marks:checks skin:metal | crab sign@top*0.7 | fiddler board@top~accent wheel@rump*0.01 lantern@crown girth:1.15 glow:gold
489-490/2 statue      silver white slate copper    | head:ape feet:boot skin:metal ears:none eyes:glow glow:frost | cub/hold hat@crown | fighter/point stump@under*0.8 hat@crown*1.05 cape coin@feet~trim girth:1.1
491-492/1 curtain     crimson rose plum gold       | head:orb | slab/plain feet:none crown@crown*0.6~trim curtain@chest*0.8 | gown/spread curtain@shoulders*1.2 mask@crown~trim veil~accent hair girth:1.1
493/3     whitelight  white white ivory gold       | hover/cheer head:orb satellites~pale ring@head~pale ring@around*0.8~pale sunburst@head angelwings*1.4 halo@crown eyes:merry glow:frost
494-495/3 crane       amber butter coal steel      | head:heron skin:metal marks:stripes | heron/perch cap@crown | ostrich/stand head:heron bars@back*1.1~trim anchor@nose~trim lantern@crown glow:gold girth:1.1
496-497/3 lasttrain   slate silver crimson violet  | head:hood skin:metal eyes:glow glow:violet marks:bands | grub chimney@crown*0.8 | centipede chimney@crown wisps window@back*0.8~glow girth:1.4 horns:none lantern@brow
498-500/2 loudspeaker coal silver azure lemon      | head:hound tail:thin marks:socks | sparrow/perch head:finch speaker@crown*0.01 bugle@nose*0.5 crest@crown | hound/proud ears:dish speaker@top*0.8 ring@head*0.8 | bear/prowl head:hound ears:floppy speaker@shoulders*1.2 speaker@top*1.2 spikecollar ring@head*1.1~trim girth:1.1
501-502/1 pothole     lead stone coal amber        | head:orb skin:stone eyes:glow mouth:wide | heap/stand feet:stub | heap/cheer sign@back*1.1 pool~dark marks:cracks girth:1.15
503-504/2 nutcracker  crimson ivory coal gold      | head:ape mouth:teeth feet:boot ears:none marks:panda | imp/hold tophat@crown | fighter/punch tophat@crown*1.15 beard armour mouth:teeth girth:1.1 sword@right
505-506/1 sable       chestnut cream coal gold     | head:otter ears:round tail:brush | weasel/proud hair*0.7 | lion/stand head:otter hair*1.2 ruff~accent beads~trim
507-508/1 hotwater    scarlet blush rose white     | head:orb marks:bands eyes:merry glow:fire | bottle/plain feet:stub skin:soft girth:1.1 | bear/lie head:bear ears:round tail:puff pillow@under flame@chest*0.6 scarf cork@crown~pale
509-510/2 courier     azure white lemon coal       | head:hawk | sparrow/perch cap@crown bolt@tail | ostrich/stand cap@crown bolt@back~accent packs*0.8 parcel@top glow:gold spark@feet*0.8
511-512/2 mixer       tan cream amber grey         | head:lizard tail:thin | snail marks:stripes | snail marks:stripes girth:1.25 skin:metal drill@top*1.2~trim
513-514/1 laundry     white silver pink lime       | head:duck marks:dusk | heron/perch bubble@crown*0.7 | heron/spread bubble@around bubble@back pool~accent crest@crown hues:pink+white+magenta+aqua
515-516/1 plastic     leaf lime fern white         | head:orb skin:gloss | bulb leaves@crown feet:stub | bloom marks:socks palm@crown*0.8 tub@under*0.7~trim skin:gloss
517-518/1 moth        lime butter coal azure       | head:bug glow:gold | grub plug@tail marks:grooves | moth marks:plain plug@tail battery@crown spark@around*0.7 horns:none
519-520/2 phonebox    scarlet white slate lemon    | head:orb glow:gold | locker/plain feet:stub phone@crown window@chest*0.9 | wraith/wave phone@hands phone@crown*1.2 marks:bands head:hood wisps
521-522/1 rink        ice white azure rose         | head:seal feet:web tail:none skin:gloss | otter/wave floe@under broom@right | mermaid/cheer head:seal floe@under skirt scarf~trim snow@around*0.8~pale
523-524/1 hoard       violet lavender lemon teal   | head:drake tail:whip feet:none ears:none | imp/hold horns:nubs batwings*0.7 marks:bands | lion/lie head:drake horns:swept batwings*0.9 pillow@under*1.2~trim marks:bands ribbons*0.6 nightcap@crown~trim tail:lizard
525-527/3 blackout    night indigo violet lemon    | head:drake ears:none feet:claw glow:gold marks:grooves | coil eyes:calm bulb@tail | raptor horns:swept batwings*0.9 bulb@tail eyes:calm | saurian/claws horns:crescent batwings*1.25 bolt@back~trim plug@tail mouth:open spark@hands girth:1.1 tail:heavy
528/2     officewind  white ice azure silver       | gown/cheer head:orb feet:none hair*1.2 ribbons letter@around*0.8 angelwings*0.8 eyes:fierce
529/2     lunchwind   orange butter scarlet gold   | cloak/spread head:orb ears:none beard*0.8 sun@above flame@hands tie cup@left fog~trim glow:fire eyes:calm
530/2     sandwind    sand cream tan lagoon        | gown/hold head:orb feet:none veil hair~trim stack@right marks:ridge fog~accent glasses~trim
531/2     windowwind  frost white navy azure       | cloak/wave head:orb scarf*1.2 window@right*0.9 snow@around~pale horns:prongs fog
532/1     compass     steel silver gold cobalt     | dragonfly/fly head:bug skin:metal horns:prongs pen@tail~accent gear@chest*0.6~accent halo@above glow:gold eyes:calm
533/3     citydream   slate silver violet amber    | golem/point head:orb skin:metal tower@shoulders*1.4 house@crown*0.9 window@chest*0.9~glow eyes:merry sunburst@head glow:gold lights@back
534/3     wildcorner  forest leaf fern rose        | lion/prowl head:wolf ears:leaf tail:leaf feet:claw moss hedge*0.8 flower@back~trim vines sunburst@head glow:green marks:spots
535/0     idea        lemon white amber azure      | fairy/cheer head:orb bulb@crown*1.5 glasswings*0.8 spark@hands*0.7 halo@above glow:gold eyes:round
536-537/1 jelly       scarlet rose leaf white      | head:orb skin:gloss feet:none | jell/stand berry@crown | jelly swirl@crown platter@under*0.01 girth:1.05 berries@crown~accent
538-540/3 excavator   amber butter coal steel      | head:saur ears:none tail:heavy feet:pillar skin:metal marks:stripes | bull horns:nose | bull/proud head:saur crate@top~trim horns:nose smoke@rump girth:1.1 | saurian/claws drill@shoulders~trim chimney@back cap@crown lantern@crown girth:1.15 glow:gold
541-542/2 nightbus    navy indigo scarlet lemon    | glow:gold marks:bands | octopus eyes:calm | octopus window@back~glow lantern@crown board@above~accent girth:1.15 eyes:bright
543-544/1 battery     coal silver amber lime       | head:finch glow:gold marks:halves | chick battery@crown*0.7 | hen/spread bolt@back~accent spark@tail battery@shoulders crest@crown~trim
545-546/1 balloondog  pink blush magenta azure     | head:hound tail:puff skin:gloss | slider tail:puff | cat/proud head:hound ears:puffs tail:puff feet:stub skin:gloss collarbow
547-548/3 bouncer     slate silver coal gold       | head:bull horns:nose ears:side feet:pillar tail:thin | bull glasses~dark | brute/proud horns:nose glasses~dark tie waistcoat girth:1.2 chain~trim
549-550/2 carwash     azure aqua scarlet lemon     | head:orb | jelly marks:stripes bubble@around*0.7 | octopus brush@around frond@crown bubble@back*0.8 girth:1.1 marks:stripes
551-552/1 nails       rust copper lead orange      | head:lizard tail:thin | snail spikeshell~accent marks:speckle | snail spikeshell*1.05 spike@back*1.2~trim screw@crown skin:metal marks:speckle girth:1.15 horns:prongs
553/0     ellipsis    lavender white violet pink   | wraith/wave head:orb orb@above~accent orb@around*0.8~accent mouth:tiny eyes:bead
554-555/2 detour      slate bone pumpkin white     | head:turtle feet:pillar tail:stub | tortoise shell horns:none | tortoise/sit shell*1.05 hat@top*1.2 sign@nape lantern@crown glow:gold girth:1.15
556/2     market      brown cream crimson leaf     | fighter/guard head:bull horns:bull tail:stub ears:round feet:claw marks:halves tie girth:1.3
557-558/1 karaoke     grey white pink gold         | head:koala ears:dish tail:none feet:claw | cub/hold mic@right | cub/cheer mic@right*1.1 star@above~trim bow@crown speaker@under*0.01 skirt*0.8 marks:speckle eyes:merry
559-560/1 lavalamp    violet lilac orange lemon    | head:orb marks:speckle glow:fire eyes:merry | jar feet:stub | bottle girth:1.15 bubble@around*0.8~accent orb@above~accent eyes:calm
561-562/1 yarnbomb    leaf butter rose lemon       | head:orb | bulb knot@crown~accent needle@shoulders*0.6 | fairy/cheer ears:plume skirt scarf*1.1 flower@crown needle@hands flower@shoulders~trim marks:bands
563-564/1 pickpocket  silver white coal gold       | head:mouse ears:round tail:thin marks:mask | cub/prowl waistcoat | fighter/hold waistcoat~accent coin@right key@tail~trim cap@crown bandana handbag@left
565-566/2 jam         scarlet rose azure lemon     | head:orb skin:gloss marks:speckle | heap/stand wheel@crown*0.7 | heap/cheer crate@back*0.8~accent wheel@around*0.7 lamps@crown girth:1.3 mouth:wide
567-568/2 trolley     steel silver coal scarlet    | head:wolf ears:cat tail:thin skin:metal feet:none | hound/stand basket@top wheel@feet*0.6 feet:paw | wolf/prowl basket@top*1.3~accent bars@back~trim wheel@feet*0.6 feet:paw spikecollar apple@top
569/1     printer     white silver coal azure      | ray scroll@tail letter@back*0.9 marks:letters eyes:calm
570/1     swivel      indigo lavender gold teal    | globe/ready head:orb feet:none mat@under gem@brow orb@hands~accent ring@head*0.9~accent
`;
