import type { EryouRun } from "../../src/run/eryou-run";
import Phaser from "phaser";
import { isJiemingSpecies, JIEMING_SPECIES } from "../../src/constellations/jieming/supporter";
import { EryouDungeonKind, RevelationRarity, RevelationSlot } from "../../src/core/enums/eryou";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { getStarterSpeciesIds } from "../../src/data/starters/starter-costs";
import { DUNGEON_KINDS, hasAttribute } from "../../src/eryou/dungeons/kinds";
import { isRestrictedSpecies } from "../../src/eryou/dungeons/species";
import { REVELATION_SLOTS } from "../../src/eryou/revelations/card";
import { assignRevelation } from "../../src/eryou/revelations/equip";
import * as rolls from "../../src/eryou/revelations/rolls";
import { REVELATION_ATTR_GROUPS, REVELATION_SET_KEYS } from "../../src/eryou/revelations/sets";
import { storeRevelationCard } from "../../src/eryou/revelations/warehouse";
import { eryouHeldItemPoolForTierLevel, eryouHeldTierKeys } from "../../src/eryou/rewards/held-pools";
import { FIRST_TEAM_LINES } from "../../src/eryou/roster/first-team";
import { allMaterialTypes } from "../../src/eryou/roster/materials";
import { getOrCreateProgress } from "../../src/eryou/roster/progress";
import type { EryouData } from "../../src/eryou/save/eryou-data";
import type { SpeciesId } from "../../src/core/enums/species-id";
import type { GameData } from "../../src/save/game-data";

type Random = Phaser.Math.RandomDataGenerator;

/**
 * Gives the account a fully grown team with cards, items and perhaps a supporter, and answers any run of this kind for
 * it. Where lines have lit nodes, the team is made of them.
 */
export function prepareEryouRun(gameData: GameData, kind: EryouRun["kind"], seed: string): EryouRun {
  const data = gameData.getEryouData();
  const random = new Phaser.Math.RandomDataGenerator([seed]);
  const lines = getFreeLines();
  const { constellations } = gameData.initPtSoudacheData();
  const lit = lines.filter((root) => constellations[root]);
  data.presetTeam = random.shuffle(lit.length > 0 ? lit : lines).slice(0, random.pick([1, 3, 4, 4, 4, 4]));
  data.presetTeam.forEach((root) => grow(data, root, random));
  if (random.frac() < 0.5 || lit.length > 0) {
    const supporter = random.pick(JIEMING_SPECIES);
    constellations[supporter] ??= random.between(1, 6);
    data.presetTeam.push(supporter);
    grow(data, supporter, random);
  }
  if (kind === "abyss") {
    return { kind, level: random.between(1, 11) };
  }
  const dungeonType = random.pick([...DUNGEON_KINDS]);
  const types =
    dungeonType === EryouDungeonKind.MATERIAL ? allMaterialTypes() : REVELATION_ATTR_GROUPS.map(([first]) => first!);
  const attribute = hasAttribute(dungeonType) ? random.pick(types) : undefined;
  return { kind, level: random.between(1, 7), dungeonType, attribute };
}

/** What the guide tells a new player: four of the lines that it names, untrained, in the dungeon that pays PT. */
export function prepareFirstEryouRun(gameData: GameData, seed: string): EryouRun {
  const random = new Phaser.Math.RandomDataGenerator([seed]);
  gameData.getEryouData().presetTeam = random.shuffle([...FIRST_TEAM_LINES]).slice(0, 4);
  return { kind: "dungeon", level: 1, dungeonType: EryouDungeonKind.PT };
}

/** The lines that may fight. */
function getFreeLines(): SpeciesId[] {
  return getStarterSpeciesIds().filter((id) => {
    const species = getCritterSpecies(id)!;
    return species.getRootSpeciesId() === id && !isRestrictedSpecies(species) && !isJiemingSpecies(id);
  });
}

function grow(data: EryouData, root: SpeciesId, random: Random): void {
  const progress = Object.assign(getOrCreateProgress(data, root), { level: 100, breakthroughs: 7 });
  for (let next; (next = critterEvolutions[progress.selectedForm]?.[0]);) {
    progress.unlockedForms.push((progress.selectedForm = next.speciesId));
  }
  const { id } = random.pick(eryouHeldItemPoolForTierLevel(random.pick(eryouHeldTierKeys.slice(1))));
  data.heldItems[id] = 4;
  data.heldItemAssignments[root] = id;

  const set = random.pick([...REVELATION_SET_KEYS]);
  for (const slot of REVELATION_SLOTS) {
    const [rarity, uid] = [RevelationRarity.GOLD, data.revelationNextUid];
    const card =
      slot === RevelationSlot.SPACE
        ? rolls.rollSpaceRevelationCard(rolls.rollRevelationSpaceKind(), rarity, uid)
        : typeof set === "string"
          ? rolls.createSpecialRevelationCard(set, slot, rarity, uid)
          : rolls.rollRevelationCard(slot, rarity, uid, set);
    storeRevelationCard(data, { ...card, level: 25 });
    assignRevelation(data, root, slot, uid);
  }
}
