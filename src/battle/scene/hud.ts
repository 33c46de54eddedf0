import Phaser from "phaser";
import { CritterType, StatusEffect } from "../../core/enums/creature";
import { TextStyle } from "../../core/enums/text-style";
import { formatMoney } from "../../core/format";
import { t } from "../../core/text/i18n";
import { getBiomeName } from "../../data/biomes/biome-names";
import { getLuckString, getLuckTextTint, getPartyLuckValue } from "../../items/rolls/luck";
import { usesSquadHud } from "../../ui/battle/squad/squad-view";
import { squeezeToFit } from "../../ui/text/fit";
import { getTextColor } from "../../ui/text/styles";
import type { BattleScene } from "../battle-scene";
import { ask } from "../moments";

const LINE = 10;
const SMALL_GAP = 2;
/** Beside it the upper shelf of the rewards ends. */
const LUCK_LABEL_WIDTH = 25;
/** Just above the button that opens the party, however much the talents tell. */
const LOWEST_LUCK_Y = -69;
/** Where what talents tell ends at the lowest, below the run's figures and beside them: above one's own panels. */
const TALENT_LINES = {
  single: { lowestBelow: -98, lowest: -98 },
  double: { lowestBelow: -128, lowest: -110 },
};
/** Beside the turn order and below the items: at the right edge they would push an enemy's badge into its face. */
const SQUAD_CORNER = { x: 24, top: 20 };

export function updateBiomeWaveText(scene: BattleScene): void {
  const { waveIndex } = scene.currentBattle!;
  const isBoss = waveIndex % 10 === 0;
  scene.biomeWaveText
    .setText(`${getBiomeName(scene.arena.biomeType)} - ${waveIndex}`)
    .setColor(isBoss ? "#f89890" : "#ffffff")
    .setShadowColor(isBoss ? "#984038" : "#636363");
  scene.fieldUI.moveAbove(scene.biomeWaveText, scene.luckText);
  scene.biomeWaveText.setVisible(true);
  scene.updatePtText();
  scene.ptText.setVisible(true);
}

export function updateMoneyText(scene: BattleScene, show: boolean): void {
  // The settings are read before the texts exist.
  if (!scene.moneyText) {
    return;
  }
  const formattedMoney = formatMoney(scene.moneyFormat, scene.money);
  scene.moneyText.setText(t("battleScene:moneyOwned", { formattedMoney }));
  scene.fieldUI.moveAbove(scene.moneyText, scene.luckText);
  if (show) {
    scene.moneyText.setVisible(true);
  }
}

export function updatePtText(scene: BattleScene, show: boolean): void {
  scene.ptText.setText(t("battleScene:ptOwned", { pt: scene.gameData.pt ?? 0 }));
  scene.fieldUI.moveAbove(scene.ptText, scene.scoreText);
  if (show) {
    scene.ptText.setVisible(true);
  }
  scene.ptEarnedText
    .setText(t("battleScene:ptOfRun", { earned: scene.ptSoudacheEarned }))
    .setVisible(!!scene.gameMode.earnsPt && scene.ptText.visible);
  const challenge = ask("intervalChallenge", {});
  scene.ptChallengeText
    .setText(challenge ? `挑战: ${challenge.name} (${challenge.shortDesc})` : "")
    .setVisible(!!challenge);
  scene.updateUIPositions();
}

export function updateScoreText(scene: BattleScene): void {
  scene.scoreText.setText(t("battleScene:score", { score: scene.score ?? 0 })).setVisible(!!scene.gameMode.isDaily);
}

export function setTalentRuntimeHudText(scene: BattleScene, text: string): void {
  scene.talentRuntimeHudText.setText(text).setVisible(text.trim() !== "");
  scene.updateUIPositions();
}

/** The party's luck, for as long as the rewards are being chosen. */
export function updateAndShowText(scene: BattleScene, duration: number): void {
  const texts = [scene.luckLabelText, scene.luckText];
  const luck = getPartyLuckValue(scene.getPlayerParty());
  scene.luckText.setText(getLuckString(luck));
  if (luck < 14) {
    scene.luckText.setTint(getLuckTextTint(luck));
  } else {
    scene.luckText.setTint(0xffef5c, 0x47ff69, 0x6b6bff, 0xff6969);
  }
  squeezeToFit(scene.luckLabelText, LUCK_LABEL_WIDTH);
  scene.luckLabelText.setX(scene.scaledCanvas.width - 2 - (scene.luckText.displayWidth + 2));
  // They may still be fading out, and would be hidden at the end of it.
  scene.tweens.killTweensOf(texts);
  for (const text of texts) {
    text.setAlpha(0).setVisible(true);
  }
  scene.tweens.add({ targets: texts, duration, alpha: 1 });
}

export function hideLuckText(scene: BattleScene, duration: number): void {
  if (scene.reroll) {
    return;
  }
  const texts = [scene.luckLabelText, scene.luckText];
  scene.tweens.add({
    targets: texts,
    duration,
    alpha: 0,
    onComplete: () => texts.forEach((text) => text.setVisible(false)),
  });
}

export function animateMoneyChanged(scene: BattleScene, gain: boolean): void {
  pulse(scene, scene.moneyText, gain, "#008000", TextStyle.MONEY);
}

export function animatePtChanged(scene: BattleScene, gain: boolean): void {
  pulse(scene, scene.ptText, gain, "#00FF00", TextStyle.PARTY);
}

function pulse(
  scene: BattleScene,
  text: Phaser.GameObjects.Text,
  gain: boolean,
  gainColor: string,
  style: TextStyle,
): void {
  if (scene.tweens.getTweensOf(text).length > 0) {
    return;
  }
  text.setShadowColor(gain ? gainColor : "#FF0000");
  scene.tweens.add({
    targets: text,
    duration: 250,
    scale: text.scale * (gain ? 1.14 : 0.86),
    yoyo: true,
    onComplete: () => text.setShadowColor(getTextColor(style, true)),
  });
}

export function getEnemySpriteHudRects(scene: BattleScene): Phaser.Geom.Rectangle[] {
  const { biomeWaveText, moneyText, ptText, ptEarnedText, ptChallengeText, talentRuntimeHudText } = scene;
  return [biomeWaveText, moneyText, ptText, ptEarnedText, ptChallengeText, talentRuntimeHudText]
    .filter((text) => text.visible && text.text && text.alpha > 0)
    .map((text) => {
      const { x, y, width, height } = text.getBounds();
      return new Phaser.Geom.Rectangle(x / 6, y / 6, width / 6, height / 6);
    });
}

export function sendTextToBack(scene: BattleScene): void {
  const { biomeWaveText, moneyText, ptText, ptEarnedText, talentRuntimeHudText, scoreText } = scene;
  for (const text of [biomeWaveText, moneyText, ptText, ptEarnedText, talentRuntimeHudText, scoreText]) {
    scene.fieldUI.sendToBack(text);
  }
}

/** Stacks the texts below the enemy's item icons, whatever of them is shown. */
export function updateUIPositions(scene: BattleScene): void {
  const { biomeWaveText, moneyText, ptText, ptEarnedText, ptChallengeText, talentRuntimeHudText, scoreText } = scene;
  const icons = scene.enemyModifiers.filter((modifier) => modifier.isIconVisible()).length;
  const itemRows = icons === 0 ? 0 : icons <= 12 ? 15 : 24;
  const isLeft = usesSquadHud(scene.gameMode);
  for (const text of [biomeWaveText, moneyText, ptText]) {
    text.setOrigin(isLeft ? 0 : 1, 0.5).setX(isLeft ? SQUAD_CORNER.x : scoreText.x);
  }
  const top = isLeft ? SQUAD_CORNER.top : itemRows;
  biomeWaveText.setY(-scene.scaledCanvas.height + top + biomeWaveText.displayHeight / 2);
  moneyText.setY(biomeWaveText.y + LINE);
  ptText.setY(moneyText.y + LINE);
  let last = ptText;
  if (scene.gameMode?.earnsPt && ptEarnedText.visible) {
    last = ptEarnedText.setY(last.y + LINE);
  }
  if (ptChallengeText.visible) {
    last = ptChallengeText.setY(last.y + (last.displayHeight + ptChallengeText.displayHeight) / 2 + 4);
  }
  scoreText.setY(last.y + LINE);
  if (talentRuntimeHudText.visible) {
    const { displayHeight: height } = talentRuntimeHudText;
    const y = last.y + last.displayHeight / 2 + SMALL_GAP;
    const isDouble = scene.currentBattle?.double;
    const { lowestBelow, lowest } = TALENT_LINES[isDouble ? "double" : "single"];
    if (isLeft || y + height <= lowestBelow) {
      talentRuntimeHudText.setPosition(scoreText.x, y);
      scoreText.setY(y + height + SMALL_GAP + scoreText.displayHeight / 2);
    } else {
      // Many lines stand beside the figures: in single battles below a boss's panel, in double ones above the faces.
      const highest = isDouble ? biomeWaveText.y - biomeWaveText.displayHeight / 2 : 0;
      const figures = [biomeWaveText, moneyText, ptText, ptEarnedText, ptChallengeText, scoreText];
      const width = Math.max(0, ...figures.filter((text) => text.visible).map((text) => text.displayWidth));
      talentRuntimeHudText.setPosition(scoreText.x - width - 2 * SMALL_GAP, Math.min(highest, lowest - height));
    }
  }
  const below = scoreText.visible ? scoreText : moneyText;
  // The PT and what the talents tell stay, dimmed, while the luck is shown.
  const luckY = Math.min(scoreText.y + (scoreText.visible ? LINE : 0), LOWEST_LUCK_Y);
  scene.luckLabelText.setY(luckY);
  scene.luckText.setY(luckY);
  scene.partyExpBar.setY(below.y + 15);
  // Clear of an achievement, which begins at the same height.
  scene.candyBar.setY(scene.partyExpBar.y + 20);
  scene.ui?.achvBar?.setY(scene.scaledCanvas.height + scene.partyExpBar.y);
}

/** Tells readers of the page how the game stands. */
export function updateGameInfo(scene: BattleScene): void {
  const battle = scene.currentBattle;
  Object.assign(window, {
    gameInfo: {
      playTime: scene.run.playTime ?? 0,
      gameMode: battle ? scene.gameMode.getName() : "Title",
      biome: battle ? getBiomeName(scene.arena.biomeType) : "",
      wave: battle?.waveIndex ?? 0,
      party: scene.party.map((critter) => ({
        name: critter.name,
        form: critter.getFormKey(),
        types: critter.getTypes().map((type) => CritterType[type]),
        lucaraType: CritterType[critter.getLucaraType()],
        isLucaralized: critter.isLucaralized,
        level: critter.level,
        currentHP: critter.hp,
        maxHP: critter.getMaxHp(),
        status: critter.status?.effect ? StatusEffect[critter.status.effect] : "",
      })),
      modeChain: scene.ui?.getModeChain() ?? [],
    },
  });
}
