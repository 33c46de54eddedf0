/** One line a row: numbers and size, what it is about, colours, what relatives share, then each stage. */
export const GENERATION_6 = `
571-573/2 rosestoat   chestnut cream crimson leaf  | head:fox ears:round tail:brush | cub/hold bud@crown | fighter/point flower@crown cape rapier@right | fighter/point flower@crown*1.1 cape rapier@right*1.1 armour bandana girth:1.1 feathers@crown~trim
574-576/2 candledeer  cream ivory amber scarlet    | head:deer ears:side tail:stub feet:hoof glow:fire | deer candle@crown*0.7 | deer/stand horns:nubs candle@crown*0.8 candle@nape*0.6 | deer/proud horns:antlers candle@shoulders candle@back*0.8 candle@above*0.01 hues:lavender+white+amber+violet palemane glow:violet girth:1.1
577-579/2 gondolier   brown cream navy scarlet     | head:duck ears:none tail:beaver feet:web | otter/hold boat*0.9 | otter/cheer boat oar@right straw@crown~trim | ogre/cheer boat*1.05 oar@right straw@crown~trim waistcoat~pale bandana~trim mouth:open
580/1     leeks       bark cream leaf white        | ball/stand head:mouse ears:small quills~pale leaf@back fan@nape grass@top~accent feet:paw
581-583/2 leafthief   moss cream leaf night        | head:fox ears:leaf tail:leaf marks:mask | cat/prowl | fighter/hold bandana leafcollar | fighter/point head:wolf cape~trim leafcollar hat@crown~trim leaf@around*0.8 ears:none girth:1.05
584-585/2 rockinghorse brick ivory coal gold       | head:horse ears:cat tail:flag feet:hoof glow:fire | horse saddle | horse/leap firemane saddle~trim star@around*0.6~trim backflames*0.5
586-587/1 rowturtle   moss butter bark azure       | head:turtle ears:none tail:stub feet:web | tortoise boat~accent oar@nape*0.8 | tortoise/proud boat*1.15~accent oar@shoulders*1.1 cap@crown~trim pool~trim
588-589/2 weepswan    coal silver night azure      | head:duck feet:web eyes:calm | chick veil*0.6~accent drop@cheeks*0.6~trim | goose/spread head:duck veil~accent hat@crown~accent drop@around*0.7~trim girth:1.1
590/0     bonnet      lemon cream coal rose        | bee/fly head:fly bow@throat*0.9~trim scoop@crown~trim horns:none
591-592/2 bride       ivory white pearl rose       | head:orb eyes:calm | gown/hold feet:stub veil | gown/wave hair~pale veil*1.2 skirt*1.25~pale flower@crown~trim flower@right~trim wisps glow:rose
593-594/1 souffle     butter white tan amber       | head:orb eyes:merry | can/plain feet:stub cloud@crown*1.2~body marks:dusk | can/cheer feet:stub cloud@crown*1.6~body bow@chest*0.6 girth:1.1 hat@above*0.01 skin:soft
595-596/2 pantomime   brown cream mustard rose     | head:horse ears:tall tail:rope feet:boot marks:patches | horse eyes:button | horse/rear eyes:button mane~trim collarbow~trim girth:1.25 marks:halves
597-598/1 tulip       rose white leaf lemon        | head:orb | bulb/stand tulip@crown~body | fairy/cheer tulip@crown*1.15~body skirt~body leafwings*0.7 ears:none
599-600/2 marble      white pearl silver gold      | head:orb skin:stone eyes:calm feet:none | totem horns:none hair~pale girth:0.9 | gown/plain head:orb hair~body skin:stone crown@crown*0.8 marks:cracks stump@under*0.7~body feet:none
601-602/1 speedsnail  lime cream scarlet white     | head:lizard tail:thin eyes:fierce | snail marks:stripes | snail bandana propeller@top flag@rump glasses~dark girth:1.05 backflames*0.6 glow:fire
603-604/1 soprano     plum pink gold white         | head:mouse ears:huge mouth:open | bat beads | bat beads*1.2~trim crown@crown*0.7 ring@head*0.9 glass@around*0.7~pale cape girth:1.1
605-606/1 mirror      silver white gold azure      | head:orb eyes:calm | slab/plain feet:none gem@crown~accent skin:gloss | slab/hold feet:none hair~accent mirror@hands crown@crown~accent skin:gloss marks:dusk girth:1.1
607/2     swanboat    white ivory scarlet azure    | goose/spread head:duck boat~pale wheel@rump*0.6 umbrella@top~accent feet:web pool~trim girth:1.15
608-610/3 chandelier  gold ivory copper ice        | head:drake feet:claw glow:fire ears:none skin:gloss | slider horns:nubs candle@back*0.6 tail:whip | ribbon horns:swept candle@back*0.9 | ribbon horns:antlers candle@back*1.2 candle@shoulders satellites~trim crown@crown girth:1.2 mane~trim ring@around~accent
611-612/1 theremin    indigo lavender aqua gold    | head:cat ears:cat tail:thin eyes:calm glow:pink | cat/sit antenna@crown | cat/rear antenna@shoulders*1.2 ring@head*0.9~accent collarbow~trim
613-614/2 iceswan     ice white azure silver       | skin:stone head:duck feet:web | chick crystal@crown*0.6~pale girth:1.1 | goose/spread head:duck crystal@back*0.8~pale floe@under~pale platter@under*0.01 girth:1.1
615-616/1 dabs        azure white rose lemon       | marks:spots | minnow brush@tail*0.7~trim | koi marks:rosettes pad@around*0.8~trim pool~body girth:1.15
617/0     powder      blush white rose gold        | ball/cheer head:mouse ears:puffs tail:puff wool cloud@around*0.6 girth:0.9
618/1     croquet     slate silver scarlet gold    | grub/rear head:bug marks:stripes shell~body hammer@top*1.0~trim hat@crown~trim girth:1.15
619-620/2 cancan      coral cream crimson white    | head:deer ears:tall tail:heavy | hopper/hold skirt*0.8 | hopper/cheer skirt*1.4 feathers@crown beads~trim girth:1.1 flower@back
621-622/2 theatreghost plum lavender crimson gold  | head:orb glow:violet | wraith/wave glasses~trim bow@crown | cloak/wave tophat@crown mask@right~pale wisps curtain@shoulders*0.9 eyes:glow
623-624/2 silkpurse   pink blush rose gold         | head:pig ears:leaf tail:thin feet:hoof | ball belt~trim | cub/proud skirt~trim beads~trim handbag@left bow@crown girth:1.15
625-626/1 wallflower  moss ivory orchid amber      | head:orb | bulb/stand flower@crown*0.7 eyes:calm | gown/cheer flower@crown*1.1 skirt*1.2 vines leafwings*0.7 skin:soft ears:none
627-628/1 exprince    leaf butter crimson gold     | head:frog ears:none feet:web | newt tail:fin crown@crown*0.6~trim | fighter/proud crown@crown~trim cape ruff
629-630/1 bouffant    coal cream rose gold         | head:ant | beetle hair*0.8 | beetle cloud@crown*1.6~accent bow@crown~trim horns:none girth:1.05 swirl@crown*1.2~accent
631-632/2 redcarpet   crimson cream gold wine      | head:snake marks:ridge tail:whip | slider | cobra glasses~dark beads~accent girth:1.1 star@crown~accent
633-634/2 conductor   coal white scarlet gold      | head:heron marks:cape | heron/perch collarbow~pale | heron/spread tie~pale hair~pale rapier@shoulders*0.6 ring@head*0.01 girth:1.1 scroll@feet
635-636/1 critic      olive cream crimson coal     | head:fly eyes:calm | grub glasses~dark | bee/fly glasses~dark quill@tail scroll@nose*0.01 scarf girth:1.15
637-638/2 cream       white ivory rose scarlet     | head:duck feet:web eyes:calm | chick swirl@crown | goose/spread swirl@back*0.9 berry@crown~trim candy@around*0.6 girth:1.1
639-640/3 grandpiano  coal ivory white scarlet     | head:bull ears:none tail:stub feet:pillar skin:gloss mouth:teeth | box/plain head:orb feet:stub mouth:teeth marks:bands | titan/prowl head:hippo board@top*0.01 marks:bands candle@shoulders*0.8 sail@top*1.5~body mouth:teeth glow:fire
641-642/1 triplebird  azure white lemon scarlet    | head:finch | sparrow/spread | sparrow/spread ring@under~accent feather@back crest@crown propeller@tail marks:bands girth:1.1
643/3     hero        azure white gold scarlet     | sauropod/proud head:drake horns:antlers tail:heavy feet:claw batwings*1.4 cape~trim crown@crown~accent bolt@back~accent sunburst@head glow:gold
644/3     clown       scarlet ivory lemon azure    | saurian/cheer head:drake horns:ram tail:heavy feet:boot batwings*1.4 ruff pie@right hat@crown~trim backflames*0.7 sunburst@head glow:fire eyes:merry
645/3     prompter    ice white navy silver        | ribbon head:drake horns:crescent feet:claw tail:flag tome@under glasses~accent scroll@right crystal@back mane~pale sunburst@head glow:frost eyes:calm
646/2     firstact    tan cream rose gold          | lion/sit head:cat ears:round tail:tuft feet:paw petalmane curtain@shoulders*1.2 star@crown~trim mask@chest*0.7 eyes:calm
647/2     secondact   violet lilac lime coal       | cobra head:snake horns:swept mask@tail~pale knot@nape~trim curtain@nape*1.1~trim eyes:fierce marks:diamonds
648/1     lastnote    white ivory rose azure       | gown/cheer head:orb hair~accent skirt*1.2~accent ribbons*0.9 birdwings*0.8 halo@above glow:rose ring@head*0.9~trim
649/2     lastact     navy lavender silver gold    | gown/hold head:mask hair veil~accent curtain@shoulders*1.2 moon@above~trim feet:none eyes:merry marks:speckle
650/0     encore      gold butter scarlet white    | fairy/cheer head:orb star@hands~pale spark@around butterflywings*0.8 halo@above glow:gold mouth:open
651-652/1 operamole   umber blush crimson gold     | head:mole ears:none tail:stub feet:claw | mouse glasses~trim | cub/proud glasses*1.25~trim cape tophat@crown~dark collarbow girth:1.1
653-655/2 mandrake    tan cream leaf violet        | head:orb mouth:open glow:violet | bulb/stand leaves@crown feet:stub | totem leaves@crown*1.1 sprout@shoulders | totem/cheer leaves@crown*1.3 flower@crown~trim wisps collarbow~trim girth:1.15
656-658/1 skimmer     slate white azure scarlet    | head:otter ears:round tail:brush feet:web | weasel/prowl drop@crown~accent | fighter/ready bandana | fighter/point scarf~trim wave@under*0.8 coin@right*1.2~accent drop@around~accent girth:1.05
659-660/1 limelynx    lemon white lime coal        | head:cat ears:huge tail:stub glow:gold | cat/sit | lion/proud head:cat ears:huge palemane lantern@tail sunburst@head*0.8 marks:spots feet:paw
661-662/1 ventriquail rust cream azure plum        | head:finch marks:speckle | chick feather@crown | hen/perch baby@shoulders*0.8~trim feather@crown~trim mask@tail tie~trim
663-664/2 stew        copper bone scarlet leaf     | head:orb skin:metal glow:fire eyes:merry | vessel tail:none feet:stub smoke@crown~pale | ogre/ready head:orb pot@crown*1.4~accent spoon@right flame@under*1.2 belt~accent feet:boot
665-666/1 wig         ivory white rose gold        | head:orb eyes:calm | pillow/plain feet:none hair~body | cloak/point head:orb hair*1.2~pale hammer@right~trim scroll@left beads~trim glasses~trim
667/1     lawn        leaf lime fern white         | heap/stand head:orb feet:stub grass@crown*1.2 grass@back daisy@top~pale sign@nape*1.1~trim marks:stripes eyes:calm
668/1     cherub      stone dust white gold        | imp/cheer head:orb skin:stone ears:none angelwings*1.1 halo@above hair~body harp@right~trim marks:cracks glow:gold
669-671/1 musicbox    blush white rose gold        | head:orb hair~accent eyes:calm | can/plain feet:stub key@back~trim skin:gloss flower@crown | fairy/hold skirt*1.1 flower@right bow@crown | gown/cheer skirt*1.3 flower@crown*1.1 flower@around leafcollar~trim girth:1.05 ears:none
672-673/1 champagne   gold butter leaf white       | head:horse ears:fin eyes:merry | seahorse cork@crown~trim | seahorse bubble@around bubble@back~pale cork@above crest@crown girth:1.1
674/3     firstgarden leaf butter rose gold        | tree/cheer head:orb flower@back*1.1 flower@shoulders~trim apple@around~accent vines moss sunburst@head glow:green girth:1.2 marks:spots eyes:calm
675/2     lastdance   silver lavender rose night   | gown/cheer head:mask hair*1.2~pale skirt*1.4~trim ribbons wisps sunburst@head glow:rose feet:none eyes:merry
676/0     thisword    violet lavender gold white   | fairy/point head:orb ears:plume butterflywings*0.9 scroll@right~bone quill@crown~pale halo@above glow:pink mouth:open
677/0     ingredient  white mint rose leaf         | jar/wave head:orb feet:none spoon@right~trim star@above~accent halo@crown*0.01 glow:green marks:speckle eyes:merry
678-679/2 lawnmoose   leaf butter scarlet steel    | head:deer horns:moose ears:side tail:stub feet:hoof marks:stripes | bull grass@top*0.8 | bull/proud head:deer horns:moose wheel@shoulders*0.9 grass@back*0.9 smoke@tail skin:metal girth:1.1
680-681/1 paparazzi   soot fawn gold azure         | head:owl marks:speckle glow:gold | chick camera@chest*0.8~dark | owl/spread camera@chest*1.1~dark spark@above hat@crown~dark scarf~accent
682-684/2 nesting     scarlet blush gold leaf      | head:orb eyes:merry feet:none marks:dusk | tumbler head:orb ears:none flower@chest*0.7~trim | tumbler head:orb flower@chest~trim baby@crown*0.8 girth:1.1 scarf~accent | tumbler head:orb girth:1.25 flower@chest*1.2~trim crown@crown~accent baby@around scarf~accent
`;
