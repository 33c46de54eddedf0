import { FieldPhase } from "../../battle/phases/bases/field-phase";
import { debugLog } from "../../core/debug-log";
import { Command } from "../../core/enums/command";
import { Stat } from "../../core/enums/creature";
import { MoveCategory } from "../../core/enums/move";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { toDamageValue } from "../../core/numbers";
import { phases } from "../../core/phase";
import { isAttackingStat, isDefendingStat } from "../../core/rules/stats";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { passingState } from "../../field/system-state";
import { getUse, type MoveUse } from "../../moves/move-use";
import { announce } from "../../moves/tags/effects";
import { registerSeriesCommand, type SweetHooks } from "../commands";
import { addHooks } from "../../battle/moments";
import { JIEMING_SHIELD, jiemingShield } from "../jieming/aid";
import { nodesOf, registerConstellation, seriesNodeActive } from "../nodes";
import { refillPp } from "../pp-refill";
import { clearQorvaEffect } from "../qorva-effects";
import { livingParty, standingEnemies } from "../sides";
import { registerQorvaStatusProvider } from "../status-icons";

// A sweet guardian gives of its own HP every round, to coat the party in shields that never run out. Whoever has a shield,
// from anybody, is the stronger for it.

const TEXTS = "constellations/sweetShield";
const SPECIES = [SpeciesId.SCOOPLET, SpeciesId.CREMELLE, SpeciesId.CANDIFF];
const NODE = { OFFERING: 1, DOUBLE: 2, FAVOR: 3, BURST: 5, SHARING: 6 };

const OFFERED_HP = { usual: 0.1, withDouble: 0.05 };
const SHIELD_OF_SPECIAL_DEFENSE = 0.26;
const DEFENSE_OF_SHIELD = 0.1;
const ATTACK_FACTOR = 1.12;
const BURST = { from: 1000, damage: 1000 };
const SHARING = { cost: 300, factor: 2 };

const thisRound = passingState("round", { hasShared: false });

for (const root of SPECIES) {
  registerConstellation(root, nodesOf(TEXTS), { exclusiveNodes: Object.values(NODE), seriesTag: "guard" });
}

addHooks(
  "sweetShield",
  {
    turnStart: onSweetShieldTurnStart,
    strikesOver: ({ use, targets }) => applySweetShieldOnMoveUse(use, targets),
    // Whoever strikes and leaves takes no shield along.
    fieldLeft: ({ critter }) => burstBeforeLeaving(critter),
    shieldGained: ({ critter }) => onShieldGained(critter),
    keepsShield: ({ critter }) => !!patronOf(critter, NODE.SHARING),
    statBonus: ({ critter, stat }) => (isDefendingStat(stat) ? sweetShieldDefBonus(critter) : 0),
    statFactor: ({ critter, stat }) => (isAttackingStat(stat) && patronOf(critter, NODE.DOUBLE) ? ATTACK_FACTOR : 1),
  },
  { turnStart: "[甜蜜守护] 每轮结算失败:", strikesOver: "[甜蜜守护] 5 命引爆失败（已忽略）:" },
);

registerSeriesCommand(Command.SWEET, {
  isReady: sweetKeyReady,
  label: (user) =>
    thisRound(user).hasShared ? t(`${TEXTS}:key.used`) : t(`${TEXTS}:key.ready`, { shield: user.getJiemingShield() }),
  createPhase: (user, hooks) => new SweetShieldPhase(user, hooks),
});

registerQorvaStatusProvider((critter) => {
  if (!patronOf(critter, NODE.OFFERING)) {
    return [];
  }
  const [title, description] = [t(`${TEXTS}:aura.title`), t(`${TEXTS}:aura.description`)];
  return [{ key: "sweet:aura", texture: "qorva_percent_guard", critterIcon: true, title, description }];
});

const log = (line: string): void => debugLog("battle", `[甜蜜守护] ${line}`);

const sweetNodeActive = (critter: Critter, node: number): boolean =>
  critter.isPlayer() && seriesNodeActive(SPECIES, critter, node);

/** The holder whose node works for this creature, which takes a shield. */
function patronOf(critter: Critter, node: number): Critter | undefined {
  return critter.getJiemingShield() > 0 && critter.isPlayer()
    ? livingParty().find((member) => sweetNodeActive(member, node))
    : undefined;
}

function onSweetShieldTurnStart(): void {
  for (const holder of livingParty().filter((member) => sweetNodeActive(member, NODE.OFFERING) && member.isActive())) {
    const offer = (): void => {
      sweetDrainSelf(holder);
      sweetGrantTeamShield(holder);
    };
    guarded("[甜蜜守护] 每轮结算失败（已忽略）:", offer, undefined);
  }
}

/** It is no damage: shields don't take it, and it leaves the last HP. */
function sweetDrainSelf(holder: Critter): void {
  const share = sweetNodeActive(holder, NODE.DOUBLE) ? OFFERED_HP.withDouble : OFFERED_HP.usual;
  const loss = Math.min(toDamageValue(holder.getMaxHp() * share), holder.hp - 1);
  if (loss > 0) {
    holder.hp -= loss;
    log(`${holder.name} 每轮献祭 ${loss} 点生命（最大生命的 ${Math.round(share * 100)}%）`);
  }
}

function sweetGrantTeamShield(holder: Critter): void {
  const points = toDamageValue(holder.getEffectiveStat(Stat.SPDEF) * SHIELD_OF_SPECIAL_DEFENSE);
  for (const member of livingParty()) {
    member.addJiemingShield(points);
    void member.updateInfo();
  }
  log(`${holder.name} 每轮给全队发 ${points} 点永久护盾（特防×26%）`);
}

/** The limit is the plain stat, or shield and Sp. Def would feed each other without end. */
function sweetShieldDefBonus(critter: Critter): number {
  const holder = patronOf(critter, NODE.OFFERING);
  return holder ? Math.floor(Math.min(critter.getJiemingShield() * DEFENSE_OF_SHIELD, holder.getStat(Stat.SPDEF))) : 0;
}

function onShieldGained(critter: Critter): void {
  if (patronOf(critter, NODE.FAVOR) && refillPp(critter, 1) > 0) {
    log(`${critter.name} 因获得护盾回复 1 点 PP`);
  }
  if (patronOf(critter, NODE.SHARING)) {
    clearQorvaEffect(critter, JIEMING_SHIELD);
    jiemingShield(critter).seaGuardCost = 0;
  }
}

function applySweetShieldOnMoveUse({ user, move, hasConnected }: MoveUse, targets: Critter[]): void {
  const shield = user.getJiemingShield();
  const isReady = shield >= BURST.from && !user.isFainted() && sweetNodeActive(user, NODE.BURST);
  if (!isReady || move.category === MoveCategory.STATUS || !hasConnected) {
    return;
  }
  const enemy = targets.find((target) => user.isOpponent(target) && !target.isFainted());
  if (enemy) {
    user.setJiemingShield(0);
    void user.updateInfo();
    announce("battlerTags:damagingTrapLapse", enemy, { moveName: t(`${TEXTS}:nodes.${NODE.BURST}.name`) });
    enemy.damageAndUpdate(BURST.damage);
    log(`${user.name} 引爆 ${shield} 点护盾 → ${enemy.name} 追加 ${BURST.damage} 点妖精伤害`);
  }
}

function burstBeforeLeaving(critter: Critter): void {
  const use = getUse(critter);
  if (use) {
    const targets = standingEnemies().filter((enemy) => use.targets.includes(enemy.getBattlerIndex()));
    applySweetShieldOnMoveUse(use, targets);
  }
}

function sweetKeyReady(user: Critter): boolean {
  return (
    !user.isFainted() &&
    sweetNodeActive(user, NODE.SHARING) &&
    user.getJiemingShield() >= SHARING.cost &&
    !thisRound(user).hasShared
  );
}

function useSweetShield(user: Critter, target: Critter): void {
  const before = target.getJiemingShield();
  const after = before * SHARING.factor;
  user.setJiemingShield(user.getJiemingShield() - SHARING.cost);
  target.setJiemingShield(after);
  thisRound(user).hasShared = true;
  void user.updateInfo();
  void target.updateInfo();
  log(`【甜蜜】${user.name} 消耗 ${SHARING.cost} 护盾 → ${target.name} 护盾 ${before} → ${after}`);
}

/** Asks whose shield is to be doubled. Whatever the answer, the user keeps its action. */
export class SweetShieldPhase extends FieldPhase {
  readonly #user: Critter;
  readonly #hooks: SweetHooks;

  constructor(user: Critter, hooks: SweetHooks) {
    super();
    this.#user = user;
    this.#hooks = hooks;
  }

  override start(): void {
    if (sweetKeyReady(this.#user)) {
      this.#hooks.openAllySelect(this.#user, (slot) => this.#share(globalScene.getPlayerParty()[slot]));
    } else {
      this.#share(undefined);
    }
  }

  #share(ally: Critter | undefined): void {
    if (ally && ally !== this.#user && !ally.isFainted()) {
      useSweetShield(this.#user, ally);
      globalScene.queueMessage(t(`${TEXTS}:doubled`, { name: ally.getNameToRender() }));
      this.#hooks.onApplied(ally);
    }
    this.#hooks.reopenCommand();
    this.end();
  }
}
phases.register("SweetShieldPhase", SweetShieldPhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    SweetShieldPhase: typeof SweetShieldPhase;
  }
}
