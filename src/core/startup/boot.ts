import type Phaser from "phaser";
import { fetchFile } from "../platform/requests";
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
  void startGame(shell, loadGameConfig, fetchManifest());
}

/** The hash of every file, by which the browser keeps a file until it changes. The game starts without it, too. */
async function fetchManifest(): Promise<Record<string, string> | undefined> {
  try {
    const response = await fetchFile("./manifest.json");
    const { manifest } = (await response.json()) as { manifest?: Record<string, string> };
    console.log("[boot] manifest ok → startGame");
    return manifest;
  } catch {
    console.log("[boot] manifest missing → startGame");
    return undefined;
  }
}
