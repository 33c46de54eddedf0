import { FieldPosition, SwitchType } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { getDefaultFieldPosition } from "../../../field/field-positions";
import { takePlace } from "../../line-up";
import { BattlePhase } from "../bases/battle-phase";
import { releaseGuest } from "./guests";
import { SwitchSummonPhase } from "./switch-summon-phase";

/** Calls a creature back with nobody to take its place. */
export class ReturnPhase extends SwitchSummonPhase {
  /** Known from the start: a guest who is called back first moves it up in the party. */
  readonly #critter: Critter;

  constructor(fieldIndex: number) {
    super(SwitchType.SWITCH, fieldIndex, -1, { doReturn: true });
    this.#critter = super.getCritter();
  }

  override getCritter(): Critter {
    return this.#critter;
  }

  protected override async preSummon(): Promise<void> {
    this.notSummoned = true;
    const critter = this.getCritter();
    await this.callBack(critter);
    putAway(critter);
  }
}
phases.register("ReturnPhase", ReturnPhase);

/** The wave was saved before a creature without a place in it was called back. It leaves unseen, with all that follows. */
export class LoadedReturnPhase extends BattlePhase {
  readonly #critter: Critter;

  constructor(critter: Critter) {
    super();
    this.#critter = critter;
  }

  override start(): void {
    this.#critter.primeSummonData(null);
    this.#critter.leaveField();
    putAway(this.#critter);
    this.end();
  }
}
phases.register("LoadedReturnPhase", LoadedReturnPhase);

function putAway(critter: Critter): void {
  critter.resetSprite();
  critter.resetTurnData();
  critter.resetSummonData();
  void globalScene.updateFieldScale();
  if (!releaseGuest(critter)) {
    globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeActiveTrigger");
  }
}

/** The one creature that is left of a side steps to the middle, or makes room for a second one. */
export class ToggleDoublePositionPhase extends BattlePhase {
  readonly #double: boolean;

  constructor(double: boolean) {
    super();
    this.#double = double;
  }

  override start(): void {
    const critter = getFirstStanding();
    if (!critter) {
      this.end();
      return;
    }
    this.endAfter(
      critter.setFieldPosition(getPosition(critter, this.#double), 500).then(() => {
        if (critter.getFieldIndex() === 1 && !globalScene.gameMode.fightsInSquads) {
          takePlace(critter, globalScene.getPlayerParty()[0]!);
        }
      }),
    );
  }
}
phases.register("ToggleDoublePositionPhase", ToggleDoublePositionPhase);

const getFirstStanding = (): PlayerCritter | undefined =>
  globalScene.getPlayerField().find((member) => member.isActive(true));

function getPosition(critter: PlayerCritter, double: boolean): FieldPosition {
  const count = globalScene.currentBattle!.getBattlerCount();
  if (count > 2) {
    return getDefaultFieldPosition(true, critter.getFieldIndex(), count);
  }
  const hasPartner = globalScene.getCritterAllowedInBattle().length > 1;
  return double && hasPartner ? FieldPosition.LEFT : FieldPosition.CENTER;
}

/** Outside squads: somebody has fallen or joined, and the first one standing has yet to make up for it. */
export function isOutOfPosition(): boolean {
  const critter = getFirstStanding();
  const { double } = globalScene.currentBattle!;
  return !!critter && (critter.getFieldIndex() > 0 || critter.fieldPosition !== getPosition(critter, double));
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    ReturnPhase: typeof ReturnPhase;
    LoadedReturnPhase: typeof LoadedReturnPhase;
    ToggleDoublePositionPhase: typeof ToggleDoublePositionPhase;
  }
}
