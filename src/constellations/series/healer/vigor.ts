import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { addHooks } from "../../../battle/moments";
import { applyQorvaEffect, clearQorvaEffect, hasQorvaEffect } from "../../qorva-effects";
import { clampStacks, registerSeriesResource } from "../../resources";
import { registerQorvaStatusProvider } from "../../status-icons";
import { currentActionKey, currentRoundKey } from "../../time-keys";
import { HEALER_NODE, HEALER_TEXTS, healerNodeActive, healerResourceAvailable, logHealer as log } from "./nodes";

// Vigor grows with every action that heals, and only a wish spends it. With enough of it the healer chants.

const CHANT = { key: "healer:chant", from: 3 };
const MOST_A_ROUND = 2;

addHooks(
  "healer",
  { panelRefreshing: ({ critter }) => syncHealerChantFromStacks(critter) },
  { panelRefreshing: "[生命的余响] 【圣咏】自愈失败:" },
);

registerSeriesResource("healer", (critter) =>
  healerResourceAvailable(critter)
    ? { value: healerVigorStacksOf(critter), max: healerVigorMaxFor(critter), isOpen: inHealerChant(critter) }
    : undefined,
);

registerQorvaStatusProvider((critter) => {
  const stacks = healerVigorStacksOf(critter);
  if (stacks === 0 || !critter.isPlayer()) {
    return [];
  }
  const title = t(`${HEALER_TEXTS}:vigor.title`, { stacks, max: healerVigorMaxFor(critter) });
  const description = t(`${HEALER_TEXTS}:vigor.description`);
  return [{ key: "healer:vigor", texture: "constellation_vigor", title, description }];
});

export const healerVigorMaxFor = (healer: Critter): number => (healerNodeActive(healer, HEALER_NODE.RESONANCE) ? 5 : 3);

export const healerVigorStacksOf = (healer: Critter): number =>
  clampStacks(healer.customCritterData.healerVigor, healerVigorMaxFor(healer));

export const inHealerChant = (healer: Critter): boolean => healerVigorStacksOf(healer) >= CHANT.from;

/** One stack an action, however many it heals. */
export function gainVigorOnHeal(healer: Critter): void {
  const data = healer.customCritterData;
  if (data.healerVigorAction === currentActionKey()) {
    return;
  }
  if (data.healerVigorRoundKey !== currentRoundKey()) {
    data.healerVigorRoundKey = currentRoundKey();
    data.healerVigorRoundGain = 0;
  }
  if (data.healerVigorRoundGain >= MOST_A_ROUND) {
    return;
  }
  data.healerVigorAction = currentActionKey();
  const [stacks, max] = [healerVigorStacksOf(healer) + 1, healerVigorMaxFor(healer)];
  if (stacks <= max) {
    data.healerVigorRoundGain++;
    setVigor(healer, stacks);
    log(`${healer.name} 获得 1 层【生机】 → ${stacks}/${max}`);
  }
}

/** Answers the stacks spent. */
export function consumeHealerVigor(healer: Critter): number {
  const spent = healerVigorStacksOf(healer);
  setVigor(healer, 0);
  log(`${healer.name} 消耗全部 ${spent} 层【生机】（退出【圣咏】）`);
  return spent;
}

function setVigor(healer: Critter, stacks: number): void {
  healer.customCritterData.healerVigor = stacks;
  // Which also brings the chant's badge up to date.
  void healer.updateInfo();
}

function syncHealerChantFromStacks(healer: Critter): void {
  if (!healerResourceAvailable(healer)) {
    return;
  }
  if (!inHealerChant(healer)) {
    clearQorvaEffect(healer, CHANT.key);
  } else if (!hasQorvaEffect(healer, CHANT.key)) {
    applyQorvaEffect(healer, CHANT.key);
  }
}
