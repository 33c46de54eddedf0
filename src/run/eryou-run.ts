import type { CritterType } from "../core/enums/creature";
import type { EryouDungeonKind } from "../core/enums/eryou";

/** A dungeon or a floor of the abyss. */
export interface EryouRun {
  kind: "dungeon" | "abyss";
  /** The difficulty or the floor. */
  level: number;
  dungeonType?: EryouDungeonKind;
  /** The type of a material dungeon, or the one that names the group of a card dungeon. */
  attribute?: CritterType;
}

/** What weakens the player's moves on a floor. */
export interface AbyssMechanism {
  /** A saved run may bring one that no table has; that does nothing. */
  id: string;
  /** Of "typeDown". */
  type?: CritterType;
}

/** The one that is being played, as a part of the session save. The run's start adds these. */
export interface EryouSession extends EryouRun {
  mechanisms?: AbyssMechanism[];
  /** What happens once in a run, and has. */
  onceFlags?: Record<string, true>;
  /** Its rewards are booked under this, once. */
  rewardId?: string;
}
