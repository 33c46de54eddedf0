import { getHiddenPowerType } from "../core/rules/hidden-power";
import { AbilityId } from "../core/enums/ability-id";
import { MoveCategory } from "../core/enums/move";
import { MoveId } from "../core/enums/move-id";
import type { TerrainType, WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { allMoves } from "../moves/all-moves";
import type { CritterCondition } from "./ab-attr";

/** One of the weathers is up, and nothing suppresses it. */
export function getWeatherCondition(...weatherTypes: WeatherType[]): CritterCondition {
  return () => {
    const weather = globalScene?.arena?.weather;
    return !!weather && weatherTypes.includes(weather.weatherType) && !weather.isEffectSuppressed();
  };
}

/** One of the terrains covers the ground. */
export function getTerrainCondition(...terrainTypes: TerrainType[]): CritterCondition {
  return () => {
    const terrain = globalScene?.arena?.terrain;
    return !!terrain && terrainTypes.includes(terrain.terrainType);
  };
}

/** False after a hit whose extra effect the attacker traded for force. */
export function getSheerForceHitDisableAbCondition(): CritterCondition {
  return (critter) => {
    const hit = critter.turnData?.attacksReceived[0];
    const attacker = hit && critter.getOpponents().find((opponent) => opponent.id === hit.sourceId);
    return !attacker || allMoves[hit.move]!.chance < 0 || !attacker.hasAbility(AbilityId.SHEER_FORCE);
  };
}

/** An opponent knows something that would hurt the owner badly. */
export function getAnticipationCondition(): CritterCondition {
  return (critter) =>
    critter.getOpponents().some((opponent) =>
      opponent.getMoveset().some((slot) => {
        const move = slot?.getMove();
        return (
          move !== undefined &&
          ((move.category !== MoveCategory.STATUS &&
            critter.getAttackTypeEffectiveness(move.type, opponent, { ignoreStrongWinds: true, move }) >= 2) ||
            move.hasAttr("OneHitKOAttr") ||
            (move.id === MoveId.HIDDEN_POWER &&
              critter.getAttackTypeEffectiveness(getHiddenPowerType(opponent.ivs), opponent, {
                ignoreStrongWinds: true,
                move,
              }) >= 2))
        );
      }),
    );
}

/** The ability has not acted in this wave. */
export function getOncePerBattleCondition(ability: AbilityId): CritterCondition {
  return (critter) => !critter.battleData?.abilitiesApplied.includes(ability);
}
