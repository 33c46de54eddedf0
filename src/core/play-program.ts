let load: (() => Promise<unknown>) | undefined;
let coming: Promise<void> | undefined;

/** Tells how the modules and tables that play a run are fetched, should they not be there from the start. */
export function setPlayProgram(loader: () => Promise<unknown>): void {
  load = loader;
}

export const isPlayProgramHere = (): boolean => !load;

/** Whatever leads on from the title waits for this. After a failure the next one who asks tries again. */
export function playProgram(): Promise<void> {
  coming ??= fetchProgram().finally(() => (coming = undefined));
  return coming;
}

let announce: () => void;
const arrival = new Promise<void>((resolve) => (announce = resolve));

/** For work that nobody waits for: after a failure it goes on when somebody else has had more luck. */
export async function playProgramSometime(): Promise<void> {
  await playProgram().catch((error: unknown) => console.warn("The program that plays a run is still to come:", error));
  await arrival;
}

async function fetchProgram(): Promise<void> {
  await load?.();
  load = undefined;
  announce();
}
