import { ask } from "../../battle/moments";
import type { CritterMove } from "../../field/critter-move";
import { getAllMoves } from "../../field/critter/moveset/moves";
import { ConsumableCritterModifier, ConsumableCritterMoveModifier, type UseOnMember } from "../consumables";
import { modifierClasses } from "../modifier";
import type { ModifierType } from "../modifier-type";

interface Restored {
  restorePoints?: number;
  restorePercent: number;
  healStatus?: boolean;
  fainted?: boolean;
}

/** Restores points or a share of the HP, whichever is more. */
export class CritterHpRestoreModifier extends ConsumableCritterModifier {
  readonly restorePoints: number;
  readonly restorePercent: number;
  readonly healStatus: boolean;
  /** Works on the fainted, and only on them. */
  readonly fainted: boolean;

  constructor(
    type: ModifierType,
    critterId: number,
    { restorePoints = 0, restorePercent, healStatus = false, fainted = false }: Restored,
  ) {
    super(type, critterId);
    this.restorePoints = restorePoints;
    this.restorePercent = restorePercent;
    this.healStatus = healStatus;
    this.fainted = fainted;
  }

  override apply({ critter }: UseOnMember): boolean {
    if ((critter.hp === 0) !== this.fainted) {
      return false;
    }
    const factor = this.fainted ? 1 : ask("healingFactor", { critter }, 1);
    const points = Math.floor(this.restorePoints * factor);
    if (this.fainted || this.healStatus) {
      critter.resetStatus({ confusion: true });
    }
    const maxHp = critter.getMaxHp();
    const restored = Math.max(Math.floor(this.restorePercent * 0.01 * maxHp), points, 1);
    critter.hp = Math.min(critter.hp + ask("healing", { critter }, restored), maxHp);
    return true;
  }
}
modifierClasses.register("CritterHpRestoreModifier", CritterHpRestoreModifier);

export class CritterStatusHealModifier extends ConsumableCritterModifier {
  override apply({ critter }: UseOnMember): boolean {
    critter.resetStatus({ confusion: true });
    return true;
  }
}
modifierClasses.register("CritterStatusHealModifier", CritterStatusHealModifier);

/** -1 restores all PP. */
function restorePp(slot: CritterMove | null | undefined, points: number): void {
  if (slot) {
    slot.ppUsed = points === -1 ? 0 : Math.max(slot.ppUsed - points, 0);
  }
}

export class CritterPpRestoreModifier extends ConsumableCritterMoveModifier {
  readonly restorePoints: number;

  constructor(type: ModifierType, critterId: number, moveIndex: number, restorePoints: number) {
    super(type, critterId, moveIndex);
    this.restorePoints = restorePoints;
  }

  override apply({ critter }: UseOnMember): boolean {
    restorePp(this.getSlot(critter), this.restorePoints);
    return true;
  }
}
modifierClasses.register("CritterPpRestoreModifier", CritterPpRestoreModifier);

export class CritterAllMovePpRestoreModifier extends ConsumableCritterModifier {
  readonly restorePoints: number;

  constructor(type: ModifierType, critterId: number, restorePoints: number) {
    super(type, critterId);
    this.restorePoints = restorePoints;
  }

  override apply({ critter }: UseOnMember): boolean {
    for (const slot of getAllMoves(critter)) {
      restorePp(slot, this.restorePoints);
    }
    return true;
  }
}
modifierClasses.register("CritterAllMovePpRestoreModifier", CritterAllMovePpRestoreModifier);

/** Raises the most PP that a move can have, up to three times. */
export class CritterPpUpModifier extends ConsumableCritterMoveModifier {
  readonly upPoints: number;

  constructor(type: ModifierType, critterId: number, moveIndex: number, upPoints: number) {
    super(type, critterId, moveIndex);
    this.upPoints = upPoints;
  }

  override apply({ critter }: UseOnMember): boolean {
    const slot = this.getSlot(critter);
    if (slot && !slot.maxPpOverride) {
      slot.ppUp = Math.min(slot.ppUp + this.upPoints, 3);
    }
    return true;
  }
}
modifierClasses.register("CritterPpUpModifier", CritterPpUpModifier);

declare module "../modifier" {
  interface ModifierClasses {
    CritterHpRestoreModifier: typeof CritterHpRestoreModifier;
    CritterStatusHealModifier: typeof CritterStatusHealModifier;
    CritterPpRestoreModifier: typeof CritterPpRestoreModifier;
    CritterAllMovePpRestoreModifier: typeof CritterAllMovePpRestoreModifier;
    CritterPpUpModifier: typeof CritterPpUpModifier;
  }
}
