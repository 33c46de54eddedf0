import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { t } from "../../core/text/i18n";
import { vantrelApi } from "../../save/api/vantrel-api";
import { registerScreen } from "../screens";
import { addTextObject } from "../text/text";
import { AccountFormUiHandler } from "./account-form-ui-handler";
import { fitWidth, type InputFieldConfig } from "./form-modal-ui-handler";
import type { ModalConfig } from "./modal-ui-handler";

/** Makes an account, and logs in to it. */
export class RegistrationFormUiHandler extends AccountFormUiHandler {
  protected readonly errors = {
    "invalid username": t("menu:invalidRegisterUsername"),
    "invalid password": t("menu:invalidRegisterPassword"),
    "failed to add account record": t("menu:usernameAlreadyUsed"),
  };

  getModalTitle(): string {
    return t("menu:register");
  }

  override getButtonTopMargin(): number {
    return 8;
  }

  getButtonLabels(): string[] {
    return [t("menu:register"), t("menu:backToLogin")];
  }

  getInputFieldConfigs(): InputFieldConfig[] {
    return [
      { label: t("menu:username") },
      { label: t("menu:password"), isPassword: true },
      { label: t("menu:confirmPassword"), isPassword: true },
    ];
  }

  protected override build(): void {
    super.build();
    const warning = addTextObject(10, 85, t("menu:registrationAgeWarning"), TextStyle.TOOLTIP_CONTENT, {
      fontSize: "56px",
    });
    this.modalContainer.add(fitWidth(warning, this.getWidth() - 20));
  }

  protected async send(username: string, password: string, confirmation: string): Promise<string | null> {
    if (!password) {
      return "invalid password";
    }
    if (password !== confirmation) {
      return t("menu:passwordNotMatchingConfirmPassword");
    }
    const { account } = vantrelApi;
    return (await account.register(username, password)) ?? account.login(username, password);
  }
}
registerScreen(UiMode.REGISTRATION_FORM, () => new RegistrationFormUiHandler(UiMode.REGISTRATION_FORM));

declare module "../screens" {
  interface ScreenRequests {
    [UiMode.REGISTRATION_FORM]: ModalConfig;
  }
}
