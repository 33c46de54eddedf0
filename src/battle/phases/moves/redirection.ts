import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerIndex } from "../../../core/enums/battle";
import { CritterType } from "../../../core/enums/creature";
import { MoveFlags } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { findPassiveWith } from "../../../field/critter/abilities";
import type { Move } from "../../../moves/move";
import { decide } from "../../moments";

/** Where a move at a single target really goes: abilities draw it, and whoever stands in the middle draws it more. */
export function redirect(user: Critter, chosen: BattlerIndex, move: Move): BattlerIndex {
  let target = chosen;
  for (const critter of globalScene.getField(true)) {
    if (critter !== user) {
      target = decide("target", { critter, move, user }, target);
    }
  }
  let isByAbility = target !== chosen;
  // Help for one's own side stays there.
  for (const opponent of move.isAllyTarget() ? [] : user.getOpponents()) {
    if (draws(opponent, user)) {
      target = opponent.getBattlerIndex();
      isByAbility = false;
    }
  }
  if (target === chosen) {
    return chosen;
  }
  if (move.getAttrs("BypassRedirectAttr").some((attr) => !attr.abilitiesOnly || isByAbility)) {
    return chosen;
  }
  if (user.hasAbilityWithAttr("BlockRedirectAbAttr")) {
    const passive = findPassiveWith(user, "BlockRedirectAbAttr");
    globalScene.unshiftPhase(phases.create("ShowAbilityPhase", user.getBattlerIndex(), !!passive, passive?.id));
    return chosen;
  }
  return target;
}

function draws(opponent: Critter, user: Critter): boolean {
  const tag = opponent.getTag("CenterOfAttentionTag");
  if (!tag) {
    return false;
  }
  return tag.tauntBattlerIndex === null
    ? !tag.powder || !isImmuneToPowder(user)
    : tag.tauntBattlerIndex === user.getBattlerIndex();
}

function isImmuneToPowder(critter: Critter): boolean {
  return (
    critter.isOfType(CritterType.GRASS) || critter.hasAbility(AbilityId.OVERCOAT) || critter.hasActiveSafetyGoggles()
  );
}

/** Whoever attacked the user last this turn; `ATTACKER` still when nobody did. */
export function findAttacker(user: Critter, move: Move): BattlerIndex {
  const [lastAttack] = user.turnData.attacksReceived;
  if (!lastAttack) {
    return BattlerIndex.ATTACKER;
  }
  const slot = lastAttack.sourceBattlerIndex;
  const isGone = globalScene.getField()[slot]?.hp === 0;
  if (!globalScene.currentBattle!.double || !move.hasFlag(MoveFlags.REDIRECT_COUNTER) || !isGone) {
    return slot;
  }
  const standing = user.getOpponents().find((opponent) => opponent.hp > 0);
  return standing?.getBattlerIndex() ?? BattlerIndex.ATTACKER;
}
