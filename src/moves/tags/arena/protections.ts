import { CommonBattleAnim } from "../../../anims/battle-anim";
import { applyAbAttrs } from "../../../abilities/apply";
import { ArenaTagSide } from "../../../core/enums/arena-tag-type";
import { CommonAnim } from "../../../core/enums/battle-anim";
import { MoveCategory, MoveTarget } from "../../../core/enums/move";
import type { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { BooleanHolder, type NumberHolder } from "../../../core/holders";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Arena } from "../../../field/arena";
import type { Critter } from "../../../field/critter";
import { allMoves } from "../../all-moves";
import { say } from "../../effects";
import { ArenaTag, arenaTags } from "../arena-tag";
import { getMoveEffectPhaseData, tell } from "../effects";

// What shields the creatures of one side.

function slipsThrough(attacker: Critter): boolean {
  const isBypassed = new BooleanHolder(false);
  applyAbAttrs("InfiltratorAbAttr", attacker, null, false, isBypassed);
  return isBypassed.value;
}

/** Hits of some categories lose half their force, in double battles a third. Two such screens do no more than one. */
export abstract class WeakenMoveScreenTag extends ArenaTag {
  weakenedCategories!: MoveCategory[];

  override apply(
    _arena: Arena,
    _simulated: boolean,
    attacker: Critter,
    category: MoveCategory,
    multiplier: NumberHolder,
  ): boolean {
    if (!this.weakenedCategories.includes(category) || slipsThrough(attacker)) {
      return false;
    }
    multiplier.value = globalScene.currentBattle?.double ? 2732 / 4096 : 0.5;
    return true;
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

  abstract protectConditionFunc(arena: Arena, move: MoveId): boolean;

  override onAdd(_arena: Arena, _quiet = false): void {
    say(`arenaTag:conditionalProtectOnAdd${this.sideSuffix}`, { moveName: this.getMoveName() });
  }

  override onRemove(): void {}

  override apply(
    arena: Arena,
    simulated: boolean,
    isProtected: BooleanHolder,
    attacker: Critter,
    defender: Critter,
    move: MoveId,
    ignoresBypass: BooleanHolder,
  ): boolean {
    if (!this.covers(defender) || !this.protectConditionFunc(arena, move)) {
      return false;
    }
    if (!isProtected.value) {
      isProtected.value = true;
      if (!simulated) {
        attacker.stopMultiHit(defender);
        new CommonBattleAnim(CommonAnim.PROTECT, defender).play();
        tell("arenaTag:conditionalProtectApply", defender, { moveName: this.getMoveName() });
      }
    }
    ignoresBypass.value ||= this.ignoresBypass;
    return true;
  }
}

/** Against moves that come first. */
export class QuickGuardTag extends ConditionalProtectTag {
  override protectConditionFunc(_arena: Arena, move: MoveId): boolean {
    const attacker = getMoveEffectPhaseData()?.attacker;
    const record = allMoves[move]!;
    return (attacker ? record.getPriority(attacker) : record.priority) > 0;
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
  override protectConditionFunc(_arena: Arena, move: MoveId): boolean {
    return SPREAD_TARGETS.includes(allMoves[move]!.moveTarget);
  }
}

/** Against whatever hurts. */
export class MatBlockTag extends ConditionalProtectTag {
  override onAdd(): void {
    const source = this.getSourceCritter();
    if (source) {
      tell("arenaTag:matBlockOnAdd", source);
    } else if (this.sourceId) {
      console.warn("Failed to get source for MatBlockTag onAdd");
    }
  }

  override protectConditionFunc(_arena: Arena, move: MoveId): boolean {
    return allMoves[move]!.category !== MoveCategory.STATUS;
  }
}

const FIELD_TARGETS = [MoveTarget.ENEMY_SIDE, MoveTarget.BOTH_SIDES, MoveTarget.ALL];

/** Against status moves aimed at creatures. */
export class CraftyShieldTag extends ConditionalProtectTag {
  override protectConditionFunc(_arena: Arena, move: MoveId): boolean {
    const { category, moveTarget } = allMoves[move]!;
    return category === MoveCategory.STATUS && !FIELD_TARGETS.includes(moveTarget);
  }
}

/** Nobody can lower the side's stats. */
export class MistTag extends ArenaTag {
  override onAdd(_arena: Arena, quiet = false): void {
    const source = this.getSourceCritter();
    if (quiet || !this.sourceId) {
      return;
    }
    if (source) {
      tell("arenaTag:mistOnAdd", source);
    } else {
      console.warn("Failed to get source for MistTag onAdd");
    }
  }

  override apply(_arena: Arena, simulated: boolean, attacker: Critter | null, cancelled: BooleanHolder): boolean {
    if (attacker && slipsThrough(attacker)) {
      return false;
    }
    cancelled.value = true;
    if (!simulated) {
      say("arenaTag:mistApply");
    }
    return true;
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
