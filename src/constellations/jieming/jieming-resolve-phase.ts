import { showJiemingSkill } from "../../anims/cut-ins/on-demand";
import { FieldPhase } from "../../battle/phases/bases/field-phase";
import { READING_MS } from "../../battle/phases/wave/message-phase";
import type { BattlerIndex } from "../../core/enums/battle";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { fixedInt } from "../../core/fixed-int";
import { phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { findReadySkill, markSkillUsed } from "./cooldowns";
import type { JiemingSkill } from "./modules";
import { getJiemingTargets } from "./supporter";

/** At any speed of the game: the animations hardly get shorter with it. */
const PATIENCE_MS = 8000;

/** The supporter uses a skill. It takes effect once and the phase ends once, whatever becomes of pictures and texts. */
export class JiemingResolvePhase extends FieldPhase {
  readonly skillId: string;
  readonly targetIndex: BattlerIndex | undefined;

  constructor(skillId: string, targetIndex?: BattlerIndex) {
    super();
    this.skillId = skillId;
    this.targetIndex = targetIndex;
  }

  override start(): void {
    const ready = findReadySkill(this.skillId);
    if (ready) {
      markSkillUsed(ready.user, ready.skill);
      this.endAfter(use(ready.user, ready.skill, this.resolveTargets(ready.skill)));
    } else {
      this.end();
    }
  }

  resolveTargets(skill: JiemingSkill): Critter[] {
    const chosen = this.targetIndex === undefined ? undefined : globalScene.getField()[this.targetIndex];
    if (skill.needsEnemyTarget) {
      return chosen && !chosen.isPlayer() && chosen.isActive(true) ? [chosen] : [];
    }
    const allies = getJiemingTargets();
    return skill.needsAllyTarget && chosen && allies.includes(chosen) ? [chosen] : allies;
  }
}
phases.register("JiemingResolvePhase", JiemingResolvePhase);

async function use(user: Critter, skill: JiemingSkill, targets: Critter[]): Promise<void> {
  let watchdog!: Phaser.Time.TimerEvent;
  const tooLate = new Promise<true>((resolve) => {
    watchdog = globalScene.time.delayedCall(fixedInt(PATIENCE_MS), () => {
      console.warn("[解明] 动画/文字回调超时，强制结束本相位");
      resolve(true);
    });
  });
  const isLate = await Promise.race([animate(user, skill, targets), tooLate]);
  guarded("[解明] 技能结算抛错（已跳过，相位继续）:", () => skill.apply(user, targets), undefined);
  if (!isLate) {
    await Promise.race([announce(user, skill), tooLate]);
  }
  watchdog.remove();
}

function animate(user: Critter, skill: JiemingSkill, targets: Critter[]): Promise<void> {
  return new Promise<void>((resolve) => showJiemingSkill(user, skill, targets, resolve)).catch((error: unknown) =>
    console.warn("[解明] 动画播放异常，跳过动画直接结算", error),
  );
}

function announce(user: Critter, skill: JiemingSkill): Promise<void> {
  return new Promise<void>((resolve) => {
    const text = t("constellations/jieming:used", { user: user.getNameToRender(), skill: skill.name });
    globalScene.ui.showText(text, { callback: resolve, callbackDelay: READING_MS });
  }).catch((error: unknown) => console.error("[解明] 提示文字失败（直接结束相位）:", error));
}

declare module "../../core/phase" {
  interface PhaseClasses {
    JiemingResolvePhase: typeof JiemingResolvePhase;
  }
}
