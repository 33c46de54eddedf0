import { AdminMode } from "../../core/enums/menus";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import type { AdminAccountRecord } from "../../save/api/admin-api";
import { FormModalUiHandler, type InputFieldConfig } from "../forms/form-modal-ui-handler";
import type { Margin, ModalConfig } from "../forms/modal-ui-handler";
import { registerScreen } from "../screens";
import { colorAs, colorInWindow } from "../text/text";
import { leadingBack } from "./admin-modes";

type Field = keyof AdminAccountRecord;

const LABELS: Record<Field, string> = {
  username: "Username",
  discordId: "Discord ID",
  googleId: "Google ID",
  lastLoggedIn: "Last played",
  registered: "Registered",
};

const FIELDS: Record<AdminMode, Field[]> = {
  [AdminMode.LINK]: ["username", "discordId"],
  [AdminMode.SEARCH]: ["username"],
  [AdminMode.ADMIN]: ["username", "discordId", "googleId", "lastLoggedIn", "registered"],
};

const BUTTONS: Record<AdminMode, string> = {
  [AdminMode.LINK]: "Link Account",
  [AdminMode.SEARCH]: "Find account",
  [AdminMode.ADMIN]: "Back to search",
};

const NOBODY: AdminAccountRecord = { username: "", discordId: "", googleId: "", lastLoggedIn: "", registered: "" };

/** The services whose identity an account can carry. */
const SERVICES = {
  discordId: {
    name: "discord",
    missing: "Discord Id is required",
    link: ({ discordId, username }: AdminAccountRecord) =>
      globalScene.player.api.admin.linkAccountToDiscord({ discordId, username }),
    unlink: ({ discordId, username }: AdminAccountRecord) =>
      globalScene.player.api.admin.unlinkAccountFromDiscord({ discordId, username }),
  },
  googleId: {
    name: "google",
    missing: "Google Id is required",
    link: ({ googleId, username }: AdminAccountRecord) =>
      globalScene.player.api.admin.linkAccountToGoogleId({ googleId, username }),
    unlink: ({ googleId, username }: AdminAccountRecord) =>
      globalScene.player.api.admin.unlinkAccountFromGoogleId({ googleId, username }),
  },
};

interface AdminRequest extends ModalConfig {
  adminMode: AdminMode;
  record?: AdminAccountRecord;
  /** Of the message; a good one is green. */
  isError?: boolean;
}

/** Looks accounts up, and ties them to the players' identities elsewhere. */
export class AdminUiHandler extends FormModalUiHandler<AdminRequest> {
  #adminMode = AdminMode.SEARCH;
  #record = NOBODY;

  getModalTitle(): string {
    return "Admin panel";
  }

  getWidth(): number {
    return this.#adminMode === AdminMode.ADMIN ? 180 : 160;
  }

  override getMargin(): Margin {
    return [0, 0, 0, 0];
  }

  getButtonLabels(): string[] {
    return [BUTTONS[this.#adminMode], "Cancel"];
  }

  getInputFieldConfigs(): InputFieldConfig[] {
    const isPanel = this.#adminMode === AdminMode.ADMIN;
    return FIELDS[this.#adminMode].map((field) => ({
      label: LABELS[field],
      isReadOnly: isPanel && (!(field in SERVICES) || this.#record[field] !== ""),
    }));
  }

  override show(request: AdminRequest): boolean {
    const { adminMode, record = NOBODY, isError = false } = request;
    this.#adminMode = adminMode;
    this.#record = record;
    const fields = FIELDS[adminMode];
    this.prepare();
    this.updateFields(this.getInputFieldConfigs(), true);
    this.updateButtons(this.getButtonLabels());
    this.errorMessage.setY(47 + 20 * (fields.length - 1));
    colorInWindow(colorAs(this.errorMessage, isError ? TextStyle.SUMMARY_PINK : TextStyle.SUMMARY_GREEN));
    super.show(request);
    fields.forEach((field, i) => {
      // What the services call their users is longer than what players may write.
      this.inputs[i]!.maxLength = 0;
      this.inputs[i]!.setText(record[field]);
    });
    if (adminMode === AdminMode.ADMIN) {
      this.#addLinkButton("discordId");
      this.#addLinkButton("googleId");
    }
    this.submitAction = () => void this.#submit(this.#read());
    return true;
  }

  #addLinkButton(field: keyof typeof SERVICES): void {
    const { x, y } = this.inputContainers[FIELDS[AdminMode.ADMIN].indexOf(field)]!;
    const button = globalScene.add
      .image(x + 90, y + 8, this.#record[field] ? "unlink_icon" : "link_icon")
      .setName(`adminBtn_${field}`);
    this.modalContainer.add(this.addPictureButton(button, () => void this.#changeLink(field, this.#read())));
  }

  #read(): AdminAccountRecord {
    const texts = FIELDS[this.#adminMode].map((field, i) => [field, this.inputs[i]!.text.trim()]);
    return { ...NOBODY, ...Object.fromEntries(texts) };
  }

  async #submit(record: AdminAccountRecord): Promise<void> {
    if (this.#adminMode === AdminMode.ADMIN) {
      await this.#wait();
      await this.#open(AdminMode.SEARCH, record);
    } else if (!record.username) {
      await this.#tell("Username is required", record);
    } else if (this.#adminMode === AdminMode.LINK) {
      await this.#link(record);
    } else {
      await this.#search(record);
    }
  }

  async #link(record: AdminAccountRecord): Promise<void> {
    const { missing, link } = SERVICES.discordId;
    await this.#wait();
    const error = record.discordId ? await link(record) : missing;
    await this.#tell(error ?? "Username and discord successfully linked", record, !!error);
  }

  async #search(record: AdminAccountRecord): Promise<void> {
    await this.#wait();
    const [found, error] = await globalScene.player.api.admin.searchAccount({ username: record.username });
    if (found) {
      await this.#open(AdminMode.ADMIN, found);
    } else {
      await this.#tell(error!, record);
    }
  }

  /** Ties the shown account to the identity in the field, or unties it. */
  async #changeLink(field: keyof typeof SERVICES, record: AdminAccountRecord): Promise<void> {
    const { name, missing, link, unlink } = SERVICES[field];
    const shown = this.#record;
    if (!record[field]) {
      await this.#tell(missing, shown);
      return;
    }
    await this.#wait();
    let error = await (shown[field] ? unlink(record) : link(record));
    let found: AdminAccountRecord | undefined;
    if (!error) {
      [found, error = null] = await globalScene.player.api.admin.searchAccount({ username: record.username });
    }
    const done = `Username and ${name} successfully ${shown[field] ? "unlinked" : "linked"}`;
    await this.#tell(error ?? done, found ?? shown, !!error);
  }

  async #wait(): Promise<void> {
    await this.getUi().setMode(UiMode.LOADING, {});
  }

  async #open(mode: AdminMode, record: AdminAccountRecord): Promise<void> {
    await this.getUi().setMode(UiMode.ADMIN, { ...leadingBack(), adminMode: mode, record });
  }

  /** Opens the form anew with a message, good or bad. */
  async #tell(message: string, record: AdminAccountRecord, isError = true): Promise<void> {
    const ui = this.getUi();
    await this.#wait();
    await ui.setMode(UiMode.ADMIN, { ...this.shownWith!, errorMessage: message.trim(), record, isError });
    if (isError) {
      ui.playError();
    } else {
      ui.playSelect();
    }
  }

  override clear(): void {
    super.clear();
    this.pictureButtons.forEach((button) => button.destroy());
    this.pictureButtons = [];
  }
}
registerScreen(UiMode.ADMIN, () => new AdminUiHandler(UiMode.ADMIN));

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.ADMIN]: AdminRequest;
  }
}
