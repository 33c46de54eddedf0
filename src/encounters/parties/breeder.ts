/*
 * Builds the party of one enemy trainer to suit the biome and the wave. The lead line yields a
 * species for three named pets, and outside space two of these give way to creatures drawn from
 * POOLS. How far a line has evolved depends on the wave of the current battle, so that battle must
 * exist before the config is asked for. The draws use the seeded random source, so they depend on
 * the seed in force at the call.
 */
import { CritterType, Nature } from "../../core/enums/creature";
import { TrainerType } from "../../core/enums/trainer-type";
import { BiomeId } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { randSeedShuffle } from "../../core/random";
import { t } from "../../core/text/i18n";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { EnemyCritterConfig, EnemyPartyConfig } from "../battle/enemy-config";
import type { EncounterTexts } from "../texts";
import { MoveId as M } from "../../core/enums/move-id";
import { SpeciesId as S } from "../../core/enums/species-id";

/** A base species and one or two stages. */
type Line = [S, S] | [S, S, S];

/** From which waves on the stages are used, by the length of the line. */
const STAGE_WAVES = { 2: [60], 3: [45, 75] };

const LEAD: Line = [S.MIRRIT, S.TIPPIN, S.FABRISSE];

// oxfmt-ignore
const POOLS: Line[][] = [
  [
    [S.DOILIT, S.CROCHELLE], [S.WISPUP, S.FOGOLLIE], [S.KILNIT, S.CERAMOOSE],
    [S.TATTLET, S.RUMOREL, S.GAZETTERN], [S.HILTKIN, S.WORTHSTONE, S.KINGSTONE], [S.QUEUEP, S.QUEUERPILLAR, S.FRONTERFLY],
    [S.PILLROLL, S.DAYSCARAB, S.HELIOSCARAB], [S.STARLARV, S.ZODIWORM, S.CONSTELLARVA],
  ],
  [
    [S.HOLLICK, S.BESOMAR], [S.HOLLICK, S.MALLETON], [S.HOLLICK, S.CLAYWHIRL], [S.PATCHIK, S.TIRREL],
    [S.YODELET, S.YODELORN], [S.FLAPSY, S.ALBATITAN], [S.RINDLE, S.PARMADIL], [S.STEEPIT, S.SAMOVANE],
    [S.CREASIT, S.PLEATRIL, S.MILLICRANE], [S.CREASIT, S.PLEATRIL, S.KORVANNE_MILLICRANE],
    [S.SNIPPIK, S.PARRIX, S.ZARRIK], [S.WIMBLE, S.DOWLET, S.JOISTLE],
  ],
];

/** All three are of the lead species. The second and third come along only in space, where they are at home. */
// oxfmt-ignore
const PETS: Omit<EnemyCritterConfig, "species">[] = [
  { abilityIndex: 1, shiny: false,            nature: Nature.ADAMANT, moveSet: [M.METEOR_MASH, M.FIRE_PUNCH, M.ICE_PUNCH, M.THUNDER_PUNCH], lucara: CritterType.STEEL },
  { abilityIndex: 1, shiny: true, variant: 1, nature: Nature.MODEST,  moveSet: [M.MOONBLAST, M.MYSTICAL_FIRE, M.ICE_BEAM, M.THUNDERBOLT] },
  { abilityIndex: 2, shiny: true, variant: 2, nature: Nature.BOLD,    moveSet: [M.TRI_ATTACK, M.STORED_POWER, M.TAKE_HEART, M.MOONLIGHT] },
];

export function getBreederConfig(texts: EncounterTexts): EnemyPartyConfig & { critterConfigs: EnemyCritterConfig[] } {
  const species = getStage(LEAD);
  // The keys count from 1, so they run from mirrit_1_nickname to mirrit_3_nickname at whatever
  // stage the lead is; the species name filled in is that of the stage reached.
  const pets = PETS.map((pet, i) => ({
    ...pet,
    species,
    nickname: t(texts.key(`mirrit_${i + 1}_nickname`), { speciesName: species.getName() }),
  }));
  // Three members either way: all the pets, or the first pet and one creature from each of the two
  // pools. The pool is copied before the shuffle so that the shared table keeps its order, on
  // which later draws from the same seed depend.
  const members =
    globalScene.arena.biomeType === BiomeId.SPACE
      ? pets
      : [pets[0]!, ...POOLS.map((pool) => ({ species: getStage(randSeedShuffle([...pool]).at(-1)!) }))];
  // These values come after the spread, so they win over anything a member brings along.
  return {
    trainerType: TrainerType.EXPERT_CRITTER_BREEDER,
    critterConfigs: members.map((member) => ({ ...member, isBoss: false, ivs: [31, 31, 31, 31, 31, 31] })),
  };
}

function getStage(line: Line): CritterSpecies {
  // The number of thresholds reached is the index into the line. At wave 50 a line of three has
  // passed 45 but not 75 and gives its second species, while a line of two is still below 60 and
  // gives its first. There is one threshold fewer than there are stages, so the index can't run
  // past the end.
  const reached = STAGE_WAVES[line.length].filter((wave) => globalScene.currentBattle!.waveIndex >= wave);
  return getCritterSpecies(line[reached.length]!)!;
}
