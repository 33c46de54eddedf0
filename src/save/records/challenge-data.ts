import type { Challenge } from "../../run/challenges/challenge";
import { copyChallenge } from "../../run/challenges/copy-challenge";
import type { ChallengeId } from "../../core/enums/run";

/** A challenge of a run as its save holds it. */
export class ChallengeData {
  id: ChallengeId;
  value: number;
  severity: number;

  constructor(source: Pick<ChallengeData, "id" | "value" | "severity">) {
    this.id = source.id;
    this.value = source.value;
    this.severity = source.severity;
  }

  toChallenge(): Challenge {
    return copyChallenge(this);
  }
}
