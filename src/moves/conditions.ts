import type { Witness } from "../abilities/apply";
import { getReserves, reentersField } from "../battle/line-up";
import { getRound } from "../battle/round/round";
import { AbilityId } from "../core/enums/ability-id";
import { ArenaTagType } from "../core/enums/arena-tag-type";
import { Command } from "../core/enums/command";
import { CritterType, StatusEffect } from "../core/enums/creature";
import { MoveCategory } from "../core/enums/move";
import { globalScene } from "../core/global-scene";
import { getCritterNameWithAffix } from "../core/text/critter-names";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";
import { allMoves } from "./all-moves";
import type { Move } from "./move";
import { ask } from "../battle/moments";

/** Whoever acts upon the answer brings a witness, to which abilities in the way are shown. */
export type MovePredicate = (user: Critter, target: Critter, move: Move, witness?: Witness) => boolean;

/** Something a move needs to succeed. */
export class MoveCondition {
  readonly func: MovePredicate;

  constructor(func: MovePredicate) {
    this.func = func;
  }

  apply(user: Critter, target: Critter, move: Move, witness?: Witness): boolean {
    return this.func(user, target, move, witness);
  }

  getUserBenefitScore(_user: Critter, _target: Critter, _move: Move): number {
    return 0;
  }
}

/** Works only in the user's first turn on the field. */
export class FirstMoveCondition extends MoveCondition {
  constructor() {
    super((user) => user.battleSummonData?.waveTurnCount === 1);
  }

  override getUserBenefitScore(user: Critter, target: Critter, move: Move): number {
    return this.apply(user, target, move) ? 10 : -20;
  }
}

/** Works against a target about to attack with priority. */
export class UpperHandCondition extends MoveCondition {
  constructor() {
    super((_user, target) => {
      if (globalScene.gameMode.fightsInSquads) {
        return true;
      }
      const attack = getCommandedAttack(target);
      return attack !== undefined && attack.getPriority(target) > 0;
    });
  }
}

/** The attack a creature was told to use this turn, until it has acted. */
export function getCommandedAttack(critter: Critter): Move | undefined {
  const command = globalScene.currentBattle?.turnCommands[critter.getBattlerIndex()];
  if (command?.command !== Command.FIGHT || !command.move || critter.turnData.acted) {
    return undefined;
  }
  const move = allMoves[command.move.move];
  return move.category === MoveCategory.STATUS ? undefined : move;
}

export const failOnGravityCondition: MovePredicate = () => !globalScene.arena.hasTag(ArenaTagType.GRAVITY);

export const failOnBossCondition: MovePredicate = (_user, target) => !target.isBossImmune();

export const failIfSingleBattle: MovePredicate = () => globalScene.currentBattle?.double ?? false;

export const failIfDampCondition: MovePredicate = (user, _target, move, witness) => {
  const isBlocked = globalScene.getField(true).some((critter) => ask("blocksExplosions", { critter }, false, witness));
  if (isBlocked) {
    witness?.noteText(
      t("moveTriggers:cannotUseMove", { critterName: getCritterNameWithAffix(user), moveName: move.name }),
    );
  }
  return !isBlocked;
};

export const userSleptOrComatoseCondition: MovePredicate = (user) => isAsleep(user);

export const targetSleptOrComatoseCondition: MovePredicate = (_user, target) => isAsleep(target);

export function isAsleep(critter: Critter): boolean {
  return critter.status?.effect === StatusEffect.SLEEP || critter.hasAbility(AbilityId.COMATOSE);
}

export const failIfLastCondition: MovePredicate = (user, _target, { id }) => {
  const waiting = getRound().getWaiting();
  // Whoever is still choosing waits for its own turn, too.
  return ask("worksLate", { user, move: id }) || waiting.some((other) => other !== user);
};

export const failIfLastInPartyCondition: MovePredicate = (user) => reentersField(user) || getReserves(user).length > 0;

export const failIfGhostTypeCondition: MovePredicate = (_user, target) => !target.isOfType(CritterType.GHOST);

export const failIfNoTargetHeldItemsCondition: MovePredicate = (_user, target) =>
  target.getHeldItems().some((item) => item.isTransferable);

export const unknownTypeCondition: MovePredicate = (user) => !user.getTypes().includes(CritterType.UNKNOWN);

export const hasStockpileStacksCondition: MovePredicate = (user) =>
  (user.getTag("StockpilingTag")?.stockpiledCount ?? 0) > 0;
