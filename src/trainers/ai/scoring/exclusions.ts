/*
 * Decides whether a move should be dropped before it is scored, and says why. Weather is checked
 * first, then terrain, then the target's status and types, and the first match supplies the
 * reason. The answer doubles as a flag: a text means excluded, undefined means the move goes on to
 * scoring.
 */
import { CritterType } from "../../../core/enums/creature";
import { TerrainType, WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import { joined, type MoveList, moveList } from "../move-lists";
import { hasStatus } from "../reckoning";

// The enemy's beliefs, not the rules: it also spares itself some attacks of which only the side effect would fail.

const SLEEP = moveList("SLEEP_POWDER", "HYPNOSIS", "SPORE", "SING", "GRASS_WHISTLE", "LOVELY_KISS");
const POISON = moveList("TOXIC", "POISON_POWDER", "POISON_GAS", "POISON_FANG", "POISON_TAIL");
const PARALYSIS = moveList("THUNDER_WAVE", "STUN_SPORE", "GLARE", "NUZZLE");
/**
 * Includes attacks that may poison as a side effect; the type table below uses this wider list,
 * while the status list keeps to the narrower one.
 */
const ALL_POISON = joined(
  POISON,
  moveList("CROSS_POISON", "SLUDGE", "SLUDGE_BOMB", "SLUDGE_WAVE", "GUNK_SHOT", "SMOG"),
);

/**
 * Applies to a target with any status, not just the one the move would cause.
 */
const LOST_ON_THE_AFFLICTED = joined(SLEEP, POISON, PARALYSIS, moveList("WILL_O_WISP"));
const LOST_ON_ELECTRIC_GROUND = joined(SLEEP, moveList("DARK_VOID", "REST"));
const LOST_IN_MIST = moveList(
  "TOXIC",
  "WILL_O_WISP",
  "THUNDER_WAVE",
  "SLEEP_POWDER",
  "STUN_SPORE",
  "POISON_POWDER",
  "HYPNOSIS",
  "SPORE",
);
/**
 * Keyed by the target's type, not the move's. Types without an entry exclude nothing.
 */
const LOST_ON_TYPE: Partial<Record<CritterType, MoveList>> = {
  [CritterType.GRASS]: ALL_POISON,
  [CritterType.STEEL]: ALL_POISON,
  [CritterType.POISON]: ALL_POISON,
  [CritterType.ELECTRIC]: joined(PARALYSIS, moveList("BODY_SLAM", "LICK", "FORCE_PALM", "BOUNCE")),
  [CritterType.FIRE]: moveList("WILL_O_WISP", "SACRED_FIRE", "SCALD"),
  [CritterType.ICE]: moveList("ICE_BEAM", "BLIZZARD", "ICE_PUNCH", "POWDER_SNOW"),
};

/** Why the move is out of the question, for the log. */
export function findExclusion(user: Critter, target: Critter, move: Move): string | undefined {
  // Without weather or terrain these are undefined and match none of the cases below.
  const weather = globalScene.arena.weather?.weatherType;
  const terrain = globalScene.arena.terrain?.terrainType;
  const { id, name, type } = move;
  // Harsh sun and heavy rain rule the type out altogether. Their ordinary forms are left to the
  // field scoring, which takes points off instead.
  if (weather === WeatherType.HARSH_SUN && type === CritterType.WATER) {
    return `大晴天下水系招式无效: ${name}`;
  }
  if (weather === WeatherType.HEAVY_RAIN && type === CritterType.FIRE) {
    return `大雨下火系招式无效: ${name}`;
  }
  if (terrain === TerrainType.PSYCHIC && move.priority > 0 && user.isGrounded()) {
    return `精神场地下地面灵兽无法使用先制招式: ${name}`;
  }
  if (terrain === TerrainType.ELECTRIC && LOST_ON_ELECTRIC_GROUND.has(id) && target.isGrounded()) {
    return `电气场地下地面目标无法睡眠: ${name}`;
  }
  if (terrain === TerrainType.MISTY && LOST_IN_MIST.has(id) && target.isGrounded()) {
    return `薄雾场地下地面目标免疫异常状态: ${name}`;
  }
  if (isStatusMoveImmune(target, move)) {
    // The enum's reverse mapping turns type numbers into names for the log.
    const types = target.getTypes().map((own) => CritterType[own]);
    return `${types.join("/")}系免疫${name}`;
  }
  return undefined;
}

function isStatusMoveImmune(target: Critter, { id }: Move): boolean {
  // One matching type is enough: Toxic against a Grass and Water target is excluded through Grass
  // alone.
  return (
    (hasStatus(target) && LOST_ON_THE_AFFLICTED.has(id)) ||
    target.getTypes().some((type) => LOST_ON_TYPE[type]?.has(id))
  );
}
