import type Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/holders";
import { randItem } from "../../core/random";
import { t } from "../../core/text/i18n";
import { appVersion } from "../../core/version";
import { loggedInUser } from "../../save/account";
import { vantrelApi } from "../../save/api/vantrel-api";
import { OptionSelectUiHandler } from "../options/option-select-ui-handler";
import { hasScreen, registerScreen } from "../screens";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";
import { BATTLES_WON, getSplashMessages } from "./splash-messages";

const CENTRE = 160;
const HEIGHT = 180;
const FADE_MS = 325;
const POLL_MS = 5000;

const VERSION_FEATURES = [
  "【5.0版本特色】",
  "二游：4 打 6，速度制出手",
  "二游：养成 + 副本 + 深渊",
  "搜打撤：新增 守门员 Boss ",
  "命之座系统改变灵兽玩法",
  "新模式很多功能可以直接触屏",
];

/** The title: a menu in the corner, and around it the game's name and news. */
export class TitleUiHandler extends OptionSelectUiHandler {
  /** Shown until the server has answered. */
  static readonly BATTLES_WON_FALLBACK = -99999999;

  #title!: Phaser.GameObjects.Container;
  #playerCount!: Phaser.GameObjects.Text;
  #splash!: Phaser.GameObjects.Text;
  #splashKey = "";
  #version!: Phaser.GameObjects.Text;
  #username!: Phaser.GameObjects.Text;
  #features!: Phaser.GameObjects.Container;
  #statsTimer?: ReturnType<typeof setInterval>;

  override setup(): void {
    super.setup();
    const ui = this.getUi();
    const logo = globalScene.add.image(CENTRE, 8, "logo").setOrigin(0.5, 0);
    const below = logo.y + logo.displayHeight;
    const small = { fontSize: "54px" };
    this.#playerCount = addTextObject(318, 0, `? ${t("menu:playersOnline")}`, TextStyle.MESSAGE, small).setOrigin(1, 0);
    this.#splash = addTextObject(logo.x + 64, below - 8, "", TextStyle.MONEY, small)
      .setOrigin(0.5)
      .setAngle(-20);
    this.#version = addTextObject(logo.x - 60, below + 4, "", TextStyle.MONEY, small).setOrigin(0.5);
    this.#username = addTextObject(logo.x - 46, below + 4, "", TextStyle.WINDOW, { fontSize: "48px" })
      .setOrigin(0, 0.5)
      .setAlpha(0.8);
    this.#title = globalScene.add
      .container(0, -HEIGHT, [logo, this.#splash, this.#version, this.#username, this.#playerCount])
      .setName("title")
      .setAlpha(0);
    ui.add(this.#title);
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
    const text = addTextObject(4, -8, VERSION_FEATURES.join("\n"), TextStyle.WINDOW, { maxLines: 8, lineSpacing: 8 });
    text.setOrigin(0, 1);
    const width = Math.max(text.displayWidth + 24, 90);
    const window = addWindow(0, 0, width, (VERSION_FEATURES.length + 1) * 16)
      .setOrigin(0, 1)
      .setName("version-feature-bg");
    this.#features = globalScene.add
      .container(1, 2, [window, text])
      .setName("version-feature-container")
      .setVisible(false);
    ui.add(this.#features);
  }

  protected override setupOptions(): void {
    this.config!.touchRows = true;
    super.setupOptions();
  }

  override show(args: unknown[]): boolean {
    if (!super.show(args)) {
      return false;
    }
    this.#playerCount.setY(HEIGHT - 13 - this.getWindowHeight());
    this.#splashKey = randItem(getSplashMessages());
    this.#splash.setText(t(this.#splashKey, { count: TitleUiHandler.BATTLES_WON_FALLBACK }));
    this.#version.setText(`v${appVersion}`);
    this.#username.setText(loggedInUser?.username ? `👤 ${loggedInUser.username}` : "");
    void this.updateTitleStats();
    // The news are all of one mode.
    const hasNews = globalScene.showDailyTasks && hasScreen(UiMode.ERYOU_LOBBY);
    this.#features.setVisible(hasNews).setAlpha(0);
    this.#stopPolling();
    this.#statsTimer = setInterval(() => void this.updateTitleStats(), POLL_MS);
    this.#fade(1);
    return true;
  }

  #fade(alpha: number, onComplete?: () => void): void {
    const ease = { duration: fixedInt(FADE_MS), ease: "Sine.easeInOut" };
    globalScene.tweens.add({ targets: [this.#title, this.#features], alpha, ...ease, onComplete });
    globalScene.tweens.add({ targets: this.getUi().getMessageHandler().bg, alpha: 1 - alpha, ...ease });
  }

  async updateTitleStats(): Promise<void> {
    const stats = await vantrelApi.getGameTitleStats();
    if (stats && this.#title.active) {
      this.#playerCount.setText(`${stats.playerCount} ${t("menu:playersOnline")}`);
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
    this.#stopPolling();
    this.#fade(0, () => !this.active && this.#features.setVisible(false));
  }

  override destroy(): void {
    this.#stopPolling();
  }
}
registerScreen(UiMode.TITLE, () => new TitleUiHandler(UiMode.TITLE));
