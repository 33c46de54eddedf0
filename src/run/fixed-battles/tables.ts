import type { FixedBattles } from "../game-mode";

// The scripts of the modes, wave by wave. The trainers they ask for are still to come: until then every wave is open.
export const classicFixedBattles: FixedBattles = {};
export const tovikFixedBattles: FixedBattles = {};
export const kewaFixedBattles: FixedBattles = {};
export const hardFixedBattles: FixedBattles = {};
export const huizhiFixedBattles: FixedBattles = {};
export const ptSoudacheFixedBattles: FixedBattles = {};
