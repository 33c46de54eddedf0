import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import type { EryouRun, EryouSession } from "../../run/eryou-run";
import { mayPlayOn } from "../../save/out-of-date";
import { grantEryouRewards } from "../rewards/grant";
import { type EryouRewardItem, takeEryouRewardWarnings } from "../rewards/items";
import { rollEryouRewards } from "../rewards/roll";
import type { EryouRewardScreenConfig } from "../rewards/screen-config";
import { eryouSessionLabel } from "../run/labels";
import { eryouRepeatRun, unlockedLevelOf } from "../run/requests";
import { isRunRewarded } from "../save/session";

const ATTEMPTS = 2;
const REMEMBERED_RUNS = 64;

/** The runs whose rewards this page has shown, the latest last. */
let finalizedEryouRewardIds: string[] = [];

type Outcome = Pick<EryouRewardScreenConfig, "items" | "firstClear" | "unlockText" | "warnings">;

/**
 * Pays a cleared Eryou run and asks what comes next. The victory has queued the run's end right behind it, which finds the
 * answer with the run.
 */
export class EryouRewardPhase extends Phase {
  override start(): void {
    const session = globalScene.eryouSession;
    if (!session || finalizedEryouRewardIds.includes(session.rewardId!)) {
      this.end();
    } else {
      this.endAfter(settle(session));
    }
  }
}
phases.register("EryouRewardPhase", EryouRewardPhase);

async function settle(session: EryouSession): Promise<void> {
  if (!(await mayPlayOn())) {
    return;
  }
  const outcome = await pay(session);
  if (!outcome) {
    return finishToTitle();
  }
  finalizedEryouRewardIds = [...finalizedEryouRewardIds, session.rewardId!].slice(-REMEMBERED_RUNS);
  globalScene.run.nextEryouRun = await askForNextRun(session, outcome);
}

/** Null when nothing could be booked. */
async function pay(session: EryouSession): Promise<Outcome | null> {
  const data = globalScene.gameData.getEryouData();
  if (isRunRewarded(data, session)) {
    return { items: [], firstClear: false, warnings: [t("eryou/runs:clear.paidBefore")] };
  }
  const items = rollEryouRewards(session);
  const before = unlockedLevelOf(data, session);
  const firstClear = await grantOrGiveUp(session, items);
  if (firstClear === null) {
    return null;
  }
  const level = unlockedLevelOf(data, session);
  const unlockText = level > before ? t(`eryou/runs:clear.unlocked.${session.kind}`, { level }) : undefined;
  return { items, firstClear, unlockText, warnings: takeEryouRewardWarnings() };
}

/** Each attempt books the same items. */
async function grantOrGiveUp(session: EryouSession, items: EryouRewardItem[]): Promise<boolean | null> {
  const { ui } = globalScene;
  for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
    try {
      return await grantEryouRewards(session, items);
    } catch (error) {
      await ui.setMode(UiMode.MESSAGE);
      await ui.showTextPromise(t(`eryou/runs:clear.${attempt < ATTEMPTS ? "retry" : "giveUp"}`, { error: `${error}` }));
    }
  }
  return null;
}

function askForNextRun(session: EryouSession, outcome: Outcome): Promise<EryouRun | null> {
  const data = globalScene.gameData.getEryouData();
  const [again, next] = [eryouRepeatRun(data, session), eryouRepeatRun(data, session, true)];
  console.log("[ERYOU] 奖励弹窗动作:", { again, next, session, unlocked: unlockedLevelOf(data, session) });
  return new Promise((resolve) => {
    const config: EryouRewardScreenConfig = {
      ...outcome,
      title: t("eryou/runs:clear.title", { place: eryouSessionLabel(session) }),
      onClose: () => resolve(null),
      onRetry: again ? () => resolve(again) : undefined,
      onNext: next ? () => resolve(next) : undefined,
      nextLabel: t(`eryou/runs:clear.next.${session.kind}`),
    };
    globalScene.ui.clearText();
    void globalScene.ui.setOverlayMode(UiMode.ERYOU_REWARD, config);
  });
}

/** Past the run's end, which would empty the slot: that still holds the last wave, to be won again. */
async function finishToTitle(): Promise<void> {
  await globalScene.ui.showTextPromise(t("eryou/runs:clear.slotKept"));
  globalScene.clearPhaseQueue();
  globalScene.reset();
  globalScene.pushPhase(phases.create("TitlePhase"));
}

declare module "../../core/phase" {
  interface PhaseClasses {
    EryouRewardPhase: typeof EryouRewardPhase;
  }
}
