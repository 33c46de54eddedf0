import { isBlockingIndirectDamage } from "../../../abilities/effects";
import { ask } from "../../../battle/moments";
import { ArenaTagType } from "../../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../../core/enums/creature";
import { HitResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Arena } from "../../../field/arena";
import type { Critter } from "../../../field/critter";
import { say } from "../../effects";
import { ArenaTag, arenaTags } from "../arena-tag";
import { loseShare, announce } from "../effects";
import { readNumber } from "../records";

/** What boots keep off. */
const HAZARDS = new Set([
  ArenaTagType.SPIKES,
  ArenaTagType.TOXIC_SPIKES,
  ArenaTagType.STEALTH_ROCK,
  ArenaTagType.STICKY_WEB,
  ArenaTagType.QINGYUE_GANG,
]);

/** Lies in wait for whoever enters its side. */
export abstract class ArenaTrapTag extends ArenaTag {
  layers = 1;
  maxLayers = 1;

  override onOverlap(arena: Arena, _source: Critter | null): void {
    if (this.layers < this.maxLayers) {
      this.layers++;
      this.onAdd(arena);
    }
  }

  meet(arena: Arena, critter: Critter): void {
    // Poisonous creatures on the ground step into everything, boots or not.
    const isShod =
      HAZARDS.has(this.tagType) &&
      critter.hasActiveHeavyDutyBoots() &&
      !(critter.isGrounded() && critter.isOfType(CritterType.POISON));
    if (this.covers(critter) && !isShod) {
      this.activateTrap(critter, arena);
    }
  }

  activateTrap(_critter: Critter, _arena: Arena): boolean {
    return false;
  }

  /** How the trap weighs on the enemy's choice of whom to send in. */
  getMatchupScoreMultiplier(critter: Critter): number {
    return critter.isGrounded() ? 1 : (1 / 2 ** this.layers) * Math.min(critter.getHpRatio(), 0.5) * 2;
  }

  override loadTag(record: this): void {
    super.loadTag(record);
    this.layers = Math.min(Math.max(Math.floor(readNumber(record.layers, 1)), 1), this.maxLayers);
  }

  /** Says who has laid it, and for whom. */
  protected announce(key: string, quiet: boolean): void {
    const source = this.getSourceCritter();
    if (source && !quiet) {
      say(key, { moveName: this.getMoveName(), opponentDesc: source.getOpponentDescriptor() });
    }
  }
}

function hurt(critter: Critter, parts: number, key: string): boolean {
  announce(key, critter);
  critter.turnData.damageTaken += loseShare(critter, parts, HitResult.OTHER);
  return true;
}

/** Pricks whoever stands on the ground, more with each layer. */
export class SpikesTag extends ArenaTrapTag {
  override onAdd(_arena: Arena, quiet = false): void {
    this.announce("arenaTag:spikesOnAdd", quiet);
  }

  override activateTrap(critter: Critter): boolean {
    if (!critter.isGrounded() || isBlockingIndirectDamage(critter)) {
      return false;
    }
    return hurt(critter, 10 - 2 * this.layers, "arenaTag:spikesActivateTrap");
  }
}

/** Poisons whoever stands on the ground, until a poisonous creature takes them up. */
export class ToxicSpikesTag extends ArenaTrapTag {
  neutralized = false;

  override onAdd(_arena: Arena, quiet = false): void {
    this.announce("arenaTag:toxicSpikesOnAdd", quiet);
  }

  override onRemove(arena: Arena, quiet = false): void {
    super.onRemove(arena, quiet || this.neutralized);
  }

  override activateTrap(critter: Critter, arena: Arena): boolean {
    if (!critter.isGrounded()) {
      return false;
    }
    if (critter.isOfType(CritterType.POISON)) {
      this.neutralized = true;
      arena.removeTagOnSide(this.tagType, this.side);
      announce("arenaTag:toxicSpikesActivateTrapPoison", critter, { moveName: this.getMoveName() });
      return true;
    }
    const effect = this.layers > 1 ? StatusEffect.TOXIC : StatusEffect.POISON;
    return !critter.status && critter.trySetStatus(effect, { asPhase: true, sourceText: this.getMoveName() });
  }

  override getMatchupScoreMultiplier(critter: Critter): number {
    if (critter.isGrounded() || !critter.canSetStatus(StatusEffect.POISON, { quiet: true })) {
      return 1;
    }
    return critter.isOfType(CritterType.POISON) ? 1.25 : super.getMatchupScoreMultiplier(critter);
  }
}

/** The parts of the maximum HP of which one is lost, by effectiveness. */
const SHARD_PARTS: Record<number, number> = { 0.25: 32, 0.5: 16, 1: 8, 2: 4, 4: 2 };

/** Floating shards that hurt everybody, by how well their type goes against it. */
abstract class ShardsTag extends ArenaTrapTag {
  protected abstract get type(): CritterType;
  protected abstract get hitKey(): string;

  getDamageHpRatio(critter: Critter): number {
    const parts = SHARD_PARTS[critter.getAttackTypeEffectiveness(this.type, undefined, { ignoreStrongWinds: true })];
    return parts ? 1 / parts : 0;
  }

  override activateTrap(critter: Critter): boolean {
    const ratio = this.getDamageHpRatio(critter);
    if (!ratio || isBlockingIndirectDamage(critter)) {
      return false;
    }
    return hurt(critter, 1 / ratio, this.hitKey);
  }

  override getMatchupScoreMultiplier(critter: Critter): number {
    const score = super.getMatchupScoreMultiplier(critter);
    const ratio = this.getDamageHpRatio(critter);
    return score + (1 - score) * (1 - ratio ** ratio);
  }
}

export class StealthRockTag extends ShardsTag {
  protected get type(): CritterType {
    return CritterType.ROCK;
  }

  protected get hitKey(): string {
    return "arenaTag:stealthRockActivateTrap";
  }

  override onAdd(_arena: Arena, quiet = false): void {
    this.announce("arenaTag:stealthRockOnAdd", quiet);
  }
}

export class qingyuegang extends ShardsTag {
  protected get type(): CritterType {
    return CritterType.STEEL;
  }

  protected get hitKey(): string {
    return "arenaTag:qingyueganga";
  }

  override onAdd(_arena: Arena, quiet = false): void {
    this.announce("arenaTag:qingyuegang", quiet);
  }
}

/** Slows down whoever walks into it. */
export class StickyWebTag extends ArenaTrapTag {
  override onAdd(_arena: Arena, quiet = false): void {
    this.announce("arenaTag:stickyWebOnAdd", quiet);
  }

  override activateTrap(critter: Critter): boolean {
    const drop = { stat: Stat.SPD, stages: -1, target: critter, source: null } as const;
    if (!critter.isGrounded() || ask("protectsStat", { critter, ...drop })) {
      return false;
    }
    say("arenaTag:stickyWebActivateTrap", { critterName: critter.getNameToRender() });
    const slot = critter.getBattlerIndex();
    globalScene.unshiftPhase(
      phases.create("StatStageChangePhase", slot, false, [Stat.SPD], -1, { comingFromStickyWeb: true }),
    );
    return true;
  }
}

/** Seals what its source knows for everybody on the other side, while the source stays. */
export class ImprisonTag extends ArenaTrapTag {
  override onAdd(): void {
    const source = this.getSourceCritter();
    if (source) {
      for (const critter of this.getAffectedCritter()) {
        this.#seal(critter);
      }
      announce("battlerTags:imprisonOnAdd", source);
    }
  }

  override onRemove(): void {
    for (const critter of this.getAffectedCritter()) {
      critter.removeTag(BattlerTagType.IMPRISON);
    }
  }

  override lapse(): boolean {
    return !!this.getSourceCritter()?.isActive(true);
  }

  override activateTrap(critter: Critter): boolean {
    if (this.getSourceCritter()?.isActive(true)) {
      this.#seal(critter);
    }
    return true;
  }

  #seal(critter: Critter): void {
    if (critter.isAllowedInBattle()) {
      critter.addTag(BattlerTagType.IMPRISON, 1, { sourceMove: MoveId.IMPRISON, sourceId: this.sourceId });
    }
  }
}

arenaTags.register("ArenaTrapTag", ArenaTrapTag);
arenaTags.register("SpikesTag", SpikesTag);
arenaTags.register("ToxicSpikesTag", ToxicSpikesTag);
arenaTags.register("StealthRockTag", StealthRockTag);
arenaTags.register("qingyuegang", qingyuegang);
arenaTags.register("StickyWebTag", StickyWebTag);
arenaTags.register("ImprisonTag", ImprisonTag);

declare module "../arena-tag" {
  interface ArenaTagClasses {
    ArenaTrapTag: typeof ArenaTrapTag;
    SpikesTag: typeof SpikesTag;
    ToxicSpikesTag: typeof ToxicSpikesTag;
    StealthRockTag: typeof StealthRockTag;
    qingyuegang: typeof qingyuegang;
    StickyWebTag: typeof StickyWebTag;
    ImprisonTag: typeof ImprisonTag;
  }
}
