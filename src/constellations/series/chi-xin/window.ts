import { debugLog } from "../../../core/debug-log";
import { Stat } from "../../../core/enums/creature";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { passingState, savedState } from "../../../field/system-state";
import { addHooks } from "../../../battle/moments";
import { nodesOf, registerConstellation, seriesNodeActive } from "../../nodes";
import { applyQorvaEffect, hasQorvaEffect, registerQorvaEffectExpireHandler } from "../../qorva-effects";
import { clampStacks, registerSeriesResource } from "../../resources";
import { livingParty, weakestOf } from "../../sides";

// A full count opens ChiXin's window for two rounds, and is paid when it closes.

const TEXTS = "constellations/chiXin";
const SPECIES = [SpeciesId.KITSEL, SpeciesId.SMOGREL, SpeciesId.PYLLO, SpeciesId.CROCASSO];
export const CHI_XIN_NODE = { DEVOTION: 1, EMBERS: 2, UNDYING: 3, TRANCE: 5, FINALE: 6 };

const WINDOW = { key: "chiXin:window", cost: 4, rounds: 2, cooldown: 1 };
const EMBERS = { ofOwnHp: 0.25, ofAttack: 0.4 };
const RAISED_STATS = [Stat.ATK, Stat.SPATK] as const;
const HIGHEST_STAGE = 6;

const chiXin = savedState("chiXin", {
  stacks: 0,
  /** The stages that the latest window has raised the attacking stats by. */
  stageGain: 0,
});
const thisWave = passingState("wave", {
  hasEndured: false,
  /** The turn in which the window may open again. */
  readyTurn: 0,
});
const thisRound = passingState("round", { isGuarded: false });

for (const root of SPECIES) {
  registerConstellation(root, nodesOf(TEXTS), { exclusiveNodes: Object.values(CHI_XIN_NODE), seriesTag: "dominion" });
}

addHooks(
  "chiXin",
  { lethalDamage: ({ critter }) => tryChiXinEndure(critter), isGuarded: ({ critter }) => thisRound(critter).isGuarded },
  { lethalDamage: "[潜心] 3 命保命触发失败:" },
);

registerQorvaEffectExpireHandler(WINDOW.key, closeWindow);

registerSeriesResource("chiXin", (critter) =>
  chiXinNodeActive(critter, CHI_XIN_NODE.DEVOTION)
    ? { value: chiXinStacksOf(critter), max: chiXinMaxFor(critter), isOpen: inChiXin(critter) }
    : undefined,
);

export const logChiXin = (line: string): void => debugLog("battle", `[潜心] ${line}`);

export const chiXinNodeActive = (critter: Critter, node: number): boolean =>
  critter.isPlayer() && seriesNodeActive(SPECIES, critter, node);

const chiXinMaxFor = (critter: Critter): number => (chiXinNodeActive(critter, CHI_XIN_NODE.FINALE) ? 8 : 4);

export const chiXinStacksOf = (critter: Critter): number => clampStacks(chiXin(critter).stacks, chiXinMaxFor(critter));

export const inChiXin = (critter: Critter): boolean => hasQorvaEffect(critter, WINDOW.key);

export function addChiXinStacks(holder: Critter, change: number): void {
  const [before, max] = [chiXinStacksOf(holder), chiXinMaxFor(holder)];
  const after = clampStacks(before + change, max);
  if (after !== before) {
    chiXin(holder).stacks = after;
    logChiXin(`${holder.name} 计数 ${before} → ${after}/${max}`);
    void holder.updateInfo();
  }
}

export function tryEnterChiXin(holder: Critter): void {
  const { turn } = globalScene.currentBattle!;
  if (inChiXin(holder) || chiXinStacksOf(holder) < WINDOW.cost || turn < thisWave(holder).readyTurn) {
    return;
  }
  const cooldown = chiXinNodeActive(holder, CHI_XIN_NODE.FINALE) ? 0 : WINDOW.cooldown;
  thisWave(holder).readyTurn = turn + WINDOW.rounds + cooldown;
  openWindow(holder, "entered");
  logChiXin(`${holder.name} 进入【潜心】`);
}

function openWindow(holder: Critter, text: "entered" | "endured"): void {
  applyQorvaEffect(holder, WINDOW.key, { rounds: WINDOW.rounds });
  grantChiXinStatStage(holder);
  globalScene.queueMessage(t(`${TEXTS}:${text}`, { name: holder.getNameToRender() }));
}

/** Both stats or neither. They stay when the window closes. */
function grantChiXinStatStage(holder: Critter): void {
  const hasRoom = RAISED_STATS.every((stat) => holder.getStatStage(stat) < HIGHEST_STAGE);
  chiXin(holder).stageGain = hasRoom ? 1 : 0;
  if (!hasRoom) {
    logChiXin(`${holder.name} 攻/特攻已到上限（+${HIGHEST_STAGE} 阶），本窗口不再提升`);
  } else if (holder.isOnField()) {
    const slot = holder.getBattlerIndex();
    globalScene.unshiftPhase(phases.create("StatStageChangePhase", slot, true, [...RAISED_STATS], 1));
  }
}

function closeWindow(holder: Critter): void {
  addChiXinStacks(holder, -WINDOW.cost);
  if (chiXinNodeActive(holder, CHI_XIN_NODE.EMBERS)) {
    warm(holder, Math.floor(holder.getMaxHp() * EMBERS.ofOwnHp));
    warm(weakestOf(livingParty()), toDamageValue(holder.getEffectiveStat(Stat.ATK) * EMBERS.ofAttack));
    logChiXin("2 命「余温未散」触发");
  }
  const { stageGain } = chiXin(holder);
  logChiXin(`${holder.name} 窗口结束，消耗 ${WINDOW.cost} 层；攻/特攻 +${stageGain} 阶保留（不回落）`);
}

/** No heal to other rules: nothing boosts or blocks it, and nothing overflows. */
function warm(critter: Critter | undefined, hp: number): void {
  if (critter && !critter.isFainted() && !critter.isFullHp()) {
    critter.hp = Math.min(critter.hp + hp, critter.getMaxHp());
    void critter.updateInfo();
  }
}

/** Its window neither waits for a cooldown nor starts one. */
function tryChiXinEndure(holder: Critter): boolean {
  if (!chiXinNodeActive(holder, CHI_XIN_NODE.UNDYING) || thisWave(holder).hasEndured) {
    return false;
  }
  thisWave(holder).hasEndured = true;
  // For the rest of the round.
  thisRound(holder).isGuarded = true;
  addChiXinStacks(holder, WINDOW.cost - chiXinStacksOf(holder));
  if (!inChiXin(holder)) {
    openWindow(holder, "endured");
  }
  logChiXin(`${holder.name} 3 命保命触发，立即进入【潜心】（不占门控）`);
  return true;
}
