import { getBuiltAbilities } from "../../abilities/ability";
import type { Hooks } from "../../battle/moments";
import { AbilityId } from "../../core/enums/ability-id";
import { Gender } from "../../core/enums/creature";
import { ChallengeId } from "../../core/enums/run";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { SpeciesFormEvolution } from "../../data/evolutions/evolution";
import { allSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";
import { applyAbilityOverrideToCritter } from "../../field/critter/abilities";
import { imagineEvolved } from "../../field/critter/life/evolution";
import { genderAs } from "../../field/critter/life/rolls";
import type { PlayerCritter } from "../../field/player-critter";
import { Challenge } from "./challenge";

const NEVER_DEALT = /^(CSSL\d+|WONDER_GUARD|KBTX\d*)$/;
const RARE = /^(SHENWEI|CSSW([1-9]|1[0-7])?)$/;
const RARE_SKIP_PERCENT = 70;
const PASSIVES = 3;
const LEVELS_BETWEEN = 10;
/** The first form, or that of its sex: others have to be earned, and some do not last. */
function becomeAny(critter: PlayerCritter, species: CritterSpecies, level: number): SpeciesFormEvolution {
  const gender = genderAs(critter, species);
  const evoFormKey = gender === Gender.FEMALE ? "female" : "";
  return new SpeciesFormEvolution(species.speciesId, level, { preFormKey: "", evoFormKey, gender });
}

const dealtAbilities = (): AbilityId[] => getBuiltAbilities().filter((id) => !NEVER_DEALT.test(AbilityId[id]));

/** Members turn into anything every ten levels; from 2 their ability is left to chance too, at 3 their passive. */
export class SuijiChallenge extends Challenge {
  readonly id = ChallengeId.SUIJI;
  override readonly maxValue = 3;
  override readonly hooks: Hooks = {
    starterMade: ({ critter: { customCritterData: data } }) => {
      const dealsAbility = this.#dealsAbilities && data.ability === -1;
      const dealsPassive = this.#dealsPassives && data.passive === -1;
      if (dealsAbility) {
        // Its three passives have been dealt already.
        data.ability = drawAbility(data.triplePassives);
      }
      if (dealsPassive) {
        data.passive = drawAbility();
      }
      return dealsAbility || dealsPassive;
    },
    levelsGained: ({ critter, level, lastLevel }) => {
      // Whoever gains several levels at once may pass the one in question.
      const isDue = Math.floor(level / LEVELS_BETWEEN) > Math.floor(lastLevel / LEVELS_BETWEEN);
      if (isDue) {
        this.#transform(critter, level, lastLevel);
      }
      return isDue;
    },
  };

  get #dealsAbilities(): boolean {
    return this.value >= 2;
  }

  get #dealsPassives(): boolean {
    return this.value === 3;
  }

  override getDescription(): string {
    return t("challenges:suiji.desc");
  }

  /** Into what the run's other challenges let fight: hardly a party would outlive its tenth level otherwise. */
  #transform(critter: PlayerCritter, level: number, lastLevel: number): void {
    const evolutions = allSpecies
      .filter((species) => species.isObtainable() && species.speciesId !== critter.species.speciesId)
      .map((species) => becomeAny(critter, species, level))
      .filter((evolution) => imagineEvolved(critter, evolution).isAllowedInChallenge());
    const abilities = dealtAbilities();
    const seed = critter.id + (globalScene.currentBattle?.waveIndex ?? 0) * 1000;
    if (this.#dealsAbilities) {
      critter.abilityIndex = 0;
      applyAbilityOverrideToCritter(critter, abilities[(seed + 1) % abilities.length]!);
    }
    if (this.#dealsPassives) {
      critter.customCritterData.passive = abilities[(seed + 2) % abilities.length]!;
    }
    if (evolutions.length > 0) {
      const evolution = evolutions[drawUnseeded(evolutions.length)]!;
      globalScene.unshiftPhase(phases.create("EvolutionPhase", critter, evolution, lastLevel));
    }
  }
}

/** Everybody, on both sides, has three passives by chance. */
export class TriplePassiveChallenge extends Challenge {
  readonly id = ChallengeId.TRIPLE_PASSIVE;
  override readonly maxValue = 1;
  override readonly hooks: Hooks = {
    // With the random challenge at its highest, whoever joins the player later has them as well.
    creatureMade: ({ critter }) => {
      if (!critter.isPlayer() || globalScene.gameMode.dealsPassives) {
        dealPassives(critter);
      }
    },
    starterMade: ({ critter }) => {
      dealPassives(critter);
      return true;
    },
    wareValue: ({ id }, value) => (id === "DNA_SPLICERS" ? 1 : value),
  };

  /** Whatever challenge makes the starters first has the last word on them. */
  override getDescription(): string {
    return `${super.getDescription()}\n${t("challenges:triplePassive.startersGoWithout")}`;
  }
}

/** A save may have brought fewer: those that this game does not have are dropped. */
function dealPassives(critter: Critter): void {
  const { customCritterData: data } = critter;
  if (data.triplePassives?.length !== PASSIVES) {
    data.triplePassives = drawPassives(critter);
  }
}

function drawPassives(critter: Critter): AbilityId[] {
  const own = critter.getAbility().id;
  const candidates = dealtAbilities().filter((id) => id !== own);
  const passives: AbilityId[] = [];
  while (passives.length < PASSIVES) {
    const id = candidates.splice(drawUnseeded(candidates.length), 1)[0]!;
    if (!RARE.test(AbilityId[id]) || drawUnseeded(100) >= RARE_SKIP_PERCENT) {
      passives.push(id);
    }
  }
  return passives;
}

function drawAbility(barred: AbilityId[] = []): AbilityId {
  const abilities = dealtAbilities().filter((id) => !barred.includes(id));
  return abilities[drawUnseeded(abilities.length)]!;
}

/** The same run is not to bring the same luck twice. */
function drawUnseeded(count: number): number {
  const draw =
    globalThis.crypto?.getRandomValues(new Uint32Array(1))[0] ?? Math.floor(Math.random() * count + Date.now());
  return draw % count;
}
