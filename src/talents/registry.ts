import { TalentEffectType, TalentRarity } from "../core/enums/talent";
import type { TalentDefinition } from "./definition";

const LONGEST_SHORT_DESCRIPTION = 50;

/** Every talent by its id, in the order in which the ids first came. Empty until `initializeTalentSystem` has run. */
export class TalentRegistry {
  readonly #talents = new Map<string, TalentDefinition>();

  validateTalent(talent: TalentDefinition): { valid: boolean; errors: string[] } {
    const errors = findFaults(talent);
    return { valid: errors.length === 0, errors };
  }

  /** Answers whether it was stored. */
  registerTalent(talent: TalentDefinition): boolean {
    const { valid, errors } = this.validateTalent(talent);
    if (!valid) {
      console.warn(`[TalentRegistry] 天赋 "${talent.id}" 验证失败:`, errors);
      return false;
    }
    if (this.hasTalent(talent.id)) {
      console.warn(`[TalentRegistry] 天赋 "${talent.id}" 已存在，将被覆盖`);
    }
    this.#talents.set(talent.id, talent);
    return true;
  }

  /** Answers how many were stored. */
  registerTalents(talents: TalentDefinition[]): number {
    return talents.filter((talent) => this.registerTalent(talent)).length;
  }

  getTalent(id: string): TalentDefinition | undefined {
    return this.#talents.get(id);
  }

  hasTalent(id: string): boolean {
    return this.#talents.has(id);
  }

  getAllTalents(): TalentDefinition[] {
    return [...this.#talents.values()];
  }

  getTalentName(talent: TalentDefinition): string {
    return talent.name;
  }

  getTalentShortDescription(talent: TalentDefinition): string {
    return talent.shortDescription;
  }

  getCount(): number {
    return this.#talents.size;
  }

  clear(): void {
    this.#talents.clear();
  }
}

const registry = new TalentRegistry();

export const getTalentRegistry = (): TalentRegistry => registry;

function findFaults(talent: TalentDefinition): string[] {
  const { shortDescription, rarity, tags, effectType, stackable, maxStacks } = talent;
  const isText = (value: unknown): value is string => typeof value === "string" && value !== "";
  const isBlank = (value: unknown): boolean => !isText(value) || !value.trim();
  const checks: [isFaulty: boolean, message: string][] = [
    [isBlank(talent.id), "天赋ID不能为空"],
    [isBlank(talent.name), "天赋名称不能为空"],
    [!isText(shortDescription), "简短描述不能为空"],
    [isText(shortDescription) && shortDescription.length > LONGEST_SHORT_DESCRIPTION, "简短描述不能超过50个字符"],
    [!isText(talent.fullDescription), "详细描述不能为空"],
    [!Object.values(TalentRarity).includes(rarity), `无效的稀有度: ${rarity}`],
    [!Array.isArray(tags), "标签必须是数组"],
    [Array.isArray(tags) && tags.length === 0, "天赋必须至少有一个标签"],
    [!Object.values(TalentEffectType).includes(effectType), `无效的效果类型: ${effectType}`],
    [talent.effectValue === undefined || talent.effectValue === null, "效果值不能为空"],
    [!Array.isArray(talent.conditions), "条件必须是数组"],
    [typeof stackable !== "boolean", "stackable必须是布尔值"],
    [typeof maxStacks !== "number" || maxStacks < 1, "maxStacks必须是大于0的数字"],
    [stackable !== true && maxStacks !== 1, "不可叠加的天赋maxStacks应该为1"],
  ];
  return checks.flatMap(([isFaulty, message]) => (isFaulty ? [message] : []));
}
