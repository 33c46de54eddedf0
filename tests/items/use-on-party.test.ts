import { beforeEach, expect, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { AbilityId } from "../../src/core/enums/ability-id";
import { CritterType, Nature, StatusEffect } from "../../src/core/enums/creature";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { getLevelTotalExp } from "../../src/core/rules/growth";
import { Status } from "../../src/core/rules/status";
import { CritterMove } from "../../src/field/critter-move";
import { i18n } from "../../src/core/text/i18n";
import type { PlayerCritter } from "../../src/field/player-critter";
import { addHeldItem, makeModifierType } from "../../src/items/give";
import type { CritterModifierType, CritterMoveModifierType } from "../../src/items/kinds/bases";
import type { PersistentModifier } from "../../src/items/modifier";
import type { ItemChoice } from "../../src/items/modifier-type";
import type { ModifierTypeId } from "../../src/items/modifier-types";
import { getGameMode } from "../../src/run/game-mode/modes";
import { loadTalentBattleTexts } from "../../src/talents/effects/texts";
import { getFormChangeItemsModifiers } from "../../src/ui/battle/party/form-change-items";
import { queuedPhases, sendOut, setUpBattle } from "../field/stage";

let scene: BattleScene;
let critter: PlayerCritter;

beforeEach(async () => {
  scene = await setUpBattle();
  scene.playSound = (() => undefined) as never;
  critter = join();
});

function payForPassives(): void {
  scene.gameMode = getGameMode(GameModes.PT_SOUDACHE);
  scene.ptSoudachePassiveEnabled = true;
}

function joinSquadAsClubBearer(): void {
  scene.gameMode = getGameMode(GameModes.QORVA);
  critter = join(SpeciesId.ORVESK);
}

function supportSquad(): void {
  scene.gameMode = getGameMode(GameModes.QORVA);
  critter = join(SpeciesId.OLKA);
  scene.party.forEach((member) => (member.compatibleTms = [MoveId.SURF]));
}

function growToSquadCap(): void {
  scene.gameMode = getGameMode(GameModes.QORVA);
  critter.level = 100;
}

function holdSeedInSquad(): void {
  scene.gameMode = getGameMode(GameModes.QORVA);
  addHeldItem(critter, "ELECTRIC_SEED");
}

/** A member with 100 HP. */
function join(species = SpeciesId.WIMBLE, ...moves: MoveId[]): PlayerCritter {
  const member = sendOut(scene, species, 20, ...(moves.length > 0 ? moves : [MoveId.TACKLE]));
  member.getMaxHp = () => 100;
  member.hp = 100;
  return member;
}

const kind = <T = CritterModifierType>(id: ModifierTypeId, ...member: unknown[]): T =>
  makeModifierType(id, scene.party, member.length > 0 ? member : undefined) as T;

const apply = (type: CritterModifierType, member?: PlayerCritter, choice?: ItemChoice): boolean =>
  scene.addModifier(type.newModifier(member, choice));

test.each<[ModifierTypeId, hp: number, after: number, status?: StatusEffect]>([
  ["POTION", 50, 70],
  ["POTION", 90, 100],
  ["SUPER_POTION", 30, 80],
  ["MAX_POTION", 1, 100, StatusEffect.BURN],
  ["FULL_RESTORE", 1, 100],
  ["REVIVE", 0, 50],
  ["MAX_REVIVE", 0, 100],
])("%s turns %i HP into %i", (id, hp, after, status) => {
  const neighbour = join();
  neighbour.hp = hp;
  critter.hp = hp;
  critter.status = new Status(StatusEffect.BURN);
  expect(kind(id).selectFilter!(critter)).toBeNull();
  expect(apply(kind(id), critter)).toBe(true);
  expect([critter.hp, critter.status?.effect, neighbour.hp]).toEqual([
    after,
    status ?? (hp > 0 && id !== "FULL_RESTORE" ? StatusEffect.BURN : undefined),
    hp,
  ]);
});

test.each<[ModifierTypeId, why: string, prepare?: () => void]>([
  ["POTION", "its HP are full", () => (critter.status = new Status(StatusEffect.BURN))],
  ["POTION", "it has fainted", () => (critter.hp = 0)],
  ["FULL_RESTORE", "nothing is wrong with it"],
  ["REVIVE", "it still stands", () => (critter.hp = 1)],
  ["FULL_HEAL", "it is well"],
  ["ELIXIR", "its PP are full"],
  ["ELECTRIC_SEED", "it has one, and squads use none up", holdSeedInSquad],
  ["RARE_CANDY", "a squad's highest level is reached", growToSquadCap],
  ["BEIDONG", "its passive is on", () => (critter.passive = true)],
  ["BEIDONG", "it only supports a squad", supportSquad],
  ["PP_UP", "it only supports a squad", supportSquad],
  ["TM_GREAT", "it only supports a squad", supportSquad],
  ["MEMORY_MUSHROOM", "it only supports a squad", supportSquad],
  ["BEIDONG", "the run's passives are paid for", payForPassives],
  ["DNA_SPLICERS", "it is fused already", () => (critter.fusionSpecies = critter.species)],
  ["SMART_FORM_CHANGE_ITEM", "it has no other form"],
  ["JIHUO", "it has no talent of its own"],
  ["JIHUO", "its talent needs a club beside it, in a squad", joinSquadAsClubBearer],
])("%s is not for a creature if %s", (id, _why, prepare) => {
  prepare?.();
  expect(kind(id).selectFilter!(critter)).toEqual(expect.any(String));
});

test("the seal says which talent it would awaken in the party", async () => {
  const describe = (): string => kind("JIHUO").getDescription();
  expect(describe()).toContain("Awakens");
  join(SpeciesId.TAMBLIN);
  await loadTalentBattleTexts();
  expect(describe()).toBe("Tamblin's coin moves spend money to hit harder");

  // These name a figure.
  join(SpeciesId.PELLIT);
  await i18n.changeLanguage("zh-CN");
  const inChinese = describe();
  await i18n.changeLanguage("en");
  expect(inChinese).toBe("撒钱一击消耗金钱增加伤害\n1根以上骨鼓槌强化回旋骨");
});

test("PP items are for moves that need them", () => {
  const [tackle] = critter.moveset;
  const refuses = (id: ModifierTypeId): boolean =>
    kind<CritterMoveModifierType>(id).moveSelectFilter!(tackle!) !== null;
  expect([refuses("ETHER"), refuses("PP_UP")]).toEqual([true, false]);
  tackle!.usePp(14);
  expect(refuses("ETHER")).toBe(false);
  apply(kind("ETHER"), critter, { moveIndex: 0 });
  expect(tackle!.ppUsed).toBe(4);
  apply(kind("MAX_ETHER"), critter, { moveIndex: 0 });
  expect(tackle!.ppUsed).toBe(0);
  apply(kind("PP_MAX"), critter, { moveIndex: 0 });
  expect([tackle!.ppUp, refuses("PP_UP")]).toEqual([3, true]);
});

test("they work on the move that was chosen, whatever the creature has borrowed for the battle", () => {
  const [own] = critter.moveset;
  own!.usePp(14);
  critter.summonData!.moveset = [new CritterMove(MoveId.SURF)];
  expect(kind("ELIXIR").selectFilter!(critter)).toBeNull();
  apply(kind("ETHER"), critter, { moveIndex: 0 });
  apply(kind("PP_UP"), critter, { moveIndex: 0 });
  expect([own!.ppUsed, own!.ppUp]).toEqual([4, 1]);
  apply(kind("ELIXIR"), critter);
  expect(own!.ppUsed).toBe(0);
});

test("a healing charm helps medicine along, and ash raises the fallen only", () => {
  const fallen = join();
  [critter.hp, fallen.hp] = [10, 0];
  const charm = kind("HEALING_CHARM").newModifier() as PersistentModifier;
  charm.stackCount = 5;
  scene.modifiers = [charm];
  apply(kind("SUPER_POTION"), critter);
  expect(critter.hp).toBe(85);
  apply(kind("SACRED_ASH"));
  expect([critter.hp, fallen.hp]).toEqual([85, 100]);
});

test("candy adds levels, with a jar more of them", () => {
  expect(apply(kind("RARE_CANDY"), critter)).toBe(true);
  expect([critter.level, critter.exp]).toEqual([21, getLevelTotalExp(21, critter.species.growthRate)]);
  scene.modifiers = [kind("CANDY_JAR").newModifier() as PersistentModifier];
  const neighbour = join();
  apply(kind("RARER_CANDY"));
  expect([critter.level, neighbour.level]).toEqual([23, 22]);
  expect(queuedPhases(scene).filter((name) => name === "LevelUpPhase")).toHaveLength(3);
});

test("a squad's member carries one kind of item, beside what counts its treasure", () => {
  scene.gameMode = getGameMode(GameModes.QORVA);
  addHeldItem(critter, "EVOLUTION_TRACKER_COFFREY");
  expect(kind("LEFTOVERS").selectFilter!(critter)).toBeNull();
  addHeldItem(critter, "LEFTOVERS");
  expect(kind("LEFTOVERS").selectFilter!(critter)).toBeNull();
  expect(kind("SCOPE_LENS").selectFilter!(critter)).toEqual(expect.any(String));
});

test("candy takes no level from a creature above the cap", () => {
  scene.gameMode = getGameMode(GameModes.QORVA);
  const levels = [98, 99, 115].map((level) => {
    critter.level = level;
    scene.modifiers = [kind("CANDY_JAR").newModifier() as PersistentModifier];
    apply(kind("RARE_CANDY"), critter);
    return critter.level;
  });
  expect(levels).toEqual([100, 100, 115]);
});

test("a creature can be changed for good", () => {
  apply(kind("MINT", Nature.ADAMANT), critter);
  apply(kind("LUCARA_SHARD", CritterType.FIRE), critter);
  apply(kind("BEIDONG"), critter);
  expect([critter.getNature(), critter.lucaraType, critter.passive]).toEqual([Nature.ADAMANT, CritterType.FIRE, true]);
  expect(kind("MINT", Nature.ADAMANT).selectFilter!(critter)).toEqual(expect.any(String));
  expect(kind("LUCARA_SHARD", CritterType.FIRE).selectFilter!(critter)).toEqual(expect.any(String));
  const shell = join(SpeciesId.DOMESHELL);
  expect(apply(kind("LUCARA_SHARD", CritterType.FIRE), shell)).toBe(false);
});

test("machines and mushrooms lead to a lesson, splicers to one creature less", () => {
  critter.compatibleTms = [MoveId.SURF, MoveId.TACKLE];
  // What it has borrowed for the battle is no knowledge of its own.
  critter.summonData!.moveset = [new CritterMove(MoveId.SURF)];
  expect(kind("TM_COMMON", MoveId.SURF).selectFilter!(critter)).toBeNull();
  apply(kind("TM_COMMON", MoveId.SURF), critter);
  expect(kind("TM_COMMON", MoveId.TACKLE).selectFilter!(critter)).toEqual(expect.any(String));
  critter.getLearnableLevelMoves = () => [MoveId.GROWL, MoveId.SURF];
  apply(kind("MEMORY_MUSHROOM"), critter, { moveIndex: 1 });
  expect(queuedPhases(scene)).toEqual(expect.arrayContaining(["LearnMovePhase", "LearnMovePhase"]));

  const partner = join();
  apply(kind("DNA_SPLICERS"), critter, { partner });
  expect([scene.party.length, critter.isFusion()]).toEqual([1, true]);
});

test("a fusion can be reminded of what either half has learned from machines, and of its partner's egg moves", () => {
  const partner = join();
  [critter.usedTMs, partner.usedTMs] = [[MoveId.SURF], [MoveId.SURF, MoveId.DIG]];
  partner.moveset = [new CritterMove(MoveId.SLEDGE_RIDE)];
  apply(kind("DNA_SPLICERS"), critter, { partner });
  const wanted = [MoveId.SURF, MoveId.DIG, MoveId.SLEDGE_RIDE];
  expect(critter.getLearnableLevelMoves()).toEqual(expect.arrayContaining(wanted));
});

test("the three passives of either half stay with a fusion", () => {
  const partner = join();
  partner.customCritterData.triplePassives = [AbilityId.LEVITATE, AbilityId.INTIMIDATE, AbilityId.STURDY];
  apply(kind("DNA_SPLICERS"), critter, { partner });
  expect(critter.customCritterData.triplePassives).toHaveLength(3);
});

test("what a fusion has no room for goes to the others", () => {
  const [partner, other] = [join(), join()];
  const most = (kind("LEFTOVERS").newModifier(critter) as PersistentModifier).getMaxStackCount();
  for (const [holder, count] of [
    [critter, most - 1],
    [partner, 3],
  ] as const) {
    Array.from({ length: count }, () => addHeldItem(holder, "LEFTOVERS"));
  }
  apply(kind("DNA_SPLICERS"), critter, { partner });
  expect([critter, other].map((member) => member.getHeldItems()[0]?.stackCount)).toEqual([most, 2]);
});

test("nobody becomes one with a called legend, which goes with its battle", () => {
  const legend = join();
  expect(kind("DNA_SPLICERS").selectFilter!(critter)).toBeNull();
  legend.customCritterData.jiehuReleaseOnExit = true;
  expect([critter, legend].map(kind("DNA_SPLICERS").selectFilter!)).not.toContain(null);
});

test("who becomes part of another does not change back first for want of its form's item", () => {
  const partner = join(SpeciesId.SHELLIP);
  apply(kind("RARE_FORM_CHANGE_ITEM", FormChangeItem.BLACK_GLASSES), partner);
  expect(queuedPhases(scene)).toEqual(["FormChangePhase"]);
  scene.phaseQueuePrepend = [];
  partner.formIndex = partner.species.forms.findIndex(({ formKey }) => formKey === "mojing");
  apply(kind("DNA_SPLICERS"), critter, { partner });
  expect([critter.getHeldItems().length, new Set(queuedPhases(scene))]).toEqual([1, new Set(["LearnMovePhase"])]);
});

test("only those form items can be switched that change something, whoever of a fusion has brought them", () => {
  const [lead, partner] = [join(SpeciesId.EBBIN), join(SpeciesId.OSTRUGAN)];
  scene.addModifier(kind("RARE_FORM_CHANGE_ITEM", FormChangeItem.MAX_MUSHROOMS).newModifier(lead));
  scene.addModifier(kind("FORM_CHANGE_ITEM", FormChangeItem.FIST_PLATE).newModifier(partner));
  const switches = (): FormChangeItem[] =>
    getFormChangeItemsModifiers(lead).map(({ formChangeItem }) => formChangeItem);
  lead.fuse(partner);
  for (const formKey of ["colossize", ""]) {
    lead.setForm(lead.species.forms.findIndex((form) => form.formKey === formKey));
    expect(switches()).toEqual([FormChangeItem.MAX_MUSHROOMS]);
    getFormChangeItemsModifiers(lead)[0]!.active = false;
  }
});
