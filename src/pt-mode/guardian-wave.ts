import { handOutItems } from "../battle/phases/wave/wave-enemies";
import { debugLog } from "../core/debug-log";
import { MoveId } from "../core/enums/move-id";
import { SpeciesId } from "../core/enums/species-id";
import { TrainerSlot } from "../core/enums/trainer";
import { globalScene } from "../core/global-scene";
import { Overrides } from "../core/overrides";
import { phases } from "../core/phase";
import { randSeedItem } from "../core/random";
import { t } from "../core/text/i18n";
import { getCritterSpecies } from "../data/species/all-species";
import type { EnemyCritter } from "../field/enemy-critter";
import { getEnemyTalentManager } from "../talents/sides";
import { buildGuardianTalentIds } from "./guardians";

// A guardian's wave: how it comes, with what, and what its defeat brings.

export function makeGuardian(level: number): EnemyCritter | undefined {
  const guardian = globalScene.currentBattle!.guardianBoss;
  if (!guardian) {
    return undefined;
  }
  const id = (Overrides.GUARDIAN_SPECIES_OVERRIDE || randSeedItem(guardian.speciesPool)) as SpeciesId;
  giveTalents(id);
  const enemy = globalScene.addEnemyCritter(getCritterSpecies(id)!, level, TrainerSlot.NONE, { isBoss: true });
  enemy.setBoss(true, guardian.segments);
  if (id === SpeciesId.AMOREL && !enemy.getMoveset().some((move) => move?.moveId === MoveId.REST)) {
    enemy.setMove(Math.max(enemy.moveset.length - 1, 0), MoveId.REST);
  }
  return enemy;
}

/** With draws of their own: they are not saved, and must come out the same after a load. */
function giveTalents(species: SpeciesId): void {
  const { guardianBoss, waveIndex } = globalScene.currentBattle!;
  globalScene.executeWithSeedOffset(
    () => getEnemyTalentManager().setTalents(buildGuardianTalentIds(guardianBoss!, species)),
    waveIndex,
  );
}

/** Loading has worked out its stats without its talents. */
export function restoreGuardian(enemy: EnemyCritter): void {
  if (globalScene.currentBattle!.guardianBoss) {
    const { hp } = enemy;
    giveTalents(enemy.species.speciesId);
    enemy.calculateStats();
    enemy.hp = Math.min(hp, enemy.getMaxHp());
  }
}

export function equipGuardian(): void {
  const guardian = globalScene.currentBattle!.guardianBoss;
  if (guardian) {
    globalScene.clearEnemyHeldItemModifiers();
    const most = Math.max(...globalScene.getPlayerParty().map((critter) => critter.getHeldItems().length));
    handOutItems(most + guardian.itemBonus);
  }
}

/** Its defeat pays, and the player may leave with it. */
export function payForGuardian(): void {
  const guardian = globalScene.currentBattle!.guardianBoss;
  if (!guardian) {
    return;
  }
  const { rewardPt } = guardian;
  globalScene.ptSoudacheEarned += rewardPt;
  globalScene.updatePtText();
  globalScene.queueMessage(t("ptMode:guardian.beaten", { reward: rewardPt }), { prompt: true });
  debugLog("pt", `[守门员] 击败守门员！本局PT +${rewardPt}，当前累计: ${globalScene.ptSoudacheEarned}`);
  globalScene.pushPhase(phases.create("PtSoudacheRetreatPhase"));
}

/** Nobody's run ends at a guardian. */
export function surviveGuardian(): boolean {
  const isHere = !!globalScene.gameMode.isPtSoudache && !!globalScene.currentBattle!.guardianBoss;
  if (isHere) {
    // Where the guardian falls as well, the victory comes first.
    globalScene.appendToPhase(phases.create("GuardianAftermathPhase"), "AftermathPhase");
  }
  return isHere;
}
