import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import type { TalentTag } from "../../core/enums/talent";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { addZone, onTap } from "../../ui/battle/pointing";
import { KeyHint } from "../../ui/run/records/page";
import { registerScreen } from "../../ui/screens";
import { squeezeToFit } from "../../ui/text/fit";
import { addTextObject } from "../../ui/text/text";
import { UiHandler } from "../../ui/ui-handler";
import { loadTalents } from "../initialize";
import { type AcquiredTalent, countTags } from "../manager";
import { getTalentRegistry } from "../registry";
import { addFullPage, PAGE_WIDTH } from "./full-page";
import { PagedList } from "./paged-list";

const ROWS = 3;
const ROW_HEIGHT = 50;
const [LEFT, TOP] = [12, 30];
const SUMMARY_X = 250;
const SUMMARY_HEIGHT = 140;

interface TalentViewerRequest {
  /** In the order in which they were taken. */
  talents: AcquiredTalent[];
}

/** The talents of the run, and how many stacks carry each tag. */
export class TalentViewerUiHandler extends UiHandler<TalentViewerRequest> {
  readonly #list = new PagedList<AcquiredTalent>(ROWS);
  #page!: Phaser.GameObjects.Container;
  #content!: Phaser.GameObjects.Container;
  #arrow!: Phaser.GameObjects.Image;
  #roomForRange = 0;

  override setup(): void {
    this.#content = globalScene.add.container(0, 0);
    this.#arrow = globalScene.add.image(0, 0, "cursor").setOrigin(0);
    const title = addTextObject(8, 4, t("menuUiHandler:CURRENT_TALENTS"), TextStyle.SETTINGS_LABEL);
    const x = title.x + title.displayWidth + 12;
    const back = new KeyHint(UiMode.TALENT_VIEWER, Button.CANCEL, t("settings:back"), { x, y: 12 });
    this.#roomForRange = PAGE_WIDTH - 16 - x - back.width;
    // A tap on the upper row leads up, one on the lower row down.
    const zones = [Button.UP, Button.DOWN].map((button, i) => {
      const zone = addZone(0, 24 + i * 2 * ROW_HEIGHT, PAGE_WIDTH, ROW_HEIGHT);
      onTap(zone, UiMode.TALENT_VIEWER, () => this.processInput(button));
      return zone;
    });
    this.#page = addFullPage(24).add([title, back, this.#content, this.#arrow, ...zones]);
  }

  override show(request: TalentViewerRequest): boolean {
    if (this.active) {
      return false;
    }
    super.show(request);
    this.#arrow.setVisible(false);
    this.getUi().bringToTop(this.#page.setVisible(true));
    void this.#fill(request.talents);
    return true;
  }

  async #fill(talents: AcquiredTalent[]): Promise<void> {
    await loadTalents().catch((error: unknown) => console.warn("[TalentViewer] 初始化失败:", error));
    if (this.active) {
      this.#list.reset(talents.filter(isKnown));
      this.updateDisplay();
    }
  }

  override processInput(button: Button): boolean {
    const list = this.#list;
    if (button === Button.ACTION || button === Button.CANCEL) {
      void this.getUi().revertMode();
    } else if (
      (button === Button.UP && list.moveTo(list.cursor - 1)) ||
      (button === Button.DOWN && list.moveTo(list.cursor + 1))
    ) {
      this.updateDisplay();
    } else {
      return false;
    }
    this.getUi().playSelect();
    return true;
  }

  countTags(): Map<TalentTag, number> {
    return countTags(this.#list.items);
  }

  updateDisplay(): void {
    const { page, range, cursor, start } = this.#list;
    const content = this.#content.removeAll(true);
    this.#arrow.setVisible(page.length > 0).setPosition(5, TOP + 3 + ROW_HEIGHT * (cursor - start));
    if (page.length === 0) {
      content.add(
        addTextObject(
          LEFT,
          TOP,
          t(`talentViewer:${globalScene.gameMode.isPtTalentMode ? "noTalents" : "noTalentsHere"}`),
          TextStyle.SETTINGS_LABEL,
        ),
      );
    }
    content.add(page.flatMap((talent, i) => createRow(talent, TOP + ROW_HEIGHT * i)));
    if (range) {
      const text = addTextObject(PAGE_WIDTH - 8, 4, t("talentViewer:scrollHint", range), TextStyle.WINDOW);
      content.add(squeezeToFit(text.setOrigin(1, 0), this.#roomForRange));
    }
    const tags = [...this.countTags()].toSorted(([, a], [, b]) => b - a);
    const pitch = Math.min(12, SUMMARY_HEIGHT / tags.length);
    tags.forEach(([tag, count], i) => {
      const label = t(`runHistory:talentTag.${tag}`, { defaultValue: tag });
      content.add(
        addTextObject(SUMMARY_X, TOP + 2 + pitch * i, `${label}×${count}`, TextStyle.WINDOW, { fontSize: "58px" }),
      );
    });
  }

  override clear(): void {
    super.clear();
    this.#list.reset([]);
    this.#content.removeAll(true);
    this.#page.setVisible(false);
  }
}
registerScreen(UiMode.TALENT_VIEWER, () => new TalentViewerUiHandler(UiMode.TALENT_VIEWER));

function isKnown({ talentId }: AcquiredTalent): boolean {
  const isRegistered = getTalentRegistry().hasTalent(talentId);
  if (!isRegistered) {
    console.warn(`Unknown talent: ${talentId}`);
  }
  return isRegistered;
}

function createRow({ talentId, stacks, acquiredWave }: AcquiredTalent, y: number): Phaser.GameObjects.Text[] {
  const registry = getTalentRegistry();
  const talent = registry.getTalent(talentId)!;
  const count = talent.maxStacks > 1 ? ` [${stacks}/${talent.maxStacks}]` : "";
  return [
    addTextObject(LEFT, y, registry.getTalentName(talent) + count, TextStyle.SETTINGS_LABEL),
    addTextObject(LEFT, y + 14, registry.getTalentShortDescription(talent), TextStyle.WINDOW),
    addTextObject(LEFT, y + 28, t("talentViewer:acquiredWave", { wave: acquiredWave }), TextStyle.SETTINGS_LOCKED),
  ].map((text) => squeezeToFit(text, SUMMARY_X - LEFT - 6));
}

declare module "../../ui/screens" {
  interface ScreenRequests {
    [UiMode.TALENT_VIEWER]: TalentViewerRequest;
  }
}
