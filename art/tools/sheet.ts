import type { PlanName } from "../creature/species";
import { line, sheet } from "./lines";

// sheet.ts <plan> [lines] [scale] [seed] [front|back|both]
const [plan = "quadruped", count = "8", scale = "3", seed = "", view = "front"] = process.argv.slice(2);
const views = view === "both" ? (["front", "back"] as const) : ([view as "front" | "back"] as const);
sheet(
  plan + (view === "front" ? "" : `-${view}`),
  Array.from({ length: Number(count) }, (_, i) => line(plan as PlanName, i, seed)),
  views,
  Number(scale),
);
