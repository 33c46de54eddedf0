/*
 * Opens the starter select screen on a stored team and checks that what it shows and saves agrees
 * with the party that takes the field. The edit helper stores the team, opens the screen and sets
 * the shared variable for it, so nothing may use that variable earlier. Several tests then focus a
 * species, build the same line with buildEryouParty and compare form, coat, ability or nature. The
 * account's mode data is renewed before each test, and built fighters are taken out of the party
 * again.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { Button } from "../../src/core/enums/button";
import { BestiaryAttr } from "../../src/core/bestiary-attr";
import { AbilityAttr, CritterType, Nature } from "../../src/core/enums/creature";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { getNatureName } from "../../src/core/rules/natures";
import { t } from "../../src/core/text/i18n";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { getStarterSpeciesIds } from "../../src/data/starters/starter-costs";
import { isRestrictedSpecies } from "../../src/eryou/dungeons/species";
import { type FormChangeItemOption, formChangeItemOptionsFor } from "../../src/eryou/items/tickets";
import { loadEryou } from "../../src/eryou/load";
import { eryouLineMoveset } from "../../src/eryou/roster/movesets";
import { getOrCreateProgress } from "../../src/eryou/roster/progress";
import { buildEryouParty } from "../../src/eryou/run/party";
import type { EryouData } from "../../src/eryou/save/eryou-data";
import { Area } from "../../src/ui/run/starters/layout";
import { switchMove } from "../../src/ui/run/starters/moveset";
import { focusEryouSpecies } from "../../src/ui/run/starters/preset-team";
import type { StarterSelectUiHandler } from "../../src/ui/run/starters/starter-select-ui-handler";
import { useStandingUi } from "../ui/standing-ui";
import { tapOn } from "../headless/tap-on";

const standing = useStandingUi();
let data: EryouData;
let screen: StarterSelectUiHandler;
let [ordinary, restricted]: SpeciesId[][] = [];

beforeEach(async () => {
  await loadEryou();
  const { gameData } = standing.game.scene;
  standing.game.scene.enableTutorials = false;
  // With nothing stored, getEryouData has to start afresh, so no unlocked line or trained level is
  // left from the test before.
  gameData.eryouData = undefined;
  data = gameData.getEryouData();
  const isRestricted = (id: SpeciesId): boolean => isRestrictedSpecies(getCritterSpecies(id)!);
  ordinary = getStarterSpeciesIds().filter((id) => !isRestricted(id));
  restricted = getStarterSpeciesIds().filter(isRestricted);
});

/** The notice that a test has left standing. */
afterEach(() => standing.game.until(() => !screen.tutorialActive || (standing.press(Button.ACTION), false)));

async function edit(team: SpeciesId[]): Promise<void> {
  const { ui, game } = standing;
  // The screen counts the extra teams from 1, so teamIndex 1 below means entry 0 here.
  data.extraPresetTeams[0] = team;
  // The detour through MESSAGE makes the screen open anew even when it already shows, as when a
  // test edits twice. setMode isn't awaited; the polling waits for the mode and for the overlay to
  // go.
  void ui.setMode(UiMode.MESSAGE);
  await game.until(() => ui.getMode() === UiMode.MESSAGE && !ui.overlayActive);
  void ui.setMode(UiMode.STARTER_SELECT, { eryou: { teamIndex: 1 } });
  await game.until(() => ui.getMode() === UiMode.STARTER_SELECT && !ui.overlayActive);
  // getHandler gives the handler of the current mode, so it may only be asked once the switch is
  // over.
  screen = ui.getHandler();
}

const members = (): SpeciesId[] => screen.party.species.map(({ speciesId }) => speciesId);

test("a team of five fighters is loaded without the fifth, who is named and stays stored", async () => {
  const five = ordinary!.slice(0, 5);
  // A copy goes in, so that cutting the stored array down to four would show in the comparison
  // with five.
  await edit([...five]);
  expect([members(), data.extraPresetTeams[0]]).toEqual([five.slice(0, 4), five]);
  await standing.game.until(() => Reflect.get(screen, "message").text.includes(getCritterSpecies(five[4]!)!.name));
});

test("whoever is searched for is found past the filters, joins, and is saved", async () => {
  const [first, last] = [ordinary![0]!, ordinary![200]!];
  await edit([first]);
  expect(screen.grid.species.some(({ speciesId }) => speciesId === last)).toBe(false);
  focusEryouSpecies(screen, last);
  screen.addToParty();
  standing.press(Button.SUBMIT);
  expect([data.presetTeam, data.extraPresetTeams[0]]).toEqual([[], [first, last]]);
});

test("the second half of a double click on whoever was searched for selects nobody else", async () => {
  await edit([]);
  screen.focus(Area.RANDOM);
  standing.press(Button.ACTION);
  await standing.game.until(() => standing.ui.getMode() === UiMode.ERYOU_SEARCH);
  standing.press(Button.DOWN, Button.ACTION);
  await standing.game.until(() => standing.ui.getMode() === UiMode.STARTER_SELECT);
  // 50 ms after the return, the click counts as the rest of the double click. After 450 more, the
  // same click on the same cell selects another species, so it was the time and not the target
  // that held it back.
  await standing.wait(50);
  const found = screen.selected!.species;
  const click = (): void => tapOn(screen.grid.getFirst("type", "Zone"), {}, 5, 5);
  click();
  expect(screen.selected!.species.name).toBe(found.name);
  await standing.wait(450);
  click();
  expect(screen.selected!.species.name).not.toBe(found.name);
});

test("a team with a new member is not left without a question, and stays for who only presses on", async () => {
  await edit([]);
  focusEryouSpecies(screen, ordinary![0]!);
  screen.addToParty();
  screen.focus(Area.EXIT);
  standing.press(Button.ACTION);
  expect(standing.ui.getMode()).toBe(UiMode.CONFIRM);
  // The question opens on the answer that stays, so pressing ACTION through it loses nothing.
  standing.press(Button.ACTION);
  await standing.game.until(() => standing.ui.getMode() === UiMode.STARTER_SELECT && !standing.ui.overlayActive);
  expect(members()).toEqual([ordinary![0]]);
});

test("a restricted line fights only once it is unlocked", async () => {
  const legend = getCritterSpecies(restricted![0]!)!;
  await edit([]);
  expect(screen.party.getRejection(legend)).toBe(t("eryou/teams:refusal.battleLocked"));
  // The unlock is noted under the line's root species, and getRejection takes it into account at
  // its next call: the open screen needs no reload.
  data.unlockedRestricted.push(legend.getRootSpeciesId());
  expect(screen.party.getRejection(legend)).toBeNull();
});

test("the supporter stays last, in the column's sixth place", async () => {
  const [a, b, c] = ordinary! as [SpeciesId, SpeciesId, SpeciesId];
  standing.game.scene.gameData.initPtSoudacheData().constellations[SpeciesId.SORENNE] = 1;
  await edit([a, b, SpeciesId.SORENNE]);
  focusEryouSpecies(screen, c);
  screen.addToParty();
  // c joins last but is put before SORENNE. The three fighters take places 0 to 2, and the
  // supporter skips to 5, with two places left empty between them.
  expect(members().map((_, i) => screen.party.slotOf(i))).toEqual([0, 1, 2, 5]);
  standing.press(Button.SUBMIT);
  expect(data.extraPresetTeams[0]).toEqual([a, b, c, SpeciesId.SORENNE]);
});

test("a trained line is shown with its latest moves, as it takes the field, and a swap keeps the other three", async () => {
  const hedlin = getCritterSpecies(SpeciesId.HEDLIN)!;
  getOrCreateProgress(data, hedlin.speciesId).level = 30;
  // Moves listed at level 0 or below are left out. Of seven learned moves, m1 to m7, the screen
  // shows m4 to m7; putting m1 in the first place must then leave m1, m5, m6 and m7.
  const known = hedlin.getLevelMoves().flatMap(([level, move]) => (level > 0 && level <= 30 ? [move] : []));
  await edit([hedlin.speciesId]);
  focusEryouSpecies(screen, hedlin.speciesId);
  expect(screen.selected!.moveset).toEqual(known.slice(-4));
  switchMove(screen.selected!, 0, known[0]!, true);
  expect(eryouLineMoveset(hedlin.speciesId)).toEqual([known[0], ...known.slice(-3)]);
});

test("a line that was caught in another form is shown in the one in which it takes the field", async () => {
  const { gameData } = standing.game.scene;
  // Forms 1 and 2 are caught but not form 0, so a screen that went by what was caught could show
  // another form than the fighter's.
  const heated = gameData.getFormAttr(1) | gameData.getFormAttr(2) | BestiaryAttr.NON_SHINY | BestiaryAttr.MALE;
  gameData.bestiaryData[SpeciesId.FLICKETT]!.caughtAttr = heated;
  await edit([SpeciesId.FLICKETT]);
  focusEryouSpecies(screen, SpeciesId.FLICKETT);
  const [fighter] = buildEryouParty([SpeciesId.FLICKETT]);
  standing.game.scene.party = [];
  expect(screen.fieldedOf(screen.selected!).formIndex).toBe(fighter!.formIndex);
  expect(screen.getCycle(Button.CYCLE_FORM)).toBeUndefined();
});

test("form and Lucara type are those of the fighter, whatever its sex, its first stage and its usual form have", async () => {
  const { BEEBONNE, HISSLE, GANDARME, SPANDREL } = SpeciesId;
  const [{ source, target }] = formChangeItemOptionsFor(getCritterSpecies(SPANDREL)) as [FormChangeItemOption];
  Object.assign(getOrCreateProgress(data, HISSLE), { level: 30, selectedForm: GANDARME });
  // The form is set up by two entries: its key in the line's progress and the item assigned to the
  // line.
  getOrCreateProgress(data, SPANDREL).selectedFormKey = target.formKey;
  data.heldItemAssignments[SPANDREL] = source.id;
  await edit([BEEBONNE, HISSLE]);
  const fighters = [
    [BEEBONNE, { female: true, form: 1 }],
    [HISSLE, {}],
    [SPANDREL, { lucara: CritterType.STEEL }],
  ] as const;
  // Only the first two are in the team; SPANDREL is merely focused. splice(0) empties the built
  // party, so that each line is built alone.
  for (const [line, attributes] of fighters) {
    focusEryouSpecies(screen, line);
    screen.change(attributes);
    const [fighter] = buildEryouParty([line]).splice(0);
    const { formIndex, lucaraType } = screen.fieldedOf(screen.selected!);
    expect(fighter).toMatchObject({ formIndex, lucaraType });
  }
  // Still SPANDREL after the loop: agreement alone would also hold if screen and fighter both
  // ignored the choice.
  expect(screen.fieldedOf(screen.selected!).lucaraType).toBe(CritterType.STEEL);
});

test("who is renamed there, and given another coat, goes on a run with both", async () => {
  await edit([SpeciesId.HEDLIN]);
  focusEryouSpecies(screen, SpeciesId.HEDLIN);
  // The nickname is stored in base64 and decoded for display. Nothing is submitted here, yet the
  // run gets the changes.
  screen.change({ nickname: btoa("Hedda"), shiny: true, variant: 2 });
  const [fighter] = buildEryouParty([SpeciesId.HEDLIN]);
  standing.game.scene.party = [];
  expect([fighter!.getNameToRender(), fighter!.shiny, fighter!.variant]).toEqual(["Hedda", true, 2]);
});

test("who has a rare coat wears it unasked, as on that screen", async () => {
  const { gameData } = standing.game.scene;
  // VARIANT_2 is what the screen counts as variant 1, from 0. The test changes nothing on the
  // screen, so the coat is the screen's own choice.
  gameData.bestiaryData[SpeciesId.HEDLIN]!.caughtAttr |= BestiaryAttr.SHINY | BestiaryAttr.VARIANT_2;
  await edit([SpeciesId.HEDLIN]);
  focusEryouSpecies(screen, SpeciesId.HEDLIN);
  const { shiny, variant } = screen.selected!;
  const [fighter] = buildEryouParty([SpeciesId.HEDLIN]);
  standing.game.scene.party = [];
  expect([shiny, variant]).toEqual([true, 1]);
  expect(fighter).toMatchObject({ shiny, variant });
});

test("a line has the ability and the nature that the screen names, whatever was caught since its last run", async () => {
  const { EBBIN, QUAYLIN } = SpeciesId;
  const { bestiaryData, starterData } = standing.game.scene.gameData;
  const own = (ability: AbilityAttr, nature: Nature): void => {
    bestiaryData[EBBIN]!.caughtAttr |= BestiaryAttr.NON_SHINY | BestiaryAttr.MALE;
    // Nature n is stored as bit n + 1; nature 3, for example, sets 1 << 4 = 16.
    bestiaryData[EBBIN]!.natureAttr |= 1 << (nature + 1);
    starterData[EBBIN]!.abilityAttr |= ability;
  };
  Object.assign(getOrCreateProgress(data, EBBIN), { level: 30, selectedForm: QUAYLIN });
  const enterAndCompare = async (): Promise<Nature> => {
    await edit([EBBIN]);
    focusEryouSpecies(screen, EBBIN);
    const { abilityText, natureText } = screen.panel.traits;
    const [member] = buildEryouParty([EBBIN]).splice(0);
    expect(abilityText.text).toBe(member!.getAbility().name);
    expect(natureText.text).toContain(getNatureName(member!.nature));
    return member!.nature;
  };
  // This party is built before the catches. MODEST, caught after it, is taken up; LONELY, caught
  // once MODEST is in use, no longer displaces it, and screen and fighter must agree each time.
  buildEryouParty([EBBIN]).splice(0);
  own(AbilityAttr.ABILITY_2, Nature.MODEST);
  expect(await enterAndCompare()).toBe(Nature.MODEST);
  own(AbilityAttr.ABILITY_1, Nature.LONELY);
  expect(await enterAndCompare()).toBe(Nature.MODEST);
});
