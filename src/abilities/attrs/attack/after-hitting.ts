import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import { MoveFlags } from "../../../core/enums/move";
import type { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import type { CritterTurnData } from "../../../field/critter/records";
import type { CritterHeldItemModifier } from "../../../items/held-item";
import { sayOfTheft } from "../../../items/messages";
import type { Move } from "../../../moves/move";
import { AbAttr, abAttrs } from "../../ab-attr";
import {
  type AttackCondition,
  type HitLanded,
  isAttack,
  PostAttackAbAttr,
  PostSetStatusAbAttr,
  type StatusInflicted,
  type StatusReceived,
} from "../../hooks";
import { pickTransferableItem } from "./item-theft";
import { isDamaging } from "../defence/reactions";
import { MoveUse } from "../../../moves/move-use";

const ignoresExtraEffects = (critter: Critter): boolean => critter.hasAbilityWithAttr("IgnoreMoveEffectsAbAttr");

/** The owner sticks to the first move it uses. */
export class GorillaTacticsAbAttr extends PostAttackAbAttr {
  constructor() {
    super(() => true, false);
  }

  override canApply({ critter }: HitLanded): boolean {
    return !critter.getTag(BattlerTagType.GORILLA_TACTICS);
  }

  override apply({ critter }: HitLanded): void {
    critter.addTag(BattlerTagType.GORILLA_TACTICS);
  }
}
abAttrs.register("GorillaTacticsAbAttr", GorillaTacticsAbAttr);

/** Damaging hits take an item from the target. */
export class PostAttackStealHeldItemAbAttr extends PostAttackAbAttr {
  readonly #stealCondition?: AttackCondition;
  #stolenItem: CritterHeldItemModifier | null = null;

  constructor(stealCondition?: AttackCondition) {
    super();
    this.#stealCondition = stealCondition;
  }

  override canApply(use: HitLanded): boolean {
    const { critter, target, move, hitResult } = use;
    const steals =
      super.canApply(use) && isDamaging(hitResult) && (this.#stealCondition?.(critter, target, move) ?? true);
    this.#stolenItem = steals ? pickTransferableItem(critter, target) : null;
    return this.#stolenItem !== null;
  }

  override apply({ critter, target }: HitLanded): void {
    const item = this.#stolenItem;
    this.#stolenItem = null;
    if (item && globalScene.tryTransferHeldItemModifier(item, critter)) {
      const values = { defenderName: target.name, stolenItemType: item.type.name };
      sayOfTheft(critter, target, item.type, this.text("postAttackStealHeldItem", critter, values));
    }
  }
}
abAttrs.register("PostAttackStealHeldItemAbAttr", PostAttackStealHeldItemAbAttr);

/** The owner's attacks may give the target a status condition, as long as the owner has none itself. */
export class PostAttackApplyStatusEffectAbAttr extends PostAttackAbAttr {
  readonly #contactRequired: boolean;
  readonly #chance: number;
  readonly #effects: StatusEffect[];

  constructor(contactRequired: boolean, chance: number, ...effects: StatusEffect[]) {
    super();
    this.#contactRequired = contactRequired;
    this.#chance = chance;
    this.#effects = effects;
  }

  override canApply(use: HitLanded): boolean {
    const { critter, target, move } = use;
    if (!super.canApply(use) || (critter !== target && move.hitsSubstitute(critter, target))) {
      return false;
    }
    return (
      !ignoresExtraEffects(target) &&
      critter !== target &&
      (!this.#contactRequired || move.checkFlag(MoveFlags.MAKES_CONTACT, critter, target)) &&
      critter.randSeedInt(100) < this.#chance &&
      !critter.status &&
      target.canSetStatus(this.#draw(critter), { quiet: true, source: critter })
    );
  }

  override apply({ critter, target }: HitLanded): void {
    target.trySetStatus(this.#draw(critter), { asPhase: true, source: critter });
  }

  #draw(critter: Critter): StatusEffect {
    return this.#effects[this.#effects.length === 1 ? 0 : critter.randSeedInt(this.#effects.length)]!;
  }
}
abAttrs.register("PostAttackApplyStatusEffectAbAttr", PostAttackApplyStatusEffectAbAttr);

export class PostAttackContactApplyStatusEffectAbAttr extends PostAttackApplyStatusEffectAbAttr {
  constructor(chance: number, ...effects: StatusEffect[]) {
    super(true, chance, ...effects);
  }
}
abAttrs.register("PostAttackContactApplyStatusEffectAbAttr", PostAttackContactApplyStatusEffectAbAttr);

/** The owner's attacks may give the target a tag, as long as the owner has no status condition. */
export class PostAttackApplyBattlerTagAbAttr extends PostAttackAbAttr {
  readonly #contactRequired: boolean;
  readonly #getChance: (target: Critter, owner: Critter, move: Move) => number;
  readonly #tagTypes: BattlerTagType[];

  constructor(
    contactRequired: boolean,
    getChance: (target: Critter, owner: Critter, move: Move) => number,
    ...tagTypes: BattlerTagType[]
  ) {
    super(isAttack, false);
    this.#contactRequired = contactRequired;
    this.#getChance = getChance;
    this.#tagTypes = tagTypes;
  }

  override canApply(use: HitLanded): boolean {
    const { critter, target, move } = use;
    return (
      super.canApply(use) &&
      !ignoresExtraEffects(target) &&
      critter !== target &&
      (!this.#contactRequired || move.checkFlag(MoveFlags.MAKES_CONTACT, critter, target)) &&
      critter.randSeedInt(100) < this.#getChance(target, critter, move) &&
      !critter.status
    );
  }

  override apply({ critter, target }: HitLanded): void {
    const index = this.#tagTypes.length === 1 ? 0 : critter.randSeedInt(this.#tagTypes.length);
    target.addTag(this.#tagTypes[index]!);
  }
}
abAttrs.register("PostAttackApplyBattlerTagAbAttr", PostAttackApplyBattlerTagAbAttr);

/** Whoever gets one of these status conditions from the owner's move is confused as well. */
export class ConfusionOnStatusEffectAbAttr extends AbAttr {
  readonly #effects: StatusEffect[];

  constructor(...effects: StatusEffect[]) {
    super();
    this.#effects = effects;
  }

  override canApply({ target, effect }: StatusInflicted): boolean {
    return this.#effects.includes(effect) && !target.isFainted() && target.canAddTag(BattlerTagType.CONFUSED);
  }

  override apply({ critter, target, use }: StatusInflicted): void {
    target.addTag(BattlerTagType.CONFUSED, critter.randSeedIntRange(2, 5), {
      sourceMove: use.move.id,
      sourceId: target.id,
    });
  }
}
abAttrs.register("ConfusionOnStatusEffectAbAttr", ConfusionOnStatusEffectAbAttr);

/** The moves that were followed by another this turn; the record of the turn is made anew with each. */
const answeredMoves = new WeakMap<CritterTurnData, Set<MoveId>>();

/** Once a turn, one move is followed by another from the owner's own moves. */
export class PostAttackAdditionalMoveAbAttr extends PostAttackAbAttr {
  readonly #triggerMove: MoveId;
  readonly #additionalMove: MoveId;

  constructor(triggerMove: MoveId, additionalMove: MoveId, attackCondition?: AttackCondition) {
    super(attackCondition, false);
    this.#triggerMove = triggerMove;
    this.#additionalMove = additionalMove;
  }

  override canApply(hit: HitLanded): boolean {
    const { critter, use } = hit;
    return (
      use.move.id === this.#triggerMove &&
      use.isLastStrike &&
      !answeredMoves.get(critter.turnData)?.has(this.#triggerMove) &&
      super.canApply(hit)
    );
  }

  override apply({ critter, target }: HitLanded): void {
    const answered = answeredMoves.get(critter.turnData) ?? new Set();
    answeredMoves.set(critter.turnData, answered.add(this.#triggerMove));
    const slot = critter.getMoveset().find((move) => move?.moveId === this.#additionalMove);
    if (slot) {
      const use = new MoveUse(critter, slot, [target.getBattlerIndex()], "prompted");
      globalScene.unshiftPhase(phases.create("MovePhase", use));
    }
  }
}
abAttrs.register("PostAttackAdditionalMoveAbAttr", PostAttackAdditionalMoveAbAttr);

const SHARED_EFFECTS = [StatusEffect.BURN, StatusEffect.PARALYSIS, StatusEffect.POISON, StatusEffect.TOXIC];

/** Whoever burns, poisons or paralyses the owner gets the same. */
export class SynchronizeStatusAbAttr extends PostSetStatusAbAttr {
  override canApply({ source, effect }: StatusReceived): boolean {
    return source !== null && SHARED_EFFECTS.includes(effect);
  }

  override apply({ critter, source, effect }: StatusReceived): void {
    source!.trySetStatus(effect, { asPhase: true, source: critter });
  }
}
abAttrs.register("SynchronizeStatusAbAttr", SynchronizeStatusAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    GorillaTacticsAbAttr: typeof GorillaTacticsAbAttr;
    PostAttackStealHeldItemAbAttr: typeof PostAttackStealHeldItemAbAttr;
    PostAttackApplyStatusEffectAbAttr: typeof PostAttackApplyStatusEffectAbAttr;
    PostAttackContactApplyStatusEffectAbAttr: typeof PostAttackContactApplyStatusEffectAbAttr;
    PostAttackApplyBattlerTagAbAttr: typeof PostAttackApplyBattlerTagAbAttr;
    ConfusionOnStatusEffectAbAttr: typeof ConfusionOnStatusEffectAbAttr;
    PostAttackAdditionalMoveAbAttr: typeof PostAttackAdditionalMoveAbAttr;
    SynchronizeStatusAbAttr: typeof SynchronizeStatusAbAttr;
  }
}
