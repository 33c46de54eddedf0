import { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";

export interface MoveVideoSpec {
  /** Names the film under images/effects. */
  key: string;
  /** No battle animation follows. */
  skipBaseAnim?: boolean;
}

/** Moves that fill the whole screen when a creature of the player's uses them. */
const moveVideoSpecs: Partial<Record<MoveId, MoveVideoSpec>> = {
  [MoveId.FY]: { key: "rav" },
  [MoveId.BFSJ]: { key: "bfsj" },
  [MoveId.FAN]: { key: "lsjb" },
  [MoveId.JIEHU]: { key: "cjzh" },
  [MoveId.KONGJIAN]: { key: "kjfg" },
  [MoveId.CFPL]: { key: "cfpl" },
  [MoveId.DADI]: { key: "dadi" },
  [MoveId.HJSLJ]: { key: "hjslj", skipBaseAnim: true },
};

const MOST_WAITING = 2;
/** A film that has not come by then is given up. */
const PATIENCE_MS = 10_000;
const SLACK_MS = 1000;

let isPlaying = false;
const waiting: (() => void)[] = [];

export function getMoveVideoSpec(move: MoveId, userIsPlayer: boolean): MoveVideoSpec | undefined {
  return userIsPlayer ? moveVideoSpecs[move] : undefined;
}

/** Hears whether the browser could show nothing of the film. */
type FilmEnd = (isLost: boolean) => void;

/** One film after the other; where too many wait, the move goes on without. */
export function playMoveVideo(spec: MoveVideoSpec, onComplete: FilmEnd): void {
  if (!globalScene.sys.renderer || (isPlaying && waiting.length >= MOST_WAITING)) {
    onComplete(false);
  } else if (isPlaying) {
    waiting.push(() => start(spec, onComplete));
  } else {
    start(spec, onComplete);
  }
}

function start({ key }: MoveVideoSpec, onComplete: FilmEnd): void {
  isPlaying = true;
  const rate = Math.min(Math.max((globalScene.gameSpeed || 1) / 5, 0.1), 16);
  const screen = document.createElement("div");
  screen.style.cssText =
    "position: fixed; inset: 0; z-index: 99999; background: black; display: flex; align-items: center; justify-content: center; opacity: 0";
  const video = document.createElement("video");
  video.style.cssText = "width: 100%; height: 100%; object-fit: contain";
  Object.assign(video, {
    playsInline: true,
    crossOrigin: "anonymous",
    volume: globalScene.masterVolume * globalScene.seVolume,
    defaultPlaybackRate: rate,
    playbackRate: rate,
    src: globalScene.getCachedUrl(`images/effects/${key}.mp4`),
  });
  screen.append(video);

  let backstop: ReturnType<typeof setTimeout>;
  const finish = (isLost = video.currentTime === 0): void => {
    if (screen.isConnected) {
      clearTimeout(backstop);
      video.pause();
      screen.remove();
      isPlaying = false;
      onComplete(isLost);
      waiting.shift()?.();
    }
  };
  const finishAfter = (milliseconds: number): void => {
    clearTimeout(backstop);
    backstop = setTimeout(() => finish(), Math.ceil(milliseconds));
  };
  // Until it really plays, the field stays in sight; a hidden screen would hear no tap.
  video.addEventListener("playing", () => (screen.style.opacity = "1"));
  video.addEventListener("ended", () => finish());
  video.addEventListener("error", () => finish());
  // A tap skips it.
  screen.addEventListener("pointerdown", () => finish(false));
  video.addEventListener("loadedmetadata", () => {
    // Some browsers go back to the plain rate when a film has loaded.
    video.playbackRate = rate;
    finishAfter((video.duration * 1000) / rate + SLACK_MS);
  });

  (globalScene.game.canvas.parentElement ?? document.body).append(screen);
  finishAfter(PATIENCE_MS);
  video.play().catch(() => {
    // Without a gesture of the player's, browsers only play what is silent. One that was tapped away stays away.
    if (screen.isConnected) {
      video.muted = true;
      video.play().catch(() => finish());
    }
  });
}
