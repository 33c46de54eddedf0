import { CritterType } from "../../core/enums/creature";
import { BerryType, ModifierPoolType, ModifierTier } from "../../core/enums/item";
import { MoveCategory } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { randSeedInt, randSeedShuffle } from "../../core/random";
import { CustomCritterData } from "../../field/custom-critter-data";
import type { PlayerCritter } from "../../field/player-critter";
import { type CritterHeldItemModifier, getHeldBerries } from "../../items/held-item";
import { modifierClasses } from "../../items/modifier";
import { type ModifierTypeId, modifierTypes } from "../../items/modifier-types";
import { countStacks, generateBerry } from "./items";
import { applyModifierTypeToPlayerCritter } from "./party";
import { generateModifierType } from "./rewards";

// The clown's tricks on the party: other items for the ones it holds, other types for the ones it has.

type Pool = [id: ModifierTypeId, draws: number, berry?: BerryType][];

const berries = (draws: Record<keyof typeof BerryType, number>): Pool =>
  Object.entries(draws).map(([name, count]) => ["BERRY", count, BerryType[name as keyof typeof BerryType]]);

// oxfmt-ignore
const POOLS = {
  ultra:   [["REVIVER_SEED", 1], ["GOLDEN_PUNCH", 5], ["ATTACK_TYPE_BOOSTER", 99], ["QUICK_CLAW", 3], ["WIDE_LENS", 3]],
  outlaw:  [["LEFTOVERS", 4], ["SHELL_BELL", 4], ["SOUL_DEW", 10], ["SCOPE_LENS", 1], ["BATON", 1], ["FOCUS_BAND", 5], ["KINGS_ROCK", 3], ["GRIP_CLAW", 5]],
  berries: berries({ APICOT: 3, ENIGMA: 2, GANLON: 3, LANSAT: 3, LEPPA: 2, LIECHI: 3, LUM: 2, PETAYA: 3, SALAC: 2, SITRUS: 2, STARF: 3 }),
} satisfies Record<string, Pool>;

type PoolName = keyof typeof POOLS;

/** NORMAL to FAIRY. */
export const STANDARD_TYPE_COUNT = 18;

/** Its held items that can change hands, without the berries. */
export function getGear(critter: PlayerCritter): CritterHeldItemModifier[] {
  return critter.getHeldItems().filter((item) => item.isTransferable && !modifierClasses.is(item, "BerryModifier"));
}

/** Its berries and its ultra and outlaw items give way to as many random ones of their kind. */
export function scrambleItems(critter: PlayerCritter): void {
  const gear = getGear(critter);
  const taken: [PoolName, CritterHeldItemModifier[]][] = [
    ["berries", getHeldBerries(critter)],
    ["ultra", gear.filter((item) => poolOf(item) === "ultra")],
    ["outlaw", gear.filter((item) => poolOf(item) === "outlaw")],
  ];
  taken.flatMap(([, items]) => items).forEach((item) => globalScene.removeModifier(item));
  taken.forEach(([pool, items]) => generateItemsOfTier(critter, countStacks(items), pool));
  globalScene.updateModifiers(true, { instant: true });
}

function poolOf({ type }: CritterHeldItemModifier): PoolName | undefined {
  const tier = type.withTierFromPool(ModifierPoolType.PLAYER, globalScene.party).tier ?? ModifierTier.ULTRA;
  if (type.id === "GOLDEN_EGG" || tier === ModifierTier.OUTLAW) {
    return "outlaw";
  }
  return type.id === "LUCKY_EGG" || type.id === "SOOTHE_BELL" || tier === ModifierTier.ULTRA ? "ultra" : undefined;
}

function generateItemsOfTier(critter: PlayerCritter, count: number, name: PoolName): void {
  const pool: Pool = structuredClone(POOLS[name]);
  for (let i = 0; i < count && pool.length > 0; i++) {
    const place = randSeedInt(pool.length);
    const [id, , berry] = pool[place]!;
    const type = berry === undefined ? generateModifierType(modifierTypes[id]) : generateBerry(berry);
    if (type) {
      applyModifierTypeToPlayerCritter(critter, type);
    }
    if (--pool[place]![1] === 0) {
      pool.splice(place, 1);
    }
  }
}

/** Its second type becomes one that it did not have: that of one of its attacks, if there is such a one. */
export function scrambleSecondType(critter: PlayerCritter): void {
  const own = critter.getTypes({ ignoreOverride: true });
  const attacks = critter.moveset
    .flatMap((slot) => slot?.getMove() ?? [])
    .filter(({ category }) => category !== MoveCategory.STATUS);
  let type = randSeedShuffle([...new Set(attacks.map((move) => move.type))].filter((it) => !own.includes(it))).at(-1);
  while (type === undefined || own.includes(type)) {
    type = randSeedInt(STANDARD_TYPE_COUNT);
  }
  critter.customCritterData.types = [CritterType.UNKNOWN, type];
  if (critter.isFusion()) {
    (critter.fusionCustomCritterData ??= new CustomCritterData()).types = [CritterType.UNKNOWN, type];
  }
}
