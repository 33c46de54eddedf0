import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { StatusEffect } from "../../core/enums/creature";
import type { Critter } from "../critter";
import { stayState } from "../system-state";

/** Charges: each cancels one effect that would keep the creature from acting. */
export const controlBlocks = stayState("controlBlock", { charges: 0 });

const CONTROL_TAGS = [BattlerTagType.FLINCHED, BattlerTagType.INFATUATED];
const CONTROL_STATUSES = [StatusEffect.PARALYSIS, StatusEffect.SLEEP, StatusEffect.FREEZE];

export const isControlTag = (tagType: BattlerTagType): boolean => CONTROL_TAGS.includes(tagType);
export const isControlStatus = (effect: StatusEffect): boolean => CONTROL_STATUSES.includes(effect);

export function tryConsumeControlBlock(critter: Critter): boolean {
  if (controlBlocks(critter).charges <= 0) {
    return false;
  }
  controlBlocks(critter).charges--;
  void critter.updateInfo();
  return true;
}

/** Answers how many effects were removed. */
export function clearControlEffects(critter: Critter): number {
  let removed = 0;
  if (critter.status && isControlStatus(critter.status.effect) && critter.tryConsumeControlBlock()) {
    critter.resetStatus();
    removed++;
  }
  for (const tagType of CONTROL_TAGS) {
    if (critter.getTag(tagType) && critter.tryConsumeControlBlock()) {
      critter.removeTag(tagType);
      removed++;
    }
  }
  if (removed > 0) {
    void critter.updateInfo();
  }
  return removed;
}
