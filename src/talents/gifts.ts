import { TalentId } from "../core/enums/talent";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import { getModifierType, type ModifierTypeId, modifierTypes } from "../items/modifier-types";
import { getSuperBackpackManager } from "./backpack";
import { figuresOf } from "./catalogue/figures";
import { THICK_CLUB_SPECIES } from "./effects/clubs";
import { applyEmergencyFunds } from "./effects/money";
import { registerInstantEffect } from "./instant-effects";

// Talents that hand something over the moment they are taken.

const { goldenSnareballCount } = figuresOf(TalentId.GENGDUO_JUECE);
const { berryPouchCount } = figuresOf(TalentId.NONGYE_DAKA);
const { expCharmCount } = figuresOf(TalentId.JINGYAN_XIAOZI);
const clubs = figuresOf(TalentId.GUTOU_SHOUJI);

registerInstantEffect(TalentId.CHAOJI_BEIBAO, () => getSuperBackpackManager().activate());
registerInstantEffect(TalentId.GENGDUO_JUECE, () => give(goldenSnareballCount, "GOLDEN_SNAREBALL"));
registerInstantEffect(TalentId.JIUJIQIAN, applyEmergencyFunds);
registerInstantEffect(TalentId.NONGYE_DAKA, () => give(berryPouchCount, "BERRY_POUCH"));
registerInstantEffect(TalentId.JINGYAN_XIAOZI, () => give(expCharmCount, "EXP_CHARM"));
registerInstantEffect(TalentId.GUTOU_SHOUJI, () => {
  globalScene
    .getPlayerParty()
    .filter(({ species }) => THICK_CLUB_SPECIES.includes(species.speciesId))
    .forEach((member) => give(clubs.count, "STACKABLE_THICK_CLUB", member));
  globalScene.updateModifiers(true);
});

/** One by one: a stack that doesn't fit whole would not be added at all. */
function give(count: number, id: ModifierTypeId, holder?: Critter): void {
  for (let i = 0; i < count; i++) {
    globalScene.addModifier(getModifierType(modifierTypes[id]).newModifier(holder));
  }
}
