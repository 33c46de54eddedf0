import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import { MoveEffectTrigger } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import type { MovePredicate } from "../conditions";
import { getSide, hasSucceeded, say } from "../effects";
import type { Move } from "../move";
import { moveAttrs, MoveEffectAttr, rollsEffect } from "../move-attr";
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

/** Lays an effect on a side of the field: the target's, unless it is meant for the user's own. */
export class AddArenaTagAttr extends MoveEffectAttr {
  readonly tagType: ArenaTagType;
  readonly #turnCount: number;
  readonly #failOnOverlap: boolean;
  readonly #selfSideTarget: boolean;

  constructor(tagType: ArenaTagType, turnCount?: number | null, failOnOverlap = false, selfSideTarget = false) {
    super(true);
    this.tagType = tagType;
    this.#turnCount = turnCount ?? 0;
    this.#failOnOverlap = failOnOverlap;
    this.#selfSideTarget = selfSideTarget;
  }

  protected getSide(user: Critter, target: Critter | null): ArenaTagSide {
    return getSide(this.#selfSideTarget ? user : (target ?? user));
  }

  override apply(user: Critter, target: Critter | null, move: Move, args: any[]): boolean {
    if (!super.apply(user, target, move, args) || !rollsEffect(user, move.chance) || !hasSucceeded(user)) {
      return false;
    }
    const turns = this.#turnCount + (SCREENS.includes(this.tagType) && holdsLightClay(user) ? LIGHT_CLAY_TURNS : 0);
    globalScene.arena.addTag(this.tagType, turns, move.id, user.id, this.getSide(user, target));
    return true;
  }

  override getCondition(): MovePredicate | null {
    return this.#failOnOverlap
      ? (_user, target) => !globalScene.arena.getTagOnSide(this.tagType, getSide(target))
      : null;
  }
}

function holdsLightClay(user: Critter): boolean {
  return !user.isHeldItemEffectSuppressed() && user.getHeldItems().some((item) => item.type.id === "LIGHT_CLAY");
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
  override apply(user: Critter, target: Critter | null, move: Move): boolean {
    if (!rollsEffect(user, this.getMoveChance(user, target, move, true, true)) || !hasSucceeded(user)) {
      return false;
    }
    return globalScene.arena.addTag(this.tagType, 0, move.id, user.id, this.getSide(user, target));
  }
}

/** Takes some effects off a side. */
export class RemoveArenaTagsAttr extends MoveEffectAttr {
  readonly #tagTypes: readonly ArenaTagType[];
  readonly #selfSideTarget: boolean;

  constructor(tagTypes: readonly ArenaTagType[], selfSideTarget: boolean) {
    super(true);
    this.#tagTypes = tagTypes;
    this.#selfSideTarget = selfSideTarget;
  }

  override apply(user: Critter, target: Critter | null, move: Move, args: any[]): boolean {
    if (!super.apply(user, target, move, args)) {
      return false;
    }
    const side = getSide(this.#selfSideTarget ? user : (target ?? user));
    for (const tagType of this.#tagTypes) {
      globalScene.arena.removeTagOnSide(tagType, side);
    }
    return true;
  }
}

/** Takes a group of effects off one side or both, right after the blow. */
abstract class SweepAttr extends MoveEffectAttr {
  readonly #targetBothSides: boolean;

  constructor(targetBothSides = false) {
    super(true, { trigger: MoveEffectTrigger.PRE_APPLY });
    this.#targetBothSides = targetBothSides;
  }

  protected abstract readonly tagTypes: readonly ArenaTagType[];
  protected abstract getSweptSide(target: Critter): ArenaTagSide;

  override apply(user: Critter, target: Critter, move: Move, args: any[]): boolean {
    if (!super.apply(user, target, move, args)) {
      return false;
    }
    for (const side of this.#targetBothSides ? BOTH_SIDES : [this.getSweptSide(target)]) {
      for (const tagType of this.tagTypes) {
        globalScene.arena.removeTagOnSide(tagType, side);
      }
    }
    return true;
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
export class SwapArenaTagsAttr extends MoveEffectAttr {
  readonly #tagTypes: readonly ArenaTagType[];

  constructor(tagTypes: readonly ArenaTagType[]) {
    super(true, { trigger: MoveEffectTrigger.POST_TARGET });
    this.#tagTypes = tagTypes;
  }

  override apply(user: Critter, target: Critter | null, move: Move, args: any[]): boolean {
    if (!super.apply(user, target, move, args)) {
      return false;
    }
    const { arena } = globalScene;
    const swapped = BOTH_SIDES.flatMap((side) =>
      arena.findTagsOnSide((tag) => tag.side === side && this.#tagTypes.includes(tag.tagType), side),
    );
    for (const tag of swapped) {
      arena.removeTagOnSide(tag.tagType, tag.side, true);
    }
    for (const { tagType, turnCount, sourceMove, sourceId, side } of swapped) {
      const other = side === ArenaTagSide.PLAYER ? ArenaTagSide.ENEMY : ArenaTagSide.PLAYER;
      arena.addTag(tagType, turnCount, sourceMove, sourceId!, other, true);
    }
    say("moveTriggers:swapArenaTags", { critterName: getCritterNameWithAffix(user) });
    return true;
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
