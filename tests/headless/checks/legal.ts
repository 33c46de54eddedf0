import { isDeepStrictEqual } from "node:util";
import type { BattleScene } from "../../../src/battle/battle-scene";
import { MoveId } from "../../../src/core/enums/move-id";
import { PERMANENT_STATS } from "../../../src/core/rules/stats";
import type { Critter } from "../../../src/field/critter";
import { dropLooseEnds } from "../../../src/field/critter/moveset/begun-moves";
import { CritterData } from "../../../src/save/critter-data";

const isWithin = (value: number, least: number, most: number): boolean =>
  Number.isInteger(value) && value >= least && value <= most;

/**
 * When the player is asked, everybody is in a legal state, and whoever has a place on the field stands there. Whom an
 * evolution has left behind since the turn began, when these were the party's members, comes with the next one.
 */
export function checkField(scene: BattleScene, members: readonly Critter[] = scene.getPlayerParty()): void {
  const placed = new Set(scene.getField());
  for (const critter of [...scene.getPlayerParty(), ...scene.getEnemyParty()]) {
    checkLegal(critter);
    if (critter.isOnField() && !placed.has(critter)) {
      throw new Error(`${critter.name} stands on the field without a place`);
    }
    const mayBeAway = critter.isPlayer() ? !members.includes(critter) : !critter.hasTrainer();
    if (placed.has(critter) && !critter.isOnField() && critter.isAllowedInBattle() && !mayBeAway) {
      throw new Error(`${critter.name} has a place on the field and is not there`);
    }
    if (critter.isOnField() && critter.isFainted()) {
      throw new Error(`${critter.name} has no HP left and is still on the field`);
    }
  }
}

/** Fails when a creature is in a state that no rule may leave it in. */
export function checkLegal(critter: Critter): void {
  const { name, hp, summonData } = critter;
  const faults = [
    !isWithin(hp, 0, critter.getMaxHp()) && `${hp} of ${critter.getMaxHp()} HP`,
    !PERMANENT_STATS.every((stat) => critter.getStat(stat, false) >= 1) && `the stats ${critter.getStats(false)}`,
    summonData?.statStages.some((stage) => !isWithin(stage, -6, 6)) && `the stages ${summonData.statStages}`,
    critter.getMoveset().some((slot) => slot && !(slot.getMove() && slot.ppUsed >= 0)) && "a broken move",
    critter.getTypes().length === 0 && "no type",
    critter.isOnField() && getLooseEnd(critter),
  ].filter(Boolean);
  if (faults.length > 0) {
    throw new Error(`${name} has ${faults.join(" and ")}`);
  }
}

/** Only whoever is in the middle of a move has more to do, and bears the marks of it. */
function getLooseEnd({ summonData }: Critter): string | undefined {
  const { moveQueue = [], tags = [] } = summonData ?? {};
  const sound = { moveQueue, tags };
  dropLooseEnds(sound);
  const begun = moveQueue.filter((entry) => !sound.moveQueue.includes(entry)).map(({ move }) => MoveId[move]);
  const marks = tags.filter((tag) => !sound.tags.includes(tag)).map(({ tagType }) => tagType);
  return begun.length + marks.length > 0 ? `begun ${begun} and is marked by ${marks}` : undefined;
}

/** What a load makes anew, whatever was stored. */
const NOT_READ = new Set(["fusionCustomCritterData", "burnStacks"]);

/** Fails when reading a creature's record takes something sound for damage. */
export function checkRecord(critter: Critter): void {
  const stored = JSON.parse(JSON.stringify(new CritterData(critter))) as CritterData;
  const read = new CritterData(stored);
  const write = (value: unknown): string =>
    JSON.stringify(value, (key, inner) => (NOT_READ.has(key) ? undefined : inner));
  for (const key of Object.keys(stored) as (keyof CritterData)[]) {
    const [before, after] = [stored, read].map((data): unknown => JSON.parse(write([data[key]])));
    if (!NOT_READ.has(key) && !isDeepStrictEqual(before, after)) {
      throw new Error(`${critter.name}'s ${key} was ${write(stored[key])} and is read as ${write(read[key])}`);
    }
  }
}
