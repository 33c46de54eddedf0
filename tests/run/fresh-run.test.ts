import { expect, test } from "vitest";
import { GameModes } from "../../src/core/enums/run";
import type { PhaseOf } from "../../src/core/phase";
import { ensureTalents } from "../../src/talents/initialize";
import { getTalentManager } from "../../src/talents/manager";
import { getTalentRegistry } from "../../src/talents/registry";
import { Page } from "../save/page";

const page = new Page();

/** What is left by itself: the queues, the clock, and what the page has loaded or asked for meanwhile. */
const OF_THE_PAGE = /^(current|standby)Phase|^phaseQueue|^playTimeTimer|[bB]gm|^infoToggles/;

/** Every field of the run and of the scene around it, pictures aside. */
function fields(): Record<string, unknown> {
  const { scene } = page;
  const all = { ...scene, ...scene.run, ...Object.fromEntries(scene.run.kept) };
  const isPlain = ([key, value]: [string, unknown]): boolean =>
    !OF_THE_PAGE.test(key) &&
    (typeof value !== "object" || !value || [Array, Object, Map].includes(value.constructor as never));
  return structuredClone(Object.fromEntries(Object.entries(all).filter(isPlain)));
}

/** Chooses the mode at the title, in a run of that seed, as far as the starters. */
async function begin(mode: GameModes): Promise<Record<string, unknown>> {
  page.scene.setSeed("the same");
  page.scene.resetSeed();
  (page.scene.currentPhase as PhaseOf<"TitlePhase">).startSelectedMode(mode);
  await page.waitFor("STARTER_SELECT");
  return fields();
}

test.each(["lost", "given up at the starters"])(
  "a run that was %s leaves nothing to one of another mode",
  async (how) => {
    await page.open();
    const fresh = await begin(GameModes.ENDLESS);

    await page.open();
    await begin(GameModes.CLASSIC);
    if (how === "lost") {
      await page.playToWave(2);
      const { scene } = page;
      ensureTalents();
      getTalentManager().acquireTalent(getTalentRegistry().getAllTalents()[0]!, 2);
      Object.assign(scene, {
        money: 7,
        score: 7,
        onceFlags: { seen: true },
        ptSoudacheEarned: 7,
        lockModifierTiers: true,
      });
      Object.assign(scene, { eryouSession: { kind: "abyss", level: 1 }, ptSoudacheRetreatFloors: [7] });
      await page.playToTitle(true);
    } else {
      page.press("CANCEL");
      page.choose("menu:yes");
      await page.waitFor("TITLE");
    }
    expect(await begin(GameModes.ENDLESS)).toEqual(fresh);
  },
);
