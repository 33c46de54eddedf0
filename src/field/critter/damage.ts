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
import { ask, type Witness } from "../../abilities/apply";
import { getCritterMoveWeatherType } from "../../abilities/move-weather";
import { systems } from "../../battle/moments";
import { askItems } from "../../items/apply";
import { askMove } from "../../moves/apply";
import type { Move } from "../../moves/move";
import { strikesSeveral } from "../../moves/targets";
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
  const levelFactor = (2 * source.level) / 5 + 2;
  const power =
    move.calculateBattlePower(source, target, witness) *
    systems.product("powerFactor", { attacker: source, target, move });
  const [attackStat, defenseStat] =
    category === MoveCategory.PHYSICAL ? [Stat.ATK, Stat.DEF] : [Stat.SPATK, Stat.SPDEF];
  const aim = { user: source, target };
  const ownAttack = source.getEffectiveStat(attackStat, target, {
    ignoreAbility: ignoreSourceAbility,
    ignoreOppAbility: ignoreAbility,
    ignoreAllyAbility: ignoreSourceAllyAbility,
    isCritical,
  });
  const attack = askMove(move, "attack", aim, ownAttack);
  const ownDefense = target.getEffectiveStat(defenseStat, source, {
    move,
    ignoreAbility,
    ignoreOppAbility: ignoreSourceAbility,
    ignoreAllyAbility,
    isCritical,
  });
  const defense = systems.change("defense", { attacker: source }, askMove(move, "defense", aim, ownDefense));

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
  let strikeFactor = witness ? askItems("strikes", { critter: source, move }, { count: 1, factor: 1 }).factor : 1;
  const fixedDamage = askMove(move, "fixedDamage", { user: source, target }, 0);
  if (fixedDamage) {
    const damage = toDamageValue(fixedDamage * strikeFactor);
    return { cancelled: false, result: HitResult.EFFECTIVE, damage };
  }
  if (askMove(move, "knocksOut", { user: source, target }, false)) {
    return { cancelled: false, result: HitResult.ONE_HIT_KO, damage: target.hp };
  }

  const baseDamage = target.getBaseDamage(source, move, category, view);
  if (!ignoreSourceAbility) {
    const strikes = { count: 1, factor: strikeFactor };
    strikeFactor = ask(source, "strikes", { defender: target, move }, strikes).factor;
  }
  const strike = { attacker: source, target, move, moveType };
  const rolled = toDamageValue(
    baseDamage *
      getSpreadFactor(source, move) *
      strikeFactor *
      fieldFactor *
      (target.getTag(BattlerTagType.RECEIVE_DOUBLE_DAMAGE) ? 2 : 1) *
      getCriticalFactor(target, source, moveType, isCritical) *
      (isSecondCritical ? systems.product("secondCritFactor", { attacker: source }) : 1) *
      (witness ? target.randSeedIntRange(85, 100) / 100 : 1) *
      getSameTypeFactor(source, move, moveType, ignoreSourceAbility) *
      effectiveness *
      getBurnFactor(source, target, move, category, ignoreSourceAbility) *
      (isCritical ? 1 : getScreenFactor(target, source, category)) *
      getTagFactor(target, move) *
      getMistFactor(target, moveType) *
      systems.product("damageFactor", strike),
  );
  const hitDamage = systems.change("hitDamage", strike, rolled);
  const damage = applyLateChanges(target, source, move, view, hitDamage);
  if (witness) {
    debugLog("battle", "damage", damage, move.name);
  }
  return { cancelled: false, result: getResult(effectiveness), damage };
}

export function getCategory(target: Critter, source: Critter, move: Move): MoveCategory {
  return askMove(move, "category", { user: source, target }, move.category);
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
    systems.tell("superEffectiveHit", { attacker: source });
  }
  return isShelteredByWeather(target) ? 1 : effectiveness + systems.sum("weaknessBonus", { target });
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
  const factor = askMove(move, "fieldFactor", { user: source, target }, multiplier);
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
  const factor = ask(source, "critFactor", {}, 1.5 + systems.sum("critDamageBonus", { attacker: source, target }));
  return factor + systems.sum("lateCritDamageBonus", { attacker: source, target, moveType });
}

function getSameTypeFactor(source: Critter, move: Move, moveType: CritterType, ignoreSourceAbility?: boolean): number {
  const isOwnType = source.isOfType(moveType, { includeLucaraType: false });
  let factor = isOwnType && moveType !== CritterType.STELLAR ? 1.5 : 1;
  if (!ignoreSourceAbility) {
    factor = ask(source, "sameTypeFactor", {}, factor);
  }
  factor = askMove(move, "sameTypeFactor", { user: source }, factor);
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
    askMove(move, "ignoresBurn", { user: source, target }, false) ||
    (!ignoreSourceAbility && ask(source, "ignoresBurn", {}, false));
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
  let damage = hitDamage;
  if (!ignoreSourceAbility) {
    damage = ask(source, "damageDealt", { defender: target, move }, damage, witness);
  }
  damage = askItems("damageDealt", { critter: source }, damage);
  damage = askItems("damageTaken", { critter: target }, damage);
  const hit = { attacker: source, move };
  if (!ignoreAbility) {
    damage = ask(target, "damageReceived", hit, damage, witness);
    if (witness) {
      damage = ask(target, "hitBlocked", hit, damage, witness);
    }
    if (globalScene.currentBattle?.double) {
      for (const ally of target.getAllies().filter((other) => other.isActive(true))) {
        damage = ask(ally, "allyDamageReceived", hit, damage, witness);
      }
    }
  }
  damage = askMove(move, "damage", { user: source, target }, damage);
  if (target.isFullHp() && !ignoreAbility) {
    ask(target, "hitEndured", hit, damage, witness);
  }
  if (source.isPlayer() && witness) {
    damage = Math.floor(damage * systems.product("paidFactor", { attacker: source, move }));
  }
  return systems.change("finalHitDamage", { attacker: source, target, move }, damage);
}
