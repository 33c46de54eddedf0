/*
 * Turns the keys of effects into badges with a texture, a title and a description. `ROWS` is the
 * one table behind it: `iconOf` makes each row a badge, the map holds them by key, and
 * `findQorvaStatusIcon` looks there first for the exact key, then for a family. Texts are
 * translated only when read, and a description takes the effect itself to tell the time left.
 * Apart from the table, providers registered at run time supply badges for a creature, gathered
 * anew at each request.
 */
import { guarded } from "../core/guarded";
import { t } from "../core/text/i18n";
import { groupDigits } from "../core/text/numbers";
import type { Critter } from "../field/critter";
import type { QorvaEffect } from "../field/critter/records";

// The badges of what lies on a creature. An effect without a row counts all the same, unseen.

export interface QorvaStatusIcon {
  texture: string;
  readonly title: string;
  /**
   * Either a finished text or a function that needs the effect for its time left;
   * `qorvaStatusIconDescription` takes both.
   */
  description: string | ((effect?: QorvaEffect) => string);
  /** The creature's own icon is drawn in place of the texture. */
  critterIcon?: boolean;
}

/** A badge for something that is no timed effect, such as a count of stacks. */
export interface QorvaStatusIndicator extends QorvaStatusIcon {
  key: string;
  description: string;
}

/** Where the description tells the time left: nowhere, on a line of its own, or within its sentence. */
type Form = "fixed" | "timed" | "inline";
/**
 * `text` is the part of the translation key before `.title` and `.description`; `values` fill the
 * placeholders of the description only.
 */
type Row = [key: string, texture: string, text: string, form: Form, values?: Record<string, number>];

/** Alone, and as the second of its kind. */
const tiers = (kind: string, texture: string, values: Record<string, number>[]): Row[] =>
  values.flatMap((value, tier) =>
    ["", ":2"].map((second): Row => [`eryou-abyss:${kind}:${tier}${second}`, texture, `abyss.${kind}`, "fixed", value]),
  );

/** A key that ends in a colon stands for its whole family. */
// prettier-ignore
const ROWS: Row[] = [
  ["shock:electrified",  "qorva_shock",           "electrified",  "timed"],
  ["shock:spatk",        "qorva_spatk_up",        "charged",      "inline"],
  ["shock:spatk-echo",   "qorva_spatk_up",        "charged",      "inline"],
  ["nian-li:overflow",   "qorva_atk_up",          "overflow",     "timed"],
  ["nian-li:echo:",      "qorva_atk_up",          "echo",         "timed"],
  ["chiXin:window",      "qorva_buffs",           "window",       "timed"],
  ["sorenne:song",       "qorva_atk_up",          "song",         "timed"],
  ["sorenne:dance",      "qorva_buffs",           "dance",        "timed"],
  ["sorenne:defdown:",   "qorva_def_down",        "melody",       "fixed"],
  ["sorenne:pierce",     "qorva_buffs",           "pierce",       "timed"],
  ["sorenne:crescendo",  "qorva_crit_up",         "crescendo",    "timed"],
  ["olka:awareness",     "qorva_crit_up",         "awareness",    "timed"],
  ["olka:insight",       "qorva_def_down",        "insight",      "timed"],
  ["olka:implant",       "qorva_weak_hint",       "implant",      "fixed"],
  ["healer:chant",       "constellation_chant",   "chant",        "fixed"],
  ["healer:guard",       "constellation_guard",   "guard",        "fixed"],
  ["healer:cleanse",     "constellation_cleanse", "cleanse",      "fixed"],
  ["ling:atk",           "qorva_atk_up",          "vanguard",     "timed"],
  ["ling:next",          "qorva_one_more",        "nextStrike",   "timed"],
  ...tiers("attack", "qorva_atk_up", [1.2, 1.3, 1.4, 1.7].map((factor) => ({ factor }))),
  ...tiers("defense", "qorva_def_up", [[2, 2], [3, 3], [4, 4], [3, 5.3]].map(([factor, hp]) => ({ factor, hp }))),
  ...tiers("evasion", "qorva_eva_up", [1, 2, 3, 4].map((stages) => ({ stages }))),
  ["ling:strike",        "qorva_crit_up",         "strike",       "fixed"],
  ["eryou-abyss:crit:0", "qorva_crit_up",         "abyss.crit",     "fixed", { stages: 1, oneIn: 8 }],
  ["eryou-abyss:crit:1", "qorva_crit_up",         "abyss.crit",     "fixed", { stages: 2, oneIn: 2 }],
  ["eryou-abyss:crit:2", "qorva_crit_up",         "abyss.sureCrit", "fixed", { stages: 3 }],
  ["eryou-abyss:crit:3", "qorva_crit_up",         "abyss.sureCrit", "fixed", { stages: 4 }],
  ["eryou-abyss:crit:",  "qorva_crit_up",         "abyss.anyCrit",  "fixed"],
  ["eryou-abyss:percentGuard:", "qorva_percent_guard", "abyss.percentGuard", "fixed"],
];

/**
 * `values` falls back to an empty object, so rows without figures pass no placeholders.
 */
function iconOf([key, texture, text, form, values = {}]: Row): QorvaStatusIcon {
  return {
    texture,
    critterIcon: key === "chiXin:window",
    // A getter, since the map is built while the module loads: a plain field would fix the title
    // at that moment, whatever texts or language come later.
    get title() {
      return t(`constellations/effects:${text}.title`);
    },
    description: (effect) => {
      // Figures go in as grouped text, not as numbers: `eryou-abyss:crit:0` hands over `stages`
      // made from 1 and `oneIn` made from 8.
      const figures = Object.entries(values).map(([name, value]) => [name, groupDigits(value)]);
      const description = t(`constellations/effects:${text}.description`, Object.fromEntries(figures));
      // Empty for a fixed row, and also for a timed one whose effect is absent or has no turns or
      // rounds above 0.
      const left = form === "fixed" ? "" : formatQorvaEffectRemaining(effect);
      if (left) {
        return t(`constellations/effects:forms.${form}`, { description, left });
      }
      // Without time left, an inline text still needs the `sentence` form around it, while the
      // other forms stand as they are.
      return form === "inline" ? t("constellations/effects:forms.sentence", { description }) : description;
    },
  };
}

/**
 * Keyed by the row's first entry; a repeated key would silently replace the earlier badge.
 */
export const qorvaStatusIcons = new Map(ROWS.map((row) => [row[0], iconOf(row)]));

/**
 * The exact key wins over its family: `eryou-abyss:crit:2` finds its own row, while
 * `eryou-abyss:crit:7` has none and falls to `eryou-abyss:crit:`. Among families the first in the
 * table's order counts, and a key that fits nothing gives `undefined`.
 */
export function findQorvaStatusIcon(key: string): QorvaStatusIcon | undefined {
  return (
    qorvaStatusIcons.get(key) ??
    [...qorvaStatusIcons].find(([family]) => family.endsWith(":") && key.startsWith(family))?.[1]
  );
}

export function qorvaStatusIconDescription({ description }: QorvaStatusIcon, effect?: QorvaEffect): string {
  return typeof description === "string" ? description : description(effect);
}

/**
 * Names turns before rounds and joins them with `left.and` if both are above 0. With 2 turns and 0
 * rounds only the turns are told; without an effect the result is an empty string, which `iconOf`
 * takes as no time left.
 */
export function formatQorvaEffectRemaining(effect?: QorvaEffect): string {
  return (["turns", "rounds"] as const)
    .filter((unit) => (effect?.[unit] ?? 0) > 0)
    .map((unit) => t(`constellations/effects:left.${unit}`, { count: effect![unit] }))
    .join(t("constellations/effects:left.and"));
}

type StatusProvider = (critter: Critter) => QorvaStatusIndicator[];

/**
 * Shared by the whole module and only ever added to: a provider registered twice gives its badges
 * twice.
 */
const providers: StatusProvider[] = [];

export function registerQorvaStatusProvider(provider: StatusProvider): void {
  providers.push(provider);
}

/**
 * Badges come in the order of registration. Each provider runs within its own `guarded` call with
 * an empty list as fallback, and no creature means no badges.
 */
export function getQorvaCustomStatusIndicators(critter: Critter | null | undefined): QorvaStatusIndicator[] {
  return critter
    ? providers.flatMap((provide) => guarded("[Qorva 状态标] 自定义提供者失败:", () => provide(critter), []))
    : [];
}
