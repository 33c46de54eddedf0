import { addHooks } from "../../battle/moments";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import { savedState, stayState } from "../../field/system-state";
import { effectiveCooldown, getJiemingSkillsFor, type JiemingSkill } from "./modules";
import { findJiemingSkill, getJiemingCritter } from "./supporter";

// Skills cool down as allies act, not as turns pass. No new wave resets them.

/** Every shield that an enemy breaks brings it one action nearer. */
const HASTENED_BY_BROKEN_SHIELDS = "soothing-song";

const jieming = savedState("jieming", {
  /** By skill, the actions of allies until it can be used again. */
  cooldowns: {} as Readonly<Record<string, number>>,
});

/** Until the next action of an ally. */
const broken = stayState("jieming", { shieldBroken: false });

addHooks("supporter", { shieldBroken: ({ critter }) => (broken(critter).shieldBroken = true) });

export function skillCooldownRemaining(user: Critter, skill: JiemingSkill): number {
  return Math.max(jieming(user).cooldowns[skill.id] ?? 0, 0);
}

export function isSkillReady(user: Critter, skill: JiemingSkill): boolean {
  return skillCooldownRemaining(user, skill) === 0;
}

/** The supporter and its skill, if there is one and that has cooled down. */
export function findReadySkill(id: string): { user: Critter; skill: JiemingSkill } | undefined {
  const user = getJiemingCritter();
  const skill = findJiemingSkill(id);
  return user && skill && isSkillReady(user, skill) ? { user, skill } : undefined;
}

/** Whether the supporter has a skill to be made ready. */
export function isSkillCooling(): boolean {
  const user = getJiemingCritter();
  return !!user && getJiemingSkillsFor(user).some((skill) => !isSkillReady(user, skill));
}

function setCooldown(user: Critter, { id }: JiemingSkill, actions: number): void {
  jieming(user).cooldowns = { ...jieming(user).cooldowns, [id]: actions };
}

export function markSkillUsed(user: Critter, skill: JiemingSkill): void {
  setCooldown(user, skill, effectiveCooldown(user, skill));
}

/** An Eryou run begins with no skill ready. */
export function armJiemingCooldowns(): void {
  const user = getJiemingCritter();
  if (user) {
    getJiemingSkillsFor(user).forEach((skill) => markSkillUsed(user, skill));
  }
}

export function tickJiemingCooldownsByAllyAction(): void {
  const user = getJiemingCritter();
  if (!user) {
    return;
  }
  const hastened = consumeShieldBreakBonuses(globalScene.getPlayerParty());
  const tick = ([id, left]: [string, number]): [string, number] => [
    id,
    Math.max(left - 1 - (id === HASTENED_BY_BROKEN_SHIELDS ? hastened : 0), 0),
  ];
  const state = jieming(user);
  state.cooldowns = Object.fromEntries(Object.entries(state.cooldowns).map(tick));
}

/** Answers how many shields were broken since it was last asked. */
export function consumeShieldBreakBonuses(critters: Critter[]): number {
  const bearers = critters.filter((critter) => broken(critter).shieldBroken);
  bearers.forEach((critter) => (broken(critter).shieldBroken = false));
  return bearers.length;
}

/** Answers how many were running. */
export function clearJiemingCooldowns(): number {
  let cleared = 0;
  for (const member of globalScene.getPlayerParty()) {
    for (const skill of getJiemingSkillsFor(member)) {
      if (!isSkillReady(member, skill)) {
        setCooldown(member, skill, 0);
        cleared++;
      }
    }
  }
  return cleared;
}

export function getJiemingButtonState(): { visible: boolean; ready: boolean } {
  const user = getJiemingCritter();
  return { visible: !!user, ready: !!user && getJiemingSkillsFor(user).some((skill) => isSkillReady(user, skill)) };
}
