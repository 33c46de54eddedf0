import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    include: ["tests/browser/**/*.test.ts"],
    globalSetup: ["tests/browser/serve.ts"],
    testTimeout: 300_000,
    hookTimeout: 60_000,
    // The stories share one account server, where each is the latest visitor.
    fileParallelism: false,
  },
});
