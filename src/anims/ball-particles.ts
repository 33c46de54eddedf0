import type Phaser from "phaser";
import { SnareballType } from "../core/enums/item";
import { globalScene } from "../core/global-scene";
import { getFrameMs } from "../core/time";

/** The sine and cosine of angles of which 256 make a full turn. */
export const sin = (index: number, amplitude: number): number => amplitude * Math.sin((index * Math.PI) / 128);
export const cos = (index: number, amplitude: number): number => amplitude * Math.cos((index * Math.PI) / 128);

/** What bursts out of a ball that opens. */
export function addSnareballOpenParticles(x: number, y: number, ball: SnareballType): void {
  if (!globalScene.sys.renderer) {
    return;
  }
  switch (ball) {
    case SnareballType.SNAREBALL:
      return doDefaultSnbOpenParticles(x, y, 48);
    case SnareballType.GREAT_BALL:
      return doDefaultSnbOpenParticles(x, y, 96);
    case SnareballType.ULTRA_BALL:
      return doUbOpenParticles(x, y, 8);
    case SnareballType.OUTLAW_BALL:
      return doUbOpenParticles(x, y, 10);
    case SnareballType.MASTER_BALL:
      return doMbOpenParticles(x, y);
  }
}

const SPARK_ANIMATION = "snb_open_particle";
const SPARK_FRAMES = 4;
const SPARK_FRAME_RATE = 16;
const SPARKS = 17;

/** Sparks that shoot out one after the other, round and round. */
function doDefaultSnbOpenParticles(x: number, y: number, radius: number): void {
  const { anims, tweens, time, field } = globalScene;
  if (!anims.exists(SPARK_ANIMATION)) {
    const frames = anims.generateFrameNames("snb_particles", { start: 0, end: SPARK_FRAMES - 1, suffix: ".png" });
    anims.create({ key: SPARK_ANIMATION, frames, frameRate: SPARK_FRAME_RATE, repeat: -1 });
  }
  let count = 0;
  const addSpark = (): void => {
    count++;
    const spark = globalScene.add.sprite(x, y, "snb_particles", "0.png");
    field.add(spark);
    const angle = (count * Math.PI) / 4;
    tweens.add({ targets: spark, x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle), duration: 575 });
    spark.play({
      key: SPARK_ANIMATION,
      startFrame: (count + 3) % SPARK_FRAMES,
      frameRate: Math.floor(SPARK_FRAME_RATE * globalScene.gameSpeed),
    });
    tweens.add({
      targets: spark,
      delay: 500,
      duration: 75,
      alpha: 0,
      ease: "Sine.easeIn",
      onComplete: () => spark.destroy(),
    });
  };
  time.addEvent({ delay: 20, repeat: SPARKS - 1, callback: addSpark });
}

function doUbOpenParticles(x: number, y: number, frame: number): void {
  fadeOut(Array.from({ length: 10 }, (_, i) => doFanOutParticle([x, y], [1, 1], i * 25, 5, frame)));
}

function doMbOpenParticles(x: number, y: number): void {
  for (const speed of [
    [2, 1],
    [1, 2],
  ] as const) {
    fadeOut(Array.from({ length: 8 }, (_, i) => doFanOutParticle([x, y], speed, i * 32, 8, 4)));
  }
}

function fadeOut(particles: Phaser.GameObjects.Image[]): void {
  globalScene.tweens.add({
    targets: particles,
    delay: 750,
    duration: 250,
    alpha: 0,
    ease: "Sine.easeIn",
    onComplete: () => {
      for (const particle of particles) {
        particle.destroy();
      }
    },
  });
}

/** Spirals away from a point until it is destroyed. */
function doFanOutParticle(
  [x, y]: readonly [x: number, y: number],
  [speedX, speedY]: readonly [x: number, y: number],
  angle: number,
  angularStep: number,
  frame: number,
): Phaser.GameObjects.Image {
  const particle = globalScene.add.image(x, y, "snb_particles", `${frame}.png`);
  globalScene.field.add(particle);
  moveEachFrame(particle, (step) => {
    particle.setPosition(x + sin(angle, step * speedX), y + cos(angle, step * speedY));
    angle += angularStep;
  });
  return particle;
}

/** Calls `move` with 0, 1, 2 … once a frame of the game's clock, for as long as the image is there. */
export function moveEachFrame(image: Phaser.GameObjects.Image, move: (step: number) => void): void {
  let step = 0;
  const timer = globalScene.time.addEvent({
    delay: getFrameMs(1),
    loop: true,
    callback: () => {
      if (image.scene) {
        move(step++);
      } else {
        timer.remove();
      }
    },
  });
}
