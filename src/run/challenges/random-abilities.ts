import { getBuiltAbilities } from "../../abilities/ability";
import { AbilityId } from "../../core/enums/ability-id";
import { ChallengeId } from "../../core/enums/run";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { GameMode } from "../game-mode";
import { Challenge } from "./challenge";

const NEVER_DEALT = /^(CSSL\d+|WONDER_GUARD|KBTX\d*)$/;
const RARE = /^(SHENWEI|CSSW([1-9]|1[0-7])?)$/;
const RARE_SKIP_PERCENT = 70;
const PASSIVES = 3;

const dealtAbilities = (): AbilityId[] => getBuiltAbilities().filter((id) => !NEVER_DEALT.test(AbilityId[id]));

/** Members turn into anything every ten levels; from 2 their ability is left to chance too, at 3 their passive. */
export class SuijiChallenge extends Challenge {
  readonly id = ChallengeId.SUIJI;
  override readonly maxValue = 3;

  override getDescription(): string {
    return t("challenges:suiji.desc");
  }

  isRandomAbilityEnabled(): boolean {
    return this.value >= 2;
  }

  isRandomPassiveEnabled(): boolean {
    return this.value === 3;
  }

  getRandomAbilityWithSeed(seed: number): AbilityId {
    const candidates = dealtAbilities();
    return candidates[seed % candidates.length]!;
  }

  getRandomPassiveWithSeed(seed: number): AbilityId {
    return this.getRandomAbilityWithSeed(seed);
  }

  #drawAbility(): AbilityId {
    return this.getRandomAbilityWithSeed(drawUnseeded(dealtAbilities().length));
  }

  override applyStarterModify({ customCritterData: data }: Critter): boolean {
    const dealsAbility = this.isRandomAbilityEnabled() && data.ability === -1;
    const dealsPassive = this.isRandomPassiveEnabled() && data.passive === -1;
    if (dealsAbility) {
      data.ability = this.#drawAbility();
    }
    if (dealsPassive) {
      data.passive = this.#drawAbility();
    }
    return dealsAbility || dealsPassive;
  }
}

/** Everybody, on both sides, has three passives by chance. */
export class TriplePassiveChallenge extends Challenge {
  readonly id = ChallengeId.TRIPLE_PASSIVE;
  override readonly maxValue = 1;

  override applyStarterModify(critter: Critter): boolean {
    critter.customCritterData.triplePassives ??= drawPassives(critter);
    return true;
  }

  /** Never bars. The random challenge at its highest is asked first at the start, so its starters get theirs here. */
  override applyCritterInBattle(critter: Critter): boolean {
    const data = critter.customCritterData;
    const isDue =
      data.triplePassives?.length !== PASSIVES &&
      globalScene.gameMode.challenges.some(({ id, value }) => id === ChallengeId.SUIJI && value === 3);
    if (isDue) {
      data.triplePassives = drawPassives(critter);
    }
    return isDue;
  }
}

/** Deals an enemy its three passives, in a run that has that challenge. */
export function giveTriplePassives(gameMode: GameMode, critter: Critter): void {
  if (gameMode.hasChallenge(ChallengeId.TRIPLE_PASSIVE)) {
    critter.customCritterData.triplePassives ??= drawPassives(critter);
  }
}

/** The same run is not to bring the same luck twice. */
export function drawUnseeded(count: number): number {
  const draw =
    globalThis.crypto?.getRandomValues(new Uint32Array(1))[0] ?? Math.floor(Math.random() * count + Date.now());
  return draw % count;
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
