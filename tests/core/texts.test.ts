import { foldForSearch } from "../../src/core/text/search";
import { beforeAll, expect, test, vi } from "vitest";
import { Nature, StatusEffect } from "../../src/core/enums/creature";
import { getNatureName } from "../../src/core/rules/natures";
import { getStatusEffectHealText, getStatusEffectObtainText } from "../../src/core/rules/status";
import type { SettingOption } from "../../src/core/settings/options";
import { settingsList } from "../../src/core/settings/table";
import { TextBackend } from "../../src/core/text/backend";
import { initFonts, lacksWideLetters, offerWideLetters } from "../../src/core/text/fonts";
import { i18n, loadLateTexts, t, textPath } from "../../src/core/text/i18n";
import { loadTexts } from "./texts";

/** The files of the faces that the page has been given. */
const loadedFonts = (): string[] => [...document.fonts].map((face) => Reflect.get(face, "source"));

const readOption = ({ label, confirmationMessage = label }: SettingOption): string[] => [label, confirmationMessage];

beforeAll(() => loadTexts("en"));

test.each([
  ["zh-CN", "menu", "./locales/zh-CN/menu.json?v=5.2.2"],
  ["en", "battleCritterForm", "./locales/en/critter-form-battle.json?v=5.2.2"],
  ["en", "battleMessageUiHandler", "./locales/en/battle-message-ui-handler.json?v=5.2.2"],
  ["fr", "mysteryEncounters/darkDeal", "./locales/fr/mystery-encounters/dark-deal-dialogue.json?v=5.2.2"],
])("the texts of %s in %s are read from their file", (language, namespace, path) => {
  expect(textPath(language, namespace)).toBe(path);
});

test.each<[string, (Response | Error)[], object]>([
  ["that fails at first is asked for again", [new Error("No line"), new Response("", { status: 503 })], { yes: "Yes" }],
  ["that does not exist is not", [new Response("", { status: 404 })], {}],
])("a file of texts %s", async (_what, failures, texts) => {
  const packs = vi.spyOn(globalThis, "fetch").mockImplementation(async (address) => {
    const failure = /locales\/fr\.json/.test(String(address)) ? failures.shift() : new Response("", { status: 404 });
    if (failure instanceof Error) {
      throw failure;
    }
    return failure ?? new Response('{"menu":{"yes":"**Yes**"}}');
  });
  const waits = vi
    .spyOn(globalThis, "setTimeout")
    .mockImplementation((done) => (queueMicrotask(done as () => void), 0 as never));
  const backend = new TextBackend(i18n.services, { loadPath: "./nowhere.json" });
  const read = await new Promise((resolve) => backend.read("fr", "menu", (_error, found) => resolve(found)));
  [packs, waits].forEach((spy) => spy.mockRestore());
  expect(read).toEqual(texts);
});

test("marks that stress a word are not shown", async () => {
  await i18n.changeLanguage("zh-CN");
  await loadLateTexts("eryou");
  expect(JSON.stringify(i18n.store.data["zh-CN"])).not.toContain("**");
  expect(t("eryou/cards:filterDetail")).not.toBe("eryou/cards:filterDetail");
  await i18n.changeLanguage("en");
});

test("in English the large faces wait until one of their letters is shown", () => {
  expect(loadedFonts().join()).not.toContain("unifont");
  expect(lacksWideLetters("字")).toBe(true);
  offerWideLetters();
  expect(loadedFonts().at(-1)).toContain("unifont");
});

test.each([
  ["ko", 6, "unifont"],
  ["zh-CN", 6, "unifont"],
  ["ja", 6, "Galmuri"],
])("language %s loads %i faces", async (language, count, last) => {
  document.fonts.clear();
  await initFonts(language);
  expect(loadedFonts()).toHaveLength(count);
  expect(loadedFonts().at(-1)).toContain(last);
});

test("every setting, option and question of the settings has a text in both languages", async () => {
  const lookUp = vi.spyOn(i18n, "t");
  for (const language of ["en", "zh-CN"]) {
    await i18n.changeLanguage(language);
    lookUp.mockClear();
    expect(settingsList.flatMap(({ label, options }) => [label, options.map(readOption)]).flat(2)).not.toContain("");
    const keys = lookUp.mock.calls.flatMap(([key]) => key as string | string[]);
    expect(keys.length).toBeGreaterThan(settingsList.length);
    expect(keys.filter((key) => !i18n.exists(key, { lng: language, fallbackLng: [] }))).toEqual([]);
  }
  lookUp.mockRestore();
  await i18n.changeLanguage("en");
});

test("amounts and Korean particles follow the value before them", () => {
  expect(t("common:money", { amount: 12345 })).toBe("12,345\u00a0G");
  i18n.addResource("en", "menu", "particle", "{{name}}[[를]] {{amount, money}}");
  expect(t("menu:particle", { name: "꼬북", amount: 5 })).toBe("꼬북을 @[MONEY]{5\u00a0G}");
  expect(t("particle", { name: "미라(가)", amount: 5 })).toBe("미라(가)를 @[MONEY]{5\u00a0G}");
  i18n.addResource("en", "menu", "into", "{{name}}[[으로]]");
  expect(["꼬북", "불", "미라"].map((name) => t("menu:into", { name }))).toEqual(["꼬북으로", "불로", "미라로"]);
});

test.each([
  [
    "fr",
    "[[de]]",
    "Wimble|Ébène sauvage|Hippotard|Hollick|le gel|l’été",
    "de Wimble|d’Ébène sauvage|d’Hippotard|de Hollick|du gel|de l’été",
  ],
  ["fr", "[[La]]", "Vitesse|Attaque", "La Vitesse|L’Attaque"],
  ["fr", "[[la]]", "Attaque|les stats", "l’Attaque|les stats"],
  ["it", "[[la]]", "Difesa|Att. Sp.|i valori", "la Difesa|l’Att. Sp.|i valori"],
  [
    "ca-ES",
    "[[de]]",
    "Wimble|Huracava|Iogurtet|els ous|@[MONEY]{un}",
    "de Wimble|d’Huracava|de Iogurtet|dels ous|d’@[MONEY]{un}",
  ],
])("in %s %s joins whatever name is filled in behind it", async (language, mark, names, joined) => {
  await i18n.changeLanguage(language);
  i18n.addResource(language, "menu", "joined", `${mark} {{name}}`);
  expect(names.split("|").map((name) => t("menu:joined", { name }))).toEqual(joined.split("|"));
  await i18n.changeLanguage("en");
});

test.each([
  ["Wild Ebbin", "Aim at wild Ebbin?"],
  ["Ebbin", "Aim at Ebbin?"],
])("%s is named within a sentence", (critterName, text) => {
  expect(t("fightUiHandler:aimAt", { critterName })).toBe(text);
});

test("natures tell what they change, and status texts whom they concern", () => {
  expect(getNatureName(Nature.LONELY, { includeStatEffects: true })).toBe("Lonely\n(+Atk/-Def)");
  expect(getNatureName(Nature.HARDY, { includeStatEffects: true, forStarterSelect: true, ignoreBBCode: true })).toBe(
    "Hardy (-)",
  );
  expect(getStatusEffectHealText(StatusEffect.NONE, "Bob")).toBe("");
  expect(getStatusEffectObtainText(StatusEffect.BURN, "Bob", "Flame Body")).toContain("Flame Body");
});

test.each([
  ["Éclair d'Été", "eclair d’ete"],
  ["ガブリ", "ガブリ"],
  ["Ärmel", "AR"],
])("a search for %s finds it under %s", (name, typed) => {
  expect(foldForSearch(name)).toContain(foldForSearch(typed));
});
