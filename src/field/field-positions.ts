import { FieldPosition } from "../core/enums/battle";
import { SpeciesFormKey } from "../core/enums/creature";
import { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";

const {
  PLAYER_SLOT_1,
  PLAYER_SLOT_2,
  PLAYER_SLOT_3,
  PLAYER_SLOT_4,
  ENEMY_FRONT_1,
  ENEMY_FRONT_2,
  ENEMY_FRONT_3,
  ENEMY_BACK_1,
  ENEMY_BACK_2,
  ENEMY_BACK_3,
} = FieldPosition;

const PLAYER_SLOTS = [PLAYER_SLOT_1, PLAYER_SLOT_2, PLAYER_SLOT_3, PLAYER_SLOT_4];
const ENEMY_SLOTS = [ENEMY_FRONT_1, ENEMY_FRONT_2, ENEMY_FRONT_3, ENEMY_BACK_1, ENEMY_BACK_2, ENEMY_BACK_3];

const OFFSETS = new Map<FieldPosition, [x: number, y: number]>([
  [FieldPosition.CENTER, [0, 0]],
  [FieldPosition.LEFT, [-32, -8]],
  [FieldPosition.RIGHT, [32, 0]],
  ...PLAYER_SLOTS.map((slot, i): [FieldPosition, [number, number]] => [slot, [46 * (i - 1.5), -20]]),
  ...ENEMY_SLOTS.map((slot, i): [FieldPosition, [number, number]] => [slot, [24 * (i - 2.5), -10]]),
]);

/** Where somebody stands alone. */
export const SIDE_MIDDLES = { player: [106, 148], enemy: [236, 84] } as const;

/** From the middle of the side. */
export const getPositionOffset = (position: FieldPosition): [x: number, y: number] => OFFSETS.get(position) ?? [0, 0];

export function getDefaultFieldPosition(isPlayer: boolean, fieldIndex: number, battlerCount: number): FieldPosition {
  if (battlerCount <= 2) {
    return battlerCount === 1 ? FieldPosition.CENTER : fieldIndex ? FieldPosition.RIGHT : FieldPosition.LEFT;
  }
  if (isPlayer) {
    return PLAYER_SLOTS[fieldIndex] ?? PLAYER_SLOT_1;
  }
  // A small side stands in the middle of its row.
  const start = Math.floor((ENEMY_SLOTS.length - battlerCount) / 2);
  return ENEMY_SLOTS[start + fieldIndex] ?? ENEMY_FRONT_2;
}

const RIGHT_SIDE = new Set([
  FieldPosition.RIGHT,
  PLAYER_SLOT_3,
  PLAYER_SLOT_4,
  ENEMY_FRONT_2,
  ENEMY_FRONT_3,
  ENEMY_BACK_2,
  ENEMY_BACK_3,
]);

/** There the info panel lies on the right. */
export const isRightSideFieldPosition = (position: FieldPosition): boolean => RIGHT_SIDE.has(position);

/** Which of a side's info panels belongs to the place. */
export interface BattleInfoSlot {
  index: number;
  count: number;
  isRightSide: boolean;
}

export function getBattleInfoSlot(position: FieldPosition, isPlayer: boolean): BattleInfoSlot {
  const slots = isPlayer ? PLAYER_SLOTS : ENEMY_SLOTS;
  if (globalScene.gameMode.fightsInSquads && slots.includes(position)) {
    return { index: slots.indexOf(position), count: slots.length, isRightSide: false };
  }
  const isRightSide = isRightSideFieldPosition(position);
  return { index: isRightSide ? 1 : 0, count: position === FieldPosition.CENTER ? 1 : 2, isRightSide };
}

/** Creatures that are drawn at a size of their own. */
export function getSpecialFieldSpriteScale(species: SpeciesId, formKey: string): number | undefined {
  if (species === SpeciesId.RURUVAZED) {
    return 0.6;
  }
  return species === SpeciesId.SHELLIP && formKey === SpeciesFormKey.MOJING ? 0.5 : undefined;
}

const VEHICLES = new Set(["express", "garden", "library", "airport", "royal"]);

/** A town on wheels is larger than a creature. */
export const isVehicleForm = (species: SpeciesId, formKey: string): boolean =>
  species === SpeciesId.TROLLEYOTE && VEHICLES.has(formKey);
