import type { BattleScene } from "../battle/battle-scene";
import { isNeededGuest } from "../battle/line-up";
import { BattleType } from "../core/enums/battle";
import { MysteryEncounterTier, MysteryEncounterType } from "../core/enums/encounter";
import { Overrides } from "../core/overrides";
import { randSeedInt } from "../core/random";
import { MysteryEncounter } from "./mystery-encounter";
import { biomeEncounterLists, mysteryEncounterRegistry } from "./registry";

// Whether a wave is an encounter, and which.

const ENCOUNTER_SPAWN_ROLL = 256;
const EXPECTED_ENCOUNTERS_IN_RANGE = 12;
/** Added to the chance for each encounter that the run is behind. */
const ENCOUNTER_LAG_WEIGHT = 15;
/** Added to it for each wave that could have been an encounter and was not. */
const ENCOUNTER_SPAWN_CHANCE_STEP = 3;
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
  // Encounters trade, lend and change members for good, and a guest is none.
  if (!scene.isMysteryEncounterValidForWave(battleType, waveIndex) || scene.party.some(isNeededGuest)) {
    return false;
  }
  const { encounteredEvents, encounterSpawnChance } = scene.mysteryEncounterSaveData;
  const override = Overrides.MYSTERY_ENCOUNTER_RATE_OVERRIDE;
  const last = encounteredEvents.at(-1);
  if (last && waveIndex - last.waveIndex <= WAVES_BETWEEN_ENCOUNTERS && override === null) {
    return false;
  }
  const [low, high] = scene.gameMode.getMysteryEncounterLegalWaves();
  const missing = (EXPECTED_ENCOUNTERS_IN_RANGE / (high - low)) * (waveIndex - low) - encounteredEvents.length;
  const threshold =
    override ?? encounterSpawnChance + Math.min(missing * ENCOUNTER_LAG_WEIGHT, ENCOUNTER_SPAWN_ROLL / 2);
  let drawn = ENCOUNTER_SPAWN_ROLL;
  scene.executeWithSeedOffset(() => (drawn = randSeedInt(ENCOUNTER_SPAWN_ROLL)), waveIndex * 3000);
  return drawn < threshold;
}

/** After the wave's save, and again when it is loaded: so each wave counts once. */
export function raiseEncounterChance(scene: BattleScene): void {
  const { battleType, waveIndex } = scene.currentBattle!;
  if (scene.isMysteryEncounterValidForWave(battleType, waveIndex)) {
    scene.mysteryEncounterSaveData.encounterSpawnChance += ENCOUNTER_SPAWN_CHANCE_STEP;
  }
}

/** A live copy of the given encounter or of one that is picked; `forDisplay` answers the definition itself. */
export function getMysteryEncounter(
  scene: BattleScene,
  encounterType: MysteryEncounterType | undefined,
  forDisplay: boolean,
): MysteryEncounter | undefined {
  const override = Overrides.MYSTERY_ENCOUNTER_OVERRIDE;
  const given = definitionOf(override ?? undefined) ?? definitionOf(encounterType);
  if (forDisplay) {
    return given;
  }
  const definition = given ?? takeQueued(scene) ?? pickByTier(scene);
  const encounter = new MysteryEncounter(definition);
  encounter.populateDialogueTokensFromRequirements();
  return encounter;
}

const definitionOf = (type: MysteryEncounterType | undefined): MysteryEncounter | undefined =>
  type === undefined ? undefined : mysteryEncounterRegistry.get(type);

function takeQueued(scene: BattleScene): MysteryEncounter | undefined {
  const entry = scene.mysteryEncounterSaveData.queuedEncounters.find(
    ({ type, spawnPercent }) => randSeedInt(100) < spawnPercent && definitionOf(type)?.meetsRequirements(),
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
      return definitionOf(candidates[randSeedInt(candidates.length)])!;
    }
  }
  console.log("No Mystery Encounters found, falling back to Mysterious Challengers.");
  return definitionOf(MysteryEncounterType.MYSTERIOUS_CHALLENGERS)!;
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
  return (biomeEncounterLists.get(scene.arena.biomeType) ?? []).filter((type) => {
    const encounter = definitionOf(type);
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
