/** One line a row: numbers and size, types, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_2 = `
115-117/2 gr>gr>gr/fa    bamboo       leaf butter fern gold        | head:lizard ears:none feet:none marks:bands | post/plain leaf@top | post/ready leaf@shoulders leaves@crown | post/hold horns:crest leafwings leaves@crown bugle@right tail:leaf
118-120/2 fr>fr>fr/fa    liondance    scarlet ivory gold amber     | head:hound ears:round tail:tuft glow:fire | cat/sit hay*0.7 feather@crown | lion/proud hay mane horns:nubs bell@throat | lion/rear mane*1.15 hay*1.1 horns:single feather@back lantern@tail
121-123/2 wa>wa>wa/ps    waterclock   white frost azure gold       | head:heron ears:none | chick drop@crown*1.2~accent | heron/perch drop@around~accent | heron/spread crest@crown glass@nape~accent drop@around~accent halo@crown glow:blue
124-125/1 no/fl          semaphore    tan cream scarlet lemon      | head:finch marks:cape | sparrow/perch flag@crown*0.6 | sparrow/spread flag@shoulders*0.9 cap@crown
126-127/1 bu>bu/fa       silk         white ivory rose gold        | head:bug | grub/rear wool*1.1 | gown/spread head:bug mothwings*0.8 beads horns:none
128/1     no/ps          reading      dust cream soot brick        | cat/lie head:cat ears:cat tail:whip eyes:calm tome@under*1.15 beads marks:socks
129-130/2 st/ps          prayer       copper gold scarlet gold     | head:orb skin:metal marks:letters | can/plain feet:stub bell@crown*0.6 | can/cheer feet:stub roof@crown*0.9 bell@hands beads girth:1.1
131-132/1 wa/fr          teapot       white ice cobalt gold        | ears:gills tail:thin marks:dusk | vessel head:newt cap@crown | vessel/ready head:newt smoke@nose*0.7~pale halo@crown*0.6 cup@hands girth:1.1
133-140/1 no>gh>gr>fl>fr>wa>st>ps stray        silver white steel gold      | head:fox ears:huge tail:squirrel | cat/sit | cat/prowl hues:lavender+white+violet+gold wisps glow:violet tail:squirrel web@rump | cat/proud hues:leaf+butter+mint+pink ears:leaf leafcollar flower@crown | cat/leap hues:gold+cream+sky+white bell@throat birdwings*0.8 | cat/lie hues:brick+butter+soot+amber glow:fire flame@tail*1.4 chimney@top | cat/stand hues:azure+white+navy+amber ears:fin buoy tail:fin | cat/stand hues:steel+white+amber+rust skin:metal screw@back gear@rump marks:socks | cat/sit hues:plum+ivory+rose+gold glasses tome@under quill@tail~pale
141-142/1 fi/fa          mochi        white blush rose bark        | head:rabbit ears:tall tail:puff | cub/ready hammer@right | hopper/guard hammer@right*1.2 tub@feet*0.7 rope bandana
143/3     no             sleepyhill   bark cream leaf scarlet      | bear/lie head:mouse ears:round tail:brush eyes:merry moss tree@back*1.3 girth:1.15 glow:red
144/1     no             calligraphy  soot ivory coal scarlet      | octopus/ready head:orb brush@around*1.1 cap@crown~trim hues:ivory+white+coal+scarlet
145-146/2 bu/st          abacus       bark cream scarlet gold      | head:ant marks:bands | grub/rear beads | centipede beads~accent glasses pearl@back~accent
147-149/2 fa>fa>fa/st    seamstress   night lavender white gold    | head:orb horns:none | wraith/hold star@crown*0.7 | fairy/ready skirt needle@right star@crown*0.7~trim | gown/ready head:orb ears:plume skirt*1.2 needle@right*1.2 star@around*0.9 hair~pale marks:speckle
150/3     ps             lastthought  ivory white gold azure       | gown/hold head:orb eyes:merry feet:none halo@crown*1.3 sunburst@head orb@around beads glow:gold
151-152/2 wa/da          grimace      crimson ivory coal gold      | marks:tears | crab mask@top*1.7 | fiddler mask@top*1.8 horns:bull girth:1.1 spike@back
153-154/1 fr/fl          firework     scarlet butter azure gold    | head:finch glow:gold marks:speckle | hen/perch spark@tail crest@crown*0.7 | hen/show spark@tail spark@around crest@crown sun@rump
155-157/1 fl>fa/fl>fa/fl crane        white ivory rose gold        | eyes:bead | origami marks:plain | origami hues:white+ivory+sky+gold crown@crown*0.6 | origami/spread hues:white+pearl+scarlet+gold crest@crown star@around*0.8
158-159/2 ro/fr          toro         stone dust moss amber        | head:hood skin:stone eyes:glow glow:fire feet:stub | box/plain roof@crown~body lantern@chest*0.6 | box/ready roof@crown*1.1~body moss lantern@hands flame@above*0.8
160/1     gh/wa          umbrella     denim ice navy gold          | brolly eyes:calm drop@around*0.8~pale
161-162/2 po             pickle       lime butter bark scarlet     | head:orb marks:speckle | jar | jar/ready girth:1.2 smoke@crown~accent berry@back~trim mouth:fang
163-164/2 wa/fl          streamer     azure white scarlet gold     | marks:bands tail:fin | koi ring@head*0.7~accent | ribbon head:fish feet:none ears:fin ring@neck*0.8 ribbons*0.6 fin@back
165-166/2 no/fl          cloudeater   sky white silver ivory       | head:goat feet:hoof tail:stub ears:side horns:nubs | sheep cloud@crown | deer/proud horns:swept beard*1.4 palemane cloud@back cloud@feet*0.7
167-168/1 ps             sleepwalker  lilac white indigo lemon     | head:orb eyes:merry feet:stub | wraith nightcap@crown moon@above*0.6~trim | dancer/punch nightcap@crown candle@right skirt*0.9 moon@above*0.7~trim
169/1     ic/fl          parcel       white frost navy scarlet     | hawk/perch head:crow cap@crown parcel@top~trim scarf snow@around*0.5
170-171/1 gh             shadow       coal soot night violet       | head:orb eyes:glow glow:violet mouth:wide | heap feet:none | wraith/claws feet:claw wisps horns:none hat@crown
172/0     el             balloon      lemon cream scarlet brown    | imp/cheer head:lizard ears:none tail:whip feet:web balloon@crown*1.7 spark@tail*0.7 glow:gold eyes:round
173-174/1 fr/ps          incense      plum bone amber gold         | head:snake marks:bands glow:fire | slider smoke@tail*1.4~pale beads*0.8 | coil tail:whip smoke@tail*1.3~pale flame@tail*0.5 horns:prongs beads girth:1.1
175-176/1 bu>bu/fa       shrine       scarlet cream gold copper    | head:ant | beetle house@top*0.7 | beetle house@top*1.3 bell@shoulders*0.6 girth:1.1 horns:crescent
177-178/2 wa/fi          hotspring    fawn blush bark white        | head:monkey ears:round tail:thin eyes:calm | monkey/hold tub@under*0.6~trim smoke@shoulders*0.8~pale | brute/proud tub@under*0.8~trim smoke@shoulders~pale palemane crown@crown*0.7 girth:0.95
179-180/1 el             snare        lemon cream coal azure       | head:bug glow:gold | spider bolt@crown*0.9~accent bell@top~accent | spider spark@back*0.7 bell@tail spark@around*0.7 girth:1.1
181-182/3 fi/ic          yak          umber cream chestnut scarlet | head:bull horns:bull feet:hoof tail:flag | bull hay~body packs*0.7 | bull/proud hay*1.15~body packs*1.2 scarf~trim girth:1.15 bell@throat
183-184/1 po             taster       tan white plum gold          | head:fox ears:round tail:brush | weasel bandana | fighter/proud head:fox cup@right platter@left waistcoat crown@crown*0.5 collarbow~trim
185/2     gd/ps          zengarden    sand ivory tan stone         | heap/ready head:orb marks:grooves rock@crown*1.2 rake@right eyes:merry girth:1.05
186-187/2 el>el/fi       thunderdrum  azure white lemon coal       | head:bear ears:round tail:stub glow:gold horns:nubs | cub/cheer drum@chest | cub/cheer drum@around~accent bolt@crown~accent spark@hands girth:1.1
188-189/1 bu>bu/ps       scholar      coal butter lemon violet     | head:bug glow:gold | grub/rear lantern@tail*1.5 glasses | bee lantern@tail*1.2 glasses cap@crown~trim tome@under*0.8 horns:none
190-191/2 ro/st          kintsugi     pearl white cobalt gold      | marks:cracks feet:stub | vessel head:orb tail:none | golem/ready marks:cracks skin:gloss head:orb pot@crown*0.9~pale girth:1.1
192-193/1 da/fl          hallbat      night ash crimson silver     | eyes:calm | brolly/shut | bat head:mouse ears:huge cape umbrella@crown~body girth:1.1
194/2     no             plough       bark cream chestnut steel    | bull/prowl head:bull horns:bull ears:side tail:tuft feet:hoof plough@rump*1.2 rope girth:1.05
195-196/2 wa/ps          meditation   denim frost azure gold       | head:seal eyes:merry feet:web tail:none | otter/hold floe@under | ogre/hold floe@under*1.2 beads*1.3 halo@crown glow:frost girth:1.05
197/1     po             perfume      orchid pink lime gold        | mouse/proud head:trunk ears:dish tail:thin feet:pillar bubble@nose flower@crown*0.7 bottle@top*0.7
198/0     no             bubble       ice white pink lilac         | globe/plain head:orb feet:none skin:gloss bubble@around*0.9 eyes:round
199-200/1 gr>gr/fa       feverfew     lemon butter white leaf      | head:finch feet:web | chick daisy@crown | hen/perch daisy@back daisy@crown leafcollar~trim apron
201-202/1 ro>ro/ps       seal         jade mint scarlet gold       | head:orb marks:letters | box/plain feet:stub baby@crown | box/cheer scroll@right board@crown~trim tail:none girth:1.1
203/2     gh/ro          echo         stone dust violet silver     | wraith/cheer head:mask marks:grooves skin:stone eyes:glow glow:violet ring@above
204-205/1 gr/fr          chestnut     chestnut cream lime amber    | head:orb glow:fire | drop quills*0.5 feet:stub | cub/cheer quills*0.8 flame@crown flame@hands*0.7 tail:none ears:none
206-207/2 no             accordion    scarlet ivory gold silver    | head:orb | grub/rear marks:bands horns:nubs bugle@nose*1.2 | squeezebox girth:1.15 mouth:teeth
208-210/3 dr             mural        ivory white coal scarlet     | head:drake tail:flag feet:claw marks:grooves glow:red | slider eyes:merry brush@tail~accent | ribbon eyes:merry horns:nubs mane*0.8 cloud@back*0.8 | ribbon horns:antlers eyes:glow mane*1.15 cloud@back orb@right orb@above girth:1.15
211/1     ic/fr          icecandle    ice white amber azure        | dome/plain head:orb feet:none candle@crown*1.1 icicle@chest*0.6 glow:fire
212-213/1 fr             fuse         chestnut cream coal scarlet  | head:otter ears:round tail:spark glow:gold marks:socks | weasel/prowl | weasel/leap bomb@top*1.2 bandana~trim girth:1.1
214-215/2 ro>ro/no       saltdeer     pearl white pink ice         | head:deer ears:side tail:stub feet:hoof skin:stone | deer crystal@crown*0.5 | deer/proud horns:antlers cluster@back cluster@crown*0.8 crystal@shoulders
216/3     da/fi          eyesshut     copper bone scarlet gold     | ogre/guard head:ape ears:round eyes:merry skin:metal armour*1.1 halo@crown beads*1.2 horns:nubs glow:red marks:socks
217/3     gd/el          earsshut     clay bone teal gold          | lion/sit head:hound ears:lop tail:flag feet:claw mane*1.1 bolt@back skin:stone halo@crown glow:gold
218/3     gh/ic          lipsshut     slate ice white gold         | cloak/hold head:ape ears:none scarf*1.4 skin:soft halo@crown icicle@hands glow:frost eyes:calm
219/3     st/gh          firstbell    gold butter copper violet    | bell head:orb ring@head*1.15 sunburst@head girth:1.15 bell@around*0.7 glow:violet eyes:glow
220/3     ps/da          rumour       pumpkin white coal violet    | lion/prowl head:cat ears:round tail:whip feet:claw marks:stripes wisps eyes:glow glow:violet mask@around*0.7 sunburst@head
221/0     st/fa          amulet       scarlet blush gold white     | sack/plain head:orb feet:none bow@crown bell@chest*0.6 halo@above glow:gold
222/1     ic             windchime    ice white rose azure         | jelly card@feet bell@chest*0.5 marks:stripes
223-224/2 no             noodle       straw ivory scarlet leaf     | head:snake eyes:calm | slider tail:none egg@crown*0.5 | coil girth:1.15 tub@under*0.8~accent leaf@crown~trim egg@nape*0.8
225/1     fa             attendant    white blush rose gold        | fairy/hold head:orb ears:plume apron~pale cap@crown~pale lantern@right skirt hair~accent
`;
