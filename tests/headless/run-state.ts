import Phaser from "phaser";
import { Ability } from "../../src/abilities/ability";
import { globalScene } from "../../src/core/global-scene";
import { CritterSpeciesForm } from "../../src/data/species/critter-species";
import { Critter } from "../../src/field/critter";
import { ModifierType } from "../../src/items/modifier-type";
import { Move } from "../../src/moves/move";
import { GameMode } from "../../src/run/game-mode";

/** Tables, listeners and pictures: that it is the same one is all there is to know. */
const CLOSED = [
  Ability,
  CritterSpeciesForm,
  EventTarget,
  GameMode,
  ModifierType,
  Move,
  Phaser.GameObjects.GameObject,
  Phaser.Math.RandomDataGenerator,
];
/** Thinking moves them on: where the draws stand, and what two trainers have in mind. */
const THOUGHTS = new Set(["battleSeedState", "rngCounter", "rngOffset", "rngSeedOverride", "taviAI", "dorrinAI"]);

type Kind = { prototype: object };
const closed = new Map<Kind, boolean>();
const picture = { keys: new Set<string>() };
const keysOfCritters = new Map<Kind, string[]>();

function isClosed(value: object): boolean {
  const kind = value.constructor;
  if (!closed.has(kind)) {
    closed.set(kind, !(value instanceof Critter) && CLOSED.some((other) => value instanceof other));
  }
  return closed.get(kind)!;
}

/** What the engine keeps with the picture of a creature says nothing about the game. */
function keysOf(critter: Critter): string[] {
  const kind = critter.constructor;
  if (!keysOfCritters.has(kind)) {
    const { keys } = picture;
    if (keys.size === 0) {
      Object.keys(new Phaser.GameObjects.Container(globalScene)).forEach((key) => keys.add(key));
    }
    const own = Object.keys(critter).filter((key) => !keys.has(key));
    keysOfCritters.set(kind, own);
  }
  return keysOfCritters.get(kind)!;
}

/** Every value that the run consists of, in a fixed order, each object once. */
export function readRun(note?: (path: string) => void): unknown[] {
  const values: unknown[] = [];
  const seen = new Set<unknown>();
  const read = (value: unknown, path: string): void => {
    values.push(value);
    note?.(path);
    if (typeof value !== "object" || value === null || seen.has(value) || isClosed(value)) {
      return;
    }
    seen.add(value);
    if (value instanceof Map || value instanceof Set) {
      value.forEach((entry, key) => {
        read(key, path);
        read(entry, note ? `${path}.${key}` : "");
      });
      return;
    }
    const record = value as Record<string, unknown>;
    for (const key of value instanceof Critter ? keysOf(value) : Object.keys(value)) {
      if (!THOUGHTS.has(key)) {
        read(record[key], note ? `${path}.${key}` : "");
      }
    }
  };
  read(globalScene.run, "run");
  return values;
}

/** What is no longer as it was read before, if anything. */
export function findChange(before: unknown[]): string | null {
  const now = readRun();
  if (now.length === before.length && now.every((value, i) => Object.is(value, before[i]))) {
    return null;
  }
  const paths: string[] = [];
  readRun((path) => paths.push(path));
  const index = now.findIndex((value, i) => !Object.is(value, before[i]));
  return `${paths[index]} changed from ${before[index]} to ${now[index]}`;
}
