import { SwitchType } from "../../../core/enums/battle";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { PartyUiMode } from "../../../core/enums/menus";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import { t } from "../../../core/text/i18n";
import { faint } from "../../../field/critter/hp";
import type { PlayerCritter } from "../../../field/player-critter";
import { filterFainted } from "../../../ui/battle/party/filters";
import { bringWithinReach, findPlaceBeside, getPartyIndex, hasPlace } from "../../line-up";
import { BattlePhase } from "../bases/battle-phase";

/** Lets the player choose whom to bring back. */
abstract class RevivalPhase extends BattlePhase {
  protected readonly user: PlayerCritter;

  constructor(user: PlayerCritter) {
    super();
    this.user = user;
  }

  override start(): void {
    bringWithinReach((member) => member.isFainted());
    const onChosen = (slotIndex: number): void => {
      const chosen = globalScene.getPlayerParty()[slotIndex];
      if (chosen?.isFainted()) {
        this.revive(chosen);
      }
      void globalScene.ui.setMode(UiMode.MESSAGE).then(() => this.end());
    };
    const slot = this.user.getFieldIndex();
    void globalScene.ui.setMode(UiMode.PARTY, {
      purpose: PartyUiMode.REVIVAL_BLESSING,
      fieldIndex: slot,
      choose: onChosen,
      refuse: filterFainted,
      isForGood: true,
    });
  }

  protected abstract revive(chosen: PlayerCritter): void;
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

/** A partner that has fallen keeps its place while nobody takes it, and has to stand there again. */
export function returnToPlace(member: PlayerCritter): void {
  if (hasPlace(member) && !member.isOnField()) {
    sendInBeside(member, member.getFieldIndex());
  }
}

function sendIn(member: PlayerCritter, fieldIndex: number, doReturn: boolean): void {
  globalScene.unshiftPhase(
    phases.create("SwitchSummonPhase", SwitchType.SWITCH, fieldIndex, getPartyIndex(member), { doReturn }),
  );
}

/** Into an empty place: whoever stood alone makes room. */
function sendInBeside(member: PlayerCritter, fieldIndex: number): void {
  sendIn(member, fieldIndex, false);
  globalScene.unshiftPhase(phases.create("ToggleDoublePositionPhase", true));
}

/** Brings a member back with half its HP. */
export class RevivalBlessingPhase extends RevivalPhase {
  protected revive(chosen: PlayerCritter): void {
    giveLife(chosen, 0.5, "moveTriggers:revivalBlessing");
    const place = findPlaceBeside(this.user, chosen);
    if (place !== undefined) {
      sendInBeside(chosen, place);
    }
  }
}
phases.register("RevivalBlessingPhase", RevivalBlessingPhase);

/** The user gives its own life for that of two others. */
export class ravapp4 extends RevivalPhase {
  override start(): void {
    if (this.user.hp > 0) {
      this.user.damage(this.user.hp, { isInevitable: true, isFaintQueued: true });
    }
    super.start();
  }

  protected revive(chosen: PlayerCritter): void {
    const party = globalScene.getPlayerParty();
    this.#bringBack(chosen);
    const second = party.find((member) => member !== chosen && member.isFainted());
    if (second) {
      this.#bringBack(second);
    }
    const returning = globalScene.getPlayerField().filter((member) => member.isActive() && !member.isOnField());
    returning.forEach(returnToPlace);
    if (chosen.isOnField()) {
      sendIn(chosen, chosen.getFieldIndex(), true);
    } else if (!returning.includes(chosen)) {
      const place = findPlaceBeside(this.user, chosen);
      if (place === undefined) {
        sendIn(chosen, this.user.getFieldIndex(), true);
        return;
      }
      sendInBeside(chosen, place);
    }
    // Nobody takes its place.
    if (this.user.isFainted()) {
      faint(this.user, true, {});
    }
  }

  #bringBack(critter: PlayerCritter): void {
    critter.resetSummonData();
    giveLife(critter, 1, "moveTriggers:rav");
    critter.addTag(BattlerTagType.RAV_REVIVED_MARK, 0, { sourceId: this.user.id });
  }
}
phases.register("ravapp4", ravapp4);

declare module "../../../core/phase" {
  interface PhaseClasses {
    RevivalBlessingPhase: typeof RevivalBlessingPhase;
    ravapp4: typeof ravapp4;
  }
}
