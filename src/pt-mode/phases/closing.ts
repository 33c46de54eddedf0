import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { wait } from "../../core/rendering/tween";
import { t } from "../../core/text/i18n";
import { dismissGuests, fadeAway, FADE_MS, PAUSE_MS, tellOutcome } from "../../run/phases/game-over-phase";
import { awardPartyRibbons, countVictory } from "../../run/settlement/victory";
import { endPtRun, getPay, getPayout } from "../end";
import { tell } from "../questions";
import { askSaveUsage } from "../usage-save";

const EARNINGS_MS = 2000;

/** All is booked and the slot cleared before the screen fades. There is no end card. */
export async function closePtRun(isVictory: boolean, isNewClear: Promise<boolean>): Promise<void> {
  let hasVoucher = false;
  if (isVictory) {
    await askSaveUsage("victory");
    hasVoucher = bookVictory(await isNewClear);
  }
  const ended = isVictory ? endPtRun("won", globalScene.ptSoudacheEarned) : endPtRun("lost", 0);
  // What is told holds up no booking.
  const told = tellOutcome(isVictory).then(() => tellEarnings(isVictory));
  await Promise.all([ended, told, wait(PAUSE_MS)]);
  await fadeAway(isVictory ? FADE_MS.victory : FADE_MS.defeat);
  if (hasVoucher) {
    globalScene.unshiftPhase(phases.create("RunEndRewardPhase", "VOUCHER_PREMIUM"));
  }
}

/** A lost run forfeits what it has earned. */
async function tellEarnings(isVictory: boolean): Promise<void> {
  const earned = globalScene.ptSoudacheEarned;
  const count = isVictory ? getPay(earned) : earned;
  if (count > 0) {
    await tell(t(isVictory ? "battle:ptRunClear" : "partyUiHandler:ptSoudacheDeathPenalty", { count }), EARNINGS_MS);
  }
}

/** Answers whether it has brought a premium voucher. Its ribbons bring none. */
function bookVictory(isNewClear: boolean): boolean {
  // The run's record still names the trainer.
  globalScene.currentBattle!.trainer?.setVisible(false);
  dismissGuests();
  globalScene.ptSoudacheEarned = getPayout(globalScene.ptSoudacheEarned);
  awardPartyRibbons();
  return countVictory(isNewClear);
}
