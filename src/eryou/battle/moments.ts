import { addHooks } from "../../battle/moments";
import { globalScene } from "../../core/global-scene";
import { scaleDamage } from "../../core/numbers";
import { getEryouAbyssMechanismMultiplier } from "../abyss/mechanisms";
import * as abyss from "./abyss-effects";
import * as cards from "./card-effects";
import { reapplyEryouEnemyPanelBuffs } from "./enemy-stats";
import { getEryouTeamSetEffect, grantEryouAegisShield } from "./team-effects";

// When cards, their sets and the abyss act in a fight.

addHooks("eryou", {
  allAreBosses: ({ wave }) => globalScene.gameMode.isEryouAbyssBossWave(wave),
  allySummoned: grantEryouAegisShield,
  statsCalculated: ({ critter, hpRatio }) => {
    reapplyEryouEnemyPanelBuffs(critter, hpRatio);
    cards.applyEryouRevelationPanelBuffs(critter, hpRatio);
  },
  critStage: ({ user }) => abyss.getEryouAbyssCritStageBonus(user),
  sleepTurns: ({ critter }) => (abyss.isEryouAbyssShortControlTarget(critter) ? abyss.abyssShortSleepTurns : undefined),
  freezeTurns: ({ critter }) =>
    abyss.isEryouAbyssShortControlTarget(critter) ? abyss.abyssShortFreezeTurns : undefined,
  statusSet: ({ critter }) => abyss.clampEryouAbyssSleepTurns(critter),
  defense: ({ user }, defense) => cards.effectiveDefense(defense, user),
  secondCritChance: ({ user }) => cards.getEryouCritRate(user),
  secondCritFactor: ({ user }) => cards.getEryouCritDamage(user),
  damageFactor: ({ user, moveType }) =>
    (1 + cards.getEryouDamageBonus(user)) *
    (1 + cards.getEryouSetMoveDmg(user, moveType)) *
    (user.isPlayer() ? 1 + getEryouTeamSetEffect().dmgDealt : 1),
  hitDamage: ({ user, move }, damage) =>
    scaleDamage(
      scaleDamage(damage, abyss.getEryouAbyssEnemyDamageMultiplier(user)),
      getEryouAbyssMechanismMultiplier(user, move),
    ),
  shareTaken: ({ critter }, damage) => abyss.capEryouAbyssPercentDamage(critter, damage),
  incomingDamage: ({ critter }, damage) =>
    critter.isPlayer() ? scaleDamage(damage, 1 - Math.max(getEryouTeamSetEffect().dmgTakenCut, 0)) : damage,
});
