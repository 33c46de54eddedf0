import { guarded } from "../core/guarded";
import { getSuperBackpackManager, type SuperBackpackData } from "./backpack";
import { ensureTalents } from "./initialize";
import { type AcquiredTalent, getTalentManager, type TalentHistoryEntry } from "./manager";
import { getTalentRegistry } from "./registry";

/** The talents of a PT run as its save holds them. */
export interface TalentSystemData {
  acquiredTalents: AcquiredTalent[];
  history: TalentHistoryEntry[];
  refreshCount: number;
  pityCounter: number;
  /** Only while it is in use, and never in the history of runs. */
  superBackpack?: SuperBackpackData;
}

export function getTalentSystemData(): TalentSystemData {
  const manager = getTalentManager();
  const backpack = getSuperBackpackManager();
  const superBackpack =
    backpack.isActivated() && guarded("❌ 保存超级背包数据失败:", () => backpack.toJSON(), undefined);
  return {
    acquiredTalents: Array.from(manager.getAcquiredTalents().values(), (talent) => ({ ...talent })),
    history: manager.getHistory(),
    refreshCount: manager.getRefreshCount(),
    pityCounter: manager.getPityCounter(),
    ...(superBackpack ? { superBackpack } : {}),
  };
}

/** Before the party, whose stats depend on them. What they gave when they were taken is not given again. */
export function restoreTalents(data: Partial<TalentSystemData>): void {
  ensureTalents();
  const manager = getTalentManager();
  manager.reset();
  let skipped = 0;
  for (const talent of data.acquiredTalents ?? []) {
    if (getTalentRegistry().hasTalent(talent.talentId)) {
      manager.acquiredTalents.set(talent.talentId, { ...talent });
    } else {
      console.warn(`[TalentSystem] 跳过不存在的天赋: ${talent.talentId}`);
      skipped++;
    }
  }
  if (skipped > 0) {
    console.warn(`[TalentSystem] 共跳过 ${skipped} 个无效天赋（可能来自旧版本或测试数据）`);
  }
  manager.history = [...(data.history ?? [])];
  manager.refreshCount = data.refreshCount ?? 0;
  manager.pityCounter = data.pityCounter ?? 0;
}

/** After the party: a machine's move is drawn anew from what the members can learn. */
export function restoreSuperBackpack(data: SuperBackpackData | undefined): void {
  if (data) {
    getSuperBackpackManager().fromJSON(data);
  }
}

declare module "../save/records/session-save-data" {
  interface SessionSaveData {
    /** Only in the PT mode. */
    talentSystemData?: TalentSystemData;
  }
}
