import { BattleSceneEventType } from "./enums/battle";
import type { BerryType } from "./enums/item";
import type { MoveId } from "./enums/move-id";

// What the battle scene's event target tells the display.

/** The setting that marks upgradable starters has another option now. */
export class CandyUpgradeNotificationChangedEvent extends Event {
  constructor(readonly newValue: number) {
    super(BattleSceneEventType.CANDY_UPGRADE_NOTIFICATION_CHANGED);
  }
}

export class MoveUsedEvent extends Event {
  constructor(
    readonly critterId: number,
    readonly move: { readonly id: MoveId },
    /** All that has been used of the move so far. */
    readonly ppUsed: number,
  ) {
    super(BattleSceneEventType.MOVE_USED);
  }
}

export class BerryUsedEvent extends Event {
  constructor(readonly berryModifier: { readonly critterId: number; readonly berryType: BerryType }) {
    super(BattleSceneEventType.BERRY_USED);
  }
}

export class EncounterPhaseEvent extends Event {
  constructor() {
    super(BattleSceneEventType.ENCOUNTER_PHASE);
  }
}

export class TurnInitEvent extends Event {
  constructor() {
    super(BattleSceneEventType.TURN_INIT);
  }
}

export class TurnEndEvent extends Event {
  constructor(readonly turnCount: number) {
    super(BattleSceneEventType.TURN_END);
  }
}

export class NewArenaEvent extends Event {
  constructor() {
    super(BattleSceneEventType.NEW_ARENA);
  }
}
