import { BattleType } from "../../core/enums/battle";
import { MysteryEncounterTier, MysteryEncounterType } from "../../core/enums/encounter";
import { fixedInt } from "../../core/holders";
import { Overrides } from "../../core/overrides";
import { randSeedInt } from "../../core/random";
import type { CritterSpecies } from "../../data/species/critter-species";
import {
  allMysteryEncounters,
  hasMysteryEncounterDefinitions,
  MysteryEncounter,
  mysteryEncountersByBiome,
} from "../../encounters/mystery-encounter";
import type { Critter } from "../../field/critter";
import { EnemyCritter } from "../../field/enemy-critter";
import type { CritterHeldItemModifier } from "../../items/held-item";
import { getModifierType, modifierTypes } from "../../items/modifier-types";
import type { BattleScene } from "../battle-scene";
import { phases } from "../phase";

const MYSTERY_ENCOUNTER_MAX_WEIGHT = 256;
const EXPECTED_ENCOUNTERS_PER_RUN = 12;
const WEIGHT_PER_MISSING_ENCOUNTER = 15;
/** After an encounter, more than so many waves pass before the next. */
const WAVES_BETWEEN_ENCOUNTERS = 3;

export function isMysteryEncounterValidForWave(
  { gameMode }: BattleScene,
  battleType: BattleType,
  waveIndex: number,
): boolean {
  const [low, high] = gameMode.getMysteryEncounterLegalWaves();
  return (
    !!gameMode.hasMysteryEncounters &&
    battleType === BattleType.WILD &&
    !gameMode.isBoss(waveIndex) &&
    waveIndex > low &&
    waveIndex < high
  );
}

export function isWaveMysteryEncounter(scene: BattleScene, battleType: BattleType, waveIndex: number): boolean {
  if (!hasMysteryEncounterDefinitions() || !scene.isMysteryEncounterValidForWave(battleType, waveIndex)) {
    return false;
  }
  const { encounteredEvents, encounterSpawnChance } = scene.mysteryEncounterSaveData;
  const override = Overrides.MYSTERY_ENCOUNTER_RATE_OVERRIDE;
  const last = encounteredEvents.at(-1);
  if (last && waveIndex - last.waveIndex <= WAVES_BETWEEN_ENCOUNTERS && override === null) {
    return false;
  }
  const [low, high] = scene.gameMode.getMysteryEncounterLegalWaves();
  const missing = (EXPECTED_ENCOUNTERS_PER_RUN / (high - low)) * (waveIndex - low) - encounteredEvents.length;
  const threshold = override ?? encounterSpawnChance + Math.min(missing * WEIGHT_PER_MISSING_ENCOUNTER, 128);
  let drawn = MYSTERY_ENCOUNTER_MAX_WEIGHT;
  scene.executeWithSeedOffset(() => (drawn = randSeedInt(MYSTERY_ENCOUNTER_MAX_WEIGHT)), waveIndex * 3000);
  return drawn < threshold;
}

export function getMysteryEncounter(
  scene: BattleScene,
  encounterType: MysteryEncounterType | undefined,
  forDisplay: boolean,
): MysteryEncounter | undefined {
  const override = Overrides.MYSTERY_ENCOUNTER_OVERRIDE;
  const given = (override !== null && allMysteryEncounters[override]) || definitionOf(encounterType);
  if (forDisplay) {
    return given;
  }
  const definition = given ?? takeQueued(scene) ?? pickByTier(scene);
  const encounter = new MysteryEncounter(definition);
  encounter.populateDialogueTokensFromRequirements();
  return encounter;
}

const definitionOf = (type: MysteryEncounterType | undefined): MysteryEncounter | undefined =>
  type === undefined ? undefined : allMysteryEncounters[type];

function takeQueued(scene: BattleScene): MysteryEncounter | undefined {
  const entry = scene.mysteryEncounterSaveData.queuedEncounters.find(
    ({ spawnPercent }) => randSeedInt(100) < spawnPercent,
  );
  return definitionOf(entry?.type);
}

/** From the common to the rare; a tier without a fitting encounter leaves the wave to the next lower one. */
const TIERS = [
  MysteryEncounterTier.COMMON,
  MysteryEncounterTier.GREAT,
  MysteryEncounterTier.ULTRA,
  MysteryEncounterTier.OUTLAW,
];

function pickByTier(scene: BattleScene): MysteryEncounter {
  const tier = Overrides.MYSTERY_ENCOUNTER_TIER_OVERRIDE ?? rollTier(scene);
  for (let rank = TIERS.indexOf(tier); rank >= 0; rank--) {
    const candidates = candidatesOf(scene, TIERS[rank]!);
    if (candidates.length > 0) {
      return allMysteryEncounters[candidates[randSeedInt(candidates.length)]!]!;
    }
  }
  console.log("No Mystery Encounters found, falling back to Mysterious Challengers.");
  return allMysteryEncounters[MysteryEncounterType.MYSTERIOUS_CHALLENGERS]!;
}

/** The tiers are their own weights; common and great ones lose weight with each that was met. */
function rollTier(scene: BattleScene): MysteryEncounterTier {
  const met = (tier: MysteryEncounterTier): number =>
    scene.mysteryEncounterSaveData.encounteredEvents.filter((event) => event.tier === tier).length;
  const common = MysteryEncounterTier.COMMON - 6 * met(MysteryEncounterTier.COMMON);
  const great = MysteryEncounterTier.GREAT - 4 * met(MysteryEncounterTier.GREAT);
  const ultra = MysteryEncounterTier.ULTRA;
  const total = common + great + ultra + MysteryEncounterTier.OUTLAW;
  const drawn = randSeedInt(total);
  const reached = [total - common, total - common - great, total - common - great - ultra];
  return TIERS[reached.findIndex((threshold) => drawn > threshold)] ?? MysteryEncounterTier.OUTLAW;
}

function candidatesOf(scene: BattleScene, tier: MysteryEncounterTier): MysteryEncounterType[] {
  const { gameMode, eventManager } = scene;
  const { encounteredEvents } = scene.mysteryEncounterSaveData;
  const disabled = eventManager.getEventMysteryEncountersDisabled();
  return (mysteryEncountersByBiome.get(scene.arena.biomeType) ?? []).filter((type) => {
    const encounter = allMysteryEncounters[type];
    const timesMet = encounteredEvents.filter((event) => event.type === type).length;
    return (
      encounter &&
      !disabled.includes(type) &&
      eventManager.getMysteryEncounterTierForEvent(type, encounter.encounterTier) === tier &&
      !encounter.disallowedGameModes.includes(gameMode.modeId) &&
      !encounter.disallowedChallenges.some((challenge) => gameMode.hasChallenge(challenge)) &&
      encounter.meetsRequirements() &&
      encounteredEvents.at(-1)?.type !== type &&
      (encounter.maxAllowedEncounters <= 0 || timesMet < encounter.maxAllowedEncounters)
    );
  });
}

export function getEncounterBossSegments(
  scene: BattleScene,
  waveIndex: number,
  level: number,
  species: CritterSpecies | undefined,
  forceBoss: boolean,
): number {
  const override = Overrides.OPP_HEALTH_SEGMENTS_OVERRIDE;
  if (override > 0) {
    return override === 1 ? 0 : override;
  }
  if (scene.gameMode.isDaily && scene.gameMode.isWaveFinal(waveIndex)) {
    return 5;
  }
  const isRare = !!species && (species.subLegendary || species.legendary || species.mythical);
  if (!forceBoss && !isRare && !isBossWave(scene, waveIndex)) {
    return 0;
  }
  const isStrong = !!species && species.baseTotal >= 670;
  return 2 + (level >= 100 ? 1 : 0) + (isStrong ? 1 : 0) + Math.floor(waveIndex / 250);
}

function isBossWave(scene: BattleScene, waveIndex: number): boolean {
  let isBoss = waveIndex % 10 === 0;
  if (!isBoss && scene.gameMode.hasRandomBosses) {
    const percent = Math.min(Math.max(Math.ceil((waveIndex - 250) / 50), 0) * 2, 30);
    scene.executeWithSeedOffset(() => (isBoss = randSeedInt(100) < percent), waveIndex << 2);
  }
  return isBoss;
}

/** The final boss rises again, larger, and the player's second creature joins in. */
export function initFinalBossPhaseTwo(scene: BattleScene, critter: Critter): void {
  const isSpent = critter instanceof EnemyCritter && critter.isBoss() && critter.bossSegmentIndex < 1;
  if (!isSpent || critter.formIndex !== 0) {
    scene.shiftPhase();
    return;
  }
  scene.fadeOutBgm(fixedInt(2000), false);
  scene.ui.showDialogue("battleSpecDialogue:firstStageWin", critter.species.name, undefined, () => {
    const item = getModifierType(modifierTypes.MINI_BLACK_HOLE).newModifier(critter) as CritterHeldItemModifier;
    item.isTransferable = false;
    void scene.addEnemyModifier(item, false, true);
    critter.generateAndPopulateMoveset(1);
    void scene.setFieldScale(0.75);
    scene.triggerCritterFormChange(critter, "SpeciesFormChangeManualTrigger");
    scene.pushPhase(phases.create("WidenBattlePhase"));
    scene.shiftPhase();
  });
}
