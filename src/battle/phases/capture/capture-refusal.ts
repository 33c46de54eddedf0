import { AbilityId } from "../../../core/enums/ability-id";
import { SnareballType } from "../../../core/enums/item";
import { t } from "../../../core/text/i18n";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { ask } from "../../moments";

/** Why no such ball may be thrown at the creature. */
export function getCaptureRefusal(target: EnemyCritter, ball: SnareballType): string | undefined {
  const isShielded =
    target.isBoss() &&
    target.bossSegmentIndex >= 1 &&
    !target.hasAbility(AbilityId.WONDER_GUARD, { canApply: false, ignoreOverride: true });
  return isShielded && ball < SnareballType.MASTER_BALL
    ? t("battle:noSnareballStrong")
    : ask("refusesCapture", { target });
}
