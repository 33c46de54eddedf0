import { hasJiemingConstellation } from "../../constellations/jieming/supporter";
import { constellationLevel, constellationNodeMode } from "../../constellations/nodes";
import type { AbilityId } from "../../core/enums/ability-id";
import { PassiveAttr } from "../../core/enums/creature";
import { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { getCritterSpecies } from "../../data/species/all-species";
import { CritterMove } from "../../field/critter-move";
import type { CustomCritterData } from "../../field/custom-critter-data";
import type { PlayerCritter } from "../../field/player-critter";
import { getModifierType, modifierTypes } from "../../items/modifier-types";
import { loadStarterPreferences, type StarterAttributes } from "../../save/starter-preferences";
import { resolveEryouHeldItem } from "../items/held-items";
import { getCurrentBestiaryProps } from "../../ui/species-grid/unlocks";
import { revertEryouBannedForm } from "../roster/bans";
import { eryouLineMoveset, sanitizeEryouMoveset } from "../roster/movesets";
import { FIRST_LEVEL, getOrCreateProgress } from "../roster/progress";
import { eryouFighterOf, resolveEryouIdentity } from "./identity";

/** With what a member has come. Its save tells; no rule asks. */
interface Belongings {
  ptPassiveAbilityId?: AbilityId;
  ptTraitAbilityId?: AbilityId;
  ptTraitOverrideIndex?: number;
  bloodlinePassive?: AbilityId;
  constellationLevel?: number;
}

const KEY_ITEMS = ["MEGA_BRACELET", "TOWERIZE_BAND", "LUCARA_ORB"] as const;

/** Fills the scene's party with the team's lines as the roster has them, and hands out their items. */
export function buildEryouParty(team: readonly SpeciesId[]): PlayerCritter[] {
  const party = globalScene.getPlayerParty();
  team.forEach((rootId) => party.push(buildMember(rootId)));
  for (const id of KEY_ITEMS) {
    globalScene.addModifier(getModifierType(modifierTypes[id]).newModifier(), { ignoreUpdate: true, instant: true });
  }
  team.forEach((rootId, i) => giveHeldItem(party[i]!, rootId));
  globalScene.updateModifiers(true, { instant: true });
  console.log(`[ERYOU] 队伍编制：${party.map(describe).join("　")}`);
  return party;
}

function buildMember(rootId: SpeciesId): PlayerCritter {
  const { gameData } = globalScene;
  const progress = getOrCreateProgress(gameData.getEryouData(), rootId);
  const root = getCritterSpecies(rootId)!;
  const preferences = loadStarterPreferences(globalScene.player)[rootId] ?? {};
  const fighter = eryouFighterOf(root, preferences);
  const { species, formIndex, abilityIndex, nature } = fighter;
  const { shiny, variant } = gameData.getSpeciesBestiaryAttrProps(root, getCurrentBestiaryProps(root, preferences));
  const critter = globalScene.addPlayerCritter(species, Math.max(progress.level, FIRST_LEVEL), {
    abilityIndex,
    formIndex,
    gender: resolveEryouIdentity(progress, preferences, fighter),
    shiny,
    variant,
    nature,
  });
  critter.nickname = preferences.nickname || undefined;
  critter.lucaraType = fighter.lucaraType;
  critter.setVisible(false);
  giveAbilities(critter, rootId, preferences);
  critter.moveset = chooseMoves(critter, rootId).map((move) => new CritterMove(move));
  if (revertEryouBannedForm(critter)) {
    console.log("[ERYOU] 检测到被禁用的形态（小澄的托维尔 / 搭档 / 多琳的普伦克 / 多琳的拉维洛），已回退成普通形态");
  }
  return critter;
}

function giveAbilities(critter: PlayerCritter, rootId: SpeciesId, preferences: StarterAttributes): void {
  const { ptSoudacheData: block, starterData } = globalScene.gameData;
  const { ptPassive = -1, ptTraitAbilityId = -1, ptTraitOverrideIndex = 0 } = preferences;
  const custom: CustomCritterData & Belongings = critter.customCritterData;
  if (ptPassive !== -1) {
    custom.ptPassiveAbilityId = custom.passive = ptPassive;
  }
  if (ptTraitAbilityId !== -1) {
    Object.assign(custom, { ptTraitAbilityId, ptTraitOverrideIndex });
  }
  if (block?.bloodlineSlots?.[rootId]) {
    custom.bloodlinePassive = block.bloodlineAbilities?.[rootId];
  }
  custom.constellationLevel = constellationLevel(block, rootId);
  critter.passive = starterData[rootId]?.passiveAttr === (PassiveAttr.UNLOCKED | PassiveAttr.ENABLED);
}

function chooseMoves(critter: PlayerCritter, rootId: SpeciesId): MoveId[] {
  const { level, name } = critter;
  const levelMoves = critter.getLevelMoves(1, { includeEvolutionMoves: true, includeRelearnerMoves: true });
  const { moveset, replaced } = sanitizeEryouMoveset(eryouLineMoveset(rootId), levelMoves, level);
  if (replaced.length > 0) {
    const pairs = replaced.map(({ from, to }) => `${MoveId[from]} → ${MoveId[to]}`);
    console.log(`[ERYOU] ${name} 的 禅瑟招式已替换：${pairs.join("、")}`);
  }
  if (moveset.length === 0) {
    console.warn(`[ERYOU] ${name} 自动配招为空（升级表异常），退回撞击`);
    return [MoveId.TACKLE];
  }
  return moveset;
}

/** One that can't be made is left at home. */
function giveHeldItem(holder: PlayerCritter, rootId: SpeciesId): void {
  const id = globalScene.gameData.getEryouData().heldItemAssignments[rootId];
  if (!id) {
    return;
  }
  const give = (): void => {
    const type = resolveEryouHeldItem(id, globalScene.getPlayerParty());
    if (!type) {
      throw new Error(`Unknown held item: ${id}`);
    }
    globalScene.addModifier(type.newModifier(holder), { ignoreUpdate: true, instant: true });
  };
  guarded(`[ERYOU] 持有物 ${id} 发放失败:`, give, undefined);
}

function describe(critter: PlayerCritter): string {
  const block = globalScene.gameData.ptSoudacheData;
  const rootId = critter.species.getRootSpeciesId();
  const level = constellationLevel(block, rootId);
  const mode = level === 0 ? "未选" : constellationNodeMode(rootId, 1, block) === "exclusive" ? "专属" : "通用";
  return `${critter.name}(${hasJiemingConstellation(critter) ? "解明" : "出战"}·解命${level}${mode})`;
}
