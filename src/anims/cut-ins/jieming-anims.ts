import { ask } from "../../battle/moments";
import { CommonAnim } from "../../core/enums/battle-anim";
import { globalScene } from "../../core/global-scene";
import { wait } from "../../core/rendering/tween";
import type { Critter } from "../../field/critter";
import type { AnimSource } from "../anim-config";
import * as olka from "./olka-records";
import { playOn, register } from "./playing";
import * as sea from "./sea-records";
import * as sorenne from "./sorenne-records";

/** Who and what a skill's animation is about, as things stand when it begins. */
export interface JiemingAnimContext {
  /** The supporter, who is not on the field. */
  user: Critter;
  skill: { id: string };
  targets: Critter[];
  allies: Critter[];
  enemies: Critter[];
  lowestHpAlly?: Critter;
}

/** One record, played on each creature that the focus names: its anchors. */
export interface JiemingAnimSegment {
  anim: CommonAnim;
  focus: "targets" | "allEnemies" | "lowestHpAlly";
  /** Only when the skill does more than usual. */
  isBonus?: boolean;
}

const JIEMING_ANCHOR_STAGGER_MS = 160;

export const jiemingAnimRecords: ReadonlyMap<CommonAnim, AnimSource> = new Map([
  [CommonAnim.JIEMING_SPOTLIGHT, sea.spotlight()],
  [CommonAnim.JIEMING_SOOTHING, sea.soothing()],
  [CommonAnim.JIEMING_BARRIER, sea.barrier()],
  [CommonAnim.JIEMING_DAWN_BUBBLE, sea.dawnBubble()],
  [CommonAnim.JIEMING_DAWN_BONUS, sea.dawnBonus()],
  [CommonAnim.JIEMING_SONG, sorenne.melody()],
  [CommonAnim.JIEMING_MELODY, sorenne.melody()],
  [CommonAnim.JIEMING_DANCE, sorenne.dance()],
  [CommonAnim.JIEMING_DANCE_HEAL, sorenne.danceHeal()],
  [CommonAnim.JIEMING_AWARENESS, olka.awareness()],
  [CommonAnim.JIEMING_INSIGHT, olka.insight()],
  [CommonAnim.JIEMING_INSIGHT_TEARS, olka.insightTears()],
  [CommonAnim.JIEMING_IMPLANT, olka.implant()],
  [CommonAnim.JIEMING_SPARKLE, sorenne.sparkle()],
]);

const on = (focus: JiemingAnimSegment["focus"], ...anims: CommonAnim[]): JiemingAnimSegment[] =>
  anims.map((anim) => ({ anim, focus }));

const SCRIPTS: Readonly<Record<string, JiemingAnimSegment[]>> = {
  "soothing-song": on("targets", CommonAnim.JIEMING_SPOTLIGHT, CommonAnim.JIEMING_SOOTHING, CommonAnim.HEALTH_UP),
  "intersecting-dance": on("targets", CommonAnim.JIEMING_SPOTLIGHT, CommonAnim.JIEMING_BARRIER),
  "dawn-bubble": [
    ...on("targets", CommonAnim.JIEMING_SPOTLIGHT, CommonAnim.JIEMING_DAWN_BUBBLE),
    { anim: CommonAnim.JIEMING_DAWN_BONUS, focus: "targets", isBonus: true },
  ],
  "sorenne-song": on("targets", CommonAnim.JIEMING_SONG, CommonAnim.JIEMING_SPARKLE),
  "sorenne-melody": on("targets", CommonAnim.JIEMING_MELODY),
  "sorenne-dance": [
    ...on("targets", CommonAnim.JIEMING_DANCE),
    { anim: CommonAnim.JIEMING_DANCE_HEAL, focus: "targets", isBonus: true },
  ],
  "olka-awareness": on("lowestHpAlly", CommonAnim.JIEMING_AWARENESS, CommonAnim.JIEMING_BARRIER),
  "olka-insight": on("allEnemies", CommonAnim.JIEMING_INSIGHT, CommonAnim.JIEMING_INSIGHT_TEARS),
  "olka-implant": on("allEnemies", CommonAnim.JIEMING_IMPLANT, CommonAnim.JIEMING_AWARENESS),
};

export const getJiemingAnimScripts = (): typeof SCRIPTS => SCRIPTS;

/** Plays a skill's segments one after the other. What they depend on is asked once, before the first. */
export async function playJiemingSkillAnim(user: Critter, skill: { id: string }, targets: Critter[]): Promise<void> {
  const context = buildJiemingAnimContext(user, skill, targets);
  const hasBonus = ask("skillBonus", { user, skill: skill.id, targets });
  const segments = (getJiemingAnimScripts()[skill.id] ?? []).filter(({ isBonus }) => hasBonus || !isBonus);
  await Promise.all(segments.map(({ anim }) => ensureJiemingAnimLoaded(anim)));
  for (const segment of segments) {
    await new Promise<void>((done) => playAnimSegment(segment, context, done));
  }
}

export function buildJiemingAnimContext(user: Critter, skill: { id: string }, targets: Critter[]): JiemingAnimContext {
  const standing = globalScene
    .getField()
    .filter((critter): critter is Critter => !!critter && critter.isActive() && !critter.isFainted());
  const allies = standing.filter((critter) => critter.isPlayer());
  const enemies = standing.filter((critter) => !critter.isPlayer());
  const [lowestHpAlly] = allies.toSorted((a, b) => a.getHpRatio() - b.getHpRatio());
  return { user, skill, targets, allies, enemies, lowestHpAlly };
}

export function ensureJiemingAnimLoaded(anim: CommonAnim): Promise<void> {
  return register(anim, jiemingAnimRecords.get(anim), "[解明]");
}

/** The anchors begin one after the other and overlap; the segment is done when the last of them is. */
export function playAnimSegment(segment: JiemingAnimSegment, context: JiemingAnimContext, done: () => void): void {
  const plays = resolveSegmentAnchors(segment.focus, context).map(async (anchor, place) => {
    if (place > 0) {
      await wait(JIEMING_ANCHOR_STAGGER_MS * place);
    }
    await playOn(anchor, segment.anim, "[解明] 动画段播放失败");
  });
  void Promise.all(plays).then(done);
}

export function resolveSegmentAnchors(focus: JiemingAnimSegment["focus"], context: JiemingAnimContext): Critter[] {
  const { targets, enemies, lowestHpAlly } = context;
  const named = { targets, allEnemies: enemies, lowestHpAlly: lowestHpAlly ? [lowestHpAlly] : [] }[focus];
  return named.filter((critter) => !critter.isFainted());
}
