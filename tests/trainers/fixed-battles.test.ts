import { afterEach, beforeAll, expect, test, vi } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { BattleType } from "../../src/core/enums/battle";
import { ModifierTier } from "../../src/core/enums/item";
import { GameModes } from "../../src/core/enums/run";
import { PlayerGender } from "../../src/core/enums/settings";
import { TrainerVariant } from "../../src/core/enums/trainer";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { getGameMode } from "../../src/run/game-mode/modes";
import { openRoad } from "./stage";

let scene: BattleScene;

beforeAll(async () => {
  scene = await openRoad();
});

afterEach(() => vi.restoreAllMocks());

function whoWaits(seed: string, wave: number, mode = GameModes.CLASSIC): string {
  scene.gameMode = getGameMode(mode);
  scene.setSeed(seed);
  const { battleType, trainer } = scene.newBattle(wave);
  expect(battleType).toBe(BattleType.TRAINER);
  return TrainerType[trainer!.config.trainerType];
}

const TEAMS: Record<string, string[]> = {
  CORVAX: ["GARRIT", "SYLKA", "BROME", "ODRIK", "MORVAUGHN"],
  PYRELLE: ["TORVIN", "EMBRA", "IGNARD"],
  UNDESSA: ["MARLOCK", "NERIDA", "THALOR"],
  VOIDRUNE: ["NYXELLE", "VESPERA", "ORSIK", "VORGANE"],
  VOLTAINE: ["AMPERIN", "GALVERIC", "HALCYR"],
  BLAZERAN: ["CINDRA", "SCORVIN", "CAUTHRIN"],
  ZEPHREL: ["ZEFFAN", "LYSANDE"],
  GRAVIX: ["PONDRIC", "BRANNOC"],
  TRUSTHAL: ["FAELYN", "CORDELLE"],
  ASTRELLE: ["UMBRAN", "PYRRIN", "VENNICK", "LUMIRA", "BRAWNOR", "CASSIARD"],
};

test("one team of villains stands in the way through the whole run", () => {
  const met = new Set<string>();
  for (const seed of Array.from({ length: 30 }, (_, i) => `villains ${i}`)) {
    const [team] = whoWaits(seed, 35).split("_");
    met.add(team!);
    for (const wave of [62, 64, 66, 112, 114, 115, 165]) {
      const [name] = whoWaits(seed, wave).split("_");
      expect([team, ...TEAMS[team!]!]).toContain(name);
    }
  }
  expect(met.size).toBeGreaterThan(6);
});

test("the friend from home is never of the player's own sex, and brings what was promised", () => {
  for (const [gender, variant] of [
    [PlayerGender.MALE, TrainerVariant.FEMALE],
    [PlayerGender.FEMALE, TrainerVariant.DEFAULT],
  ] as const) {
    scene.gameData.gender = gender;
    expect(whoWaits("home", 8)).toBe("RIVAL");
    expect(scene.currentBattle!.trainer!.variant).toBe(variant);
  }
  const { customModifierRewardSettings } = scene.gameMode.getFixedBattle(25)!;
  const { GREAT, ULTRA } = ModifierTier;
  expect(customModifierRewardSettings).toEqual({
    guaranteedModifierTiers: [ULTRA, GREAT, GREAT],
    allowLuckUpgrades: false,
  });
});

test("the long way ends with the player's own shadow", () => {
  const last = [191, 192, 199, 200].map((wave) => whoWaits("shadow", wave, GameModes.TOVIK));
  expect(last).toEqual(["RIVAL_6", "FINAL_CHAMPION_3", "TAMSIN", "KESTREL_SHADOW"]);
});
