import { globalScene } from "../../../core/global-scene";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { type CritterIconAnimHandler, CritterIconAnimMode } from "../../critter-icons";
import { StarterContainer } from "../../species-grid/cells";
import { SpeciesGrid } from "../../species-grid/species-grid";
import { getCellCost, valueOf } from "./costs";
import { Area } from "./layout";
import { isAllowedByChallenges } from "./party";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

const [CAUGHT, SEEN, UNKNOWN] = [0xffffff, 0x808080, 0x000000];
const OUT_OF_REACH_ALPHA = 0.375;

/** The filtered starters, with their costs, and dimmed where the party has no room for them. */
export class StarterGrid extends SpeciesGrid<StarterContainer> {
  readonly #screen: Screen;

  constructor(screen: Screen, onPress: (index: number) => void, onScroll: (row: number) => void) {
    super(115, onPress, onScroll);
    this.#screen = screen;
  }

  protected createCell(x: number, y: number): StarterContainer {
    return new StarterContainer(x, y);
  }

  draw(bobbing: CritterIconAnimHandler): void {
    const screen = this.#screen;
    const { party, selected } = screen;
    const remaining = party.getValueLimit() - party.value;
    const mayEvolve = party.isValid();
    this.fill((cell, species) => {
      const look = screen.lookOf(species);
      const isMember = party.indexOf(species) !== -1;
      const { cost, text, style } = getCellCost(species, party.currency);
      const isFree = valueOf(species) <= remaining && (party.currency !== "uses" || cost > 0);
      const isInReach = party.isEryouTeam || (isFree && (isMember || isAllowedByChallenges(species, look, mayEvolve)));
      const fielded = screen.fieldedOf({ species, ...look });
      cell.setSpecies(fielded.species, fielded);
      cell.species = species;
      cell.label.write(text, style);
      cell.showMarks(!!screen.preferencesOf(species).favorite);
      cell.icon.setTint(this.#tintOf(species)).setAlpha(isInReach ? 1 : OUT_OF_REACH_ALPHA);
      // Bobbing and hopping both move the icon: the one has to let go before the other takes over.
      const isSelected = species === selected?.species;
      bobbing.remove(cell.icon);
      cell.setUpgradeAnimation(!isSelected);
      if (isSelected) {
        bobbing.addOrUpdate(cell.icon, CritterIconAnimMode.PASSIVE);
      }
      if (isMember || screen.mirevaxSpecies.includes(species)) {
        this.frame(cell, isMember ? "select_cursor_highlight" : "select_cursor_mirevax");
      }
    });
    this.placeCursor(screen.getCursor(), screen.area === Area.GRID);
  }

  rest(): void {
    this.cells.forEach((cell) => cell.setUpgradeAnimation(false));
  }

  #tintOf(species: CritterSpecies): number {
    const { caughtAttr, seenAttr } = globalScene.gameData.bestiaryData[species.speciesId]!;
    return caughtAttr || this.#screen.offersUncaught ? CAUGHT : seenAttr ? SEEN : UNKNOWN;
  }
}
