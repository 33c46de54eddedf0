import Phaser from "phaser";
import { beforeEach, expect, test, vi } from "vitest";
import { Battle } from "../../src/battle/battle";
import { BattleScene } from "../../src/battle/battle-scene";
import type { SelectModifierPhase } from "../../src/rewards/select-modifier-phase";
import { emptyAllQueues } from "../../src/battle/scene/phase-queue";
import { BattleType } from "../../src/core/enums/battle";
import { Button } from "../../src/core/enums/button";
import { CritterType, Nature } from "../../src/core/enums/creature";
import { EvolutionItem } from "../../src/core/enums/evolution-item";
import { ModifierTier } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { ChallengeId, GameModes } from "../../src/core/enums/run";
import { ShopCursorTarget } from "../../src/core/enums/settings";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { type Phase, phases } from "../../src/core/phase";
import { t } from "../../src/core/text/i18n";
import { allSpecies, getCritterSpecies } from "../../src/data/species/all-species";
import { CritterMove } from "../../src/field/critter-move";
import type { PlayerCritter } from "../../src/field/player-critter";
import { addHeldItem, makeModifierType } from "../../src/items/give";
import { TmModifierType } from "../../src/items/kinds/training";
import type { PersistentModifier } from "../../src/items/modifier";
import type { ModifierType } from "../../src/items/modifier-type";
import { modifierTypes } from "../../src/items/modifier-types";
import { ModifierTypeOption } from "../../src/items/rolls/pools";
import type { CustomModifierSettings, RewardOptions } from "../../src/items/rolls/rewards";
import { copyChallenge } from "../../src/run/challenges/copy-challenge";
import { getGameMode } from "../../src/run/game-mode/modes";
import type { PartyUiHandler } from "../../src/ui/battle/party/party-ui-handler";
import type { ConfirmUiHandler } from "../../src/ui/options/confirm-ui-handler";
import type { ModifierSelectUiHandler } from "../../src/ui/rewards/modifier-select-ui-handler";
import { WareLabel } from "../../src/ui/rewards/ware-label";
import { RewardButton, RewardRow } from "../../src/ui/rewards/reward-rows";
import { tapOn } from "../headless/tap-on";
import { useStandingUi } from "../ui/standing-ui";

type Container = Phaser.GameObjects.Container;

const { UP, DOWN, LEFT, RIGHT, ACTION, CANCEL } = Button;
const { COMMON, GREAT, ULTRA, OUTLAW } = ModifierTier;

const standing = useStandingUi();
let scene: BattleScene;
let party: PlayerCritter[];
/** What follows the rewards. */
let nextWave: Phase;

beforeEach(async () => {
  scene = standing.game.scene;
  void scene.ui.setMode(UiMode.MESSAGE);
  await see(UiMode.MESSAGE);
  emptyAllQueues(scene);
  scene.reset();
  scene.gameSpeed = 15;
  scene.inputMethod = "";
  scene.enableTutorials = false;
  scene.shopCursorTarget = ShopCursorTarget.REWARDS;
  scene.shiftPhase = () => BattleScene.prototype.shiftPhase.call(scene);
});

function setUp(wave: number, mode = GameModes.CLASSIC): void {
  scene.gameMode = getGameMode(mode);
  scene.setSeed("rewards");
  scene.currentBattle = new Battle(scene.gameMode, wave, BattleType.WILD);
  party = [SpeciesId.SHELLIP, SpeciesId.EBBIN].map((species) => makeMember(species, MoveId.TACKLE));
  scene.party = party;
}

function makeMember(species: SpeciesId, move: MoveId): PlayerCritter {
  const member = scene.addPlayerCritter(getCritterSpecies(species)!, 20);
  member.moveset = [new CritterMove(move)];
  return member;
}

const option = (type: ModifierType, tier = COMMON): ModifierTypeOption => {
  type.setTier(tier);
  return new ModifierTypeOption(type, 0);
};
const item = (...args: Parameters<typeof makeModifierType>): ModifierType => makeModifierType(...args)!;

/** Offers just these rewards, and waits until the player can choose and has seen them. */
async function offer(options: RewardOptions, settings?: CustomModifierSettings): Promise<void> {
  open(options, settings);
  await choosing();
}

function open(options: RewardOptions, settings?: CustomModifierSettings): void {
  nextWave = phases.create("Phase");
  const custom = { guaranteedModifierTypeOptions: options, ...settings };
  scene.phaseQueue = [phases.create("SelectModifierPhase", 0, { custom }), nextWave];
  scene.shiftPhase();
}

const reward = (): SelectModifierPhase => scene.currentPhase as SelectModifierPhase;
const screen = (): ModifierSelectUiHandler => scene.ui.getHandler();

const opened = (): Promise<void> =>
  standing.game.until(() => scene.ui.getMode() === UiMode.MODIFIER_SELECT && screen().rowCursor > 0);
const choosing = (): Promise<void> => opened().then(() => standing.wait(500));
const see = (mode: UiMode): Promise<void> =>
  standing.game.until(() => scene.ui.getMode() === mode && !scene.ui.overlayActive);

/** Presses on until the game asks something or the next wave comes. */
async function read(): Promise<void> {
  const { ui } = scene;
  await standing.game.until(() => {
    if (ui.getMode() === UiMode.MESSAGE) {
      ui.processInput(ACTION);
    }
    return scene.currentPhase === nextWave || ui.getMode() !== UiMode.MESSAGE;
  });
}

async function answer(isYes: boolean): Promise<void> {
  await read();
  expect(scene.ui.getMode()).toBe(UiMode.CONFIRM);
  scene.ui.setCursor(isYes ? 0 : 1);
  await standing.wait(400);
  standing.press(ACTION);
  await standing.wait(100);
}

/** For the first member, in a hurry. */
async function useInParty(): Promise<void> {
  await see(UiMode.PARTY);
  standing.press(ACTION, ACTION, CANCEL);
}

function leaveParty(): Promise<void> {
  return standing.game.until(() => {
    if (scene.ui.getMode() === UiMode.PARTY) {
      standing.press(CANCEL);
    }
    return scene.ui.getMode() === UiMode.MODIFIER_SELECT;
  });
}

/** The first member takes a lesson. */
async function goToLesson(): Promise<void> {
  await useInParty();
  await standing.game.until(() => phases.is(scene.currentPhase, "LearnMovePhase"));
}

test("rerolls cost more each time, and by the tiers that are kept", () => {
  setUp(35);
  const priceOf = (rerolls: number, lock: boolean, multiplier?: number): number => {
    const phase = phases.create("SelectModifierPhase", rerolls, { custom: { rerollMultiplier: multiplier } });
    phase.typeOptions = [GREAT, ULTRA].map((tier) => option(item("POTION", party), tier));
    phase.typeOptions.push(null);
    return phase.getRerollCost(lock);
  };
  expect([priceOf(0, false), priceOf(1, false), priceOf(0, true), priceOf(0, false, -1)]).toEqual([
    1000, 2000, 1900, -1,
  ]);
});

test("whoever a called legend has pushed out of the party screen can be picked in its place there", async () => {
  setUp(11);
  party.push(...Array.from({ length: 5 }, () => makeMember(SpeciesId.EBBIN, MoveId.TACKLE)));
  party[0]!.customCritterData.jiehuReleaseOnExit = true;
  const order = [...party];
  await offer([option(item("RARE_CANDY", party))]);
  standing.press(ACTION);
  await useInParty();
  await standing.game.until(() => party.some(({ level }) => level > 20));
  expect(order.map(({ level }) => level)).toEqual([20, 20, 20, 20, 20, 20, 21]);
  expect(party.map(({ id }) => id)).toEqual(order.map(({ id }) => id));
});

test("and so can its items be managed", async () => {
  setUp(11);
  party.push(...Array.from({ length: 5 }, () => makeMember(SpeciesId.EBBIN, MoveId.TACKLE)));
  const [legend, ...members] = party;
  legend!.customCritterData.jiehuReleaseOnExit = true;
  await offer([option(item("POTION", party))]);
  reward().modifierSelectCallback(RewardRow.BUTTONS, RewardButton.MANAGE_ITEMS);
  await see(UiMode.PARTY);
  const shown = scene.ui.getHandler<PartyUiHandler>().slots.map(({ critter }) => critter);
  expect(new Set(shown)).toEqual(new Set(members));
  await leaveParty();
  expect(party).toEqual([legend, ...members]);
});

test("and then stands in its own place again, however hasty the player", async () => {
  setUp(11);
  party.push(...Array.from({ length: 5 }, () => makeMember(SpeciesId.EBBIN, MoveId.TACKLE)));
  party[0]!.customCritterData.jiehuReleaseOnExit = true;
  const order = [...party];
  await offer([option(item("MEMORY_MUSHROOM", party))]);
  standing.press(ACTION);
  await goToLesson();
  expect(party.map(({ id }) => id)).toEqual(order.map(({ id }) => id));
});

test("a reward is used on a member, and the next wave comes", async () => {
  setUp(11);
  party[0]!.hp = 1;
  await offer([option(item("POTION", party))]);
  standing.press(ACTION);
  await useInParty();
  await standing.game.until(() => scene.currentPhase === nextWave);
  expect(party[0]!.hp).toBe(21);
  expect(scene.ui.getMode()).toBe(UiMode.MESSAGE);
});

test("quick presses from before the rewards take none, but whoever goes on with them gets one", async () => {
  setUp(12);
  open([option(item("SNAREBALL", party))]);
  await opened();
  for (let presses = 0; presses < 2; presses++) {
    standing.press(ACTION);
    expect(screen().isReady).toBe(true);
    await standing.wait(200);
  }
  standing.press(ACTION);
  expect(screen().isReady).toBe(false);
});

test("a mouse that goes to a reward takes it at once, also at high speeds", async () => {
  setUp(12);
  open([option(item("SNAREBALL", party)), option(item("LURE", party))]);
  await opened();
  const reward = screen().options[1]!.getFirst("type", "Zone") as Phaser.GameObjects.Zone;
  reward.emit("pointermove", {});
  reward.emit("pointerdown");
  expect(screen().isReady).toBe(false);
});

test("a finger takes the marked reward at once, as it can't miss it", async () => {
  setUp(12);
  scene.inputMethod = "touch";
  await offer(["SNAREBALL", "LURE", "POTION"].map((id) => option(item(id as "LURE", party))));
  (screen().options[0]!.getFirst("type", "Zone") as Phaser.GameObjects.Zone).emit("pointerdown");
  expect(screen().isReady).toBe(false);
});

/** Until somebody would have seen the rewards. The slower the game, the longer they take to come in. */
async function hurryOn(press: () => Promise<void>): Promise<void> {
  while (!screen().isReady) {
    await press();
  }
  for (let presses = 0; presses < 4; presses++) {
    await press();
  }
}

test.each([
  ["ware", 15],
  ["reroll", 15],
  ["reroll", 2],
])("a thumb that hurries on from the texts pays for no %s until it pauses, at speed %i", async (what, speed) => {
  setUp(12);
  Object.assign(scene, { money: 100_000, gameSpeed: speed });
  const { ui, input, time } = scene;
  input.activePointer.downTime = time.now;
  ui.processInput(ACTION);
  open([option(item("SNAREBALL", party))]);
  await see(UiMode.MODIFIER_SELECT);
  const buttons = (ui.getByName("rewards") as Container).getAll("type", "Container") as Container[];
  const texts = buttons.flatMap(({ list }) => list as Phaser.GameObjects.Text[]);
  const reroll = texts.find(({ text }) => text === t("modifierSelectUiHandler:reroll"))!;
  const padlock = screen()
    .shopOptionsRows.flat()
    .find((ware) => ware.option!.type.id === "LOCK_CAPSULE")!;
  const target = what === "reroll" ? reroll : padlock.getFirst("type", "Zone");
  const tap = async (): Promise<void> => {
    input.activePointer.downTime = time.now;
    target.emit("pointerdown");
    input.emit("pointerdown", input.activePointer, [target]);
    await standing.wait(300);
  };
  await hurryOn(tap);
  expect(scene.money).toBe(100_000);
  await standing.wait(600);
  await tap();
  expect(scene.money).toBeLessThan(100_000);
});

test.each([
  ["texts", 3],
  ["texts", 5],
  ["texts", 15],
  ["reveal", 3],
])("a key that hurries on from the %s pays for no reroll until it pauses, at speed %i", async (start, speed) => {
  setUp(12);
  scene.gameSpeed = speed;
  scene.money = 100_000;
  scene.shopCursorTarget = ShopCursorTarget.REROLL;
  const press = async (): Promise<void> => {
    standing.press(ACTION);
    await standing.wait(300);
  };
  await (start === "texts" ? press() : standing.wait(1500));
  open([option(item("SNAREBALL", party))]);
  await see(UiMode.MODIFIER_SELECT);
  await hurryOn(press);
  expect(scene.money).toBe(100_000);
  await standing.wait(300);
  await press();
  const rest = scene.money;
  expect(rest).toBeLessThan(100_000);
  // Whoever means it rerolls again at once.
  await standing.wait(250);
  await standing.game.until(() => screen().isReady);
  await press();
  expect(scene.money).toBeLessThan(rest);
});

test("the second half of a double tap that has closed the menu over the rewards takes none", async () => {
  setUp(12);
  await offer([option(item("SNAREBALL", party))]);
  const reward = screen().options[0]!.getFirst("type", "Zone") as Phaser.GameObjects.Zone;
  await scene.ui.setOverlayMode(UiMode.MENU, { withoutTutorial: true });
  standing.press(CANCEL);
  tapOn(reward);
  expect([scene.ui.getMode(), screen().isReady]).toEqual([UiMode.MODIFIER_SELECT, true]);
  await standing.wait(450);
  tapOn(reward);
  expect(screen().isReady).toBe(false);
});

test("a finger that taps a reward again and again while it opens takes it without a pause", async () => {
  setUp(12);
  scene.inputMethod = "touch";
  open([option(item("SNAREBALL", party))]);
  await see(UiMode.MODIFIER_SELECT);
  const reward = screen().options[0]!.getFirst("type", "Zone") as Phaser.GameObjects.Zone;
  const tap = async (): Promise<void> => {
    tapOn(reward);
    await standing.wait(200);
  };
  while (!screen().isReady) {
    await tap();
  }
  for (let taps = 0; taps < 10; taps++) {
    await tap();
  }
  expect(screen().isReady).toBe(false);
});

test("a key that is held until the rewards can be chosen takes none", async () => {
  setUp(12);
  const { held } = scene.uiInputs;
  held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
  await offer([option(item("SNAREBALL", party))]);
  await standing.wait(200);
  standing.press(ACTION);
  expect(screen().isReady).toBe(true);
  held.delete(ACTION);
  standing.press(ACTION);
  expect(screen().isReady).toBe(false);
});

test("nor does a key that is held pay for one reroll after the other", async () => {
  setUp(12);
  scene.money = 100_000;
  scene.shopCursorTarget = ShopCursorTarget.REROLL;
  open([option(item("SNAREBALL", party))]);
  await see(UiMode.MODIFIER_SELECT);
  await standing.game.until(() => screen().isReady);
  await standing.wait(500);
  const { held } = scene.uiInputs;
  held.set(ACTION, { button: ACTION, controller_type: "keyboard" });
  standing.press(ACTION);
  const rest = scene.money;
  for (let repeats = 0; repeats < 20; repeats++) {
    await standing.wait(250);
    standing.press(ACTION);
  }
  held.delete(ACTION);
  expect([rest < 100_000, scene.money]).toEqual([true, rest]);
});

test("whoever won't take a reward is asked, and may change his mind", async () => {
  setUp(11);
  await offer([option(item("POTION", party))]);
  standing.press(CANCEL);
  await answer(false);
  expect([scene.ui.getMode(), scene.ui.getModeChain()]).toEqual([UiMode.MODIFIER_SELECT, []]);
  standing.press(CANCEL);
  await answer(true);
  await standing.game.until(() => scene.currentPhase === nextWave);
  expect(scene.ui.getModeChain()).toEqual([]);
});

test.each(["'Continue'", "'Yes' to leaving"])("without rewards a finger's first tap on %s counts", async (way) => {
  setUp(11);
  scene.inputMethod = "touch";
  await offer([], { rerollMultiplier: -1 });
  if (way === "'Continue'") {
    const buttons = (scene.ui.getByName("rewards") as Container).getAll("type", "Container") as Container[];
    const texts = buttons.flatMap(({ list }) => list as Phaser.GameObjects.Text[]);
    texts.find(({ text }) => text === t("modifierSelectUiHandler:continueNextWaveButton"))!.emit("pointerdown");
  } else {
    standing.press(CANCEL);
    await read();
    const text = scene.ui.getHandler<ConfirmUiHandler>()["optionSelectText"]!;
    text.emit("pointerdown", {}, 0, text.height * 0.25);
  }
  await standing.wait(100);
  expect(scene.currentPhase).toBe(nextWave);
});

test("a fallen member that a guest has pushed out of the party screen can be revived", async () => {
  setUp(11);
  scene.party = [...party, ...Array.from({ length: 5 }, () => makeMember(SpeciesId.WIMBLE, MoveId.TACKLE))];
  const fallen = scene.party[6]!;
  fallen.hp = 0;
  await offer([option(item("REVIVE", scene.party))]);
  standing.press(ACTION);
  await useInParty();
  await standing.game.until(() => scene.currentPhase === nextWave);
  expect(fallen.hp).toBeGreaterThan(0);
});

test("a called legend can be healed, but what would go with it is for others, unless it alone can fight", async () => {
  setUp(11);
  const [legend, other] = party;
  legend!.customCritterData.jiehuReleaseOnExit = true;
  legend!.hp = 1;
  const give = async (reward: "POTION" | "RARE_CANDY"): Promise<void> => {
    await offer([option(item(reward, party))]);
    standing.press(ACTION);
    await useInParty();
    await standing.game.until(() => phases.is(scene.currentPhase, "LevelUpPhase") || scene.currentPhase === nextWave);
  };
  await give("POTION");
  await give("RARE_CANDY");
  expect([legend!.hp, legend!.level, other!.level]).toEqual([21, 20, 21]);
  other!.hp = 0;
  await give("RARE_CANDY");
  expect([legend!.level, other!.level]).toEqual([21, 21]);
});

test("nothing is offered that only a called legend could use", () => {
  setUp(11);
  const legend = makeMember(SpeciesId.AERISSE, MoveId.TACKLE);
  party.push(legend);
  const custom = { guaranteedModifierTypeFuncs: [modifierTypes.SPECIES_STAT_BOOSTER] };
  const countOffers = (): number =>
    phases.create("SelectModifierPhase", 0, { custom }).getModifierTypeOptions(0).length;
  expect(countOffers()).toBe(1);
  legend.customCritterData.jiehuReleaseOnExit = true;
  expect(countOffers()).toBe(0);
});

test("wares are paid when they are of use, and the choice goes on", async () => {
  setUp(21);
  scene.money = 1000;
  party[0]!.hp = 1;
  await offer([option(item("POTION", party))]);
  // A potion on the upper shelf.
  standing.press(UP, UP, ACTION);
  await useInParty();
  await see(UiMode.MODIFIER_SELECT);
  expect([party[0]!.hp, scene.money]).toEqual([21, 920]);

  const told = vi.spyOn(scene.ui, "showText");
  standing.press(LEFT, LEFT, ACTION, ACTION);
  expect(scene.getModifiers("LockModifierTiersModifier")).toHaveLength(1);
  expect(scene.money).toBe(520);
  expect(standing.sounds.at(-1)).toBe("ui/error");
  expect(told).toHaveBeenLastCalledWith(t("partyUiHandler:anyEffect"));
  told.mockRestore();

  standing.press(LEFT, ACTION);
  expect([scene.ui.getMode(), standing.sounds.at(-1)]).toEqual([UiMode.MODIFIER_SELECT, "ui/error"]);
  standing.press(DOWN, DOWN);
  expect(screen().rowCursor).toBe(1);
});

test("a finger can buy a ware by its large name, which lies over no reward", async () => {
  setUp(31);
  Object.assign(scene, { money: 10_000, inputMethod: "touch" });
  await offer([option(item("SNAREBALL", party)), option(item("LURE", party)), option(item("POTION", party))]);
  const padlock = screen()
    .shopOptionsRows.flat()
    .find((ware) => ware.option!.type.id === "LOCK_CAPSULE")!;
  padlock.getFirst("type", "Zone").emit("pointerdown");
  await standing.wait(400);
  const name = scene.ui.list.find((part) => part instanceof WareLabel)!;
  const rewards = screen().options.map((reward) => reward.getFirst("type", "Zone") as Phaser.GameObjects.Zone);
  expect(Math.min(...rewards.map((zone) => zone.getBounds().top))).toBeGreaterThan(name.getBounds().bottom);
  name.getFirst("type", "Rectangle").emit("pointerdown");
  expect(scene.getModifiers("LockModifierTiersModifier")).toHaveLength(1);
});

test("a reroll draws a new offer, with the tiers that are locked", async () => {
  setUp(11);
  scene.money = 900;
  scene.lockModifierTiers = true;
  await offer([option(item("POTION", party), OUTLAW)]);
  const first = reward();
  standing.press(DOWN, ACTION);
  expect(scene.money).toBe(900);
  scene.money = 1600;
  standing.press(ACTION);
  await standing.game.until(() => scene.currentPhase !== first);
  await choosing();
  expect(scene.money).toBe(100);
  expect(reward().typeOptions).toHaveLength(3);
  expect(reward().typeOptions[0]!.type.tier).toBeGreaterThanOrEqual(OUTLAW);
});

test("whoever would reroll special rewards reads that ordinary ones take their place", async () => {
  setUp(25);
  scene.money = 10_000;
  const told = vi.spyOn(scene.ui, "showText");
  await offer([option(item("POTION", party), OUTLAW)]);
  const first = reward();
  standing.press(DOWN, ACTION);
  await standing.game.until(() => scene.currentPhase !== first);
  await choosing();
  standing.press(DOWN);
  const descriptions = ["rerollPrizeDesc", "rerollDesc"].map((key) => t(`modifierSelectUiHandler:${key}`));
  expect(told.mock.calls.map(([text]) => text).filter((text) => descriptions.includes(text))).toEqual(descriptions);
  told.mockRestore();
});

test("without rewards or rerolls the way leads on", async () => {
  setUp(10);
  scene.money = 1_000_000;
  await offer([], { rerollMultiplier: -1 });
  standing.press(DOWN, LEFT, ACTION);
  expect([scene.ui.getMode(), standing.sounds.at(-1)]).toEqual([UiMode.MODIFIER_SELECT, "ui/error"]);
  standing.press(UP, ACTION);
  await standing.game.until(() => scene.currentPhase === nextWave);
});

const FULL_SET = [MoveId.TACKLE, MoveId.POUND, MoveId.GROWL, MoveId.SPLASH];
const teach = (): RewardOptions => [option(new TmModifierType(MoveId.SURF)), option(item("POTION", party))];

test("a lesson that is learned is the reward", async () => {
  setUp(11);
  party[0]!.compatibleTms = [MoveId.SURF];
  await offer(teach());
  standing.press(ACTION);
  await goToLesson();
  await read();
  expect(scene.currentPhase === nextWave).toBe(true);
  expect(party[0]!.moveset.map((move) => move!.moveId)).toEqual([MoveId.TACKLE, MoveId.SURF]);
});

test("whoever gives up a lesson chooses again from the same", async () => {
  setUp(11);
  party[0]!.compatibleTms = [MoveId.SURF];
  party[0]!.moveset = FULL_SET.map((move) => new CritterMove(move));
  const options = teach();
  await offer(options);
  standing.press(ACTION);
  await goToLesson();
  const dice = Phaser.Math.RND.state();
  await answer(false);
  await answer(true);
  await read();
  await choosing();
  expect(reward().typeOptions).toEqual(options);
  expect(Phaser.Math.RND.state()).toBe(dice);
});

test.each([
  ["a battle", UiMode.MESSAGE],
  ["an evolution", UiMode.EVOLUTION_SCENE],
] as const)("nobody gives up %s's lesson by getting on with its texts by both keys in turn", async (_, mode) => {
  setUp(11);
  scene.gameSpeed = 1;
  party[0]!.moveset = FULL_SET.map((move) => new CritterMove(move));
  void scene.ui.setMode(mode);
  await see(mode);
  scene.phaseQueue = [phases.create("LearnMovePhase", party[0]!, MoveId.SURF), phases.create("Phase")];
  scene.shiftPhase();
  for (let presses = 0; presses < 40; presses++) {
    standing.press(presses % 2 ? ACTION : CANCEL);
    await standing.wait(350);
  }
  expect(phases.is(scene.currentPhase, "LearnMovePhase")).toBe(true);
});

test("a memory is paid when it has come back", async () => {
  setUp(35);
  scene.money = 2000;
  const [first] = party;
  first!.moveset = FULL_SET.map((move) => new CritterMove(move));
  await offer([option(item("POTION", party))]);
  const remember = async (): Promise<void> => {
    standing.press(UP, UP, RIGHT, RIGHT, RIGHT, ACTION);
    await goToLesson();
  };
  await remember();
  await answer(false);
  await answer(true);
  await read();
  await choosing();
  expect(scene.money).toBe(2000);

  first!.moveset.pop();
  await remember();
  await read();
  await choosing();
  expect([scene.money, first!.moveset.length]).toEqual([290, 4]);
});

test("in the PT mode rare rewards are worth more", async () => {
  setUp(11, GameModes.PT_SOUDACHE);
  await offer([option(item("MAP", party), OUTLAW)]);
  standing.press(ACTION);
  expect(scene.ptSoudacheEarned).toBe(300);
  await standing.game.until(() => scene.currentPhase === nextWave);
});

test.each([
  [GameModes.CLASSIC, [0, 2]],
  // Nobody in a squad carries items of two kinds.
  [GameModes.QORVA, [1, 1]],
])("items change hands (mode %i)", async (mode, counts) => {
  setUp(11, mode);
  addHeldItem(party[0]!, "LEFTOVERS");
  addHeldItem(party[1]!, "SHELL_BELL");
  await offer([]);
  standing.press(DOWN, ACTION);
  await see(UiMode.PARTY);
  standing.press(DOWN, ACTION, ACTION, DOWN, ACTION, ACTION);
  expect(party.map((member) => member.getHeldItems().length)).toEqual(counts);
  await leaveParty();
});

const movesOf = (member: PlayerCritter): MoveId[] => member.moveset.map((move) => move!.moveId);

/** From the shop, for two members by their places. */
async function buySplicers(first: number, second: number): Promise<void> {
  screen().setRowCursor(2);
  scene.ui.setCursor(4);
  standing.press(ACTION);
  await see(UiMode.PARTY);
  await standing.wait(650);
  for (const place of [first, second]) {
    scene.ui.setCursor(place);
    standing.press(ACTION, ACTION);
    await standing.wait(550);
  }
}

test("each of two fusions learns its partner's moves, wherever it has come to stand", async () => {
  setUp(11);
  scene.money = 10_000;
  party.push(makeMember(SpeciesId.WIMBLE, MoveId.SURF), makeMember(SpeciesId.SOOTKIN, MoveId.FLAMETHROWER));
  party[1]!.moveset = [new CritterMove(MoveId.GROWL)];
  await offer([option(item("NUGGET", party))]);
  await buySplicers(2, 3);
  await choosing();
  await buySplicers(0, 1);
  await choosing();
  screen().setRowCursor(1);
  standing.press(ACTION);
  await see(UiMode.MESSAGE);
  await read();
  expect(party.map(movesOf)).toEqual([
    [MoveId.TACKLE, MoveId.GROWL],
    [MoveId.SURF, MoveId.FLAMETHROWER],
  ]);
});

/** Presses on while the rewards are coming in, and a little longer once the party is there. */
async function hurryThrough(type: ModifierType): Promise<void> {
  open([option(type)]);
  await see(UiMode.MODIFIER_SELECT);
  for (let presses = 0; presses < 11; presses++) {
    standing.press(ACTION);
    await standing.wait(200);
  }
  await standing.wait(650);
}

test("whoever only confirms fuses the first two, but nobody by presses that go on from the texts", async () => {
  setUp(11);
  await hurryThrough(item("DNA_SPLICERS", party));
  expect([scene.ui.getMode(), party.length]).toEqual([UiMode.PARTY, 2]);
  standing.press(ACTION, ACTION);
  await standing.wait(550);
  standing.press(ACTION, ACTION);
  await see(UiMode.MESSAGE);
  await read();
  expect(party.map((member) => member.isFusion())).toEqual([true]);
});

test("nor by presses that only begin at the rewards, or with the first member, before anybody sees what they lead to", async () => {
  setUp(11);
  await offer([option(item("DNA_SPLICERS", party))]);
  for (const question of ["which reward", "whom with another"]) {
    await standing.wait(2000);
    for (let presses = 0; presses < 10; presses++) {
      standing.press(ACTION);
      await standing.wait(150);
    }
    expect([question, scene.ui.getMode(), party.length]).toEqual([question, UiMode.PARTY, 2]);
  }
  await leaveParty();
});

test.each([
  ["MINT", Nature.BOLD],
  ["LUCARA_SHARD", CritterType.FIRE],
  ["EVOLUTION_ITEM", EvolutionItem.TIDE_SHARD],
] as const)(
  "nor does a reward change anybody's nature, type or way to evolve by such presses (%s)",
  async (id, change) => {
    setUp(11);
    const first = (party[0] = makeMember(SpeciesId.EBBIN, MoveId.TACKLE));
    first.nature = Nature.HARDY;
    const look = (): number[] => [first.getNature(), first.getLucaraType(), first.species.speciesId];
    const before = look();
    await hurryThrough(item(id, party, [change]));
    expect([scene.ui.getMode(), ...look()]).toEqual([UiMode.PARTY, ...before]);
    standing.press(ACTION, ACTION);
    await standing.game.until(() => `${look()}` !== `${before}`);
  },
);

test("the shop in place of a rest has other rewards than the battle after it", async () => {
  setUp(10, GameModes.CHALLENGE);
  scene.gameMode.challenges = [copyChallenge({ id: ChallengeId.LIMITED_SUPPORT, value: 1, severity: 0 })];
  scene.newBattle();
  const offered: string[][] = [];
  for (const name of ["SelectBiomePhase", "SelectModifierPhase"] as const) {
    scene.phaseQueue = [phases.create(name)];
    scene.shiftPhase();
    await choosing();
    offered.push(reward().typeOptions.map((found) => found!.type.name));
    void scene.ui.setMode(UiMode.MESSAGE);
    await see(UiMode.MESSAGE);
    emptyAllQueues(scene);
  }
  expect(offered[0]).toHaveLength(3);
  expect(offered[0]).not.toEqual(offered[1]);
});

test("whoever has chosen a reward in peace needs no pause before picking its member", async () => {
  setUp(11);
  await offer([option(item("MINT", party, [Nature.BOLD]))]);
  await standing.wait(2000);
  standing.press(ACTION);
  await see(UiMode.PARTY);
  await standing.wait(350);
  standing.press(ACTION);
  expect((scene.ui.getHandler() as PartyUiHandler).optionsMode).toBe(true);
  standing.press(CANCEL);
  await leaveParty();
});

test("the only one whom a challenge lets fight is not fused into something barred, and the player reads why", async () => {
  setUp(11);
  const { generation } = party[0]!.species;
  scene.gameMode.challenges = [copyChallenge({ id: ChallengeId.SINGLE_GENERATION, value: generation, severity: 0 })];
  party.splice(
    1,
    1,
    makeMember(allSpecies.find((species) => species.generation !== generation)!.speciesId, MoveId.TACKLE),
  );
  await offer([option(item("DNA_SPLICERS", party))]);
  standing.press(ACTION);
  await see(UiMode.PARTY);
  await standing.wait(650);
  await useInParty();
  const { message } = scene.ui.getHandler() as unknown as { message: Phaser.GameObjects.Text };
  await standing.game.until(() => /nobody in your party\scould fight/.test(message.text));
  expect(party).toHaveLength(2);
});

test("what is told of candies makes way for the wares", async () => {
  setUp(11);
  const { candyBar } = scene;
  void candyBar.showStarterSpeciesCandy(SpeciesId.SHELLIP, 1);
  void candyBar.showStarterSpeciesCandy(SpeciesId.SHELLIP, 1);
  await standing.game.until(() => candyBar.shown);
  await offer([option(item("POTION", party))]);
  await standing.wait(1200);
  expect(candyBar.visible).toBe(false);
});

test("what one's own items do is told above the wares, but not above what is opened there", async () => {
  setUp(11);
  const { ui, uiContainer, modifierBar } = scene;
  scene.modifiers = [item("MAP", party).newModifier() as PersistentModifier];
  await offer([option(item("RARE_CANDY", party))]);
  scene.updateModifiers();
  modifierBar.last!.emit("pointerover");
  const { tooltipContainer } = ui;
  expect(uiContainer.getIndex(tooltipContainer)).toBeGreaterThan(uiContainer.getIndex(ui));
  standing.press(ACTION);
  await see(UiMode.PARTY);
  expect(tooltipContainer.visible).toBe(false);
});
