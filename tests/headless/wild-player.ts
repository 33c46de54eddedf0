import type Phaser from "phaser";
import type { BattleScene } from "../../src/battle/battle-scene";
import { Button } from "../../src/core/enums/button";
import { UiMode } from "../../src/core/enums/ui-mode";
import { Overrides } from "../../src/core/overrides";
import { t } from "../../src/core/text/i18n";
import { modifierTypes } from "../../src/items/modifier-types";
import type { MenuUiHandler } from "../../src/ui/menu/menu-ui-handler";
import { pressAnything } from "./any-press";
import { SimplePlayer } from "./simple-player";

type Random = Phaser.Math.RandomDataGenerator;

/** How likely a fit is. Where creatures and items change hands there are many; a summary may have turned its page. */
const FITS: Partial<Record<UiMode, number>> = {
  [UiMode.PARTY]: 0.2,
  [UiMode.MODIFIER_SELECT]: 0.2,
  [UiMode.SUMMARY]: 1,
};
const RARE = 0.004;
const LONGEST_FIT = 40;
/** Whoever gets nowhere with common sense presses anything until something happens. */
const PATIENCE = 60;

/** Where the menu leads to. After a fit there is nothing to do but to go back. */
const SIGHTS = [
  UiMode.ACHIEVEMENTS,
  UiMode.GAME_STATS,
  UiMode.TALENT_VIEWER,
  UiMode.TALENT_CODEX,
  UiMode.EGG_LIST,
  UiMode.EGG_GACHA,
  UiMode.BESTIARY,
  UiMode.BESTIARY_SCAN,
  UiMode.BESTIARY_PAGE,
];

/** Rows of the menu that lead to another language or player, or out of the game. */
const BARRED = (["GAME_SETTINGS", "MANAGE_DATA", "COMMUNITY", "LOG_OUT"] as const).map(
  (name) => `menuUiHandler:${name}` as const,
);

/** What a simple player has no use for. */
const FAVOURITES = ["DNA_SPLICERS", "FORM_CHANGE_ITEM", "RARE_FORM_CHANGE_ITEM", "REVIVE", "RARE_CANDY", "TM_ULTRA"];

/**
 * Plays like the simple player until it has a fit: then it presses and taps on anything, fuses, releases and hands on
 * whatever it comes across, opens the menu over all that happens, and leaves by it.
 */
export class WildPlayer extends SimplePlayer {
  readonly #scene: BattleScene;
  readonly #random: Random;
  #fit = 0;
  #where = "";
  #since = 0;

  constructor(scene: BattleScene, modeName: string, wishes: string[] | undefined, random: Random) {
    super(scene, modeName, wishes);
    this.#scene = scene;
    this.#random = random;
    // What an earlier run was tempted with.
    Overrides.ITEM_REWARD_OVERRIDE.splice(0);
  }

  override act(): void {
    const { ui, currentPhase, currentBattle } = this.#scene;
    if (!ui || ui.overlayActive || !currentBattle) {
      super.act();
      return;
    }
    const mode = ui.getMode();
    const where = `${currentPhase?.phaseName} ${mode}`;
    this.#since = where === this.#where ? this.#since + 1 : 0;
    this.#where = where;
    if (mode === UiMode.MENU) {
      this.#chooseFromMenu(ui.getHandler());
      return;
    }
    if (this.#since > PATIENCE || this.#random.frac() < (FITS[mode] ?? RARE)) {
      this.#since = 0;
      this.#fit = this.#random.between(1, LONGEST_FIT);
    }
    if (this.#fit > 0) {
      this.#fit--;
      pressAnything(this.#scene, this.#random);
    } else if (SIGHTS.includes(mode)) {
      ui.processInput(Button.CANCEL);
    } else {
      super.act();
    }
  }

  #chooseFromMenu(menu: MenuUiHandler): void {
    const press = (button: Button): boolean => this.#scene.ui.processInput(button);
    for (let steps = this.#random.between(0, 9); steps > 0; steps--) {
      press(Button.DOWN);
    }
    const label = menu.getVisibleMenuOptions()[menu.getCursor()]!;
    const isBarred = BARRED.map((key): string => t(key)).includes(label);
    press(isBarred ? Button.CANCEL : Button.ACTION);
  }
}

/** What a wave finds: money enough for everything or for nothing, and rewards that a simple player passes by. */
export function tempt(scene: BattleScene, random: Random): void {
  scene.money = random.pick([0, scene.money, 1_000_000]);
  const names = random.frac() < 0.5 ? FAVOURITES : Object.keys(modifierTypes);
  // An encounter draws until something suits it, and would draw the same for ever.
  const offers = scene.currentBattle!.isBattleMysteryEncounter() ? 0 : 3;
  const rewards = Array.from({ length: offers }, () => ({ name: random.pick(names) }));
  Overrides.ITEM_REWARD_OVERRIDE.splice(0, Infinity, ...rewards);
}
