import { ask, tell } from "../../battle/moments";
import { BattlePhase } from "../../battle/phases/bases/battle-phase";
import { UiMode } from "../../core/enums/ui-mode";
import { BiomeId } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { randSeedInt } from "../../core/random";
import { tween } from "../../core/rendering/tween";
import { t } from "../../core/text/i18n";
import { biomeLinks } from "../../data/biomes/biome-links";
import { getBiomeName } from "../../data/biomes/biome-names";
import { fadeToBiome } from "./biome-fade";

/** Presses that were meant for the battle choose nothing for so long. */
const INPUT_BLOCK = 1000;

/** Decides where the run goes on. */
export class SelectBiomePhase extends BattlePhase {
  override start(): void {
    this.endAfter(this.#leadOn());
  }

  async #leadOn(): Promise<void> {
    const biome = await this.#choose();
    if (globalScene.currentBattle!.waveIndex % 10 === 1) {
      queueRest();
    }
    globalScene.unshiftPhase(phases.create("SwitchBiomePhase", biome));
  }

  async #choose(): Promise<BiomeId | undefined> {
    const { gameMode, arena } = globalScene;
    const { waveIndex } = globalScene.currentBattle!;
    const isLastStretch = gameMode.daoguan && gameMode.isWaveFinal(waveIndex + 9);
    const isLastDay = gameMode.isDaily && gameMode.isWaveFinal(waveIndex);
    if (isLastStretch || isLastDay || (gameMode.hasShortBiomes && waveIndex % 50 === 0)) {
      return BiomeId.END;
    }
    const links = biomeLinks[arena.biomeType];
    if (gameMode.hasRandomBiomes || !links) {
      return this.generateNextBiome();
    }
    const open: BiomeId[] = [];
    globalScene.executeWithSeedOffset(() => {
      for (const link of links) {
        if (typeof link === "number") {
          open.push(link);
        } else if (randSeedInt(link[1]) === 0) {
          open.push(link[0]);
        }
      }
    }, waveIndex);
    if (open.length > 1 && globalScene.findModifier((modifier) => modifier.type.id === "MAP")) {
      return askForBiome(open);
    }
    return open[randSeedInt(open.length)];
  }

  generateNextBiome(): BiomeId {
    const { waveIndex } = globalScene.currentBattle!;
    return waveIndex % 50 === 0 ? BiomeId.END : globalScene.generateRandomBiome(waveIndex);
  }
}
phases.register("SelectBiomePhase", SelectBiomePhase);

/** Every ten waves there is interest on the money, and the party rests. Where that is forbidden, there is a shop. */
function queueRest(): void {
  tell("biomeLeft");
  globalScene.unshiftPhase(
    ask("barsRest", {})
      ? phases.create("SelectModifierPhase", 0, { isRest: true })
      : phases.create("PartyHealPhase", false),
  );
}

function askForBiome(biomes: BiomeId[]): Promise<BiomeId> {
  return new Promise((resolve) => {
    const { ui } = globalScene;
    const options = biomes.map((biome) => ({
      label: getBiomeName(biome),
      isFinal: true,
      handler: () => {
        ui.clearText();
        void ui.setMode(UiMode.MESSAGE).then(() => resolve(biome));
        return true;
      },
    }));
    ui.showText(t("battle:whereNext"), { delay: 0 });
    void ui.setMode(UiMode.OPTION_SELECT, { options, delay: INPUT_BLOCK, noCancel: true });
  });
}

/** Leaves one biome and enters the next. */
export class SwitchBiomePhase extends BattlePhase {
  readonly #nextBiome?: BiomeId;

  constructor(nextBiome?: BiomeId) {
    super();
    this.#nextBiome = nextBiome;
  }

  override start(): void {
    if (this.#nextBiome === undefined) {
      this.end();
    } else {
      this.endAfter(move(this.#nextBiome));
    }
  }
}
phases.register("SwitchBiomePhase", SwitchBiomePhase);

async function move(biome: BiomeId): Promise<void> {
  const { arenaEnemy, lastEnemyTrainer } = globalScene;
  const lastCast = globalScene.lastMysteryEncounter?.introVisuals;
  const leaving = [arenaEnemy, lastEnemyTrainer, lastCast].filter(Boolean);
  await tween({ targets: leaving, x: "+=300", duration: 2000 });
  arenaEnemy.setX(arenaEnemy.x - 600);
  await fadeToBiome(biome, 1000);
  lastEnemyTrainer?.destroy();
  lastCast?.destroy();
}

declare module "../../core/phase" {
  interface PhaseClasses {
    SelectBiomePhase: typeof SelectBiomePhase;
    SwitchBiomePhase: typeof SwitchBiomePhase;
  }
}
