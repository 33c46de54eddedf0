/*
 * Move effects that rewrite a creature's types in battle, either the user's own or the target's.
 * Most work out a list of types, hand it to setTypes and announce the result, while two of them
 * write into summonData directly. Where an effect bars a Lucara user or target, that check sits in
 * canApply or getCondition and apply doesn't repeat it, so apply counts on having been asked
 * first. Two helper functions supply types that come from the field and from the type chart.
 */
import { ask } from "../../../battle/moments";
import { getEnumValues } from "../../../core/enumerations";
import { AbilityId } from "../../../core/enums/ability-id";
import { CritterType } from "../../../core/enums/creature";
import { MoveEffectTrigger } from "../../../core/enums/move";
import { BiomeId, TerrainType } from "../../../core/enums/world";
import { toReadableString } from "../../../core/format";
import { globalScene } from "../../../core/global-scene";
import { getTypeDamageMultiplier, getTypeName } from "../../../core/rules/type-chart";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { setTypes } from "../../../field/critter/types";
import { allMoves } from "../../all-moves";
import type { MovePredicate } from "../../conditions";
import { say } from "../../effects";
import { CheckedEffectAttr, type Effect, moveAttrs, MoveEffectAttr } from "../../move-attr";

/** Burns one of the user's types away. */
export class RemoveTypeAttr extends CheckedEffectAttr {
  /** What is left in its place. */
  protected readonly remains: CritterType[] = [];
  /**
   * Compared both with the user's Lucara type in canApply and with each of its types in apply.
   */
  readonly #removedType: CritterType;
  readonly #messageCallback?: (user: Critter) => void;

  constructor(removedType: CritterType, messageCallback?: (user: Critter) => void) {
    // Here and in the other constructors below, the first argument is true for effects that change
    // the user and false for those that change the target.
    super(true, { trigger: MoveEffectTrigger.POST_TARGET });
    this.#removedType = removedType;
    this.#messageCallback = messageCallback;
  }

  /**
   * A Lucara user whose Lucara type is the one to be burnt away can't lose it, so the effect is
   * refused. With a different Lucara type it may still go ahead.
   */
  override canApply(effect: Effect): boolean {
    const { user } = effect;
    return super.canApply(effect) && !(user.isLucaralized && user.getLucaraType() === this.#removedType);
  }

  override apply({ user }: Effect): void {
    // flatMap flattens what it is given, so an empty `remains` drops the type and a filled one
    // takes its place in the same position. With FIRE to be removed, FIRE and FLYING become FLYING
    // alone.
    const types = user
      .getTypes({ includeLucaraType: true })
      .flatMap((type) => (type === this.#removedType ? this.remains : type));
    // The list of types must not end up empty: a user that was purely FIRE and burns it away is
    // left with UNKNOWN.
    setTypes(user, types.length > 0 ? types : [CritterType.UNKNOWN]);
    this.#messageCallback?.(user);
  }
}

/** The user's dragon type turns into a type that hardly anything hurts. */
export class csTypeAttr extends RemoveTypeAttr {
  /**
   * This field is set only after the parent's constructor has finished. That is early enough
   * because `remains` is first read in apply; reading it in the parent's constructor would find
   * the empty list.
   */
  protected override readonly remains = [CritterType.CS];
}

/** Takes on the target's types. */
export class CopyTypeAttr extends CheckedEffectAttr {
  override apply({ user, target }: Effect): void {
    // The slice makes a copy, so that swapping an entry below can't write into a list that the
    // target may still be using.
    const types = target.getTypes({ includeLucaraType: true }).slice();
    const unknown = types.indexOf(CritterType.UNKNOWN);
    // A missing type is copied as NORMAL: UNKNOWN and GRASS become NORMAL and GRASS. Only the
    // first UNKNOWN in the list is swapped.
    if (unknown >= 0) {
      types[unknown] = CritterType.NORMAL;
    }
    setTypes(user, types);
    say("moveTriggers:copyType", {
      critterName: getCritterNameWithAffix(user),
      targetCritterName: getCritterNameWithAffix(target),
    });
  }

  /**
   * There must be something to copy: either the target's first type is a real one, or a type has
   * been added to it. Missing summonData, undefined and null all count as no added type, and the
   * comparison with null lets a type through even if its enum value is 0.
   */
  override getCondition(): MovePredicate {
    return (user, target) =>
      !user.isLucaralized &&
      (target.getTypes()[0] !== CritterType.UNKNOWN || (target.summonData?.addedType ?? null) !== null);
  }
}

/**
 * Partial, because NONE has no type of its own; getSurroundingType sends that case to the biome
 * instead.
 */
const TYPE_BY_TERRAIN: Partial<Record<TerrainType, CritterType>> = {
  [TerrainType.ELECTRIC]: CritterType.ELECTRIC,
  [TerrainType.MISTY]: CritterType.FAIRY,
  [TerrainType.GRASSY]: CritterType.GRASS,
  [TerrainType.PSYCHIC]: CritterType.PSYCHIC,
};
/**
 * Record makes the compiler demand an entry for each biome, so a new BiomeId has to be given a
 * type here and the lookup needs no fallback.
 */
const TYPE_BY_BIOME: Record<BiomeId, CritterType> = {
  [BiomeId.TOWN]: CritterType.NORMAL,
  [BiomeId.PLAINS]: CritterType.NORMAL,
  [BiomeId.METROPOLIS]: CritterType.NORMAL,
  [BiomeId.GRASS]: CritterType.GRASS,
  [BiomeId.TALL_GRASS]: CritterType.GRASS,
  [BiomeId.FOREST]: CritterType.BUG,
  [BiomeId.JUNGLE]: CritterType.BUG,
  [BiomeId.SLUM]: CritterType.POISON,
  [BiomeId.SWAMP]: CritterType.POISON,
  [BiomeId.SEA]: CritterType.WATER,
  [BiomeId.BEACH]: CritterType.WATER,
  [BiomeId.LAKE]: CritterType.WATER,
  [BiomeId.SEABED]: CritterType.WATER,
  [BiomeId.MOUNTAIN]: CritterType.FLYING,
  [BiomeId.BADLANDS]: CritterType.GROUND,
  [BiomeId.CAVE]: CritterType.ROCK,
  [BiomeId.DESERT]: CritterType.ROCK,
  [BiomeId.ICE_CAVE]: CritterType.ICE,
  [BiomeId.SNOWY_FOREST]: CritterType.ICE,
  [BiomeId.MEADOW]: CritterType.FAIRY,
  [BiomeId.FAIRY_CAVE]: CritterType.FAIRY,
  [BiomeId.ISLAND]: CritterType.FAIRY,
  [BiomeId.POWER_PLANT]: CritterType.ELECTRIC,
  [BiomeId.VOLCANO]: CritterType.FIRE,
  [BiomeId.GRAVEYARD]: CritterType.GHOST,
  [BiomeId.TEMPLE]: CritterType.GHOST,
  [BiomeId.DOJO]: CritterType.FIGHTING,
  [BiomeId.CONSTRUCTION_SITE]: CritterType.FIGHTING,
  [BiomeId.FACTORY]: CritterType.STEEL,
  [BiomeId.LABORATORY]: CritterType.STEEL,
  [BiomeId.RUINS]: CritterType.PSYCHIC,
  [BiomeId.SPACE]: CritterType.PSYCHIC,
  [BiomeId.WASTELAND]: CritterType.DRAGON,
  [BiomeId.END]: CritterType.DRAGON,
  [BiomeId.ABYSS]: CritterType.DARK,
};

/** The type that belongs to the ground: the terrain's, or else the biome's. */
export function getSurroundingType(): CritterType {
  const { arena } = globalScene;
  const terrain = arena.getTerrainType();
  // Terrain goes before biome: on a VOLCANO, grassy terrain gives GRASS, and only without terrain
  // does it give FIRE. A terrain that the table doesn't list gives UNKNOWN, not the biome's type.
  return terrain === TerrainType.NONE
    ? TYPE_BY_BIOME[arena.biomeType]
    : (TYPE_BY_TERRAIN[terrain] ?? CritterType.UNKNOWN);
}

/** Takes on the type of its surroundings. */
export class CopyBiomeTypeAttr extends CheckedEffectAttr {
  constructor() {
    super(true);
  }

  override apply({ user }: Effect): void {
    turnInto(user, getSurroundingType());
  }
}

/**
 * Replaces the whole list with a single type, so a creature with two types keeps neither unless
 * one of them is the new one. It checks nothing itself; callers decide beforehand whether the
 * change is allowed.
 */
function turnInto(critter: Critter, type: CritterType): void {
  setTypes(critter, [type]);
  say("moveTriggers:transformedIntoType", {
    critterName: getCritterNameWithAffix(critter),
    typeName: getTypeName(type),
  });
}

/** Gives the target one type in place of its own. */
export class ChangeTypeAttr extends MoveEffectAttr {
  readonly #type: CritterType;

  constructor(type: CritterType) {
    super(false, { trigger: MoveEffectTrigger.HIT });
    this.#type = type;
  }

  override apply({ target }: Effect): void {
    turnInto(target, this.#type);
  }

  /**
   * Fails only if the target already has exactly this one type. A target that is WATER and GROUND
   * can still be turned into plain WATER, since it loses GROUND by it. The two abilities named
   * here shield their bearer altogether.
   */
  override getCondition(): MovePredicate {
    return (_user, target) =>
      !target.isLucaralized &&
      !target.hasAbility(AbilityId.MULTITYPE) &&
      !target.hasAbility(AbilityId.RKS_SYSTEM) &&
      !(target.getTypes().length === 1 && target.getTypes()[0] === this.#type);
  }
}

/** Gives the target one type more. */
export class AddTypeAttr extends MoveEffectAttr {
  readonly #type: CritterType;

  constructor(type: CritterType) {
    super(false, { trigger: MoveEffectTrigger.HIT });
    this.#type = type;
  }

  override apply({ target }: Effect): void {
    // There is room for one added type, so a later one overwrites an earlier one. The target must
    // have summonData by now, or this line throws.
    target.summonData!.addedType = this.#type;
    // Nobody waits for the update, so the message below is issued without regard to when it
    // finishes.
    void target.updateInfo();
    say("moveTriggers:addType", {
      typeName: getTypeName(this.#type),
      critterName: getCritterNameWithAffix(target),
    });
  }

  /**
   * A type that the target already has can't be added again.
   */
  override getCondition(): MovePredicate {
    return (_user, target) => !target.isLucaralized && !target.getTypes().includes(this.#type);
  }
}

/** Takes on the type of the first move it knows. */
export class FirstMoveTypeAttr extends CheckedEffectAttr {
  constructor() {
    super(true);
  }

  override apply({ user, target }: Effect): void {
    // The move is read from `target`, but the type is given to `user`. With an empty moveset
    // nothing changes and no message appears.
    const firstMove = target.getMoveset()[0]?.getMove();
    if (firstMove) {
      user.summonData!.types = [firstMove.type];
      say("battle:transformedIntoType", {
        critterName: getCritterNameWithAffix(user),
        type: getTypeName(firstMove.type),
      });
    }
  }
}

/** Takes on a type that bears the target's last move well. */
export class ResistLastMoveTypeAttr extends CheckedEffectAttr {
  constructor() {
    super(true);
  }

  override apply({ user, target }: Effect): void {
    const last = target.getLastXMoves()[0];
    // Without a last move the type counts as UNKNOWN, which the next check turns away.
    const lastType = last ? allMoves[last.move].type : CritterType.UNKNOWN;
    // Neither of these gives a type to look for resistances against, so the user stays as it is.
    if ([CritterType.UNKNOWN, CritterType.STELLAR].includes(lastType)) {
      return;
    }
    // Types that the user already has are left out, so a successful change brings a new one. If
    // ROCK, GHOST and STEEL resist and the user is STEEL, the roll is between ROCK and GHOST.
    const candidates = getTypeResistances(lastType).filter((type) => !user.getTypes().includes(type));
    // With no candidate left there is nothing to roll for, and the effect ends without a message.
    if (candidates.length > 0) {
      const type = candidates[user.randSeedInt(candidates.length)];
      setTypes(user, [type]);
      say("battle:transformedIntoType", {
        critterName: getCritterNameWithAffix(user),
        type: toReadableString(CritterType[type]),
      });
    }
  }

  /**
   * Only asks that the target has moved at all. Whether its last move has a usable type, and
   * whether a resisting type is left, comes out in apply.
   */
  override getCondition(): MovePredicate {
    return (user, target) => !user.isLucaralized && target.getMoveHistory().length > 0;
  }
}

/** Types that take less than full damage under the rules of the run. */
function getTypeResistances(attackType: CritterType): CritterType[] {
  // The factor from the chart goes through the chartFactor question first, so the comparison sees
  // the changed value: if a rule turned 2 into 0.5, a weakness would count as a resistance.
  // Immunity, at 0, passes as well as 0.5, while 1 doesn't.
  return getEnumValues(CritterType).filter(
    (type) => type !== CritterType.UNKNOWN && ask("chartFactor", {}, getTypeDamageMultiplier(attackType, type)) < 1,
  );
}

// Registering happens when this module is loaded. Each name matches its key in MoveAttrClasses
// below, so renaming a class means changing both.
moveAttrs.register("RemoveTypeAttr", RemoveTypeAttr);
moveAttrs.register("csTypeAttr", csTypeAttr);
moveAttrs.register("CopyTypeAttr", CopyTypeAttr);
moveAttrs.register("CopyBiomeTypeAttr", CopyBiomeTypeAttr);
moveAttrs.register("ChangeTypeAttr", ChangeTypeAttr);
moveAttrs.register("AddTypeAttr", AddTypeAttr);
moveAttrs.register("FirstMoveTypeAttr", FirstMoveTypeAttr);
moveAttrs.register("ResistLastMoveTypeAttr", ResistLastMoveTypeAttr);

/**
 * Merges these classes into the interface that move-attr declares. It exists for the type checker
 * alone and registers nothing at run time.
 */
declare module "../../move-attr" {
  interface MoveAttrClasses {
    RemoveTypeAttr: typeof RemoveTypeAttr;
    csTypeAttr: typeof csTypeAttr;
    CopyTypeAttr: typeof CopyTypeAttr;
    CopyBiomeTypeAttr: typeof CopyBiomeTypeAttr;
    ChangeTypeAttr: typeof ChangeTypeAttr;
    AddTypeAttr: typeof AddTypeAttr;
    FirstMoveTypeAttr: typeof FirstMoveTypeAttr;
    ResistLastMoveTypeAttr: typeof ResistLastMoveTypeAttr;
  }
}
