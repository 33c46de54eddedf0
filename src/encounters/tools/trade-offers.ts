import { ask } from "../../battle/moments";
import { ModifierPoolType, ModifierTier } from "../../core/enums/item";
import { TrainerSlot } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { randInt, randSeedInt } from "../../core/random";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { EnemyCritter } from "../../field/enemy-critter";
import { mayFight } from "../../field/critter/life/shapes";
import type { PlayerCritter } from "../../field/player-critter";
import type { ModifierType } from "../../items/modifier-type";
import { type ModifierTypeOption, regenerateModifierPoolThresholds } from "../../items/rolls/pools";
import { getPlayerModifierTypeOptions } from "../../items/rolls/rewards";
import { trainerNameLists } from "../../trainers/name-lists";
import { EXCLUDED_PARADOX_SPECIES, LEGENDARY_TRADE_OFFERS } from "./rare-species";
import { drawSpeciesByTotal, rollHiddenAbility } from "./species";
import { drawMoveSlot, teachMove } from "./teaching";

// What the trading machine has to give. These creatures have no pictures: one that is taken is made anew.

const OFFERS = 3;
/** How far an offer's base-stat total may be from that of the creature it is for. */
const TOLERANCE = 100;
const LEGENDARY_LEVEL = 5;
const SHINY_THRESHOLD = 512;
const MAX_SHINY_THRESHOLD = 4096;
const HIDDEN_ABILITY_ODDS = 64;
const HIDDEN_INDEX = 2;
const COMMON_EGG_MOVES = 3;

/** Items that no pool of rewards has at their true worth. */
const TIERS_OF_ITEMS: Record<string, ModifierTier> = {
  WHITE_HERB: ModifierTier.GREAT,
  LUCKY_EGG: ModifierTier.ULTRA,
  GOLDEN_EGG: ModifierTier.OUTLAW,
};

const createOffer = (species: CritterSpecies, level: number): EnemyCritter =>
  new EnemyCritter(species, level, TrainerSlot.NONE);

/** By the id of the member they are for. */
export function getCritterTradeOptions(): Map<number, EnemyCritter[]> {
  const used = globalScene.party.map(({ species }) => species);
  const offersFor = (member: PlayerCritter): EnemyCritter[] => {
    const peers = member.species.isLegend()
      ? LEGENDARY_TRADE_OFFERS[member.species.generation - 1]!.map((id) => getCritterSpecies(id)!)
      : [];
    const fighters = peers.filter(mayFight);
    if (fighters.length > 0) {
      return fighters.map((species) => createOffer(species, LEGENDARY_LEVEL));
    }
    for (let i = 0; i < OFFERS; i++) {
      used.push(generateTradeOption(used, member.getSpeciesForm().baseTotal));
    }
    return used.slice(-OFFERS).map((species) => createOffer(species, member.level));
  };
  return new Map(globalScene.party.map((member) => [member.id, offersFor(member)]));
}

export function generateTradeOption(used: CritterSpecies[], baseTotal?: number): CritterSpecies {
  return drawSpeciesByTotal(
    baseTotal === undefined ? [0, Infinity] : [baseTotal - TOLERANCE, baseTotal + TOLERANCE],
    (species) => !species.isLegend() && !EXCLUDED_PARADOX_SPECIES.includes(species.speciesId),
    used,
  );
}

/** Any ordinary species, with something special about it: shiny, a hidden ability, or else an egg move. */
export function rollBlindOffer(level: number): EnemyCritter {
  const { eventManager, party } = globalScene;
  const critter = createOffer(generateTradeOption(party.map(({ species }) => species)), level);
  if (!critter.shiny) {
    const eventFactor = eventManager.isEventActive() ? eventManager.getShinyMultiplier() : 1;
    const threshold = ask("shinyThreshold", {}, SHINY_THRESHOLD * eventFactor);
    critter.trySetShinySeed(Math.min(threshold, MAX_SHINY_THRESHOLD));
  }
  rollHiddenAbility(critter, HIDDEN_ABILITY_ODDS, HIDDEN_INDEX);
  if (!critter.shiny && critter.abilityIndex !== HIDDEN_INDEX) {
    const eggMove = critter.getEggMoves()[randSeedInt(COMMON_EGG_MOVES)];
    if (eggMove) {
      teachMove(critter, eggMove, drawMoveSlot);
    }
  }
  return critter;
}

/** Of the next higher tier, and never a machine. */
export function rollItemOffer(given: ModifierType): ModifierTypeOption {
  const { party } = globalScene;
  const worth =
    TIERS_OF_ITEMS[given.id] ?? given.withTierFromPool(ModifierPoolType.PLAYER, party).tier ?? ModifierTier.GREAT;
  const settings = {
    guaranteedModifierTiers: [worth < ModifierTier.MASTER ? worth + 1 : worth],
    allowLuckUpgrades: false,
  };
  regenerateModifierPoolThresholds(party, ModifierPoolType.PLAYER);
  for (;;) {
    const [offer] = getPlayerModifierTypeOptions(1, party, [], settings);
    if (!offer!.type.id.includes("TM_")) {
      return offer!;
    }
  }
}

/** Of any class of trainers, and of a pair only one. */
export function generateRandomTraderName(): string {
  const anyOf = <T>(list: T[]): T => list[randInt(list.length)]!;
  return anyOf(anyOf(anyOf(Object.values(trainerNameLists)).flat()).split(" & ")).trim();
}
