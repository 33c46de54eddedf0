import { readdirSync, readFileSync } from "node:fs";
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import { SpeciesId } from "../../src/core/enums/species-id";
import { loadLateTexts } from "../../src/core/text/i18n";
import { rareCandidates } from "../../src/field/arena/pools";
import { detectDevicePerformance, shouldUseSimplifiedAnimation } from "../../src/overlays/legendary-popup";
import { getLegendaryConfig, LEGENDARY_ENTRIES } from "../../src/overlays/legendary/config";
import { fight } from "../headless/fight";

const root = new URL("../../", import.meta.url);
const read = (path: string): string => readFileSync(new URL(path, root), "utf8");
const sceneOf = (name: string, id: SpeciesId): string =>
  /"(\w+-scene)"/.exec(getLegendaryConfig(name, id).animation)![1]!;

beforeAll(async () => {
  await fight({ mine: [["SHELLIP", 5]], foes: [["WIMBLE", 5]] });
  await loadLateTexts("legends");
});
afterEach(() => vi.unstubAllGlobals());

test.each([
  ["Linux; ANDROID 14", 8, 6, "high", true],
  ["Windows", 8, 8, "high", false],
  ["Windows", 8, 6, "medium", false],
  ["Windows", 4, 4, "medium", false],
  ["Windows", 4, 2, "low", true],
  ["Windows", 2, 16, "low", true],
  ["Macintosh", 8, undefined, "medium", false],
  ["Macintosh", 0, undefined, "low", true],
])("%s with %s processors and %s GB is %s", (userAgent, hardwareConcurrency, deviceMemory, tier, simplified) => {
  vi.stubGlobal("navigator", { userAgent, hardwareConcurrency, deviceMemory });
  expect([detectDevicePerformance(), shouldUseSimplifiedAnimation()]).toEqual([tier, simplified]);
});

test("whoever can be announced finds its own scene and words, by its number and by its Chinese name", () => {
  const chinese = JSON.parse(read("locales/zh-CN/critter.json")) as Record<string, string>;
  const announced = [...rareCandidates(true), ...rareCandidates(false)];
  expect(new Set(LEGENDARY_ENTRIES.flatMap(({ species }) => species))).toEqual(
    new Set(announced.map(({ speciesId }) => speciesId)),
  );
  for (const { sceneClass, species } of LEGENDARY_ENTRIES) {
    for (const speciesId of species) {
      const name = chinese[SpeciesId[speciesId].toLowerCase()]!;
      const found = [sceneOf("", speciesId), sceneOf(name, speciesId), sceneOf(name, SpeciesId.HEDLIN)];
      expect(found).toEqual([sceneClass, sceneClass, sceneClass]);
      expect(getLegendaryConfig("", speciesId).subtitle).toContain(" • ");
    }
  }
});

test("the earlier row wins, half a pair of keys is no match, and a stranger gets the plain popup", () => {
  expect(sceneOf("山下有山", SpeciesId.NONWHALE)).toBe("volcano-scene");
  expect(sceneOf("不存在鲸", SpeciesId.OROGATH)).toBe("volcano-scene");
  expect(sceneOf("自以为", SpeciesId.NONWHALE)).toBe("nonwhale-scene");
  expect(getLegendaryConfig("", SpeciesId.HEDLIN)).toMatchObject({ title: "Legendary Critter", glowColor: "#764ba2" });
});

test("the style sheet knows every class of the scenes, and every motion that it names", () => {
  const folder = "src/overlays/legendary/styles/";
  const files = readdirSync(new URL(folder, root)).filter((file) => file !== "sheet.css");
  expect(files.filter((file) => !read(`${folder}sheet.css`).includes(`"./${file}"`))).toEqual([]);
  const sheet = files.map((file) => read(folder + file)).join("\n");
  const all = (pattern: RegExp): string[] => [...sheet.matchAll(pattern)].map(([, name]) => name!);

  const styled = new Set(all(/\.([a-z][\w-]*)/g));
  const used = LEGENDARY_ENTRIES.flatMap(({ elements }) => elements.flatMap((classes) => classes.split(" ")));
  // A first copy may be just like its element.
  expect(used.filter((name) => !styled.has(name) && !name.endsWith("-1"))).toEqual([]);

  const motions = all(/@keyframes (\w+)/g);
  expect(new Set(motions).size).toBe(motions.length);
  const standingStill = all(/animation: (\w+) /g).filter((name) => !motions.includes(name));
  expect(standingStill.toSorted()).toEqual(["heartBeat", "holeOpen"]);
});
