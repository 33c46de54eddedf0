import type { ConstellationController } from "../../../constellations/controller";
import { NODES } from "../../../constellations/nodes";
import { constellationPieces } from "../../../constellations/portraits";
import { Button } from "../../../core/enums/button";
import type { SpeciesId } from "../../../core/enums/species-id";
import { UiMode } from "../../../core/enums/ui-mode";
import { registerScreen } from "../../screens";
import { UiHandler } from "../../ui-handler";
import { optionsOf, type Page, readsSkills, rowsOf, say, type TopButton, topButtonsOf } from "./page";
import { ConstellationView } from "./view";

const STEPS: Partial<Record<Button, number>> = {
  [Button.LEFT]: -1,
  [Button.UP]: -1,
  [Button.RIGHT]: 1,
  [Button.DOWN]: 1,
};
const PAGES: Partial<Record<Button, number>> = { [Button.SPEED_UP]: -3, [Button.SLOW_DOWN]: 3 };
const LAST_STAR = NODES.length - 1;

const wrap = (index: number, count: number): number => (index + count) % count;
const lastBranches = new Map<SpeciesId, number>();

/** A line's six stars, to light and to reset. Every step answers whether it was taken. */
export class PtConstellationUiHandler extends UiHandler<ConstellationController> {
  #view!: ConstellationView;
  #page?: Page;

  override setup(): void {
    const tap = (step: (page: Page) => boolean): boolean => this.#act(step);
    this.#view = new ConstellationView({
      back: () => tap(() => this.#close()),
      button: (button) => tap((page) => this.#press(page, button)),
      star: (star) => tap((page) => this.#tapStar(page, star)),
      branch: (step) => tap((page) => this.#turnPortrait(page, step)),
      row: (row) => tap((page) => this.#tapRow(page, row)),
      elsewhere: () => tap((page) => go(page, "skills")),
    });
    this.getUi().add(this.#view);
  }

  override show(controller: ConstellationController): boolean {
    super.show(controller);
    const branch = Math.min(lastBranches.get(controller.root) ?? 0, controller.portraits.length - 1);
    const star = Math.min(controller.level(), LAST_STAR);
    this.#page = { controller, step: "stars", star, row: 0, branch, message: "" };
    this.getUi().bringToTop(this.#view.setVisible(true));
    this.#view.map.setBlinking(true);
    this.#loadPortrait(this.#page);
    this.#view.draw(this.#page);
    return true;
  }

  /** The last step of each change. */
  override isFinal(button: Button): boolean {
    const step = this.#page?.step;
    return button === Button.ACTION && (step === "choosing" || step === "resetting");
  }

  override processInput(button: Button): boolean {
    if (PAGES[button]) {
      this.#view.description.scrollBy(PAGES[button]);
      return true;
    }
    return this.#act((page) => (page.top ? this.#steerTop(page, page.top, button) : this.#steer(page, button)));
  }

  #act(step: (page: Page) => boolean): boolean {
    const page = this.#page;
    if (!page || page.step === "busy") {
      return false;
    }
    const before = page.step;
    const isTaken = step(page);
    if (isTaken) {
      this.getUi().playSelect();
    }
    if (page.step !== before) {
      this.getUi().gate.turnPage();
    }
    if (page === this.#page) {
      this.#view.draw(page);
    }
    return isTaken;
  }

  #steerTop(page: Page, top: TopButton, button: Button): boolean {
    const buttons = topButtonsOf(page);
    if (button === Button.LEFT || button === Button.RIGHT) {
      page.top = buttons[wrap(buttons.indexOf(top) + STEPS[button]!, buttons.length)];
      return true;
    }
    if (button === Button.DOWN || button === Button.CANCEL) {
      return go(page, "stars");
    }
    return button === Button.ACTION && this.#press(page, top);
  }

  #steer(page: Page, button: Button): boolean {
    const step = STEPS[button];
    const rows = rowsOf(page).length;
    if (page.step === "skill") {
      return go(page, "skills");
    }
    if (button === Button.ACTION) {
      return this.#confirm(page);
    }
    if (button === Button.CANCEL) {
      return page.step === "stars" ? this.#close() : go(page, "stars");
    }
    if (!step) {
      return button === Button.CYCLE_FORM && rows === 0 && this.#turnPortrait(page, 1);
    }
    if (rows > 0) {
      page.row = wrap(page.row + step, rows);
      return true;
    }
    go(page, "stars");
    page.top = button === Button.UP && page.star === 0 ? topButtonsOf(page)[0] : undefined;
    page.star = page.top ? 0 : wrap(page.star + step, NODES.length);
    return true;
  }

  #tapStar(page: Page, star: number): boolean {
    if (readsSkills(page)) {
      return false;
    }
    if (page.step !== "resetting") {
      if (star === page.star) {
        // A double tap would light it with the first choice.
        return page.step !== "choosing" && this.#confirm(page);
      }
      page.star = star;
    }
    return go(page, "stars");
  }

  /** The choices stand closer than a finger is wide, and what is lit stays: a first tap only marks one. */
  #tapRow(page: Page, row: number): boolean {
    const hasMoved = page.row !== row;
    page.row = row;
    return this.getUi().gate.marks(hasMoved) || this.#confirm(page);
  }

  #press(page: Page, button: TopButton): boolean {
    if (!topButtonsOf(page).includes(button)) {
      return false;
    }
    if (button === "skills") {
      page.row = 0;
      return go(page, readsSkills(page) ? "stars" : "skills");
    }
    return !readsSkills(page) && (page.step === "resetting" ? this.#confirm(page) : go(page, "resetting"));
  }

  #confirm(page: Page): boolean {
    const { controller, step, star } = page;
    const level = controller.level();
    if (step === "skills") {
      return go(page, "skill");
    }
    if (step === "resetting") {
      void this.#change(page, controller.reset(), "resetFailed", () => 0);
    } else if (star !== level) {
      go(page, "stars");
      page.message = star < level ? say("alreadyLit") : say("inOrder", { node: level + 1 });
      this.getUi().playError();
      return false;
    } else if (step === "stars") {
      const options = optionsOf(page);
      page.row = Math.max(
        options.findIndex(({ value }) => value === controller.choice(star + 1)),
        0,
      );
      go(page, options.length > 0 ? "choosing" : "confirming");
    } else {
      const lighting = controller.activate(optionsOf(page)[page.row]?.value);
      void this.#change(page, lighting, "failed", () => Math.min(controller.level(), LAST_STAR));
    }
    return true;
  }

  async #change(page: Page, change: Promise<string>, fallback: string, nextStar: () => number): Promise<void> {
    go(page, "busy");
    const message = await change.catch((error: unknown) => {
      this.getUi().playError();
      return error instanceof Error ? error.message : say(fallback);
    });
    if (page === this.#page) {
      Object.assign(page, { step: "stars", star: nextStar(), message });
      this.#view.pieces.setStages(constellationPieces(page.controller.level()));
      this.#view.draw(page);
    }
  }

  #turnPortrait(page: Page, step: number): boolean {
    const { portraits, root } = page.controller;
    if (portraits.length < 2) {
      return false;
    }
    page.branch = wrap(page.branch + step, portraits.length);
    lastBranches.set(root, page.branch);
    this.#loadPortrait(page);
    return true;
  }

  #loadPortrait({ controller, branch }: Page): void {
    void this.#view.pieces.load(controller.portraits[branch]!, constellationPieces(controller.level()));
  }

  #close(): true {
    const { controller } = this.#page!;
    this.#page = undefined;
    void this.getUi().revertMode().then(controller.close);
    return true;
  }

  override clear(): void {
    super.clear();
    this.#page = undefined;
    this.#view.setVisible(false).map.setBlinking(false);
    this.#view.pieces.hide();
    this.#view.description.write("");
  }
}
registerScreen(UiMode.PT_CONSTELLATION, () => new PtConstellationUiHandler(UiMode.PT_CONSTELLATION), {
  uses: ["cycle", "speed"],
  menuButton: "leaves",
});

function go(page: Page, step: Page["step"]): true {
  Object.assign(page, { step, top: undefined, message: "" });
  return true;
}

declare module "../../screens" {
  interface ScreenRequests {
    [UiMode.PT_CONSTELLATION]: ConstellationController;
  }
}
