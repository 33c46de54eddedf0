import { Stat } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import type { MysteryEncounterOption } from "../../option";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { MoveRequirement } from "../../requirements/critter";
import { CHARM_MOVES } from "../../requirements/groups";
import { type Job, loadJobSounds, playJobSounds } from "../../shows/job-sounds";
import { EncounterTexts, showEncounterLines, showEncounterText } from "../../texts";
import { setEncounterExp, setEncounterRewards, updatePlayerMoney } from "../../tools/rewards";
import { isCritterValidForEncounterOptionSelection, selectCritterForOption } from "../../tools/selection";

const texts = new EncounterTexts("partTimer");

interface Notes {
  moneyMultiplier: number;
  /** Until the cast has gone off to work. */
  leaving: Promise<unknown>;
}

/** For a worker of middling stats, as a multiple of the wave's money. */
const FAIR_PAY = 2.5;
const PP_LEFT = 2;
const BASE_EXP = 100;

/** One member works a shift, is paid by how well it suits the job, and comes back with hardly any PP. */
const partTimer = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.PART_TIMER)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 180)
  .withAutoHideIntroVisuals(false)
  .withIntroSpriteConfigs([
    { spriteKey: "part_timer_crate", fileRoot: "mystery-encounters", disableAnimation: true, x: 15, y: 6 },
    { spriteKey: "worker_f", fileRoot: "trainer", hasShadow: true, x: -18, y: 4 },
  ])
  .withOnInit(() => getEncounter().loadAssets.push(loadJobSounds()))
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withOption(jobOption(1, "delivery", getDeliveryPay))
  .withOption(jobOption(2, "warehouse", getWarehousePay))
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_SPECIAL)
      .withPrimaryCritterRequirement(new MoveRequirement(CHARM_MOVES, true))
      .withDialogue({
        ...texts.option(3, texts.told("option.3.selected")),
        disabledButtonTooltip: texts.key("option.3.disabled_tooltip"),
      })
      .withPreOptionPhase(() => work(getEncounter().selectedOption!.primaryCritter!, "sales", FAIR_PAY))
      .withOptionPhase(() => getPaid(true))
      .build(),
  )
  .withOutroDialogue([texts.said("outro")])
  .build();
registerEncounter(partTimer);

function jobOption(number: number, job: Job, getPay: (worker: Critter) => number): MysteryEncounterOption {
  return MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
    .withDialogue(texts.option(number, texts.told(`option.${number}.selected`)))
    .withPreOptionPhase(() =>
      selectCritterForOption(
        (worker) => work(worker, job, getPay(worker)),
        undefined,
        (critter) => isCritterValidForEncounterOptionSelection(critter, texts.key("invalid_selection")),
      ),
    )
    .withOptionPhase(() => getPaid(getEncounter<Notes>().misc.moneyMultiplier > FAIR_PAY))
    .build();
}

function payFor(ability: number, middling: number): number {
  return Math.min(Math.max(FAIR_PAY * (1 + (ability - middling) / middling), 1), 4);
}

function getDeliveryPay(worker: Critter): number {
  return payFor(worker.getStat(Stat.SPD), Math.floor((196 * worker.level) / 100) + 5);
}

function getWarehousePay(worker: Critter): number {
  const base = Math.floor((166 * worker.level) / 100);
  const brawn = worker.getMaxHp() + 1.5 * (worker.getStat(Stat.ATK) + worker.getStat(Stat.DEF));
  return payFor(brawn, base + worker.level + 10 + 3 * (base + 5));
}

function work(worker: PlayerCritter, job: Job, moneyMultiplier: number): void {
  const encounter = getEncounter<Notes>();
  encounter.setDialogueToken("selectedCritter", worker.getNameToRender());
  for (const move of worker.moveset.filter((slot) => slot !== null)) {
    move.ppUsed = Math.max(move.ppUsed, move.getMovePp() - PP_LEFT);
  }
  setEncounterExp(worker.id, BASE_EXP);
  encounter.misc = { moneyMultiplier, leaving: transitionMysteryEncounterIntroVisuals({ destroy: false }) };
  playJobSounds(job);
}

async function getPaid(isPraised: boolean): Promise<void> {
  const { moneyMultiplier, leaving } = getEncounter<Notes>().misc;
  await leaving;
  await transitionMysteryEncounterIntroVisuals({ hide: false, destroy: false });
  await showEncounterLines([texts.said(isPraised ? "job_complete_good" : "job_complete_bad")]);
  const amount = globalScene.getWaveMoneyAmount(moneyMultiplier);
  updatePlayerMoney(amount, { showMessage: false });
  await showEncounterText(t("mysteryEncounterMessages:receive_money", { amount }));
  await showEncounterText(texts.key("critter_tired"));
  setEncounterRewards({ fillRemaining: true });
  leaveEncounterWithoutBattle();
}
