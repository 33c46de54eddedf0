/*
 * Ability attributes that react to an event by changing the owner's stat stages or passing on its
 * nature. The stat classes fix their stats and stages at construction; two pass them to
 * queueStatChange themselves, while the arena one gives a fixed change to its parent class and
 * only decides whether it may run. Each class is registered under its own name, and the interface
 * at the end gives the type checker the same names.
 */
import { ArenaTagSide, type ArenaTagType } from "../../core/enums/arena-tag-type";
import { Stat } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import type { BattleStat } from "../../core/rules/stats";
import { AbAttr, abAttrs, type AbilityUse } from "../ab-attr";
import { queueStatChange } from "../effects";
import type { Meeting } from "../hooks";
import { PostSummonStatStageChangeAbAttr } from "./entry/intimidation";

/** Base of what happens when the owner flinches. */
export class FlinchEffectAbAttr extends AbAttr {}
abAttrs.register("FlinchEffectAbAttr", FlinchEffectAbAttr);

export class FlinchStatStageChangeAbAttr extends FlinchEffectAbAttr {
  readonly #stats: BattleStat[];
  readonly #stages: number;

  constructor(stats: BattleStat | BattleStat[], stages: number) {
    super();
    // Wrapping and then flattening one level accepts both forms: a lone ATK becomes [ATK], and
    // [ATK, SPD] becomes [[ATK, SPD]] and then [ATK, SPD] again.
    this.#stats = [stats].flat();
    this.#stages = stages;
  }

  override apply({ critter }: AbilityUse): void {
    queueStatChange(critter, this.#stats, this.#stages);
  }
}
abAttrs.register("FlinchStatStageChangeAbAttr", FlinchStatStageChangeAbAttr);

/** Taking on its other type changes the owner's stats. */
export class PostLucaraFormChangeStatChangeAbAttr extends AbAttr {
  readonly #stats: BattleStat[];
  readonly #stages: number;

  constructor(stats: BattleStat[], stages: number) {
    super();
    this.#stats = stats;
    this.#stages = stages;
  }

  override apply({ critter }: AbilityUse): void {
    queueStatChange(critter, this.#stats, this.#stages);
  }
}
abAttrs.register("PostLucaraFormChangeStatChangeAbAttr", PostLucaraFormChangeStatChangeAbAttr);

/** Raises the owner's attack when it enters a side with an effect on it. */
export class PostSummonStatStageChangeOnArenaAbAttr extends PostSummonStatStageChangeAbAttr {
  readonly #tagType: ArenaTagType;

  constructor(tagType: ArenaTagType) {
    super([Stat.ATK], 1, { selfTarget: true });
    this.#tagType = tagType;
  }

  override canApply({ critter }: AbilityUse): boolean {
    // The tag is looked up on the owner's own side, so the same tag lying only on the opposing
    // side must not count.
    const side = critter.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
    // This replaces the inherited check instead of adding to it, so the presence of the tag is the
    // sole condition tested here.
    return globalScene.arena.getTagOnSide(this.#tagType, side) !== undefined;
  }
}
abAttrs.register("PostSummonStatStageChangeOnArenaAbAttr", PostSummonStatStageChangeOnArenaAbAttr);

/** Wild creatures that meet the owner share its nature. */
export class SyncEncounterNatureAbAttr extends AbAttr {
  constructor() {
    super(false);
  }

  override apply({ critter, met }: Meeting): void {
    met.setNature(critter.getNature());
  }
}
abAttrs.register("SyncEncounterNatureAbAttr", SyncEncounterNatureAbAttr);

/**
 * Merging into the interface is for types only and leaves nothing at run time, so a new class
 * needs both its register call and an entry here.
 */
declare module "../ab-attr" {
  interface AbAttrClasses {
    FlinchEffectAbAttr: typeof FlinchEffectAbAttr;
    FlinchStatStageChangeAbAttr: typeof FlinchStatStageChangeAbAttr;
    PostLucaraFormChangeStatChangeAbAttr: typeof PostLucaraFormChangeStatChangeAbAttr;
    PostSummonStatStageChangeOnArenaAbAttr: typeof PostSummonStatStageChangeOnArenaAbAttr;
    SyncEncounterNatureAbAttr: typeof SyncEncounterNatureAbAttr;
  }
}
