import { canMakeWay } from "../../battle/line-up";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { Gender } from "../../core/enums/creature";
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { TalentId } from "../../core/enums/talent";
import { writeDecimals } from "../../core/text/numbers";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import { attachTag } from "../../field/critter/tags";
import { passingState, savedState } from "../../field/system-state";
import { getBattlerTag } from "../../moves/tags/battler-tag-factory";
import { figuresOf } from "../catalogue/figures";
import { getTalentManager } from "../manager";
import { recalcStatsPreservingHp } from "../recalculate";
import { getCurrentWave } from "./battle";
import { isPlayerSpeciesTalentActive } from "./release";
import { announce, logTalent } from "./texts";

// Love at First Sight: Lunelle and Amorel charm their foes, and grow with every move that love prevents.

const SPECIES = [SpeciesId.LUNELLE, SpeciesId.AMOREL];
const { damageMultiplier, statBoostPerTrigger } = figuresOf(TalentId.YIJIAN_QIANGYUAN);
export const MOST_GROWTHS_A_WAVE = 2;

const love = savedState("yijianQingyuan", { statStacks: 0 });
const thisWave = passingState("wave", { hasCharmed: false, growths: 0 });

const log = (line: string): void => logTalent("一见情缘", line);

export const isYijianQingyuanActiveFor = (critter: Critter): boolean =>
  isPlayerSpeciesTalentActive(critter, SPECIES, TalentId.YIJIAN_QIANGYUAN);

/** With it, whoever is infatuated never gets to move, on either side. */
export const hasZicanTalent = (): boolean => getTalentManager().hasTalent(TalentId.ZICAN);

export const isLoveBlind = (): boolean => hasZicanTalent() && !isStandstill();

/** Nobody on the field is free of love, and the player can call nobody else in. Such a fight ends only by chance. */
const isStandstill = (): boolean =>
  globalScene.getField(true).every((critter) => critter.getTag(BattlerTagType.INFATUATED)) &&
  !globalScene.getPlayerField().some((member) => canMakeWay(member) && !member.isTrapped());

export function getYijianQingyuanDamageMultiplier(attacker: Critter, target: Critter): number {
  const isSmitten =
    isYijianQingyuanActiveFor(attacker) &&
    attacker.isOpponent(target) &&
    (target.gender === Gender.GENDERLESS || attacker.isOppositeGender(target));
  return isSmitten ? damageMultiplier : 1;
}

/** One try a wave, whatever comes of it. */
export function applyYijianQingyuanFirstAttackInfatuation(attacker: Critter, target: Critter): void {
  if (!isYijianQingyuanActiveFor(attacker) || !attacker.isOpponent(target) || target.isFainted()) {
    return;
  }
  if (!thisWave(attacker).hasCharmed) {
    thisWave(attacker).hasCharmed = true;
    const result = applyInfatuationIgnoreGender(target, attacker) ? "成功" : "失败";
    log(`${attacker.name} 波次${getCurrentWave()}首次攻击，对 ${target.name} 附加着迷: ${result}`);
  }
}

/** Abilities can ward it off; a charge against control cannot. */
export function applyInfatuationIgnoreGender(target: Critter, source: Critter): boolean {
  if (!target.summonData || target.isFainted() || target.getTag(BattlerTagType.INFATUATED)) {
    return false;
  }
  const tag = getBattlerTag(BattlerTagType.INFATUATED, 0, MoveId.ATTRACT, source.id);
  return attachTag(target, Object.assign(tag, { ignoreGender: true }));
}

export function onInfatuatedImmobilize(immobilized: Critter): void {
  if (immobilized.isPlayer()) {
    return;
  }
  const charmers = globalScene
    .getPlayerParty()
    .filter((member) => !member.isFainted() && isYijianQingyuanActiveFor(member));
  if (charmers.map(tryGrow).includes(true)) {
    announce("loveGrows");
  }
}

function tryGrow(critter: Critter): boolean {
  const state = thisWave(critter);
  if (state.growths >= MOST_GROWTHS_A_WAVE) {
    log(`${critter.name} 本波次强化已达上限(2层)，跳过`);
    return false;
  }
  const growths = ++state.growths;
  const stacks = ++love(critter).statStacks;
  recalcStatsPreservingHp(critter);
  log(
    `${critter.name} 全属性永久+${statBoostPerTrigger}%（当前${stacks}层，+${formatGrowth(stacks)}%，本波${growths}/2）`,
  );
  return true;
}

export const getGrowths = (critter: Critter): number => love(critter).statStacks;
export const getGrowthsThisWave = (critter: Critter): number => thisWave(critter).growths;

/** In percent. */
export const formatGrowth = (stacks: number): string => writeDecimals(stacks * statBoostPerTrigger, 1);

export function getYijianQingyuanStatMultiplier(critter: Critter): number {
  return isYijianQingyuanActiveFor(critter) ? 1 + (statBoostPerTrigger / 100) * love(critter).statStacks : 1;
}
