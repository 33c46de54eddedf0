import { SwitchType } from "../../../core/enums/battle";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { Command } from "../../../core/enums/command";
import type { TrainerSlot } from "../../../core/enums/trainer";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tween, wait } from "../../../core/rendering/tween";
import { getSnareballTintColor } from "../../../core/rules/snareballs";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { getTrainerSlotOf } from "../../../field/critter/enemy";
import { allMoves } from "../../../moves/all-moves";
import { isWaveSettled } from "../../../run/settlement/wave-outcome";
import { getStandIn, pickReserves } from "../../line-up";
import { ask, tell } from "../../moments";
import { enterFromBall } from "./entrance";
import { releaseGuest } from "./guests";
import { SummonPhase } from "./summon-phase";

/** Leaves the choice to the trainer. */
const TRAINERS_CHOICE = -1;

/** Sends a party member into the place of another. */
export class SwitchSummonPhase extends SummonPhase {
  readonly #switchType: SwitchType;
  readonly #slotIndex: number;
  /** Taken now: whatever happens before it comes may change the party's order. */
  readonly #chosen?: Critter;
  /** It stands there, and leaves to come in again. */
  readonly #comesAnew: boolean;
  readonly #doReturn: boolean;
  /** Not set when the newcomer itself held the place, as after a revival. */
  #leaver?: Critter;

  /** `doReturn`: the creature in the place is called back first. */
  constructor(
    switchType: SwitchType,
    fieldIndex: number,
    slotIndex: number,
    { doReturn = false, player = true }: { doReturn?: boolean; player?: boolean } = {},
  ) {
    super(fieldIndex, player);
    this.#switchType = switchType;
    this.#slotIndex = slotIndex;
    this.#chosen = this.getParty()[slotIndex];
    this.#comesAnew = !!this.#chosen?.isOnField() && this.#chosen === this.getCritter();
    this.#doReturn = doReturn;
  }

  protected override async preSummon(): Promise<void> {
    const trainerSlot = getTrainerSlotOf(this.getCritter());
    const newcomer = this.#findNewcomer(trainerSlot) ?? this.#findStandIn();
    const isTooLate = !this.player && isWaveSettled();
    if (isTooLate || !newcomer || this.#isPlaceRefilled(newcomer)) {
      this.notSummoned = true;
      return;
    }
    if (!this.player) {
      this.showEnemyTrainer(trainerSlot);
      void globalScene.snbTrayEnemy.showSnbTray(globalScene.getEnemyParty());
    }
    if (this.#doReturn) {
      await this.callBack(this.getCritter());
      await wait(750);
    } else if (!this.player) {
      await wait(750);
    }
    await this.#switchAndSummon(newcomer);
  }

  /**
   * Somebody fell or was caught before it could make way, and the newcomer has followed it already. Or an enemy fell on its
   * way out, and its own switch has brought the next before the turn's end could.
   */
  #isPlaceRefilled(newcomer: Critter): boolean {
    const holder = this.getCritter();
    return holder.isActive(true) && (holder === newcomer ? !this.#comesAnew : !this.player && !this.#doReturn);
  }

  #findNewcomer(trainerSlot: TrainerSlot): Critter | undefined {
    if (!this.player && this.#slotIndex === TRAINERS_CHOICE) {
      return chooseReserve(trainerSlot);
    }
    const newcomer = this.#chosen;
    if (!newcomer) {
      console.error(`Invalid slotIndex ${this.#slotIndex} for party of size ${this.getParty().length}`);
    } else if (newcomer.isFainted() || !this.getParty().includes(newcomer)) {
      // This and the next happen when two switches wait at once.
      console.warn(`Cannot switch to fainted or non-existent Critter at index ${this.#slotIndex}`);
    } else if (newcomer.isOnField() && newcomer !== this.getCritter()) {
      console.warn(`${newcomer.name} is on the field already`);
    } else if (this.player && ask("isBarredFromField", { critter: newcomer })) {
      console.error(`[Qorva] ${newcomer.name} 不允许上场，已中止本次换人`);
    } else {
      return newcomer;
    }
    return undefined;
  }

  /** A place that has been left must not stay empty. */
  #findStandIn(): Critter | undefined {
    const former = this.getCritter();
    return former.isOnField() ? undefined : getStandIn(former);
  }

  protected async callBack(leaver: Critter): Promise<void> {
    for (const opponent of getOpposingField(this.player)) {
      opponent.removeTagsBySourceId(leaver.id);
    }
    if (leaver.isFainted() && !leaver.isOnField()) {
      return;
    }
    if (this.player) {
      globalScene.ui.showText(t("battle:playerComeBack", { critterName: getCritterNameWithAffix(leaver) }));
    } else {
      const trainerName = globalScene.currentBattle!.trainer?.getName(getTrainerSlotOf(leaver));
      globalScene.ui.showText(t("battle:trainerComeBack", { trainerName, critterName: leaver.getNameToRender() }));
    }
    globalScene.playSound("se/snb_rel");
    if (!leaver.isOnField()) {
      // Its own move has taken it away already.
      return;
    }
    const isPlainSwitch = this.#switchType === SwitchType.SWITCH;
    const doll = leaver.getTag("SubstituteTag")?.sprite;
    if (doll && (isPlainSwitch || this.#switchType === SwitchType.INITIAL_SWITCH)) {
      void tween({ targets: doll, duration: 250, scale: doll.scale * 0.5, ease: "Sine.easeIn" }).then(() =>
        doll.destroy(),
      );
    }
    void leaver.hideInfo();
    leaver.tint(getSnareballTintColor(leaver.snareball), 1, 250, "Sine.easeIn");
    await tween({ targets: leaver, duration: 250, scale: 0.5, ease: "Sine.easeIn" });
    // What else is passed on is taken from the leaver when the newcomer has arrived.
    leaver.leaveField({ clearEffects: isPlainSwitch, hideInfo: false });
  }

  async #switchAndSummon(newcomer: Critter): Promise<void> {
    const party = this.getParty();
    const former = this.getCritter();
    if (former !== newcomer) {
      this.#leaver = former;
      tell("switchingOut", { critter: former });
      if (this.#switchType === SwitchType.BATON_PASS) {
        this.#passBaton(former, newcomer);
      }
      const [place, bench] = [party.indexOf(former), party.indexOf(newcomer)];
      [party[place], party[bench]] = [newcomer, former];
    }
    if (this.player) {
      globalScene.ui.showText(t("battle:playerGo", { critterName: getCritterNameWithAffix(newcomer) }));
    } else {
      const trainerName = globalScene.currentBattle!.trainer?.getName(getTrainerSlotOf(newcomer));
      globalScene.ui.showText(t("battle:trainerGo", { trainerName, critterName: newcomer.getNameToRender() }));
      await wait(1500);
      this.hideEnemyTrainer();
      void globalScene.snbTrayEnemy.hide();
    }
    const isBehindDoll = this.#passesSubstitute() && !!this.#leaver?.getTag(BattlerTagType.SUBSTITUTE);
    if (!isBehindDoll) {
      newcomer.resetSummonData();
    }
    await enterFromBall(newcomer, this.partyMemberIndex, isBehindDoll);
  }

  #passesSubstitute(): boolean {
    return this.#switchType === SwitchType.BATON_PASS || this.#switchType === SwitchType.SHED_TAIL;
  }

  #passBaton(leaver: Critter, newcomer: Critter): void {
    for (const opponent of getOpposingField(this.player)) {
      opponent.transferTagsBySourceId(leaver.id, newcomer.id);
    }
    const baton = leaver.getActiveItem("SwitchEffectTransferModifier");
    if (baton?.isTransferable && !newcomer.getActiveItem("SwitchEffectTransferModifier")) {
      globalScene.tryTransferHeldItemModifier(baton, newcomer, { itemLost: false });
    }
  }

  protected override onEnd(): void {
    super.onEnd();
    if (this.notSummoned) {
      return;
    }
    const newcomer = this.getCritter();
    const leaver = this.#leaver;
    const isBeforeWave = this.#switchType === SwitchType.INITIAL_SWITCH;
    if (leaver && !isBeforeWave && newcomer.battleSummonData && this.#countsAsTurn(newcomer, leaver)) {
      newcomer.battleSummonData.turnCount--;
      newcomer.battleSummonData.waveTurnCount--;
    }
    if (leaver && this.#switchType === SwitchType.BATON_PASS) {
      newcomer.transferSummon(leaver);
    } else if (leaver && this.#switchType === SwitchType.SHED_TAIL) {
      const doll = leaver.getTag("SubstituteTag");
      if (doll) {
        newcomer.summonData!.tags.push(doll);
      }
    }
    if (!isBeforeWave) {
      newcomer.resetTurnData();
      newcomer.turnData.switchedInThisTurn = true;
    }
    if (leaver) {
      leaver.resetSummonData();
      releaseGuest(leaver);
      globalScene.triggerCritterFormChange(newcomer, "SpeciesFormChangeActiveTrigger", { delayed: true });
      globalScene.arena.triggerWeatherBasedFormChanges();
    }
  }

  /** The end of this turn counts as a turn on the field, and the newcomer's first is still to come. */
  #countsAsTurn(newcomer: Critter, leaver: Critter): boolean {
    const { turnCommands, lastMove } = globalScene.currentBattle!;
    // A trainer replaces the fallen when the turn is over. A squad's round queues its end only after the last move.
    if (!globalScene.gameMode.fightsInSquads && !globalScene.findPhase((phase) => phases.is(phase, "TurnEndPhase"))) {
      return false;
    }
    return (
      turnCommands[newcomer.getBattlerIndex()]?.command === Command.CRITTER ||
      leaver.isFainted() ||
      (!!lastMove && allMoves[lastMove]!.hasAttr("ForceSwitchOutAttr")) ||
      leaver.hasAbilityWithAttr("PostDamageForceSwitchAbAttr")
    );
  }

  /** Its entry comes before whatever waits. */
  protected override queuePostSummon(): void {
    globalScene.unshiftPhase(phases.create("PostSummonPhase", this.getCritter().getBattlerIndex()));
  }
}
phases.register("SwitchSummonPhase", SwitchSummonPhase);

function getOpposingField(player: boolean): Critter[] {
  return player ? globalScene.getEnemyField() : globalScene.getPlayerField();
}

/** The one that the trainer wants to send, if anybody is left. */
function chooseReserve(trainerSlot: TrainerSlot): Critter | undefined {
  const { trainer, enemyParty } = globalScene.currentBattle!;
  const reserves = pickReserves(
    enemyParty.filter((member) => member.trainerSlot === trainerSlot || !trainer?.isDouble()),
  );
  return reserves.length > 0 && trainer ? enemyParty[trainer.getNextSummonIndex(trainerSlot)] : reserves[0];
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    SwitchSummonPhase: typeof SwitchSummonPhase;
  }
}
