import { EryouDungeonKind } from "../../../core/enums/eryou";
import { hasAttribute, isDungeonKind } from "../../dungeons/kinds";
import { addAtlasIcon, addRevelationCardIcon } from "../kit/icons";
import type { LobbyView } from "./view";

const [X, Y] = [171, 108];

const item = (frame: string) => () => addAtlasIcon(X, Y, "items", frame)?.setScale(2) ?? null;
const card = (isSpace: boolean) => () => addRevelationCardIcon(X, Y - 2, isSpace, 1.75)?.setAngle(12) ?? null;

/** By the id of a row of the main page. */
const EMBLEMS: Partial<Record<string, ReturnType<typeof item>>> = {
  revelationUpgrade: card(false),
  revelationSynthesis: card(false),
  shop: item("coupon"),
  [EryouDungeonKind.MATERIAL]: item("meteor_core"),
  [EryouDungeonKind.EXP]: item("candy_jar"),
  [EryouDungeonKind.HELD_ITEM]: item("leftovers"),
  [EryouDungeonKind.PT]: item("coin_case"),
  [EryouDungeonKind.REVELATION]: card(false),
  [EryouDungeonKind.REVELATION_SPACE]: card(true),
  [EryouDungeonKind.REVELATION_SPECIAL]: card(false),
  abyss: item("juexing"),
  trial: item("mystic_ticket"),
  lan: item("linking_cord"),
  back: item("map"),
};

/** A faint picture in the panel's corner, by which a place is known before anything is read. Texts go over it. */
export function drawEmblem({ panel, state }: LobbyView, rowId = ""): void {
  // Those two fill the main page's panel with their types.
  if (isDungeonKind(rowId) && hasAttribute(rowId)) {
    return;
  }
  const id = { main: rowId, dungeon: state.dungeonType, abyss: "abyss" }[state.page];
  panel.put(EMBLEMS[id]?.() ?? null)?.setAlpha(0.2);
}
