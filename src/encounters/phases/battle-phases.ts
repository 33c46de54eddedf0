/*
 * Opens a battle that arose from an encounter and tidies up after the moves it opened with. The
 * first phase lets an enemy trainer appear and speak, shows the announcement, and then sends out
 * the enemies before the player's side. The second one clears tags and queued effects that belong
 * to the end of a turn. Both work on the current battle and the shared phase queue, and whether a
 * trainer is involved is read from the mode of the encounter.
 */
import { BattlePhase } from "../../battle/phases/bases/battle-phase";
import { offerScans, sendOutEnemyParty, sendOutParty } from "../../battle/phases/wave/sending-out";
import { BattleSpec } from "../../core/enums/battle";
import { BattlerTagLapseType, BattlerTagType } from "../../core/enums/battler-tag-type";
import { MysteryEncounterMode } from "../../core/enums/encounter";
import { TrainerSlot } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { Phase, phases } from "../../core/phase";
import { tween } from "../../core/rendering/tween";
import { t } from "../../core/text/i18n";
import { speak } from "../../trainers/speech";
import { getEncounter } from "../current";

const READING_MS = 1000;

/**
 * Read afresh at each call, so the mode must be settled before the phase starts and stay the same
 * while it runs.
 */
const isTrainerBattle = (): boolean => getEncounter().encounterMode === MysteryEncounterMode.TRAINER_BATTLE;

/** Opens the battle that an option has set up: both sides are announced and sent out. */
export class MysteryEncounterBattlePhase extends BattlePhase {
  constructor(readonly disableSwitch = false) {
    super();
  }

  override start(): void {
    this.endAfter(this.doMysteryEncounterBattle());
  }

  async doMysteryEncounterBattle(): Promise<void> {
    const { encounterMode, hideBattleIntroMessage } = getEncounter();
    const isTrainer = isTrainerBattle();
    // A trainer's music waits until the speech is over, a boss gets it at once, and for other
    // modes no music is started here.
    if (isTrainer) {
      await this.#introduceTrainer();
    } else if (encounterMode === MysteryEncounterMode.BOSS_BATTLE) {
      globalScene.playBgm();
    }
    if (!hideBattleIntroMessage) {
      await globalScene.ui.showTextPromise(this.getBattleMessage(), isTrainer ? READING_MS : 0, isTrainer);
    }
    // Not tied to the message: the trainer makes room for the enemies even when the announcement
    // is hidden.
    if (isTrainer) {
      this.hideEnemyTrainer();
    }
    sendOutEnemyParty();
    this.endBattleSetup();
  }

  /**
   * The order of the checks matters. The final boss comes before the trainer, and a wild battle is
   * left over, where a second enemy on the field decides between the two texts. The enemies must
   * already be on the field, or there is no name to show.
   */
  getBattleMessage(): string {
    const { battleSpec, trainer } = globalScene.currentBattle!;
    const [first, second] = globalScene.getEnemyField();
    if (battleSpec === BattleSpec.FINAL_BOSS) {
      return t("battle:bossAppeared", { bossName: first!.name });
    }
    if (isTrainerBattle()) {
      const key = trainer!.isDouble() ? "battle:trainerAppearedDouble" : "battle:trainerAppeared";
      return t(key, { trainerName: trainer!.getName(TrainerSlot.NONE, true) });
    }
    return second
      ? t("battle:multiWildAppeared", { critterName1: first!.name, critterName2: second.name })
      : t("battle:singleWildAppeared", { critterName: first!.name });
  }

  endBattleSetup(): void {
    const isWild = !isTrainerBattle();
    if (!globalScene.currentBattle!.double) {
      // Whoever has a partner inside it lets go: the partner is about to be called back.
      globalScene.getPlayerField().forEach((critter) => critter.lapseTag(BattlerTagType.COMMANDED));
    }
    // True only for a wild battle in which switching is not disabled; against a trainer it is
    // false whatever disableSwitch says.
    sendOutParty(isWild && !this.disableSwitch);
    if (isWild) {
      offerScans();
    }
  }

  /** Nothing has slid the trainer in with the field. */
  override showEnemyTrainer(): void {
    // The trainer is first moved 16 to the right and 16 up, and the tween takes both back. From
    // (200, 100) it starts at (216, 84) and ends at (200, 100) again, so its resting place must be
    // set before this call.
    const trainer = globalScene.currentBattle!.trainer!;
    trainer
      .setPosition(trainer.x + 16, trainer.y - 16)
      .setAlpha(0)
      .setVisible(true);
    // Not awaited: the trainer begins to speak while still sliding in.
    void tween({ targets: trainer, x: "-=16", y: "+=16", alpha: 1, ease: "Sine.easeInOut", duration: 750 }).then(() => {
      trainer.untint(100, "Sine.easeOut");
      trainer.playAnim();
    });
  }

  async #introduceTrainer(): Promise<void> {
    const battle = globalScene.currentBattle!;
    const trainer = battle.trainer!;
    this.showEnemyTrainer();
    await speak(
      trainer,
      trainer.getEncounterMessages(),
      trainer.getName(TrainerSlot.NONE, true),
      getEncounter().getSeedOffset(),
    );
    // Set after the speech and before the music is asked for. The two trays then open side by
    // side, and the message doesn't wait for them.
    battle.started = true;
    globalScene.playBgm();
    void globalScene.snbTray.showSnbTray(globalScene.getPlayerParty());
    void globalScene.snbTrayEnemy.showSnbTray(globalScene.getEnemyParty());
  }
}
// The name must be the same as the key in PhaseClasses at the end, as phases are created and
// recognised by it.
phases.register("MysteryEncounterBattlePhase", MysteryEncounterBattlePhase);

const TAGS_OF_ONE_TURN = [BattlerTagType.FLINCHED, BattlerTagType.ENDURING];

/** The moves with which the battle opened were no turn: nothing of them lingers. */
export class MysteryEncounterBattleStartCleanupPhase extends Phase {
  override start(): void {
    const { TURN_END } = BattlerTagLapseType;
    for (const critter of globalScene.getField(true)) {
      // The type alone is not enough: a tag is touched only if it also lapses at the end of a
      // turn.
      const tags = critter.findTags(
        (tag) => TAGS_OF_ONE_TURN.includes(tag.tagType) && tag.lapseTypes.includes(TURN_END),
      );
      // Each tag found gets its lapse, and those that answer false are removed. The filter has
      // gone through them all before the first removal, so removing can't upset the loop.
      tags.filter((tag) => !tag.lapse(critter, TURN_END)).forEach((tag) => critter.removeTag(tag.tagType));
    }
    // Done before the phase ends, so that none of these effects can start next.
    globalScene.phaseQueue = globalScene.phaseQueue.filter((phase) => !phases.is(phase, "PostTurnStatusEffectPhase"));
    this.end();
  }
}
phases.register("MysteryEncounterBattleStartCleanupPhase", MysteryEncounterBattleStartCleanupPhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    MysteryEncounterBattlePhase: typeof MysteryEncounterBattlePhase;
    MysteryEncounterBattleStartCleanupPhase: typeof MysteryEncounterBattleStartCleanupPhase;
  }
}
