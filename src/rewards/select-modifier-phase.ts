import { bringWithinReach } from "../battle/line-up";
import { ask, tell } from "../battle/moments";
import { BattlePhase } from "../battle/phases/bases/battle-phase";
import { ModifierPoolType, type ModifierTier } from "../core/enums/item";
import { PartyUiMode } from "../core/enums/menus";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { phases } from "../core/phase";
import { t } from "../core/text/i18n";
import type { PlayerCritter } from "../field/player-critter";
import { type CritterHeldItemModifier, getTransferableItems } from "../items/held-item";
import { CritterModifierType, refuseOtherKind } from "../items/kinds/bases";
import { RememberMoveModifierType, TmModifierType } from "../items/kinds/training";
import { type Modifier, PersistentModifier } from "../items/modifier";
import type { ModifierType } from "../items/modifier-type";
import { type ModifierTypeOption, regenerateModifierPoolThresholds } from "../items/rolls/pools";
import { type CustomModifierSettings, getPlayerModifierTypeOptions, type RewardOptions } from "../items/rolls/rewards";
import { filterIdleGuests, filterItemMaxStacks } from "../ui/battle/party/filters";
import type { ModifierSelectUiHandler } from "../ui/rewards/modifier-select-ui-handler";
import { getShelf, RewardButton, RewardRow } from "../ui/rewards/reward-rows";
import { chooseTarget } from "./item-target";
import { canAfford, getRerollPrice, getShelves, pay } from "./prices";

const USUAL_COUNT = 3;

interface RewardTerms {
  modifierTiers?: ModifierTier[];
  custom?: CustomModifierSettings;
  isCopy?: boolean;
  isPrize?: boolean;
  isRest?: boolean;
}

/** Between two waves the player takes a reward, and buys whatever the money allows. */
export class SelectModifierPhase extends BattlePhase {
  readonly rerollCount: number;
  /** Of the offer that was rerolled: they stay while the tiers are locked. */
  readonly modifierTiers?: ModifierTier[];
  readonly customModifierSettings?: CustomModifierSettings;
  /** Shows an offer again instead of drawing one. */
  readonly isCopy: boolean;
  /** It holds more than luck, and a reroll does not. */
  readonly isPrize: boolean;
  /** Comes before the wave's battle, which has an offer of its own. */
  readonly #isRest: boolean;
  typeOptions: RewardOptions = [];

  constructor(rerollCount = 0, { modifierTiers, custom, isCopy = false, isPrize, isRest = false }: RewardTerms = {}) {
    super();
    this.rerollCount = rerollCount;
    this.modifierTiers = modifierTiers;
    this.customModifierSettings = custom;
    this.isCopy = isCopy;
    this.isPrize = isPrize ?? countGuaranteed(custom) > 0;
    this.#isRest = isRest;
  }

  override start(): void {
    const otherOffer = ask("offerInstead", {});
    if (otherOffer) {
      this.endAfter(otherOffer());
      return;
    }
    if (this.rerollCount > 0) {
      globalScene.reroll = false;
    } else if (!this.isCopy) {
      this.updateSeed();
    }
    if (!this.isCopy) {
      regenerateModifierPoolThresholds(getReceivers(), this.getPoolType(), this.rerollCount);
    }
    this.typeOptions = this.getModifierTypeOptions(this.#countOptions());
    this.#open();
  }

  updateSeed(): void {
    // A tenth wave has offered nothing: its seed serves the rest after it.
    globalScene.resetSeed(globalScene.currentBattle!.waveIndex - (this.#isRest ? 1 : 0));
  }

  isPlayer(): boolean {
    return true;
  }

  getPoolType(): ModifierPoolType {
    return ModifierPoolType.PLAYER;
  }

  #countOptions(): number {
    const count = ask("rewardCount", {}, USUAL_COUNT);
    const custom = this.customModifierSettings;
    if (!custom) {
      return count;
    }
    const guaranteed = countGuaranteed(custom);
    return custom.fillRemaining ? Math.max(count, guaranteed) : guaranteed;
  }

  getModifierTypeOptions(count: number): RewardOptions {
    const lockedTiers = globalScene.lockModifierTiers ? this.modifierTiers : undefined;
    return getPlayerModifierTypeOptions(count, getReceivers(), lockedTiers, this.customModifierSettings);
  }

  /** In money; below 0 where there are no rerolls. */
  getRerollCost(lock: boolean): number {
    return getRerollPrice(this.typeOptions, this.rerollCount, lock, this.customModifierSettings?.rerollMultiplier);
  }

  /** Offers the same once more, without a draw. */
  copy(): SelectModifierPhase {
    const settings = {
      guaranteedModifierTypeOptions: this.typeOptions,
      rerollMultiplier: this.customModifierSettings?.rerollMultiplier,
      allowLuckUpgrades: false,
    };
    return phases.create("SelectModifierPhase", this.rerollCount, {
      modifierTiers: this.modifierTiers,
      custom: settings,
      isCopy: true,
      isPrize: this.isPrize,
    });
  }

  // The reward screen

  get #screen(): ModifierSelectUiHandler {
    return globalScene.ui.handlers[UiMode.MODIFIER_SELECT] as ModifierSelectUiHandler;
  }

  /** A screen that is open already lets the player choose again. */
  #open(): void {
    void globalScene.ui.setMode(UiMode.MODIFIER_SELECT, {
      isPlayer: this.isPlayer(),
      offer: this.typeOptions,
      choose: this.modifierSelectCallback,
      rerollCost: this.getRerollCost(globalScene.lockModifierTiers),
      isPrize: this.isPrize,
      isReroll: this.rerollCount > 0 && !this.isCopy,
    });
  }

  #leave(): void {
    globalScene.ui.clearText();
    this.endAfter(globalScene.ui.setMode(UiMode.MESSAGE));
  }

  /** Does what the player chose; without a row, the player wants to leave. Answers whether the choosing is over. */
  readonly modifierSelectCallback = (rowCursor: number, cursor = 0): boolean => {
    if (rowCursor < 0 || cursor < 0) {
      this.#askToSkip();
      return false;
    }
    switch (rowCursor) {
      case RewardRow.BUTTONS:
        return this.#press(cursor);
      case RewardRow.REWARDS:
        return this.#takeReward(cursor);
      default:
        this.#buy(getShelf(getShelves(), rowCursor)[cursor]!);
        return false;
    }
  };

  #askToSkip(): void {
    const { ui } = globalScene;
    const skip = (): void => void ui.revertMode().then(() => this.#leave());
    const stay = (): void => {
      // The question covers the screen: left on the chain, it would come back in the middle of a later wave.
      ui.resetModeChain();
      this.#open();
    };
    ui.showText(t("battle:skipItemQuestion"), {
      delay: 0,
      callback: () =>
        void ui.setOverlayMode(UiMode.CONFIRM, {
          yes: skip,
          no: stay,
          startsOnNo: true,
          isYesFinal: this.typeOptions.some(Boolean),
        }),
    });
  }

  #press(button: RewardButton): boolean {
    switch (button) {
      case RewardButton.REROLL:
        return this.#reroll();
      case RewardButton.MANAGE_ITEMS:
        this.#manageItems();
        return true;
      case RewardButton.CHECK_TEAM:
        void globalScene.ui.setModeWithoutClear(UiMode.PARTY, {
          purpose: PartyUiMode.CHECK,
          choose: () => this.#open(),
        });
        return true;
      case RewardButton.LOCK_TIERS:
        this.#toggleLock();
        return false;
    }
  }

  #reroll(): boolean {
    const cost = this.getRerollCost(globalScene.lockModifierTiers);
    if (cost < 0 || !canAfford(cost)) {
      globalScene.ui.playError();
      return false;
    }
    globalScene.reroll = true;
    const tiers = this.typeOptions.flatMap((option) => option?.type.tier ?? []);
    globalScene.unshiftPhase(phases.create("SelectModifierPhase", this.rerollCount + 1, { modifierTiers: tiers }));
    this.#leave();
    pay(cost);
    return true;
  }

  #toggleLock(): void {
    const { ui } = globalScene;
    if (this.getRerollCost(globalScene.lockModifierTiers) < 0) {
      ui.playError();
      return;
    }
    globalScene.lockModifierTiers = !globalScene.lockModifierTiers;
    this.#screen.setRerollCost(this.getRerollCost(globalScene.lockModifierTiers));
    this.#screen.updateLockRaritiesText();
    this.#screen.updateRerollCostText();
    ui.playSelect();
  }

  #manageItems(): void {
    const putBack = bringWithinReach((member) => !filterIdleGuests(member), true);
    const refuse = (receiver: PlayerCritter, item?: CritterHeldItemModifier): string | null =>
      filterIdleGuests(receiver) ??
      filterItemMaxStacks(receiver, item) ??
      (item ? refuseOtherKind(receiver, item) : null);
    const transfer = (from: number, itemIndex: number, quantity?: number, to?: number): void => {
      const party = globalScene.getPlayerParty();
      const receiver = to === undefined ? undefined : party[to];
      const item = party[from] && getTransferableItems(party[from])[itemIndex];
      if (!receiver || !item || from === to) {
        putBack();
        this.#open();
      } else if (!refuse(receiver, item)) {
        globalScene.tryTransferHeldItemModifier(item, receiver, { playSound: true, quantity, itemLost: false });
      }
    };
    void globalScene.ui.setModeWithoutClear(UiMode.PARTY, {
      purpose: PartyUiMode.MODIFIER_TRANSFER,
      choose: transfer,
      refuse,
    });
  }

  // Rewards and wares

  #takeReward(cursor: number): boolean {
    const option = this.typeOptions[cursor];
    if (option) {
      this.#use(option.type);
    } else if (this.typeOptions.length === 0) {
      this.#leave();
    } else {
      globalScene.ui.playError();
      return false;
    }
    return true;
  }

  #buy({ type, cost }: ModifierTypeOption): void {
    if (canAfford(cost)) {
      globalScene.ui.playSelect();
      this.#use(type, cost);
    } else {
      globalScene.ui.playError();
    }
  }

  /** Without a cost it is the reward, and the choosing is over. */
  #use(type: ModifierType, cost?: number): void {
    this.#give(type, cost).catch((error: unknown) => {
      console.error(`Failed to give ${type.name}`, error);
      if (cost === undefined) {
        this.#leave();
      }
    });
  }

  async #give(type: ModifierType, cost?: number): Promise<void> {
    if (!(type instanceof CritterModifierType)) {
      await this.#apply(type, type.newModifier(), false, cost);
      return;
    }
    const target = await chooseTarget(type);
    if (target) {
      await globalScene.ui.returnTo(UiMode.MODIFIER_SELECT);
      // Whoever comes back from the party has seen the wares, and may buy the next at once.
      globalScene.ui.gate.look();
      await this.#apply(type, type.newModifier(...target), true, cost);
    } else {
      this.#open();
    }
  }

  async #apply(type: ModifierType, modifier: Modifier | null, playSound: boolean, cost?: number): Promise<void> {
    const isMemory = type instanceof RememberMoveModifierType;
    if (cost !== undefined && !isMemory) {
      this.#sell(modifier, playSound, cost);
      return;
    }
    globalScene.addModifier(modifier, { playSound, cost });
    if (isMemory || type instanceof TmModifierType) {
      // The lesson comes first. Unless a free one is learned, the player may choose again.
      globalScene.unshiftPhase(this.copy());
      this.#leave();
    } else {
      await tell("rewardTaken", { type });
      this.#leave();
    }
  }

  /** Nobody pays for what has no effect. */
  #sell(modifier: Modifier | null, playSound: boolean, cost: number): void {
    const isTaken =
      hasRoomFor(modifier) &&
      (globalScene.addModifier(modifier, { playSound, cost }) || modifier instanceof PersistentModifier);
    if (isTaken) {
      pay(cost);
      this.#screen.updateCostText();
    } else {
      globalScene.ui.playError();
      globalScene.ui.showText(t("partyUiHandler:anyEffect"));
    }
  }
}
phases.register("SelectModifierPhase", SelectModifierPhase);

const countGuaranteed = (custom: CustomModifierSettings = {}): number =>
  [custom.guaranteedModifierTiers, custom.guaranteedModifierTypeOptions, custom.guaranteedModifierTypeFuncs].flatMap(
    (guaranteed: unknown[] = []) => guaranteed,
  ).length;

/** Nothing is offered for whoever was only called in. */
const getReceivers = (): PlayerCritter[] => globalScene.getPlayerParty().filter((member) => !filterIdleGuests(member));

/** A stack that is full would turn into a handful of balls. */
function hasRoomFor(modifier: Modifier | null): boolean {
  if (!(modifier instanceof PersistentModifier)) {
    return true;
  }
  const owned = globalScene.findModifier((other) => modifier.match(other));
  return !owned || owned.getStackCount() + modifier.getStackCount() <= owned.getMaxStackCount();
}

declare module "../core/phase" {
  interface PhaseClasses {
    SelectModifierPhase: typeof SelectModifierPhase;
  }
}
