import type { BattlerIndex } from "../../../core/enums/battle";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import type { CritterMove } from "../../../field/critter-move";
import type { TurnMove } from "../../../field/critter/records";
import type { MovePredicate } from "../../conditions";
import { say } from "../../effects";
import { type Effect, moveAttrs, MoveEffectAttr } from "../../move-attr";
import { getMoveTargets } from "../../targets";
import { MoveUse } from "../../move-use";

/** Moves that nobody can be told to repeat. */
const INSTRUCT_EXCLUSIONS = new Set([
  MoveId.OUTRAGE,
  MoveId.RAGING_FURY,
  MoveId.ROLLOUT,
  MoveId.PETAL_DANCE,
  MoveId.THRASH,
  MoveId.ICE_BALL,
  MoveId.BIDE,
  MoveId.SHELL_TRAP,
  MoveId.BEAK_BLAST,
  MoveId.FOCUS_PUNCH,
  MoveId.FAKE_OUT,
  MoveId.FIRST_IMPRESSION,
  MoveId.MAT_BLOCK,
  MoveId.HYPER_BEAM,
  MoveId.ETERNABEAM,
  MoveId.FRENZY_PLANT,
  MoveId.BLAST_BURN,
  MoveId.HYDRO_CANNON,
  MoveId.GIGA_IMPACT,
  MoveId.PRISMATIC_LASER,
  MoveId.ROAR_OF_TIME,
  MoveId.ROCK_WRECKER,
  MoveId.METEOR_ASSAULT,
  MoveId.DIG,
  MoveId.FLY,
  MoveId.BOUNCE,
  MoveId.SHADOW_FORCE,
  MoveId.PHANTOM_FORCE,
  MoveId.DIVE,
  MoveId.ELECTRO_SHOT,
  MoveId.ICE_BURN,
  MoveId.GEOMANCY,
  MoveId.FREEZE_SHOCK,
  MoveId.SKY_DROP,
  MoveId.SKY_ATTACK,
  MoveId.SKULL_BASH,
  MoveId.SOLAR_BEAM,
  MoveId.SOLAR_BLADE,
  MoveId.METEOR_BEAM,
  MoveId.INSTRUCT,
  MoveId.KINGS_SHIELD,
  MoveId.SKETCH,
  MoveId.TRANSFORM,
  MoveId.MIMIC,
  MoveId.STRUGGLE,
]);

function getRepeatable(target: Critter): { entry: TurnMove; slot: CritterMove } | undefined {
  const entry = target.getLastXMoves(-1).find((candidate) => candidate.move !== MoveId.NONE);
  const slot = entry && target.getMoveset().find((candidate) => candidate?.moveId === entry.move);
  return entry && slot ? { entry, slot } : undefined;
}

/** The target uses its last move once more, right away. */
export class RepeatMoveAttr extends MoveEffectAttr {
  override apply({ user, target }: Effect): void {
    const repeatable = getRepeatable(target);
    if (!repeatable) {
      return;
    }
    const { entry, slot } = repeatable;
    const targets = slot.getMove().isMultiTarget()
      ? getMoveTargets(target, entry.move).targets
      : redirectFromFainted(target, entry.targets);
    say("moveTriggers:instructingMove", {
      userCritterName: getCritterNameWithAffix(user),
      targetCritterName: getCritterNameWithAffix(target),
    });
    const use = new MoveUse(target, slot, targets, "repeated");
    globalScene.appendToPhase(phases.create("MovePhase", use), "MoveEndPhase");
  }

  override getCondition(): MovePredicate {
    return (_user, target) => {
      const slot = getRepeatable(target)?.slot;
      return (
        slot !== undefined &&
        slot.ppUsed < slot.getMovePp() &&
        !slot.getMove().isChargingMove() &&
        !INSTRUCT_EXCLUSIONS.has(slot.moveId)
      );
    };
  }

  override getTargetBenefitScore(): number {
    return 2;
  }
}

/** The partner of a target that has fainted since. */
function redirectFromFainted(critter: Critter, targets: BattlerIndex[]): BattlerIndex[] {
  const [index] = targets;
  const first = globalScene.getField()[index];
  if (!globalScene.currentBattle?.double || targets.length !== 1 || !first?.isFainted() || !first.isOpponent(critter)) {
    return targets;
  }
  const ally = first.getAllies().find((candidate) => candidate.isActive(true));
  return ally ? [ally.getBattlerIndex()] : targets;
}

moveAttrs.register("RepeatMoveAttr", RepeatMoveAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    RepeatMoveAttr: typeof RepeatMoveAttr;
  }
}
