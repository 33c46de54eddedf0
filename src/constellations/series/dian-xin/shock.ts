import { CritterType, Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { MoveUse } from "../../../moves/move-use";
import { announce } from "../../../moves/tags/effects";
import { isSpreadMove } from "../../../moves/targets";
import { addHooks } from "../../../battle/moments";
import { applyQorvaEffect, hasQorvaEffect } from "../../qorva-effects";
import { bestAttackOf, standingAllies } from "../../sides";
import { callEcho, getEchoed, noteNetHit } from "./chains";
import { DIAN_XIN_NODE as NODE, dianXinNodeActive, ELECTRIFIED, isElectrified, logDianXin as log } from "./nodes";

// DianXin leaves enemies electrified, and the whole party gains by striking them.

const PER_MILLE = { usual: 420, withThunder: 1000 };
const DAMAGE = { factor: 1.3, withThunder: 1.2 };
const CRIT_BONUS = { any: 1.5, withThunder: 0.5 };
const BACKLASH = { ofAttack: 0.2, speed: 0.8 };
const SPATK_PER_BUFF = 0.3;
const HIT_BUFF = { key: "shock:spatk", turns: 2, cause: "攻击感电目标" };
const ECHO_BUFF = { key: "shock:spatk-echo", turns: 3, cause: "回响命中同一目标" };

addHooks(
  "dianXin",
  {
    enemyHurt: ({ attacker, target, use }) => applyDianXinOnHit(attacker, target, use),
    useStarted: ({ use }) => tryDianXinPunish(use),
    statFactor: ({ critter, stat }) => (stat === Stat.SPATK ? dianXinSpatkMultiplier(critter) : 1),
    damageFactor: ({ user, target, moveType }) => dianXinIncomingMultiplier(user, target, moveType),
    lateCritDamageBonus: ({ user, target, moveType }) => dianXinCritBonus(user, target, moveType),
    orderSpeedFactor: ({ critter }) => (isPunished(critter) ? BACKLASH.speed : 1),
  },
  { enemyHurt: "[感电] 结算失败:", useStarted: "[感电] 5 命反噬结算失败:" },
);

function applyDianXinOnHit(attacker: Critter, target: Critter, use: MoveUse | undefined): void {
  if (!use) {
    return;
  }
  const isCaughtAgain = noteNetHit(use, target);
  const echoed = getEchoed(use);
  if (echoed) {
    if (echoed === target) {
      grantBuff(attacker, ECHO_BUFF);
    }
    return;
  }
  if (isCaughtAgain && dianXinNodeActive(attacker, NODE.ECHO)) {
    grantBuff(attacker, ECHO_BUFF);
  }
  const isCharged = dianXinNodeActive(attacker, NODE.CHARGE) && !isSpreadMove(attacker, use.move);
  if (isElectrified(target)) {
    grantBuff(attacker, HIT_BUFF);
    if (isCharged) {
      callEcho(use, target);
    }
  } else if (isCharged && use.move.type === CritterType.ELECTRIC && use.isLastStrike) {
    tryElectrify(target, attacker);
  }
}

function tryElectrify(target: Critter, attacker: Critter): void {
  const chance = dianXinNodeActive(attacker, NODE.THUNDER) ? PER_MILLE.withThunder : PER_MILLE.usual;
  if (globalScene.randBattleSeedInt(1000) < chance) {
    applyQorvaEffect(target, ELECTRIFIED.key, { turns: ELECTRIFIED.turns });
    log(`${target.name} 被${attacker.name} 挂上【感电】（${ELECTRIFIED.turns} 回合）`);
  }
}

function grantBuff(attacker: Critter, { key, turns, cause }: typeof HIT_BUFF): void {
  if (!hasQorvaEffect(attacker, key)) {
    log(`${attacker.name} ${cause} → 自身特攻 +30%（${turns} 回合）`);
  }
  applyQorvaEffect(attacker, key, { turns });
}

function isPunished(critter: Critter): boolean {
  return isElectrified(critter) && standingAllies().some((ally) => dianXinNodeActive(ally, NODE.BACKLASH));
}

/** An attack that it has foreseen may land when it is out of reach. */
function tryDianXinPunish({ user }: MoveUse): void {
  if (!user.isPlayer() && user.isActive(true) && isPunished(user)) {
    const damage = toDamageValue(bestAttackOf(user) * BACKLASH.ofAttack);
    announce("battlerTags:damagingTrapLapse", user, {
      moveName: t(`constellations/dianXin:nodes.${NODE.BACKLASH}.name`),
    });
    user.damageAndUpdate(damage);
    log(`${user.name} 出手反噬 ${damage}`);
  }
}

function dianXinSpatkMultiplier(critter: Critter): number {
  return 1 + SPATK_PER_BUFF * [HIT_BUFF, ECHO_BUFF].filter(({ key }) => hasQorvaEffect(critter, key)).length;
}

function dianXinIncomingMultiplier(attacker: Critter, target: Critter, moveType: CritterType): number {
  if (moveType !== CritterType.ELECTRIC || !isElectrified(target)) {
    return 1;
  }
  return DAMAGE.factor * (dianXinNodeActive(attacker, NODE.THUNDER) ? DAMAGE.withThunder : 1);
}

function dianXinCritBonus(attacker: Critter, target: Critter, moveType: CritterType): number {
  if (!isElectrified(target)) {
    return 0;
  }
  const isThunder = moveType === CritterType.ELECTRIC && dianXinNodeActive(attacker, NODE.THUNDER);
  return CRIT_BONUS.any + (isThunder ? CRIT_BONUS.withThunder : 0);
}
