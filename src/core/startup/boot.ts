import type Phaser from "phaser";
import { START_PACK } from "./pack-format";
import type { Shell } from "./shell";
import { startGame } from "./start-game";

/** Loads the scenes and with them the whole game; their modules may look up texts. */
export type LoadGameConfig = () => Promise<Phaser.Types.Core.GameConfig>;

/** From the loaded page to the running game. A waiting package of new program files goes first. */
export async function boot(shell: Shell, loadGameConfig: LoadGameConfig): Promise<void> {
  console.log("[boot] boot() begin");
  if (await shell.handleIncomingPkgFile()) {
    console.log("[boot] incoming pkg applied → restarting");
    return;
  }
  console.log("[boot] no incoming pkg, fetching manifest");
  const manifest = await fetchManifest();
  preloadStartPack(manifest);
  void startGame(shell, loadGameConfig, manifest);
}

/** The hash of every file, by which the browser keeps a file until it changes. The game starts without it, too. */
async function fetchManifest(): Promise<Record<string, string> | undefined> {
  try {
    const response = await fetch("./manifest.json");
    const { manifest } = (await response.json()) as { manifest?: Record<string, string> };
    console.log("[boot] manifest ok → startGame");
    return manifest;
  } catch {
    console.log("[boot] manifest missing → startGame");
    return undefined;
  }
}

/** It comes while the engine starts, and the loading scene finds it there. */
function preloadStartPack(manifest: Record<string, string> | undefined): void {
  const hash = manifest?.[`/${START_PACK}`];
  const href = hash ? `${START_PACK}?t=${hash}` : START_PACK;
  document.head.append(
    Object.assign(document.createElement("link"), { rel: "preload", as: "fetch", crossOrigin: "anonymous", href }),
  );
}
