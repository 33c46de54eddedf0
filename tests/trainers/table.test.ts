import { beforeAll, expect, test } from "vitest";
import { getEnumValues } from "../../src/core/enumerations";
import { AbilityId } from "../../src/core/enums/ability-id";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { trainerNameLists } from "../../src/trainers/name-lists";
import { signatureSpecies } from "../../src/trainers/table/signature-species";
import { trainerConfigs } from "../../src/trainers/trainer-configs";
import type { BattleScene } from "../../src/battle/battle-scene";
import { countBy } from "../data/world";
import { meetTrainer, openRoad, type TypeName } from "./stage";

let scene: BattleScene;

beforeAll(async () => {
  scene = await openRoad();
});

// oxfmt-ignore
const POOL_SIZES: Partial<Record<TypeName, string>> = {
  ARTIST: "1", BACKPACKER: "8/7/6/2", BLACK_BELT: "7/9/6/5/1", CLERK: "6/5/4", CYCLIST: "4/4/4/2", DANCER: "4/3/4/1",
  FISHERMAN: "8/12/10/4", HIKER: "8/11/8/2", OFFICER: "8/3/2/0/3", PRESCHOOLER: "9/8/4/2", PSYCHIC: "9/8/5/3",
  RANGER: "11/11/10/1", SCIENTIST: "5/7/6/13/2", SCHOOL_KID: "7/5/3/1", WAITER: "6/4/3", YOUNGSTER: "10",
  CORVAX_GRUNT: "10/14/9/2", GARRIT: "15/12/2",
  PYRELLE_GRUNT: "9/8/7/2", TORVIN: "10/9/2",
  UNDESSA_GRUNT: "9/8/6/2", MARLOCK: "12/9/2",
  VOIDRUNE_GRUNT: "9/8/6/3", NYXELLE: "12/8/4",
  VOLTAINE_GRUNT: "9/9/8/4", AMPERIN: "12/11/4", GALVERIC: "11/11/4",
  BLAZERAN_GRUNT: "10/11/4/3", CINDRA: "12/9/3",
  ZEPHREL_GRUNT: "14/15/5/2", ZEFFAN: "11/7/3",
  GRAVIX_GRUNT: "11/10/6/2", PONDRIC: "11/6/2",
  TRUSTHAL_GRUNT: "10/9/7/2", FAELYN: "11/6/2",
  ASTRELLE_GRUNT: "18/17/6/2", UMBRAN: "8/6/2", PYRRIN: "8/6/2", VENNICK: "8/6/2", LUMIRA: "8/6/2", BRAWNOR: "8/6/2",
};

test("every type has its row, and some are the same person as another", () => {
  const configs = Object.values(trainerConfigs);
  expect(configs.map(({ trainerType }) => trainerType)).toEqual(getEnumValues(TrainerType));
  const returning = configs.filter((config) => config.getDerivedType() !== config.trainerType);
  const vouchers = configs.filter(({ isBoss, hasVoucher }) => isBoss && hasVoucher);
  expect([configs.length, returning.length]).toEqual([267, 24]);
  expect(countBy(vouchers, ({ moneyMultiplier }) => (moneyMultiplier < 10 ? "plus" : "premium"))).toEqual({
    plus: 135,
    premium: 27,
  });
});

test("the pools have their sizes, tier by tier", () => {
  const sizesOf = (type: string): string =>
    Object.values(trainerConfigs[TrainerType[type as TypeName]]!.speciesPools!)
      .map(({ length }) => length)
      .join("/");
  expect(Object.fromEntries(Object.keys(POOL_SIZES).map((type) => [type, sizesOf(type)]))).toEqual(POOL_SIZES);
});

test("leaders are known for two to four species, the elite for four, some of them one of two", () => {
  const kinds = countBy(Object.entries(signatureSpecies), ([type, list]) =>
    TrainerType[type as TypeName] < TrainerType.ISOLDINE
      ? `leader ${list!.length}`
      : `elite ${list!.length} of ${list!.flat().length}`,
  );
  expect(kinds).toEqual({
    "leader 2": 9,
    "leader 3": 50,
    "leader 4": 15,
    "elite 4 of 4": 18,
    "elite 4 of 5": 18,
    "elite 4 of 6": 5,
  });
});

test("every class has names, 23 of them for men and for women", () => {
  expect(countBy(Object.values(trainerNameLists), ([first]) => (Array.isArray(first) ? "both" : "one"))).toEqual({
    both: 23,
    one: 27,
  });
  const pairs = [TrainerType.TWINS, TrainerType.BACKERS, TrainerType.HOOLIGANS].map((type) =>
    trainerNameLists[type]!.flat(),
  );
  expect(pairs.map((names) => names.filter((name) => name.includes(" & ")).length)).toEqual([33, 15, 2]);
});

test("no two of a last boss's party undo each other's weather", () => {
  const clashes: string[] = [];
  for (let type = TrainerType.HARROW; type <= TrainerType.FINAL_CHAMPION_7; type++) {
    for (const seed of ["a", "b", "c"]) {
      meetTrainer(scene, TrainerType[type] as keyof typeof TrainerType, 200, { seed });
      const weathers = scene.getEnemyParty().flatMap((member) => {
        const abilities = [member.getAbility(), ...(member.hasPassive() ? member.getAllPassiveAbilities() : [])];
        return abilities.flatMap((ability) =>
          ability.getAttrs("PostSummonWeatherChangeAbAttr").map(({ weatherType }) => weatherType),
        );
      });
      if (new Set(weathers).size > 1) {
        clashes.push(`${TrainerType[type]} ${seed}`);
      }
    }
  }
  expect(clashes).toEqual([]);
});

test.each(["a", "b", "c", "d"])("exactly one of Dorrin's party brings the snow (run %s)", (seed) => {
  meetTrainer(scene, "DORRIN", 200, { seed });
  const snow = [AbilityId.SNOW_WARNING, AbilityId.SNOW_CLOAK, AbilityId.SLUSH_RUSH];
  const abilities = scene.getEnemyParty().map((member) => member.getAbility().id);
  expect(abilities.filter((id) => snow.includes(id))).toEqual([AbilityId.SNOW_WARNING]);
});
