import { addHooks } from "../../battle/moments";
import { scaleDamage } from "../../core/numbers";
import { getEryouAbyssMechanismMultiplier } from "../abyss/mechanisms";
import { getEryouAbyssEnemyDamageMultiplier } from "./abyss-effects";
import * as cards from "./card-effects";
import { getEryouTeamSetEffect } from "./team-effects";

// When cards, their sets and the abyss act in a fight.

addHooks("eryou", {
  defense: ({ attacker }, defense) => cards.effectiveDefense(defense, attacker),
  secondCritChance: ({ attacker }) => cards.getEryouCritRate(attacker),
  secondCritFactor: ({ attacker }) => cards.getEryouCritDamage(attacker),
  damageFactor: ({ attacker, moveType }) =>
    (1 + cards.getEryouDamageBonus(attacker)) *
    (1 + cards.getEryouSetMoveDmg(attacker, moveType)) *
    (attacker.isPlayer() ? 1 + getEryouTeamSetEffect().dmgDealt : 1),
  hitDamage: ({ attacker, move }, damage) =>
    scaleDamage(
      scaleDamage(damage, getEryouAbyssEnemyDamageMultiplier(attacker)),
      getEryouAbyssMechanismMultiplier(attacker, move),
    ),
  damageTaken: ({ critter }, damage) =>
    critter.isPlayer() ? scaleDamage(damage, 1 - Math.max(getEryouTeamSetEffect().dmgTakenCut, 0)) : damage,
});
