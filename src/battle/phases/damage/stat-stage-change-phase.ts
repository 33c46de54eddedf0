import { ask, decide, tell } from "../../moments";
import { ArenaTagSide } from "../../../core/enums/arena-tag-type";
import type { BattlerIndex } from "../../../core/enums/battle";
import { Stat } from "../../../core/enums/creature";
import { Tutorial } from "../../../core/enums/ui";
import { globalScene } from "../../../core/global-scene";
import { type Phase, phases } from "../../../core/phase";
import type { BattleStat } from "../../../core/rules/stats";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { handleTutorial } from "../../../ui/tutorial";
import { CritterPhase } from "../bases/critter-phase";
import { onSpeedChanged } from "../../round/commanded-round";
import * as mirrorHerb from "./mirror-herb";
import { getStatStageChangeMessages } from "./stat-messages";
import { playStatAnimation } from "./stat-animation";

export type StatStageChangeCallback = (critter: Critter, stats: BattleStat[], changes: number[]) => void;

interface StatStageChangeDetails {
  showMessage?: boolean;
  ignoreAbilities?: boolean;
  canBeCopied?: boolean;
  onChange?: StatStageChangeCallback | null;
  comingFromMirrorArmorUser?: boolean;
  comingFromStickyWeb?: boolean;
  comingFromMirrorHerb?: boolean;
}

const LIMIT = 6;

/** Raises or lowers stats of a creature by the same number of stages. Alike changes that wait are made at once. */
export class StatStageChangePhase extends CritterPhase {
  #stats: BattleStat[];
  #stages: number;
  readonly #selfTarget: boolean;
  readonly #showMessage: boolean;
  readonly #ignoreAbilities: boolean;
  readonly #canBeCopied: boolean;
  readonly #onChange: StatStageChangeCallback | null;
  readonly #comingFromMirrorArmorUser: boolean;
  readonly #comingFromStickyWeb: boolean;
  readonly #comingFromMirrorHerb: boolean;

  constructor(
    battlerIndex: BattlerIndex,
    /** Only what others do can be warded off. */
    selfTarget: boolean,
    stats: readonly BattleStat[],
    stages: number,
    details: StatStageChangeDetails = {},
  ) {
    super(battlerIndex);
    this.#selfTarget = selfTarget;
    this.#stats = [...stats];
    this.#stages = stages;
    this.#showMessage = details.showMessage ?? true;
    this.#ignoreAbilities = !!details.ignoreAbilities;
    this.#canBeCopied = details.canBeCopied ?? true;
    this.#onChange = details.onChange ?? null;
    this.#comingFromMirrorArmorUser = !!details.comingFromMirrorArmorUser;
    this.#comingFromStickyWeb = !!details.comingFromStickyWeb;
    this.#comingFromMirrorHerb = !!details.comingFromMirrorHerb;
  }

  /** A raise that others may still copy. */
  isOriginalRaise(isPlayer: boolean): boolean {
    return this.player === isPlayer && this.#stages > 0 && !this.#comingFromMirrorHerb;
  }

  override start(): void {
    this.aggregateStatStageChanges();
    const critter = this.getCritter();
    if (!critter?.isActive(true)) {
      this.end();
      return;
    }
    const stages = this.#getEffectiveStages(critter);
    const totals = new Map<BattleStat, number>();
    // One may come up several times, from changes that were made one.
    for (const stat of this.#selfTarget || stages >= 0 ? this.#stats : this.#dropProtected(critter)) {
      const current = critter.getStatStage(stat);
      const reached = current + (totals.get(stat) ?? 0) + stages;
      totals.set(stat, Math.min(Math.max(reached, -LIMIT), LIMIT) - current);
    }
    const [stats, changes] = [[...totals.keys()], [...totals.values()]];
    this.#onChange?.(critter, stats, changes);
    const finish = (): void => this.#finish(critter, stats, stages, changes);
    if (globalScene.moveAnimations && changes.some((change) => change !== 0)) {
      playStatAnimation(critter, stages >= 1, finish);
    } else {
      finish();
    }
  }

  /** Whoever the change comes from, as far as it can be thrown back. */
  #getOpponentInvolved(): Critter | undefined {
    const battle = globalScene.currentBattle!;
    const opponents: Critter[] = this.player ? globalScene.getEnemyField() : globalScene.getPlayerField();
    if (this.#comingFromStickyWeb) {
      const web = globalScene.arena.getTagOnSide("StickyWebTag", this.#side);
      return opponents.find((opponent) => opponent.id === web?.sourceId);
    }
    const slot = this.player ? battle.lastEnemyInvolved : battle.lastPlayerInvolved;
    return slot === undefined ? undefined : opponents[slot];
  }

  get #side(): ArenaTagSide {
    return this.player ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY;
  }

  #getEffectiveStages(critter: Critter): number {
    const stages = this.#stages * ask("stageFactor", {});
    return this.#ignoreAbilities ? stages : ask("stageChange", { critter }, stages);
  }

  /** Whatever wards off the first stat is shown; for the others it is only asked again. */
  #dropProtected(critter: Critter): BattleStat[] {
    const opponent = this.#getOpponentInvolved();
    const canReflect = opponent && !critter.getTag("OctolockTag") && !this.#comingFromMirrorArmorUser;
    const reflected: BattleStat[] = [];
    let isShown = false;
    const open = this.#stats.filter((stat) => {
      const drop = { stat, stages: this.#stages, target: critter, source: opponent ?? null };
      const find: typeof decide = isShown ? ask : decide;
      let isStopped = this.#isUnderMist(critter);
      if (isStopped && !isShown) {
        globalScene.queueMessage(t("arenaTag:mistApply"));
      }
      isStopped ||= find("protectsStat", { critter, ...drop });
      for (const protector of [critter, ...critter.getAllies()]) {
        isStopped ||= find("protectsSideStat", { critter: protector, ...drop });
      }
      if (!isStopped && canReflect) {
        isStopped = find("reflectsStatDrop", { critter, ...drop });
        if (isStopped && isShown) {
          reflected.push(stat);
        }
      }
      isShown ||= isStopped;
      return !isStopped;
    });
    if (reflected.length > 0) {
      const slot = opponent!.getBattlerIndex();
      globalScene.unshiftPhase(
        phases.create("StatStageChangePhase", slot, false, reflected, this.#stages, {
          comingFromMirrorArmorUser: true,
        }),
      );
    }
    return open;
  }

  #isUnderMist(critter: Critter): boolean {
    const user = this.use?.user;
    const getsPast = !!user?.isOpponent(critter) && ask("getsPastBarriers", { critter: user });
    return !getsPast && globalScene.arena.getTags("MistTag", this.#side).length > 0;
  }

  #finish(critter: Critter, stats: BattleStat[], stages: number, changes: number[]): void {
    if (this.#showMessage && this.#stages !== 0) {
      for (const message of getStatStageChangeMessages(critter, stats, stages, changes)) {
        globalScene.queueMessage(message);
      }
    }
    const { turnData } = critter;
    stats.forEach((stat, i) => {
      const current = critter.getStatStage(stat);
      turnData.statStagesIncreased ||= stages > 0 && current < LIMIT;
      turnData.statStagesDecreased ||= stages < 0 && current > -LIMIT;
      critter.setStatStage(stat, current + changes[i]!);
    });
    if (stages > 0 && this.#canBeCopied) {
      for (const opponent of critter.getOpponents()) {
        tell("opponentRaisedStats", { critter: opponent, stats: this.#stats, stages });
      }
    }
    tell("statsChanged", { critter, stats, stages: this.#stages, selfTarget: this.#selfTarget });
    if (this.isOriginalRaise(this.player)) {
      mirrorHerb.offerRaises(critter, stats, changes);
    }
    this.#tryWhiteHerb(critter);

    void critter.updateInfo();
    if (stats.includes(Stat.SPD) && changes.some((change) => change !== 0)) {
      onSpeedChanged(critter);
    }
    void handleTutorial(Tutorial.Stat_Change).then(() => this.end());
  }

  /** An item may undo what was lowered, when nothing more is coming. */
  #tryWhiteHerb(critter: Critter): void {
    if (this.#stages < 0 && !globalScene.findPhase((phase) => this.#isForSameCritter(phase))) {
      tell("statsLowered", { critter });
    }
  }

  #isForSameCritter(phase: Phase): phase is StatStageChangePhase {
    return phase instanceof StatStageChangePhase && phase.battlerIndex === this.battlerIndex;
  }

  /** First equal stats add up, then equal numbers of stages share a message. */
  aggregateStatStageChanges(): void {
    if (this.#stats.length === 1) {
      const [stat] = this.#stats;
      this.#absorb(
        (other) => other.#stats.length === 1 && other.#stats[0] === stat,
        (other) => (this.#stages += other.#stages),
      );
    }
    this.#absorb(
      (other) => other.#stages === this.#stages && other.#changesAim === this.#changesAim,
      (other) => this.#stats.push(...other.#stats),
    );
  }

  #absorb(matches: (other: StatStageChangePhase) => boolean, take: (other: StatStageChangePhase) => void): void {
    for (;;) {
      const other = globalScene.findPhase<StatStageChangePhase>(
        (phase) =>
          this.#isForSameCritter(phase) &&
          phase.#selfTarget === this.#selfTarget &&
          phase.#showMessage === this.#showMessage &&
          phase.#ignoreAbilities === this.#ignoreAbilities &&
          matches(phase),
      );
      if (!other || !globalScene.tryRemovePhase((phase) => phase === other)) {
        return;
      }
      take(other);
    }
  }

  /** Accuracy and evasion stay apart from the other stats. */
  get #changesAim(): boolean {
    return this.#stats.some((stat) => stat === Stat.ACC || stat === Stat.EVA);
  }
}
phases.register("StatStageChangePhase", StatStageChangePhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    StatStageChangePhase: typeof StatStageChangePhase;
  }
}
