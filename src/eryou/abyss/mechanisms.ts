import { MoveCategory, MoveTarget } from "../../core/enums/move";
import { getTypeName } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import { isMoveDynamicallySpread } from "../../moves/targets";
import type { AbyssMechanism } from "../../run/eryou-run";
import { allMaterialTypes } from "../roster/materials";
import { currentAbyss } from "../run/current";
import { getEryouWeekKey } from "../save/week";
import { abyssConfigAt } from "./floors";
import { weeklyRandomInt } from "./weekly-draws";

// The deepest floors weaken some of the player's moves for the whole run, and say so.

export interface AbyssMechanismRule {
  id: string;
  factor: number;
  /** Of its badge. */
  texture: string;
  /** No run has both. */
  excludes?: string;
  hits(move: Move, attacker: Critter, mechanism: AbyssMechanism): boolean;
}

/** The week's draws count in this order. */
// oxfmt-ignore
export const abyssMechanismTable: readonly AbyssMechanismRule[] = [
  { id: "typeDown",     factor: 0.5, texture: "qorva_weak_hint",                            hits: (move, _, { type }) => move.type === type },
  { id: "physicalDown", factor: 0.7, texture: "qorva_atk_down",   excludes: "specialDown",  hits: (move) => move.category === MoveCategory.PHYSICAL },
  { id: "specialDown",  factor: 0.7, texture: "qorva_spatk_down", excludes: "physicalDown", hits: (move) => move.category === MoveCategory.SPECIAL },
  { id: "singleDown",   factor: 0.7, texture: "qorva_dmg_down",   excludes: "aoeDown",      hits: (move, attacker) => !isSpread(move, attacker) },
  { id: "aoeDown",      factor: 0.7, texture: "qorva_aoe_down",   excludes: "singleDown",   hits: isSpread },
];

const abyssSpreadTargets = [
  MoveTarget.ALL_NEAR_ENEMIES,
  MoveTarget.ALL_ENEMIES,
  MoveTarget.ALL_NEAR_OTHERS,
  MoveTarget.ALL_OTHERS,
  MoveTarget.BOTH_SIDES,
  MoveTarget.ALL,
];

function isSpread(move: Move, attacker: Critter): boolean {
  return abyssSpreadTargets.includes(move.moveTarget) || isMoveDynamicallySpread(attacker, move);
}

export const ruleOfMechanism = ({ id }: AbyssMechanism): AbyssMechanismRule | undefined =>
  abyssMechanismTable.find((rule) => rule.id === id);

/** For the run that is starting. */
export function rollEryouAbyssMechanisms(): AbyssMechanism[] {
  const session = currentAbyss();
  return session ? abyssMechanismsOf(session.level) : [];
}

/** This week's: every floor that has any is a weekly one. */
export function abyssMechanismsOf(floor: number): AbyssMechanism[] {
  const count = abyssConfigAt(floor)?.mechanismCount ?? 0;
  const mechanisms: AbyssMechanism[] = [];
  const draw = <T>(purpose: string, list: readonly T[]): T => {
    const key = [getEryouWeekKey(), Math.trunc(floor), "mechanism", purpose, mechanisms.length];
    return list[weeklyRandomInt(key, 0, list.length - 1)]!;
  };
  let candidates = abyssMechanismTable;
  while (mechanisms.length < count && candidates.length > 0) {
    const { id, excludes } = draw("pick", candidates);
    mechanisms.push(id === "typeDown" ? { id, type: draw("type", allMaterialTypes()) } : { id });
    candidates = candidates.filter((rule) => rule.id !== id && rule.id !== excludes);
  }
  return mechanisms;
}

export function describeEryouMechanism(mechanism: AbyssMechanism): string {
  return ruleOfMechanism(mechanism) ? mechanismText(mechanism, "rule") : mechanism.id;
}

export function mechanismText({ id, type }: AbyssMechanism, part: "rule" | "title" | "badge"): string {
  return t(`eryou/runs:mechanisms.${id}.${part}`, { type: typeof type === "number" ? getTypeName(type) : "?" });
}

export function getEryouAbyssMechanismMultiplier(attacker: Critter, move: Move): number {
  const mechanisms = (attacker.isPlayer() && currentAbyss()?.mechanisms) || [];
  return mechanisms.reduce((product, mechanism) => {
    const rule = ruleOfMechanism(mechanism);
    return rule?.hits(move, attacker, mechanism) ? product * rule.factor : product;
  }, 1);
}
