import {
  constellationNodeCosts,
  constellationRefund,
  constellationResetPtCost,
} from "../../../constellations/awakening";
import type { ConstellationController } from "../../../constellations/controller";
import { type ChoiceOption, constellationChoiceOptions } from "../../../constellations/generic-nodes";
import { effectiveCooldown, getJiemingSkillsOfLine } from "../../../constellations/jieming/modules";
import { isJiemingSpecies } from "../../../constellations/jieming/supporter";
import { t } from "../../../core/text/i18n";
import { getCritterSpecies } from "../../../data/species/all-species";

// Where the player stands on the star map, and what it says there.

export const say = (key: string, values?: Record<string, unknown>): string => t(`constellations/screen:${key}`, values);

export const COLORS = { gold: "#f8d038", short: "#f89890", locked: "#8a8a8a" };

export type TopButton = "reset" | "skills";

export interface Page {
  controller: ConstellationController;
  step: "stars" | "confirming" | "choosing" | "resetting" | "busy" | "skills" | "skill";
  /** From 0. */
  star: number;
  /** Of the choices or of the skills. */
  row: number;
  branch: number;
  /** The button that has the keys in place of the stars. */
  top?: TopButton;
  message: string;
}

export function topButtonsOf({ controller }: Page): TopButton[] {
  const hasSkills = isJiemingSpecies(controller.root) && getJiemingSkillsOfLine(controller.root).length > 0;
  return (["reset", "skills"] as const).filter((button) => (button === "reset" ? controller.level() > 0 : hasSkills));
}

export const optionsOf = ({ controller, star }: Page): ChoiceOption[] =>
  constellationChoiceOptions(controller.root, star + 1) ?? [];

export const readsSkills = ({ step }: Page): boolean => step === "skills" || step === "skill";

/** What can be picked in the panel. */
export function rowsOf(page: Page): string[] {
  if (page.step === "skills") {
    return getJiemingSkillsOfLine(page.controller.root).map((skill) =>
      say("skillRow", { name: skill.name, cooldown: effectiveCooldown(page.controller, skill) }),
    );
  }
  return page.step === "choosing" ? optionsOf(page).map(({ label }) => label) : [];
}

export function branchLineOf({ controller, branch }: Page): string {
  const { portraits } = controller;
  const { speciesId, formIndex } = portraits[branch]!;
  const { name, forms } = getCritterSpecies(speciesId)!;
  const form = formIndex > 0 && forms[formIndex]?.formName;
  const shown = controller.level() === 0 ? "???" : form ? say("form", { name, form }) : name;
  return portraits.length > 1 ? `◀ ${shown} ${branch + 1}/${portraits.length} ▶` : "";
}

export function panelOf(page: Page): { title: string; state: string; color: string; description: string } {
  const { controller, step, star, message } = page;
  if (step === "skills") {
    return { title: say("skills"), state: say("pickSkill"), color: COLORS.gold, description: "" };
  }
  if (step === "skill") {
    const skill = getJiemingSkillsOfLine(controller.root)[page.row]!;
    const state = say("preparation", { cooldown: effectiveCooldown(controller, skill) });
    return { title: skill.name, state, color: COLORS.gold, description: skill.description };
  }
  const node = star + 1;
  const { name, description } = controller.nodes()[star]!;
  const questions: Partial<Record<Page["step"], string>> = {
    resetting: say("askReset", { refund: constellationRefund(controller.level()), fee: constellationResetPtCost }),
    choosing: "",
    confirming: say("askLight", { node, cost: constellationNodeCosts[star] }),
  };
  return {
    title: say("node", { node, name }),
    ...stateOf(page),
    description: questions[step] ?? (message || description),
  };
}

function stateOf(page: Page): { state: string; color: string } {
  const { controller, star } = page;
  if (star < controller.level()) {
    const chosen = optionsOf(page).find(({ value }) => value === controller.choice(star + 1));
    const label = controller.hasExclusive(star + 1) ? say("state.exclusive") : chosen?.label;
    return { state: say(label ? "state.litAs" : "state.lit", { label }), color: COLORS.gold };
  }
  const cost = constellationNodeCosts[star]!;
  return star === controller.level()
    ? { state: say("state.cost", { cost }), color: controller.stones() >= cost ? COLORS.gold : COLORS.short }
    : { state: say("state.locked", { node: star }), color: COLORS.locked };
}

export function hintOf(page: Page): string {
  if (page.top || page.step !== "stars") {
    return say(`hint.${page.top ? "top" : page.step}`);
  }
  return ["stars", page.controller.portraits.length > 1 && "form", topButtonsOf(page).length > 0 && "toTop", "close"]
    .flatMap((part) => (part ? say(`hint.${part}`) : []))
    .join("  ");
}
