import { armJiemingCooldowns } from "../../constellations/jieming/cooldowns";
import { isJiemingSpecies } from "../../constellations/jieming/supporter";
import { SaveSlotUiMode } from "../../core/enums/menus";
import { GameModes } from "../../core/enums/run";
import type { SpeciesId } from "../../core/enums/species-id";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { randomString } from "../../core/random";
import { enterEryouSpeedCap } from "../../core/settings/eryou-speed";
import { t } from "../../core/text/i18n";
import type { EryouRun, EryouSession } from "../../run/eryou-run";
import { getGameMode } from "../../run/game-mode/modes";
import { beginFirstWave } from "../../run/phases/player-creatures";
import { describeEryouMechanism, rollEryouAbyssMechanisms } from "../abyss/mechanisms";
import { loadEryou } from "../load";
import { activeEryouTeam } from "../roster/teams";
import { buildEryouParty } from "../run/party";
import { getEryouRunSeed } from "../run/requests";
import { normalizeEryouSession } from "../save/session";
import { ensureEryouSkinTextures } from "../skins/textures";

const FADE_IN_MS = 250;
const MUSIC_DELAY_MS = 500;
const NO_SLOT = -1;

/** Takes the active team into a dungeon or the abyss. */
export class EryouStartPhase extends Phase {
  readonly #run: EryouRun;
  readonly #repeatSlot?: number;

  /** `repeatSlot`: that of the run just finished, which spares the question. */
  constructor(run: EryouRun, repeatSlot?: number) {
    super();
    this.#run = run;
    this.#repeatSlot = repeatSlot;
  }

  override start(): void {
    this.endAfter(this.#setOut());
  }

  async #setOut(): Promise<void> {
    await loadEryou();
    const team = [...activeEryouTeam(globalScene.gameData.getEryouData())];
    if (team.every(isJiemingSpecies)) {
      return turnBack(t("eryou/runs:start.emptyTeam"));
    }
    const slot = await this.#chooseSlot();
    if (slot === NO_SLOT) {
      return turnBack();
    }
    try {
      await buildRun(this.#run, team, slot);
    } catch (error) {
      console.error("[ERYOU] 开局失败:", error);
      // The next start would add its members to what has been built.
      globalScene.reset();
      await turnBack(t("eryou/runs:start.failed"));
    }
  }

  async #chooseSlot(): Promise<number> {
    const { ui } = globalScene;
    if (this.#repeatSlot === undefined) {
      return new Promise((choose) => void ui.setMode(UiMode.SAVE_SLOT, { purpose: SaveSlotUiMode.SAVE, choose }));
    }
    ui.resetModeChain();
    await ui.setMode(UiMode.MESSAGE);
    ui.clearText();
    void ui.fadeIn(FADE_IN_MS);
    return this.#repeatSlot;
  }
}
phases.register("EryouStartPhase", EryouStartPhase);

async function turnBack(reason?: string): Promise<void> {
  const { ui } = globalScene;
  if (reason) {
    await ui.setMode(UiMode.MESSAGE);
    await ui.showTextPromise(reason);
  }
  globalScene.clearPhaseQueue();
  globalScene.pushPhase(phases.create("TitlePhase"));
}

async function buildRun(run: EryouRun, team: SpeciesId[], slot: number): Promise<void> {
  globalScene.clearPhaseQueue();
  globalScene.sessionSlotId = slot;
  globalScene.gameMode = getGameMode(GameModes.ERYOU);
  const session = beginSession(run);
  globalScene.setSeed(getEryouRunSeed(session));
  globalScene.resetSeed(0);
  globalScene.money = 0;

  await ensureEryouSkinTextures();
  const loading = buildEryouParty(team).map((member) => member.loadAssets());
  armJiemingCooldowns();
  void keepIdentities();
  await Promise.all(loading);

  globalScene.time.delayedCall(MUSIC_DELAY_MS, () => globalScene.playBgm());
  globalScene.newArena(globalScene.gameMode.getStartingBiome());
  globalScene.arena.resetUltraRareTrainerStatus();
  beginFirstWave();
  await globalScene.ui.setMode(UiMode.MESSAGE);
  for (const mechanism of session.mechanisms ?? []) {
    globalScene.queueMessage(t("eryou/runs:start.mechanism", { rule: describeEryouMechanism(mechanism) }), {
      prompt: true,
    });
  }
  globalScene.pushPhase(phases.create("EncounterPhase", false));
}

/** On a copy: the lobby may send the same request again. */
function beginSession(run: EryouRun): EryouSession {
  const session: EryouSession = { ...run, rewardId: `${Date.now()}-${randomString(16)}` };
  globalScene.eryouSession = normalizeEryouSession(session) ?? session;
  enterEryouSpeedCap();
  session.mechanisms = rollEryouAbyssMechanisms();
  return session;
}

/** The run goes on whether or not they can be saved. */
async function keepIdentities(): Promise<void> {
  try {
    if (!(await globalScene.gameData.saveSystem())) {
      console.error("[ERYOU] 养成数据落盘失败（不影响本次进本；请检查本地存储空间是否已满）");
    }
  } catch (error) {
    console.error("[ERYOU] 养成数据落盘异常（不影响本次进本）:", error);
  }
}

declare module "../../core/phase" {
  interface PhaseClasses {
    EryouStartPhase: typeof EryouStartPhase;
  }
}
