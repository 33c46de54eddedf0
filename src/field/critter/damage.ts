import { ArenaTagSide } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { HitResult, MoveCategory } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { debugLog } from "../../core/debug-log";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import type { Witness } from "../../abilities/apply";
import { ask, tell } from "../../battle/moments";
import type { Move } from "../../moves/move";
import { strikesSeveral } from "../../moves/targets";
import { getCritterMoveWeatherType } from "../../moves/weathers";
import type { Critter } from "../critter";

export interface DamageResult {
  /** Something about the target has stopped the move. */
  cancelled: boolean;
  result: HitResult;
  damage: number;
}

/** How a hit is reckoned: the target's abilities, the source's and those of their allies may be left out. */
export interface HitView {
  ignoreAbility?: boolean;
  ignoreSourceAbility?: boolean;
  ignoreSourceAllyAbility?: boolean;
  ignoreAllyAbility?: boolean;
  isCritical?: boolean;
  isSecondCritical?: boolean;
  /** Only of a real hit. */
  witness?: Witness;
}

export function getBaseDamage(
  target: Critter,
  source: Critter,
  move: Move,
  category: MoveCategory,
  view: HitView = {},
): number {
  const { ignoreAbility, ignoreSourceAbility, ignoreSourceAllyAbility, ignoreAllyAbility, isCritical, witness } = view;
  const strike = { user: source, target, move };
  const levelFactor = (2 * source.level) / 5 + 2;
  const power = move.calculateBattlePower(source, target, witness) * ask("powerFactor", strike);
  const [attackStat, defenseStat] =
    category === MoveCategory.PHYSICAL ? [Stat.ATK, Stat.DEF] : [Stat.SPATK, Stat.SPDEF];
  const ownAttack = source.getEffectiveStat(attackStat, target, {
    ignoreAbility: ignoreSourceAbility,
    ignoreOppAbility: ignoreAbility,
    ignoreAllyAbility: ignoreSourceAllyAbility,
    isCritical,
  });
  const attack = ask("attack", strike, ownAttack);
  const ownDefense = target.getEffectiveStat(defenseStat, source, {
    move,
    ignoreAbility,
    ignoreOppAbility: ignoreSourceAbility,
    ignoreAllyAbility,
    isCritical,
  });
  const defense = ask("defense", strike, ownDefense);

  const damage = (levelFactor * power * attack) / defense / 50 + 2;
  if (witness) {
    debugLog("battle", "base damage", damage, move.name, power, attack, defense);
  }
  return damage;
}

/**
 * Changes nothing, as enemies ask for every move and target before they choose. Only a real hit brings a witness; then the
 * dice are thrown.
 */
export function getAttackDamage(target: Critter, source: Critter, move: Move, view: HitView = {}): DamageResult {
  const { ignoreAbility, ignoreSourceAbility, isCritical, isSecondCritical, witness } = view;
  const category = getCategory(target, source, move);
  const moveType = source.getMoveType(move);
  const effectiveness = getFinalEffectiveness(target, source, move, ignoreAbility, witness);
  const fieldFactor = getFieldFactor(source, target, move, moveType);
  if (effectiveness * fieldFactor === 0) {
    const result = move.id === MoveId.SHEER_COLD ? HitResult.IMMUNE : HitResult.NO_EFFECT;
    return { cancelled: witness?.isAnswered ?? false, result, damage: 0 };
  }

  // Several strikes share the strength of one: whoever only weighs the move wants to know about all of them.
  let strikeFactor = witness ? ask("itemStrikes", { critter: source, move }, { count: 1, factor: 1 }).factor : 1;
  const fixedDamage = ask("fixedDamage", { user: source, target, move }, 0);
  if (fixedDamage) {
    const damage = toDamageValue(fixedDamage * strikeFactor);
    return { cancelled: false, result: HitResult.EFFECTIVE, damage };
  }
  if (ask("knocksOut", { user: source, target, move })) {
    return { cancelled: false, result: HitResult.ONE_HIT_KO, damage: target.hp };
  }

  const baseDamage = target.getBaseDamage(source, move, category, view);
  if (!ignoreSourceAbility) {
    const strikes = { count: 1, factor: strikeFactor };
    strikeFactor = ask("strikes", { user: source, target, move }, strikes).factor;
  }
  const strike = { user: source, target, move, moveType };
  const rolled = toDamageValue(
    baseDamage *
      getSpreadFactor(source, move) *
      strikeFactor *
      fieldFactor *
      (target.getTag(BattlerTagType.RECEIVE_DOUBLE_DAMAGE) ? 2 : 1) *
      getCriticalFactor(target, source, moveType, isCritical) *
      (isSecondCritical ? ask("secondCritFactor", { user: source }) : 1) *
      (witness ? target.randSeedIntRange(85, 100) / 100 : 1) *
      getSameTypeFactor(source, move, moveType, ignoreSourceAbility) *
      effectiveness *
      getBurnFactor(source, target, move, category, ignoreSourceAbility) *
      (isCritical ? 1 : getScreenFactor(target, source, category)) *
      getTagFactor(target, move) *
      getMistFactor(target, moveType) *
      ask("damageFactor", strike),
  );
  const hitDamage = ask("hitDamage", strike, rolled);
  const damage = applyLateChanges(target, source, move, view, hitDamage);
  if (witness) {
    debugLog("battle", "damage", damage, move.name);
  }
  return { cancelled: false, result: getResult(effectiveness), damage };
}

export function getCategory(target: Critter, source: Critter, move: Move): MoveCategory {
  return ask("category", { user: source, target, move }, move.category);
}

function getResult(effectiveness: number): HitResult {
  if (effectiveness === 1) {
    return HitResult.EFFECTIVE;
  }
  return effectiveness < 1 ? HitResult.NOT_VERY_EFFECTIVE : HitResult.SUPER_EFFECTIVE;
}

function getFinalEffectiveness(
  target: Critter,
  source: Critter,
  move: Move,
  ignoreAbility: boolean | undefined,
  witness: Witness | undefined,
): number {
  const effectiveness = target.getMoveEffectiveness(source, move, ignoreAbility, witness);
  if (effectiveness <= 1) {
    return effectiveness;
  }
  if (witness && source.isPlayer()) {
    tell("superEffectiveHit", { user: source });
  }
  return isShelteredByWeather(target) ? 1 : effectiveness + ask("weaknessBonus", { target });
}

/** Sun and moon each have a creature of their own, which then has no weakness. */
function isShelteredByWeather(target: Critter): boolean {
  const weather = globalScene.arena.getWeatherType();
  return (
    (weather === WeatherType.RIJING && target.species.speciesId === SpeciesId.HALVORN) ||
    (weather === WeatherType.YUEHUA && target.species.speciesId === SpeciesId.NOLLABY)
  );
}

/** Weather and terrain. Some attackers bring a sun of their own, which takes the place of the weather's share. */
function getFieldFactor(source: Critter, target: Critter, move: Move, moveType: CritterType): number {
  const { arena } = globalScene;
  const multiplier = arena.getAttackTypeMultiplier(moveType, source.isGrounded());
  const factor = ask("fieldFactor", { user: source, target, move }, multiplier);
  if (getCritterMoveWeatherType(source) === WeatherType.SUNNY) {
    const { weather } = arena;
    const weatherShare = weather && !weather.isEffectSuppressed() ? weather.getAttackTypeMultiplier(moveType) : 1;
    const sunShare = moveType === CritterType.FIRE ? 1.5 : moveType === CritterType.WATER ? 0.5 : 1;
    if (weatherShare !== 0 && weatherShare !== sunShare) {
      return factor * (sunShare / weatherShare);
    }
  }
  return factor;
}

function getSpreadFactor(source: Critter, move: Move): number {
  if (!strikesSeveral(source, move)) {
    return 1;
  }
  return globalScene.gameMode.focusesSweeps ? 0.5 : 0.75;
}

function getCriticalFactor(target: Critter, source: Critter, moveType: CritterType, isCritical?: boolean): number {
  if (!isCritical) {
    return 1;
  }
  const factor = ask("critFactor", { critter: source }, 1.5 + ask("critDamageBonus", { user: source, target }));
  return factor + ask("lateCritDamageBonus", { user: source, target, moveType });
}

function getSameTypeFactor(source: Critter, move: Move, moveType: CritterType, ignoreSourceAbility?: boolean): number {
  const isOwnType = source.isOfType(moveType, { includeLucaraType: false });
  let factor = isOwnType && moveType !== CritterType.STELLAR ? 1.5 : 1;
  if (!ignoreSourceAbility) {
    factor = ask("sameTypeFactor", { critter: source }, factor);
  }
  factor = ask("pledgeFactor", { user: source, move }, factor);
  if (source.isLucaralized) {
    const lucaraType = source.getLucaraType();
    if (lucaraType !== CritterType.STELLAR) {
      factor += lucaraType === moveType ? 0.5 : 0;
    } else if (!source.stellarTypesBoosted.includes(moveType) || source.hasSpecies(SpeciesId.DOMESHELL)) {
      factor += isOwnType ? 0.5 : 0.2;
    }
  }
  return Math.min(factor, 2.25);
}

function getBurnFactor(
  source: Critter,
  target: Critter,
  move: Move,
  category: MoveCategory,
  ignoreSourceAbility?: boolean,
): number {
  if (category !== MoveCategory.PHYSICAL || source.status?.effect !== StatusEffect.BURN) {
    return 1;
  }
  const isBypassed =
    ask("ignoresBurn", { user: source, target, move }) ||
    (!ignoreSourceAbility && ask("withstandsBurn", { critter: source }));
  return isBypassed ? 1 : 0.5;
}

/** Two screens do no more than one. */
function getScreenFactor(target: Critter, source: Critter, category: MoveCategory): number {
  const side = target.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
  const isWeakened = globalScene.arena
    .getTags("WeakenMoveScreenTag", side)
    .some((screen) => screen.weakens(source, category));
  return !isWeakened ? 1 : globalScene.currentBattle?.double ? 2732 / 4096 : 0.5;
}

function getTagFactor(target: Critter, move: Move): number {
  const hits = move
    .getAttrs("HitsTagAttr")
    .filter(({ tagType, doubleDamage }) => doubleDamage && target.getTag(tagType));
  return 2 ** hits.length;
}

function getMistFactor(target: Critter, moveType: CritterType): number {
  const isMisty = globalScene.arena.getTerrainType() === TerrainType.MISTY;
  return isMisty && moveType === CritterType.DRAGON && target.isGrounded() ? 0.5 : 1;
}

/** Whatever changes the damage once it is known. */
function applyLateChanges(
  target: Critter,
  source: Critter,
  move: Move,
  { ignoreAbility, ignoreSourceAbility, witness }: HitView,
  hitDamage: number,
): number {
  const strike = { user: source, target, move };
  let damage = hitDamage;
  if (!ignoreSourceAbility) {
    damage = ask("damageDealt", strike, damage, witness);
  }
  damage = ask("enemyDamageDealt", { critter: source }, damage);
  damage = ask("enemyDamageReceived", { critter: target }, damage);
  if (!ignoreAbility) {
    damage = ask("damageReceived", strike, damage, witness);
    if (witness) {
      damage = ask("hitBlocked", strike, damage, witness);
    }
    if (globalScene.currentBattle?.double) {
      for (const ally of target.getAllies().filter((other) => other.isActive(true))) {
        damage = ask("allyDamageReceived", { critter: ally, user: source, target, move }, damage, witness);
      }
    }
  }
  damage = ask("damage", strike, damage);
  if (target.isFullHp() && !ignoreAbility) {
    ask("hitEndured", strike, damage, witness);
  }
  if (source.isPlayer() && witness) {
    damage = Math.floor(damage * ask("paidFactor", strike));
  }
  return ask("finalHitDamage", strike, damage);
}
