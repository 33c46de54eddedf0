import { getCatcherExperience } from "../../battle/phases/capture/capture-chances";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { makeModifierType } from "../../items/give";
import type { PtStart } from "../../run/pt-start";
import type { OptionSelectItem } from "../../ui/options/option-select-item";
import { askYesNo, PURCHASE, tell } from "../questions";
import { PASSIVE_SERVICE_PRICE, PT_STOCK, type StockItem } from "../stock";

const [REFUSAL_MS, SUCCESS_MS] = [1500, 800];
/** Eight rows reach a little way into the message box. */
const LIST = { maxOptions: 8, yOffset: 12 };

/** A row of the shop, with what choosing it leads to. */
interface Row extends Pick<OptionSelectItem, "label" | "style" | "skip"> {
  /** What the ware does. */
  description?: string;
  deal?: () => Promise<void>;
  isRefused?: boolean;
}

const say = (key: string, values?: Record<string, unknown>): string => t(`ptMode:shop.${key}`, values);
const heading = (label: string): Row => ({ label, style: TextStyle.SETTINGS_LABEL, skip: true });
const getStart = (): PtStart => globalScene.run.ptStart;
const getAvailablePt = (): number => Math.max(globalScene.gameData.pt - getStart().ptSoudachePendingSpent, 0);

/** Sells what a PT run begins with. Everything is only put on the bill, which the run's start pays. */
export class PtSoudacheShopPhase extends Phase {
  override start(): void {
    void globalScene.ui.setMode(UiMode.MESSAGE).then(() => this.showShop());
  }

  showShop(startCursor = 0): void {
    const { ui, gameData } = globalScene;
    const pending = getStart().ptSoudachePendingSpent;
    const rows: Row[] = [
      {
        label: say("balance", { pt: gameData.pt, available: getAvailablePt(), pending }),
        style: TextStyle.SUMMARY_GOLD,
      },
      heading(say("services")),
      getServiceRow(),
      ...Object.entries(PT_STOCK).flatMap(([tier, items]) => [
        heading(say(`tiers.${tier}`)),
        ...items.filter(isOfUse).map(getItemRow),
      ]),
      heading("-".repeat(16)),
    ];
    const choices = rows.filter(({ skip }) => !skip);
    const title = t("partyUiHandler:ptSoudacheShopTitle", { pt: gameData.pt });
    const announce = (text = title): void => ui.showText(text, { delay: 0 });
    const options: OptionSelectItem[] = rows.map((row) => ({
      ...row,
      keepOpen: true,
      onHover: () => announce(row.description),
      handler: () => {
        if (row.deal) {
          void ui
            .setMode(UiMode.MESSAGE)
            .then(row.deal)
            .then(() => this.showShop(choices.indexOf(row)));
        }
        return !row.isRefused;
      },
    }));
    options.push({ label: say("close"), onHover: () => announce(), handler: () => this.#close() });
    void ui.setMode(UiMode.OPTION_SELECT, { ...LIST, options, startCursor, supportHover: true });
  }

  #close(): true {
    const { ui } = globalScene;
    ui.clearText();
    this.endAfter(ui.setMode(UiMode.MESSAGE));
    return true;
  }
}
phases.register("PtSoudacheShopPhase", PtSoudacheShopPhase);

function getServiceRow(): Row {
  if (getStart().ptSoudachePendingPassiveService || globalScene.ptSoudachePassiveEnabled) {
    return { label: `  ${say("serviceBought")}`, style: TextStyle.SUMMARY_GRAY };
  }
  const price = PASSIVE_SERVICE_PRICE;
  const deal = async (): Promise<void> => {
    if ((await askYesNo(say("serviceAsk", { price }), PURCHASE)) && (await putOnBill(price))) {
      getStart().ptSoudachePendingPassiveService = true;
      await tell(say("serviceDone"), SUCCESS_MS);
    }
  };
  return { label: `  ${say("service", { price })}`, deal };
}

const isOfUse = ([key]: StockItem): boolean => key !== "CATCHING_CHARM" || getCatcherExperience() > 0;

function getItemRow([key, price, most]: StockItem): Row {
  const bought = getStart().ptSoudachePendingStartingItems;
  const count = bought[key] ?? 0;
  const type = makeModifierType(key, [])!;
  const { name } = type;
  const description = type.getDescription();
  const label = `  ${name} - ${price} PT${count > 0 ? ` (${count}/${most})` : ""}`;
  if (count >= most) {
    const deal = (): Promise<void> => tell(say("atLimit", { name }), REFUSAL_MS);
    return { label: `${label} ${say("soldOut")}`, style: TextStyle.SUMMARY_GRAY, description, deal, isRefused: true };
  }
  const handlePurchase = async (): Promise<void> => {
    if ((await askYesNo(say("ask", { name, price }), PURCHASE)) && (await putOnBill(price))) {
      bought[key] = count + 1;
      await tell(say("done", { name }), SUCCESS_MS);
    }
  };
  return { label, description, deal: handlePurchase };
}

/** Answers whether the PT that are still free cover it. */
async function putOnBill(price: number): Promise<boolean> {
  if (getAvailablePt() < price) {
    globalScene.ui.playError();
    await tell(t("partyUiHandler:ptInsufficient", { price }), REFUSAL_MS);
    return false;
  }
  getStart().ptSoudachePendingSpent += price;
  globalScene.playSound("se/buy");
  return true;
}

declare module "../../core/phase" {
  interface PhaseClasses {
    PtSoudacheShopPhase: typeof PtSoudacheShopPhase;
  }
}
