import { AbilityId } from "../../../core/enums/ability-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { randSeedItem } from "../../../core/random";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { abAttrs, type AbilityUse } from "../../ab-attr";
import type { Ability } from "../../ability";
import { setAbilityRevealed } from "../../apply";
import { PostSummonAbAttr } from "../../hooks";

/** The same opponent for the same wave and seed. `choose` draws where there is a choice. */
function chooseOpponent(
  critter: Critter,
  choose: (opponents: Critter[]) => Critter = randSeedItem,
): Critter | undefined {
  const opponents = critter.getOpponents();
  let chosen = opponents[0];
  if (opponents.length > 1) {
    globalScene.executeWithSeedOffset(() => {
      chosen = choose(opponents);
    }, globalScene.currentBattle!.waveIndex);
  }
  return chosen;
}

/** Takes over an opponent's ability. */
export class PostSummonCopyAbilityAbAttr extends PostSummonAbAttr {
  #target?: Critter;
  #targetAbility?: Ability;

  override canApply({ critter }: AbilityUse): boolean {
    this.#target = chooseOpponent(critter);
    this.#targetAbility = this.#target?.getAbility();
    return (
      !!this.#targetAbility?.id &&
      (!this.#targetAbility.hasAttr("UncopiableAbilityAbAttr") ||
        (critter.hasAbility(AbilityId.TRACE) && this.#targetAbility.id === AbilityId.WONDER_GUARD))
    );
  }

  override apply({ critter }: AbilityUse): void {
    const target = this.#target!;
    critter.setTempAbility(this.#targetAbility!);
    setAbilityRevealed(target);
    void critter.updateInfo();
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("trace", critter, {
      critterName: getCritterNameWithAffix(critter),
      targetName: getCritterNameWithAffix(this.#target!),
      abilityName: this.#targetAbility!.name,
    });
  }
}
abAttrs.register("PostSummonCopyAbilityAbAttr", PostSummonCopyAbilityAbAttr);

/** Becomes the likeness of an opponent, if neither is a fusion. */
export class PostSummonTransformAbAttr extends PostSummonAbAttr {
  #target?: Critter;

  constructor() {
    super(true, { activateOnGain: false });
  }

  override canApply({ critter }: AbilityUse): boolean {
    this.#target = chooseOpponent(critter, ([first, second, ...rest]) => {
      if (first!.isFusion() !== second!.isFusion()) {
        return first!.isFusion() ? second! : first!;
      }
      return randSeedItem([first!, second!, ...rest]);
    });
    return this.#target !== undefined && !this.#target.isFusion() && !critter.isFusion();
  }

  override apply({ critter }: AbilityUse): void {
    const targetIndex = this.#target!.getBattlerIndex();
    globalScene.unshiftPhase(phases.create("CritterTransformPhase", critter.getBattlerIndex(), targetIndex, true));
  }
}
abAttrs.register("PostSummonTransformAbAttr", PostSummonTransformAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    PostSummonCopyAbilityAbAttr: typeof PostSummonCopyAbilityAbAttr;
    PostSummonTransformAbAttr: typeof PostSummonTransformAbAttr;
  }
}
