import { PassiveAttr } from "../../../core/enums/creature";
import type { MoveId } from "../../../core/enums/move-id";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { getNatureName } from "../../../core/rules/natures";
import { t } from "../../../core/text/i18n";
import { critterPrevolutions } from "../../../data/evolutions/critter-evolutions";
import { decodeNickname } from "../../../field/critter/life/identity";
import { allMoves } from "../../../moves/all-moves";
import { openStarterEggMoveShop } from "../../../pt-mode/screens/egg-move-shop";
import { openStarterPtShop } from "../../../pt-mode/screens/passive-shop";
import type { OptionSelectItem } from "../../options/option-select-item";
import { getUnlockedNatures } from "../../species-grid/unlocks";
import { ABOVE_MESSAGE, openList, row } from "./menu-rows";
import { getStarterMoves, switchMove } from "./moveset";
import { createConstellationController, showUseCandies, showUseJuexing } from "./purchases";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

const say = (key: string, values?: Record<string, unknown>): string => t(`starterSelectUiHandler:${key}`, values);

/** A row, where the condition holds. */
const offer = (screen: Screen, isOffered: unknown, label: string, act: () => unknown): OptionSelectItem[] =>
  isOffered ? [row(screen, label, act)] : [];

/** All that can be done with the selected species. A preset team's menu keeps the rarer things behind one row. */
export function openSpeciesMenu(screen: Screen): void {
  const choice = screen.selected!;
  const { species, moveset } = choice;
  const { isEryouTeam, currency } = screen.party;
  const isRoot = !(species.speciesId in critterPrevolutions);
  const movesLabel = isEryouTeam ? say("manageMovesCount", { n: moveset.length }) : say("manageMoves");
  const training = [
    ...offer(screen, getStarterMoves(choice, isEryouTeam).length > 1, movesLabel, () => showSwapOptions(screen)),
    ...offer(screen, getUnlockedNatures(species).length > 1, say("manageNature"), () => showNatureOptions(screen)),
  ];
  const others = [
    ...getOwnRows(screen),
    ...offer(screen, isRoot && currency !== "uses", say("useCandies"), () => showUseCandies(screen)),
  ];
  if (isEryouTeam) {
    openList(screen, [
      getPartyRow(screen),
      row(screen, say("train"), () => openTraining(screen)),
      ...training,
      row(screen, say("more"), () => openList(screen, others)),
    ]);
    return;
  }
  openList(screen, [
    getPartyRow(screen),
    // Where everybody starts with the same values, those of the account would only mislead.
    ...offer(screen, !globalScene.gameMode.evenIvs, say("toggleIVs"), () => screen.enableIVEditMode()),
    ...training,
    ...others,
    ...offer(screen, isRoot, say("awaken"), () => showUseJuexing(screen)),
  ]);
}

/** It is always the first row, so that a second press never does something else. Where it can't be had it says why. */
function getPartyRow(screen: Screen): OptionSelectItem {
  const { party } = screen;
  const choice = screen.selected!;
  const index = party.indexOf(choice.species);
  if (index !== -1) {
    return row(screen, say(party.isEryouTeam ? "removeFromTeam" : "removeFromParty"), () => screen.popStarter(index));
  }
  const obstacle = party.getObstacle(choice.species, choice);
  const reason =
    (party.isEryouTeam && party.getRejection(choice.species, choice.formIndex)) || (obstacle && say(obstacle));
  if (reason) {
    return { label: say("addRefused", { reason }), style: TextStyle.SUMMARY_GRAY, handler: () => false };
  }
  const { ui } = globalScene;
  const add = (): void => (screen.addToParty() ? ui.playSelect() : ui.playError());
  return { ...row(screen, say("addToParty"), add), overrideSound: true };
}

function getOwnRows(screen: Screen): OptionSelectItem[] {
  const { ui, gameData, gameMode } = globalScene;
  const { species, shiny, variant, formIndex: form, female } = screen.selected!;
  const starter = gameData.starterData[species.speciesId]!;
  const { favorite } = screen.preferencesOf(species);
  const passiveLabel = say(starter.passiveAttr & PassiveAttr.ENABLED ? "disablePassive" : "enablePassive");
  const togglePassive = (): void => {
    starter.passiveAttr ^= PassiveAttr.ENABLED;
    screen.change();
  };
  const openPage = (): unknown =>
    ui.setOverlayMode(UiMode.BESTIARY_PAGE, { species, formIndex: form, wish: { shiny, variant, form, female } });
  const openShops = (): void =>
    openList(screen, [
      row(screen, t("partyUiHandler:ptShopSubPassive"), () => openStarterPtShop(screen)),
      row(screen, t("partyUiHandler:ptShopSubEgg"), () => openStarterEggMoveShop(screen)),
    ]);
  return [
    ...offer(
      screen,
      !gameMode.sellsPassives && starter.passiveAttr & PassiveAttr.UNLOCKED,
      passiveLabel,
      togglePassive,
    ),
    row(screen, say(favorite ? "removeFromFavorites" : "addToFavorites"), () => screen.change({ favorite: !favorite })),
    row(screen, t("menu:rename"), () => rename(screen)),
    row(screen, t("menuUiHandler:BESTIARY"), openPage),
    row(screen, t("partyUiHandler:PT_SHOP"), openShops),
  ];
}

function rename(screen: Screen): void {
  const { ui } = globalScene;
  const confirm = (nickname: string): void => {
    ui.playSelect();
    screen.comeBack();
    screen.change({ nickname });
  };
  const text = decodeNickname(screen.preferencesOf(screen.selected!.species).nickname, "");
  void ui.setModeWithoutClear(UiMode.RENAME_CRITTER, { buttonActions: [confirm, () => screen.comeBack()], text });
}

function openTraining(screen: Screen): void {
  const rootId = screen.selected!.species.getRootSpeciesId();
  void globalScene.ui.setOverlayMode(UiMode.ERYOU_TRAINING, {
    rootId,
    constellation: (onClose: () => void) => createConstellationController(screen, rootId, onClose),
    onChanged: () => screen.change(),
    onClosed: () => openSpeciesMenu(screen),
  });
}

/** First the move that goes, then the one that takes its place, and round again until the player cancels. */
function showSwapOptions(screen: Screen): void {
  const choice = screen.selected!;
  const { isEryouTeam } = screen.party;
  const again = (): void => showSwapOptions(screen);
  const chooseSuccessor = (old: MoveId): void => {
    const swap = (move: MoveId): void => {
      switchMove(choice, choice.moveset.indexOf(old), move, isEryouTeam);
      screen.change();
      again();
    };
    const others = getStarterMoves(choice, isEryouTeam).filter((move) => move !== old);
    listMoves(screen, say("selectMoveSwapWith", { moveName: allMoves[old]!.name }), others, swap, again);
  };
  listMoves(screen, say("selectMoveSwapOut"), choice.moveset, chooseSuccessor, () => {});
}

function listMoves(screen: Screen, text: string, moves: MoveId[], choose: (move: MoveId) => void, back: () => void) {
  const rows = moves.map((id) => {
    const move = allMoves[id]!;
    return { ...row(screen, move.name, () => choose(id)), onHover: () => screen.moveInfo.show(move) };
  });
  const cancel = { ...row(screen, t("menu:cancel"), back), onHover: () => screen.moveInfo.clear() };
  screen.showText(text, { delay: 0 });
  openList(screen, rows, { ...ABOVE_MESSAGE, supportHover: true }, cancel);
}

function showNatureOptions(screen: Screen): void {
  const rows = getUnlockedNatures(screen.selected!.species).map((nature) =>
    row(screen, getNatureName(nature, { includeStatEffects: true, forStarterSelect: true, ignoreBBCode: true }), () =>
      screen.change({ nature }),
    ),
  );
  screen.showText(say("selectNature"), { delay: 0 });
  openList(screen, rows, ABOVE_MESSAGE);
}
