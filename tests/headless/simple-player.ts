import Phaser from "phaser";
import type { BattleScene } from "../../src/battle/battle-scene";
import { canFight, hasPlace } from "../../src/battle/line-up";
import type { CommandPhase } from "../../src/battle/phases/commands/command-phase";
import { isSkillReady } from "../../src/constellations/jieming/cooldowns";
import {
  getActiveJiemingSkills,
  getJiemingCritter,
  speciesIsQorvaJiemingRole,
} from "../../src/constellations/jieming/supporter";
import { constellationLevel } from "../../src/constellations/nodes";
import { BattleType } from "../../src/core/enums/battle";
import { Button } from "../../src/core/enums/button";
import { Command } from "../../src/core/enums/command";
import { PartyUiMode } from "../../src/core/enums/menus";
import { MoveResult } from "../../src/core/enums/move";
import { ChallengeId } from "../../src/core/enums/run";
import { UiMode } from "../../src/core/enums/ui-mode";
import { type Phase, phases } from "../../src/core/phase";
import type { Critter } from "../../src/field/critter";
import { mayFight } from "../../src/field/critter/life/shapes";
import type { EnemyCritter } from "../../src/field/enemy-critter";
import type { PlayerCritter } from "../../src/field/player-critter";
import { allMoves } from "../../src/moves/all-moves";
import { getSuperBackpackManager } from "../../src/talents/backpack";
import type { TalentShopUiHandler } from "../../src/talents/screens/talent-shop-ui-handler";
import { getCommandOffer, isOffered, MECHANICS } from "../../src/ui/battle/command/offer";
import type { PartyUiHandler } from "../../src/ui/battle/party/party-ui-handler";
import type { MysteryEncounterUiHandler } from "../../src/ui/encounters/mystery-encounter-ui-handler";
import type { OptionSelectItem } from "../../src/ui/options/option-select-item";
import type { ModifierSelectUiHandler } from "../../src/ui/rewards/modifier-select-ui-handler";
import { RewardRow } from "../../src/ui/rewards/reward-rows";
import type { GameChallengesUiHandler } from "../../src/ui/run/challenges-ui-handler";
import type { StarterSelectUiHandler } from "../../src/ui/run/starters/starter-select-ui-handler";
import type { UiHandler } from "../../src/ui/ui-handler";
import { best, findUse, getExpectedShare, getMoveToForget, getPromise, getProspects, type Use } from "./judgement";

/** What screens have in common: some take no press yet, some wait for one to read on, and lists have rows. */
interface Screen {
  blockInput?: boolean;
  pendingPrompt?: boolean;
  awaitingActionInput?: boolean;
  config?: { options: OptionSelectItem[] } | null;
}

const [YES, NO] = [0, 1];
/** So rarely is a choice made without thinking. */
const ODD_ONE_IN = 40;
const REMEDIES = new Set<string | undefined>(["potion", "revive", "ether"]);
const WORTH_BUYING = 2;
const MOST_PURCHASES = 12;
const FIRST_RETREAT = 19;

/** Plays a run with the buttons, as somebody would who has common sense and has read no guide. */
export class SimplePlayer {
  readonly #scene: BattleScene;
  readonly #modeName: string;
  readonly #wishes: string[];
  #seed = "";
  #random = new Phaser.Math.RandomDataGenerator();
  #phase: Phase | null = null;
  /** How often each phase has begun since the seed was given. */
  #phases = new Map<string, number>();
  /** Of commands or purchases in this phase. */
  #tries = 0;
  /** What was decided on one screen and is asked on the next. */
  #target?: Critter;
  #use?: Use;
  /** Chosen in an encounter, however often it has to be pressed. */
  #option?: number;

  constructor(scene: BattleScene, modeName: string, wishes: string[] = []) {
    this.#wishes = wishes;
    this.#scene = scene;
    this.#modeName = modeName;
  }

  /** What is chosen from now on depends on the seed and on who asks, not on what was asked before. */
  sow(seed: string): void {
    this.#seed = seed;
    this.#phase = null;
    this.#phases.clear();
  }

  #listenTo(phase: Phase): void {
    const { phaseName } = phase;
    const count = (this.#phases.get(phaseName) ?? 0) + 1;
    this.#phases.set(phaseName, count);
    this.#phase = phase;
    this.#tries = 0;
    this.#option = undefined;
    this.#random = new Phaser.Math.RandomDataGenerator([`${this.#seed} ${phaseName} ${count}`]);
  }

  /** Answers whatever the game waits for. */
  act(): void {
    const { ui } = this.#scene;
    if (!ui || ui.overlayActive) {
      return;
    }
    const screen = ui.getHandler() as Screen;
    if (screen.blockInput || screen.pendingPrompt) {
      return;
    }
    if (screen.awaitingActionInput) {
      this.#press(Button.ACTION);
      return;
    }
    if (this.#scene.currentPhase !== this.#phase) {
      this.#listenTo(this.#scene.currentPhase!);
    }
    switch (ui.getMode()) {
      case UiMode.TITLE:
        // To go on with a run stands above beginning a new one.
        this.#choose(0);
        break;
      case UiMode.OPTION_SELECT: {
        if (phases.is(this.#scene.currentPhase, "SelectStarterPhase")) {
          // A starter's menu begins with its place in the party.
          this.#choose(0);
          break;
        }
        if (phases.is(this.#scene.currentPhase, "PtSoudacheShopPhase")) {
          this.#shopForPtRun(screen.config!.options);
          break;
        }
        const mode = screen.config?.options.findIndex(({ label }) => label === this.#modeName) ?? -1;
        if (mode === -1 && phases.is(this.#scene.currentPhase, "TitlePhase")) {
          throw new Error(`the title offers no mode "${this.#modeName}"`);
        }
        if (phases.is(this.#scene.currentPhase, "MysteryEncounterPhase")) {
          // Who hasn't moved yet may still be hurrying through the texts: then only the way back is open.
          this.#press(Button.DOWN);
        }
        this.#choose(mode === -1 ? this.#draw(screen.config?.options.filter(({ skip }) => !skip).length || 1) : mode);
        break;
      }
      case UiMode.CHALLENGE_SELECT:
        this.#chooseChallenge(ui.getHandler());
        break;
      case UiMode.PT_SOUDACHE_START:
        this.#preparePtRun();
        break;
      case UiMode.STARTER_SELECT:
        this.#chooseStarter(ui.getHandler());
        break;
      case UiMode.CONFIRM:
        // An answered question keeps its mode while what follows is fetched.
        if (screen.config) {
          // Who hasn't moved yet may still be hurrying through the texts, and would change its mind meanwhile.
          this.#press(Button.DOWN);
          this.#choose(this.#confirm(screen.config.options.length));
        }
        break;
      case UiMode.COMMAND:
        this.#choose(this.#command());
        break;
      case UiMode.FIGHT:
        // A game at a fair opens the moves behind its texts, and who hasn't moved yet may still be hurrying through them.
        this.#press(Button.DOWN);
        this.#choose(this.#chooseMove());
        break;
      case UiMode.JIEMING:
        this.#chooseSkill();
        break;
      case UiMode.TARGET_SELECT:
        this.#aim(ui.getHandler());
        break;
      case UiMode.BALL:
        // Who hasn't moved yet may still be hurrying through the texts. The row behind the last kind leads back.
        this.#press(Button.DOWN);
        this.#choose(
          this.#tries++ === 1 && this.#balls.some(Boolean) ? this.#balls.findLastIndex(Boolean) : this.#balls.length,
        );
        break;
      case UiMode.MODIFIER_SELECT:
        this.#chooseItem(screen as unknown as ModifierSelectUiHandler);
        break;
      case UiMode.MYSTERY_ENCOUNTER:
        this.#chooseOption(ui.getHandler());
        break;
      case UiMode.TALENT_SHOP:
        this.#chooseTalent(ui.getHandler());
        break;
      case UiMode.ERYOU_REWARD:
      case UiMode.EGG_HATCH_SUMMARY:
        this.#press(Button.CANCEL);
        break;
      case UiMode.SUPER_BACKPACK:
        // Any one item, and then back to the fight.
        ui.setCursor(this.#draw(Math.max(getSuperBackpackManager().getItemCount(), 1)));
        this.#press(this.#tries++ === 1 ? Button.ACTION : Button.CANCEL);
        break;
      case UiMode.PARTY:
        this.#option = undefined;
        this.#chooseMember(screen as unknown as PartyUiHandler);
        break;
      case UiMode.SUMMARY: {
        const phase = this.#scene.currentPhase;
        if (phases.is(phase, "LearnMovePhase")) {
          // Who hasn't moved yet may still be hurrying through the texts.
          this.#press(Button.DOWN);
          this.#choose(getMoveToForget(phase.critter, allMoves[phase.moveId]!));
        } else {
          this.#press(Button.CANCEL);
        }
        break;
      }
      default:
        this.#press(Button.ACTION);
    }
  }

  /** Those that were wished for, or else any one; chosen anew where they allowed no starter. */
  #chooseChallenge(screen: GameChallengesUiHandler): void {
    const { challenges } = this.#scene.gameMode;
    if (this.#tries++ === 0) {
      const wishes = new Map(this.#wishes.map((wish) => wish.toUpperCase().split("=") as [string, string | undefined]));
      const wished = challenges.filter(({ id }) => wishes.has(ChallengeId[id]));
      const count = wishes.has("SEVERAL") ? 1 + this.#draw(4) : 1;
      const any = new Set(Array.from({ length: count }, () => this.#random.pick(challenges)));
      challenges.forEach((challenge) => (challenge.value = 0));
      for (const challenge of wished.length > 0 ? wished : any) {
        for (let rows = challenges.length; rows > 0 && screen.getActiveChallenge() !== challenge; rows--) {
          this.#press(Button.DOWN);
        }
        const value = Number(wishes.get(ChallengeId[challenge.id]) ?? 1 + this.#draw(challenge.maxValue));
        for (let steps = value; steps > 0; steps--) {
          this.#press(Button.RIGHT);
        }
      }
    }
    this.#press(Button.ACTION);
  }

  /** The options that were wished for, one visit to the shop, and off. */
  #preparePtRun(): void {
    const [NO_RETREAT, TALENTS, SHOP, START] = [1, 2, 3, 4];
    if (this.#scene.run.ptStart.ptSoudachePendingNoRetreatMode !== this.#wishes.includes("no-retreat")) {
      this.#choose(NO_RETREAT);
    } else if (this.#scene.run.ptStart.ptSoudachePendingTalentMode !== this.#wishes.includes("talents")) {
      this.#choose(TALENTS);
    } else {
      this.#choose(this.#phases.has("PtSoudacheShopPhase") ? START : SHOP);
    }
  }

  /** Anything, until a third of the savings is gone. */
  #shopForPtRun(rows: OptionSelectItem[]): void {
    if (this.#scene.run.ptStart.ptSoudachePendingSpent < this.#scene.gameData.pt / 3) {
      this.#choose(this.#draw(rows.filter(({ skip }) => !skip).length));
    } else {
      this.#press(Button.CANCEL);
    }
  }

  /** Any three that the points allow, or a squad; of the lines with lit nodes, while there are such. */
  #chooseStarter(screen: StarterSelectUiHandler): void {
    const { gameMode, gameData } = this.#scene;
    const { party } = screen;
    const allowed = screen.getCandidates().filter((species) => !party.getRejection(species));
    const lit = allowed.filter(({ speciesId }) => constellationLevel(gameData.ptSoudacheData, speciesId) > 0);
    const size = gameMode.isQorva ? 4 : 3;
    const supporters = lit.filter(speciesIsQorvaJiemingRole);
    const candidates = party.members.length < size ? (lit.length > 0 ? lit : allowed) : supporters;
    if (candidates.length > 0 && party.members.length <= size) {
      this.#choose(screen.grid.species.indexOf(this.#random.pick(candidates)));
    } else {
      this.#press(party.members.length > 0 ? Button.SUBMIT : Button.CANCEL);
    }
  }

  /** Any that can be chosen, after a rare look at the party. */
  #chooseOption(screen: MysteryEncounterUiHandler): void {
    const phase = this.#scene.currentPhase;
    if (phases.is(phase, "MysteryEncounterPhase") && !phase.isDecided) {
      // Who hasn't moved yet may still be hurrying through the texts.
      this.#press(Button.DOWN);
      const open = [...screen.encounterOptions.keys()].filter((option) => !screen.isDisabled(option));
      this.#option ??= this.#isOdd() ? screen.viewPartyIndex : this.#random.pick(open);
      this.#choose(this.#option);
    }
  }

  /** The lead makes way for somebody much better, the newly caught replaces somebody worse, and lessons are heard out. */
  #confirm(rows: number): number {
    const phase = this.#scene.currentPhase;
    if (phases.is(phase, "CheckSwitchPhase")) {
      return this.#hasBetterThan(this.#scene.getPlayerField()[0]!, 1.5) ? YES : NO;
    }
    if (phases.is(phase, "AttemptCapturePhase")) {
      // Above the two answers may stand the summary.
      return this.#isOdd() ? this.#draw(rows) : rows - 2 + (this.#isWanted(phase.getCritter()!) ? YES : NO);
    }
    if (phase?.phaseName === "PtSoudacheRetreatPhase") {
      return this.#wishes.includes("retreat") && this.#scene.currentBattle!.waveIndex > FIRST_RETREAT ? YES : NO;
    }
    // What an encounter asks has no right answer.
    return this.#isOdd() || phase?.phaseName.includes("MysteryEncounter") ? this.#draw(rows) : YES;
  }

  #command(): Command {
    // A ball is not aimed by the last move's target, which a player who has loaded the wave never knew.
    this.#target = undefined;
    // Whatever else was tried has been refused.
    if (this.#tries++ > 0) {
      return Command.FIGHT;
    }
    if (this.#isOdd()) {
      return this.#random.pick([Command.BALL, Command.CRITTER, Command.RUN]);
    }
    const offer = getCommandOffer((this.#scene.currentPhase as CommandPhase).getFieldIndex());
    const gifts = [
      ...MECHANICS.filter((id) => isOffered(id, offer)),
      ...(this.#skills.length > 0 ? [Command.JIEMING] : []),
    ];
    if (gifts.length > 0 && this.#draw(3) > 0) {
      return this.#random.pick(gifts);
    }
    if (getSuperBackpackManager().getItemCount() > 0 && this.#draw(2) === 0) {
      return Command.BACKPACK;
    }
    if (this.#wantsToCatch()) {
      return Command.BALL;
    }
    return this.#draw(2) === 0 && this.#hasBetterThan(this.#actor, 6) ? Command.CRITTER : Command.FIGHT;
  }

  get #actor(): PlayerCritter {
    return (this.#scene.currentPhase as CommandPhase).getCritter();
  }

  /** The rows of the supporter's skills that can be used. */
  get #skills(): number[] {
    const user = getJiemingCritter();
    return getActiveJiemingSkills().flatMap((skill, row) =>
      user && isSkillReady(user, skill) && !skill.unavailableReason?.(user) ? row : [],
    );
  }

  get #enemies(): EnemyCritter[] {
    return this.#scene.getEnemyField().filter((enemy) => !enemy.isFainted());
  }

  /** Those whom the party screen shows: not a guest beyond the last place. */
  get #members(): PlayerCritter[] {
    return this.#scene.getPlayerParty().slice(0, this.#scene.getPartyMaxSize());
  }

  get #reserves(): PlayerCritter[] {
    return this.#members.filter((member) => canFight(member) && !hasPlace(member));
  }

  get #balls(): number[] {
    return Object.values(this.#scene.snareballCounts);
  }

  #hasBetterThan(critter: Critter, factor: number): boolean {
    const bar = factor * getProspects(critter, this.#enemies);
    return this.#reserves.some((member) => getProspects(member, this.#enemies) > bar);
  }

  #isWanted(enemy: Critter): boolean {
    const party = this.#scene.getPlayerParty();
    const isBetter = (): boolean =>
      party.length < this.#scene.getPartyMaxSize() ||
      party.some((member) => getPromise(member) * 1.2 < getPromise(enemy));
    return this.#collects || (mayFight(enemy.species) && isBetter());
  }

  /** Catches whatever can be caught, and lets anybody go for it. */
  get #collects(): boolean {
    return this.#wishes.includes("balls");
  }

  /** Once it is weak, or when the next blow would be its last. */
  #wantsToCatch(): boolean {
    const [enemy, other] = this.#enemies;
    const { currentBattle, gameMode } = this.#scene;
    if (this.#collects) {
      return !!enemy && (!other || !!gameMode.isQorva) && this.#draw(2) === 0;
    }
    const isWild = currentBattle!.battleType === BattleType.WILD;
    if (!isWild || !enemy || other || enemy.bossSegmentIndex > 0 || !this.#balls.some(Boolean)) {
      return false;
    }
    const actor = this.#actor;
    const wouldFall = actor.getMoveset().some((slot) => getExpectedShare(actor, slot!.getMove(), enemy) > 0.9);
    return this.#isWanted(enemy) && actor.getHpRatio() > 0.3 && (enemy.getHpRatio() < 0.5 || wouldFall);
  }

  /** Mostly what hits hardest, and whom. */
  #chooseMove(): number {
    const user = this.#actor;
    const slots = user.getMoveset();
    const attacks = slots.flatMap((slot, row) =>
      slot!.isUsable(user)
        ? this.#enemies.map((target) => ({ row, target, share: getExpectedShare(user, slot!.getMove(), target) }))
        : [],
    );
    // What has just failed would fail again.
    const [last] = user.getLastXMoves(1);
    const failed = last?.result === MoveResult.FAIL ? last.move : undefined;
    const attack = best(attacks, ({ row, share }) => (slots[row]!.moveId === failed ? -1 : share));
    this.#target = attack?.target;
    return !attack || attack.share === 0 || this.#draw(12) === 0 ? this.#draw(slots.length) : attack.row;
  }

  /** Any that is ready, for whoever comes first or second. */
  #chooseSkill(): void {
    this.#target = undefined;
    if (this.#isOdd()) {
      this.#press(Button.CANCEL);
    } else {
      this.#choose(this.#random.pick(this.#skills));
    }
  }

  /** The screen remembers whom it pointed at. */
  #aim(screen: UiHandler): void {
    if (this.#isOdd()) {
      this.#press(Button.CANCEL);
      return;
    }
    this.#press(Button.UP);
    const others = this.#enemies.length - 1;
    const target = this.#target?.getBattlerIndex();
    for (let steps = target === undefined ? this.#draw(others + 1) : others; steps > 0; steps--) {
      if (screen.getCursor() !== target) {
        this.#press(Button.RIGHT);
      }
    }
    this.#press(Button.ACTION);
  }

  /** First the shop for whoever needs it, as the reward ends the choosing. */
  #chooseItem(screen: ModifierSelectUiHandler): void {
    if (!screen.isReady || screen.rowCursor === RewardRow.BUTTONS) {
      return;
    }
    // Who hasn't moved yet may still be hurrying through the texts.
    this.#press(Button.UP);
    this.#press(Button.DOWN);
    const party = this.#members;
    const balls = this.#balls.reduce((sum, count) => sum + count);
    const offersOf = (items: ModifierSelectUiHandler["options"], row: number) =>
      items.flatMap(({ option }, cursor) =>
        option ? [{ ...findUse(option.type, party, balls), option, row, cursor }] : [],
      );
    const reward = best(
      offersOf(screen.options, RewardRow.REWARDS),
      ({ worth }) => worth && worth + this.#random.frac(),
    );
    const wares = screen.shopOptionsRows
      .toReversed()
      .flatMap((shelf, i) => offersOf(shelf, RewardRow.SHOP + i))
      .filter(({ option: { type, cost }, member, worth }) => {
        const isFree = member === reward?.member && type.group === reward?.option.type.group;
        return REMEDIES.has(type.group) && worth >= WORTH_BUYING && cost <= this.#scene.money && !isFree;
      });
    const ware = this.#tries++ < MOST_PURCHASES && best(wares, ({ worth, option }) => worth / option.cost);
    const choice = ware || reward;
    if (choice?.worth === 0) {
      this.#press(Button.CANCEL);
      return;
    }
    this.#use = choice;
    screen.setRowCursor(choice?.row ?? RewardRow.REWARDS);
    this.#choose(choice?.cursor ?? 0);
  }

  /** Any of them, now and then from a new offer. */
  #chooseTalent(screen: TalentShopUiHandler): void {
    if (!screen.isReady) {
      return;
    }
    this.#use = { member: this.#members[0], worth: 1 };
    if (screen.canRefresh() && this.#draw(3) === 0) {
      this.#press(Button.CANCEL);
    } else {
      this.#choose(this.#draw(screen.talentOptions.length));
    }
  }

  /** Now and then the player thinks better of it: a creature may be held where it is. */
  #chooseMember(screen: PartyUiHandler): void {
    const isForItem = phases.is(this.#scene.currentPhase, "SelectModifierPhase");
    if (screen.optionsMode) {
      for (let line = isForItem ? (this.#use?.line ?? 0) : 0; line > 0; line--) {
        this.#press(Button.DOWN);
      }
      this.#press(Button.ACTION);
      return;
    }
    const member = isForItem ? this.#use?.member : this.#pickMember(screen);
    const place = member ? this.#scene.getPlayerParty().indexOf(member) : -1;
    if (place === -1 || this.#isOdd()) {
      this.#press(Button.CANCEL);
    } else {
      // Who hasn't moved yet may still be hurrying through the texts, and would think of somebody else meanwhile.
      this.#press(Button.DOWN);
      this.#choose(place);
    }
  }

  #pickMember({ partyUiMode, selectFilter }: PartyUiHandler): PlayerCritter | undefined {
    const party = this.#members;
    const choices = party.filter((member) => !selectFilter(member));
    switch (partyUiMode) {
      case PartyUiMode.CHECK:
        return undefined;
      case PartyUiMode.SELECT:
        return this.#random.pick(choices);
      case PartyUiMode.RELEASE:
        return this.#collects ? this.#random.pick(choices) : best(choices, (member) => -getPromise(member));
      case PartyUiMode.MODIFIER:
      case PartyUiMode.MOVE_MODIFIER:
      case PartyUiMode.TM_MODIFIER:
      case PartyUiMode.REMEMBER_MOVE_MODIFIER:
        // Out of the backpack: tried on somebody, and put back when that is refused.
        return this.#tries++ === 2 ? this.#random.pick(party) : undefined;
      case PartyUiMode.REVIVAL_BLESSING:
        return party.find((member) => member.isFainted());
      default:
        // A switch that was refused would be refused again.
        if (phases.is(this.#scene.currentPhase, "CommandPhase") && this.#tries++ > 1) {
          return undefined;
        }
        return best(this.#reserves, (member) => (this.#isOdd() ? 0 : getProspects(member, this.#enemies)));
    }
  }

  #isOdd(): boolean {
    return this.#draw(ODD_ONE_IN) === 0;
  }

  #draw(count: number): number {
    return this.#random.between(0, count - 1);
  }

  #choose(row: number): void {
    this.#scene.ui.setCursor(row);
    this.#press(Button.ACTION);
  }

  #press(button: Button): void {
    this.#scene.ui.processInput(button);
  }
}
