import { queueStatChange } from "../../../abilities/effects";
import { AbilityId } from "../../../core/enums/ability-id";
import { ArenaTagType } from "../../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { CritterType, Stat } from "../../../core/enums/creature";
import { MoveCategory } from "../../../core/enums/move";
import { SpeciesId } from "../../../core/enums/species-id";
import { TerrainType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Arena } from "../../../field/arena";
import type { Critter } from "../../../field/critter";
import { say } from "../../effects";
import type { Move } from "../../move";
import { ArenaTag, arenaTags } from "../arena-tag";
import { announce } from "../effects";

/** The slowest move first. */
export class TrickRoomTag extends ArenaTag {
  override onAdd(): void {
    const source = this.getSourceCritter();
    if (source) {
      announce("arenaTag:trickRoomOnAdd", source);
    }
  }

  override onRemove(): void {
    say("arenaTag:trickRoomOnRemove");
  }
}

/** The priority that the space room takes, and the wind gives. */
const PRIORITY_SHIFT = 6;

/** Evens out everybody's base stats and slows their moves; only its master's kind is spared. */
export class KONGJIANRoomTag extends ArenaTag {
  override onAdd(arena: Arena): void {
    arena.removeTag(ArenaTagType.TRICK_ROOM);
    say("arenaTag:kongjianOnAdd");
  }

  override onRemove(): void {
    say("arenaTag:kongjianOnRemove");
  }

  /** Those who were here and are on the bench by the end have to get their stats back too. */
  override onListed(arena: Arena): void {
    const everybody = [...globalScene.getPlayerParty(), ...globalScene.getEnemyParty()];
    for (const critter of arena.tags.includes(this) ? globalScene.getField(true) : everybody) {
      critter.calculateStats();
      void critter.updateInfo();
    }
  }

  getPriorityShift(user: Critter): number {
    return user.species.speciesId === SpeciesId.SPATHEON ? 0 : -PRIORITY_SHIFT;
  }
}

/** A side's attacks come first, and no terrain holds. */
export class ChengfengTag extends ArenaTag {
  override onAdd(arena: Arena, quiet = false): void {
    if (!quiet) {
      say(`arenaTag:chengfengOnAdd${this.sideSuffix}`);
    }
    if (arena.terrain) {
      arena.trySetTerrain(TerrainType.NONE, true);
    }
  }

  override onRemove(_arena: Arena, quiet = false): void {
    if (!quiet) {
      say(`arenaTag:chengfengOnRemove${this.sideSuffix}`);
    }
  }

  getPriorityShift(move: Move): number {
    return move.category === MoveCategory.STATUS ? 0 : PRIORITY_SHIFT;
  }
}

/** A side is twice as fast; the effective stats reckon with it. */
export class TailwindTag extends ArenaTag {
  override onAdd(_arena: Arena, quiet = false): void {
    if (!quiet) {
      say(`arenaTag:tailwindOnAdd${this.sideSuffix}`);
    }
    const isPlayer = this.getSourceCritter()?.isPlayer();
    for (const critter of isPlayer ? globalScene.getPlayerField() : globalScene.getEnemyField()) {
      this.#stir(critter);
    }
  }

  /** Some abilities live on wind. */
  #stir(critter: Critter): void {
    if (critter.hasAbility(AbilityId.WIND_POWER) && !critter.getTag(BattlerTagType.CHARGED)) {
      critter.addTag(BattlerTagType.CHARGED);
      say("abilityTriggers:windPowerCharged", {
        critterName: getCritterNameWithAffix(critter),
        moveName: this.getMoveName(),
      });
    }
    if (critter.hasAbility(AbilityId.WIND_RIDER)) {
      const isPassive = critter.getAbility().id !== AbilityId.WIND_RIDER;
      globalScene.unshiftPhase(
        phases.create("ShowAbilityPhase", critter.getBattlerIndex(), isPassive, AbilityId.WIND_RIDER),
      );
      queueStatChange(critter, [Stat.ATK], 1);
    }
  }

  override onRemove(_arena: Arena, quiet = false): void {
    if (!quiet) {
      say(`arenaTag:tailwindOnRemove${this.sideSuffix}`);
    }
  }
}

/** Nobody stays in the air, and moves hit more easily. */
export class GravityTag extends ArenaTag {
  override onAdd(): void {
    say("arenaTag:gravityOnAdd");
    for (const critter of globalScene.getField(true)) {
      critter.removeTag(BattlerTagType.FLOATING);
      critter.removeTag(BattlerTagType.TELEKINESIS);
      if (critter.getTag(BattlerTagType.FLYING)) {
        critter.addTag(BattlerTagType.INTERRUPTED);
      }
    }
  }

  override onRemove(): void {
    say("arenaTag:gravityOnRemove");
  }
}

/** Moves of one type have a third of their power. */
export abstract class WeakenMoveTypeTag extends ArenaTag {
  weakenedType!: CritterType;

  getPowerFactor(type: CritterType): number {
    return type === this.weakenedType ? 0.33 : 1;
  }
}

export class MudSportTag extends WeakenMoveTypeTag {
  override onAdd(): void {
    say("arenaTag:mudSportOnAdd");
  }

  override onRemove(): void {
    say("arenaTag:mudSportOnRemove");
  }
}

export class WaterSportTag extends WeakenMoveTypeTag {
  override onAdd(): void {
    say("arenaTag:waterSportOnAdd");
  }

  override onRemove(): void {
    say("arenaTag:waterSportOnRemove");
  }
}

/** Normal moves are electric for the rest of the turn. */
export class IonDelugeTag extends ArenaTag {
  override onAdd(): void {
    say("arenaTag:plasmaFistsOnAdd");
  }

  override onRemove(): void {}

  getMoveType(type: CritterType): CritterType {
    return type === CritterType.NORMAL ? CritterType.ELECTRIC : type;
  }
}

/** Twice the money. */
export class HappyHourTag extends ArenaTag {
  override onAdd(): void {
    say("arenaTag:happyHourOnAdd");
  }

  override onRemove(): void {
    say("arenaTag:happyHourOnRemove");
  }
}

/** Nobody gets away. */
export class FairyLockTag extends ArenaTag {
  override onAdd(): void {
    say("arenaTag:fairyLockOnAdd");
  }
}

/** What a save holds of a kind that no longer exists. */
export class NoneTag extends ArenaTag {}

arenaTags.register("TrickRoomTag", TrickRoomTag);
arenaTags.register("KONGJIANRoomTag", KONGJIANRoomTag);
arenaTags.register("ChengfengTag", ChengfengTag);
arenaTags.register("TailwindTag", TailwindTag);
arenaTags.register("GravityTag", GravityTag);
arenaTags.register("WeakenMoveTypeTag", WeakenMoveTypeTag);
arenaTags.register("MudSportTag", MudSportTag);
arenaTags.register("WaterSportTag", WaterSportTag);
arenaTags.register("IonDelugeTag", IonDelugeTag);
arenaTags.register("HappyHourTag", HappyHourTag);
arenaTags.register("FairyLockTag", FairyLockTag);
arenaTags.register("NoneTag", NoneTag);

declare module "../arena-tag" {
  interface ArenaTagClasses {
    TrickRoomTag: typeof TrickRoomTag;
    KONGJIANRoomTag: typeof KONGJIANRoomTag;
    ChengfengTag: typeof ChengfengTag;
    TailwindTag: typeof TailwindTag;
    GravityTag: typeof GravityTag;
    WeakenMoveTypeTag: typeof WeakenMoveTypeTag;
    MudSportTag: typeof MudSportTag;
    WaterSportTag: typeof WaterSportTag;
    IonDelugeTag: typeof IonDelugeTag;
    HappyHourTag: typeof HappyHourTag;
    FairyLockTag: typeof FairyLockTag;
    NoneTag: typeof NoneTag;
  }
}
