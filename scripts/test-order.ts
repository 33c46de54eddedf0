import { BaseSequencer, type TestSpecification } from "vitest/node";

/** Files that take many seconds, be it to run or to load, which their size does not tell. */
const LONG =
  /\/(every-option|questions|mishaps|unwell-server|two-devices|fuzz|monkey|course|closing|eryou\/runs|trainers\/assets|encounters\/registry)\.test\.ts$/;

/**
 * The long files begin first, so that no worker is left alone with one at the end. A worker serves one project, and those
 * that play games come last: between these, a file of another would end a worker that has the game loaded.
 */
export class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const rank = ({ project, moduleId }: TestSpecification): number =>
      (project.name === "game" ? 2 : 0) + (LONG.test(moduleId) ? 0 : 1);
    return (await super.sort(files)).toSorted((a, b) => rank(a) - rank(b));
  }
}
