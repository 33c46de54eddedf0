/** The trainer classes; see looks.ts for what the columns mean. */
export const CLASSES = `
unknown_m | m 1 stand | short+hood glow flat | coat trousers boots | pale slate slate lead lead slate violet |
unknown_f | w 1 hip | long+hood glow flat | coat trousers boots | pale slate slate lead lead slate rose |
ace_trainer_m | m 1 disco | messy fierce smile | jacket trousers boots | fair chestnut navy crimson slate slate denim | capsule@left
ace_trainer_f | w 1 thrust | tail bright smile | jacket pleats high | warm wine crimson navy white night teal | capsule@right
artist | m 0.98 thrust | wave+beret calm smile | shirt baggy plain | pale coal white crimson amber denim bark | brush@right*1.3 scarf apron palette
backers_m | m1.1 0.96 cheer | crop+headband merry grin | tee trousers sneakers | fair bark crimson white white denim bark |
backers_m | m 0.9 cheer | messy+headband merry grin | tee shorts sneakers | brown night crimson white white denim bark | flag@right
backers_f | w 0.92 cheer | twintails+headband merry grin | tee pleats sneakers | fair gold rose white white white teal | pompoms
backers_f | w 0.98 cheer | bob+headband merry grin | tee shorts sneakers | warm wine rose white white white teal | pompoms
backpacker_m | m 0.96 haul | messy+beanie bright grin | hoodie baggy boots | warm chestnut moss amber rust tan leaf | rucksack
backpacker_f | w 0.96 haul+stoop | braids+beanie bright grin | hoodie shorts boots | fair orange teal lemon rust tan leaf | rucksack
baker | m1.3 0.94 ready+crane | neat+chef merry smile | shirt trousers plain | fair bark white crimson bark straw bark | apron pancake
beauty | w 1 preen | wave+flower lashes smile | dress bare heels | warm gold rose white crimson rose teal | handbag@right*0.7
biker | m1.35 0.98 pocket+squat | mohawk fierce teeth | tank trousers boots | warm crimson night silver night night bark | chain spikecollar~trim
black_belt_m | m1.2 1 guard | topknot fierce flat | gi second bare | warm night white night white white bark |
black_belt_f | w 0.96 guard+kick | tail+headband fierce smile | gi second bare | fair night white crimson white white bark |
breeder_m | m 0.96 juggle | short+backwards merry smile | overalls trousers boots | fair sand leaf white amber leaf bark | egg@right*0.9 egg@left*0.9 egg@above*0.6
breeder_f | w 0.94 both | braid+kerchief merry smile | overalls trousers boots | fair chestnut rose white amber rose bark | egg@right*1.5
clerk_m | m 0.98 ready+run | neat calm flat | suit trousers plain | fair bark slate azure night slate bark | suitcase@left*0.8 papers
clerk_f | w 0.98 hoist+stride | bun calm smile | suit skirt heels | pale night plum white night plum bark | book@right*0.8 papers
cyclist_m | m 0.98 hoist+easy | short+helmet fierce grin | jersey tight sneakers | fair bark lime night white night leaf | glasses bicycle
cyclist_f | w 0.98 hips+cross | tail+helmet bright grin | jersey tight sneakers | warm chestnut orange night white night leaf | glasses bicycle
dancer | w 1 welcome+skip | bun+flower lashes smile | sundress bare heels | brown night scarlet gold gold crimson bark | fan@left fan@right
depot_agent | m 1 hat | neat+officer calm flat | uniform trousers boots | pale silver navy gold night navy slate | lantern@left*0.8
doctor_m | m 1 shoulder+stoop | neat calm smile | coat trousers plain | fair bark white teal bark teal bark | glasses syringe
doctor_f | w 0.98 shoulder+skip | bob+nurse round smile | dress stockings plain | fair rose white crimson rose white teal | syringe
firebreather | m1.2 1 ready+horse | mohawk+goatee fierce open | bare trousers bare | brown orange crimson gold gold crimson amber | torch@left*1.2 firebreath
fisherman | m1.15 0.96 hold+recline | balding+wide+moustache merry flat | vest baggy high | warm grey sage sand olive olive bark | bootcatch
guitarist | m 1 strum | spiky fierce teeth | tank tight boots | pale lemon night crimson night night violet | axe chain
harlequin | m 0.98 juggle | short+jester merry wide | stripes baggy plain | pale white violet crimson gold lemon leaf | ruff~trim juggling
hiker | m1.5 0.98 haul+wide | balding+beard merry grin | shirt baggy boots | warm rust teal bark bark tan bark | rucksack
hooligans | m1.1 1 crossed | pompadour fierce teeth | coat trousers boots | fair bark violet gold night violet bark |
hooligans | m 0.94 pocket | mohawk fierce fang | hoodie baggy sneakers | pale leaf night crimson crimson slate leaf | chain
hoopster | m 1.05 disco+wide | afro+headband bright grin | tank shorts sneakers | deep night orange white white orange bark | hoopball
infielder | m1.05 0.98 shoulder+horse | short+cap fierce smile | jersey baggy sneakers | warm bark white navy crimson white bark | bat
janitor | m 0.94 hold+slouch | balding+cap calm flat | overalls baggy boots | fair silver denim grey slate denim slate | broom@right*1.6 bucket
linebacker | m1.6 1 thrust+run | crop+helmet fierce teeth | jersey tight sneakers | brown night crimson white white white bark | armour
maid | w 0.98 wave | bob+frill calm smile | dress stockings plain | pale night night white night white violet | apron~bone sweep@right
musician | m 0.98 hold+recline | long calm smile | suit trousers plain | pale silver wine white gold wine violet | violin@right*1.4
hex_maniac | w 0.98 juggle+stoop | long lashes cat | robe long plain | pale violet violet night night night orchid | skull@right*0.8 candle@left*0.8
nursery_aide | w 0.96 wave | sidetail+kerchief merry smile | blouse trousers plain | fair orange lemon white rose azure leaf | apron~trim balloon@left
officer | m1.1 1 hoist | neat+officer fierce flat | uniform trousers boots | fair bark azure crimson night navy bark | shield@chest*0.6 stopsign
parasol_lady | w 1 shoulder+pigeon | wave lashes smile | gown long heels | pale sand white azure azure sky azure | umbrella@right*1.5
pilot | m 1 hoist+run | short+goggles bright grin | jacket trousers boots | warm bark bark sand tan tan azure | scarf~bone plane
critterfan_m | m1.3 0.92 cheer | bowl bright open | tee shorts sneakers | pale bark lemon crimson azure denim bark | glasses flag@left balloon@right
critterfan_f | w 0.92 cheer | twintails+ribbon bright open | tee pleats sneakers | fair rose azure lemon rose lemon teal | pillow@right flag@left
preschooler_m | m 0.55 ready+run | bowl+cap round grin | tee shorts sneakers | fair bark azure lemon lemon azure bark | pinwheel@left*0.8
preschooler_f | w 0.55 thrust+pigeon | braids+cap round tiny | dress bare sneakers | fair orange azure lemon lemon white leaf | icecream
psychic_m | m 0.98 juggle+lotus | bowl glow flat | uniform trousers boots | pale violet indigo rose rose indigo orchid | satellites
psychic_f | w 0.98 juggle+lotus | straight glow flat | blouse baggy bare | pale indigo orchid white white indigo orchid | satellites
ranger_m | m 1 hat+stride | short+wide bright smile | uniform trousers boots | warm chestnut crimson tan bark tan leaf | bandana
ranger_f | w 0.98 point | tail+wide bright smile | uniform shorts high | fair orange crimson tan bark tan leaf | bandana
rich_m | m1.1 1 hat+recline | neat+tophat+moustache calm smile | suit trousers plain | fair silver lead night wine lead slate | moneybag
rich_f | w1.15 0.98 show | bun lashes smile | gown long heels | fair silver wine gold gold wine violet | beads fan@right
rich_kid_m | m 0.72 laze | neat bright smile | vest shorts plain | pale gold navy white crimson white azure | tie
rich_kid_f | w 0.72 ready | drills+ribbon lashes smile | gown long plain | pale gold rose white crimson rose azure | umbrella@right*1.1
roughneck | m1.4 1 flex+horse | bald fierce teeth | vest baggy boots | fair bark night crimson night denim bark | spikecollar chain
sailor | m1.3 1 flex | crop+sailor bright grin | stripes baggy plain | warm gold azure navy night white azure | anchor@right*0.8
scientist_m | m 0.98 thrust+recline | messy calm flat | coat trousers plain | pale slate white azure bark slate denim | glasses flask
scientist_f | w 0.98 thrust+skip | sidetail calm smile | coat skirt heels | fair wine white violet bark night violet | glasses flask
smasher | w 1 ready | tail+visor fierce smile | sundress bare sneakers | warm chestnut white lime lime white bark | racket
snow_worker_m | m1.2 0.98 shoulder | short+hood merry smile | coat baggy boots | fair bark azure white slate slate bark | spade@right*1.4
snow_worker_f | w1.1 0.96 shoulder+stride | bob+hood merry smile | coat baggy boots | fair chestnut rose white slate slate bark | pick@right*1.3
striker | m 1 welcome+kick | spiky fierce open | jersey shorts sneakers | warm sand azure white white white leaf | kickball
school_kid_m | m 0.7 disco+wide | bowl bright smile | vest shorts plain | fair bark navy crimson bark grey bark | glasses book@left*0.8
school_kid_f | w 0.7 hoist+pigeon | braids bright smile | vest pleats plain | warm chestnut navy crimson bark grey bark | book@right*0.9 tie
swimmer_m | m1.1 1 flex | crop+goggles bright grin | bare bare bare | brown night azure lemon azure azure bark | duckring
swimmer_f | w 1 wave | tail+goggles bright smile | swimsuit bare bare | warm orange azure lemon lemon azure teal | duckring
twins | w 0.64 wave | buns round smile | dress bare plain | fair chestnut rose white rose rose bark |
twins | w 0.64 wave | buns round smile | dress bare plain | fair chestnut azure white azure azure bark |
veteran_m | m1.1 0.98 hold+stoop | balding+beard fierce flat | coat trousers boots | fair silver bark gold night slate slate | staff@right medal@chest
veteran_f | w 0.96 shoulder+stoop | bun calm smile | coat long boots | fair silver wine gold night slate slate | staff@right beads
waiter_m | m 1 serve+run | neat calm smile | vest trousers plain | pale night night crimson night night bark | tie dishes
waiter_f | w 0.98 serve | bob+frill merry smile | vest skirt heels | fair orange night crimson night night leaf | dishes apron~bone
worker_m | m1.3 0.98 shoulder+wide | crop+hardhat merry grin | overalls trousers boots | warm bark denim amber bark denim bark | hammer@right*1.2
worker_f | w1.05 0.96 shoulder | tail+hardhat bright grin | tank baggy boots | brown night bone amber bark denim bark | wrench@right*1.2
youngster_m | m 0.7 ready+run | messy+cap round grin | tee shorts sneakers | fair brown lemon azure crimson denim denim | bugnet
youngster_f | w 0.7 wave | twintails round smile | blouse skirt sneakers | fair chestnut white rose rose azure denim | icecream packs
bug_type_superfan | w 0.9 ready+skip | buns+antennae bright open | overalls shorts boots | fair leaf lime lemon lemon leaf leaf | bugnet
expert_critter_breeder | w 0.98 juggle+skip | wave+wide merry smile | dress long boots | warm chestnut white leaf amber leaf leaf | egg@left egg@right apron~accent
`;
