import { BiomeId } from "../../../core/enums/world";
import { TrainerSlot } from "../../../core/enums/trainer";
import { TrainerType } from "../../../core/enums/trainer-type";
import { VoucherType } from "../../../core/enums/item";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { ArenaTagType } from "../../../core/enums/arena-tag-type";
import { phases } from "../../../core/phase";
import { groupDigits } from "../../../core/text/numbers";
import type { ModifierTypeId } from "../../../items/modifier-types";
import { achvs } from "../../../save/achvs";
import { vouchers } from "../../../save/vouchers";
import { speak } from "../../../trainers/speech";
import type { TrainerConfig } from "../../../trainers/trainer-config";
import { ask } from "../../moments";
import { BattlePhase } from "../bases/battle-phase";

/** The trainer is beaten, pays, and has something to say about it. */
export class TrainerVictoryPhase extends BattlePhase {
  override start(): void {
    const trainer = globalScene.currentBattle!.trainer!;
    const { config } = trainer;
    globalScene.disableMenu = true;
    globalScene.playBgm(config.victoryBgm);
    queuePrizes(config);
    if (globalScene.arena.biomeType === BiomeId.SPACE && BREEDERS.includes(config.trainerType)) {
      globalScene.validateAchv(achvs.BREEDERS_IN_SPACE);
    }
    this.endAfter(this.#sayGoodbye());
  }

  async #sayGoodbye(): Promise<void> {
    const trainer = globalScene.currentBattle!.trainer!;
    const isTold = globalScene.ui.showTextPromise(
      t("battle:trainerDefeated", { trainerName: trainer.getName(TrainerSlot.NONE, true) }),
    );
    this.showEnemyTrainer();
    await isTold;
    await speak(trainer, trainer.getVictoryMessages(), trainer.getName(TrainerSlot.TRAINER, true));
  }
}
phases.register("TrainerVictoryPhase", TrainerVictoryPhase);

const BREEDERS = [TrainerType.BREEDER, TrainerType.EXPERT_CRITTER_BREEDER];

/** They are handed over once this phase is done. */
function queuePrizes({
  moneyMultiplier,
  modifierRewardFuncs,
  eventRewardFuncs,
  isBoss,
  trainerType,
}: TrainerConfig): void {
  const { eventManager } = globalScene;
  if (moneyMultiplier > 0) {
    globalScene.unshiftPhase(phases.create("MoneyRewardPhase", moneyMultiplier));
  }
  const rewards = [...modifierRewardFuncs, ...(eventManager.isEventActive() ? eventRewardFuncs : [])];
  for (const reward of rewards) {
    globalScene.unshiftPhase(phases.create("ModifierRewardPhase", reward().id));
  }
  const voucher = vouchers[TrainerType[trainerType]];
  if (voucher && !globalScene.validateVoucher(voucher) && isBoss) {
    globalScene.unshiftPhase(phases.create("ModifierRewardPhase", voucherItemOf(voucher.voucherType)));
  }
}

/** Who beats a boss again gets a lesser voucher than the first time. */
function voucherItemOf(type: VoucherType): ModifierTypeId {
  if (type === VoucherType.GOLDEN) {
    return "VOUCHER_PREMIUM";
  }
  const isBetter = type === VoucherType.PREMIUM || globalScene.eventManager.getUpgradeUnlockedVouchers();
  return isBetter ? "VOUCHER_PLUS" : "VOUCHER";
}

/** The prize money of a trainer. */
export class MoneyRewardPhase extends BattlePhase {
  readonly #moneyMultiplier: number;

  constructor(moneyMultiplier: number) {
    super();
    this.#moneyMultiplier = moneyMultiplier;
  }

  override start(): void {
    const won = ask("moneyWon", {}, globalScene.getWaveMoneyAmount(this.#moneyMultiplier));
    const amount = globalScene.arena.getTag(ArenaTagType.HAPPY_HOUR) ? won * 2 : won;
    const moneyAmount = groupDigits(globalScene.addMoney(amount));
    this.endAfter(globalScene.ui.showTextPromise(t("battle:moneyWon", { moneyAmount })));
  }
}
phases.register("MoneyRewardPhase", MoneyRewardPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    MoneyRewardPhase: typeof MoneyRewardPhase;
    TrainerVictoryPhase: typeof TrainerVictoryPhase;
  }
}
