import Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";

const WIDTH = 118;
const BASE_Y = -116;

/** Names a creature and its ability that acts, at the edge of its side. */
export class AbilityBar extends Phaser.GameObjects.Container {
  /** The enemy's, then the player's. */
  abilityBars: Phaser.GameObjects.Image[] = [];
  abilityBarText!: Phaser.GameObjects.Text;
  /** The side on which the bar was last. */
  player = true;
  shown = false;
  screenRight = 0;

  constructor() {
    super(globalScene, -WIDTH, BASE_Y);
  }

  setup(): void {
    this.abilityBars = ["ability_bar_right", "ability_bar_left"].map((key) =>
      globalScene.add.image(0, 0, key).setOrigin(0).setVisible(false),
    );
    this.abilityBarText = addTextObject(15, 3, "", TextStyle.MESSAGE, { fontSize: "72px" });
    this.add([...this.abilityBars, this.abilityBarText.setOrigin(0)]);
    this.setVisible(false).setX(-WIDTH);
  }

  /** The bar itself always stays; its side's picture comes and goes. */
  override setVisible(visible: boolean): this {
    this.abilityBars[this.player ? 1 : 0]?.setVisible(visible);
    this.shown = visible;
    return this;
  }

  isVisible(): boolean {
    return this.shown;
  }

  showAbility(critterName: string, abilityName: string, passive = false, player = true): Promise<void> {
    const text = t("fightUiHandler:abilityFlyInText", {
      critterName,
      passive: passive ? t("fightUiHandler:passive") : "",
      abilityName,
    });
    this.screenRight = globalScene.scaledCanvas.width;
    if (player !== this.player) {
      this.player = player;
      this.x = this.#hiddenX;
    }
    globalScene.fieldUI.bringToTop(this as Phaser.GameObjects.GameObject);
    this.y = BASE_Y + this.#offset;
    const x = player ? 0 : this.screenRight - WIDTH;
    return this.startTween({ targets: this, x, duration: 500, ease: "Sine.easeOut", hold: 1000 }, text);
  }

  hide(): Promise<void> {
    return this.startTween({
      targets: this,
      x: this.#hiddenX,
      duration: 200,
      ease: "Sine.easeIn",
      onComplete: () => this.setVisible(false),
    });
  }

  startTween(config: Phaser.Types.Tweens.TweenBuilderConfig, text?: string): Promise<void> {
    this.setVisible(true);
    if (text) {
      // A third line would hang below the bar.
      squeezeToFit(this.abilityBarText.setText(text), this.player ? WIDTH - 27 : WIDTH - 18);
    }
    return new Promise((resolve) => {
      globalScene.tweens.add({
        ...config,
        onComplete: (...args) => {
          config.onComplete?.(...args);
          resolve();
        },
      });
    });
  }

  /** Clear of the panels. A squad of enemies has its names above it, and the bar below. */
  get #offset(): number {
    const { currentBattle, gameMode } = globalScene;
    const isDouble = !!currentBattle?.double;
    if (this.player) {
      return isDouble ? 14 : 0;
    }
    return gameMode.fightsInSquads ? 11 : isDouble ? -28 : -14;
  }

  get #hiddenX(): number {
    return this.player ? -WIDTH : this.screenRight;
  }
}
