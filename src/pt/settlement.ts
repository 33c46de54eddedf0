import { globalScene } from "../core/global-scene";
import type { PlayerCritter } from "../field/player-critter";
import type { GameData } from "../save/game-data";
import { UNLIMITED_USES } from "./records";

/** The end of a PT run: the insured get their use back however it ends, the stones come home only from a success. */
export function settlePtSoudacheInventory(gameData: GameData, party: PlayerCritter[], isSuccess: boolean): void {
  if (!globalScene.gameMode.earnsPt) {
    return;
  }
  const { critterInventory } = gameData.initPtSoudacheData();
  const insured = party.filter((member) => isInsured(member) && hasLimitedUses(gameData, member));
  for (const root of new Set(insured.map(({ species }) => species.getRootSpeciesId()))) {
    const line = insured.filter(({ species }) => species.getRootSpeciesId() === root);
    const total = (critterInventory[root] = (critterInventory[root] ?? 0) + line.length);
    console.log(`[PT搜打撤] 保险锁效果：${line[0]!.species.name} 增加使用次数 ×${line.length}（当前库存: ${total}）`);
  }
  if (isSuccess) {
    bankStones(gameData, "[PT搜打撤]");
  }
}

export function carryOutAwakeningStones(gameData: GameData): void {
  if (globalScene.gameMode.paysStones) {
    bankStones(gameData, "[Qorva]");
  }
}

export const isInsured = (member: PlayerCritter): boolean =>
  member.getHeldItems().some(({ type }) => type.id === "BAOXIAN");

/** A guest was not lent, and has no uses. */
export const hasLimitedUses = (gameData: GameData, { species, customCritterData }: PlayerCritter): boolean =>
  !customCritterData.isGuest &&
  gameData.initPtSoudacheData().critterInventory[species.getRootSpeciesId()] !== UNLIMITED_USES;

/** How many of an item the player has. */
export const countItems = (id: string): number =>
  globalScene.findModifiers(({ type }) => type.id === id).reduce((sum, item) => sum + item.getStackCount(), 0);

function bankStones(gameData: GameData, logTag: string): void {
  const count = countItems("JUEXING");
  if (count > 0) {
    const total = (gameData.initPtSoudacheData().juexingStoneCount += count);
    console.log(`${logTag} 带出觉醒石 x${count}，当前库存 ${total}`);
  }
}
