import { ModifierPoolType, ModifierTier } from "../../core/enums/item";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { t } from "../../core/text/i18n";
import { CritterHeldItemModifierType } from "../../items/kinds/bases";
import { type ModifierType, ModifierTypeGenerator } from "../../items/modifier-type";
import { getModifierPoolForType } from "../../items/rolls/pool-registry";
import { eryouFormItemPool, findFormItemUsers, formItemIconFrame } from "../items/form-items";
import { eryouHeldItemId } from "../items/ids";
import { isBarredFromBattle } from "../roster/team-rules";

// The held items that dungeons drop, the shop sells and the synthesis makes: those of an ordinary run's rewards.

export const eryouHeldTierKeys = ["common", "super", "ultra", "master"] as const;
export type EryouHeldTierKey = (typeof eryouHeldTierKeys)[number];

export const eryouHeldTiers: Record<EryouHeldTierKey, readonly ModifierTier[]> = {
  common: [ModifierTier.COMMON],
  super: [ModifierTier.GREAT],
  ultra: [ModifierTier.ULTRA],
  master: [ModifierTier.MASTER, ModifierTier.OUTLAW],
};

export interface EryouHeldPoolEntry {
  id: string;
  name: string;
  /** In the atlas "items". */
  iconFrame: string;
}

const eryouExcludedHeldItemIds = ["MEGA_BRACELET", "TOWERIZE_BAND", "LUCARA_ORB", "JIHUO"];
/**
 * Here nobody waits behind the field, money buys nothing, no PT run ends and no victory makes friends. Those that are owned
 * can still be fused.
 */
const USELESS = ["BATON", "GOLDEN_PUNCH", "BAOXIAN", "SOOTHE_BELL"];

export const eryouHeldTierLabel = (key: EryouHeldTierKey): string => t(`eryou/runs:heldTiers.${key}`);

export function eryouHeldTierKeyOf(tier: ModifierTier): EryouHeldTierKey | null {
  return eryouHeldTierKeys.find((key) => eryouHeldTiers[key].includes(tier)) ?? null;
}

export const isEryouHeldItemExcluded = (typeId: string): boolean => eryouExcludedHeldItemIds.includes(typeId);

/** Of a family it draws one member that suits the present party. */
export function resolveConcreteType(type: ModifierType): ModifierType | null {
  return type instanceof ModifierTypeGenerator
    ? guarded("[ERYOU] 持有物生成失败:", () => type.generateType(globalScene.getPlayerParty()), null)
    : type;
}

export const eryouHeldItemPoolForTierLevel = (key: EryouHeldTierKey): EryouHeldPoolEntry[] =>
  heldItemPoolForTier(eryouHeldTiers[key]);

/** Another one at each call, as every family stands in it with one drawn member. */
export function heldItemPoolForTier(tiers: readonly ModifierTier[]): EryouHeldPoolEntry[] {
  const entries = tiers.flatMap((tier) => [...ordinaryItemsOf(tier), ...formItemsOf(tier)]);
  return entries.filter((entry) => entry === entries.find(({ id }) => id === entry.id));
}

function ordinaryItemsOf(tier: ModifierTier): EryouHeldPoolEntry[] {
  return (getModifierPoolForType(ModifierPoolType.PLAYER)[tier] ?? [])
    .map(({ modifierType }) => resolveConcreteType(modifierType))
    .filter((type) => type instanceof CritterHeldItemModifierType)
    .filter(({ id }) => id && !isEryouHeldItemExcluded(id) && !USELESS.includes(id))
    .map((type) => ({ id: eryouHeldItemId(type), name: type.name, iconFrame: type.iconImage }));
}

/** Those that change somebody who may fight. */
function formItemsOf(tier: ModifierTier): EryouHeldPoolEntry[] {
  return eryouFormItemPool(tier)
    .filter(({ item }) => !findFormItemUsers(item).every(isBarredFromBattle))
    .map(({ id, name, item }) => ({ id, name, iconFrame: formItemIconFrame(item) }));
}
