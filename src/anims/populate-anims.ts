import { ChargeAnim, CommonAnim } from "../core/enums/battle-anim";
import { MoveId } from "../core/enums/move-id";
import { getEnumKeys } from "../core/enumerations";
import { AnimConfig, AnimFrame, fromPattern } from "./anim-config";
import { type AnimPair, chargeAnims, commonAnims, moveAnims } from "./anim-records";
import { type AnimTimedEvent, createTimedEvent } from "./timed-events";

const EVENT_TYPES = ["AnimTimedSoundEvent", "AnimTimedAddBgEvent", "AnimTimedUpdateBgEvent"];
const EVENT_NUMBERS = ["volume", "pitch", "bgX", "bgY", "opacity", "duration"];

/** Takes over animations from the text dumps of an animation editor. `soundFiles` are the sounds that exist. */
export async function populateAnims(documents: string[], soundFiles: string[]): Promise<void> {
  for (const document of documents) {
    const sections = document.split("@").slice(1);
    const anim = createNamed(sections.find((section) => section.startsWith("name: ")) ?? "");
    for (const section of anim ? sections : []) {
      const colon = section.indexOf(":");
      const value = section.slice(colon + 1, section.lastIndexOf("\n")).trim();
      readSection(anim!, section.slice(0, colon), value, soundFiles);
    }
  }
}

/** An empty animation in the place that the name gives it. An opponent's one comes after the player's. */
function createNamed(section: string): AnimConfig | null {
  const anim = new AnimConfig();
  const ofMove = /^name: (Opp)?Move:(.+)/.exec(section);
  if (ofMove) {
    const key = getEnumKeys(MoveId).find((name) => name !== "NONE" && name.replaceAll("_", "") === ofMove[2]!.trim());
    if (!key) {
      return null;
    }
    anim.id = MoveId[key];
    store(moveAnims, MoveId[key], anim, !!ofMove[1]);
    return anim;
  }
  const [, opponent, name = ""] = /^name: (?:Common:)?(Opp )?(.+)/.exec(section) ?? [];
  const wanted = name.trim().toLowerCase();
  const common = getEnumKeys(CommonAnim).find((key) => key.toLowerCase().replaceAll("_", "") === wanted);
  const charge = getEnumKeys(ChargeAnim).find((key) => key.toLowerCase().replaceAll("_", " ") === wanted);
  if (common) {
    commonAnims.set(CommonAnim[common], anim);
  } else if (charge) {
    store(chargeAnims, ChargeAnim[charge], anim, !!opponent);
  } else {
    return null;
  }
  return anim;
}

function store<Key>(anims: Map<Key, AnimPair>, key: Key, anim: AnimConfig, isOpponent: boolean): void {
  const [player] = anims.get(key) ?? [];
  anims.set(key, isOpponent && player ? [player, anim] : [anim]);
}

function readSection(anim: AnimConfig, key: string, value: string, soundFiles: string[]): void {
  switch (key) {
    case "array":
      anim.frames = value
        .split("  - - - ")
        .slice(1)
        .map((frame) => frame.split("    - - ").map(readCell));
      break;
    case "graphic":
      anim.graphic = value === "''" ? "" : withoutExtension(value);
      break;
    case "timing":
      for (const timing of value.split("- !ruby/object:SNBAnimTiming ").slice(1)) {
        readTiming(anim, timing.replaceAll(/\s+/g, " "), soundFiles);
      }
      break;
    case "position":
    case "hue":
      anim[key] = Number.parseInt(value, 10);
      break;
  }
}

/** A cell is a list of numbers, one a line, in the editor's own coordinates. */
function readCell(text: string): AnimFrame {
  const values = text
    .replaceAll(/ {6}- /g, "")
    .split("\n")
    .map(Number);
  const at = (index: number): number => values[index] || 0;
  const four = (from: number): AnimFrame["tone"] => [at(from), at(from + 1), at(from + 2), at(from + 3)];
  return new AnimFrame({
    x: (at(0) - 128) / 2,
    y: (at(1) - 224) / 2,
    zoomX: at(2),
    zoomY: at(11),
    angle: at(3),
    mirror: at(4) === 1,
    blendType: at(5),
    visible: at(6) === 1,
    ...fromPattern(at(7)),
    opacity: at(8),
    color: four(12),
    tone: four(16),
    locked: at(20) === 1,
    flash: four(21),
    priority: at(25),
    focus: at(26),
  });
}

function readTiming(anim: AnimConfig, timing: string, soundFiles: string[]): void {
  const read = (field: string): string | undefined => new RegExp(`\\b${field}: (.*?) ?[,}]`).exec(timing)?.[1];
  const eventType = EVENT_TYPES[Number(read("timingType"))] ?? "";
  const name = (read("name") ?? "").replaceAll(/^! |''/g, "");
  const values = EVENT_NUMBERS.map((field): [string, number] => {
    const value = Number.parseFloat(read(field) ?? "");
    return [field, field.startsWith("bg") ? value : Math.trunc(value)];
  });
  const frameIndex = Number(read("frame"));
  const events: AnimTimedEvent[] = createTimedEvent({
    eventType,
    frameIndex,
    resourceName: eventType === "AnimTimedSoundEvent" ? withSoundExtension(name, soundFiles) : withoutExtension(name),
    // Fields that the editor left empty keep their defaults.
    ...Object.fromEntries(values.filter(([, value]) => !Number.isNaN(value))),
  });
  if (events.length > 0) {
    anim.frameTimedEvents.set(frameIndex, [...(anim.frameTimedEvents.get(frameIndex) ?? []), ...events]);
  }
}

const withoutExtension = (name: string): string => name.split(".")[0]!;

function withSoundExtension(name: string, soundFiles: string[]): string {
  if (!name || name.includes(".")) {
    return name;
  }
  const extension = ["wav", "mp3", "m4a"].find((candidate) => soundFiles.includes(`${name}.${candidate}`)) ?? "wav";
  return `${name}.${extension}`;
}
