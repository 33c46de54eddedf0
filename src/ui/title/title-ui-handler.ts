import type Phaser from "phaser";
import type { SpeciesId } from "../../core/enums/species-id";
import { TextStyle } from "../../core/enums/text-style";
import { WindowVariant } from "../../core/enums/ui";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { bypassLogin } from "../../core/platform/standalone";
import { randInt, randItem } from "../../core/random";
import { t } from "../../core/text/i18n";
import { appVersion } from "../../core/version";
import { defaultStarterSpecies } from "../../data/evolutions/default-starters";
import { getCritterSpecies } from "../../data/species/all-species";
import { vantrelApi } from "../../save/api/vantrel-api";
import { phoneApp } from "../../shell/load";
import type { OptionSelectConfig } from "../options/option-select-item";
import { OptionSelectUiHandler } from "../options/option-select-ui-handler";
import { SpeciesFigure } from "../run/species-figure";
import { registerScreen } from "../screens";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";
import { BATTLES_WON, getSplashMessages } from "./splash-messages";
import { TimedEventDisplay } from "./timed-event-display";

interface Member {
  species: SpeciesId;
  formIndex?: number;
}

const CENTRE = 160;
const HEIGHT = 180;
const FADE_MS = 325;
const POLL_MS = 5000;

const SPLASH_COLOR = "#fff04d";
const OUTLINE_COLOR = "#281c40";

/** Where the creatures stand, the foremost first. The left one keeps clear of the news. */
const PLACES: [x: number, y: number][] = [
  [120, 168],
  [46, 126],
  [190, 154],
];

/** Behind an event's banner nobody stands lower than this. */
const BEHIND_BANNER = 142;

interface TitleRequest extends OptionSelectConfig {
  /** Of the run that waits, if one does. */
  party?: Member[];
}

/** The title: a menu in the corner, and around it the game's name and news. */
export class TitleUiHandler extends OptionSelectUiHandler<TitleRequest> {
  /** Shown until the server has answered. */
  static readonly BATTLES_WON_FALLBACK = -99999999;

  #title!: Phaser.GameObjects.Container;
  #playerCount!: Phaser.GameObjects.Text;
  #splash!: Phaser.GameObjects.Text;
  #splashKey = "";
  #version!: Phaser.GameObjects.Text;
  #username!: Phaser.GameObjects.Text;
  #features!: Phaser.GameObjects.Container;
  #figures!: SpeciesFigure[];
  #eventDisplay?: TimedEventDisplay;
  #statsTimer?: ReturnType<typeof setInterval>;

  override setup(): void {
    super.setup();
    const ui = this.getUi();
    const logo = globalScene.add.image(CENTRE, 8, "logo").setOrigin(0.5, 0);
    const below = logo.y + logo.displayHeight;
    this.#playerCount = addLabel(318, 0, TextStyle.MESSAGE)
      .setText(`? ${t("menu:playersOnline")}`)
      .setOrigin(1, 0);
    this.#splash = addLabel(logo.x + 64, below - 8, TextStyle.MONEY)
      .setColor(SPLASH_COLOR)
      .setAngle(-20);
    this.#version = addLabel(logo.x - 68, below + 4, TextStyle.MONEY).setOrigin(0, 0.5);
    this.#username = addLabel(0, below + 4, TextStyle.MESSAGE, "48px")
      .setOrigin(0, 0.5)
      .setAlpha(0.8);
    this.#figures = PLACES.map(([x, y]) => new SpeciesFigure(x, y));
    const texts = [this.#splash, this.#version, this.#username, this.#playerCount];
    this.#title = globalScene.add
      .container(0, -HEIGHT, [...this.#figures.toReversed(), logo, ...texts])
      .setName("title")
      .setAlpha(0);
    ui.add(this.#title);
    const event = globalScene.eventManager.activeEvent();
    if (event) {
      this.#eventDisplay = new TimedEventDisplay(0, 0, event);
      this.#eventDisplay.setup();
      this.#title.add(this.#eventDisplay);
      this.#figures.forEach((figure) => figure.setY(Math.min(figure.y, BEHIND_BANNER)));
    }
    this.#addFeatures(ui);

    const { scale } = this.#splash;
    globalScene.tweens.add({
      targets: this.#splash,
      duration: fixedInt(350),
      scale: scale * 1.25,
      loop: -1,
      yoyo: true,
    });
  }

  #addFeatures(ui: Phaser.GameObjects.Container): void {
    const text = addTextObject(6, -4, t("menu:versionFeatures"), TextStyle.WINDOW, { fontSize: "42px", maxLines: 8 });
    text.setOrigin(0, 1);
    const window = addWindow(0, 0, text.displayWidth + 12, text.displayHeight + 9, { variant: WindowVariant.THIN })
      .setOrigin(0, 1)
      .setName("version-feature-bg");
    this.#features = globalScene.add
      .container(1, -1, [window, text])
      .setName("version-feature-container")
      .setSize(window.width, window.height)
      .setVisible(false);
    ui.add(this.#features);
  }

  protected override setupOptions(): void {
    this.config!.touchRows = true;
    super.setupOptions();
  }

  override show(request: TitleRequest): boolean {
    if (!super.show(request)) {
      return false;
    }
    this.#showCreatures(request.party ?? drawStarters());
    this.#playerCount.setY(HEIGHT - 13 - this.getWindowHeight());
    // Without a server nobody tells how many battles were won.
    this.#splashKey = randItem(getSplashMessages().filter((key) => !bypassLogin || key !== BATTLES_WON));
    this.#splash.setText(t(this.#splashKey, { count: TitleUiHandler.BATTLES_WON_FALLBACK }));
    void this.#showVersion();
    const { name } = globalScene.player;
    this.#username.setText(name ? `👤 ${name}` : "");
    if (globalScene.eventManager.isEventActive()) {
      this.#showEvent();
    }
    this.#features.setVisible(globalScene.showDailyTasks).setAlpha(0);
    this.#stopPolling();
    if (!bypassLogin) {
      void this.updateTitleStats();
      this.#statsTimer = setInterval(() => void this.updateTitleStats(), POLL_MS);
    }
    this.#fade(1);
    return true;
  }

  /** Between the news and the menu. */
  #showEvent(): void {
    const left = globalScene.showDailyTasks ? this.#features.width : 0;
    const right = globalScene.scaledCanvas.width - this.optionSelectBg.width - this.optionSelectBg.x;
    this.#eventDisplay?.setX(left).setWidth(right - left);
    this.#eventDisplay?.show();
  }

  #showCreatures(members: Member[]): void {
    this.#figures.forEach((figure, i) => {
      const member = members[i];
      const species = member && getCritterSpecies(member.species);
      if (species) {
        void figure.show(species, member.formIndex, figure.x < PLACES[0]![0]);
      } else {
        figure.hide();
      }
    });
  }

  async #showVersion(): Promise<void> {
    this.#writeVersion(`v${appVersion}`);
    const hotfix: unknown = (await phoneApp?.getHotfixStatus())?.hotfixVersion;
    if (typeof hotfix === "string" && hotfix && this.#title.active) {
      this.#writeVersion(`v${appVersion} +${hotfix.slice(-4)}`);
    }
  }

  /** The player's name stands behind it. */
  #writeVersion(version: string): void {
    this.#version.setText(version);
    this.#username.setX(this.#version.x + this.#version.displayWidth + 4);
  }

  /** The message box is empty when the title comes, and would show behind the menu: it goes at once. */
  #fade(alpha: number, onComplete?: () => void): void {
    const { bg } = this.getUi().getMessageHandler();
    globalScene.tweens.killTweensOf([this.#title, this.#features, bg]);
    const ease = { duration: fixedInt(FADE_MS), ease: "Sine.easeInOut" };
    globalScene.tweens.add({ targets: [this.#title, this.#features], alpha, ...ease, onComplete });
    globalScene.tweens.add({ targets: bg.setAlpha(0), alpha: 1 - alpha, ...ease });
  }

  async updateTitleStats(): Promise<void> {
    const stats = await vantrelApi.getGameTitleStats();
    if (typeof stats?.playerCount === "number" && this.#title.active) {
      this.#playerCount.setText(`${stats.playerCount} ${t("menu:playersOnline", { count: stats.playerCount })}`);
      if (this.#splashKey === BATTLES_WON) {
        this.#splash.setText(t(BATTLES_WON, { count: stats.battleCount }));
      }
    }
  }

  #stopPolling(): void {
    clearInterval(this.#statsTimer);
  }

  override clear(): void {
    super.clear();
    this.#eventDisplay?.clear();
    this.#stopPolling();
    this.#fade(0, () => {
      if (!this.active) {
        this.#features.setVisible(false);
        this.#showCreatures([]);
      }
    });
  }

  override destroy(): void {
    this.#eventDisplay?.clear();
    this.#stopPolling();
  }
}
registerScreen(UiMode.TITLE, () => new TitleUiHandler(UiMode.TITLE), { menuButton: "covers" });

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.TITLE]: TitleRequest;
  }
}

/** With a dark rim, to be read on any landscape. */
function addLabel(x: number, y: number, style: TextStyle, fontSize = "54px"): Phaser.GameObjects.Text {
  return addTextObject(x, y, "", style, { fontSize }).setShadow(0, 0).setStroke(OUTLINE_COLOR, 14).setOrigin(0.5);
}

/** The three of one generation. */
function drawStarters(): Member[] {
  const first = randInt(defaultStarterSpecies.length / PLACES.length) * PLACES.length;
  return defaultStarterSpecies.slice(first, first + PLACES.length).map((species) => ({ species }));
}
