import { strToU8, zipSync } from "fflate";
import type Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { vantrelApi } from "../../save/api/vantrel-api";
import { isKeptCopy } from "../../save/storage-keys";
import { loginServices, signInWith } from "../../save/external-logins";
import { actionRow } from "../options/option-select-item";
import { registerScreen } from "../screens";
import { escapeRichText } from "../text/markup";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";
import { AccountFormUiHandler } from "./account-form-ui-handler";
import type { InputFieldConfig } from "./form-modal-ui-handler";
import type { ModalConfig } from "./modal-ui-handler";

const NO_SAVES = "No save files found";
const TOO_MANY_SAVES = "Too many save files found";
const MOST_NAMES = 2;

const storedKeys = (part: string): string[] => Object.keys(localStorage).filter((key) => key.includes(part));

/** Logs a player in, by password or through another service, and helps those who have forgotten who they are. */
export class LoginFormUiHandler extends AccountFormUiHandler {
  protected readonly errors = {
    "invalid username": t("menu:invalidLoginUsername"),
    "invalid password": t("menu:invalidLoginPassword"),
    "account doesn't exist": t("menu:accountNonExistent"),
    "password doesn't match": t("menu:unmatchingPassword"),
    [NO_SAVES]: `P01: ${t("menu:noSaves")}`,
    [TOO_MANY_SAVES]: `P02: ${t("menu:tooManySaves")}`,
  };
  #helpers!: Phaser.GameObjects.Container;
  /** Makes the panel of the other services as high as the form, which an error lengthens. */
  #fitServices?: (height: number) => void;

  getModalTitle(): string {
    return t("menu:loginBeta");
  }

  getButtonLabels(): string[] {
    return [t("menu:login"), t("menu:register")];
  }

  getInputFieldConfigs(): InputFieldConfig[] {
    return [{ label: t("menu:username") }, { label: t("menu:password"), isPassword: true }];
  }

  protected override build(): void {
    super.build();
    if (loginServices.length) {
      this.modalContainer.add(this.#createServices());
    }
    const names = this.#addImage(0, 0, "settings_icon", 0.5, () => this.#showNames());
    const saves = this.#addImage(20, 0, "saving_icon", 0.75, () => this.#downloadSaves());
    this.#helpers = globalScene.add.container(0, 0, [names, saves]);
    this.modalContainer.add(this.#helpers);
  }

  #addImage(x: number, y: number, key: string, scale: number, act: () => void): Phaser.GameObjects.Image {
    return this.addPictureButton(globalScene.add.image(x, y, key).setOrigin(0).setScale(scale), act);
  }

  #createServices(): Phaser.GameObjects.Container {
    const text = t("menu:orUse");
    const width = text.length + 50;
    const frame = addWindow(0, 0, width, this.getHeight());
    const title = addTextObject(width / 2, 4, text, TextStyle.SETTINGS_LABEL).setOrigin(0.5, 0);
    const images = loginServices.map((service) =>
      this.#addImage(width / 3.1, 0, service, 0.07, () => signInWith(service)),
    );
    this.#fitServices = (height) => {
      frame.setSize(width, height);
      images.forEach((image, i) => image.setY(height - (loginServices[i] === "google" ? 60 : 40)));
    };
    return globalScene.add.container(175, 0, [frame, title, ...images]);
  }

  override updateContainer(config?: ModalConfig): void {
    super.updateContainer(config);
    const { x, y } = this.modalContainer;
    this.#helpers.setPosition(5 - x, -76 - y);
    this.#fitServices?.(this.getHeight(config));
  }

  /** There is nothing to go back to. */
  protected override cancel(): boolean {
    return false;
  }

  protected send(username: string, password: string): Promise<string | null> {
    return vantrelApi.account.login(username, password);
  }

  async #fail(error: string): Promise<void> {
    await this.getUi().setMode(UiMode.LOADING, {});
    await this.reopen(this.shownWith!, error);
  }

  /** Whose saves are on this device? */
  #showNames(): void {
    const keys = storedKeys("data_").filter((key) => !isKeptCopy(key));
    if (!keys.length || keys.length > MOST_NAMES) {
      void this.#fail(keys.length ? TOO_MANY_SAVES : NO_SAVES);
      return;
    }
    const ui = this.getUi();
    const options = keys.map((key) => actionRow(escapeRichText(key.replace("data_", "")), () => ui.revertMode()));
    void ui.setOverlayMode(UiMode.OPTION_SELECT, { options, delay: 1000 });
  }

  #downloadSaves(): void {
    const keys = [...storedKeys("data_"), ...storedKeys("sessionData")];
    if (!keys.length) {
      void this.#fail(NO_SAVES);
      return;
    }
    const files = Object.fromEntries(keys.map((key) => [`${key}.vnsv`, strToU8(localStorage.getItem(key)!)]));
    const address = URL.createObjectURL(new Blob([zipSync(files)], { type: "application/zip" }));
    Object.assign(document.createElement("a"), { href: address, download: "vantrel_saves.zip" }).click();
    setTimeout(() => URL.revokeObjectURL(address), 1000);
  }

  override clear(): void {
    super.clear();
    this.setMouseCursorStyle("default");
  }
}
registerScreen(UiMode.LOGIN_FORM, () => new LoginFormUiHandler(UiMode.LOGIN_FORM));

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.LOGIN_FORM]: ModalConfig;
  }
}
