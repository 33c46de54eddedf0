/** The ten teams: their people, their leaders and whoever else waits on the way; see looks.ts for the columns. */
export const TEAMS = `
corvax_grunt_m | m 1 crossed | short+beret fierce flat | uniform trousers boots | pale night night crimson crimson slate crimson | cloak
corvax_grunt_f | w 0.98 hip | bob+beret fierce smile | uniform skirt high | fair night night crimson crimson slate crimson | cloak
garrit | m1.2 1 pocket | spiky fierce fang | coat trousers boots | pale rust night crimson gold slate amber | feather@shoulders
sylka | w 1 show | fringe calm smile | dress bare high | pale crimson night crimson silver night violet | whip@right cloak
brome | m1.45 0.96 crossed | balding+moustache fierce flat | vest baggy boots | warm silver night crimson gold lead slate | chain
odrik | m 1.04 think | long calm flat | coat trousers plain | pale slate night crimson silver night azure | glasses book@right*0.7
morvaughn | m1.25 1.04 pocket | neat fierce smile | suit trousers plain | fair coal night crimson gold night crimson | cloak*1.2 medal@chest
pyrelle_grunt_m | m 1 guard | messy+hood fierce flat | hoodie trousers boots | warm rust crimson amber night slate amber |
pyrelle_grunt_f | w 0.98 hips | wave+hood fierce smile | hoodie shorts high | fair orange crimson amber night slate amber |
torvin | m1.5 0.98 shoulder+wide | bald+beard fierce grin | coat baggy boots | warm rust crimson amber night night amber | hammer@right*1.2
embra | w 1 cool | drills+hood fierce smile | dress bare high | pale plum crimson amber gold night rose | torch@right
ignard | m1.1 1.04 point | spiky+goatee fierce teeth | coat trousers boots | warm crimson lead amber gold crimson amber | flame@shoulders*0.8 cloak
undessa_grunt_m | m 1 ready | crop+kerchief fierce grin | stripes baggy boots | warm bark azure navy white navy azure |
undessa_grunt_f | w 0.98 wave | tail+kerchief fierce grin | stripes shorts boots | brown night azure navy white navy azure |
marlock | m1.45 1 crossed | mohawk fierce teeth | tank baggy boots | brown azure azure navy gold navy azure | anchor@right chain
nerida | w 1 hip | wave calm smile | swimsuit tight boots | deep azure azure navy gold navy teal | lance@right*1.5 beads
thalor | m1.2 1.04 thrust | long+tricorn+beard fierce smile | coat trousers high | warm night navy gold crimson slate azure | rapier@right*1.3 anchor@chest*0.5
voidrune_grunt_m | m 1 hat+wide | bowl+bubble glow flat | armour tight boots | pale teal pearl teal night pearl teal |
voidrune_grunt_f | w 0.98 hat+wide | bob+bubble glow flat | armour tight boots | pale teal pearl teal night pearl teal |
nyxelle | w 1 show | bun calm smile | dress tight high | pale violet pearl violet night night violet | satellites
vespera | w 1 crossed | bob fierce flat | armour stockings high | brown crimson pearl crimson night night rose |
orsik | m1.2 0.94 welcome | balding+goggles+moustache bright teeth | coat trousers boots | pale violet pearl lime night slate lime | orb@right*0.7
vorgane | m 1.05 crossed | neat glow flat | suit trousers plain | pale azure lead teal silver lead teal | satellites
voltaine_grunt_m | m 1 guard | short+helmet fierce flat | armour tight boots | fair bark silver azure night slate azure | shield@left
voltaine_grunt_f | w 0.98 hold | bob+helmet fierce flat | armour pleats high | fair orange silver azure night slate azure | sword@right
amperin | m1.1 0.96 both | bald+beard calm flat | robe trousers plain | fair silver plum gold gold violet slate | crook@right*1.5 beads
galveric | m 1.06 show | long+monocle fierce smile | coat trousers boots | pale leaf night gold crimson night crimson | cloak*1.2 bolt@right
halcyr | m 1.02 welcome | long+diadem calm smile | coat trousers high | pale leaf white gold azure white leaf | cloak*1.3 ruff
blazeran_grunt_m | m 1 disco | pompadour calm smile | suit trousers plain | fair crimson crimson white night crimson amber | glasses
blazeran_grunt_f | w 0.98 preen | bob calm smile | suit skirt heels | pale crimson crimson white night crimson amber | glasses
cindra | w 1 hip | drills lashes grin | dress tight heels | pale violet crimson gold night night violet | glasses fan@right
scorvin | m1.5 0.92 both | balding+moustache merry grin | coat baggy plain | pale orange white crimson night crimson amber | glasses jar@right
cauthrin | m1.1 1.06 show | mane calm smile | suit trousers plain | fair orange night crimson gold night azure | ruff~pale flame@right*0.8
zephrel_grunt_m | m 1 stand | neat+cap calm flat | coat trousers boots | pale sand white sky azure white azure |
zephrel_grunt_f | w 0.98 hold | bob+cap calm smile | coat stockings boots | fair sand white sky azure white azure | book@right*0.7
zeffan | m 0.98 think | neat calm smile | coat trousers plain | pale lemon white sky gold lead teal | glasses feather@shoulders
lysande | w 1.04 welcome | straight+tiara lashes smile | gown long heels | pale lemon white sky gold white leaf | butterflywings
gravix_grunt_m | m 0.98 pocket+squat | messy+beanie fierce teeth | tank baggy sneakers | warm azure night white violet slate violet | bandana skull@chest*0.5
gravix_grunt_f | w 0.96 hip | twintails+beanie fierce grin | tank shorts sneakers | warm rose night white violet slate violet | bandana skull@chest*0.5
pondric | m1.3 1 crossed | mohawk fierce flat | hoodie baggy sneakers | brown violet night gold violet night amber | skull@shoulders*0.6 chain
brannoc | m1.25 1.04 pocket+squat | messy fierce wide | hoodie baggy sneakers | pale silver night gold violet slate violet | chain*1.2 spikecollar~trim glasses
trusthal_grunt_m | m 1 hold+stride | neat calm flat | suit trousers plain | fair bark grey crimson night grey slate | glasses suitcase@left
trusthal_grunt_f | w 0.98 hold+stride | bun calm flat | suit skirt heels | pale night grey crimson night grey slate | glasses suitcase@left
faelyn | w 1.02 hold | wave lashes smile | suit skirt heels | pale gold wine white gold lead azure | glasses phone@right*0.7
cordelle | w 1.02 welcome | bun+flower calm smile | suit long heels | brown night wine white gold wine amber | medal@chest cloak
astrelle_grunt_m | m 0.94 welcome+wide | spiky+stargoggles fierce grin | jacket baggy boots | fair violet plum lemon rose night rose | star@chest*0.5
astrelle_grunt_f | w 0.94 disco | sidetail+stargoggles fierce grin | jacket pleats boots | fair rose plum lemon rose night rose | star@chest*0.5
umbran | m 0.98 crossed | fringe calm flat | coat trousers boots | pale night night violet lemon night violet | moon@right*0.8
pyrrin | m 0.96 welcome | pompadour fierce grin | coat baggy plain | pale crimson crimson amber lemon white amber | flame@shoulders*0.7 star@right*0.6
vennick | m 0.94 pocket | messy+hood calm fang | robe trousers boots | pale lime violet lime lemon night lime |
lumira | w 0.94 show | twintails+stargoggles lashes cat | dress bare heels | pale sky rose white lemon rose azure | star@right*0.9 bow@crown*0.8
brawnor | m1.4 1.04 flex+horse | crop+headband fierce teeth | bare baggy boots | brown crimson night lemon lemon night amber | spikecollar~trim star@chest*0.8
cassiard | m 0.86 pocket | bowl+headset round flat | hoodie shorts sneakers | pale crimson navy lemon azure grey azure | glasses star@above*0.7 packs

tamarek | m 1 show | long calm smile | suit trousers plain | brown night plum gold gold plum amber | book@right*0.8
warrick | m1.3 1.02 guard | crop+beard fierce flat | armour trousers boots | warm rust steel crimson gold slate bark | shield@left sword@right
aldis | m 0.98 think | neat calm smile | vest trousers plain | pale silver leaf white bark tan leaf | glasses pen@right
merrit | m 0.94 wave | curls merry grin | sweater trousers sneakers | fair orange lemon teal crimson denim teal | medal@chest
quenna | w 1 hold | bun+tiara calm smile | gown long heels | deep night azure gold gold azure amber | staff@right beads
bertram | m1.4 1 hips | balding+moustache merry grin | shirt trousers plain | fair bark leaf white bark tan bark | tie
bettina | w1.1 0.96 hold | bun merry smile | dress long plain | fair orange leaf white bark leaf leaf | apron~bone pie@right*0.8
bibi | w 0.9 cheer | sidetail bright grin | tee shorts sneakers | fair orange leaf lemon white denim leaf | balloon@left
betsy | w 0.76 shy | braids round smile | dress bare plain | fair orange leaf white lemon leaf bark | pillow@right*0.8
benno | m 0.6 thrust | messy+cap round grin | overalls trousers sneakers | fair bark leaf lemon lemon leaf leaf | sword@right*0.7
future_self_m | m 1.04 cool | messy+headband fierce smile | coat trousers boots | fair silver night azure gold slate azure | capsule@right cloak
future_self_f | w 1.02 hip | tail+headband fierce smile | coat tight high | fair silver night rose gold slate rose | capsule@right cloak
`;
