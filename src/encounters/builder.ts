import type { EncounterAnim } from "../core/enums/battle-anim";
import type { StatusEffect } from "../core/enums/creature";
import {
  MysteryEncounterOptionMode,
  type MysteryEncounterTier,
  type MysteryEncounterType,
} from "../core/enums/encounter";
import type { ChallengeId, GameModes } from "../core/enums/run";
import type { IntroSpriteConfig } from "./intro/visuals";
import { MysteryEncounter } from "./mystery-encounter";
import { MysteryEncounterOption, type OptionDialogueSet, type OptionHook } from "./option";
import {
  type EncounterCritterRequirement,
  HealthRatioRequirement,
  StatusEffectRequirement,
} from "./requirements/critter";
import {
  type EncounterSceneRequirement,
  PartySizeRequirement,
  type Range,
  WaveRangeRequirement,
} from "./requirements/scene";
import type { DialogueLine, EncounterDialogueSet, EncounterTexts, OptionScreenTexts } from "./texts";

/** Writes a definition as one chain. `MysteryEncounter` tells what each field means. */
// oxfmt-ignore
export class MysteryEncounterBuilder {
  readonly #draft = new MysteryEncounter({ maxAllowedEncounters: 3 });

  static withEncounterType(encounterType: MysteryEncounterType): MysteryEncounterBuilder { return new MysteryEncounterBuilder().#set({ encounterType }); }
  build(): MysteryEncounter { return new MysteryEncounter(this.#draft); }

  // When it may come
  withEncounterTier(encounterTier: MysteryEncounterTier): this { return this.#set({ encounterTier }); }
  withMaxAllowedEncounters(maxAllowedEncounters: number): this { return this.#set({ maxAllowedEncounters }); }
  withDisallowedGameModes(...disallowedGameModes: GameModes[]): this { return this.#set({ disallowedGameModes }); }
  withDisallowedChallenges(...disallowedChallenges: ChallengeId[]): this { return this.#set({ disallowedChallenges }); }
  withSceneRequirement(requirement: EncounterSceneRequirement): this { this.#draft.requirements.push(requirement); return this; }
  withSceneWaveRangeRequirement(min: number, max = min): this { return this.withSceneRequirement(new WaveRangeRequirement([min, max])); }
  withScenePartySizeRequirement(min: number, max = min, excludeDisallowedCritter = false): this { return this.withSceneRequirement(new PartySizeRequirement([min, max], excludeDisallowedCritter)); }

  // Whom it is about
  withPrimaryCritterRequirement(requirement: EncounterCritterRequirement): this { this.#draft.primaryCritterRequirements.push(requirement); return this; }
  withPrimaryCritterStatusEffectRequirement(effects: StatusEffect | StatusEffect[], minNumberOfCritter = 1, invertQuery = false): this { return this.withPrimaryCritterRequirement(new StatusEffectRequirement(effects, minNumberOfCritter, invertQuery)); }
  withPrimaryCritterHealthRatioRequirement(range: Range, minNumberOfCritter = 1, invertQuery = false): this { return this.withPrimaryCritterRequirement(new HealthRatioRequirement(range, minNumberOfCritter, invertQuery)); }
  withSecondaryCritterRequirement(requirement: EncounterCritterRequirement, excludePrimary = false): this { this.#draft.secondaryCritterRequirements.push(requirement); return this.#set({ excludePrimaryFromSupportRequirements: excludePrimary }); }

  // What is seen
  withIntroSpriteConfigs(spriteConfigs: IntroSpriteConfig[]): this { return this.#set({ spriteConfigs }); }
  withAnimations(...encounterAnimations: EncounterAnim[]): this { return this.#set({ encounterAnimations }); }
  withAutoHideIntroVisuals(autoHideIntroVisuals: boolean): this { return this.#set({ autoHideIntroVisuals }); }
  withEnterIntroVisualsFromRight(enterIntroVisualsFromRight: boolean): this { return this.#set({ enterIntroVisualsFromRight }); }

  // What is said
  /** The namespace, and the title, description and query under their usual keys. */
  withTexts(texts: EncounterTexts): this { return this.setLocalizationKey(texts.namespace).withTitle(texts.key("title")).withDescription(texts.key("description")).withQuery(texts.key("query")); }
  setLocalizationKey(localizationKey: string): this { return this.#set({ localizationKey }); }
  withTitle(title: string): this { return this.#setScreenText({ title }); }
  withDescription(description: string): this { return this.#setScreenText({ description }); }
  withQuery(query: string): this { return this.#setScreenText({ query }); }
  withIntroDialogue(intro: DialogueLine[] = []): this { return this.#setDialogue({ intro }); }
  withOutroDialogue(outro: DialogueLine[] = []): this { return this.#setDialogue({ outro }); }

  // What happens
  withOption(option: MysteryEncounterOption): this { this.#draft.options.push(option); return this; }
  withSimpleOption(dialogue: OptionDialogueSet, onOptionPhase: OptionHook): this { return this.withOption(new MysteryEncounterOption({ optionMode: MysteryEncounterOptionMode.DEFAULT, dialogue, onOptionPhase })); }
  withOnInit(onInit: () => unknown): this { return this.#set({ onInit }); }
  withOnVisualsStart(onVisualsStart: () => unknown): this { return this.#set({ onVisualsStart }); }

  // Its battles
  withCatchAllowed(catchAllowed: boolean): this { return this.#set({ catchAllowed }); }
  withFleeAllowed(fleeAllowed: boolean): this { return this.#set({ fleeAllowed }); }
  withHideWildIntroMessage(hideBattleIntroMessage: boolean): this { return this.#set({ hideBattleIntroMessage }); }
  withContinuousEncounter(continuousEncounter: boolean): this { return this.#set({ continuousEncounter }); }
  withStartOnParty(): this { return this.#set({ startsOnParty: true }); }
  withBattleAnimationsWithoutTargets(hasBattleAnimationsWithoutTargets: boolean): this { return this.#set({ hasBattleAnimationsWithoutTargets }); }
  withSkipEnemyBattleTurns(skipEnemyBattleTurns: boolean): this { return this.#set({ skipEnemyBattleTurns }); }
  withSkipToFightInput(skipToFightInput: boolean): this { return this.#set({ skipToFightInput }); }
  withPreventGameStatsUpdates(preventGameStatsUpdates: boolean): this { return this.#set({ preventGameStatsUpdates }); }

  #set(fields: Partial<MysteryEncounter>): this { Object.assign(this.#draft, fields); return this; }
  #setDialogue(parts: EncounterDialogueSet): this { Object.assign(this.#draft.dialogue, parts); return this; }
  #setScreenText(texts: OptionScreenTexts): this { return this.#setDialogue({ encounterOptionsDialogue: { ...this.#draft.dialogue.encounterOptionsDialogue, ...texts } }); }
}
