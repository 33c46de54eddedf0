import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import { MoveEffectTrigger } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import type { MovePredicate } from "../conditions";
import { getSide, hasSucceeded, say } from "../effects";
import { CheckedEffectAttr, type Effect, moveAttrs, rollsEffect } from "../move-attr";
import { arenaTags } from "../tags/arena-tag";

const SCREENS = [ArenaTagType.REFLECT, ArenaTagType.LIGHT_SCREEN, ArenaTagType.AURORA_VEIL];
const HAZARDS = [
  ArenaTagType.SPIKES,
  ArenaTagType.TOXIC_SPIKES,
  ArenaTagType.STEALTH_ROCK,
  ArenaTagType.STICKY_WEB,
  ArenaTagType.QINGYUE_GANG,
];
const BOTH_SIDES = [ArenaTagSide.PLAYER, ArenaTagSide.ENEMY];
const LIGHT_CLAY_TURNS = 3;

interface ArenaTagOptions {
  /** The move fails when its target's side has the effect already. */
  failOnOverlap?: boolean;
  selfSideTarget?: boolean;
}

/** Lays an effect on a side of the field: the target's, unless it is meant for the user's own. */
export class AddArenaTagAttr extends CheckedEffectAttr {
  readonly tagType: ArenaTagType;
  readonly #turnCount: number;
  readonly #failOnOverlap: boolean;
  readonly #selfSideTarget: boolean;

  constructor(
    tagType: ArenaTagType,
    turnCount = 0,
    { failOnOverlap = false, selfSideTarget = false }: ArenaTagOptions = {},
  ) {
    super(true);
    this.tagType = tagType;
    this.#turnCount = turnCount;
    this.#failOnOverlap = failOnOverlap;
    this.#selfSideTarget = selfSideTarget;
  }

  protected getSide(user: Critter, target: Critter): ArenaTagSide {
    return getSide(this.#selfSideTarget ? user : target);
  }

  override apply({ user, target, move }: Effect): void {
    if (rollsEffect(user, move.chance) && hasSucceeded(user)) {
      const turns = this.#turnCount + (SCREENS.includes(this.tagType) && holdsLightClay(user) ? LIGHT_CLAY_TURNS : 0);
      globalScene.arena.addTag(this.tagType, turns, {
        sourceMove: move.id,
        sourceId: user.id,
        side: this.getSide(user, target),
      });
    }
  }

  override getCondition(): MovePredicate | null {
    return this.#failOnOverlap
      ? (_user, target) => !globalScene.arena.getTagOnSide(this.tagType, getSide(target))
      : null;
  }
}

function holdsLightClay(user: Critter): boolean {
  return !!user.getActiveItem("LightClayModifier");
}

/** Lays a trap for whoever enters, layer on layer. */
export class AddArenaTrapTagAttr extends AddArenaTagAttr {
  override getCondition(): MovePredicate {
    return (user, target) => {
      const tag = globalScene.arena.getTagOnSide(this.tagType, this.getSide(user, target));
      return !arenaTags.is(tag, "ArenaTrapTag") || tag.layers < tag.maxLayers;
    };
  }
}

/** An attack that leaves a trap behind. */
export class AddArenaTrapTagHitAttr extends AddArenaTagAttr {
  /** What the blow has scattered stays, whatever becomes of the user. */
  override canApply(): boolean {
    return true;
  }

  override apply(effect: Effect): void {
    const { user, target, move } = effect;
    if (this.isLucky(effect) && hasSucceeded(user)) {
      globalScene.arena.addTag(this.tagType, 0, {
        sourceMove: move.id,
        sourceId: user.id,
        side: this.getSide(user, target),
      });
    }
  }
}

/** Takes some effects off a side. */
export class RemoveArenaTagsAttr extends CheckedEffectAttr {
  readonly #tagTypes: readonly ArenaTagType[];
  readonly #selfSideTarget: boolean;

  constructor(tagTypes: readonly ArenaTagType[], selfSideTarget: boolean) {
    super(true);
    this.#tagTypes = tagTypes;
    this.#selfSideTarget = selfSideTarget;
  }

  override apply({ user, target }: Effect): void {
    const side = getSide(this.#selfSideTarget ? user : target);
    for (const tagType of this.#tagTypes) {
      globalScene.arena.removeTagOnSide(tagType, side);
    }
  }
}

/** Takes a group of effects off one side or both, right after the blow. */
abstract class SweepAttr extends CheckedEffectAttr {
  readonly #targetBothSides: boolean;

  constructor(targetBothSides = false) {
    super(true, { trigger: MoveEffectTrigger.PRE_APPLY });
    this.#targetBothSides = targetBothSides;
  }

  protected abstract readonly tagTypes: readonly ArenaTagType[];
  protected abstract getSweptSide(target: Critter): ArenaTagSide;

  override apply({ target }: Effect): void {
    for (const side of this.#targetBothSides ? BOTH_SIDES : [this.getSweptSide(target)]) {
      for (const tagType of this.tagTypes) {
        globalScene.arena.removeTagOnSide(tagType, side);
      }
    }
  }
}

/** Clears the traps in front of the user's side. */
export class RemoveArenaTrapAttr extends SweepAttr {
  protected override readonly tagTypes = HAZARDS;

  protected override getSweptSide(target: Critter): ArenaTagSide {
    return target.isPlayer() ? ArenaTagSide.ENEMY : ArenaTagSide.PLAYER;
  }
}

/** Breaks the screens that weaken hits on the target's side. */
export class RemoveScreensAttr extends SweepAttr {
  protected override readonly tagTypes = SCREENS;

  protected override getSweptSide(target: Critter): ArenaTagSide {
    return getSide(target);
  }
}

/** Exchanges what lies on the two sides. Traps come back with a single layer. */
export class SwapArenaTagsAttr extends CheckedEffectAttr {
  readonly #tagTypes: readonly ArenaTagType[];

  constructor(tagTypes: readonly ArenaTagType[]) {
    super(true, { trigger: MoveEffectTrigger.POST_TARGET });
    this.#tagTypes = tagTypes;
  }

  override apply({ user }: Effect): void {
    const { arena } = globalScene;
    const swapped = BOTH_SIDES.flatMap((side) =>
      arena.findTagsOnSide((tag) => tag.side === side && this.#tagTypes.includes(tag.tagType), side),
    );
    for (const tag of swapped) {
      arena.removeTagOnSide(tag.tagType, tag.side, true);
    }
    for (const { tagType, turnCount, sourceMove, sourceId, side } of swapped) {
      const other = side === ArenaTagSide.PLAYER ? ArenaTagSide.ENEMY : ArenaTagSide.PLAYER;
      arena.addTag(tagType, turnCount, { sourceMove, sourceId: sourceId!, side: other, quiet: true });
    }
    say("moveTriggers:swapArenaTags", { critterName: getCritterNameWithAffix(user) });
  }
}

moveAttrs.register("AddArenaTagAttr", AddArenaTagAttr);
moveAttrs.register("AddArenaTrapTagAttr", AddArenaTrapTagAttr);
moveAttrs.register("AddArenaTrapTagHitAttr", AddArenaTrapTagHitAttr);
moveAttrs.register("RemoveArenaTagsAttr", RemoveArenaTagsAttr);
moveAttrs.register("RemoveArenaTrapAttr", RemoveArenaTrapAttr);
moveAttrs.register("RemoveScreensAttr", RemoveScreensAttr);
moveAttrs.register("SwapArenaTagsAttr", SwapArenaTagsAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    AddArenaTagAttr: typeof AddArenaTagAttr;
    AddArenaTrapTagAttr: typeof AddArenaTrapTagAttr;
    AddArenaTrapTagHitAttr: typeof AddArenaTrapTagHitAttr;
    RemoveArenaTagsAttr: typeof RemoveArenaTagsAttr;
    RemoveArenaTrapAttr: typeof RemoveArenaTrapAttr;
    RemoveScreensAttr: typeof RemoveScreensAttr;
    SwapArenaTagsAttr: typeof SwapArenaTagsAttr;
  }
}
