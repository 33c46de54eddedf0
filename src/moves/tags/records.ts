import { ArenaTagSide } from "../../core/enums/arena-tag-type";
import { MoveId } from "../../core/enums/move-id";

// Tags come back from saves, which players can edit. What makes no sense is read as missing.

export function readNumber<T>(value: unknown, missing: T): number | T {
  return Number.isFinite(value) ? (value as number) : missing;
}

export function readMove<T>(value: unknown, missing: T): MoveId | T {
  return typeof value === "number" && value in MoveId ? value : missing;
}

export function readSide(value: unknown, missing: ArenaTagSide): ArenaTagSide {
  return typeof value === "number" && value in ArenaTagSide ? value : missing;
}
