import { canFight } from "../battle/line-up";
import { returnToPlace } from "../battle/phases/healing/revival-phases";
import { Command } from "../core/enums/command";
import { MoveId } from "../core/enums/move-id";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { type PhaseOf, phases } from "../core/phase";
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
  ui.clearText();
  const isLesson = type instanceof TmModifierType || type instanceof RememberMoveModifierType;
  if (isLesson || type instanceof CritterLevelIncrementModifierType) {
    growNow(isLesson);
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

/** What the item brings comes at once, and then the question for orders: also to a partner that has lost its own by it. */
function growNow(costsTurn: boolean): void {
  const phase = globalScene.currentPhase as PhaseOf<"CommandPhase">;
  const slot = phase.getFieldIndex();
  if (costsTurn) {
    const move = { move: MoveId.NONE, targets: [] };
    globalScene.currentBattle!.turnCommands[slot] = { command: Command.FIGHT, move, skip: true };
  }
  globalScene.unshiftPhase(phases.create("MissingCommandsPhase", slot + 1));
  phase.end();
}
