import Phaser from "phaser";
import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";

const STAGES = [Stat.ATK, Stat.DEF, Stat.SPATK, Stat.SPDEF, Stat.ACC, Stat.EVA, Stat.SPD];

/** The stages of all stats, in two lines with the speed between them. */
export class StatRow extends Phaser.GameObjects.Container {
  readonly #numbers = new Map<Stat, Phaser.GameObjects.Image>();
  #last = "";

  constructor(player: boolean, width: number, height: number) {
    super(globalScene, 0, 0);
    // An enemy's HP have no stages, but their label shows when its values are scanned.
    const order = player ? STAGES : [Stat.HP, ...STAGES];
    const [margin, gap] = player ? [8, 4] : [5, 2];
    const top = -height / 2 + 4;
    const columnEnds: number[] = [];
    order.forEach((stat, i) => {
      const isAlone = stat === Stat.HP || stat === Stat.SPD;
      const isLower = STAGES.indexOf(stat) % 2 === 1;
      const x = i <= (player ? 1 : 0) ? margin - width : columnEnds[Math.max(i - 2, 0)]! + gap;
      const y = top + (isAlone ? 5 : isLower ? 10 : 0);
      const label = globalScene.add.image(x, y, "pbinfo_stat", Stat[stat]).setOrigin(0);
      const number = globalScene.add
        .image(x + label.width, y, "pbinfo_stat_numbers", stat === Stat.HP ? "empty" : "0")
        .setOrigin(0);
      columnEnds.push(number.x + number.width);
      this.add([label.setName(`icon_stat_label_${i}`), number.setName(`icon_stat_number_${i}`)]);
      if (stat === Stat.HP) {
        label.setVisible(false);
        number.setVisible(false);
      } else {
        this.#numbers.set(stat, number);
      }
    });
  }

  /** `stages` begins with the attack. */
  showStages(stages: readonly number[]): void {
    const joined = stages.join();
    if (joined !== this.#last) {
      this.#last = joined;
      this.#numbers.forEach((sprite, stat) => sprite.setFrame(String(stages[stat - 1] ?? 0)));
    }
  }
}
