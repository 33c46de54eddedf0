/*
 * Names groups of moves as sets of ids, so that scoring code can ask about membership instead of
 * comparing ids one by one. The two builders come first because the constants below call them
 * while the module loads.
 */
import { MoveId } from "../../core/enums/move-id";

export type MoveList = ReadonlySet<MoveId>;

/**
 * Names are checked against the enum's keys, so a misspelt one fails to compile.
 */
export const moveList = (...names: (keyof typeof MoveId)[]): MoveList => new Set(names.map((name) => MoveId[name]));

/**
 * A move found in several lists is kept once.
 */
export const joined = (...lists: MoveList[]): MoveList => new Set(lists.flatMap((list) => [...list]));

export const RECOVERIES = moveList(
  "RECOVER",
  "ROOST",
  "REST",
  "SLACK_OFF",
  "SOFT_BOILED",
  "MOONLIGHT",
  "MORNING_SUN",
  "SYNTHESIS",
  "SHORE_UP",
);
export const SCREENS = moveList("LIGHT_SCREEN", "REFLECT", "AURORA_VEIL");
export const HAZARDS = moveList("STEALTH_ROCK", "SPIKES", "TOXIC_SPIKES", "STICKY_WEB");
export const PLAIN_SHIELDS = moveList("PROTECT", "DETECT");
/**
 * Contains the plain shields too, so test for those first where the difference matters.
 */
export const SHIELDS = joined(PLAIN_SHIELDS, moveList("KINGS_SHIELD", "SPIKY_SHIELD", "BANEFUL_BUNKER"));
export const BOOSTS = moveList(
  "SWORDS_DANCE",
  "DRAGON_DANCE",
  "NASTY_PLOT",
  "CALM_MIND",
  "BULK_UP",
  "CURSE",
  "IRON_DEFENSE",
  "AMNESIA",
  "AGILITY",
  "QUIVER_DANCE",
  "COIL",
);
const PIVOTS = moveList(
  "U_TURN",
  "VOLT_SWITCH",
  "FLIP_TURN",
  "PARTING_SHOT",
  "BATON_PASS",
  "TELEPORT",
  "CHILLY_RECEPTION",
  "SHED_TAIL",
);
/** Takes its user out of the battle. */
export const isPivotMove = (move: MoveId): boolean => PIVOTS.has(move);
/** Whether they work shows only when the target has chosen. */
export const DEPEND_ON_TARGET = moveList("SUCKER_PUNCH", "UPPER_HAND", "THUNDERCLAP");
