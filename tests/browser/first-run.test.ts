import { expect, inject } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { DESK, type GameWindow, type Player, story } from "./story";

/** What a player reads off the screen. */
interface Sight {
  wave: number;
  enemies: string[];
  cursor: number;
  /** Of whoever is asked for a move, and of the party. */
  strongestMove: number;
  firstInReserve: number;
}

const look = (player: Player): Promise<Sight> =>
  player.page.evaluate(() => {
    const scene = (window as GameWindow).__qorinGame!.scene.getScene("battle") as BattleScene;
    const screen = scene.ui.getHandler();
    const party = scene.getPlayerParty();
    // Chance must not end the run: a plain mind loses one now and then, and finds no way out of some encounters.
    party.filter(({ hp }) => hp > 0).forEach((member) => (member.hp = member.getMaxHp()));
    scene.gameMode.hasMysteryEncounters = false;
    const asked = party[(scene.currentPhase as { getFieldIndex?(): number } | null)?.getFieldIndex?.() ?? 0];
    const powers = asked?.getMoveset().map((move) => (move!.isUsable(asked) ? move!.getMove().power : -2)) ?? [];
    return {
      wave: scene.currentBattle?.waveIndex ?? 0,
      enemies: scene.getEnemyParty().map(({ name, id }) => `${name} ${id}`),
      cursor: screen.getCursor(),
      strongestMove: powers.indexOf(Math.max(...powers)),
      firstInReserve: party.findIndex((member) => member.hp > 0 && !member.isOnField()),
    };
  });

/** One press at a time, of a plain mind: strike hard, stay who you are, learn nothing new, take no gifts. */
function decide(mode: string | undefined, last: string | undefined, sight: Sight): string {
  const { cursor, strongestMove, firstInReserve } = sight;
  switch (mode) {
    case "FIGHT":
      if (cursor % 2 !== strongestMove % 2) {
        return cursor % 2 ? "ArrowLeft" : "ArrowRight";
      }
      return cursor === strongestMove ? "KeyZ" : cursor < strongestMove ? "ArrowDown" : "ArrowUp";
    case "PARTY":
      return cursor === firstInReserve ? "KeyZ" : "ArrowDown";
    case "CONFIRM":
      // No item is wanted, and no new move.
      return last !== "MODIFIER_SELECT" && last !== "SUMMARY" ? "KeyX" : cursor === 0 ? "KeyZ" : "ArrowUp";
    case "MODIFIER_SELECT":
    case "SUMMARY":
      return "KeyX";
    default:
      return "KeyZ";
  }
}

/** As far as the first command of that wave. */
async function playToWave(player: Player, wave: number): Promise<Sight> {
  let last: string | undefined;
  for (;;) {
    const mode = await player.turn();
    const sight = await look(player);
    if (mode === "COMMAND" && sight.wave >= wave) {
      return sight;
    }
    expect(mode === "TITLE" && sight.wave === 0 && last !== undefined, "the run is over").toBe(false);
    await player.press(decide(mode, last, sight));
    last = mode === "CONFIRM" || mode === "MESSAGE" ? last : mode;
  }
}

async function setOut(player: Player): Promise<void> {
  expect(await player.tapLine("New Game")).toBe(true);
  await player.see("STARTER_SELECT");
  // Through the explanation to the first one's menu. The second is picked with the guide's button.
  await player.pressUntil("OPTION_SELECT");
  await player.press("KeyZ");
  await player.tap(155, 160);
  await player.shot("starters");
  await player.pressUntil("SAVE_SLOT");
}

story(
  "a new player plays three waves, and closes the page in the middle of the second",
  async (player) => {
    const invitation = player.page.locator("#splash-popup");
    await invitation.waitFor();
    await player.pressUntil("TITLE");
    await invitation.waitFor({ state: "detached" });
    await player.shot("title");
    // As fast as the game goes.
    await player.press("PageUp", "PageUp", "PageUp", "PageUp");
    await setOut(player);

    const second = await playToWave(player, 2);
    await player.pressUntil("FIGHT");
    await player.shot("second wave");
    await player.open();
    await player.page.getByLabel("Don't show this again").tap();
    await player.tap("splash-later-btn");
    await invitation.waitFor({ state: "detached" });
    expect(await player.page.evaluate(() => localStorage.getItem("splash_popup_dont_show_again"))).toBe("true");
    await player.see("TITLE");
    await player.shot("title with a run");
    expect(await player.tapLine("Continue")).toBe(true);
    expect(await playToWave(player, 1)).toMatchObject({ wave: 2, enemies: second.enemies });
    await playToWave(player, 4);
    await player.shot("fourth wave");
  },
  DESK,
  { invited: true },
);

story(
  "who has logged out is asked for a name, until somebody has logged in",
  async (player) => {
    const invitation = player.page.locator("#splash-popup");
    await invitation.waitFor();
    await player.pressUntil("TITLE");
    await invitation.waitFor({ state: "detached" });
    await player.press("KeyM");
    await player.see("MENU");
    const name = await player.page.evaluate(() =>
      Object.keys(localStorage)
        .find((key) => key.startsWith("data_"))!
        .slice(5),
    );
    // Through the menu's explanation into its last entry.
    await player.until("LOGIN_FORM", () => player.tapLine("Log Out", "↓"));
    await player.open();
    await player.see("LOGIN_FORM");
    await invitation.waitFor();
    await player.page.getByRole("textbox").press(name[0]!);
    await invitation.waitFor({ state: "detached" });
    await player.shot("login");
    await player.page.getByRole("textbox").fill(name);
    await player.press("Enter");
    await player.see("TITLE");
    // With the page closed: a save that is just due would be refused.
    await player.page.goto("about:blank");
    await player.page.context().clearCookies();
    await player.open();
    await invitation.waitFor();
    await player.see("TITLE");
    // The press that closes the card doesn't reach the title's first entry.
    await player.press("Space");
    await invitation.waitFor({ state: "detached" });
    await player.see("TITLE");
  },
  DESK,
  { invited: true },
);

story(
  "the page that ships plays with its own files alone, each by an address that a later one won't share",
  async (player) => {
    const lasting = new Set<string>();
    const asked = new Set<string>();
    player.page.on("request", (request) => {
      const [path, query = ""] = request.url().replace(inject("release"), "").split("?") as [string, string?];
      asked.add(path);
      if (/^(locales|fonts|images|audio|packs|battle-anims)\//.test(path) && !/(^|&)t=/.test(query)) {
        lasting.add(path);
      }
    });
    await player.open();
    await player.pressUntil("TITLE");
    await setOut(player);
    await playToWave(player, 1);
    await player.shot("release");
    // Later the line may be gone.
    await expect.poll(() => asked.has("locales/en.mystery-encounters.json")).toBe(true);
    expect([...lasting]).toEqual([]);
  },
  DESK,
  { address: inject("release") },
);
