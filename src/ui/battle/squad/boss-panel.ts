import Phaser from "phaser";
import type { BattlerIndex } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { EryouBattlePanel } from "../../../eryou/screens/kit/battle-panel";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { drawShield } from "../info/marks/badges";
import { addUnitZone } from "./unit-cards";
import { hudText } from "./unit-texts";
import { fillTrough, hpShareOf, label, ON_CARD, Rebuilt, showLevel, write } from "./widgets";

const WIDTH = 171;
const HEIGHT = 18;

/** At the top of a squad's display: the boss that is focused, else the first. */
export class BossPanel extends Phaser.GameObjects.Container {
  readonly #panel = new EryouBattlePanel("boss", WIDTH, HEIGHT, 1, 0.6);
  readonly #fill = globalScene.add.image(0, 0, "overlay_hp_boss");
  readonly #marks = globalScene.add.graphics();
  readonly #title = label(8, 1.5, 40, ON_CARD);
  readonly #left = label(0, 0, 26, ON_CARD).setOrigin(0, 0.5);
  readonly #level = new Rebuilt(141, 4);
  #boss?: EnemyCritter;

  constructor() {
    super(globalScene, 64, 0);
    const { x, y, height } = this.#panel.stripLabelArea();
    this.#left.setPosition(x, y + height / 2);
    const zone = addUnitZone(WIDTH, HEIGHT, () => this.#boss!);
    this.add([this.#panel, this.#fill, this.#marks, this.#title, this.#left, this.#level, zone]);
  }

  render(bosses: EnemyCritter[], focus: BattlerIndex | undefined): void {
    const boss = bosses.find((enemy) => enemy.getBattlerIndex() === focus) ?? bosses[0];
    this.#boss = boss;
    this.setVisible(!!boss);
    if (!boss) {
      return;
    }
    const share = hpShareOf(boss);
    const trough = this.#panel.trough(true);
    fillTrough(this.#fill, trough, share);
    drawShield(this.#marks.clear(), boss.getJiemingShieldRatio(), { ...trough, y: trough.y + 1, height: 2 });
    for (let segment = 1; segment < boss.bossSegments; segment++) {
      const x = trough.x + (trough.width * segment) / boss.bossSegments - 0.5;
      this.#marks
        .fillStyle(boss.bossSegmentIndex >= segment ? 0xffffff : 0x404040)
        .fillRect(x, trough.y, 1, trough.height);
    }
    const which = bosses.length > 1 ? ` (${bosses.indexOf(boss) + 1}/${bosses.length})` : "";
    write(this.#title, boss.getNameToRender() + which, 0.62 * WIDTH);
    write(
      this.#left,
      hudText("boss.left", { percent: Math.round(share * 100) }),
      this.#panel.stripLabelArea().width - 2,
    );
    showLevel(this.#level, boss);
  }
}
