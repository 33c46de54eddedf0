import { type CutInKey, startCutIn } from "../anims/cut-ins/on-demand";
import { bringWithinReach } from "../battle/line-up";
import type { SeriesCommand } from "../battle/phases/commands/command-phase";
import { returnToPlace } from "../battle/phases/healing/revival-phases";
import { forfeitCallingCardAction } from "../battle/phases/squad/calling-card-phases";
import { debugLog } from "../core/debug-log";
import type { BattlerIndex } from "../core/enums/battle";
import { Command } from "../core/enums/command";
import { PartyUiMode } from "../core/enums/menus";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { phases } from "../core/phase";
import type { Critter } from "../field/critter";
import type { PlayerCritter } from "../field/player-critter";
import { type CritterSelectFilter, filterFainted, filterNonFainted } from "../ui/battle/party/filters";
import { readySeriesCommand } from "./commands";
import { clearJiemingCooldowns, findReadySkill, isSkillCooling } from "./jieming/cooldowns";

// The commands that constellations give, in any battle. Each answers whether it was accepted. Only a wish that revives
// takes the creature's action: after every other one it is asked again.

const HANDLERS: Record<SeriesCommand, (critter: Critter, fieldIndex: number) => boolean> = {
  [Command.CALLING_CARD]: handleCallingCardCommand,
  [Command.WISH]: handleWishCommand,
  [Command.ALL_OUT]: handleAllOutCommand,
  [Command.SWEET]: handleSweetCommand,
};

export const handleSeriesCommand = (command: SeriesCommand, critter: Critter, fieldIndex: number): boolean =>
  HANDLERS[command](critter, fieldIndex);

function handleCallingCardCommand(critter: Critter, fieldIndex: number): boolean {
  const card = readySeriesCommand(Command.CALLING_CARD, critter);
  if (!card) {
    return false;
  }
  const spent = card.consume(critter);
  void critter.updateInfo();
  globalScene.callingCardExtraTurn = true;
  globalScene.callingCardFieldIndex = fieldIndex;
  debugLog("battle", `[夜隼窃客] ${critter.name} 消耗 ${spent} 层[预告信]进入额外回合`);
  void startCutIn("calling-card", critter);
  askAgain(fieldIndex);
  return true;
}

function handleWishCommand(critter: Critter, fieldIndex: number): boolean {
  const wish = readySeriesCommand(Command.WISH, critter);
  const spent = wish?.consume(critter) ?? 0;
  if (!wish || spent <= 0) {
    return false;
  }
  debugLog("battle", `[生命的余响] ${critter.name} 消耗 ${spent} 层【生机】发动【祈愿】`);
  globalScene.unshiftPhase(
    wish.createPhase(critter, {
      openAllySelect: allySelect("wish", PartyUiMode.REVIVAL_BLESSING, filterFainted),
      reopenCommand: () => askAgain(fieldIndex),
      sendOutRevivedAlly: (ally) => {
        forfeitCallingCardAction(fieldIndex);
        returnToPlace(ally as PlayerCritter);
      },
    }),
  );
  return true;
}

function handleAllOutCommand(critter: Critter, fieldIndex: number): boolean {
  const result = isSkillCooling() && readySeriesCommand(Command.ALL_OUT, critter)?.use(critter);
  if (!result || !result.used) {
    return false;
  }
  const cleared = clearJiemingCooldowns();
  debugLog("battle", `[号令] 【全军整备】清空 ${cleared} 个解明招式冷却（剩余【号令】${result.stacks} 层）`);
  void startCutIn("all-out", critter);
  askAgain(fieldIndex);
  return true;
}

function handleSweetCommand(critter: Critter, fieldIndex: number): boolean {
  const sweet = readySeriesCommand(Command.SWEET, critter);
  if (!sweet) {
    return false;
  }
  globalScene.unshiftPhase(
    sweet.createPhase(critter, {
      openAllySelect: allySelect("sweet", PartyUiMode.SELECT, filterNonFainted),
      reopenCommand: () => askAgain(fieldIndex),
      onApplied: (target) => void startCutIn("sweet-grant", critter, target),
    }),
  );
  return true;
}

export function handleJiemingCommand(fieldIndex: number, skillId: string, targetIndex?: BattlerIndex): boolean {
  if (!findReadySkill(skillId)) {
    return false;
  }
  globalScene.unshiftPhase(phases.create("JiemingResolvePhase", skillId, targetIndex));
  askAgain(fieldIndex);
  return true;
}

function askAgain(fieldIndex: number): void {
  globalScene.unshiftPhase(phases.create("CommandPhase", fieldIndex));
}

/** The cut-in comes first: the party screen would cover it. */
const allySelect =
  (cutIn: CutInKey, purpose: PartyUiMode, refuse: CritterSelectFilter) =>
  (critter: Critter, onChosen: (partySlot: number) => void): void => {
    const { ui } = globalScene;
    const choose = (slot: number): void => void ui.setMode(UiMode.MESSAGE).then(() => onChosen(slot));
    const request = { purpose, fieldIndex: critter.getFieldIndex(), choose, refuse, isForGood: true };
    bringWithinReach((member) => refuse(member) === null);
    void startCutIn(cutIn, critter).then(() => ui.setMode(UiMode.PARTY, request));
  };
