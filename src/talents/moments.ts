import { addHooks } from "../battle/moments";
import { Stat } from "../core/enums/creature";
import { globalScene } from "../core/global-scene";
import { scaleDamage } from "../core/numbers";
import type { Critter } from "../field/critter";
import { getCategory } from "../field/critter/damage";
import { applyTamblinPayDayGain, getScatterCoinsBonus } from "../run/money-talents";
import * as combat from "./effects/combat";
import * as kazbo from "./effects/kazbo";
import * as love from "./effects/love";
import * as signs from "./effects/star-signs";
import { getSleepDamageReductionMultiplier } from "./effects/status";
import { tryBugYanProtection } from "./effects/tirrel";

// When talents act in a battle. At the same moment they do so in this order.

/** Of all enemies, only guardians have talents. */
const mayHaveTalents = (critter: Critter): boolean => critter.isPlayer() || !!globalScene.currentBattle?.guardianBoss;

// Money
addHooks("talents", {
  paidFactor: ({ attacker, move }) => Math.max(getScatterCoinsBonus(attacker, move.id), 1),
  hitLanded: ({ attacker, damage }) => {
    if (attacker.isPlayer()) {
      applyTamblinPayDayGain(attacker, damage);
    }
  },
});

// HP, lost and won
addHooks("talents", {
  statFactor: ({ critter, stat }) =>
    critter.isPlayer() && (stat === Stat.ATK || stat === Stat.SPATK) ? combat.getLastStandBonus(critter) : 1,
  alwaysCrits: ({ attacker }) => attacker.isPlayer() && combat.shouldDeathDoorCrit(attacker),
  hitLanded: ({ attacker, damage }) => {
    if (mayHaveTalents(attacker)) {
      combat.applyLifeDrain(attacker, damage);
    }
  },
  allyStruck: ({ critter, attacker, damage }) => combat.applyThornArmorCounter(critter, attacker, damage),
  allyFelled: ({ critter, attacker }) => combat.applyMutualDestruction(critter, attacker),
  risesAgain: ({ critter }) => mayHaveTalents(critter) && combat.tryUndyingBodyProtection(critter),
});

// Sleep
addHooks("talents", {
  finalHitDamage: ({ target }, damage) => scaleDamage(damage, getSleepDamageReductionMultiplier(target)),
});

// Kazbo
addHooks("talents", {
  hitDamage: ({ attacker, moveType }, damage) =>
    scaleDamage(damage, kazbo.getMenghuoMenghuoDamageMultiplier(attacker, moveType)),
  healing: ({ critter }, hp) => kazbo.getDengjijiaohuanHealLimit(critter, hp),
});

// Lunelle and Amorel
addHooks("talents", {
  hitDamage: ({ attacker, target }, damage) =>
    scaleDamage(damage, love.getYijianQingyuanDamageMultiplier(attacker, target)),
  hitLanded: ({ attacker, target }) => {
    if (mayHaveTalents(attacker)) {
      love.applyYijianQingyuanFirstAttackInfatuation(attacker, target);
    }
  },
});

// Celwyn
addHooks("talents", {
  powerFactor: ({ attacker, move }) => signs.getXingxiangFirePowerMultiplier(attacker, move.category),
  damageTaken: ({ critter }, damage) => signs.applyXingxiangEarthDamageFix(critter, damage),
  finalHitDamage: ({ target }, damage) => scaleDamage(damage, signs.getXingxiangWaterDamageMultiplier(target)),
  hitLanded: ({ attacker, target, move }) => {
    if (attacker.isOpponent(target)) {
      signs.applyXingxiangWaterTrigger(target, attacker, getCategory(target, attacker, move));
    }
  },
});

// Tirrel
addHooks("talents", {
  risesAtLast: ({ critter }) => mayHaveTalents(critter) && tryBugYanProtection(critter),
});
