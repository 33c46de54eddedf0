import { BattleType } from "../../../core/enums/battle";
import { Command } from "../../../core/enums/command";
import { SnareballType } from "../../../core/enums/item";
import { UiMode } from "../../../core/enums/ui-mode";
import { BiomeId } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { t } from "../../../core/text/i18n";
import { speciesStarterCosts } from "../../../data/starters/starter-costs";
import { countSetAsideMembers } from "../../../encounters/tools/set-aside-members";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { getCaptureRefusal } from "../capture/capture-refusal";
import { acceptCommand, refuse, skipPartner } from "./accepting";

/** Takes the order to throw a ball, where anybody can be caught. */
export function throwBall(fieldIndex: number, ball: SnareballType): boolean {
  const enemies = globalScene.getEnemyField().filter((enemy) => enemy.isActive(true));
  const denial = getDenial(enemies, ball);
  if (denial) {
    // The commands are still drawn under the list of balls: they go only when their own screen is left.
    const askAgain = (): unknown => globalScene.ui.setMode(UiMode.COMMAND, { fieldIndex });
    askAgain();
    return refuse(denial, askAgain);
  }
  if (enemies.length === 0 || ball > SnareballType.MASTER_BALL) {
    return false;
  }
  const targets = enemies.map((enemy) => enemy.getBattlerIndex());
  acceptCommand(fieldIndex, { command: Command.BALL, cursor: ball, targets });
  if (enemies.length > 1) {
    globalScene.unshiftPhase(phases.create("SelectTargetPhase", fieldIndex));
  }
  skipPartner(fieldIndex);
  return true;
}

function getDenial(enemies: EnemyCritter[], ball: SnareballType): string | null {
  const { gameMode, currentBattle: battle, arena } = globalScene;
  const { battleType, mysteryEncounter } = battle!;
  if (gameMode.settlesAtEnd) {
    return t("constellations/hud:capture.eryou");
  }
  if (countSetAsideMembers() > 0) {
    return t("battle:noSnareballMysteryEncounter");
  }
  if (!gameMode.kewadui) {
    if (arena.biomeType === BiomeId.END && !mayCatchFinalBoss(enemies)) {
      return t("battle:noSnareballForce");
    }
    if (battleType === BattleType.TRAINER) {
      return t("battle:noSnareballTrainer");
    }
    if (battle!.isBattleMysteryEncounter() && !mysteryEncounter?.catchAllowed) {
      return t("battle:noSnareballMysteryEncounter");
    }
  }
  if (enemies.length > 1) {
    return gameMode.fightsInSquads ? null : t("battle:noSnareballMulti");
  }
  const [enemy] = enemies;
  return (enemy && getCaptureRefusal(enemy, ball)) ?? null;
}

/** At the end of a classic run, whoever has caught nearly everybody, or this one before, may try. */
function mayCatchFinalBoss(enemies: EnemyCritter[]): boolean {
  const { gameMode, gameData } = globalScene;
  if (!gameMode.isClassic || gameMode.isFreshStartChallenge()) {
    return false;
  }
  const isKnown = (enemy: EnemyCritter): boolean => !!gameData.bestiaryData[enemy.species.speciesId]?.caughtAttr;
  const starters = Object.keys(speciesStarterCosts).length;
  return enemies.every(isKnown) || gameData.getStarterCount((entry) => !!entry.caughtAttr) >= starters - 1;
}
