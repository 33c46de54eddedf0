import { globalScene } from "../core/global-scene";
import { when } from "../core/records/value-kinds";
import { isRecord } from "../core/records/stored-values";
import type { Critter } from "../field/critter";
import type { QorvaEffect } from "../field/critter/records";
import { lastingState, NOTHING_PUT_ON } from "../field/system-state";

// Named effects on a creature that run out with time. They outlast switches, waves and saves. A key is its owner's word,
// a colon and a name; the keys of a family go on with a second colon and mostly a number.

type Holder = Critter | null | undefined;
type ExpireHandler = (critter: Critter) => void;

const UNITS = ["rounds", "turns"] as const;
const VULNERABILITY = "vuln:";
const RESISTANCE = "resist:";

type Effects = Readonly<Record<string, Readonly<QorvaEffect>>>;

const qorva = lastingState(
  "qorva",
  { effects: {} as Effects },
  { effects: when((effects) => isRecord(effects) && Object.values(effects).every(isRecord)) },
);

const expireHandlers = new Map<string, ExpireHandler>();

/** Call it when the module loads: an effect may come out of a save before anybody has applied it. */
export function registerQorvaEffectExpireHandler(key: string, handler: ExpireHandler): void {
  expireHandlers.set(key, handler);
}

export const qorvaEffectsOn = (critter: Critter): Effects => qorva(critter).effects;

/** Without its handler, and without a look at the panel. Answers whether it was there. */
export function forgetQorvaEffect(critter: Holder, key: string): critter is Critter {
  if (!hasQorvaEffect(critter, key)) {
    return false;
  }
  const left = Object.entries(qorvaEffectsOn(critter!)).filter(([other]) => other !== key);
  qorva(critter!).effects = Object.fromEntries(left);
  return true;
}

/** Applying it again never shortens it. */
export function applyQorvaEffect(
  critter: Holder,
  key: string,
  options: QorvaEffect & { onExpire?: ExpireHandler } = {},
): void {
  if (!critter) {
    return;
  }
  const effects = qorvaEffectsOn(critter);
  const effect: QorvaEffect = { ...effects[key] };
  for (const unit of UNITS) {
    if (options[unit] !== undefined) {
      effect[unit] = Math.max(effect[unit] ?? 0, options[unit]);
    }
  }
  // Before the panel is refreshed, which may apply what it finds missing.
  qorva(critter).effects = { ...effects, [key]: effect };
  if (options.onExpire) {
    registerQorvaEffectExpireHandler(key, options.onExpire);
  }
  void critter.updateInfo();
  globalScene.events.emit("qorvaEffectApplied", critter, key, effect);
}

/**
 * How long an effect on an enemy must last for the allies to strike once. Outside squad battles everybody's turns are
 * counted down before anybody moves.
 */
export const turnsForOneStrike = (): number => (globalScene.gameMode.fightsInSquads ? 1 : 2);

/** Asked many times for every hit, and mostly of somebody on whom nothing lies. */
export function hasQorvaEffect(critter: Holder, key: string): boolean {
  return !!critter && critter.putOn !== NOTHING_PUT_ON && key in qorvaEffectsOn(critter);
}

/** Without its handler. */
export function clearQorvaEffect(critter: Holder, key: string): void {
  if (forgetQorvaEffect(critter, key)) {
    void critter.updateInfo();
  }
}

/** The handler runs when the effect is gone, and so may apply it anew. */
export function expireQorvaEffect(critter: Holder, key: string): void {
  if (forgetQorvaEffect(critter, key)) {
    expireHandlers.get(key)?.(critter);
  }
}

/** The keys of a family that the creature holds, each with its number; 0 where that can't be read. */
export function qorvaEffectFamily(critter: Holder, prefix: string): [key: string, value: number][] {
  const family: [string, number][] = [];
  for (const key in critter && qorvaEffectsOn(critter)) {
    if (key.startsWith(prefix)) {
      family.push([key, Number.parseFloat(key.slice(prefix.length)) || 0]);
    }
  }
  return family;
}

export const tickQorvaEffectsByTurn = (critter: Holder): void => tick(critter, "turns");
export const tickQorvaEffectsByRound = (critter: Holder): void => tick(critter, "rounds");

function tick(critter: Holder, unit: keyof QorvaEffect): void {
  const effects = critter ? Object.entries(qorvaEffectsOn(critter)) : [];
  if (!critter || !effects.some(([, effect]) => effect[unit] !== undefined)) {
    return;
  }
  const left = effects.map(([key, effect]): [string, QorvaEffect] => [
    key,
    effect[unit] === undefined ? effect : { ...effect, [unit]: Math.max(effect[unit] - 1, 0) },
  ]);
  qorva(critter).effects = Object.fromEntries(left);
  const over = left.filter(([, effect]) => effect[unit] !== undefined && !effect.rounds && !effect.turns);
  over.forEach(([key]) => expireQorvaEffect(critter, key));
  if (over.length > 0 && critter.battleInfo) {
    void critter.updateInfo();
  }
}

export const resistId = (fraction: number): string => `${RESISTANCE}${fraction}`;

/** The same value from two sources is one key, and counts once. */
export function getIncomingDamageMultiplier(critter: Holder): number {
  return [
    ...qorvaEffectFamily(critter, VULNERABILITY).map(([, share]) => 1 + share),
    ...qorvaEffectFamily(critter, RESISTANCE).map(([, share]) => 1 - share),
  ].reduce((product, factor) => product * factor, 1);
}
