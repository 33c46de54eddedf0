import type { CritterType } from "../../core/enums/creature";
import { TalentId } from "../../core/enums/talent";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { getTypeName } from "../../core/rules/type-chart";
import { getCritterSpecies } from "../../data/species/all-species";
import type { Critter } from "../../field/critter";
import { keyOfTalentText, safeT } from "../texts";
import { type Era, ERAS, grownIn, type Growth } from "./era-table";
import { getWaveTriggersCount, livesInEra } from "./eras";
import { getFireStacks, isMenghuoMenghuoActiveFor } from "./kazbo";
import { formatGrowth, getGrowths, getGrowthsThisWave, isYijianQingyuanActiveFor, MOST_GROWTHS_A_WAVE } from "./love";
import { getTalentReleaseTalentId } from "./release";
import {
  cycleStatBoost,
  getXingxiangCycles,
  getXingxiangIndex,
  getXingxiangName,
  isXingxiangActiveFor,
} from "./star-signs";
import { areBattleTextsLoaded, battleText } from "./texts";
import { getBugYanStacks, getSurvivalsLeft, isBugYanActiveFor } from "./tirrel";

// How far a creature's talents have come, for the corner of the screen and the release item's icon.

export function getBattleTalentRuntimeLines(critter: Critter): string[] {
  const lines: string[] = [];
  if (isBugYanActiveFor(critter)) {
    lines.push(battleText("lines.bugYan", { stacks: getBugYanStacks(critter), left: getSurvivalsLeft(critter) }));
  }
  if (isMenghuoMenghuoActiveFor(critter)) {
    lines.push(battleText("lines.blaze", { stacks: getFireStacks(critter) }));
  }
  if (isYijianQingyuanActiveFor(critter)) {
    const stacks = getGrowths(critter);
    const thisWave = `${getGrowthsThisWave(critter)}/${MOST_GROWTHS_A_WAVE}`;
    lines.push(battleText("lines.love", { stacks, percent: formatGrowth(stacks), thisWave }));
  }
  if (isXingxiangActiveFor(critter)) {
    const cycles = getXingxiangCycles(critter);
    const sign = getXingxiangName(getXingxiangIndex(critter));
    lines.push(battleText("lines.signs", { sign, cycles, percent: cycles * cycleStatBoost }));
  }
  if (critter.isPlayer()) {
    lines.push(...ERAS.filter((era) => livesInEra(critter, era)).flatMap((era) => getEraLines(critter, era)));
  }
  return lines.length === 0 || areBattleTextsLoaded() ? lines : [];
}

function getEraLines(critter: Critter, era: Era): string[] {
  const grown = grownIn(era, critter);
  /** Nothing while all of them stand at 0. Gains are written before the loss. */
  const part = (whose: string, growths: Growth[], between: string): string[] => {
    const amounts = (sign: string): string[] =>
      growths.filter(([, , step]) => step > 0 === (sign === "+")).map(([field]) => `${sign}${grown[field]}%`);
    const changes = amounts("+").join(between) + amounts("-").join(between);
    return growths.some(([field]) => grown[field]! > 0) ? [battleText("lines.eraPart", { whose, changes })] : [];
  };
  const ofType = (type: CritterType, growths: Growth[]): string[] =>
    part(battleText("lines.eraType", { type: getTypeName(type) }), growths, "/");

  const types = [...ofType(era.type, era.ofType), ...ofType(era.secondType, era.ofSecondType)];
  const own = part(getCritterSpecies(era.species)!.getName(), era.own, "");
  if (types.length + own.length === 0) {
    return [];
  }
  const triggers = battleText("lines.eraTriggers", {
    used: getWaveTriggersCount(era),
    most: era.limits.maxTriggersPerWave,
  });
  const name = safeT(keyOfTalentText(era.talent, "name"), era.talent);
  return [types, [...own, triggers]].filter((parts) => parts.length > 0).map((parts) => [name, ...parts].join(" "));
}

/** With every refresh of a panel. Those on the bench are refreshed too, and must not wipe what the fighter shows. */
export function showTalentRuntimeLines(critter: Critter): void {
  const field: Critter[] = globalScene.getPlayerField();
  if (field.includes(critter)) {
    show(getBattleTalentRuntimeLines(critter));
  }
}

/** Before every command: a new wave or a switch changes the counts, and may refresh no panel. */
export const refreshTalentRuntimeHud = (asked: Critter): void =>
  showFirstWithLines([asked, ...globalScene.getPlayerField()]);

export function refreshTalentRuntimeHudAfterLoad(): void {
  guarded("[天赋HUD] 读档后刷新失败:", () => showFirstWithLines(globalScene.getPlayerParty()), undefined);
}

function showFirstWithLines(critters: Critter[]): void {
  const standing = critters.filter((critter) => !critter.isFainted());
  show(standing.map(getBattleTalentRuntimeLines).find((lines) => lines.length > 0) ?? []);
}

function show(lines: string[]): void {
  const text = lines.join("\n");
  if (text === (globalScene.talentRuntimeHudText?.text ?? "")) {
    return;
  }
  globalScene.setTalentRuntimeHudText(text);
  // The release item's icon bears one of the counts.
  if (globalScene.getPlayerParty().some((member) => getTalentReleaseDisplayStackCount(member) !== null)) {
    globalScene.updateModifierBar(true);
  }
}

/** None for the talents that count nothing. */
export function getTalentReleaseDisplayStackCount(critter: Critter): number | null {
  switch (getTalentReleaseTalentId(critter)) {
    case TalentId.MENGHUO_MENGHUO:
      return getFireStacks(critter);
    case TalentId.BUG_YAN:
      return getBugYanStacks(critter);
    default:
      return null;
  }
}
