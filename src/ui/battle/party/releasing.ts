import type { TurnCommand } from "../../../battle/battle";
import { hasPlace, isPromised, refuseLoss } from "../../../battle/line-up";
import { Command } from "../../../core/enums/command";
import { PartyOption, PartyUiMode } from "../../../core/enums/menus";
import { fixedInt } from "../../../core/fixed-int";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { randInt } from "../../../core/random";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { getTransferableItems } from "../../../items/held-item";
import type { PartyUiHandler } from "./party-ui-handler";

/** Long enough to read that somebody can't leave. */
const NOTICE_MS = 1500;

/** Lets a member go, after a question. Who is battling stays. */
export function askRelease(screen: PartyUiHandler): void {
  const { critter } = screen;
  const slotIndex = screen.getCursor();
  screen.clearOptions();
  const refusal = canLeave(slotIndex) ? refuseLoss([critter]) : t("partyUiHandler:releaseInBattle");
  if (refusal) {
    screen.showText(refusal, {
      callback: () => screen.showText("", { delay: 0 }),
      callbackDelay: fixedInt(NOTICE_MS),
    });
    return;
  }
  const critterName = getCritterNameWithAffix(critter);
  const question = getTransferableItems(critter).length > 0 ? "releaseWithItems" : "releaseConfirmation";
  screen.ask(
    t(`partyUiHandler:${question}`, { critterName }),
    () => doRelease(screen, slotIndex),
    () => screen.showText("", { delay: 0 }),
  );
}

function canLeave(slotIndex: number): boolean {
  const member = globalScene.getPlayerParty()[slotIndex]!;
  if (isCommanding() && isPromised(member)) {
    return false;
  }
  if (!hasPlace(member) || member.isAllowedInBattle()) {
    return !hasPlace(member);
  }
  // While commands are given, whoever fights keeps its place.
  const followers = globalScene.getPlayerField().slice(member.getFieldIndex() + 1);
  return !isCommanding() || !followers.some((follower) => follower.isActive(true));
}

const isCommanding = (): boolean => phases.is(globalScene.getCurrentPhase(), "CommandPhase");

/** The switches that the player has ordered for this turn; they name members by place. */
function getWaitingSwitches(): TurnCommand[] {
  const { turnCommands } = globalScene.currentBattle!;
  return isCommanding()
    ? globalScene.getPlayerField().flatMap((_, slot) => {
        const order = turnCommands[slot];
        return order?.command === Command.CRITTER && !order.skip ? [order] : [];
      })
    : [];
}

/** The farewell, and then the member is gone with all it holds. */
export function doRelease(screen: PartyUiHandler, slotIndex: number): void {
  const critter = globalScene.getPlayerParty()[slotIndex]!;
  const leave = (): void => {
    screen.clearPartySlots();
    void globalScene.removePartyMemberModifiers(slotIndex);
    globalScene.removeCritterFromPlayerParty(critter);
    for (const order of getWaitingSwitches().filter(({ cursor }) => cursor! > slotIndex)) {
      order.cursor!--;
    }
    screen.populatePartySlots();
    if (screen.partyUiMode === PartyUiMode.RELEASE) {
      screen.takeCallback()?.(slotIndex, PartyOption.RELEASE);
    }
    screen.showText("", { delay: 0 });
  };
  screen.showText(getReleaseMessage(getCritterNameWithAffix(critter)), { callback: leave, prompt: true });
}

/** Each up to its number, of 128. */
const FAREWELLS: [below: number, key: string][] = [
  [20, "goodbye"],
  [40, "byebye"],
  [60, "farewell"],
  [80, "soLong"],
  [100, "thisIsWhereWePart"],
  [108, "illMissYou"],
  [116, "illNeverForgetYou"],
  [124, "untilWeMeetAgain"],
  [127, "sayonara"],
  [128, "smellYaLater"],
];

export function getReleaseMessage(critterName: string): string {
  const draw = randInt(128);
  const [, key] = FAREWELLS.find(([below]) => draw < below)!;
  return t(`partyUiHandler:${key}`, { critterName });
}
