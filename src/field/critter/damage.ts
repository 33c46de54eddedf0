import { ArenaTagSide } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { HitResult, MoveCategory, MoveTarget } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { debugLog } from "../../core/debug-log";
import { globalScene } from "../../core/global-scene";
import { BooleanHolder, NumberHolder } from "../../core/holders";
import { toDamageValue } from "../../core/numbers";
import { ask, type Witness } from "../../abilities/apply";
import { getCritterMoveWeatherType } from "../../abilities/move-weather";
import { systems } from "../../battle/moments";
import { askItems } from "../../items/apply";
import { applyMoveAttrs } from "../../moves/apply";
import type { Move } from "../../moves/move";
import { getUse } from "../../moves/move-use";
import { getMoveTargets } from "../../moves/targets";
import type { Critter } from "../critter";

export interface DamageResult {
  /** Something about the target has stopped the move. */
  cancelled: boolean;
  result: HitResult;
  damage: number;
}

export function getBaseDamage(
  target: Critter,
  source: Critter,
  move: Move,
  category: MoveCategory,
  ignoreAbility: boolean,
  ignoreSourceAbility: boolean,
  ignoreSourceAllyAbility: boolean,
  ignoreAllyAbility: boolean,
  isCritical: boolean,
  witness: Witness | undefined,
): number {
  const levelFactor = (2 * source.level) / 5 + 2;
  const power =
    move.calculateBattlePower(source, target, witness) *
    systems.product("powerFactor", { attacker: source, target, move });
  const [attackStat, defenseStat] =
    category === MoveCategory.PHYSICAL ? [Stat.ATK, Stat.DEF] : [Stat.SPATK, Stat.SPDEF];
  const attack = new NumberHolder(
    source.getEffectiveStat(
      attackStat,
      target,
      undefined,
      ignoreSourceAbility,
      ignoreAbility,
      ignoreSourceAllyAbility,
      isCritical,
    ),
  );
  applyMoveAttrs("VariableAtkAttr", source, target, move, attack);
  const defense = new NumberHolder(
    target.getEffectiveStat(
      defenseStat,
      source,
      move,
      ignoreAbility,
      ignoreSourceAbility,
      ignoreAllyAbility,
      isCritical,
    ),
  );
  applyMoveAttrs("VariableDefAttr", source, target, move, defense);
  defense.value = systems.change("defense", { attacker: source }, defense.value);

  const damage = (levelFactor * power * attack.value) / defense.value / 50 + 2;
  if (witness) {
    debugLog("battle", "base damage", damage, move.name, power, attack.value, defense.value);
  }
  return damage;
}

/**
 * Changes nothing, as enemies ask for every move and target before they choose. Only a real hit brings a witness; then the
 * dice are thrown.
 */
export function getAttackDamage(
  target: Critter,
  source: Critter,
  move: Move,
  ignoreAbility: boolean,
  ignoreSourceAbility: boolean,
  ignoreSourceAllyAbility: boolean,
  ignoreAllyAbility: boolean,
  isCritical: boolean,
  witness: Witness | undefined,
  isEryouCritical: boolean,
): DamageResult {
  const category = getCategory(target, source, move);
  const moveType = source.getMoveType(move);
  const effectiveness = getFinalEffectiveness(target, source, move, ignoreAbility, witness);
  const fieldFactor = getFieldFactor(source, target, move, moveType);
  if (effectiveness * fieldFactor === 0) {
    const result = move.id === MoveId.SHEER_COLD ? HitResult.IMMUNE : HitResult.NO_EFFECT;
    return { cancelled: witness?.isAnswered ?? false, result, damage: 0 };
  }

  // Several strikes share the strength of one: whoever asks before the first wants to know about all of them.
  let strikeFactor = getUse(source)
    ? askItems("strikes", { critter: source, move }, { count: 1, factor: 1 }).factor
    : 1;
  const fixedDamage = new NumberHolder(0);
  applyMoveAttrs("FixedDamageAttr", source, target, move, fixedDamage);
  if (fixedDamage.value) {
    const damage = toDamageValue(fixedDamage.value * strikeFactor);
    return { cancelled: false, result: HitResult.EFFECTIVE, damage };
  }
  const isOneHitKo = new BooleanHolder(false);
  applyMoveAttrs("OneHitKOAttr", source, target, move, isOneHitKo);
  if (isOneHitKo.value) {
    return { cancelled: false, result: HitResult.ONE_HIT_KO, damage: target.hp };
  }

  const baseDamage = target.getBaseDamage(
    source,
    move,
    category,
    ignoreAbility,
    ignoreSourceAbility,
    ignoreSourceAllyAbility,
    ignoreAllyAbility,
    isCritical,
    witness,
  );
  if (!ignoreSourceAbility) {
    const strikes = { count: 1, factor: strikeFactor };
    strikeFactor = ask(source, "strikes", { defender: target, move }, strikes).factor;
  }
  const strike = { attacker: source, target, move, moveType };
  const damage = new NumberHolder(
    toDamageValue(
      baseDamage *
        getSpreadFactor(source, move) *
        strikeFactor *
        fieldFactor *
        (target.getTag(BattlerTagType.RECEIVE_DOUBLE_DAMAGE) ? 2 : 1) *
        getCriticalFactor(target, source, moveType, isCritical) *
        (isEryouCritical ? systems.product("secondCritFactor", { attacker: source }) : 1) *
        (witness ? target.randSeedIntRange(85, 100) / 100 : 1) *
        getSameTypeFactor(source, move, moveType, ignoreSourceAbility) *
        effectiveness *
        getBurnFactor(source, target, move, category, ignoreSourceAbility) *
        (isCritical ? 1 : getScreenFactor(target, source, category)) *
        getTagFactor(target, move) *
        getMistFactor(target, moveType) *
        systems.product("damageFactor", strike),
    ),
  );
  damage.value = systems.change("hitDamage", strike, damage.value);
  applyLateChanges(target, source, move, ignoreAbility, ignoreSourceAbility, witness, damage);
  if (witness) {
    debugLog("battle", "damage", damage.value, move.name);
  }
  return { cancelled: false, result: getResult(effectiveness), damage: damage.value };
}

export function getCategory(target: Critter, source: Critter, move: Move): MoveCategory {
  const category = new NumberHolder(move.category);
  applyMoveAttrs("VariableMoveCategoryAttr", source, target, move, category);
  return category.value;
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
  ignoreAbility: boolean,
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
  const factor = new NumberHolder(arena.getAttackTypeMultiplier(moveType, source.isGrounded()));
  applyMoveAttrs("IgnoreWeatherTypeDebuffAttr", source, target, move, factor);
  if (getCritterMoveWeatherType(source) === WeatherType.SUNNY) {
    const { weather } = arena;
    const weatherShare = weather && !weather.isEffectSuppressed() ? weather.getAttackTypeMultiplier(moveType) : 1;
    const sunShare = moveType === CritterType.FIRE ? 1.5 : moveType === CritterType.WATER ? 0.5 : 1;
    if (weatherShare !== 0 && weatherShare !== sunShare) {
      factor.value *= sunShare / weatherShare;
    }
  }
  return factor.value;
}

function getSpreadFactor(source: Critter, move: Move): number {
  if (move.moveTarget === MoveTarget.RANDOM_NEAR_ENEMY) {
    // To ask for its targets would draw one.
    return 1;
  }
  const { targets, multiple } = getMoveTargets(source, move.id);
  if (!multiple || targets.length <= 1) {
    return 1;
  }
  return globalScene.gameMode.isEryou ? 0.5 : 0.75;
}

function getCriticalFactor(target: Critter, source: Critter, moveType: CritterType, isCritical: boolean): number {
  if (!isCritical) {
    return 1;
  }
  const factor = ask(source, "critFactor", {}, 1.5 + systems.sum("critDamageBonus", { attacker: source, target }));
  return factor + systems.sum("lateCritDamageBonus", { attacker: source, target, moveType });
}

function getSameTypeFactor(source: Critter, move: Move, moveType: CritterType, ignoreSourceAbility: boolean): number {
  const isOwnType = source.isOfType(moveType, false);
  const factor = new NumberHolder(isOwnType && moveType !== CritterType.STELLAR ? 1.5 : 1);
  if (!ignoreSourceAbility) {
    factor.value = ask(source, "sameTypeFactor", {}, factor.value);
  }
  applyMoveAttrs("CombinedPledgeStabBoostAttr", source, null, move, factor);
  if (source.isLucaralized) {
    const lucaraType = source.getLucaraType();
    if (lucaraType !== CritterType.STELLAR) {
      factor.value += lucaraType === moveType ? 0.5 : 0;
    } else if (!source.stellarTypesBoosted.includes(moveType) || source.hasSpecies(SpeciesId.DOMESHELL)) {
      factor.value += isOwnType ? 0.5 : 0.2;
    }
  }
  return Math.min(factor.value, 2.25);
}

function getBurnFactor(
  source: Critter,
  target: Critter,
  move: Move,
  category: MoveCategory,
  ignoreSourceAbility: boolean,
): number {
  if (category !== MoveCategory.PHYSICAL || source.status?.effect !== StatusEffect.BURN) {
    return 1;
  }
  const isBypassed = new BooleanHolder(false);
  applyMoveAttrs("BypassBurnDamageReductionAttr", source, target, move, isBypassed);
  if (!ignoreSourceAbility) {
    isBypassed.value = ask(source, "ignoresBurn", {}, isBypassed.value);
  }
  return isBypassed.value ? 1 : 0.5;
}

function getScreenFactor(target: Critter, source: Critter, category: MoveCategory): number {
  const side = target.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
  const factor = new NumberHolder(1);
  globalScene.arena.applyTagsForSide("WeakenMoveScreenTag", side, source, category, factor);
  return factor.value;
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
  ignoreAbility: boolean,
  ignoreSourceAbility: boolean,
  witness: Witness | undefined,
  damage: NumberHolder,
): void {
  if (!ignoreSourceAbility) {
    damage.value = ask(source, "damageDealt", { defender: target, move }, damage.value, witness);
  }
  damage.value = askItems("damageDealt", { critter: source }, damage.value);
  damage.value = askItems("damageTaken", { critter: target }, damage.value);
  const hit = { attacker: source, move };
  if (!ignoreAbility) {
    damage.value = ask(target, "damageReceived", hit, damage.value, witness);
    if (witness) {
      damage.value = ask(target, "hitBlocked", hit, damage.value, witness);
    }
    if (globalScene.currentBattle?.double) {
      for (const ally of target.getAllies().filter((other) => other.isActive(true))) {
        damage.value = ask(ally, "allyDamageReceived", hit, damage.value, witness);
      }
    }
  }
  applyMoveAttrs("ModifiedDamageAttr", source, target, move, damage);
  if (target.isFullHp() && !ignoreAbility) {
    ask(target, "hitEndured", hit, damage.value, witness);
  }
  if (source.isPlayer() && witness) {
    damage.value = Math.floor(damage.value * systems.product("paidFactor", { attacker: source, move }));
  }
  damage.value = systems.change("finalHitDamage", { attacker: source, target, move }, damage.value);
}
