import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { passingState } from "../../../field/system-state";
import { addHooks } from "../../../battle/moments";
import { addShield } from "../../jieming/aid";
import { getJiemingCritter, getJiemingTargets } from "../../jieming/supporter";
import { NODES, nodesOf, registerConstellation } from "../../nodes";
import {
  addSeaGuard,
  jiemingNodeActive,
  MOST_LAYERS,
  SEA_GUARD_NODE as NODE,
  SEA_GUARD_SPECIES,
  seaGuard,
} from "./layers";

// What a sea guard does from the bench without being asked.

const TEXTS = "constellations/seaGuard";
const LIGHTING = { hpShare: 0.3, shield: 0.28, rounds: 3 };
const CHASE = { power: 80, shield: 0.16, rounds: 2 };
const FINALE_POWER = 1.2;

/** Of the guard, for the whole party. */
const thisWave = passingState("wave", { hasOpened: false, hasLit: false });
/** Of the ally that is chased. */
const thisAction = passingState("action", { isChased: false });

for (const root of SEA_GUARD_SPECIES) {
  registerConstellation(root, nodesOf(TEXTS, "jieming"), { exclusiveNodes: NODES, seriesTag: "jieming" });
}

addHooks(
  "seaGuard",
  {
    turnStart: applySeaGuardOpening,
    allyHurt: ({ critter }) => trySeaGuardLighting(critter),
    moveEnded: ({ user, power }) => trySeaGuardChase(user, power),
    powerFactor: ({ user }) => (seaGuard(user).layers >= MOST_LAYERS && guardWith(NODE.FINALE) ? FINALE_POWER : 1),
  },
  {
    turnStart: "[海之守护] 开演之时铺层失败:",
    allyHurt: "[解明] 打光结算失败:",
    moveEnded: "[解明] 追光结算失败:",
    powerFactor: "[解明] 永不谢幕增伤计算失败:",
  },
);

/** The supporter, if it is a sea guard and the node is lit. */
function guardWith(node: number): Critter | undefined {
  const supporter = getJiemingCritter();
  return jiemingNodeActive(supporter, node) ? supporter : undefined;
}

/** At a wave's first turn. Whoever comes in later gets nothing. */
function applySeaGuardOpening(): void {
  const guard = guardWith(NODE.GUARD);
  if (guard && !thisWave(guard).hasOpened) {
    thisWave(guard).hasOpened = true;
    getJiemingTargets().forEach((ally) => addSeaGuard(ally, 1));
    globalScene.queueMessage(t(`${TEXTS}:opening`));
  }
}

function trySeaGuardLighting(ally: Critter): void {
  const guard = ally.getHpRatio() <= LIGHTING.hpShare && guardWith(NODE.LIGHTING);
  if (guard && guard !== ally && !thisWave(guard).hasLit) {
    thisWave(guard).hasLit = true;
    addShield(guard, ally, LIGHTING.shield, LIGHTING.rounds);
    globalScene.queueMessage(t(`${TEXTS}:lighting`, { name: ally.getNameToRender() }));
  }
}

function trySeaGuardChase(ally: Critter, power: number): void {
  const guard = power >= CHASE.power && !ally.isFainted() && guardWith(NODE.CHASE);
  if (guard && guard !== ally && !thisAction(ally).isChased) {
    thisAction(ally).isChased = true;
    addShield(guard, ally, CHASE.shield, CHASE.rounds);
    globalScene.queueMessage(t(`${TEXTS}:chase`, { name: ally.getNameToRender() }));
  }
}
