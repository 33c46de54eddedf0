/*
 * Rates the benched creatures of a trainer against the player's field and picks the next one to
 * send. Each score travels with the creature's index in the whole enemy party, so the list can be
 * filtered or sorted without losing whom it means.
 */
import { pickReserves } from "../../battle/line-up";
import { ArenaTagSide } from "../../core/enums/arena-tag-type";
import { TrainerSlot } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import type { EnemyCritter } from "../../field/enemy-critter";
import { arenaTags } from "../../moves/tags/arena-tag";
import type { Trainer } from "../trainer";

/** A place in the party, and how well its creature would do against the player's. */
export type MatchupScore = [partyIndex: number, score: number];

/** Pairs keep their parties apart. */
const ownerOf = (trainer: Trainer, slot: TrainerSlot): TrainerSlot => (trainer.isDouble() ? slot : TrainerSlot.NONE);

export function getPartyMemberMatchupScores(trainer: Trainer, slot: TrainerSlot, forSwitch: boolean): MatchupScore[] {
  const owner = ownerOf(trainer, slot);
  const party = globalScene.getEnemyParty();
  // An owner of NONE lets the whole party through; in a pair, a named slot keeps only its own
  // members.
  return pickReserves(party.filter((member) => !owner || member.trainerSlot === owner)).map((member) => [
    party.indexOf(member),
    scoreOf(member, forSwitch),
  ]);
}

function scoreOf(member: EnemyCritter, forSwitch: boolean): number {
  const opponents = globalScene.getPlayerField().filter((critter) => critter.isAllowedInBattle());
  let score = 0;
  for (const opponent of opponents) {
    score += member.getMatchupScore(opponent);
    if (opponent.species.legendary) {
      score /= 2;
    }
  }
  // Makes the sum an average, so one opponent and two compare alike. With nobody on the field it
  // divides by 1 and the score stays 0.
  score /= Math.max(opponents.length, 1);
  // Traps on the trainer's own side count only for a member that would have to come in.
  if (forSwitch && !member.isOnField()) {
    for (const tag of globalScene.arena.findTagsOnSide(
      (other) => arenaTags.is(other, "ArenaTrapTag"),
      ArenaTagSide.ENEMY,
    )) {
      score *= arenaTags.is(tag, "ArenaTrapTag") ? tag.getMatchupScoreMultiplier(member) : 1;
    }
  }
  return score;
}

/** Of equally good members, chance sends one. */
export function getNextSummonIndex(scores: MatchupScore[]): number {
  const highest = Math.max(...scores.map(([, score]) => score));
  const best = scores.filter(([, score]) => score === highest);
  let drawn = 0;
  if (best.length > 1) {
    // The draw has a seed offset of its own, taken from the turn: turn 3 gives 12. The callback
    // must have run before the return below reads the result.
    globalScene.executeWithSeedOffset(() => (drawn = randSeedInt(best.length)), globalScene.currentBattle!.turn << 2);
  }
  return best[drawn]![0];
}
