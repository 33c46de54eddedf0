import { expect, test } from "vitest";
import { Ability } from "../../src/abilities/ability";
import { Witness } from "../../src/abilities/apply";
import type { BattleScene } from "../../src/battle/battle-scene";
import { tell } from "../../src/battle/moments";
import { AbilityId } from "../../src/core/enums/ability-id";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../src/core/enums/creature";
import { HitResult } from "../../src/core/enums/move";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { BiomeId, TerrainType, WeatherType } from "../../src/core/enums/world";
import { phases } from "../../src/core/phase";
import { Arena } from "../../src/field/arena";
import type { CritterSpecies } from "../../src/data/species/critter-species";
import type { Critter } from "../../src/field/critter";
import { allMoves } from "../../src/moves/all-moves";
import { meet, queuedPhases, sendOut, setUpBattle } from "../field/stage";
import { CritterMove } from "../../src/field/critter-move";
import { MoveUse } from "../../src/moves/move-use";

async function fight(
  mine: AbilityId,
  foe = AbilityId.NONE,
): Promise<{ scene: BattleScene; critter: Critter; enemy: Critter }> {
  const scene = await setUpBattle();
  const [critter, enemy] = [sendOut(scene, SpeciesId.HEDLIN, 50), meet(scene, SpeciesId.SHELLIP, 50)];
  critter.forcedAbility = mine;
  enemy.customCritterData.ability = foe;
  for (const battler of [critter, enemy]) {
    battler.setStat(Stat.HP, 100);
    battler.hp = 100;
    battler.summonData!.types = [CritterType.NORMAL];
  }
  return { scene, critter, enemy };
}

function hit(critter: Critter, attacker: Critter, move = MoveId.TACKLE): void {
  const use = new MoveUse(attacker, new CritterMove(move), [], "commanded");
  tell("hitTaken", { critter, use, user: use.user, move: use.move, hitResult: HitResult.EFFECTIVE });
}

test("an ability shows itself, speaks, acts and steps back, in this order", async () => {
  const { scene, critter, enemy } = await fight(AbilityId.THORNY_HIDE);
  enemy.hp = 5;
  hit(critter, enemy);
  expect(queuedPhases(scene)).toEqual([
    "ShowAbilityPhase",
    "MessagePhase",
    "DamageAnimPhase",
    "FaintPhase",
    "HideAbilityPhase",
    "AftermathPhase",
  ]);
});

test.each([
  ["with its bar, speaks and then acts", true, false, ["ShowAbility", "Message", "Berry", "TurnEnd", "HideAbility"]],
  ["without it, acts from last to first and then speaks", false, false, ["TurnEnd", "Berry", "Message"]],
  ["that asks another goes on at the end", false, true, ["Berry", "Message", "TurnEnd"]],
])("an ability %s", async (_how, showsBar, asksAnother, order) => {
  const { scene, critter, enemy } = await fight(AbilityId.NONE);
  const ability = new Ability(AbilityId.THORNY_HIDE, 3).attr("PostTurnAbAttr", showsBar);
  Object.assign(ability.attrs[0]!, {
    getTriggerMessage: () => "Ha!",
    apply: () => {
      scene.unshiftPhase(phases.create("BerryPhase"));
      if (asksAnother) {
        hit(enemy, critter);
      }
      scene.unshiftPhase(phases.create("TurnEndPhase"));
    },
  });
  critter.getAbility = () => ability;
  tell("turnEnded", { critter });
  expect(queuedPhases(scene)).toEqual(order.map((name) => `${name}Phase`));
});

test("the passive that acts is the one that speaks", async () => {
  const { scene, critter, enemy } = await fight(AbilityId.NONE);
  critter.hp = 50;
  critter.customCritterData.triplePassives = [AbilityId.BLAZE, AbilityId.DRINK_DEEP, AbilityId.SPEED_BOOST];
  const shown: unknown[] = [];
  scene.queueAbilityDisplay = (_critter, _passive, show, ability): void => {
    shown.push(...(show ? [ability] : []));
  };
  const witness = new Witness();
  expect(critter.getMoveEffectiveness(enemy, allMoves[MoveId.SURF]!, false, witness)).toBe(0);
  expect(shown).toEqual([]);
  witness.speak();
  expect(shown).toEqual([AbilityId.DRINK_DEEP]);
});

test("luck in critical hits counts once, however many abilities bring it", async () => {
  const { critter, enemy } = await fight(AbilityId.LUCKY_PAW);
  critter.customCritterData.triplePassives = [AbilityId.LUCKY_PAW, AbilityId.BLAZE];
  expect(enemy.getCritStage(critter, allMoves[MoveId.TACKLE]!)).toBe(1);
});

test("the fainted are still, except for what answers the faint", async () => {
  const { critter, enemy } = await fight(AbilityId.CSSL5);
  critter.hp = 0;
  tell("turnEnded", { critter });
  tell("fainted", { critter, attacker: enemy, move: allMoves[MoveId.TACKLE]!, hitResult: HitResult.EFFECTIVE });
  expect(enemy.hp).toBe(0);
  expect(critter.hasAbilityWithAttr("PostFaintContactDamageAbAttr")).toBe(false);
});

test.each([
  ["one", [AbilityId.CSSW9], 4 / 3],
  ["two of a kind", [AbilityId.CSSW9, AbilityId.CSSW9], 4 / 3],
  ["two kinds", [AbilityId.CSSW9, AbilityId.CSSL9], 16 / 9],
])("dark auras strengthen dark moves by their kinds, not by their owners: %s", async (_name, abilities, factor) => {
  const { critter, enemy } = await fight(abilities[0]!, abilities[1]);
  const move = Object.values(allMoves).find(({ type, power }) => type === CritterType.DARK && power === 80)!;
  expect(move.calculateBattlePower(enemy, critter)).toBeCloseTo(80 * factor);
});

test("a presence weakens everybody but those who have it too", async () => {
  const { critter, enemy } = await fight(AbilityId.CSSW);
  critter.setStat(Stat.ATK, 200);
  enemy.setStat(Stat.ATK, 200);
  expect([critter.getEffectiveStat(Stat.ATK), enemy.getEffectiveStat(Stat.ATK)]).toEqual([200, 150]);
});

test.each([
  [334, 1.5],
  [335, 1],
])("with %i of 1000 HP the last bloom multiplies by %f", async (hp, factor) => {
  const { critter, enemy } = await fight(AbilityId.LAST_BLOOM);
  const move = Object.values(allMoves).find(({ type, power }) => type === CritterType.GRASS && power === 80)!;
  critter.setStat(Stat.HP, 1000);
  critter.hp = hp;
  expect(move.calculateBattlePower(critter, enemy)).toBeCloseTo(80 * factor);
});

test("only the hit that crosses half of the HP gives a second wind", async () => {
  const { scene, critter, enemy } = await fight(AbilityId.SECOND_WIND);
  const raises = [60, 5].map((damage) => {
    critter.hp -= damage;
    const attack = { move: MoveId.TACKLE, result: HitResult.EFFECTIVE, critical: false, sourceBattlerIndex: 4 };
    critter.turnData.attacksReceived.unshift({ ...attack, damage, sourceId: enemy.id });
    scene.phaseQueuePrepend = [];
    hit(critter, enemy);
    return queuedPhases(scene).filter((name) => name === "StatStageChangePhase").length;
  });
  expect(raises).toEqual([1, 0]);
});

test("whoever stood firm against the first intimidation of a wave does so against the others", async () => {
  const { scene, critter, enemy } = await fight(AbilityId.INTIMIDATE);
  enemy.addTag(BattlerTagType.SUBSTITUTE, 0, { sourceMove: MoveId.SUBSTITUTE, sourceId: enemy.id });
  const intimidate = (): string[] => {
    scene.phaseQueuePrepend = [];
    tell("entered", { critter });
    return queuedPhases(scene);
  };
  expect(intimidate()).not.toContain("StatStageChangePhase");
  enemy.summonData!.tags = [];
  expect(intimidate()).not.toContain("StatStageChangePhase");
});

test.each([
  ["after", [AbilityId.SNOW_WARNING, AbilityId.BINGMAO], true],
  ["before", [AbilityId.BINGMAO, AbilityId.SNOW_WARNING], false],
])("a passive that needs snow acts only %s one that brings it", async (_when, passives, acts) => {
  const { critter } = await fight(AbilityId.NONE);
  critter.customCritterData.triplePassives = passives;
  tell("entered", { critter });
  expect(!!critter.getTag(BattlerTagType.SJZQ)).toBe(acts);
});

test("in a new biome nobody sets a terrain before coming out", async () => {
  const { scene, critter } = await fight(AbilityId.ELECTRIC_SURGE);
  const terrainIn = (biome: BiomeId): TerrainType => {
    scene.arena = new Arena(biome, "");
    phases.create("NewBiomeEncounterPhase").trySetWeatherIfNewBiome();
    return scene.arena.getTerrainType();
  };
  scene.field.remove(critter);
  const before = terrainIn(BiomeId.CAVE);
  scene.field.add(critter);
  expect([before, terrainIn(BiomeId.PLAINS)]).toEqual([TerrainType.NONE, TerrainType.ELECTRIC]);
});

test("the sunrise goes down with its passive owner", async () => {
  const { scene, critter } = await fight(AbilityId.NONE);
  critter.customCritterData.triplePassives = [AbilityId.BLAZE, AbilityId.RISHENG, AbilityId.SPEED_BOOST];
  scene.arena.trySetWeather(WeatherType.RIJING, false);
  critter.hp = 0;
  tell("leavingField", { critter });
  expect(scene.arena.getWeatherType()).toBe(WeatherType.NONE);
});

test("a question without consequences changes nothing", async () => {
  const { scene, critter, enemy } = await fight(AbilityId.DRINK_DEEP);
  critter.hp = 50;
  expect(critter.getMoveEffectiveness(enemy, allMoves[MoveId.SURF]!)).toBe(0);
  expect([critter.hp, queuedPhases(scene), critter.battleData?.abilitiesApplied ?? []]).toEqual([50, [], []]);
});

test("a burn is shared with whoever caused it", async () => {
  const { scene, critter, enemy } = await fight(AbilityId.SHARED_PAIN);
  const burn = (source: Critter | null): string[] => {
    scene.phaseQueuePrepend = [];
    critter.resetStatus();
    critter.trySetStatus(StatusEffect.BURN, { source });
    return queuedPhases(scene).filter((name) => name === "ObtainStatusEffectPhase");
  };
  expect([burn(enemy).length, burn(null).length]).toEqual([1, 0]);
});

test("turned base stats change places in pairs", async () => {
  const { critter } = await fight(AbilityId.FANZHUAN);
  critter.getSpeciesForm = () => ({ baseStats: [80, 100, 60, 90, 70, 110] }) as CritterSpecies;
  expect(critter.calculateBaseStats()).toEqual([110, 60, 100, 70, 90, 80]);
});

test.each([
  [AbilityId.INTIMIDATE, AbilityId.RISHENG],
  [AbilityId.RISHENG, AbilityId.INTIMIDATE],
])("the main ability %i acts before the passive %i", async (main, passive) => {
  const { scene, critter } = await fight(main);
  critter.customCritterData.triplePassives = [passive];
  const shown = new Set<unknown>();
  scene.queueAbilityDisplay = (_critter, _passive, _show, ability): void => void shown.add(ability);
  tell("entered", { critter });
  expect([...shown]).toEqual([main, passive]);
});
