import type Phaser from "phaser";
import { globalScene } from "../core/global-scene";
import { getFrameMs } from "../core/time";
import type { BattleAnim } from "./anim-player";

/** An event as files have it. */
export type TimedEventSource = { eventType: string; frameIndex: number; resourceName: string } & Partial<
  Record<"volume" | "pitch" | "bgX" | "bgY" | "opacity" | "duration", number>
>;

/** Something that happens when a frame is shown. */
export abstract class AnimTimedEvent {
  readonly frameIndex: number;
  readonly resourceName: string;

  constructor(frameIndex: number, resourceName: string) {
    this.frameIndex = frameIndex;
    this.resourceName = resourceName;
  }

  /** Answers for how many sixtieths of a second the animation goes on after its last frame. */
  abstract execute(anim: BattleAnim, priority?: number): number;
  abstract getEventType(): string;
}

/** Plays a sound, or the user's cry where none is named. */
export class AnimTimedSoundEvent extends AnimTimedEvent {
  /** Percent. */
  volume = 100;
  pitch = 100;

  execute({ user }: BattleAnim): number {
    const config = { rate: this.pitch / 100, volume: this.volume / 100 };
    const sound = this.resourceName
      ? globalScene.playSound(`battle_anims/${this.resourceName}`, config)
      : user?.cry(config);
    // A sound that isn't there has no length.
    return Math.ceil(((sound?.totalDuration ?? 0) * 1000) / 33.33);
  }

  getEventType(): string {
    return "AnimTimedSoundEvent";
  }
}

abstract class AnimTimedBgEvent extends AnimTimedEvent {
  bgX = 0;
  bgY = 0;
  /** 0 to 255. */
  opacity = 0;
  /** Thirtieths of a second. */
  duration = 0;
}

/** The corner of a background that covers the field wherever it is moved. */
const BG_X = -320;
const BG_Y = -284;
const BG_WIDTH = 896;
const BG_HEIGHT = 576;

export const isVideo = (resourceName: string): boolean => /\.mp4$/i.test(resourceName);
export const getVideoKey = (resourceName: string): string => resourceName.replace(/\.mp4$/i, "");

/** Covers what lies behind the creatures with a picture, a film or the dark. */
export class AnimTimedAddBgEvent extends AnimTimedBgEvent {
  execute(anim: BattleAnim, priority?: number): number {
    anim.bgSprite?.destroy();
    const bg = this.#create(this.bgX + BG_X, this.bgY + BG_Y);
    bg.setOrigin(0)
      .setScale(1.25)
      .setAlpha(this.opacity / 255);
    anim.bgSprite = bg;
    const { field } = globalScene;
    field.add(bg);
    if (priority !== undefined) {
      field.moveTo(bg, Math.min(priority, field.length - 1));
    } else {
      const front = globalScene.getEnemyCritter(false) ?? globalScene.getPlayerCritter(false);
      if (front?.isOnField()) {
        field.moveBelow<Phaser.GameObjects.GameObject>(bg, front);
      }
    }
    return this.duration * 2;
  }

  #create(
    x: number,
    y: number,
  ): Phaser.GameObjects.Video | Phaser.GameObjects.TileSprite | Phaser.GameObjects.Rectangle {
    const { resourceName } = this;
    if (!resourceName) {
      return globalScene.add.rectangle(x, y, BG_WIDTH, BG_HEIGHT, 0);
    }
    return isVideo(resourceName)
      ? globalScene.add.video(x, y, getVideoKey(resourceName)).play(true)
      : globalScene.add.tileSprite(x, y, BG_WIDTH, BG_HEIGHT, resourceName);
  }

  getEventType(): string {
    return "AnimTimedAddBgEvent";
  }
}

/** Moves and fades the background. */
export class AnimTimedUpdateBgEvent extends AnimTimedBgEvent {
  execute({ bgSprite }: BattleAnim): number {
    const changes = {
      ...(this.bgX && { x: this.bgX / 2 + BG_X }),
      ...(this.bgY && { y: this.bgY / 2 + BG_Y }),
      ...(this.opacity && { alpha: this.opacity / 255 }),
    };
    if (bgSprite && Object.keys(changes).length > 0) {
      globalScene.tweens.add({ targets: bgSprite, duration: getFrameMs(this.duration * 3), ...changes });
    }
    return this.duration * 2;
  }

  getEventType(): string {
    return "AnimTimedUpdateBgEvent";
  }
}

const EVENTS = { AnimTimedSoundEvent, AnimTimedAddBgEvent, AnimTimedUpdateBgEvent };

/** Nothing comes of an event of an unknown kind. */
export function createTimedEvent(source: TimedEventSource): AnimTimedEvent[] {
  const { eventType, frameIndex, resourceName, ...values } = source;
  if (!Object.hasOwn(EVENTS, eventType)) {
    return [];
  }
  return [Object.assign(new EVENTS[eventType as keyof typeof EVENTS](frameIndex, resourceName), values)];
}
