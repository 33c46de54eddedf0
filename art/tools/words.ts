import { readdirSync, readFileSync } from "node:fs";
import { describe, PLAIN } from "../creature/design";
import { HUES } from "../creature/hues";

// words.ts <folder>: every word of the cast's tables that means nothing.
const folder = process.argv[2];
for (const file of readdirSync(folder).filter((f) => f !== "index.ts")) {
  for (const row of readFileSync(`${folder}/${file}`, "utf8")
    .split("\n")
    .filter((r) => /^\d/.test(r))) {
    const [head, ...cells] = row.split("|");
    const wrong = head
      .trim()
      .split(/\s+/)
      .slice(2)
      .filter((h) => !(h in HUES));
    for (const cell of cells) {
      for (const word of cell.split(" ").filter(Boolean)) {
        try {
          describe(word, PLAIN);
        } catch {
          wrong.push(word);
        }
        if (word.startsWith("hues:")) {
          wrong.push(
            ...word
              .slice(5)
              .split("+")
              .filter((h) => !(h in HUES)),
          );
        }
      }
    }
    if (wrong.length > 0) {
      console.log(head.split(/\s+/).slice(0, 2).join(" "), wrong.join(" "));
    }
  }
}
