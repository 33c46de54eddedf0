import { BaseSequencer, type TestSpecification } from "vitest/node";

/** Files that take many seconds, which their size does not tell. */
const LONG = /\/(mishaps|unwell-server|two-devices|fuzz|monkey|course|trainers\/party|progress|server)\.test\.ts$/;

/**
 * The long files begin first, so that no worker is left alone with one at the end. Those that need a worker of their own
 * come before all others: between these they would end a worker that has the game loaded.
 */
export class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const rank = ({ project, moduleId }: TestSpecification): number =>
      (project.config.isolate ? 0 : 2) + (LONG.test(moduleId) ? 0 : 1);
    return (await super.sort(files)).toSorted((a, b) => rank(a) - rank(b));
  }
}
