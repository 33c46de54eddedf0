import type { BattleScene } from "../../../src/battle/battle-scene";
import { Stat } from "../../../src/core/enums/creature";
import { MoveId } from "../../../src/core/enums/move-id";
import { type Phase, type PhaseName, phases } from "../../../src/core/phase";
import type { Critter } from "../../../src/field/critter";
import { allMoves } from "../../../src/moves/all-moves";
import type { MoveAttrName } from "../../../src/moves/move-attr";
import type { MoveUse } from "../../../src/moves/move-use";
import type { Complaint } from "./inspector";

/** A changed speed sorts the rest of the turn anew. */
const SORTING: PhaseName[] = ["StatStageChangePhase", "FormChangePhase"];
/** Moves of these kinds let somebody act sooner or later than was planned. */
const MOVING: MoveAttrName[] = ["AfterYouAttr", "ForceLastAttr", "CueNextRoundAttr", "AwaitCombinedPledgeAttr"];

/** Works out from priorities and speeds alone who comes before whom. */
export function inspectOrder(scene: BattleScene, planned: readonly MoveUse[]): Complaint[] {
  const areSlowFirst = scene.arena.getTags("TrickRoomTag").length % 2 === 1;
  const turns = planned.map(({ user }) => {
    const move = allMoves[scene.currentBattle!.turnCommands[user.getBattlerIndex()]!.move!.move]!;
    const speed = user.getEffectiveStat(Stat.SPD) * (areSlowFirst ? -1 : 1);
    return { user, name: `${user.name}'s ${MoveId[move.id]}`, priority: move.getPriority(user), speed };
  });
  return turns.slice(1).map((next, i) => {
    const turn = turns[i]!;
    const isDue = turn.priority > next.priority || (turn.priority === next.priority && turn.speed >= next.speed);
    const mayPushIn = isLucky(scene, turn.user) && Math.ceil(turn.priority) === Math.ceil(next.priority);
    return (
      !isDue &&
      !mayPushIn &&
      `${turn.name} comes before ${next.name}: ${JSON.stringify([turn, next], ["priority", "speed"])}`
    );
  });
}

/** An ability or an item lets it act sooner now and then. */
const isLucky = (scene: BattleScene, critter: Critter): boolean =>
  critter.hasAbilityWithAttr("BypassSpeedChanceAbAttr") ||
  scene.getModifiers("BypassSpeedChanceModifier", critter.isPlayer()).some(({ critterId }) => critterId === critter.id);

/** What may come in between and change the order that a turn began with. A shell trap goes off at once. */
export const changesOrder = (phase: Phase): boolean =>
  SORTING.some((name) => phases.is(phase, name)) ||
  (phases.is(phase, "MoveEffectPhase") &&
    (MOVING.some((name) => phase.use.move.hasAttr(name)) ||
      phase.use.user.getOpponents().some((opponent) => opponent.getTag("ShellTrapTag")?.activated)));
