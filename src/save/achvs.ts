import { ClassRegistry } from "../core/registry";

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

  validate(_args?: unknown[]): boolean {
    return false;
  }
}
achvClasses.register("Achv", Achv);

export class Voucher {
  id = "";
  voucherType = 0;

  validate(_args?: unknown[]): boolean {
    return true;
  }
}

/** Those that the battle names. They are never reached until the achievements are written. */
export const achvs: Record<string, Achv> = {
  BREEDERS_IN_SPACE: new Achv(),
  CATCH_LEGENDARY: new Achv(),
  CATCH_MYTHICAL: new Achv(),
  CATCH_SUB_LEGENDARY: new Achv(),
  CLASSIC_VICTORY: new Achv(),
  COLOSSIZE: new Achv(),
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
export const vouchers: Record<string, Voucher> = {};

/** Gives each achievement and voucher its id. */
export function initAchievements(): void {
  for (const [id, achv] of Object.entries(achvs)) {
    achv.id = id;
  }
}

export function initVouchers(): void {}
