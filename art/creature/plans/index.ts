import type { Build, Places } from "../parts";
import type { PlanName } from "../species";
import { crab, jelly } from "./crawlers";
import { bird, insect } from "./flyers";
import { blob, golem, plant, spirit } from "./oddities";
import { fish, serpent } from "./swimmers";
import { biped, dragon, quadruped } from "./walkers";

/** How each kind of body is put together. A plan returns the places that can carry a sign. */
export const PLANS: Record<PlanName, (b: Build) => Places> = {
  quadruped,
  biped,
  serpent,
  bird,
  fish,
  insect,
  blob,
  plant,
  golem,
  spirit,
  dragon,
  crab,
  jelly,
};
