import { debugLog } from "../core/debug-log";
import type { TalentDefinition } from "./definition";

/** What happens each time a talent is taken; `stacks` counts the new one. */
type InstantEffect = (talent: TalentDefinition, stacks: number) => void;

const instantEffectHandlers = new Map<string, InstantEffect>();

export function registerInstantEffect(id: string, handler: InstantEffect): void {
  if (instantEffectHandlers.has(id)) {
    debugLog("talent", `[InstantEffect] 天赋 "${id}" 已注册过处理器，将被覆盖`);
  }
  instantEffectHandlers.set(id, handler);
}

/** Answers whether the talent has one. */
export function runInstantEffect(talent: TalentDefinition, stacks: number): boolean {
  const handler = instantEffectHandlers.get(talent.id);
  if (handler) {
    debugLog("talent", `[InstantEffect] ${talent.id} ×${stacks}`);
    handler(talent, stacks);
  }
  return !!handler;
}
