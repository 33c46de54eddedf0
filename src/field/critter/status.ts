import { ask, decide, tell } from "../../battle/moments";
import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, StatusEffect } from "../../core/enums/creature";
import { TerrainType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { Status } from "../../core/rules/status";
import { SUN } from "../../core/rules/weather-families";
import type { Critter } from "../critter";
import { isControlStatus } from "./control-blocks";

/** Frames a second. */
const AWAKE_FRAME_RATE = 17;
const ASLEEP_FRAME_RATE = 4;

export interface StatusAttempt {
  quiet?: boolean;
  sameEffectOnly?: boolean;
  source?: Critter | null;
  ignoreField?: boolean;
}

export function canSetStatus(
  critter: Critter,
  effect: StatusEffect,
  { quiet, sameEffectOnly, source = null, ignoreField = false }: StatusAttempt = {},
): boolean {
  if (effect !== StatusEffect.FAINT) {
    const { status } = critter;
    const isTaken = sameEffectOnly ? status?.effect === effect : !!status;
    const isMisty = !ignoreField && isGroundedOn(critter, TerrainType.MISTY);
    if (isTaken || isMisty || (source && source !== critter && critter.isSafeguarded(source))) {
      return false;
    }
  }
  if (isImmune(critter, effect, source, ignoreField)) {
    return false;
  }
  const find: typeof decide = quiet ? ask : decide;
  const threat = { effect, target: critter, source };
  let isWardedOff = find("wardsOffStatus", { critter, ...threat });
  for (const ally of critter.getAlliedField()) {
    isWardedOff ||= find("wardsOffSideStatus", { critter: ally, ...threat });
  }
  return !isWardedOff;
}

const isGroundedOn = (critter: Critter, terrain: TerrainType): boolean =>
  globalScene.arena.getTerrainType() === terrain && critter.isGrounded();

function isImmune(critter: Critter, effect: StatusEffect, source: Critter | null, ignoreField: boolean): boolean {
  switch (effect) {
    case StatusEffect.POISON:
    case StatusEffect.TOXIC:
      return critter
        .getTypes({ includeLucaraType: true, forDefend: true })
        .some((type) => isPoisonProof(type) && !pierces(source, effect, type));
    case StatusEffect.PARALYSIS:
      return critter.isOfType(CritterType.ELECTRIC);
    case StatusEffect.SLEEP:
      return isGroundedOn(critter, TerrainType.ELECTRIC);
    case StatusEffect.FREEZE:
      return critter.isOfType(CritterType.ICE) || (!ignoreField && SUN.includes(globalScene.arena.getWeatherType()));
    case StatusEffect.BURN:
      return critter.isOfType(CritterType.FIRE);
    default:
      return false;
  }
}

const isPoisonProof = (type: CritterType): boolean => type === CritterType.POISON || type === CritterType.STEEL;

function pierces(source: Critter | null, effect: StatusEffect, defendingType: CritterType): boolean {
  return source !== null && ask("ignoresStatusImmunity", { critter: source, effect, defenderType: defendingType });
}

export interface StatusCause {
  asPhase?: boolean;
  source?: Critter | null;
  turnsRemaining?: number;
  sourceText?: string | null;
}

export function trySetStatus(
  critter: Critter,
  effect: StatusEffect,
  { asPhase, source = null, turnsRemaining = 0, sourceText = null }: StatusCause = {},
): boolean {
  if (
    !critter.canSetStatus(effect, { quiet: asPhase, source }) ||
    (critter.isFainted() && effect !== StatusEffect.FAINT) ||
    (isControlStatus(effect) && critter.tryConsumeControlBlock())
  ) {
    return false;
  }
  if (effect === StatusEffect.SLEEP || effect === StatusEffect.FREEZE) {
    critter.stopMultiHit();
  }
  if (asPhase) {
    const slot = critter.getBattlerIndex();
    globalScene.unshiftPhase(
      phases.create("ObtainStatusEffectPhase", slot, effect, turnsRemaining, sourceText, source),
    );
    return true;
  }

  const sleepTurns = effect === StatusEffect.SLEEP ? fallAsleep(critter) : undefined;
  critter.status = new Status(effect, 0, sleepTurns);
  tell("statusSet", { critter });
  if (effect !== StatusEffect.FAINT) {
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeStatusEffectTrigger", { delayed: true });
    tell("statusReceived", { critter, effect, source });
  }
  return true;
}

const HIDEOUTS = [BattlerTagType.UNDERGROUND, BattlerTagType.UNDERWATER, BattlerTagType.HIDDEN, BattlerTagType.FLYING];

/** Breaks off whatever takes two turns, and answers for how long the creature sleeps. */
function fallAsleep(critter: Critter): number {
  const turns = ask("sleepTurns", { critter }) ?? critter.randSeedIntRange(2, 4);
  critter.setFrameRate(ASLEEP_FRAME_RATE);
  const hideout = HIDEOUTS.find((tagType) => critter.getTag(tagType));
  if (hideout) {
    critter.removeTag(hideout);
    critter.removeTag(BattlerTagType.CHARGING);
  }
  return turns;
}

export interface StatusReset {
  revive?: boolean;
  confusion?: boolean;
  reloadAssets?: boolean;
}

export function resetStatus(critter: Critter, { revive = true, confusion, reloadAssets }: StatusReset = {}): void {
  const lastEffect = critter.status?.effect;
  if (!revive && lastEffect === StatusEffect.FAINT) {
    return;
  }
  critter.status = null;
  tell("statusCleared", { critter });
  if (lastEffect === StatusEffect.SLEEP) {
    critter.setFrameRate(AWAKE_FRAME_RATE);
    critter.lapseTag(BattlerTagType.NIGHTMARE);
  }
  if (confusion) {
    critter.lapseTag(BattlerTagType.CONFUSED);
  }
  if (reloadAssets) {
    void critter.loadAssets(false).then(() => critter.playAnim());
  }
}

export function isSafeguarded(critter: Critter, attacker: Critter): boolean {
  const side = critter.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
  if (!globalScene.arena.getTagOnSide(ArenaTagType.SAFEGUARD, side)) {
    return false;
  }
  return !ask("getsPastBarriers", { critter: attacker });
}
