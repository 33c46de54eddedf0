/** One line a row: numbers and size, types, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_2 = `
115-117/2 gr>gr>gr/fa    bamboo       lime butter fern gold chestnut | head:beaver ears:leaf tail:stub feet:stub marks:bands temper:curious | imp/wave sprout@crown staff@right~leaf | fighter/tree leaves@crown staff@right~leaf temper:bold | flautist temper:bold
118-120/2 fr>fr>fr/fa    liondance    scarlet ivory gold amber jade | head:cat ears:round tail:flame glow:fire temper:jolly | cat/sit mane*0.75 bell@throat | lion/dance mane*0.95 horns:nubs bell@throat saddle | liondance horns:single temper:bold
121-123/2 wa>wa>wa/ps    waterclock   white frost azure gold cobalt | head:heron ears:none temper:gentle | gawk/perch drop@crown*1.2 | heron/stork neck:1.6 bowl@crown*0.9~gold marks:saddle tail:fin | clepsydra marks:saddle
124-125/1 no/fl          semaphore    tan cream scarlet lemon      | head:finch marks:saddle hues:sky+white+scarlet+lemon | auk/signal flag@shoulders*1.3 | auk/hail flag@shoulders*1.3 crest@crown*1.3 eyes:bright
126-127/1 bu>bu/fa       silk         white ivory rose gold        | head:bug | swathe/plain | swathe/spread head:bug mothwings*0.8 beads horns:none
128/1     no/ps          reading      dust cream soot brick        | cat/lie head:persian ears:cat tail:whip eyes:calm tome@under*1.15 beads marks:stripes hues:apricot+cream+brown+azure
129-130/2 st/ps          prayer       copper gold scarlet gold     | head:orb skin:metal marks:plain temper:gentle | prayerwheel feet:stub | wheelrow feet:stub bell@crown
131-132/1 wa/fr          teapot       white ice cobalt gold        | ears:gills tail:thin marks:dusk | vessel head:newt cap@crown | vessel/ready head:newt smoke@nose*0.7~pale halo@crown*0.6 cup@hands girth:1.1
133-140/1 no>gh>gr>fl>fr>wa>st>ps stray        white ivory soot gold        | head:hound ears:cocked tail:flag marks:patches | cat/sit | cat/arch hues:lavender+white+violet+gold wisps glow:violet web@rump | cat/glance hues:leaf+butter+mint+pink leafcollar flower@crown | cat/leap hues:gold+cream+sky+white bell@throat birdwings*0.8 | cat/lie hues:brick+butter+soot+amber glow:fire flame@tail*1.4 chimney@top | cat/playbow hues:azure+white+navy+amber buoy tail:fin | cat/trot hues:steel+white+amber+rust skin:metal screw@back gear@rump marks:socks | cat/sit hues:plum+ivory+rose+gold glasses tome@under quill@tail~pale
141-142/1 fi/fa          mochi        white blush rose bark        | head:dumpling ears:tall tail:puff temper:bold | cub/heave hammer@right*1.3~wood | hopper/swing bandana hammer@right*1.5~wood
143/3     no             sleepyhill   bark cream leaf scarlet      | bear/lie head:sloth ears:round tail:brush eyes:merry moss tree@back*1.3 girth:1.15 glow:red
144/1     no             calligraphy  soot ivory coal scarlet      | octopus/ready head:orb brush@right*1.5 beret@crown hues:ivory+white+coal+scarlet marks:patches
145-146/2 bu/st          abacus       bark cream scarlet gold      | head:ant marks:bands | rod | abacus glasses
147-149/2 fa>fa>fa/st    seamstress   indigo lavender white gold   | head:orb horns:none temper:gentle | threadtail star@crown*0.7 needle@right | fairy/fly skirt needle@right star@crown*0.7 headSize:0.85 | spool/wave head:orb ears:plume needle@right*1.4 star@left*0.9 hair~pale
150/3     ps             lastthought  lilac white gold violet | lastthought head:ape eyes:fierce glow:gold temper:plain
151-152/2 wa/da          grimace      crimson ivory coal gold      | marks:tears | maskcrab | warmask horns:bull eyes:fierce mouth:nose
153-154/1 fr/fl          firework     scarlet butter azure gold    | head:finch glow:gold marks:speckle | hen/rocket spark@tail crest@crown*0.7 | hen/show spark@tail spark@around crest@crown sun@rump
155-157/1 fl>fa/fl>fa/fl crane        white ivory rose gold        | eyes:bead | origami marks:plain | papercrane hues:white+ivory+sky+gold crown@crown*0.8 | thousandcrane hues:white+pearl+scarlet+gold crest@crown
158-159/2 ro/fr          toro         dust ivory jade amber        | skin:stone glow:fire feet:stub head:orb eyes:round | stonelamp | snowlamp eyes:glow
160/1     gh/wa          umbrella     denim ice navy gold          | brolly eyes:calm drop@around*0.8~pale
161-162/2 po             pickle       lime butter bark scarlet     | head:orb marks:speckle | jar sprout@crown*0.8 | gherkin mouth:fang
163-164/2 wa/fl          streamer     azure white scarlet gold     | marks:bands tail:fin | carpflag | windsock head:fish feet:none ears:fin fin@back
165-166/2 no/fl          cloudeater   apricot white slate ivory    | head:goat feet:hoof tail:stub ears:side horns:nubs | sheep/spring cloud@crown | deer/climb horns:swept beard*1.4 palemane cloud@back cloud@feet*0.7 neck:1.5
167-168/1 ps             sleepwalker  lilac white indigo lemon     | head:orb eyes:merry feet:stub | drowser nightcap@crown | dancer/sleepwalk nightcap@crown candle@right skirt*0.9 moon@above*0.7
169/1     ic/fl          parcel       white frost navy scarlet     | hawk/flap head:crow cap@crown parcel@top~trim scarf snow@around*0.5
170-171/1 gh             shadow       night lavender grape violet       | head:orb eyes:sly glow:violet mouth:wide | floorshade ears:none hat@crown*0.7 | longshade feet:claw horns:none hat@crown
172/1     el             balloon      sky white scarlet lemon      | airship head:orb feet:stub glow:gold eyes:round spark@crown*0.7
173-174/1 fr/ps          incense      plum bone amber gold         | head:snake marks:bands glow:fire | joss smoke@tail*1.4~pale beads*0.8 | censer tail:whip smoke@tail*1.3~pale flame@tail*0.5 horns:prongs beads girth:1.1
175-176/1 bu>bu/fa       shrine       scarlet cream gold copper    | head:ant | beetle house@top*0.7 | beetle house@top*1.3 bell@shoulders*0.6 girth:1.1 horns:crescent
177-178/2 wa/fi          hotspring    silver salmon bark white        | head:macaque ears:small tail:thin eyes:calm | monkey/sit pillow@crown*0.6 | brute/proud tub@under*0.8 palemane*0.7 girth:0.95 pillow@crown*0.6
179-180/1 el             snare        lemon cream coal azure       | head:bug glow:gold | dropline bell@top | tripwire bell@top spark@crown*0.7
181-182/3 fi/ic          yak          umber cream chestnut scarlet | head:bull horns:bull feet:hoof tail:flag hues:brown+cream+chestnut+scarlet | bull/stand hay~body packs*0.7 | bull/proud hay*1.15~body packs*1.2 scarf~trim girth:1.15 bell@throat
183-184/1 po             taster       tan white plum gold          | head:gourmet ears:round tail:brush | weasel/beg bandana | fighter/bow cup@right platter@left waistcoat ears:huge collarbow~trim
185/2     gd/ps          zengarden    sand ivory tan stone         | rakedbed head:orb marks:grooves eyes:merry rake@right sprout@crown
186-187/2 el>el/fi       thunderdrum  azure white lemon coal       | head:roarer ears:puffs tail:stub glow:gold horns:nubs | cub/squat drum@chest | cub/stomp drum@around~accent bolt@crown spark@hands girth:1.1 eyes:fierce
188-189/1 bu>bu/ps       scholar      coal butter lemon violet     | head:bug glow:gold | curler lantern@tail*1.5 glasses | glowworm horns:none glasses book@right
190-191/2 ro/st          kintsugi     pearl white cobalt gold      | marks:cracks feet:stub | teabowl head:orb tail:none | urn marks:cracks skin:gloss head:orb
192-193/1 da/fl          hallbat      indigo pearl crimson silver    | eyes:calm | brolly/shut ears:bat marks:stripes eyes:sly | bat head:count ears:huge cape girth:1.1 umbrella@right*1.1 temper:sly
194/2     no             plough       bark cream chestnut steel    | bull/charge head:bull horns:bull ears:side tail:tuft feet:hoof plough@rump*1.2 rope girth:1.05
195-196/2 wa/ps          meditation   denim frost azure gold       | head:seal eyes:merry feet:web tail:none | otter/lotus floe@under | ogre/lotus floe@under*1.2 beads*1.3 halo@crown glow:frost girth:1.05
197/1     po             perfume      orchid pink lime gold        | mouse/dance head:trunk ears:dish tail:thin feet:pillar bubble@nose flower@crown*0.7 bottle@top*0.7
198/0     no             bubble       ice white pink lilac         | bubblewand head:orb feet:none skin:gloss eyes:round temper:jolly
199-200/1 gr>gr/fa       feverfew     lemon butter white leaf      | head:finch feet:web | chick/perch petalmane*1.2~accent daisy@crown*0.7 | hen/strut daisy@back daisy@crown leafcollar eyes:bright
201-202/1 ro>ro/ps       seal         jade mint scarlet gold       | head:orb marks:plain temper:curious | stamp feet:stub | stamper tail:none
203/2     gh/ro          echo         lilac pearl violet silver    | echoes head:mask skin:stone eyes:glow glow:violet crystal@crown*0.7
204-205/1 gr/fr          chestnut     chestnut cream lime amber    | head:orb glow:fire temper:jolly | imp/sit feet:stub quills flame@crown*0.8 | cub/jump quills*0.8 flame@crown flame@hands*0.7 tail:none ears:none
206-207/2 no             accordion    scarlet ivory gold silver    | head:orb | pleats marks:bands horns:nubs bugle@nose*0.8 | concertina mouth:teeth
208-210/3 dr             mural        ivory white coal scarlet     | head:drake tail:flag feet:claw glow:red marks:ridge | brushmark eyes:merry brush@tail~accent horns:nubs | inkcircle eyes:merry horns:nubs mane*0.7~trim | inkscroll horns:antlers eyes:glow mane*0.9~trim orb@right girth:1.3
211/1     ic/fr          icecandle    ice white amber azure        | dripcandle head:orb feet:none skin:gloss glow:fire temper:gentle
212-213/1 fr             fuse         chestnut cream coal scarlet  | head:ferret ears:tufted tail:spark glow:gold marks:socks | weasel/gallop trunk:1.3 | weasel/leap bomb@top*1.2 bandana~trim girth:1.1
214-215/2 ro>ro/no       saltdeer     blush white rose ice         | head:deer ears:side tail:stub feet:hoof skin:stone | deer/splay crystal@crown*0.8 cluster@top | deer/repose horns:antlers cluster@back cluster@crown*0.8 crystal@shoulders
216/3     da/fi          eyesshut     copper bone scarlet gold     | unseeing head:monkey ears:round eyes:merry glow:red temper:grim
217/3     gd/el          earsshut     clay bone teal gold          | unhearing head:monkey glow:gold temper:bold
218/3     gh/ic          lipsshut     slate ice white gold         | unspeaking head:monkey ears:round glow:frost hues:slate+ice+white+azure eyes:fierce
219/3     st/gh          firstbell    gold butter copper violet    | firstbell head:bull horns:bull ears:side glow:violet temper:grim
220/3     ps/da          rumour       pumpkin white coal violet    | rumour head:cat ears:round feet:claw marks:stripes glow:violet temper:grim
221/1     st/fa          amulet       scarlet blush gold white     | amulet head:fox ears:tall glow:gold temper:jolly
222/1     ic             windchime    ice white rose azure         | chimes marks:stripes
223-224/2 no             noodle       straw ivory scarlet leaf     | head:snake eyes:calm | noodle tail:none marks:bands egg@crown*0.8 | noodlebowl marks:bands egg@crown*0.7
225/1     fa             attendant    white blush rose gold        | fairy/stroll head:orb ears:plume apron~pale cap@crown~pale lantern@right skirt headSize:0.85 hair*0.6 legs:1.5
`;
