import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { SwitchType } from "../../../core/enums/battle";
import { PartyOption, PartyUiMode } from "../../../core/enums/menus";
import { BattleStyle } from "../../../core/enums/settings";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { PlayerCritter } from "../../../field/player-critter";
import { filterNonFainted } from "../../../ui/battle/party/filters";
import { bringWithinReach, canFight, getBench, getPartyIndex, getReserves, getStandIn, hasPlace } from "../../line-up";
import { BattlePhase } from "../bases/battle-phase";

/** The highest party place that the screen hands back; beyond it, the player has left. */
const PARTY_PLACES = 6;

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
    const party = globalScene.getPlayerParty();
    const isMiddle = globalScene.currentBattle!.getBattlerCount() > 1 && party.filter(canFight).length <= 1;
    const fieldIndex = isMiddle ? 0 : this.#fieldIndex;
    if (this.#isModal && getBench().length === 0) {
      // Whoever could come has merely left the field. The screen offers nobody who holds a place there.
      this.#send(fieldIndex, getPartyIndex(getStandIn(globalScene.getPlayerField()[fieldIndex]!)!), this.#switchType);
      this.end();
      return;
    }
    if (this.#isModal) {
      bringWithinReach(canFight);
    }
    const onChosen = (slotIndex: number, option: PartyOption): void => {
      if (slotIndex < PARTY_PLACES && !hasPlace(party[slotIndex]!)) {
        const switchType = option === PartyOption.PASS_BATON ? SwitchType.BATON_PASS : this.#switchType;
        globalScene.tryRemovePhase(
          (phase) =>
            phases.is(phase, "PostSummonPhase") && phase.getCritter() === globalScene.getPlayerField()[fieldIndex],
        );
        this.#send(fieldIndex, slotIndex, switchType);
      }
      void globalScene.ui.setMode(UiMode.MESSAGE).then(() => this.end());
    };
    const purpose = this.#isModal ? PartyUiMode.FAINT_SWITCH : PartyUiMode.POST_BATTLE_SWITCH;
    // On the first who can come: whoever only ever confirms gets on.
    const startCursor = Math.max(party.indexOf(getBench()[0]!), 0);
    const request = { purpose, fieldIndex, startCursor, choose: onChosen, refuse: filterNonFainted };
    void globalScene.ui.setMode(UiMode.PARTY, request);
  }

  #send(fieldIndex: number, slotIndex: number, switchType: SwitchType): void {
    globalScene.unshiftPhase(
      phases.create("SwitchSummonPhase", switchType, fieldIndex, slotIndex, { doReturn: this.#doReturn }),
    );
  }

  /** Something may have happened since the phase was queued. */
  #isNeeded(): boolean {
    const field = globalScene.getPlayerField();
    const holder = field[this.#fieldIndex];
    return (
      !!holder &&
      (this.#doReturn || !canFight(holder)) &&
      field.some((critter) => !critter.isActive(true)) &&
      getReserves(holder).length > 0
    );
  }
}
phases.register("SwitchPhase", SwitchPhase);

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
    return (
      globalScene.battleStyle !== BattleStyle.SET &&
      this.hasQorvaSwitchCandidate() &&
      !critter.getTag(BattlerTagType.FRENZY) &&
      !critter.isTrapped() &&
      !globalScene.getPlayerField().some((member) => member.getTag(BattlerTagType.COMMANDED))
    );
  }

  hasQorvaSwitchCandidate(): boolean {
    return getBench().length > 0;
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
        void ui.setMode(UiMode.CONFIRM, { yes: accept, no: close, startsOnNo: true, isYesFinal: false });
      },
    });
  }
}
phases.register("CheckSwitchPhase", CheckSwitchPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    SwitchPhase: typeof SwitchPhase;
    CheckSwitchPhase: typeof CheckSwitchPhase;
  }
}
