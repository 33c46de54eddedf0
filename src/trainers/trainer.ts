/*
 * Ties one trainer in the field to the config of its type. The constructor settles config,
 * variant, template and names, and the methods answer from these, handing levels, members,
 * matchups and pictures to helpers that take the trainer itself and call back into it for its
 * template or a new species. Who lucaralizes is kept on the config and not on the trainer, so
 * trainers who share a config share that choice too, and genAI has to run before shouldLucara can
 * answer for this battle.
 */
import Phaser from "phaser";
import type { SpeciesId } from "../core/enums/species-id";
import type { PartyMemberStrength } from "../core/enums/trainer";
import { LucaraAIMode, TrainerSlot, TrainerVariant } from "../core/enums/trainer";
import { TrainerType } from "../core/enums/trainer-type";
import { globalScene } from "../core/global-scene";
import { randSeedItem, randSeedWeightedItem } from "../core/random";
import type { CritterSpecies } from "../data/species/critter-species";
import type { EnemyCritter } from "../field/enemy-critter";
import type { PersistentModifier } from "../items/modifier";
import { TrainerAI } from "./config/lucara";
import { getNameList } from "./name-lists";
import type { TrainerPartyTemplate } from "./party-templates";
import type { TrainerConfig } from "./trainer-config";
import { trainerConfigs } from "./trainer-configs";
import * as levels from "./trainer/levels";
import * as matchups from "./trainer/matchups";
import type { MatchupScore } from "./trainer/matchups";
import * as members from "./trainer/members";
import * as naming from "./trainer/naming";
import * as newSpecies from "./trainer/new-species";
import * as sprites from "./trainer/sprites";

/** Joins the names of two people. */
const AND = " & ";

/** What else a save holds of a trainer; whatever is missing is drawn. A clone of the type's config takes its place. */
interface TrainerTraits {
  /**
   * Clamped to the templates the config has, so an index from a longer list still finds one.
   */
  partyTemplateIndex?: number;
  name?: string;
  /**
   * Counts only for the DOUBLE variant; the others leave the partner without a name.
   */
  partnerName?: string;
  config?: TrainerConfig;
}

/** The trainer of a wave. */
// oxfmt-ignore
export class Trainer extends Phaser.GameObjects.Container {
  /** Shared with everybody of the same type, unless a clone was given. */
  readonly config: TrainerConfig;
  /**
   * Also serves as an index in #ofVariant, so its number matters as well as its meaning.
   */
  readonly variant: TrainerVariant;
  readonly partyTemplateIndex: number;
  partnerName?: string;

  /**
   * The order counts: the template and the names are chosen from the config and the variant, so
   * both must be set before. Template and names may each take a seeded draw, the template first;
   * swapping them would give the same seed another trainer.
   */
  constructor(trainerType: TrainerType, variant: TrainerVariant, { partyTemplateIndex, name, partnerName, config }: TrainerTraits = {}) {
    super(globalScene, -72, 80);
    // A given clone wins over the config of the type, and a type without a config fights as an
    // ACE_TRAINER.
    this.config = config ?? trainerConfigs[trainerType] ?? trainerConfigs[TrainerType.ACE_TRAINER]!;
    this.variant = variant;
    this.partyTemplateIndex = this.#chooseTemplate(partyTemplateIndex);
    this.name = "";
    this.#chooseNames(trainerType, withoutMarkup(name), withoutMarkup(partnerName));
    sprites.addSprites(this);
  }

  #chooseTemplate(given: number | undefined): number {
    const indexes = [...this.config.partyTemplates.keys()];
    // The draw happens only if no whole number was given, so a trainer with a stored index uses up
    // no random number here.
    const index = Number.isInteger(given) ? given! : randSeedWeightedItem(indexes);
    // With three templates, a given 7 becomes 2 and a given -1 becomes 0.
    return Math.min(Math.max(index, 0), indexes.length - 1);
  }

  #chooseNames(trainerType: TrainerType, name: string | undefined, partnerName: string | undefined): void {
    const names = getNameList(trainerType);
    // A type without a list keeps the empty name, even if one was given.
    if (!names) {
      return;
    }
    const { variant, config } = this;
    // An empty name counts as missing, also one that held nothing but markup signs, and is drawn.
    // The DOUBLE variant draws from the male list here, and its partner from the female one below.
    this.name = name || randSeedItem(variant === TrainerVariant.FEMALE ? names.female : names.male);
    if (variant !== TrainerVariant.DOUBLE) {
      return;
    }
    if (!config.doubleOnly) {
      this.partnerName = partnerName || randSeedItem(names.female);
    } else if (partnerName) {
      this.partnerName = partnerName;
    } else {
      // For those who come only as a pair, one entry of the list names both: "A & B" becomes the
      // name "A" and the partner "B". An entry without the separator leaves the partner undefined.
      [this.name, this.partnerName] = this.name.split(AND) as [string, string?];
    }
  }

  /**
   * A doubleOnly config makes a pair whatever the variant is, while names and words go by the
   * variant alone.
   */
  isDouble(): boolean { return this.config.doubleOnly || this.variant === TrainerVariant.DOUBLE; }
  /**
   * The partner is asked for as the female one. If the config names a partner type and this is a
   * pair, that gives the key of the other type; otherwise it gives the "_f" picture of a config
   * with genders.
   */
  getKey(isPartner = false): string { return this.config.getSpriteKey(this.variant === TrainerVariant.FEMALE || isPartner, { isDouble: this.isDouble() }); }
  getName(trainerSlot = TrainerSlot.NONE, includeTitle = false): string { return naming.getName(this, trainerSlot, includeTitle); }

  // What it says and what is played for it. Whoever has no words of his own says what the others of his type do.
  getEncounterMessages(): string[] { return this.#ofVariant(this.config.encounterMessages, this.config.femaleEncounterMessages, this.config.doubleEncounterMessages); }
  getVictoryMessages(): string[] { return this.#ofVariant(this.config.victoryMessages, this.config.femaleVictoryMessages, this.config.doubleVictoryMessages); }
  getDefeatMessages(): string[] { return this.#ofVariant(this.config.defeatMessages, this.config.femaleDefeatMessages, this.config.doubleDefeatMessages); }
  getEncounterBgm(): string | undefined { return this.#ofVariant(this.config.encounterBgm, this.config.femaleEncounterBgm, this.config.doubleEncounterBgm); }
  getBattleBgm(): string { return this.config.battleBgm; }
  getMixedBattleBgm(): string { return this.config.mixedBattleBgm; }
  /**
   * The variant picks from the three by its number, so the enum must keep the order own, female,
   * double. Only a missing value falls back to the own one; an empty list counts as given.
   */
  #ofVariant<T>(own: T, female: T | undefined, double: T | undefined): T { return [own, female, double][this.variant] ?? own; }

  // The party
  /** Whoever prepares a wave names it: the battle may still be the one before. */
  getPartyTemplate(waveIndex?: number): TrainerPartyTemplate { return this.config.partyTemplateFunc?.(waveIndex) ?? this.config.partyTemplates[this.partyTemplateIndex]!; }
  getPartyLevels(waveIndex: number): number[] { return levels.getPartyLevels(this, waveIndex); }
  getPartyMemberModifierChanceMultiplier(index: number): number { return levels.getPartyMemberModifierChanceMultiplier(this, index); }
  /**
   * A function set for this place makes the creature, except in pairs of two types. Otherwise a
   * species is drawn, or taken from the first of its group where the template wants the same one.
   * The draws run under a seed of their own, made from the type and the place, and from the wave
   * unless the party is static.
   */
  genPartyMember(index: number): EnemyCritter { return members.genPartyMember(this, index); }
  genNewPartyMemberSpecies(level: number, strength: PartyMemberStrength, attempt = 0): CritterSpecies { return newSpecies.genNewPartyMemberSpecies(this, level, strength, attempt); }
  checkDuplicateSpecies(species: SpeciesId): boolean { return newSpecies.checkDuplicateSpecies(this, species); }
  genModifiers(party: EnemyCritter[]): PersistentModifier[] { return this.config.genModifiersFunc?.(party) ?? []; }

  // Leading it
  /** Chooses anew who lucaralizes: the type may have met the player before. */
  genAI(party: EnemyCritter[]): void {
    const { config } = this;
    // The config outlives the battle, so the old choice is dropped whole. That also drops what
    // setInstantLucara entered when the config was built, which is why the fixed ones are put in
    // again.
    config.trainerAI = new TrainerAI();
    for (const index of config.fixedLucaras) {
      config.trainerAI.setInstantLucara(index);
    }
    // Those added by setRandomLucaraModifiers hold on to the config they were added to and choose
    // for that one, so a clone starts without them.
    for (const choose of config.genAIFuncs) {
      choose(party);
    }
    console.log("Generated AI funcs");
  }
  /**
   * Compares the place the creature had at first, not the one it has in the party now, and says no
   * once it is lucaralized.
   */
  shouldLucara({ isLucaralized, initialTeamIndex }: EnemyCritter): boolean {
    const { lucaraMode, instantLucaras } = this.config.trainerAI;
    return lucaraMode === LucaraAIMode.INSTANT_LUCARA && !isLucaralized && instantLucaras.includes(initialTeamIndex);
  }
  /** The benched members that can fight, in the order of the party. */
  getPartyMemberMatchupScores(trainerSlot = TrainerSlot.NONE, forSwitch = false): MatchupScore[] { return matchups.getPartyMemberMatchupScores(this, trainerSlot, forSwitch); }
  /**
   * Sorts a copy, best first, and leaves the given list as it was: [1, 0.5], [2, 2] becomes [2,
   * 2], [1, 0.5]. Equal scores keep their order.
   */
  getSortedPartyMemberMatchupScores(scores = this.getPartyMemberMatchupScores()): MatchupScore[] { return scores.toSorted(([, a], [, b]) => b - a); }
  /** There must be somebody left to send. */
  getNextSummonIndex(trainerSlot = TrainerSlot.NONE, scores = this.getPartyMemberMatchupScores(trainerSlot)): number { return matchups.getNextSummonIndex(scores); }

  // The pictures. Each has its tint right behind it; a pair has two of both.
  getSprites(): Phaser.GameObjects.Sprite[] { return this.list.filter((_, i) => i % 2 === 0) as Phaser.GameObjects.Sprite[]; }
  /**
   * A pair is listed as picture, tint, picture, tint, so the tints are at 1 and 3. Another child
   * put between them would mix up both getters.
   */
  getTintSprites(): Phaser.GameObjects.Sprite[] { return this.list.filter((_, i) => i % 2 === 1) as Phaser.GameObjects.Sprite[]; }
  loadAssets(): Promise<void> { return this.config.loadAssets(this.variant); }
  initSprite(): void { sprites.initSprite(this); }
  playAnim(): void { sprites.playAnim(this); }
  tryPlaySprite(sprite: Phaser.GameObjects.Sprite, tintSprite: Phaser.GameObjects.Sprite, animation: Phaser.Types.Animations.PlayAnimationConfig): boolean { return sprites.tryPlaySprite(sprite, tintSprite, animation); }
  tint(color: number, alpha?: number, duration?: number, ease?: string): void { sprites.tint(this, color, alpha, duration, ease); }
  untint(duration?: number, ease?: string): void { sprites.untint(this, duration, ease); }
}

/** Names come from saves too: none can be taken for markup. */
const withoutMarkup = (name: string | undefined): string | undefined =>
  typeof name === "string" ? name.replace(/[$@[\]{}]/g, "") : undefined;
