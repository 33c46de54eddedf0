import { readdirSync, readFileSync } from "node:fs";
import { describe, PLAIN } from "../creature/design";
import { HUES } from "../creature/hues";

// words.ts <folder>: what is wrong in the cast's tables.
const folder = process.argv[2]!;
for (const file of readdirSync(folder).filter((f) => f !== "index.ts" && !/^(forms|females)/.test(f))) {
  for (const row of readFileSync(`${folder}/${file}`, "utf8")
    .split("\n")
    .filter((r) => /^\d/.test(r))) {
    const [head, ...cells] = row.split("|");
    const [ids, , line, ...hues] = head!.trim().split(/\s+/);
    const wrong = hues.filter((h) => !(h in HUES));
    const members = ids!
      .split("/")[0]!
      .split("+")
      .map((part) => part.split("-").map(Number))
      .reduce((sum, [from, to = from]) => sum + to! - from! + 1, 0);
    if (hues.length < 4) wrong.push("(colours)");
    if (cells.length !== members && cells.length !== members + 1) wrong.push(`(${cells.length} cells for ${members})`);
    for (const cell of cells) {
      for (const word of cell.split(" ").filter(Boolean)) {
        try {
          describe(word, PLAIN);
        } catch {
          wrong.push(word);
        }
        if (word.startsWith("hues:"))
          wrong.push(
            ...word
              .slice(5)
              .split("+")
              .filter((h) => !(h in HUES)),
          );
      }
    }
    if (wrong.length > 0) console.log(ids, line, wrong.join(" "));
  }
}
