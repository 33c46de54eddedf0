import { MysteryEncounterType } from "../../core/enums/encounter";
import { ChallengeId } from "../../core/enums/run";
import { globalScene } from "../../core/global-scene";
import type { BooleanHolder } from "../../core/holders";
import type { Critter } from "../../field/critter";
import type { ModifierTypeOption } from "../../items/rolls/pools";
import { barUnless, Challenge } from "./challenge";

/** Only the first creature met in each biome may join the party. */
export class LimitedCatchChallenge extends Challenge {
  readonly id = ChallengeId.LIMITED_CATCH;
  override readonly maxValue = 1;

  override applyCritterAddToParty(critter: Critter, isAllowed: BooleanHolder): boolean {
    if (!isAllowed.value) {
      return false;
    }
    isAllowed.value = critter.metWave % 10 === 1 || hasJustTeleported();
    return true;
  }
}

/** The teleporter leads to a new biome, unless its third option leaves it alone. */
function hasJustTeleported(): boolean {
  const encounter = globalScene.currentBattle?.mysteryEncounter;
  return (
    encounter?.encounterType === MysteryEncounterType.TELEPORTING_HIJINKS &&
    !!encounter.selectedOption &&
    encounter.selectedOption !== encounter.options[2]
  );
}

/** 1: no healing between biomes. 2: no shop. 3: neither. */
export class LimitedSupportChallenge extends Challenge {
  readonly id = ChallengeId.LIMITED_SUPPORT;
  override readonly maxValue = 3;

  override applyPartyHeal(isHealed: BooleanHolder): boolean {
    return barUnless(this.value === 2, isHealed);
  }

  override applyShop(isOpen: BooleanHolder): boolean {
    return barUnless(this.value === 1, isOpen);
  }
}

/** Revives are not sold and do not work. */
export class HardcoreChallenge extends Challenge {
  readonly id = ChallengeId.HARDCORE;
  override readonly maxValue = 1;

  override applyShopItem(option: ModifierTypeOption, isSold: BooleanHolder): boolean {
    return barUnless(option.type.group !== "revive", isSold);
  }

  override applyPreventRevive(isPrevented: BooleanHolder): boolean {
    const acts = !isPrevented.value;
    isPrevented.value = true;
    return acts;
  }
}
