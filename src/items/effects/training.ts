import { ask } from "../../battle/moments";
import type { CritterType, Nature } from "../../core/enums/creature";
import { LearnMoveUseType } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { Overrides } from "../../core/overrides";
import { phases } from "../../core/phase";
import { randItem } from "../../core/random";
import { getLevelTotalExp } from "../../core/rules/growth";
import { RARE_CANDY_FRIENDSHIP_GAIN } from "../../data/starters/starter-costs";
import type { PlayerCritter } from "../../field/player-critter";
import { ConsumableCritterModifier, type UseOnMember } from "../consumables";
import { findItemEvolution } from "../species/item-evolutions";
import type { EvolutionItemModifierType } from "../kinds/forms";
import type { TmModifierType } from "../kinds/training";
import { canChangeLucaraType } from "../species/lucara-types";
import { modifierClasses } from "../modifier";
import type { ModifierType } from "../modifier-type";

// What a single use changes in a creature for good.

const partyIndexOf = (critter: PlayerCritter): number => globalScene.getPlayerParty().indexOf(critter);

/** A level, or more with the right equipment. */
export class CritterLevelIncrementModifier extends ConsumableCritterModifier {
  override apply({ critter }: UseOnMember): boolean {
    const levels = ask("levelsOfCandy", {}, 1);
    const oldLevel = critter.level;
    const cap = globalScene.gameMode.levelCaps ? globalScene.getMaxExpLevel() : Infinity;
    // A creature may be above the cap: it was caught so.
    const newLevel = Math.max(oldLevel, Math.min(oldLevel + levels, cap));
    if (newLevel > oldLevel) {
      critter.level = newLevel;
      if (Overrides.LEVEL_CAP_OVERRIDE <= 0 || newLevel <= Overrides.LEVEL_CAP_OVERRIDE) {
        critter.exp = getLevelTotalExp(newLevel, critter.species.growthRate);
        critter.levelExp = 0;
      }
    }
    critter.addFriendship(RARE_CANDY_FRIENDSHIP_GAIN);
    if (newLevel > oldLevel) {
      globalScene.unshiftPhase(phases.create("LevelUpPhase", partyIndexOf(critter), oldLevel, newLevel));
    }
    return true;
  }
}
modifierClasses.register("CritterLevelIncrementModifier", CritterLevelIncrementModifier);

/** Another nature, which the player can choose for the species from now on. */
export class CritterNatureChangeModifier extends ConsumableCritterModifier {
  readonly nature: Nature;

  constructor(type: ModifierType, critterId: number, nature: Nature) {
    super(type, critterId);
    this.nature = nature;
  }

  override apply({ critter }: UseOnMember): boolean {
    critter.setCustomNature(this.nature);
    globalScene.gameData.unlockSpeciesNature(critter.species, this.nature);
    return true;
  }
}
modifierClasses.register("CritterNatureChangeModifier", CritterNatureChangeModifier);

/** Wakes the creature's passive ability. */
export class PassiveCapsuleModifier extends ConsumableCritterModifier {
  override apply({ critter }: UseOnMember): boolean {
    const { customCritterData: custom } = critter;
    if ((custom.passive ?? -1) === -1) {
      custom.passive = critter.species.getPassiveAbility(critter.formIndex);
    }
    critter.passive = true;
    return true;
  }
}
modifierClasses.register("PassiveCapsuleModifier", PassiveCapsuleModifier);

/** Teaches the move of a machine. */
export class TmModifier extends ConsumableCritterModifier {
  declare readonly type: TmModifierType;

  override apply({ critter }: UseOnMember): boolean {
    const lesson = phases.create("LearnMovePhase", critter, this.type.moveId, LearnMoveUseType.TM);
    globalScene.unshiftPhase(lesson);
    return true;
  }
}
modifierClasses.register("TmModifier", TmModifier);

/** Brings back a move that the creature could know. */
export class RememberMoveModifier extends ConsumableCritterModifier {
  readonly levelMoveIndex: number;

  constructor(type: ModifierType, critterId: number, levelMoveIndex: number) {
    super(type, critterId);
    this.levelMoveIndex = levelMoveIndex;
  }

  /** The cost falls due when the move is learned. */
  override apply({ critter, cost }: UseOnMember): boolean {
    const move = critter.getLearnableLevelMoves()[this.levelMoveIndex]!;
    globalScene.unshiftPhase(phases.create("LearnMovePhase", critter, move, LearnMoveUseType.MEMORY, cost));
    return true;
  }
}
modifierClasses.register("RememberMoveModifier", RememberMoveModifier);

/** Makes a creature, or the other half of a fused one, evolve. */
export class EvolutionItemModifier extends ConsumableCritterModifier {
  declare readonly type: EvolutionItemModifierType;

  override apply({ critter }: UseOnMember): boolean {
    const evolution = findItemEvolution(critter, this.type.evolutionItem);
    if (!evolution) {
      return false;
    }
    globalScene.unshiftPhase(phases.create("EvolutionPhase", critter, evolution, critter.level - 1));
    return true;
  }
}
modifierClasses.register("EvolutionItemModifier", EvolutionItemModifier);

/** Makes one creature of two. */
export class FuseCritterModifier extends ConsumableCritterModifier {
  readonly fuseCritterId: number;

  constructor(type: ModifierType, critterId: number, fuseCritterId: number) {
    super(type, critterId);
    this.fuseCritterId = fuseCritterId;
  }

  override apply({ critter }: UseOnMember): boolean {
    const partner = globalScene.getPlayerParty().find(({ id }) => id === this.fuseCritterId);
    if (!partner) {
      return false;
    }
    if (hasTriplePassive(critter)) {
      inheritPassive(critter, partner);
    }
    critter.customCritterData.triplePassives ??= partner.customCritterData.triplePassives;
    critter.fuse(partner);
    return true;
  }
}
modifierClasses.register("FuseCritterModifier", FuseCritterModifier);

const hasTriplePassive = (critter: PlayerCritter): boolean => critter.customCritterData.triplePassives?.length === 3;

/** One of the partner's passives takes the place of one of the three. */
function inheritPassive(critter: PlayerCritter, partner: PlayerCritter): void {
  const candidates = hasTriplePassive(partner)
    ? partner.customCritterData.triplePassives!
    : [partner.getPassiveAbility().id];
  const ability = randItem([...new Set(candidates)]);
  critter.setTriplePassive(randItem([0, 1, 2]), ability);
}

/** Gives the creature another Lucara type. */
export class LucaralizeModifier extends ConsumableCritterModifier {
  readonly lucaraType: CritterType;

  constructor(type: ModifierType, critterId: number, lucaraType: CritterType) {
    super(type, critterId);
    this.lucaraType = lucaraType;
  }

  override shouldApply(use: UseOnMember): boolean {
    return super.shouldApply(use) && canChangeLucaraType(use.critter);
  }

  override apply({ critter }: UseOnMember): boolean {
    critter.lucaraType = this.lucaraType;
    return true;
  }
}
modifierClasses.register("LucaralizeModifier", LucaralizeModifier);

declare module "../modifier" {
  interface ModifierClasses {
    CritterLevelIncrementModifier: typeof CritterLevelIncrementModifier;
    CritterNatureChangeModifier: typeof CritterNatureChangeModifier;
    PassiveCapsuleModifier: typeof PassiveCapsuleModifier;
    TmModifier: typeof TmModifier;
    RememberMoveModifier: typeof RememberMoveModifier;
    EvolutionItemModifier: typeof EvolutionItemModifier;
    FuseCritterModifier: typeof FuseCritterModifier;
    LucaralizeModifier: typeof LucaralizeModifier;
  }
}
