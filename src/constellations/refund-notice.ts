import { addHooks } from "../battle/moments";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { guarded } from "../core/guarded";
import { beforeTimeout } from "../core/platform/timeout";
import { playProgram } from "../core/play-program";
import { loadLateTexts, t } from "../core/text/i18n";
import { getCritterSpecies } from "../data/species/all-species";
import { type ConstellationRefundNotice, migrateGenericExclusiveConstellations } from "./refunds";

// Every save that was loaded comes by the title before anybody looks at a constellation.
addHooks("nodes", { titleReached: refundConstellations });

/** Tells the player of stones given back. */
async function refundConstellations(): Promise<void> {
  const data = globalScene.gameData.initPtSoudacheData();
  // Only older saves name generic nodes. Which of them belong to a series is known once the series are there.
  if (!Object.values(data.constellationModes).some((modes) => Object.values(modes).includes("generic"))) {
    return;
  }
  await beforeTimeout(playProgram()).catch((error: unknown) =>
    console.warn("[命座补偿] 迁移失败（不影响进入游戏）:", error),
  );
  const migrate = (): ConstellationRefundNotice[] => migrateGenericExclusiveConstellations(data);
  const notices = guarded("[命座补偿] 迁移失败（不影响进入游戏）:", migrate, []);
  if (notices.length === 0) {
    return;
  }
  await loadLateTexts("constellations");
  const { ui, gameData } = globalScene;
  const total = notices.reduce((sum, { refundedStones }) => sum + refundedStones, 0);
  const lines = [
    t("constellations/nodes:refund.title"),
    t("constellations/nodes:refund.reason"),
    ...notices.map(({ rootSpeciesId, keptLevel, refundedStones }) =>
      t("constellations/nodes:refund.line", {
        name: getCritterSpecies(rootSpeciesId)?.name,
        level: keptLevel,
        stones: refundedStones,
      }),
    ),
    t("constellations/nodes:refund.total", { total }),
  ];
  await ui.setMode(UiMode.MESSAGE);
  // The box holds two lines.
  await ui.showTextPromise(lines.join("$"));
  ui.clearText();
  gameData.saveSystem().catch((error: unknown) => console.warn("[命座补偿] 落盘失败（下次启动会重新结算）:", error));
}
