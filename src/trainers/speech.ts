import { globalScene } from "../core/global-scene";
import { randSeedItem } from "../core/random";
import { i18n } from "../core/text/i18n";
import { getCharVariantFromDialogue } from "./dialogue";
import type { Trainer } from "./trainer";

interface Said {
  /** The run and the wave. */
  meeting: string;
  line: string;
}
const lastSaid = new WeakMap<string[], Said>();

/** One of the lines: the same whenever a wave is begun again, and never the one that was heard last. */
export function pickLine(lines: string[], seedOffset = globalScene.currentBattle!.waveIndex): string {
  const meeting = `${globalScene.seed} ${seedOffset}`;
  const last = lastSaid.get(lines);
  if (last?.meeting === meeting) {
    return last.line;
  }
  const others = lines.filter((other) => other !== last?.line);
  let line = "";
  globalScene.executeWithSeedOffset(
    () => (line = others.length > 0 ? randSeedItem(others) : sayOtherwise(lines[0]!)),
    seedOffset,
  );
  lastSaid.set(lines, { meeting, line });
  return line;
}

/** A class with one line only has a second way of putting it. */
function sayOtherwise(line: string): string {
  return i18n.exists(`${line}_again`) ? `${line}_again` : line;
}

const [PORTRAIT_COMES_MS, PORTRAIT_GOES_MS] = [500, 250];

/** The trainer says one of the lines, if he has any; who has a portrait shows it meanwhile. */
export async function speak(trainer: Trainer, lines: string[], speaker: string, seedOffset?: number): Promise<void> {
  if (lines.length === 0) {
    return;
  }
  const { ui, charSprite } = globalScene;
  const line = pickLine(lines, seedOffset);
  const hasPortrait = trainer.config.hasCharSprite && !ui.shouldSkipDialogue(line);
  if (hasPortrait) {
    await globalScene.showFieldOverlay(PORTRAIT_COMES_MS);
    // The portrait stands where the trainer does, whose head would look out over it.
    fade(trainer, 0, PORTRAIT_COMES_MS);
    // What was said before does not come from this mouth.
    ui.clearText();
    await charSprite.showCharacter(trainer.getKey(), getCharVariantFromDialogue(lines[0]!));
  }
  await new Promise<void>((resolve) => ui.showDialogue(line, speaker, { callback: resolve }));
  if (hasPortrait) {
    await charSprite.hide();
    fade(trainer, 1, PORTRAIT_GOES_MS);
    await globalScene.hideFieldOverlay(PORTRAIT_GOES_MS);
  }
}

function fade(trainer: Trainer, alpha: number, duration: number): void {
  globalScene.tweens.add({ targets: trainer, alpha, duration });
}
