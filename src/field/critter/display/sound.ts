import type { BattleScene } from "../../../battle/battle-scene";
import { type AnySound, type Fade, fadeSound } from "../../../battle/scene/sounds";
import { globalScene } from "../../../core/global-scene";
import { guarded } from "../../../core/guarded";
import { fixedInt } from "../../../core/fixed-int";
import type { Critter } from "../../critter";

const FAINT_RATE = 0.85;
const LONGEST_FAINT_CRY_MS = 3000;
/** Without a device, or before the browser allows any sound, a cry plays for ever and gets nowhere. */
const HEARD_WITHIN_MS = 200;
/** Of the shorter cry: when a fusion's second voice takes over, and how long that takes. */
const TAKEOVER = 0.4;
const FADE = 0.2;

const milliseconds = (sound: AnySound): number => sound.totalDuration * 1000;

/** Starts the partner's cry only to learn how long it is. */
function getPartnerCry(critter: Critter, ownForm: boolean): { key: string; length: number } | null {
  const partner = critter.getFusionSpeciesForm(ownForm);
  const own = critter.getSpeciesForm(ownForm);
  if (!partner || partner === own || partner.speciesId === own.speciesId) {
    return null;
  }
  const sound = partner.cry({}, true);
  return { key: partner.getCryKey(partner.formIndex), length: milliseconds(sound) };
}

function fade(scene: BattleScene, sound: AnySound, volume: Fade, duration: number): void {
  fadeSound(scene, sound, volume, fixedInt(duration));
}

export function cry(
  critter: Critter,
  soundConfig?: Phaser.Types.Sound.SoundConfig,
  scene: BattleScene = globalScene,
): AnySound | null {
  const sound = critter.getSpeciesForm().cry(soundConfig);
  const partner = sound && getPartnerCry(critter, false);
  if (partner) {
    const length = Math.min(milliseconds(sound), partner.length);
    scene.time.delayedCall(fixedInt(Math.ceil(length * TAKEOVER)), () =>
      guarded("The second voice fails:", () => takeOver(scene, sound, partner.key, length, soundConfig), undefined),
    );
  }
  return sound;
}

function takeOver(
  scene: BattleScene,
  sound: AnySound,
  partnerKey: string,
  length: number,
  config?: Phaser.Types.Sound.SoundConfig,
): AnySound {
  const duration = (length * FADE) / (config?.rate ?? 1);
  fade(scene, sound, 0, duration);
  const second = globalScene.playSound(partnerKey, { ...config, seek: (length * TAKEOVER) / 1000, volume: 0 });
  fade(scene, second, { from: 0, to: scene.masterVolume * scene.fieldVolume }, duration);
  return second;
}

/** The voice sinks, the movements slow down, and then the creature lies still. */
export function faintCry(critter: Critter, callback: () => void): void {
  const form = critter.getSpeciesForm(true);
  let rate = FAINT_RATE;
  const first = globalScene.playSound(form.getCryKey(form.formIndex), { rate });
  if (!first || globalScene.fieldVolume === 0) {
    callback();
    return;
  }
  const partner = getPartnerCry(critter, true);
  const length = Math.min(milliseconds(first), partner?.length ?? Infinity);
  const sounds = [first];
  const sprites = [critter.getSprite(), critter.getTintSprite()].filter((sprite) => sprite !== null);
  sprites.forEach((sprite) => sprite.anims.pause());

  const tick = Math.max(Math.round(length / 20), 25);
  let elapsed = 0;
  let frameTime = 0;
  let ticks = 0;
  const stop = (): void => {
    timer.remove();
    backstop.remove();
    sounds.forEach((sound) => sound.stop());
    critter.faintCryStop = null;
  };
  const finish = (): void => {
    stop();
    callback();
  };
  const timer = globalScene.time.addEvent({
    delay: fixedInt(tick),
    repeat: -1,
    callback: () => {
      ticks++;
      elapsed += tick * rate;
      frameTime += tick;
      frameTime = advance(sprites, frameTime, rate);
      if (partner && sounds.length === 1 && elapsed >= length * TAKEOVER) {
        sounds.push(takeOver(globalScene, first, partner.key, length, { rate }));
      }
      rate *= 0.99;
      // A sound that has ended takes no rate any more.
      sounds.filter((sound) => sound.isPlaying).forEach((sound) => sound.setRate(rate));
      const isSilent = ticks * tick >= HEARD_WITHIN_MS && first.isPlaying && first.seek === 0;
      if (isSilent || sounds.every((sound) => !sound.isPlaying)) {
        finish();
      }
    },
  });
  const backstop = globalScene.time.delayedCall(fixedInt(LONGEST_FAINT_CRY_MS), finish);
  critter.faintCryStop = () => guarded("[濒死叫声] 打断失败:", stop, undefined);
}

/** Shows the frames that fit into the time, and answers what is left of it. Who stands still has frames of no length. */
function advance(sprites: Phaser.GameObjects.Sprite[], time: number, rate: number): number {
  const duration = (sprites[0]?.anims.msPerFrame || Infinity) / rate;
  let left = time;
  for (; left >= duration; left -= duration) {
    sprites.forEach((sprite) => sprite.anims.nextFrame());
  }
  return left;
}
