import { TextStyle } from "../../../core/enums/text-style";
import { Stat } from "../../../core/enums/creature";
import { PERMANENT_STATS } from "../../../core/rules/stats";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { getTextColor } from "../../../ui/text/styles";
import { CritterPhase } from "../bases/critter-phase";

const LABEL = "icon_stat_label";
const BEST = 31;

/** Shows at what an enemy is better than all of its kind before. */
export class ScanIvsPhase extends CritterPhase {
  override start(): void {
    globalScene.getEnemyField().forEach(markBetterStats);
    if (globalScene.hideIvs) {
      this.end();
      return;
    }
    this.endAfter(this.#offer(this.getCritter()!));
  }

  async #offer(critter: Critter): Promise<void> {
    const { ui } = globalScene;
    const critterName = getCritterNameWithAffix(critter);
    await ui.showTextPromise(t("battle:ivScannerUseQuestion", { critterName }), 0, false);
    const isWanted = await new Promise<boolean>((resolve) => {
      void ui.setMode(UiMode.CONFIRM, { yes: () => resolve(true), no: () => resolve(false) });
    });
    await ui.setMode(UiMode.MESSAGE);
    ui.clearText();
    if (isWanted) {
      await ui.getMessageHandler().promptIvs(critter.id, critter.ivs);
    }
  }
}
phases.register("ScanIvsPhase", ScanIvsPhase);

function markBetterStats(enemy: EnemyCritter): void {
  const known = globalScene.gameData.bestiaryData[enemy.species.getRootSpeciesId()]!.ivs;
  const labels = enemy.getBattleInfo()?.getStatsValueContainer().list as Phaser.GameObjects.Image[] | undefined;
  for (const label of labels?.filter(({ name }) => name.includes(LABEL)) ?? []) {
    label.setVisible(true);
    const stat = PERMANENT_STATS.find((entry) => Stat[entry] === label.frame.name);
    if (stat !== undefined && enemy.ivs[stat]! > known[stat]!) {
      const style = enemy.ivs[stat] === BEST ? TextStyle.PERFECT_IV : TextStyle.SUMMARY_GREEN;
      label.setTint(Number.parseInt(getTextColor(style, false, globalScene.uiTheme).slice(1), 16));
    }
  }
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    ScanIvsPhase: typeof ScanIvsPhase;
  }
}
