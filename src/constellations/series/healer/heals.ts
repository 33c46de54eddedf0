import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { Stat } from "../../../core/enums/creature";
import { MoveCategory } from "../../../core/enums/move";
import type { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { passingState } from "../../../field/system-state";
import { allMoves } from "../../../moves/all-moves";
import type { Move } from "../../../moves/move";
import type { MoveUse } from "../../../moves/move-use";
import { isSpreadMove, type MoveTargetSet } from "../../../moves/targets";
import { addHooks } from "../../../battle/moments";
import { refillPp } from "../../pp-refill";
import { livingParty, standingAllies, weakestOf } from "../../sides";
import { healerConvertHealValue, healerHealValue, healerLossBonus } from "./amounts";
import {
  findHealerWithNode,
  HEALER_NODE as NODE,
  healerNodeActive,
  healerResourceAvailable,
  logHealer as log,
  protect,
} from "./nodes";
import { gainVigorOnHeal, healerVigorStacksOf, inHealerChant } from "./vigor";

// A healer's two heals: the attack that it turns into one, and the chant that follows any of its moves.

const CHANT_PP = 5;
const CLEANSE_TURNS = 1;

const thisAction = passingState("action", { hasChanted: false });

addHooks(
  "healer",
  {
    targetsInstead: ({ user, move }) => getConversionTargets(user, move),
    // No ally dodges help.
    accuracy: ({ user, move }, accuracy) => (shouldHealerBlockDamage(user, move) ? -1 : accuracy),
    strikeReplaced: ({ use, targets }) => applyHealerDamageMoveInterception(use, targets),
    strikesOver: ({ use }) => applyHealerOnMoveUse(use),
  },
  { strikeReplaced: "[生命的余响] 招式转换失败:", strikesOver: "[生命的余响] 招式结算失败:" },
);

const canBeHealed = (critter: Critter): boolean => !critter.getTag(BattlerTagType.HEAL_BLOCK);

const healableAllies = (): Critter[] => standingAllies().filter(canBeHealed);

/** Of those given, the weakest alone. */
const onlyWeakest = (critters: Critter[]): Critter[] => critters.filter((critter) => critter === weakestOf(critters));

/** Without the bond everybody is healed as if unhurt. */
const ratioSeenBy = (healer: Critter, target: Critter): number =>
  healerNodeActive(healer, NODE.BOND) ? target.getHpRatio(true) : 1;

function shouldHealerBlockDamage(user: Critter, move: Move): boolean {
  return healerResourceAvailable(user) && move.category !== MoveCategory.STATUS;
}

/** A spread move heals all, and asks for no choice. */
function getConversionTargets(user: Critter, moveId: MoveId): MoveTargetSet | undefined {
  const move = allMoves[moveId];
  const allies = move && shouldHealerBlockDamage(user, move) && move.power > 0 ? healableAllies() : [];
  if (allies.length === 0) {
    return undefined;
  }
  const choices = isSpreadMove(user, move) ? onlyWeakest(allies) : allies;
  return { targets: choices.map((ally) => ally.getBattlerIndex()), multiple: false };
}

/** Answers whether the move's damage and effects fall away. */
function applyHealerDamageMoveInterception({ user, move }: MoveUse, targets: Critter[]): boolean {
  if (!shouldHealerBlockDamage(user, move)) {
    return false;
  }
  if (move.power > 0) {
    applyHealerMoveConversion(user, move, targets);
  } else {
    log(`${move.name}：伤害招式但威力 ≤ 0（${move.power}）→ 既不转换也不造成伤害`);
  }
  return true;
}

function applyHealerMoveConversion(healer: Critter, move: Move, targets: Critter[]): void {
  const isSpread = isSpreadMove(healer, move);
  const allies = healableAllies();
  const chosen = targets.find((target) => allies.includes(target));
  const patients = isSpread ? allies : chosen ? [chosen] : onlyWeakest(allies);
  const stacks = healerVigorStacksOf(healer);
  let total = 0;
  for (const patient of patients) {
    const factor = 1 + healerLossBonus(ratioSeenBy(healer, patient));
    total += healOne(healer, patient, stacks, healerConvertHealValue(patient.getMaxHp(), move.power, isSpread, factor));
  }
  const kind = isSpread ? "群体" : "单体";
  log(`招式转治疗：${move.name}（威力 ${move.power}，${kind}）→ ${patients.length} 名队友，实收 ${total}`);
}

/** It reaches the bench too. */
function applyHealerOnMoveUse({ user: healer, move }: MoveUse): void {
  if (!healerResourceAvailable(healer) || !inHealerChant(healer) || thisAction(healer).hasChanted) {
    return;
  }
  const six = healerNodeActive(healer, NODE.RESONANCE);
  const members = livingParty().filter(canBeHealed);
  const patients = six ? members : onlyWeakest(members);
  if (patients.length === 0) {
    return;
  }
  const stacks = healerVigorStacksOf(healer);
  for (const patient of patients) {
    const options = { six, hpRatio: ratioSeenBy(healer, patient), spread: six };
    const amount = healerHealValue(healer.getEffectiveStat(Stat.SPDEF), stacks, options);
    // It comes by itself after every move: nobody needs to hear each time who had no need of it.
    healOne(healer, patient, stacks, amount, { isQuiet: true });
  }
  thisAction(healer).hasChanted = true;
  for (const patient of patients) {
    const restored = refillPp(patient, CHANT_PP);
    if (restored > 0) {
      log(`${patient.name} 回复 ${restored} 点 PP`);
    }
  }
  log(`触发 B（圣咏）：${move.name} → ${patients.length} 名队友（【生机】${stacks}）`);
}

/** Answers the HP that it expects to restore. */
function healOne(healer: Critter, patient: Critter, stacks: number, amount: number, { isQuiet = false } = {}): number {
  if (healerNodeActive(healer, NODE.CLEANSE)) {
    patient.resetStatus({ revive: false });
    protect(patient, "healer:cleanse", CLEANSE_TURNS);
  }
  const expected = healCritter(patient, amount, isQuiet);
  gainVigorOnHeal(healer);
  log(`${healer.name} → ${patient.name} 回复 ${amount}（【生机】${stacks}，实收 ${expected}）`);
  return expected;
}

function healCritter(patient: Critter, amount: number, isQuiet: boolean): number {
  if (!patient.isOnField()) {
    const restored = patient.heal(amount);
    void patient.updateInfo();
    return restored;
  }
  const missing = Math.max(patient.getInverseHp(), 0);
  const tellsOfFullHp = !isQuiet && (missing > 0 || !!findHealerWithNode(NODE.OVERFLOW));
  const slot = patient.getBattlerIndex();
  globalScene.unshiftPhase(
    phases.create("CritterHealPhase", slot, amount, { showFullHpMessage: tellsOfFullHp, skipAnim: true }),
  );
  return Math.min(amount, missing);
}
