import { afterEach, expect, test, vi } from "vitest";
import { SpeciesId } from "../../src/core/enums/species-id";
import { loadLateTexts } from "../../src/core/text/i18n";
import { showLegendaryPopup } from "../../src/overlays/legendary-popup";
import { fight } from "../headless/fight";

/** As much of an element as the popup uses. */
class Box {
  hidden = false;
  className = "";
  style = {};
  children: (Box | string)[] = [];
  classList = {
    add: (name: string) => (this.className += ` ${name}`),
    remove: (name: string) => (this.className = this.className.replace(` ${name}`, "")),
  };
  get firstElementChild(): Box | undefined {
    return this.children.find((child) => child instanceof Box);
  }
  append = (...children: (Box | string)[]) => this.children.push(...children);
  replaceChildren = (...children: Box[]) => (this.children = children);
  getBoundingClientRect = () => ({});
}

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test("a popup comes in, stays, leaves and is cleared away in its own time, or in that of an earlier one", async () => {
  const { scene } = await fight({ mine: [["SHELLIP", 5]], foes: [["WIMBLE", 5]] });
  await loadLateTexts("legends");
  const [head, body] = [new Box(), new Box()];
  vi.stubGlobal("document", { head, body, createElement: () => new Box() });
  vi.useFakeTimers({ toFake: ["setTimeout"] });

  /** Announces an encounter at each of the times, and lists every change of the overlay. */
  async function film(userAgent: string, ...times: number[]): Promise<string[]> {
    vi.stubGlobal("navigator", { userAgent, hardwareConcurrency: 8, deviceMemory: 8 });
    const changes: string[] = [];
    let last = "";
    for (let now = 0; now < 5000; now++) {
      if (times.includes(now)) {
        Object.assign(scene.sys, { renderer: {} });
        await showLegendaryPopup("Orogath", "legendary", SpeciesId.OROGATH);
        Object.assign(scene.sys, { renderer: null });
      }
      const { hidden, children } = body.firstElementChild!;
      const cards = children.map((card) => (card as Box).className.replace("legendary-popup", "card"));
      const state = [...(hidden ? ["hidden"] : []), ...cards].join(", ");
      if (state !== last) changes.push(`${now}: ${(last = state)}`);
      vi.advanceTimersByTime(1);
    }
    return changes;
  }

  expect(await film("Windows", 0)).toEqual(["0: card", "50: card show", "2500: card", "2800: hidden"]);
  expect(await film("iPhone", 0)).toEqual([
    "0: card mobile-optimized",
    "20: card mobile-optimized show",
    "3000: card mobile-optimized",
    "3300: hidden",
  ]);
  expect(await film("Windows", 0, 1000)).toEqual([
    "0: card",
    "50: card show",
    "1000: card",
    "1050: card show",
    "2500: card",
    "2800: hidden",
  ]);
  expect([head.children.length, body.children.length]).toEqual([1, 1]);
});
