import { EggTier } from "../enums/egg";
import { ModifierTier } from "../enums/item";

const tints: Record<ModifierTier, number> = {
  [ModifierTier.COMMON]: 0xf8f8f8,
  [ModifierTier.GREAT]: 0x4998f8,
  [ModifierTier.ULTRA]: 0xf8d038,
  [ModifierTier.OUTLAW]: 0xdb4343,
  [ModifierTier.MASTER]: 0xe331c5,
  [ModifierTier.LUXURY]: 0xe74c18,
};

export function getModifierTierTextTint(tier: ModifierTier): number {
  return tints[tier];
}

const tiersOfEggs: Record<EggTier, ModifierTier> = {
  [EggTier.COMMON]: ModifierTier.COMMON,
  [EggTier.RARE]: ModifierTier.GREAT,
  [EggTier.EPIC]: ModifierTier.ULTRA,
  [EggTier.LEGENDARY]: ModifierTier.MASTER,
};

export function getEggTierTextTint(tier: EggTier): number {
  return tints[tiersOfEggs[tier]];
}
