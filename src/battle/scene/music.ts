import { THEME_LOOP_POINTS } from "../audio/loop-points";
import type { AnySound } from "./sounds";
import type { BattleScene } from "../battle-scene";
import type { FixedInt } from "../../core/holders";
import { fixedInt } from "../../core/holders";
type Fading = AnySound & { pendingRemove?: boolean; totalDuration: number };

const FADE_MS = 500;

const isThere = (music: AnySound | null): music is AnySound => !!music && !(music as Fading).pendingRemove;

export function getBgmLoopPoint(key: string): number {
  return THEME_LOOP_POINTS[key] ?? 0;
}

export function playBgm(scene: BattleScene, wanted: string | undefined, fadeOut: boolean): void {
  if (scene.systemAudioPaused) {
    return;
  }
  const key = wanted ?? scene.currentBattle?.getBgmOverride() ?? scene.arena?.bgm;
  if (!key) {
    return;
  }
  const present = scene.bgm;
  if (isThere(present) && present.key === key) {
    resumeFromStart(scene, present as Fading);
    return;
  }
  scene.bgmCache.add(key);
  scene.loadBgm(key);
  let loaded = false;
  const start = (): void => startTrack(scene, key);
  const arrive = (): void => {
    loaded = true;
    if (!fadeOut || !isThere(scene.bgm) || !scene.bgm.isPlaying) {
      start();
    }
  };
  if (scene.cache.audio.exists(key)) {
    arrive();
  } else {
    scene.load.once(`filecomplete-audio-${key}`, arrive);
  }
  if (fadeOut && present) {
    const fades = scene.fadeOutBgm(FADE_MS, true);
    scene.time.delayedCall(fades ? 750 : 250, () => {
      if (loaded && (!isThere(scene.bgm) || !scene.bgm.isPlaying)) {
        start();
      }
    });
  }
  if (!scene.load.isLoading()) {
    scene.load.start();
  }
}

function resumeFromStart(scene: BattleScene, music: Fading): void {
  if (music.isPlaying) {
    return;
  }
  if (music.totalDuration > 0) {
    music.play({ volume: scene.masterVolume * scene.bgmVolume });
  } else {
    console.warn(`The track ${music.key} has not finished loading`);
  }
}

function startTrack(scene: BattleScene, key: string): void {
  if (isThere(scene.bgm) && scene.bgm.isPlaying) {
    if (scene.bgm.key === key) {
      return;
    }
    scene.bgm.stop();
  }
  try {
    scene.ui?.bgmBar?.setBgmToBgmBar(key);
    const loopPoint = key === scene.arena?.bgm ? scene.arena.getBgmLoopPoint() : scene.getBgmLoopPoint(key);
    const volume = scene.masterVolume * scene.bgmVolume;
    const music = scene.sound.add(key, { loop: true }) as AnySound;
    scene.bgm = music;
    if (loopPoint && music.totalDuration > loopPoint) {
      // Only the part behind the loop point repeats; seen from there, the beginning lies before 0.
      const duration = music.totalDuration - loopPoint;
      music.addMarker({ name: "loop", start: loopPoint, duration, config: { loop: true } });
      music.play("loop", { volume, seek: -loopPoint });
    } else {
      music.play({ volume, loop: true });
    }
  } catch (error) {
    console.warn(`The track ${key} could not be played`, error);
  }
}

export function pauseBgm({ bgm }: BattleScene): boolean {
  return isThere(bgm) && bgm.isPlaying && bgm.pause();
}

export function resumeBgm({ bgm }: BattleScene): boolean {
  return isThere(bgm) && bgm.isPaused && bgm.resume();
}

export function fadeOutBgm(scene: BattleScene, duration: number | FixedInt, destroy: boolean): boolean {
  const music = scene.bgm as Fading | null;
  if (!music || !scene.sound.getAllPlaying().some((sound) => sound.key === music.key)) {
    return false;
  }
  music.pendingRemove = destroy;
  scene.tweens.add({
    targets: music,
    volume: 0,
    duration: duration as number,
    onComplete: () => {
      if (destroy) {
        music.destroy();
      } else {
        music.stop();
      }
    },
  });
  return true;
}

export function fadeAndSwitchBgm(scene: BattleScene, key: string, destroy: boolean, duration: number): void {
  scene.fadeOutBgm(duration, destroy);
  scene.time.delayedCall(duration, () => scene.playBgm(key));
}

/** A fanfare or jingle in place of the music, which goes on afterwards. */
export function playSoundWithoutBgm(scene: BattleScene, key: string, pause: number | undefined): AnySound {
  scene.bgmCache.add(key);
  // During an earlier fanfare the music is paused already; the newer one decides when it comes back.
  const wasPaused = scene.pauseBgm() || scene.bgmResumeTimer !== null;
  scene.playSound(key);
  const sound = scene.sound.get(key) as Fading | null;
  scene.bgmResumeTimer?.destroy();
  scene.bgmResumeTimer = null;
  if (wasPaused) {
    scene.bgmResumeTimer = scene.time.delayedCall(pause ?? fixedInt((sound?.totalDuration ?? 0) * 1000), () => {
      scene.resumeBgm();
      scene.bgmResumeTimer = null;
    });
  }
  return sound as AnySound;
}
