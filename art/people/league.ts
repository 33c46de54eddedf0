/** Gym leaders, the elite, champions and rivals; see looks.ts for what the columns mean. */
export const LEAGUE = `
rostan | m1.45 0.9 shoulder+stride | braids+hardhat+beard merry grin | overalls baggy boots | fair rust slate amber bark slate azure | pick@right*1.5 lantern@left*0.7
merille | w1.15 0.98 shoulder+cross | curls+sailor lashes grin | stripes shorts high | brown night navy white lemon white bark | oar@right*1.4
fulgar | m0.92 1.05 hat+stride | afro+moustache fierce open | uniform tight high | deep white cobalt gold night white amber | bolt@left*1.1 medal@chest
florine | w1.2 0.94 show+pigeon | braids+wide merry tiny | overalls trousers boots | warm chestnut moss butter crimson moss leaf | tulip@right*1.4 basket@back
venora | w 1.02 preen+stride | bun+fedora lashes cat | coat tight heels | olive silver moss lime night night lime | bottle@right*0.7 scarf
mendric | m1.3 0.94 show+slouch | balding+moustache round tiny | sweater trousers plain | warm grey mustard plum silver navy violet | spoon@right*1.4 satellites
caldra | w1.3 0.98 juggle+horse | afro+kerchief merry open | blouse baggy boots | deep coal cream scarlet amber soot amber | apron flame@right*0.9 flame@left*0.9
averic | m0.9 1.04 juggle+crane | messy+goggles merry smile | sweater tight boots | olive sand clay cream bark umber amber | birdwings~pale egg@right*0.8 scarf
timbrin | m1.1 0.96 point+stoop | curls+wide+beard round open | vest shorts high | brown white tan moss umber tan bark | glasses jar@left*0.9 net@back*1.2
hestra | w1.25 1 juggle+run | bun+kerchief bright open | dress stockings boots | olive coal denim white bark white bark | apron~bone bottle@right*0.8 bottle@left*0.8
solven | m0.85 1.05 serve+stoop | straight+tophat calm smile | suit tight plain | deep white night bone night soot foam | candle@right*1.1 wisp@shoulders*0.7
kordan | m1.55 1 hoist+horse | curls+goatee merry grin | tank baggy boots | olive coal cream rust bark denim bark | wheel@right*1.1 apron
ferrane | w1.15 1.04 shoulder+pigeon | crop+goggles round tiny | tank baggy boots | deep silver teal copper soot slate amber | apron~dark wrench@right*1.4
norval | m0.92 1 serve+skip | neat+beanie+moustache merry smile | sweater tight high | brown white crimson white silver night bark | scarf snow@right*0.9
seraphe | w1.1 1.02 hoist+stride | braid+horned calm grin | vest baggy high | warm copper forest gold umber bark leaf | crook@right*1.4 egg@left*0.9
petrane | w1.1 1.02 point+stride | curls+mortar fierce smile | robe skirt heels | deep grey mustard night gold night amber | glasses gem@left*0.9
brantec | m1.2 1 guard+kick | long+headband merry open | tank shorts bare | warm straw coral white teal teal azure | beads
ohmar | m0.88 1.02 welcome+jump | spiky+goatee round open | coat tight boots | brown white cobalt lemon lemon night amber | bolt@right*0.9 battery@left*0.9
scoria | w 0.88 thrust+pigeon | curls+helmet round open | coat trousers boots | olive coal amber scarlet soot soot bark | torch@right*1.2 card@left*0.7
waldric | m1.3 0.98 serve+crane | curls+moustache calm smile | sweater trousers plain | deep grey cream sage bark umber bark | kettle@right*0.9 collarbow
wyndra | w 0.98 laze+jump | buns+goggles merry grin | jacket baggy boots | olive coal pumpkin cream bark cream amber | kitewings scarf~bone
helion | m 0.72 hoist+skip | curls bright open | tee shorts sandals | deep gold white amber gold amber amber | sun@right*1.1 cloak
seline | w 0.72 juggle+lotus | straight calm cat | tee baggy bare | deep silver navy silver butter navy azure | moon@above*0.8
marovan | m1.5 0.98 disco+crane | pompadour+moustache calm smile | stripes tight bare | fair coal lagoon white gold lagoon teal | ruff~pale drop@right*0.7
grennar | m1.4 0.84 flex+wide | crop+hardhat+beard merry teeth | armour baggy boots | deep coal stone orange umber umber bark | crystal@shoulders*0.8
verdine | w1.1 0.9 serve+stride | braids+kerchief fierce cat | sundress bare boots | brown night plum cream moss cream leaf | basket@right*0.9 thorn@shoulders*0.7
mayreth | w1.3 1.02 flex+squat | afro+headband fierce open | hoodie tight sneakers | deep coal scarlet white lemon night amber |
torrence | m1.2 0.86 thrust+run | messy+sailor round open | coat shorts high | fair copper lemon navy navy navy azure | nozzle@right*1.1 bucket
phanelle | w0.9 0.96 hat+stoop | straight calm cat | blouse long plain | pale white sage bone night ash foam | wisps lantern@left*0.8
anvik | m1.2 1.04 hoist+lunge | topknot+goatee calm flat | bare baggy boots | deep silver soot copper umber soot amber | apron~accent hammer@right*1.3
snowenna | w1.1 0.8 cheer+run | curls+beanie merry open | coat tight boots | brown coal coral white teal teal bark | snow@right*1.1 scarf
dynard | m1.15 0.94 laze+slouch | afro+headset calm flat | overalls baggy sneakers | olive chestnut teal lemon night teal amber | plug@back*1.2 bulb@above*0.6
thymon | m1.4 0.94 serve+stride | bald+beard merry smile | shirt trousers plain | deep coal sage cream bark forest bark | apron~bone platter@right sprout@crown
peppric | m0.9 1 shoulder+skip | tail+chef+moustache fierce grin | jacket baggy boots | olive coal cream scarlet night soot amber | pot@right*0.9 flame@left*0.8
brooken | m 0.96 juggle+lotus | topknot+goatee calm smile | robe baggy sandals | warm grey lagoon cream bark navy teal | kettle@right*0.8 cup@left*0.6
lennia | w1.2 0.96 point+wide | afro fierce smile | sweater pleats stockings | brown silver mustard wine bark wine bark | glasses stack@left*0.9
mothwin | m1.2 0.88 hoist+jump | bowl+antennae round open | coat tight plain | olive white fawn cream amber cocoa amber | mothwings*1.2 bulb@right*0.9
arcelle | w1.1 0.96 point+horse | curls+beret fierce open | vest baggy high | deep copper teal lemon night tan amber | camera@left*0.9 scarf
loamund | m0.88 1.05 shoulder+cross | long+western+goatee calm smile | coat tight boots | deep grey clay teal umber umber amber | spade@right*1.4 bandana
aerida | w1.1 0.9 ride | bob+helmet+goggles merry grin | jacket baggy boots | pale night pumpkin cream bark olive leaf | scarf~bone bladewings
frostan | m1.5 1 shoulder+wide | short+hood+moustache calm flat | coat baggy boots | olive night bone teal steel slate azure | saw@right*1.3 icicle@shoulders
dragomir | m1.1 1.05 hips+stride | straight+horned+moustache fierce grin | armour trousers high | olive night jade gold night forest amber | batwings*1.1
cherwin | m 0.8 hoist+run | curls+mortar round open | jacket shorts sneakers | brown night cobalt gold gold grey bark | bell@right*0.8 book@left*0.8
toxella | w1.3 1 thrust+kick | mohawk lashes open | jacket pleats high | deep lime night lime orchid orchid lime | mic@right skull@chest*0.5
marwick | m1.35 0.96 shoulder+slouch | curls+wide+beard merry tiny | stripes shorts sandals | fair copper coral white straw navy azure | rod@right*1.5
papillia | w0.92 1.02 show+lunge | bun+beret round grin | jacket tight boots | brown white cream orange night teal amber | camera@right butterflywings*1.1
cragwell | m1.25 0.94 hat+lunge | messy+feather+beard merry open | sweater shorts boots | pale straw brick cream bark moss azure | rope flag@left*1.1
sparra | w1.25 0.88 guard+horse | braids+horned fierce teeth | armour shorts boots | brown night amber crimson umber crimson amber |
hedgwin | m0.88 1.05 thrust+crane | afro+moustache calm smile | vest tight high | olive moss cream forest bark forest leaf | scissors@right*1.2 bud@crown*0.7
lument | m1.3 0.98 think+stride | balding+goatee round grin | suit baggy sneakers | deep white plum lemon white slate amber | glasses bulb@above*0.8 scroll@left*0.8
rosamel | w1.2 0.94 thrust+skip | curls+ribbon lashes cat | blouse pleats stockings | brown blush mint rose gold rose rose | needle@right*1.4 glasswings
oracine | w1.15 0.96 both+lotus | braid+turban calm smile | blouse baggy bare | olive silver teal gold gold wine amber | orb@right*0.8 beads
hivern | m0.9 1 both+stoop | long+beanie+beard round smile | coat tight boots | deep white scarlet white night night bark | camera@right*0.9 snow@above*0.6
meadric | m0.92 1 shoulder+cross | curls+feather calm tiny | vest baggy boots | olive coal cream moss bark umber bark | crook@right*1.5 palemane
nairelle | w1.25 1.02 thrust+horse | mane fierce teeth | jacket baggy high | pale copper navy foam gold slate teal | anchor@right*1.1
kilner | m1.4 0.92 shoulder+stride | messy+tophat+moustache merry grin | jacket trousers boots | warm coal soot amber crimson soot amber | sweep@right*1.4 flame@left*0.7
garrane | w1.1 0.94 guard+crane | bun calm flat | gi baggy bare | fair white pumpkin cream night cream slate | beads
holloway | m0.88 1.04 hold+pigeon | fringe round tiny | sweater trousers plain | brown night sage bone bark slate foam | wisps pillow@right*0.8
granneth | w1.4 0.86 point+skip | curls+witch merry cat | dress stockings boots | deep white blush mint plum mint rose | glasses glasswings mirror@left*0.8
pixley | m1.1 1.02 preen+stride | pompadour+monocle lashes smile | coat tight high | deep mint cream gold rose rose amber | palemane cloak
cairnor | m1.1 0.94 show+horse | topknot+moustache fierce grin | shirt baggy sandals | olive grey indigo cream foam ash amber | gem@right*1.2 apron~bone
hoarette | w1.3 0.92 serve+run | braids+kerchief merry open | sweater long boots | brown grey brick cream bark navy bark | pot@right apron~bone
duskin | m1.45 0.96 disco+horse | afro+beard fierce open | suit baggy boots | deep night indigo gold gold indigo amber | speaker@left glasses
murielle | w0.92 1.04 shoulder+slouch | straight calm flat | sweater long boots | olive white soot amber night ash amber | umbrella@right*1.4
wyveric | m1.2 0.92 laze+stride | braid+goatee merry grin | robe baggy sandals | fair rust teal gold bark night amber | cloud@above horn@shoulders*0.8
melissane | w0.92 1 serve+skip | afro+antennae bright grin | stripes pleats stockings | deep coal amber night night night amber | glasswings bread@right
olivando | m1.45 0.96 thrust+crane | long+beret+beard round open | shirt baggy sandals | olive grey cream olive rust olive leaf | brush@right*1.3 palette
tesline | w1.15 0.98 hoist+kick | buns+visor merry open | hoodie tight sneakers | deep lime white lime night night lime | camera@right*0.8 antenna@back
calamar | m0.9 1 hoist+lunge | tail+kerchief+moustache fierce open | stripes baggy high | fair coal coral white navy navy teal | apron~bone tentacle@right*1.1 bucket
ordway | m1.35 0.9 think+run | bald+moustache calm flat | vest trousers plain | brown coal cream umber mustard umber bark | clock@left*0.8 tie papers
dirgella | w0.92 0.9 thrust+squat | braids+backwards fierce fang | hoodie baggy sneakers | pale foam night foam white ash foam | mic@right wisp@shoulders*0.8
auramel | w1.3 0.96 juggle+lotus | curls+headband merry tiny | tee tight bare | fair grey orchid teal teal teal violet | satellites beads
skarne | m1.2 0.96 ride | mane+goggles+beard merry teeth | jersey tight boots | warm copper scarlet white night night azure | scarf~bone staff@right

isoldine | w1.3 0.92 both+lotus | curls+beanie calm flat | sweater baggy plain | deep white frost navy navy navy azure | book@right cloak~pale snow@above*0.6
hargrove | m1.55 1.04 haul+stride | curls+moustache merry grin | overalls baggy boots | fair copper brick cream bark brick leaf | door@back*1.3
morwenna | w0.85 1.05 show+stoop | drills+witch lashes fang | gown long plain | olive white forest foam night night foam | candle@right wisps
valdren | m1.4 1.02 hold+wide | braid+horned+beard fierce flat | armour trousers high | deep white bone jade gold forest amber | batwings*1.2 key@right*1.4
mindevar | m1.3 0.92 think+lotus | bald+monocle+goatee calm cat | robe baggy bare | brown white apricot indigo gold indigo violet | eye@above*0.8 scroll@left*0.8
viperic | m0.85 1.05 hat+lunge | neat+fedora+moustache calm fang | suit tight plain | olive night pine lime night pine lime | needle@left*1.3
noirette | w1.1 1.02 hoist+stride | afro+diadem lashes cat | coat tight high | deep night indigo silver silver night amber | lantern@right*0.9 batwings
shadwell | m0.9 0.9 juggle+crane | fringe+jester fierce fang | vest tight boots | pale silver soot amber amber ash amber | card@right*0.7 dice@left*0.7
philomel | w1.35 0.94 welcome+squat | braids+turban round open | blouse baggy sandals | olive grey teal bone gold wine foam | lantern@left wisp@right*0.8 beads
wintrelle | w1.1 0.96 hold+stride | bob+wide lashes cat | coat tight high | brown white cherry white night night azure | suitcase@right palemane snow@above*0.6
seadric | m1.1 0.92 point+lunge | braids+kerchief+goatee fierce open | vest baggy high | deep grey jade gold umber cream amber | finwings wheel@left
entomar | m1.35 0.94 show+stoop | balding+antennae+moustache calm smile | suit trousers plain | fair grey forest lime gold bark lime | shell jar@right*0.9
gaealyn | w1.45 1.02 hoist+horse | bun+headband calm smile | tank baggy bare | brown white teal gold stone mustard amber | rock@right*1.3 beads
ashburn | m1.2 1 laze+recline | long+goatee calm smile | shirt shorts sandals | olive coal teal cream bark tan amber | glasses backflames
sageric | m1.1 0.9 juggle+lotus | curls+mortar+beard merry smile | robe baggy plain | deep white cobalt gold gold navy amber | book@right*0.9 stack@left*0.9
penumbra | w 1.02 thrust+run | messy round tiny | vest trousers plain | olive grey bone night wine soot foam | quill@right*1.3 papers wisp@shoulders*0.7
stannock | m1.1 1 guard+crane | long+headband+moustache calm flat | gi baggy sandals | olive white indigo white bark night slate |
gambrick | m1.45 0.92 hoist+cross | curls+fedora merry teeth | vest trousers plain | brown coal forest gold night night amber | coin@right*0.9 moneybag
reverie | w1.1 0.82 laze+lotus | afro merry tiny | stripes baggy bare | deep night lavender butter butter lavender violet | cloud@under moon@above*0.6
flambelle | w1.4 0.98 welcome+wide | bun+tiara merry open | gown long heels | brown night pumpkin gold gold crimson amber | firemane fan@right
bisquard | m0.9 1.05 serve+run | tail+chef+goatee fierce smile | jacket trousers plain | deep night navy white coral white teal | dishes apron~bone
chevalard | m1.1 0.88 thrust+run | curls+feather+moustache round open | armour tight high | olive white steel teal gold slate teal | lance@right*1.6 shield@left
dracena | w0.92 1.04 show+stride | straight+diadem calm cat | coat tight high | olive night scarlet jade gold night jade | egg@right*1.1 batwings*0.9
makoan | m1.25 1.04 thrust+kick | topknot+goatee fierce grin | vest baggy bare | warm night teal coral coral cream bark | leafcollar
riveton | m1.4 0.94 think+wide | crop+hardhat+moustache fierce flat | shirt trousers boots | deep grey sky white bark slate bark | scroll@left*1.1 gear@back*1.2
coraline | w1.35 0.88 thrust+stoop | bun+kerchief merry open | blouse skirt sandals | olive white coral cream bark lagoon bark | spoon@right*1.3 coral@shoulders*0.8
spectrine | w 1.04 hoist+skip | braid+hood round cat | coat stockings boots | brown white ash foam gold night foam | key@right*1.3 wisps
soarelle | w1.1 0.92 hoist+jump | curls+ribbon round open | coat stockings boots | deep coal lemon sky crimson sky azure | umbrella@right*1.3
dunella | w 1.02 serve+lunge | braid+turban fierce smile | coat baggy boots | olive night sand indigo umber indigo amber | cup@right*0.7 scarf
rivkine | w 0.68 hoist+run | afro+goggles fierce open | overalls baggy boots | deep coal pumpkin steel soot pumpkin amber | hammer@right*1.9
frescano | m0.88 1.04 thrust+skip | topknot+goatee fierce grin | robe baggy sandals | brown night cream jade scarlet jade amber | brush@right*1.8 scarf
brazlin | m1.45 0.92 juggle+skip | bald+wide+moustache merry open | shirt shorts sandals | warm coal lime scarlet straw cream amber | jar@right*0.8 flame@left*0.9
ametrine | w1.2 0.98 thrust+stride | bob+hardhat calm flat | overalls trousers boots | pale copper cobalt amber soot cobalt slate | magnet@right*1.2 gear@back
ribbonne | w1.2 0.86 cheer | buns+ribbon merry open | overalls shorts sneakers | deep coal mint blush blush mint rose | lollipop@right*1.1 glasswings
talwyn | m0.92 0.94 haul+stoop | bowl+horned fierce flat | vest shorts high | brown night wine gold night grey amber | tie stack@back*1.2

aurelio | m1.2 1.02 welcome+stride | long+diadem+beard merry open | coat trousers high | brown silver ivory gold gold navy amber | cloak*1.3 medal@chest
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
stellan | m1.35 0.96 show+stoop | curls+monocle+beard calm smile | vest trousers plain | deep grey pine gold bark umber amber | gem@right*1.1 apron~dark
waldemar | m0.92 1.02 juggle+lotus | topknot+beard merry smile | robe baggy bare | olive white navy foam gold foam teal | drop@right*0.8 drop@left*0.8 bubble@above*0.6
cynara | w1.15 1 serve+cross | afro+diadem calm smile | sweater trousers high | deep copper ivory wine gold wine amber | cup@right*0.7 cloak*1.3
ormond | m1.5 0.94 wave+crane | balding+tiara+moustache merry open | stripes shorts bare | fair white cobalt white gold cobalt azure | cloak*1.3 palemane
iridelle | w 0.74 point+jump | braids+tiara fierce grin | stripes baggy plain | fair copper sky butter gold sky leaf | pillow@left cloak*1.2
celandine | w1.1 1.04 thrust+lunge | curls+tricorn lashes grin | jacket tight high | brown night cherry gold night night amber | rapier@right*1.3 ruff~pale
horatin | m1.4 0.96 hat+skip | balding+wide+moustache merry grin | shirt shorts sandals | pale copper coral lemon straw teal azure | duckring
bryson | m0.92 1.02 strum | long+beanie calm smile | sweater tight boots | deep night silver cobalt cobalt night azure | axe medal@chest
leofric | m1.5 0.98 welcome+wide | pompadour+tiara+moustache merry open | uniform tight high | fair straw cobalt gold night white azure | cloak*1.5 palemane
ursino | m1.55 1.05 guard+horse | buns+beard calm smile | sweater baggy boots | brown cocoa moss cream bark umber bark | needle@right*1.2
gemmara | w1.2 0.94 hoist+wide | braid+diadem calm cat | robe long plain | pale white jade gold gold forest jade | staff@right*1.3 crystal@shoulders
nerissa | w1.1 1.02 cheer+run | buns+visor merry open | jacket tight sneakers | pale copper magenta white lemon night teal | medal@chest
rival_m | m 0.98 cool | spiky fierce grin | jacket trousers sneakers | fair rust night crimson lemon slate leaf | scarf capsule@right
rival_f | w 0.96 hip | sidetail fierce grin | jacket shorts high | fair rust night crimson lemon slate leaf | scarf capsule@right
player_m | m 0.96 cool | messy+cap bright smile | hoodie trousers sneakers | fair chestnut azure crimson lemon denim azure | daypack
player_f | w 0.96 wave | tail+cap bright smile | hoodie shorts sneakers | fair brown teal crimson lemon denim teal | daypack
`;
