import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { getCritterSpecies } from "../data/species/all-species";
import { takePendingConstellationRefundNotices } from "./refunds";

/** Tells the player of the stones that loading the save has given back. */
export async function tellConstellationRefunds(): Promise<void> {
  const notices = takePendingConstellationRefundNotices();
  if (notices.length === 0) {
    return;
  }
  const { ui, gameData } = globalScene;
  const total = notices.reduce((sum, { refundedStones }) => sum + refundedStones, 0);
  const lines = [
    "命座补偿",
    "「通用」命座已下线，以下灵兽原先点过的通用命座按无效处理：",
    ...notices.map(
      ({ rootSpeciesId, keptLevel, refundedStones }) =>
        `· ${getCritterSpecies(rootSpeciesId)?.name}：命之座重置为 ${keptLevel} 命，退还 ${refundedStones} 颗觉醒石`,
    ),
    `共退还 ${total} 颗觉醒石，已存入库存。`,
  ];
  await ui.setMode(UiMode.MESSAGE);
  await ui.showTextPromise(lines.join("\n"));
  ui.clearText();
  gameData.saveSystem().catch((error: unknown) => console.error("[命座补偿] 落盘失败（下次启动会重新结算）:", error));
}
