import { type BattlerIndex, BattleSpec } from "../../../core/enums/battle";
import { BattlerTagLapseType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import { HitResult } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { Phase, phases } from "../../../core/phase";
import { Status } from "../../../core/rules/status";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { EnemyCritter } from "../../../field/enemy-critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { allMoves } from "../../../moves/all-moves";
import type { BattlerTag } from "../../../moves/tags/battler-tag";
import { tell } from "../../moments";
import { CritterPhase } from "../bases/critter-phase";
import { READING_MS } from "../wave/message-phase";
import { queueEnemyReplacement, queuePlayerReplacement } from "./replacements";

const FALL = 150;

/** A creature has no HP left: what may still save it, who profits, who takes its place, and how it goes down. */
export class FaintPhase extends CritterPhase {
  /** Somebody else may have come to its place before it goes down. */
  readonly #fallen: Critter | undefined;
  readonly #preventEndure: boolean;
  readonly #destinyTag?: BattlerTag | null;
  readonly #grudgeTag?: BattlerTag | null;
  readonly #source?: Critter;

  constructor(
    battlerIndex: BattlerIndex,
    preventEndure = false,
    destinyTag?: BattlerTag | null,
    grudgeTag?: BattlerTag | null,
    source?: Critter,
  ) {
    super(battlerIndex);
    this.#fallen = super.getCritter();
    this.#preventEndure = preventEndure;
    this.#destinyTag = destinyTag;
    this.#grudgeTag = grudgeTag;
    this.#source = source;
  }

  override getCritter(): Critter | undefined {
    return this.#fallen;
  }

  override start(): void {
    const critter = this.getCritter();
    // It may have been revived before it went down.
    if (!critter?.isFainted()) {
      this.end();
      return;
    }
    if (this.#source) {
      this.#destinyTag?.lapse(this.#source, BattlerTagLapseType.CUSTOM);
      this.#grudgeTag?.lapse(critter, BattlerTagLapseType.CUSTOM, this.#source);
    }
    if (!this.#preventEndure && tryRevive(critter)) {
      this.end();
      return;
    }
    for (const member of globalScene.getPlayerField()) {
      if (member.isActive(true)) {
        globalScene.currentBattle!.addParticipant(member);
      }
    }
    if (!this.#tryOverrideForBattleSpec(critter)) {
      this.#faint(critter);
    }
  }

  /** The final boss has two lives, and something to say after the second. */
  #tryOverrideForBattleSpec(critter: Critter): boolean {
    if (globalScene.currentBattle!.battleSpec !== BattleSpec.FINAL_BOSS || critter.isPlayer()) {
      return false;
    }
    if (critter.formIndex > 0) {
      const faint = (): void => this.#faint(critter);
      globalScene.ui.showDialogue("battleSpecDialogue:secondStageWin", critter.species.name, {
        delay: 0,
        callback: faint,
      });
    } else {
      critter.hp++;
      // When the display of the damage ends, the second life begins.
      globalScene.unshiftPhase(phases.create("DamageAnimPhase", critter.getBattlerIndex(), 0, HitResult.OTHER));
      this.end();
    }
    return true;
  }

  #faint(critter: Critter): void {
    countFaint(critter);
    const text = t("battle:fainted", { critterNameWithAffix: getCritterNameWithAffix(critter) });
    const { hasSquadHud } = globalScene.gameMode;
    if (!hasSquadHud) {
      globalScene.queueMessage(text, { prompt: true });
    }
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeActiveTrigger", { delayed: true });
    critter.resetLucara();
    this.#applyKnockOut(critter);
    if (critter.isPlayer()) {
      queuePlayerReplacement(this.fieldIndex);
    } else {
      queueEnemyReplacement(critter as EnemyCritter, this.battlerIndex);
    }
    if (globalScene.currentBattle!.double) {
      const ally = critter.getAllies().find((other) => other.isActive(true)) ?? critter.getAlly();
      if (ally) {
        globalScene.redirectCritterMoves(critter, ally);
      }
    }

    const settle = (): void => this.#settle(critter);
    if (hasSquadHud) {
      // It falls when the text has been read; the cry only accompanies it.
      globalScene.ui.showText(text, { callback: settle, callbackDelay: READING_MS });
      critter.faintCry(() => {});
    } else {
      critter.faintCry(settle);
    }
  }

  #applyKnockOut(critter: Critter): void {
    const [lastAttack] = critter.turnData.attacksReceived;
    const attacker = lastAttack && globalScene.getCritterById(lastAttack.sourceId);
    // Whoever struck and left is out of reach.
    if (attacker?.isOnField()) {
      tell("fainted", { critter, attacker, move: allMoves[lastAttack.move], hitResult: lastAttack.result });
    } else {
      tell("fainted", { critter });
    }
    for (const other of globalScene.getField(true)) {
      tell("anyKnockedOut", { critter: other, knockedOut: critter });
    }
    const source = this.#source;
    if (!lastAttack || !source?.isOnField()) {
      return;
    }
    tell("knockedOut", { user: source, move: allMoves[lastAttack.move] });
    if (source.isPlayer() && !critter.isPlayer()) {
      tell("enemyFelled", { attacker: source });
    }
  }

  #settle(critter: Critter): void {
    critter.stopFaintCry();
    if (critter.isPlayer()) {
      (critter as PlayerCritter).addFriendship(-5);
    }
    void critter.hideInfo();
    globalScene.playSound("se/faint");
    globalScene.tweens.add({
      targets: critter,
      duration: 500,
      y: critter.y + FALL,
      ease: "Sine.easeIn",
      onComplete: () => this.#leave(critter),
    });
  }

  #leave(critter: Critter): void {
    critter.lapseTags(BattlerTagLapseType.FAINT);
    critter.y -= FALL;
    critter.status = new Status(StatusEffect.FAINT);
    const battle = globalScene.currentBattle!;
    if (critter.isPlayer()) {
      battle.removeFaintedParticipant(critter as PlayerCritter);
    } else {
      globalScene.addFaintedEnemyScore(critter as EnemyCritter);
      battle.addPostBattleLoot(critter as EnemyCritter);
    }
    if (critter.customCritterData.jiehuReleaseOnExit) {
      critter.customCritterData.jiehuShouldRemove = true;
    }
    critter.leaveField();
    this.end();
  }
}
phases.register("FaintPhase", FaintPhase);

/**
 * Comes when everything is told that has gone with a fall: the rest of a strike or of a turn's end, and other falls. In
 * front of it wait the victories, with their experience, levels and lessons.
 */
export class AftermathPhase extends Phase {
  override start(): void {
    this.end();
  }
}
phases.register("AftermathPhase", AftermathPhase);

function tryRevive(critter: Critter): boolean {
  const item = tell("fainting", { critter });
  if (item) {
    critter.loseHeldItem(item);
    globalScene.updateModifiers(critter.isPlayer());
  }
  return !!item;
}

function countFaint(critter: Critter): void {
  const battle = globalScene.currentBattle!;
  const entry = { critter, turn: battle.round };
  if (critter.isPlayer()) {
    globalScene.arena.playerFaints++;
    battle.playerFaintsHistory.push(entry);
  } else {
    battle.enemyFaints++;
    battle.enemyFaintsHistory.push(entry);
  }
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    FaintPhase: typeof FaintPhase;
    AftermathPhase: typeof AftermathPhase;
  }
}
