import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { loadLateTexts, t } from "../core/text/i18n";
import { getCritterSpecies } from "../data/species/all-species";
import { takePendingConstellationRefundNotices } from "./refunds";

/** Tells the player of the stones that loading the save has given back. */
export async function tellConstellationRefunds(): Promise<void> {
  const notices = takePendingConstellationRefundNotices();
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
