import { expect, test, vi } from "vitest";
import { BattlerIndex } from "../../src/core/enums/battle";
import { Button } from "../../src/core/enums/button";
import { Nature, StatusEffect } from "../../src/core/enums/creature";
import { SnareballType } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TalentId } from "../../src/core/enums/talent";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { UiMode } from "../../src/core/enums/ui-mode";
import { globalScene } from "../../src/core/global-scene";
import { wait } from "../../src/core/rendering/tween";
import { getCritterSpecies } from "../../src/data/species/all-species";
import {
  handleMysteryEncounterBattleFailed,
  initSubsequentOptionSelect,
  leaveEncounterWithoutBattle,
} from "../../src/encounters/battle/flow";
import { addOpeningMove } from "../../src/encounters/battle/opening";
import { initBattleWithEnemyConfig } from "../../src/encounters/battle/set-up";
import { getEncounter } from "../../src/encounters/current";
import { doCritterFlee, trainerThrowSnareball } from "../../src/encounters/tools/catching";
import {
  generateModifierType,
  setEncounterExp,
  setEncounterRewards,
  updatePlayerMoney,
} from "../../src/encounters/tools/rewards";
import { selectCritterForOption, selectOptionThenCritter } from "../../src/encounters/tools/selection";
import { returnSetAsideMembers, setAsideMembers } from "../../src/encounters/tools/set-aside-members";
import { CritterMove } from "../../src/field/critter-move";
import type { CritterHeldItemModifierType } from "../../src/items/kinds/bases";
import type { Modifier } from "../../src/items/modifier";
import { modifierTypes } from "../../src/items/modifier-types";
import { ensureTalents } from "../../src/talents/initialize";
import { getTalentManager } from "../../src/talents/manager";
import { getTalentRegistry } from "../../src/talents/registry";
import type { OptionSelectUiHandler } from "../../src/ui/options/option-select-ui-handler";
import type { Fighter } from "../headless/fight";
import { meet, type Meeting } from "../headless/meet";
import { tapOn } from "../headless/tap-on";
import { madeUp, option } from "./made-up";

const CLOSING = [
  "MysteryEncounterRewardsPhase",
  "PartyExpPhase",
  "SelectModifierPhase",
  "EggLapsePhase",
  "PostMysteryEncounterPhase",
  "NewBattlePhase",
];
const among = (phases: string[], wanted: string[]): string[] => phases.filter((phase) => wanted.includes(phase));

function promiseRewards(): void {
  setEncounterExp(globalScene.party[0]!.id, 1);
  setEncounterRewards({ guaranteedModifierTypeFuncs: [modifierTypes.GREAT_BALL] });
}

test("each step draws under its own offset, and only the first choice is recorded", async () => {
  const offsets: number[] = [];
  const note = (): void => void offsets.push(globalScene.rngOffset);
  const last = option({ onPreOptionPhase: note, onPostOptionPhase: note });
  const onOptionPhase = (): void => (note(), initSubsequentOptionSelect({ overrideOptions: [option(), last] }));
  const meeting = await meet(
    madeUp({ onPreOptionPhase: note, onOptionPhase }, { onInit: note, doEncounterExp: note }),
    { wave: 37 },
  );
  await meeting.choose(1);
  await meeting.press("UP", "ACTION");
  await meeting.press("CANCEL");
  await meeting.choose(2);
  expect(offsets).toEqual([37, 37_512, 18_756_000, 38_024, 37_000, 76_048_000]);
  expect(meeting.scene.mysteryEncounterSaveData.encounteredEvents).toMatchObject([
    { waveIndex: 37, selectedOption: 0 },
  ]);
});

test("a second press while an option prepares chooses nothing, and the encounter closes in order", async () => {
  const onPreOptionPhase = vi.fn<() => Promise<void>>(() => (promiseRewards(), updatePlayerMoney(-500), wait(100)));
  const meeting = await meet(madeUp({ onPreOptionPhase }), { money: 300 });
  await meeting.press("ACTION", "ACTION");
  await meeting.finish();
  expect(onPreOptionPhase).toHaveBeenCalledOnce();
  expect(among(meeting.phases, CLOSING)).toEqual(CLOSING);
  expect([meeting.scene.money, meeting.texts]).toEqual([0, expect.arrayContaining(["You paid 500\u00a0G."])]);
});

test("neither a key that is held through the texts before nor quick presses choose an option", async () => {
  const { ACTION, CANCEL, SUBMIT } = Button;
  const onPreOptionPhase = vi.fn<() => Promise<void>>(async () => {});
  const meeting = await meet(madeUp({ onPreOptionPhase }), {
    before: ({ uiInputs }) => uiInputs.held.set(ACTION, { button: ACTION, controller_type: "keyboard" }),
  });
  await meeting.press("ACTION");
  expect(meeting.mode).toBe("MYSTERY_ENCOUNTER");
  const { ui, uiInputs, time } = meeting.scene;
  uiInputs.held.clear();
  await ui.setMode(UiMode.MESSAGE);
  await ui.setMode(UiMode.MYSTERY_ENCOUNTER, {});
  for (let presses = 0; presses < 3; presses++) {
    time.now += 300;
    expect([SUBMIT, CANCEL, ACTION].map((button) => ui.processInput(button))).toEqual([false, false, false]);
  }
  await meeting.press("ACTION");
  expect(onPreOptionPhase).toHaveBeenCalledOnce();
});

function findOptions({ scene }: Meeting): Phaser.GameObjects.GameObject[] {
  const findZones = (object: Phaser.GameObjects.GameObject): Phaser.GameObjects.GameObject[] =>
    object.type === "Zone" ? [object] : ((object as Phaser.GameObjects.Container).list ?? []).flatMap(findZones);
  return findZones(scene.ui).filter((zone) => Reflect.get(zone, "width") === 100);
}

test("a finger marks each option before it takes it, the first too", async () => {
  const onPreOptionPhase = vi.fn<() => Promise<void>>(async () => {});
  const meeting = await meet(madeUp({ onPreOptionPhase }), {
    before: (scene) => (scene.inputMethod = "touch"),
  });
  await meeting.press();
  const first = findOptions(meeting)[0]!;
  for (let halves = 0; halves < 2; halves++) {
    tapOn(first);
  }
  expect(onPreOptionPhase).not.toHaveBeenCalled();
  // Nothing else in the picture says that the first option has been tapped.
  expect(meeting.scene.children.getByName("tap-ring")).not.toBeNull();
  meeting.scene.time.now += 400;
  tapOn(first);
  expect(onPreOptionPhase).toHaveBeenCalledOnce();
});

test("a double tap that closes the menu over the options takes none", async () => {
  const onPreOptionPhase = vi.fn<() => Promise<void>>(async () => {});
  const meeting = await meet(madeUp({ onPreOptionPhase }), {
    before: (scene) => (scene.inputMethod = "touch"),
  });
  await meeting.press();
  const { ui, time } = meeting.scene;
  const tap = (): void => {
    tapOn(findOptions(meeting)[0]!);
  };
  tap();
  await ui.setOverlayMode(UiMode.MENU, { withoutTutorial: true });
  time.now += 2000;
  ui.processInput(Button.CANCEL);
  time.now += 150;
  tap();
  for (let taps = 0; taps < 2; taps++) {
    expect([ui.getMode(), onPreOptionPhase.mock.calls]).toEqual([UiMode.MYSTERY_ENCOUNTER, []]);
    time.now += 600;
    tap();
  }
  expect(onPreOptionPhase).toHaveBeenCalledOnce();
});

test.each(["one thumb", "both thumbs", "keyboard"])(
  "whoever hurries through the texts before by %s chooses nothing until a pause",
  async (method) => {
    const onPreOptionPhase = vi.fn<() => Promise<void>>(async () => {});
    const meeting = await meet(madeUp({ onPreOptionPhase }), {
      before: (scene) => (scene.inputMethod = method === "keyboard" ? method : "touch"),
    });
    await meeting.press();
    const { ui, time, input } = meeting.scene;
    await ui.setMode(UiMode.MESSAGE);
    const press = (misses = false): void => {
      if (method === "keyboard") {
        // The other hand rests on the mouse.
        input.activePointer.x += 500;
        ui.processInput(Button.ACTION);
        return;
      }
      const x = misses && method === "both thumbs" ? 1500 : 0;
      input.activePointer.downX = x;
      const [option] = findOptions(meeting);
      if (!misses && option) {
        tapOn(option);
      }
    };
    press();
    time.now += 300;
    press(true);
    await ui.setMode(UiMode.MYSTERY_ENCOUNTER, {});
    for (const misses of [false, true, false, false]) {
      time.now += 300;
      press(misses);
    }
    expect(onPreOptionPhase).not.toHaveBeenCalled();
    for (let presses = method === "keyboard" ? 1 : 2; presses > 0; presses--) {
      time.now += 600;
      press();
    }
    expect(onPreOptionPhase).toHaveBeenCalledOnce();
  },
);

test("a finger that has let one go in the safari marks the same option before it lets the next go, too", async () => {
  const safari = await meet("SAFARI_ZONE");
  await safari.choose(1);
  await safari.choose(4);
  await safari.press();
  safari.scene.inputMethod = "touch";
  safari.scene.time.now += 600;
  const moveOn = findOptions(safari)[3]!;
  const isDecided = [0, 1].map(() => {
    tapOn(moveOn);
    safari.scene.time.now += 600;
    return Reflect.get(safari.scene.getCurrentPhase()!, "isDecided") as boolean;
  });
  expect(isDecided).toEqual([false, true]);
});

test("an option that fails gives back whom it took and lets the run go on", async () => {
  const onOptionPhase = (): void => {
    setAsideMembers([globalScene.party[0]!]);
    getEncounter().continuousEncounter = true;
    throw new Error("broken");
  };
  const meeting = await meet(madeUp({ onOptionPhase }), {
    party: [
      ["SHELLIP", 30, { items: ["LEFTOVERS"] }],
      ["SOOTKIN", 30],
    ],
  });
  await expect(meeting.choose(1)).rejects.toThrow("broken");
  await meeting.readOn();
  expect(meeting.offers).toEqual([]);
  expect(meeting.party.map((member) => member.getHeldItems().length)).toEqual([0, 1]);
});

test("a pair of trainers whose creatures fall to one move is beaten once, and what that earns told at once", async () => {
  const onOptionPhase = () => (promiseRewards(), initBattleWithEnemyConfig({ trainerType: TrainerType.BACKERS }));
  const sweeper: Fighter = ["SHELLIP", 60, { moves: ["LOUD_OUTCRY"] }];
  const meeting = await meet(madeUp({ onOptionPhase }), { party: [sweeper, sweeper] });
  await meeting.choose(1);
  expect(meeting.scene.getField(true)).toHaveLength(4);
  await meeting.win();
  expect(meeting.texts).toContain("Wave 33 reached: you earned 600 PT!");
  await meeting.finish();
  const once = ["BattleEndPhase", "TrainerVictoryPhase", ...CLOSING];
  expect(among(meeting.phases, once)).toEqual(once);
});

test.each([
  ["left", 2, 0],
  ["won in five battles", 1, 1200],
])("a PT run may end behind an encounter that is %s; only battles won pay the account", async (_how, choice, pt) => {
  const meeting = await meet("THE_DUNMORE_CHALLENGE", {
    mode: GameModes.PT_SOUDACHE,
    wave: 105,
    before: (scene) => {
      ensureTalents();
      getTalentManager().acquireTalent(getTalentRegistry().getTalent(TalentId.CHAOJI_BEIBAO)!, 1);
      scene.ptSoudacheRetreatFloors = [105];
    },
  });
  await meeting.choose(choice);
  await meeting.win();
  await meeting.finish();
  const once = ["PtSoudacheRetreatPhase", "NewBattlePhase"];
  expect(among(meeting.phases, once)).toEqual(once);
  expect(meeting.scene.gameData.pt).toBe(pt);
  expect(meeting.texts.filter((text) => text.includes("backpack"))).toHaveLength(1);
});

test("wild enemies are made as described, and open the battle with the encounter's moves", async () => {
  const onOptionPhase = (): Promise<void> => {
    const species = getCritterSpecies(SpeciesId.WIMBLE)!;
    const modifier = generateModifierType(modifierTypes.LEFTOVERS) as CritterHeldItemModifierType;
    getEncounter().startOfBattleEffects = [
      {
        sourceBattlerIndex: BattlerIndex.ENEMY_2,
        targets: [BattlerIndex.ENEMY_2],
        move: new CritterMove(MoveId.HARDEN),
      },
    ];
    return initBattleWithEnemyConfig({
      doubleBattle: true,
      critterConfigs: [
        { species, level: 7, nickname: "Chip", status: StatusEffect.SLEEP, modifierConfigs: [] },
        {
          species,
          isBoss: true,
          bossSegmentModifier: 1,
          nature: Nature.BOLD,
          moveSet: [MoveId.SURF],
          modifierConfigs: [{ modifier, stackCount: 2 }],
        },
      ],
    });
  };
  const meeting = await meet(madeUp({ onOptionPhase }));
  await meeting.choose(1);
  const [first, second] = meeting.scene.getEnemyField();
  expect([first!.getNameToRender(), first!.level, first!.status?.sleepTurnsRemaining, first!.getHeldItems()]).toEqual([
    "Chip",
    7,
    3,
    [],
  ]);
  expect(second).toMatchObject({
    bossSegments: 3,
    nature: Nature.BOLD,
    initialTeamIndex: 1,
    moveset: [{ moveId: MoveId.SURF }],
  });
  expect([second!.getHeldItems()[0]!.stackCount, second!.getStatStages()[1]]).toEqual([2, 1]);
  await meeting.win();
  expect(among(meeting.phases, ["BattleEndPhase", "NewBattlePhase"])).toHaveLength(2);
});

test("whoever follows one that an opening move has felled takes part in the first turn", async () => {
  const onOptionPhase = (): Promise<void> => {
    addOpeningMove(BattlerIndex.ENEMY, MoveId.QUICK_ATTACK, BattlerIndex.PLAYER);
    return initBattleWithEnemyConfig({
      critterConfigs: [{ species: getCritterSpecies(SpeciesId.WIMBLE)!, level: 50 }],
    });
  };
  const party: Fighter[] = [
    ["SHELLIP", 30, { hp: 1 }],
    ["SOOTKIN", 30],
  ];
  const meeting = await meet(madeUp({ onOptionPhase }), { party });
  await meeting.choose(1);
  await meeting.pick(1);
  expect(meeting.mode).toBe("COMMAND");
  expect([...meeting.scene.currentBattle!.playerParticipantIds]).toEqual([meeting.party[0]!.id]);
});

test("backing out of the party or of its list takes the choice back", async () => {
  const taken: number[] = [];
  const rows = [0, 1].map((i) => ({ label: `row ${i}`, handler: () => taken.push(i) > 0 }));
  const meeting = await meet(madeUp({ onPreOptionPhase: () => selectCritterForOption(() => rows) }));
  await meeting.choose(1);
  await meeting.press("CANCEL");
  await meeting.choose(1);
  await meeting.pick(0);
  await meeting.press("CANCEL");
  await meeting.choose(1);
  await meeting.pick(1);
  await meeting.answer(1);
  expect([taken, meeting.isOver, meeting.encounter.dialogueTokens.selectedCritter]).toEqual([[1], true, "Sootkin"]);
});

test("a finger marks what it gives away before it gives it", async () => {
  const taken: number[] = [];
  const rows = [0, 1].map((i) => ({ label: `row ${i}`, handler: () => taken.push(i) > 0 }));
  const meeting = await meet(madeUp({ onPreOptionPhase: () => selectCritterForOption(() => rows) }));
  await meeting.choose(1);
  await meeting.pick(0);
  const list = meeting.scene.ui.getHandler<OptionSelectUiHandler>();
  meeting.scene.inputMethod = "touch";
  meeting.scene.time.now += 600;
  const text = list["optionSelectText"]!;
  text.emit("pointerdown", {}, 0, text.height / 2);
  expect([taken, list.getCursor()]).toEqual([[], 1]);
});

test("where the row comes first, backing out of the party brings the rows back", async () => {
  let result: unknown;
  const rows = ["a", "b"].map((label) => ({ label, handler: () => true }));
  const meeting = await meet(
    madeUp({ onPreOptionPhase: async () => !!(result = await selectOptionThenCritter(rows)) }),
  );
  await meeting.choose(1);
  await meeting.answer(0);
  await meeting.press("CANCEL");
  await meeting.answer(1);
  await meeting.pick(1);
  expect(result).toEqual({ selectedOptionIndex: 1, selectedCritterIndex: 1 });
});

test.each([
  ["joins the party", 65_536, 2, 3],
  ["is let go by a full party", 65_536, 6, 6],
  ["breaks free and flees", 0, 2, 2],
])("a creature at which a ball is thrown outside a battle %s", async (_outcome, shakeProbability, before, after) => {
  const onOptionPhase = async (): Promise<void> => {
    const wild = globalScene.addEnemyCritter(getCritterSpecies(SpeciesId.WIMBLE)!, 20, 0);
    globalScene.currentBattle!.enemyParty.push(wild);
    globalScene.field.add(wild);
    if (!(await trainerThrowSnareball(wild, SnareballType.SNAREBALL, shakeProbability))) {
      await doCritterFlee(wild);
    }
    leaveEncounterWithoutBattle(true);
  };
  const meeting = await meet(madeUp({ onOptionPhase }), { party: Array<Fighter>(before).fill(["SHELLIP", 30]) });
  await meeting.choose(1);
  if (meeting.mode === "CONFIRM") {
    await meeting.answer(2);
  }
  await meeting.finish();
  expect(meeting.party).toHaveLength(after);
  expect(meeting.party.some(({ species }) => species.speciesId === SpeciesId.WIMBLE)).toBe(after > before);
  expect(among(meeting.phases, ["NewBattlePhase"])).toHaveLength(1);
});

test("an encounter may let a beaten party off", async () => {
  const onGameOver = (): boolean => {
    returnSetAsideMembers();
    globalScene.clearPhaseQueue();
    handleMysteryEncounterBattleFailed(true);
    return false;
  };
  const onOptionPhase = (): Promise<void> => {
    setAsideMembers(globalScene.party.slice(1));
    return initBattleWithEnemyConfig({
      critterConfigs: [{ species: getCritterSpecies(SpeciesId.WIMBLE)!, moveSet: [MoveId.TACKLE] }],
    });
  };
  const meeting = await meet(madeUp({ onOptionPhase }, { onGameOver }));
  await meeting.choose(1);
  await meeting.lose();
  expect(meeting.offers).toEqual([]);
  expect(meeting.party.map((member) => member.isFainted())).toEqual([true, false]);
});

test.each<[move: keyof typeof MoveId, told: string]>([
  ["STOKED_SPRINT", "fainted Speed EXP EXP fainted Speed EXP EXP"],
  ["FINAL_GAMBIT", "fainted fainted EXP fainted fainted EXP"],
  ["SANDSTORM", "fainted fainted EXP EXP"],
])("all that %s has brought about is told before the experience for it, which comes at once", async (move, told) => {
  const wimble = { species: getCritterSpecies(SpeciesId.WIMBLE)!, moveSet: [MoveId.SPLASH] };
  const onOptionPhase = () => initBattleWithEnemyConfig({ doubleBattle: true, critterConfigs: [wimble, wimble] });
  const fighter: Fighter = ["SHELLIP", 30, { moves: [move] }];
  const meeting = await meet(madeUp({ onOptionPhase }), { party: [fighter, fighter, ["EBBIN", 30]] });
  await meeting.choose(1);
  await meeting.win();
  const words = meeting.texts.flatMap((text) => /fainted|Speed|EXP/.exec(text) ?? []);
  expect(words.join(" ")).toBe(told);
});

test("the field steps back from a cast as large as from the creature that one then fights", async () => {
  const { scene } = await meet("SLUMBERING_BARDUME");
  expect(scene.field.scale).toBeCloseTo(0.85 * 6);
});

test("an enemy's values are offered when whoever fights it has come out", async () => {
  const meeting = await meet("UNCOMMON_BREED", {
    party: [["SHELLIP", 30]],
    before: (scene) => scene.addModifier(generateModifierType(modifierTypes.IV_SCANNER)!.newModifier() as Modifier),
  });
  await meeting.choose(1);
  expect([meeting.mode, meeting.party[0]!.isOnField()]).toEqual(["CONFIRM", true]);
});
