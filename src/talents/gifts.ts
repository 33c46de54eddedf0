import { TalentId } from "../core/enums/talent";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import { getModifierType, type ModifierTypeId, modifierTypes } from "../items/modifier-types";
import { getSuperBackpackManager } from "./backpack";
import { THICK_CLUB_SPECIES } from "./effects/clubs";
import { applyEmergencyFunds } from "./effects/money";
import { registerInstantEffect } from "./instant-effects";

// Talents that hand something over the moment they are taken.

registerInstantEffect(TalentId.CHAOJI_BEIBAO, () => getSuperBackpackManager().activate());
registerInstantEffect(TalentId.GENGDUO_JUECE, () => give(3, "GOLDEN_SNAREBALL"));
registerInstantEffect(TalentId.JIUJIQIAN, applyEmergencyFunds);
registerInstantEffect(TalentId.NONGYE_DAKA, () => give(3, "BERRY_POUCH"));
registerInstantEffect(TalentId.JINGYAN_XIAOZI, () => give(1, "EXP_CHARM"));
registerInstantEffect(TalentId.GUTOU_SHOUJI, () => {
  globalScene
    .getPlayerParty()
    .filter(({ species }) => THICK_CLUB_SPECIES.includes(species.speciesId))
    .forEach((member) => give(2, "STACKABLE_THICK_CLUB", member));
  globalScene.updateModifiers(true);
});

/** One by one: a stack that doesn't fit whole would not be added at all. */
function give(count: number, id: ModifierTypeId, holder?: Critter): void {
  for (let i = 0; i < count; i++) {
    globalScene.addModifier(getModifierType(modifierTypes[id]).newModifier(holder));
  }
}
