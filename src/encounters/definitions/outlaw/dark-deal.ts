import type { CritterType } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { ChallengeId } from "../../../core/enums/run";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { randSeedInt } from "../../../core/random";
import { getCritterSpecies } from "../../../data/species/all-species";
import { mayFight } from "../../../field/critter/life/shapes";
import type { CritterHeldItemModifier } from "../../../items/held-item";
import { modifierClasses } from "../../../items/modifier";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { EncounterTexts } from "../../texts";
import { getRandomPlayerCritter } from "../../tools/party";
import { DARK_DEAL_EXCLUDED_SPECIES } from "../../tools/rare-species";
import { getRandomSpeciesByStarterCost } from "../../tools/species";

const texts = new EncounterTexts("darkDeal");

/** What is left of the creature that was taken. */
interface Notes {
  types: CritterType[];
  items: CritterHeldItemModifier[];
}

/** A scientist takes a party member, chosen by chance, and turns it into a rare boss that may be caught. */
const darkDeal = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.DARK_DEAL)
  .withEncounterTier(MysteryEncounterTier.OUTLAW)
  .withSceneWaveRangeRequirement(30, 180)
  .withScenePartySizeRequirement(2, 6, true)
  // Whoever was caught could not join: a member would be gone for nothing.
  .withDisallowedChallenges(ChallengeId.LIMITED_CATCH)
  .withCatchAllowed(true)
  .withIntroSpriteConfigs([
    { spriteKey: "dark_deal_scientist", fileRoot: "mystery-encounters", hasShadow: true },
    { spriteKey: "dark_deal_quillum", fileRoot: "mystery-encounters", hasShadow: true, repeat: true },
  ])
  .withStartOnParty()
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withDialogue(texts.option(1, texts.said("option.1.selected_dialogue"), texts.told("option.1.selected_message")))
      .withPreOptionPhase(takeMember)
      .withOptionPhase(unleashResult)
      .build(),
  )
  .withSimpleOption(texts.option(2, texts.said("option.2.selected")), () => leaveEncounterWithoutBattle(true))
  .withOutroDialogue([texts.told("outro")])
  .build();
registerEncounter(darkDeal);

function takeMember(): void {
  const encounter = getEncounter<Notes>();
  const member = getRandomPlayerCritter({ isAllowed: true, mayLeave: true });
  const items = member.getHeldItems().filter((item) => !modifierClasses.is(item, "CritterFormChangeItemModifier"));
  encounter.misc = { types: member.getTypes(), items };
  encounter.setDialogueToken("critterName", member.getNameToRender());
  globalScene.removeCritterFromPlayerParty(member);
}

/** The first row whose number a roll of 0 to 99 reaches. */
const STARTER_COSTS: [fromRoll: number, cost: [min: number, max: number]][] = [
  [65, [6, 6]],
  [15, [7, 7]],
  [5, [8, 8]],
  [0, [9, 10]],
];

async function unleashResult(): Promise<void> {
  const { types, items } = getEncounter<Notes>().misc;
  globalScene.unshiftPhase(phases.create("ModifierRewardPhase", "OUTLAW_BALL"));
  const challengeTypes = globalScene.gameMode.challenges
    .filter(({ id, value }) => id === ChallengeId.SINGLE_TYPE && value !== 0)
    .map(({ value }) => value - 1);
  const roll = randSeedInt(100);
  const [, cost] = STARTER_COSTS.find(([fromRoll]) => roll >= fromRoll)!;
  const allowedTypes = challengeTypes.length > 0 ? challengeTypes : types;
  const species = getCritterSpecies(
    getRandomSpeciesByStarterCost(cost, DARK_DEAL_EXCLUDED_SPECIES, { types: allowedTypes, isWanted: mayFight }),
  )!;
  const modifierConfigs = items.map((modifier) => ({ modifier, stackCount: modifier.stackCount }));
  await initBattleWithEnemyConfig({ critterConfigs: [{ species, isBoss: true, formIndex: 0, modifierConfigs }] });
}
