import { phases } from "../../battle/phase";
import { debugLog } from "../../core/debug-log";
import { Command } from "../../core/enums/command";
import { MoveTarget } from "../../core/enums/move";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import { CALLING_CARD_COST, registerSeriesCommand } from "../commands";
import { addHooks } from "../../battle/moments";
import { nodesOf, registerConstellation, seriesNodeActive } from "../nodes";
import { registerSeriesResource } from "../resources";
import { currentActionKey, currentRoundKey, currentWave } from "../time-keys";

// A thief collects calling cards from the enemies it wears down, and spends four on an extra action in which it is at
// its best.

const SPECIES = [SpeciesId.LEAFKIT, SpeciesId.PANTOLET, SpeciesId.RISSEL, SpeciesId.WAILESS];
const NODE = { THIEF: 1, PREPARATION: 2, CONVICTION: 3, TECHNIQUE: 5, CALLING_CARD: 6 };

const SPREAD_TARGETS = new Set([MoveTarget.ALL_NEAR_ENEMIES, MoveTarget.ALL_ENEMIES]);
const SPREAD_POWER = { usual: 3.2, withTalents: 13 };
const STAGE_FACTOR = 2;
const HEAL_SHARE = 0.5;
const CARDS_FOR_SURVIVAL = 4;

for (const root of SPECIES) {
  registerConstellation(root, nodesOf("constellations/callingCard"), {
    exclusiveNodes: Object.values(NODE),
    seriesTag: "dominion",
  });
}

addHooks(
  "callingCard",
  {
    enemyHurt: ({ attacker, target }) => applyCallingCardOnHit(attacker, target),
    powerFactor: ({ attacker, move }) => callingCardSpreadPowerMultiplier(attacker, move),
    alwaysCrits: ({ attacker }) => actsOnCards(attacker, NODE.TECHNIQUE),
    stageFactor: () => (globalScene.callingCardExtraTurn ? STAGE_FACTOR : 1),
    endures: ({ critter }) => tryCallingCardEndure(critter),
    isGuarded: ({ critter }) => isCallingCardGuarded(critter),
  },
  {
    enemyHurt: "[夜隼窃客] 预告信结算失败:",
    powerFactor: "[夜隼窃客] 群攻威力加成计算失败:",
    endures: "[夜隼窃客] 3 命保命触发失败:",
  },
);

registerSeriesCommand(Command.CALLING_CARD, {
  isReady: (critter) => callingCardNodeActive(critter, NODE.THIEF) && cardsOf(critter) >= CALLING_CARD_COST,
  label: (critter) => `${cardsOf(critter)}/${callingCardMaxFor(critter)}`,
});

registerSeriesResource("callingCard", (critter) =>
  callingCardNodeActive(critter, NODE.THIEF) ? { value: cardsOf(critter), max: callingCardMaxFor(critter) } : undefined,
);

const callingCardNodeActive = (critter: Critter, node: number): boolean => seriesNodeActive(SPECIES, critter, node);

const callingCardMaxFor = (critter: Critter): number => (callingCardNodeActive(critter, NODE.CALLING_CARD) ? 6 : 4);

const cardsOf = (critter: Critter): number => critter.customCritterData.callingCards;

const log = (line: string): void => debugLog("battle", `[夜隼窃客] ${line}`);

/** An extra action is under way, and the creature has the node for it. */
function actsOnCards(critter: Critter, node: number): boolean {
  return globalScene.callingCardExtraTurn && critter.isPlayer() && callingCardNodeActive(critter, node);
}

/** Answers the cards really gained. */
function gainCards(thief: Critter, amount: number): number {
  const before = cardsOf(thief);
  thief.customCritterData.callingCards = Math.min(before + amount, callingCardMaxFor(thief));
  void thief.updateInfo();
  return cardsOf(thief) - before;
}

function applyCallingCardOnHit(attacker: Critter, target: Critter): void {
  if (callingCardNodeActive(attacker, NODE.THIEF)) {
    collectFrom(target, attacker);
  }
  if (actsOnCards(attacker, NODE.PREPARATION) && !attacker.isFainted() && !attacker.isFullHp()) {
    const heal = Math.floor(attacker.getMaxHp() * HEAL_SHARE);
    const message = t("constellations/callingCard:healed", { name: attacker.getNameToRender() });
    globalScene.unshiftPhase(phases.create("CritterHealPhase", attacker.getBattlerIndex(), heal, message, true));
  }
}

/** An enemy is worth one card below half its HP and two when it falls, and pays only the difference within a round. */
function collectFrom(target: Critter, thief: Critter): void {
  const data = thief.customCritterData;
  if (data.callingCardGainTurn !== currentRoundKey()) {
    data.callingCardGainTurn = currentRoundKey();
    data.callingCardGainTargets = {};
  }
  const isWorn = target.getHpRatio(true) < 0.5 || callingCardNodeActive(thief, NODE.CALLING_CARD);
  const worth = target.isFainted() ? 2 : isWorn ? 1 : 0;
  const due = worth - (data.callingCardGainTargets[target.getBattlerIndex()] ?? 0);
  if (due > 0) {
    data.callingCardGainTargets[target.getBattlerIndex()] = worth;
    const gained = gainCards(thief, due);
    if (gained > 0) {
      log(`${thief.name} 获得 ${gained} 层[预告信] → ${cardsOf(thief)}/${callingCardMaxFor(thief)}`);
    }
  }
}

function callingCardSpreadPowerMultiplier(attacker: Critter, move: Move): number {
  if (!actsOnCards(attacker, NODE.THIEF) || !SPREAD_TARGETS.has(move.moveTarget)) {
    return 1;
  }
  return globalScene.gameMode.isPtTalentMode ? SPREAD_POWER.withTalents : SPREAD_POWER.usual;
}

function tryCallingCardEndure(thief: Critter): boolean {
  const data = thief.customCritterData;
  if (
    !thief.isPlayer() ||
    !callingCardNodeActive(thief, NODE.CONVICTION) ||
    data.callingCardEndureWave === currentWave()
  ) {
    return false;
  }
  data.callingCardEndureWave = currentWave();
  data.callingCardGuardTurn = currentActionKey();
  gainCards(thief, CARDS_FOR_SURVIVAL);
  log(`${thief.name} 触发 3 命「怪盗的信念」保命（本波首次），获得 ${CARDS_FOR_SURVIVAL} 层[预告信]`);
  return true;
}

/** For the rest of the action in which it survived. */
function isCallingCardGuarded({ customCritterData: { callingCardGuardTurn } }: Critter): boolean {
  return callingCardGuardTurn >= 0 && callingCardGuardTurn === currentActionKey();
}
