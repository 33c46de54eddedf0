import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { t } from "../../../core/text/i18n";
import { registerScreen } from "../../../ui/screens";
import {
  chancePercent,
  HELD_SYNTHESIS_SIZE,
  planSynthesis,
  type SynthesisBox,
  synthesisEntries,
  type SynthesisEntry,
  type SynthesisPlan,
  synthesizeHeldItems,
} from "../../items/synthesis";
import { refused } from "../../result";
import { type EryouHeldTierKey, eryouHeldTierKeys, eryouHeldTierLabel } from "../../rewards/held-pools";
import { EryouButton } from "../kit/button";
import { eryouTapZone, eryouWindow } from "../kit/frames";
import type { EryouListRow } from "../kit/list";
import { EryouTextSize, goldIf } from "../kit/text";
import type { WayBack } from "../screen";
import { CounterScreen } from "./counter-screen";

interface Row extends EryouListRow {
  /** By which the cursor finds it again when rows have come or gone. */
  key?: string;
  run?(): void;
  /** What it says when it is disabled. */
  reason?: string;
}

const { WINDOW, SUMMARY_GOLD, SUMMARY_GRAY, SUMMARY_RED } = TextStyle;
const { body, small, tiny } = EryouTextSize;

const SIZE = HELD_SYNTHESIS_SIZE;
const LEFT = 120;

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/heldSynthesis:${key}`, values);

const emptyBox = (): (SynthesisEntry | null)[] => Array.from({ length: SIZE }, () => null);

const iconOf = ({ iconFrame }: SynthesisEntry): Row["icon"] =>
  iconFrame ? { key: "items", frame: iconFrame } : undefined;

/** Five held items go into a box, and one comes out. Until then they stay in the stock. */
export class EryouHeldSynthesisUiHandler extends CounterScreen {
  #box = emptyBox();
  /** Only a synthesis changes the stock while the screen is open. */
  #entries: SynthesisEntry[] = [];
  #rows: Row[] = [];

  setup(): void {
    const windows = [eryouWindow(0, 22, 114, 158), eryouWindow(114, 22, 206, 141), eryouWindow(114, 163, 206, 17)];
    this.build("eryou-held-synthesis", 148, windows);
  }

  override show(request: WayBack): boolean {
    this.#takeStock();
    this.#rows = [];
    this.list.setRows([]);
    return super.show(request);
  }

  /** The five are gone. */
  override isFinal(button: Button): boolean {
    const row = this.#rows[this.list.getCursor()];
    return button === Button.ACTION && row?.key === "synthesize" && !!row.enabled;
  }

  #takeStock(): void {
    this.#box = emptyBox();
    this.#entries = synthesisEntries(this.data);
  }

  get #ids(): SynthesisBox {
    return this.#box.map((entry) => entry?.id ?? null);
  }

  protected confirmRow(index: number): void {
    const { enabled, run, reason } = this.#rows[index]!;
    if (enabled !== false) {
      run?.();
    } else if (reason) {
      this.settle(refused(reason));
    }
  }

  #putIn(entry: SynthesisEntry): void {
    const place = this.#box.indexOf(null);
    if (place === -1) {
      this.settle(refused(say("message.full")));
      return;
    }
    this.#box[place] = entry;
    this.answer("");
  }

  #takeOut(place: number): void {
    const { label } = this.#box[place]!;
    this.#box[place] = null;
    this.answer(say("message.takenOut", { label }));
  }

  #clearBox(): void {
    this.#box = emptyBox();
    this.answer(say("message.cleared"));
  }

  #runSynthesis(): void {
    const result = synthesizeHeldItems(this.data, this.#ids);
    if (result.ok) {
      this.#takeStock();
      // A tap too many would write its refusal over the result.
      this.changePage();
    }
    this.settle(result);
  }

  protected render(): void {
    const plan = planSynthesis(this.#ids);
    const total = this.#entries.reduce((sum, { stock }) => sum + stock, 0);
    this.titleBand.write(say("title"), say("total", { n: total }), 96);
    const cursor = this.list.getCursor();
    const key = this.#rows[cursor]?.key;
    this.#rows = this.#buildRows(plan);
    const moved = key ? this.#rows.findIndex((row) => row.key === key) : -1;
    this.list.setRows(this.#rows, moved === -1 ? cursor : moved);
    this.panel.wipe();
    this.#box.forEach((entry, place) => this.#drawPlace(entry, place, plan));
    this.#drawPlan(plan);
    this.#drawFooter(plan);
  }

  #buildRows(plan: SynthesisPlan): Row[] {
    const n = plan.materials.length;
    const chances = percentsOf(plan);
    return [
      {
        key: "synthesize",
        label: say("synthesize"),
        state: plan.reason || say(chances.up > 0 ? "rows.up" : "rows.same", chances),
        stateStyle: goldIf(plan.ready),
        enabled: plan.ready,
        reason: plan.reason,
        run: () => this.#runSynthesis(),
      },
      {
        key: "clear",
        label: say("rows.clear"),
        state: n > 0 ? say("pieces", { n }) : say("empty"),
        enabled: n > 0,
        reason: say("message.unavailable"),
        run: () => this.#clearBox(),
      },
      { kind: "header", label: say("box", { n, size: SIZE }) },
      ...this.#box.map((entry, place) => this.#placeRow(entry, place)),
      ...eryouHeldTierKeys.toReversed().flatMap((level) => this.#tierRows(level)),
      ...this.#unusableRows(),
      { kind: "gap", label: "" },
      { key: "back", label: say("rows.back"), run: () => this.close() },
    ];
  }

  #placeRow(entry: SynthesisEntry | null, place: number): Row {
    const key = `slot-${place}`;
    const label = say("rows.slot", { number: place + 1, label: entry?.label ?? say("empty") });
    return entry
      ? { key, label, state: eryouHeldTierLabel(entry.level!), icon: iconOf(entry), run: () => this.#takeOut(place) }
      : { key, label, state: say("rows.emptySlot"), enabled: false, reason: say("message.emptySlot") };
  }

  #tierRows(level: EryouHeldTierKey): Row[] {
    const entries = this.#entries.filter((entry) => entry.level === level);
    const n = entries.reduce((sum, { available }) => sum + available, 0);
    const header: Row = { kind: "header", label: say("rows.stock", { tier: eryouHeldTierLabel(level), n }) };
    return entries.length > 0 ? [header, ...entries.map((entry) => this.#stockRow(entry))] : [];
  }

  #stockRow(entry: SynthesisEntry): Row {
    const { id, label, available } = entry;
    const placed = this.#box.filter((other) => other === entry).length;
    const rest = available - placed;
    const state = available === 0 ? "rows.carried" : placed > 0 ? "rows.placed" : "rows.available";
    return {
      key: `item-${id}`,
      label,
      icon: iconOf(entry),
      state: say(state, { placed, rest, n: available }),
      enabled: rest > 0,
      reason: available === 0 ? say("message.carried") : say("message.allPlaced", { label }),
      run: () => this.#putIn(entry),
    };
  }

  #unusableRows(): Row[] {
    if (this.#entries.length === 0) {
      return [
        { label: say("rows.none"), state: say("rows.noneState"), enabled: false, reason: say("message.noStock") },
      ];
    }
    const rows = this.#entries
      .filter(({ level }) => !level)
      .map(({ id, label, stock }) => ({
        key: `item-${id}`,
        label,
        state: say("pieces", { n: stock }),
        enabled: false,
      }));
    return rows.length > 0 ? [{ kind: "header", label: say("rows.others") }, ...rows] : [];
  }

  #drawPlace(entry: SynthesisEntry | null, place: number, { targetLevel }: SynthesisPlan): void {
    const { panel } = this;
    const x = LEFT + 39.5 * place;
    panel.put(eryouWindow(x, 26, 36, 34));
    if (!entry) {
      panel.text(x + 18, 43, say("empty"), { style: SUMMARY_GRAY, size: small }).setOrigin(0.5);
      return;
    }
    const takeOut = this.onTap(() => this.#takeOut(place));
    panel.itemIcon(x + 10, 30, entry.iconFrame);
    panel
      .text(x + 18, 47, entry.label, { style: goldIf(entry.level === targetLevel), size: tiny, width: 30 })
      .setOrigin(0.5, 0);
    panel.put(eryouTapZone(x, 26, 36, 34, takeOut));
  }

  #drawPlan(plan: SynthesisPlan): void {
    const { panel } = this;
    const { targetLevel, fallbackLevel } = plan;
    const upgradeChance = plan.missing === 0 ? plan.upgradeChance : 0;
    panel.text(LEFT, 63, say("box", { n: plan.materials.length, size: SIZE }));
    if (targetLevel) {
      const target = say("plan.target", { tier: eryouHeldTierLabel(targetLevel) });
      panel.text(314, 63, target, { style: SUMMARY_GOLD, size: small, width: 0 }).setOrigin(1, 0);
    }
    panel.text(LEFT, 73, upgradeLine(plan), { style: goldIf(upgradeChance > 0), size: body });
    panel.bar(LEFT, 84, 194, upgradeChance, "need");
    const words = { ...percentsOf(plan), tier: fallbackLevel && eryouHeldTierLabel(fallbackLevel) };
    const outlook = plan.reason || say(fallbackLevel ? "plan.same" : "plan.sameAtBottom", words);
    panel.text(LEFT, 92, outlook, { style: plan.ready ? WINDOW : SUMMARY_RED, size: tiny });
    panel.text(LEFT, 102, say("plan.chances"), { style: SUMMARY_GRAY, size: tiny });
    panel.text(LEFT, 112, say("plan.penalty"), { style: SUMMARY_GRAY, size: tiny });
  }

  #drawFooter({ ready, materials }: SynthesisPlan): void {
    const { panel } = this;
    const synthesize = this.onTap(() => this.#runSynthesis());
    const clear = this.onTap(() => this.#clearBox());
    panel.put(new EryouButton([LEFT, 124, 96, 17], say("synthesize"), synthesize)).setEnabled(ready);
    // Far from the other, which asks nothing: a finger that misses it a little must not spend five items.
    panel.put(new EryouButton([254, 124, 60, 17], say("clear"), clear)).setEnabled(materials.length > 0);
    if (this.message) {
      panel.put(eryouWindow(117, 143, 200, 16));
      panel.text(122, 151, this.message, { style: SUMMARY_GOLD, size: small, width: 190 }).setOrigin(0, 0.5);
    }
    panel.text(LEFT, 167.5, say("hint"), { size: tiny });
  }
}
registerScreen(UiMode.ERYOU_HELD_SYNTHESIS, () => new EryouHeldSynthesisUiHandler(UiMode.ERYOU_HELD_SYNTHESIS), {
  menuButton: "leaves",
});

function percentsOf({ upgradeChance, sameLevelChance }: SynthesisPlan): { up: number; same: number } {
  return { up: chancePercent(upgradeChance), same: chancePercent(sameLevelChance) };
}

function upgradeLine({ targetLevel, upgradeLevel, upgradeChance, missing }: SynthesisPlan): string {
  if (upgradeLevel && missing === 0) {
    return say("plan.up", { up: chancePercent(upgradeChance), tier: eryouHeldTierLabel(upgradeLevel) });
  }
  return say(targetLevel && !upgradeLevel ? "plan.atTop" : "plan.upUnknown");
}

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_HELD_SYNTHESIS]: WayBack;
  }
}
