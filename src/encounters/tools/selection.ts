import { bringWithinReach } from "../../battle/line-up";
import { PartyUiMode } from "../../core/enums/menus";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { PlayerCritter } from "../../field/player-critter";
import { type CritterSelectFilter, filterGuests } from "../../ui/battle/party/filters";
import type { MysteryEncounterUiHandler } from "../../ui/encounters/mystery-encounter-ui-handler";
import type { OptionSelectConfig, OptionSelectItem } from "../../ui/options/option-select-item";
import { getEncounter } from "../current";
import { getEncounterText, showEncounterText } from "../texts";

// Asking the player for a party member, and for something about it.

const VISIBLE_ROWS = 7;

/**
 * A member and, if `onCritterSelected` answers with a list, one of its rows. Answers whether the player went through
 * with it, as a pre-option hook must; if so, the token "selectedCritter" has the member's name.
 */
export async function selectCritterForOption(
  onCritterSelected: (critter: PlayerCritter) => OptionSelectItem[] | void,
  onCritterNotSelected?: () => void,
  filter?: CritterSelectFilter,
): Promise<boolean> {
  const goBack = rememberScreen();
  const critter = await askForMember(filter);
  await goBack();
  if (!critter) {
    onCritterNotSelected?.();
    return false;
  }
  const encounter = getEncounter();
  const rows = onCritterSelected(critter);
  if (rows && (await askForRow(rows, encounter.selectedOption?.dialogue?.secondOptionPrompt)) === undefined) {
    await goBack();
    return false;
  }
  encounter.setDialogueToken("selectedCritter", critter.getNameToRender());
  return true;
}

/** A row, then a member for it; backing out of the party brings the rows back. Nothing when the player cancels. */
export async function selectOptionThenCritter(
  options: OptionSelectItem[],
  promptKey?: string,
  getFilter?: (row: number) => CritterSelectFilter,
  onHoverOverCancelOption?: () => void,
): Promise<{ selectedCritterIndex: number; selectedOptionIndex: number } | null> {
  const goBack = rememberScreen();
  for (;;) {
    const selectedOptionIndex = await askForRow(options, promptKey, onHoverOverCancelOption);
    if (selectedOptionIndex === undefined) {
      await goBack();
      return null;
    }
    const critter = await askForMember(getFilter?.(selectedOptionIndex));
    if (critter) {
      await goBack();
      return { selectedCritterIndex: globalScene.party.indexOf(critter), selectedOptionIndex };
    }
  }
}

/** For a party filter: why the member can't be picked, with the text of `key` for one that has fainted. */
export function isCritterValidForEncounterOptionSelection(critter: PlayerCritter, key: string): string | null {
  if (!critter.isAllowedInChallenge()) {
    return t("partyUiHandler:cantBeUsed", { critterName: critter.getNameToRender() });
  }
  return critter.isAllowedInBattle() ? null : getEncounterText(key) || null;
}

/** Answers the way back to it. A further option screen keeps its own options. */
function rememberScreen(): () => Promise<void> {
  const { ui } = globalScene;
  if (ui.getMode() !== UiMode.MYSTERY_ENCOUNTER) {
    return () => ui.setMode(UiMode.MESSAGE);
  }
  const { shownWith } = ui.getHandler<MysteryEncounterUiHandler>();
  return () => ui.setMode(UiMode.MYSTERY_ENCOUNTER, { ...shownWith!, startingCursorIndex: undefined });
}

/** After a battle somebody may stand there who was only called in for it. */
function askForMember(filter?: CritterSelectFilter): Promise<PlayerCritter | undefined> {
  const refuse = (member: PlayerCritter): string | null => filterGuests(member) ?? filter?.(member) ?? null;
  const putBack = bringWithinReach((member) => !refuse(member), true);
  return new Promise((resolve) => {
    const choose = (slot: number): void => {
      const member = globalScene.party[slot];
      putBack();
      resolve(member);
    };
    void globalScene.ui.setMode(UiMode.PARTY, { purpose: PartyUiMode.SELECT, choose, refuse, isForGood: true });
  });
}

/** Answers the place of the row that was taken; nothing for the one that cancels. */
async function askForRow(
  rows: OptionSelectItem[],
  promptKey: string | undefined,
  onHoverOverCancel?: () => void,
): Promise<number | undefined> {
  const { ui } = globalScene;
  // Behind a battle no options are left to go back to.
  const isWayBack = ui.getMode() === UiMode.MYSTERY_ENCOUNTER;
  await ui.setMode(UiMode.MESSAGE);
  if (promptKey) {
    await showEncounterText(promptKey);
  }
  const cancel: OptionSelectItem = {
    label: t("menu:cancel"),
    handler: () => true,
    onHover: () => {
      onHoverOverCancel?.();
      void showEncounterText("mysteryEncounterMessages:cancel_option", { delay: 0, prompt: false });
    },
  };
  const place = await new Promise<number>((resolve) => {
    const options = [...rows, cancel].map((row, i) => ({
      ...row,
      isFinal: row !== cancel || !isWayBack,
      handler: (): boolean => {
        row.handler();
        resolve(i);
        return true;
      },
    }));
    options[0]!.onHover?.();
    const config: OptionSelectConfig = { options, maxOptions: VISIBLE_ROWS, supportHover: true };
    void ui.setModeWithoutClear(UiMode.OPTION_SELECT, config);
  });
  await ui.setMode(UiMode.MESSAGE);
  ui.clearText();
  return place < rows.length ? place : undefined;
}
