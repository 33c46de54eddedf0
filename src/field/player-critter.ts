import type { CritterSpecies, CritterSpeciesForm } from "../data/species/critter-species";
import type { SpeciesFormChange } from "../data/forms/form-change";
import type { SpeciesFormEvolution } from "../data/evolutions/evolution";
import type { BattlerIndex} from "../core/enums/battle";
import type { CritterMove } from "./critter-move";
import type { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";
import { Critter } from "./critter";
import { SIDE_MIDDLES } from "./field-positions";
import type { CritterTraits } from "./critter/life/creation";
import * as evolution from "./critter/life/evolution";
import * as forms from "./critter/life/forms";
import * as friendship from "./critter/life/friendship";
import * as fusion from "./critter/life/fusion";
import * as panel from "./critter/display/panel";
import * as playerMoves from "./critter/moveset/player-moves";

/** A member of the player's party. */
export class PlayerCritter extends Critter {
  /** The machine moves it can learn; rebuilt with every change of species, form or fusion. */
  compatibleTms: MoveId[] = [];

  constructor(species: CritterSpecies, level: number, traits: CritterTraits = {}) {
    super(...SIDE_MIDDLES.player, species, level, traits);
    playerMoves.finishPlayerCritter(this, traits.dataSource);
  }

  isPlayer(): boolean { return true; }
  hasTrainer(): boolean { return true; }
  isBoss(): boolean { return false; }
  getFieldIndex(): number { return globalScene.getPlayerField().indexOf(this); }
  getBattlerIndex(): BattlerIndex { return this.getFieldIndex(); }
  initBattleInfo(): void { panel.initPlayerBattleInfo(this); }

  override generateCompatibleTms(): void { playerMoves.generateCompatibleTms(this); }
  tryPopulateMoveset(moves: MoveId[]): boolean { return playerMoves.tryPopulateMoveset(this, moves); }
  copyMoveset(): CritterMove[] { return playerMoves.copyMoveset(this); }
  addFriendship(amount: number): void { friendship.addFriendship(this, amount); }

  getPossibleEvolution(evolutionEntry: SpeciesFormEvolution | null): Promise<Critter> { return evolution.getPossibleEvolution(this, evolutionEntry); }
  evolve(evolutionEntry: SpeciesFormEvolution | null, preEvolution: CritterSpeciesForm): Promise<void> { return evolution.evolve(this, evolutionEntry, preEvolution); }
  getPossibleForm(formChange: SpeciesFormChange): Promise<Critter> { return forms.getPossibleForm(this, formChange); }
  override changeForm(formChange: SpeciesFormChange): Promise<void> { return forms.changePlayerForm(this, formChange); }
  fuse(partner: PlayerCritter): void { fusion.fuse(this, partner); }
  unfuse(): Promise<void> { return fusion.unfuse(this); }
  override clearFusionSpecies(): void { super.clearFusionSpecies(); this.generateCompatibleTms(); }
}
