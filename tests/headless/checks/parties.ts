import type { BattleScene } from "../../../src/battle/battle-scene";
import { MoveId } from "../../../src/core/enums/move-id";
import type { Critter } from "../../../src/field/critter";
import { modifierClasses } from "../../../src/items/modifier";
import type { Complaint } from "./inspector";

const MOST_FRIENDSHIP = 255;

/** What no turn may leave of the creatures, their items and the money. */
export function inspectParties(scene: BattleScene): Complaint[] {
  const { party, money } = scene;
  const enemies = scene.getEnemyParty();
  const members = party.filter(({ customCritterData }) => !customCritterData.isGuest).length;
  return [
    members > scene.getPartyMaxSize() && `the party has ${members} members`,
    !(Number.isInteger(money) && money >= 0) && `there are ${money} in the purse`,
    ...[party, enemies].flatMap((side) => [...side.flatMap(inspectCritter), findTwins(side)]),
    ...inspectItems(scene, true),
    ...inspectItems(scene, false),
  ];
}

function inspectCritter(critter: Critter): Complaint[] {
  const { name, hp, level, exp, levelExp, friendship, moveset } = critter;
  return [
    !(Number.isInteger(hp) && hp >= 0 && hp <= critter.getMaxHp()) && `${name} has ${hp} of ${critter.getMaxHp()} HP`,
    !(Number.isInteger(level) && level >= 1) && `${name} is on level ${level}`,
    !(exp >= 0 && levelExp >= 0) && `${name} has ${exp} experience, ${levelExp} of them on this level`,
    !(friendship >= 0 && friendship <= MOST_FRIENDSHIP) && `${name}'s friendship is ${friendship}`,
    ...moveset.map(
      (slot) =>
        slot &&
        // Some never run out.
        slot.getMovePp() > 0 &&
        !(slot.ppUsed >= 0 && slot.ppUsed <= slot.getMovePp()) &&
        `${name} has used ${slot.ppUsed} of ${slot.getMovePp()} PP of ${MoveId[slot.moveId]}`,
    ),
  ];
}

function findTwins(side: readonly Critter[]): Complaint {
  const twin = side.find(({ id }, i) => side.findIndex((other) => other.id === id) !== i);
  return twin && `${twin.name} has the id of another member`;
}

function inspectItems(scene: BattleScene, isPlayer: boolean): Complaint[] {
  const side: readonly Critter[] = isPlayer ? scene.party : scene.getEnemyParty();
  return (isPlayer ? scene.modifiers : scene.enemyModifiers).flatMap((item) => [
    !(item.stackCount >= 1) && `a stack of ${item.stackCount} ${item.type.name}`,
    // What the fallen have dropped lies on the field until the battle is over.
    modifierClasses.is(item, "CritterHeldItemModifier") &&
      item.critterId !== 0 &&
      !side.some(({ id }) => id === item.critterId) &&
      `${isPlayer ? "the player" : "the enemy"} has ${item.type.name}, and nobody holds it`,
  ]);
}
