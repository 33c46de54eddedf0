import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";

// The two ways in for the battle. Each fetches its module when it is first needed, and neither can fail.

const COMMAND_NAMES = {
  "calling-card": "预告信",
  wish: "祈愿",
  "all-out": "全军整备",
  sweet: "甜蜜",
  "sweet-grant": "甜蜜·生效",
};

export type CutInKey = keyof typeof COMMAND_NAMES;

/** Settles when it is over. The command that it announces need not wait for that. */
export async function startCutIn(key: CutInKey, user: Critter, target?: Critter): Promise<void> {
  if (globalScene.sys.renderer) {
    await import("./constellation-anims")
      .then(({ playConstellationButtonAnim }) => playConstellationButtonAnim(key, user, target))
      .catch((error: unknown) => console.warn(`[命座动画] 【${COMMAND_NAMES[key]}】播放失败`, error));
  }
}

/** Calls back when the skill has been shown; at once where nothing is drawn. */
export function showJiemingSkill(user: Critter, skill: { id: string }, targets: Critter[], done: () => void): void {
  if (!globalScene.sys.renderer) {
    done();
    return;
  }
  void import("./jieming-anims")
    .then(({ playJiemingSkillAnim }) => playJiemingSkillAnim(user, skill, targets))
    .catch((error: unknown) => console.warn("[解明] 技能动画播放失败", error))
    .then(done);
}
