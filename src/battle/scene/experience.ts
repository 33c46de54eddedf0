import { BattleType } from "../../core/enums/battle";
import { MysteryEncounterMode } from "../../core/enums/encounter";
import { Overrides } from "../../core/overrides";
import { type PhaseOf, phases } from "../../core/phase";
import { BATTLE_FRIENDSHIP_GAIN } from "../../data/starters/starter-costs";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { PlayerCritter } from "../../field/player-critter";
import { modifierClasses, type ModifierName } from "../../items/modifier";
import type { BattleScene } from "../battle-scene";
import { ask } from "../moments";

export function getMaxExpLevel(scene: BattleScene, ignoreLevelCap: boolean): number {
  if (Overrides.LEVEL_CAP_OVERRIDE > 0) {
    return Overrides.LEVEL_CAP_OVERRIDE;
  }
  if (scene.gameMode.levelCaps && !ignoreLevelCap) {
    return scene.gameMode.levelCaps.party;
  }
  if (ignoreLevelCap || Overrides.LEVEL_CAP_OVERRIDE < 0) {
    return Number.MAX_SAFE_INTEGER;
  }
  const lastWaveOfTen = Math.ceil((scene.currentBattle?.waveIndex ?? 1) / 10) * 10;
  const wave = scene.gameMode.getWaveForDifficulty(lastWaveOfTen);
  const cap = (1 + wave / 2 + (wave / 25) ** 2) * 1.2;
  return Math.ceil(cap / 2) * 2 + 2;
}

/** Shares the experience of a defeated enemy among the party and queues what shows it. */
export function applyPartyExp(
  scene: BattleScene,
  expValue: number,
  defeated: boolean,
  participants: Set<number>,
  useWaveIndexMultiplier: boolean,
): void {
  if (participants.size === 0) {
    return;
  }
  const value = expValueOfWave(scene, expValue, useWaveIndexMultiplier);
  const maxLevel = scene.getMaxExpLevel();
  const living = scene.getPlayerParty().filter((critter) => critter.hp > 0);
  const shares: { critter: PlayerCritter; exp: number }[] = [];
  for (const critter of living) {
    const participated = participants.has(critter.id);
    if (participated && defeated) {
      critter.addFriendship(BATTLE_FRIENDSHIP_GAIN);
      growIncrementingItem(scene, critter);
    }
    if (critter.level < maxLevel) {
      shares.push({ critter, exp: expOf(scene, critter, value, participated, participants.size) });
    }
  }
  balance(scene, shares);
  for (const { critter, exp } of shares) {
    if (exp) {
      giveExp(scene, critter, exp);
    }
  }
}

/** What several victories of one moment bring is told at once: it comes behind them all. */
function giveExp(scene: BattleScene, critter: PlayerCritter, exp: number): void {
  const slot = scene.getPlayerParty().indexOf(critter);
  const name = critter.isOnField() ? "ExpPhase" : "ShowPartyExpBarPhase";
  const waiting = scene.findPhase<PhaseOf<typeof name>>(
    (phase) => phases.is(phase, name) && phase.getPlayerCritter() === critter,
  );
  if (waiting) {
    waiting.addExp(exp);
  } else {
    scene.prependToPhase(phases.create(name, slot, exp), "AftermathPhase");
  }
}

function expValueOfWave(scene: BattleScene, expValue: number, useWaveIndexMultiplier: boolean): number {
  const battle = scene.currentBattle!;
  const encounter = battle.isBattleMysteryEncounter() ? battle.mysteryEncounter : undefined;
  const isTrainer =
    battle.battleType === BattleType.TRAINER || encounter?.encounterMode === MysteryEncounterMode.TRAINER_BATTLE;
  const value = useWaveIndexMultiplier ? Math.floor((expValue * battle.waveIndex) / 5 + 1) : expValue;
  const worth = value * (isTrainer ? 1.5 : 1) * (encounter?.expMultiplier ?? 1);
  return isTrainer || encounter ? Math.floor(worth) : worth;
}

function growIncrementingItem(scene: BattleScene, critter: PlayerCritter): void {
  const item = critter.getActiveItem("CritterIncrementingStatModifier");
  if (item && item.getStackCount() < item.getMaxStackCount()) {
    item.stackCount++;
    scene.updateModifiers(true, { instant: true });
    void critter.updateInfo();
  }
}

function expOf(
  scene: BattleScene,
  critter: PlayerCritter,
  value: number,
  participated: boolean,
  count: number,
): number {
  const share = shareOf(scene, participated, count) * (critter.mirevax ? 1.5 : 1);
  const exp = value * (share && (Overrides.XP_MULTIPLIER_OVERRIDE ?? share));
  return Math.floor(ask("experience", { critter }, exp));
}

function shareOf(scene: BattleScene, participated: boolean, count: number): number {
  if (!participated) {
    return (0.2 * stacksOf(scene, "ExpShareModifier")) / count;
  }
  return 1 / count + (count > 1 ? 0.2 * stacksOf(scene, "MultipleParticipantExpBonusModifier") : 0);
}

/** Moves the experience towards the members of no more than average level. */
function balance(scene: BattleScene, shares: { critter: PlayerCritter; exp: number }[]): void {
  const strength = 0.2 * stacksOf(scene, "ExpBalanceModifier");
  if (strength === 0 || shares.length === 0) {
    return;
  }
  const meanLevel = Math.floor(shares.reduce((sum, { critter }) => sum + critter.level, 0) / shares.length);
  const total = shares.reduce((sum, { exp }) => sum + exp, 0);
  const receivers = shares.filter(({ critter }) => critter.level <= meanLevel);
  const target = Math.floor(total / receivers.length);
  for (const share of shares) {
    share.exp += ((receivers.includes(share) ? target : 0) - share.exp) * strength;
  }
}

const stacksOf = (scene: BattleScene, name: ModifierName): number =>
  scene.findModifier((modifier) => modifierClasses.is(modifier, name))?.getStackCount() ?? 0;

export function addFaintedEnemyScore(scene: BattleScene, enemy: EnemyCritter): void {
  const ivs = enemy.ivs.reduce((sum, iv) => sum + iv, 0);
  let score = enemy.getSpeciesForm().getBaseExp() * (enemy.level / scene.getMaxExpLevel()) * ((ivs / 93) * 0.2 + 0.8);
  for (const item of enemy.getHeldItems()) {
    score *= item.getScoreMultiplier();
  }
  if (enemy.isBoss()) {
    score *= Math.sqrt(enemy.bossSegments);
  }
  scene.currentBattle!.battleScore += Math.ceil(score);
}
