import type { Battle } from "../../../battle/battle";
import { FieldPhase } from "../../../battle/phases/bases/field-phase";
import { Command } from "../../../core/enums/command";
import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { registerSeriesCommand, type WishHooks } from "../../commands";
import { livingParty } from "../../sides";
import {
  HEALER_NODE,
  HEALER_TEXTS,
  healerNodeActive,
  healerResourceAvailable,
  logHealer as log,
  protect,
} from "./nodes";
import { consumeHealerVigor, healerVigorMaxFor, healerVigorStacksOf, inHealerChant } from "./vigor";

// Once a wave, for all its vigor and its action, a chanting healer calls back one of the fallen.

const HP_PER_SPECIAL_DEFENSE = 2;
const GUARD_TURNS = 2;

/** One wish for all healers together. A wave that is loaded again begins anew, and so has its wish back. */
const wishedIn = new WeakSet<Battle>();

registerSeriesCommand(Command.WISH, {
  isReady: healerWishReady,
  label: (healer) => `${healerVigorStacksOf(healer)}/${healerVigorMaxFor(healer)}`,
  consume: consumeHealerWish,
  createPhase: (healer, hooks) => new HealerWishPhase(healer, hooks),
});

const isAnybodyFainted = (): boolean => globalScene.getPlayerParty().some((member) => member.isFainted());

function healerWishReady(healer: Critter): boolean {
  return (
    healerResourceAvailable(healer) &&
    healerNodeActive(healer, HEALER_NODE.WISH) &&
    inHealerChant(healer) &&
    !wishedIn.has(globalScene.currentBattle!) &&
    isAnybodyFainted()
  );
}

function consumeHealerWish(healer: Critter): number {
  wishedIn.add(globalScene.currentBattle!);
  return consumeHealerVigor(healer);
}

/** Asks whom the wish is for. One that finds nobody gives back the action, but not the vigor. */
export class HealerWishPhase extends FieldPhase {
  readonly #healer: Critter;
  readonly #hooks: WishHooks;

  constructor(healer: Critter, hooks: WishHooks) {
    super();
    this.#healer = healer;
    this.#hooks = hooks;
  }

  override start(): void {
    if (this.#healer.isFainted()) {
      this.end();
    } else if (isAnybodyFainted()) {
      this.#hooks.openAllySelect(this.#healer, (slot) => this.#grant(globalScene.getPlayerParty()[slot]));
    } else {
      this.#hooks.reopenCommand();
      this.end();
    }
  }

  #grant(chosen: Critter | undefined): void {
    if (chosen?.isFainted()) {
      reviveHealerAlly(this.#healer, chosen);
      this.#hooks.sendOutRevivedAlly(chosen);
    } else {
      log("5命【祈愿】：目标已不处于濒死，回滚本回合行动");
      this.#hooks.reopenCommand();
    }
    this.end();
  }
}
phases.register("HealerWishPhase", HealerWishPhase);

function reviveHealerAlly(healer: Critter, ally: Critter): void {
  const wanted = Math.round(healer.getEffectiveStat(Stat.SPDEF) * HP_PER_SPECIAL_DEFENSE);
  ally.resetTurnData();
  ally.resetStatus();
  const hp = ally.heal(Math.max(Math.min(wanted, ally.getMaxHp()), 1));
  livingParty().forEach((member) => protect(member, "healer:guard", GUARD_TURNS));
  globalScene.queueMessage(t(`${HEALER_TEXTS}:revived`, { name: ally.getNameToRender(), hp }), { prompt: true });
  log(`5命【祈愿】：${healer.name} → ${ally.name} 回复 ${hp} 点生命`);
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    HealerWishPhase: typeof HealerWishPhase;
  }
}
