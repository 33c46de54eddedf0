import { BattleType } from "../../../core/enums/battle";
import { MysteryEncounterMode } from "../../../core/enums/encounter";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tween, wait } from "../../../core/rendering/tween";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { getTrainerSlotOf } from "../../../field/critter/enemy";
import { canFight, getReserves, isWipedOut } from "../../line-up";
import { tell } from "../../moments";
import { trainerBackKey } from "../../scene/sprites";
import { PartyMemberCritterPhase } from "../bases/party-member-phases";
import { endWipedOutWave } from "../wave/wiped-out";
import { enterFromBall, enterFromTheWild } from "./entrance";

/** Brings the creature of a slot onto the field. */
export class SummonPhase extends PartyMemberCritterPhase {
  /** Nobody has come: nothing that follows an entry happens. */
  protected notSummoned = false;
  readonly #loaded: boolean;

  /** It stood there already when the game was saved. */
  #wasThere = false;

  /** `loaded`: the wave comes from a save. */
  constructor(partyMemberIndex: number, player = true, { loaded = false } = {}) {
    super(partyMemberIndex, player);
    this.#loaded = loaded;
  }

  /** In squad battles some members never enter: a slot on the field isn't always the same place in the party. */
  override getCritter(): Critter {
    const field = this.player ? globalScene.getPlayerField() : globalScene.getEnemyField();
    return field[this.partyMemberIndex] ?? super.getCritter();
  }

  override start(): void {
    if (this.player) {
      tell("allySummoned");
    }
    this.endAfter(this.preSummon());
  }

  protected async preSummon(): Promise<void> {
    if (!this.#findMember()) {
      this.notSummoned = true;
      return;
    }
    const critter = this.getCritter();
    this.#wasThere = this.#loaded && critter.battleSummonDataPrimer !== null;
    if (this.player) {
      globalScene.ui.showText(t("battle:playerGo", { critterName: getCritterNameWithAffix(critter) }));
      void globalScene.snbTray.hide();
      void throwBall();
      await wait(750);
      await this.summon();
      return;
    }
    void globalScene.snbTrayEnemy.hide();
    if (!isTrainerBattle()) {
      await this.summonWild();
      return;
    }
    const trainerName = globalScene.currentBattle!.trainer?.getName(getTrainerSlotOf(critter));
    const text = t("battle:trainerSendOut", { trainerName, critterName: critter.getNameToRender() });
    await globalScene.ui.showTextPromise(text, 0, false);
    await this.summon();
  }

  /** Lets a reserve step in for one that cannot fight. Answers whether anybody comes. */
  #findMember(): boolean {
    const critter = this.getCritter();
    // In squad battles there may be fewer who can stand on the field than places.
    if (this.player && !globalScene.getPlayerField()[this.partyMemberIndex]) {
      console.warn(`[Qorva] ${critter?.name} 不允许上场，跳过召唤（该位置留空）`);
      return false;
    }
    if (canFight(critter)) {
      return true;
    }
    console.warn("The Critter about to be sent out is fainted or illegal under a challenge. Attempting to resolve...");
    if (critter.isOnField()) {
      critter.leaveField();
    }
    const party = this.getParty();
    const [reserve] = getReserves(critter);
    if (reserve) {
      console.warn(`Swapped ${critter.name} for ${reserve.name}`);
      const [place, nextPlace] = [party.indexOf(critter), party.indexOf(reserve)];
      [party[place], party[nextPlace]] = [reserve, critter];
      return true;
    }
    if (!isWipedOut()) {
      console.warn("Nobody is left for this place: it stays empty");
      return false;
    }
    console.error("Party Details:\n", party);
    console.error("All available Critter were fainted or illegal!");
    globalScene.clearPhaseQueue();
    endWipedOutWave();
    return false;
  }

  protected summon(): Promise<void> {
    return enterFromBall(this.getCritter(), this.partyMemberIndex);
  }

  protected summonWild(): Promise<void> {
    return enterFromTheWild(this.getCritter(), this.partyMemberIndex);
  }

  protected onEnd(): void {
    if (this.notSummoned) {
      return;
    }
    const critter = this.getCritter();
    if (critter.isShiny()) {
      globalScene.unshiftPhase(phases.create("ShinySparklePhase", critter.getBattlerIndex()));
    }
    critter.resetTurnData();
    if (!this.#wasThere) {
      globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeActiveTrigger", { delayed: true });
      this.queuePostSummon();
    }
  }

  protected queuePostSummon(): void {
    globalScene.pushPhase(phases.create("PostSummonPhase", this.getCritter().getBattlerIndex()));
  }

  override end(): void {
    this.onEnd();
    super.end();
  }
}
phases.register("SummonPhase", SummonPhase);

function isTrainerBattle(): boolean {
  const { battleType, mysteryEncounter } = globalScene.currentBattle!;
  return battleType === BattleType.TRAINER || mysteryEncounter?.encounterMode === MysteryEncounterMode.TRAINER_BATTLE;
}

/** The player's trainer throws and steps aside. */
async function throwBall(): Promise<void> {
  const { trainer } = globalScene;
  trainer.setTexture(`${trainerBackKey(globalScene)}_snb`);
  void tween({ targets: trainer, x: -36, duration: 1000 }).then(() => trainer.setVisible(false));
  await wait(562);
  trainer.setFrame("2");
  await wait(64);
  trainer.setFrame("3");
}

/** Puts a creature back whose picture has gone missing. */
export class SummonMissingPhase extends SummonPhase {
  protected override async preSummon(): Promise<void> {
    const critterName = getCritterNameWithAffix(this.getCritter());
    globalScene.ui.showText(t("battle:sendOutCritter", { critterName }));
    await wait(250);
    await this.summon();
  }
}
phases.register("SummonMissingPhase", SummonMissingPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    SummonPhase: typeof SummonPhase;
    SummonMissingPhase: typeof SummonMissingPhase;
  }
}
