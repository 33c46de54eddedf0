import Phaser from "phaser";
import type { BattleScene } from "../../src/battle/battle-scene";
import { type Phase, phases } from "../../src/battle/phase";
import type { CommandPhase } from "../../src/battle/phases/commands/command-phase";
import { BattleType } from "../../src/core/enums/battle";
import { Button } from "../../src/core/enums/button";
import { Command } from "../../src/core/enums/command";
import { PartyUiMode } from "../../src/core/enums/menus";
import { UiMode } from "../../src/core/enums/ui-mode";
import type { PlayerCritter } from "../../src/field/player-critter";
import { CritterModifierType, CritterMoveModifierType } from "../../src/items/kinds/bases";
import { FuseCritterModifierType } from "../../src/items/kinds/training";
import type { ModifierType } from "../../src/items/modifier-type";
import type { PartyUiHandler } from "../../src/ui/battle/party/party-ui-handler";
import type { OptionSelectItem } from "../../src/ui/options/option-select-item";
import type { ModifierSelectUiHandler } from "../../src/ui/run/modifier-select-ui-handler";
import { RewardRow } from "../../src/ui/run/reward-rows";

/** What screens have in common: some take no press yet, some wait for one to read on, and lists have rows. */
interface Screen {
  blockInput?: boolean;
  pendingPrompt?: boolean;
  awaitingActionInput?: boolean;
  config?: { options: OptionSelectItem[] } | null;
}

/** Plays a run with the buttons, as somebody would who has read no guide. */
export class SimplePlayer {
  readonly #scene: BattleScene;
  readonly #modeName: string;
  #seed = "";
  #random = new Phaser.Math.RandomDataGenerator();
  #phase: Phase | null = null;
  /** How often each phase has begun since the seed was given. */
  #phases = new Map<string, number>();

  constructor(scene: BattleScene, modeName: string) {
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
        const mode = screen.config?.options.findIndex(({ label }) => label === this.#modeName) ?? -1;
        this.#choose(mode === -1 ? this.#draw(screen.config?.options.length ?? 1) : mode);
        break;
      }
      case UiMode.STARTER_SELECT:
        this.#choose(this.#draw(screen.config!.options.length));
        break;
      case UiMode.CONFIRM:
        this.#choose(this.#draw(2));
        break;
      case UiMode.COMMAND:
        this.#choose(this.#command());
        break;
      case UiMode.FIGHT:
        this.#choose(this.#chooseMove());
        break;
      case UiMode.TARGET_SELECT:
        // The screen remembers whom it pointed at.
        this.#press(Button.UP);
        if (this.#draw(2) === 0) {
          this.#press(Button.RIGHT);
        }
        this.#press(Button.ACTION);
        break;
      case UiMode.BALL:
        this.#choose(this.#draw(Object.keys(this.#scene.snareballCounts).length + 1));
        break;
      case UiMode.MODIFIER_SELECT:
        this.#takeReward(screen as unknown as ModifierSelectUiHandler);
        break;
      case UiMode.PARTY:
        this.#chooseMember(screen as unknown as PartyUiHandler);
        break;
      case UiMode.SUMMARY:
        if (phases.is(this.#scene.currentPhase, "LearnMovePhase")) {
          this.#choose(this.#draw(5));
        } else {
          this.#press(Button.CANCEL);
        }
        break;
      default:
        this.#press(Button.ACTION);
    }
  }

  #command(): Command {
    const { battleType, enemyParty } = this.#scene.currentBattle!;
    const isCatching = battleType === BattleType.WILD && enemyParty.some((enemy) => enemy.getHpRatio() < 0.5);
    const drawn = this.#draw(30);
    if (drawn === 0) {
      return Command.RUN;
    }
    if (drawn < 3) {
      return Command.CRITTER;
    }
    return drawn < (isCatching ? 12 : 4) ? Command.BALL : Command.FIGHT;
  }

  /** Mostly what hits hardest. */
  #chooseMove(): number {
    const user = this.#scene.getPlayerField()[(this.#scene.currentPhase as CommandPhase).getFieldIndex()]!;
    const worth = user.getMoveset().map((slot) => {
      const move = slot!.getMove();
      const best = user.getOpponents().map((enemy) => enemy.getAttackTypeEffectiveness(move.type, user));
      return slot!.isUsable(user) ? move.power * Math.max(...best) : -Infinity;
    });
    return this.#draw(5) === 0 ? this.#draw(worth.length) : worth.indexOf(Math.max(...worth));
  }

  /** The first that is of use at once or to the first member. */
  #takeReward(screen: ModifierSelectUiHandler): void {
    if (screen.rowCursor !== RewardRow.REWARDS) {
      return;
    }
    const [first] = this.#scene.getPlayerParty();
    const useful = screen.options.findIndex(({ option }) => option && isUseful(option.type, first!));
    if (useful === -1 && screen.options.length > 0) {
      this.#press(Button.CANCEL);
    } else {
      this.#choose(Math.max(useful, 0));
    }
  }

  /** Somebody who can come in. Now and then the player thinks better of it: a creature may be held where it is. */
  #chooseMember(screen: PartyUiHandler): void {
    if (screen.optionsMode) {
      this.#press(Button.ACTION);
      return;
    }
    if (phases.is(this.#scene.currentPhase, "SelectModifierPhase")) {
      this.#choose(0);
      return;
    }
    const members = this.#scene.getPlayerParty();
    const isSwitch = screen.partyUiMode <= PartyUiMode.POST_BATTLE_SWITCH;
    const fitting = members.filter((member) => !isSwitch || (!member.isOnField() && member.isAllowedInBattle()));
    if (fitting.length === 0 || this.#draw(4) === 0) {
      this.#press(Button.CANCEL);
    } else {
      this.#choose(members.indexOf(this.#random.pick(fitting)));
    }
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

/** Nobody is given up for a fusion. */
function isUseful(type: ModifierType, critter: PlayerCritter): boolean {
  if (!(type instanceof CritterModifierType)) {
    return true;
  }
  const move = type instanceof CritterMoveModifierType && type.moveSelectFilter?.(critter.moveset[0]!);
  return !(type instanceof FuseCritterModifierType) && !type.selectFilter?.(critter) && !move;
}
