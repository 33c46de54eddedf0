import { getCritterSpecies } from "../../../../data/species/all-species";
import { type CritterIconAnimHandler, CritterIconAnimMode } from "../../../critter-icons";
import { BestiaryCritterContainer } from "../../../species-grid/cells";
import { getPointCost } from "../../../species-grid/point-cost";
import { SpeciesGrid } from "../../../species-grid/species-grid";
import { getKnowledge, getStarterSpeciesId, Knowledge } from "../catches";
import { Area } from "./area";
import type { BestiaryUiHandler as Screen } from "./bestiary-ui-handler";
import { matchSearch, SEARCH_MARKS } from "./search";

/** The listed species, each as bright as the player knows it. */
export class BestiaryGrid extends SpeciesGrid<BestiaryCritterContainer> {
  protected createCell(x: number, y: number): BestiaryCritterContainer {
    return new BestiaryCritterContainer(x, y);
  }

  draw(screen: Screen, bobbing: CritterIconAnimHandler): void {
    bobbing.removeAll();
    this.fill((cell, species) => {
      const knowledge = getKnowledge(species);
      cell.setSpecies(species, screen.lookOf(species));
      cell.icon.setTint(knowledge);
      if (species === screen.selected && knowledge === Knowledge.CAUGHT) {
        bobbing.addOrUpdate(cell.icon, CritterIconAnimMode.PASSIVE);
      }
      const marks = matchSearch(species, screen.filterText.values);
      SEARCH_MARKS.forEach((mark) => cell[`${mark}Icon`].setVisible(!!marks?.[mark]));
      if (screen.showDecorations) {
        this.#decorate(cell, screen);
      } else {
        cell.hideMarks();
      }
    });
    this.placeCursor(screen.getCursor(), screen.area === Area.GRID || screen.area === Area.TRAY);
  }

  #decorate(cell: BestiaryCritterContainer, screen: Screen): void {
    const { species } = cell;
    const starterId = getStarterSpeciesId(species.speciesId);
    const { text, style } = getPointCost(starterId);
    cell.label.setVisible(true).write(text, style);
    cell.showMarks(screen.isFavorite(species), getCritterSpecies(starterId));
    if (screen.mirevaxSpecies.includes(species)) {
      this.frame(cell, "select_cursor_mirevax");
    }
  }
}
