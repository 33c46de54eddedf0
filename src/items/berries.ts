import { ask, decide, tell } from "../battle/moments";
import { BattlerTagType } from "../core/enums/battler-tag-type";
import { BerryType } from "../core/enums/item";
import { HitResult } from "../core/enums/move";
import { globalScene } from "../core/global-scene";
import { toDamageValue } from "../core/numbers";
import { phases } from "../core/phase";
import { randSeedInt } from "../core/random";
import { EFFECTIVE_STATS, type EffectiveStat } from "../core/rules/stats";
import { getStatusEffectHealText } from "../core/rules/status";
import { getCritterNameWithAffix } from "../core/text/critter-names";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";
import type { CritterMove } from "../field/critter-move";
import { queueHeal } from "../moves/effects";

export function getBerryName(berryType: BerryType): string {
  return t(`berry:${BerryType[berryType]}.name`);
}

export function getBerryEffectDescription(berryType: BerryType): string {
  return t(`berry:${BerryType[berryType]}.effect`);
}

interface Berry {
  /** Whether a creature would eat it now. */
  isWanted(eater: Critter): boolean;
  /** Answers whether it did any good. */
  feed(eater: Critter, berryType: BerryType): boolean;
}

/** The share of its HP below which a creature eats what would only strengthen it. */
const EMERGENCY = 0.25;

const berries: Record<BerryType, Berry> = {
  [BerryType.SITRUS]: { isWanted: (eater) => eater.getHpRatio() < 0.5 && canRecover(eater), feed: restoreQuarter },
  [BerryType.LUM]: { isWanted: isUnwell, feed: cure },
  [BerryType.ENIGMA]: { isWanted: (eater) => wasHitWhereItHurts(eater) && canRecover(eater), feed: restoreQuarter },
  [BerryType.LIECHI]: statBerry(EFFECTIVE_STATS[0]),
  [BerryType.GANLON]: statBerry(EFFECTIVE_STATS[1]),
  [BerryType.PETAYA]: statBerry(EFFECTIVE_STATS[2]),
  [BerryType.APICOT]: statBerry(EFFECTIVE_STATS[3]),
  [BerryType.SALAC]: statBerry(EFFECTIVE_STATS[4]),
  [BerryType.LANSAT]: emergencyBerry((eater) => !eater.getTag(BattlerTagType.CRIT_BOOST), sharpen),
  [BerryType.STARF]: emergencyBerry(
    () => true,
    (eater) => raiseStat(eater, EFFECTIVE_STATS[randSeedInt(EFFECTIVE_STATS.length)]!, 2),
  ),
  [BerryType.LEPPA]: { isWanted: (eater) => getMoves(eater).some(isExhausted), feed: restorePp },
};

export function getBerryPredicate(berryType: BerryType): (eater: Critter) => boolean {
  return berries[berryType].isWanted;
}

/** What eating it does; `owner` is whom it was taken from, if not the eater's own. */
export function getBerryEffectFunc(berryType: BerryType): (eater: Critter, owner?: Critter) => void {
  return (eater, owner = eater) => {
    eater.battleData?.berriesEaten.push(berryType);
    if (berries[berryType].feed(eater, berryType)) {
      tell("itemLost", { critter: owner });
    }
  };
}

/** An ability that sees an emergency early shows itself only when the berry is eaten. */
function emergencyBerry(isUseful: Berry["isWanted"], feed: (eater: Critter) => boolean): Berry {
  return {
    isWanted: (eater) => eater.getHpRatio() < ask("berryThreshold", { critter: eater }, EMERGENCY) && isUseful(eater),
    feed(eater) {
      decide("berryThreshold", { critter: eater }, EMERGENCY);
      return feed(eater);
    },
  };
}

function withAbility(eater: Critter, amount: number): number {
  return decide("berryAmount", { critter: eater }, amount);
}

function restoreQuarter(eater: Critter, berryType: BerryType): boolean {
  const amount = withAbility(eater, toDamageValue(eater.getMaxHp() / 4));
  const message = t("battle:hpHealBerry", {
    critterNameWithAffix: getCritterNameWithAffix(eater),
    berryName: getBerryName(berryType),
  });
  queueHeal(eater, amount, message);
  return true;
}

function canRecover(eater: Critter): boolean {
  return eater.isHealable() && !eater.getTag(BattlerTagType.HEAL_BLOCK);
}

function wasHitWhereItHurts(eater: Critter): boolean {
  return eater.turnData.attacksReceived.some(({ result }) => result === HitResult.SUPER_EFFECTIVE);
}

function isUnwell(eater: Critter): boolean {
  return (!!eater.status && !ask("bearsStatus", { critter: eater })) || !!eater.getTag(BattlerTagType.CONFUSED);
}

function cure(eater: Critter): boolean {
  if (eater.status) {
    globalScene.queueMessage(getStatusEffectHealText(eater.status.effect, getCritterNameWithAffix(eater)));
  }
  eater.resetStatus({ confusion: true });
  void eater.updateInfo();
  return true;
}

function statBerry(stat: EffectiveStat): Berry {
  return emergencyBerry(
    (eater) => eater.getStatStage(stat) < 6,
    (eater) => raiseStat(eater, stat, 1),
  );
}

function raiseStat(eater: Critter, stat: EffectiveStat, stages: number): boolean {
  const raise = withAbility(eater, stages);
  globalScene.unshiftPhase(phases.create("StatStageChangePhase", eater.getBattlerIndex(), true, [stat], raise));
  return true;
}

function sharpen(eater: Critter): boolean {
  eater.addTag(BattlerTagType.CRIT_BOOST);
  return true;
}

const getMoves = (critter: Critter): CritterMove[] => critter.getMoveset().filter((slot) => slot !== null);
const isExhausted = (slot: CritterMove): boolean => slot.ppUsed >= slot.getMovePp();

function restorePp(eater: Critter, berryType: BerryType): boolean {
  const moves = getMoves(eater);
  const slot = moves.find(isExhausted) ?? moves.find(({ ppUsed }) => ppUsed > 0);
  if (!slot) {
    return false;
  }
  slot.ppUsed = Math.max(slot.ppUsed - 10, 0);
  globalScene.queueMessage(
    t("battle:ppHealBerry", {
      critterNameWithAffix: getCritterNameWithAffix(eater),
      moveName: slot.getName(),
      berryName: getBerryName(berryType),
    }),
  );
  return true;
}
