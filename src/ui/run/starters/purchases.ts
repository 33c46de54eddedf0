import { allAbilities } from "../../../abilities/ability";
import { constellationLevel, openConstellation } from "../../../constellations/nodes";
import { EggSourceType } from "../../../core/enums/egg";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { Overrides } from "../../../core/overrides";
import { t } from "../../../core/text/i18n";
import { Egg, MAX_EGGS } from "../../../save/eggs/egg";
import { PassiveAttr } from "../../../save/records/system-save-data";
import { actionRow, type OptionSelectItem } from "../../options/option-select-item";
import { hasScreen } from "../../screens";
import { getCandyColors, getUpgradePrices } from "../../species-grid/candy-upgrades";
import { UNLIMITED } from "./costs";
import { openList, row } from "./menu-rows";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

const TOO_MANY_EGGS_MS = 2000;
const STONES_PER_USE = { ordinary: 2, rare: 5 };

const say = (key: string, values?: Record<string, unknown>): string => t(`starterSelectUiHandler:${key}`, values);

/** A row with a price. `buy` answers false to refuse after all. A save that fails leaves the purchase for the next one. */
function ware(screen: Screen, label: string, isAffordable: boolean, buy: () => boolean): OptionSelectItem {
  const handler = (): boolean => {
    if (!isAffordable || !buy()) {
      return false;
    }
    void globalScene.gameData.saveSystem().then((isSaved) => {
      if (!isSaved) {
        console.error("Save failed, but keeping user data");
      }
    });
    screen.comeBack();
    screen.change();
    globalScene.playSound("se/buy");
    return true;
  };
  return { label, handler, overrideSound: true, style: isAffordable ? TextStyle.WINDOW : TextStyle.SUMMARY_GRAY };
}

export function showUseCandies(screen: Screen): void {
  const { species, formIndex } = screen.selected!;
  const { gameData } = globalScene;
  const starter = gameData.starterData[species.speciesId]!;
  const prices = getUpgradePrices(species.speciesId);
  const forCandy = (price: number | undefined, name: string, grant: () => unknown): OptionSelectItem[] => {
    if (price === undefined) {
      return [];
    }
    const due = Overrides.FREE_CANDY_UPGRADE_OVERRIDE ? 0 : price;
    const buy = (): boolean => {
      const isGranted = grant() !== false;
      starter.candyCount -= isGranted ? due : 0;
      return isGranted;
    };
    const offer = ware(screen, `x${price} ${name}`, starter.candyCount >= due, buy);
    return [{ ...offer, item: "candy", itemArgs: getCandyColors(species.speciesId) }];
  };
  const layEgg = (): boolean => {
    if (gameData.eggs.length >= MAX_EGGS && !Overrides.UNLIMITED_EGG_COUNT_OVERRIDE) {
      screen.showText(t("egg:tooManyEggs"), null, () => screen.clearText(), TOO_MANY_EGGS_MS, false, null, true);
      return false;
    }
    new Egg({ species: species.speciesId, sourceType: EggSourceType.SAME_SPECIES_EGG }).addEggToGameData();
    return true;
  };
  const passive = `${say("unlockPassive")} (${allAbilities[species.getPassiveAbility(formIndex)]!.name})`;
  openList(screen, [
    ...forCandy(prices.passive, passive, () => (starter.passiveAttr |= PassiveAttr.UNLOCKED | PassiveAttr.ENABLED)),
    ...forCandy(prices.costReduction, say("reduceCost"), () => starter.valueReduction++),
    ...forCandy(prices.egg, say("sameSpeciesEgg"), layEgg),
  ]);
}

/** Awakening stones buy uses for PT runs and light constellations. */
export function showUseJuexing(screen: Screen): void {
  const root = screen.selected!.species.getRootSpeciesId();
  const stones = globalScene.gameData.ptSoudacheData?.juexingStoneCount ?? 0;
  const countsUses = screen.party.currency === "uses";
  const held = say(countsUses || stones > 0 ? "stonesHeld" : "noStones", { n: stones });
  const constellation = row(screen, say("constellation", { n: constellationLevel(root) }), () =>
    openConstellation(root),
  );
  openList(screen, [
    { ...note(held), item: "juexing" },
    ...(countsUses ? getUseRows(screen) : []),
    ...(hasScreen(UiMode.PT_CONSTELLATION) ? [constellation] : []),
  ]);
}

const note = (label: string): OptionSelectItem => actionRow(label, () => {});

function getUseRows(screen: Screen): OptionSelectItem[] {
  const { species } = screen.selected!;
  const root = species.getRootSpeciesId();
  const data = globalScene.gameData.initPtSoudacheData();
  const uses = data.critterInventory[root] ?? 0;
  if (uses === UNLIMITED) {
    return [note(say("usesUnlimited")), note(say("alreadyUnlimited"))];
  }
  const price = STONES_PER_USE[species.subLegendary || species.legendary || species.mythical ? "rare" : "ordinary"];
  const buy = (): boolean => {
    data.juexingStoneCount -= price;
    data.critterInventory[root] = Math.max(0, uses) + 1;
    return true;
  };
  const label = `x${price} ${say(uses > 0 ? "addUse" : "unlockUse")}`;
  return [
    note(say("usesLeft", { n: uses })),
    { ...ware(screen, label, data.juexingStoneCount >= price, buy), item: "juexing" },
  ];
}
