import { readySeriesCommand } from "../../../constellations/commands";
import { getJiemingButtonState, isSkillCooling } from "../../../constellations/jieming/cooldowns";
import { Button } from "../../../core/enums/button";
import { Command } from "../../../core/enums/command";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { getSuperBackpackManager } from "../../../talents/backpack";
import type { SquadSide } from "../squad/squad-view";

const { FIGHT, BALL, CRITTER, RUN, LUCARA, BACKPACK, CALLING_CARD, JIEMING, WISH, ALL_OUT, SWEET } = Command;

/** What a creature can be told beyond the four commands that are always there. */
export interface CommandOffer {
  canCallingCard: boolean;
  canWish: boolean;
  canAllOut: boolean;
  canSweet: boolean;
  hasJieming: boolean;
  canLucara: boolean;
  hasBackpack: boolean;
}

export function getCommandOffer(fieldIndex: number): CommandOffer {
  const critter = globalScene.getPlayerField()[fieldIndex];
  const hasJieming = getJiemingButtonState().visible;
  return {
    canLucara: canLucara(fieldIndex),
    hasBackpack: getSuperBackpackManager().isActivated(),
    hasJieming,
    canCallingCard: !!readySeriesCommand(CALLING_CARD, critter),
    canWish: !!readySeriesCommand(WISH, critter),
    canAllOut: isSkillCooling() && !!readySeriesCommand(ALL_OUT, critter),
    canSweet: !!readySeriesCommand(SWEET, critter),
  };
}

/** Once a biome, and not for creatures whose form has changed already. */
function canLucara(fieldIndex: number): boolean {
  const critter = globalScene.getPlayerField()[fieldIndex];
  if (!critter || globalScene.getModifiers("LucaralizeAccessModifier").length === 0) {
    return false;
  }
  const isChanged = critter.isMega() || critter.isMax() || critter.hasSpecies(SpeciesId.LUMNAR, "ultra");
  const isPlanned = fieldIndex > 0 && globalScene.currentBattle!.preTurnCommands[0]?.command === LUCARA;
  return !isChanged && !isPlanned && globalScene.arena.playerLucarasUsed === 0;
}

/** In the order of a squad's list. */
const COMMANDS: [id: Command, text: string, condition?: keyof CommandOffer][] = [
  [FIGHT, "fight"],
  [BALL, "ball"],
  [CRITTER, "party"],
  [RUN, "run"],
  [LUCARA, "lucara", "canLucara"],
  [BACKPACK, "backpack", "hasBackpack"],
  [CALLING_CARD, "callingCard", "canCallingCard"],
  [WISH, "wish", "canWish"],
  [ALL_OUT, "allOut", "canAllOut"],
  [SWEET, "sweet", "canSweet"],
  [JIEMING, "jieming", "hasJieming"],
];

/** Nothing is caught in an Eryou run and nobody runs away: the two commands show a side's status. */
export const ERYOU_STATUS_COMMANDS: Partial<Record<Command, SquadSide>> = {
  [BALL]: "player",
  [RUN]: "enemy",
};

export function isOffered(command: Command, offer: CommandOffer): boolean {
  const condition = COMMANDS.find(([id]) => id === command)?.[2];
  return !condition || offer[condition];
}

export function listSquadCommands(offer: CommandOffer, hasSquadHud: boolean): { id: Command; label: string }[] {
  return COMMANDS.filter(([id]) => isOffered(id, offer)).map(([id, text]) => {
    const side = hasSquadHud && ERYOU_STATUS_COMMANDS[id];
    return { id, label: t(side ? `constellations/hud:views.${side}` : `constellations/hud:commands.${text}`) };
  });
}

/** They share one place, where the first that can be used is shown. */
export const MECHANICS = [CALLING_CARD, WISH, ALL_OUT, SWEET] as const;
export type Mechanic = (typeof MECHANICS)[number];

export function isEmblemShown(mechanic: Mechanic, offer: CommandOffer, hasSquadHud: boolean): boolean {
  // The wish has a ring of its own there.
  return hasSquadHud && mechanic === WISH ? offer.canWish : MECHANICS.find((id) => isOffered(id, offer)) === mechanic;
}

/** By direction and command, where the cursor goes: to the first that is offered. */
const NEIGHBOURS: Partial<Record<Button, Partial<Record<Command, Command[]>>>> = {
  [Button.UP]: { [CRITTER]: [FIGHT], [RUN]: [BALL], [LUCARA]: [FIGHT] },
  [Button.DOWN]: { [FIGHT]: [CRITTER], [BALL]: [RUN], [LUCARA]: [CRITTER] },
  [Button.LEFT]: {
    [BALL]: [FIGHT],
    [RUN]: [CRITTER],
    [FIGHT]: [LUCARA, BACKPACK],
    [CRITTER]: [LUCARA],
    [LUCARA]: [BACKPACK],
    [BACKPACK]: [JIEMING],
  },
  [Button.RIGHT]: { [FIGHT]: [BALL], [CRITTER]: [RUN], [LUCARA]: [FIGHT], [BACKPACK]: [LUCARA, FIGHT] },
};

/** The emblem and the supporter's button stand above the four words. */
function resolveMechanicButtonNav(cursor: Command, button: Button, offer: CommandOffer): Command | undefined {
  const firstOf = (...commands: Command[]): Command | undefined => commands.find((id) => isOffered(id, offer));
  if (cursor === FIGHT || cursor === BALL) {
    return button === Button.UP ? firstOf(...MECHANICS, JIEMING) : undefined;
  }
  const ways: Partial<Record<Button, Command[]>> =
    cursor === JIEMING
      ? { [Button.DOWN]: [FIGHT], [Button.RIGHT]: [...MECHANICS, FIGHT] }
      : { [Button.DOWN]: [FIGHT], [Button.LEFT]: [JIEMING, FIGHT], [Button.RIGHT]: [FIGHT] };
  return cursor === JIEMING || MECHANICS.includes(cursor as Mechanic) ? firstOf(...(ways[button] ?? [])) : undefined;
}

export function getNeighbour(cursor: Command, button: Button, offer: CommandOffer): Command | undefined {
  return (
    resolveMechanicButtonNav(cursor, button, offer) ??
    NEIGHBOURS[button]?.[cursor]?.find((command) => isOffered(command, offer))
  );
}
