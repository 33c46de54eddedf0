import { addHooks } from "../battle/moments";
import { globalScene } from "../core/global-scene";
import { scaleDamage } from "../core/numbers";
import { applyConstellationBaseStats, constellationTypeMultiplier } from "./generic-nodes";
import { tickJiemingCooldownsByAllyAction } from "./jieming/cooldowns";
import { applyJiemingShare, refreshJiemingShare } from "./jieming/share";
import { getIncomingDamageMultiplier, settleQorvaRoundEffects, tickQorvaEffectsByTurn } from "./qorva-effects";
import { isQorvaFieldable } from "./squad-field";

// What nodes of no series and supporters do in a battle, and the effects that any series may lay on a creature.

addHooks("nodes", {
  isBarredFromField: ({ critter }) => !isQorvaFieldable(critter),
  baseStats: ({ critter }, baseStats) => {
    if (critter.isPlayer()) {
      applyConstellationBaseStats(baseStats, critter.species.getRootSpeciesId(), globalScene.gameData.ptSoudacheData);
    }
    return baseStats;
  },
  ownTurnStart: ({ critter }) => tickQorvaEffectsByTurn(critter),
  roundEnded: settleQorvaRoundEffects,
  damageFactor: ({ attacker, moveType }) =>
    attacker.isPlayer()
      ? constellationTypeMultiplier(moveType, attacker.species.getRootSpeciesId(), globalScene.gameData.ptSoudacheData)
      : 1,
  damageTaken: ({ critter }, damage) => scaleDamage(damage, getIncomingDamageMultiplier(critter)),
});

addHooks("supporter", {
  turnStart: refreshJiemingShare,
  allyActed: tickJiemingCooldownsByAllyAction,
  fieldLeft: ({ critter }) => applyJiemingShare(critter, []),
});
