import { globalScene } from "../../core/global-scene";
import { untilLoaded } from "../../core/rendering/late-atlases";

// What is heard of a job while nobody can see it.

type Pattern = [afterMs: number, sound: string][];

// oxfmt-ignore
const JOB_SOUNDS = {
  delivery:  [[0, "Accelerock1"], [1500, "Extremespeed1"], [2000, "Extremespeed1"], [2250, "Agility"]],
  warehouse: [[0, "Horn Drill1"], [0, "Horn Drill1"], [1000, "Guillotine2"], [2000, "Heavy Slam2"], [2500, "Guillotine2"]],
  sales:     [[0, "Captivate"], [1500, "Attract2"], [2000, "Aurora Veil2"], [3000, "Attract2"]],
} satisfies Record<string, Pattern>;

export type Job = keyof typeof JOB_SOUNDS;

export function loadJobSounds(): Promise<void> {
  const sounds = Object.values(JOB_SOUNDS).flatMap((pattern) => pattern.map(([, sound]) => sound));
  new Set(sounds).forEach((sound) => globalScene.loadSe(`VNSFX- ${sound}`, "battle_anims"));
  return untilLoaded();
}

export function playJobSounds(job: Job): void {
  for (const [afterMs, sound] of JOB_SOUNDS[job]) {
    globalScene.time.delayedCall(afterMs, () => globalScene.playSound(`battle_anims/VNSFX- ${sound}`));
  }
}
