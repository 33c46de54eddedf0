import { Button } from "../../core/enums/button";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { defaultStarterSpecies } from "../../data/evolutions/default-starters";
import { getCritterSpecies } from "../../data/species/all-species";
import { STARTER_MOVE_LEVEL } from "../../data/species/moves";
import type { StarterRecord } from "../../run/starter-record";
import type { CritterSpecies } from "../../data/species/critter-species";
import { OptionSelectUiHandler } from "../options/option-select-ui-handler";
import { registerScreen } from "../screens";

const PARTY_SIZE = 3;

/** Three of the default starters for a new run, from a plain list. */
export class StarterSelectUiHandler extends OptionSelectUiHandler {
  #chosen: CritterSpecies[] = [];
  #callback: (starters: StarterRecord[]) => void = () => {};

  override show(args: unknown[]): boolean {
    const [callback] = args;
    if (typeof callback !== "function") {
      return false;
    }
    this.#callback = callback as (starters: StarterRecord[]) => void;
    this.#chosen = [];
    return this.#showList();
  }

  #showList(startCursor = 0): boolean {
    const options = defaultStarterSpecies.map((id, i) => {
      const species = getCritterSpecies(id)!;
      const isChosen = this.#chosen.includes(species);
      return {
        label: `${isChosen ? "* " : ""}${species.name}`,
        keepOpen: true,
        handler: () => !isChosen && this.#choose(species, i),
      };
    });
    this.getUi().showText(
      t("starterSelectUiHandler:chooseStarters", { chosen: this.#chosen.length, count: PARTY_SIZE }),
      0,
    );
    return super.show([{ options, maxOptions: 7, startCursor, touchRows: true, noCancel: true }]);
  }

  #choose(species: CritterSpecies, index: number): boolean {
    this.#chosen.push(species);
    if (this.#chosen.length < PARTY_SIZE) {
      this.#showList(index);
    } else {
      globalScene.money = globalScene.gameMode.getStartingMoney();
      this.#callback(this.#chosen.map(toRecord));
    }
    return true;
  }

  /** Takes the last choice back. */
  override processInput(button: Button): boolean {
    if (button !== Button.CANCEL) {
      return super.processInput(button);
    }
    if (!this.#chosen.pop()) {
      return false;
    }
    this.getUi().playSelect();
    return this.#showList(this.fullCursor);
  }
}
registerScreen(UiMode.STARTER_SELECT, () => new StarterSelectUiHandler(UiMode.STARTER_SELECT));

function toRecord(species: CritterSpecies): StarterRecord {
  const { gameData } = globalScene;
  const moves = species.getLevelMoves().filter(([level]) => level > 0 && level <= STARTER_MOVE_LEVEL);
  return {
    species,
    bestiaryAttr: gameData.getSpeciesDefaultBestiaryAttr(species),
    abilityIndex: gameData.getStarterSpeciesDefaultAbilityIndex(species),
    passive: false,
    nature: gameData.getSpeciesDefaultNature(species),
    moveset: [...new Set(moves.map(([, move]) => move))].slice(0, 4),
  };
}
