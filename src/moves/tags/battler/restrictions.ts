import { ask } from "../../../battle/moments";
import { getRound } from "../../../battle/round/round";
import { BattlerTagLapseType } from "../../../core/enums/battler-tag-type";
import { Stat } from "../../../core/enums/creature";
import { MoveCategory, MoveFlags, MoveResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { allMoves } from "../../all-moves";
import { canEncore } from "../../table/requirements";
import { BattlerTag, battlerTags } from "../battler-tag";
import { cancelMove, announce } from "../effects";
import { readMove } from "../records";
import { isOwnUse, MoveUse } from "../../move-use";

/** Keeps the creature from some of its moves: it cannot choose them, nor go through with one chosen before. */
export abstract class MoveRestrictionBattlerTag extends BattlerTag {
  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.PRE_MOVE) {
      return super.lapse(critter, lapseType);
    }
    const phase = globalScene.getCurrentPhase();
    if (phases.is(phase, "MovePhase") && this.isMoveRestricted(phase.move.moveId, critter)) {
      const text = this.interruptedText(critter, phase.move.moveId);
      if (text) {
        globalScene.queueMessage(text);
      }
      cancelMove();
    }
    return true;
  }

  abstract isMoveRestricted(move: MoveId, critter?: Critter): boolean;

  isMoveTargetRestricted(_move: MoveId, _user: Critter, _target: Critter): boolean {
    return false;
  }

  abstract selectionDeniedText(critter: Critter, move: MoveId): string;

  interruptedText(_critter: Critter, _move: MoveId): string {
    return "";
  }
}

const nameOf = (move: MoveId): string => allMoves[move]!.name;

/** Is about one of the creature's moves. */
abstract class OneMoveTag extends MoveRestrictionBattlerTag {
  moveId = MoveId.NONE;

  override loadTag(record: this): void {
    super.loadTag(record);
    this.moveId = readMove(record.moveId, MoveId.NONE);
  }
}

/** The move that the creature used last is out of reach for four turns. */
export class DisabledTag extends OneMoveTag {
  override onAdd(critter: Critter): void {
    const last = critter.getLastXMoves(-1).find(isOwnUse)?.move ?? MoveId.NONE;
    if (last !== MoveId.NONE && last !== MoveId.STRUGGLE) {
      this.moveId = last;
      announce("battlerTags:disabledOnAdd", critter, { moveName: nameOf(last) });
    }
  }

  override onRemove(critter: Critter): void {
    if (this.moveId !== MoveId.NONE) {
      announce("battlerTags:disabledLapse", critter, { moveName: nameOf(this.moveId) });
    }
  }

  override isMoveRestricted(move: MoveId): boolean {
    return move === this.moveId;
  }

  override selectionDeniedText(_critter: Critter, move: MoveId): string {
    return t("battle:moveDisabled", { moveName: nameOf(move) });
  }

  override interruptedText(critter: Critter, move: MoveId): string {
    return t("battle:disableInterruptedMove", {
      critterNameWithAffix: getCritterNameWithAffix(critter),
      moveName: nameOf(move),
    });
  }
}

/** Ties the creature to the move it has just used. */
abstract class MoveLockTag extends OneMoveTag {
  override canAdd(critter: Critter): boolean {
    return getLastValidMove(critter) !== undefined;
  }

  override onAdd(critter: Critter): void {
    this.moveId = getLastValidMove(critter)!;
  }

  override isMoveRestricted(move: MoveId): boolean {
    return move !== this.moveId;
  }

  override selectionDeniedText(critter: Critter): string {
    return t("battle:canOnlyUseMove", {
      moveName: nameOf(this.moveId),
      critterName: getCritterNameWithAffix(critter),
    });
  }
}

function getLastValidMove(critter: Critter): MoveId | undefined {
  const last = critter.getLastXMoves()[0];
  return last && last.move !== MoveId.NONE && last.move !== MoveId.STRUGGLE && isOwnUse(last) ? last.move : undefined;
}

/** More attack in return for a single move. */
export class GorillaTacticsTag extends MoveLockTag {
  override canAdd(critter: Critter): boolean {
    return super.canAdd(critter) && !critter.getTag("GorillaTacticsTag");
  }

  override onAdd(critter: Critter): void {
    super.onAdd(critter);
    critter.setStat(Stat.ATK, critter.getStat(Stat.ATK, false) * 1.5, false);
  }
}

/** What choice items once did; they keep their lock elsewhere now. */
export class ChoiceLockTag extends MoveLockTag {
  override canAdd(critter: Critter): boolean {
    return super.canAdd(critter) && !critter.getTag("ChoiceLockTag");
  }

  override isMoveRestricted(move: MoveId): boolean {
    return this.moveId !== MoveId.NONE && super.isMoveRestricted(move);
  }
}

/** Has to repeat its last move three times, as long as it has PP. */
export class EncoreTag extends OneMoveTag {
  override canAdd(critter: Critter): boolean {
    if (!canEncore(critter, critter, allMoves[MoveId.ENCORE]!)) {
      return false;
    }
    this.moveId = critter.getLastXMoves()[0]!.move;
    return true;
  }

  override onAdd(critter: Critter): void {
    announce("battlerTags:encoreOnAdd", critter);
    const slot = this.#findSlot(critter);
    const waiting = getRound().getPlan(critter);
    if (slot && waiting && !waiting.plan) {
      getRound().replan(new MoveUse(critter, slot, critter.getLastXMoves()[0]!.targets, "commanded"));
    }
  }

  override onRemove(critter: Critter): void {
    announce("battlerTags:encoreOnRemove", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.CUSTOM) {
      return super.lapse(critter, lapseType);
    }
    const slot = this.#findSlot(critter);
    return !!slot && slot.getPpRatio() > 0;
  }

  override isMoveRestricted(move: MoveId): boolean {
    return move !== this.moveId;
  }

  override selectionDeniedText(_critter: Critter, move: MoveId): string {
    return t("battle:moveDisabled", { moveName: nameOf(move) });
  }

  #findSlot(critter: Critter) {
    return critter.getMoveset().find((slot) => slot?.moveId === this.moveId);
  }
}

/** Cannot use the same move twice in a row. */
export class TormentTag extends MoveRestrictionBattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:tormentOnAdd", critter, {}, 1500);
  }

  override lapse(critter: Critter): boolean {
    return critter.isActive(true);
  }

  override isMoveRestricted(move: MoveId, critter?: Critter): boolean {
    const last = critter?.getLastXMoves()[0];
    return (
      last?.move === move &&
      (last.result === MoveResult.SUCCESS || last.result === MoveResult.MISS) &&
      move !== MoveId.STRUGGLE &&
      !allMoves[move]!.hasAttr("ConsecutiveUseDoublePowerAttr") &&
      !critter!.getTag("FrenzyTag")
    );
  }

  override selectionDeniedText(critter: Critter): string {
    return t("battle:moveDisabledTorment", { critterNameWithAffix: getCritterNameWithAffix(critter) });
  }
}

/** Nothing but attacks. */
export class TauntTag extends MoveRestrictionBattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:tauntOnAdd", critter, {}, 1500);
  }

  override onRemove(critter: Critter): void {
    announce("battlerTags:tauntOnRemove", critter);
  }

  override isMoveRestricted(move: MoveId): boolean {
    return allMoves[move]!.category === MoveCategory.STATUS;
  }

  override selectionDeniedText(critter: Critter, move: MoveId): string {
    return t("battle:moveDisabledTaunt", {
      critterNameWithAffix: getCritterNameWithAffix(critter),
      moveName: nameOf(move),
    });
  }

  override interruptedText(critter: Critter, move: MoveId): string {
    return this.selectionDeniedText(critter, move);
  }
}

/** No move that its source knows, while the source stands. */
export class ImprisonTag extends MoveRestrictionBattlerTag {
  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    const isHeld = !!this.getSourceCritter()?.isActive(true);
    if (isHeld && lapseType === BattlerTagLapseType.PRE_MOVE) {
      super.lapse(critter, lapseType);
    }
    return isHeld;
  }

  override isMoveRestricted(move: MoveId): boolean {
    const source = this.getSourceCritter();
    return !!source?.isActive(true) && source.getMoveset().some((slot) => slot?.moveId === move);
  }

  override selectionDeniedText(critter: Critter, move: MoveId): string {
    return t("battle:moveDisabledImprison", {
      critterNameWithAffix: getCritterNameWithAffix(critter),
      moveName: nameOf(move),
    });
  }

  override interruptedText(critter: Critter, move: MoveId): string {
    return this.selectionDeniedText(critter, move);
  }
}

/** Neither heals nor is healed. */
export class HealBlockTag extends MoveRestrictionBattlerTag {
  /** Said in place of a heal. */
  onActivation(critter: Critter): string {
    return t("battle:battlerTagsHealBlock", { critterNameWithAffix: getCritterNameWithAffix(critter) });
  }

  override onAdd(critter: Critter): void {
    globalScene.queueMessage(this.onActivation(critter));
  }

  override onRemove(critter: Critter): void {
    announce("battle:battlerTagsHealBlockOnRemove", critter);
  }

  override isMoveRestricted(move: MoveId): boolean {
    return allMoves[move]!.hasFlag(MoveFlags.TRIAGE_MOVE) && allMoves[move]!.category === MoveCategory.STATUS;
  }

  /** Some attacks heal when they are aimed at an ally. */
  override isMoveTargetRestricted(id: MoveId, user: Critter, target: Critter): boolean {
    const move = allMoves[id]!;
    return (
      move.hasAttr("HealOnAllyAttr") && ask("category", { user, target, move }, move.category) === MoveCategory.STATUS
    );
  }

  override selectionDeniedText(critter: Critter, move: MoveId): string {
    return t("battle:moveDisabledHealBlock", {
      critterNameWithAffix: getCritterNameWithAffix(critter),
      moveName: nameOf(move),
      healBlockName: nameOf(MoveId.HEAL_BLOCK),
    });
  }

  override interruptedText(critter: Critter, move: MoveId): string {
    return this.selectionDeniedText(critter, move);
  }
}

/** Cannot make a sound. */
export class ThroatChoppedTag extends MoveRestrictionBattlerTag {
  override isMoveRestricted(move: MoveId): boolean {
    return allMoves[move]!.hasFlag(MoveFlags.SOUND_BASED);
  }

  override selectionDeniedText(_critter: Critter, move: MoveId): string {
    return t("battle:moveCannotBeSelected", { moveName: nameOf(move) });
  }

  override interruptedText(critter: Critter): string {
    return t("battle:throatChopInterruptedMove", { critterName: getCritterNameWithAffix(critter) });
  }
}

battlerTags.register("MoveRestrictionBattlerTag", MoveRestrictionBattlerTag);
battlerTags.register("DisabledTag", DisabledTag);
battlerTags.register("GorillaTacticsTag", GorillaTacticsTag);
battlerTags.register("ChoiceLockTag", ChoiceLockTag);
battlerTags.register("EncoreTag", EncoreTag);
battlerTags.register("TormentTag", TormentTag);
battlerTags.register("TauntTag", TauntTag);
battlerTags.register("ImprisonTag", ImprisonTag);
battlerTags.register("HealBlockTag", HealBlockTag);
battlerTags.register("ThroatChoppedTag", ThroatChoppedTag);

declare module "../battler-tag" {
  interface BattlerTagClasses {
    MoveRestrictionBattlerTag: typeof MoveRestrictionBattlerTag;
    DisabledTag: typeof DisabledTag;
    GorillaTacticsTag: typeof GorillaTacticsTag;
    ChoiceLockTag: typeof ChoiceLockTag;
    EncoreTag: typeof EncoreTag;
    TormentTag: typeof TormentTag;
    TauntTag: typeof TauntTag;
    ImprisonTag: typeof ImprisonTag;
    HealBlockTag: typeof HealBlockTag;
    ThroatChoppedTag: typeof ThroatChoppedTag;
  }
}
