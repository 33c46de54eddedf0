import type { SpeciesId } from "../../../core/enums/species-id";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { getTypeName } from "../../../core/rules/type-chart";
import { t } from "../../../core/text/i18n";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { CritterSpeciesForm } from "../../../data/species/critter-species";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { registerScreen } from "../../../ui/screens";
import { assignHeldItem, heldItemAvailable } from "../../items/held-items";
import { stockOf } from "../../items/synthesis";
import {
  eryouDisplayFormOf,
  type FormChangeItemOption,
  formChangeItemOptionsFor,
  isFormItemCarriedBy,
} from "../../items/tickets";
import { done } from "../../result";
import { ownPt } from "../../roster/costs";
import {
  type EryouEvolutionOption,
  EVOLUTION_COSTS,
  evolutionCostWithStock,
  evolutionOptions,
  geneStock,
} from "../../roster/evolutions";
import { getOrCreateProgress } from "../../roster/progress";
import { eryouRoleOf, eryouSlotRejection } from "../../roster/team-rules";
import type { EryouProgress } from "../../save/eryou-data";
import { EryouTextSize, goldIf } from "../kit/text";
import { noticeRow } from "../notice-row";
import { EryouSubScreenHandler, type EryouSubScreenRequest, type EryouSubScreenRow } from "../sub-screen";
import { drawNeeds } from "./needs";
import { startEvolution } from "./start-evolution";
import { statChanges } from "./stat-changes";

interface Look {
  species: CritterSpecies;
  /** -1 for the species' own form. */
  formIndex: number;
  name: string;
}

interface Row extends EryouSubScreenRow {
  /** What the line would turn into, and what stands below the comparison: a price or a note. */
  target?: Look & { footer: EryouEvolutionOption | string };
}

const { WINDOW, SUMMARY_GOLD, SUMMARY_GRAY } = TextStyle;
const { small, tiny } = EryouTextSize;

const LEFT = 46;
const RIGHT = 138;
const FOOTER_Y = 77;
const BADGE_PITCH = 18;

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/training:evolve.${key}`, values);

const plainLook = (species: CritterSpecies): Look => ({ species, formIndex: -1, name: species.name });

const formOf = ({ species, formIndex }: Look): CritterSpeciesForm => species.forms[formIndex] ?? species;

/** The stages of a line, and the forms that its items open. */
export class EryouEvolveUiHandler extends EryouSubScreenHandler<Row> {
  protected screenTitle(): string {
    return say("title");
  }

  get #progress(): EryouProgress {
    return getOrCreateProgress(this.data, this.rootId);
  }

  protected buildRows(): Row[] {
    const { unlockedForms, selectedFormKey } = this.#progress;
    const rows = [
      ...evolutionOptions(this.data, this.rootId).map((option) => this.#evolutionRow(option)),
      ...(unlockedForms.length > 1 ? unlockedForms.map((stage) => this.#stageRow(stage)) : []),
      ...formChangeItemOptionsFor(this.species()).map((option) => this.#formRow(option)),
    ];
    if (selectedFormKey) {
      const run = (): string => this.#revertFormChange();
      rows.push({ label: say("revert.label"), state: say("revert.state"), detail: say("revert.detail"), run });
    }
    return rows.length > 0 ? rows : [noticeRow(say("none.label"), say("none.detail"))];
  }

  #evolutionRow(option: EryouEvolutionOption): Row {
    const { meetsLevel } = option;
    const needed = EVOLUTION_COSTS[option.stage].level;
    const species = getCritterSpecies(option.evoSpeciesId)!;
    const refusal = eryouSlotRejection(species, eryouRoleOf(species));
    const detail = say("into.detail", {
      cost: evolutionCostWithStock(this.data, option),
      needed,
      met: meetsLevel ? say("into.met") : say("into.notMet", { level: this.#progress.level }),
      item: option.wasItemEvolution ? say("into.item") : "",
    });
    return {
      label: say("into.label", { name: option.evoName }),
      state: meetsLevel ? t("eryou/training:price", { pt: option.pt }) : say("into.needsLevel", { needed }),
      stateStyle: goldIf(meetsLevel, SUMMARY_GRAY),
      detail: refusal ? `⚠ ${refusal}\n${detail}` : detail,
      enabled: meetsLevel,
      run: () => startEvolution(this.rootId, option, (message) => this.notifyChanged(message)).message,
      target: { ...plainLook(species), footer: option },
    };
  }

  #stageRow(speciesId: SpeciesId): Row {
    const species = getCritterSpecies(speciesId)!;
    const { name } = species;
    const isInUse = speciesId === this.#progress.selectedForm;
    return {
      label: say("stage.label", { name }),
      state: say(isInUse ? "inUse" : "switch"),
      stateStyle: goldIf(isInUse),
      detail: say(isInUse ? "stage.inUse" : "stage.detail", { name }),
      enabled: !isInUse,
      run: () => this.#switchForm(species),
      target: { ...plainLook(species), footer: say("stage.note") },
    };
  }

  #formRow(option: FormChangeItemOption): Row {
    const { source, target } = option;
    const words = { name: target.name, item: source.name };
    const status = this.#statusOf(option);
    const enabled = status === "carried" || status === "free";
    return {
      label: say("form.label", words),
      state: status === "inUse" ? say("inUse") : enabled ? say("switch") : say("form.needs", words),
      stateStyle: goldIf(enabled || status === "inUse", SUMMARY_GRAY),
      detail: say(`form.${status}`, words),
      enabled,
      run: () => this.#switchToForm(option),
      target: { species: this.species(), formIndex: target.formIndex, name: target.name, footer: say("form.note") },
    };
  }

  #statusOf({ source, target }: FormChangeItemOption): "inUse" | "carried" | "free" | "taken" | "missing" {
    const { data } = this;
    if (isFormItemCarriedBy(data, this.rootId, source.id)) {
      return this.#progress.selectedFormKey === target.formKey ? "inUse" : "carried";
    }
    return heldItemAvailable(data, source.id) > 0 ? "free" : stockOf(data, source.id) > 0 ? "taken" : "missing";
  }

  #switchForm({ speciesId, forms, name }: CritterSpecies): string {
    const progress = this.#progress;
    progress.selectedForm = speciesId;
    if (!forms.some(({ formKey }) => formKey === progress.selectedFormKey)) {
      delete progress.selectedFormKey;
    }
    return this.settle(done(say("stage.done", { name })));
  }

  #switchToForm({ source, target: { formKey, name } }: FormChangeItemOption): string {
    const { data, rootId } = this;
    const assigned = isFormItemCarriedBy(data, rootId, source.id) ? null : assignHeldItem(data, rootId, source.id);
    if (assigned?.ok === false) {
      return this.settle(assigned);
    }
    this.#progress.selectedFormKey = formKey;
    this.settle(done(say("form.changed", { name })));
    return say("form.done", { name });
  }

  #revertFormChange(): string {
    delete this.#progress.selectedFormKey;
    this.settle(done(say("revert.changed")));
    return say("revert.done");
  }

  protected drawPanel({ target, detail }: Row): void {
    const { panel } = this;
    const species = this.species();
    const current = { ...plainLook(species), ...eryouDisplayFormOf(this.rootId, species) };
    if (!target) {
      panel.species(92, 24, species, 1.5, current.formIndex);
      panel.text(92, 50, current.name, { style: SUMMARY_GOLD, size: EryouTextSize.body, width: 180 }).setOrigin(0.5, 0);
      panel.paragraph(2, 66, detail);
      return;
    }
    this.#drawLook(LEFT, current, WINDOW);
    panel.text(92, 9, "→", { size: EryouTextSize.title }).setOrigin(0.5, 0);
    this.#drawLook(RIGHT, target, SUMMARY_GOLD);
    const [before, after] = [formOf(current), formOf(target)];
    const types = [...new Set([after.type1, after.type2 ?? after.type1])];
    types.forEach((type, i) => panel.typeBadge(RIGHT + 1 + (i - types.length / 2) * BADGE_PITCH, 39, type));
    panel.text(2, 47, say("total", { before: before.baseTotal, after: after.baseTotal }), {
      style: SUMMARY_GOLD,
      size: tiny,
    });
    panel.statTable(2, 56, statChanges(before.baseStats, after.baseStats), 3);
    if (typeof target.footer === "string") {
      panel.paragraph(2, FOOTER_Y + 3, target.footer, { style: SUMMARY_GRAY });
    } else {
      this.#drawPrice(target.footer);
    }
  }

  #drawLook(x: number, { species, formIndex, name }: Look, style: TextStyle): void {
    this.panel.species(x, 13, species, 1, formIndex);
    this.panel.text(x, 29, name, { style, size: small, width: 88 }).setOrigin(0.5, 0);
  }

  #drawPrice({ geneCost, pt }: EryouEvolutionOption): void {
    const { panel } = this;
    const genes = geneCost.map(({ type, count }) => ({
      label: say("genes", { type: getTypeName(type) }),
      have: geneStock(this.data, type),
      need: count,
    }));
    drawNeeds(panel, FOOTER_Y, [...genes, { label: "PT", have: ownPt(), need: pt }].slice(0, 2), 2);
    if (genes.length > 1) {
      const style = ownPt() >= pt ? TextStyle.SUMMARY_GREEN : TextStyle.SUMMARY_RED;
      panel.text(2, FOOTER_Y + 16, "PT", { size: tiny });
      panel.text(182, FOOTER_Y + 16, `${ownPt()} / ${pt}`, { style, size: tiny, width: 0 }).setOrigin(1, 0);
    }
  }
}
registerScreen(UiMode.ERYOU_EVOLVE, () => new EryouEvolveUiHandler(UiMode.ERYOU_EVOLVE), { menuButton: "leaves" });

declare module "../../../ui/screens" {
  interface ScreenRequests {
    [UiMode.ERYOU_EVOLVE]: EryouSubScreenRequest;
  }
}
