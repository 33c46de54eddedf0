import { BattleSpec, BattleType } from "../../core/enums/battle";
import { SpeciesFormKey } from "../../core/enums/creature";
import { MysteryEncounterMode } from "../../core/enums/encounter";
import { MusicPreference } from "../../core/enums/settings";
import { globalScene } from "../../core/global-scene";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { Battle } from "../battle";
import { getLegendTheme } from "./legend-themes";

const LAST_CLIMB = 195;
const FIRST_STEPS = 4;

/** What plays instead of the music of the place. */
export function getBgmOverride(battle: Battle): string | null {
  const mode = battle.battleType === BattleType.MYSTERY_ENCOUNTER ? battle.mysteryEncounter?.encounterMode : undefined;
  if (mode === MysteryEncounterMode.DEFAULT) {
    return null;
  }
  if (battle.battleType === BattleType.TRAINER || mode === MysteryEncounterMode.TRAINER_BATTLE) {
    return getTrainerTheme(battle);
  }
  const leadsToSummit = battle.gameMode.leadsToSummit;
  const isFinalBoss = battle.battleSpec === BattleSpec.FINAL_BOSS;
  if (leadsToSummit && battle.waveIndex > LAST_CLIMB && !isFinalBoss) {
    return "end_summit";
  }
  const great = isFinalBoss ? battle.enemyParty[0] : battle.enemyParty.find(isGreat);
  if (great) {
    return isFinalBoss ? getFinalTheme(great) : getLegendTheme(great, globalScene.musicPreference);
  }
  return leadsToSummit && battle.waveIndex <= FIRST_STEPS ? "battle_wild" : null;
}

function getTrainerTheme({ started, trainer }: Battle): string | null {
  if (!trainer) {
    return null;
  }
  const greeting = trainer.getEncounterBgm();
  if (!started && greeting && trainer.getEncounterMessages().length > 0) {
    return `encounter_${greeting}`;
  }
  const isOneStyle = globalScene.musicPreference === MusicPreference.GENFIVE;
  return (isOneStyle ? trainer.getBattleBgm() : trainer.getMixedBattleBgm()) || null;
}

const getFinalTheme = (boss: EnemyCritter): string =>
  boss.getSpeciesForm().getFormSpriteKey() === SpeciesFormKey.AEONIZE ? "battle_final" : "battle_final_encounter";

const isGreat = ({ species }: EnemyCritter): boolean => species.isLegend();
