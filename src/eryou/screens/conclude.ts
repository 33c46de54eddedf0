import { globalScene } from "../../core/global-scene";
import type { EryouActionResult } from "../result";

/** What was done is heard and saved; a refusal is only heard. */
export function concludeAction({ ok }: EryouActionResult): void {
  if (ok) {
    globalScene.ui.playSelect();
    void globalScene.gameData.saveSystem();
  } else {
    globalScene.ui.playError();
  }
}
