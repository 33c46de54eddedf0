import type { BattleScene } from "../../../src/battle/battle-scene";
import { BattlerIndex, BattleSpec } from "../../../src/core/enums/battle";
import { Command } from "../../../src/core/enums/command";
import { MoveId } from "../../../src/core/enums/move-id";
import { type Phase, phases } from "../../../src/core/phase";
import { Critter } from "../../../src/field/critter";
import type { MoveUse } from "../../../src/moves/move-use";
import { changesOrder, inspectOrder } from "./acting-order";
import type { Complaint } from "./inspector";

/** Follows each turn from the commands to its end. */
export class Turns {
  readonly #scene: BattleScene;
  /** Who stood when everybody was asked. */
  #standing: Critter[] = [];
  /** The moves that were ordered for this turn, and those that were made. */
  #planned: MoveUse[] = [];
  readonly #made = new Set<MoveUse>();
  /** Nothing has changed the order in which they were to come. */
  #isInOrder = true;
  /** The places of a squad battle that have been called up in this round. */
  readonly #called = new Set<BattlerIndex>();
  /** How long each effect lasted when the last turn ended. */
  #left = new Map<object, number>();

  constructor(scene: BattleScene) {
    this.#scene = scene;
  }

  follow(ended: Phase): Complaint[] {
    const complaints = this.#inspectQueue();
    const isFinalBattle = this.#scene.currentBattle!.battleSpec === BattleSpec.FINAL_BOSS;
    this.#isInOrder &&= !changesOrder(ended);
    if (phases.is(ended, "MovePhase") && ended.use.rules.waitsItsTurn) {
      this.#made.add(ended.use);
    } else if (phases.is(ended, "TurnInitPhase")) {
      this.#standing = this.#scene.getField(true);
    } else if (phases.is(ended, "TurnStartPhase")) {
      complaints.push(...this.#begin());
    } else if (phases.is(ended, "QuietFormChangePhase") && isFinalBattle) {
      // The last boss rises again, and has no part in the rest of the turn.
      this.#planned = this.#planned.filter((use) => use.user.isPlayer() || this.#made.has(use));
    } else if (phases.is(ended, "ResolveCommandPhase")) {
      complaints.push(this.#noteCall(ended.battlerIndex));
    } else if (phases.is(ended, "SpeedTurnPhase")) {
      complaints.push(...this.#inspectRound());
    } else if (phases.is(ended, "TurnEndPhase")) {
      complaints.push(...this.#end());
    }
    return complaints;
  }

  #begin(): Complaint[] {
    const { currentBattle, phaseQueue, gameMode } = this.#scene;
    this.#made.clear();
    this.#called.clear();
    this.#isInOrder = !gameMode.fightsInSquads;
    this.#planned = phases.filter(phaseQueue, "MovePhase").map(({ use }) => use);
    if (gameMode.fightsInSquads) {
      return [];
    }
    const field = this.#scene.getField();
    return [
      ...this.#scene.getField(true).map((critter) => {
        const command = currentBattle!.turnCommands[critter.getBattlerIndex()];
        const moves = this.#planned.filter(({ user }) => user === critter).length;
        const wanted = command?.command === Command.FIGHT && !command.skip && command.move ? 1 : 0;
        return !command
          ? this.#standing.includes(critter) && `nobody has told ${critter.name} what to do`
          : moves !== wanted && `${critter.name} has ${moves} moves to make`;
      }),
      ...inspectOrder(this.#scene, this.#planned),
      // One that goes on against several, or at its partner, may have lost its target.
      ...this.#planned.map(
        ({ user, move, targets: [slot = -1, ...others] }) =>
          slot >= 0 &&
          others.length === 0 &&
          slot < BattlerIndex.ENEMY !== user.isPlayer() &&
          !this.#standing.includes(field[slot]!) &&
          !field[slot]?.isActive() &&
          `${user.name} aims ${MoveId[move.id]} at the empty place ${slot}`,
      ),
    ];
  }

  /** In a squad battle each place is called up once in a round. */
  #noteCall(slot: BattlerIndex): Complaint {
    this.#called.add(slot);
    const times = this.#scene.currentBattle!.qorvaActedOrder.filter((other) => other === slot).length;
    return times !== 1 && `the place ${slot} was called up ${times} times in a round`;
  }

  /** A round ends when everybody has been, or no enemy stands. Who has come to a place after its call waits for the next. */
  #inspectRound(): Complaint[] {
    const { actedThisTurn } = this.#scene.currentBattle!;
    const isComplete =
      !!this.#scene.findPhase((phase) => phases.is(phase, "WeatherEffectPhase")) &&
      this.#scene.getEnemyField().some((enemy) => enemy.isActive(true));
    return this.#scene.getField(true).map((critter) => {
      const hasBeen = actedThisTurn.has(critter) || this.#called.has(critter.getBattlerIndex());
      return isComplete && critter.isOnField() && !hasBeen && `${critter.name} was not called up in a round`;
    });
  }

  #end(): Complaint[] {
    const complaints = this.#planned.map(({ user }) => {
      const times = [...this.#made].filter((use) => use.user === user).length;
      return user.isActive(true) && times !== 1 && `${user.name} has acted ${times} times in a turn`;
    });
    const actors = [...this.#made].map(({ user }) => user);
    const due = this.#planned.map(({ user }) => user).filter((user) => actors.includes(user));
    const early = this.#isInOrder && actors.find((actor, i) => actor !== due[i]);
    this.#planned = [];
    return [...complaints, !!early && `${early.name} has acted before its turn`, ...this.#countDown()];
  }

  /** What lasts for some turns loses one in each. */
  #countDown(): Complaint[] {
    const { weather, terrain, tags } = this.#scene.arena;
    const before = this.#left;
    const effects: [name: string, effect: object | null, left: number][] = [
      ["the weather", weather, weather?.turnsLeft ?? 0],
      ["the terrain", terrain, terrain?.turnsLeft ?? 0],
      ...tags.map((tag): [string, object, number] => [tag.tagType, tag, tag.turnCount]),
    ];
    this.#left = new Map(effects.flatMap(([, effect, left]) => (effect ? [[effect, left]] : [])));
    return effects.map(([name, effect, left]) => {
      const last = effect && before.get(effect);
      return !!last && left !== last - 1 && `${name} lasts for ${left} turns after ${last}`;
    });
  }

  /** Nothing waits for somebody who has left the run, or for a place where nobody can be. */
  #inspectQueue(): Complaint[] {
    const { phaseQueue, phaseQueuePrepend, nextCommandPhaseQueue } = this.#scene;
    const field = this.#scene.getField();
    const isGone = (critter: Critter): boolean =>
      !(critter.isPlayer() ? this.#scene.getPlayerParty() : this.#scene.getEnemyParty()).includes(critter as never);
    return [phaseQueue, phaseQueuePrepend, nextCommandPhaseQueue].flatMap((queue) =>
      queue.map((phase) => {
        const critter = "critter" in phase && phase.critter;
        // The move of somebody who was released for a catch comes to nothing, and so does a change of its shape.
        const comesToNothing = phases.is(phase, "MovePhase") || phases.is(phase, "EvolutionPhase");
        if (critter instanceof Critter && isGone(critter) && !comesToNothing) {
          return `a ${phase.phaseName} waits for ${critter.name}, who has left`;
        }
        const slot = "battlerIndex" in phase && phase.battlerIndex;
        // Whoever has foreseen an attack may have left the field since. An encounter's gift goes by its id.
        const isPlaced = typeof slot === "number" && slot < field.length && phase.use?.cause !== "landing";
        return isPlaced && !field[slot] && `a ${phase.phaseName} waits for the empty place ${slot}`;
      }),
    );
  }
}
