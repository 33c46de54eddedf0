import { setAbilityRevealed } from "../../../abilities/apply";
import type { AbilityId } from "../../../core/enums/ability-id";
import type { BattlerIndex } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { CritterPhase } from "../bases/critter-phase";

/** Names a creature and its ability in the bar. The names are those of the moment when it is queued. */
export class ShowAbilityPhase extends CritterPhase {
  readonly #passive: boolean;
  readonly #abilityId?: AbilityId;
  readonly #critterName: string = "";
  readonly #abilityName: string = "";
  readonly #owner?: Critter;

  constructor(battlerIndex: BattlerIndex, passive = false, abilityId?: AbilityId) {
    super(battlerIndex);
    this.#passive = passive;
    this.#abilityId = abilityId;
    const critter = this.getCritter();
    this.#owner = critter;
    if (critter) {
      this.#critterName = getCritterNameWithAffix(critter);
      this.#abilityName = getAbilityName(critter, passive, abilityId);
    }
  }

  override start(): void {
    const critter = this.#owner;
    // Whoever has taken its place meanwhile gives nothing away.
    if (!critter || critter !== this.getCritter()) {
      this.end();
      return;
    }
    const { battlerIndex } = this;
    if (globalScene.abilityBar.isVisible()) {
      globalScene.unshiftPhase(
        phases.create("HideAbilityPhase", battlerIndex, this.#passive),
        phases.create("ShowAbilityPhase", battlerIndex, this.#passive, this.#abilityId),
      );
      this.end();
      return;
    }
    this.noteInvolved(critter);
    if (!globalScene.findPhase((phase) => phases.is(phase, "HideAbilityPhase"))) {
      // Shown without its pair, it stays for the one phase that it announces.
      globalScene.phaseQueue.splice(1, 0, phases.create("HideAbilityPhase", battlerIndex, this.#passive));
    }
    void globalScene.abilityBar
      .showAbility(this.#critterName, this.#abilityName, this.#passive, critter.isPlayer())
      .then(() => {
        setAbilityRevealed(critter);
        this.end();
      });
  }
}
phases.register("ShowAbilityPhase", ShowAbilityPhase);

function getAbilityName(critter: Critter, passive: boolean, abilityId: AbilityId | undefined): string {
  if (!passive) {
    return critter.getAbility().name;
  }
  const named = abilityId && critter.getAllPassiveAbilities().find((ability) => ability.id === abilityId);
  return (named || critter.getPassiveAbility()).name;
}

export class HideAbilityPhase extends CritterPhase {
  readonly passive: boolean;
  readonly abilityId?: AbilityId;

  constructor(battlerIndex: BattlerIndex, passive = false, abilityId?: AbilityId) {
    super(battlerIndex);
    this.passive = passive;
    this.abilityId = abilityId;
  }

  override start(): void {
    if (this.getCritter()) {
      void globalScene.abilityBar.hide().then(() => this.end());
    } else {
      this.end();
    }
  }
}
phases.register("HideAbilityPhase", HideAbilityPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    ShowAbilityPhase: typeof ShowAbilityPhase;
    HideAbilityPhase: typeof HideAbilityPhase;
  }
}
