import type { Battle } from "../../../battle/battle";
import { decide } from "../../../battle/moments";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { BattleStat } from "../../../core/rules/stats";
import type { Critter } from "../../../field/critter";
import { AbAttr, abAttrs, type AbilityUse, type Question } from "../../ab-attr";
import { queueStatChange } from "../../effects";
import { PostSummonAbAttr } from "../../hooks";

/** Whether the first intimidation of a wave left a creature alone, by its id. Later ones follow the first. */
const outcomes = new WeakMap<Battle, Map<number, boolean>>();

/** On entering, changes stats of the owner or of every opponent; opponents may withstand an intimidation. */
export class PostSummonStatStageChangeAbAttr extends PostSummonAbAttr {
  readonly #stats: BattleStat[];
  readonly #stages: number;
  readonly #selfTarget: boolean;
  readonly #intimidate: boolean;

  constructor(stats: BattleStat[], stages: number, { selfTarget = false, intimidate = false } = {}) {
    super();
    this.#stats = stats;
    this.#stages = stages;
    this.#selfTarget = selfTarget;
    this.#intimidate = intimidate;
  }

  override apply({ critter }: AbilityUse): void {
    if (this.#selfTarget) {
      queueStatChange(critter, this.#stats, this.#stages);
      return;
    }
    const affected = critter.getOpponents().filter((opponent) => !(this.#intimidate && withstands(opponent)));
    for (const opponent of affected.toReversed()) {
      queueStatChange(opponent, this.#stats, this.#stages, false);
    }
  }
}
abAttrs.register("PostSummonStatStageChangeAbAttr", PostSummonStatStageChangeAbAttr);

function withstands(opponent: Critter): boolean {
  const battle = globalScene.currentBattle!;
  const known = outcomes.get(battle) ?? new Map<number, boolean>();
  outcomes.set(battle, known);
  if (!known.has(opponent.id)) {
    const withstood = decide("withstandsIntimidation", { critter: opponent });
    const isAnswered = decide("answersIntimidation", { critter: opponent }, withstood);
    known.set(opponent.id, isAnswered || opponent.getTag(BattlerTagType.SUBSTITUTE) !== undefined);
  }
  return known.get(opponent.id)!;
}

export class IntimidateImmunityAbAttr extends AbAttr {
  constructor() {
    super(false);
  }

  override answer(use: Question<boolean>): void {
    use.value = true;
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("intimidateImmunity", critter);
  }
}
abAttrs.register("IntimidateImmunityAbAttr", IntimidateImmunityAbAttr);

/** Intimidation changes other stats of the owner, and with `overwrites` only those. */
export class PostIntimidateStatStageChangeAbAttr extends AbAttr {
  readonly #stats: BattleStat[];
  readonly #stages: number;
  readonly #overwrites: boolean;

  constructor(stats: BattleStat[], stages: number, overwrites: boolean) {
    super();
    this.#stats = stats;
    this.#stages = stages;
    this.#overwrites = overwrites;
  }

  override answer(use: Question<boolean>): void {
    use.value = this.#overwrites;
  }

  override apply({ critter }: AbilityUse): void {
    globalScene.pushPhase(
      phases.create("StatStageChangePhase", critter.getBattlerIndex(), false, this.#stats, this.#stages),
    );
  }
}
abAttrs.register("PostIntimidateStatStageChangeAbAttr", PostIntimidateStatStageChangeAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    PostSummonStatStageChangeAbAttr: typeof PostSummonStatStageChangeAbAttr;
    IntimidateImmunityAbAttr: typeof IntimidateImmunityAbAttr;
    PostIntimidateStatStageChangeAbAttr: typeof PostIntimidateStatStageChangeAbAttr;
  }
}
