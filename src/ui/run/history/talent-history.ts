import type Phaser from "phaser";
import { TalentRarity, type TalentTag } from "../../../core/enums/talent";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { guarded } from "../../../core/guarded";
import { WIDE_LETTER } from "../../../core/text/fonts";
import { hasLateTexts, t } from "../../../core/text/i18n";
import type { TalentDefinition } from "../../../talents/definition";
import { ensureTalents } from "../../../talents/initialize";
import { getTalentRegistry } from "../../../talents/registry";
import { RARITY_COLORS } from "../../../talents/screens/codex-detail";
import type { TalentHistoryEntry } from "../../../talents/manager";
import { squeezeToFit } from "../../text/fit";
import { addTextObject, colorInWindow } from "../../text/text";
import { addWindow } from "../../window";

const SHOWN = 30;
const COLUMNS = 5;

/** The talents of a run in the order in which they were taken, over the whole screen. */
export function createTalentHistory(history: TalentHistoryEntry[]): Phaser.GameObjects.Container {
  guarded("The talents can't be listed:", ensureTalents, undefined);
  const { add, scaledCanvas } = globalScene;
  const talents = history.map(({ talentId }) => findTalent(talentId));
  const title = addTextObject(20, 15, t("runHistory:talentHistory"), TextStyle.SETTINGS_LABEL, { fontSize: "70px" });
  const tally = addTextObject(title.x + title.displayWidth + 6, 18, tallyTags(talents), TextStyle.WINDOW, {
    fontSize: "42px",
  });
  const page = add.container(0, 0, [
    add.rectangle(-1, -1, scaledCanvas.width, scaledCanvas.height, 0, 0.7).setOrigin(0),
    addWindow(10, 10, 300, 160),
    title,
    squeezeToFit(tally, 300 - tally.x),
  ]);
  const hasTexts = hasLateTexts("talents");
  history.slice(0, SHOWN).forEach(({ talentName, wave }, i) => {
    const [x, y] = [25 + (i % COLUMNS) * 56, 35 + Math.floor(i / COLUMNS) * 20];
    // The run may have been played in another language.
    const fullName = (hasTexts && talents[i]?.name) || talentName;
    // Eight Latin letters would say next to nothing.
    const name = fullName.length > 8 && WIDE_LETTER.test(fullName) ? `${fullName.slice(0, 7)}...` : fullName;
    const color = RARITY_COLORS[talents[i]?.rarity ?? TalentRarity.COMMON];
    page.add([
      squeezeToFit(colorInWindow(addTextObject(x, y, name, TextStyle.WINDOW, { fontSize: "48px" }), color), 54),
      colorInWindow(
        addTextObject(x, y + 10, t("runHistory:talentWave", { wave }), TextStyle.WINDOW, { fontSize: "38px" }),
        "#aaaaaa",
      ),
    ]);
  });
  if (history.length > SHOWN) {
    const more = t("runHistory:moreTalents", { amount: history.length - SHOWN });
    const text = addTextObject(300, 164, more, TextStyle.WINDOW, { fontSize: "45px" }).setOrigin(1);
    page.add(colorInWindow(text, "#ffaa00"));
  }
  return page;
}

function findTalent(id: string): TalentDefinition | undefined {
  const talent = getTalentRegistry().getTalent(id);
  if (!talent) {
    console.warn(`Unknown talent: ${id}`);
  }
  return talent;
}

/** The most frequent first. */
function tallyTags(talents: (TalentDefinition | undefined)[]): string {
  const counts = new Map<TalentTag, number>();
  for (const tag of talents.flatMap((talent) => talent?.tags ?? [])) {
    counts.set(tag, (counts.get(tag) ?? 0) + 1);
  }
  return [...counts]
    .toSorted(([, a], [, b]) => b - a)
    .map(([tag, count]) => `${t(`runHistory:talentTag.${tag}`, { defaultValue: tag })}×${count}`)
    .join("  ");
}
