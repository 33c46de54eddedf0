import { BattlerIndex } from "../../../core/enums/battle";
import { Stat } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { type BerryType, SnareballType } from "../../../core/enums/item";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { TrainerSlot } from "../../../core/enums/trainer";
import { globalScene } from "../../../core/global-scene";
import { randSeedShuffle } from "../../../core/random";
import { EFFECTIVE_STATS } from "../../../core/rules/stats";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { Critter } from "../../../field/critter";
import { CritterMove } from "../../../field/critter-move";
import { EnemyCritter } from "../../../field/enemy-critter";
import { getHeldBerries } from "../../../items/held-item";
import { modifierTypes } from "../../../items/modifier-types";
import type { EnemyCritterConfig } from "../../battle/enemy-config";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { addOpeningMove, raisesStatsOnEntry } from "../../battle/opening";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { PersistentModifierRequirement } from "../../requirements/scene";
import {
  doBerrySpritePile,
  doPabsyEatBerries,
  doPabsySpriteSteal,
  HEIST_CAST,
  loadHeistSounds,
} from "../../shows/berry-heist";
import { EncounterTexts, queueEncounterMessage } from "../../texts";
import { catchCritter } from "../../tools/catching";
import { generateBerry, heldBerries } from "../../tools/items";
import { applyModifierTypeToPlayerCritter, getHighestLevelPlayerCritter } from "../../tools/party";
import { generateModifierType, setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("absoluteAvarice");

interface Notes {
  /** By the id of the member who held them, one entry for each berry. */
  berryItemsMap: Map<number, BerryType[]>;
}

const MOVES = [MoveId.THRASH, MoveId.BODY_PRESS, MoveId.STUFF_CHEEKS];

/** A Pabsy steals every berry of the party: fight it, beg some back, or let it eat and join. */
const absoluteAvarice = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.ABSOLUTE_AVARICE)
  .withEncounterTier(MysteryEncounterTier.GREAT)
  .withSceneWaveRangeRequirement(1, 180)
  .withSceneRequirement(new PersistentModifierRequirement("BerryModifier", 4))
  .withFleeAllowed(false)
  .withHideWildIntroMessage(true)
  .withAutoHideIntroVisuals(false)
  .withIntroSpriteConfigs(HEIST_CAST)
  .withOnInit(planHeist)
  .withOnVisualsStart(stealBerries)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withSimpleOption(texts.option(1, texts.told("option.1.selected")), fight)
  .withSimpleOption(texts.option(2, texts.told("option.2.selected")), haggle)
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withDialogue(texts.option(3, texts.told("option.3.selected")))
      .withPreOptionPhase(() => {
        void doPabsyEatBerries();
        doBerrySpritePile(true);
      })
      .withOptionPhase(adopt)
      .build(),
  )
  .build();
registerEncounter(absoluteAvarice);

function planHeist(): void {
  const encounter = getEncounter<Notes>();
  const berriesOf = (member: Critter): BerryType[] =>
    getHeldBerries(member).flatMap(({ berryType, stackCount }) => Array.from({ length: stackCount }, () => berryType));
  const berryItemsMap = new Map(globalScene.party.map((member) => [member.id, berriesOf(member)]));
  const stats = globalScene.currentBattle!.waveIndex < 50 ? ([Stat.SPDEF] as const) : EFFECTIVE_STATS;
  const pabsy: EnemyCritterConfig = {
    species: getCritterSpecies(SpeciesId.PABSY)!,
    isBoss: true,
    bossSegments: 3,
    shiny: false,
    moveSet: [...MOVES, MoveId.CRUNCH],
    modifierConfigs: [...berryItemsMap.values()].flat().map((berry) => heldBerries(berry)),
    ...raisesStatsOnEntry(stats, 1, texts.key("option.1.boss_enraged")),
  };
  encounter.misc = { berryItemsMap };
  encounter.enemyPartyConfigs = [{ levelAdditiveModifier: 1, critterConfigs: [pabsy] }];
  encounter.loadAssets.push(loadHeistSounds());
  encounter.setDialogueToken("pabsyName", pabsy.species.getName());
}

function stealBerries(): void {
  void doPabsySpriteSteal();
  doBerrySpritePile();
  globalScene.party.flatMap(getHeldBerries).forEach((berries) => globalScene.removeModifier(berries));
  globalScene.updateModifiers(true);
}

async function fight(): Promise<void> {
  setEncounterRewards({ fillRemaining: true }, [], raidLarder);
  addOpeningMove(BattlerIndex.ENEMY, MoveId.STUFF_CHEEKS, BattlerIndex.ENEMY);
  void transitionMysteryEncounterIntroVisuals({ duration: 500 });
  await initBattleWithEnemyConfig(getEncounter().enemyPartyConfigs[0]!);
}

function raidLarder(): void {
  const seed = generateModifierType(modifierTypes.REVIVER_SEED)!;
  globalScene.party.forEach((member) => applyModifierTypeToPlayerCritter(member, seed));
  getEncounter().setDialogueToken("foodReward", seed.name);
  queueEncounterMessage(texts.key("option.1.food_stash"));
}

/** Everybody gets two berries back out of five. */
async function haggle(): Promise<void> {
  const { berryItemsMap } = getEncounter<Notes>().misc;
  for (const member of globalScene.party) {
    let berries = [...berryItemsMap.get(member.id)!];
    for (let owed = Math.floor((berries.length * 2) / 5); owed > 0; owed--) {
      berries = randSeedShuffle(berries);
      applyModifierTypeToPlayerCritter(member, generateBerry(berries.pop()!));
    }
  }
  await transitionMysteryEncounterIntroVisuals({ duration: 500 });
  leaveEncounterWithoutBattle(true);
}

async function adopt(): Promise<void> {
  const level = Math.max(getHighestLevelPlayerCritter({ isFainted: true })!.level - 2, 1);
  const pabsy = new EnemyCritter(getCritterSpecies(SpeciesId.PABSY)!, level, TrainerSlot.NONE, { shinyLock: true });
  pabsy.moveset = [...MOVES, MoveId.SLACK_OFF].map((move) => new CritterMove(move));
  pabsy.passive = true;
  await transitionMysteryEncounterIntroVisuals({ duration: 500 });
  await catchCritter(pabsy, null, SnareballType.SNAREBALL, { showCatchObtainMessage: false });
  leaveEncounterWithoutBattle(true);
}
