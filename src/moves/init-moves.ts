import { getEnumValues } from "../core/enumerations";
import { CritterType } from "../core/enums/creature";
import { MoveCategory, MoveTarget } from "../core/enums/move";
import { MoveId } from "../core/enums/move-id";
import { placeWhenRead } from "../core/tables";
import { allMoves } from "./all-moves";
import type { Move } from "./move";
import { generation1 } from "./table/generation-1";
import { generation2 } from "./table/generation-2";
import { generation3 } from "./table/generation-3";
import { generation4 } from "./table/generation-4";
import { generation5 } from "./table/generation-5";
import { generation6 } from "./table/generation-6";
import { generation7 } from "./table/generation-7";
import { generation8 } from "./table/generation-8";
import { generation9 } from "./table/generation-9";
import { giantMoves } from "./table/giants";
import { ownMoves } from "./table/own";
import { move, selfStatus } from "./table/row";

const TABLES = [
  generation1,
  generation2,
  generation3,
  generation4,
  generation5,
  generation6,
  generation7,
  generation8,
  generation9,
  ownMoves,
  giantMoves,
];

const noMove = (): Move[] => [
  move("NONE", selfStatus, CritterType.NORMAL, MoveCategory.STATUS, -1, -1, -1, -1, 0, 1, MoveTarget.USER),
];

/** Gets every move ready to be read. Rows translate texts, so the player's language must be there. */
export function initMoves(): void {
  placeWhenRead(allMoves, Math.max(...getEnumValues(MoveId)), [noMove, ...TABLES]);
}
