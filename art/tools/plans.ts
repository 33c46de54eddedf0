import { PLANS } from "../creature/plans/index";
import type { PlanName } from "../creature/species";
import { line, sheet } from "./lines";

// plans.ts [seed]: one line of every body plan, front and back of all three stages.
const seed = process.argv[2] ?? "";
const names = Object.keys(PLANS) as PlanName[];
sheet(
  "plans",
  names.map((plan, i) => line(plan, i + Number(process.argv[3] ?? 0), seed)),
  ["front", "back"],
  2,
  2,
);
