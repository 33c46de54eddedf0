/*
 * Carries out what happens after a move has hit the owner: stat changes, traps, tags, a new type,
 * terrain, weather or a stolen item. Each canApply judges the hit, and nearly all of the effects
 * sit in apply, which relies on that judgement and does not repeat it. Hits that a substitute
 * takes are filtered out in each class through reachesOwner. The type change and the item theft
 * also keep a value found in canApply for apply to use, so for those two the calls must come in
 * pairs, in that order and for the same hit.
 */
import { ArenaTagSide, type ArenaTagType } from "../../../core/enums/arena-tag-type";
import type { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { CritterType } from "../../../core/enums/creature";
import { HitResult } from "../../../core/enums/move";
import type { TerrainType, WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import type { BattleStat } from "../../../core/rules/stats";
import { getTypeName } from "../../../core/rules/type-chart";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { setTypes } from "../../../field/critter/types";
import type { CritterHeldItemModifier } from "../../../items/held-item";
import { sayOfTheft } from "../../../items/messages";
import type { ArenaTrapTag } from "../../../moves/tags/arena/hazards";
import { abAttrs, type AbilityUse, type CritterCondition } from "../../ab-attr";
import { queueStatChange } from "../../effects";
import { type DefenceCondition, type HitTaken, PostDefendAbAttr } from "../../hooks";
import { pickTransferableItem } from "../attack/item-theft";

/** Whether a hit took effect as damage. */
export function isDamaging(hitResult: HitResult | null): boolean {
  // Relies on the order of the HitResult members: those declared before NO_EFFECT count as damage,
  // while NO_EFFECT and those after it do not. A new member has to go on the correct side of it.
  // Null means no result and counts as no damage.
  return hitResult !== null && hitResult < HitResult.NO_EFFECT;
}

/**
 * False when the move strikes the owner's substitute. The substitute then takes the hit, and the
 * owner must not react to it.
 */
function reachesOwner({ critter, user, move }: HitTaken): boolean {
  return !move.hitsSubstitute(user, critter);
}

/** Being drained hurts the attacker instead: the move itself sees to that, this says so. */
export class ReverseDrainAbAttr extends PostDefendAbAttr {
  override canApply(use: HitTaken): boolean {
    return use.move.hasAttr("HitHealAttr") && reachesOwner(use);
  }

  /**
   * Only queues the message and changes no HP, so the ability and the move cannot both hurt the
   * attacker.
   */
  override apply({ user }: HitTaken): void {
    globalScene.queueMessage(this.text("reverseDrain", user));
  }
}
abAttrs.register("ReverseDrainAbAttr", ReverseDrainAbAttr);

/** A hit changes a stat of the owner, of the attacker, or of everybody else. */
export class PostDefendStatStageChangeAbAttr extends PostDefendAbAttr {
  readonly #condition: DefenceCondition;
  readonly #stat: BattleStat;
  readonly #stages: number;
  readonly #selfTarget: boolean;
  readonly #allOthers: boolean;

  /**
   * The options object may be left out, in which case the owner's own stat changes. With allOthers
   * set, selfTarget is not looked at.
   */
  constructor(
    condition: DefenceCondition,
    stat: BattleStat,
    stages: number,
    { selfTarget = true, allOthers = false } = {},
  ) {
    super();
    this.#condition = condition;
    this.#stat = stat;
    this.#stages = stages;
    this.#selfTarget = selfTarget;
    this.#allOthers = allOthers;
  }

  override canApply(use: HitTaken): boolean {
    return this.#condition(use.critter, use.user, use.move) && reachesOwner(use);
  }

  override apply({ critter, user }: HitTaken): void {
    if (this.#allOthers) {
      // The owner is left out; its allies are affected along with its opponents. Each one gets its
      // own queued change.
      for (const other of [...critter.getOpponents(), ...critter.getAllies()]) {
        queueStatChange(other, [this.#stat], this.#stages, false);
      }
    } else {
      // selfTarget is used twice: it picks who is changed, and it tells queueStatChange whether
      // the change is the owner's own.
      queueStatChange(this.#selfTarget ? critter : user, [this.#stat], this.#stages, this.#selfTarget);
    }
  }
}
abAttrs.register("PostDefendStatStageChangeAbAttr", PostDefendStatStageChangeAbAttr);

/** The hit that brings the owner down to a share of its HP changes stats. */
export class PostDefendHpGatedStatStageChangeAbAttr extends PostDefendAbAttr {
  readonly #condition: DefenceCondition;
  /**
   * A share of maximum HP, such as 0.5, not a number of HP.
   */
  readonly #hpGate: number;
  readonly #stats: BattleStat[];
  readonly #stages: number;
  readonly #selfTarget: boolean;

  constructor(condition: DefenceCondition, hpGate: number, stats: BattleStat[], stages: number, selfTarget = true) {
    super();
    this.#condition = condition;
    this.#hpGate = hpGate;
    this.#stats = stats;
    this.#stages = stages;
    this.#selfTarget = selfTarget;
  }

  override canApply(use: HitTaken): boolean {
    const { critter, user, move } = use;
    // Rounded up, so with 101 max HP and a gate of 0.5 the gate is 51, and an owner left with
    // exactly 51 HP has reached it.
    const gate = Math.ceil(critter.getMaxHp() * this.#hpGate);
    // The first entry is taken as the latest hit. With none recorded the damage is 0, and the two
    // HP tests below then contradict each other, so nothing happens.
    const lastDamage = critter.turnData.attacksReceived[0]?.damage ?? 0;
    // Adding the damage back gives the HP before the hit, so only the hit that crosses the gate
    // passes. With a gate of 50, going from 60 to 45 counts; a further hit from 45 to 30 does not,
    // because 45 was already below.
    return (
      this.#condition(critter, user, move) && critter.hp <= gate && critter.hp + lastDamage > gate && reachesOwner(use)
    );
  }

  override apply({ critter, user }: HitTaken): void {
    queueStatChange(this.#selfTarget ? critter : user, this.#stats, this.#stages);
  }
}
abAttrs.register("PostDefendHpGatedStatStageChangeAbAttr", PostDefendHpGatedStatStageChangeAbAttr);

/** A critical hit changes one of the owner's stats. */
export class PostDefendCritStatStageChangeAbAttr extends PostDefendAbAttr {
  readonly #stat: BattleStat;
  readonly #stages: number;

  constructor(stat: BattleStat, stages: number) {
    super();
    this.#stat = stat;
    this.#stages = stages;
  }

  /**
   * The critical hit is checked as a condition on the owner instead of in canApply, which is left
   * with the substitute test alone. An empty list of attacks counts as no critical hit.
   */
  override getCondition(): CritterCondition {
    return (critter) => critter.turnData.attacksReceived[0]?.critical ?? false;
  }

  override canApply(use: HitTaken): boolean {
    return reachesOwner(use);
  }

  override apply({ critter }: HitTaken): void {
    queueStatChange(critter, [this.#stat], this.#stages);
  }
}
abAttrs.register("PostDefendCritStatStageChangeAbAttr", PostDefendCritStatStageChangeAbAttr);

/** A hit lays a trap on the other side of the field. */
export class PostDefendApplyArenaTrapTagAbAttr extends PostDefendAbAttr {
  readonly #condition: DefenceCondition;
  readonly #tagType: ArenaTagType;

  constructor(condition: DefenceCondition, tagType: ArenaTagType) {
    super();
    this.#condition = condition;
    this.#tagType = tagType;
  }

  override canApply(use: HitTaken): boolean {
    const { critter, user, move } = use;
    // The cast assumes that the tag type given to the constructor is a layered trap; another kind
    // of tag would have no layers to compare.
    const tag = globalScene.arena.getTagOnSide(this.#tagType, this.#side(critter)) as ArenaTrapTag | undefined;
    // No trap yet, or one with room for another layer, lets the hit lay one. At 3 of 3 layers the
    // ability stays quiet.
    return this.#condition(critter, user, move) && reachesOwner(use) && (!tag || tag.layers < tag.maxLayers);
  }

  override apply({ critter }: HitTaken): void {
    globalScene.arena.addTag(this.#tagType, 0, { sourceId: critter.id, side: this.#side(critter) });
  }

  /**
   * Gives the side opposite the owner. canApply and apply both go through it, so the side that is
   * checked is the side that gets the trap.
   */
  #side(critter: Critter): ArenaTagSide {
    return critter.isPlayer() ? ArenaTagSide.ENEMY : ArenaTagSide.PLAYER;
  }
}
abAttrs.register("PostDefendApplyArenaTrapTagAbAttr", PostDefendApplyArenaTrapTagAbAttr);

/** A hit charges the owner up. */
export class PostDefendApplyBattlerTagAbAttr extends PostDefendAbAttr {
  readonly #condition: DefenceCondition;
  readonly #tagType: BattlerTagType;

  constructor(condition: DefenceCondition, tagType: BattlerTagType) {
    super();
    this.#condition = condition;
    this.#tagType = tagType;
  }

  override canApply(use: HitTaken): boolean {
    const { critter, user, move } = use;
    // An owner that already has the tag is skipped, so further hits neither add it again nor
    // repeat the message.
    return !critter.getTag(this.#tagType) && this.#condition(critter, user, move) && reachesOwner(use);
  }

  override apply({ critter, move }: HitTaken): void {
    critter.addTag(this.#tagType, undefined, { sourceId: critter.id });
    globalScene.queueMessage(
      this.text("windPowerCharged", critter, { critterName: getCritterNameWithAffix(critter), moveName: move.name }),
    );
  }
}
abAttrs.register("PostDefendApplyBattlerTagAbAttr", PostDefendApplyBattlerTagAbAttr);

/** The owner takes on the type of what hits it. */
export class PostDefendTypeChangeAbAttr extends PostDefendAbAttr {
  /**
   * Written by canApply and read by apply and getTriggerMessage, so both refer to the last hit
   * that was tested.
   */
  #type = CritterType.UNKNOWN;

  override canApply(use: HitTaken): boolean {
    const { critter, user, move, hitResult } = use;
    // Stored before the tests below, so it changes even when canApply returns false.
    this.#type = user.getMoveType(move);
    const types = critter.getTypes();
    // An owner with two types passes even if one of them matches: a Water and Ground owner hit by
    // a Water move becomes pure Water. A pure Water owner hit by Water has nothing to change.
    const differs = !critter.isLucaralized && (types.length > 1 || types[0] !== this.#type);
    return differs && isDamaging(hitResult) && reachesOwner(use);
  }

  override apply({ critter }: HitTaken): void {
    setTypes(critter, [this.#type]);
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("postDefendTypeChange", critter, { typeName: getTypeName(this.#type) });
  }
}
abAttrs.register("PostDefendTypeChangeAbAttr", PostDefendTypeChangeAbAttr);

export class PostDefendTerrainChangeAbAttr extends PostDefendAbAttr {
  readonly #terrainType: TerrainType;

  constructor(terrainType: TerrainType) {
    super();
    this.#terrainType = terrainType;
  }

  override canApply(use: HitTaken): boolean {
    // Asking canSetTerrain first keeps the ability from triggering when the terrain could not be
    // set anyway.
    return isDamaging(use.hitResult) && reachesOwner(use) && globalScene.arena.canSetTerrain(this.#terrainType);
  }

  override apply(): void {
    globalScene.arena.trySetTerrain(this.#terrainType, true);
  }
}
abAttrs.register("PostDefendTerrainChangeAbAttr", PostDefendTerrainChangeAbAttr);

export class PostDefendWeatherChangeAbAttr extends PostDefendAbAttr {
  readonly #weatherType: WeatherType;
  readonly #condition?: DefenceCondition;

  constructor(weatherType: WeatherType, condition?: DefenceCondition) {
    super();
    this.#weatherType = weatherType;
    this.#condition = condition;
  }

  override canApply(use: HitTaken): boolean {
    const { critter, user, move } = use;
    // Without a condition every move qualifies. Damage is not tested here, so a weather ability
    // that needs a damaging hit has to say so in its condition.
    return (
      (this.#condition?.(critter, user, move) ?? true) &&
      reachesOwner(use) &&
      !globalScene.arena.weather?.isImmutable() &&
      globalScene.arena.canSetWeather(this.#weatherType)
    );
  }

  override apply(): void {
    globalScene.arena.trySetWeather(this.#weatherType, true);
  }
}
abAttrs.register("PostDefendWeatherChangeAbAttr", PostDefendWeatherChangeAbAttr);

/** A damaging hit takes an item from the attacker. */
export class PostDefendStealHeldItemAbAttr extends PostDefendAbAttr {
  readonly #condition?: DefenceCondition;
  /**
   * Holds the item between canApply and apply; null when there is nothing to take.
   */
  #stolenItem: CritterHeldItemModifier | null = null;

  constructor(condition?: DefenceCondition) {
    super();
    this.#condition = condition;
  }

  override canApply(use: HitTaken): boolean {
    const { critter, user, move, hitResult } = use;
    // Cleared before any early return, so an item picked for an earlier hit cannot be taken on
    // this one.
    this.#stolenItem = null;
    if (!isDamaging(hitResult) || !(this.#condition?.(critter, user, move) ?? true)) {
      return false;
    }
    // Picked here instead of in apply, so the ability triggers only if the attacker has something
    // to take, and apply moves that very item.
    this.#stolenItem = reachesOwner(use) ? pickTransferableItem(critter, user) : null;
    return this.#stolenItem !== null;
  }

  override apply({ critter, user }: HitTaken): void {
    const item = this.#stolenItem;
    // Emptied before the transfer, so a second apply without a new canApply takes nothing.
    this.#stolenItem = null;
    // The transfer can still fail, and the theft is announced only after it has succeeded.
    if (item && globalScene.tryTransferHeldItemModifier(item, critter)) {
      const values = { attackerName: user.name, stolenItemType: item.type.name };
      sayOfTheft(critter, user, item.type, this.text("postDefendStealHeldItem", critter, values));
    }
  }
}
abAttrs.register("PostDefendStealHeldItemAbAttr", PostDefendStealHeldItemAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    ReverseDrainAbAttr: typeof ReverseDrainAbAttr;
    PostDefendStatStageChangeAbAttr: typeof PostDefendStatStageChangeAbAttr;
    PostDefendHpGatedStatStageChangeAbAttr: typeof PostDefendHpGatedStatStageChangeAbAttr;
    PostDefendCritStatStageChangeAbAttr: typeof PostDefendCritStatStageChangeAbAttr;
    PostDefendApplyArenaTrapTagAbAttr: typeof PostDefendApplyArenaTrapTagAbAttr;
    PostDefendApplyBattlerTagAbAttr: typeof PostDefendApplyBattlerTagAbAttr;
    PostDefendTypeChangeAbAttr: typeof PostDefendTypeChangeAbAttr;
    PostDefendTerrainChangeAbAttr: typeof PostDefendTerrainChangeAbAttr;
    PostDefendWeatherChangeAbAttr: typeof PostDefendWeatherChangeAbAttr;
    PostDefendStealHeldItemAbAttr: typeof PostDefendStealHeldItemAbAttr;
  }
}
