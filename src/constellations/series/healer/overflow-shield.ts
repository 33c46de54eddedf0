import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { HealerShieldEntry } from "../../../field/custom-critter-data";
import { addHooks, systems } from "../../../battle/moments";
import { applyQorvaEffect, registerQorvaEffectExpireHandler } from "../../qorva-effects";
import { currentTurn } from "../../time-keys";
import { findHealerWithNode, HEALER_NODE, logHealer as log } from "./nodes";

// What any heal has to spare becomes shield. The pool knows no owners, so each healer's part of it is booked beside it.

/** Runs out at the end of every round, to look at the books. */
const TIMER = "healer:shield";
const SHIELD = { ofOverflow: 0.5, mostOfSpecialDefense: 0.8, rounds: 3 };

addHooks(
  "healer",
  { healOverflow: ({ critter, overflow }) => applyHealerOverflowShield(critter, overflow) },
  { healOverflow: "[生命的余响] 治疗溢出转盾失败:" },
);

registerQorvaEffectExpireHandler(TIMER, onHealerShieldExpire);

function applyHealerOverflowShield(target: Critter, overflow: number): void {
  const applies = overflow > 0 && globalScene.gameMode.isEryou && target.isPlayer() && !target.isFainted();
  const healer = applies && findHealerWithNode(HEALER_NODE.OVERFLOW);
  if (!healer) {
    return;
  }
  const entries = target.customCritterData.healerShieldEntries;
  const entry = entries.find(({ healerId }) => healerId === healer.id);
  const booked = entry?.amount ?? 0;
  const cap = Math.floor(healer.getEffectiveStat(Stat.SPDEF) * SHIELD.mostOfSpecialDefense);
  const added = Math.min(Math.floor(overflow * SHIELD.ofOverflow), cap - booked);
  if (added <= 0) {
    return;
  }
  target.customCritterData.healerShieldEntries = [
    ...entries.filter((other) => other !== entry),
    { healerId: healer.id, amount: booked + added, expireRound: currentTurn() + SHIELD.rounds },
  ];
  target.addJiemingShield(added);
  applyQorvaEffect(target, TIMER, { rounds: 1 });
  log(`${target.name} 治疗溢出 ${overflow} → 护盾 +${added}（上限 ${cap}）`);
}

function onHealerShieldExpire(critter: Critter): void {
  const data = critter.customCritterData;
  const entries = systems.ask("keepsShield", { critter }) ? [] : data.healerShieldEntries;
  for (const entry of entries) {
    // Every wave counts its turns from 1.
    entry.expireRound = Math.min(entry.expireRound, currentTurn() + SHIELD.rounds);
  }
  const isOver = ({ expireRound }: HealerShieldEntry): boolean => expireRound <= currentTurn();
  const due = entries.filter(isOver).reduce((sum, { amount }) => sum + amount, 0);
  const removed = Math.min(due, critter.getJiemingShield());
  data.healerShieldEntries = entries.filter((entry) => !isOver(entry));
  if (removed > 0) {
    critter.setJiemingShield(critter.getJiemingShield() - removed);
    log(`2命护盾到期：${critter.name} -${removed}（池内剩 ${critter.getJiemingShield()}）`);
  }
  if (data.healerShieldEntries.length > 0) {
    applyQorvaEffect(critter, TIMER, { rounds: 1 });
  }
}
