import { addHooks } from "../../../battle/moments";
import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { BattleStat } from "../../../core/rules/stats";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { controlBlocks } from "../../../field/critter/control-blocks";
import { addShield, restorePp } from "../../jieming/aid";
import { type JiemingSkill, registerDefaultJiemingSkills, skillsOf } from "../../jieming/modules";
import type { OfSpecies } from "../../nodes";
import { addSeaGuard, jiemingNodeActive, SEA_GUARD_NODE, seaGuard } from "./layers";

// The sea guard's skills, which also serve every supporter that has none of its own. A shield comes before the layers
// that are given with it: those don't count for what it costs.

const PP_PER_MOVE = 3;
const CONTROL_BLOCKS = 2;
/** With so many layers an ally gets more out of the bubbles. */
const BUBBLE_LAYERS = 4;

registerDefaultJiemingSkills({
  skills: skillsOf("constellations/seaGuard", [
    { id: "soothing-song", cooldown: 8, apply: soothe },
    { id: "intersecting-dance", cooldown: 8, needsAllyTarget: true, apply: raiseBarrier },
    { id: "dawn-bubble", cooldown: 12, apply: blowBubbles },
  ]),
  cooldown: cooldownOf,
});

addHooks("seaGuard", { skillBonus: ({ skill, targets }) => skill === "dawn-bubble" && targets.some(isWellGuarded) });

const isWellGuarded = (ally: Critter): boolean => seaGuard(ally).layers >= BUBBLE_LAYERS;

function cooldownOf(user: OfSpecies, { id, cooldown }: JiemingSkill): number {
  const [node, shorter] = id === "dawn-bubble" ? [SEA_GUARD_NODE.POISE, 3] : [SEA_GUARD_NODE.PUPPETEER, 2];
  return cooldown - (jiemingNodeActive(user, node) ? shorter : 0);
}

function soothe(user: Critter, allies: Critter[]): void {
  for (const ally of allies) {
    addShield(user, ally, 0.3, 2);
    restorePp(ally, PP_PER_MOVE);
    addSeaGuard(ally, 1);
  }
}

function raiseBarrier(user: Critter, [ally = user]: Critter[]): void {
  addShield(user, ally, 1, 3);
  controlBlocks(ally).charges += CONTROL_BLOCKS;
  addSeaGuard(ally, 2);
  const count = ally.clearControlEffects();
  if (count > 0) {
    globalScene.queueMessage(t("constellations/seaGuard:freed", { name: ally.getNameToRender(), count }));
  }
}

function blowBubbles(user: Critter, allies: Critter[]): void {
  for (const ally of allies) {
    addShield(user, ally, 0.8, 3);
    raise(ally, [Stat.DEF, Stat.SPDEF]);
    if (isWellGuarded(ally)) {
      addShield(user, ally, 1.2, 3);
      raise(ally, [Stat.ATK, Stat.SPATK]);
    }
  }
}

function raise(ally: Critter, stats: BattleStat[]): void {
  globalScene.unshiftPhase(phases.create("StatStageChangePhase", ally.getBattlerIndex(), true, stats, 1));
}
