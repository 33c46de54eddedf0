import { addHooks } from "../battle/moments";
import { globalScene } from "../core/global-scene";
import { scaleDamage } from "../core/numbers";
import { constellationTypeMultiplier } from "./generic-nodes";
import { getIncomingDamageMultiplier } from "./qorva-effects";

// What nodes of no series do in a battle, and the effects that any series may lay on a creature.

addHooks("nodes", {
  damageFactor: ({ attacker, moveType }) =>
    attacker.isPlayer()
      ? constellationTypeMultiplier(moveType, attacker.species.getRootSpeciesId(), globalScene.gameData.ptSoudacheData)
      : 1,
  damageTaken: ({ critter }, damage) => scaleDamage(damage, getIncomingDamageMultiplier(critter)),
});
