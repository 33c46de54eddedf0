import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tween } from "../../../core/rendering/tween";
import { slideIntroVisuals } from "../../../encounters/intro/appearance";
import { getRandomWeatherType } from "../../../field/arena/random-weather";
import { tell } from "../../moments";
import { EncounterPhase } from "./encounter-phase";

const SLIDE = 300;
const SLIDE_MS = 2000;

/** A wave in the biome where the last one was: its field slides in and pushes the old one out. */
export class NextEncounterPhase extends EncounterPhase {
  override doEncounter(): void {
    const { arena, arenaEnemy, arenaNextEnemy, currentBattle, lastEnemyTrainer, lastMysteryEncounter } = globalScene;
    globalScene.playBgm(undefined, { fadeOut: true });
    arenaNextEnemy.setBiome(arena.biomeType);
    arenaNextEnemy.setVisible(true);
    const oldVisuals = lastMysteryEncounter?.introVisuals;
    const targets = [
      arenaEnemy,
      arenaNextEnemy,
      currentBattle!.trainer,
      ...globalScene.getEnemyField(),
      lastEnemyTrainer,
      oldVisuals,
    ].filter(Boolean);
    slideIntroVisuals(SLIDE_MS);
    void tween({ targets, x: `+=${SLIDE}`, duration: SLIDE_MS }).then(() => {
      // The platforms change places.
      arenaEnemy.setBiome(arena.biomeType);
      arenaEnemy.setX(arenaNextEnemy.x).setAlpha(1);
      arenaNextEnemy.setX(arenaNextEnemy.x - SLIDE).setVisible(false);
      lastEnemyTrainer?.destroy();
      if (oldVisuals) {
        globalScene.field.remove(oldVisuals, true);
        globalScene.lastMysteryEncounter = null;
      }
      this.revealEncounter();
    });
  }

  /** The weather comes along. */
  override trySetWeatherIfNewBiome(): void {}
}
phases.register("NextEncounterPhase", NextEncounterPhase);

/** The first wave in a new biome. */
export class NewBiomeEncounterPhase extends NextEncounterPhase {
  override doEncounter(): void {
    globalScene.playBgm(undefined, { fadeOut: true });
    slideIntroVisuals(SLIDE_MS);
    const { arenaEnemy, currentBattle } = globalScene;
    const targets = [arenaEnemy, currentBattle!.trainer, ...globalScene.getEnemyField()].filter(Boolean);
    void tween({ targets, x: `+=${SLIDE}`, duration: SLIDE_MS }).then(() => this.revealEncounter());
  }

  /** All that the new place brings about comes before the run is saved, which is not done again when it is loaded. */
  override trySetWeatherIfNewBiome(): void {
    globalScene.arena.trySetWeather(getRandomWeatherType(globalScene.arena), false);
    for (const member of globalScene.getPlayerParty()) {
      member.customCritterData.resetHitReceivedCount();
    }
    for (const critter of globalScene.getPlayerField()) {
      tell("biomeChanged", { critter });
    }
  }
}
phases.register("NewBiomeEncounterPhase", NewBiomeEncounterPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    NextEncounterPhase: typeof NextEncounterPhase;
    NewBiomeEncounterPhase: typeof NewBiomeEncounterPhase;
  }
}
