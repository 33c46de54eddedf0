import { addHooks } from "../../battle/moments";
import { globalScene } from "../../core/global-scene";
import type { Skin } from "../../field/critter/display/skin-keys";
import type { Player } from "../../save/player";
import { equippedEryouSkin, type EryouSkinDef } from "./skins";
import * as textures from "./textures";

// Creatures on the field wear their player's skins in Eryou runs, and after the first one in all others too.

/** Who has had an Eryou run since the page was opened. */
const fashionable = new WeakSet<Player>();

addHooks("eryou", {
  waveBegun: () => {
    if (globalScene.gameMode.isEryou) {
      fashionable.add(globalScene.player);
    }
  },
  skin: ({ species }) => {
    const { gameMode, player } = globalScene;
    const skin = gameMode.isEryou || fashionable.has(player) ? equippedEryouSkin(species) : null;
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
