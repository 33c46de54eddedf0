import { addHooks } from "../../battle/moments";
import { scaleDamage } from "../../core/numbers";
import { getEryouAbyssMechanismMultiplier } from "../abyss/mechanisms";
import * as abyss from "./abyss-effects";
import * as cards from "./card-effects";
import { reapplyEryouEnemyPanelBuffs } from "./enemy-stats";
import { getEryouTeamSetEffect, grantEryouAegisShield } from "./team-effects";

// When cards, their sets and the abyss act in a fight.

addHooks("eryou", {
  allySummoned: grantEryouAegisShield,
  statsCalculated: ({ critter, hpRatio }) => {
    reapplyEryouEnemyPanelBuffs(critter, hpRatio);
    cards.applyEryouRevelationPanelBuffs(critter, hpRatio);
  },
  critStages: ({ attacker }) => abyss.getEryouAbyssCritStageBonus(attacker),
  sleepTurns: ({ critter }) => (abyss.isEryouAbyssShortControlTarget(critter) ? abyss.abyssShortSleepTurns : undefined),
  freezeTurns: ({ critter }) =>
    abyss.isEryouAbyssShortControlTarget(critter) ? abyss.abyssShortFreezeTurns : undefined,
  statusSet: ({ critter }) => abyss.clampEryouAbyssSleepTurns(critter),
  defense: ({ attacker }, defense) => cards.effectiveDefense(defense, attacker),
  secondCritChance: ({ attacker }) => cards.getEryouCritRate(attacker),
  secondCritFactor: ({ attacker }) => cards.getEryouCritDamage(attacker),
  damageFactor: ({ attacker, moveType }) =>
    (1 + cards.getEryouDamageBonus(attacker)) *
    (1 + cards.getEryouSetMoveDmg(attacker, moveType)) *
    (attacker.isPlayer() ? 1 + getEryouTeamSetEffect().dmgDealt : 1),
  hitDamage: ({ attacker, move }, damage) =>
    scaleDamage(
      scaleDamage(damage, abyss.getEryouAbyssEnemyDamageMultiplier(attacker)),
      getEryouAbyssMechanismMultiplier(attacker, move),
    ),
  shareTaken: ({ critter }, damage) => abyss.capEryouAbyssPercentDamage(critter, damage),
  damageTaken: ({ critter }, damage) =>
    critter.isPlayer() ? scaleDamage(damage, 1 - Math.max(getEryouTeamSetEffect().dmgTakenCut, 0)) : damage,
});
