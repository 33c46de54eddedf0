import { ChargeAnim, CommonAnim, EncounterAnim } from "../core/enums/battle-anim";
import { MoveCategory, MoveTarget } from "../core/enums/move";
import { MoveId } from "../core/enums/move-id";
import { getEnumValues } from "../core/enumerations";
import { globalScene } from "../core/global-scene";
import { allMoves } from "../moves/all-moves";
import { AnimConfig, type AnimSource } from "./anim-config";

/** The player's animation and, where enemies have one of their own, theirs. */
export type AnimPair = [player: AnimConfig, opponent?: AnimConfig];

export const moveAnims = new Map<MoveId, AnimPair>();
export const chargeAnims = new Map<ChargeAnim, AnimPair>();
export const commonAnims = new Map<CommonAnim, AnimConfig>();
export const encounterAnims = new Map<EncounterAnim, AnimConfig>();

/** Moves that borrow another's animation. */
const moveAnimFileAliases: Partial<Record<MoveId, MoveId>> = { [MoveId.HJSLJ]: MoveId.WATER_SHURIKEN };

/** From here on, animations are made by whoever plays them. */
const FIRST_CUT_IN = CommonAnim.JIEMING_SPOTLIGHT;

const LATEST_KEPT = 48;

const moveRequests = new Map<MoveId, Promise<void>>();
const chargeRequests = new Map<ChargeAnim, Promise<void>>();

/** Fetches a move's animation and that of its charging turn. A move without any gets one that fits its kind. */
export function initMoveAnim(move: MoveId): Promise<void> {
  return globalScene.sys.renderer ? once(moveRequests, move, () => loadMoveAnim(move)) : Promise.resolve();
}

/** Of the thousand that a long run meets, the latest stay, and those that are `needed`. The others can be fetched again. */
export function forgetOldMoveAnims(needed: readonly MoveId[]): void {
  for (const move of [...moveAnims.keys()].slice(0, -LATEST_KEPT).filter((old) => !needed.includes(old))) {
    moveAnims.delete(move);
    moveRequests.delete(move);
  }
}

export function initMoveChargeAnim(chargeAnim: ChargeAnim): Promise<void> {
  return once(chargeRequests, chargeAnim, async () => {
    const name = toAnimationFileName(ChargeAnim[chargeAnim]);
    try {
      chargeAnims.set(chargeAnim, toPair(await fetchAnim(name)));
    } catch (error) {
      console.warn(`Could not load animation file '${name}'`, error);
      chargeAnims.set(chargeAnim, [new AnimConfig()]);
    }
  });
}

export async function initCommonAnims(): Promise<void> {
  await Promise.all(getEnumValues(CommonAnim).map(initCommonAnim));
}

export async function initCommonAnim(value: CommonAnim): Promise<void> {
  if (value < FIRST_CUT_IN && !commonAnims.has(value)) {
    await loadRecord(commonAnims, value, `common-${CommonAnim[value]}`);
  }
}

export async function initEncounterAnims(anims: EncounterAnim | EncounterAnim[]): Promise<void> {
  const missing = [anims].flat().filter((value) => !encounterAnims.has(value));
  await Promise.all(missing.map((value) => loadRecord(encounterAnims, value, `encounter-${EncounterAnim[value]}`)));
}

/** Everybody who asks for the same animation waits for the same request. */
function once<Key>(requests: Map<Key, Promise<void>>, key: Key, load: () => Promise<void>): Promise<void> {
  let request = requests.get(key);
  if (!request) {
    request = load();
    requests.set(key, request);
  }
  return request;
}

async function loadMoveAnim(move: MoveId): Promise<void> {
  if (!moveAnims.has(move)) {
    const name = toAnimationFileName(MoveId[moveAnimFileAliases[move] ?? move]);
    try {
      moveAnims.set(move, toPair(await fetchAnim(name)));
    } catch (error) {
      console.warn(`Could not load animation file for move '${name}'`, error);
      await useDefaultAnim(move, getDefaultMove(move));
    }
  }
  const chargeAnim = getChargeAnim(move);
  if (chargeAnim !== null) {
    await initMoveChargeAnim(chargeAnim);
  }
}

function getDefaultMove(move: MoveId): MoveId {
  const { category, moveTarget } = allMoves[move]!;
  if (category !== MoveCategory.STATUS) {
    return MoveId.TACKLE;
  }
  return moveTarget === MoveTarget.USER ? MoveId.FOCUS_ENERGY : MoveId.TAIL_WHIP;
}

/** Only the pictures of the other move: its sounds would tell the wrong tale. */
async function useDefaultAnim(move: MoveId, defaultMove: MoveId): Promise<void> {
  const anim = new AnimConfig();
  if (move !== defaultMove) {
    await initMoveAnim(defaultMove);
    Object.assign(anim, moveAnims.get(defaultMove)![0], { frameTimedEvents: new Map() });
  }
  moveAnims.set(move, [anim]);
}

/** What is shown in the turn before the move, or at its beginning. */
export function getChargeAnim(moveId: MoveId): ChargeAnim | null {
  const move = allMoves[moveId]!;
  if (move.isChargingMove()) {
    return move.chargeAnim;
  }
  const [attr] = [...move.getAttrs("DelayedAttackAttr"), ...move.getAttrs("BeakBlastHeaderAttr")];
  return attr?.chargeAnim ?? null;
}

const toAnimationFileName = (name: string): string => name.toLowerCase().replaceAll("_", "-");

const toPair = (body: AnimSource | AnimSource[]): AnimPair =>
  [body].flat().map((source) => new AnimConfig(source)) as AnimPair;

async function fetchAnim(name: string): Promise<AnimSource | AnimSource[]> {
  const response = await globalScene.cachedFetch(`./battle-anims/${name}.json`);
  const type = response.headers.get("content-type");
  // Many servers answer with a page where a file is missing.
  if (!response.ok || (type && !type.includes("application/json"))) {
    throw new Error(`${response.status} ${response.statusText}`);
  }
  return response.json() as Promise<AnimSource | AnimSource[]>;
}

/** Without a file there is no record, and nothing is shown. */
async function loadRecord<Key>(records: Map<Key, AnimConfig>, key: Key, name: string): Promise<void> {
  try {
    records.set(key, new AnimConfig((await fetchAnim(toAnimationFileName(name))) as AnimSource));
  } catch (error) {
    console.warn(`Could not load animation file '${name}'`, error);
  }
}
