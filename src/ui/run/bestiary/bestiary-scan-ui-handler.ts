import { allAbilities } from "../../../abilities/ability";
import { ScanFilterRow } from "../../../core/enums/menus";
import { UiMode } from "../../../core/enums/ui-mode";
import { foldForSearch } from "../../../core/text/search";
import { allSpecies } from "../../../data/species/all-species";
import { allMoves } from "../../../moves/all-moves";
import { SuggestingFormUiHandler } from "../../forms/suggesting-form-ui-handler";
import type { TextFormRequest } from "../../forms/text-form-ui-handler";
import { registerScreen } from "../../screens";
import { say } from "./catches";

// oxfmt-ignore
const ROWS: Record<ScanFilterRow, [label: string, candidates: readonly { name: string }[]]> = {
  [ScanFilterRow.NAME]:      ["scanLabelName",    allSpecies],
  [ScanFilterRow.MOVE_1]:    ["scanLabelMove",    allMoves],
  [ScanFilterRow.MOVE_2]:    ["scanLabelMove",    allMoves],
  [ScanFilterRow.ABILITY_1]: ["scanLabelAbility", allAbilities],
  [ScanFilterRow.ABILITY_2]: ["scanLabelPassive", allAbilities],
};

interface ScanRequest extends TextFormRequest {
  row: ScanFilterRow;
}

/** Asks for the name of a species, a move or an ability. Anything else is answered as no name. */
export class BestiaryScanUiHandler extends SuggestingFormUiHandler<ScanRequest> {
  #row = ScanFilterRow.NAME;
  #names: string[] = [];

  override show(request: ScanRequest): boolean {
    this.#row = request.row;
    this.#names = [...new Set(ROWS[this.#row][1].flatMap(({ name }) => name || []))];
    return super.show(request);
  }

  getModalTitle(): string {
    return say("scanChooseOption");
  }

  getFieldLabel(): string {
    return say(ROWS[this.#row][0]);
  }

  getButtonLabels(): string[] {
    return [say("scanSelect"), say("scanCancel")];
  }

  getSuggestions(typed: string): string[] {
    const part = foldForSearch(typed);
    return this.#names.filter((name) => foldForSearch(name).includes(part));
  }

  protected complete(_typed: string, name: string): string {
    return name;
  }

  protected override getAnswer(typed: string): string {
    return this.#names.includes(typed) ? typed : "";
  }
}
registerScreen(UiMode.BESTIARY_SCAN, () => new BestiaryScanUiHandler(UiMode.BESTIARY_SCAN));

declare module "../../screens" {
  interface ScreenRequests {
    [UiMode.BESTIARY_SCAN]: ScanRequest;
  }
}
