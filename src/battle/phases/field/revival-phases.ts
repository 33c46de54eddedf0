import { SwitchType } from "../../../core/enums/battle";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { PartyUiMode } from "../../../core/enums/menus";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { t } from "../../../core/text/i18n";
import type { PlayerCritter } from "../../../field/player-critter";
import { phases } from "../../phase";
import { BattlePhase } from "../bases/battle-phase";

const refuseStanding = (critter: PlayerCritter): string | null =>
  critter.isFainted() ? null : t("partyUiHandler:hasEnergy", { critterName: critter.getNameToRender() });

/** Lets the player choose whom to bring back. */
abstract class RevivalPhase extends BattlePhase {
  protected readonly user: PlayerCritter;

  constructor(user: PlayerCritter) {
    super();
    this.user = user;
  }

  override start(): void {
    const onChosen = (slotIndex: number): void => {
      const chosen = globalScene.getPlayerParty()[slotIndex];
      if (chosen?.isFainted()) {
        this.revive(chosen, slotIndex);
      }
      void globalScene.ui.setMode(UiMode.MESSAGE).then(() => this.end());
    };
    const slot = this.user.getFieldIndex();
    void globalScene.ui.setMode(UiMode.PARTY, {
      purpose: PartyUiMode.REVIVAL_BLESSING,
      fieldIndex: slot,
      choose: onChosen,
      refuse: refuseStanding,
    });
  }

  protected abstract revive(chosen: PlayerCritter, slotIndex: number): void;
}

function giveLife(critter: PlayerCritter, ratio: number, messageKey: string): void {
  critter.resetTurnData();
  critter.resetStatus();
  critter.heal(Math.min(toDamageValue(critter.getMaxHp() * ratio), critter.getMaxHp()));
  globalScene.playSound("se/restore");
  globalScene.queueMessage(t(messageKey, { critterName: critter.getNameToRender() }), {
    callbackDelay: 0,
    prompt: true,
  });
}

function sendIn(fieldIndex: number, slotIndex: number, doReturn: boolean): void {
  globalScene.unshiftPhase(phases.create("SwitchSummonPhase", SwitchType.SWITCH, fieldIndex, slotIndex, { doReturn }));
}

/** Into an empty place: whoever stood alone makes room. */
export function sendInBeside(fieldIndex: number, slotIndex: number): void {
  sendIn(fieldIndex, slotIndex, false);
  globalScene.unshiftPhase(phases.create("ToggleDoublePositionPhase", true));
}

/** Brings a member back with half its HP. */
export class RevivalBlessingPhase extends RevivalPhase {
  protected revive(chosen: PlayerCritter, slotIndex: number): void {
    giveLife(chosen, 0.5, "moveTriggers:revivalBlessing");
    const battle = globalScene.currentBattle!;
    if (!battle.double || globalScene.getPlayerParty().length <= 1) {
      return;
    }
    const ally = this.user.getAlly();
    // It fell on the field, or there is an empty place beside the user.
    const fieldIndex =
      slotIndex < battle.getBattlerCount() ? slotIndex : ally?.isFainted() ? ally.getFieldIndex() : undefined;
    if (fieldIndex !== undefined) {
      sendInBeside(fieldIndex, slotIndex);
    }
  }
}
phases.register("RevivalBlessingPhase", RevivalBlessingPhase);

/** The user gives its own life for that of two others. */
export class ravapp4 extends RevivalPhase {
  override start(): void {
    if (this.user.hp > 0) {
      this.user.damage(this.user.hp, { isPrice: true, isFaintQueued: true });
    }
    super.start();
  }

  protected revive(chosen: PlayerCritter, slotIndex: number): void {
    const party = globalScene.getPlayerParty();
    this.#bringBack(chosen);
    const second = party.find((member) => member !== chosen && member.isFainted());
    if (second) {
      this.#bringBack(second);
    }
    // A partner that has fallen keeps its place while nobody takes it, and has to stand there again.
    const returning = globalScene.getPlayerField().filter((member) => member.isActive() && !member.isOnField());
    for (const member of returning) {
      sendInBeside(member.getFieldIndex(), party.indexOf(member));
    }
    const ally = this.user.getAlly();
    if (chosen.isOnField()) {
      sendIn(chosen.getFieldIndex(), slotIndex, true);
    } else if (returning.includes(chosen)) {
      return;
    } else if (ally?.isFainted()) {
      sendInBeside(ally.getFieldIndex(), slotIndex);
    } else {
      sendIn(this.user.getFieldIndex(), slotIndex, true);
    }
  }

  #bringBack(critter: PlayerCritter): void {
    critter.resetSummonData();
    giveLife(critter, 1, "moveTriggers:rav");
    critter.addTag(BattlerTagType.RAV_REVIVED_MARK, 0, { sourceId: this.user.id });
  }
}
phases.register("ravapp4", ravapp4);

declare module "../../phase" {
  interface PhaseClasses {
    RevivalBlessingPhase: typeof RevivalBlessingPhase;
    ravapp4: typeof ravapp4;
  }
}
