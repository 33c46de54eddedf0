import Phaser from "phaser";
import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";

const ORDER = [Stat.ATK, Stat.DEF, Stat.SPATK, Stat.SPDEF, Stat.ACC, Stat.EVA, Stat.SPD];

/** The stages of all stats, in two lines with the speed between them. */
export class StatRow extends Phaser.GameObjects.Container {
  readonly #numbers = new Map<Stat, Phaser.GameObjects.Sprite>();
  #last = "";

  constructor(player: boolean, width: number, height: number) {
    super(globalScene, 0, 0);
    const top = -height / 2 + 4;
    const margin = player ? 8 : 5;
    const gap = player ? 4 : 2;
    let columnEnd = -width + margin - gap;
    ORDER.forEach((stat, i) => {
      const index = player ? i : i + 1;
      const isLower = i % 2 === 1;
      const label = globalScene.add.sprite(columnEnd + gap, 0, "pbinfo_stat", Stat[stat]).setOrigin(0);
      const number = globalScene.add.sprite(label.x + label.width, 0, "pbinfo_stat_numbers", "0").setOrigin(0);
      for (const sprite of [label, number]) {
        sprite.y = top + (stat === Stat.SPD ? 5 : isLower ? 10 : 0);
      }
      label.setName(`icon_stat_label_${index}`);
      number.setName(`icon_stat_number_${index}`);
      this.add([label, number]);
      this.#numbers.set(stat, number);
      if (isLower) {
        columnEnd = number.x + number.width;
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
