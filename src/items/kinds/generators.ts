import { getEnumValues } from "../../core/enumerations";
import { CritterType, Nature, Stat } from "../../core/enums/creature";
import { EvolutionItem } from "../../core/enums/evolution-item";
import { FormChangeItem, LUMNAR_FUSING_ITEMS } from "../../core/enums/form-change-item";
import { AttackTypeBoosterItem, BerryType, type ModifierTier } from "../../core/enums/item";
import { MoveCategory } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { randSeedInt, randSeedItem } from "../../core/random";
import { PERMANENT_STATS, TEMP_BATTLE_STATS } from "../../core/rules/stats";
import type { SpeciesFormChangeItemTrigger } from "../../data/forms/triggers";
import { tmPoolTiers } from "../../data/learnsets/machine-moves";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";
import { hasFixedMoves } from "../../field/critter/moveset/moves";
import type { PlayerCritter } from "../../field/player-critter";
import { allMoves } from "../../moves/all-moves";
import { getFormItemTriggers, holdsFormItem } from "../species/form-items";
import { isOfSpecies } from "../species/holder-species";
import { getItemEvolutions } from "../species/item-evolutions";
import { canChangeLucaraType } from "../species/lucara-types";
import { modifierClasses } from "../modifier";
import { ModifierType, ModifierTypeGenerator } from "../modifier-type";
import { takesField } from "../pools/weights";
import { speciesBoosters, type SpeciesBoosterKey } from "../species/species-boosters";
import { EvolutionItemModifierType, FormChangeItemModifierType, isRareFormItem } from "./forms";
import * as held from "./held";
import { TempStatStageBoosterModifierType } from "./run-wide";
import { CritterNatureChangeModifierType, LucaralizeModifierType, TmModifierType } from "./training";

/** The one argument that says which kind is wanted, if there is such a kind. */
function getWanted<T>(pregenArgs: unknown[] | undefined, values: readonly T[]): T | undefined {
  return pregenArgs?.length === 1 ? values.find((value) => value === pregenArgs[0]) : undefined;
}

/** Draws a key by its weight, or none where all weigh nothing. */
function drawByWeight<T>(weights: Map<T, number>): T | undefined {
  let draw = randSeedInt([...weights.values()].reduce((sum, weight) => sum + weight, 0));
  return [...weights].find(([, weight]) => (draw -= weight) < 0)?.[0];
}

/** Strengthens a type that the party attacks with. */
export class AttackTypeBoosterModifierTypeGenerator extends ModifierTypeGenerator {
  constructor() {
    super((party, pregenArgs) => {
      const type = getWanted(pregenArgs, getEnumValues(CritterType)) ?? drawByWeight(countAttackTypes(party));
      return type === undefined || !AttackTypeBoosterItem[type]
        ? null
        : new held.AttackTypeBoosterModifierType(type, 20);
    });
  }
}

/** From the fourth on, attacks of one type no longer count. */
function countAttackTypes(party: Critter[]): Map<CritterType, number> {
  const counts = new Map<CritterType, number>();
  const moves = party
    .filter(takesField)
    .flatMap((critter) => critter.getMoveset().flatMap((slot) => slot?.getMove() ?? []));
  for (const { type } of moves.filter(({ category }) => category !== MoveCategory.STATUS)) {
    counts.set(type, Math.min((counts.get(type) ?? 0) + 1, 3));
  }
  return counts;
}

export class BaseStatBoosterModifierTypeGenerator extends ModifierTypeGenerator {
  constructor() {
    super((_party, pregenArgs) => {
      const stat = pregenArgs ? getWanted(pregenArgs, PERMANENT_STATS) : randSeedItem(PERMANENT_STATS);
      return stat === undefined ? null : new held.BaseStatBoosterModifierType(stat);
    });
  }
}

export class TempStatStageBoosterModifierTypeGenerator extends ModifierTypeGenerator {
  constructor() {
    super((_party, pregenArgs) => {
      const stat = getWanted(pregenArgs, TEMP_BATTLE_STATS) ?? randSeedItem(TEMP_BATTLE_STATS);
      return new TempStatStageBoosterModifierType(stat);
    });
  }
}

/** Items that only a species or two can use, for those of the party that have none yet. */
export class SpeciesStatBoosterModifierTypeGenerator extends ModifierTypeGenerator {
  constructor() {
    super((party, pregenArgs) => {
      const keys = Object.keys(speciesBoosters) as SpeciesBoosterKey[];
      const countUsers = (key: SpeciesBoosterKey): number => party.filter((critter) => needs(critter, key)).length;
      const key =
        getWanted(pregenArgs, keys) ?? drawByWeight(new Map(keys.map((wanted) => [wanted, countUsers(wanted)])));
      return key ? new held.SpeciesStatBoosterModifierType(key) : null;
    });
  }
}

function needs(critter: Critter, key: SpeciesBoosterKey): boolean {
  const { species, stats } = speciesBoosters[key];
  const hasOne = critter
    .getHeldItems()
    .some((item) => modifierClasses.is(item, "SpeciesStatBoosterModifier") && item.contains(species[0]!, stats[0]!));
  return !hasOne && isOfSpecies(critter, species);
}

/** A machine of one tier for a move that is new to somebody. */
export class TmModifierTypeGenerator extends ModifierTypeGenerator {
  constructor(tier: ModifierTier) {
    super((party, pregenArgs) => {
      const move =
        getWanted(pregenArgs, getEnumValues(MoveId)) ??
        drawItem([
          ...new Set((party.filter(takesField) as PlayerCritter[]).flatMap((critter) => getNewMoves(critter, tier))),
        ]);
      return move === undefined ? null : new TmModifierType(move);
    });
  }
}

function getNewMoves(critter: PlayerCritter, tier: ModifierTier): MoveId[] {
  const isOffered = (move: MoveId): boolean => tmPoolTiers[move] === tier && !allMoves[move]!.isUnimplemented();
  const offered = hasFixedMoves(critter) ? [] : critter.compatibleTms.filter(isOffered);
  const known = new Set([...critter.getMoveset(true).map((slot) => slot?.moveId), ...critter.getLearnableLevelMoves()]);
  return offered.filter((move) => !known.has(move));
}

const drawItem = <T>(list: T[]): T | undefined => (list.length > 0 ? randSeedItem(list) : undefined);

/** Something that makes a member evolve now. What fits several comes up more often. */
export class EvolutionItemModifierTypeGenerator extends ModifierTypeGenerator {
  constructor(isRare: boolean) {
    super((party, pregenArgs) => {
      const item =
        getWanted(pregenArgs, getEnumValues(EvolutionItem)) ??
        drawItem(party.flatMap(getEvolutionItems).filter((candidate) => candidate > 50 === isRare));
      return item === undefined ? null : new EvolutionItemModifierType(item);
    });
  }
}

/** For them, evolving is never put off. */
const ALWAYS_EVOLVING = [SpeciesId.DAWDLIN, SpeciesId.EBBIN];

function getEvolutionItems(critter: Critter): EvolutionItem[] {
  const itemsOf = (species: CritterSpecies | null, formKey: string | null): EvolutionItem[] =>
    species && (!critter.pauseEvolutions || ALWAYS_EVOLVING.includes(species.speciesId))
      ? getItemEvolutions(critter, species, formKey).map(({ item }) => item)
      : [];
  return [
    ...itemsOf(critter.species, critter.getFormKey()),
    ...itemsOf(critter.fusionSpecies, critter.getFusionFormKey()),
  ];
}

/** Something that gives a member another form. Members of one species count once. */
export class FormChangeItemModifierTypeGenerator extends ModifierTypeGenerator {
  constructor(isRare: boolean) {
    super((party, pregenArgs) => {
      const item =
        getWanted(pregenArgs, getEnumValues(FormChangeItem)) ??
        drawItem(getNewFormItems(party).filter((candidate) => isRareFormItem(candidate) === isRare));
      return item === undefined ? null : new FormChangeItemModifierType(item);
    });
  }
}

const getNewFormItems = (party: Critter[]): FormChangeItem[] =>
  [...new Set(party.flatMap(getNewTriggers))].map(({ item }) => item);

function getNewTriggers(critter: Critter): SpeciesFormChangeItemTrigger[] {
  const triggers = getFormItemTriggers(critter).filter(({ item }) => !holdsFormItem(critter, item));
  const canFuse = LUMNAR_FUSING_ITEMS.every((item) => triggers.some((trigger) => trigger.item === item));
  return canFuse ? triggers.filter(({ item }) => item !== FormChangeItem.SUNBURST_PRISM) : triggers;
}

/** Another Lucara type for the party, if the player can use any. */
export const lucaraShards = (): ModifierTypeGenerator =>
  new ModifierTypeGenerator((party, pregenArgs) => {
    const wanted = getWanted(pregenArgs, getEnumValues(CritterType));
    if (wanted !== undefined) {
      return new LucaralizeModifierType(wanted);
    }
    if (globalScene.getModifiers("LucaralizeAccessModifier").length === 0) {
      return null;
    }
    const present = new Set(party.filter(canChangeLucaraType).map((critter) => critter.getLucaraType()));
    let type: CritterType;
    do {
      type = randSeedInt(64) === 0 ? CritterType.STELLAR : randSeedInt(CritterType.STELLAR);
    } while (present.size === 1 && present.has(type));
    return new LucaralizeModifierType(type);
  });

const COMMON_BERRIES = [BerryType.SITRUS, BerryType.LUM, BerryType.LEPPA];

export const berries = (): ModifierTypeGenerator =>
  new ModifierTypeGenerator((_party, pregenArgs) => {
    const wanted = getWanted(pregenArgs, getEnumValues(BerryType));
    return new held.BerryModifierType(
      wanted ?? COMMON_BERRIES[Math.floor(randSeedInt(12) / 2)] ?? randSeedInt(8, BerryType.ENIGMA),
    );
  });

export const mints = (): ModifierTypeGenerator =>
  new ModifierTypeGenerator((_party, pregenArgs) => {
    const natures = getEnumValues(Nature);
    return new CritterNatureChangeModifierType(getWanted(pregenArgs, natures) ?? randSeedItem(natures));
  });

// What encounters give comes with its strength, or with one of 1 to 20.

export const fennockJuices = (): ModifierTypeGenerator =>
  new ModifierTypeGenerator(
    (_party, pregenArgs = [randSeedInt(20, 1)]) => new held.CritterBaseStatTotalModifierType(pregenArgs[0] as number),
  );

export const oldGateaus = (): ModifierTypeGenerator =>
  new ModifierTypeGenerator((_party, pregenArgs = [randSeedInt(20, 1), [Stat.HP, Stat.ATK, Stat.DEF]]) => {
    const [statModifier, stats] = pregenArgs as [number, Stat[]];
    return new held.CritterBaseStatFlatModifierType(statModifier, stats);
  });

export const encounterSludges = (): ModifierTypeGenerator =>
  new ModifierTypeGenerator(
    (_party, pregenArgs = [2.5]) =>
      new ModifierType("modifierType:ModifierType.MYSTERY_ENCOUNTER_BLACK_SLUDGE", "black_sludge", (type) =>
        modifierClasses.create("HealShopCostModifier", type, pregenArgs[0] as number),
      ),
  );
