import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { wait } from "../../../core/rendering/tween";
import type { SpeciesFormChange } from "../../../data/forms/form-change";
import { getSpeciesFormChangeMessage } from "../../../data/forms/form-change-message";
import type { PlayerCritter } from "../../../field/player-critter";
import { achvs } from "../../../save/achvs";
import type { PartyUiHandler } from "../../../ui/battle/party/party-ui-handler";
import { onFormChanged } from "../../round/commanded-round";
import { celebrate, EvolutionPhase } from "./evolution-phase";
import type { EvolutionScene } from "./evolution-scene";

/** Great changes, by a part of the form's key, and what they are worth. */
const GREAT_CHANGES = [
  ["mega", "MEGA_EVOLVE"],
  ["colossize", "COLOSSIZE"],
  ["aeonize", "COLOSSIZE"],
] as const;

/** Shows a member of the party changing its form. */
export class FormChangePhase extends EvolutionPhase {
  readonly #formChange: SpeciesFormChange;
  readonly #modal: boolean;

  /** `modal`: over the screen that caused it. */
  constructor(critter: PlayerCritter, formChange: SpeciesFormChange, modal: boolean) {
    super(critter, null, 0);
    this.#formChange = formChange;
    this.#modal = modal;
  }

  protected override validate(): boolean {
    return !!this.#formChange;
  }

  protected override setMode(): Promise<void> {
    return this.#modal ? globalScene.ui.setOverlayMode(UiMode.EVOLUTION_SCENE) : super.setMode();
  }

  protected override async doEvolution(scene: EvolutionScene): Promise<void> {
    const { critter } = this;
    const formChange = this.#formChange;
    const changed = await critter.getPossibleForm(formChange);
    scene.setNewShape(changed);
    await wait(250);
    await scene.glow();
    await wait(1000);
    await scene.pulse(false, 1);
    await scene.reveal(async () => {
      await critter.changeForm(formChange);
      if (!this.#modal) {
        globalScene.unshiftPhase(phases.create("EndEvolutionPhase"));
      }
    });
    changed.destroy();
    const greatChange = GREAT_CHANGES.find(([part]) => formChange.formKey.includes(part));
    if (greatChange) {
      globalScene.validateAchv(achvs[greatChange[1]]);
    }
    await celebrate(
      greatChange ? "evolution_fanfare" : "minor_fanfare",
      getSpeciesFormChangeMessage(critter, formChange, this.preEvolvedCritterName),
      greatChange ? 4000 : 1750,
    );
  }

  override end(): void {
    this.critter.findAndRemoveTags(({ tagType }) => tagType === BattlerTagType.AUTOTOMIZED);
    onFormChanged(this.critter);
    if (this.#modal) {
      void this.#returnToScreen().then(() => super.end());
    } else {
      super.end();
    }
  }

  /** The party screen shows the member as it is now. */
  async #returnToScreen(): Promise<void> {
    const { ui } = globalScene;
    await ui.revertMode();
    if (ui.getMode() === UiMode.PARTY) {
      const handler = ui.getHandler<PartyUiHandler>();
      handler.clearPartySlots();
      handler.populatePartySlots();
    }
  }
}
phases.register("FormChangePhase", FormChangePhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    FormChangePhase: typeof FormChangePhase;
  }
}
