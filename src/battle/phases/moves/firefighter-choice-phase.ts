import { firefightersOnCall } from "../../../abilities/firefighters";
import { SwitchType } from "../../../core/enums/battle";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { randItem } from "../../../core/random";
import { EFFECTIVE_STATS, getStatKey } from "../../../core/rules/stats";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { phases } from "../../phase";
import { BattlePhase } from "../bases/battle-phase";
import { isFirefighterReady } from "./firefighter";

/** Asks whether a benched firefighter comes in for whoever was hit, or somebody grows stronger instead. */
export class FirefighterChoicePhase extends BattlePhase {
  readonly #firefighter: Critter;
  readonly attacker: Critter;
  readonly #targetFieldIndex: number;
  readonly #isPlayerSide: boolean;

  constructor(firefighterCritter: Critter, attacker: Critter, targetFieldIndex: number, isPlayerSide: boolean) {
    super();
    this.#firefighter = firefighterCritter;
    this.attacker = attacker;
    this.#targetFieldIndex = targetFieldIndex;
    this.#isPlayerSide = isPlayerSide;
  }

  override start(): void {
    // An earlier question may have called it in already.
    if (!isFirefighterReady(this.#firefighter)) {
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
    const party: Critter[] = this.#isPlayerSide ? globalScene.getPlayerParty() : globalScene.getEnemyParty();
    const slotIndex = party.indexOf(this.#firefighter);
    if (slotIndex !== -1) {
      globalScene.unshiftPhase(
        phases.create("SwitchSummonPhase", SwitchType.SWITCH, this.#targetFieldIndex, slotIndex, {
          doReturn: true,
          player: this.#isPlayerSide,
        }),
      );
    }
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

declare module "../../phase" {
  interface PhaseClasses {
    FirefighterChoicePhase: typeof FirefighterChoicePhase;
  }
}
