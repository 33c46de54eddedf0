import { Witness } from "../../abilities/apply";
import { ForceSwitchOutHelper } from "../../abilities/force-switch-out";
import { flee } from "../../battle/flight";
import { canMakeWay, getPartyIndex, getReserves, reentersField } from "../../battle/line-up";
import { ask } from "../../battle/moments";
import { BattleType, SwitchType } from "../../core/enums/battle";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { MoveCategory } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { MovePredicate } from "../conditions";
import { putLast } from "./flow/turn-order";
import type { Move } from "../move";
import { type Effect, moveAttrs, MoveEffectAttr } from "../move-attr";

const DAMAGING_SWITCHES = [MoveId.U_TURN, MoveId.VOLT_SWITCH, MoveId.FLIP_TURN];

/** Takes the user or the target off the field; a wild creature flees instead. */
export class ForceSwitchOutAttr extends MoveEffectAttr {
  readonly #selfSwitch: boolean;
  readonly #switchType: SwitchType;
  readonly #helper: ForceSwitchOutHelper;

  constructor(selfSwitch = false, switchType = SwitchType.SWITCH) {
    super(false, { lastHitOnly: true });
    this.#selfSwitch = selfSwitch;
    this.#switchType = switchType;
    this.#helper = new ForceSwitchOutHelper(switchType);
  }

  isBatonPass(): boolean {
    return this.#switchType === SwitchType.BATON_PASS;
  }

  override apply({ user, target, move }: Effect): void {
    const leaver = this.#selfSwitch ? user : target;
    const { gameMode } = globalScene;
    if (gameMode.fightsInSquads && this.#selfSwitch && user.isPlayer()) {
      reenter(user);
      return;
    }
    const witness = new Witness();
    const canLeave = this.getSwitchOutCondition()(user, target, move, witness);
    witness.speak();
    if (!canLeave) {
      return;
    }
    if (gameMode.fightsInSquads && !this.#selfSwitch && !target.isPlayer()) {
      putLast(target);
    } else if (!leaver.isPlayer() && globalScene.currentBattle!.battleType === BattleType.WILD) {
      this.#flee(user, target, move);
    } else {
      this.#switch(user, target, move);
    }
  }

  #switch(user: Critter, target: Critter, move: Move): void {
    const leaver = this.#selfSwitch ? user : target;
    const reserves = getReserves(leaver);
    if (reserves.length === 0 || (leaver.isPlayer() && leavesByItself(target, move))) {
      return;
    }
    leaver.lapseTag(BattlerTagType.COMMANDED);
    if (this.#switchType !== SwitchType.FORCE_SWITCH) {
      this.#helper.switchOutLogic(leaver);
    } else if (leaver.hp > 0) {
      const newcomer = reserves[user.randSeedInt(reserves.length)]!;
      const fieldIndex = leaver.getFieldIndex();
      leaver.leaveField();
      const player = leaver.isPlayer();
      globalScene.prependToPhase(
        phases.create("SwitchSummonPhase", this.#switchType, fieldIndex, getPartyIndex(newcomer), { player }),
        "MoveEndPhase",
      );
    }
  }

  #flee(user: Critter, target: Critter, move: Move): void {
    const leaver = this.#selfSwitch ? user : target;
    if (
      leavesByItself(target, move) ||
      globalScene.currentBattle!.waveIndex % 10 === 0 ||
      (this.#selfSwitch && move.category !== MoveCategory.STATUS)
    ) {
      return;
    }
    leaver.lapseTag(BattlerTagType.COMMANDED);
    flee(leaver);
  }

  getSwitchOutCondition(): MovePredicate {
    return (user, target, move, witness) =>
      this.#selfSwitch ? this.#canLeave(user) : canBeForcedOut(user, target, move, witness);
  }

  #canLeave(user: Critter): boolean {
    const battle = globalScene.currentBattle!;
    if (!user.isPlayer() && battle.battleType === BattleType.WILD) {
      return !this.isBatonPass() && battle.waveIndex % 10 !== 0;
    }
    return reentersField(user) || canMakeWay(user);
  }

  override getCondition(): MovePredicate {
    return (user, target, move, witness) =>
      move.category !== MoveCategory.STATUS || this.getSwitchOutCondition()(user, target, move, witness);
  }

  override getFailedText(_user: Critter, target: Critter): string | null {
    return ask("blocksForcedSwitch", { critter: target })
      ? t("moveTriggers:cannotBeSwitchedOut", { critterName: getCritterNameWithAffix(target) })
      : null;
  }

  override getUserBenefitScore(user: Critter): number {
    if (!globalScene.getEnemyParty().some((member) => member.isActive() && !member.isOnField())) {
      return -20;
    }
    const score = this.#selfSwitch ? Math.floor((1 - user.getHpRatio()) * 20) : 0;
    if (!this.isBatonPass()) {
      return score;
    }
    const stages = user.getStatStages().reduce((total, stage) => total + stage, 0);
    const worth = Math.sin((Math.min(Math.abs(stages), 10) / 10) * (Math.PI / 2)) * 10;
    return score / 2 + (stages >= 0 ? worth : -worth);
  }
}

/** In squad battles nobody leaves: the user's entry effects act once more, however often a series has the move strike. */
function reenter(user: Critter): void {
  if (user.battleSummonData) {
    user.battleSummonData.turnCount = 0;
    user.battleSummonData.waveTurnCount = 0;
  }
  if (!globalScene.findPhase((phase) => phases.is(phase, "PostSummonPhase") && phase.getCritter() === user)) {
    globalScene.prependToPhase(phases.create("PostSummonPhase", user.getBattlerIndex()), "MoveEndPhase");
  }
}

function canBeForcedOut(user: Critter, target: Critter, move: Move, witness?: Witness): boolean {
  const { mysteryEncounter } = globalScene.currentBattle!;
  return (
    !move.hitsSubstitute(user, target) &&
    !target.getTag(BattlerTagType.COMMANDED)?.getSourceCritter()?.isActive(true) &&
    (target.isPlayer() || !mysteryEncounter || mysteryEncounter.fleeAllowed) &&
    !ask("blocksForcedSwitch", { critter: target }, false, witness)
  );
}

/** The target's own emergency exit goes first. */
function leavesByItself(target: Critter, move: Move): boolean {
  return (
    DAMAGING_SWITCHES.includes(move.id) &&
    target.getAbility().hasAttr("PostDamageForceSwitchAbAttr") &&
    hpDroppedBelowHalf(target)
  );
}

function hpDroppedBelowHalf(critter: Critter): boolean {
  const half = critter.getMaxHp() / 2;
  return critter.hp < half && critter.hp + critter.turnData.damageTaken >= half;
}

/** Brings snow, then leaves. */
export class ChillyReceptionAttr extends ForceSwitchOutAttr {
  override apply(effect: Effect): void {
    globalScene.arena.trySetWeather(WeatherType.SNOW, true);
    super.apply(effect);
  }

  override getCondition(): MovePredicate {
    return (user, target, move) =>
      globalScene.arena.getWeatherType() !== WeatherType.SNOW || this.getSwitchOutCondition()(user, target, move);
  }
}

moveAttrs.register("ForceSwitchOutAttr", ForceSwitchOutAttr);
moveAttrs.register("ChillyReceptionAttr", ChillyReceptionAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    ForceSwitchOutAttr: typeof ForceSwitchOutAttr;
    ChillyReceptionAttr: typeof ChillyReceptionAttr;
  }
}
