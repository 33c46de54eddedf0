import Phaser from "phaser";
import { CritterType, StatusEffect } from "../../../core/enums/creature";
import { TextStyle } from "../../../core/enums/text-style";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { getGenderColor, getGenderSymbol } from "../../../core/rules/gender";
import { getTypeName, getTypeRgb } from "../../../core/rules/type-chart";
import { getVariantTint } from "../../../core/rules/variants";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { EnemyCritter } from "../../../field/enemy-critter";
import type { BattleInfoSlot } from "../../../field/field-positions";
import { shortenToFit } from "../../text/fit";
import { addTextObject, colorInWindow } from "../../text/text";
import { getHpAnimationDuration } from "./durations";
import { PanelMarks } from "./marks/panel-marks";
import { PanelCues } from "./panel-cues";
import { createPassiveLabels } from "./passive-labels";
import { StatRow } from "./stat-row";

type Image = Phaser.GameObjects.Image;

/** Where the parts of a side's panel stand, from the middle of the box's right edge. */
export interface PanelLayout {
  name: [x: number, y: number];
  level: [x: number, y: number];
  hpBar: [x: number, y: number];
  types: [x: number, y: number][];
  stats: [x: number, y: number];
  /** The number in the turn's order. */
  cues: [x: number, y: number];
}

/** What moves together when a panel changes its shape. */
export type PanelPart = "name" | "hpBar" | "types" | "stats" | "cues";

/** The panel beside a creature on the field: who it is and how it fares. Each refresh redraws only what has changed. */
export abstract class BattleInfo extends Phaser.GameObjects.Container {
  static readonly EXP_GAINS_DURATION_BASE = 1650;

  readonly player: boolean;
  protected readonly anchor: { x: number; y: number };
  protected abstract readonly layout: PanelLayout;
  protected mini: boolean;
  protected boss = false;
  protected slot: BattleInfoSlot = { index: 0, count: 1, isRightSide: false };
  protected critterRef: Critter | null = null;
  #baseY = 0;

  protected lastName: string | null = null;
  protected lastLevel = -1;
  #lastLevelCapped?: boolean;
  #lastLucaraType = CritterType.UNKNOWN;
  #lastStatus: string | null = null;
  protected lastHp = -1;
  #lastMaxHp = -1;
  #hpTween?: Phaser.Tweens.Tween;

  protected readonly box: Image;
  protected readonly nameText: Phaser.GameObjects.Text;
  readonly #genderText: Phaser.GameObjects.Text;
  /** In a row behind the name. */
  readonly #marks: Record<"lucara" | "spliced" | "shiny", Image>;
  /** Where that row ends. */
  #signsRight = 0;
  readonly #fusionShiny: Image;
  protected readonly statusIcon: Image;
  protected readonly levelContainer: Phaser.GameObjects.Container;
  /** Its word is longer in some languages, and grows towards the name. */
  readonly #levelMark: Image;
  readonly #levelDigits: Phaser.GameObjects.Container;
  protected readonly hpBar: Image;
  /** Behind the bar, where it stood before a hit: what was lost lights up and fades. */
  readonly #hpTrail: Image;
  protected readonly statsContainer: Phaser.GameObjects.Container;
  readonly #statsBox: Image;
  protected readonly statRow: StatRow;
  protected readonly typeIcons: Image[];
  #passiveLabels?: Phaser.GameObjects.Container;
  readonly cues: PanelCues;
  readonly #seriesMarks: PanelMarks;

  constructor(x: number, y: number, player: boolean, slot?: BattleInfoSlot) {
    super(globalScene, x, y);
    this.anchor = { x, y };
    this.player = player;
    this.mini = !player;
    this.slot = slot ?? this.slot;
    const image = (name: string, texture: string, frame?: string): Image => {
      const created = globalScene.add.image(0, 0, texture, frame).setOrigin(0).setName(name);
      this.add(created);
      return created;
    };
    const text = (name: string): Phaser.GameObjects.Text => {
      const created = addTextObject(0, 0, "", TextStyle.BATTLE_INFO).setOrigin(0).setName(name);
      this.add(created);
      return created;
    };

    this.box = image("box", this.getTextureName()).setOrigin(1, 0.5);
    this.nameText = text("text_name");
    this.#genderText = text("text_gender");
    this.addSideParts(image);
    this.#marks = {
      lucara: image("icon_lucara", "icon_lucara"),
      shiny: image("icon_shiny", "shiny_star"),
      spliced: image("icon_spliced", "icon_spliced"),
    };
    this.#fusionShiny = image("icon_fusion_shiny", "shiny_star_2").setVisible(false).setScale(0.5);
    for (const mark of Object.values(this.#marks)) {
      mark.setVisible(false).setScale(0.5);
      mark.setInteractive(new Phaser.Geom.Rectangle(0, 0, 12, 15), Phaser.Geom.Rectangle.Contains);
    }
    this.statusIcon = image("icon_status", getLocalizedAtlasKey("statuses")).setVisible(false);

    this.#levelDigits = globalScene.add.container(9.5, globalScene.uiTheme ? 0 : -0.5).setName("container_level");
    this.#levelMark = globalScene.add.image(5, 0, "overlay_lv").setOrigin(1, 0.5);
    this.levelContainer = globalScene.add
      .container(0, 0, [this.#levelMark, this.#levelDigits])
      .setName("container_level");
    this.add(this.levelContainer);
    this.hpBar = globalScene.add.image(0, 0, "overlay_hp").setOrigin(0).setName("hp_bar");
    this.#hpTrail = globalScene.add.image(0, 0, "overlay_hp").setOrigin(0).setName("hp_trail").setAlpha(0);
    this.add([this.#hpTrail.setTint(0xfff4dc).setTintMode(Phaser.TintModes.FILL), this.hpBar]);
    this.addBars();

    this.#statsBox = globalScene.add
      .image(0, 0, `${this.getTextureName()}_stats`)
      .setOrigin(1, 0.5)
      .setName("box_stats");
    this.statRow = new StatRow(player, this.#statsBox.width, this.#statsBox.height);
    this.statsContainer = globalScene.add
      .container(0, 0, [this.#statsBox, this.statRow])
      .setName("container_stats")
      .setAlpha(0);
    this.add(this.statsContainer);
    this.typeIcons = [1, 2, 3].map((i) => image(`icon_type_${i}`, this.#typeTexture(i)).setVisible(false));
    this.cues = new PanelCues();
    this.add(this.cues);
    this.#seriesMarks = new PanelMarks(this, this.box, this.hpBar, this.typeIcons);
    globalScene.events.on("toggleTriplePassives", this.#refresh, this);
    this.once(Phaser.GameObjects.Events.DESTROY, () =>
      globalScene.events.off("toggleTriplePassives", this.#refresh, this),
    );
    if (globalScene.gameMode.fightsInSquads) {
      this.setScale(0.6);
    }
    super.setVisible(false);
  }

  /** Marks that only one side's panels have, between the gender and the other marks. */
  protected addSideParts(_image: (name: string, texture: string) => Image): void {}
  /** Bars and digits that only one side's panels have. */
  protected addBars(): void {}

  #refresh(): void {
    if (this.visible && this.critterRef) {
      void this.updateInfo(this.critterRef, true);
    }
  }

  getTextureName(): string {
    const suffix = !this.player && this.boss ? "_boss" : this.mini ? "_mini" : "";
    return `pbinfo_${this.player ? "player" : "enemy"}${suffix}`;
  }

  #typeTexture(i: number): string {
    return `pbinfo_${this.player ? "player" : "enemy"}_type${i > 2 ? "" : i}`;
  }

  getStatsValueContainer(): Phaser.GameObjects.Container {
    return this.statRow;
  }

  // Place

  getBaseY(): number {
    return this.#baseY;
  }

  resetY(): void {
    this.y = this.#baseY;
  }

  protected computeSlotPosition(): [x: number, y: number] {
    const { x, y } = this.anchor;
    const right = this.slot.isRightSide;
    return [x + (right ? (this.player ? 10 : -10) : 0), y - (this.player && this.mini ? 12 : 0) + (right ? 27 : 0)];
  }

  protected applySlotPosition(): void {
    const [x, y] = this.computeSlotPosition();
    this.setPosition(x, y);
    this.#baseY = y;
  }

  setSlotOffset(slot: BattleInfoSlot): void {
    const { index, count, isRightSide } = this.slot;
    if (slot.index !== index || slot.count !== count || slot.isRightSide !== isRightSide) {
      this.slot = { ...slot };
      this.applySlotPosition();
      if (this.critterRef) {
        this.#updateSeriesMarks(this.critterRef);
      }
    }
  }

  setMini(mini: boolean): void {
    if (mini !== this.mini && !globalScene.gameMode.fightsInSquads) {
      this.mini = mini;
      this.updateBoxes();
      this.applySlotPosition();
      this.placeParts();
    }
  }

  protected updateBoxes(): void {
    this.box.setTexture(this.getTextureName());
    this.#statsBox.setTexture(`${this.getTextureName()}_stats`);
  }

  /** What else the panel's present shape moves, by part. */
  protected shiftOf(_part: PanelPart): [x: number, y: number] {
    return [0, 0];
  }

  /** Puts every part where the panel's present shape has it. */
  protected placeParts(): void {
    const at = (part: PanelPart, [x, y]: [number, number]): [number, number] => {
      const [dx, dy] = this.shiftOf(part);
      return [x + dx, y + dy];
    };
    const { name, level, hpBar, types, stats, cues } = this.layout;
    this.nameText.setPosition(...at("name", name));
    this.#placeMarks();
    const [levelX, levelY] = at("name", level);
    this.levelContainer.setPosition(levelX - 8 * Math.max(this.#levelDigits.length - 3, 0), levelY);
    this.hpBar.setPosition(...at("hpBar", hpBar));
    this.typeIcons.forEach((icon, i) => icon.setPosition(...at("types", types[i]!)));
    this.cues.arrange(at("cues", cues), this.hpBar);
    this.statRow.setPosition(...at("stats", stats));
  }

  #placeMarks(): void {
    const { x, y } = this.nameText;
    let right = x + this.nameText.displayWidth;
    this.#genderText.setPosition(right, y);
    right += this.#genderText.displayWidth + 1;
    const { lucara, spliced, shiny } = this.#marks;
    for (const [mark, top] of [
      [lucara, 2],
      [spliced, 2.5],
      [shiny, 2.5],
    ] as const) {
      mark.setPosition(right, y + top);
      right += mark.visible ? mark.displayWidth + 1 : 0;
    }
    this.#signsRight = right;
    this.#fusionShiny.setPosition(shiny.x, shiny.y);
    this.statusIcon.setPosition(x + this.getStatusOffset(), y + 11.5);
  }

  protected getStatusOffset(): number {
    return 0;
  }

  override setVisible(visible: boolean): this {
    return super.setVisible(visible && !(this.player && globalScene.gameMode.hasSquadHud));
  }

  // Content

  initInfo(critter: Critter): void {
    this.critterRef = critter;
    this.updateNameText(critter);
    this.setName(critter.getNameToRender());
    this.#updateGender(critter);
    this.#updateMarks(critter);
    this.setLevel(critter.level);
    this.lastLevel = critter.level;
    this.hpBar.scaleX = critter.getHpRatio(true);
    this.updateHpFrame();
    this.lastHp = critter.hp;
    this.#lastMaxHp = critter.getMaxHp();
    this.#updateTypes(critter);
    this.statRow.showStages(Array<number>(7).fill(0));
    this.applySlotPosition();
    this.placeParts();
    this.#updateSeriesMarks(critter);
  }

  /** Resolves when the bars have come to rest. */
  async updateInfo(critter: Critter, instant = false): Promise<void> {
    this.critterRef = critter;
    if (!this.scene) {
      return;
    }
    this.#updateWhoItIs(critter);
    this.#updateStatus(critter);
    this.#updateTypes(critter);
    this.#updateSeriesMarks(critter);
    if (critter.hp !== this.lastHp || critter.getMaxHp() !== this.#lastMaxHp) {
      await this.#animateHp(critter, instant);
    } else {
      this.statRow.showStages(critter.summonData?.statStages ?? Array<number>(7).fill(0));
      this.#marks.shiny.setVisible(critter.isShiny());
      this.#updatePassiveLabels(critter);
    }
    await this.updateProgress(critter);
  }

  /** The level, and what leads up to the next one. */
  protected abstract updateProgress(critter: Critter): Promise<void>;

  #updateSeriesMarks(critter: Critter): void {
    // Outside squads a boss's panel slides further in than to its place.
    const x = this.computeSlotPosition()[0] + (this.boss && !globalScene.gameMode.fightsInSquads ? 48 : 0);
    this.#seriesMarks.update(critter, { x, hasRoomBelow: this.hasRoomBelow(), hasPanelAbove: this.slot.isRightSide });
  }

  /** For a row of icons, which the message window or another panel would hide. A squad's panels are smaller. */
  protected hasRoomBelow(): boolean {
    return !!globalScene.gameMode.fightsInSquads;
  }

  #updateWhoItIs(critter: Critter): void {
    const lucaraType = critter.isLucaralized ? critter.getLucaraType() : CritterType.UNKNOWN;
    if (critter.getNameToRender() === this.lastName && lucaraType === this.#lastLucaraType) {
      return;
    }
    this.updateNameText(critter);
    this.#updateGender(critter);
    this.#updateMarks(critter);
    this.#placeMarks();
  }

  #updateGender(critter: Critter): void {
    colorInWindow(this.#genderText.setText(getGenderSymbol(critter.gender)), getGenderColor(critter.gender));
  }

  #updateMarks(critter: Critter): void {
    const { lucara, spliced, shiny } = this.#marks;
    this.#lastLucaraType = critter.isLucaralized ? critter.getLucaraType() : CritterType.UNKNOWN;
    const [red, green, blue] = getTypeRgb(this.#lastLucaraType);
    lucara
      .setVisible(critter.isLucaralized)
      .setTint(Phaser.Display.Color.GetColor(red, green, blue))
      .setTintMode(Phaser.TintModes.FILL);
    const lucaraName = getTypeName(this.#lastLucaraType);
    this.hover(lucara, t("fightUiHandler:lucaraHover", { type: lucaraName }));

    spliced.setVisible(critter.isFusion());
    const parents = [
      critter.species.getName(critter.formIndex),
      critter.fusionSpecies?.getName(critter.fusionFormIndex),
    ];
    this.hover(spliced, parents.join("/"));

    const areBothShiny = critter.isFusion() && critter.shiny && critter.fusionShiny;
    const tier = areBothShiny ? critter.variant : critter.getVariant();
    shiny
      .setTexture(areBothShiny ? "shiny_star_1" : "shiny_star")
      .setVisible(critter.isShiny())
      .setTint(getVariantTint(tier));
    const nameOf = (variant: number): string => t(`common:${["common", "rare", "epic"][variant]}Shiny`);
    const second = areBothShiny ? `/${nameOf(critter.fusionVariant)}` : "";
    const tiers = areBothShiny || tier ? ` (${nameOf(tier)}${second})` : "";
    this.hover(shiny, t("common:shinyOnHover") + tiers);
    this.#fusionShiny.setVisible(areBothShiny).setTint(getVariantTint(critter.fusionVariant));
  }

  protected hover(object: Phaser.GameObjects.GameObject, text: string): void {
    object
      .off("pointerover")
      .off("pointerout")
      .on("pointerover", () => globalScene.ui.showTooltip("", text, false, object))
      .on("pointerout", () => globalScene.ui.hideTooltip());
  }

  /** Where the word before the level begins. A boss's name and level move together. */
  #getLevelLeft(level: number): number {
    return this.#getLevelX(level) + this.#levelMark.x - this.#levelMark.width;
  }

  #getLevelX(level: number): number {
    return this.layout.level[0] - 8 * Math.max(String(level).length - 3, 0);
  }

  /** Symbols of gender stand beside the name, and a name that is too long ends in a full stop. */
  updateNameText(critter: Critter): void {
    const fullName = critter.getNameToRender();
    const signs = [critter.isFusion(), critter.isShiny(), critter.isLucaralized].filter(Boolean).length;
    const limit = this.#getLevelLeft(critter.level) - this.layout.name[0] - (critter.gender === -1 ? 1 : 7) - 8 * signs;
    shortenToFit(this.nameText, fullName.replace(/[♂♀]/g, ""), limit);
    this.lastName = fullName;
  }

  #updateStatus(critter: Critter): void {
    const effect = critter.status?.effect ?? StatusEffect.NONE;
    const isRevived = !!critter.getTag(BattlerTagType.RAV_REVIVED_MARK);
    const frame = effect ? StatusEffect[effect].toLowerCase() : isRevived ? "faint" : "";
    if (frame !== this.#lastStatus) {
      this.#lastStatus = frame;
      this.statusIcon.setVisible(frame !== "");
      if (frame) {
        this.statusIcon.setFrame(frame);
      }
      this.#placeMarks();
    }
  }

  #updateTypes(critter: Critter): void {
    const types = critter.getTypes({ includeLucaraType: true });
    this.typeIcons.forEach((icon, i) => {
      const type = types[i];
      icon.setVisible(type !== undefined);
      if (type !== undefined) {
        // The first icon is larger when it is the only one.
        icon.setTexture(this.#typeTexture(types.length > 1 ? i + 1 : 3), CritterType[type].toLowerCase());
      }
    });
  }

  // Level and HP

  setLevel(level: number): void {
    const isCapped = level >= globalScene.getMaxExpLevel();
    this.#lastLevelCapped = isCapped;
    const texture = isCapped && this.player ? "numbers_red" : "numbers";
    this.#levelDigits.removeAll(true);
    this.#levelDigits.add([...String(level)].map((digit, i) => globalScene.add.image(8 * i, 0, texture, digit)));
    const [dx] = this.shiftOf("name");
    this.levelContainer.setX(this.#getLevelX(level) + dx);
  }

  protected updateLevelCap(level: number): void {
    if (level >= globalScene.getMaxExpLevel() !== this.#lastLevelCapped) {
      this.setLevel(level);
    }
  }

  setHpNumbers(_hp: number, _maxHp: number): void {}

  protected updateHpFrame(): void {
    const ratio = this.hpBar.scaleX;
    this.hpBar.setFrame(ratio > 0.5 ? "high" : ratio > 0.25 ? "medium" : "low");
  }

  #animateHp(critter: Critter, instant: boolean): Promise<void> {
    const { hp } = critter;
    const maxHp = critter.getMaxHp();
    const duration = instant ? 0 : getHpAnimationDuration(Math.abs(this.lastHp - hp), globalScene.hpBarSpeed);
    this.#lastMaxHp = maxHp;
    this.lastHp = hp;
    this.#hpTween?.stop();
    const { x, y, scaleX, texture } = this.hpBar;
    this.#hpTrail.setTexture(texture.key).setPosition(x, y).setScale(scaleX, 1);
    const show = (shownHp: number, progress: number): void => {
      if (this.scene) {
        this.#hpTrail.setAlpha(1 - progress ** 3);
        this.updateHpFrame();
        this.setHpNumbers(shownHp, maxHp);
      }
    };
    return new Promise((resolve) => {
      this.#hpTween = globalScene.tweens.add({
        targets: this.hpBar,
        scaleX: critter.getHpRatio(true),
        duration,
        ease: "Sine.easeOut",
        // The little that is taken off makes up for how numbers are rounded.
        onUpdate: ({ progress }) => show(Math.ceil(this.hpBar.scaleX * maxHp - 1e-6), progress),
        onStop: () => resolve(),
        onComplete: () => {
          show(hp, 1);
          resolve();
        },
      });
    });
  }

  // Further displays

  toggleStats(visible: boolean): void {
    globalScene.tweens.add({
      targets: this.statsContainer,
      alpha: visible ? 1 : 0,
      duration: fixedInt(125),
      ease: "Sine.easeInOut",
    });
  }

  toggleFlyout(_visible: boolean): void {}
  updateEffectiveness(_text?: string): void {}
  updateBossSegments(_critter: EnemyCritter): void {}

  #updatePassiveLabels(critter: Critter): void {
    this.#passiveLabels?.destroy();
    this.#passiveLabels = undefined;
    this.statusIcon.setCrop();
    if (globalScene.ui?.showTriplePassives) {
      this.#passiveLabels = createPassiveLabels(critter, {
        nameText: this.nameText,
        signsRight: this.#signsRight,
        levelLeft: this.levelContainer.x + this.#levelMark.x - this.#levelMark.width,
        statusIcon: this.statusIcon,
        statusOffset: this.getStatusOffset(),
      });
      // Behind the stats, which cover the panel while they are shown.
      this.addAt(this.#passiveLabels, this.getIndex(this.statsContainer));
    }
  }
}
