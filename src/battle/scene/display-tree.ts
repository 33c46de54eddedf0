import { TextStyle } from "../../core/enums/text-style";
import { areFramesHeld } from "../../core/rendering/held-frames";
import { t } from "../../core/text/i18n";
import { ArenaBase } from "../../field/arena-base";
import { ModifierBar } from "../../items/modifier-bar";
import { startingWave } from "../../run/starting-wave";
import { CritterInfoContainer } from "../../ui/critter-info/critter-info-container";
import { AbilityBar } from "../../ui/battle/hud/ability-bar";
import { ArenaFlyout } from "../../ui/battle/hud/arena-flyout";
import { CandyBar } from "../../ui/battle/hud/candy-bar";
import { CharSprite } from "../../ui/battle/hud/char-sprite";
import { DamageNumberHandler } from "../../ui/battle/hud/damage-number-handler";
import { PartyExpBar } from "../../ui/battle/hud/party-exp-bar";
import { SnareballTray } from "../../ui/battle/hud/snareball-tray";
import { CritterSpriteSparkleHandler } from "../../ui/battle/hud/sparkle-handler";
import { clipBy } from "../../ui/clip";
import { addTextObject } from "../../ui/text/text";
import type { BattleScene } from "../battle-scene";
import { trainerBackKey } from "./sprites";

const BOTTOM = 1080;
const RIGHT = 318;
const WHOLE_CANVAS = [0, 0, 1920, BOTTOM] as const;
/** Down to where the message box's round corners end. */
const ABOVE_MESSAGES = [0, 0, 1920, 135 * 6] as const;

/** Everything the battle shows, from back to front. All of it is drawn at six times its size. */
export function createDisplayTree(scene: BattleScene): void {
  scene.arenaBg = background(scene, "sprite-arena-bg");
  scene.arenaBgTransition = background(scene, "sprite-arena-bg-transition").setVisible(false);
  scene.field = scene.add.container(0, 0).setName("field").setScale(6);
  for (const layer of [scene.arenaBg, scene.arenaBgTransition, scene.field]) {
    // A quarter of every frame's pixels would be drawn only to be covered.
    clipBy(layer, () => (scene.ui?.getMessageHandler().coversField() ? ABOVE_MESSAGES : WHOLE_CANVAS));
  }
  scene.fieldUI = scene.add.container(0, BOTTOM).setName("field-ui").setScale(6).setDepth(1);
  openBlinds(scene);
  scene.uiContainer = scene.add.container(0, 0).setName("ui").setScale(6).setDepth(2);

  scene.fieldOverlay = overlay(scene, 0x424242, "rect-field-overlay");
  scene.shopOverlay = overlay(scene, 0x070707, "rect-shop-overlay");
  scene.shopOverlayShown = false;
  scene.modifiers = [];
  scene.enemyModifiers = [];
  scene.modifierBar = new ModifierBar().setName("modifier-bar");
  scene.enemyModifierBar = new ModifierBar(true).setName("enemy-modifier-bar");
  scene.uiContainer.add([scene.modifierBar, scene.enemyModifierBar]);
  createBars(scene);
  createTexts(scene);
  scene.damageNumberHandler = new DamageNumberHandler();
  scene.sparkleHandler = new CritterSpriteSparkleHandler();
  scene.sparkleHandler.setup();
  scene.arenaFlyout = new ArenaFlyout();
  scene.fieldUI.add(scene.arenaFlyout);
  scene.fieldUI.moveBelow(scene.arenaFlyout as Phaser.GameObjects.GameObject, scene.fieldOverlay);
  scene.updateUIPositions();
  scene.critterInfoContainer = new CritterInfoContainer(372, -114);
  scene.critterInfoContainer.setup();
  scene.fieldUI.add(scene.critterInfoContainer);
  createField(scene);
  createAnimations(scene);
}

/** Leaves nothing that could still move, sound or call back: it would meet objects that are gone. */
export function removeDisplayTree(scene: BattleScene): void {
  scene.ui.freeUIData();
  scene.tweens.killAll();
  scene.time.clearPendingEvents();
  scene.time.removeAllEvents();
  scene.bgmResumeTimer = null;
  scene.sound.removeAll();
  for (const object of scene.children.list.toReversed()) {
    object.destroy();
  }
  scene.game.domContainer?.replaceChildren();
}

function background(scene: BattleScene, name: string): Phaser.GameObjects.Sprite {
  return scene.addFieldSprite(0, 0, "town_bg").setName(name).setScale(6).setOrigin(0).setSize(320, 240);
}

/** Down to the edge: the message box stands before it, but a squad's battle has none there. */
function overlay(scene: BattleScene, color: number, name: string): Phaser.GameObjects.Rectangle {
  const rectangle = scene.add.rectangle(0, -180, 320, 180, color).setName(name).setOrigin(0).setAlpha(0);
  scene.fieldUI.add(rectangle);
  return rectangle;
}

/** The loading picture gives way strip by strip, if anybody has seen it. */
function openBlinds(scene: BattleScene): void {
  const STRIPS = 12;
  if (!scene.textures.exists("loading_bg") || areFramesHeld(scene.game)) {
    return;
  }
  const width = Math.ceil(320 / STRIPS);
  for (let i = 0; i < STRIPS; i++) {
    const strip = scene.add.image(0, 0, "loading_bg").setOrigin(0).setScale(6);
    const crop = { left: i * width };
    scene.tweens.add({
      targets: crop,
      left: (i + 1) * width,
      duration: 1250,
      ease: "Cubic.easeInOut",
      onStart: () => strip.setCrop(i * width, 0, width, 180),
      onUpdate: () => strip.setCrop(crop.left, 0, (i + 1) * width - crop.left, 180),
      onComplete: () => strip.destroy(),
    });
  }
}

function createBars(scene: BattleScene): void {
  scene.charSprite = new CharSprite().setName("sprite-char");
  scene.snbTray = new SnareballTray(true).setName("snb-tray");
  scene.snbTrayEnemy = new SnareballTray(false).setName("enemy-snb-tray");
  scene.abilityBar = new AbilityBar().setName("ability-bar");
  scene.partyExpBar = new PartyExpBar().setName("party-exp-bar");
  scene.candyBar = new CandyBar().setName("candy-bar");
  const bars = [
    scene.charSprite,
    scene.snbTray,
    scene.snbTrayEnemy,
    scene.abilityBar,
    scene.partyExpBar,
    scene.candyBar,
  ];
  for (const bar of bars) {
    bar.setup();
    scene.fieldUI.add(bar);
  }
}

function createTexts(scene: BattleScene): void {
  const text = (
    name: string,
    style: TextStyle,
    content = "",
    options?: Phaser.Types.GameObjects.Text.TextStyle,
  ): Phaser.GameObjects.Text => {
    const object = addTextObject(RIGHT, 0, content, style, options).setName(`text-${name}`).setOrigin(1, 0.5);
    // They stand before clouds and snow as well.
    scene.fieldUI.add(object.setStroke("#2a2434", 12).setShadowFill(false).setShadowStroke(true));
    return object;
  };
  const small = { fontSize: "54px" };
  scene.biomeWaveText = text("biome-wave", TextStyle.BATTLE_INFO, String(startingWave));
  scene.moneyText = text("money", TextStyle.MONEY);
  scene.ptText = text("pt", TextStyle.PARTY, "", small);
  scene.ptEarnedText = text("pt-earned", TextStyle.PARTY, "", small).setVisible(false);
  scene.ptChallengeText = text("pt-challenge", TextStyle.PARTY, "", { fontSize: "34px", color: "#FFD966" });
  scene.ptChallengeText.setVisible(false);
  const hudStyle = { fontSize: "40px", color: "#ffffff", align: "right", lineSpacing: -6 };
  scene.talentRuntimeHudText = text("talent-runtime-hud", TextStyle.WINDOW_ALT, "", hudStyle);
  scene.talentRuntimeHudText.setOrigin(1, 0).setVisible(false);
  scene.scoreText = text("score", TextStyle.PARTY, "", small);
  scene.luckText = text("luck", TextStyle.PARTY, "", small).setVisible(false);
  scene.luckLabelText = text("luck-label", TextStyle.PARTY, t("common:luckIndicator"), small).setVisible(false);
}

function createField(scene: BattleScene): void {
  scene.arenaPlayer = new ArenaBase(true).setName("arena-player");
  scene.arenaPlayerTransition = new ArenaBase(true).setName("arena-player-transition").setVisible(false);
  scene.arenaEnemy = new ArenaBase(false).setName("arena-enemy");
  scene.arenaNextEnemy = new ArenaBase(false).setName("arena-next-enemy").setVisible(false);
  scene.trainer = scene.addFieldSprite(0, 0, trainerBackKey(scene)).setName("sprite-trainer").setOrigin(0.5, 1);
  scene.field.add([
    scene.arenaPlayer,
    scene.arenaPlayerTransition,
    scene.arenaEnemy,
    scene.arenaNextEnemy,
    scene.trainer,
  ]);
}

function createAnimations({ anims }: BattleScene): void {
  if (anims.exists("prompt")) {
    return;
  }
  const frames = (key: string, start: number, end: number): Phaser.Types.Animations.AnimationFrame[] =>
    anims.generateFrameNames(key, { start, end });
  anims.create({ key: "prompt", frames: frames("prompt", 1, 4), frameRate: 6, repeat: -1, showOnStart: true });
  anims.create({
    key: "lucara_sparkle",
    frames: frames("lucara_sparkle", 0, 12),
    frameRate: 18,
    repeat: 0,
    showOnStart: true,
    hideOnComplete: true,
  });
}
