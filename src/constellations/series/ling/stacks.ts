import { debugLog } from "../../../core/debug-log";
import { Command } from "../../../core/enums/command";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { savedState } from "../../../field/system-state";
import { registerSeriesCommand } from "../../commands";
import { addHooks } from "../../../battle/moments";
import { nodesOf, registerConstellation, seriesNodeActive } from "../../nodes";
import { clampStacks, registerSeriesResource } from "../../resources";
import { livingParty } from "../../sides";
import { registerQorvaStatusProvider } from "../../status-icons";

// A Ling gathers orders and keeps them from wave to wave. Only the all-out, which readies the supporter's skills, spends any.

const TEXTS = "constellations/ling";
const SPECIES = [SpeciesId.PERROW, SpeciesId.SAGRELL, SpeciesId.WELMORA, SpeciesId.OBLIN];
export const LING_NODE = { ORDERS: 1, ANSWER: 2, REVERSAL: 3, VANGUARD: 5, ALL_OUT: 6 };

const OPENING_STACKS = 4;
const ALL_OUT_COST = 4;
const ONCE = { opening: "ling:openingStacks", freeAllOut: "ling:alloutFree" };

const ling = savedState("ling", { stacks: 0 });

for (const root of SPECIES) {
  registerConstellation(root, nodesOf(TEXTS), { exclusiveNodes: Object.values(LING_NODE), seriesTag: "synergy" });
}

addHooks("ling", { turnStart: onLingTurnStart }, { turnStart: "[号令] 开局补层失败:" });

registerSeriesCommand(Command.ALL_OUT, { isReady: lingAllOutReady, label: lingAllOutButtonLabel, use: useLingAllOut });

registerSeriesResource("ling", (critter) =>
  lingNodeActive(critter, LING_NODE.ORDERS)
    ? {
        value: lingStacksOf(critter),
        max: lingMaxFor(critter),
        isFree: lingAllOutReady(critter) && lingAllOutFreeAvailable(),
      }
    : undefined,
);

registerQorvaStatusProvider((critter) => {
  const stacks = lingStacksOf(critter);
  if (stacks === 0 || !critter.isPlayer()) {
    return [];
  }
  const title = t(`${TEXTS}:stacks.title`, { stacks, max: lingMaxFor(critter) });
  const description = t(`${TEXTS}:stacks.description`);
  return [{ key: "ling:stacks", texture: "qorva_buffs", critterIcon: true, title, description }];
});

export const logLing = (line: string): void => debugLog("battle", `[号令] ${line}`);

export const lingNodeActive = (critter: Critter, node: number): boolean =>
  critter.isPlayer() && seriesNodeActive(SPECIES, critter, node);

const lingMaxFor = (critter: Critter): number => (lingNodeActive(critter, LING_NODE.ALL_OUT) ? 6 : 4);

export const lingStacksOf = (critter: Critter): number => clampStacks(ling(critter).stacks, lingMaxFor(critter));

/** Answers the stacks it then has. */
function setLingStacks(critter: Critter, stacks: number): number {
  ling(critter).stacks = clampStacks(stacks, lingMaxFor(critter));
  void critter.updateInfo();
  return lingStacksOf(critter);
}

export const gainLingStack = (critter: Critter): number => setLingStacks(critter, lingStacksOf(critter) + 1);

function onceFlags(): Record<string, true> {
  const { gameMode, eryouSession } = globalScene;
  return gameMode.isEryou && eryouSession ? (eryouSession.onceFlags ??= {}) : globalScene.onceFlags;
}

/** Once a run, as soon as there is somebody to give them to. */
function onLingTurnStart(): void {
  if (onceFlags()[ONCE.opening]) {
    return;
  }
  for (const holder of livingParty().filter((member) => lingNodeActive(member, LING_NODE.VANGUARD))) {
    const stacks = setLingStacks(holder, Math.max(lingStacksOf(holder), OPENING_STACKS));
    logLing(`${holder.name} 5命开局：将【号令】补到 ${stacks} 层`);
    onceFlags()[ONCE.opening] = true;
  }
}

const lingAllOutFreeAvailable = (): boolean => !onceFlags()[ONCE.freeAllOut];

function lingAllOutReady(critter: Critter): boolean {
  return !critter.isFainted() && lingNodeActive(critter, LING_NODE.ALL_OUT) && lingStacksOf(critter) >= ALL_OUT_COST;
}

function lingAllOutButtonLabel(critter: Critter): string {
  const free = lingAllOutFreeAvailable() ? t("constellations/hud:resources.free") : "";
  return `${lingStacksOf(critter)}/${lingMaxFor(critter)}${free}`;
}

export function useLingAllOut(critter: Critter): { used: boolean; free: boolean; stacks: number } {
  if (!lingAllOutReady(critter)) {
    return { used: false, free: false, stacks: lingStacksOf(critter) };
  }
  const free = lingAllOutFreeAvailable();
  onceFlags()[ONCE.freeAllOut] = true;
  const stacks = setLingStacks(critter, lingStacksOf(critter) - (free ? 0 : ALL_OUT_COST));
  logLing(
    `${critter.name} 发动【全军整备】（${free ? "本局首次免费" : `消耗 ${ALL_OUT_COST} 层`}）→ 剩余 ${stacks} 层`,
  );
  return { used: true, free, stacks };
}
