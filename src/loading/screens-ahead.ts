import type { BattleScene } from "../battle/battle-scene";
import { UiMode } from "../core/enums/ui-mode";
import { playProgramSometime } from "../core/play-program";
import { drawTextsAhead } from "../core/rendering/late-text-drawing";
import { makeTablePart } from "../core/tables";
import { buildHandler } from "../ui/root/handlers";
import { untilIdle, untilPlayerIsAsked, untilPlayerThinks } from "./thinking-time";

const FROM_TITLE = [UiMode.STARTER_SELECT, UiMode.SETTINGS, UiMode.MENU, UiMode.BESTIARY];
const FROM_BATTLE = [UiMode.FIGHT, UiMode.PARTY, UiMode.MODIFIER_SELECT];

/** Builds the likeliest screens while the player thinks, so that the press that opens one need not wait for it. */
export async function buildScreensAhead(scene: BattleScene): Promise<void> {
  if (!scene.sys.renderer) {
    return;
  }
  const { ui } = scene;
  const build = async (modes: UiMode[]): Promise<void> => {
    for (const mode of modes) {
      await untilIdle();
      // The display may have been built anew meanwhile.
      if (scene.ui === ui && !ui.builtHandlers.has(mode)) {
        const before = new Set(ui.list);
        buildHandler(ui, mode);
        const added = ui.list.filter((object) => !before.has(object));
        await untilIdle();
        added.filter((object) => object.scene).forEach(drawTextsAhead);
      }
    }
  };
  void untilPlayerThinks(scene).then(() => build(FROM_BATTLE));
  await untilPlayerIsAsked(scene);
  await playProgramSometime();
  await makeTables();
  while (scene.ui === ui && ui.getMode() !== UiMode.TITLE) {
    await untilIdle();
  }
  await build(FROM_TITLE);
}

/** Whoever reads a table sooner finds it complete all the same, but waits for it. */
async function makeTables(): Promise<void> {
  do {
    await untilIdle();
  } while (makeTablePart());
}
