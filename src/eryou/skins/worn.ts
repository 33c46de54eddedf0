import { addHooks } from "../../battle/moments";
import type { Skin } from "../../field/critter/display/skin-keys";
import { activeEryouSkinForSpecies, type EryouSkinDef } from "./skins";
import * as textures from "./textures";

// Creatures on the field wear their player's skins.

addHooks("eryou", {
  skin: ({ species }) => {
    const skin = activeEryouSkinForSpecies(species);
    return skin ? wear(skin) : undefined;
  },
});

const wear = (skin: EryouSkinDef): Skin => ({
  scale: textures.ERYOU_SKIN_SCALE,
  spriteKey: (isFemale, formIndex, back) => textures.eryouSkinSpriteKey(skin, { female: isFemale, formIndex, back }),
  atlasPath: (isFemale, formIndex, back) => textures.eryouSkinAtlasPath(skin, { female: isFemale, formIndex, back }),
  queueAtlases: () => textures.queueEryouSkinAtlases(skin),
  createAnims: () => textures.createEryouSkinAnims(skin),
});
