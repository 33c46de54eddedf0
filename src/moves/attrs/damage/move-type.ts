/*
 * Works out the type a move takes on for one use. Rule classes find a type in getType, and the
 * shared answer writes it into the question, or leaves the value already there when the rule finds
 * none. Rules that follow a species first get the form of the matching half through getFormOf,
 * then look the type up; the others read weather, terrain, individual values, the Lucara state,
 * the user's own types or a joined pledge. Nothing is stored between uses, so each answer reflects
 * the user and field as they are when the question is put.
 */
import { getHiddenPowerType } from "../../../core/rules/hidden-power";
import { CritterType } from "../../../core/enums/creature";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { TerrainType, WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import { type Intent, MoveAttr, moveAttrs, type Question } from "../../move-attr";
import { getUse } from "../../move-use";
import { getCritterMoveWeatherType } from "../../weathers";

/** Gives the move another type for one use. */
export class VariableMoveTypeAttr extends MoveAttr {}

/** Takes the type that a rule finds for the user, or keeps its own. */
abstract class TypeByRuleAttr extends VariableMoveTypeAttr {
  /**
   * Undefined means that the rule doesn't apply and the move keeps the type it has so far.
   */
  abstract getType(intent: Intent): CritterType | undefined;

  override answer(question: Question<CritterType, Intent>): void {
    // Only null and undefined fall back to the old value, so a type whose number is 0 would still
    // be taken.
    question.value = this.getType(question) ?? question.value;
  }
}

/** The form in which a creature is of one of the species, fused or not. */
function getFormOf(user: Critter, ...species: SpeciesId[]): number | undefined {
  // The base species is checked first, so its form wins when both halves of a fusion match.
  if (species.includes(user.species.speciesId)) {
    return user.formIndex;
  }
  // Only the fused half matches here, so its own form index counts, not that of the base.
  // Undefined tells callers that neither half matches, which differs from form 0.
  return species.some((id) => user.hasFusionSpecies(id)) ? user.fusionFormIndex : undefined;
}

/** Follows the form that a held item gives VEYRITH and CHIMERIX: its place in the list is the type's number. */
export class FormChangeItemTypeAttr extends TypeByRuleAttr {
  override getType({ user }: Intent): CritterType | undefined {
    const form = getFormOf(user, SpeciesId.VEYRITH, SpeciesId.CHIMERIX);
    // Looking a number up in the enum gives its name, so a form without a type of that number
    // yields undefined and the move keeps its type. Form 0 is a real form, hence the explicit test
    // against undefined.
    return form !== undefined && CritterType[form] ? form : undefined;
  }
}

/** Follows the form of one species; forms that the table leaves out have the type under 0. */
abstract class TypeByFormAttr extends TypeByRuleAttr {
  protected abstract readonly species: SpeciesId;
  /**
   * Entry 0 must be there: it also serves every form without an entry of its own.
   */
  protected abstract readonly types: Record<number, CritterType>;

  override getType({ user }: Intent): CritterType | undefined {
    const form = getFormOf(user, this.species);
    // The test for undefined comes first, because otherwise a user of another species would get
    // the type under 0. For VEKTRIS, form 3 gives ICE, while a form 9 would find no entry and give
    // NORMAL.
    return form === undefined ? undefined : (this.types[form] ?? this.types[0]);
  }
}

/** Follows what VEKTRIS has loaded. */
export class TechnoBlastTypeAttr extends TypeByFormAttr {
  protected override readonly species = SpeciesId.VEKTRIS;
  protected override readonly types = {
    0: CritterType.NORMAL,
    1: CritterType.ELECTRIC,
    2: CritterType.FIRE,
    3: CritterType.ICE,
    4: CritterType.WATER,
  };
}

/** Follows the mood of HUNGRO. */
export class AuraWheelTypeAttr extends TypeByFormAttr {
  protected override readonly species = SpeciesId.HUNGRO;
  protected override readonly types = { 0: CritterType.ELECTRIC, 1: CritterType.DARK };
}

/** Follows the breed of SARQUESA_RUVVICK. */
export class RagingBullTypeAttr extends TypeByFormAttr {
  protected override readonly species = SpeciesId.SARQUESA_RUVVICK;
  protected override readonly types = { 0: CritterType.FIGHTING, 1: CritterType.FIRE, 2: CritterType.WATER };
}

/** Follows the mask of MASKELLE. */
export class IvyCudgelTypeAttr extends TypeByFormAttr {
  protected override readonly species = SpeciesId.MASKELLE;
  /**
   * Form 4 has no entry and so falls back to GRASS under 0. Forms 5 to 7 repeat the types of forms
   * 1 to 3.
   */
  protected override readonly types = {
    0: CritterType.GRASS,
    1: CritterType.WATER,
    2: CritterType.FIRE,
    3: CritterType.ROCK,
    5: CritterType.WATER,
    6: CritterType.FIRE,
    7: CritterType.ROCK,
  };
}

/** Follows the weather. */
export class WeatherBallTypeAttr extends TypeByRuleAttr {
  override getType({ user }: Intent): CritterType | undefined {
    // The weather is asked for this user rather than read from the arena, so two creatures on the
    // same field needn't get the same answer.
    switch (getCritterMoveWeatherType(user)) {
      case WeatherType.SUNNY:
      case WeatherType.HARSH_SUN:
      case WeatherType.RIJING:
      case WeatherType.YUEHUA:
        return CritterType.FIRE;
      case WeatherType.RAIN:
      case WeatherType.HEAVY_RAIN:
        return CritterType.WATER;
      case WeatherType.SANDSTORM:
        return CritterType.ROCK;
      case WeatherType.HAIL:
      case WeatherType.SNOW:
        return CritterType.ICE;
      // No weather, or one not listed above, leaves the move's type alone.
      default:
        return undefined;
    }
  }
}

/**
 * Terrains without an entry give undefined, which keeps the move's own type.
 */
const TERRAIN_TYPES: Partial<Record<TerrainType, CritterType>> = {
  [TerrainType.MISTY]: CritterType.FAIRY,
  [TerrainType.ELECTRIC]: CritterType.ELECTRIC,
  [TerrainType.GRASSY]: CritterType.GRASS,
  [TerrainType.PSYCHIC]: CritterType.PSYCHIC,
};

/** Follows the terrain under the user's feet. */
export class TerrainPulseTypeAttr extends TypeByRuleAttr {
  override getType({ user }: Intent): CritterType | undefined {
    // A user that isn't grounded gets nothing from the terrain, whichever one is active.
    return user.isGrounded() ? TERRAIN_TYPES[globalScene.arena.getTerrainType()] : undefined;
  }
}

/** Lies in the user's individual values. */
export class HiddenPowerTypeAttr extends TypeByRuleAttr {
  /**
   * Always gives a type, so unlike the other rules it replaces whatever value the question held.
   */
  override getType({ user }: Intent): CritterType {
    return getHiddenPowerType(user.ivs);
  }
}

/** Takes on the user's Lucara type. */
export class LucaraBlastTypeAttr extends TypeByRuleAttr {
  override getType({ user }: Intent): CritterType | undefined {
    return user.isLucaralized ? user.getLucaraType() : undefined;
  }
}

/** Shines in every type for DOMESHELL in its Lucara shape. */
export class LucaraStarstormTypeAttr extends TypeByRuleAttr {
  override getType({ user }: Intent): CritterType | undefined {
    // Both conditions must hold; a Lucaralized user of another species leaves the type as it was.
    return user.isLucaralized && user.hasSpecies(SpeciesId.DOMESHELL) ? CritterType.STELLAR : undefined;
  }
}

/** Takes on the user's first type. */
export class MatchUserTypeAttr extends TypeByRuleAttr {
  override getType({ user }: Intent): CritterType | undefined {
    const types = user.getTypes({ includeLucaraType: true });
    // STELLAR anywhere in the list makes the rule ask again without the Lucara option and take the
    // first type of that list. If the first call gives STELLAR alone and the second WATER and ICE,
    // the move becomes WATER. An empty list yields undefined, so the move keeps its type.
    return types.includes(CritterType.STELLAR) ? user.getTypes()[0] : types[0];
  }
}

/**
 * Each row holds two pledges and the type they share. The const assertion keeps the rows as
 * tuples, so that the third place is known to be a type and not a move.
 */
const COMBINED_PLEDGES = [
  [MoveId.FIRE_PLEDGE, MoveId.WATER_PLEDGE, CritterType.WATER],
  [MoveId.WATER_PLEDGE, MoveId.GRASS_PLEDGE, CritterType.GRASS],
  [MoveId.GRASS_PLEDGE, MoveId.FIRE_PLEDGE, CritterType.FIRE],
] as const;

/** Each pair of pledges has one type, whichever comes second. */
export class CombinedPledgeTypeAttr extends TypeByRuleAttr {
  override getType({ user, move }: Intent): CritterType | undefined {
    const joined = getUse(user)?.joinedPledge;
    // Tries both orders: FIRE_PLEDGE joined by WATER_PLEDGE and the reverse both find the first
    // row and become WATER. With no joined pledge, or the same pledge twice, no row matches and
    // the type stays.
    const pair = COMBINED_PLEDGES.find(
      ([one, other]) => (one === move.id && other === joined) || (other === move.id && one === joined),
    );
    return pair?.[2];
  }
}

// Each name given here must equal its key in the interface below, which tells the type checker
// what class the name stands for. The two abstract bases have no entry.
moveAttrs.register("VariableMoveTypeAttr", VariableMoveTypeAttr);
moveAttrs.register("FormChangeItemTypeAttr", FormChangeItemTypeAttr);
moveAttrs.register("TechnoBlastTypeAttr", TechnoBlastTypeAttr);
moveAttrs.register("AuraWheelTypeAttr", AuraWheelTypeAttr);
moveAttrs.register("RagingBullTypeAttr", RagingBullTypeAttr);
moveAttrs.register("IvyCudgelTypeAttr", IvyCudgelTypeAttr);
moveAttrs.register("WeatherBallTypeAttr", WeatherBallTypeAttr);
moveAttrs.register("TerrainPulseTypeAttr", TerrainPulseTypeAttr);
moveAttrs.register("HiddenPowerTypeAttr", HiddenPowerTypeAttr);
moveAttrs.register("LucaraBlastTypeAttr", LucaraBlastTypeAttr);
moveAttrs.register("LucaraStarstormTypeAttr", LucaraStarstormTypeAttr);
moveAttrs.register("MatchUserTypeAttr", MatchUserTypeAttr);
moveAttrs.register("CombinedPledgeTypeAttr", CombinedPledgeTypeAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    VariableMoveTypeAttr: typeof VariableMoveTypeAttr;
    FormChangeItemTypeAttr: typeof FormChangeItemTypeAttr;
    TechnoBlastTypeAttr: typeof TechnoBlastTypeAttr;
    AuraWheelTypeAttr: typeof AuraWheelTypeAttr;
    RagingBullTypeAttr: typeof RagingBullTypeAttr;
    IvyCudgelTypeAttr: typeof IvyCudgelTypeAttr;
    WeatherBallTypeAttr: typeof WeatherBallTypeAttr;
    TerrainPulseTypeAttr: typeof TerrainPulseTypeAttr;
    HiddenPowerTypeAttr: typeof HiddenPowerTypeAttr;
    LucaraBlastTypeAttr: typeof LucaraBlastTypeAttr;
    LucaraStarstormTypeAttr: typeof LucaraStarstormTypeAttr;
    MatchUserTypeAttr: typeof MatchUserTypeAttr;
    CombinedPledgeTypeAttr: typeof CombinedPledgeTypeAttr;
  }
}
