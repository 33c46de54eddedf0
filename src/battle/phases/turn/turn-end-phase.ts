import { BattlerTagLapseType } from "../../../core/enums/battler-tag-type";
import { TerrainType, WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import { TurnEndEvent } from "../../../core/scene-events";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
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
      if (!critter.getSwitchOutStatus()) {
        recover(critter);
      }
      tell("turnOver", { critter });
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

function recover(critter: Critter): void {
  critter.lapseTags(BattlerTagLapseType.TURN_END);
  tell("turnEnding", { critter });
  if (globalScene.arena.getTerrainType() === TerrainType.GRASSY && critter.isGrounded()) {
    const message = t("battle:turnEndHpRestore", { critterName: getCritterNameWithAffix(critter) });
    const amount = toDamageValue(critter.getMaxHp() / 16);
    globalScene.unshiftPhase(
      phases.create("CritterHealPhase", critter.getBattlerIndex(), amount, { message, showFullHpMessage: true }),
    );
  }
  if (!critter.isPlayer()) {
    tell("enemyTurnEnding", { critter });
  }
  tell("turnEnded", { critter });
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    TurnEndPhase: typeof TurnEndPhase;
  }
}
