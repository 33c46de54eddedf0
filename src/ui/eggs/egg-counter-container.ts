import Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";

const EGG_COUNT_CHANGED = "onEggCountChanged";
const HEIGHT = 26;

const widthFor = (count: number): number => (count > 9 ? 42 : 37);

export class EggCountChangedEvent extends Event {
  /** `eggCount` are still to be revealed. */
  constructor(readonly eggCount: number) {
    super(EGG_COUNT_CHANGED);
  }
}

/** How many eggs are left to hatch; a single one needs no counting. */
export class EggCounterContainer extends Phaser.GameObjects.Container {
  readonly #window: Phaser.GameObjects.NineSlice;
  readonly countText: Phaser.GameObjects.Text;

  constructor(eggCount: number, news: EventTarget) {
    super(globalScene, 0, 0);
    this.#window = addWindow(5, 5, widthFor(eggCount), HEIGHT);
    this.countText = addTextObject(28, 13, String(eggCount), TextStyle.WINDOW, { fontSize: "66px" });
    const icon = globalScene.add.image(19, 18, "egg", "egg_0").setScale(0.32);
    this.add([this.#window, icon, this.countText]).setVisible(eggCount > 1);
    const listener = (event: Event): void => this.#write((event as EggCountChangedEvent).eggCount);
    news.addEventListener(EGG_COUNT_CHANGED, listener);
    this.once(Phaser.GameObjects.Events.DESTROY, () => news.removeEventListener(EGG_COUNT_CHANGED, listener));
  }

  #write(eggCount: number): void {
    this.#window.setSize(widthFor(eggCount), HEIGHT);
    this.countText.setText(String(eggCount)).setVisible(eggCount > 0);
  }
}
