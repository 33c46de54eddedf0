import { setSkinSource } from "../../field/critter/display/skin-keys";
import { activeEryouSkinForSpecies } from "./skins";
import * as textures from "./textures";

// Creatures on the field wear their player's skins.

setSkinSource((speciesId) => {
  const skin = activeEryouSkinForSpecies(speciesId);
  return (
    skin && {
      scale: textures.ERYOU_SKIN_SCALE,
      spriteKey: (isFemale, formIndex, back) => textures.eryouSkinSpriteKey(skin, isFemale, formIndex, back),
      atlasPath: (isFemale, formIndex, back) => textures.eryouSkinAtlasPath(skin, isFemale, formIndex, back),
      queueAtlases: () => textures.queueEryouSkinAtlases(skin),
      createAnims: () => textures.createEryouSkinAnims(skin),
    }
  );
});
