import type { CritterSpecies } from "../data/species/critter-species";
import { AiType } from "../core/enums/creature";
import type { BattlerIndex } from "../core/enums/battle";
import type { MoveId } from "../core/enums/move-id";
import type { PlayerCritter } from "./player-critter";
import type { SnareballType } from "../core/enums/item";
import { TrainerSlot } from "../core/enums/trainer";
import type { TurnMove } from "./critter/records";
import { globalScene } from "../core/global-scene";
import { Critter } from "./critter";
import { SIDE_MIDDLES } from "./field-positions";
import * as boss from "./critter/boss";
import type { Damage } from "./critter/hp";
import * as choice from "./critter/moveset/move-choice";
import * as enemy from "./critter/enemy";
import * as panel from "./critter/display/panel";

/** A wild creature, a trainer's or a boss. */
export class EnemyCritter extends Critter {
  trainerSlot = TrainerSlot.NONE;
  aiType = AiType.SMART_RANDOM;
  /** Number of parts of the HP bar; 0 for a creature that is no boss. */
  bossSegments = 0;
  /** The highest part still standing. */
  bossSegmentIndex = 0;
  /** Its place in the wave's party when it was made. */
  initialTeamIndex = 0;
  readonly isPopulatedFromDataSource: boolean;

  constructor(species: CritterSpecies, level: number, trainerSlot: TrainerSlot, traits: enemy.EnemyTraits = {}) {
    super(...SIDE_MIDDLES.enemy, species, level, enemy.toCritterTraits(traits));
    this.isPopulatedFromDataSource = traits.dataSource !== undefined;
    enemy.finishEnemyCritter(this, trainerSlot, traits);
  }

  isPlayer(): boolean { return false; }
  // Both are asked during the base construction, before the fields are there.
  hasTrainer(): boolean { return (this.trainerSlot ?? TrainerSlot.NONE) !== TrainerSlot.NONE; }
  isBoss(): boolean { return (this.bossSegments ?? 0) > 0; }
  getFieldIndex(): number { return globalScene.getEnemyField().indexOf(this); }
  getBattlerIndex(): BattlerIndex { return enemy.getBattlerIndex(this); }
  initBattleInfo(): void { panel.initEnemyBattleInfo(this); }

  setBoss(isBoss = true, segments = 0): void { boss.setBoss(this, isBoss, segments); }
  getBossSegmentIndex(): number { return boss.getBossSegmentIndex(this); }
  canBypassBossSegments(count = 1): boolean { return boss.canBypassBossSegments(this, count); }
  handleBossSegmentCleared(segmentIndex: number): void { boss.handleBossSegmentCleared(this, segmentIndex); }
  override damage(amount: number, details: Damage = {}): number { return boss.damage(this, amount, details); }

  override generateAndPopulateMoveset(formIndex?: number): void { enemy.generateAndPopulateMoveset(this, formIndex); }
  getNextMove(): TurnMove { return choice.getNextMove(this); }
  getDefaultNextMove(): TurnMove { return choice.getDefaultNextMove(this); }
  getNextTargets(move: MoveId): BattlerIndex[] { return choice.getNextTargets(this, move); }
  /** Nothing when the party is full. */
  addToParty(snareball: SnareballType, slotIndex = -1): PlayerCritter | null { return enemy.addToParty(this, snareball, slotIndex); }
}
