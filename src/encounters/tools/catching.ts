import { getModifiedCatchRate } from "../../battle/phases/capture/capture-chances";
import { ThrownBall } from "../../battle/phases/capture/capture-throw";
import { findPlace, joinParty, loadMember, recordCatch } from "../../battle/phases/capture/caught";
import { trainerBackKey } from "../../battle/scene/sprites";
import { StatusEffect } from "../../core/enums/creature";
import type { SnareballType } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { randSeedInt } from "../../core/random";
import { tween, wait } from "../../core/rendering/tween";
import { getSnareballCatchMultiplier } from "../../core/rules/snareballs";
import { getStatusEffectCatchRateMultiplier } from "../../core/rules/status";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { EnemyCritter } from "../../field/enemy-critter";

// Creatures that are caught, given or gone outside a battle.

const SHAKE_ROLL = 65536;
const SHAKES = 3;
/** Where the ball leaves the player's hand. */
const HAND = [91, 105] as const;

/** Answers whether it was caught. `shakeProbability` is out of 65536, for each shake. No ball leaves the bag. */
export async function trainerThrowSnareball(
  critter: EnemyCritter,
  type: SnareballType,
  shakeProbability = getShakeProbability(critter, type),
): Promise<boolean> {
  await windUp();
  const ball = new ThrownBall(critter, type, HAND);
  await ball.catch(false);
  await wait(1000);
  for (let shake = 0; shake < SHAKES; shake++) {
    if (!critter.species.isObtainable() || randSeedInt(SHAKE_ROLL) >= shakeProbability) {
      await failCatch(critter, ball, type);
      return false;
    }
    await ball.shake(shake % 2 === 0 ? 1 : -1);
    await wait(500);
  }
  await Promise.all([ball.lock(), wait(500)]);
  await catchCritter(critter, ball, type);
  return true;
}

export function getShakeProbability(critter: EnemyCritter, type: SnareballType): number {
  const { hp, species, status } = critter;
  const ofBall = getSnareballCatchMultiplier(type);
  const ofStatus = status ? getStatusEffectCatchRateMultiplier(status.effect) : 1;
  const rate = getModifiedCatchRate(critter.getMaxHp(), hp, species.catchRate, ofBall, ofStatus);
  return ofBall < 0 ? SHAKE_ROLL : Math.round(SHAKE_ROLL / (255 / rate) ** 0.25);
}

/** Resolves as the ball leaves the hand; the arm swings on. */
export async function windUp(swingMs = 256): Promise<void> {
  const { trainer } = globalScene;
  const back = trainerBackKey(globalScene);
  trainer.setTexture(`${back}_snb`);
  await wait(512);
  trainer.setFrame("2");
  globalScene.time.delayedCall(swingMs, () => trainer.setFrame("3"));
  globalScene.time.delayedCall(swingMs + 768, () => trainer.setTexture(back));
}

async function failCatch(critter: EnemyCritter, ball: ThrownBall, type: SnareballType): Promise<void> {
  void ball.release();
  void ball.remove();
  if (critter.status?.effect !== StatusEffect.SLEEP) {
    critter.cry(critter.getHpRatio() <= 0.25 ? { rate: 0.85 } : undefined);
  }
  globalScene.currentBattle!.lastUsedSnareball = type;
  await globalScene.ui.showTextPromise(t("battle:critterBrokeFree", { critterName: critter.getNameToRender() }));
}

interface CatchWords {
  showCatchObtainMessage?: boolean;
  isObtain?: boolean;
}

/** It joins the party, if the player makes room. `isObtain`: it was not caught but given. */
export async function catchCritter(
  critter: EnemyCritter,
  ball: ThrownBall | null,
  type: SnareballType,
  { showCatchObtainMessage = true, isObtain }: CatchWords = {},
): Promise<void> {
  const { critterInfoContainer, gameData, ui } = globalScene;
  const expValue = critter.getExpValue();
  void critterInfoContainer.show(critter, { showMoves: true });
  recordCatch(critter);
  if (showCatchObtainMessage) {
    const key = isObtain ? "battle:critterObtained" : "battle:critterCaught";
    await ui.showTextPromise(t(key, { critterName: critter.getNameToRender() }));
  }
  await Promise.all([critter.hideInfo(), gameData.setCritterCaught(critter)]);
  const place = await findPlace(critter, 0);
  const member = place === undefined ? null : joinParty(critter, type, place);
  critter.leaveField({ clearEffects: false, destroy: true });
  if (member) {
    await loadMember(member);
  }
  const { enemyParty } = globalScene.currentBattle!;
  if (!enemyParty.some(({ id }) => id === critter.id)) {
    enemyParty.push(critter);
  }
  globalScene.unshiftPhase(phases.create("DefeatPhase", { battlerIndex: critter.id, expValue, isExpOnly: true }));
  void critterInfoContainer.hide();
  void ball?.remove();
}

/** For one that joins in another way, as a gift or in a trade. */
export async function addCritterDataToBestiaryAndValidateAchievements(critter: Critter): Promise<void> {
  recordCatch(critter);
  await globalScene.gameData.setCritterCaught(critter, { showMessage: false });
}

export function doCritterFlee(critter: EnemyCritter): Promise<void> {
  globalScene.playSound("se/flee");
  return partWith(critter, "battle:critterFled");
}

/** The player walks away from the creature. */
export function doPlayerFlee(critter: Critter): Promise<void> {
  return partWith(critter, "battle:playerFled");
}

async function partWith(critter: Critter, key: string): Promise<void> {
  const scale = critter.getSpriteScale();
  await tween({ targets: critter, x: "+=16", y: "-=16", alpha: 0, scale, duration: 1000, ease: "Sine.easeIn" });
  critter.setVisible(false).leaveField({ destroy: true });
  await globalScene.ui.showTextPromise(t(key, { critterName: critter.getNameToRender() }), 600, false);
}
