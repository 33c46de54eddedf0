import { isBlockingIndirectDamage, queueStatChange } from "../../../abilities/effects";
import { isEnemyPartyWipedOut } from "../../../battle/line-up";
import type { BattlerIndex } from "../../../core/enums/battle";
import { CommonAnim } from "../../../core/enums/battle-anim";
import { BattlerTagLapseType } from "../../../core/enums/battler-tag-type";
import { CritterType, Stat } from "../../../core/enums/creature";
import { toDamageValue } from "../../../core/numbers";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { queueGift, queueHeal } from "../../effects";
import { BattlerTag, battlerTags } from "../battler-tag";
import { fell, loseShare, queueAnim, announce } from "../effects";
import { readNumber } from "../records";

/** Remembers the slot its source stood in, whoever stands there later. */
abstract class SlotBoundTag extends BattlerTag {
  sourceIndex?: BattlerIndex;

  override onAdd(_critter: Critter): void {
    this.sourceIndex = this.getSourceCritter()?.getBattlerIndex();
  }

  override loadTag(record: this): void {
    super.loadTag(record);
    this.sourceIndex = readNumber(record.sourceIndex, undefined);
  }
}

/** Drains HP into the slot of whoever planted it. */
export class SeedTag extends SlotBoundTag {
  override canAdd(critter: Critter): boolean {
    return !critter.isOfType(CritterType.GRASS);
  }

  override onAdd(critter: Critter): void {
    super.onAdd(critter);
    announce("battlerTags:seededOnAdd", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.TURN_END) {
      return super.lapse(critter, lapseType);
    }
    const drainer = critter.getOpponents().find((opponent) => opponent.getBattlerIndex() === this.sourceIndex);
    if (drainer && !isBlockingIndirectDamage(critter)) {
      queueAnim(CommonAnim.LEECH_SEED, drainer, critter);
      const isFoul = critter.hasAbilityWithAttr("ReverseDrainAbAttr");
      announce(isFoul ? "battlerTags:seededLapseShed" : "battlerTags:seededLapse", critter);
      const drained = loseShare(critter, 8);
      queueHeal(drainer, isFoul ? -drained : drained, null, { showFullHpMessage: false, skipAnimation: true });
    }
    return true;
  }

  override getDescriptor(): string {
    return t("battlerTags:seedDesc");
  }
}

/** Bad dreams, until the creature wakes. */
export class NightmareTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:nightmareOnAdd", critter);
  }

  override onOverlap(critter: Critter): void {
    announce("battlerTags:nightmareOnOverlap", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.TURN_END) {
      return super.lapse(critter, lapseType);
    }
    announce("battlerTags:nightmareLapse", critter);
    queueAnim(CommonAnim.CURSE, critter);
    if (!isBlockingIndirectDamage(critter)) {
      loseShare(critter, 4);
    }
    return true;
  }

  override getDescriptor(): string {
    return t("battlerTags:nightmareDesc");
  }
}

/** Salt in the wounds; steel and water suffer twice as much. */
export class SaltCuredTag extends SlotBoundTag {
  override onAdd(critter: Critter): void {
    super.onAdd(critter);
    announce("battlerTags:saltCuredOnAdd", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.TURN_END) {
      return super.lapse(critter, lapseType);
    }
    queueAnim(CommonAnim.SALT_CURE, critter);
    if (!isBlockingIndirectDamage(critter)) {
      const isSensitive = critter.isOfType(CritterType.STEEL) || critter.isOfType(CritterType.WATER);
      announce("battlerTags:saltCuredLapse", critter, { moveName: this.getMoveName() });
      loseShare(critter, isSensitive ? 8 : 16);
    }
    return true;
  }
}

/** A ghost's curse. The move that lays it announces it. */
export class CursedTag extends SlotBoundTag {
  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.TURN_END) {
      return super.lapse(critter, lapseType);
    }
    queueAnim(CommonAnim.SALT_CURE, critter);
    if (!isBlockingIndirectDamage(critter)) {
      announce("battlerTags:cursedLapse", critter);
      loseShare(critter, 4);
    }
    return true;
  }
}

/** A veil of water that heals a little each turn. */
export class AquaRingTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:aquaRingOnAdd", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.TURN_END) {
      return super.lapse(critter, lapseType);
    }
    const message = t("battlerTags:aquaRingLapse", {
      moveName: this.getMoveName(),
      critterName: getCritterNameWithAffix(critter),
    });
    queueGift(critter, toDamageValue(critter.getMaxHp() / 16), message);
    return true;
  }
}

/** A countdown at whose end the creature faints, whatever it holds. With the battle, the song is over. */
export class PerishSongTag extends BattlerTag {
  override get endsWithBattle(): boolean {
    return true;
  }

  override canAdd(critter: Critter): boolean {
    return !critter.isBossImmune();
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (isEnemyPartyWipedOut()) {
      return false;
    }
    if (super.lapse(critter, lapseType)) {
      announce("battlerTags:perishSongLapse", critter, { turnCount: this.turnCount });
      return true;
    }
    fell(critter);
    return false;
  }
}

/** Sticky sweets that slow the creature down while their thrower stands. */
export class SyrupBombTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:syrupBombOnAdd", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (this.sourceId && !this.getSourceCritter()?.isActive(true)) {
      return false;
    }
    announce("battlerTags:syrupBombLapse", critter);
    queueStatChange(critter, [Stat.SPD], -1);
    return super.lapse(critter, lapseType);
  }
}

battlerTags.register("SeedTag", SeedTag);
battlerTags.register("NightmareTag", NightmareTag);
battlerTags.register("SaltCuredTag", SaltCuredTag);
battlerTags.register("CursedTag", CursedTag);
battlerTags.register("AquaRingTag", AquaRingTag);
battlerTags.register("PerishSongTag", PerishSongTag);
battlerTags.register("SyrupBombTag", SyrupBombTag);

declare module "../battler-tag" {
  interface BattlerTagClasses {
    SeedTag: typeof SeedTag;
    NightmareTag: typeof NightmareTag;
    SaltCuredTag: typeof SaltCuredTag;
    CursedTag: typeof CursedTag;
    AquaRingTag: typeof AquaRingTag;
    PerishSongTag: typeof PerishSongTag;
    SyrupBombTag: typeof SyrupBombTag;
  }
}
