/** The trainer classes; see looks.ts for what the columns mean. */
export const CLASSES = `
unknown_m | m 1 stand | short+hood glow flat | coat trousers boots | pale slate slate lead lead slate violet |
unknown_f | w 1 hip | long+hood glow flat | coat trousers boots | pale slate slate lead lead slate rose |
ace_trainer_m | m 1 cool | messy fierce smile | jacket trousers boots | fair chestnut navy crimson slate slate denim | capsule@right
ace_trainer_f | w 1 show | tail bright smile | jacket pleats high | warm wine crimson navy white night teal |
artist | m 0.98 show | wave+beret calm smile | shirt baggy plain | pale coal white crimson amber denim bark | brush@right scarf apron
backers_m | m1.1 0.96 cheer | crop+headband merry grin | tee trousers sneakers | fair bark crimson white white denim bark |
backers_m | m 0.9 cheer | messy+headband merry grin | tee shorts sneakers | brown night crimson white white denim bark | flag@right
backers_f | w 0.92 cheer | twintails+headband merry grin | tee pleats sneakers | fair gold rose white white white teal |
backers_f | w 0.98 cheer | bob+headband merry grin | tee shorts sneakers | warm wine rose white white white teal | flag@right
backpacker_m | m 0.96 point | messy+beanie bright grin | hoodie baggy boots | warm chestnut moss amber rust tan leaf | saddle
backpacker_f | w 0.96 wave | braids+beanie bright grin | hoodie shorts boots | fair orange teal lemon rust tan leaf | saddle
baker | m1.3 0.94 show | neat+chef merry smile | shirt trousers plain | fair bark white crimson bark straw bark | pie@right*0.8 apron
beauty | w 1 hip | wave+flower lashes smile | dress bare heels | warm gold rose white crimson rose teal | handbag@right*0.7
biker | m1.35 0.98 crossed | mohawk fierce teeth | tank trousers boots | warm crimson night silver night night bark | chain spikecollar~trim
black_belt_m | m1.2 1 guard | topknot fierce flat | gi second bare | warm night white night white white bark |
black_belt_f | w 0.96 guard | tail+headband fierce smile | gi second bare | fair night white crimson white white bark |
breeder_m | m 0.96 hold | short+backwards merry smile | overalls trousers boots | fair sand leaf white amber leaf bark | egg@right*0.9
breeder_f | w 0.94 both | braid+kerchief merry smile | overalls trousers boots | fair chestnut rose white amber rose bark | egg@right*0.9
clerk_m | m 0.98 pocket | neat calm flat | suit trousers plain | fair bark slate azure night slate bark | suitcase@left*0.8
clerk_f | w 0.98 hold | bun calm smile | suit skirt heels | pale night plum white night plum bark | book@right*0.7
cyclist_m | m 0.98 ready | short+helmet fierce grin | jersey tight sneakers | fair bark lime night white night leaf | glasses
cyclist_f | w 0.98 hips | tail+helmet bright grin | jersey tight sneakers | warm chestnut orange night white night leaf | glasses
dancer | w 1 show | bun+flower lashes smile | sundress bare heels | brown night scarlet gold gold crimson bark | fan@left fan@right
depot_agent | m 1 hat | neat+officer calm flat | uniform trousers boots | pale silver navy gold night navy slate | lantern@left*0.8
doctor_m | m 1 hold | neat calm smile | coat trousers plain | fair bark white teal bark teal bark | glasses suitcase@left*0.8
doctor_f | w 0.98 hold | bob+nurse round smile | dress stockings plain | fair rose white crimson rose white teal | medal@left*0.6
firebreather | m1.2 1 welcome | mohawk+goatee fierce open | bare trousers bare | brown orange crimson gold gold crimson amber | torch@left*1.2 torch@right*1.2
fisherman | m1.15 0.96 hold | balding+wide+moustache merry flat | vest baggy high | warm grey sage sand olive olive bark | rod@right*1.8 basket@left*0.7
guitarist | m 1 both | spiky fierce teeth | tank tight boots | pale lemon night crimson night night violet | guitar@right*1.7 chain
harlequin | m 0.98 welcome | short+jester merry wide | stripes baggy plain | pale white violet crimson gold lemon leaf | ruff~trim dice@right*0.7
hiker | m1.5 0.98 hips | balding+beard merry grin | shirt baggy boots | warm rust teal bark bark tan bark | saddle
hooligans | m1.1 1 crossed | pompadour fierce teeth | coat trousers boots | fair bark violet gold night violet bark |
hooligans | m 0.94 pocket | mohawk fierce fang | hoodie baggy sneakers | pale leaf night crimson crimson slate leaf | chain
hoopster | m 1.05 ready | afro+headband bright grin | tank shorts sneakers | deep night orange white white orange bark | cork@right*0.9~trim
infielder | m1.05 0.98 ready | short+cap fierce smile | jersey baggy sneakers | warm bark white navy crimson white bark | stump@right*0.1
janitor | m 0.94 hold | balding+cap calm flat | overalls baggy boots | fair silver denim grey slate denim slate | broom@right*1.6 barrel@left*0.6
linebacker | m1.6 1 guard | crop+helmet fierce teeth | jersey tight sneakers | brown night crimson white white white bark | armour
maid | w 0.98 hold | bob+frill calm smile | dress stockings plain | pale night night white night white violet | apron~bone sweep@right
musician | m 0.98 both | long calm smile | suit trousers plain | pale silver wine white gold wine violet | violin@right*1.4
hex_maniac | w 0.98 both | long lashes cat | robe long plain | pale violet violet night night night orchid | skull@right*0.8 candle@left*0.8
nursery_aide | w 0.96 wave | sidetail+kerchief merry smile | blouse trousers plain | fair orange lemon white rose azure leaf | apron~trim balloon@left
officer | m1.1 1 point | neat+officer fierce flat | uniform trousers boots | fair bark azure gold night navy bark | shield@chest*0.6
parasol_lady | w 1 ready | wave lashes smile | gown long heels | pale sand white azure azure sky azure | umbrella@right*1.5
pilot | m 1 cool | short+goggles bright grin | jacket trousers boots | warm bark bark sand tan tan azure | scarf~bone
critterfan_m | m1.3 0.92 cheer | bowl bright open | tee shorts sneakers | pale bark lemon crimson azure denim bark | glasses flag@left balloon@right
critterfan_f | w 0.92 cheer | twintails+ribbon bright open | tee pleats sneakers | fair rose azure lemon rose lemon teal | pillow@right flag@left
preschooler_m | m 0.55 cheer | bowl+cap round grin | tee shorts sneakers | fair bark azure lemon lemon azure bark | pinwheel@left*0.8
preschooler_f | w 0.55 shy | braids+cap round tiny | dress bare sneakers | fair orange azure lemon lemon white leaf | lollipop@right*0.8
psychic_m | m 0.98 think | bowl glow flat | uniform trousers boots | pale violet indigo rose rose indigo orchid | satellites
psychic_f | w 0.98 welcome | straight glow flat | dress stockings heels | pale indigo orchid white white indigo orchid | satellites
ranger_m | m 1 point | short+wide bright smile | uniform trousers boots | warm chestnut crimson tan bark tan leaf | bandana
ranger_f | w 0.98 hips | tail+wide bright smile | uniform shorts high | fair orange crimson tan bark tan leaf | bandana
rich_m | m1.1 1 hold | neat+tophat+moustache calm smile | suit trousers plain | fair silver lead night wine lead slate | staff@right
rich_f | w1.15 0.98 hip | bun lashes smile | gown long heels | fair silver wine gold gold wine violet | beads fan@right
rich_kid_m | m 0.72 pocket | neat bright smile | vest shorts plain | pale gold navy white crimson white azure | tie
rich_kid_f | w 0.72 ready | drills+ribbon lashes smile | gown long plain | pale gold rose white crimson rose azure | umbrella@right*1.1
roughneck | m1.4 1 guard | bald fierce teeth | vest baggy boots | fair bark night crimson night denim bark | spikecollar chain
sailor | m1.3 1 hips | crop+sailor bright grin | stripes baggy plain | warm gold azure navy night white azure | rope
scientist_m | m 0.98 think | messy calm flat | coat trousers plain | pale slate white azure bark slate denim | glasses
scientist_f | w 0.98 hold | sidetail calm smile | coat skirt heels | fair wine white violet bark night violet | glasses jar@right*0.7
smasher | w 1 ready | tail+visor fierce smile | sundress bare sneakers | warm chestnut white lime lime white bark | net@right*1.3
snow_worker_m | m1.2 0.98 hold | short+hood merry smile | coat baggy boots | fair bark azure white slate slate bark | spade@right*1.4
snow_worker_f | w1.1 0.96 hold | bob+hood merry smile | coat baggy boots | fair chestnut rose white slate slate bark | pick@right*1.3
striker | m 1 cheer | spiky fierce open | jersey shorts sneakers | warm sand azure white white white leaf |
school_kid_m | m 0.7 point | bowl bright smile | vest shorts plain | fair bark navy crimson bark grey bark | glasses book@right*0.8
school_kid_f | w 0.7 hold | braids bright smile | vest pleats plain | warm chestnut navy crimson bark grey bark | book@right*0.9 tie
swimmer_m | m1.1 1 hips | crop+goggles bright grin | bare bare bare | brown night azure azure azure azure bark |
swimmer_f | w 1 wave | tail+goggles bright smile | swimsuit bare bare | warm orange azure lemon lemon azure teal |
twins | w 0.64 wave | buns round smile | dress bare plain | fair chestnut rose white rose rose bark |
twins | w 0.64 wave | buns round smile | dress bare plain | fair chestnut azure white azure azure bark |
veteran_m | m1.1 0.98 stand | balding+beard fierce flat | coat trousers boots | fair silver bark gold night slate slate | staff@right medal@chest
veteran_f | w 0.96 hold | bun calm smile | coat long boots | fair silver wine gold night slate slate | staff@right beads
waiter_m | m 1 show | neat calm smile | vest trousers plain | pale night night crimson night night bark | bottle@right*0.7 tie
waiter_f | w 0.98 show | bob+frill merry smile | vest skirt heels | fair orange night crimson night night leaf | cake@right*0.8 apron~bone
worker_m | m1.3 0.98 hold | crop+hardhat merry grin | overalls trousers boots | warm bark denim amber bark denim bark | hammer@right*1.2
worker_f | w1.05 0.96 hip | tail+hardhat bright grin | tank baggy boots | brown night bone amber bark denim bark | wrench@right*1.2
youngster_m | m 0.7 cheer | messy+cap round grin | tee shorts sneakers | fair brown lemon azure crimson denim denim |
youngster_f | w 0.7 wave | twintails round smile | blouse skirt sneakers | fair chestnut white rose rose azure denim | packs
bug_type_superfan | w 0.9 both | buns+antennae bright open | overalls shorts boots | fair leaf lime lemon lemon leaf leaf | net@right*1.3
expert_critter_breeder | w 0.98 welcome | wave+wide merry smile | dress long boots | warm chestnut white leaf amber leaf leaf | egg@left egg@right apron~accent
`;
