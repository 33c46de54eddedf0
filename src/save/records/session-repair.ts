import { BattleType } from "../../core/enums/battle";
import {
  flag,
  listOf,
  memberOf,
  or,
  recordOf,
  rowOf,
  tableOf,
  text,
  type ValueKind,
  whole,
} from "../../core/records/value-kinds";
import { PLAYER_PARTY_MAX_SIZE } from "../../core/rules/party-sizes";
import { CustomCritterData } from "../../field/custom-critter-data";
import { dropUnsoundFields } from "../../run/saved-fields";
import type { SessionSaveData } from "./session-save-data";

/** More than any trainers bring. */
const MOST_ENEMIES = 12;

const count = or(whole(), 0);
const something: ValueKind = (value) => value ?? undefined;

const session = recordOf({
  seed: text,
  arena: recordOf({ playerLucarasUsed: count }),
  snareballCounts: or(tableOf(count), {}),
  money: count,
  battleType: or(memberOf(BattleType), BattleType.WILD),
  gameVersion: or(text, ""),
  timestamp: count,
  challenges: listOf(recordOf({ id: whole(), value: count, severity: count })),
  playerFaints: count,
  waveCycleOffset: whole(),
  ptSoudacheStartingItems: listOf(rowOf(2, something)),
  dynamicBalanceEnabled: flag,
  talentSystemData: recordOf({
    acquiredTalents: listOf(
      recordOf({ talentId: or(text, ""), stacks: or(whole(1), 1), acquiredWave: count, refreshPtSpent: count }),
    ),
    history: listOf(recordOf({ talentId: or(text, "") })),
    refreshCount: count,
    pityCounter: count,
  }),
});

/**
 * Makes a run from anywhere one that every rule and screen can read, in place: what is of the wrong kind is dropped, and
 * begins anew. Its creatures, items and field have seen to themselves.
 */
export function repairSession(save: SessionSaveData): void {
  session(save);
  const hasGuest = save.party.some(({ customCritterData }) => new CustomCritterData(customCritterData).isGuest);
  save.party.splice(PLAYER_PARTY_MAX_SIZE + Number(hasGuest));
  save.enemyParty.splice(MOST_ENEMIES);
  dropUnsoundFields(save);
}
