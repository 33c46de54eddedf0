import { canFight } from "../battle/line-up";
import { returnToPlace } from "../battle/phases/healing/revival-phases";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { type PhaseOf, phases } from "../core/phase";
import type { Critter } from "../field/critter";
import type { PlayerCritter } from "../field/player-critter";
import { FormChangeItemModifierType } from "../items/kinds/forms";
import { CritterLevelIncrementModifierType, RememberMoveModifierType, TmModifierType } from "../items/kinds/training";
import type { ModifierType } from "../items/modifier-type";
import { chooseTarget } from "../rewards/item-target";

/** Leads from the backpack's screen to the party and back. Only a lesson costs the battler its turn. */
export async function useFromBackpack(type: ModifierType, useUp: () => void): Promise<void> {
  const { ui } = globalScene;
  ui.getHandler().clear();
  const target = await chooseTarget(type);
  const modifier = target && type.newModifier(...target);
  if (!modifier) {
    await ui.setMode(UiMode.SUPER_BACKPACK);
    return;
  }
  const [member] = target;
  const wasFainted = member.isFainted();
  globalScene.addModifier(modifier, { playSound: true });
  useUp();
  if (wasFainted && canFight(member)) {
    returnToPlace(member as PlayerCritter);
  }
  if (type instanceof TmModifierType || type instanceof RememberMoveModifierType) {
    await ui.setMode(UiMode.MESSAGE);
    globalScene.shiftPhase();
    return;
  }
  ui.clearText();
  if (type instanceof CritterLevelIncrementModifierType) {
    growNow(member);
    return;
  }
  await ui.setMode(UiMode.SUPER_BACKPACK);
  if (type instanceof FormChangeItemModifierType) {
    // Getting the item has queued the change for after the commands. It is shown now, and only once.
    globalScene.tryRemoveUnshiftedPhase(
      (phase) => phases.is(phase, "FormChangePhase") || phases.is(phase, "QuietFormChangePhase"),
    );
    globalScene.triggerCritterFormChange(member, "SpeciesFormChangeItemTrigger", { modal: true });
  }
}

/** Whoever evolves or forgets a move also forgets its orders. So it is asked for them afterwards. */
function growNow(member: Critter): void {
  const phase = globalScene.currentPhase as PhaseOf<"CommandPhase">;
  const last = phase.getFieldIndex();
  const first = member.isOnField() ? Math.min(member.getFieldIndex(), last) : last;
  for (let slot = first; slot <= last; slot++) {
    globalScene.unshiftPhase(phases.create("CommandPhase", slot));
  }
  phase.end();
}
