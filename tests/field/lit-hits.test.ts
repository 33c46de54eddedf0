/*
 * Plays short battles with talents, lit nodes, effects and equipment all at work, and compares the
 * outcome with recorded figures. play sets up one battle, reckons the first hit, runs three turns
 * and returns everything as one line of text. Each case does this twice, alone in one mode and
 * with a partner in the other. The figures include the count of draws, so a change in the order of
 * effects or in the use of chance shows up even where the damage stays the same.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { applyQorvaEffect } from "../../src/constellations/qorva-effects";
import { CritterType, StatusEffect } from "../../src/core/enums/creature";
import { RevelationSlot, RevelationSpecialSet } from "../../src/core/enums/eryou";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TalentId } from "../../src/core/enums/talent";
import { globalScene } from "../../src/core/global-scene";
import { Status } from "../../src/core/rules/status";
import { loadTalents } from "../../src/talents/initialize";
import { getTalentManager } from "../../src/talents/manager";
import { getTalentRegistry } from "../../src/talents/registry";
import { getBattlefield } from "../headless/battlefield";
import { fight, type Fighter, foe, mine, use } from "../headless/fight";
import { four, subs, wear, wearSets } from "../eryou/fixtures";

/**
 * play acquires these in the order of the list, in both modes and whoever the holder is.
 */
const TALENTS = [
  TalentId.BEISHUIYIZHAN,
  TalentId.BINSIFANJI,
  TalentId.BUG_YAN,
  TalentId.BUSIZISHEN,
  TalentId.DENGJIAJIAOHUAN,
  TalentId.JINGJIZHJIA,
  TalentId.MENGHUO_MENGHUO,
  TalentId.MENGJING_HUBI,
  TalentId.SANBAOGONG,
  TalentId.SHENGMINGJIQU,
  TalentId.TANBULIN_JUBAOGONG,
  TalentId.TONGGUIYUJIN,
  TalentId.XINGXIANG,
  TalentId.YIJIAN_QIANGYUAN,
];
/**
 * Handed to every battle as a whole, though some holders of the table, such as KAZBO, have no
 * entry here.
 */
const NODES = { FERRIT: 6, ATTENDLE: 6, LEAFKIT: 6, NIVVO: 6, CANDIFF: 6, OBLIN: 6, OLKA: 6, SORENNE: 6 };

beforeEach(async () => {
  await getBattlefield();
  await loadTalents();
  // A floor's mechanisms and its hidden balance hold for a week.
  vi.spyOn(Date, "now").mockReturnValue(Date.UTC(2025, 1, 12));
});
// The talent manager and the session are global and outlive a test, so they are cleared here;
// otherwise the next case would start with the talents of this one.
afterEach(() => {
  vi.restoreAllMocks();
  getTalentManager().reset();
  globalScene.eryouSession = null;
});

/** What the first hit is reckoned at; for three turns everybody's HP and the draws they took; and the money. */
async function play(mode: GameModes, names: Fighter[0][], move: Parameters<typeof use>[0]): Promise<string> {
  // The foes have 5000 HP, enough to outlast three turns in every case of the table, so their HP
  // keeps telling how much was dealt.
  const battle = await fight({
    mode,
    mine: names.map((name) => [name, 50, { moves: [move] }]),
    foes: names.map(() => ["SHELLIP", 90, { stats: { HP: 5000 } }]),
    lit: NODES,
  });
  const [holder, enemy] = [battle.critter(mine(0)), battle.critter(foe(0))];
  // Session, equipment and the sleeping partner belong to this mode alone. mine(1) exists here
  // because this mode is played with two names.
  if (mode === GameModes.ERYOU) {
    const mechanisms = [{ id: "physicalDown" }, { id: "typeDown", type: CritterType.FIRE }];
    globalScene.eryouSession = { kind: "abyss", level: 10, mechanisms };
    const data = battle.scene.gameData.getEryouData();
    // Equipment is stored under the root species of a line, so a holder that has evolved must be
    // looked up by its root.
    const root = holder.species.getRootSpeciesId();
    wearSets(data, root, "atk", four(CritterType.FIRE));
    wear(data, root, {
      slot: RevelationSlot.SPACE,
      kind: "atk",
      subs: subs({ dmgBonus: 20, penetration: 30, critRate: 50, critDmg: 52 }),
    });
    wearSets(data, SpeciesId.EBBIN, "def", four(RevelationSpecialSet.BULWARK));
    battle.critter(mine(1)).status = new Status(StatusEffect.SLEEP, 0, 5);
  }
  // The manager must be empty at this point, which is why the test resets it between its two
  // calls.
  TALENTS.forEach((id) => getTalentManager().acquireTalent(getTalentRegistry().getTalent(id)!, 10));
  // A round starting sum lets the last figure show gains and losses at once: the lone TAMBLIN with
  // PAY_DAY ends at 7311.
  battle.scene.money = 10_000;
  applyQorvaEffect(enemy, "shock:electrified", { turns: 3 });
  applyQorvaEffect(holder, "resist:0.15");
  const turns: string[] = [];
  // Reckoned before the first turn, while everybody still has full HP and no turn has used a draw.
  const estimate = battle.estimate(mine(0), move, [foe(0)]);
  for (let turn = 0; turn < 3; turn++) {
    // Every foe aims at the holder, so the partner's HP changes by other effects than a foe's
    // chosen target.
    await battle.turn(...names.map(() => use(move)), ...names.map(() => use("TACKLE", mine(0))));
    // Own and opposing HP alternate by place: "36 4866 130 4984 (11)" reads holder 36, first foe
    // 4866, partner 130, second foe 4984, after 11 draws.
    const hp = names.flatMap((_, i) => [battle.hp(mine(i)), battle.hp(foe(i))]);
    // The counter is not reset between turns, so the numbers in brackets are running totals: 7,
    // 14, 21 means seven draws a turn.
    turns.push(`${hp.join(" ")} (${battle.battle.rngCounter})`);
  }
  return [estimate, ...turns, battle.scene.money].join(", ");
}

// oxfmt-ignore
test.each<[name: Fighter[0], move: Parameters<typeof use>[0], single: string, squad: string]>([
  ["KAZBO",    "FLAMETHROWER", "44, 92 4535 (7), 88 3988 (14), 92 3353 (21), 10000",      "44, 36 4866 130 4984 (11), 41 3479 130 4968 (21), 37 1586 130 4952 (31), 10000"],
  ["CELWYN",   "THUNDERBOLT",  "1858, 174 3247 (7), 174 2992 (14), 174 2812 (21), 10000", "3182, 192 4990 89 5000 (4), 192 4981 54 5000 (8), 192 4962 16 5000 (12), 10000"],
  ["LUNELLE",  "TACKLE",       "9, 115 4983 (7), 82 4968 (14), 46 4952 (21), 10000",      "54, 81 4945 130 4991 (11), 55 4836 130 4983 (19), 30 4778 130 4969 (27), 10000"],
  ["TAMBLIN",  "PAY_DAY",      "16, 49 4972 (6), 56 4945 (12), 1 4907 (18), 7311",        "17, 65 4970 130 4985 (10), 0 4911 130 4921 (20), 0 4903 102 4921 (23), 8123"],
  ["TIRREL",   "TACKLE",       "25, 98 4967 (6), 59 4937 (12), 24 4894 (18), 10000",      "29, 55 4965 130 4990 (10), 79 4887 130 4980 (20), 79 4841 130 4970 (30), 10000"],
  ["FERRIT",   "THUNDERBOLT",  "153, 118 4651 (9), 55 4192 (21), 4 3972 (30), 10000",     "258, 60 4742 130 4182 (20), 69 3874 130 2967 (42), 64 3080 130 2236 (61), 10000"],
  ["ATTENDLE", "FLAMETHROWER", "17, 114 4977 (7), 84 4950 (14), 52 4921 (21), 10000",     "16, 128 5000 130 4992 (6), 122 4999 130 4984 (12), 114 4996 130 4977 (18), 10000"],
  ["LEAFKIT",  "TACKLE",       "11, 56 4977 (6), 59 4954 (12), 3 4920 (18), 10000",       "13, 68 4974 130 4985 (10), 1 4924 130 4984 (20), 0 4765 130 4984 (26), 10000"],
  ["NIVVO",    "PSYCHIC",      "47, 67 4902 (7), 110 3836 (16), 88 3313 (26), 10000",     "80, 71 4872 130 4986 (11), 3 4453 130 4130 (27), 139 4074 130 1777 (46), 10000"],
  ["CANDIFF",  "THUNDERBOLT",  "59, 110 4939 (7), 85 4862 (14), 55 4798 (21), 10000",     "98, 55 4899 130 4987 (11), 82 4597 130 4975 (22), 0 4442 130 4872 (33), 10000"],
  ["OBLIN",    "SURF",         "8, 80 4980 (6), 31 4922 (11), 72 4901 (17), 10000",       "7, 21 4974 130 4966 (14), 18 4905 130 4927 (26), 0 4789 130 4914 (35), 10000"],
  ["PYLLO",    "FLAMETHROWER", "20, 67 4964 (7), 14 4848 (13), 71 4811 (20), 10000",      "20, 78 4967 130 4984 (11), 0 4888 130 4907 (22), 0 4878 92 4907 (26), 10000"],
  ["OLKA",     "TACKLE",       "12, 148 4982 (6), 119 4966 (12), 92 4949 (18), 10000",    "13, 195 4993 135 5000 (3), 195 4986 115 5000 (6), 195 4979 93 5000 (9), 10000"],
  ["SORENNE",  "THUNDERBOLT",  "124, 121 4868 (8), 93 4720 (16), 68 4596 (24), 10000",    "209, 181 4991 125 5000 (4), 181 4983 99 5000 (8), 181 4974 69 5000 (12), 10000"],
])("a hit of %s with everything lit", async (name, move, single, squad) => {
  const figures = [await play(GameModes.PT_SOUDACHE, [name], move)];
  // Without this, the second battle would acquire its talents on top of those from the first.
  getTalentManager().reset();
  figures.push(await play(GameModes.ERYOU, [name, "EBBIN"], move));
  // Both lines are compared together, so one failure shows the figures of both modes.
  expect(figures).toEqual([single, squad]);
});
