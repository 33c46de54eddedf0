import { ArenaTagSide, ArenaTagType } from "../../../core/enums/arena-tag-type";
import { BattleType } from "../../../core/enums/battle";
import { Command } from "../../../core/enums/command";
import { MysteryEncounterMode } from "../../../core/enums/encounter";
import { UiMode } from "../../../core/enums/ui-mode";
import { BiomeId } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { countSetAsideMembers } from "../../../encounters/tools/set-aside-members";
import type { PlayerCritter } from "../../../field/player-critter";
import { isPromised } from "../../line-up";
import { acceptCommand, refuse, skipPartner } from "./accepting";

export type LeaveOrder =
  | { command: Command.RUN }
  | {
      command: Command.CRITTER;
      /** Who is to come in. */
      partyIndex: number;
      /** Its stages and what has befallen it go over to the successor. */
      isBatonPass: boolean;
    };

/** Takes the order to switch or to run, unless something holds the creature. */
export function leave(critter: PlayerCritter, fieldIndex: number, order: LeaveOrder): boolean {
  const { command } = order;
  const isSwitch = order.command === Command.CRITTER;
  const askAgain = (): unknown => globalScene.ui.setMode(UiMode.COMMAND, { fieldIndex });
  if (isSwitch) {
    const newcomer = globalScene.getPlayerParty()[order.partyIndex]!;
    if (isPromised(newcomer, critter)) {
      return refuse(t("battle:alreadySwitchingIn", { critterName: newcomer.getNameToRender() }));
    }
  } else {
    const denial = getFlightDenial();
    if (denial) {
      return refuse(denial, askAgain);
    }
  }
  const trapMessages: string[] = [];
  if ((isSwitch && order.isBatonPass) || !critter.isTrapped(trapMessages)) {
    acceptCommand(
      fieldIndex,
      isSwitch ? { command, cursor: order.partyIndex, isBatonPass: order.isBatonPass } : { command },
    );
    if (!isSwitch) {
      skipPartner(fieldIndex);
    }
    return true;
  }
  const reason = trapMessages[0] ?? getTrapText(critter, isSwitch);
  // The party screen stays open under the text.
  return isSwitch ? refuse(reason) : refuse(reason, askAgain);
}

function getTrapText(critter: PlayerCritter, isSwitch: boolean): string {
  const tag =
    critter.getTag("TrappedTag") ?? globalScene.arena.getTagOnSide(ArenaTagType.FAIRY_LOCK, ArenaTagSide.PLAYER);
  if (!tag) {
    return t(isSwitch ? "battle:noEscapeSwitch" : "battle:noEscapeFlee");
  }
  const source = tag.getSourceCritter();
  return t("battle:noEscapeCritter", {
    critterName: source ? getCritterNameWithAffix(source) : "",
    moveName: tag.getMoveName(),
    escapeVerb: t(isSwitch ? "battle:escapeVerbSwitch" : "battle:escapeVerbFlee"),
  });
}

function getFlightDenial(): string | null {
  const { gameMode, currentBattle, arena } = globalScene;
  const { battleType, mysteryEncounter, waveIndex } = currentBattle!;
  const isEnd = arena.biomeType === BiomeId.END || gameMode.isWaveFinal(waveIndex);
  if (isEnd || mysteryEncounter?.fleeAllowed === false || countSetAsideMembers() > 0) {
    return t("battle:noEscapeForce");
  }
  const isTrainer =
    battleType === BattleType.TRAINER || mysteryEncounter?.encounterMode === MysteryEncounterMode.TRAINER_BATTLE;
  return isTrainer && !gameMode.kewadui ? t("battle:noEscapeTrainer") : null;
}
