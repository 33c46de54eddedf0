import Phaser from "phaser";
import { Stat } from "../../../core/enums/creature";
import { SummaryUiPage } from "../../../core/enums/menus";
import { TextStyle } from "../../../core/enums/text-style";
import { formatStat } from "../../../core/format";
import { globalScene } from "../../../core/global-scene";
import { getLevelRelExp, getLevelTotalExp } from "../../../core/rules/growth";
import { getNatureStatMultiplier } from "../../../core/rules/natures";
import { BEST_IV, getStatKey, PERMANENT_STATS } from "../../../core/rules/stats";
import { t } from "../../../core/text/i18n";
import type { PlayerCritter } from "../../../field/player-critter";
import { modifierSortFunc } from "../../../items/modifier-bar";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { explain, getPromptTexture, SummaryPage } from "./page";

const LABEL_WIDTH = 43;
const VALUE_WIDTH = 49;
const ITEMS_PER_ROW = 17;
const EXP_BAR_WIDTH = 64;

/** How strong the creature is, what it holds and how far it has grown. */
export class StatsPage extends SummaryPage {
  readonly #critter: PlayerCritter;
  readonly #values = globalScene.add.container(0, 0);
  readonly #ivs = globalScene.add.container(0, 0).setVisible(false);

  /** The items of a creature that was just caught are still the enemy's. */
  constructor(critter: PlayerCritter, isPlayerParty: boolean) {
    super(SummaryUiPage.STATS);
    this.#critter = critter;
    this.add([this.#values, this.#ivs]);
    PERMANENT_STATS.forEach((stat, i) => this.#addStat(stat, i));
    this.#addItems(isPlayerParty);
    this.#addExperience();
    this.add(globalScene.add.image(203, 119, getPromptTexture()));
  }

  #addStat(stat: Stat, i: number): void {
    const critter = this.#critter;
    const [x, y] = [3 + (i >= 3 ? 105 : 0), 20 + (i % 3) * 16];
    const line = (value: string, style: TextStyle): Phaser.GameObjects.Text[] => [
      squeezeToFit(addTextObject(x + 23.5, y, t(getStatKey(stat)), style), LABEL_WIDTH).setOrigin(0.5, 0),
      squeezeToFit(addTextObject(x + 99, y, value, TextStyle.WINDOW_ALT), VALUE_WIDTH).setOrigin(1, 0),
    ];
    const value =
      stat === Stat.HP
        ? `${formatStat(critter.hp, true)}/${formatStat(critter.getMaxHp(), true)}`
        : formatStat(critter.getDisplayStat(stat));
    this.#values.add(line(value, getNatureStyle(critter, stat)));
    const iv = critter.ivs[stat]!;
    const ivStyle = iv === BEST_IV ? TextStyle.SUMMARY_GOLD : TextStyle.SUMMARY;
    this.#ivs.add(line(`${iv}/${BEST_IV}`, ivStyle));
  }

  #addItems(isPlayerParty: boolean): void {
    const items = globalScene
      .getModifiers("CritterHeldItemModifier", isPlayerParty)
      .filter(({ critterId }) => critterId === this.#critter.id)
      .toSorted(modifierSortFunc);
    for (const [i, item] of items.entries()) {
      const icon = item
        .getIcon(true)
        .setPosition(4 + 11.8 * (i % ITEMS_PER_ROW), 77 + 14 * Math.floor(i / ITEMS_PER_ROW))
        .setInteractive(new Phaser.Geom.Rectangle(0, 0, 32, 32), Phaser.Geom.Rectangle.Contains);
      explain(icon, item.type.name, item.type.getDescription());
      this.add(icon);
    }
  }

  #addExperience(): void {
    const { level, exp, levelExp, species } = this.#critter;
    const isGrowing = level < globalScene.getMaxExpLevel();
    const missing = isGrowing ? getLevelTotalExp(level + 1, species.growthRate) - exp : 0;
    const share = isGrowing ? levelExp / getLevelRelExp(level + 1, species.growthRate) : 0;
    const lines: [key: string, value: number][] = [
      ["expPoints", exp],
      ["nextLv", missing],
    ];
    lines.forEach(([key, value], i) => {
      const y = 133 + 16 * i;
      this.add([
        addTextObject(7, y, t(`critterSummary:${key}`), TextStyle.SUMMARY),
        addTextObject(207, y, String(value), TextStyle.WINDOW_ALT).setOrigin(1, 0),
      ]);
    });
    const bar = globalScene.add.image(140, 171, "summary_stats_overlay_exp").setOrigin(0);
    this.add(bar.setCrop(0, 0, Math.floor(share * EXP_BAR_WIDTH), bar.height));
  }

  override get hasOtherSide(): boolean {
    return true;
  }

  /** The values as they are, or what the creature was born with. */
  override turn(): void {
    this.#ivs.setVisible(this.#values.visible);
    this.#values.setVisible(!this.#values.visible);
  }
}

function getNatureStyle(critter: PlayerCritter, stat: Stat): TextStyle {
  const multiplier = getNatureStatMultiplier(critter.getNature(), stat);
  return multiplier > 1 ? TextStyle.SUMMARY_PINK : multiplier < 1 ? TextStyle.SUMMARY_BLUE : TextStyle.SUMMARY;
}
