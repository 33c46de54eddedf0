/*
 * Builds enemies that mirror the player's party: creatures one place at a time, then their held
 * items in a separate pass. A creature goes through a save record, which is altered before the
 * scene builds the enemy from it. Items are matched by place and need the copies' ids, so
 * copyPlayerItems has to run after the copies are in the enemy party.
 */
import { SpeciesId } from "../../core/enums/species-id";
import { TrainerSlot } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { getLevelTotalExp } from "../../core/rules/growth";
import { getCritterSpecies } from "../../data/species/all-species";
import type { Critter } from "../../field/critter";
import type { EnemyCritter } from "../../field/enemy-critter";
import { CritterData } from "../../save/critter-data";
import type { PartyMemberFunc } from "../trainer-config";

const MORE_LEVELS = 5;

/** Each place faces the player with his own creature of that place, a little stronger. */
export function getCopyPlayerPartyMemberFunc(trainerSlot = TrainerSlot.TRAINER, verbose = false): PartyMemberFunc {
  return (level) => {
    const party = globalScene.getPlayerParty();
    // The number of enemies already present is the place to fill. Against a party of three,
    // enemies 0, 1 and 2 copy their own places and a fourth copies index 2 again.
    const index = Math.min(globalScene.getEnemyParty().length, party.length - 1);
    const source = party[index] ?? party.at(-1);
    return source
      ? copyPlayerCritterToEnemy(source, source.level + MORE_LEVELS, trainerSlot, verbose)
      : globalScene.addEnemyCritter(getCritterSpecies(SpeciesId.TOVEL)!, level, trainerSlot);
  };
}

/** A wounded creature is copied as it is, a fainted one as if it had never fallen. */
export function copyPlayerCritterToEnemy(
  source: Critter,
  level: number,
  trainerSlot: TrainerSlot,
  verbose = false,
): EnemyCritter {
  const record = new CritterData(source);
  // Only the record changes, so the player's creature keeps its level and experience.
  record.level = level;
  record.exp = getLevelTotalExp(level, source.species.growthRate);
  if (source.isFainted()) {
    record.status = null;
  }
  const copy = globalScene.addEnemyCritter(source.species, level, trainerSlot, { dataSource: record });
  if (verbose) {
    copy.calculateStats();
  }
  // Done after the stats are recalculated, so that the hp matches the final maximum.
  if (source.isFainted()) {
    copy.hp = copy.getMaxHp();
  }
  if (verbose) {
    console.log(`[PT250关] ${copy.name} 等级:${level}, HP:${copy.hp}/${copy.getMaxHp()}`);
    console.log(`[PT250关] IV: [${copy.ivs.join(", ")}] (复制自玩家)`);
    console.log("[PT250关] 完全镜像对战，仅等级+5");
  }
  takeAbilities(copy, source);
  return copy;
}

/** What each copy holds is what its original holds. */
export async function copyPlayerItems(): Promise<void> {
  globalScene.clearEnemyHeldItemModifiers();
  const party = globalScene.getPlayerParty();
  for (const [index, copy] of globalScene.getEnemyParty().entries()) {
    for (const item of party[index]?.getHeldItems() ?? []) {
      // Cloned because the new owner's id is written to it, and the player's item must keep its
      // own.
      const same = item.clone();
      same.critterId = copy.id;
      await globalScene.addEnemyModifier(same, { ignoreUpdate: true, instant: true });
    }
  }
  globalScene.updateModifiers(false);
}

/** The mode may have given the copy passives of its own. */
function takeAbilities(copy: EnemyCritter, source: Critter): void {
  copy.abilityIndex = source.abilityIndex;
  copy.passive = source.passive;
  const { passive, triplePassives } = source.customCritterData;
  if (passive !== undefined && passive !== -1) {
    copy.customCritterData.passive = passive;
  }
  copy.customCritterData.triplePassives = triplePassives && [...triplePassives];
}
