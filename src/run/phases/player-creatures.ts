import { Gender } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import type { PlayerCritter } from "../../field/player-critter";
import type { StarterRecord } from "../starter-record";

/** Makes a chosen starter into a creature at the mode's starting level. */
export function createStarter(
  { species, bestiaryAttr, abilityIndex, nature }: StarterRecord,
  ivs?: number[],
  formIndex?: number,
  gender?: Gender,
): PlayerCritter {
  const props = globalScene.gameData.getSpeciesBestiaryAttrProps(species, bestiaryAttr);
  const form = formIndex ?? Math.min(props.formIndex, Math.max(species.forms.length - 1, 0));
  const ownGender = species.malePercent === null ? Gender.GENDERLESS : props.female ? Gender.FEMALE : Gender.MALE;
  return globalScene.addPlayerCritter(species, globalScene.gameMode.getStartingLevel(), {
    abilityIndex,
    formIndex: form,
    gender: gender ?? ownGender,
    shiny: props.shiny,
    variant: props.variant,
    ivs,
    nature,
  });
}

/** The first wave of a run, whose party stands. Until it is saved nobody who leaves could come back to it. */
export function beginFirstWave(): void {
  globalScene.disableMenu = true;
  globalScene.newBattle();
  globalScene.arena.init();
  globalScene.run.playTime = 0;
  globalScene.run.lastSavePlayTime = 0;
}
