import { debugLog } from "../../core/debug-log";
import { Command } from "../../core/enums/command";
import { MoveTarget } from "../../core/enums/move";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { passingState, savedState } from "../../field/system-state";
import type { Move } from "../../moves/move";
import { announce } from "../../moves/tags/effects";
import { registerSeriesCommand } from "../commands";
import { addHooks } from "../../battle/moments";
import { nodesOf, registerConstellation, seriesNodeActive } from "../nodes";
import { clampStacks, registerSeriesResource } from "../resources";

// A thief collects calling cards from the enemies it wears down, and spends four on an extra action in which it is at
// its best.

const SPECIES = [SpeciesId.LEAFKIT, SpeciesId.PANTOLET, SpeciesId.RISSEL, SpeciesId.WAILESS];
const NODE = { THIEF: 1, PREPARATION: 2, CONVICTION: 3, TECHNIQUE: 5, CALLING_CARD: 6 };

const SPREAD_TARGETS = new Set([MoveTarget.ALL_NEAR_ENEMIES, MoveTarget.ALL_ENEMIES]);
const SPREAD_POWER = { usual: 3.2, withTalents: 13 };
const STAGE_FACTOR = 2;
const HEAL_SHARE = 0.5;
const CARDS_FOR_SURVIVAL = 4;
const ACTION_COST = 4;

const calling = savedState("calling", { cards: 0 });
const thisWave = passingState("wave", { hasEndured: false });
const thisRound = passingState("round", {
  /** By battler index, the cards that an enemy has given. */
  taken: {} as Readonly<Record<number, number>>,
});
const thisAction = passingState("action", { isGuarded: false });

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
    powerFactor: ({ user, move }) => callingCardSpreadPowerMultiplier(user, move),
    alwaysCrits: ({ user }) => actsOnCards(user, NODE.TECHNIQUE),
    stageFactor: () => (globalScene.callingCardExtraTurn ? STAGE_FACTOR : 1),
    lethalDamage: ({ critter }) => tryCallingCardEndure(critter),
    // For the rest of the action in which it survived.
    isGuarded: ({ critter }) => thisAction(critter).isGuarded,
  },
  {
    enemyHurt: "[夜隼窃客] 预告信结算失败:",
    powerFactor: "[夜隼窃客] 群攻威力加成计算失败:",
    lethalDamage: "[夜隼窃客] 3 命保命触发失败:",
  },
);

registerSeriesCommand(Command.CALLING_CARD, {
  isReady: (critter) => callingCardNodeActive(critter, NODE.THIEF) && cardsOf(critter) >= ACTION_COST,
  label: (critter) => `${cardsOf(critter)}/${callingCardMaxFor(critter)}`,
  consume: (critter) => {
    calling(critter).cards = cardsOf(critter) - ACTION_COST;
    return ACTION_COST;
  },
});

registerSeriesResource("callingCard", (critter) =>
  callingCardNodeActive(critter, NODE.THIEF) ? { value: cardsOf(critter), max: callingCardMaxFor(critter) } : undefined,
);

const callingCardNodeActive = (critter: Critter, node: number): boolean => seriesNodeActive(SPECIES, critter, node);

const callingCardMaxFor = (critter: Critter): number => (callingCardNodeActive(critter, NODE.CALLING_CARD) ? 6 : 4);

const cardsOf = (critter: Critter): number => clampStacks(calling(critter).cards, callingCardMaxFor(critter));

const log = (line: string): void => debugLog("battle", `[夜隼窃客] ${line}`);

/** An extra action is under way, and the creature has the node for it. */
function actsOnCards(critter: Critter, node: number): boolean {
  return globalScene.callingCardExtraTurn && critter.isPlayer() && callingCardNodeActive(critter, node);
}

/** Answers the cards really gained. */
function gainCards(thief: Critter, amount: number): number {
  const before = cardsOf(thief);
  calling(thief).cards = Math.min(before + amount, callingCardMaxFor(thief));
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
    globalScene.unshiftPhase(
      phases.create("CritterHealPhase", attacker.getBattlerIndex(), heal, { message, showFullHpMessage: true }),
    );
  }
}

/** An enemy is worth one card below half its HP and two when it falls, and pays only the difference within a round. */
function collectFrom(target: Critter, thief: Critter): void {
  const state = thisRound(thief);
  const isWorn = target.getHpRatio(true) < 0.5 || callingCardNodeActive(thief, NODE.CALLING_CARD);
  const worth = target.isFainted() ? 2 : isWorn ? 1 : 0;
  const due = worth - (state.taken[target.getBattlerIndex()] ?? 0);
  if (due > 0) {
    state.taken = { ...state.taken, [target.getBattlerIndex()]: worth };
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
  if (!thief.isPlayer() || !callingCardNodeActive(thief, NODE.CONVICTION) || thisWave(thief).hasEndured) {
    return false;
  }
  thisWave(thief).hasEndured = true;
  thisAction(thief).isGuarded = true;
  announce("battlerTags:enduringLapse", thief);
  gainCards(thief, CARDS_FOR_SURVIVAL);
  log(`${thief.name} 触发 3 命「怪盗的信念」保命（本波首次），获得 ${CARDS_FOR_SURVIVAL} 层[预告信]`);
  return true;
}
