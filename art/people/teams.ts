/** The ten teams: their people, their leaders and whoever else waits on the way; see looks.ts for the columns. */
export const TEAMS = `
corvax_grunt_m | m 1 crossed | short+beret fierce flat | uniform trousers boots | pale night night crimson crimson slate crimson | cloak
corvax_grunt_f | w 0.98 hip | bob+beret fierce smile | uniform skirt high | fair night night crimson crimson slate crimson | cloak
garrit | m1.2 1 pocket | spiky fierce fang | coat trousers boots | pale rust night crimson gold slate amber | feather@shoulders
sylka | w 1 show | fringe calm smile | dress bare high | pale crimson night crimson silver night violet | whip@right cloak
brome | m1.45 0.96 crossed | balding+moustache fierce flat | vest baggy boots | warm silver night crimson gold lead slate | chain
odrik | m 1.04 think | long calm flat | coat trousers plain | pale slate night crimson silver night azure | glasses book@right*0.7
morvaughn | m1.5 0.96 show+wide | long+tophat+goatee calm smile | coat trousers plain | olive silver night crimson gold night crimson | birdwings~dark coin@right*0.7
pyrelle_grunt_m | m 1 thrust+horse | messy+goggles fierce flat | overalls baggy boots | warm coal soot amber pumpkin soot amber | torch@right
pyrelle_grunt_f | w 0.98 shoulder+wide | braids+goggles fierce smile | overalls baggy boots | fair straw soot amber pumpkin soot amber | spade@right*1.3
torvin | m1.5 0.98 shoulder+wide | bald+goggles+beard fierce grin | overalls baggy boots | warm rust soot amber pumpkin soot amber | rake@right*1.4 flame@left*0.7
embra | w 1 cool+lunge | afro+goggles fierce smile | coat tight high | deep white soot amber pumpkin night amber | kettle@right*0.9
ignard | m1.4 1.04 hoist+lunge | mane+horned+beard fierce teeth | armour trousers boots | brown coal soot amber gold pumpkin amber | backflames hammer@right*1.3
undessa_grunt_m | m 1 ready | crop+bubble fierce grin | jersey tight high | warm bark pine foam copper pine azure | bubble@above*0.5
undessa_grunt_f | w 0.98 wave | bob+bubble fierce grin | jersey tight high | brown night pine foam copper pine azure | bubble@above*0.5
marlock | m1.45 1 hoist+horse | braids+sailor+beard merry teeth | sweater baggy boots | fair straw pine foam copper slate azure | anchor@right*1.2 chain
nerida | w 1 shoulder+stride | straight+diadem calm smile | coat tight boots | pale teal pine foam copper pine teal | oar@right*1.4 finwings
thalor | m1.1 1.05 thrust | long+tricorn+goatee glow smile | coat trousers high | olive white pine copper copper slate foam | rapier@right*1.3 tentacle@shoulders*0.8
voidrune_grunt_m | m 1 both+stoop | short+hood glow flat | robe baggy boots | pale night indigo gold night night gold | star@right*0.6
voidrune_grunt_f | w 0.98 juggle+lotus | long+hood glow flat | robe baggy boots | brown silver indigo gold night night gold | star@above*0.6
nyxelle | w 1 disco+skip | drills+stargoggles lashes smile | dress tight high | warm gold indigo gold night night violet | satellites
vespera | w1.15 1 point+run | braid+hood fierce teeth | coat tight high | brown white indigo gold night night rose | moon@left*0.8
orsik | m0.88 1.02 thrust+stoop | afro+monocle round teeth | coat trousers boots | olive grey indigo gold night slate lime | flask
vorgane | m1.1 1.05 juggle+lotus | straight+diadem+beard glow flat | robe baggy bare | deep white night gold gold indigo gold | satellites cloak*1.2
voltaine_grunt_m | m 1 thrust+horse | spiky+visor fierce flat | uniform tight boots | fair bark mustard night night night amber | plug@right*0.9 battery@back
voltaine_grunt_f | w 0.98 hoist+stride | tail+visor fierce flat | uniform pleats high | olive coal mustard night night night amber | plug@right*0.9 battery@back
amperin | m1.3 0.94 hoist+stoop | bald+hood+beard calm flat | robe trousers plain | brown white mustard night gold night slate | bulb@right beads
galveric | m1.35 0.98 show+cross | neat+tophat+moustache fierce smile | suit trousers boots | pale coal night mustard gold night amber | clock@right*0.9 battery@back*1.2
halcyr | m1.1 1.04 hoist+lunge | afro+diadem fierce grin | armour tight high | deep white night lemon gold night amber | cloak*1.3 bolt@right*1.3
blazeran_grunt_m | m 1 preen+stride | pompadour lashes smile | vest tight high | fair coal ivory magenta gold magenta amber | mirror@right*0.8
blazeran_grunt_f | w 0.98 preen | bob+feather lashes smile | vest pleats high | brown coal ivory magenta gold magenta amber | mirror@right*0.8
cindra | w 1.04 show+stride | bun+wide lashes grin | gown long heels | olive silver magenta ivory gold night violet | fan@right palemane
scorvin | m0.88 0.96 hoist+skip | spiky+monocle+goatee round grin | coat tight plain | brown white ivory magenta gold magenta amber | jar@right
cauthrin | m1.05 1.06 welcome+lunge | straight+diadem lashes smile | coat tight high | deep gold ivory magenta gold magenta amber | firemane mirror@right cloak*1.3
zephrel_grunt_m | m 1 hat+stride | neat+goggles calm flat | jacket baggy boots | olive coal sage cream bark cream azure | kitewings*0.9
zephrel_grunt_f | w 0.98 wave | tail+goggles calm smile | jacket baggy boots | fair chestnut sage cream bark cream azure | kitewings*0.9
zeffan | m1.3 0.94 point+recline | curls+monocle calm smile | suit trousers plain | brown grey sage cream gold cream teal | kitewings
lysande | w1.15 1.04 welcome+crane | braid+tiara calm smile | coat tight high | deep white sage gold gold cream leaf | birdwings~pale*1.3
gravix_grunt_m | m1.1 0.98 hoist+squat | crop+helmet fierce teeth | overalls baggy boots | warm coal rust steel soot rust violet | magnet@right*0.9
gravix_grunt_f | w 0.96 shoulder+horse | braids+helmet fierce grin | overalls shorts boots | pale straw rust steel soot rust violet | magnet@right*0.9
pondric | m1.5 1 crossed+horse | mohawk+beard fierce flat | vest baggy boots | brown coal rust steel soot soot amber | chain rock@shoulders*0.8
brannoc | m1.55 1.05 flex+horse | braids+horned+beard fierce wide | armour baggy boots | olive rust rust steel soot soot violet | chain*1.2 satellites
trusthal_grunt_m | m 1 hold+stride | neat calm flat | suit trousers plain | fair bark grey crimson night grey slate | glasses suitcase@left
trusthal_grunt_f | w 0.98 hold+stride | bun calm flat | suit skirt heels | pale night grey crimson night grey slate | glasses suitcase@left
faelyn | w 1.02 hold | wave lashes smile | suit skirt heels | pale gold wine white gold lead azure | glasses phone@right*0.7
cordelle | w 1.02 welcome | bun+flower calm smile | suit long heels | brown night wine white gold wine amber | medal@chest cloak
astrelle_grunt_m | m 0.94 welcome+jump | curls+jester fierce grin | stripes tight boots | brown night teal lemon rose night rose | star@right*0.6
astrelle_grunt_f | w 0.94 disco+skip | bob+jester fierce grin | stripes pleats boots | fair copper teal lemon rose night rose | star@right*0.6
umbran | m1.2 0.98 strum+slouch | long+tophat calm flat | coat trousers boots | deep white night teal lemon night violet | axe moon@above*0.6
pyrrin | m 0.96 welcome | pompadour fierce grin | coat baggy plain | pale crimson crimson amber lemon white amber | flame@shoulders*0.7 star@right*0.6
vennick | m 0.94 pocket | messy+hood calm fang | robe trousers boots | pale lime violet lime lemon night lime |
lumira | w 0.94 show | twintails+stargoggles lashes cat | dress bare heels | pale sky rose white lemon rose azure | star@right*0.9 bow@crown*0.8
brawnor | m1.4 1.04 flex+horse | crop+headband fierce teeth | bare baggy boots | brown crimson night lemon lemon night amber | spikecollar~trim star@chest*0.8
cassiard | m 1.04 show+stride | curls+tophat+moustache fierce grin | coat tight high | olive coal teal lemon gold white amber | whip@right star@above*0.6 cloak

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
