/*
 * Adapts the shared battle panel to an enemy, adding ownership icons, boss bars, a guardian's
 * talents, a flyout and a hint for the chosen move. The overrides answer the base class's
 * questions about slot position, part shifts and status offset from state kept here. initInfo
 * fills the panel for a critter and ends with the boss segments, while updateInfo also refreshes
 * the talents. The boss flag decides shifts and bar texture, so a change of it sends the panel
 * through layout again. The flyout and the hint are never shown together.
 */
import type Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { UiTheme, WindowVariant } from "../../../core/enums/ui";
import { globalScene } from "../../../core/global-scene";
import { guarded } from "../../../core/guarded";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { EnemyCritter } from "../../../field/enemy-critter";
import type { BattleInfoSlot } from "../../../field/field-positions";
import { buildGuardianTalentLines } from "../../../pt-mode/guardians";
import { getTextColor } from "../../text/styles";
import { addTextObject } from "../../text/text";
import { addWindow } from "../../window";
import { getHintColor } from "../screens/effectiveness";
import { BattleFlyout } from "./battle-flyout";
import { BattleInfo, type PanelLayout, type PanelPart } from "./battle-info";

/** A squad's turn order runs down the screen's left edge. */
const TURN_ORDER_WIDTH = 25;

/** A boss's panel reaches up to the enemies' faces, and has room for its number inside. */
const BOSS_SHIFTS: Record<PanelPart, [x: number, y: number]> = {
  name: [-48, 0],
  hpBar: [-38, -2],
  types: [0, 0],
  stats: [-48, 0],
  cues: [-36, -9.5],
};

type Image = Phaser.GameObjects.Image;

/** Tells whether the species is owned, what the creature has shown so far, and how many bars a boss has. */
export class EnemyBattleInfo extends BattleInfo {
  protected override readonly layout: PanelLayout = {
    name: [-124, -11.2],
    level: [-50, -5],
    hpBar: [-71, 4.5],
    types: [
      [-15, -15.5],
      [-15, -2.5],
      [0, -15.5],
    ],
    stats: [0, 0],
    cues: [6, 4],
  };
  // `declare`: the base constructor fills these, before field initialisers would run.
  declare private ownedIcon: Image;
  declare private ribbonIcon: Image;
  /**
   * The `#` fields come into being only after super() returns, so nothing the base constructor
   * calls may read them; addSideParts therefore touches just the two declared icons.
   */
  readonly #flyout: BattleFlyout;
  readonly #effectiveness: Phaser.GameObjects.Container;
  readonly #effectivenessWindow: Phaser.GameObjects.NineSlice;
  readonly #effectivenessText: Phaser.GameObjects.Text;
  #guardianTalents?: Phaser.GameObjects.Text;
  /**
   * Remembered even while the hint is hidden, so that closing the flyout can bring it back.
   */
  #currentEffectiveness?: string;
  #isFlyoutShown = false;
  #dividers: Phaser.GameObjects.Rectangle[] = [];

  constructor(slot?: BattleInfoSlot) {
    super(140, globalScene.gameMode.fightsInSquads ? -151 : -141, false, slot);
    this.#flyout = new BattleFlyout(false);
    this.add(this.#flyout);
    this.moveBelow<Phaser.GameObjects.GameObject>(this.#flyout, this.box);
    // Starts with no width, because updateEffectiveness fits it to the text whenever it shows one.
    this.#effectivenessWindow = addWindow(0, 0, 0, 20, { variant: WindowVariant.XTHIN });
    this.#effectivenessText = addTextObject(5, 4.5, "", TextStyle.BATTLE_INFO);
    this.#effectiveness = globalScene.add
      .container(7, -11.5, [this.#effectivenessWindow, this.#effectivenessText])
      .setVisible(false);
    this.add(this.#effectiveness);
  }

  protected override addSideParts(image: (name: string, texture: string) => Image): void {
    this.ownedIcon = image("icon_owned", "icon_owned").setVisible(false);
    this.ribbonIcon = image("icon_champion_ribbon", "champion_ribbon").setVisible(false);
  }

  /** Always the small form. */
  override setMini(): void {}

  /**
   * In a squad battle x grows with the box: one displayed 100 wide in a panel at scale 1 gives 25
   * + 100 = 125. A change of the box therefore needs the position applied again, as
   * updateBossSegments does.
   */
  protected override computeSlotPosition(): [x: number, y: number] {
    return globalScene.gameMode.fightsInSquads
      ? [TURN_ORDER_WIDTH + this.box.displayWidth * this.scaleX, this.anchor.y]
      : super.computeSlotPosition();
  }

  /**
   * The last slot, such as index 1 of 2, has room unless the guardian talents are taking it up. A
   * yes from the base class stands either way.
   */
  protected override hasRoomBelow(): boolean {
    const isLowest = this.slot.index === this.slot.count - 1;
    return super.hasRoomBelow() || (isLowest && !this.#guardianTalents?.visible);
  }

  protected override shiftOf(part: PanelPart): [number, number] {
    return this.boss ? BOSS_SHIFTS[part] : [0, 0];
  }

  /**
   * The icons hang from the name, so the base has to place that first.
   */
  protected override placeParts(): void {
    super.placeParts();
    const { x, y } = this.nameText;
    this.ownedIcon.setPosition(x, y + 11.75);
    this.ribbonIcon.setPosition(x + 8, y + 11.75);
  }

  protected override getStatusOffset(): number {
    return (this.ownedIcon.visible ? 8 : 0) + (this.ribbonIcon.visible ? 8 : 0);
  }

  override initInfo(critter: Critter): void {
    const { gameData, gameMode } = globalScene;
    const { species } = critter;
    // A species without an entry counts as 0n, which hides the owned icon.
    const caught = gameData.bestiaryData[species.speciesId]?.caughtAttr ?? 0n;
    const attr = critter.getBestiaryAttr();
    const starter = gameData.starterData[species.getRootSpeciesId(true)];
    // All bits of this critter's attributes must be among the caught ones: caught 0b0111n covers
    // 0b0101n, but 0b0011n does not. A caught species that fails this or the ability check gets a
    // grey icon.
    const isComplete = (caught & attr) === attr && critter.checkIfPlayerHasAbilityOfStarter(starter?.abilityAttr ?? 0);
    this.ownedIcon.setVisible(caught !== 0n).setTint(isComplete ? 0xffffff : 0x808080);
    // The two root ids can differ, and both need a win count; a missing entry or a count of 0
    // fails.
    const hasWon = [false, true].every(
      (forStarter) => gameData.starterData[species.getRootSpeciesId(forStarter)]?.classicWinCount,
    );
    // Both icons are settled before super.initInfo, so that any layout there that asks
    // getStatusOffset counts this critter's icons.
    this.ribbonIcon.setVisible(!!gameMode.daoguan && hasWon);
    this.#flyout.initInfo(critter);
    super.initInfo(critter);
    this.nameText.setInteractive();
    const generation = t(`starterSelectUiHandler:gen${species.generation}`);
    this.hover(this.nameText, t("battleInfo:generation", { generation }));
    this.updateBossSegments(critter as EnemyCritter);
  }

  override updateInfo(critter: Critter, instant?: boolean): Promise<void> {
    // A destroyed Phaser object has lost its scene, so no talent text is built for it.
    if (this.scene) {
      guarded("[守门员HUD] 天赋显示失败:", () => this.#showGuardianTalents(critter), undefined);
    }
    return super.updateInfo(critter, instant);
  }

  /** Two to a row. */
  #showGuardianTalents(critter: Critter): void {
    const lines = globalScene.currentBattle?.guardianBoss ? buildGuardianTalentLines(critter) : [];
    // Odd indexes continue a row and even ones from 2 start a new one, so A, B, C, D become "A  B"
    // above "C  D".
    const text = lines.map((line, i) => (i === 0 ? "" : i % 2 ? "  " : "\n") + line).join("");
    // A text object that doesn't exist yet counts as empty, so an enemy without talents returns
    // here and none is created for it.
    if (text === (this.#guardianTalents?.text ?? "")) {
      return;
    }
    if (!this.#guardianTalents) {
      this.#guardianTalents = addTextObject(-180, 16, "", TextStyle.BATTLE_INFO, {
        fontSize: "40px",
        color: "#ffd700",
        // Gold alone is lost against a bright sky.
        backgroundColor: "rgba(20, 16, 28, 0.8)",
        padding: { x: 12, y: 6 },
      });
      this.add(this.#guardianTalents.setName("text_guardian_talents"));
    }
    // Five lines or more need a third row, hence the smaller font. An emptied text is hidden and
    // kept for reuse.
    this.#guardianTalents
      .setFontSize(lines.length > 4 ? 30 : 40)
      .setText(text)
      .setVisible(text.trim() !== "");
  }

  protected override async updateProgress(critter: Critter): Promise<void> {
    if (critter.level !== this.lastLevel) {
      this.setLevel(critter.level);
      this.lastLevel = critter.level;
    }
  }

  // Bosses

  override updateBossSegments(critter: EnemyCritter): void {
    if (critter.isBoss() !== this.boss) {
      // The flag is set first because shiftOf reads it when the parts are placed. The dividers
      // come after this block, since they are measured from the bar's new texture and position.
      this.boss = critter.isBoss();
      this.updateBoxes();
      this.hpBar.setTexture(this.boss ? "overlay_hp_boss" : "overlay_hp");
      this.updateHpFrame();
      this.updateNameText(critter);
      this.placeParts();
      if (globalScene.gameMode.fightsInSquads) {
        this.applySlotPosition();
      }
    }
    this.updateBossSegmentDividers(critter);
  }

  /** A divider goes dark when its part of the bar is spent. */
  updateBossSegmentDividers(critter: EnemyCritter): void {
    this.#dividers.forEach((divider) => divider.destroy());
    this.#dividers = [];
    const { bossSegments, bossSegmentIndex } = critter;
    const maxHp = critter.getMaxHp();
    const isLegacy = globalScene.uiTheme === UiTheme.LEGACY;
    // Starting at 1 gives one divider fewer than segments, and none for a count of 0 or 1.
    for (let i = 1; i < bossSegments; i++) {
      // Splits fall on whole hit points: 100 HP in 3 segments puts dividers at 33 and 67 HP, so at
      // 0.33 and 0.67 of the bar's width.
      const x = (Math.round((maxHp / bossSegments) * i) / maxHp) * this.hpBar.width;
      const height = this.hpBar.height - (isLegacy ? 0 : 1);
      // With bossSegmentIndex 1 of 3 segments, divider 1 is white and divider 2 dark.
      const divider = globalScene.add
        .rectangle(this.hpBar.x + x, this.hpBar.y + (isLegacy ? 0 : 1), 1, height)
        .setFillStyle(bossSegmentIndex >= i ? 0xffffff : 0x404040)
        .setOrigin(0.5, 0)
        .setName(`hpBar_divider_${i}`);
      this.add(divider);
      this.moveBelow<Phaser.GameObjects.GameObject>(divider, this.statsContainer);
      this.#dividers.push(divider);
    }
  }

  // Hints

  override toggleFlyout(visible: boolean): void {
    // Must be set before updateEffectiveness runs, which reads it to decide whether the hint may
    // show.
    this.#isFlyoutShown = visible;
    this.#flyout.toggleFlyout(visible);
    this.updateEffectiveness(this.#currentEffectiveness);
  }

  /** How well the chosen move would do against the creature. */
  override updateEffectiveness(text?: string): void {
    this.#currentEffectiveness = text;
    const isShown = globalScene.typeHints && !!text && !this.#isFlyoutShown;
    this.#effectiveness.setVisible(isShown);
    if (isShown) {
      const plain = getTextColor(TextStyle.BATTLE_INFO, false, globalScene.uiTheme);
      this.#effectivenessText.setText(text).setColor(getHintColor(Number.parseFloat(text)) ?? plain);
      // Beyond the icons beside the panel.
      const marks = this.getByName<Phaser.GameObjects.Container>("container_status_icons");
      // With two icons and no room below, x becomes 7 + 15 = 22.
      this.#effectiveness.setX(7 + (marks && !this.hasRoomBelow() ? 7.5 * marks.length : 0));
      // Measured after setText, as the width follows the new text: 30 wide gives a window of 40,
      // which leaves 5 on either side.
      this.#effectivenessWindow.setSize(10 + this.#effectivenessText.displayWidth, 20);
    }
  }
}
