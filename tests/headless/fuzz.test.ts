import { expect, test } from "vitest";
import { fuzz } from "./fuzz";

// A slice of: npm run simulate -- --fuzz
test("creatures made of any moves, abilities and items fight without a fault", async () => {
  await expect(fuzz("tests", 0, 50)).resolves.toBeUndefined();
});
