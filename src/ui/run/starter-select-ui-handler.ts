import type Phaser from "phaser";
import { phases } from "../../battle/phase";
import { Button } from "../../core/enums/button";
import { CritterType } from "../../core/enums/creature";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../core/text/localized-sprites";
import { defaultStarterSpecies } from "../../data/evolutions/default-starters";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { STARTER_MOVE_LEVEL } from "../../data/species/moves";
import type { StarterRecord } from "../../run/starter-record";
import { OptionSelectUiHandler } from "../options/option-select-ui-handler";
import { registerScreen } from "../screens";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";
import { SpeciesFigure } from "./species-figure";

const PARTY_SIZE = 3;

/** Three of the default starters for a new run, from a plain list. */
export class StarterSelectUiHandler extends OptionSelectUiHandler {
  #chosen: CritterSpecies[] = [];
  #callback: (starters: StarterRecord[]) => void = () => {};
  #preview!: Phaser.GameObjects.Container;
  #figure!: SpeciesFigure;
  #name!: Phaser.GameObjects.Text;
  #types!: Phaser.GameObjects.Sprite[];

  override setup(): void {
    super.setup();
    this.#figure = new SpeciesFigure(150, 118);
    this.#name = addTextObject(10, 7, "", TextStyle.WINDOW);
    this.#types = [10, 44].map((x) => globalScene.add.sprite(x, 24, getLocalizedAtlasKey("types")).setOrigin(0));
    const parts = [this.#figure, addWindow(1, 1, 86, 44), this.#name, ...this.#types];
    this.#preview = globalScene.add.container(0, -180, parts).setVisible(false);
    this.getUi().add(this.#preview);
  }

  override show(args: unknown[]): boolean {
    const [callback] = args;
    if (typeof callback !== "function") {
      return false;
    }
    this.#callback = callback as (starters: StarterRecord[]) => void;
    this.#chosen = [];
    this.#preview.setVisible(true);
    return this.#showList();
  }

  #showList(startCursor = 0): boolean {
    const options = defaultStarterSpecies.map((id, i) => {
      const species = getCritterSpecies(id)!;
      return {
        label: species.name,
        style: this.#chosen.includes(species) ? TextStyle.SUMMARY_GOLD : TextStyle.WINDOW,
        keepOpen: true,
        handler: () => this.#choose(species, i),
        onHover: () => this.#present(species),
      };
    });
    const question = t("starterSelectUiHandler:chooseStarters", { chosen: this.#chosen.length, count: PARTY_SIZE });
    this.getUi().showText(`${question}\n${this.#chosen.map(({ name }) => name).join(" + ")}`, 0);
    return super.show([{ options, maxOptions: 7, startCursor, touchRows: true, supportHover: true }]);
  }

  #present(species: CritterSpecies): void {
    void this.#figure.show(species);
    this.#name.setText(species.name);
    [species.type1, species.type2].forEach((type, i) =>
      this.#types[i]!.setVisible(type !== null).setFrame(CritterType[type ?? species.type1].toLowerCase()),
    );
  }

  /** Who is chosen already passes the cursor on, so that one button is enough to set out. */
  #choose(species: CritterSpecies, index: number): boolean {
    if (this.#chosen.includes(species)) {
      return this.#showList((index + 1) % defaultStarterSpecies.length);
    }
    this.#chosen.push(species);
    this.#showList(index);
    if (this.#chosen.length === PARTY_SIZE) {
      globalScene.money = globalScene.gameMode.getStartingMoney();
      this.#callback(this.#chosen.map(toRecord));
    }
    return true;
  }

  /** Cancelling takes the last choice back; with none left it leads to the title. */
  override processInput(button: Button): boolean {
    if (button !== Button.CANCEL) {
      return super.processInput(button);
    }
    const { currentPhase } = globalScene;
    if (this.#chosen.pop()) {
      this.#showList(this.fullCursor);
    } else if (phases.is(currentPhase, "SelectStarterPhase")) {
      currentPhase.backToTitle();
    }
    this.getUi().playSelect();
    return true;
  }

  override clear(): void {
    super.clear();
    this.#figure.hide();
    this.#preview.setVisible(false);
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
