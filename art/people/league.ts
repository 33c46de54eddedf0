/** Gym leaders, the elite, champions and rivals; see looks.ts for what the columns mean. */
export const LEAGUE = `
rostan | m1.35 0.98 shoulder+wide | crop fierce flat | tank baggy boots | brown bark clay slate bark moss bark | rock@shoulders*0.7 pick@right
merille | w 1 wave | wave bright smile | swimsuit bare bare | fair teal azure lemon white azure teal | wave@left cloak~pale
fulgar | m1.15 1 cool | spiky+visor fierce grin | jacket trousers boots | fair lemon moss lemon night tan amber | plug@right satellites
florine | w 1 hold | bob+flower calm smile | robe long sandals | pale night leaf rose gold crimson leaf | tulip@right*1.1
venora | w 0.98 crossed | spiky fierce smile | swimsuit tight boots | fair violet night violet violet night violet | scarf needle@right
mendric | m 1 juggle+lotus | curls glow smile | suit trousers plain | deep violet plum gold gold plum rose | eye@above*0.9 capsule@right
caldra | w 1 hips | tail+goggles fierce grin | tank baggy boots | warm crimson night amber crimson denim amber | flame@right torch@left
averic | m 1 welcome | fringe calm smile | coat trousers boots | pale azure azure white gold white azure | birdwings
timbrin | m 0.86 hold | bowl+antennae bright grin | shirt shorts boots | pale violet leaf lime tan tan violet | net@right*1.2 glasses
hestra | w 0.94 hip | twintails bright cat | tee shorts sneakers | fair rose white crimson azure denim rose | bottle@right*0.6 pillow@left*0.6
solven | m 0.98 think | neat+headband calm flat | robe trousers plain | pale sand violet lilac crimson night violet | wisp@right lantern@left*0.7
kordan | m1.5 1.04 flex+horse | balding+moustache fierce teeth | bare baggy bare | warm bark white night white white bark | beads
ferrane | w 0.94 hoist+pigeon | twintails bright smile | coat bare boots | pale bark silver azure amber white amber | gear@right
norval | m1.1 0.92 hold+stoop | bald+beard calm flat | coat trousers boots | fair white sky white bark slate azure | staff@right icicle@shoulders*0.7
seraphe | w 1.02 thrust | tail fierce smile | armour tight high | pale azure azure gold gold night crimson | cloak whip@right
petrane | w 0.94 hold | twintails+ribbon calm smile | dress stockings plain | pale bark grey rose rose grey rose | crystal@shoulders book@right*0.8
brantec | m1.2 1 ready | messy+headband fierce grin | bare baggy bare | deep azure azure orange orange azure azure | wave@left*0.8
ohmar | m1.3 0.92 hips | balding+moustache+beard merry open | overalls trousers boots | fair white lemon crimson bark moss bark | battery@right*0.8
scoria | w 0.98 wave | topknot bright grin | tank baggy boots | warm crimson night amber crimson denim crimson | flame@crown*0.6 flame@left*0.6
waldric | m1.1 1 hoist | neat calm flat | jacket trousers plain | fair bark crimson white night slate bark | cup@right*0.6
wyndra | w 1.02 welcome | long+goggles calm smile | jacket trousers boots | pale lilac sky white white sky lilac | glasswings
helion | m 0.72 welcome | bowl bright smile | robe trousers sandals | fair night amber crimson gold amber amber | sun@right*0.8
seline | w 0.72 welcome | buns bright smile | robe trousers sandals | fair night azure violet silver azure azure | moon@left*0.8
marovan | m 1.04 show | long+monocle calm smile | coat trousers boots | pale teal teal white gold azure teal | staff@right*1.2 cloak~pale
grennar | m1.05 0.98 shoulder | short+hardhat bright smile | shirt trousers boots | fair wine grey tan crimson moss wine | pick@right*1.2 rock@left*0.5
verdine | w 0.98 wave | bob bright smile | shirt trousers boots | fair orange leaf white moss bark leaf | leafwings
mayreth | w 0.92 guard+kick | sidetail+headband fierce grin | sweater shorts sneakers | fair rose azure white lemon night rose |
torrence | m1.5 1 flex | bald+beard merry open | bare baggy boots | brown night azure white white azure bark | cloak
phanelle | w 1.02 show | afro calm smile | gown long heels | deep violet violet lilac gold violet violet | lantern@right
anvik | m1.4 0.98 shoulder+wide | neat+hardhat fierce flat | shirt baggy boots | fair rust steel amber bark bark slate | hammer@right*1.4
snowenna | w 0.92 hip | braids bright smile | shirt pleats high | pale night white azure white azure bark | scarf snow@shoulders*0.6
dynard | m 1 pocket | fringe calm flat | jacket trousers boots | fair lemon azure lemon night night azure | gear@back plug@right*0.8
thymon | m 1 serve | neat merry smile | vest trousers plain | fair leaf night white leaf night leaf | tie apron~trim platter@right*0.7
peppric | m 1 cool | spiky fierce grin | vest trousers plain | fair crimson night white crimson night crimson | tie apron~trim flame@right*0.7
brooken | m 1 serve+cross | wave calm smile | vest trousers plain | fair azure night white azure night azure | tie apron~trim kettle@right*0.7
lennia | w 0.98 hold | bob calm smile | coat skirt stockings | pale bark white rose crimson night teal | glasses book@right*0.8
mothwin | m 1 think | curls calm smile | shirt baggy boots | fair bark moss crimson sand tan leaf | mothwings scarf
arcelle | w 1.04 disco | bob+headset lashes smile | swimsuit tight heels | pale lemon lemon night azure night azure | bolt@right*0.9
loamund | m1.4 1.02 hat | balding+western+moustache fierce smile | vest trousers boots | warm white bark gold tan tan bark | spade@right
aerida | w 1 wave | wave+feather calm smile | tank tight boots | brown crimson sky white azure sky azure | feather@shoulders propeller@right*0.7
frostan | m1.3 1 crossed | pompadour+headband+beard fierce flat | coat baggy boots | fair white azure white night slate azure | icicle@shoulders
dragomir | m1.3 0.98 stand | mane+beard fierce flat | robe trousers boots | brown white wine gold gold night amber | horn@shoulders staff@right
cherwin | m 0.86 wave | messy bright smile | shirt trousers plain | fair bark white crimson bark denim bark | tie book@right*0.7
toxella | w 0.98 strum | spiky fierce fang | dress tight boots | pale white violet rose night violet violet | axe spikecollar
marwick | m1.2 0.94 shoulder | crop+goggles merry grin | bare shorts bare | deep white azure lemon white azure azure | rod@right*1.2
papillia | w 0.98 hold | curls+flower calm smile | shirt trousers boots | fair sand white crimson tan leaf leaf | camera@right*0.8 butterflywings
cragwell | m1.05 1 ready | messy+headband bright smile | tank baggy sneakers | brown night bone azure amber tan azure | rock@right*0.6 rope
sparra | w 0.96 ride | long+helmet fierce grin | tank shorts high | fair lemon crimson white white night azure | shield@left*0.8
hedgwin | m1.2 1.02 hat | balding+wide merry smile | overalls shorts boots | brown silver leaf white tan leaf bark | scissors@right*0.8 bud@shoulders*0.6
lument | m 0.8 hoist+jump | bowl+goggles bright smile | hoodie trousers boots | fair lemon azure lemon night grey azure | bulb@right*0.8 packs
rosamel | w 0.98 welcome | straight lashes smile | gown long sandals | pale night rose lilac white rose violet | butterflywings
oracine | w 1.04 show | long+hood glow flat | gown long heels | pale night white night violet night violet | star@above*0.6 satellites
hivern | m1.2 0.96 cool | balding+beard calm smile | coat baggy boots | fair white white azure bark grey azure | icicle@right*0.9 snow@above*0.6
meadric | m1.4 0.94 shoulder+wide | balding+wide merry grin | overalls trousers boots | fair white white leaf moss leaf leaf | crook@right*1.3 wheat@left scarf
nairelle | w 1 ready | straight fierce smile | swimsuit tight sandals | deep azure white azure orange azure azure | beads wave@right*0.7
kilner | m1.15 0.96 crossed | neat+headband fierce flat | jersey shorts sneakers | fair silver white crimson crimson crimson amber | scarf flame@shoulders*0.6
garrane | w 0.98 guard+crane | bob+headband fierce flat | jersey bare bare | deep grey white crimson crimson white grey | beads
holloway | m 0.8 shy | messy glow tiny | hoodie shorts sneakers | pale white white violet grey grey violet | wisp@shoulders*0.8
granneth | w 0.9 hold+stoop | bun+wide merry smile | dress stockings heels | pale white plum rose lilac rose azure | umbrella@right ruff
pixley | m 0.9 pocket | curls calm smile | coat trousers boots | pale silver plum rose white grey violet | mothwings*0.9
cairnor | m 1.02 show | mane calm smile | jersey shorts boots | pale gold bone lemon slate tan azure | rock@right*0.6 scarf glasses
hoarette | w1.25 0.98 hips | bob+hood merry smile | coat tight boots | pale sand white azure azure azure azure | glasses snow@right*0.7
duskin | m 1 thrust | mohawk fierce fang | jacket tight boots | pale night night rose white night crimson | mic@right spikecollar
murielle | w 0.92 pocket | sidetail fierce flat | jacket bare boots | fair night night rose crimson night teal | spikecollar~trim packs
wyveric | m 1.02 point | fringe+headband fierce grin | hoodie shorts boots | brown night orange azure night night azure | phone@right*0.7 horn@shoulders*0.7
melissane | w1.2 0.96 serve | bun merry smile | blouse trousers plain | fair bark lemon bark white bark bark | apron~bone cake@right*0.8
olivando | m 0.98 welcome | curls merry grin | overalls trousers plain | fair leaf white leaf tan leaf leaf | sun@back brush@right
tesline | w 0.96 show | drills+headset lashes grin | jacket shorts boots | pale azure lemon azure rose night rose | star@right*0.6
calamar | m1.45 1.02 hips | mane merry open | vest baggy high | brown azure white azure azure night azure | basket@right tentacle@shoulders*0.6
ordway | m 1 pocket | neat calm flat | suit trousers plain | pale bark slate grey crimson slate slate | tie suitcase@right*0.8
dirgella | w 1 thrust+horse | spiky fierce open | jacket baggy boots | deep white violet lime night night lime | mic@right chain
auramel | w 0.98 welcome | long+headband lashes smile | sundress tight sandals | warm violet rose lemon azure violet violet | capsule@right
skarne | m 1.04 cool | messy+beanie+goggles calm smile | coat baggy boots | warm slate azure white night slate azure | board@left

isoldine | w 1.02 hold | bun calm smile | gown long heels | pale wine azure white gold azure azure | icicle@shoulders glasses
hargrove | m1.5 1.04 flex | mohawk fierce teeth | bare baggy bare | warm bark white night white white bark | chain beads
morwenna | w1.1 0.92 hold+stoop | bun fierce cat | dress long plain | pale silver violet night night night violet | staff@right bow@crown*0.7
valdren | m 1.06 show | spiky fierce smile | coat trousers boots | pale crimson night crimson gold slate amber | cloak*1.4 horn@shoulders
mindevar | m 1.02 welcome | long calm smile | suit trousers plain | pale plum wine white gold wine violet | satellites
viperic | m 0.98 ready+crane | spiky+hood fierce flat | gi tight boots | fair violet indigo rose violet indigo violet | scarf bandana needle@right
noirette | w 1.02 preen | long lashes smile | dress bare high | pale sky lemon night night night crimson | moon@shoulders*0.6 cloak
shadwell | m1.25 1 cool | mohawk fierce grin | vest baggy boots | brown crimson night crimson white night crimson | chain bone@right
philomel | w 0.96 welcome | wave+flower bright smile | sundress bare bare | deep night azure rose lemon azure violet | lantern@left
wintrelle | w 1.04 hip | drills lashes flat | gown long heels | pale lemon plum white white plum azure | snow@shoulders fan@right
seadric | m1.35 1.02 hips | balding+officer+beard fierce grin | coat trousers boots | fair white navy gold night navy azure | anchor@right*1.1 cloak
entomar | m 1 show | bowl calm smile | tee trousers boots | pale leaf lime night orange night leaf | glasswings
gaealyn | w1.15 0.92 hold+stoop | bun merry smile | dress trousers boots | warm silver bark gold tan tan bark | staff@right rock@shoulders*0.6 scarf
ashburn | m 1 disco | afro merry smile | tee trousers boots | fair crimson lemon crimson night denim amber | torch@right flame@left*0.6
sageric | m 1 think | long calm flat | suit trousers plain | pale violet plum gold white plum violet | glasses book@right*0.8
penumbra | w 0.94 both | bowl calm smile | coat long plain | pale violet violet lilac night night violet | book@right quill@left*0.8 glasses
stannock | m1.55 1.04 flex+horse | bald+beard fierce flat | bare baggy boots | warm bark night crimson gold night bark | chain
gambrick | m 1.04 show | pompadour calm smile | coat trousers boots | pale rust night crimson gold crimson crimson | scarf coin@right*0.7
reverie | w 0.98 both | long calm smile | gown long bare | pale sand rose lilac white rose rose | pillow@right moon@above*0.6
flambelle | w 1.02 welcome | drills lashes smile | gown long heels | fair crimson crimson gold gold crimson amber | firemane flame@left*0.7
bisquard | m1.2 0.98 show | neat+chef+moustache calm smile | coat trousers plain | fair azure white azure azure azure azure | kettle@right*0.9 scarf
chevalard | m1.25 1.04 thrust | short+horned fierce flat | armour trousers boots | pale steel steel crimson gold steel slate | lance@right*1.6 shield@left
dracena | w1.1 0.94 hold | bun fierce smile | coat long boots | fair silver moss gold crimson night amber | horn@shoulders staff@right*1.2
makoan | m1.5 0.94 hips | bald+beard merry open | bare shorts sandals | brown white amber white white amber bark | beads flower@chest*0.6
riveton | m 0.94 both | mohawk bright grin | coat trousers boots | pale silver grey lemon azure slate azure | gear@right satellites glasses
coraline | w1.1 0.92 hold | bun+flower merry smile | sundress long sandals | brown white rose coral white rose bark | staff@right beads coral@shoulders*0.6
spectrine | w 0.94 shy | twintails round tiny | dress stockings plain | pale violet silver violet violet night violet | key@right
soarelle | w 0.98 hip | wave+goggles bright grin | tank shorts boots | warm orange azure white lemon tan azure | birdwings
dunella | w1.2 0.98 hips | mane fierce smile | suit trousers heels | deep rust tan orange gold tan amber | glasses rock@left*0.5
rivkine | w 0.68 shoulder+wide | buns bright grin | overalls shorts boots | pale violet silver rose rose silver rose | hammer@right
frescano | m1.1 0.96 thrust | balding+beret+goatee calm smile | coat trousers plain | fair silver wine white gold night slate | brush@right*1.1 scarf
brazlin | m 0.98 welcome | messy+headband merry grin | vest trousers sneakers | brown night crimson amber amber night amber | pot@right*0.9 flame@shoulders*0.5
ametrine | w 1.02 stand | bun calm flat | uniform trousers boots | deep violet violet gold steel slate amber | glasses wrench@right
ribbonne | w 0.94 show | twintails+ribbon lashes smile | blouse pleats stockings | pale rose white rose lilac rose violet |
talwyn | m1.05 1.04 laze | mane calm grin | jacket trousers sneakers | fair white navy amber white slate amber | horn@shoulders*0.6

aurelio | m 1 cool | spiky bright grin | jacket trousers boots | fair bark night crimson gold slate leaf | cloak*1.1 medal@chest
kestrel | m 1 pocket | messy+cap fierce flat | jacket trousers sneakers | fair bark crimson white lemon denim crimson | feather@shoulders
harrow | m 1.02 crossed | messy+hood glow flat | coat trousers boots | pale night moss gold night slate leaf | cloak*1.2 scythe@right
tavi | w 0.96 hip | sidetail+headset bright cat | hoodie shorts high | warm teal lemon teal night night teal | packs capsule@right
dorrin | w 0.98 hold | bob+beanie calm smile | coat stockings boots | pale sky white azure azure slate azure | scarf snow@right*0.8
corvell | m 1.02 show | fringe+feather fierce smile | coat trousers boots | fair night plum lime gold night lime | feather@shoulders*1.3 card@right*0.6
tamsin | w 0.98 ready | tail+flower bright grin | jacket tight boots | deep rust orange teal gold teal leaf | cloak star@right*0.7
final_champion_1 | w 1.02 welcome | long+feather calm smile | coat tight boots | pale sky white azure gold white azure | birdwings*1.2
final_champion_2 | m1.4 1.04 shoulder+wide | crop+beard fierce flat | armour trousers boots | brown night steel orange gold steel bark | hammer@right*1.5 rock@shoulders*0.8
final_champion_3 | m 0.98 think | curls calm smile | coat trousers plain | warm violet indigo lilac gold night violet | book@right orb@above*0.4 glasses
final_champion_4 | m1.1 1.06 show | mane fierce smile | coat trousers high | warm crimson night gold gold crimson amber | cloak*1.4 horn@shoulders staff@right*1.2
final_champion_5 | w 0.98 show | wave+tiara lashes smile | gown long heels | fair rose rose white gold rose violet | butterflywings*1.1 star@right*0.8
final_champion_6 | m 1 cheer | spiky+goggles bright open | jacket baggy boots | deep orange crimson amber lemon night amber | kitewings flame@right*0.7
final_champion_7 | w 1.02 thrust | tail fierce smile | armour tight high | pale silver crimson gold night night crimson | sword@right*1.2 shield@left*0.9 cloak
stellan | m 1.02 show | neat calm smile | suit trousers plain | pale sky lead crimson silver lead azure | gem@right*0.8 cloak~dark
waldemar | m 1.04 hold | wave+wide calm smile | coat trousers boots | pale teal teal white violet white teal | cloak*1.2 staff@right
cynara | w 1.04 stand | long+feather fierce smile | coat tight heels | pale gold night gold gold night slate | cloak ruff~dark
ormond | m1.2 1.04 hips | mane fierce smile | robe baggy sandals | warm orange bone gold crimson sand amber | cloak*1.1 beads~trim
iridelle | w 0.86 cheer | drills+tiara bright open | dress stockings heels | brown violet rose lemon gold rose rose | butterflywings
celandine | w 1.02 show | bob+flower lashes smile | gown long heels | fair sand white leaf gold white azure | flower@right*0.7 petalmane*0.6
horatin | m 1.02 shoulder | messy merry smile | coat shorts sandals | brown night white azure gold azure bark | flower@right*0.6 beads glasses
bryson | m 0.96 pocket+squat | curls+backwards fierce grin | tee baggy sneakers | fair orange violet lime night denim leaf | medal@chest
leofric | m1.15 1.04 disco+wide | mane+goatee bright smile | jersey shorts boots | brown violet white crimson gold crimson amber | cloak*1.5
ursino | m1.3 0.94 ready | spiky bright grin | hoodie shorts sneakers | fair lemon grey lemon crimson denim amber |
gemmara | w 1.04 hip | long calm smile | suit trousers heels | deep night crimson gold night night rose | gem@right*0.8 glasses
nerissa | w 0.92 point | tail+headband fierce grin | jersey shorts sneakers | brown leaf white teal orange night orange | scarf capsule@right
rival_m | m 0.98 cool | spiky fierce grin | jacket trousers sneakers | fair rust night crimson lemon slate leaf | scarf capsule@right
rival_f | w 0.96 hip | sidetail fierce grin | jacket shorts high | fair rust night crimson lemon slate leaf | scarf capsule@right
player_m | m 0.96 cool | messy+cap bright smile | hoodie trousers sneakers | fair chestnut azure crimson lemon denim azure | daypack
player_f | w 0.96 wave | tail+cap bright smile | hoodie shorts sneakers | fair brown teal crimson lemon denim teal | daypack
`;
