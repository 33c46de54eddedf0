import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import type { TalentRarity, TalentTag } from "../../core/enums/talent";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { i18n, t } from "../../core/text/i18n";
import { addChoiceZone, addZone, onTap } from "../../ui/battle/pointing";
import { KeyHint } from "../../ui/run/records/page";
import { registerScreen } from "../../ui/screens";
import { addTextObject, colorInWindow } from "../../ui/text/text";
import { UiHandler } from "../../ui/ui-handler";
import { getTalentCodexManager } from "../codex-manager";
import type { TalentDefinition } from "../definition";
import { loadTalents } from "../initialize";
import { getTalentRegistry } from "../registry";
import { tagRegistry } from "../tags";
import { createCodexDetail, nameRarity, RARITY_COLORS } from "./codex-detail";
import { addFullPage, PAGE_HEIGHT, PAGE_WIDTH } from "./full-page";
import { PagedList } from "./paged-list";

export enum TalentCodexDisplayMode {
  LIST = 0,
  TAG_FILTER = 1,
  RARITY_FILTER = 2,
  DETAIL = 3,
}
const { LIST, TAG_FILTER, RARITY_FILTER, DETAIL } = TalentCodexDisplayMode;

interface TalentCodexEntry {
  talent: TalentDefinition;
  discovered: boolean;
}

/** A list in which rows are ticked. */
class Filter<T> extends PagedList<T> {
  readonly chosen = new Set<T>();

  override reset(items: T[]): void {
    super.reset(items);
    this.chosen.clear();
  }

  toggle(): boolean {
    const { selected } = this;
    if (selected !== undefined && !this.chosen.delete(selected)) {
      this.chosen.add(selected);
    }
    return selected !== undefined;
  }

  mark(item: T, name: string): string {
    return `${this.chosen.has(item) ? "[✓]" : "[ ]"} ${name}`;
  }
}

type Row = [label: string, color?: string];

const [LEFT, TOP] = [12, 45];
const RIGHT = PAGE_WIDTH - 8;
const SMALL = { fontSize: "64px" };

/** Every talent there is, to be narrowed by tags and rarities and read one at a time. */
export class TalentCodexUiHandler extends UiHandler {
  displayMode: TalentCodexDisplayMode = LIST;
  readonly list = new PagedList<TalentCodexEntry>(9);
  readonly tags = new Filter<TalentTag>(5);
  readonly rarities = new Filter<TalentRarity>(5);
  /** Unset until the texts have come. */
  #entries?: TalentCodexEntry[];
  #page!: Phaser.GameObjects.Container;
  #content!: Phaser.GameObjects.Container;

  override setup(): void {
    this.#content = globalScene.add.container(0, 0);
    this.#page = addFullPage(40).add(this.#content);
  }

  override show(): boolean {
    if (this.active) {
      return false;
    }
    super.show();
    this.getUi().bringToTop(this.#page.setVisible(true));
    void this.#load();
    return true;
  }

  async #load(): Promise<void> {
    await loadTalents().catch((error: unknown) => console.error("[TalentCodex] 初始化失败:", error));
    if (!this.active) {
      return;
    }
    const talents = getTalentRegistry().getAllTalents();
    const { compare } = new Intl.Collator(i18n.resolvedLanguage);
    this.#entries = talents
      .map((talent) => ({ talent, name: talent.name, discovered: getTalentCodexManager().isDiscovered(talent.id) }))
      .toSorted((a, b) => compare(a.name, b.name));
    this.list.reset(this.#entries);
    this.tags.reset([...new Set(talents.flatMap(({ tags }) => tags))].toSorted());
    this.rarities.reset([...new Set(talents.map(({ rarity }) => rarity))].toSorted());
    this.#draw();
  }

  override processInput(button: Button): boolean {
    if (button === Button.CANCEL && this.displayMode === LIST) {
      void this.getUi().revertMode();
    } else if (this.#entries && this.#answer(button)) {
      this.#draw();
    } else {
      return false;
    }
    this.getUi().playSelect();
    return true;
  }

  #answer(button: Button): boolean {
    const { displayMode } = this;
    if (button === Button.CANCEL || (button === Button.ACTION && displayMode === DETAIL)) {
      return this.#turnTo(LIST);
    }
    const rows = this.#rows;
    switch (button) {
      case Button.UP:
      case Button.DOWN:
        return displayMode !== DETAIL && rows.moveTo(rows.cursor + (button === Button.UP ? -1 : 1));
      case Button.LEFT:
      case Button.RIGHT:
        return displayMode === LIST && this.#turnTo(button === Button.LEFT ? TAG_FILTER : RARITY_FILTER);
      case Button.ACTION:
        return rows instanceof Filter ? rows.toggle() && this.#applyFilters() : !!rows.selected && this.#turnTo(DETAIL);
      default:
        return false;
    }
  }

  /** Those through which the cursor moves. */
  get #rows(): PagedList<unknown> {
    return { [LIST]: this.list, [DETAIL]: this.list, [TAG_FILTER]: this.tags, [RARITY_FILTER]: this.rarities }[
      this.displayMode
    ];
  }

  #turnTo(displayMode: TalentCodexDisplayMode): true {
    this.displayMode = displayMode;
    return true;
  }

  /** A talent must carry all of the chosen tags, and be of any of the chosen rarities. */
  #applyFilters(): true {
    const [tags, rarities] = [[...this.tags.chosen], this.rarities.chosen];
    const passes = ({ talent }: TalentCodexEntry): boolean =>
      tags.every((tag) => talent.tags.includes(tag)) && (rarities.size === 0 || rarities.has(talent.rarity));
    this.list.replace(this.#entries!.filter(passes));
    return true;
  }

  // Drawing

  #draw(): void {
    const { list, tags, rarities, displayMode } = this;
    const content = this.#content.removeAll(true);
    const title = addTextObject(8, 4, t("talentCodex:title"), TextStyle.SETTINGS_LABEL);
    content.add([
      title,
      addTextObject(8, 22, t("talentCodex:progress", { total: this.#entries!.length }), TextStyle.WINDOW, SMALL),
    ]);
    if (displayMode === DETAIL) {
      content.add([
        createCodexDetail(list.selected!.talent),
        this.#addButton(Button.CANCEL, 0, 0, PAGE_WIDTH, PAGE_HEIGHT),
      ]);
    } else if (displayMode === LIST) {
      const rows = list.page.map(({ talent }): Row => [talent.name, RARITY_COLORS[talent.rarity]]);
      this.#drawRows(rows, 14, t("talentCodex:noMatch"));
      this.#drawHint(t("talentCodex:hint"), Button.LEFT, Button.RIGHT);
      const x = title.x + title.displayWidth + 12;
      content.add(new KeyHint(UiMode.TALENT_CODEX, Button.CANCEL, t("settings:back"), { x, y: 12 }));
    } else {
      if (displayMode === TAG_FILTER) {
        const rows = tags.page.map((tag): Row => [tags.mark(tag, tagRegistry.getDisplayName(tag))]);
        this.#drawRows(rows, 16, t("talentCodex:noTags"));
      } else {
        const rows = rarities.page.map((rarity): Row => [
          rarities.mark(rarity, nameRarity(rarity)),
          RARITY_COLORS[rarity],
        ]);
        this.#drawRows(rows, 16, t("talentCodex:noRarities"));
      }
      this.#drawHint(t("talentCodex:filterHint"), Button.ACTION, Button.CANCEL);
    }
  }

  #drawRows(rows: Row[], pitch: number, whenEmpty: string): void {
    const content = this.#content;
    const list = this.#rows;
    if (rows.length === 0) {
      content.add(addTextObject(LEFT, TOP, whenEmpty, TextStyle.WINDOW));
      return;
    }
    const arrow = globalScene.add.image(5, 0, "cursor").setOrigin(0);
    const point = (): void => void arrow.setY(TOP + 3 + pitch * (list.cursor - list.start));
    point();
    rows.forEach(([label, color], i) => {
      const select = (): boolean => {
        const moved = list.moveTo(list.start + i);
        point();
        return moved;
      };
      content.add([
        colorInWindow(addTextObject(LEFT, TOP + pitch * i, label, TextStyle.WINDOW), color),
        addChoiceZone([0, TOP + pitch * i, 200, pitch], { mode: UiMode.TALENT_CODEX, select }),
      ]);
    });
    content.add(arrow);
    if (list.range) {
      const { first, last, total } = list.range;
      content.add(addTextObject(RIGHT, PAGE_HEIGHT - 6, `${first}-${last}/${total}`, TextStyle.WINDOW).setOrigin(1));
      this.#drawPageArrow("↑", TOP, Math.max(list.start - rows.length, 0));
      this.#drawPageArrow("↓", TOP + 60, Math.min(last + rows.length, total) - 1);
    }
  }

  /** For a finger, which has no other way to the rows out of sight. */
  #drawPageArrow(arrow: string, y: number, target: number): void {
    const zone = addZone(RIGHT - 60, y, 60, 50);
    onTap(zone, UiMode.TALENT_CODEX, () => {
      if (this.#rows.moveTo(target)) {
        this.getUi().playSelect();
        this.#draw();
      }
    });
    this.#content.add([addTextObject(RIGHT - 8, y + 25, arrow, TextStyle.WINDOW).setOrigin(1, 0.5), zone]);
  }

  /** Each half of it can be tapped for the key that it names. */
  #drawHint(hint: string, ...buttons: [Button, Button]): void {
    const text = addTextObject(RIGHT, 22, hint, TextStyle.WINDOW, SMALL).setOrigin(1, 0);
    const half = text.displayWidth / 2;
    this.#content.add([
      text,
      ...buttons.map((button, i) => this.#addButton(button, RIGHT - half * (2 - i), 14, half, 26)),
    ]);
  }

  #addButton(button: Button, ...area: Parameters<typeof addZone>): Phaser.GameObjects.Zone {
    const zone = addZone(...area);
    onTap(zone, UiMode.TALENT_CODEX, () => this.processInput(button));
    return zone;
  }

  override clear(): void {
    super.clear();
    this.displayMode = LIST;
    this.#entries = undefined;
    this.#content.removeAll(true);
    this.#page.setVisible(false);
  }
}
registerScreen(UiMode.TALENT_CODEX, () => new TalentCodexUiHandler(UiMode.TALENT_CODEX), {
  fade: "own",
  menuButton: "leaves",
});
