import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { CritterType, StatusEffect } from "../../../core/enums/creature";
import { MoveCategory, MoveFlags } from "../../../core/enums/move";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { abAttrs, type AbilityUse } from "../../ab-attr";
import { allAbilities } from "../../ability";
import { hurtAttacker, isBlockingIndirectDamage } from "../../effects";
import { type HitTaken, PostDefendAbAttr } from "../../hooks";
import { isDamaging } from "./reactions";

/** Contact that reaches the owner and not its substitute. */
function isTouched({ critter, user, move }: HitTaken): boolean {
  return move.checkFlag(MoveFlags.MAKES_CONTACT, user, critter) && !move.hitsSubstitute(user, critter);
}

/** An attack may give the attacker a status condition. */
export class PostDefendApplyStatusEffectAbAttr extends PostDefendAbAttr {
  readonly #chance: number;
  readonly #effects: StatusEffect[];

  /** A chance of -1 is certain. */
  constructor(chance: number, ...effects: StatusEffect[]) {
    super();
    this.#chance = chance;
    this.#effects = effects;
  }

  override canApply(use: HitTaken): boolean {
    const { critter, user, move } = use;
    const effect = this.#draw(critter);
    return (
      this.isTriggered(use) &&
      !user.status &&
      (this.#chance === -1 || critter.randSeedInt(100) < this.#chance) &&
      !move.hitsSubstitute(user, critter) &&
      user.canSetStatus(effect, { quiet: true, source: critter })
    );
  }

  override apply({ critter, user }: HitTaken): void {
    const effect = this.#draw(critter);
    user.trySetStatus(effect, { asPhase: true, source: critter });
  }

  /** The user of a delayed attack may be out of reach. */
  protected isTriggered({ user, move, hitResult }: HitTaken): boolean {
    return move.category !== MoveCategory.STATUS && isDamaging(hitResult) && user.getFieldIndex() !== -1;
  }

  #draw(critter: Critter): StatusEffect {
    return this.#effects[this.#effects.length === 1 ? 0 : critter.randSeedInt(this.#effects.length)]!;
  }
}
abAttrs.register("PostDefendApplyStatusEffectAbAttr", PostDefendApplyStatusEffectAbAttr);

/** Touching the owner may give the attacker a status condition. */
export class PostDefendContactApplyStatusEffectAbAttr extends PostDefendApplyStatusEffectAbAttr {
  protected override isTriggered({ critter, user, move }: HitTaken): boolean {
    return move.checkFlag(MoveFlags.MAKES_CONTACT, user, critter);
  }
}
abAttrs.register("PostDefendContactApplyStatusEffectAbAttr", PostDefendContactApplyStatusEffectAbAttr);

/** Spores: poison, paralysis or sleep for one touch in ten. Grass, coats and goggles keep them off. */
export class EffectSporeAbAttr extends PostDefendContactApplyStatusEffectAbAttr {
  constructor() {
    super(10, StatusEffect.POISON, StatusEffect.PARALYSIS, StatusEffect.SLEEP);
  }

  override canApply(use: HitTaken): boolean {
    const { user } = use;
    return (
      !user.hasAbility(AbilityId.OVERCOAT) &&
      !user.isOfType(CritterType.GRASS) &&
      !user.hasActiveSafetyGoggles() &&
      super.canApply(use)
    );
  }
}
abAttrs.register("EffectSporeAbAttr", EffectSporeAbAttr);

/** Touching the owner may give the attacker a tag. */
export class PostDefendContactApplyTagChanceAbAttr extends PostDefendAbAttr {
  readonly #chance: number;
  readonly #tagType: BattlerTagType;
  readonly #turnCount?: number;

  constructor(chance: number, tagType: BattlerTagType, turnCount?: number) {
    super();
    this.#chance = chance;
    this.#tagType = tagType;
    this.#turnCount = turnCount;
  }

  override canApply(use: HitTaken): boolean {
    const { critter, user, move } = use;
    return (
      move.checkFlag(MoveFlags.MAKES_CONTACT, user, critter) &&
      critter.randSeedInt(100) < this.#chance &&
      !move.hitsSubstitute(user, critter) &&
      user.canAddTag(this.#tagType)
    );
  }

  override apply({ critter, user, move }: HitTaken): void {
    user.addTag(this.#tagType, this.#turnCount, { sourceMove: move.id, sourceId: critter.id });
  }
}
abAttrs.register("PostDefendContactApplyTagChanceAbAttr", PostDefendContactApplyTagChanceAbAttr);

/** Touching the owner costs the attacker a share of its HP. */
export class PostDefendContactDamageAbAttr extends PostDefendAbAttr {
  readonly #damageRatio: number;

  constructor(damageRatio: number) {
    super();
    this.#damageRatio = damageRatio;
  }

  override canApply(use: HitTaken): boolean {
    return isTouched(use) && !isBlockingIndirectDamage(use.user);
  }

  override apply({ user }: HitTaken): void {
    hurtAttacker(user, user.getMaxHp() / this.#damageRatio);
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("postDefendContactDamage", critter);
  }
}
abAttrs.register("PostDefendContactDamageAbAttr", PostDefendContactDamageAbAttr);

/** Touching the owner counts both down to a faint. */
export class PostDefendPerishSongAbAttr extends PostDefendAbAttr {
  readonly #turns: number;

  constructor(turns: number) {
    super();
    this.#turns = turns;
  }

  override canApply(use: HitTaken): boolean {
    // No boss counts down, and nobody falls alone.
    const isBossIn = use.critter.isBossImmune() || use.user.isBossImmune();
    return isTouched(use) && !isBossIn && !use.user.getTag(BattlerTagType.PERISH_SONG);
  }

  override apply({ critter, user }: HitTaken): void {
    user.addTag(BattlerTagType.PERISH_SONG, this.#turns);
    critter.addTag(BattlerTagType.PERISH_SONG, this.#turns);
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("perishBody", critter, { critterName: getCritterNameWithAffix(critter) });
  }
}
abAttrs.register("PostDefendPerishSongAbAttr", PostDefendPerishSongAbAttr);

/** Touching the owner exchanges abilities. */
export class PostDefendAbilitySwapAbAttr extends PostDefendAbAttr {
  override canApply(use: HitTaken): boolean {
    return isTouched(use) && !use.user.getAbility().hasAttr("UnswappableAbilityAbAttr");
  }

  override apply({ critter, user }: HitTaken): void {
    const attackerAbility = user.getAbility();
    user.setTempAbility(critter.getAbility());
    critter.setTempAbility(attackerAbility);
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("postDefendAbilitySwap", critter);
  }
}
abAttrs.register("PostDefendAbilitySwapAbAttr", PostDefendAbilitySwapAbAttr);

/** Touching the owner replaces the attacker's ability. */
export class PostDefendAbilityGiveAbAttr extends PostDefendAbAttr {
  readonly #abilityId: AbilityId;

  constructor(abilityId: AbilityId) {
    super();
    this.#abilityId = abilityId;
  }

  override canApply(use: HitTaken): boolean {
    const ability = use.user.getAbility();
    return (
      isTouched(use) &&
      !ability.hasAttr("UnsuppressableAbilityAbAttr") &&
      !ability.hasAttr("PostDefendAbilityGiveAbAttr")
    );
  }

  override apply({ user }: HitTaken): void {
    user.setTempAbility(allAbilities[this.#abilityId]!);
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("postDefendAbilityGive", critter);
  }
}
abAttrs.register("PostDefendAbilityGiveAbAttr", PostDefendAbilityGiveAbAttr);

/** The move that touched the owner may be disabled. */
export class PostDefendMoveDisableAbAttr extends PostDefendAbAttr {
  readonly #chance: number;

  /** A chance of -1 is certain. */
  constructor(chance: number) {
    super();
    this.#chance = chance;
  }

  override canApply(use: HitTaken): boolean {
    return (
      !use.user.getTag(BattlerTagType.DISABLED) &&
      isTouched(use) &&
      (this.#chance === -1 || use.critter.randSeedInt(100) < this.#chance)
    );
  }

  override apply({ critter, user }: HitTaken): void {
    user.addTag(BattlerTagType.DISABLED, 4, { sourceId: critter.id });
  }
}
abAttrs.register("PostDefendMoveDisableAbAttr", PostDefendMoveDisableAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    PostDefendApplyStatusEffectAbAttr: typeof PostDefendApplyStatusEffectAbAttr;
    PostDefendContactApplyStatusEffectAbAttr: typeof PostDefendContactApplyStatusEffectAbAttr;
    EffectSporeAbAttr: typeof EffectSporeAbAttr;
    PostDefendContactApplyTagChanceAbAttr: typeof PostDefendContactApplyTagChanceAbAttr;
    PostDefendContactDamageAbAttr: typeof PostDefendContactDamageAbAttr;
    PostDefendPerishSongAbAttr: typeof PostDefendPerishSongAbAttr;
    PostDefendAbilitySwapAbAttr: typeof PostDefendAbilitySwapAbAttr;
    PostDefendAbilityGiveAbAttr: typeof PostDefendAbilityGiveAbAttr;
    PostDefendMoveDisableAbAttr: typeof PostDefendMoveDisableAbAttr;
  }
}
