import { beforeAll, beforeEach, expect, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { THEME_LOOP_POINTS } from "../../src/data/music/loop-points";
import { Battle } from "../../src/battle/battle";
import { getLegendTheme } from "../../src/battle/battle/legend-themes";
import { BattleType } from "../../src/core/enums/battle";
import { GameModes } from "../../src/core/enums/run";
import { MusicPreference } from "../../src/core/enums/settings";
import { SpeciesId } from "../../src/core/enums/species-id";
import { allSpecies } from "../../src/data/species/all-species";
import { getGameMode } from "../../src/run/game-mode/modes";
import { meet } from "../field/stage";
import { meetTrainer, openRoad } from "./stage";

let scene: BattleScene;

beforeAll(async () => {
  scene = await openRoad();
});

beforeEach(() => {
  scene.musicPreference = MusicPreference.ALLGENS;
});

function enterWild(wave: number): Battle {
  scene.gameMode = getGameMode(GameModes.CLASSIC);
  const battle = new Battle(scene.gameMode, wave, BattleType.WILD);
  scene.currentBattle = battle;
  return battle;
}

test("trainers greet with their own tune and fight to that of their kind", () => {
  meetTrainer(scene, "YOUNGSTER", 15);
  const battle = scene.currentBattle!;
  expect(battle.getBgmOverride()).toBe("encounter_youngster");
  battle.started = true;
  expect(battle.getBgmOverride()).toBe("battle_trainer");
});

test("the road has its tunes at both ends", () => {
  expect(enterWild(1).getBgmOverride()).toBe("battle_wild");
  expect(enterWild(5).getBgmOverride()).toBeNull();
  expect(enterWild(196).getBgmOverride()).toBe("end_summit");
});

test("the last boss has one tune before he grows, and another after", () => {
  const battle = enterWild(200);
  const boss = meet(scene, SpeciesId.VORLAXIS, 200);
  expect(battle.getBgmOverride()).toBe("battle_final_encounter");
  boss.formIndex = 1;
  expect(battle.getBgmOverride()).toBe("battle_final");
});

test("a great one's tune changes with its form, and with the style that is wished for", () => {
  const battle = enterWild(50);
  meet(scene, SpeciesId.HEDLIN, 40);
  const lumnar = meet(scene, SpeciesId.LUMNAR, 50);
  expect(battle.getBgmOverride()).toBe("battle_legendary_prism");
  lumnar.formIndex = lumnar.species.forms.findIndex(({ formKey }) => formKey === "dusk-mane");
  expect(battle.getBgmOverride()).toBe("battle_legendary_noon");
  scene.musicPreference = MusicPreference.GENFIVE;
  expect(battle.getBgmOverride()).toBe("battle_legendary_thorvale");
});

test("every tune of a great one can be played, and each is somebody's", () => {
  enterWild(50);
  const heard = new Set<string>();
  for (const species of allSpecies.filter((one) => one.legendary || one.subLegendary || one.mythical)) {
    const critter = meet(scene, species.speciesId, 50);
    for (const formIndex of species.forms.length > 0 ? species.forms.keys() : [0]) {
      critter.formIndex = formIndex;
      heard.add(getLegendTheme(critter, MusicPreference.ALLGENS));
    }
  }
  const tunes = Object.keys(THEME_LOOP_POINTS).filter((key) => key.startsWith("battle_legendary_"));
  expect([...heard].toSorted()).toEqual(tunes.toSorted());
});
