import { EryouDungeonKind } from "../../core/enums/eryou";
import { t } from "../../core/text/i18n";

/** In the order of the lobby's rows. */
export const DUNGEON_KINDS: readonly EryouDungeonKind[] = Object.values(EryouDungeonKind);

export const isDungeonKind = (value: unknown): value is EryouDungeonKind =>
  DUNGEON_KINDS.includes(value as EryouDungeonKind);

/** These are entered for one type or group of types, and each of those is climbed by itself. */
export const hasAttribute = (kind: EryouDungeonKind): boolean =>
  kind === EryouDungeonKind.MATERIAL || kind === EryouDungeonKind.REVELATION;

/** Empty for an unknown kind. The list of saved runs shows it too, so it is not among the mode's late texts. */
export function dungeonName(kind: EryouDungeonKind | undefined): string {
  return isDungeonKind(kind) ? t(`gameMode:eryouRun.dungeons.${kind}`) : "";
}
