/*
 * Checks the species table and what each record answers about itself: forms, abilities, starter
 * moves, names, unlocks, fusion partners and the keys of its pictures and cries. The species are
 * loaded once and shared by all the tests. Two tests change shared tables, the starter moves and
 * the variant data, and each puts things in order again at its end. Broad rules run over the whole
 * table and list the offenders, while rows of single species pin down the special cases.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { SpeciesId } from "../../src/core/enums/species-id";
import { AbilityId } from "../../src/core/enums/ability-id";
import { CritterType } from "../../src/core/enums/creature";
import { MoveId } from "../../src/core/enums/move-id";
import { type VariantSet, type VariantTree, variantData } from "../../src/core/rules/variants";
import { critterPrevolutions } from "../../src/data/evolutions/critter-evolutions";
import { critterSpeciesLevelMoves } from "../../src/data/learnsets/level-moves";
import { allSpecies, getCritterSpecies, getCritterSpeciesForm } from "../../src/data/species/all-species";
import type { CritterSpecies } from "../../src/data/species/critter-species";
import { getFusedSpeciesName } from "../../src/data/species/fused-names";
import { hiddenFormNameSpecies } from "../../src/data/species/hidden-form-names";
import { speciesEggMoves } from "../../src/data/starters/egg-moves";
import { countBy, loadSpecies } from "./world";

beforeAll(() => loadSpecies());

const species = (id: SpeciesId): CritterSpecies => getCritterSpecies(id)!;
/**
 * Gives -1 when the species has no form with that key, so a caller that needs a real index has to
 * deal with that.
 */
const form = (id: SpeciesId, key: string): number => species(id).forms.findIndex(({ formKey }) => formKey === key);

describe("the table", () => {
  test("holds every species, the national ones at the place of their number", () => {
    // The numbers of the enum come out in the order they are declared, so the table must follow
    // that order and have neither gaps nor extras.
    expect(allSpecies.map(({ speciesId }) => speciesId)).toEqual(
      Object.values(SpeciesId).filter((id) => typeof id === "number"),
    );
    // Up to 1025, number n stands at index n - 1. Numbers past the national ones are found by id,
    // and an id that nobody has gives undefined rather than a neighbour.
    expect(species(1025)).toBe(allSpecies[1024]);
    expect(species(SpeciesId.WIMBLES).speciesId).toBe(8803);
    expect([1026, 1087, 1999, 8807].map((id) => getCritterSpecies(id))).toEqual(Array(4).fill(undefined));
  });

  test("gives a form where there is one", () => {
    expect(getCritterSpeciesForm(SpeciesId.TOVEL, 0)).toBe(species(SpeciesId.TOVEL).forms[0]);
    // An index past the last form falls back to the species itself, as does any index for a
    // species without forms. `toBe` asks for the very record, not an equal copy.
    expect(getCritterSpeciesForm(SpeciesId.TOVEL, 99)).toBe(species(SpeciesId.TOVEL));
    expect(getCritterSpeciesForm(SpeciesId.HEDLIN, 0)).toBe(species(SpeciesId.HEDLIN));
  });

  test("stands in a reasonable relation of strength to place in the line", () => {
    const odd = allSpecies.filter(({ speciesId, baseStats, baseTotal }) => {
      const previous = critterPrevolutions[speciesId];
      const isOutOfRange = baseStats.some((stat) => stat < 10 || stat > 200);
      // Both 10 and 200 are still allowed. An evolution must be stronger in total than the stage
      // before it; an equal total is reported too.
      return isOutOfRange || (previous !== undefined && species(previous).baseTotal >= baseTotal);
    });
    expect(odd.map(({ name }) => name)).toEqual([]);
  });

  test("numbers each relative from elsewhere after its region and its namesake", () => {
    const relatives = allSpecies.filter((record) => record.isRegional() && SpeciesId[record.speciesId].includes("_"));
    // The remainder by 2000 is the number of the namesake, so id 2052 belongs to 52. Cutting the
    // namesake's name off leaves the region. If an id and its name don't agree, nothing is cut,
    // and the whole name shows up among the regions.
    const regions = countBy(relatives, ({ speciesId }) =>
      SpeciesId[speciesId].replace(`_${SpeciesId[speciesId % 2000]}`, ""),
    );
    expect(Object.keys(regions).toSorted()).toEqual([
      "BLOODMOON",
      "ETERNAL",
      "KORVANNE",
      "PALUMI",
      "SARQUESA",
      "WENDMOOR",
    ]);
  });

  test("keeps the plain form first and free to choose", () => {
    const odd = allSpecies.filter(({ forms: [plain], ...record }) => {
      // Only the first type and the total are compared. A species without forms gives undefined
      // here and falls out of the filter below.
      const repeats = plain?.type1 === record.type1 && plain.baseTotal === record.baseTotal;
      return plain && !(repeats && plain.isStarterSelectable);
    });
    expect(odd.map(({ name }) => name)).toEqual([]);
    // Hiding a form's name makes sense only for species that have forms, so each one listed must
    // have some.
    expect(hiddenFormNameSpecies.filter((id) => species(id).forms.length === 0)).toEqual([]);
  });

  test("has the great ones in their classes", () => {
    const classes = allSpecies.map(
      ({ subLegendary, legendary, mythical }) => [subLegendary, legendary, mythical].filter(Boolean).length,
    );
    // No species may have two of the flags at once. Both values must occur, so a table in which
    // all flags were lost would fail as well.
    expect(new Set(classes)).toEqual(new Set([0, 1]));
    expect(allSpecies.some((s) => s.subLegendary && s.ability1 === AbilityId.BEAST_BOOST)).toBe(true);
  });
});

describe("abilities and moves", () => {
  test.each([
    ["TOVEL", 0, "PROTEAN"],
    ["TOVEL", 1, "PROTEAN"],
    ["TOVEL", 2, "SHENWEI"],
    ["WICKMORE", 2, "SHENWEI"],
    ["TAMBLIN", 1, "NO_GUARD"],
    ["GRANDFROST", 1, "REFRIGERATE"],
  ] as const)("%s in form %i has the passive %s", (name, formIndex, passive) => {
    // The same species appears with several forms because a passive may differ between them:
    // `TOVEL` keeps one for forms 0 and 1 and has another in form 2.
    expect(AbilityId[species(SpeciesId[name]).getPassiveAbility(formIndex)]).toBe(passive);
  });

  test("nobody's passive is an ability that it may have anyway", () => {
    const odd = allSpecies.filter((record) =>
      [0, 1, 2].some((i) => record.getAbility(i) === record.getPassiveAbility(0)),
    );
    expect(odd.map(({ name }) => name)).toEqual([]);
  });

  test("nobody that flies has floating for its only ability", () => {
    const flyers = allSpecies.filter(({ type1, type2 }) => [type1, type2].includes(CritterType.FLYING));
    // Both ordinary slots have to be floating. As a missing second ability repeats the first, this
    // also catches species that have just one.
    const odd = flyers.filter((record) => [0, 1].every((i) => record.getAbility(i) === AbilityId.LEVITATE));
    expect(odd.map(({ name }) => name)).toEqual([]);
  });

  test("a missing second ability repeats the first, a missing hidden one is none", () => {
    const { forms, ...veyrith } = species(SpeciesId.VEYRITH);
    expect(veyrith.ability2).toBe(veyrith.ability1);
    // The count is 2 although both slots hold the same ability, so it is no count of different
    // abilities.
    expect(species(SpeciesId.VEYRITH).getAbilityCount()).toBe(2);
    expect(forms[1]!.getAbility(2)).toBe(AbilityId.NONE);
  });

  test("a starter begins with early moves and unlocked egg moves only", () => {
    const { HEDLIN } = SpeciesId;
    // Both tables are shared with the other tests, so the real rows are kept here and put back at
    // the end.
    const kept = [critterSpeciesLevelMoves[HEDLIN], speciesEggMoves[HEDLIN]] as const;
    critterSpeciesLevelMoves[HEDLIN] = [
      [0, MoveId.TACKLE],
      [5, MoveId.GROWL],
      [6, MoveId.SURF],
    ];
    speciesEggMoves[HEDLIN] = [MoveId.SURF, MoveId.PSYCHIC, MoveId.TOXIC, MoveId.REST];
    // The mask 0b0010 unlocks only the egg move at index 1, `PSYCHIC`. `GROWL` at level 5 is still
    // early enough. `SURF` fails both ways: level 6 is too late, and as an egg move it sits at
    // index 0, whose bit is clear.
    const allows = (...moves: MoveId[]): boolean => species(HEDLIN).validateStarterMoveset(moves, 0b0010);
    expect([allows(), allows(MoveId.TACKLE, MoveId.GROWL, MoveId.PSYCHIC), allows(MoveId.SURF)]).toEqual([
      true,
      true,
      false,
    ]);
    // Bought for an unlocked place, while its own is still locked.
    const bought = [MoveId.SURF, MoveId.SURF, MoveId.TOXIC, MoveId.REST];
    expect(species(HEDLIN).validateStarterMoveset([MoveId.SURF], 0b0010, bought)).toBe(true);
    [critterSpeciesLevelMoves[HEDLIN], speciesEggMoves[HEDLIN]] = kept;
  });
});

describe("names", () => {
  test.each([
    ["Bravon", "Quellit", "Brallit"],
    ["Tessaro", "Mivvin", "Tessan"],
    ["Zorra", "Apu", "Zorrau"],
    ["Sir Quellit", "Bravon", "Sir Quevon"],
    ["Bravon", "Old Tessaro Prime", "Old Braro Prime"],
    ["坦布林", "佩利特", "坦布林佩利特"],
  ])("%s and %s fuse into %s", (a, b, fused) => {
    // The front comes from the first name and the tail from the second: `Bra` and `llit` make
    // `Brallit`. Words around the name proper stay, as with `Sir`, or `Old` and `Prime`, and
    // aren't cut into. The Chinese names are joined whole.
    expect(getFusedSpeciesName(a, b)).toBe(fused);
  });

  test.each([
    ["ZARRIK", "mega", "Mega Zarrik", "Mega"],
    ["SPANDREL", "sj", "Spandrel", "Iron Bridge"],
    ["VEYRITH", "fire", "Veyrith", "Fire"],
    ["LISETTE", "lily", "Lisette", "Lily"],
    ["CARILISSE", "lily", "Carilisse", "Lily"],
    ["PALUMI_TAMBLIN", "", "Tamblin", "Palumi"],
    ["WENDMOOR_RUDDOCH", "", "Ruddoch", "Wendmoor"],
    ["WENDMOOR_RUDDOCH", "trance", "Ruddoch", "Winter Rage"],
    ["ETERNAL_LISETTE", "", "Lisette", "Unwilting"],
  ] as const)("%s in its form “%s” is called %s, and the form %s", (name, key, shown, formName) => {
    const record = species(SpeciesId[name]);
    // Species without forms have no key to find, so -1 is raised to 0. A mega form changes the
    // shown name, other forms keep it. A relative from elsewhere shows its region as the form's
    // name until a form with its own name takes over.
    const index = Math.max(0, form(SpeciesId[name], key));
    expect([record.getName(index), record.getFormNameToDisplay(index)]).toEqual([shown, formName]);
  });
});

describe("what there is to collect", () => {
  test("is a set of bits", () => {
    // The value is a bigint, so it has to be compared with a bigint; a plain 147 wouldn't be
    // equal. It is the sum of the bits 128, 16, 2 and 1.
    expect(species(SpeciesId.BOURDARA).getFullUnlocksData()).toBe(147n);
    const bubbles = species(SpeciesId.CUBBICK).getFullUnlocksData();
    // Single bits are masked out here, so the test holds whatever the other bits are: 128 must be
    // set and 256 clear.
    expect([bubbles & 128n, bubbles & 256n]).toEqual([128n, 0n]);
  });
});

test("creatures fuse with their like", () => {
  // The species hands out a filter, which is then run over the whole table, so a list can include
  // the species itself if its filter lets it.
  const partners = (id: SpeciesId): CritterSpecies[] =>
    allSpecies.filter(species(id).getCompatibleFusionSpeciesFilter());
  expect(partners(SpeciesId.CAELAVOR).every((s) => s.legendary && !s.mythical)).toBe(true);
  expect(partners(SpeciesId.LARDERIK).some((s) => s.isTrainerForbidden() || s.speciesId === SpeciesId.PLIMM)).toBe(
    false,
  );
  expect(partners(SpeciesId.ETERNAL_LISETTE)).toContain(species(SpeciesId.BLOODMOON_GORVATH));
});

describe("file names", () => {
  const setVariants = (tree: Record<string, VariantTree | VariantSet>): void => {
    // The object is emptied and refilled rather than replaced, because an imported binding can't
    // be reassigned and other modules hold the same object.
    Object.keys(variantData).forEach((key) => delete variantData[key]);
    Object.assign(variantData, tree);
  };

  test.each([
    ["mega", "3-mega"],
    ["", "female__3"],
  ])("a female in her form “%s” shows %s", (key, id) => {
    // The mega form's id shows no trace of the gender, while the other form takes the female
    // picture.
    expect(species(3).getSpriteId({ female: true, formIndex: form(3, key) })).toBe(id);
  });

  test("shiny creatures use a palette, a sheet of their own or the plain shiny picture", () => {
    // Each list is indexed by variant. A 1 keeps the plain id, a 0 leads to the shiny picture, and
    // a 2 leads to a sheet of its own, numbered from one: variant 1 of species 4 gives `4_2`.
    // Pictures from behind and of females have their own branches in the tree, so species 3 is
    // looked up under `back` and `female`.
    setVariants({ 1: [1, 1, 1], 4: [0, 2, 2], back: { female: { 3: [0, 2, 2] } } });
    expect(species(1).getSpriteId({ formIndex: 0, shiny: true, variant: 0 })).toBe("1");
    expect(species(4).getSpriteId({ formIndex: 0, shiny: true, variant: 0 })).toBe("shiny__4");
    expect(species(4).getSpriteAtlasPath({ formIndex: 0, shiny: true, variant: 1 })).toBe("variant/4_2");
    expect(species(3).getSpriteAtlasPath({ female: true, formIndex: 0, shiny: true, variant: 1, back: true })).toBe(
      "variant/back/female/3_2",
    );
    expect([
      species(4).getIconId({ formIndex: 0, shiny: true, variant: 0 }),
      species(4).getIconId({ formIndex: 0, shiny: true, variant: 1 }),
    ]).toEqual(["4s", "4_2"]);
    // Later tests share the variant data, so it is left empty.
    setVariants({});
  });

  test("some females have an icon of their own", () => {
    expect(species(SpeciesId.FLAMANE).getIconId({ female: true })).toBe(`${SpeciesId.FLAMANE}-f`);
    // This form has no icon of its own, so the id carries no form key even though form 1 is asked
    // for.
    expect(species(SpeciesId.BANDONEEL).getIconId({ formIndex: 1 })).toBe(`${SpeciesId.BANDONEEL}`);
  });

  test.each([
    ["PALUMI_TAMBLIN", "cry/52"],
    ["WENDMOOR_DAWDLIN", `cry/${SpeciesId.WENDMOOR_DAWDLIN}`],
    ["ETERNAL_LISETTE", "cry/2670"],
    ["GULONG", "cry/806"],
  ] as const)("%s sounds like %s", (name, key) => {
    // Some relatives from elsewhere borrow the cry of another id, others have one under their own,
    // so neither can be taken for the rule.
    expect(species(SpeciesId[name]).getCryKey()).toBe(key);
  });

  test("a form sounds like its species unless it has a voice", () => {
    // Form 1 is asked for in both lines, but only the second key ends in a form key.
    expect(species(SpeciesId.SHELLIP).getCryKey(1)).toBe("cry/7");
    expect(species(SpeciesId.ZARRIK).getCryKey(1)).toBe("cry/15-mega");
  });
});

test("a type is asked for by either half", () => {
  // The type that it lacks is asked for as well, since otherwise an answer that is true for
  // everything would pass.
  expect(
    [CritterType.BUG, CritterType.STELLAR, CritterType.FIRE].map((t) => species(SpeciesId.RURUVAZED).isOfType(t)),
  ).toEqual([true, true, false]);
});
