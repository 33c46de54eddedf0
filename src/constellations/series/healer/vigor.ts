import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { passingState, savedState } from "../../../field/system-state";
import { addHooks } from "../../../battle/moments";
import { applyQorvaEffect, clearQorvaEffect, hasQorvaEffect } from "../../qorva-effects";
import { clampStacks, registerSeriesResource } from "../../resources";
import { registerQorvaStatusProvider } from "../../status-icons";
import { HEALER_NODE, HEALER_TEXTS, healerNodeActive, healerResourceAvailable, logHealer as log } from "./nodes";

// Vigor grows with every action that heals, and only a wish spends it. With enough of it the healer chants.

const CHANT = { key: "healer:chant", from: 3 };
const MOST_A_ROUND = 2;

const healerState = savedState("healer", { vigor: 0 });
const thisRound = passingState("round", { gained: 0 });
const thisAction = passingState("action", { hasGained: false });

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
  clampStacks(healerState(healer).vigor, healerVigorMaxFor(healer));

export const inHealerChant = (healer: Critter): boolean => healerVigorStacksOf(healer) >= CHANT.from;

/** One stack an action, however many it heals. */
export function gainVigorOnHeal(healer: Critter): void {
  if (thisAction(healer).hasGained || thisRound(healer).gained >= MOST_A_ROUND) {
    return;
  }
  thisAction(healer).hasGained = true;
  const [stacks, max] = [healerVigorStacksOf(healer) + 1, healerVigorMaxFor(healer)];
  if (stacks <= max) {
    thisRound(healer).gained++;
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
  healerState(healer).vigor = stacks;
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
