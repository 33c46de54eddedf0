import { type FixedInt, fixedInt } from "../../core/fixed-int";
import { BIOME_LOOP_POINTS, THEME_LOOP_POINTS } from "../../data/music/loop-points";
import type { BattleScene } from "../battle-scene";
import { fadeSound } from "./sounds";
import type { AnySound } from "./sounds";

type Track = AnySound & { pendingRemove?: boolean; totalDuration: number };

const FADE_MS = 500;
/** From the start of a fade to the first note of the next track. */
const CHANGE_MS = 750;

const TRACKS_KEPT = 4;

/** Tracks that fade out for good. For everybody else they are gone already. */
const leaving = new WeakSet<AnySound>();

const isThere = (track: AnySound | null): track is Track =>
  !!track && !(track as Track).pendingRemove && !leaving.has(track);

export function getBgmLoopPoint(key: string): number {
  return THEME_LOOP_POINTS[key] ?? 0;
}

export interface TrackChange {
  fadeOut?: boolean;
}

export function playBgm(scene: BattleScene, wanted: string | undefined, { fadeOut }: TrackChange = {}): void {
  if (scene.systemAudioPaused) {
    return;
  }
  const key = wanted ?? scene.currentBattle?.getBgmOverride() ?? scene.arena?.bgm;
  if (!key) {
    return;
  }
  scene.requestedBgm = key;
  if (isThere(scene.bgm) && scene.bgm.key === key) {
    if (!scene.bgm.isPlaying) {
      playFromStart(scene, scene.bgm);
    }
    return;
  }
  // The latest stands last.
  scene.bgmCache.delete(key);
  scene.bgmCache.add(key);
  scene.loadBgm(key);
  // Until it is there the former track goes on. Of several that were asked for, the last one plays.
  const isWanted = (): boolean => scene.requestedBgm === key;
  const start = (): void => {
    if (scene.systemAudioPaused) {
      // It has come while the player is elsewhere, and would play on there.
      scene.sound.once("resumeall", start);
    } else if (isWanted() && fadeOut && scene.fadeOutBgm(FADE_MS)) {
      scene.time.delayedCall(CHANGE_MS, () => isWanted() && startTrack(scene, key));
    } else if (isWanted()) {
      startTrack(scene, key);
    }
  };
  if (scene.cache.audio.exists(key)) {
    start();
  } else {
    scene.backgroundLoad.once(`filecomplete-audio-${key}`, start);
  }
}

function startTrack(scene: BattleScene, key: string): void {
  const former = scene.bgm;
  if (isThere(former)) {
    if (former.key === key) {
      return;
    }
    former.destroy();
  }
  scene.ui?.bgmBar?.setBgmToBgmBar(key);
  try {
    const track = scene.sound.add(key, { loop: true }) as Track;
    scene.bgm = track;
    playFromStart(scene, track);
    freeOldTracks(scene);
  } catch (error) {
    console.warn(`The track ${key} could not be played`, error);
  }
}

/** A decoded track takes some twenty megabytes. The browser keeps the file, should it be heard again. */
function freeOldTracks({ bgmCache, cache }: BattleScene): void {
  const tracks = [...bgmCache].filter((key) => key in THEME_LOOP_POINTS || key in BIOME_LOOP_POINTS);
  for (const key of tracks.slice(0, -TRACKS_KEPT)) {
    cache.audio.remove(key);
  }
}

function playFromStart(scene: BattleScene, track: Track): void {
  const { key, totalDuration } = track;
  const volume = scene.masterVolume * scene.bgmVolume;
  const loopPoint = key === scene.arena?.bgm ? scene.arena.getBgmLoopPoint() : scene.getBgmLoopPoint(key);
  if (!loopPoint || totalDuration <= loopPoint) {
    track.play({ volume, loop: true });
    return;
  }
  track.removeMarker("loop");
  // Only the part behind the loop point repeats; seen from there, the beginning lies before 0.
  track.addMarker({ name: "loop", start: loopPoint, duration: totalDuration - loopPoint, config: { loop: true } });
  track.play("loop", { volume, seek: -loopPoint });
}

export function pauseBgm({ bgm }: BattleScene): boolean {
  return isThere(bgm) && bgm.isPlaying && bgm.pause();
}

export function resumeBgm({ bgm }: BattleScene): boolean {
  return isThere(bgm) && bgm.isPaused && bgm.resume();
}

export interface FadeOut {
  destroy?: boolean;
}

export function fadeOutBgm(scene: BattleScene, duration: number | FixedInt, { destroy = true }: FadeOut = {}): boolean {
  const track = scene.bgm;
  if (!track || !scene.sound.getAllPlaying().includes(track)) {
    return false;
  }
  if (destroy) {
    leaving.add(track);
  }
  scene.tweens.killTweensOf(track);
  fadeSound(scene, track, 0, duration, () => {
    if (leaving.has(track)) {
      track.destroy();
    } else {
      track.stop();
    }
  });
  return true;
}

export function fadeAndSwitchBgm(scene: BattleScene, key: string, destroy: boolean, duration: number): void {
  scene.fadeOutBgm(duration, { destroy });
  scene.time.delayedCall(duration, () => scene.playBgm(key));
}

/** A fanfare or jingle in place of the music, which goes on afterwards. */
export function playSoundWithoutBgm(scene: BattleScene, key: string, pause: number | undefined): AnySound {
  scene.bgmCache.add(key);
  // During an earlier fanfare the music is paused already; the newer one decides when it comes back.
  const wasPaused = scene.pauseBgm() || scene.bgmResumeTimer !== null;
  const sound = scene.playSound(key) as Track;
  scene.bgmResumeTimer?.remove();
  scene.bgmResumeTimer = null;
  if (wasPaused) {
    scene.bgmResumeTimer = scene.time.delayedCall(pause ?? fixedInt(sound.totalDuration * 1000), () => {
      scene.resumeBgm();
      scene.bgmResumeTimer = null;
    });
  }
  return sound;
}
