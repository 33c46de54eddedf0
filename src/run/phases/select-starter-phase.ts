import { ask, tell } from "../../battle/moments";
import { EVEN_IV, PERMANENT_STATS } from "../../core/rules/stats";
import { SaveSlotUiMode } from "../../core/enums/menus";
import type { SpeciesId } from "../../core/enums/species-id";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { Overrides } from "../../core/overrides";
import { Phase, phases } from "../../core/phase";
import { getCritterSpecies } from "../../data/species/all-species";
import type { PlayerCritter } from "../../field/player-critter";
import { overrideHeldItems, overrideModifiers } from "../../items/overrides";
import type { GameStats } from "../../save/game-stats";
import { getStarterIvs, loadStarterPreferences } from "../../save/starter-preferences";
import { PtStart } from "../pt-start";
import type { StarterRecord } from "../starter-record";
import { beginFirstWave, createStarter } from "./player-creatures";

const MUSIC_FADE_MS = 500;

/** The player picks the first creatures and a slot for the run, and sets out. */
export class SelectStarterPhase extends Phase {
  override start(): void {
    globalScene.playBgm("menu");
    this.#choose(false);
  }

  /** `resumes`: the party has been put together before. */
  #choose(resumes: boolean): void {
    const askForSlot = (starters: StarterRecord[]): void => {
      globalScene.ui.clearText();
      const choose = (slot: number): void => this.#answerSlot(slot, starters);
      void globalScene.ui.setMode(UiMode.SAVE_SLOT, { purpose: SaveSlotUiMode.SAVE, choose });
    };
    void globalScene.ui.setMode(UiMode.STARTER_SELECT, { start: askForSlot, resumes });
  }

  #answerSlot(slot: number, starters: StarterRecord[]): void {
    if (slot === -1) {
      this.#choose(true);
      return;
    }
    globalScene.sessionSlotId = slot;
    const refusal = ask("startRefusal", {});
    if (refusal) {
      const options = { callback: () => this.backToTitle(), prompt: true };
      void globalScene.ui.setMode(UiMode.MESSAGE).then(() => globalScene.ui.showText(refusal, options));
      return;
    }
    tell("runBegins");
    this.initBattle(starters);
  }

  /**
   * From the starters, one step back: to the choice of challenges where the mode has one. What was bought for a PT run
   * waits for the next.
   */
  backOut(): void {
    if (!globalScene.gameMode.isChallenge) {
      this.backToTitle(globalScene.run.ptStart);
      return;
    }
    globalScene.clearPhaseQueue();
    globalScene.pushPhase(phases.create("SelectChallengePhase"));
    globalScene.pushPhase(phases.create("EncounterPhase"));
    this.end();
  }

  backToTitle(ptStart = new PtStart()): void {
    globalScene.reset();
    globalScene.run.ptStart = ptStart;
    globalScene.clearPhaseQueue();
    globalScene.pushPhase(phases.create("TitlePhase"));
    this.end();
  }

  initBattle(starters: StarterRecord[]): void {
    const party = globalScene.getPlayerParty();
    const loading = starters.map((starter, i) => {
      const critter = makePartyMember(starter, i === 0);
      party.push(critter);
      return critter.loadAssets();
    });
    overrideModifiers();
    overrideHeldItems(party[0]!);
    tell("partyFormed", { party });
    globalScene.ui.showText(t("menu:loading"), { delay: 0 });
    this.endAfter(Promise.all(loading).then(setOut));
  }
}
phases.register("SelectStarterPhase", SelectStarterPhase);

function makePartyMember(starter: StarterRecord, isFirst: boolean): PlayerCritter {
  const { gameData, gameMode } = globalScene;
  const override = isFirst && Overrides.STARTER_SPECIES_OVERRIDE;
  const species = override ? getCritterSpecies(override as SpeciesId)! : starter.species;
  const { speciesId } = species;
  const preferences = loadStarterPreferences(globalScene.player)[speciesId];
  const ivs = gameMode.evenIvs
    ? PERMANENT_STATS.map(() => EVEN_IV)
    : getStarterIvs(gameData.bestiaryData[speciesId]!.ivs, preferences);
  const form = Overrides.STARTER_FORM_OVERRIDES[speciesId];
  const critter = createStarter(
    { ...starter, species },
    ivs,
    form !== undefined && species.forms[form] ? form : undefined,
    Overrides.GENDER_OVERRIDE ?? undefined,
  );

  const passive = preferences?.ptPassive ?? -1;
  if (passive !== -1) {
    critter.customCritterData.passive = passive;
  }
  if (starter.moveset) {
    critter.tryPopulateMoveset(starter.moveset);
  }
  critter.passive ||= starter.passive;
  critter.luck = gameData.getBestiaryAttrLuck(gameData.bestiaryData[speciesId]!.caughtAttr);
  critter.mirevax ||= !!starter.mirevax;
  critter.nickname = starter.nickname || undefined;
  critter.lucaraType = starter.lucaraType ?? species.type1;
  if (gameMode.isSplicedOnly || Overrides.STARTER_FUSION_OVERRIDE) {
    critter.generateFusionSpecies(true);
    critter.generateCompatibleTms();
  }
  critter.setVisible(false);
  tell("starterMade", { critter });
  return critter;
}

/** The first that holds names the count. */
const PLAYED = [
  ["isClassic", "classicSessionsPlayed"],
  ["isTovik", "tovikSessionsPlayed"],
  ["isKewa", "kewaSessionsPlayed"],
  ["ishuizhi", "huizhiSessionsPlayed"],
  ["isShuangda", "shuangdaSessionsPlayed"],
  ["isPtTalentMode", "ptSoudacheTalentSessionsPlayed"],
  ["isPtSoudache", "ptSoudacheSessionsPlayed"],
  ["isEndless", "endlessSessionsPlayed"],
] as const satisfies [string, keyof GameStats][];

function setOut(): void {
  const { gameMode, gameData } = globalScene;
  globalScene.fadeOutBgm(MUSIC_FADE_MS);
  globalScene.time.delayedCall(MUSIC_FADE_MS, () => globalScene.playBgm());
  const played = PLAYED.find(([flag]) => gameMode[flag])?.[1];
  if (played) {
    gameData.gameStats[played]++;
  }
  beginFirstWave();
  for (const critter of globalScene.getPlayerParty()) {
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeMoveLearnedTrigger");
  }
}

declare module "../../core/phase" {
  interface PhaseClasses {
    SelectStarterPhase: typeof SelectStarterPhase;
  }
}
