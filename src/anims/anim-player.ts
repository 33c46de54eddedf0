import type Phaser from "phaser";
import { AnimFrameTarget } from "../core/enums/battle-anim";
import { globalScene } from "../core/global-scene";
import { fieldFx } from "../core/rendering/sprite-fx";
import { getFrameMs } from "../core/time";
import type { Critter } from "../field/critter";
import { noteShownSheet } from "../loading/passing-files";
import { Actor } from "./actor";
import { type AnimConfig, AnimFocus, type AnimFrame } from "./anim-config";
import { dress, type Placement, placeCell } from "./placement";
import { SpritePool } from "./sprite-pool";

type Sprite = Phaser.GameObjects.Sprite;

const FRAME_MS = getFrameMs(3);
const TOP = 1;

/** Plays an animation on the field, between two creatures or at a place. Made anew for each time it is played. */
export abstract class BattleAnim {
  readonly user: Critter | null;
  readonly target: Critter | null;
  /** Also with animations switched off or without a target on the field. */
  readonly playRegardlessOfIssues: boolean;
  /** What covers the field behind the creatures. */
  bgSprite: Phaser.GameObjects.Video | Phaser.GameObjects.TileSprite | Phaser.GameObjects.Rectangle | null = null;
  readonly #graphics = new SpritePool();

  constructor(user: Critter | null, target: Critter | null, playRegardlessOfIssues = false) {
    this.user = user;
    this.target = target;
    this.playRegardlessOfIssues = playRegardlessOfIssues;
  }

  protected abstract getAnim(): AnimConfig | null;

  /** The animation is made for the other side: its user is the target. */
  protected isOppAnim(): boolean {
    return false;
  }

  /** The creature stays away when the animation is over. */
  protected isHideUser(): boolean {
    return false;
  }

  protected isHideTarget(): boolean {
    return false;
  }

  /** With `onSubstitute`, the target's doll takes the blow. */
  play(onSubstitute = false, callback?: () => void): void {
    const [first, second] = this.isOppAnim() ? [this.target, this.user] : [this.user, this.target];
    const isPlayed = globalScene.moveAnimations || this.playRegardlessOfIssues;
    if (!globalScene.sys.renderer || !first || !second || !(second.isOnField() || this.playRegardlessOfIssues)) {
      callback?.();
      return;
    }
    const user = new Actor(first, false);
    const target = new Actor(second, onSubstitute && first !== second);
    const end = (): void => {
      user.comeBack();
      target.comeBack();
      if (this.isHideUser()) {
        this.user!.getSprite()?.setVisible(false);
      }
      if (this.isHideTarget()) {
        this.target!.getSprite()?.setVisible(false);
      }
      this.#clear();
      callback?.();
    };
    if (!isPlayed) {
      end();
      return;
    }
    const line = { from: user.feet, to: target.feet };
    this.#run(this.getAnim(), 1, undefined, end, (frame, isFirst) => {
      if (isFirst) {
        user.makeRoom();
        target.makeRoom();
      }
      for (const cell of frame) {
        const placement = placeCell(cell, user, target, line);
        if (cell.target === AnimFrameTarget.GRAPHIC) {
          this.#drawGraphic(cell, placement);
        } else if (cell.target === AnimFrameTarget.TARGET) {
          if (second.isOnField()) {
            target.draw(cell, placement);
          }
        } else if (first !== second) {
          user.draw(cell, placement);
        }
      }
      user.endFrame();
      target.endFrame();
    });
  }

  /** Shows the animation's own pictures around a point of the field. `priority` is the background's place in its list. */
  playWithoutTargets(
    x: number,
    y: number,
    frameTimeMultiplier: number,
    priority?: number,
    callback?: () => void,
  ): void {
    const anim = this.getAnim();
    const isPlayed = globalScene.moveAnimations || this.playRegardlessOfIssues;
    if (!globalScene.sys.renderer || !anim || !isPlayed) {
      callback?.();
      return;
    }
    const end = (): void => {
      this.#clear();
      callback?.();
    };
    this.#run(anim, frameTimeMultiplier, priority, end, (frame) => {
      const { field } = globalScene;
      const behind = [...field.list];
      for (const cell of frame) {
        if (cell.target !== AnimFrameTarget.GRAPHIC) {
          console.warn("Encounter animations do not support targets");
          continue;
        }
        const sprite = this.#takeGraphic(cell);
        dress(sprite, cell, { x: x + cell.x, y: y + cell.y });
        const place = field.getIndex(behind[cell.priority]);
        field.moveTo(sprite, place < 0 ? field.length - 1 : place);
      }
    });
  }

  /** Shows frame after frame, then waits for whatever the events have begun. */
  #run(
    anim: AnimConfig | null,
    frameTimeMultiplier: number,
    priority: number | undefined,
    end: () => void,
    draw: (frame: AnimFrame[], isFirst: boolean) => void,
  ): void {
    const frames = anim?.frames ?? [];
    // The sheet may still be on its way.
    const isThere = ({ target }: AnimFrame): boolean =>
      target !== AnimFrameTarget.GRAPHIC || globalScene.textures.exists(anim!.graphic);
    let shown = 0;
    let remaining = frames.length;
    const showNext = (): void => {
      const frame = frames[shown];
      if (!frame) {
        this.#graphics.clear();
        if (remaining > 0) {
          globalScene.time.delayedCall(getFrameMs(remaining), end);
        } else {
          end();
        }
        return;
      }
      draw(frame.filter(isThere), shown === 0);
      this.#graphics.endFrame();
      for (const event of anim!.frameTimedEvents.get(shown) ?? []) {
        remaining = Math.max(remaining, frames.length - shown + event.execute(this, priority));
      }
      shown++;
      remaining--;
    };
    globalScene.time.addEvent({ delay: FRAME_MS * frameTimeMultiplier, repeat: frames.length, callback: showNext });
  }

  #takeGraphic({ graphicFrame }: AnimFrame): Sprite {
    const { graphic } = this.getAnim()!;
    const sprite = this.#graphics.take(() => {
      noteShownSheet(graphic);
      const created = globalScene.addFieldSprite(0, 0, graphic).setData("priority", TOP);
      // Fire and lightning shine by themselves: dusk and night would make mud of them.
      fieldFx(created).ignoreTimeTint = true;
      globalScene.field.add(created);
      return created;
    });
    return sprite.setFrame(graphicFrame);
  }

  #drawGraphic(cell: AnimFrame, placement: Placement): void {
    const sprite = this.#takeGraphic(cell);
    if (sprite.getData("priority") !== cell.priority) {
      sprite.setData("priority", cell.priority);
      this.#layer(sprite, cell);
    }
    dress(sprite, cell, placement);
  }

  #layer(sprite: Phaser.GameObjects.GameObject, { priority, focus }: AnimFrame): void {
    const { field } = globalScene;
    const focused = focus === AnimFocus.USER ? this.user : focus === AnimFocus.TARGET ? this.target : null;
    const isThere = (
      object: Phaser.GameObjects.GameObject | null | undefined,
    ): object is Phaser.GameObjects.GameObject => !!object && field.exists(object);
    const first = globalScene.getEnemyField()[0] ?? globalScene.getPlayerField()[0];
    if (priority === 0 && isThere(first)) {
      field.moveBelow(sprite, first);
    } else if (priority === 2 && isThere(this.bgSprite)) {
      field.moveAbove(sprite, this.bgSprite);
    } else if (priority === 2 && isThere(focused)) {
      field.moveBelow(sprite, focused);
    } else if (priority === 3 && isThere(focused)) {
      field.moveAbove(sprite, focused);
    } else {
      field.bringToTop(sprite);
    }
  }

  #clear(): void {
    this.#graphics.clear();
    this.bgSprite?.destroy();
    this.bgSprite = null;
  }
}
