import { globalScene } from "../core/global-scene";

/** The talents that the player has ever taken. The system save holds the list, so it comes and goes with the account. */
export class TalentCodexManager {
  markDiscovered(id: string): void {
    this.#keep([...this.getDiscoveredTalents(), id]);
  }

  isDiscovered(id: string): boolean {
    return globalScene.gameData.talentCodexDiscovered.includes(id);
  }

  getDiscoveredTalents(): string[] {
    return [...globalScene.gameData.talentCodexDiscovered];
  }

  deserialize(text: string): void {
    this.reset();
    try {
      const ids = (JSON.parse(text) as { discoveredTalents?: unknown } | null)?.discoveredTalents;
      if (Array.isArray(ids)) {
        this.#keep(ids as string[]);
      } else {
        console.warn("Invalid codex data format, resetting to empty");
      }
    } catch (error) {
      console.error("Failed to deserialize codex data:", error);
    }
  }

  reset(): void {
    this.#keep([]);
  }

  #keep(ids: string[]): void {
    globalScene.gameData.talentCodexDiscovered = [...new Set(ids)];
  }
}

const manager = new TalentCodexManager();

export const getTalentCodexManager = (): TalentCodexManager => manager;
