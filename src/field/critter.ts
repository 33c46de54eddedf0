import Phaser from "phaser";
import type { Witness } from "../abilities/apply";
import type { CritterData } from "../save/critter-data";
import type { CritterHeldItemModifier, HeldItemName } from "../items/held-item";
import type { ModifierOf } from "../items/modifier";
import type { BattleInfo } from "../ui/battle/info/battle-info";
import type { DamageResult } from "./critter/damage";
import type { SkinKeys } from "./critter/display/skin-keys";
import type { AnySound } from "../battle/scene/sounds";
import type { CritterSpecies, CritterSpeciesForm } from "../data/species/critter-species";
import type { LevelMoves } from "../data/learnsets/level-moves";
import type { Move } from "../moves/move";
import type { MoveUse } from "../moves/move-use";
import type { SpeciesFormChange } from "../data/forms/form-change";
import type { SpeciesFormEvolution } from "../data/evolutions/evolution";
import type { SpeciesId } from "../core/enums/species-id";
import type { Variant } from "../core/rules/variants";
import type { Ability } from "../abilities/ability";
import type { AbAttrName, AbAttrOf } from "../abilities/ab-attr";
import type { AbilityId } from "../core/enums/ability-id";
import type { BattleScene } from "../battle/battle-scene";
import type { BattlerIndex} from "../core/enums/battle";
import { FieldPosition } from "../core/enums/battle";
import type { BattlerTag, BattlerTagName, BattlerTagOf } from "../moves/tags/battler-tag";
import type { BattlerTagLapseType, BattlerTagType } from "../core/enums/battler-tag-type";
import type { CritterSummonData, TurnMove , CritterBattleData, PassingState } from "./critter/records";
import { CritterBattleSummonData, CritterTurnData } from "./critter/records";
import type { CritterMove } from "./critter-move";
import type { CritterType, Gender, Nature, Stat, StatusEffect } from "../core/enums/creature";
import type { CustomCritterData } from "./custom-critter-data";
import type { HitResult, MoveCategory } from "../core/enums/move";
import type { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";
import { addSavedFields, type SavedFields } from "./critter/saved-fields";
import { NOTHING_PUT_ON } from "./system-state";
import * as abilities from "./critter/abilities";
import * as battleStats from "./critter/battle-stats";
import * as controlBlocks from "./critter/control-blocks";
import * as creation from "./critter/life/creation";
import * as damage from "./critter/damage";
import * as effectiveness from "./critter/effectiveness";
import * as footing from "./critter/footing";
import * as forms from "./critter/life/forms";
import * as fusion from "./critter/life/fusion";
import * as growth from "./critter/life/growth";
import * as heldItems from "./critter/held-items";
import * as history from "./critter/moveset/move-history";
import * as hits from "./critter/hits";
import * as hp from "./critter/hp";
import * as identity from "./critter/life/identity";
import * as leaving from "./critter/leaving";
import * as moves from "./critter/moveset/moves";
import * as movesetGeneration from "./critter/moveset/moveset-generation";
import * as panel from "./critter/display/panel";
import * as rolls from "./critter/life/rolls";
import * as shield from "./critter/shield";
import * as sides from "./critter/sides";
import * as skinKeys from "./critter/display/skin-keys";
import * as sound from "./critter/display/sound";
import * as sprite from "./critter/display/sprite";
import * as stats from "./critter/stats";
import * as status from "./critter/status";
import * as tags from "./critter/tags";
import * as textures from "./critter/display/textures";
import * as types from "./critter/types";

/** What a creature can be rebuilt from: a saved record or another creature. */
export type CritterSource = CritterData | Critter;

/** A creature of either side: what it is, what it can do, and its place and picture on the field. */
export abstract class Critter extends Phaser.GameObjects.Container {
  species!: CritterSpecies;
  fusionSpecies: CritterSpecies | null = null;
  fusionCustomCritterData: CustomCritterData | null = null;
  /** By the values with which they begin. */
  readonly passingStates = new Map<object, PassingState>();
  /** By others, for a time; each says in its own room what that is. */
  putOn = NOTHING_PUT_ON;

  /** Absent until the creature is first sent out. */
  summonData?: CritterSummonData;
  /** From a save; applied when the creature is next sent out. */
  summonDataPrimer: CritterSummonData | null = null;
  battleSummonDataPrimer: CritterBattleSummonData | null = null;
  battleData?: CritterBattleData;
  battleSummonData?: CritterBattleSummonData;
  turnData = new CritterTurnData();
  /** On its way off the field. */
  switchOutStatus = false;

  fieldPosition = FieldPosition.CENTER;
  /** From its first entrance on. */
  battleInfo?: BattleInfo;
  shinySparkle?: Phaser.GameObjects.Sprite;
  maskEnabled = false;
  maskSprite: Phaser.GameObjects.Sprite | null = null;
  /** Interrupts the cry of a fainting creature while it sounds. */
  faintCryStop: (() => void) | null = null;
  /** By the hit under way, which it still answers. */
  knockedOffHelmet?: ModifierOf<"RockyHelmetModifier">;
  onPointerSelect: ((critter: Critter) => void) | null = null;
  /** What the encounter that prepared it has it do as it enters. */
  mysteryEncounterBattleEffects?: (critter: Critter) => void;
  skinKeysLocked: SkinKeys | null = null;
  skinLockedFormIndex = Number.NaN;

  lastAttacker: Critter | null = null;

  constructor(x: number, y: number, species: CritterSpecies, level: number, traits: creation.CritterTraits) {
    super(globalScene, x, y);
    addSavedFields(this);
    creation.create(this, species, level, traits);
  }

  /** Answers rightly during the base construction already. */
  abstract isPlayer(): boolean;
  /** Answers false for every enemy during the base construction: its trainer is noted afterwards. */
  abstract hasTrainer(): boolean;
  abstract isBoss(): boolean;
  /** -1 off the field. */
  abstract getFieldIndex(): number;
  /** -1 off the field. */
  abstract getBattlerIndex(): BattlerIndex;
  abstract initBattleInfo(): void;

  // Identity
  getSpeciesForm(ignoreOverride = false): CritterSpeciesForm { return identity.getSpeciesForm(this, ignoreOverride); }
  getFusionSpeciesForm(ignoreOverride = false): CritterSpeciesForm | null { return identity.getFusionSpeciesForm(this, ignoreOverride); }
  getFormKey(): string { return identity.getFormKey(this); }
  getFusionFormKey(): string | null { return identity.getFusionFormKey(this); }
  isFusion(): boolean { return this.fusionSpecies !== null; }
  hasFusionSpecies(species: SpeciesId): boolean { return this.fusionSpecies?.speciesId === species; }
  hasSpecies(species: SpeciesId, formKey?: string): boolean { return identity.hasSpecies(this, species, formKey); }
  isMax(): boolean { return identity.isMax(this); }
  isMega(): boolean { return identity.isMega(this); }
  getGender(ignoreOverride = false): Gender { return identity.getGender(this, ignoreOverride); }
  getFusionGender(ignoreOverride = false): Gender { return identity.getFusionGender(this, ignoreOverride); }
  isOppositeGender(other: Critter): boolean { return identity.isOppositeGender(this, other); }
  isShiny(): boolean { return this.shiny || (this.isFusion() && this.fusionShiny); }
  getVariant(): Variant { return identity.getVariant(this); }
  getLuck(): number { return this.luck + (this.isFusion() ? this.fusionLuck : 0); }
  getBestiaryAttr(): bigint { return identity.getBestiaryAttr(this); }
  getNameToRender(): string { return identity.getNameToRender(this); }
  /** Only the player's learn from machines. */
  generateCompatibleTms(): void {}
  /** The one way for a living creature to take another form. */
  setForm(formIndex: number): void { forms.setForm(this, formIndex); }
  generateName(): void { identity.generateName(this); }
  randSeedInt(range: number, min = 0): number { return identity.randSeedInt(range, min); }
  randSeedIntRange(min: number, max: number): number { return this.randSeedInt(max - min + 1, min); }

  // Rolls
  trySetShiny(thresholdOverride?: number): boolean { return rolls.trySetShiny(this, thresholdOverride); }
  trySetShinySeed(thresholdOverride?: number, applyItemsToOverride = false): boolean { return rolls.trySetShinySeed(this, thresholdOverride, applyItemsToOverride); }
  generateShinyVariant(): Variant { return rolls.generateShinyVariant(this); }
  tryRerollHiddenAbilitySeed(thresholdOverride?: number, applyItemsToOverride = false): boolean { return rolls.tryRerollHiddenAbilitySeed(this, thresholdOverride, applyItemsToOverride); }
  generateFusionSpecies(forStarter = false): void { rolls.generateFusionSpecies(this, forStarter); }
  clearFusionSpecies(): void { fusion.clearFusionSpecies(this); }
  generateNature(candidates?: Nature[]): void { rolls.generateNature(this, candidates); }

  // Stats
  getStats(bypassSummonData = true): number[] { return stats.getStats(this, bypassSummonData); }
  getStat(stat: Stat, bypassSummonData = true): number { return stats.getStat(this, stat, bypassSummonData); }
  setStat(stat: Stat, value: number, bypassSummonData = true): void { stats.setStat(this, stat, value, bypassSummonData); }
  getStatStages(): number[] { return battleStats.getStatStages(this); }
  getStatStage(stat: Stat): number { return battleStats.getStatStage(this, stat); }
  setStatStage(stat: Stat, value: number): void { battleStats.setStatStage(this, stat, value); }
  getMaxHp(): number { return stats.getMaxHp(this); }
  getDisplayStat(stat: Stat): number { return stats.getDisplayStat(this, stat); }
  getNature(): Nature { return stats.getNature(this); }
  setNature(nature: Nature): void { stats.setNature(this, nature); }
  setCustomNature(nature: Nature): void { stats.setCustomNature(this, nature); }
  calculateBaseStats(): number[] { return stats.calculateBaseStats(this); }
  /** Keeps the share of HP that is left, or the given one. */
  calculateStats(hpRatio?: number): void { stats.calculateStats(this, hpRatio); }
  getEffectiveStat(stat: Stat, opponent?: Critter, view?: battleStats.StatView): number { return battleStats.getEffectiveStat(this, stat, opponent, view); }
  getStatStageMultiplier(stat: Stat, opponent?: Critter, view?: battleStats.StageView): number { return battleStats.getStatStageMultiplier(this, stat, opponent, view); }
  getAccuracyMultiplier(target: Critter, move: Move): number { return battleStats.getAccuracyMultiplier(this, target, move); }
  /** Asked of the target. */
  getCritStage(source: Critter, move: Move): number { return battleStats.getCritStage(this, source, move); }

  // Types
  getTypes(view?: types.TypeView): CritterType[] { return types.getTypes(this, view); }
  /** Minds the Lucara type unless told otherwise. */
  isOfType(type: CritterType, view?: types.TypeView): boolean { return types.isOfType(this, type, view); }
  getLucaraType(): CritterType { return types.getLucaraType(this); }
  resetLucara(): void { types.resetLucara(this); }

  // Abilities
  getAbility(ignoreOverride = false): Ability { return abilities.getAbility(this, ignoreOverride); }
  getPassiveAbility(): Ability { return abilities.getPassiveAbility(this); }
  getAllPassiveAbilities(): Ability[] { return abilities.getAllPassiveAbilities(this); }
  hasPassive(): boolean { return abilities.hasPassive(this); }
  canApplyAbility(passive = false): boolean { return abilities.canApplyAbility(this, passive); }
  hasAbility(ability: AbilityId, view?: abilities.AbilityView): boolean { return abilities.hasAbility(this, ability, view); }
  hasAbilityWithAttr(attr: AbAttrName, canApply = true): boolean { return abilities.hasAbilityWithAttr(this, attr, canApply); }
  getAbilityAttrs<K extends AbAttrName>(attr: K, canApply = true, ignoreOverride = false): AbAttrOf<K>[] { return abilities.getAbilityAttrs(this, attr, canApply, ignoreOverride); }
  setTempAbility(ability: Ability, passive = false): void { abilities.setTempAbility(this, ability, passive); }
  suppressAbility(): void { abilities.suppressAbility(this); }
  setTriplePassive(index: number, ability: AbilityId): void { abilities.setTriplePassive(this, index, ability); }
  hasSameAbilityInRootForm(index: number): boolean { return abilities.hasSameAbilityInRootForm(this, index); }
  checkIfPlayerHasAbilityOfStarter(abilityBits: number): boolean { return abilities.checkIfPlayerHasAbilityOfStarter(this, abilityBits); }

  // Effectiveness and field queries
  getMoveType(move: Move): CritterType { return effectiveness.getMoveType(this, move); }
  /** Asked of the target. */
  getMoveEffectiveness(source: Critter, move: Move, ignoreAbility = false, witness?: Witness): number { return effectiveness.getMoveEffectiveness(this, source, move, ignoreAbility, witness); }
  /** Asked of the defender. */
  getAttackTypeEffectiveness(moveType: CritterType, source?: Critter, match?: effectiveness.TypeMatch): number { return effectiveness.getAttackTypeEffectiveness(this, moveType, source, match); }
  getMatchupScore(opponent: Critter): number { return effectiveness.getMatchupScore(this, opponent); }
  isGrounded(): boolean { return footing.isGrounded(this); }
  isTrapped(trappedAbMessages: string[] = []): boolean { return footing.isTrapped(this, trappedAbMessages); }
  getWeight(): number { return footing.getWeight(this); }

  // Moves
  getMoveset(ignoreSummonData = false): (CritterMove | null)[] { return moves.getMoveset(this, ignoreSummonData); }
  setMove(slotIndex: number, move: MoveId): void { moves.setMove(this, slotIndex, move); }
  getLevelMoves(startingLevel?: number, filter?: moves.LevelMoveFilter): LevelMoves { return moves.getLevelMoves(this, startingLevel, filter); }
  getUniqueMoves(levelMoves: LevelMoves, out: LevelMoves): void { moves.getUniqueMoves(levelMoves, out); }
  getEggMoves(): MoveId[] { return moves.getEggMoves(this); }
  getUnlockedEggMoves(): MoveId[] { return moves.getUnlockedEggMoves(this); }
  getLearnableLevelMoves(): MoveId[] { return moves.getLearnableLevelMoves(this); }
  generateAndPopulateMoveset(_formIndex?: number): void { movesetGeneration.generateAndPopulateMoveset(this); }
  trySelectMove(slotIndex: number, ignorePp = false): boolean { return moves.trySelectMove(this, slotIndex, ignorePp); }
  getMoveHistory(): TurnMove[] { return this.ensureBattleSummonData().moveHistory; }
  pushMoveHistory(turnMove: TurnMove): void { history.pushMoveHistory(this, turnMove); }
  /** Newest first; a negative count gives all. */
  getLastXMoves(count = 1): TurnMove[] { return history.getLastXMoves(this, count); }
  getMoveQueue(): TurnMove[] { return this.summonData?.moveQueue ?? []; }
  getMetronomeConsecutiveUseCount(move: MoveId): number { return history.getMetronomeConsecutiveUseCount(this, move); }

  // Held items
  getHeldItems(): CritterHeldItemModifier[] { return heldItems.getHeldItems(this); }
  /** If it holds one, and it works. */
  getActiveItem(name: HeldItemName): CritterHeldItemModifier | undefined { return heldItems.getActiveItem(this, name); }
  isHeldItemEffectSuppressed(): boolean { return heldItems.isHeldItemEffectSuppressed(this); }
  hasActiveAirBalloon(): boolean { return !!this.getActiveItem("AirBalloonModifier"); }
  hasActiveHeavyDutyBoots(): boolean { return !!this.getActiveItem("HeavyDutyBootsModifier"); }
  hasActiveSafetyGoggles(): boolean { return !!this.getActiveItem("SafetyGogglesModifier"); }
  hasActiveLoadedDice(): boolean { return !!this.getActiveItem("LoadedDiceModifier"); }
  hasActiveMirrorHerb(): boolean { return !!this.getActiveItem("MirrorHerbModifier"); }
  hasActiveAssaultVest(): boolean { return !!this.getActiveItem("AssaultVestModifier"); }
  hasActiveChoiceBand(): boolean { return !!this.getActiveItem("ChoiceBandModifier"); }
  hasActiveChoiceItem(): boolean { return !!this.getActiveItem("ChoiceItemModifier"); }
  getChoiceLockedMoveId(): MoveId | undefined { return heldItems.getChoiceLockedMoveId(this); }
  getChoiceBandLockedMoveId(): MoveId | undefined { return heldItems.getChoiceBandLockedMoveId(this); }
  recordChoiceItemMove(move: MoveId, ignore = false): void { heldItems.recordChoiceItemMove(this, move, ignore); }
  clearChoiceItemState(): void { heldItems.clearChoiceItemState(this); }
  isMoveBlockedByChoiceItem(move: MoveId): boolean { return heldItems.isMoveBlockedByChoiceItem(this, move); }
  shouldAutoUseStruggleForChoiceItem(): boolean { return heldItems.shouldAutoUseStruggleForChoiceItem(this); }
  isMoveBlockedByAssaultVest(move: MoveId, ignore = false): boolean { return heldItems.isMoveBlockedByAssaultVest(this, move, ignore); }
  shouldIgnoreAssaultVestForQueuedMove(move: MoveId): boolean { return heldItems.shouldIgnoreAssaultVestForQueuedMove(this, move); }
  popAirBalloon(): boolean { return heldItems.popAirBalloon(this); }
  loseHeldItem(item: CritterHeldItemModifier, loss?: heldItems.ItemLoss): boolean { return heldItems.loseHeldItem(this, item, loss); }

  // Sides
  isOnField(): boolean { return sides.isOnField(this); }
  hasFled(): boolean { return sides.hasFled(this); }
  isAllowedInChallenge(): boolean { return sides.isAllowedInChallenge(this); }
  isAllowedInBattle(): boolean { return !this.isFainted() && this.isAllowedInChallenge(); }
  isActive(onField = false): boolean { return sides.isActive(this, onField); }
  isOpponent(other: Critter): boolean { return this.isPlayer() !== other.isPlayer(); }
  getAlliedField(): Critter[] { return sides.getAlliedField(this); }
  getOpponents(): Critter[] { return sides.getOpponents(this); }
  getOpponent(index: number): Critter | null { return sides.getOpponent(this, index); }
  getOpponentDescriptor(): string { return sides.getOpponentDescriptor(this); }
  getAllies(): Critter[] { return sides.getAllies(this); }
  getAlly(): Critter | undefined { return sides.getAlly(this); }
  getAllyOfSpecies(species: SpeciesId): Critter | undefined { return sides.getAllyOfSpecies(this, species); }
  isCommandingAlly(): boolean { return sides.isCommandingAlly(this); }
  tryConsumeControlBlock(): boolean { return controlBlocks.tryConsumeControlBlock(this); }
  clearControlEffects(): number { return controlBlocks.clearControlEffects(this); }

  // Shield
  getJiemingShield(): number { return shield.getJiemingShield(this); }
  setJiemingShield(value: number): void { shield.setJiemingShield(this, value); }
  addJiemingShield(amount: number): void { this.setJiemingShield(this.getJiemingShield() + amount); }
  getJiemingShieldRatio(): number { return shield.getJiemingShieldRatio(this); }

  // Being hit
  /** Asked of the target; not rounded. */
  getBaseDamage(source: Critter, move: Move, category: MoveCategory, view?: damage.HitView): number { return damage.getBaseDamage(this, source, move, category, view); }
  /** Asked of the target. */
  getAttackDamage(source: Critter, move: Move, view?: damage.HitView): DamageResult { return damage.getAttackDamage(this, source, move, view); }
  /** One strike of a move lands on this creature. */
  apply(use: MoveUse): HitResult { return hits.apply(this, use); }
  damageAndUpdate(amount: number, details: hp.Damage = {}): number { return hp.damageAndUpdate(this, amount, details); }
  damage(amount: number, details: hp.Damage = {}): number { return hp.damage(this, amount, details); }
  heal(amount: number): number { return hp.heal(this, amount); }
  isFainted(checkStatus = false): boolean { return hp.isFainted(this, checkStatus); }
  isFullHp(): boolean { return this.hp >= this.getMaxHp(); }
  getInverseHp(): number { return this.getMaxHp() - this.hp; }
  isHealable(): boolean { return hp.isHealable(this); }
  getHpRatio(precise = false): number { return hp.getHpRatio(this, precise); }
  isBossImmune(): boolean { return this.isBoss(); }
  stopMultiHit(target?: Critter): void { hits.stopMultiHit(this, target); }

  // Tags
  canAddTag(tagType: BattlerTagType): boolean { return tags.canAddTag(this, tagType); }
  addTag(tagType: BattlerTagType, turnCount = 0, source?: tags.TagSource): boolean { return tags.addTag(this, tagType, turnCount, source); }
  /** By kind, or by the name of a class, which its subclasses match too. */
  getTag(tagType: BattlerTagType): BattlerTag | undefined;
  getTag<K extends BattlerTagName>(className: K): BattlerTagOf<K> | undefined;
  getTag(key: BattlerTagType | BattlerTagName): BattlerTag | undefined { return tags.getTag(this, key); }
  findTag(predicate: (tag: BattlerTag) => boolean): BattlerTag | undefined { return tags.findTag(this, predicate); }
  findTags(predicate: (tag: BattlerTag) => boolean): BattlerTag[] { return tags.findTags(this, predicate); }
  lapseTag(tagType: BattlerTagType): boolean { return tags.lapseTag(this, tagType); }
  lapseTags(lapseType: BattlerTagLapseType): void { tags.lapseTags(this, lapseType); }
  removeTag(tagType: BattlerTagType): boolean { return tags.removeTag(this, tagType); }
  findAndRemoveTags(predicate: (tag: BattlerTag) => boolean): boolean { return tags.findAndRemoveTags(this, predicate); }
  removeTagsBySourceId(sourceId: number): void { tags.removeTagsBySourceId(this, sourceId); }
  transferTagsBySourceId(sourceId: number, newSourceId: number): void { tags.transferTagsBySourceId(this, sourceId, newSourceId); }
  transferSummon(source: Critter): void { tags.transferSummon(this, source); }
  isMoveRestricted(move: MoveId, user?: Critter): boolean { return tags.getRestrictingTag(this, move, user) !== null; }
  isMoveTargetRestricted(move: MoveId, user: Critter, target: Critter): boolean { return tags.isMoveTargetRestricted(this, move, user, target); }
  getRestrictingTag(move: MoveId, user?: Critter, target?: Critter): BattlerTagOf<"MoveRestrictionBattlerTag"> | null { return tags.getRestrictingTag(this, move, user, target); }

  // Status
  canSetStatus(effect: StatusEffect, attempt?: status.StatusAttempt): boolean { return status.canSetStatus(this, effect, attempt); }
  trySetStatus(effect: StatusEffect, cause?: status.StatusCause): boolean { return status.trySetStatus(this, effect, cause); }
  resetStatus(reset?: status.StatusReset): void { status.resetStatus(this, reset); }
  isSafeguarded(attacker: Critter): boolean { return status.isSafeguarded(this, attacker); }

  // Records
  primeSummonData(record: CritterSummonData | null, battleRecord: CritterBattleSummonData | null = null): void { this.summonDataPrimer = record; this.battleSummonDataPrimer = battleRecord; }
  resetSummonData(): void { leaving.resetSummonData(this); }
  resetBattleData(): void { leaving.resetBattleData(this); }
  resetBattleSummonData(): void { leaving.resetBattleSummonData(this); }
  resetTurnData(): void { this.turnData = new CritterTurnData(); }
  ensureBattleSummonData(): CritterBattleSummonData { return (this.battleSummonData ??= new CritterBattleSummonData()); }
  setSwitchOutStatus(flag: boolean): void { this.switchOutStatus = flag; }
  getSwitchOutStatus(): boolean { return this.switchOutStatus; }
  leaveField(how?: leaving.Leaving): void { leaving.leaveField(this, how); }

  // Growth
  addExp(amount: number, ignoreLevelCap = false): void { growth.addExp(this, amount, ignoreLevelCap); }
  getExpValue(): number { return growth.getExpValue(this); }
  /** The evolution that is due by level, if any. */
  getEvolution(): SpeciesFormEvolution | null { return growth.getEvolution(this); }
  changeForm(formChange: SpeciesFormChange): Promise<void> { return forms.changeForm(this, formChange); }

  // Textures
  loadAssets(ownForm = true): Promise<void> { return textures.loadAssets(this, ownForm); }
  queueSkinAssets(): void { textures.queueSkinAssets(this); }
  populateVariantColorCache(cacheKey: string, experimental: boolean, path: string): Promise<void> { return textures.populateVariantColorCache(cacheKey, experimental, path); }
  getSpriteAtlasPath(ignoreOverride = false): string { return textures.getSpriteAtlasPath(this, ignoreOverride); }
  getBattleSpriteAtlasPath(back = this.isPlayer(), ignoreOverride = false): string { return textures.getBattleSpriteAtlasPath(this, back, ignoreOverride); }
  getSpriteId(ignoreOverride = false): string { return textures.getSpriteId(this, ignoreOverride); }
  getBattleSpriteId(back = this.isPlayer(), ignoreOverride = false): string { return textures.getBattleSpriteId(this, back, ignoreOverride); }
  getSpriteKey(ignoreOverride = false): string { return textures.getSpriteKey(this, ignoreOverride); }
  getBattleSpriteKey(back = this.isPlayer(), ignoreOverride = false): string { return textures.getBattleSpriteKey(this, back, ignoreOverride); }
  getFusionSpriteId(ignoreOverride = false): string { return textures.getFusionSpriteId(this, ignoreOverride); }
  getFusionBattleSpriteId(back = this.isPlayer(), ignoreOverride = false): string { return textures.getFusionBattleSpriteId(this, back, ignoreOverride); }
  getFusionBattleSpriteKey(back = this.isPlayer(), ignoreOverride = false): string { return textures.getFusionBattleSpriteKey(this, back, ignoreOverride); }
  getFusionBattleSpriteAtlasPath(back = this.isPlayer(), ignoreOverride = false): string { return textures.getFusionBattleSpriteAtlasPath(this, back, ignoreOverride); }
  getIconAtlasKey(ignoreOverride = false): string { return textures.getIconAtlasKey(this, ignoreOverride); }
  getFusionIconAtlasKey(ignoreOverride = false): string { return textures.getFusionIconAtlasKey(this, ignoreOverride); }
  getIconId(ignoreOverride = false): string { return textures.getIconId(this, ignoreOverride); }
  getFusionIconId(ignoreOverride = false): string { return textures.getFusionIconId(this, ignoreOverride); }
  updateFusionPalette(ignoreOverride = false): void { textures.updateFusionPalette(this, ignoreOverride); }
  getSkin(ignoreOverride = false): skinKeys.Skin | null { return skinKeys.getSkin(this, ignoreOverride); }
  lockSkinKeys(): void { skinKeys.lockSkinKeys(this); }
  lockedSkinKey(back: boolean): string | null { return skinKeys.lockedSkinKey(this, back); }

  // Sprite
  init(): void { sprite.init(this); }
  getSprite(): Phaser.GameObjects.Sprite { return sprite.getSprite(this); }
  getTintSprite(): Phaser.GameObjects.Sprite | null { return sprite.getTintSprite(this); }
  playAnim(): void { sprite.playAnim(this); }
  tryPlaySprite(main: Phaser.GameObjects.Sprite, tint: Phaser.GameObjects.Sprite, key: string): boolean { return sprite.tryPlaySprite(main, tint, key); }
  setFrameRate(framesPerSecond: number): void { sprite.setFrameRate(this, framesPerSecond); }
  updateSpritePipelineData(): void { sprite.updateSpritePipelineData(this); }
  getBaseSpriteScale(): number { return sprite.getBaseSpriteScale(this); }
  getSpriteScale(): number { return sprite.getSpriteScale(this); }
  updateScale(): void { this.setScale(this.getSpriteScale()); }
  resetSprite(): void { sprite.resetSprite(this); }
  getFieldPositionOffset(): [number, number] { return sprite.getFieldPositionOffset(this); }
  setFieldPosition(position: FieldPosition, duration?: number): Promise<void> { return sprite.setFieldPosition(this, position, duration); }
  getSubstituteOffset(): [number, number] { return sprite.getSubstituteOffset(this); }
  isOffsetBySubstitute(): boolean { return sprite.isOffsetBySubstitute(this); }
  destroySubstitute(): void { sprite.destroySubstitute(this); }
  tint(color: number, alpha?: number, duration?: number, ease?: string): void { sprite.tint(this, color, alpha, duration, ease); }
  untint(duration?: number, ease?: string): void { sprite.untint(this, duration, ease); }
  enableMask(): void { sprite.enableMask(this); }
  disableMask(): void { sprite.disableMask(this); }
  initShinySparkle(): void { sprite.initShinySparkle(this); }
  sparkle(): void { sprite.sparkle(this); }
  setBattleInfoClickable(clickable: boolean): void { sprite.setBattleInfoClickable(this, clickable); }

  // Sound
  cry(soundConfig?: Phaser.Types.Sound.SoundConfig, scene?: BattleScene): AnySound | null { return sound.cry(this, soundConfig, scene); }
  faintCry(callback: () => void): void { sound.faintCry(this, callback); }
  stopFaintCry(): void { this.faintCryStop?.(); }

  // Info panel
  showInfo(): void { panel.showInfo(this); }
  hideInfo(): Promise<void> { return panel.hideInfo(this); }
  getBattleInfoSlideOffsetX(): number { return panel.getBattleInfoSlideOffsetX(this); }
  updateInfo(instant = false): Promise<void> { return panel.updateInfo(this, instant); }
  updateEffectiveness(text?: string): void { this.battleInfo?.updateEffectiveness(text); }
  toggleStats(visible: boolean): void { this.battleInfo?.toggleStats(visible); }
  toggleFlyout(visible: boolean): void { this.battleInfo?.toggleFlyout(visible); }
  setBattleInfoVisible(visible: boolean): void { panel.setBattleInfoVisible(this, visible); }
  getBattleInfo(): BattleInfo | undefined { return this.battleInfo; }
  destroyBattleUI(): void { panel.destroyBattleUI(this); }

  override destroy(fromScene?: boolean): void {
    this.battleInfo?.destroy(fromScene);
    this.destroySubstitute();
    super.destroy(fromScene);
  }
}

export interface Critter extends SavedFields {}
