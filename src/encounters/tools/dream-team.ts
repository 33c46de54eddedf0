import { recordCatch } from "../../battle/phases/capture/caught";
import { CritterType, Nature, Stat } from "../../core/enums/creature";
import type { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { randSeedInt, randSeedItem, randSeedShuffle } from "../../core/random";
import { t } from "../../core/text/i18n";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";
import { PlayerCritter } from "../../field/player-critter";
import type { CritterHeldItemModifier } from "../../items/held-item";
import type { CritterHeldItemModifierType } from "../../items/kinds/bases";
import { modifierClasses } from "../../items/modifier";
import { modifierTypes } from "../../items/modifier-types";
import type { Range } from "../requirements/scene";
import { showEncounterText } from "../texts";
import { inheritPassives } from "./party";
import { DREAM_EXCLUDED_SPECIES } from "./rare-species";
import { generateModifierType } from "./rewards";
import { STANDARD_TYPE_COUNT } from "./scrambling";
import { drawSpeciesByTotal, rollHiddenAbility } from "./species";
import { drawMoveSlot, knowsMove, teachMove } from "./teaching";

// What the party becomes in the weird dream: stronger species that keep what the old ones have earned.

export interface Transformation {
  previousCritter: PlayerCritter;
  heldItems: CritterHeldItemModifier[];
  /** It has no pictures unless the dream comes true. */
  newCritter: PlayerCritter;
}

/** Of base-stat totals. The new party has at most one species between the two, and one above both. */
export const STRONG_TOTAL = 570;
const MIGHTY_TOTAL = 600;
/** What the total gains: more for two members than for the others. */
const HIGH_GAIN: Range = [90, 110];
const STANDARD_GAIN: Range = [40, 50];
const LUCKY_MEMBERS = 2;
const GATEAU_BOOST = 20;
const HIDDEN_ABILITY_ODDS = 256;
const NEUTRAL_NATURES = [Nature.HARDY, Nature.DOCILE, Nature.BASHFUL, Nature.QUIRKY, Nature.SERIOUS];

/** In the order of the party. */
export function getTeamTransformations(): Transformation[] {
  const { party } = globalScene;
  const chosen = new Map<PlayerCritter, CritterSpecies>();
  randSeedShuffle([...party]).forEach((member, i) => {
    chosen.set(
      member,
      getTransformedSpecies(member, i < LUCKY_MEMBERS ? HIGH_GAIN : STANDARD_GAIN, [...chosen.values()]),
    );
  });
  return party.map((previousCritter) => {
    const species = chosen.get(previousCritter)!;
    return {
      previousCritter,
      heldItems: previousCritter
        .getHeldItems()
        .filter((item) => !modifierClasses.is(item, "CritterFormChangeItemModifier")),
      newCritter: new PlayerCritter(species, previousCritter.level, {
        abilityIndex: randSeedInt(species.getAbilityCount()),
      }),
    };
  });
}

function getBand({ baseTotal }: CritterSpecies): "strong" | "mighty" | undefined {
  return baseTotal > MIGHTY_TOTAL ? "mighty" : baseTotal >= STRONG_TOTAL ? "strong" : undefined;
}

function getTransformedSpecies(member: PlayerCritter, [min, max]: Range, chosen: CritterSpecies[]): CritterSpecies {
  const { baseTotal } = member.getSpeciesForm();
  const takenBands = new Set(chosen.map(getBand).filter(Boolean));
  return drawSpeciesByTotal(
    [baseTotal + min, baseTotal + max],
    (species) => !takenBands.has(getBand(species)) && !DREAM_EXCLUDED_SPECIES.includes(species.speciesId),
    [...globalScene.party.map(({ species }) => species), ...chosen],
  );
}

/** Answers whether it is a new starter. One that is only fought leaves no trace in the player's records. */
export async function postProcessTransformedCritter(
  { previousCritter, newCritter }: Transformation,
  isForBattle = false,
): Promise<boolean> {
  const { gameData } = globalScene;
  const root = getCritterSpecies(newCritter.species.getRootSpeciesId())!;
  rollHiddenAbility(newCritter, HIDDEN_ABILITY_ODDS);
  newCritter.ivs = newCritter.ivs.map((iv) => Math.max(iv, randSeedInt(31)));
  newCritter.nature = randSeedItem(NEUTRAL_NATURES);
  const counts = !isForBattle && (newCritter.getSpeciesForm().baseTotal <= STRONG_TOTAL || newCritter.isShiny());
  const isNewStarter = counts && (await register(newCritter, root));

  const { mirevax, luck, ivs } = previousCritter;
  Object.assign(newCritter, {
    mirevax,
    luck,
    ivs: newCritter.ivs.map((iv, stat) => Math.max(iv, ivs[stat]!)),
  });
  inheritPassives(newCritter, previousCritter);
  const eggMoveIndex = inheritMoves(newCritter, previousCritter);
  newCritter.customCritterData.types = [CritterType.UNKNOWN, randSeedInt(STANDARD_TYPE_COUNT)];
  if (!isForBattle && gameData.isRootSpeciesUnlocked(root)) {
    gameData.addStarterCandy(root, 1);
    if (eggMoveIndex !== undefined) {
      await gameData.setEggMoveUnlocked(root, eggMoveIndex, { prependSpeciesName: true });
    }
  }
  return isNewStarter;
}

async function register(critter: PlayerCritter, root: CritterSpecies): Promise<boolean> {
  recordCatch(critter);
  const isNewStarter = await globalScene.gameData.setCritterCaught(critter, { showMessage: false });
  if (isNewStarter) {
    await showEncounterText(t("battle:addedAsAStarter", { critterName: root.getName() }));
  }
  return isNewStarter;
}

/** The old moves, one egg move and one of its own. Answers which of its egg moves that was. */
function inheritMoves(critter: PlayerCritter, previous: PlayerCritter): number | undefined {
  critter.generateAndPopulateMoveset();
  const own = critter.moveset.flatMap((slot) => slot?.getMove() ?? []);
  critter.moveset = previous.copyMoveset();

  const eggMoves = critter.getEggMoves();
  const indexes = randSeedShuffle([...eggMoves.keys()]).filter((index) => eggMoves[index]);
  const eggMoveIndex = indexes.findLast((index) => !knowsMove(critter, eggMoves[index]!)) ?? indexes[0];
  const eggSlot = eggMoveIndex === undefined ? undefined : teachEggMove(critter, eggMoves[eggMoveIndex]!);

  const unknown = own.filter(({ id }) => !knowsMove(critter, id));
  const favoured = unknown.find(({ type }) => type === critter.getTypes()[0]) ?? unknown[0];
  if (favoured) {
    teachMove(critter, favoured.id, () => randSeedItem([0, 1, 2, 3].filter((slot) => slot !== eggSlot)));
  }
  return eggMoveIndex;
}

/** Answers its slot, also where it was only added: the next move must not push it out. */
function teachEggMove(critter: PlayerCritter, move: MoveId): number {
  teachMove(critter, move, drawMoveSlot);
  return critter.moveset.findIndex((slot) => slot?.moveId === move);
}

/** For all but the strong: it raises the lower stat of each of three pairs. */
export function generateOldGateau(critter: Critter): CritterHeldItemModifierType | null {
  const { baseTotal, baseStats } = critter.getSpeciesForm();
  if (baseTotal >= STRONG_TOTAL) {
    return null;
  }
  const lower = (a: Stat, b: Stat): Stat => (baseStats[a]! < baseStats[b]! ? a : b);
  const stats = [lower(Stat.HP, Stat.SPD), lower(Stat.ATK, Stat.SPATK), lower(Stat.DEF, Stat.SPDEF)];
  return generateModifierType(modifierTypes.MYSTERY_ENCOUNTER_OLD_GATEAU, [
    GATEAU_BOOST,
    stats,
  ]) as CritterHeldItemModifierType | null;
}
