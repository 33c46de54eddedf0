import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { QUOLITH } from "../../art/fonts/quolith";
import { paths, routes } from "../../art/fonts/routes";
import { SCRIPTS, scriptFile } from "../../art/fonts/scripts";
import { VIRELLE } from "../../art/fonts/virelle";
import { WideLetters } from "../../art/fonts/wide";

const ALPHABETS =
  "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789" +
  "áéíóúüñÁÉÍÓÚÜÑ¿¡ àâæçèêëîïôœùûÿÀÂÆÇÈÊËÎÏÔŒÙÛŸ«» ìòÌÒ äößÄÖẞ ãõÃÕ ·ºª" +
  ".,:;!?'\"()[]/%&+-=*#@_–—…“”‘’„";

test("both faces have every Latin letter of the game's languages and the signs it uses", () => {
  for (const face of [VIRELLE, QUOLITH]) {
    const missing = Array.from(`${ALPHABETS}♂♀★♪♥♣×→←↑↓▶◀▲▼•°✓‰`).filter((letter) => !face.glyphs.has(letter));
    expect(`${face.name}: ${missing.join("")}`).toBe(`${face.name}: `);
    for (const [letter, { rows, top }] of face.glyphs) {
      const up = rows.findIndex((row) => row.includes("#"));
      expect(up < 0 || top - up <= face.ascent, `${letter} is higher than the line`).toBe(true);
    }
  }
});

test("no text of the game, and no name in one of its scripts, shows a letter that no file has", () => {
  const wide = new WideLetters();
  const scripts = new Set(Object.values(SCRIPTS).flatMap((script) => [...script.codes()]));
  const missing = new Set<string>();
  const texts = readdirSync("locales", { recursive: true, encoding: "utf8" })
    .filter((file) => file.endsWith(".json"))
    .map((file) => readFileSync(`locales/${file}`, "utf8"));
  for (const text of [...texts, "喆龘 龍體 ひのカゲ ﾋﾉ 불꽃 똠 Жук λύκος Việt ☆"]) {
    for (const letter of text) {
      const code = letter.codePointAt(0)!;
      if (code > 32 && code !== 0xfe0f && !VIRELLE.glyphs.has(letter) && !(scripts.has(code) && wide.has(code))) {
        missing.add(letter);
      }
    }
  }
  expect([...missing].join("")).toBe("");
});

test("every listed file of letters has a route, and is the same each time", async () => {
  expect(paths().filter((path) => !routes.some(([pattern]) => pattern.test(path)))).toEqual([]);
  expect(scriptFile("CritterPT_Wansung")!.equals(scriptFile("CritterPT_Wansung")!)).toBe(true);
});

test("the file that a start in Chinese waits for has the letters of the texts, and leaves the others to the rare files", () => {
  const codes = new Set(SCRIPTS["unifont-15.1.05.subset"]!.codes());
  const lacking = (text: string): string[] =>
    text.match(/[\u4e00-\u9fff]/g)!.filter((letter) => !codes.has(letter.charCodeAt(0)));
  const files = readdirSync("locales/zh-CN", { recursive: true, encoding: "utf8" }).filter((file) =>
    file.endsWith(".json"),
  );
  expect(lacking(files.map((file) => readFileSync(`locales/zh-CN/${file}`, "utf8")).join())).toEqual([]);
  expect(lacking("龍體")).toEqual(["龍", "體"]);
});
