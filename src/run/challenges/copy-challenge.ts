import type { Challenge } from "./challenge";

/** The live challenge of a saved one. */
export function copyChallenge(source: Pick<Challenge, "id" | "value" | "severity">): Challenge {
  return { id: source.id, value: source.value, severity: source.severity, getName: () => "" };
}
