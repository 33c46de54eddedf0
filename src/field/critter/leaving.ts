import { tell } from "../../battle/moments";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterAnimType } from "../../core/enums/battle-anim";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../critter";
import { endStay } from "../system-state";
import { CritterBattleData, CritterBattleSummonData, CritterSummonData } from "./records";

// What a creature leaves behind, and what it starts with when it comes.

export function resetSummonData(critter: Critter): void {
  if (critter.summonData?.speciesForm) {
    critter.summonData.speciesForm = null;
    critter.updateFusionPalette();
  }
  critter.summonData = new CritterSummonData();
  critter.switchOutStatus = false;
  if (!critter.battleData) {
    critter.resetBattleData();
  }
  critter.resetBattleSummonData();
  if (critter.summonDataPrimer) {
    applyPrimedRecord(critter, critter.summonData, critter.summonDataPrimer);
    Object.assign(critter.ensureBattleSummonData(), critter.battleSummonDataPrimer);
    critter.summonDataPrimer = null;
    critter.battleSummonDataPrimer = null;
  }
  void critter.updateInfo();
}

/** What a save has kept of the creature's last stay on the field. */
function applyPrimedRecord(critter: Critter, summonData: CritterSummonData, primed: CritterSummonData): void {
  for (const [key, value] of Object.entries(primed)) {
    if (value !== undefined && key in summonData) {
      Reflect.set(summonData, key, value);
    }
  }
  // Beside a mimicked move stand the creature's own slots, whose PP are spent for good.
  summonData.moveset &&= summonData.moveset.map((slot, i) =>
    JSON.stringify(slot) === JSON.stringify(critter.moveset[i]) ? critter.moveset[i]! : slot,
  );
  if (summonData.speciesForm) {
    // Parties are loaded with their own pictures.
    void critter.loadAssets(false);
  }
  const substitute = critter.getTag("SubstituteTag");
  if (substitute) {
    globalScene.triggerCritterBattleAnim(critter, CritterAnimType.SUBSTITUTE_ADD);
    substitute.sourceInFocus = false;
  }
  if (isInsideAlly(critter)) {
    critter.setVisible(false);
  }
}

function isInsideAlly(critter: Critter): boolean {
  const ally = critter.getAllyOfSpecies(SpeciesId.MAWLEN);
  const allyTags = [...(ally?.summonDataPrimer?.tags ?? []), ...(ally?.summonData?.tags ?? [])];
  return (
    !!globalScene.currentBattle?.double &&
    allyTags.some((tag) => tag.tagType === BattlerTagType.COMMANDED && tag.sourceId === critter.id) &&
    critter.hasAbilityWithAttr("CommanderAbAttr")
  );
}

export function resetBattleSummonData(critter: Critter): void {
  critter.battleSummonData = new CritterBattleSummonData();
  critter.lapseTag(BattlerTagType.SEEDED);
  globalScene.triggerCritterFormChange(critter, "SpeciesFormChangePostMoveTrigger", { delayed: true });
}

/** A new wave forgets the last turn, and who struck last. */
export function resetBattleData(critter: Critter): void {
  critter.resetTurnData();
  critter.battleData = new CritterBattleData();
  critter.lastAttacker = null;
}

export interface Leaving {
  clearEffects?: boolean;
  hideInfo?: boolean;
  destroy?: boolean;
}

export function leaveField(critter: Critter, { clearEffects = true, hideInfo = true, destroy }: Leaving = {}): void {
  critter.resetSprite();
  critter.resetTurnData();
  clearBorrowedState(critter);
  for (const other of globalScene.getField(true)) {
    if (other !== critter) {
      other.removeTagsBySourceId(critter.id);
    }
  }
  if (clearEffects) {
    critter.destroySubstitute();
    critter.resetSummonData();
  }
  if (hideInfo) {
    void critter.hideInfo();
  }
  tell("leavingField", { critter });
  critter.setSwitchOutStatus(true);
  globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeActiveTrigger", { delayed: true });
  globalScene.field.remove(critter, destroy);
  globalScene.updateModifierBar(critter.isPlayer());
}

/** What others have lent the creature for its stay. */
export function clearBorrowedState(critter: Critter): void {
  if (critter.forcedAbility !== undefined) {
    critter.forcedAbility = undefined;
    critter.calculateStats();
  }
  tell("fieldLeft", { critter });
  critter.hp = Math.min(critter.hp, critter.getMaxHp());
  endStay(critter);
}
