import Phaser from "phaser";
import { isTalentShopWave } from "../../src/pt-mode/phases/talent-shop";
import { getLevelTotalExp } from "../../src/core/rules/growth";
import type { BattleScene } from "../../src/battle/battle-scene";
import { tellingWatch } from "../../src/battle/moments";
import { getResourceOf } from "../../src/constellations/resources";
import { healerResourceAvailable } from "../../src/constellations/series/healer/nodes";
import { sessionIdKey, setCookie } from "../../src/core/platform/cookies";
import { StatusEffect } from "../../src/core/enums/creature";
import { MysteryEncounterType } from "../../src/core/enums/encounter";
import { SnareballType } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { Unlockables } from "../../src/core/enums/save";
import { SettingKeys } from "../../src/core/enums/setting-keys";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { UiMode } from "../../src/core/enums/ui-mode";
import { BiomeId } from "../../src/core/enums/world";
import { type PhaseOf, phases } from "../../src/core/phase";
import { t } from "../../src/core/text/i18n";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { loadEryou } from "../../src/eryou/load";
import type { Critter } from "../../src/field/critter";
import { GameMode } from "../../src/run/game-mode";
import { getSuperBackpackManager } from "../../src/talents/backpack";
import { getTalentManager } from "../../src/talents/manager";
import { getTrainerScaling } from "../../src/pt-mode/balance";
import { qorvaEffectsOn } from "../../src/constellations/qorva-effects";
import { loadTexts } from "../core/texts";
import { AccountServer } from "./account-server";
import { Inspector } from "./checks/inspector";
import { checkField, checkRecord } from "./checks/legal";
import { prepareEryouRun, prepareFirstEryouRun } from "./eryou-account";
import { Stock } from "./fuzz";
import { HeadlessGame } from "./game";
import { lightSeries, ownAllStarters } from "./lit-account";
import { SimplePlayer } from "./simple-player";
import { Surroundings } from "./surroundings";
import { Watch } from "./watch";
import { tempt, WildPlayer } from "./wild-player";

export interface RunOptions {
  mode: string;
  seed: string;
  /** Heal the party and keep it at the wave's level, so that every wave is played. */
  sturdy: boolean;
  /** Save and load again at every wave. */
  reload: boolean;
  /** Give everybody any moves and abilities at every wave, so that rare rules meet trainers and screens. */
  scramble?: boolean;
  /** Let a wild player play, who also closes the page in the middle of anything. */
  wild?: boolean;
  /** Where to stop a run that is not over by then. */
  lastWave?: number;
  /** "balls" for a player who catches everybody and has them evolve early, "starters" for all of them, "nodes" for lit series, "fresh" for a first Eryou run; how a PT run goes: "talents", "no-retreat", "retreat". */
  wishes?: string[];
}

export interface RunResult {
  /** What each wave came to, in one line. */
  waves: string[];
  /** How each turn began and each wave ended. Two runs are alike when these are. */
  story: string[];
  /** How many were played. */
  turns: number;
  phases: number;
  /** At the end of each wave, the real time and the phases since the run began. */
  progress: { ms: number; phases: number }[];
}

/** As fast as the game goes, with nothing explained. */
const SETTINGS = {
  [SettingKeys.Game_Speed]: 7,
  [SettingKeys.HP_Bar_Speed]: 3,
  [SettingKeys.EXP_Gains_Speed]: 3,
  [SettingKeys.Move_Animations]: 0,
  [SettingKeys.Tutorials]: 0,
};

/** For the ticket and the shop of a PT run. */
const SAVINGS = 30_000;

/** A fight that is not over then never will be. */
const MOST_TURNS = 1000;
const HEALERS_PATIENCE = 120;

/** How likely a wild player is to close the page between two presses. */
const TIRED = 0.001;
/** Somebody who looks at everything on the way takes that long over a phase, in virtual milliseconds. */
const WILD_PATIENCE = 1_000_000;
/** What a run ends with, shortly before the title. */
const ENDS = new Set(["PostGameOverPhase", "EryouRewardPhase", "PtSoudacheRetreatPhase"]);
const LAST_PHASES = 10;
/** Statistics that the clock has a part in, or the unseeded chance in an egg, of which pictures take more after a reload. */
const UNSEEDED = /^playTime$|(egendary|mythical|shiny)CritterHatched$/;

/** Plays a whole run as a simple player would. */
export async function playRun(options: RunOptions): Promise<RunResult> {
  localStorage.clear();
  localStorage.setItem("settings", JSON.stringify(SETTINGS));
  setCookie(sessionIdKey, "player");
  // Setting the languages up would undo what the watch asks of them.
  await loadTexts("en");
  const surroundings = new Surroundings();
  const watch = new Watch();
  const run = new Run(options, surroundings, watch);
  try {
    await run.play();
    watch.check();
    return {
      waves: run.waves,
      story: run.story,
      turns: run.turns,
      phases: watch.phases.length,
      progress: run.progress,
    };
  } catch (error) {
    const story = `after ${watch.phases.slice(-30).join(" ")}`;
    throw new Error(`${run.whereabouts}: ${error instanceof Error ? error.stack : error}\n${story}`, { cause: error });
  } finally {
    await run.close();
    watch.stop();
    surroundings.leave();
  }
}

class Run {
  readonly waves: string[] = [];
  readonly story: string[] = [];
  readonly progress: RunResult["progress"] = [];
  turns = 0;
  readonly #began = performance.now();
  readonly #options: RunOptions;
  readonly #surroundings: Surroundings;
  readonly #watch: Watch;
  readonly #server = new AccountServer();
  #game!: HeadlessGame;
  #inspector!: Inspector;
  #player!: SimplePlayer;
  readonly #whims: Phaser.Math.RandomDataGenerator;
  /** It is over, and an Eryou run may follow without the title in between. */
  #isPutAway = false;
  /** The page is to be closed, whatever happens in it. */
  #isTiredOf = false;
  /** The wave in which that was done last. */
  #left = 0;
  /** The wave that was loaded last. */
  #loaded = 0;
  /** The wave and turn that were told of last, and who was in the party then. */
  #told = "";
  #members: Critter[] = [];

  constructor(options: RunOptions, surroundings: Surroundings, watch: Watch) {
    this.#options = options;
    this.#surroundings = surroundings;
    this.#watch = watch;
    this.#whims = new Phaser.Math.RandomDataGenerator([`${options.seed} whims`]);
  }

  get #scene(): BattleScene {
    return this.#game.scene;
  }

  get whereabouts(): string {
    const { currentBattle, currentPhase, ui } = this.#scene;
    const wave = currentBattle ? `wave ${currentBattle.waveIndex}, turn ${currentBattle.turn}, ` : "";
    return `${wave}${currentPhase?.phaseName} (${ui && UiMode[ui.getMode()]})`;
  }

  async play(): Promise<void> {
    await this.#open();
    if (this.#mode === GameModes.ERYOU || this.#mode === GameModes.QORVA) {
      // The team is put together past the lobby, on the way to which the mode is fetched.
      await loadEryou();
    }
    while (!this.#isOver) {
      const isDone = (): boolean => this.#isOver || this.#isTiredOf || this.#wantsReload || this.#act();
      await this.#game.until(isDone, this.#options.wild ? WILD_PATIENCE : undefined);
      if (this.#isTiredOf || this.#wantsReload) {
        this.#isTiredOf = false;
        // A page that is closed in the middle of anything may just be loading its run, or making up a team.
        this.#loaded = this.#scene.currentBattle?.waveIndex ?? this.#loaded;
        const critters = [...this.#scene.getPlayerParty(), ...this.#scene.getEnemyParty()];
        critters.filter(({ moveset }) => moveset.length > 0).forEach(checkRecord);
        await this.close();
        await this.#open();
      }
    }
    this.story.push(JSON.stringify(this.#scene.gameData.gameStats, (key, value) => (UNSEEDED.test(key) ? 0 : value)));
    if (this.#isBack && !this.#watch.phases.slice(-LAST_PHASES).some((name) => ENDS.has(name))) {
      throw new Error(`the run is gone: its page was last closed in wave ${this.#left}`);
    }
  }

  /** Closes the page. */
  async close(): Promise<void> {
    tellingWatch.around = null;
    await this.#game?.stop();
  }

  /** The title comes back, and there is no run to go on with; or enough has been played. */
  get #isOver(): boolean {
    return (
      this.#isBack || this.#isPutAway || this.#isStalemate || this.waves.length >= (this.#options.lastWave ?? Infinity)
    );
  }

  get #isBack(): boolean {
    return this.waves.length > 0 && phases.is(this.#scene.currentPhase, "TitlePhase") && !this.#hasSession;
  }

  /** Healers hurt nobody, and an enemy left with a move for its fallen allies never runs out of PP. A player would quit. */
  get #isStalemate(): boolean {
    if ((this.#scene.currentBattle?.turn ?? 0) <= HEALERS_PATIENCE) {
      return false;
    }
    const standing = this.#scene.getPlayerField().filter((member) => !member.isFainted());
    return standing.length > 0 && standing.every(healerResourceAvailable);
  }

  get #mode(): GameModes {
    const { mode } = this.#options;
    return mode === "abyss" ? GameModes.ERYOU : GameModes[mode.toUpperCase() as keyof typeof GameModes];
  }

  get #hasSession(): boolean {
    return Object.keys(this.#server.sessions).length > 0;
  }

  get #wantsReload(): boolean {
    const { currentBattle, ui } = this.#scene;
    const isAsked = [UiMode.COMMAND, UiMode.MYSTERY_ENCOUNTER].includes(ui?.getMode());
    return this.#options.reload && isAsked && currentBattle!.waveIndex !== this.#loaded;
  }

  /** Closes the page in the middle of anything. What was saved leads back to that wave, or to the one before. */
  #followWhims(): void {
    const { currentBattle, ui } = this.#scene;
    if (!currentBattle || !this.#hasSession) {
      return;
    }
    if (ui.getMode() === UiMode.COMMAND && currentBattle.waveIndex < this.#left - 1) {
      throw new Error(`the page was closed in wave ${this.#left}, and the run goes on here`);
    }
    // Once in a wave, or a long one would never end.
    if (currentBattle.waveIndex > this.#left && this.#whims.frac() < TIRED) {
      this.#isTiredOf = true;
      this.#left = currentBattle.waveIndex;
    }
  }

  #act(): false {
    this.#watch.check();
    if (this.#options.wild) {
      this.#followWhims();
      if (this.#isTiredOf) {
        return false;
      }
    }
    this.#drawTalentsApart();
    const { currentBattle, ui } = this.#scene;
    if (currentBattle && currentBattle.turn > MOST_TURNS) {
      throw new Error(`no end after ${MOST_TURNS} turns`);
    }
    if (ui?.getMode() === UiMode.TITLE && this.#mode !== GameModes.CLASSIC) {
      const { unlocks } = this.#scene.gameData;
      unlocks[Unlockables.ENDLESS_MODE] = unlocks[Unlockables.SPLICED_ENDLESS_MODE] = true;
      this.#scene.gameData.pt ||= SAVINGS;
    }
    if (ui?.getMode() === UiMode.TITLE && this.#options.wishes?.includes("starters")) {
      ownAllStarters(this.#scene.gameData);
    }
    if (ui?.getMode() === UiMode.TITLE && this.#options.wishes?.includes("nodes")) {
      lightSeries(this.#scene.gameData, this.#options.seed);
    }
    if (ui?.getMode() === UiMode.TITLE && this.#mode === GameModes.QORVA && !this.#hasSession) {
      // The title has no row for it: its way in is the Eryou lobby.
      (this.#scene.currentPhase as PhaseOf<"TitlePhase">).startSelectedMode(GameModes.QORVA);
      return false;
    }
    if (ui?.getMode() === UiMode.CONFIRM && !currentBattle) {
      // The retreat floors are drawn next, and building the screens before has used up draws.
      this.#surroundings.sow(this.#options.seed);
    }
    if (ui?.getMode() === UiMode.PARTY && isTalentShopWave()) {
      // The same goes for the three passives that a talent awakens in the member chosen here.
      this.#surroundings.sow(`${this.#options.seed} ${currentBattle!.waveIndex} ${currentBattle!.turn}`);
    }
    if (ui?.getMode() === UiMode.TITLE && this.#mode === GameModes.ERYOU && !this.#hasSession) {
      const { mode, seed, wishes } = this.#options;
      // So are the cards of the team and the run's own seed.
      this.#surroundings.sow(seed);
      const run = wishes?.includes("fresh")
        ? prepareFirstEryouRun(this.#scene.gameData, seed)
        : prepareEryouRun(this.#scene.gameData, mode === "abyss" ? mode : "dungeon", seed);
      (this.#scene.currentPhase as PhaseOf<"TitlePhase">).launchEryouRun(run);
      return false;
    }
    if (ui?.getMode() === UiMode.COMMAND) {
      this.#noteTurn();
      checkField(this.#scene, this.#members);
      if (this.#options.sturdy) {
        // Who fell with nobody to take over would, risen again, have a place and not stand in it.
        const placed = this.#scene.getPlayerField();
        this.#scene
          .getPlayerParty()
          .filter((member) => !member.isFainted() || !(this.#scene.gameMode.isQorva || placed.includes(member)))
          .forEach(heal);
      }
    }
    this.#player.act();
    return false;
  }

  /** Offers and the backpack's items come by unseeded chance, of which the pictures take more after a reload. */
  #drawTalentsApart(): void {
    const [talents, backpack] = [getTalentManager(), getSuperBackpackManager()];
    const apart = <T>(work: () => T): T => {
      const { currentBattle, ptSoudacheEarned } = this.#scene;
      const seed = `${this.#options.seed} ${currentBattle!.waveIndex} ${currentBattle!.turn} ${ptSoudacheEarned}`;
      return this.#surroundings.apart(seed, work);
    };
    // Every run and every loading brings new managers.
    if (!Object.hasOwn(talents, "generateTalentPool")) {
      const offer = talents.generateTalentPool.bind(talents);
      talents.generateTalentPool = (...args) => apart(() => offer(...args));
    }
    if (!Object.hasOwn(backpack, "generateItem")) {
      const generate = backpack.generateItem.bind(backpack);
      backpack.generateItem = (wave) => apart(() => generate(wave));
    }
  }

  /** The stats that Nian Li lowers come by the same chance. */
  #drawSeriesApart(): void {
    tellingWatch.around = (name, act) =>
      name === "strikesOver" ? this.#surroundings.apart(`${this.#options.seed} ${this.whereabouts}`, act) : act();
  }

  /** Opens the page. */
  async #open(): Promise<void> {
    const { seed } = this.#options;
    this.#surroundings.sow(seed);
    this.#game = await HeadlessGame.start({ plays: true, server: this.#server });
    const scene = this.#scene;
    this.#inspector = new Inspector(scene);
    this.#told = "";
    const modeName = this.#mode === GameModes.DAILY ? t("menu:dailyRun") : GameMode.getModeName(this.#mode);
    this.#player = this.#options.wild
      ? new WildPlayer(scene, modeName, this.#options.wishes, this.#whims)
      : new SimplePlayer(scene, modeName, this.#options.wishes);
    this.#player.sow(seed);

    // What is drawn on purpose without a seed begins anew whenever the game sows its own generator for a wave.
    const resetSeed = scene.resetSeed.bind(scene);
    scene.resetSeed = (waveIndex) => {
      const wave = waveIndex ?? scene.currentBattle?.waveIndex ?? 0;
      this.#surroundings.sow(`${seed} ${wave}`);
      this.#player.sow(`${seed} ${wave}`);
      resetSeed(waveIndex);
    };
    const newBattle = scene.newBattle.bind(scene);
    scene.newBattle = (waveIndex, ...rest) => {
      const isNext = waveIndex === undefined && scene.currentBattle !== null;
      if (isNext) {
        this.#noteWave();
      }
      const battle = newBattle(waveIndex, ...rest);
      if (this.#options.wild) {
        tempt(scene, this.#whims);
      }
      if (this.#options.wishes?.includes("balls")) {
        scene.snareballCounts[SnareballType.MASTER_BALL] = 5;
        if (isNext) {
          evolveSomebody(scene, new Phaser.Math.RandomDataGenerator([`${seed} ${battle.waveIndex} evolves`]));
        }
      }
      // Nobody gains a level in an Eryou run.
      if (isNext && this.#options.sturdy && !scene.gameMode.isEryou) {
        scene.getPlayerParty().forEach((critter, i) => grow(scene, critter, i));
      }
      return battle;
    };
    if (this.#options.wishes?.includes("nodes")) {
      this.#drawSeriesApart();
    }
    if (this.#options.scramble) {
      this.#scrambleBeforeSaves();
    }
    const end = scene.reset.bind(scene);
    scene.reset = (...args) => {
      if (scene.currentBattle) {
        this.#noteWave();
      }
      this.#isPutAway ||= phases.is(scene.currentPhase, "PostGameOverPhase");
      end(...args);
    };
  }

  /** The enemies get their items when all of them are there, and before the wave is saved. */
  #scrambleBeforeSaves(): void {
    const scene = this.#scene;
    const stock = new Stock();
    const generate = scene.generateEnemyModifiers.bind(scene);
    scene.generateEnemyModifiers = (...args) => {
      const random = new Phaser.Math.RandomDataGenerator([`${this.#options.seed} ${scene.currentBattle!.waveIndex}`]);
      [...scene.getPlayerParty(), ...scene.getEnemyParty()].forEach((critter) => stock.scramble(critter, random));
      return generate(...args);
    };
  }

  #noteTurn(): void {
    const { waveIndex, turn } = this.#scene.currentBattle!;
    const when = `${waveIndex}, turn ${turn}`;
    if (when !== this.#told) {
      this.#told = when;
      this.#members = [...this.#scene.getPlayerParty()];
      this.story.push(`${when}: ${this.#scene.getField(true).map(describeClosely).join(" | ")}`);
      this.#inspector.look();
    }
  }

  #noteWave(): void {
    this.turns += this.#scene.currentBattle!.turn;
    this.progress.push({ ms: performance.now() - this.#began, phases: this.#watch.phases.length });
    this.waves.push(describeWave(this.#scene));
    this.story.push(this.waves.at(-1)!);
  }
}

function heal(critter: Critter): void {
  critter.hp = critter.getMaxHp();
  critter.resetStatus();
  critter.getMoveset().forEach((move) => move && (move.ppUsed = 0));
  void critter.updateInfo(true);
}

/** To the level of the strongest enemy, with all that comes with it. */
function grow(scene: BattleScene, critter: Critter, partyIndex: number): void {
  const { level } = critter;
  const { levelBonus = 0, statsMultiplier = 1 } = getTrainerScaling() ?? {};
  const wanted = Math.round(
    (Math.max(...(scene.currentBattle!.enemyLevels ?? [])) + levelBonus) * statsMultiplier ** 2,
  );
  if (level < wanted) {
    critter.level = wanted;
    critter.exp = getLevelTotalExp(wanted, critter.species.growthRate);
    critter.levelExp = 0;
    scene.unshiftPhase(phases.create("LevelUpPhase", partyIndex, level, wanted));
  }
}

/** One of the party becomes, early, what it would become some day. A challenge may have no use for it then. */
function evolveSomebody(scene: BattleScene, random: Phaser.Math.RandomDataGenerator): void {
  const member = random.pick(scene.getPlayerParty());
  const [evolution] = critterEvolutions[member.species.speciesId] ?? [];
  if (evolution) {
    scene.unshiftPhase(phases.create("EvolutionPhase", member, evolution, member.level));
  }
}

function describeWave(scene: BattleScene): string {
  const { waveIndex, turn, enemyParty, trainer, mysteryEncounter } = scene.currentBattle!;
  const parties = [enemyParty, scene.getPlayerParty()].map((party) => party.map(describe).join(", "));
  const { money, arena } = scene;
  const earned = scene.gameMode.isPtSoudache ? `, ${scene.ptSoudacheEarned} PT` : "";
  const opponent = trainer ? TrainerType[trainer.config.trainerType] : "wild";
  const against = mysteryEncounter ? MysteryEncounterType[mysteryEncounter.encounterType] : opponent;
  return `${waveIndex} ${BiomeId[arena.biomeType]} ${against}, ${turn} turns, ${parties.join(" | ")}, ${money}${earned}`;
}

function describe(critter: Critter): string {
  return `${critter.species.name} ${critter.level} ${critter.hp}/${critter.getMaxHp()}`;
}

function describeClosely(critter: Critter): string {
  const { status, summonData } = critter;
  const state = [
    status && StatusEffect[status.effect],
    summonData?.statStages.some(Boolean) && summonData.statStages.join(),
    summonData?.tags.map((tag) => tag.tagType).join(),
    ...Object.entries(qorvaEffectsOn(critter)).map(([key, left]) => `${key} ${left.rounds ?? 0}/${left.turns ?? 0}`),
    critter.getJiemingShield() && `shield ${critter.getJiemingShield()}`,
    getResourceOf(critter)?.value,
    critter.getLastXMoves(1).map(({ move }) => `after ${MoveId[move]}`)[0],
  ];
  return [describe(critter), ...state].filter(Boolean).join(" ");
}
