import { globalScene } from "../../core/global-scene";
import { modifierClasses, type ModifierName } from "../../items/modifier";

/** What a requirement has to tell the texts. */
export type DialogueToken = [name: string, text: string];

/** Both bounds count as inside. A negative one is no bound, and a range that is upside down holds everything. */
export type Range = readonly [min: number, max: number];

export const isOpenRange = (range: Range | undefined): range is undefined => !range || range[0] > range[1];

function isWithin(value: number, range: Range | undefined): boolean {
  return isOpenRange(range) || (value >= range[0] && (range[1] < 0 || value <= range[1]));
}

const currentWave = (): number => globalScene.currentBattle!.waveIndex;

/** Asks something of the run as a whole. */
export abstract class EncounterSceneRequirement {
  abstract meetsRequirement(): boolean;
  abstract getDialogueToken(): DialogueToken;
}

export class WaveRangeRequirement extends EncounterSceneRequirement {
  constructor(readonly waveRange?: Range) {
    super();
  }

  meetsRequirement(): boolean {
    return isWithin(currentWave(), this.waveRange);
  }

  getDialogueToken(): DialogueToken {
    return ["waveIndex", String(currentWave())];
  }
}

export class WaveModulusRequirement extends EncounterSceneRequirement {
  constructor(
    readonly waveModuli: number[],
    readonly modulusValue: number,
  ) {
    super();
  }

  meetsRequirement(): boolean {
    return this.waveModuli.includes(currentWave() % this.modulusValue);
  }

  getDialogueToken(): DialogueToken {
    return ["waveIndex", String(currentWave())];
  }
}

export class PartySizeRequirement extends EncounterSceneRequirement {
  constructor(
    readonly partySizeRange: Range | undefined,
    readonly excludeDisallowedCritter: boolean,
  ) {
    super();
  }

  meetsRequirement(): boolean {
    const party = this.excludeDisallowedCritter
      ? globalScene.getCritterAllowedInBattle()
      : globalScene.getPlayerParty();
    return isWithin(party.length, this.partySizeRange);
  }

  getDialogueToken(): DialogueToken {
    return ["partySize", String(globalScene.getPlayerParty().length)];
  }
}

/** So many items of these very classes, whoever holds them. */
export class PersistentModifierRequirement extends EncounterSceneRequirement {
  readonly requiredHeldItemModifiers: ModifierName[];

  constructor(
    classNames: ModifierName | ModifierName[],
    readonly minNumberOfItems = 1,
  ) {
    super();
    this.requiredHeldItemModifiers = [classNames].flat();
  }

  meetsRequirement(): boolean {
    const items = globalScene.findModifiers((item) =>
      this.requiredHeldItemModifiers.includes(modifierClasses.nameOf(item)),
    );
    return items.reduce((sum, item) => sum + item.getStackCount(), 0) >= this.minNumberOfItems;
  }

  getDialogueToken(): DialogueToken {
    return ["requiredItem", this.requiredHeldItemModifiers[0]!];
  }
}

/** A fixed sum or, with a multiplier, one that grows with the wave. `requiredMoney` is that of the last check. */
export class MoneyRequirement extends EncounterSceneRequirement {
  constructor(
    public requiredMoney = 0,
    readonly scalingMultiplier = 0,
  ) {
    super();
  }

  meetsRequirement(): boolean {
    this.requiredMoney = this.#price;
    return this.requiredMoney <= globalScene.money;
  }

  getDialogueToken(): DialogueToken {
    return ["money", String(this.#price)];
  }

  get #price(): number {
    return this.scalingMultiplier > 0 ? globalScene.getWaveMoneyAmount(this.scalingMultiplier) : this.requiredMoney;
  }
}
