import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { getNatureName } from "../../../core/rules/natures";
import { getTypeName } from "../../../core/rules/type-chart";
import { t } from "../../../core/text/i18n";
import { levelText } from "../../../core/text/labelled";
import { registerScreen } from "../../../ui/screens";
import { eryouDisplayFormOf } from "../../items/tickets";
import {
  breakthrough,
  breakthroughRequirement,
  breakthroughRequirementWithStock,
  canBreakthrough,
  levelUpAndBreakthroughAll,
} from "../../roster/breakthroughs";
import { ownPt } from "../../roster/costs";
import { candyUnitsAvailable, levelUp, levelUpCost, type LevelUpCost, levelUpCostPreview } from "../../roster/levels";
import { materialRarityName, materialStock } from "../../roster/materials";
import { eryouPanelStats } from "../../roster/panel-stats";
import { FIRST_LEVEL, getOrCreateProgress, levelCapOf, MAX_BREAKTHROUGHS, MAX_LEVEL } from "../../roster/progress";
import { reset } from "../../roster/reset";
import type { EryouProgress } from "../../save/eryou-data";
import { EryouTextSize, goldIf } from "../kit/text";
import { EryouSubScreenHandler, type EryouSubScreenRequest, type EryouSubScreenRow } from "../sub-screen";
import { drawNeeds } from "./needs";
import { statChanges } from "./stat-changes";

interface Row extends EryouSubScreenRow {
  /** The panel, below the species. */
  draw(): void;
}

const { WINDOW, SUMMARY_GOLD, SUMMARY_GRAY, SUMMARY_RED } = TextStyle;
const { body, tiny } = EryouTextSize;

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/training:level.${key}`, values);

/** Levels, breakthroughs, and the way back to the start. */
export class EryouLevelUpUiHandler extends EryouSubScreenHandler<Row> {
  #resetArmed = false;

  protected screenTitle(): string {
    return say("title");
  }

  override show(request: EryouSubScreenRequest): boolean {
    this.#resetArmed = false;
    return super.show(request);
  }

  protected override onSelectionChanged(): void {
    this.#resetArmed = false;
  }

  get #progress(): EryouProgress {
    return getOrCreateProgress(this.data, this.rootId);
  }

  /** What the texts say of the line. */
  get #words(): Record<"level" | "breakthroughs" | "cap" | "next", number> {
    const { level, breakthroughs } = this.#progress;
    return { level, breakthroughs, cap: levelCapOf(breakthroughs), next: levelCapOf(breakthroughs + 1) };
  }

  protected buildRows(): Row[] {
    return [this.#levelRow(1), this.#levelRow(10), this.#breakthroughRow(), this.#allRow(), this.#resetRow()];
  }

  /** It stays enabled when it is too dear: the refusal says what is missing. */
  #levelRow(wanted: number): Row {
    const cost = levelUpCostPreview(this.data, this.rootId, wanted);
    const { actualSteps: steps, candyUnits, pt } = cost;
    const isAffordable = candyUnitsAvailable(this.data) >= candyUnits && ownPt() >= pt;
    const isAtTop = this.#progress.level >= MAX_LEVEL;
    const atCap = isAtTop ? t("eryou/roster:growth.nothingLeft") : say("up.atCapDetail", this.#words);
    return {
      label: steps > 0 && steps < wanted ? say("up.toCap", { steps }) : say("up.label", { steps: wanted }),
      state: steps > 0 ? say("up.cost", { candyUnits, pt }) : say("up.atCap"),
      stateStyle: isAffordable ? WINDOW : SUMMARY_RED,
      detail: steps > 0 ? say("up.detail", { steps, candyUnits, pt }) : atCap,
      enabled: steps > 0,
      run: () => this.settle(levelUp(this.data, this.rootId, wanted)),
      repeats: true,
      draw: () => this.#drawLevels(cost),
    };
  }

  #breakthroughRow(): Row {
    const progress = this.#progress;
    const words = { ...this.#words, needs: breakthroughRequirementWithStock(this.data, this.rootId) };
    const isDue = canBreakthrough(progress);
    const phase = isDue ? "due" : progress.breakthroughs >= MAX_BREAKTHROUGHS ? "done" : "early";
    return {
      label: say(phase === "done" ? "breakthrough.labelDone" : "breakthrough.label"),
      state: isDue ? this.#breakthroughPrice() : say(`breakthrough.state.${phase}`, words),
      stateStyle: goldIf(isDue),
      detail: say(`breakthrough.detail.${phase}`, words),
      enabled: isDue,
      run: () => this.settle(breakthrough(this.data, this.rootId)),
      draw: () => this.#drawBreakthrough(),
    };
  }

  #breakthroughPrice(): string {
    const { materials, pt } = breakthroughRequirement(this.#progress, this.rootId);
    const parts = materials.map(({ type, rarity, count }) =>
      say("breakthrough.part", { rarity: materialRarityName(rarity), type: getTypeName(type), n: count }),
    );
    return `${parts.join(" ")} + ${t("eryou/training:price", { pt })}`;
  }

  #allRow(): Row {
    const enabled = this.#progress.level < MAX_LEVEL;
    return {
      label: say("all.label"),
      state: say(enabled ? "all.state" : "all.atTop"),
      detail: say("all.detail"),
      enabled,
      run: () => this.settle(levelUpAndBreakthroughAll(this.data, this.rootId)),
      draw: () => {
        this.#drawHeadline(say("all.headline", this.#words));
        this.#drawPips();
        this.#drawLines(say("all.lines", this.#words));
      },
    };
  }

  #resetRow(): Row {
    const { level, breakthroughs, unlockedForms } = this.#progress;
    const refund = levelUpCost(FIRST_LEVEL, Math.min(level, MAX_LEVEL));
    const words = { ...refund, breakthroughs, forms: unlockedForms.length };
    const armed = this.#resetArmed;
    return {
      label: say(armed ? "reset.labelArmed" : "reset.label"),
      state: say(armed ? "reset.stateArmed" : "reset.state"),
      stateStyle: armed ? SUMMARY_RED : WINDOW,
      detail: say("reset.detail", words),
      enabled: level > FIRST_LEVEL || breakthroughs > 0 || unlockedForms.length > 1,
      run: () => {
        this.#resetArmed = !armed;
        return armed ? this.settle(reset(this.data, this.rootId)) : say("reset.ask");
      },
      draw: () => {
        this.#drawHeadline(`${levelText(level)} → ${levelText(FIRST_LEVEL)}`);
        this.#drawLines(say("reset.lines", words));
        if (armed) {
          this.panel.text(2, 80, say("reset.warning"), { style: SUMMARY_RED });
        }
      },
    };
  }

  protected drawPanel(row: Row): void {
    const species = this.species();
    const form = eryouDisplayFormOf(this.rootId, species);
    this.panel.species(15, 12, species, 0.75, form?.formIndex);
    this.panel.text(32, 0, form?.name ?? species.name, { style: SUMMARY_GOLD, size: body, width: 100 });
    row.draw();
  }

  #drawHeadline(text: string): void {
    this.panel.text(32, 11, text, { width: 100 });
  }

  #drawPips(): void {
    this.panel.pips(136, 3, MAX_BREAKTHROUGHS, this.#progress.breakthroughs);
  }

  #drawLines(lines: string): void {
    lines.split("\n").forEach((line, i) => this.panel.text(2, 34 + 12 * i, line));
  }

  #drawLevels({ actualSteps, candyUnits, pt }: LevelUpCost): void {
    const { panel } = this;
    const { level, cap } = this.#words;
    const reached = level + actualSteps;
    const nature = this.previewNature();
    const statsAt = (at: number): number[] =>
      eryouPanelStats(this.species().speciesId, at, nature, this.rootId, globalScene.gameData.ptSoudacheData);
    this.#drawHeadline(
      actualSteps > 0 ? `${levelText(level)} → ${levelText(reached)}` : say("up.headlineAtCap", { level }),
    );
    panel.text(182, 12, say("up.cap", { cap }), { style: SUMMARY_GRAY, size: tiny, width: 48 }).setOrigin(1, 0);
    panel.bar(32, 21, 150, reached / cap, "exp");
    panel.text(2, 30, say("up.stats", { nature: getNatureName(nature) }), { style: SUMMARY_GOLD, size: tiny });
    panel.statTable(2, 39, statChanges(statsAt(level), statsAt(reached)));
    const below = panel.needRow(69, say("up.candy"), candyUnitsAvailable(this.data), candyUnits);
    panel.needRow(below, "PT", ownPt(), pt);
  }

  #drawBreakthrough(): void {
    const { panel } = this;
    const words = this.#words;
    const isDone = words.breakthroughs >= MAX_BREAKTHROUGHS;
    this.#drawHeadline(say(isDone ? "breakthrough.headlineDone" : "breakthrough.headline", words));
    this.#drawPips();
    if (isDone) {
      this.#drawLines(say("breakthrough.allDone"));
      return;
    }
    if (words.level < words.cap) {
      panel.text(2, 28, say("breakthrough.levelFirst", words), { style: SUMMARY_RED, size: tiny });
    }
    const { materials, pt } = breakthroughRequirement(this.#progress, this.rootId);
    const needs = materials.map(({ type, rarity, count }) => ({
      label: say("breakthrough.material", { type: getTypeName(type), rarity: materialRarityName(rarity) }),
      have: materialStock(this.data, type, rarity),
      need: count,
    }));
    drawNeeds(panel, 40, [...needs, { label: "PT", have: ownPt(), need: pt }], needs.length > 2 ? 2 : 1);
  }
}
registerScreen(UiMode.ERYOU_LEVELUP, () => new EryouLevelUpUiHandler(UiMode.ERYOU_LEVELUP), { menuButton: "leaves" });

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_LEVELUP]: EryouSubScreenRequest;
  }
}
