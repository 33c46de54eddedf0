import { allAbilities } from "../../abilities/ability";
import type { AbilityId } from "../../core/enums/ability-id";
import { CritterType, StatusEffect } from "../../core/enums/creature";
import type { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import type { PlayerCritter } from "../../field/player-critter";
import { allMoves } from "../../moves/all-moves";
import { type DialogueToken, isOpenRange, type Range } from "./scene";

/** Asks something of the party, and tells which members answer to it. */
export abstract class EncounterCritterRequirement {
  constructor(
    readonly minNumberOfCritter = 1,
    /** Asks for those who lack it. */
    readonly invertQuery = false,
  ) {}

  meetsRequirement(): boolean {
    return this.queryParty(this.getCounted()).length >= this.minNumberOfCritter;
  }

  abstract queryParty(party: PlayerCritter[]): PlayerCritter[];

  /** What the creature has of it; an empty text when nothing. */
  abstract getDialogueToken(critter: PlayerCritter): DialogueToken;

  /** Those who decide whether it holds. Once it does, anybody who qualifies may be chosen. */
  protected getCounted(): PlayerCritter[] {
    return globalScene.getPlayerParty();
  }

  protected select(party: PlayerCritter[], hasIt: (member: PlayerCritter) => boolean): PlayerCritter[] {
    return party.filter((member) => hasIt(member) !== this.invertQuery);
  }
}

function ableOnes(party: PlayerCritter[], excludeDisallowed: boolean): PlayerCritter[] {
  return excludeDisallowed ? party.filter((member) => member.isAllowedInBattle()) : party;
}

export class TypeRequirement extends EncounterCritterRequirement {
  readonly requiredType: CritterType[];
  readonly excludeFainted: boolean;

  constructor(
    types: CritterType | CritterType[],
    { excludeFainted = true, minNumberOfCritter = 1, invertQuery = false } = {},
  ) {
    super(minNumberOfCritter, invertQuery);
    this.excludeFainted = excludeFainted;
    this.requiredType = [types].flat();
  }

  queryParty(party: PlayerCritter[]): PlayerCritter[] {
    return this.select(party, (member) => this.#find(member) !== undefined);
  }

  getDialogueToken(critter: PlayerCritter): DialogueToken {
    const type = this.#find(critter);
    return ["type", type === undefined ? "" : CritterType[type]];
  }

  protected override getCounted(): PlayerCritter[] {
    return super.getCounted().filter((member) => !this.excludeFainted || !member.isFainted());
  }

  #find(critter: PlayerCritter): CritterType | undefined {
    return this.requiredType.find((type) => critter.getTypes().includes(type));
  }
}

export class MoveRequirement extends EncounterCritterRequirement {
  readonly requiredMoves: MoveId[];

  constructor(
    moves: MoveId | MoveId[],
    readonly excludeDisallowedCritter: boolean,
    minNumberOfCritter = 1,
    invertQuery = false,
  ) {
    super(minNumberOfCritter, invertQuery);
    this.requiredMoves = [moves].flat();
  }

  queryParty(party: PlayerCritter[]): PlayerCritter[] {
    return this.select(
      ableOnes(party, this.excludeDisallowedCritter),
      (member) => this.#findName(member) !== undefined,
    );
  }

  getDialogueToken(critter: PlayerCritter): DialogueToken {
    return ["move", this.#findName(critter) ?? ""];
  }

  #findName(critter: PlayerCritter): string | undefined {
    return critter.moveset.find((slot) => slot && this.requiredMoves.includes(slot.moveId))?.getName();
  }
}

/** A passive ability counts too. */
export class AbilityRequirement extends EncounterCritterRequirement {
  readonly requiredAbilities: AbilityId[];

  constructor(
    abilities: AbilityId | AbilityId[],
    readonly excludeDisallowedCritter: boolean,
    minNumberOfCritter = 1,
    invertQuery = false,
  ) {
    super(minNumberOfCritter, invertQuery);
    this.requiredAbilities = [abilities].flat();
  }

  queryParty(party: PlayerCritter[]): PlayerCritter[] {
    return this.select(ableOnes(party, this.excludeDisallowedCritter), (member) => this.#find(member) !== undefined);
  }

  getDialogueToken(critter: PlayerCritter): DialogueToken {
    const ability = this.#find(critter);
    return ["ability", ability === undefined ? "" : allAbilities[ability]!.name];
  }

  #find(critter: PlayerCritter): AbilityId | undefined {
    return this.requiredAbilities.find((ability) => critter.hasAbility(ability, { canApply: false }));
  }
}

/** NONE asks for the healthy. */
export class StatusEffectRequirement extends EncounterCritterRequirement {
  readonly requiredStatusEffect: StatusEffect[];

  constructor(effects: StatusEffect | StatusEffect[], minNumberOfCritter = 1, invertQuery = false) {
    super(minNumberOfCritter, invertQuery);
    this.requiredStatusEffect = [effects].flat();
  }

  queryParty(party: PlayerCritter[]): PlayerCritter[] {
    return this.select(party, (member) => this.#find(member) !== undefined);
  }

  getDialogueToken(critter: PlayerCritter): DialogueToken {
    const effect = this.#find(critter);
    return ["status", effect === undefined ? "" : StatusEffect[effect]];
  }

  #find({ status }: PlayerCritter): StatusEffect | undefined {
    return this.requiredStatusEffect.find((effect) => effect === (status?.effect ?? StatusEffect.NONE));
  }
}

export class HealthRatioRequirement extends EncounterCritterRequirement {
  constructor(
    readonly requiredHealthRange: Range | undefined,
    minNumberOfCritter = 1,
    invertQuery = false,
  ) {
    super(minNumberOfCritter, invertQuery);
  }

  override meetsRequirement(): boolean {
    return isOpenRange(this.requiredHealthRange) || super.meetsRequirement();
  }

  queryParty(party: PlayerCritter[]): PlayerCritter[] {
    const [min, max] = this.requiredHealthRange ?? [0, 1];
    return this.select(party, (member) => member.getHpRatio() >= min && member.getHpRatio() <= max);
  }

  getDialogueToken(critter: PlayerCritter): DialogueToken {
    // The ratio is in whole hundredths already; rounding down would make 56% of 0.57.
    return ["healthRatio", `${Math.round(critter.getHpRatio() * 100)}%`];
  }
}

export interface CanLearnMoveOptions {
  excludeLevelMoves?: boolean;
  excludeTmMoves?: boolean;
  excludeEggMoves?: boolean;
  includeFainted?: boolean;
  minNumberOfCritter?: number;
  invertQuery?: boolean;
}

/** All of the moves; inverted, none of them. */
export class CanLearnMoveRequirement extends EncounterCritterRequirement {
  readonly requiredMoves: MoveId[];
  readonly #options: CanLearnMoveOptions;

  constructor(moves: MoveId | MoveId[], options: CanLearnMoveOptions = {}) {
    super(options.minNumberOfCritter, options.invertQuery);
    this.requiredMoves = [moves].flat();
    this.#options = options;
  }

  queryParty(party: PlayerCritter[]): PlayerCritter[] {
    return party.filter((member) => {
      const learnable = this.#getLearnable(member);
      return this.requiredMoves.every((move) => learnable.includes(move) !== this.invertQuery);
    });
  }

  getDialogueToken(): DialogueToken {
    return ["requiredMoves", this.requiredMoves.map((move) => allMoves[move]!.name).join(", ")];
  }

  protected override getCounted(): PlayerCritter[] {
    const { includeFainted } = this.#options;
    return super
      .getCounted()
      .filter((member) => (includeFainted ? member.isAllowedInChallenge() : member.isAllowedInBattle()));
  }

  #getLearnable(critter: PlayerCritter): MoveId[] {
    const { excludeLevelMoves, excludeTmMoves, excludeEggMoves } = this.#options;
    return [
      ...(excludeLevelMoves ? [] : critter.getLevelMoves(1).map(([, move]) => move)),
      ...(excludeTmMoves ? [] : critter.compatibleTms),
      ...(excludeEggMoves ? [] : critter.getEggMoves()),
    ];
  }
}

export class CombinationCritterRequirement extends EncounterCritterRequirement {
  /** The first of them that holds decides who qualifies. */
  static Some(...requirements: EncounterCritterRequirement[]): CombinationCritterRequirement {
    return new CombinationCritterRequirement(false, requirements);
  }

  /** It has no token, so it can't be the primary or secondary requirement of an encounter or option. */
  static Every(...requirements: EncounterCritterRequirement[]): CombinationCritterRequirement {
    return new CombinationCritterRequirement(true, requirements);
  }

  private constructor(
    private readonly needsAll: boolean,
    private readonly requirements: EncounterCritterRequirement[],
  ) {
    super();
  }

  override meetsRequirement(): boolean {
    return this.requirements[this.needsAll ? "every" : "some"]((requirement) => requirement.meetsRequirement());
  }

  queryParty(party: PlayerCritter[]): PlayerCritter[] {
    return this.needsAll
      ? this.requirements.reduce((left, requirement) => requirement.queryParty(left), party)
      : this.#findDecisive().queryParty(party);
  }

  getDialogueToken(critter: PlayerCritter): DialogueToken {
    if (this.needsAll) {
      throw new Error("Not implemented (Sorry)");
    }
    return this.#findDecisive().getDialogueToken(critter);
  }

  #findDecisive(): EncounterCritterRequirement {
    return this.requirements.find((requirement) => requirement.meetsRequirement()) ?? this.requirements[0]!;
  }
}
