import { ConstellationController } from "../../../constellations/controller";
import { constellationLevel } from "../../../constellations/nodes";
import type { SpeciesId } from "../../../core/enums/species-id";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { loadLateTexts, t } from "../../../core/text/i18n";
import { getCritterSpecies } from "../../../data/species/all-species";
import { actionRow, type OptionSelectItem } from "../../options/option-select-item";
import { getCandyRows, type Shop, ware } from "../../species-grid/candy-menu";
import { UNLIMITED_USES } from "../../../pt/records";
import { openList, row, WHOLE_HEIGHT } from "./menu-rows";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

const STONES_PER_USE = { ordinary: 2, rare: 5 };

const say = (key: string, values?: Record<string, unknown>): string => t(`starterSelectUiHandler:${key}`, values);

/** A save that fails leaves the purchase for the next one. */
const shopOf = (screen: Screen, failure: string): Shop => ({
  screen,
  onBought: () => {
    screen.comeBack();
    screen.refresh();
  },
  onSaveFailed: () => console.error(failure),
});

export function showUseCandies(screen: Screen): void {
  const { species, formIndex } = screen.selected!;
  const shop = shopOf(screen, "Save failed, but keeping user data");
  openList(screen, getCandyRows(species, species.getPassiveAbility(formIndex), shop));
}

/** Awakening stones buy uses for PT runs and light constellations. */
export function showUseJuexing(screen: Screen): void {
  const root = screen.selected!.species.getRootSpeciesId();
  const stones = globalScene.gameData.ptSoudacheData?.juexingStoneCount ?? 0;
  const countsUses = screen.party.currency === "uses";
  const held = say(countsUses || stones > 0 ? "stonesHeld" : "noStones", { n: stones });
  const constellation = row(
    screen,
    say("constellation", { n: constellationLevel(globalScene.gameData.ptSoudacheData, root) }),
    () => openConstellation(screen, root),
  );
  const rows = [{ ...note(held), item: "juexing" }, ...(countsUses ? getUseRows(screen) : []), constellation];
  // What stands above it is there to be read, most of it.
  openList(screen, rows, { ...WHOLE_HEIGHT, startCursor: rows.length - 1 });
}

/** Its texts must have come before it is shown: `loadLateTexts("constellations")`. */
export function createConstellationController(
  screen: Screen,
  root: SpeciesId,
  onClose?: () => void,
): ConstellationController | undefined {
  const { gameData, ui } = globalScene;
  const species = getCritterSpecies(root);
  const close = (): void => {
    if (ui.getMode() === UiMode.STARTER_SELECT) {
      screen.refresh();
    }
    onClose?.();
  };
  return gameData.ptSoudacheData && species
    ? new ConstellationController(gameData.ptSoudacheData, species, close)
    : undefined;
}

async function openConstellation(screen: Screen, root: SpeciesId): Promise<void> {
  const controller = createConstellationController(screen, root);
  await loadLateTexts("constellations");
  if (controller && globalScene.ui.getMode() === UiMode.STARTER_SELECT) {
    await globalScene.ui.setOverlayMode(UiMode.PT_CONSTELLATION, controller);
  }
}

const note = (label: string): OptionSelectItem => actionRow(label, () => {});

function getUseRows(screen: Screen): OptionSelectItem[] {
  const { species } = screen.selected!;
  const root = species.getRootSpeciesId();
  const data = globalScene.gameData.initPtSoudacheData();
  const uses = data.critterInventory[root] ?? 0;
  if (uses === UNLIMITED_USES) {
    return [note(say("usesUnlimited")), note(say("alreadyUnlimited"))];
  }
  const price = STONES_PER_USE[species.isLegend() ? "rare" : "ordinary"];
  const buy = (): boolean => {
    data.juexingStoneCount -= price;
    data.critterInventory[root] = Math.max(0, uses) + 1;
    return true;
  };
  const label = `x${price} ${say(uses > 0 ? "addUse" : "unlockUse")}`;
  const shop = shopOf(screen, "[PT搜打撤] Failed to save awakening stone usage");
  return [
    note(say("usesLeft", { n: uses })),
    { ...ware(shop, label, data.juexingStoneCount >= price, buy), item: "juexing" },
  ];
}
