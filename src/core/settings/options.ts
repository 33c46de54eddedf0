import { t } from "../text/i18n";

/** One choice of a setting. Its texts are translated whenever they are shown. */
export interface SettingOption {
  /** What the setting goes by, in every language. */
  value: string;
  label: string;
  /** The player is asked before the option takes effect, */
  needConfirmation?: boolean;
  /** with this question, or an ordinary one. */
  confirmationMessage?: string;
}

export function option(value: string, labelKey: string, question?: string): SettingOption {
  return {
    value,
    get label() {
      return t(`settings:${labelKey}`);
    },
    needConfirmation: question !== undefined,
    get confirmationMessage() {
      return question && t(`settings:${question}`);
    },
  };
}

/** Looks the same in every language. */
export function literal(value: string, label = value): SettingOption {
  return { value, label };
}
