import type { ModifierTier } from "../core/enums/item";
import { t } from "../core/text/i18n";
import type { Modifier } from "./modifier";

type MakeModifier = (type: ModifierType, args: unknown[]) => Modifier | null;

/** A kind of item: what it is called, how it looks, and how the item in effect is made. */
export class ModifierType {
  readonly localeKey: string;
  /** A frame of the atlas "items". */
  readonly iconImage: string;
  readonly newModifierFunc?: MakeModifier;
  /** Options of one group are not offered together. */
  readonly group?: string;
  readonly soundName: string;
  /** The kind's key in the registry; saves hold it. */
  id = "";
  tier?: ModifierTier;

  constructor(
    localeKey: string,
    iconImage: string,
    newModifierFunc?: MakeModifier,
    group?: string,
    soundName = "se/restore",
  ) {
    this.localeKey = localeKey;
    this.iconImage = iconImage;
    this.newModifierFunc = newModifierFunc;
    this.group = group;
    this.soundName = soundName;
  }

  get name(): string {
    return t(`${this.localeKey}.name`);
  }

  getDescription(): string {
    return t(`${this.localeKey}.description`);
  }

  setTier(tier: ModifierTier): void {
    this.tier = tier;
  }

  newModifier(...args: unknown[]): Modifier | null {
    return this.newModifierFunc?.(this, args) ?? null;
  }
}
