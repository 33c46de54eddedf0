import type { SpeciesId } from "../../core/enums/species-id";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { OfSpecies } from "../nodes";

export interface JiemingSkill {
  /** Unique among all series; saves and animations know the skill by it. */
  id: string;
  readonly name: string;
  readonly description: string;
  /** In actions of allies, before nodes shorten it. */
  cooldown: number;
  apply(user: Critter, targets: Critter[]): void;
  needsAllyTarget?: boolean;
  needsEnemyTarget?: boolean;
  /** False spares the choice of an ally. */
  targetRequired?(user: Critter): boolean;
  /** Why it can't be used although it has cooled down. Only the screen asks. */
  unavailableReason?(user: Critter): string | undefined;
}

/** Skills whose texts stand under `skills` in a namespace, by id. */
export function skillsOf(namespace: string, rules: Omit<JiemingSkill, "name" | "description">[]): JiemingSkill[] {
  return rules.map((skill) => ({
    ...skill,
    get name() {
      return t(`${namespace}:skills.${skill.id}.name`);
    },
    get description() {
      return t(`${namespace}:skills.${skill.id}.description`);
    },
  }));
}

export interface JiemingCounter {
  readonly label: string;
  read(user: Critter): { value: number; max: number };
}

/** What a line can do as a supporter. */
export interface JiemingModule {
  rootSpeciesId: SpeciesId;
  /** Three: the screens have no more rows. */
  skills: JiemingSkill[];
  cooldown(user: OfSpecies, skill: JiemingSkill): number;
  counter?: JiemingCounter;
}

type SkillSet = Pick<JiemingModule, "skills" | "cooldown">;

const modules = new Map<SpeciesId | undefined, JiemingModule>();
let defaultSkills: SkillSet = { skills: [], cooldown: (_user, skill) => skill.cooldown };

export function registerJiemingModule(module: JiemingModule): void {
  modules.set(module.rootSpeciesId, module);
}

/** For every supporter whose line has no module. */
export function registerDefaultJiemingSkills(skills: SkillSet): void {
  defaultSkills = skills;
}

export function getJiemingModuleFor(root: SpeciesId | undefined): JiemingModule | undefined {
  return modules.get(root);
}

const skillSetOf = (root: SpeciesId | undefined): SkillSet => getJiemingModuleFor(root) ?? defaultSkills;

export function getJiemingSkillsOfLine(root: SpeciesId | undefined): JiemingSkill[] {
  return skillSetOf(root).skills;
}

export function getJiemingSkillsFor(critter: Critter | undefined): JiemingSkill[] {
  return getJiemingSkillsOfLine(critter?.species.getRootSpeciesId());
}

export function getJiemingCounterFor(critter: Critter | undefined): JiemingCounter | undefined {
  return getJiemingModuleFor(critter?.species.getRootSpeciesId())?.counter;
}

/** What the skill's cooldown starts at for this user. */
export function effectiveCooldown(user: OfSpecies, skill: JiemingSkill): number {
  return Math.max(skillSetOf(user.species.getRootSpeciesId()).cooldown(user, skill), 1);
}
