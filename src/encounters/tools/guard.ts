import type { Critter } from "../../field/critter";
import type { EnemyCritter } from "../../field/enemy-critter";
import { CritterData } from "../../save/critter-data";
import type { EnemyCritterConfig } from "../battle/enemy-config";
import { getSpriteKeysFromCritter } from "../intro/sprite-keys";
import type { IntroSpriteConfig } from "../intro/visuals";
import { BOOSTED_LEVEL_MODIFIER, getEncounterCritterLevelForWave, getRandomEncounterSpecies } from "./species";

/** A wild boss, tougher than the wave's usual ones, that is seen in the cast before it is fought. */
export interface Guard {
  /** Only to be asked about: whoever rolled the guard destroys it. */
  critter: EnemyCritter;
  config: EnemyCritterConfig;
  sprite: IntroSpriteConfig;
}

export function rollGuard(): Guard {
  const level = getEncounterCritterLevelForWave(BOOSTED_LEVEL_MODIFIER);
  const critter = getRandomEncounterSpecies(level, { isBoss: true });
  return {
    critter,
    config: { species: critter.species, level, dataSource: new CritterData(critter), isBoss: true },
    sprite: { ...getIntroSpriteOf(critter), tint: 0.25, x: -5 },
  };
}

/** A creature in the cast, looking as it does. */
export function getIntroSpriteOf(critter: Critter): IntroSpriteConfig {
  const { shiny: isShiny, variant } = critter;
  return { ...getSpriteKeysFromCritter(critter), isCritter: true, isShiny, variant, hasShadow: true, repeat: true };
}
