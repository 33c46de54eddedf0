import { BattlerIndex, BattleSpec } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { FieldPhase } from "./field-phase";

/** A step that concerns one place on the field, whoever stands there when it starts. */
export class CritterPhase extends FieldPhase {
  /** Some callers pass a creature's id, which finds it off the field too. */
  protected battlerIndex: BattlerIndex;
  protected readonly player: boolean;
  protected readonly fieldIndex: number;

  /** Without a place, the first active creature's. */
  constructor(battlerIndex?: BattlerIndex) {
    super();
    this.battlerIndex = battlerIndex ?? globalScene.getField(true)[0]?.getBattlerIndex() ?? BattlerIndex.PLAYER;
    this.player = this.battlerIndex < BattlerIndex.ENEMY;
    this.fieldIndex = this.battlerIndex - (this.player ? BattlerIndex.PLAYER : BattlerIndex.ENEMY);
  }

  getCritter(): Critter | undefined {
    const { battlerIndex, player, fieldIndex } = this;
    const standing =
      globalScene.getField()[battlerIndex] ??
      (player ? globalScene.getPlayerField() : globalScene.getEnemyField())[fieldIndex];
    if (standing) {
      return standing;
    }
    const byId = globalScene.getCritterById(battlerIndex);
    if (byId) {
      console.warn(
        `[CritterPhase] ${this.phaseName}: 槽位 ${battlerIndex} 为空，已按 id 兜底取到 ${byId.name}，请检查该索引来源`,
      );
      return byId;
    }
    console.error(
      `[CritterPhase] ${this.phaseName}: 取不到灵兽 battlerIndex=${battlerIndex} player=${player} fieldIndex=${fieldIndex}`,
    );
    return undefined;
  }

  /** Ends the phase. A final boss whose first life was spent in it rises again before the next one. */
  protected endAndRaiseFinalBoss(): void {
    const critter = globalScene.currentBattle?.battleSpec === BattleSpec.FINAL_BOSS && this.getCritter();
    if (critter) {
      globalScene.initFinalBossPhaseTwo(critter);
    } else {
      super.end();
    }
  }

  /** Remembers who acted last on a side: changes of stats that are thrown back go there. */
  protected noteInvolved(critter: Critter): void {
    const fieldIndex = critter.getFieldIndex();
    if (fieldIndex >= 0) {
      globalScene.currentBattle![critter.isPlayer() ? "lastPlayerInvolved" : "lastEnemyInvolved"] = fieldIndex;
    }
  }
}
phases.register("CritterPhase", CritterPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    CritterPhase: typeof CritterPhase;
  }
}
