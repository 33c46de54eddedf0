/*
 * Refuses a party with a used-up member or a balance that is too low, and otherwise asks for the
 * last yes. On a yes, `startPtSoudacheRun` sets up the run's state first, and then the screen
 * hands the party over.
 */
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { UNLIMITED_USES } from "../../pt/records";
import { getRemainingUses } from "../../ui/run/starters/costs";
import type { StarterSelectUiHandler as Screen } from "../../ui/run/starters/starter-select-ui-handler";
import { askYesNo } from "../questions";
import { startPtSoudacheRun, TICKET_PRICE } from "../start";

/** The starter screen's last word before a PT run. It only checks and asks: the choice of a slot pays. */
export async function handlePtSoudacheStart(screen: Screen): Promise<void> {
  const { gameData } = globalScene;
  const pending = globalScene.run.ptStart.ptSoudachePendingSpent;
  const { party } = screen;
  // The shop's purchases are still unpaid, so the balance must cover both: a ticket of 300 with
  // 1500 pending needs 1800.
  const total = TICKET_PRICE + pending;
  const say = (key: string, values?: object): string =>
    t(`ptMode:ticket.${key}`, { ticket: TICKET_PRICE, pending, total, balance: gameData.pt, ...values });

  const usedUp = party.species.find((species) => getRemainingUses(species) === 0);
  // A used-up member is reported ahead of the price, since no balance would help.
  if (usedUp || gameData.pt < total) {
    const shop = pending > 0 ? say("shopPart") : "";
    screen.showNotice(usedUp ? say("usedUp", { name: usedUp.name }) : say("tooDear", { shop }));
    return;
  }
  // Members with unlimited uses spend none. If all are like that, the question carries no note and
  // the list passed on is empty.
  const limited = party.species.filter((species) => getRemainingUses(species) !== UNLIMITED_USES);
  const notes = limited.length > 0 ? say("uses", { count: limited.length }) : undefined;
  // Passives come only as a service here.
  const starters = party.toRecords(screen.preferences, screen.mirevaxSpecies);
  starters.forEach((starter) => (starter.passive = false));
  if (await askYesNo(say(pending > 0 ? "askWithShop" : "ask"), { notes, isYesFinal: true })) {
    // Uses are counted by root species, so an evolved member spends those of its root.
    startPtSoudacheRun(limited.map((species) => species.getRootSpeciesId()));
    screen.handOver(starters);
  }
}
