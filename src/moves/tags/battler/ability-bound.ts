import { allAbilities } from "../../../abilities/ability";
import { ask } from "../../../battle/moments";
import type { AbilityId } from "../../../core/enums/ability-id";
import type { BattlerTagLapseType } from "../../../core/enums/battler-tag-type";
import { Stat } from "../../../core/enums/creature";
import type { TerrainType, WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { EFFECTIVE_STATS, type EffectiveStat, getStatKey } from "../../../core/rules/stats";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { BattlerTag, battlerTags } from "../battler-tag";
import { cancelMove, announce } from "../effects";
import { readNumber } from "../records";

// What abilities hang on their owners. The effective stats reckon with them.

export abstract class AbilityBattlerTag extends BattlerTag {
  ability!: AbilityId;
}

/** Loafs around every second turn. */
export class TruantTag extends AbilityBattlerTag {
  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (!critter.hasAbility(this.ability)) {
      return super.lapse(critter, lapseType);
    }
    // A turn spent loafing leaves an empty entry.
    if (critter.getLastXMoves()[0]?.move) {
      cancelMove();
      const isPassive = critter.getAbility().id !== this.ability;
      globalScene.unshiftPhase(phases.create("ShowAbilityPhase", critter.getBattlerIndex(), isPassive, this.ability));
      announce("battlerTags:truantLapse", critter);
    }
    return true;
  }
}

/** Ends early when the creature loses the ability. */
abstract class AbilitySpellTag extends AbilityBattlerTag {
  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (!critter.hasAbility(this.ability)) {
      this.turnCount = 1;
    }
    return super.lapse(critter, lapseType);
  }
}

/** Five turns of getting going, with half the attack and speed. A talent turns them into turns of more. */
export class SlowStartTag extends AbilitySpellTag {
  override onAdd(critter: Critter): void {
    announce(`battlerTags:${getPace(critter)}OnAdd`, critter);
  }

  override onRemove(critter: Critter): void {
    announce(`battlerTags:${getPace(critter)}OnRemove`, critter);
  }
}

const getPace = (critter: Critter): string => (ask("startsQuickly", { critter }) ? "overclock" : "slowStart");

/** Five turns of more attack and speed. */
export class Sjzq extends AbilitySpellTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:overclockOnAdd", critter);
  }

  override onRemove(critter: Critter): void {
    announce("battlerTags:overclockOnRemove", critter);
  }
}

/** Twice as fast without the item it held. */
export class UnburdenTag extends AbilityBattlerTag {}

/** Raises whichever stat was the highest. */
export abstract class HighestStatBoostTag extends AbilityBattlerTag {
  stat: EffectiveStat = Stat.ATK;
  multiplier = 1;

  override onAdd(critter: Critter): void {
    const valueOf = (stat: EffectiveStat): number =>
      critter.getEffectiveStat(stat, undefined, { ignoreHeldItems: true });
    this.stat = EFFECTIVE_STATS.reduce((best, stat) => (valueOf(stat) > valueOf(best) ? stat : best));
    this.multiplier = this.stat === Stat.SPD ? 1.5 : 1.3;
    announce("battlerTags:highestStatBoostOnAdd", critter, { statName: t(getStatKey(this.stat)) });
  }

  override onRemove(critter: Critter): void {
    announce("battlerTags:highestStatBoostOnRemove", critter, { abilityName: allAbilities[this.ability]!.name });
  }

  override loadTag(record: this): void {
    super.loadTag(record);
    this.stat = EFFECTIVE_STATS.find((stat) => stat === record.stat) ?? Stat.ATK;
    this.multiplier = readNumber(record.multiplier, 1);
  }
}

export class WeatherHighestStatBoostTag extends HighestStatBoostTag {
  weatherTypes!: WeatherType[];
}

export class TerrainHighestStatBoostTag extends HighestStatBoostTag {
  terrainTypes!: TerrainType[];
}

battlerTags.register("AbilityBattlerTag", AbilityBattlerTag);
battlerTags.register("TruantTag", TruantTag);
battlerTags.register("SlowStartTag", SlowStartTag);
battlerTags.register("Sjzq", Sjzq);
battlerTags.register("UnburdenTag", UnburdenTag);
battlerTags.register("HighestStatBoostTag", HighestStatBoostTag);
battlerTags.register("WeatherHighestStatBoostTag", WeatherHighestStatBoostTag);
battlerTags.register("TerrainHighestStatBoostTag", TerrainHighestStatBoostTag);

declare module "../battler-tag" {
  interface BattlerTagClasses {
    AbilityBattlerTag: typeof AbilityBattlerTag;
    TruantTag: typeof TruantTag;
    SlowStartTag: typeof SlowStartTag;
    Sjzq: typeof Sjzq;
    UnburdenTag: typeof UnburdenTag;
    HighestStatBoostTag: typeof HighestStatBoostTag;
    WeatherHighestStatBoostTag: typeof WeatherHighestStatBoostTag;
    TerrainHighestStatBoostTag: typeof TerrainHighestStatBoostTag;
  }
}
