import { getEnumValues } from "../../../core/enumerations";
import type { CritterType } from "../../../core/enums/creature";
import { EryouMaterialRarity } from "../../../core/enums/eryou";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { getTypeName } from "../../../core/rules/type-chart";
import { t } from "../../../core/text/i18n";
import { registerScreen } from "../../../ui/screens";
import type { EryouActionResult } from "../../result";
import { breakthroughRequirement } from "../../roster/breakthroughs";
import { speciesTypesOf } from "../../roster/costs";
import {
  materialRarityName,
  materialStock,
  type MaterialSynthesisOption,
  synthesisOptions,
  synthesize,
  synthesizeAll,
} from "../../roster/materials";
import { getOrCreateProgress } from "../../roster/progress";
import type { EryouData } from "../../save/eryou-data";
import { EryouTextSize, goldIf } from "../kit/text";
import { EryouSubScreenHandler, type EryouSubScreenRequest, type EryouSubScreenRow } from "../sub-screen";
import { drawNeeds } from "./needs";

interface Row extends EryouSubScreenRow {
  type: CritterType;
  /** What the row does, to the real stock or to a copy. */
  convert(data: EryouData): EryouActionResult;
}

const { SUMMARY_GOLD, SUMMARY_GRAY, SUMMARY_GREEN, SUMMARY_RED } = TextStyle;
const { small, tiny } = EryouTextSize;

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/training:refine.${key}`, values);

/** Turns the spare breakthrough materials of a line's types into better ones. */
export class EryouSynthesisUiHandler extends EryouSubScreenHandler<Row> {
  protected screenTitle(): string {
    return say("title");
  }

  protected buildRows(): Row[] {
    const options = synthesisOptions(this.data, this.rootId);
    return speciesTypesOf(this.rootId)
      .flatMap((type) => {
        const steps = options.filter((step) => step.type === type);
        return [allStepsRow(type, steps), ...steps.map(stepRow)];
      })
      .map((row) => ({ ...row, stateStyle: goldIf(!!row.enabled), run: () => this.settle(row.convert(this.data)) }));
  }

  protected drawPanel({ type, convert }: Row): void {
    const { panel, data } = this;
    const after = { ...data, breakthroughMaterials: { ...data.breakthroughMaterials } };
    convert(after);
    panel.typeBadge(2, 1, type);
    panel.text(20, 0, say("stock", { type: getTypeName(type) }), { style: SUMMARY_GOLD, size: small, width: 162 });
    for (const rarity of getEnumValues(EryouMaterialRarity)) {
      const y = 12 + 11 * rarity;
      const now = materialStock(data, type, rarity);
      const change = materialStock(after, type, rarity) - now;
      panel.text(2, y, say("color", { rarity: materialRarityName(rarity) }), { size: small, width: 22 });
      panel.text(26, y, change ? `${now} → ${now + change}` : `${now}`, { size: small, width: 70 });
      if (change) {
        panel.text(100, y, change > 0 ? `+${change}` : `${change}`, {
          style: change > 0 ? SUMMARY_GREEN : SUMMARY_RED,
          size: small,
          width: 30,
        });
      }
    }
    panel.text(2, 57, say("ratio"), { style: SUMMARY_GRAY, size: tiny });
    this.#drawNextBreakthrough(type, after);
  }

  #drawNextBreakthrough(type: CritterType, after: EryouData): void {
    const progress = getOrCreateProgress(this.data, this.rootId);
    const needs = breakthroughRequirement(progress, this.rootId)
      .materials.filter((material) => material.type === type)
      .map(({ rarity, count }) => ({
        label: say("need", { rarity: materialRarityName(rarity), type: getTypeName(type) }),
        have: materialStock(after, type, rarity),
        need: count,
      }));
    if (needs.length === 0) {
      this.panel.text(2, 70, say("notNeeded"), { size: tiny });
      return;
    }
    this.panel.text(2, 68, say("next", { number: progress.breakthroughs + 1 }), { size: tiny });
    // A second row would lie on the window's edge.
    drawNeeds(this.panel, 79, needs, needs.length);
  }
}
registerScreen(UiMode.ERYOU_SYNTHESIS, () => new EryouSynthesisUiHandler(UiMode.ERYOU_SYNTHESIS), {
  menuButton: "leaves",
});

function allStepsRow(type: CritterType, steps: MaterialSynthesisOption[]): Omit<Row, "run"> {
  const enabled = steps.some(({ canSynthesize }) => canSynthesize);
  const words = { type: getTypeName(type) };
  return {
    type,
    label: say("all.label", words),
    state: say(enabled ? "all.ready" : "all.short"),
    detail: say("all.detail", words),
    enabled,
    isFinal: true,
    convert: (data) => synthesizeAll(data, type),
  };
}

function stepRow({ type, from, to, have, haveTarget, cost, canSynthesize }: MaterialSynthesisOption): Omit<Row, "run"> {
  const words = { type: getTypeName(type), from: materialRarityName(from), to: materialRarityName(to) };
  return {
    type,
    label: say("step.label", words),
    state: canSynthesize ? say("step.ready", { times: Math.floor(have / cost) }) : `${have}/${cost}`,
    detail: say("step.detail", { ...words, cost, have, haveTarget }),
    enabled: canSynthesize,
    convert: (data) => synthesize(data, type, from),
  };
}

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_SYNTHESIS]: EryouSubScreenRequest;
  }
}
