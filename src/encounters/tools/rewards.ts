import { ModifierPoolType, type ModifierTier } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import {
  idsOfFactories,
  type ModifierType,
  type ModifierTypeFactory,
  ModifierTypeGenerator,
} from "../../items/modifier-type";
import { getModifierType } from "../../items/modifier-types";
import { ModifierTypeOption } from "../../items/rolls/pools";
import type { CustomModifierSettings } from "../../items/rolls/rewards";
import { Egg, type EggCreateOptions } from "../../eggs/egg";
import { getEncounter } from "../current";
import { queueEncounterMessage } from "../texts";

// What an encounter gives and takes.

/** For when the encounter closes; a later call replaces an earlier one. Without settings no reward screen opens. */
export function setEncounterRewards(
  settings?: CustomModifierSettings,
  eggs: EggCreateOptions[] = [],
  preRewardsCallback?: () => void,
): void {
  getEncounter().doEncounterRewards = () => {
    preRewardsCallback?.();
    if (settings) {
      globalScene.unshiftPhase(phases.create("SelectModifierPhase", 0, { custom: settings }));
    } else {
      globalScene.tryRemovePhase((phase) => phases.is(phase, "SelectModifierPhase"));
    }
    for (const options of eggs) {
      const egg = new Egg(options);
      // This wave doesn't count: its end comes before the words with which the egg is handed over.
      egg.hatchWaves++;
      egg.addEggToGameData();
    }
  };
}

/** For when the encounter closes. Those with the ids share it, as if they had fought. */
export function setEncounterExp(ids: number | number[], baseExp: number, useWaveIndex = true): void {
  getEncounter().doEncounterExp = () => {
    globalScene.unshiftPhase(phases.create("PartyExpPhase", baseExp, useWaveIndex, new Set([ids].flat())));
  };
}

interface MoneyChange {
  playSound?: boolean;
  showMessage?: boolean;
}

/** Exactly this much: no item or talent adds to it. */
export function updatePlayerMoney(change: number, { playSound = true, showMessage = true }: MoneyChange = {}): void {
  globalScene.money = Math.min(Math.max(globalScene.money + change, 0), Number.MAX_SAFE_INTEGER);
  globalScene.updateMoneyText();
  globalScene.animateMoneyChanged(false);
  if (playSound) {
    globalScene.playSound("se/buy");
  }
  if (showMessage) {
    const key = change < 0 ? "mysteryEncounterMessages:paid_money" : "mysteryEncounterMessages:receive_money";
    queueEncounterMessage(t(key, { amount: Math.abs(change) }));
  }
}

/** An entry of `modifierTypes` as an item. Of a family the arguments or the party decide which, and there may be none. */
export function generateModifierType(factory: ModifierTypeFactory, pregenArgs?: unknown[]): ModifierType | null {
  if (!idsOfFactories.has(factory)) {
    return null;
  }
  const { party } = globalScene;
  const type = getModifierType(factory).withTierFromPool(ModifierPoolType.PLAYER, party);
  return type instanceof ModifierTypeGenerator ? type.generateType(party, pregenArgs) : type;
}

export function generateModifierTypeOption(
  factory: ModifierTypeFactory,
  pregenArgs?: unknown[],
): ModifierTypeOption | null {
  const type = generateModifierType(factory, pregenArgs);
  return type && new ModifierTypeOption(type, 0);
}

/** An item that no pool has, shown as one of that tier. */
export function generateSpecialOption(factory: ModifierTypeFactory, tier: ModifierTier): ModifierTypeOption {
  const option = generateModifierTypeOption(factory)!;
  option.type.tier = tier;
  return option;
}
