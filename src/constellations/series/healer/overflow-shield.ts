import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import { savedState } from "../../../field/system-state";
import { addHooks, ask } from "../../../battle/moments";
import { applyQorvaEffect, forgetQorvaEffect, registerQorvaEffectExpireHandler } from "../../qorva-effects";
import { findHealerWithNode, HEALER_NODE, logHealer as log } from "./nodes";

// What any heal has to spare becomes shield. The pool knows no owners, so each healer's part of it is booked beside it.

/** Runs out at the end of every round, to look at the books. */
const TIMER = "healer:shield";
const SHIELD = { ofOverflow: 0.5, mostOfSpecialDefense: 0.8, rounds: 3 };

interface ShieldPart {
  healerId: number;
  amount: number;
  /** The turn at whose end it is taken back. */
  expireRound: number;
}

/** Of whoever has the shield. */
const healerShield = savedState("healerShield", { entries: [] as readonly ShieldPart[] });

addHooks(
  "healer",
  {
    healOverflow: ({ critter, overflow }) => applyHealerOverflowShield(critter, overflow),
    fieldLeft: ({ critter }) => forgetShield(critter),
  },
  { healOverflow: "[生命的余响] 治疗溢出转盾失败:" },
);

registerQorvaEffectExpireHandler(TIMER, onHealerShieldExpire);

function applyHealerOverflowShield(target: Critter, overflow: number): void {
  const applies = overflow > 0 && globalScene.gameMode.isEryou && target.isPlayer() && !target.isFainted();
  const healer = applies && findHealerWithNode(HEALER_NODE.OVERFLOW);
  if (!healer) {
    return;
  }
  const { turn } = globalScene.currentBattle!;
  const { entries: parts } = healerShield(target);
  const own = parts.find(({ healerId }) => healerId === healer.id);
  const booked = own?.amount ?? 0;
  const cap = Math.floor(healer.getEffectiveStat(Stat.SPDEF) * SHIELD.mostOfSpecialDefense);
  const added = Math.min(Math.floor(overflow * SHIELD.ofOverflow), cap - booked);
  if (added <= 0) {
    return;
  }
  healerShield(target).entries = [
    ...parts.filter((part) => part !== own),
    { healerId: healer.id, amount: booked + added, expireRound: turn + SHIELD.rounds },
  ];
  target.addJiemingShield(added);
  applyQorvaEffect(target, TIMER, { rounds: 1 });
  log(`${target.name} 治疗溢出 ${overflow} → 护盾 +${added}（上限 ${cap}）`);
}

/** Parts that outlived the shield would empty the next one. */
function forgetShield(critter: Critter): void {
  if (healerShield(critter).entries.length > 0) {
    healerShield(critter).entries = [];
  }
  forgetQorvaEffect(critter, TIMER);
}

function onHealerShieldExpire(critter: Critter): void {
  const { turn } = globalScene.currentBattle!;
  const parts = (ask("keepsShield", { critter }) ? [] : healerShield(critter).entries).map((part) => ({
    ...part,
    // Every wave counts its turns from 1.
    expireRound: Math.min(part.expireRound, turn + SHIELD.rounds),
  }));
  const due = parts.reduce((sum, { amount, expireRound }) => (expireRound <= turn ? sum + amount : sum), 0);
  const removed = Math.min(due, critter.getJiemingShield());
  const left = parts.filter(({ expireRound }) => expireRound > turn);
  healerShield(critter).entries = left;
  if (removed > 0) {
    critter.setJiemingShield(critter.getJiemingShield() - removed);
    log(`2命护盾到期：${critter.name} -${removed}（池内剩 ${critter.getJiemingShield()}）`);
  }
  if (left.length > 0) {
    applyQorvaEffect(critter, TIMER, { rounds: 1 });
  }
}
