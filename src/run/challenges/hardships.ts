import type { Hooks } from "../../battle/moments";
import { MysteryEncounterType } from "../../core/enums/encounter";
import { ChallengeId } from "../../core/enums/run";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { Challenge } from "./challenge";

/** Only the first creature met in each biome may join the party. */
export class LimitedCatchChallenge extends Challenge {
  readonly id = ChallengeId.LIMITED_CATCH;
  override readonly maxValue = 1;
  override readonly hooks: Hooks = {
    refusesJoining: ({ critter }) =>
      critter.metWave % 10 === 1 || hasJustTeleported() ? undefined : t("challenges:limitedCatch.refusal"),
  };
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
  override readonly hooks: Hooks = {
    barsRest: () => this.value !== 2,
    closesShop: () => this.value !== 1,
  };
}

/** Revives are not sold and do not work. */
export class HardcoreChallenge extends Challenge {
  readonly id = ChallengeId.HARDCORE;
  override readonly maxValue = 1;
  override readonly hooks: Hooks = {
    isWithheld: ({ type }) => type.group === "revive",
    barsRevival: () => true,
  };
}
