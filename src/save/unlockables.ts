/*
 * Turns an unlockable into the name shown to the player: both endless modes put their mode's own
 * name into one shared phrase, while the two items take theirs straight from the modifier texts.
 */
import { Unlockables } from "../core/enums/save";
import { GameModes } from "../core/enums/run";
import { t } from "../core/text/i18n";
import { GameMode } from "../run/game-mode";

export function getUnlockableName(unlockable: Unlockables): string {
  switch (unlockable) {
    case Unlockables.ENDLESS_MODE:
      return t("gameMode:asMode", { name: GameMode.getModeName(GameModes.ENDLESS) });
    case Unlockables.SPLICED_ENDLESS_MODE:
      return t("gameMode:asMode", { name: GameMode.getModeName(GameModes.SPLICED_ENDLESS) });
    case Unlockables.MINI_BLACK_HOLE:
      return t("modifierType:ModifierType.MINI_BLACK_HOLE.name");
    case Unlockables.EVIOLITE:
      return t("modifierType:ModifierType.EVIOLITE.name");
  }
}
