import type { AbilityId } from "../core/enums/ability-id";
import type { CritterType, Nature, StatusEffect } from "../core/enums/creature";
import type { AbyssBuff } from "../eryou/abyss/buffs";

/** One healer's part of a creature's shield. */
export interface HealerShieldEntry {
  healerId: number;
  amount: number;
  /** The turn at whose end it is taken back. */
  expireRound: number;
}

const UNSAFE_KEYS = new Set(["__proto__", "constructor", "prototype"]);

/**
 * What stays with one creature beside its species: overrides, and the running state of talents and series mechanics.
 * Saved as it is. A field named after a wave, round, turn or action holds the key of the one in which its guard last
 * fired, -1 when never; boosts are whole percentage points.
 */
export class CustomCritterData {
  /** Counts when above 0. */
  spriteScale = -1;
  ability: AbilityId | -1 = -1;
  passive: AbilityId | -1 = -1;
  nature: Nature | -1 = -1;
  /** Up to two; UNKNOWN leaves that place to the species. */
  types: CritterType[] = [];
  /** Hits taken since the biome was entered or a trainer met. */
  hitsRecCount = 0;

  menghuoMenghuoWave = -1;
  menghuoMenghuoFireStacks = 0;
  bugYanWave = -1;
  bugYanTriggersThisWave = 0;
  bugYanPermanentStacks = 0;
  dengjiajiaohuan_wave = -1;
  dengjiajiaohuan_triggered = false;
  tongxingSyncedStatus?: StatusEffect;
  yijianQingyuanWave = -1;
  yijianQingyuanStatStacks = 0;
  yijianQingyuanBoostWave = -1;
  yijianQingyuanBoostsThisWave = 0;
  xingxiangIndex = 0;
  xingxiangCycles = 0;
  xingxiangWave = -1;
  xingxiangEarthWave = -1;
  xingxiangEarthTurn = -1;

  iceAgeSpDefBoost = 0;
  iceAgeAllStatsBoost = 0;
  iceAgeAtkBoost = 0;
  iceAgeDefReduction = 0;
  stoneAgeDefBoost = 0;
  stoneAgeAllStatsBoost = 0;
  stoneAgeAtkBoost = 0;
  stoneAgeSpDefReduction = 0;
  industrialAgeDefBoost = 0;
  industrialAgeSpDefBoost = 0;
  industrialAgeAllStatsBoost = 0;
  industrialAgeSpdBoost = 0;
  industrialAgeSpAtkReduction = 0;
  infoAgeSpdBoost = 0;
  infoAgeAllStatsBoost = 0;
  infoAgePoisonSpdBoost = 0;
  infoAgePoisonSpAtkBoost = 0;
  infoAgePoisonSpAtkReduction = 0;
  infoAgePoisonSpDefReduction = 0;
  totemAgeHpBoost = 0;
  totemAgeAllStatsBoost = 0;
  totemAgeAtkBoost = 0;
  totemAgeSpdBoost = 0;
  totemAgeSpDefReduction = 0;

  callingCards = 0;
  callingCardEndureWave = -1;
  callingCardGuardTurn = -1;
  callingCardGainTurn = -1;
  callingCardGainTargets: Record<string, number> = {};
  /** Skill to the number of ally actions until it can be used again. */
  jiemingCooldowns: Record<string, number> = {};
  chiXinStacks = 0;
  chiXinReadyRound = -1;
  chiXinReadyWave = -1;
  chiXinGainAction = -1;
  chiXinGainCount = 0;
  chiXinBurnRound = -1;
  chiXinEndureWave = -1;
  chiXinGuardTurn = -1;
  chiXinPursuitRound = -1;
  chiXinStageGain = 0;
  dianXinEchoRound = -1;
  seaGuardLowHpWave = -1;
  seaGuardOpenedWave = -1;
  seaGuardChaseAction = -1;
  nianLiStacks = 0;
  nianLiEndureWave = -1;
  nianLiBuffActive = false;
  sorenneBeats = 0;
  sorenneWave = -1;
  sorenneDanceBonus = 0;
  sorenneDanceTurns = 0;
  olkaWeave = 0;
  olkaWeaveGained = 0;
  olkaWeaveTurn = -1;
  olkaImplantTypes: CritterType[] = [];
  olkaImplantFromAll = false;
  healerVigor = 0;
  healerVigorAction = -1;
  healerChantAction = -1;
  healerWishWave = -1;
  healerShieldEntries: HealerShieldEntry[] = [];
  healerVigorRoundKey = -1;
  healerVigorRoundGain = 0;
  lingStacks = 0;
  sweetShieldRound = -1;

  triplePassives?: AbilityId[];
  eryouAbyssBuffs?: AbyssBuff[];
  jiehuReleaseOnExit?: boolean;
  jiehuShouldRemove?: boolean;
  ptPassiveAbilityId?: AbilityId;
  ptTraitAbilityId?: AbilityId;
  ptTraitOverrideIndex?: number;
  bloodlinePassive?: AbilityId;
  constellationLevel?: number;
  guardianPrevHp?: number;
  guardianFirstRestUsed?: boolean;

  /** A copy that shares nothing. Whatever else the source carries is kept: newer games may have written it. */
  constructor(source?: object | null) {
    for (const [key, value] of Object.entries(source ?? {})) {
      if (value !== undefined && !UNSAFE_KEYS.has(key)) {
        Reflect.set(this, key, typeof value === "object" ? structuredClone(value) : value);
      }
    }
  }

  /** Whether the creature was only called in for the battle. */
  get isGuest(): boolean {
    return !!this.jiehuReleaseOnExit || !!this.jiehuShouldRemove;
  }

  resetHitReceivedCount(): void {
    this.hitsRecCount = 0;
  }
}
