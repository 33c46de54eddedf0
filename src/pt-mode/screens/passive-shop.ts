/*
 * Sells abilities as passives: the offers come from `gameData.ptShop`, which is not tied to a
 * species, while the purchase is written to the selected species' preferences as `ptPassive`. A
 * missing `ptPassive` or -1 means that the species' own passive is in force, and a restore goes
 * back to that. Actions resolve to whether the passive changed; a falsy answer opens the list
 * again with the cursor on the row just used.
 */
import { allAbilities } from "../../abilities/ability";
import type { AbilityId } from "../../core/enums/ability-id";
import { PassiveAttr } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { getAbilityTierInfo, isOfUseTo } from "../../pt/ability-tiers";
import type { PtShopOffer } from "../../pt/records";
import { ensurePtShopUpToDate, getCurrentPtShopRefreshCost, PITY_THRESHOLD, tryRefreshPtShop } from "../../pt/shop";
import type { StarterSelectUiHandler as Screen } from "../../ui/run/starters/starter-select-ui-handler";
import { Counter } from "./counter";

const RESTORE_PRICE = 200_000;
/**
 * Positions in the list built below, where row 0 is the balance. They must follow the order of
 * `rows`, or the cursor comes back to the wrong one.
 */
const [REFRESH_ROW, RESTORE_ROW, FIRST_OFFER_ROW] = [1, 2, 3];
/**
 * The keys must match the `tier` text of an ability exactly. A tier that is not listed gets no
 * tag.
 */
const TIER_TAGS: Record<string, string | undefined> = { 传说: "ptTagLegendary", 史诗: "ptTagEpic", 稀有: "ptTagRare" };

const nameOf = (ability: AbilityId): string => allAbilities[ability]?.name ?? "";

/** The day's abilities, one of which becomes the selected species' passive in all runs to come. */
export function openStarterPtShop(screen: Screen, cursor = FIRST_OFFER_ROW): void {
  const { gameData } = globalScene;
  // Has to come before the offers are read, or the list could show a stock that is out of date.
  ensurePtShopUpToDate(gameData);
  const counter = new Counter(screen);
  const { offers, weeklyUpPassive: featured, pityCounter: pity = 0 } = gameData.ptShop;
  /** The shop stays open unless the passive has changed. */
  const deal = (label: string, row: number, act: () => Promise<boolean | void>) =>
    counter.row(label, async () => (await act()) || openStarterPtShop(screen, row));
  const labelOf = ({ abilityId, price }: PtShopOffer): string => {
    // The featured ability shows only its own tag, whatever its tier.
    const tag = abilityId === featured ? "ptTagUp" : TIER_TAGS[getAbilityTierInfo(abilityId).tier];
    return (tag ? counter.text(tag) : "") + counter.text("ptOffer", { abilityName: nameOf(abilityId), price });
  };

  // Pity is left out at 0. The number left is the threshold plus one, less the pity, and at least
  // 1: with a threshold of 10, a pity of 3 would leave 8.
  const title = [
    counter.text("ptShopTitle"),
    pity > 0 &&
      counter.text("ptPity", { pity, threshold: PITY_THRESHOLD, left: Math.max(PITY_THRESHOLD + 1 - pity, 1) }),
  ];
  const header = `${title.filter(Boolean).join("  ")}\n${counter.text("ptUp", { abilityName: nameOf(featured!) })}`;
  const price = getCurrentPtShopRefreshCost(gameData);
  const rows = [
    counter.note("ptBalance"),
    deal(counter.text("ptRefresh", { price }), REFRESH_ROW, () => refresh(counter, price)),
    deal(counter.text("ptRestorePassive", { price: RESTORE_PRICE }), RESTORE_ROW, () => restore(counter)),
    ...offers.map((offer, i) => deal(labelOf(offer), FIRST_OFFER_ROW + i, () => buy(counter, offer))),
  ];
  counter.list(header, rows, cursor);
}

async function refresh(counter: Counter, price: number): Promise<void> {
  // `tryRefreshPtShop` takes the place of the usual payment, so `price` only serves the question
  // and the message of a refusal. Its answer decides whether the refresh is saved and announced.
  if (await counter.charge("ptRefreshConfirm", price, {}, () => tryRefreshPtShop(globalScene.gameData))) {
    counter.handOver();
    await counter.tell("ptRefreshOk");
  }
}

const hasOwnPassive = ({ preferences }: Counter): boolean => (preferences.ptPassive ?? -1) === -1;
/**
 * Depends on the form selected on the screen, so two forms of a species may name different
 * passives.
 */
const getOwn = ({ species, screen }: Counter): AbilityId => species.getPassiveAbility(screen.selected!.formIndex);
const nameOfOwn = (counter: Counter): string => nameOf(getOwn(counter));

async function restore(counter: Counter): Promise<boolean> {
  // Checked before the charge: the species' own passive can't be bought back while it is in force.
  if (hasOwnPassive(counter)) {
    await counter.tell("ptRestoreNone");
    return false;
  }
  const abilityName = nameOfOwn(counter);
  const isPaid = await counter.charge("ptRestoreConfirm", RESTORE_PRICE, { abilityName });
  if (isPaid) {
    counter.handOver({ ptPassive: undefined });
    await counter.tell("ptRestoreOk", { abilityName });
  }
  return isPaid;
}

/** Where passives are sold, one service brings everybody's. */
function isLocked({ species }: Counter): boolean {
  // In a mode that sells passives, the pending service decides and the species' own unlock is not
  // looked at. Elsewhere the species' unlock bit decides. A locked passive only adds a warning to
  // the question; it can still be bought.
  const { gameData, gameMode, run } = globalScene;
  return gameMode.sellsPassives
    ? !run.ptStart.ptSoudachePendingPassiveService
    : !(gameData.starterData[species.speciesId]!.passiveAttr & PassiveAttr.UNLOCKED);
}

async function buy(counter: Counter, { abilityId, price }: PtShopOffer): Promise<boolean> {
  // What is in force now, own or bought, so that buying the same ability again is refused in both
  // cases.
  const present = hasOwnPassive(counter) ? getOwn(counter) : counter.preferences.ptPassive;
  if (present === abilityId || !isOfUseTo(counter.species.speciesId, abilityId)) {
    await counter.tell("anyEffect");
    return false;
  }
  const abilityName = nameOf(abilityId);
  // The price of going back is told only when the own passive is about to be replaced. Whoever
  // already has a bought one has been through that step.
  const notes = [
    allAbilities[abilityId]!.description,
    hasOwnPassive(counter) && counter.text("ptReplaces", { name: nameOfOwn(counter), price: RESTORE_PRICE }),
    isLocked(counter) && counter.text("ptPassiveLockedWarn"),
  ]
    .filter(Boolean)
    .join("\n");
  const isPaid = await counter.charge("ptPurchaseConfirm", price, { abilityName, notes });
  if (isPaid) {
    const shop = globalScene.gameData.ptShop;
    // The sold offer leaves the shared list, so it is gone for other species too. This comes
    // before `handOver`, so that the save includes it.
    shop.offers = shop.offers.filter((offer) => offer.abilityId !== abilityId);
    counter.handOver({ ptPassive: abilityId });
    await counter.tell("ptPurchased", { abilityName });
  }
  return isPaid;
}
