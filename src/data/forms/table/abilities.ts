import { AbilityId as A } from "../../../core/enums/ability-id";
import { SpeciesId as S } from "../../../core/enums/species-id";
import { SpeciesFormChangeCondition } from "../form-change";
import type { BattleFormRow } from "../row";
import { SpeciesFormChangeAbilityTrigger } from "../triggers";

/** The abilities themselves say when. */
const byAbility = new SpeciesFormChangeAbilityTrigger();

const has = (ability: A): SpeciesFormChangeCondition =>
  new SpeciesFormChangeCondition((critter) => critter.hasAbility(ability));
const gathersCells = has(A.GATHERED_CELLS);
const crumbles = has(A.CRUMBLING_SHELL);
const opens = has(A.FIRST_FACET);

const isHealthy = new SpeciesFormChangeCondition((critter) => critter.getHpRatio() >= 0.5);
const isHurt = new SpeciesFormChangeCondition((critter) => critter.getHpRatio() < 0.5);

/** Each painted egg hatches and is whole again. */
const eggs = ["", "striped", "dotted", "checked", "starry", "wavy", "golden"].flatMap((shell): BattleFormRow[] => {
  const hatched = shell ? `${shell}-bare` : "bare";
  return [
    [S.WHYEGG, shell, hatched, byAbility, crumbles],
    [S.WHYEGG, hatched, shell, byAbility, crumbles],
  ];
});

// oxfmt-ignore
export const abilityForms: BattleFormRow[] = [
  [S.SHURRIK,          "",            "ash",         byAbility],
  [S.SHURRIK,          "ash",         "",            byAbility],
  [S.RUDDOCH,          "",            "trance",      byAbility],
  [S.RUDDOCH,          "trance",      "",            byAbility],
  [S.WENDMOOR_RUDDOCH, "",            "trance",      byAbility],
  [S.WENDMOOR_RUDDOCH, "trance",      "",            byAbility],
  [S.SENDRAC,          "",            "school",      byAbility],
  [S.SENDRAC,          "school",      "",            byAbility],
  [S.PANTOMARE,        "",            "busted",      byAbility],
  [S.PANTOMARE,        "busted",      "",            byAbility],
  [S.CUBBICK,          "",            "no-ice",      byAbility],
  [S.CUBBICK,          "no-ice",      "",            byAbility],
  [S.HUNGRO,           "",            "hangry",      byAbility],
  [S.HUNGRO,           "hangry",      "",            byAbility],
  [S.EXPRINCE,         "",            "hero",        byAbility],
  [S.EXPRINCE,         "hero",        "",            byAbility],
  [S.GULBARD,          "",            "gulping",     byAbility, isHealthy],
  [S.GULBARD,          "",            "gorging",     byAbility, isHurt],
  [S.GULBARD,          "gulping",     "",            byAbility],
  [S.GULBARD,          "gorging",     "",            byAbility],
  [S.CELLARCH,         "pc",          "complete",    byAbility, gathersCells],
  [S.CELLARCH,         "complete",    "pc",          byAbility, gathersCells],
  [S.CELLARCH,         "10-pc",       "10-complete", byAbility, gathersCells],
  [S.CELLARCH,         "10-complete", "10-pc",       byAbility, gathersCells],
  [S.DOMESHELL,        "",            "open",        byAbility, opens],
  ...eggs,
];
