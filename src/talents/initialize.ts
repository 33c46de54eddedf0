import { debugLog } from "../core/debug-log";
import { loadLateTexts } from "../core/text/i18n";
import * as eras from "./catalogue/eras";
import * as fixed from "./catalogue/fixed";
import { generatedTalents } from "./catalogue/generated";
import type { TalentDefinition } from "./definition";
import { getTalentRegistry } from "./registry";

/** The order counts: offers are drawn along it. */
const CATALOGUE: [label: string, talents: TalentDefinition[]][] = [
  ["测试天赋", generatedTalents],
  ["血量反伤消耗系天赋", fixed.hpCounterTalents],
  ["状态系天赋", fixed.statusTalents],
  ["冰河期天赋", eras.iceAgeTalents],
  ["石器时代天赋", eras.stoneAgeTalents],
  ["工业革命天赋", eras.industrialAgeTalents],
  ["信息文明天赋", eras.infoAgeTalents],
  ["图腾崇拜天赋", eras.totemAgeTalents],
  ["等价交换天赋", fixed.equivalentExchangeTalents],
  ["情缘/星象系天赋", fixed.bondAndHoroscopeTalents],
];

/** Whoever is about to show a talent waits for this: no start fetches their texts. */
export async function loadTalents(): Promise<void> {
  await loadLateTexts("talents");
  ensureTalents();
}

/** Enough for the rules, which need no texts. */
export function ensureTalents(): void {
  if (getTalentRegistry().getCount() === 0) {
    initializeTalentSystem();
  }
}

export function initializeTalentSystem(): void {
  const log = (line: string): void => debugLog("talent", `[TalentSystem] ${line}`);
  log("开始初始化天赋系统...");
  const counts = CATALOGUE.map(([, talents]) => getTalentRegistry().registerTalents(talents));
  const registered = counts.reduce((sum, count) => sum + count);
  const total = CATALOGUE.flatMap(([, talents]) => talents).length;
  log(`天赋系统初始化完成: 成功注册 ${registered}/${total} 个天赋`);
  CATALOGUE.forEach(([label, talents], i) => log(`- ${label}: ${counts[i]}/${talents.length}`));
  if (registered < total) {
    console.warn(`[TalentSystem] 警告: ${total - registered} 个天赋注册失败`);
  }
}
