import { debugLog } from "../../core/debug-log";
import { RevelationSpecialSet } from "../../core/enums/eryou";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { perRun } from "../../core/per-run";
import type { Critter } from "../../field/critter";
import { equippedRevelationCards } from "../revelations/equip";
import {
  isTeamBonus,
  type RevelationSetBonus,
  revelationSetBonuses,
  type RevelationTeamSetEffect,
  SPECIAL_SET_RULES,
} from "../revelations/set-bonuses";

// What four pieces of a special set do for the whole party, whether their wearer fights, waits or has fainted.

const NO_EFFECT: Readonly<RevelationTeamSetEffect> = { dmgTakenCut: 0, dmgDealt: 0, shieldRatio: 0 };

/** Each counts once, however many wear it. */
export function getEryouTeamSetEffect(): Readonly<RevelationTeamSetEffect> {
  return globalScene.gameMode?.isEryou
    ? guarded("[ERYOU] 全队套装效果读取失败:", collectEffects, NO_EFFECT)
    : NO_EFFECT;
}

function collectEffects(): RevelationTeamSetEffect {
  const effect = { ...NO_EFFECT };
  for (const { special, value } of teamMembers().flatMap(teamBonusesOf)) {
    effect[SPECIAL_SET_RULES[special!].team[0]] ||= value;
  }
  return effect;
}

export const teamMembers = (): Critter[] => globalScene.getPlayerParty().filter(Boolean);

function teamBonusesOf(member: Critter): RevelationSetBonus[] {
  const cards = equippedRevelationCards(globalScene.gameData.getEryouData(), member.species.getRootSpeciesId());
  return revelationSetBonuses(cards).filter(isTeamBonus);
}

/** After a reload, the mark in the run's session decides. */
const aegis = perRun("eryouAegis", () => ({ isGranted: false }));

/** Every summon asks; the first one of a run shields all who are about to fight. */
export function grantEryouAegisShield(): void {
  const { gameMode, currentBattle, eryouSession } = globalScene;
  if (
    gameMode.isEryou &&
    currentBattle?.waveIndex === 1 &&
    !aegis().isGranted &&
    !eryouSession?.onceFlags?.aegisShield
  ) {
    guarded("[ERYOU] 庇护护盾发放失败:", shieldField, undefined);
  }
}

function shieldField(): void {
  const field = globalScene.getPlayerField().filter((critter) => critter && !critter.isFainted());
  const holder = teamMembers().find((member) =>
    teamBonusesOf(member).some(({ special }) => special === RevelationSpecialSet.AEGIS),
  );
  if (field.length === 0 || !holder) {
    return;
  }
  const ratio = getEryouTeamSetEffect().shieldRatio;
  const amount = Math.max(Math.floor(holder.getMaxHp() * ratio), 1);
  aegis().isGranted = true;
  if (globalScene.eryouSession) {
    (globalScene.eryouSession.onceFlags ??= {}).aegisShield = true;
  }
  field.forEach((critter) => critter.addJiemingShield(amount));
  debugLog("battle", `[ERYOU] 庇护护盾：全队 +${amount}（按 ${holder.name} 的 ${ratio * 100}% 最大生命）`);
}
