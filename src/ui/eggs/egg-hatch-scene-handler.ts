import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { registerScreen } from "../screens";
import { UiHandler } from "../ui-handler";

/** The stage on which eggs hatch. It lies under the battle's message box, which tells what happens. */
export class EggHatchSceneHandler extends UiHandler {
  eggHatchContainer!: Phaser.GameObjects.Container;
  readonly eventTarget = new EventTarget();

  override setup(): void {
    const { anims, fieldUI, scaledCanvas } = globalScene;
    this.eggHatchContainer = globalScene.add.container(0, -scaledCanvas.height).setName("egg-hatch");
    fieldUI.add(this.eggHatchContainer);
    if (!anims.exists("egg_lightrays")) {
      const frames = anims.generateFrameNames("egg_lightrays", { start: 0, end: 3 });
      anims.create({ key: "egg_lightrays", frames, frameRate: 32 });
    }
  }

  override show(): boolean {
    super.show();
    this.getUi().showText("", { delay: 0 });
    globalScene.setModifiersVisible(false);
    globalScene.fieldUI.bringToTop(this.eggHatchContainer);
    return true;
  }

  override processInput(button: Button): boolean {
    const phase = globalScene.getCurrentPhase();
    const isPress = button === Button.ACTION || button === Button.CANCEL;
    return (
      (isPress && phases.is(phase, "EggHatchPhase") && phase.trySkip()) ||
      this.getUi().getMessageHandler().processInput(button)
    );
  }

  override setCursor(): boolean {
    return false;
  }

  clearStage(): void {
    this.eggHatchContainer.removeAll(true);
    this.getUi().hideTooltip();
  }

  override clear(): void {
    super.clear();
    this.clearStage();
  }
}
registerScreen(UiMode.EGG_HATCH_SCENE, () => new EggHatchSceneHandler(UiMode.EGG_HATCH_SCENE), { fade: "own" });
