import { firefightersOnCall } from "../../../abilities/firefighters";
import { SwitchType } from "../../../core/enums/battle";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { randItem } from "../../../core/random";
import { EFFECTIVE_STATS, getStatKey } from "../../../core/rules/stats";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { getPartyIndex, getReserves } from "../../line-up";
import { BattlePhase } from "../bases/battle-phase";

/** Asks whether a benched firefighter comes in for whoever was hit, or somebody grows stronger instead. */
export class FirefighterChoicePhase extends BattlePhase {
  readonly #firefighter: Critter;
  readonly #scorched: Critter;

  constructor(firefighter: Critter, scorched: Critter) {
    super();
    this.#firefighter = firefighter;
    this.#scorched = scorched;
  }

  override start(): void {
    // An earlier question may have called it in already, or what the hit set off has moved the other.
    if (!this.#scorched.isActive(true) || !getReserves(this.#scorched).includes(this.#firefighter)) {
      this.end();
      return;
    }
    const question = t("abilityTriggers:firefighterChoice", {
      critterName: getCritterNameWithAffix(this.#firefighter),
      abilityName: t("ability:firefighter.name"),
    });
    const answer = (act: () => void) => () =>
      void globalScene.ui.setMode(UiMode.MESSAGE).then(() => {
        act();
        this.end();
      });
    globalScene.ui.showText(question, {
      callback: () => {
        void globalScene.ui.setMode(UiMode.CONFIRM, { yes: answer(() => this.#callIn()), no: answer(boostSomebody) });
      },
    });
  }

  #callIn(): void {
    firefightersOnCall.add(this.#firefighter);
    const fieldIndex = this.#scorched.getFieldIndex();
    globalScene.unshiftPhase(
      phases.create("SwitchSummonPhase", SwitchType.SWITCH, fieldIndex, getPartyIndex(this.#firefighter), {
        doReturn: true,
        player: this.#scorched.isPlayer(),
      }),
    );
  }
}
phases.register("FirefighterChoicePhase", FirefighterChoicePhase);

function boostSomebody(): void {
  const standing = globalScene.getPlayerField().filter((critter) => critter.isActive(true));
  if (standing.length === 0) {
    return;
  }
  const critter = randItem(standing);
  const stat = randItem(EFFECTIVE_STATS);
  globalScene.unshiftPhase(phases.create("StatStageChangePhase", critter.getBattlerIndex(), true, [stat], 1));
  globalScene.queueMessage(
    t("abilityTriggers:firefighterStatBoost", {
      critterName: getCritterNameWithAffix(critter),
      statName: t(getStatKey(stat)),
    }),
  );
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    FirefighterChoicePhase: typeof FirefighterChoicePhase;
  }
}
