import type { BattlerTagType } from "../../core/enums/battler-tag-type";
import { type AiType, CritterType, type Gender, type Nature, StatusEffect } from "../../core/enums/creature";
import type { MoveId } from "../../core/enums/move-id";
import type { TrainerType } from "../../core/enums/trainer-type";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import { Status } from "../../core/rules/status";
import type { Variant } from "../../core/rules/variants";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { Critter } from "../../field/critter";
import { applyAbilityOverrideToCritter } from "../../field/critter/abilities";
import { CritterMove } from "../../field/critter-move";
import { CustomCritterData } from "../../field/custom-critter-data";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { HeldModifierConfig } from "../../items/held-item-config";
import type { CritterData } from "../../save/critter-data";
import type { TrainerConfig } from "../../trainers/trainer-config";

/** The enemy side of an encounter's battle. */
export interface EnemyPartyConfig {
  /** Levels added for every ten waves. */
  levelAdditiveModifier?: number;
  /** A trainer agrees only if there is a pair of the type. */
  doubleBattle?: boolean;
  trainerType?: TrainerType;
  /** Wins over the type. */
  trainerConfig?: TrainerConfig;
  /** A coin decides when not given. */
  female?: boolean;
  /** By party slot; the wave or the trainer fills the others. */
  critterConfigs?: EnemyCritterConfig[];
  /** They do, unless this is false. */
  countAsSeen?: boolean;
  /** The player is not offered a switch before the battle. */
  disableSwitch?: boolean;
}

/** What is not given stays as it was rolled. */
export interface EnemyCritterConfig {
  species: CritterSpecies;
  /** It is this creature, under a fresh id. */
  dataSource?: CritterData;
  level?: number;
  isBoss?: boolean;
  bossSegments?: number;
  bossSegmentModifier?: number;
  nickname?: string;
  formIndex?: number;
  shiny?: boolean;
  variant?: Variant;
  customCritterData?: CustomCritterData;
  passive?: boolean;
  /** HARDY counts as not given. */
  nature?: Nature;
  ivs?: number[];
  status?: StatusEffect | [effect: StatusEffect, sleepTurns: number];
  abilityIndex?: number;
  gender?: Gender;
  aiType?: AiType;
  moveSet?: MoveId[];
  tags?: BattlerTagType[];
  lucara?: CritterType;
  /** Runs as it enters, if it has the tag MYSTERY_ENCOUNTER_POST_SUMMON. */
  mysteryEncounterBattleEffects?: (critter: Critter) => void;
  /** In place of rolled items. The first list goes to the first enemy, whichever config it stands in. */
  modifierConfigs?: HeldModifierConfig[];
}

const SLEEP_TURNS = 3;

export function applyEnemyConfig(enemy: EnemyCritter, config: EnemyCritterConfig, slot: number): void {
  applyLooks(enemy, config);
  applyBuild(enemy, config);
  applyBattleState(enemy, config, slot);
  // Being sent out wipes all that is not primed.
  enemy.primeSummonData(enemy.summonData ?? null);
  if (enemy.isShiny() && !enemy.shinySparkle) {
    enemy.initShinySparkle();
  }
  enemy.generateName();
}

function applyLooks(enemy: EnemyCritter, config: EnemyCritterConfig): void {
  if (config.nickname) {
    enemy.nickname = btoa(encodeURIComponent(config.nickname));
  }
  if (config.dataSource) {
    enemy.id = randSeedInt(2 ** 32);
  }
  enemy.setForm(config.formIndex ?? enemy.formIndex);
  enemy.shiny = config.shiny ?? enemy.shiny;
  enemy.variant = enemy.shiny ? (config.variant ?? enemy.variant) : enemy.variant;
  enemy.gender = config.gender ?? enemy.gender;
  if (config.customCritterData) {
    // What the run's challenge has dealt it stays.
    const { triplePassives } = enemy.customCritterData;
    enemy.customCritterData = new CustomCritterData(config.customCritterData);
    enemy.customCritterData.triplePassives ??= triplePassives;
    // One that was born fused has it in its second half.
    applyAbilityOverrideToCritter(enemy, enemy.customCritterData.ability);
  }
}

function applyBuild(enemy: EnemyCritter, config: EnemyCritterConfig): void {
  if (config.isBoss) {
    const { waveIndex } = globalScene.currentBattle!;
    const segments =
      config.bossSegments ?? globalScene.getEncounterBossSegments(waveIndex, enemy.level, enemy.species, true);
    enemy.setBoss(true, segments + (config.bossSegmentModifier ?? 0));
  }
  enemy.passive = !!config.passive;
  enemy.nature = config.nature || enemy.nature;
  enemy.ivs = config.ivs ? [...config.ivs] : enemy.ivs;
  enemy.abilityIndex = config.abilityIndex ?? enemy.abilityIndex;
  enemy.aiType = config.aiType ?? enemy.aiType;
  if (config.moveSet?.length) {
    enemy.moveset = config.moveSet.map((move) => new CritterMove(move));
  }
  enemy.calculateStats();
  enemy.hp = enemy.getMaxHp();
}

function applyBattleState(enemy: EnemyCritter, config: EnemyCritterConfig, slot: number): void {
  if (config.status) {
    const [effect, turns = SLEEP_TURNS] = [config.status].flat();
    enemy.status = new Status(effect!, 0, effect === StatusEffect.SLEEP ? turns : undefined);
  }
  if (config.tags?.length && !enemy.summonData) {
    enemy.resetSummonData();
  }
  config.tags?.forEach((tag) => enemy.addTag(tag));
  if (config.lucara !== undefined && config.lucara !== CritterType.UNKNOWN) {
    enemy.lucaraType = config.lucara;
    globalScene.currentBattle!.trainer?.config.setInstantLucara(slot);
  }
  enemy.mysteryEncounterBattleEffects = config.mysteryEncounterBattleEffects;
}
