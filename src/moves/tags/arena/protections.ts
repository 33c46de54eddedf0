import { CommonBattleAnim } from "../../../anims/battle-anim";
import { ask } from "../../../battle/moments";
import { ArenaTagSide } from "../../../core/enums/arena-tag-type";
import { CommonAnim } from "../../../core/enums/battle-anim";
import { MoveCategory, MoveTarget } from "../../../core/enums/move";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Arena } from "../../../field/arena";
import type { Critter } from "../../../field/critter";
import { say } from "../../effects";
import type { MoveUse } from "../../move-use";
import { ArenaTag, arenaTags } from "../arena-tag";
import { announce } from "../effects";

// What shields the creatures of one side.

/** Hits of some categories lose a part of their force. */
export abstract class WeakenMoveScreenTag extends ArenaTag {
  weakenedCategories!: MoveCategory[];

  weakens(attacker: Critter, category: MoveCategory): boolean {
    return this.weakenedCategories.includes(category) && !ask("getsPastBarriers", { critter: attacker });
  }

  protected announce(key: string, quiet: boolean): void {
    if (!quiet) {
      say(`${key}${this.sideSuffix}`);
    }
  }
}

export class ReflectTag extends WeakenMoveScreenTag {
  override onAdd(_arena: Arena, quiet = false): void {
    this.announce("arenaTag:reflectOnAdd", quiet);
  }
}

export class LightScreenTag extends WeakenMoveScreenTag {
  override onAdd(_arena: Arena, quiet = false): void {
    this.announce("arenaTag:lightScreenOnAdd", quiet);
  }
}

export class AuroraVeilTag extends WeakenMoveScreenTag {
  override onAdd(_arena: Arena, quiet = false): void {
    this.announce("arenaTag:auroraVeilOnAdd", quiet);
  }
}

/** Keeps some moves off a side until the turn ends. */
export abstract class ConditionalProtectTag extends ArenaTag {
  /** Holds moves that get past protection too. */
  ignoresBypass = false;

  abstract wardsOff(use: MoveUse): boolean;

  override onAdd(_arena: Arena, _quiet = false): void {
    say(`arenaTag:conditionalProtectOnAdd${this.sideSuffix}`, { moveName: this.getMoveName() });
  }

  override onRemove(): void {}

  /** Answers whether it holds the move. */
  guard(defender: Critter, use: MoveUse, getsPast: boolean): boolean {
    if ((getsPast && !this.ignoresBypass) || !this.covers(defender) || !this.wardsOff(use)) {
      return false;
    }
    use.stop(defender);
    new CommonBattleAnim(CommonAnim.PROTECT, defender).play();
    announce("arenaTag:conditionalProtectApply", defender, { moveName: this.getMoveName() });
    return true;
  }
}

/** Against moves that come first. */
export class QuickGuardTag extends ConditionalProtectTag {
  override wardsOff({ user, move }: MoveUse): boolean {
    return move.getPriority(user) > 0;
  }
}

const SPREAD_TARGETS = [
  MoveTarget.ALL_ENEMIES,
  MoveTarget.ALL_NEAR_ENEMIES,
  MoveTarget.ALL_OTHERS,
  MoveTarget.ALL_NEAR_OTHERS,
];

/** Against moves that hit several at once. */
export class WideGuardTag extends ConditionalProtectTag {
  override wardsOff({ move }: MoveUse): boolean {
    return SPREAD_TARGETS.includes(move.moveTarget);
  }
}

/** Against whatever hurts. */
export class MatBlockTag extends ConditionalProtectTag {
  override onAdd(): void {
    const source = this.getSourceCritter();
    if (source) {
      announce("arenaTag:matBlockOnAdd", source);
    } else if (this.sourceId) {
      console.warn("Failed to get source for MatBlockTag onAdd");
    }
  }

  override wardsOff({ move }: MoveUse): boolean {
    return move.category !== MoveCategory.STATUS;
  }
}

const FIELD_TARGETS = [MoveTarget.ENEMY_SIDE, MoveTarget.BOTH_SIDES, MoveTarget.ALL];

/** Against status moves aimed at creatures. */
export class CraftyShieldTag extends ConditionalProtectTag {
  override wardsOff({ move }: MoveUse): boolean {
    return move.category === MoveCategory.STATUS && !FIELD_TARGETS.includes(move.moveTarget);
  }
}

/** Nobody can lower the side's stats; whoever tries asks for the tag. */
export class MistTag extends ArenaTag {
  override onAdd(_arena: Arena, quiet = false): void {
    const source = this.getSourceCritter();
    if (quiet || !this.sourceId) {
      return;
    }
    if (source) {
      announce("arenaTag:mistOnAdd", source);
    } else {
      console.warn("Failed to get source for MistTag onAdd");
    }
  }
}

/** No status conditions from others; whoever gives one asks for the tag. */
export class SafeguardTag extends ArenaTag {
  override onAdd(): void {
    say(`arenaTag:safeguardOnAdd${this.sideSuffix}`);
  }

  override onRemove(): void {
    say(`arenaTag:safeguardOnRemove${this.sideSuffix}`);
  }
}

/** No critical hits; whoever decides on them asks for the tag. */
export class NoCritTag extends ArenaTag {
  override onAdd(): void {
    const side = this.side === ArenaTagSide.PLAYER ? "Player" : "Enemy";
    say(`arenaTag:noCritOnAdd${side}`, { moveName: this.getMoveName() });
  }

  override onRemove(): void {
    say("arenaTag:noCritOnRemove", {
      critterNameWithAffix: getCritterNameWithAffix(this.getSourceCritter()),
      moveName: this.getMoveName(),
    });
  }
}

arenaTags.register("WeakenMoveScreenTag", WeakenMoveScreenTag);
arenaTags.register("ReflectTag", ReflectTag);
arenaTags.register("LightScreenTag", LightScreenTag);
arenaTags.register("AuroraVeilTag", AuroraVeilTag);
arenaTags.register("ConditionalProtectTag", ConditionalProtectTag);
arenaTags.register("QuickGuardTag", QuickGuardTag);
arenaTags.register("WideGuardTag", WideGuardTag);
arenaTags.register("MatBlockTag", MatBlockTag);
arenaTags.register("CraftyShieldTag", CraftyShieldTag);
arenaTags.register("MistTag", MistTag);
arenaTags.register("SafeguardTag", SafeguardTag);
arenaTags.register("NoCritTag", NoCritTag);

declare module "../arena-tag" {
  interface ArenaTagClasses {
    WeakenMoveScreenTag: typeof WeakenMoveScreenTag;
    ReflectTag: typeof ReflectTag;
    LightScreenTag: typeof LightScreenTag;
    AuroraVeilTag: typeof AuroraVeilTag;
    ConditionalProtectTag: typeof ConditionalProtectTag;
    QuickGuardTag: typeof QuickGuardTag;
    WideGuardTag: typeof WideGuardTag;
    MatBlockTag: typeof MatBlockTag;
    CraftyShieldTag: typeof CraftyShieldTag;
    MistTag: typeof MistTag;
    SafeguardTag: typeof SafeguardTag;
    NoCritTag: typeof NoCritTag;
  }
}
