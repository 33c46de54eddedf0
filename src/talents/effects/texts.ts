import type { TOptions } from "i18next";
import { debugLog } from "../../core/debug-log";
import { globalScene } from "../../core/global-scene";
import { i18n } from "../../core/text/i18n";
import { loadTalents } from "../initialize";
import { getTalentManager } from "../manager";
import { safeT } from "../texts";
import { canCritterActivateTalentRelease, RELEASE_ITEM } from "./release";

/** Before every wave. A run in which no talent can act or awaken never fetches their texts. */
export async function loadTalentBattleTexts(): Promise<void> {
  if (
    getTalentManager().getAcquiredTalents().size > 0 ||
    globalScene.currentBattle?.guardianBoss ||
    globalScene.findModifier(({ type }) => type.id === RELEASE_ITEM) ||
    globalScene.getPlayerParty().some(canCritterActivateTalentRelease)
  ) {
    await loadTalents();
  }
}

/** Not yet between the finding of a first release item and the next wave. */
export const areBattleTextsLoaded = (): boolean => i18n.exists("talentBattle:signs.0");

export const battleText = (key: string, values?: TOptions): string => safeT(`talentBattle:${key}`, key, values);

export function announce(key: string, values?: TOptions): void {
  if (areBattleTextsLoaded()) {
    globalScene.queueMessage(battleText(key, values));
  }
}

export const logTalent = (tag: string, line: string): void => debugLog("talent", `[${tag}] ${line}`);
