import type { Plugin } from "vite";

/**
 * A browser reads each file on a thread of its own, so the program comes in a few of like size. Each takes along what it
 * imports, and they follow the imports of src/config.ts: modules register in the same order as in the tests.
 */
const FILES: [name: string, holds: RegExp][] = [["phaser", /node_modules.(phaser|eventemitter3)/]];

/** Shapes the built program so that a browser is soon done with it. */
export function quickProgram(): Plugin {
  return {
    name: "vantrel:program",
    apply: "build",
    config: () => ({
      // The bundler reads the TypeScript itself, and writes numbers for the members of enumerations: tables become constants.
      oxc: false,
      build: {
        rolldownOptions: {
          output: {
            codeSplitting: {
              groups: [{ name: "entry", tags: ["$initial"] }, ...FILES.map(([name, test]) => ({ name, test }))],
            },
          },
        },
      },
    }),
  };
}
