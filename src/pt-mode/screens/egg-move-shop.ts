/*
 * Lists what a species can buy for its egg moves: a paid roll stores offers, and picking one leads
 * to a list of slots, a question and an overwritten slot. The offers and the number of refreshes
 * live in the species' preferences, so the list is built afresh from them at every opening.
 * Actions resolve to whether the egg moves changed; a falsy answer opens the list again. A paid
 * action charges first, then changes the data, then calls `handOver`, so that the save holds both.
 */
import type { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { speciesEggMoves } from "../../data/starters/egg-moves";
import { allMoves } from "../../moves/all-moves";
import * as shop from "../../pt/egg-move-shop";
import type { EggMoveShopState } from "../../pt/records";
import type { StarterSelectUiHandler as Screen } from "../../ui/run/starters/starter-select-ui-handler";
import { Counter } from "./counter";

const UNLOCK_PRICE = 200_000;
/**
 * Also quoted in the slot question, as the price of getting a species' own move back.
 */
const RESTORE_PRICE = 500_000;
const [REFUSAL_MS, SUCCESS_MS] = [1400, 1600];

const nameOf = (move?: MoveId): string => (move ? (allMoves[move]?.name ?? "") : "");
/**
 * The stored state is spread over the defaults, so a species that has never rolled has no offers
 * and a count of 0.
 */
const stateOf = ({ preferences }: Counter): EggMoveShopState => ({
  offers: [],
  refreshCount: 0,
  ...preferences.eggMoveShop,
});
const starterOf = ({ species }: Counter) => globalScene.gameData.starterData[species.speciesId];
/**
 * One bit per slot, counted from zero: `eggMoves` of 5 (binary 101) has slots 0 and 2 unlocked and
 * slot 1 locked. Missing starter data counts as locked.
 */
const isUnlocked = (counter: Counter, slot: number): boolean => !!((starterOf(counter)?.eggMoves ?? 0) & (1 << slot));

/** A roll brings three moves, and one of them may take the place of an egg move of the selected species. */
export function openStarterEggMoveShop(screen: Screen): void {
  const counter = new Counter(screen);
  const { offers, refreshCount } = stateOf(counter);
  // Worked out once per opening, so the label, the hint and the charge all name the same sum.
  const price = shop.getEggMoveShopRefreshCost(refreshCount);
  /** The shop stays open unless the egg moves have changed. */
  const deal = (key: string, cost: number, act: (counter: Counter, price: number) => Promise<boolean | void>) =>
    counter.row(
      counter.text(key, { price: cost }),
      async () => (await act(counter, cost)) || openStarterEggMoveShop(screen),
    );

  const replaced = starterOf(counter)?.eggMoveOverride ? ` ${counter.text("ptEggShopReplaced")}` : "";
  const hint = counter.text(offers.length > 0 ? "ptEggShopHasOffers" : "ptEggShopEmpty", {
    price,
    count: shop.EGG_MOVE_OFFERS,
  });
  // Not made with `deal`: the slot list has its own way back, and `deal` would open the shop again
  // on top of it.
  const moves = offers.map((move, i) =>
    counter.row(`${i + 1}. ${nameOf(move)}`, () => openEggMoveSlotSelect(counter, move)),
  );
  const rows = [
    counter.note("ptBalance"),
    ...(moves.length > 0 ? moves : [counter.note("ptEggNoOffers")]),
    deal("ptEggRefresh", price, roll),
    deal("ptEggUnlockAll", UNLOCK_PRICE, unlockAll),
    deal("ptEggRestore", RESTORE_PRICE, restore),
  ];
  // Row 0 is the balance. With offers the cursor starts on the first of them, row 1; without, row
  // 1 is only a note, so it starts on the refresh in row 2.
  counter.list(`${counter.text("ptEggShopTitle")}${replaced}\n${hint}`, rows, moves.length > 0 ? 1 : 2);
}

/**
 * Resolves to nothing even when paid, so `deal` opens the shop again, now with the new offers and
 * the next price.
 */
async function roll(counter: Counter, price: number): Promise<void> {
  if (await counter.charge("ptEggRefreshConfirm", price, { count: shop.EGG_MOVE_OFFERS })) {
    // The raised count is stored along with the offers, since the price of the next roll is
    // computed from it.
    const refreshCount = stateOf(counter).refreshCount + 1;
    counter.handOver({ eggMoveShop: { offers: shop.rollEggMoveShopOffers(), refreshCount } });
    await counter.tell("ptEggRefreshOk");
  }
}

async function unlockAll(counter: Counter, price: number): Promise<boolean> {
  // A full set is turned away before the charge, so nothing is paid for no gain.
  if (starterOf(counter)?.eggMoves === shop.ALL_EGG_MOVES) {
    await counter.tell("ptEggUnlockAllNone");
    return false;
  }
  const isPaid = await counter.charge("ptEggUnlockAllConfirm", price);
  if (isPaid) {
    shop.unlockAllEggMoves(globalScene.gameData, counter.species.speciesId);
    counter.handOver();
    await counter.tell("ptEggUnlockAllOk");
  }
  return isPaid;
}

async function restore(counter: Counter, price: number): Promise<boolean> {
  // The override is what a restore removes; without one there is nothing to sell.
  if (!starterOf(counter)?.eggMoveOverride) {
    await counter.tell("ptEggRestoreNone");
    return false;
  }
  const { speciesId } = counter.species;
  // The names come from the species' own table, not from the moves now in effect, because these
  // are what the player gets back.
  const moveNames = (speciesEggMoves[speciesId] ?? []).map(nameOf).join(counter.text("ptListSeparator"));
  const isPaid = await counter.charge("ptEggRestoreConfirm", price, { moveNames });
  if (isPaid) {
    shop.restoreEggMoveOverride(globalScene.gameData, speciesId);
    counter.handOver();
    await counter.tell("ptEggRestoreOk");
  }
  return isPaid;
}

async function openEggMoveSlotSelect(counter: Counter, move: MoveId): Promise<void> {
  const back = (): void => openStarterEggMoveShop(counter.screen);
  // Indexed by slot, and handed on to the question so that both steps speak of the same moves.
  const moves = globalScene.gameData.getEffectiveEggMoves(counter.species.speciesId);
  if (moves.length === 0) {
    await counter.tell("ptEggNoSlots", {}, REFUSAL_MS);
    return back();
  }
  const rows = shop.EGG_MOVE_SLOTS.map((slot) => {
    // An empty slot is labelled as empty whether or not it is unlocked; the lock only matters for
    // the label of a filled one.
    const filled = isUnlocked(counter, slot) ? "ptEggSlotLabel" : "ptEggSlotLabelLocked";
    const key = moves[slot] ? filled : "ptEggSlotLabelEmpty";
    // A refusal or a no returns to this list with the same offer still in hand. Only a written
    // slot leaves it closed.
    const choose = async () =>
      (await promptEggMoveSlotReplace(counter, move, slot, moves)) || openEggMoveSlotSelect(counter, move);
    return counter.row(counter.text(key, { slot: slot + 1, moveName: nameOf(moves[slot]) }), choose);
  });
  const header = counter.text("ptEggChooseSlot", { moveName: nameOf(move) });
  counter.list(header, rows, 0, counter.row(counter.text("ptEggBackToShop"), back));
}

/** Answers whether the slot was written. That is free, but uses the roll up. */
async function promptEggMoveSlotReplace(
  counter: Counter,
  move: MoveId,
  slot: number,
  moves: MoveId[],
): Promise<boolean> {
  // Slots are shown from one but stored from zero: `slot` 0 reads as 1 in the texts.
  const values = { slot: slot + 1, moveName: nameOf(move), oldMoveName: nameOf(moves[slot]) };
  if (moves[slot] === move) {
    await counter.tell("ptEggSameSlot", values, REFUSAL_MS);
    return false;
  }
  // The other slots that already hold the move: held at indexes 0 and 2, it gives 1 and 3. The
  // chosen slot can't be among them after the check above. With no match the text is empty and its
  // note drops out.
  const slots = moves.flatMap((held, i) => (held === move ? i + 1 : [])).join(counter.text("ptListSeparator"));
  // The restore price is mentioned only while the slot still holds the species' own move, since a
  // restore would not bring back an earlier replacement.
  const notes = [
    allMoves[move]!.effect,
    moves[slot] === speciesEggMoves[counter.species.speciesId]?.[slot] &&
      counter.text("ptReplaces", { name: values.oldMoveName, price: RESTORE_PRICE }),
    slots && counter.text("ptEggDuplicateWarn", { slots }),
    !isUnlocked(counter, slot) && counter.text("ptEggSlotLockedWarn"),
  ];
  // A no stops before the write. If the write itself answers false, the offers are kept.
  const isWritten =
    (await counter.confirm("ptEggApplyConfirm", values, notes.filter(Boolean).join("\n"))) &&
    shop.applyEggMoveSlotOverride(globalScene.gameData, counter.species.speciesId, slot, move);
  if (isWritten) {
    // Drops all the offers, not just the chosen one, but keeps `refreshCount`, so a free
    // replacement does not reset the price of rolling.
    counter.handOver({ eggMoveShop: { ...stateOf(counter), offers: [] } });
    await counter.tell("ptEggApplyOk", values, SUCCESS_MS);
  }
  return isWritten;
}
