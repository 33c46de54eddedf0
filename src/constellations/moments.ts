import { addHooks } from "../battle/moments";
import { globalScene } from "../core/global-scene";
import { scaleDamage } from "../core/numbers";
import { t } from "../core/text/i18n";
import { lendStats } from "../field/critter/stats";
import { handleJiemingCommand, handleSeriesCommand } from "./command-handling";
import { applyConstellationBaseStats, constellationTypeMultiplier } from "./generic-nodes";
import { tickJiemingCooldownsByAllyAction } from "./jieming/cooldowns";
import { refreshJiemingShare } from "./jieming/share";
import { hasJiemingConstellation, isJiemingRosterSpeciesId } from "./jieming/supporter";
import { raiseGain } from "./party-gains";
import { getIncomingDamageMultiplier, tickQorvaEffectsByRound, tickQorvaEffectsByTurn } from "./qorva-effects";
import { isQorvaFieldable } from "./squad-field";
import { loadConstellationBattleTexts } from "./texts";
import { hideQorvaTurnOrderBar, updateQorvaTurnOrderBar } from "./turn-order";

// What nodes of no series and supporters do in a battle, and the effects that any series may lay on a creature.

addHooks("nodes", {
  runLoading: async ({ mode }) => !mode.isEryou && loadConstellationBattleTexts(mode),
  waveLoading: () => loadConstellationBattleTexts(),
  moneyGain: (_, amount) => raiseGain("money", amount),
  isBarredFromField: ({ critter }) => !isQorvaFieldable(critter),
  // A supporter has a use for a fighter's stats.
  refusesFusion: ({ critter, partner }) =>
    isQorvaFieldable(partner) && !isQorvaFieldable(critter) && !hasJiemingConstellation(critter)
      ? t("constellations/hud:refusals.restricted", { name: critter.getNameToRender() })
      : undefined,
  baseStats: ({ critter }, baseStats) => {
    if (critter.isPlayer()) {
      applyConstellationBaseStats(baseStats, critter.species.getRootSpeciesId(), globalScene.gameData.ptSoudacheData);
    }
    return baseStats;
  },
  seriesCommand: ({ command, critter, fieldIndex }) => handleSeriesCommand(command, critter, fieldIndex),
  ownTurnStart: ({ critter }) => tickQorvaEffectsByTurn(critter),
  roundEnded: () => globalScene.getField().forEach(tickQorvaEffectsByRound),
  orderChanged: ({ order }) => updateQorvaTurnOrderBar(order),
  battleLeft: hideQorvaTurnOrderBar,
  damageFactor: ({ user, moveType }) =>
    user.isPlayer()
      ? constellationTypeMultiplier(moveType, user.species.getRootSpeciesId(), globalScene.gameData.ptSoudacheData)
      : 1,
  incomingDamage: ({ critter }, damage) => scaleDamage(damage, getIncomingDamageMultiplier(critter)),
});

addHooks("supporter", {
  refusesCapture: ({ target }) =>
    globalScene.gameMode.fightsInSquads && isJiemingRosterSpeciesId(target.species.getRootSpeciesId())
      ? t("constellations/hud:capture.supporter")
      : undefined,
  supporterSkill: ({ fieldIndex, skillId, targetIndex }) => handleJiemingCommand(fieldIndex, skillId, targetIndex),
  turnStart: refreshJiemingShare,
  allyActed: tickJiemingCooldownsByAllyAction,
  fieldLeft: ({ critter }) => lendStats(critter, []),
});
