/*
 * Tests the tags that hang on a single creature. Some tests only make a tag with the factory and
 * send it through a save. The others put one on a creature in a headless fight, or let a move do
 * so, and then watch HP, stages, moves, types or phases as turns go by. Where a single step
 * matters, a test lapses the tags by hand instead of playing a turn. Fights are made anew in each
 * test, on a battlefield that is prepared once.
 */
import { beforeAll, expect, test } from "vitest";
import { BattlerTagLapseType, BattlerTagType } from "../../../src/core/enums/battler-tag-type";
import { CritterType, Stat } from "../../../src/core/enums/creature";
import { MoveId } from "../../../src/core/enums/move-id";
import { GameModes } from "../../../src/core/enums/run";
import { WeatherType } from "../../../src/core/enums/world";
import type { BattlerTag } from "../../../src/moves/tags/battler-tag";
import { getBattlerTag, loadBattlerTag } from "../../../src/moves/tags/battler-tag-factory";
import { getBattlefield } from "../../headless/battlefield";
import { fight, foe, mine, use } from "../../headless/fight";

beforeAll(() => getBattlefield());

/**
 * JSON keeps only plain fields, so methods and class must come from loadBattlerTag, which picks
 * them by tagType.
 */
const throughASave = (tag: object): BattlerTag => loadBattlerTag(JSON.parse(JSON.stringify(tag)) as BattlerTag);

test("every kind can be made, and comes back from a save as what it was", () => {
  // A cheer is a boost by another name, and comes back as the ordinary one.
  const { DRAGON_CHEER, ...kinds } = BattlerTagType;
  for (const kind of Object.values(kinds)) {
    // Turns, move and source are all given, so a field that the loader forgets shows up as a
    // difference.
    const tag = getBattlerTag(kind, 3, MoveId.TACKLE, 7);
    expect(tag.tagType).toBe(kind);
    expect(throughASave(tag)).toEqual(tag);
  }
  expect(throughASave(getBattlerTag(DRAGON_CHEER, 3)).tagType).toBe(BattlerTagType.CRIT_BOOST);
});

// The state is written over a freshly made tag, as play would have left it. Only the fields named
// in the row are compared, so a row fails when the loader falls back to the starting value for one
// of them.
test.each([
  [BattlerTagType.SUBSTITUTE, { hp: 17 }],
  [BattlerTagType.CONFUSED, { turnCount: 2 }],
  [BattlerTagType.DISABLED, { moveId: MoveId.TACKLE }],
  [BattlerTagType.SEEDED, { sourceIndex: 5 }],
  [BattlerTagType.STOCKPILING, { stockpiledCount: 2, statChangeCounts: { [Stat.DEF]: 2, [Stat.SPDEF]: 1 } }],
  [BattlerTagType.PROTOSYNTHESIS, { stat: Stat.SPD, multiplier: 1.5 }],
])("%s keeps what has happened to it", (kind, state) => {
  expect(throughASave(Object.assign(getBattlerTag(kind, 1), state))).toMatchObject(state);
});

test("a save that makes no sense does no harm", () => {
  const nonsense = { turnCount: null, sourceMove: 99_999, sourceId: "x", moveId: -4, hp: "many", stockpiledCount: 50 };
  for (const tagType of [...Object.values(BattlerTagType), "toString", "MADE_UP"]) {
    const tag = throughASave({ tagType, ...nonsense });
    // It is enough that one of the two is null, but neither call may throw on a bad move number or
    // source id.
    expect([tag.getMoveName(), tag.getSourceCritter()]).toContain(null);
    // The kind stands on both sides only so that a failure names it.
    expect([tagType, tag.turnCount]).toEqual([tagType, expect.any(Number)]);
  }
  // A saved count of 50 comes back as 3, the most that can be stockpiled.
  expect(throughASave({ tagType: BattlerTagType.STOCKPILING, ...nonsense })).toMatchObject({ stockpiledCount: 3 });
});

// Each hurt is an eighth of 160 HP, which is 20. A trap of 5 turns gives four of them, since its
// last turn only ends it. Six turns are played so that the zeros prove it is over.
test.each([
  [5, [20, 20, 20, 20, 0, 0]],
  [4, [20, 20, 20, 0, 0, 0]],
])("a trap for %i turns hurts at the end of each but the last", async (turns, damage) => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50, { stats: { HP: 160 } }]] });
  battle.critter(foe(0)).addTag(BattlerTagType.WRAP, turns, { sourceId: battle.critter(mine(0)).id });
  const taken = [];
  for (const _ of damage) {
    await battle.turn();
    taken.push(battle.damageTaken(foe(0)));
  }
  expect(taken).toEqual(damage);
});

test("who hears the song of perishing faints at the fourth turn's end, whatever keeps it standing", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50, { ability: "STURDY" }]] });
  const singer = battle.critter(foe(0));
  singer.addTag(BattlerTagType.PERISH_SONG, 4);
  const counts = [];
  for (let turn = 0; turn < 4; turn++) {
    await battle.turn();
    // When the tag is gone there is no count to read, and 0 stands for that. The count drops at
    // each turn's end, from 4 to 3 and so on, and the faint comes with the last drop.
    counts.push(singer.getTag(BattlerTagType.PERISH_SONG)?.turnCount ?? 0);
  }
  expect(counts).toEqual([3, 2, 1, 0]);
  expect(singer.isFainted()).toBe(true);
});

// With 1 turn left, the song would fell its listener at the end of the very turn in which the
// enemy falls. The tag must be gone by then, not merely delayed.
test.each([
  [1, GameModes.CLASSIC],
  [3, GameModes.CLASSIC],
  [3, GameModes.QORVA],
])("the song is over when the last enemy falls, %i turns before its end, in mode %i", async (turns, mode) => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50, { hp: 1 }]], mode });
  const listener = battle.critter(mine(0));
  listener.addTag(BattlerTagType.PERISH_SONG, turns);
  await battle.turn(use("TACKLE"));
  expect([listener.isFainted(), listener.getTag(BattlerTagType.PERISH_SONG) ?? null]).toEqual([false, null]);
});

test("a faint takes tags away without their last effect", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  const critter = battle.critter(foe(0));
  critter.addTag(BattlerTagType.WRAP, 5, { sourceId: battle.critter(mine(0)).id });
  critter.addTag(BattlerTagType.DROWSY);
  // Lapsed by hand while the creature still stands. That way a last hurt from the trap would show
  // in its HP and falling asleep in its status, which a real faint would hide.
  critter.lapseTags(BattlerTagLapseType.FAINT);
  expect(critter.summonData!.tags).toEqual([]);
  expect([critter.getInverseHp(), critter.status]).toEqual([0, null]);
});

test.each([
  ["PROTECT", "TACKLE", true],
  ["PROTECT", "GROWL", true],
  ["KINGS_SHIELD", "TACKLE", true],
  ["KINGS_SHIELD", "GROWL", false],
] as const)("%s against %s: shielded %s", async (shield, attack, isShielded) => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  await battle.turn(use(shield), use(attack));
  const critter = battle.critter(mine(0));
  // One condition serves both attacks: TACKLE would show in the HP and GROWL in the attack stage.
  // The royal shield lets GROWL through, hence the single false.
  expect(critter.isFullHp() && critter.getStatStage(Stat.ATK) === 0).toBe(isShielded);
  // Looked up by class name rather than by kind, so one line covers both shields. Neither may last
  // beyond its turn.
  expect(critter.getTag("ProtectedTag")).toBeUndefined();
});

test("touching a shield of spikes costs an eighth, and a stat behind a royal one", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50, { stats: { HP: 160 } }]] });
  await battle.turn(use("SPIKY_SHIELD"), use("TACKLE"));
  expect(battle.damageTaken(foe(0))).toBe(20);
  expect(battle.texts).toContain("Shellip's Thorn Hedge\nhurt its attacker!");
  await battle.turn(use("KINGS_SHIELD"), use("TACKLE"));
  const attacker = battle.critter(foe(0));
  // The expected stage depends on how many moves the attacker's history returns: -1 if there are
  // two, otherwise 0.
  expect(attacker.getStatStage(Stat.ATK)).toBe(attacker.getLastXMoves().length === 2 ? -1 : 0);
});

test("what a tag forbids cannot be chosen, and what was chosen before is called off", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  // Gives both sides a last move. DISABLED, ENCORE and TORMENT go by it, and here it is TACKLE for
  // the creature under test.
  await battle.turn(use("TACKLE"), use("GROWL"));
  const critter = battle.critter(mine(0));
  // Puts on one kind, asks which of four moves are barred, and takes the kind off again; if it
  // stayed, the bans would add up from one kind to the next.
  const forbidden = (kind: BattlerTagType): string[] => {
    critter.addTag(kind, 3, { sourceId: battle.critter(foe(0)).id });
    const moves = (["TACKLE", "GROWL", "RECOVER", "ROUND"] as const).filter((move) =>
      critter.isMoveRestricted(MoveId[move], critter),
    );
    critter.removeTag(kind);
    return moves;
  };
  // ENCORE is the reverse of DISABLED: all but the last move are barred. TAUNT takes the status
  // moves, HEAL_BLOCK the one that heals, and THROAT_CHOPPED the two that make sound, of which
  // ROUND is an attack.
  expect(
    Object.fromEntries(
      [
        BattlerTagType.DISABLED,
        BattlerTagType.ENCORE,
        BattlerTagType.TORMENT,
        BattlerTagType.TAUNT,
        BattlerTagType.IMPRISON,
        BattlerTagType.HEAL_BLOCK,
        BattlerTagType.THROAT_CHOPPED,
      ].map((kind) => [kind, forbidden(kind)]),
    ),
  ).toEqual({
    DISABLED: ["TACKLE"],
    ENCORE: ["GROWL", "RECOVER", "ROUND"],
    TORMENT: ["TACKLE"],
    TAUNT: ["GROWL", "RECOVER"],
    IMPRISON: ["TACKLE", "GROWL"],
    HEAL_BLOCK: ["RECOVER"],
    THROAT_CHOPPED: ["GROWL", "ROUND"],
  });
});

test("a recharging creature sits out one turn, unless its ability spares it", async () => {
  for (const [ability, turns] of [
    ["NONE", [true, false, true, false]],
    ["KBTX", [true, true, true, true]],
  ] as const) {
    // NO_GUARD keeps the beam from missing, since a miss would look just like a turn of rest. The
    // foe's level of 100 helps it to outlast four beams.
    const battle = await fight({
      mine: [["SHELLIP", 50, { ability }]],
      foes: [["WIMBLE", 100, { ability: "NO_GUARD" }]],
    });
    const acted = [];
    for (const _ of turns) {
      // The same command is given each turn, also in a turn of rest, where it must come to
      // nothing.
      await battle.turn(use("HYPER_BEAM"));
      acted.push(battle.damageTaken(foe(0)) > 0);
    }
    expect(acted).toEqual(turns);
  }
});

test("a creature rests once, also when its move has ended the wave and no turn has ended since", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  const critter = battle.critter(mine(0));
  critter.addTag(BattlerTagType.RECHARGING);
  // Only the lapse before a move happens here, and no end of turn follows. That single step must
  // take away both the tag and the queued turn of rest, or the creature would be held up again in
  // the next wave.
  critter.lapseTags(BattlerTagLapseType.PRE_MOVE);
  expect([critter.getTag(BattlerTagType.RECHARGING), critter.getMoveQueue()]).toEqual([undefined, []]);
});

test("in its confusion a creature hits itself as hard as its own attack and defence allow", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { stats: { ATK: 100, DEF: 100 } }]],
    foes: [["WIMBLE", 50]],
  });
  const critter = battle.critter(mine(0));
  const hits = new Set<number>();
  // Many turns are needed because both the self-hit and its strength are left to chance. HP and
  // confusion are renewed each time, so the creature neither faints nor comes to its senses
  // halfway.
  for (let turn = 0; turn < 40; turn++) {
    critter.hp = critter.getMaxHp();
    critter.removeTag(BattlerTagType.CONFUSED);
    critter.addTag(BattlerTagType.CONFUSED, 9);
    await battle.turn(use("GROWL"));
    hits.add(battle.damageTaken(mine(0)));
  }
  // With equal stats at level 50 and the usual power of 40, the damage formula gives 22 × 40 / 50
  // = 17.6, cut to 17, plus 2 makes 19. Rolls from 85 to 100 per cent spread that over 16 to 19.
  // The 0 stands for turns without a self-hit.
  expect([...hits].toSorted((a, b) => a - b)).toEqual([0, 16, 17, 18, 19]);
});

test("attack and defence change places and back", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50, { stats: { ATK: 30, DEF: 70 } }]], foes: [["WIMBLE", 50]] });
  const critter = battle.critter(mine(0));
  const stats = (): number[] => [Stat.ATK, Stat.DEF].map((stat) => critter.getStat(stat, false));
  await battle.turn(use("POWER_TRICK"));
  expect(stats()).toEqual([70, 30]);
  await battle.turn(use("POWER_TRICK"));
  expect(stats()).toEqual([30, 70]);
});

// Flying is left out while seated. A creature that has no other type becomes Normal instead of
// having none, and one that doesn't fly keeps what it has.
test.each([
  [["FLYING"], ["NORMAL"]],
  [["FLYING", "STEEL"], ["STEEL"]],
  [
    ["GHOST", "STEEL"],
    ["GHOST", "STEEL"],
  ],
] as const)("sitting on the ground, %s is %s until the turn ends", async (types, seated) => {
  const battle = await fight({ mine: [["SHELLIP", 50, { types: [...types] }]], foes: [["WIMBLE", 50]] });
  const critter = battle.critter(mine(0));
  const names = (): string[] => critter.getTypes().map((type) => CritterType[type]);
  critter.addTag(BattlerTagType.ROOSTED);
  expect(names()).toEqual(seated);
  await battle.turn();
  // Sorted on both sides, because only the set of types has to return, not their order.
  expect(names().toSorted()).toEqual([...types].toSorted());
});

test("tags that live on a weather know which", () => {
  // The list depends on the kind alone, so a turn count of 0 will do. toMatchObject wants the
  // whole array, in this order.
  expect(getBattlerTag(BattlerTagType.PROTOSYNTHESIS, 0)).toMatchObject({
    weatherTypes: [WeatherType.SUNNY, WeatherType.HARSH_SUN, WeatherType.RIJING, WeatherType.YUEHUA],
  });
});

test("a shell trap that was next anyway lets the attacker finish", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  await battle.turn(use("SHELL_TRAP"), use("TACKLE"));
  const moves = battle.phases.filter((name) => name === "MovePhase" || name === "MoveEndPhase");
  // Each move must end before the next begins. Two starts in a row would mean that the trap had
  // cut into the attack that set it off.
  expect(moves).toEqual(["MovePhase", "MoveEndPhase", "MovePhase", "MoveEndPhase"]);
});

test("the bar that names a loafer's ability goes again", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50, { ability: "TRUANT" }]], foes: [["WIMBLE", 50]] });
  battle.critter(mine(0)).addTag(BattlerTagType.TRUANT);
  await battle.turn(use("GROWL"));
  await battle.turn(use("GROWL"));
  // Joined into one string, the names can be searched for three phases that follow each other
  // directly, with nothing between them.
  expect(battle.phases.join(" ")).toContain("ShowAbilityPhase MessagePhase HideAbilityPhase");
});

test("a cheer and lost weight outlast a save", () => {
  const cheer = Object.assign(getBattlerTag(BattlerTagType.DRAGON_CHEER, 0), { typesOnAdd: [CritterType.DRAGON] });
  const lighter = Object.assign(getBattlerTag(BattlerTagType.AUTOTOMIZED, 0), { autotomizeCount: 2 });
  // toStrictEqual compares classes and undefined fields too. That the cheer passes means that it
  // already bears the ordinary boost's tagType when made, which is why the test of all kinds has
  // to leave it out.
  expect([cheer, lighter].map(throughASave)).toStrictEqual([cheer, lighter]);
});
