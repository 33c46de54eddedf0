import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["tests/browser/**/*.test.ts"],
    globalSetup: ["tests/browser/serve.ts"],
    testTimeout: 120_000,
    hookTimeout: 60_000,
    // Each page wants a core or two for drawing.
    maxWorkers: 2,
  },
});
