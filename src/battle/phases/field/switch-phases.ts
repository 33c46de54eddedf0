import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { SwitchType } from "../../../core/enums/battle";
import { PartyOption, PartyUiMode } from "../../../core/enums/menus";
import { BattleStyle } from "../../../core/enums/settings";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { refuseFainted } from "../../../field/critter/switching";
import type { PlayerCritter } from "../../../field/player-critter";
import { systems } from "../../moments";
import { phases } from "../../phase";
import { BattlePhase } from "../bases/battle-phase";

/** The highest party place that the screen hands back; beyond it, the player has left. */
const PARTY_PLACES = 6;

const canJoinSquad = (member: PlayerCritter): boolean => !systems.ask("isBarredFromField", { critter: member });

/** Lets the player choose who takes a creature's place. */
export class SwitchPhase extends BattlePhase {
  readonly #switchType: SwitchType;
  readonly #fieldIndex: number;
  readonly #isModal: boolean;
  readonly #doReturn: boolean;

  /** `isModal`: somebody has to come, as the place is empty. */
  constructor(
    switchType: SwitchType,
    fieldIndex: number,
    { isModal = false, doReturn = false }: { isModal?: boolean; doReturn?: boolean } = {},
  ) {
    super();
    this.#switchType = switchType;
    this.#fieldIndex = fieldIndex;
    this.#isModal = isModal;
    this.#doReturn = doReturn;
  }

  override start(): void {
    if (this.#isModal && !this.#isNeeded()) {
      this.end();
      return;
    }
    if (this.#isModal) {
      bringWithinReach();
    }
    const battlerCount = globalScene.currentBattle!.getBattlerCount();
    const isMiddle = battlerCount > 1 && globalScene.getCritterAllowedInBattle().length <= 1;
    const fieldIndex = isMiddle ? 0 : this.#fieldIndex;
    const onChosen = (slotIndex: number, option: PartyOption): void => {
      if (slotIndex >= battlerCount && slotIndex < PARTY_PLACES) {
        const switchType = option === PartyOption.PASS_BATON ? SwitchType.BATON_PASS : this.#switchType;
        globalScene.tryRemovePhase(
          (phase) =>
            phases.is(phase, "PostSummonPhase") && phase.getCritter() === globalScene.getPlayerField()[fieldIndex],
        );
        globalScene.unshiftPhase(
          phases.create("SwitchSummonPhase", switchType, fieldIndex, slotIndex, { doReturn: this.#doReturn }),
        );
      }
      void globalScene.ui.setMode(UiMode.MESSAGE).then(() => this.end());
    };
    const purpose = this.#isModal ? PartyUiMode.FAINT_SWITCH : PartyUiMode.POST_BATTLE_SWITCH;
    void globalScene.ui.setMode(UiMode.PARTY, { purpose, fieldIndex, choose: onChosen, refuse: refuseFainted });
  }

  /** Something may have happened since the phase was queued. */
  #isNeeded(): boolean {
    const reserves = globalScene
      .getPlayerParty()
      .filter((member) => member.isAllowedInBattle() && !member.isActive(true) && canJoinSquad(member));
    const standing = globalScene.getPlayerField().filter((critter) => critter.isActive(true));
    return (
      reserves.length > 0 &&
      (this.#doReturn || globalScene.getPlayerField()[this.#fieldIndex]?.isFainted()) &&
      standing.length < globalScene.currentBattle!.getBattlerCount()
    );
  }
}
phases.register("SwitchPhase", SwitchPhase);

/** The party screen has no row for a seventh member, who may be the last that can fight. */
function bringWithinReach(): void {
  const party = globalScene.getPlayerParty();
  const size = globalScene.getPartyMaxSize();
  const battlerCount = globalScene.currentBattle!.getBattlerCount();
  for (let i = size; i < party.length; i++) {
    const place = party.findIndex((member, j) => j >= battlerCount && j < size && member.isFainted());
    if (place !== -1 && party[i]!.isAllowedInBattle()) {
      [party[i], party[place]] = [party[place]!, party[i]!];
    }
  }
}

/** Offers to change a creature for another before a wave begins. */
export class CheckSwitchPhase extends BattlePhase {
  readonly #fieldIndex: number;
  readonly #useName: boolean;

  constructor(fieldIndex: number, useName: boolean) {
    super();
    this.#fieldIndex = fieldIndex;
    this.#useName = useName;
  }

  override start(): void {
    const critter = globalScene.getPlayerField()[this.#fieldIndex];
    if (critter && globalScene.battleStyle !== BattleStyle.SET && !globalScene.field.exists(critter)) {
      globalScene.unshiftPhase(phases.create("SummonMissingPhase", this.#fieldIndex));
      this.end();
    } else if (!critter || !this.#canSwitch(critter)) {
      this.end();
    } else {
      this.#ask(critter);
    }
  }

  #canSwitch(critter: PlayerCritter): boolean {
    const hasCandidate = globalScene.gameMode.isQorva
      ? this.hasQorvaSwitchCandidate()
      : globalScene.getPlayerParty().some((member, i) => i > 0 && member.isActive());
    return (
      globalScene.battleStyle !== BattleStyle.SET &&
      hasCandidate &&
      !critter.getTag(BattlerTagType.FRENZY) &&
      !critter.isTrapped() &&
      !globalScene.getPlayerField().some((member) => member.getTag(BattlerTagType.COMMANDED))
    );
  }

  hasQorvaSwitchCandidate(): boolean {
    const battlerCount = globalScene.currentBattle!.getBattlerCount();
    return globalScene
      .getPlayerParty()
      .some((member, i) => i >= battlerCount && member.isActive() && canJoinSquad(member));
  }

  #ask(critter: PlayerCritter): void {
    const { ui } = globalScene;
    const critterName = this.#useName ? getCritterNameWithAffix(critter) : t("battle:critter");
    const close = (): void => {
      ui.clearText();
      void ui.setMode(UiMode.MESSAGE).then(() => this.end());
    };
    const accept = (): void => {
      globalScene.unshiftPhase(
        phases.create("SwitchPhase", SwitchType.INITIAL_SWITCH, this.#fieldIndex, { doReturn: true }),
      );
      close();
    };
    ui.showText(t("battle:switchQuestion", { critterName }), {
      callback: () => {
        void ui.setMode(UiMode.CONFIRM, { yes: accept, no: close });
      },
    });
  }
}
phases.register("CheckSwitchPhase", CheckSwitchPhase);

declare module "../../phase" {
  interface PhaseClasses {
    SwitchPhase: typeof SwitchPhase;
    CheckSwitchPhase: typeof CheckSwitchPhase;
  }
}
