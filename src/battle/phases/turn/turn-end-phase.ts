import { BattlerTagLapseType } from "../../../core/enums/battler-tag-type";
import { TerrainType, WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import { TurnEndEvent } from "../../../core/scene-events";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { queueGift } from "../../../moves/effects";
import { tell } from "../../moments";
import { FieldPhase } from "../bases/field-phase";

/** Lets a turn's effects run out. The next turn is counted before any of them acts. */
export class TurnEndPhase extends FieldPhase {
  override start(): void {
    const battle = globalScene.currentBattle!;
    if (!globalScene.gameMode.fightsInSquads) {
      tell("roundEnded");
    }
    battle.incrementTurn();
    globalScene.eventTarget.dispatchEvent(new TurnEndEvent(battle.turn));

    this.executeForAll((critter) => {
      const acts = critter.getSwitchOutStatus() ? [] : LAST_ACTS;
      for (const act of [...acts, closeTurn]) {
        // Whatever still came to one that has fallen would reach its successor.
        if (!critter.isFainted()) {
          act(critter);
        }
      }
      const summonData = critter.ensureBattleSummonData();
      summonData.turnCount++;
      summonData.waveTurnCount++;
    });

    const { arena } = globalScene;
    arena.lapseTags();
    if (arena.weather && !arena.weather.lapse()) {
      arena.trySetWeather(WeatherType.NONE, false);
      arena.triggerWeatherBasedFormChangesToNormal();
    }
    if (arena.terrain && !arena.terrain.lapse()) {
      arena.trySetTerrain(TerrainType.NONE, false);
    }
    arena.positionalTagManager.activateAllTags();
    tell("turnClosed", { wave: battle.waveIndex });
    this.end();
  }
}
phases.register("TurnEndPhase", TurnEndPhase);

/** In this order. */
const LAST_ACTS: ((critter: Critter) => void)[] = [
  (critter) => critter.lapseTags(BattlerTagLapseType.TURN_END),
  (critter) => tell("turnEnding", { critter }),
  healOnGrass,
  (critter) => !critter.isPlayer() && tell("enemyTurnEnding", { critter }),
  (critter) => tell("turnEnded", { critter }),
];
const closeTurn = (critter: Critter): unknown => tell("turnOver", { critter });

function healOnGrass(critter: Critter): void {
  if (globalScene.arena.getTerrainType() === TerrainType.GRASSY && critter.isGrounded()) {
    const message = t("battle:turnEndHpRestore", { critterName: getCritterNameWithAffix(critter) });
    queueGift(critter, toDamageValue(critter.getMaxHp() / 16), message);
  }
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    TurnEndPhase: typeof TurnEndPhase;
  }
}
