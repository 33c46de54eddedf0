import { globalScene } from "../../core/global-scene";

/** How a press went: each is heard differently. A `silent` one has a sound of its own. */
export type Outcome = "done" | "refused" | "silent" | "ignored";

export const doneIf = (isDone: boolean, otherwise: Outcome = "refused"): Outcome => (isDone ? "done" : otherwise);

/** A refused press counts as taken too, or the submit key would come again as the action key. */
export function sound(outcome: Outcome): boolean {
  if (outcome === "done") {
    globalScene.ui.playSelect();
  } else if (outcome === "refused") {
    globalScene.ui.playError();
  }
  return outcome !== "ignored";
}
