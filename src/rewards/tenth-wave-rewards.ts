import type { GameMode } from "../run/game-mode";

/** What each tenth wave gives in place of a choice, by the items' ids. */
export function rewardsOfTenthWave(gameMode: GameMode, waveIndex: number, offsetGym: boolean): string[] {
  if (gameMode.isPtTalentMode) {
    return [];
  }
  if (gameMode.isDaily) {
    return ["EXP_CHARM", ...(waveIndex > 10 && !gameMode.isWaveFinal(waveIndex) ? ["GOLDEN_SNAREBALL"] : [])];
  }
  const rewards: string[] = [];
  if (gameMode.isEndless && waveIndex === 10) {
    rewards.push("EXP_SHARE");
  }
  const isSuperWave = waveIndex % 30 === (gameMode.isEndless ? 10 : offsetGym ? 0 : 20);
  if (waveIndex <= 750 && (waveIndex <= 500 || isSuperWave)) {
    rewards.push(isSuperWave && waveIndex <= 250 ? "SUPER_EXP_CHARM" : "EXP_CHARM");
  }
  if (waveIndex <= 150 && waveIndex % 50 === 0) {
    rewards.push("GOLDEN_SNAREBALL");
  }
  if (gameMode.isEndless && waveIndex % 50 === 0) {
    rewards.push(waveIndex % 250 === 0 ? "VOUCHER_PREMIUM" : "VOUCHER_PLUS");
  }
  return rewards;
}
