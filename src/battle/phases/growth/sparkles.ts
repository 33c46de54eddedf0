import { cos, moveEachFrame, sin } from "../../../anims/ball-particles";
import { globalScene } from "../../../core/global-scene";
import { randInt } from "../../../core/random";
import { getFrameMs } from "../../../core/time";

type Container = Phaser.GameObjects.Container;
type Sparkle = Phaser.GameObjects.Image;

/** Moves a sparkle by one step, and answers whether it is still there. */
type Path = (sparkle: Sparkle, step: number) => boolean;

/** Sparkles that surround a creature while it changes, each pattern around the middle of the picture. */
export class Sparkles {
  readonly #container: Container;
  readonly #x: number;
  readonly #y: number;
  readonly #shift: number;

  /** `shift`: how far below the usual place the creature stands. */
  constructor(container: Container, x: number, y: number, shift = 0) {
    this.#container = container;
    this.#x = x;
    this.#y = y + shift;
    this.#shift = shift;
  }

  spiralUpward(): void {
    this.#emit(64, (frame) => {
      for (let i = 0; frame % 8 === 0 && i < 4; i++) {
        this.#add(this.#upward(frame * 2 + i * 64));
      }
    });
  }

  #upward(start: number): Path {
    let index = start;
    let radius = 48;
    return (sparkle, step) => {
      if (step > 0 && sparkle.y <= 8) {
        return false;
      }
      const x = this.#x + cos(index, radius);
      sparkle.setPosition(x, this.#shift + 88 - step ** 2 / 80 + sin(index, radius) / 4).setScale(1 - step / 80);
      index += 4;
      radius -= step % 2;
      return true;
    };
  }

  arcDownward(): void {
    this.#emit(96, (frame) => {
      for (let i = 0; frame < 6 && i < 9; i++) {
        this.#add(this.#downward(i * 16));
      }
    });
  }

  #downward(index: number): Path {
    let radius = 8;
    return (sparkle, step) => {
      if (step > 0 && sparkle.y >= 88) {
        return false;
      }
      const x = this.#x + cos(index, radius);
      sparkle.setPosition(x, this.#shift + 8 + step ** 2 / 5 + sin(index, radius) / 4).setScale(0.5);
      radius = 8 + sin(step * 4, 40);
      return true;
    };
  }

  circleInward(): void {
    this.#emit(48, (frame) => {
      const speed = { 0: 4, 32: 8 }[frame];
      for (let i = 0; speed && i < 16; i++) {
        this.#add(this.#inward(i * 16, speed));
      }
    });
  }

  #inward(start: number, speed: number): Path {
    let index = start;
    let radius = 120;
    return (sparkle) => {
      if (radius <= 8) {
        return false;
      }
      sparkle.setPosition(this.#x + cos(index, radius), this.#y + sin(index, radius));
      radius -= speed;
      index += 4;
      return true;
    };
  }

  spray(): void {
    this.#emit(48, (frame) => {
      for (let i = 0; i < (frame === 0 ? 8 : 1); i++) {
        this.#add(this.#sprayed(frame === 0 ? i : randInt(8)));
      }
    });
  }

  #sprayed(start: number): Path {
    let index = start;
    let drop = 0;
    const speed = 3 - randInt(8);
    const amplitude = 48 + randInt(64);
    return (sparkle, step) => {
      if (index >= 128) {
        return false;
      }
      drop += step % 4 === 0 ? 1 : 0;
      sparkle.setPosition(this.#x + (speed * step) / 3, this.#y + drop - sin(index, amplitude));
      if (step > 108) {
        sparkle.setScale(1 - (step - 108) / 20);
      }
      index++;
      return true;
    };
  }

  #emit(frames: number, emit: (frame: number) => void): void {
    if (!globalScene.sys.renderer) {
      return;
    }
    let frame = 0;
    globalScene.time.addEvent({ delay: getFrameMs(1), repeat: frames - 1, callback: () => emit(frame++) });
  }

  #add(path: Path): void {
    if (!this.#container.scene) {
      return;
    }
    const sparkle = globalScene.add.image(this.#x, 0, "evo_sparkle");
    this.#container.add(sparkle);
    moveEachFrame(sparkle, (step) => {
      if (!path(sparkle, step)) {
        sparkle.destroy();
      }
    });
  }
}
