import { Battle, type TurnCommand } from "../../src/battle/battle";
import { canFight, hasPlace } from "../../src/battle/line-up";
import { emptyAllQueues } from "../../src/battle/scene/phase-queue";
import { loadConstellationBattleTexts } from "../../src/constellations/texts";
import { AbilityId } from "../../src/core/enums/ability-id";
import { BattlerIndex, BattleType } from "../../src/core/enums/battle";
import { Command } from "../../src/core/enums/command";
import { getDefaultFieldPosition } from "../../src/field/field-positions";
import { CritterType, Nature, Stat, StatusEffect } from "../../src/core/enums/creature";
import { SnareballType } from "../../src/core/enums/item";
import { PartyOption, PartyUiMode } from "../../src/core/enums/menus";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TrainerSlot } from "../../src/core/enums/trainer";
import { UiMode } from "../../src/core/enums/ui-mode";
import { BiomeId } from "../../src/core/enums/world";
import { type PhaseOf, phases } from "../../src/core/phase";
import { Status } from "../../src/core/rules/status";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { Arena } from "../../src/field/arena";
import type { Critter } from "../../src/field/critter";
import type { PlayerCritter } from "../../src/field/player-critter";
import { CritterMove } from "../../src/field/critter-move";
import { addHeldItem } from "../../src/items/give";
import type { ModifierTypeId } from "../../src/items/modifier-types";
import { allMoves } from "../../src/moves/all-moves";
import { getMoveTargets } from "../../src/moves/targets";
import { getGameMode } from "../../src/run/game-mode/modes";
import type { RequestOf } from "../../src/ui/screens";
import { type Battlefield, createGameData, getBattlefield } from "./battlefield";
import { timers } from "./timers";
import { Watch } from "./watch";
import type { GameModeFlags } from "../../src/run/game-mode";

type Name<E> = keyof E & string;
type MoveName = Name<typeof MoveId>;

/** What sets a creature apart from an average one without an ability. */
export interface Traits {
  moves?: MoveName[];
  ability?: Name<typeof AbilityId>;
  passive?: Name<typeof AbilityId>;
  types?: Name<typeof CritterType>[];
  stats?: Partial<Record<Name<typeof Stat>, number>>;
  hp?: number;
  status?: Name<typeof StatusEffect>;
  /** An id that stands for a family comes with the member wanted. */
  items?: (ModifierTypeId | [family: ModifierTypeId, member: number | string])[];
}
export type Fighter = [species: Name<typeof SpeciesId>, level: number, traits?: Traits];

export interface FightOptions {
  mine: Fighter[];
  foes: Fighter[];
  /** More than stand on the field wait behind it. */
  double?: boolean;
  seed?: string;
  mode?: GameModes;
  /** What holds beside the mode's own rules, or in their place. */
  rules?: GameModeFlags;
  wave?: number;
  biome?: BiomeId;
  /** By root species, how many nodes of its constellation are lit. */
  lit?: Partial<Record<Name<typeof SpeciesId>, number>>;
}

/** A place in one of the parties. */
export interface Place {
  isFoe: boolean;
  index: number;
}
export const mine = (index: number): Place => ({ isFoe: false, index });
export const foe = (index: number): Place => ({ isFoe: true, index });

export type Order =
  | { kind: "move"; move: MoveId; target?: Place; lucara?: boolean }
  | { kind: "switch"; partyIndex: number }
  | { kind: "run" }
  | { kind: "ball"; ball: SnareballType }
  | { kind: "wait" }
  /** Without a next order, whoever is asked again decides anew. */
  | { kind: "free"; give(phase: PhaseOf<"CommandPhase">): boolean; next: Order | null }
  | { kind: "change"; first: Order; second: Order };

const PARTY_ROWS = 6;
/** Below those that a creature may forget. */
const NO_MOVE = 4;

/** A creature can be told to use any move: it learns what it doesn't know. */
export const use = (move: MoveName, target?: Place): Order => ({ kind: "move", move: MoveId[move], target });
export const switchTo = (place: Place): Order => ({ kind: "switch", partyIndex: place.index });
export const run = (): Order => ({ kind: "run" });
export const throwBall = (ball: Name<typeof SnareballType>): Order => ({ kind: "ball", ball: SnareballType[ball] });
export const wait = (): Order => ({ kind: "wait" });
/** Takes on the Lucara type before the move. */
export const lucaralizeAndUse = (move: MoveName, target?: Place): Order => ({
  kind: "move",
  move: MoveId[move],
  target,
  lucara: true,
});
/** The first order is given, but no target for it; then comes the other one. */
export const changeMind = (first: Order, second: Order): Order => ({ kind: "change", first, second });

/** Gives a command of a series, and `next` when the creature is asked again. */
export const command = (name: "CALLING_CARD" | "WISH" | "ALL_OUT" | "SWEET", next: Order | null = wait()): Order => ({
  kind: "free",
  give: (phase) => phase.handleCommand({ command: Command[name] }),
  next,
});
/** Has the supporter use a skill, and gives `next` when the creature is asked again. */
export const skill = (id: string, target?: BattlerIndex, next: Order | null = wait()): Order => ({
  kind: "free",
  give: (phase) => phase.handleJiemingCommand(id, target) && (phase.end(), true),
  next,
});

/** Four against up to six, one after the other. A turn is a round; the fifth of mine may be a supporter. */
export const squad = (options: FightOptions): Promise<Fight> => fight({ mode: GameModes.QORVA, ...options });

/** Sets two sides against each other on an empty field, ready for their first turn. */
export async function fight(options: FightOptions): Promise<Fight> {
  const scene = await getBattlefield();
  const { mine: party, foes, seed = "fight", mode = GameModes.CLASSIC, wave = 11, biome = BiomeId.PLAINS } = options;
  const double = options.double ?? Math.max(party.length, foes.length) > 1;
  emptyAllQueues(scene);
  [...scene.party, ...scene.getEnemyParty()].forEach((critter) => critter.destroy());
  scene.field.removeAll(true);
  scene.tweens.killAll();
  scene.time.removeAllEvents();
  // Those that the last fight has left behind.
  timers.clear();
  scene.screen.texts = [];
  scene.screen.question = null;
  scene.left = [];
  scene.isTurnWanted = false;
  scene.gameMode = Object.assign(getGameMode(mode), options.rules);
  scene.gameData = createGameData();
  scene.callingCardExtraTurn = false;
  scene.onceFlags = {};
  for (const [root, level] of Object.entries(options.lit ?? {})) {
    scene.gameData.initPtSoudacheData().constellations[SpeciesId[root as Name<typeof SpeciesId>]] = level;
  }
  await loadConstellationBattleTexts();
  scene.modifiers = [];
  scene.enemyModifiers = [];
  scene.party = [];
  scene.currentBattle = null;
  scene.setSeed(seed);
  scene.arena = new Arena(biome, "");
  scene.resetSeed(wave);
  const battle = new Battle(scene.gameMode, wave, BattleType.WILD, null, double);
  scene.currentBattle = battle;
  battle.enemyBattlerCount = scene.gameMode.fightsInSquads ? Math.min(foes.length, 6) : battle.enemyBattlerCount;
  battle.incrementTurn();

  scene.party = party.map(([species, level, traits]) =>
    shape(scene.addPlayerCritter(getCritterSpecies(SpeciesId[species])!, level), traits),
  );
  battle.enemyParty = foes.map(([species, level, traits]) =>
    shape(scene.addEnemyCritter(getCritterSpecies(SpeciesId[species])!, level, TrainerSlot.NONE), traits),
  );
  [...scene.getPlayerField(), ...scene.getEnemyField()].forEach((critter) => putOnField(scene, critter));
  // What setting up has queued waits for the first turn.
  const queued = scene.phaseQueuePrepend.splice(0);
  scene.shiftPhase();
  scene.unshiftPhase(...queued);
  return new Fight(scene);
}

function putOnField(scene: Battlefield, critter: Critter): void {
  scene.field.add(critter);
  critter.setVisible(true);
  const { currentBattle: battle } = scene;
  const count = critter.isPlayer() ? battle!.getBattlerCount() : battle!.getEnemyBattlerCount();
  void critter.setFieldPosition(getDefaultFieldPosition(critter.isPlayer(), critter.getFieldIndex(), count));
  critter.resetSummonData();
  critter.resetTurnData();
}

export function shape<C extends Critter>(critter: C, traits: Traits = {}): C {
  const { customCritterData } = critter;
  customCritterData.ability = AbilityId[traits.ability ?? "NONE"];
  customCritterData.passive = AbilityId[traits.passive ?? "NONE"];
  critter.passive = traits.passive !== undefined;
  critter.ivs = critter.ivs.map(() => 15);
  critter.setNature(Nature.HARDY);
  critter.moveset = (traits.moves ?? ["TACKLE"]).map((move) => new CritterMove(MoveId[move]));
  if (traits.types) {
    customCritterData.types = traits.types.map((type) => CritterType[type]);
  }
  const { stats } = traits;
  if (stats) {
    // They are calculated anew whenever the items change.
    critter.calculateStats = (): void => {
      const { hp } = critter;
      Object.getPrototypeOf(critter).calculateStats.call(critter);
      for (const [stat, value] of Object.entries(stats)) {
        critter.setStat(Stat[stat as Name<typeof Stat>], value);
      }
      critter.hp = hp;
    };
  }
  critter.calculateStats();
  critter.hp = traits.hp ?? critter.getMaxHp();
  critter.status = traits.status ? new Status(StatusEffect[traits.status], 0, 3) : null;
  for (const item of traits.items ?? []) {
    const [id, ...member] = typeof item === "string" ? [item] : item;
    addHeldItem(critter, id, member);
  }
  return critter;
}

export class Fight {
  readonly scene: Battlefield;
  /** The names of the phases of the last turn, as they ran. */
  phases: string[] = [];
  /** The answer when the party screen asks for any member, or whom to release; -1 backs out. */
  chosenMember = -1;
  #hpBefore = new Map<Critter, number>();
  #decide: (critter: Critter) => Order = wait;
  /** By slot, what somebody is told who is asked again. */
  #next = new Map<number, Order>();
  #order = wait();
  #isRefused = false;

  constructor(scene: Battlefield) {
    this.scene = scene;
  }

  get battle(): Battle {
    return this.scene.currentBattle!;
  }

  /** Everything that was said in the last turn. */
  get texts(): string[] {
    return this.scene.screen.texts;
  }

  /** The phases that would have led on from the battle in the last turn. */
  get left(): string[] {
    return this.scene.left;
  }

  critter({ isFoe, index }: Place): Critter {
    return (isFoe ? this.scene.getEnemyParty() : this.scene.getPlayerParty())[index]!;
  }

  /** Puts another creature in the place of one that stands on the field. */
  replace(place: Place, create: () => Critter): Critter {
    const critter = create();
    const party: Critter[] = place.isFoe ? this.scene.getEnemyParty() : this.scene.getPlayerParty();
    this.scene.field.remove(party[place.index]!, true);
    party[place.index] = critter;
    putOnField(this.scene, critter);
    return critter;
  }

  hp(place: Place): number {
    return this.critter(place).hp;
  }

  /** HP lost in the last turn; below 0 when some came back. */
  damageTaken(place: Place): number {
    const critter = this.critter(place);
    return this.#hpBefore.get(critter)! - critter.hp;
  }

  /** What a move would take from all targets together, without chance. */
  estimate(user: Place, move: MoveName, targets: Place[]): number {
    return targets
      .map((target) => this.critter(target).getAttackDamage(this.critter(user), allMoves[MoveId[move]]!).damage)
      .reduce((sum, damage) => sum + damage, 0);
  }

  /**
   * Plays one turn. Orders go to the creatures on the field, mine first; whoever gets none waits. Fails when an order
   * is refused, with the reason.
   */
  async turn(...orders: Order[]): Promise<void> {
    const orderOf = new Map<Critter, Order | undefined>(
      this.scene.getField(true).map((critter, i) => [critter, orders[i]]),
    );
    await this.play((critter) => orderOf.get(critter) ?? wait());
  }

  /** As `turn`, but the enemies decide for themselves. */
  async turnAgainstWill(...orders: Order[]): Promise<void> {
    await this.play((critter) => orders[critter.getFieldIndex()] ?? wait(), true);
  }

  /** Plays one turn in which everybody's order is thought of when it is asked for. */
  async play(decide: (critter: Critter) => Order, areEnemiesFree = false): Promise<void> {
    const { scene } = this;
    this.#decide = decide;
    this.#next.clear();
    scene.commandEnemy = areEnemiesFree ? null : (enemy) => this.#toCommand(enemy, decide(enemy));
    scene.screen.texts = [];
    scene.left = [];
    const everybody: Critter[] = [...scene.getPlayerParty(), ...scene.getEnemyParty()];
    this.#hpBefore = new Map(everybody.map((critter) => [critter, critter.hp]));
    const { pause } = scene;
    const watch = new Watch();
    try {
      scene.isTurnWanted = true;
      pause!.end();
      await scene.clock.until(() => {
        watch.check();
        this.#answer();
        return scene.pause !== pause && scene.currentPhase === scene.pause;
      });
      this.texts.forEach(watch.read);
      watch.check();
    } finally {
      watch.stop();
    }
    this.phases = watch.phases.slice(0, -1);
  }

  #answer(): void {
    const { screen, currentPhase } = this.scene;
    if (this.#isRefused) {
      this.#isRefused = false;
      throw new Error(screen.texts.at(-1) ?? "This cannot be ordered");
    }
    const { question } = screen;
    if (!question) {
      return;
    }
    screen.question = null;
    const { mode, request } = question;
    if (mode === UiMode.COMMAND && phases.is(currentPhase, "CommandPhase")) {
      this.#command(currentPhase);
    } else if (mode === UiMode.TARGET_SELECT) {
      this.#aim(request);
    } else if (mode === UiMode.PARTY) {
      request.choose!(...this.#pick(request));
    } else if (mode === UiMode.CONFIRM) {
      // Whatever may be declined is, but for a catch that somebody is to be released for. A lesson is given up at last.
      const isWanted = request.summary && this.chosenMember !== -1;
      const answer = isWanted || phases.is(currentPhase, "LearnMovePhase") ? request.yes : request.no;
      answer();
    } else if (mode === UiMode.SUMMARY && request.lesson) {
      request.lesson.choose(NO_MOVE);
    } else {
      throw new Error(`${screen.texts.at(-1)} (nobody answers ${UiMode[mode]})`);
    }
  }

  #pick({ purpose, refuse }: RequestOf<UiMode.PARTY>): [slot: number, option: PartyOption] {
    switch (purpose) {
      case PartyUiMode.REVIVAL_BLESSING:
        return [this.#findRow((member) => member.isFainted()), PartyOption.REVIVE];
      case PartyUiMode.SELECT: {
        const member = this.scene.party[this.chosenMember];
        return [member && !refuse?.(member) ? this.chosenMember : -1, PartyOption.SELECT];
      }
      case PartyUiMode.RELEASE: {
        const member = this.scene.party[this.chosenMember]!;
        const refusal = refuse?.(member);
        if (refusal) {
          throw new Error(refusal);
        }
        this.scene.removeCritterFromPlayerParty(member);
        return [this.chosenMember, PartyOption.RELEASE];
      }
      default:
        return [this.#findRow((member) => canFight(member) && !hasPlace(member)), PartyOption.SEND_OUT];
    }
  }

  /** The party screen has six rows, and is not left before somebody has been chosen. */
  #findRow(isChoice: (member: PlayerCritter) => boolean): number {
    const row = this.scene.party.slice(0, PARTY_ROWS).findIndex(isChoice);
    if (row === -1) {
      throw new Error("the party screen asks for somebody and offers nobody");
    }
    return row;
  }

  #command(phase: PhaseOf<"CommandPhase">): void {
    const slot = phase.getFieldIndex();
    const order = this.#next.get(slot) ?? this.#decide(phase.getCritter());
    this.#order = order;
    const now = order.kind === "change" ? order.first : order;
    if (now.kind === "wait" || now.kind === "change") {
      this.battle.turnCommands[slot] = { command: Command.FIGHT, skip: true };
      phase.end();
      return;
    }
    const next = order.kind === "change" ? order.second : now.kind === "free" && now.next;
    if (next) {
      this.#next.set(slot, next);
    }
    this.#isRefused = !give(phase, now);
  }

  #aim({ fieldIndex: slot, choose }: RequestOf<UiMode.TARGET_SELECT>): void {
    const critter = this.scene.getPlayerField()[slot]!;
    if (this.#order.kind === "change") {
      choose([]);
    } else {
      choose(this.#order.kind === "move" ? this.#targetsOf(critter, this.#order) : [BattlerIndex.ENEMY]);
    }
  }

  /** The one aimed at, else the first in reach; all where a move sweeps. */
  #targetsOf(critter: Critter, { move, target }: Order & { kind: "move" }): BattlerIndex[] {
    const { targets, multiple } = getMoveTargets(critter, move);
    if (target) {
      return [this.critter(target).getBattlerIndex()];
    }
    return multiple ? targets : targets.slice(0, 1);
  }

  #toCommand(enemy: Critter, order: Order): TurnCommand {
    switch (order.kind) {
      case "move": {
        learn(enemy, order.move);
        return { command: Command.FIGHT, move: { move: order.move, targets: this.#targetsOf(enemy, order) } };
      }
      case "switch":
        return { command: Command.CRITTER, cursor: order.partyIndex };
      default:
        return { command: Command.FIGHT, skip: true };
    }
  }
}

/** Answers whether the order was accepted. */
function give(phase: PhaseOf<"CommandPhase">, order: Exclude<Order, { kind: "wait" | "change" }>): boolean {
  switch (order.kind) {
    case "move": {
      const command = order.lucara ? Command.LUCARA : Command.FIGHT;
      return phase.handleCommand({ command, moveIndex: learn(phase.getCritter(), order.move) });
    }
    case "switch":
      return phase.handleCommand({ command: Command.CRITTER, partyIndex: order.partyIndex, isBatonPass: false });
    case "free":
      return order.give(phase);
    case "run":
      return phase.handleCommand({ command: Command.RUN });
    case "ball":
      return phase.handleCommand({ command: Command.BALL, ball: order.ball });
  }
}

/** Answers the place of the move in the creature's moveset. */
function learn(critter: Critter, move: MoveId): number {
  const moveset = critter.getMoveset();
  const index = moveset.findIndex((slot) => slot?.moveId === move);
  return index === -1 ? moveset.push(new CritterMove(move)) - 1 : index;
}

/** With what systems remember of a creature, under the names that it has in a save. */
export const recordOf = ({ customCritterData }: Critter): Record<string, unknown> =>
  customCritterData as unknown as Record<string, unknown>;
