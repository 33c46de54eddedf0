import type { Plugin } from "vite";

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
              // A browser reads each file on a thread of its own, and the engine is as large as all else that the title needs.
              groups: [
                { name: "entry", tags: ["$initial"] },
                { name: "phaser", test: /node_modules.(phaser|eventemitter3)/ },
              ],
            },
          },
        },
      },
    }),
  };
}
