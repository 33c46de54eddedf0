import { rm } from "node:fs/promises";
import { join } from "node:path";
import { type Browser, type BrowserContextOptions, chromium, type Page } from "playwright-core";
import { expect, inject, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";

/** Whoever waits longer for one thing is stuck, and so is a story that takes twice as long. */
const PATIENCE_MS = 240_000;

export const DESK: BrowserContextOptions = { viewport: { width: 1280, height: 720 }, hasTouch: true };
export const PHONE: BrowserContextOptions = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };

/** A player at the built page. The screen is the game's layout of 320 x 180. */
export class Player {
  readonly #since = Date.now();
  /** Errors in the console and requests that failed. A story that means one to happen removes it from here. */
  readonly problems = new Set<string>();
  readonly page: Page;
  readonly #address: string;

  constructor(page: Page, address = inject("address")) {
    this.page = page;
    this.#address = address;
    page.on("pageerror", (error) => this.problems.add(String(error)));
    page.on("console", (message) => {
      if (message.type() === "error") {
        this.problems.add(`${message.text()} ${message.location().url}`.trim());
      }
    });
  }

  /** Opens the page, or loads it again. */
  async open(): Promise<void> {
    await this.page.goto(this.#address);
    await this.page.locator("canvas").waitFor();
  }

  /**
   * Waits until it is the player's turn, and tells the mode of the game's interface. What is shown then stays until the next
   * press, however busy the machine is: else a press could meet what comes after the thing that it was meant for.
   */
  async turn(): Promise<string> {
    const mode = (await (await this.page.waitForFunction(findTurn)).jsonValue())!;
    if (Date.now() - this.#since > 2 * PATIENCE_MS) {
      throw new Error(`The game got no further than ${mode}`);
    }
    return mode;
  }

  /** Waits until the game shows this mode, and takes presses there. */
  async see(mode: string): Promise<void> {
    await this.page.waitForFunction(`(${findTurn})() === "${mode}"`);
  }

  /** Does this at each turn until the game shows this mode. */
  async until(mode: string, act: () => Promise<unknown>): Promise<void> {
    while ((await this.turn()) !== mode) {
      await act();
    }
  }

  /** Presses keys one after the other, by the names that browsers give them: "Enter", "ArrowDown", "KeyZ". */
  async press(...keys: string[]): Promise<void> {
    const { keyboard } = this.page;
    for (const key of keys) {
      // Sent together: a busy machine would hold the key down until the game repeats it.
      await Promise.all([keyboard.down(key), keyboard.up(key)]);
    }
  }

  /** Without a key it confirms whatever comes, as somebody does who has read it. */
  async pressUntil(mode: string, key = "KeyZ"): Promise<void> {
    await this.until(mode, () => this.press(key));
  }

  /** Taps a point of the layout, or one of the on-screen buttons by its id. */
  async tap(x: number, y: number): Promise<void>;
  async tap(button: string): Promise<void>;
  async tap(target: number | string, y = 0): Promise<void> {
    if (typeof target === "string") {
      return this.page.locator(`#${target}`).tap();
    }
    await this.#draw();
    const box = (await this.page.locator("canvas").boundingBox())!;
    await this.page.touchscreen.tap(box.x + (target / 320) * box.width, box.y + (y / 180) * box.height);
  }

  /** Taps the first of these lines of text that can be seen, and tells whether there was one. */
  async tapLine(...lines: string[]): Promise<boolean> {
    const point = await this.page.evaluate(findLine, lines);
    if (point) {
      await this.tap(...point);
    }
    return !!point;
  }

  /** Keeps a picture as screenshots/<name>.png. */
  async shot(name: string): Promise<void> {
    await this.#draw();
    await this.page.screenshot({ path: join("screenshots", `${name}.png`) });
  }

  /** Only what has been drawn can be seen or tapped. */
  async #draw(): Promise<void> {
    await this.page.evaluate(() => ((window as GameWindow).nextDrawing = 0));
    await this.page.waitForFunction(() => {
      const { __qorinGame: game, nextDrawing } = window as GameWindow;
      return !game?.loop.started || nextDrawing !== 0;
    });
  }
}

export type GameWindow = Window & { __qorinGame?: Phaser.Game; nextDrawing?: number };

/** What a screen may have to say of itself. */
interface Screen {
  isReady: boolean;
  blockInput?: boolean;
  pendingPrompt?: boolean;
  tutorialActive?: boolean;
  awaitingActionInput?: boolean;
}

/** Runs in the page. Fades, texts that are being written and lists that take no answer yet go on by themselves. */
function findTurn(): string | undefined {
  const scene = (window as GameWindow).__qorinGame?.scene.getScene("battle") as BattleScene | undefined;
  const screen = scene?.ui?.getHandler() as unknown as Screen | undefined;
  if (!screen?.isReady || screen.blockInput || screen.pendingPrompt || scene!.ui.overlayActive) {
    return undefined;
  }
  const mode = document.getElementById("touchControls")!.dataset.uiMode;
  const isText = mode === "MESSAGE" || screen.tutorialActive;
  return isText && !screen.awaitingActionInput ? undefined : mode;
}

/** Runs in the page. The middle of the line, on the layout. */
function findLine(wanted: string[]): [x: number, y: number] | undefined {
  const shown = (object: Phaser.GameObjects.GameObject): Phaser.GameObjects.Text[] => {
    const { visible, list } = object as Phaser.GameObjects.Container;
    return !visible ? [] : list ? list.flatMap(shown) : "text" in object ? [object as Phaser.GameObjects.Text] : [];
  };
  const texts = (window as GameWindow).__qorinGame!.scene.getScene("battle").children.list.flatMap(shown);
  for (const line of wanted) {
    for (const text of texts) {
      const lines = text.text.replaceAll(/\[.*?\]/g, "").split("\n");
      const row = lines.findIndex((written) => written.trim() === line);
      if (row !== -1) {
        const { centerX, top, height } = text.getBounds();
        return [centerX / 6, (top + (height * (row + 0.5)) / lines.length) / 6];
      }
    }
  }
  return undefined;
}

/** Runs in the page. Where only a part was drawn anew, the picture has to be what drawing all of it gives. */
function checkPicture(game: Phaser.Game): void {
  const renderer = game.renderer as Phaser.Renderer.WebGL.WebGLRenderer;
  const read = (): Uint32Array => {
    const { gl, width, height } = renderer;
    const pixels = new Uint32Array(width * height);
    gl.readPixels(0, 0, width, height, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(pixels.buffer));
    return pixels;
  };
  const shown = read();
  renderer.emit("restorewebgl");
  renderer.preRender();
  game.scene.render(renderer);
  renderer.postRender();
  // The title's light follows the clock, which goes on between the two.
  const differ = (one: number, other: number): boolean =>
    one !== other && [0, 8, 16].some((shift) => Math.abs(((one >> shift) & 255) - ((other >> shift) & 255)) > 2);
  const wrong = read().findIndex((color, i) => differ(color, shown[i]!));
  if (wrong !== -1) {
    console.error(`The picture is out of date at ${wrong % renderer.width}, ${Math.floor(wrong / renderer.width)}`);
  }
}

/** Without a graphics card a frame takes far longer to draw than to play: all are played, and few are drawn. */
function drawSparingly(): void {
  const page = window as GameWindow;
  const waiting = setInterval(() => {
    const game = page.__qorinGame;
    if (!game?.loop.started) {
      return;
    }
    clearInterval(waiting);
    game.loop.callback = (time, delta) => {
      if (time < (page.nextDrawing ?? 0)) {
        game.headlessStep(time, delta);
      } else {
        page.nextDrawing = time + 2000;
        game.renderer.once("postrender", () => checkPicture(game));
        game.step(time, delta);
      }
    };
  }, 20);
}

function declineInvitation(): void {
  // A blank page has no storage.
  if (location.protocol === "http:") {
    localStorage.setItem("splash_popup_dont_show_again", "true");
  }
}

/** Plays in a new browser, from the first visit on. It fails as well when anything went wrong behind the scenes. */
export function story(
  name: string,
  play: (player: Player) => Promise<void>,
  device = DESK,
  { invited = false, address = inject("address") } = {},
): void {
  test.skipIf(!address)(`${name}`, async () => {
    // The next visitor is new to the account server too.
    await rm(join(inject("data"), "visitor.json"), { force: true });
    const browser: Browser = await chromium.launch({ executablePath: inject("chromium"), timeout: PATIENCE_MS });
    try {
      const page = await browser.newPage(device);
      page.setDefaultTimeout(PATIENCE_MS);
      await page.addInitScript(`(${drawSparingly})();${checkPicture}`);
      // The card that invites to the channel comes by the clock, and would catch a tap that is meant for the game.
      if (!invited) {
        await page.addInitScript(declineInvitation);
      }
      const player = new Player(page, address);
      try {
        await player.open();
        await play(player);
      } catch (error) {
        await player.shot(`failed ${name}`);
        throw new Error([String(error), ...player.problems].join("\n"), { cause: error });
      }
      expect([...player.problems]).toEqual([]);
    } finally {
      await browser.close();
    }
  });
}
