import { beforeAll, expect, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { getCharVariantFromDialogue } from "../../src/trainers/dialogue";
import { pickLine } from "../../src/trainers/speech";
import { trainerConfigs } from "../../src/trainers/trainer-configs";
import english from "../../locales/en/dialogue.json";
import englishPairs from "../../locales/en/dialogue-double-battle.json";
import chinese from "../../locales/zh-CN/dialogue.json";
import chinesePairs from "../../locales/zh-CN/dialogue-double-battle.json";
import { meetTrainer, openRoad } from "./stage";

let scene: BattleScene;

beforeAll(async () => {
  scene = await openRoad();
});

const TEXTS = {
  dialogue: [english, chinese],
  doubleBattleDialogue: [englishPairs, chinesePairs],
};

test("every line that somebody can say is written in both languages, and none is written for nobody", () => {
  const said = new Set(
    Object.values(trainerConfigs).flatMap((config) => [
      ...config.encounterMessages,
      ...config.victoryMessages,
      ...config.defeatMessages,
      ...(config.femaleEncounterMessages ?? []),
      ...(config.femaleVictoryMessages ?? []),
      ...(config.femaleDefeatMessages ?? []),
      ...(config.doubleEncounterMessages ?? []),
      ...(config.doubleVictoryMessages ?? []),
      ...(config.doubleDefeatMessages ?? []),
    ]),
  );
  for (const texts of [0, 1]) {
    const written = Object.entries(TEXTS).flatMap(([namespace, languages]) =>
      leaves(languages[texts as 0 | 1], `${namespace}:`),
    );
    expect([...said].filter((key) => /^\w+:/.test(key) && !written.includes(key))).toEqual([]);
    expect(written.filter((key) => !said.has(key.replace(/_again$/, "")))).toEqual([]);
  }
});

function leaves(texts: object, path: string): string[] {
  return Object.entries(texts).flatMap(([key, value]) =>
    typeof value === "string" ? `${path}${key}` : leaves(value as object, `${path}${key}.`),
  );
}

test("women of a class have lines of their own, or say what the men do", () => {
  const { BREEDER, SWIMMER } = TrainerType;
  expect(trainerConfigs[BREEDER]!.femaleEncounterMessages).toBeDefined();
  expect(trainerConfigs[SWIMMER]!.femaleEncounterMessages).toBeUndefined();
  expect(meetTrainer(scene, "SWIMMER", 30, { variant: "FEMALE" }).getEncounterMessages()).toBe(
    trainerConfigs[SWIMMER]!.encounterMessages,
  );
});

test("a wave that is begun again hears the same line, the next one another", () => {
  const lines = ["a", "b", "c"];
  const heard = [12, 13, 14, 15, 16, 17].map((wave) => {
    meetTrainer(scene, "YOUNGSTER", wave);
    const line = pickLine(lines);
    expect(pickLine(lines)).toBe(line);
    return line;
  });
  for (const [i, line] of heard.entries()) {
    expect(line).not.toBe(heard[i + 1]);
  }
  expect(pickLine(["only"])).toBe("only");
});

test("no class says the same twice in a row, not even in the same wave of the next run", () => {
  const classes = Object.values(trainerConfigs).filter(({ trainerType }) => trainerType <= TrainerType.YOUNGSTER);
  const lists = classes.flatMap((config) => [
    config.encounterMessages,
    config.victoryMessages,
    config.femaleEncounterMessages ?? [],
    config.femaleVictoryMessages ?? [],
    config.doubleEncounterMessages ?? [],
    config.doubleVictoryMessages ?? [],
  ]);
  const rounds = ["a", "b", "c", "d"].map((seed) => {
    meetTrainer(scene, "YOUNGSTER", 5, { seed });
    return lists.filter((lines) => lines.length > 0).map(pickLine);
  });
  expect(rounds.flatMap((lines, i) => lines.filter((line) => rounds[i + 1]?.includes(line)))).toEqual([]);
});

test("a text names the face that goes with it", () => {
  expect(getCharVariantFromDialogue("@c{smile}Hello!")).toBe("smile");
  expect(getCharVariantFromDialogue("Hello!")).toBe("neutral");
});
