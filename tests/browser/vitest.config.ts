import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["tests/browser/**/*.test.ts"],
    globalSetup: ["tests/browser/serve.ts"],
    testTimeout: 600_000,
    hookTimeout: 60_000,
    // As long as the game takes on a very busy machine.
    expect: { poll: { timeout: 60_000 } },
    // The stories share one account server, where each is the latest visitor.
    fileParallelism: false,
  },
});
