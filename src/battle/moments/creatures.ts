import type { Stat, StatusEffect } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import type { Critter } from "../../field/critter";
import type { Skin } from "../../field/critter/display/skin-keys";
import type { Bonus, Change, Factor, Holder, Question, Told } from "./kinds";

/** A creature's stats, its condition, and its place on the field. */
export interface CreatureMoments {
  /** The species' own, by stat. */
  baseStats: Change<Holder, number[]>;
  /** Of the permanent stats, by stat. */
  permanentStatFactors: Change<Holder, number[]>;
  /** The permanent stats are fresh from the formula, and HP not yet adapted to them. */
  statsCalculated: Told<Holder & { hpRatio: number | undefined }>;
  /** Points, before factors and stages. */
  statBonus: Bonus<Holder & { stat: Stat }>;
  statFactor: Factor<Holder & { stat: Stat }>;
  /** Of every change of stat stages. */
  stageFactor: Factor;
  /** Its slow start is a quick one. */
  startsQuickly: Question<Holder>;

  /** A creature has a condition, be it new or out of a save. */
  statusSet: Told<Holder>;
  /** A creature is rid of its condition, if it had one. */
  statusCleared: Told<Holder>;
  /** A creature has got a condition in battle. */
  statusObtained: Told<Holder & { effect: StatusEffect; sleepTurns: number | undefined }>;
  /** No berry is eaten against its condition. */
  bearsStatus: Question<Holder>;
  /** For how many attempts to move it sleeps, where that isn't left to chance. */
  sleepTurns: Question<Holder, number>;
  /** At which attempt to move it thaws, where that isn't left to chance. */
  freezeTurns: Question<Holder, number>;

  /** The player's squad leaves it behind. */
  isBarredFromField: Question<Holder>;
  /** Somebody of the player's is about to come out. */
  allySummoned: Told;
  fieldLeft: Told<Holder>;
  /** Why no snareball takes it. */
  refusesCapture: Question<{ target: Critter }, string>;

  /** Points that stand in front of its HP have been added. */
  shieldGained: Told<Holder>;
  /** Damage has used them up. */
  shieldBroken: Told<Holder>;
  /** Its shield outlasts its turns. */
  keepsShield: Question<Holder>;

  /** A talent of its own sleeps in it, and an item would awaken it. */
  hasHiddenTalent: Question<Holder>;
  /** How far the talent has come that an item has awakened, where that is counted. */
  talentCount: Question<Holder, number>;

  /** Another look that the player has chosen for a species. */
  skin: Question<{ species: SpeciesId }, Skin>;
  panelRefreshing: Told<Holder>;
}
