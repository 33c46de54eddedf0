import { globalScene } from "../core/global-scene";
import { randSeedItem } from "../core/random";
import { getCharVariantFromDialogue } from "./dialogue";
import type { Trainer } from "./trainer";

interface Said {
  wave: number;
  line: string;
  /** What was said from the list in an earlier wave. */
  before?: string;
}
const lastSaid = new WeakMap<string[], Said>();

/** One of the lines: the same whenever a wave is begun again, and not the one that an earlier wave has heard last. */
export function pickLine(lines: string[]): string {
  const wave = globalScene.currentBattle!.waveIndex;
  const last = lastSaid.get(lines);
  const before = last && (last.wave < wave ? last.line : last.wave === wave ? last.before : undefined);
  const others = lines.filter((other) => other !== before);
  let line = "";
  globalScene.executeWithSeedOffset(() => (line = randSeedItem(others.length > 0 ? others : lines)), wave);
  lastSaid.set(lines, { wave, line, before });
  return line;
}

const [PORTRAIT_COMES_MS, PORTRAIT_GOES_MS] = [500, 250];

/** The trainer says one of the lines, if he has any; who has a portrait shows it meanwhile. */
export async function speak(trainer: Trainer, lines: string[], speaker: string): Promise<void> {
  if (lines.length === 0) {
    return;
  }
  const { ui, charSprite } = globalScene;
  const line = pickLine(lines);
  const hasPortrait = trainer.config.hasCharSprite && !ui.shouldSkipDialogue(line);
  if (hasPortrait) {
    await globalScene.showFieldOverlay(PORTRAIT_COMES_MS);
    await charSprite.showCharacter(trainer.getKey(), getCharVariantFromDialogue(lines[0]!));
  }
  await new Promise<void>((resolve) => ui.showDialogue(line, speaker, null, resolve));
  if (hasPortrait) {
    await charSprite.hide();
    await globalScene.hideFieldOverlay(PORTRAIT_GOES_MS);
  }
}
