export interface RunOptions {
  mode: string;
  seed: string;
  /** Heal the party and keep it at the wave's level, so that every wave is played. */
  sturdy: boolean;
  /** Save and load again at every wave. */
  reload: boolean;
}

export interface RunResult {
  /** What each wave came to, in one line. Two runs are alike when these are. */
  waves: string[];
  /** How many were played. */
  turns: number;
  phases: number;
}

/** Plays a whole run as a simple player would. */
export async function playRun({ seed }: RunOptions): Promise<RunResult> {
  throw new Error(`No run can be played yet (seed ${seed})`);
}
