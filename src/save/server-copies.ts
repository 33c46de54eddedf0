import { guarded } from "../core/guarded";
import type { Player } from "./player";
import { safeWriteLocalStorage } from "./storage";

// The server hears of the saves only now and then. What this device remembers of that tells its own earlier saves from
// another device's, which their timestamps alone can't. A save is named by its storage key, a state by its timestamp.

/** While a run goes on, it hears at least of each fifth wave. */
export const SYNC_WAVES = 5;

interface Note {
  /** The state that the server is known to have had last. */
  held?: number;
  /** How many battles that counts, if it is the progress. */
  battles?: number;
  /** The last states that this device has sent. Any may be what the server has: a late one, or one from a backup. */
  sent?: number[];
  /** The run is over, whatever the server still has in its slot. */
  isEnded?: boolean;
  /** The player has been told that the account is open elsewhere, and expects to go on from there. */
  isOvertaken?: boolean;
}

/** One save as the device or the server has it. */
export interface Copy {
  text: string;
  timestamp: number;
}

export function toCopy(text: string | null): Copy | null {
  return text ? { text, timestamp: (JSON.parse(text) as Partial<Copy>).timestamp ?? 0 } : null;
}

export type SaveState = [key: string, timestamp: number, battles?: number];

const MOST_SENT = 50;
/** Each new name makes a run a millisecond later. Nobody plays that fast. */
const MOST_NAMES = 10;

const notesKey = ({ name }: Player): string => `serverCopies_${name}`;

function readNotes(player: Player): Record<string, Note | undefined> {
  const read = (): Record<string, Note> => ({ ...JSON.parse(localStorage.getItem(notesKey(player)) ?? "{}") });
  return guarded("What the server has is no longer known:", read, {});
}

export const noteOn = (player: Player, key: string): Note => readNotes(player)[key] ?? {};

/** A note that is lost costs nothing but a needless copy at the next login. */
export function changeNote(player: Player, key: string, change: (note: Note) => Note): void {
  const notes = readNotes(player);
  const text = JSON.stringify({ ...notes, [key]: change(notes[key] ?? {}) });
  guarded("What the server has can't be noted:", () => safeWriteLocalStorage(notesKey(player), text), undefined);
}

/** Early progress has none. */
export const countBattles = ({ text }: Copy): number => Number(/"battles":(\d+)/.exec(text)?.[1] ?? 0);

/** The server has just shown what it has: that state, or nothing. */
export function noteHeld(player: Player, key: string, held: number | undefined, battles?: number): void {
  changeNote(player, key, ({ sent }) => (held === undefined ? {} : { held, battles, sent }));
}

/** The run is over. Whatever the server has of it, or may still get, this device has written. */
export function noteEnded(player: Player, key: string): void {
  changeNote(player, key, (note) => ({ sent: withHeld(note), isEnded: true }));
}

/** The server has lost its latest state: nobody has deleted what is missing there, or has played elsewhere. */
export function noteSetBack(player: Player): void {
  for (const key of Object.keys(readNotes(player))) {
    changeNote(player, key, (note) => ({ sent: withHeld(note), isEnded: note.isEnded }));
  }
}

/** Whether this is what the server had when this device last heard of it; without a timestamp, whether it had nothing. */
export const hasArrived = (player: Player, key: string, timestamp: number | undefined): boolean =>
  noteOn(player, key).held === timestamp;

/** Whether the server had nothing there when it was last asked. */
export function isKnownEmpty(player: Player, key: string): boolean {
  const note = readNotes(player)[key];
  return !!note && note.held === undefined && !note.sent?.length;
}

/** For a state that the server may get although the device does not go on from it. */
export function noteSent(player: Player, key: string, timestamp: number): void {
  changeNote(player, key, (note) => ({ ...note, sent: withSent(note, timestamp) }));
}

const withSent = ({ sent = [] }: Note, timestamp: number): number[] =>
  [...new Set([...sent, timestamp])].slice(-MOST_SENT);

const withHeld = (note: Note): number[] | undefined =>
  note.held === undefined ? note.sent : withSent(note, note.held);

/** Whether the second is the first, or at most has been given another name since. */
export const isSameState = (first: number, second: number): boolean => second >= first && second <= first + MOST_NAMES;

/** Whether this device has neither written what the server has, nor gone on from it. */
export function isFromElsewhere(player: Player, key: string, { timestamp }: Copy): boolean {
  const { held, sent = [] } = noteOn(player, key);
  return ![...sent, held ?? NaN].some((own) => isSameState(own, timestamp));
}

/** Without those of somebody else who has just signed out. */
export const getSavesUnderWay = ({ savesUnderWay, name }: Player): Promise<unknown>[] =>
  [...savesUnderWay.keys()].filter((save) => savesUnderWay.get(save) === name);

/** For a request that must not overtake the saves before it. */
export const savesAnswered = (player: Player): Promise<unknown> => Promise.all(getSavesUnderWay(player));

export function keepUnderWay<T>({ savesUnderWay, name }: Player, save: Promise<T>): Promise<T> {
  savesUnderWay.set(save, name);
  return save.finally(() => savesUnderWay.delete(save));
}

/** Makes a request that brings the server these states. It answers an error text, or an empty one. */
export async function sendStates(player: Player, states: SaveState[], request: () => Promise<string>): Promise<string> {
  for (const [key, timestamp] of states) {
    changeNote(player, key, ({ held, battles, sent }) => ({ held, battles, sent: withSent({ sent }, timestamp) }));
  }
  const answer = await keepUnderWay(player, request());
  for (const [key, held, battles] of answer ? [] : states) {
    changeNote(player, key, (note) => ({ ...note, held, battles }));
  }
  return answer;
}
