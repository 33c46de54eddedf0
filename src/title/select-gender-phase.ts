import { SettingKeys } from "../core/enums/setting-keys";
import { PlayerGender } from "../core/enums/settings";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { Phase, phases } from "../core/phase";
import { t } from "../core/text/i18n";

/** Asks a new player once who walks through the game. */
export class SelectGenderPhase extends Phase {
  override start(): void {
    const option = (label: string, gender: PlayerGender, index: number) => ({
      label: t(label),
      handler: () => {
        const { gameData } = globalScene;
        gameData.gender = gender;
        gameData.saveSetting(SettingKeys.Player_Gender, index);
        this.endAfter(gameData.saveSystem());
        return true;
      },
    });
    const options = [option("settings:boy", PlayerGender.MALE, 0), option("settings:girl", PlayerGender.FEMALE, 1)];
    globalScene.ui.showText(t("menu:boyOrGirl"), {
      callback: () => {
        void globalScene.ui.setMode(UiMode.OPTION_SELECT, { options, noCancel: true });
      },
    });
  }

  override end(): void {
    void globalScene.ui.setMode(UiMode.MESSAGE).then(() => super.end());
  }
}
phases.register("SelectGenderPhase", SelectGenderPhase);

declare module "../core/phase" {
  interface PhaseClasses {
    SelectGenderPhase: typeof SelectGenderPhase;
  }
}
