import { tellAbilityGained, tellAbilityLost } from "../../../abilities/apply";
import { globalScene } from "../../../core/global-scene";
import type { Arena } from "../../../field/arena";
import type { Critter } from "../../../field/critter";
import { say } from "../../effects";
import { ArenaTag, arenaTags } from "../arena-tag";
import { announce } from "../effects";

const GIVES_OFF_GAS = "PreLeaveFieldRemoveSuppressAbilitiesSourceAbAttr";

const givesOffGas = (critter: Critter): boolean => critter.hasAbilityWithAttr(GIVES_OFF_GAS, false);

/** Gas that silences all other abilities for as long as somebody gives it off. */
export class SuppressAbilitiesTag extends ArenaTag {
  readonly #sourceIds = new Set(this.sourceId === undefined ? [] : [this.sourceId]);
  /** Abilities that wake up as it goes must find it gone. */
  beingRemoved = false;

  override onAdd(): void {
    const source = this.getSourceCritter();
    if (!source) {
      return;
    }
    announce("arenaTag:neutralizingGasOnAdd", source);
    for (const critter of globalScene.getField(true)) {
      if (critter !== source) {
        tellAbilityLost(critter, true);
        tellAbilityLost(critter, false);
      }
    }
  }

  override onOverlap(_arena: Arena, source: Critter | null): void {
    if (source) {
      this.#sourceIds.add(source.id);
      announce("arenaTag:neutralizingGasOnAdd", source);
    }
  }

  onSourceLeave(arena: Arena, leaver: Critter): void {
    this.#sourceIds.delete(leaver.id);
    // Only this one is saved.
    [this.sourceId] = this.#sourceIds;
    if (this.#sourceIds.size === 0) {
      arena.removeTag(this.tagType);
    } else if (this.#sourceIds.size === 1) {
      const holder = globalScene.getField(true).find((critter) => critter !== leaver && givesOffGas(critter));
      if (holder) {
        tellAbilityGained(holder, holder.getAbility().hasAttr(GIVES_OFF_GAS));
      }
    }
  }

  override onRemove(_arena: Arena, quiet = false): void {
    this.beingRemoved = true;
    if (!quiet) {
      say("arenaTag:neutralizingGasOnRemove");
    }
    for (const critter of globalScene.getField(true)) {
      if (!givesOffGas(critter)) {
        tellAbilityGained(critter, true);
        tellAbilityGained(critter, false);
      }
    }
  }

  /** Two holders silence each other's second ability. */
  shouldApplyToSelf(): boolean {
    return this.#sourceIds.size > 1;
  }
}

arenaTags.register("SuppressAbilitiesTag", SuppressAbilitiesTag);

declare module "../arena-tag" {
  interface ArenaTagClasses {
    SuppressAbilitiesTag: typeof SuppressAbilitiesTag;
  }
}
