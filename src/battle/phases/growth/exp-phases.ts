import { ExpGainsSpeed, ExpNotification } from "../../../core/enums/settings";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { Phase, phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { PlayerCritter } from "../../../field/player-critter";
import { ask } from "../../moments";
import { BattlePhase } from "../bases/battle-phase";
import { PlayerPartyMemberCritterPhase } from "../bases/party-member-phases";

/** How long the bar stands still at the slowest setting, in milliseconds. */
const GAIN_PAUSE = 500;
const LEVEL_UP_PAUSE = 800;

/** Gives one member its share of the experience. */
abstract class GainExpPhase extends PlayerPartyMemberCritterPhase {
  #expValue: number;

  constructor(partyMemberIndex: number, expValue: number) {
    super(partyMemberIndex);
    this.#expValue = expValue;
  }

  addExp(expValue: number): void {
    this.#expValue += expValue;
  }

  /** The share with what the player's items add to it. */
  protected getExp(): number {
    return Math.floor(ask("experienceGained", {}, this.#expValue));
  }

  /** Answers whether the level has risen. */
  protected gain(critter: PlayerCritter, exp: number): boolean {
    const lastLevel = critter.level;
    critter.addExp(exp);
    if (critter.level <= lastLevel) {
      return false;
    }
    // A panel in sight sounds when its bar is full.
    if (!critter.getBattleInfo()?.visible) {
      globalScene.playSound("se/level_up");
    }
    globalScene.unshiftPhase(phases.create("LevelUpPhase", this.partyMemberIndex, lastLevel, critter.level));
    return true;
  }
}

/** A member on the field gains experience. */
export class ExpPhase extends GainExpPhase {
  override start(): void {
    const critter = this.getPlayerCritter();
    const exp = this.getExp();
    const text = t("battle:expGain", { critterName: getCritterNameWithAffix(critter), exp });
    const onConfirmed = (): void => {
      this.gain(critter, exp);
      void critter.updateInfo().then(() => this.end());
    };
    globalScene.ui.showText(text, { callback: onConfirmed, prompt: true });
  }
}
phases.register("ExpPhase", ExpPhase);

/** A benched member gains experience: a small bar says so. */
export class ShowPartyExpBarPhase extends GainExpPhase {
  override start(): void {
    const critter = this.getPlayerCritter();
    const exp = this.getExp();
    const hasRisen = this.gain(critter, exp);
    globalScene.unshiftPhase(phases.create("HidePartyExpBarPhase"));
    void critter.updateInfo();

    const { expParty, expGainsSpeed, partyExpBar, time } = globalScene;
    const onlyLevelUp = expParty === ExpNotification.ONLY_LEVEL_UP;
    const isShown = onlyLevelUp ? hasRisen : expParty === ExpNotification.DEFAULT && expGainsSpeed < ExpGainsSpeed.SKIP;
    if (!isShown) {
      this.end();
      return;
    }
    const pause = (onlyLevelUp ? LEVEL_UP_PAUSE : GAIN_PAUSE) / 2 ** expGainsSpeed;
    void partyExpBar
      .showCritterExp(critter, exp, onlyLevelUp, critter.level)
      .then(() => time.delayedCall(fixedInt(pause), () => this.end()));
  }
}
phases.register("ShowPartyExpBarPhase", ShowPartyExpBarPhase);

export class HidePartyExpBarPhase extends BattlePhase {
  override start(): void {
    this.endAfter(globalScene.partyExpBar.hide());
  }
}
phases.register("HidePartyExpBarPhase", HidePartyExpBarPhase);

/** Experience that an encounter gives. */
export class PartyExpPhase extends Phase {
  readonly #expValue: number;
  readonly #useWaveIndexMultiplier: boolean;
  readonly #participantIds: Set<number>;

  constructor(expValue: number, useWaveIndexMultiplier: boolean, participantIds: Set<number>) {
    super();
    this.#expValue = expValue;
    this.#useWaveIndexMultiplier = useWaveIndexMultiplier;
    this.#participantIds = participantIds;
  }

  override start(): void {
    globalScene.applyPartyExp(this.#expValue, false, this.#participantIds, this.#useWaveIndexMultiplier);
    this.end();
  }
}
phases.register("PartyExpPhase", PartyExpPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    ExpPhase: typeof ExpPhase;
    ShowPartyExpBarPhase: typeof ShowPartyExpBarPhase;
    HidePartyExpBarPhase: typeof HidePartyExpBarPhase;
    PartyExpPhase: typeof PartyExpPhase;
  }
}
