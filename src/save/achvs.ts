import { ClassRegistry } from "../core/registry";
import { t } from "../core/text/i18n";

/** Each kind of achievement adds its class here. */
export interface AchvClasses {
  Achv: typeof Achv;
}
export type AchvName =
  | keyof AchvClasses
  | "DamageAchv"
  | "MoneyAchv"
  | "ModifierAchv"
  | "LevelAchv"
  | "HealAchv"
  | "ChallengeAchv";

export const achvClasses = new ClassRegistry<AchvClasses>();

export class Achv {
  id = "";

  constructor(readonly score = 0) {}

  getDescription(): string {
    return t(`achv:${this.id}.description`);
  }

  validate(_args?: unknown[]): boolean {
    return false;
  }
}
achvClasses.register("Achv", Achv);

/** Those that the battle names. They are never reached until the achievements are written. */
export const achvs: Record<string, Achv> = {
  BREEDERS_IN_SPACE: new Achv(),
  CATCH_LEGENDARY: new Achv(),
  CATCH_MYTHICAL: new Achv(),
  CATCH_SUB_LEGENDARY: new Achv(),
  CLASSIC_VICTORY: new Achv(150),
  COLOSSIZE: new Achv(),
  HATCH_LEGENDARY: new Achv(),
  HATCH_MYTHICAL: new Achv(),
  HATCH_SHINY: new Achv(),
  HATCH_SUB_LEGENDARY: new Achv(),
  HIDDEN_ABILITY: new Achv(),
  HUIZHI_VICTORY: new Achv(),
  KEWA_VICTORY: new Achv(),
  LUCARALIZE: new Achv(),
  MAX_FRIENDSHIP: new Achv(),
  MEGA_EVOLVE: new Achv(),
  PERFECT_IVS: new Achv(),
  SEE_SHINY: new Achv(),
  SHINY_PARTY: new Achv(),
  SHUANGDA_VICTORY: new Achv(),
  SPLICE: new Achv(),
  STELLAR_LUCARALIZE: new Achv(),
  TOVIK_VICTORY: new Achv(),
  TRANSFER_MAX_STAT_STAGE: new Achv(),
  UNEVOLVED_CLASSIC_VICTORY: new Achv(),
};

/** Gives each achievement its id. */
export function initAchievements(): void {
  for (const [id, achv] of Object.entries(achvs)) {
    achv.id = id;
  }
}
