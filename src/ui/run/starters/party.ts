import { ask } from "../../../battle/moments";
import { isJiemingSpecies, speciesIsQorvaJiemingRole } from "../../../constellations/jieming/supporter";
import { isQorvaRestrictedTierSpecies } from "../../../constellations/squad-field";
import { ChallengeId } from "../../../core/enums/run";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { eryouAddRejection, eryouInsertIndex, eryouTeamIconIndex } from "../../../eryou/roster/team-rules";
import type { StarterRecord } from "../../../run/starter-record";
import type { BestiaryAttrProps } from "../../../save/collection/bestiary";
import { PassiveAttr } from "../../../core/enums/creature";
import type { StarterPreferences } from "../../../save/starter-preferences";
import { type StarterChoice, toBestiaryAttr } from "./choice";
import { type Currency, getRemainingUses, valueOf } from "./costs";

export const PARTY_SLOTS = 6;
const QORVA_SUPPORT_POSITION = 4;
const NO_LIMIT = 9999;

/** Why a species' menu can't offer it a place. */
export type Obstacle = "partyFull" | "tooCostly" | "usedUp" | "notAllowed";

/** With `mayEvolve` it is enough that one of its evolutions keeps the run's rules. */
export const isAllowedByChallenges = (species: CritterSpecies, look: BestiaryAttrProps, mayEvolve: boolean): boolean =>
  !ask("isBarredFromStart", { species, look, mayEvolve });

export function getQorvaSlotRejection(species: CritterSpecies, position: number): string | null {
  const say = (reason: string): string => t(`starterSelectUiHandler:${reason}`, { name: species.name });
  const isSupporter = speciesIsQorvaJiemingRole(species);
  const isRestricted = isQorvaRestrictedTierSpecies(species);
  if (isRestricted && !isJiemingSpecies(species.getRootSpeciesId())) {
    return t("constellations/hud:refusals.restricted", { name: species.name });
  }
  if (position === QORVA_SUPPORT_POSITION) {
    return isRestricted && !isSupporter ? say("supporterLocked") : null;
  }
  return isSupporter ? say("supporterOnly") : isRestricted ? say("notForBattle") : null;
}

const isSameCritterRun = (): boolean => globalScene.gameMode.hasChallenge(ChallengeId.SAME_CRITTER);

/** Those who are chosen for a run or a preset team, and the rules on who else may join them. */
export class StarterParty {
  members: StarterChoice[] = [];
  readonly isEryouTeam: boolean;

  constructor(isEryouTeam = false) {
    this.isEryouTeam = isEryouTeam;
  }

  get species(): CritterSpecies[] {
    return this.members.map(({ species }) => species);
  }

  get currency(): Currency {
    return this.isEryouTeam ? "level" : globalScene.gameMode.earnsPt ? "uses" : "points";
  }

  get value(): number {
    return this.members.reduce((sum, { species }) => sum + valueOf(species), 0);
  }

  getValueLimit(): number {
    if (this.isEryouTeam) {
      return NO_LIMIT;
    }
    return ask("starterPoints", {}, globalScene.gameMode.starterPoints ?? 10);
  }

  /** -1 for a species that is no member. */
  indexOf(species: CritterSpecies): number {
    return this.members.findIndex((member) => member.species === species);
  }

  /** The place of a member's icon in the column. */
  slotOf(index: number): number {
    return this.isEryouTeam ? eryouTeamIconIndex(this.species, index) : index;
  }

  /** One member has to keep the run's rules as it is; the others may grow into them. */
  isValid(): boolean {
    return this.members.some((member) => isAllowedByChallenges(member.species, member, false));
  }

  /** Whoever takes the first place fights. */
  hasFighter(): boolean {
    return !globalScene.gameMode.fightsInSquads || this.species.some((species) => !getQorvaSlotRejection(species, 0));
  }

  getObstacle(species: CritterSpecies, look: BestiaryAttrProps): Obstacle | null {
    if (this.members.length >= globalScene.getPartyMaxSize()) {
      return "partyFull";
    }
    if (this.value + valueOf(species) > this.getValueLimit()) {
      return "tooCostly";
    }
    if (this.currency === "uses" && getRemainingUses(species) === 0) {
      return "usedUp";
    }
    return this.isEryouTeam || isAllowedByChallenges(species, look, this.isValid()) ? null : "notAllowed";
  }

  /** What the mode has to say against a species, in words for the player. */
  getRejection(species: CritterSpecies, formIndex = 0): string | null {
    if (this.isEryouTeam) {
      return eryouAddRejection(this.species, species, formIndex);
    }
    if (this.currency === "uses" && getRemainingUses(species) === 0) {
      return t("starterSelectUiHandler:noUsesLeft", { name: species.name });
    }
    if (isSameCritterRun() && this.members.some((member) => member.species !== species)) {
      return t("starterSelectUiHandler:sameCritterOnly");
    }
    return globalScene.gameMode.fightsInSquads ? getQorvaSlotRejection(species, this.members.length) : null;
  }

  add(choice: StarterChoice): void {
    const copies = isSameCritterRun() && this.members.length === 0 ? PARTY_SLOTS : 1;
    const position = this.isEryouTeam ? eryouInsertIndex(this.species, choice.species) : this.members.length;
    this.members.splice(position, 0, ...Array.from({ length: copies }, () => choice));
  }

  /** Members follow what is set for their species. */
  update(choice: StarterChoice): void {
    this.members = this.members.map((member) => (member.species === choice.species ? choice : member));
  }

  toRecords(preferences: StarterPreferences, mirevaxSpecies: CritterSpecies[]): StarterRecord[] {
    const { starterData } = globalScene.gameData;
    return this.members.map((member) => {
      const { species, abilityIndex, nature, lucaraType, moveset } = member;
      return {
        species,
        bestiaryAttr: toBestiaryAttr(member),
        abilityIndex,
        passive: starterData[species.speciesId]!.passiveAttr === (PassiveAttr.UNLOCKED | PassiveAttr.ENABLED),
        nature,
        lucaraType,
        // A squad may take a species that was never caught, for which no moves are chosen.
        moveset: moveset.length > 0 ? [...moveset] : undefined,
        mirevax: mirevaxSpecies.includes(species),
        nickname: preferences[species.speciesId]?.nickname,
      };
    });
  }
}
