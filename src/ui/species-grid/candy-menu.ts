import { allAbilities } from "../../abilities/ability";
import type { AbilityId } from "../../core/enums/ability-id";
import { PassiveAttr } from "../../core/enums/creature";
import { EggSourceType } from "../../core/enums/egg";
import { TextStyle } from "../../core/enums/text-style";
import { fixedInt } from "../../core/fixed-int";
import { globalScene } from "../../core/global-scene";
import { Overrides } from "../../core/overrides";
import { t } from "../../core/text/i18n";
import type { CritterSpecies } from "../../data/species/critter-species";
import { Egg, MAX_EGGS } from "../../eggs/egg";
import { beginChange } from "../../save/save-change";
import { loadStarterPreferences } from "../../save/starter-preferences";
import type { OptionSelectItem } from "../options/option-select-item";
import type { BoxedMessageUiHandler } from "./boxed-message";
import { getCandyColors, getUpgradePrices } from "./candy-upgrades";

/** The screen over which something is sold. */
export interface Shop {
  screen: BoxedMessageUiHandler<unknown>;
  /** Leads back to it. */
  onBought: () => void;
  onSaveFailed: () => void;
}

const TOO_MANY_EGGS_MS = 2000;
const GRAY = "808080";

const say = (key: string): string => t(`starterSelectUiHandler:${key}`);

/** What the candies of a starter buy. A passive bought for PT takes the place of the species' own. */
export function getCandyRows(species: CritterSpecies, passiveId: AbilityId, shop: Shop): OptionSelectItem[] {
  const { screen } = shop;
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
    const isAffordable = starter.candyCount >= due;
    const offer = ware(shop, `x${price} ${name}`, isAffordable, buy);
    return [{ ...offer, item: "candy", itemArgs: isAffordable ? getCandyColors(species.speciesId) : [GRAY, GRAY] }];
  };
  const layEgg = (): boolean => {
    if (gameData.eggs.length >= MAX_EGGS && !Overrides.UNLIMITED_EGG_COUNT_OVERRIDE) {
      screen.showText(t("egg:tooManyEggs"), {
        callback: () => screen.clearText(),
        callbackDelay: fixedInt(TOO_MANY_EGGS_MS),
        isAtTop: true,
      });
      return false;
    }
    new Egg({ species: species.speciesId, sourceType: EggSourceType.SAME_SPECIES_EGG }).addEggToGameData();
    return true;
  };
  const { ptPassive = -1 } = loadStarterPreferences(globalScene.player)[species.speciesId] ?? {};
  const passive = `${say("unlockPassive")} (${(allAbilities[ptPassive] ?? allAbilities[passiveId]!).name})`;
  return [
    ...forCandy(prices.passive, passive, () => (starter.passiveAttr |= PassiveAttr.UNLOCKED | PassiveAttr.ENABLED)),
    ...forCandy(prices.costReduction, say("reduceCost"), () => starter.valueReduction++),
    ...forCandy(prices.egg, say("sameSpeciesEgg"), layEgg),
  ];
}

/** A row with a price. `buy` answers false to refuse after all. */
export function ware(shop: Shop, label: string, isAffordable: boolean, buy: () => boolean): OptionSelectItem {
  const handler = (): boolean => {
    const save = beginChange();
    if (!isAffordable || !buy()) {
      return false;
    }
    void save().then((isSaved) => isSaved || shop.onSaveFailed());
    shop.onBought();
    globalScene.playSound("se/buy");
    return true;
  };
  const style = isAffordable ? TextStyle.WINDOW : TextStyle.SUMMARY_GRAY;
  return { label, handler, isFinal: isAffordable, overrideSound: true, style };
}
