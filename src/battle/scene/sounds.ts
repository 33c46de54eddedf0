import Phaser from "phaser";
import type { FixedInt } from "../../core/fixed-int";
import { FANFARES } from "../../data/music/jingles";
import { isFurtherSound, queueFurtherSounds } from "../../loading/shared-assets";
import type { BattleScene } from "../battle-scene";

export type AnySound = Phaser.Sound.WebAudioSound | Phaser.Sound.HTML5AudioSound | Phaser.Sound.NoAudioSound;

/** Some sounds of the battle animations are recorded louder than the rest. */
const isLoud = (key: string): boolean => !!key.split("/")[1]?.startsWith("VNSFX- ");

function volumeFactor(scene: BattleScene, key: string): number {
  const [kind] = key.split("/");
  if (FANFARES.has(key)) {
    return scene.masterVolume * scene.bgmVolume;
  }
  switch (kind) {
    case "battle_anims":
    case "cry":
      return scene.masterVolume * scene.fieldVolume * (isLoud(key) ? 0.5 : 1);
    case "ui":
      return scene.masterVolume * scene.uiVolume;
    case "se":
      return scene.masterVolume * scene.seVolume;
    default:
      return 1;
  }
}

export function playSound(
  scene: BattleScene,
  sound: string | AnySound,
  config: Phaser.Types.Sound.SoundConfig = {},
): AnySound {
  const key = typeof sound === "string" ? sound : sound.key;
  if (FANFARES.has(key)) {
    endLastFanfare(scene);
  }
  try {
    scene.sound.play(key, { ...config, volume: (config.volume ?? 1) * volumeFactor(scene, key) });
  } catch {
    console.log(`${key} not found`);
    // The player has taken a way that leads past no first turn.
    if (isFurtherSound(key)) {
      queueFurtherSounds(scene);
    }
  }
  const started = scene.sound.getAll<AnySound>(key).at(-1);
  // The engine keeps a stopped sound for ever. Not at once, as destroying a sound stops it too.
  started?.once(Phaser.Sound.Events.STOP, () => queueMicrotask(() => started.destroy()));
  // What can't be heard is over at once: whoever waits for its end goes on.
  return started ?? new Phaser.Sound.NoAudioSound(scene.sound as never, key);
}

/** Whoever reads on quickly would hear several at once. */
function endLastFanfare(scene: BattleScene): void {
  for (const sound of scene.sound.getAllPlaying<AnySound>()) {
    if (FANFARES.has(sound.key) && sound !== scene.bgm) {
      sound.stop();
    }
  }
}

/** Brings what is playing to the volumes of the settings. */
export function updateSoundVolume(scene: BattleScene): void {
  for (const sound of scene.sound.getAllPlaying<AnySound>()) {
    const { key } = sound;
    const [kind] = key.split("/");
    if (scene.bgmCache.has(key)) {
      sound.setVolume(scene.masterVolume * scene.bgmVolume);
    } else if (kind === "battle_anims" || kind === "cry") {
      sound.setVolume(volumeFactor(scene, key));
    } else if (kind === "se" || kind === "ui") {
      sound.setVolume(scene.masterVolume * scene.seVolume);
    }
  }
}

/** For a sound that has just been started, say where from: for some milliseconds it still answers full volume. */
export type Fade = number | { from: number; to: number };

/** A sound may be destroyed before it has faded: then nothing is left to fade. */
export function fadeSound(
  scene: BattleScene,
  sound: AnySound,
  volume: Fade,
  duration: number | FixedInt,
  onComplete?: () => void,
): void {
  if (!sound.manager) {
    onComplete?.();
    return;
  }
  const fade = scene.tweens.add({
    targets: sound,
    volume,
    duration: duration as number,
    ease: "Sine.easeInOut",
    onComplete,
  });
  sound.once(Phaser.Sound.Events.DESTROY, () => fade.remove());
}
