/*
 * Shows one choice in as much detail as the player has earned. draw() sorts it into one of three
 * states: open (caught, or offered uncaught), merely seen, or unknown, and the title, picture,
 * notes and moves follow from that. The choice itself supplies the gender, moves and traits, while
 * the look comes from what the screen says is fielded for it. Picture and stats chart share one
 * place, so showStats() swaps them.
 */
import { globalScene } from "../../../core/global-scene";
import { getVariantIcon, getVariantTint } from "../../../core/rules/variants";
import { t } from "../../../core/text/i18n";
import { ERYOU_SKIN_SCALE, eryouSkinKeyForSpecies } from "../../../eryou/skins/textures";
import { decodeNickname } from "../../../field/critter/life/identity";
import { addIcon, frameOf, SpeciesPanel } from "../../species-grid/species-panel";
import { StatsContainer } from "../../species-grid/stats-container";
import { formOf, knowsLucara, type StarterChoice } from "./choice";
import { MoveList } from "./move-list";
import { getStarterMoves, MOVESET_SIZE } from "./moveset";
import { eryouDisplayOf } from "./preset-team";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";
import { Traits } from "./traits";

const SEEN_TINT = 0x808080;

/** The left third of the screen: all that is known of the selected species. */
export class DetailPanel extends SpeciesPanel {
  readonly traits = new Traits(this.tips);
  readonly moves = new MoveList(103, 17, 56);
  readonly eggMoves = new MoveList(104, 88.5, -30);
  readonly #screen: Screen;
  readonly #shinyIcon = addIcon(8, 74, 0.6, "shiny_icons");
  readonly #lucara = globalScene.add.image(94, 63, "button_lucara", "fire").setScale(0.75);
  #stats?: StatsContainer;

  constructor(screen: Screen) {
    super();
    this.#screen = screen;
    this.notes.add([this.#lucara, this.moves, this.eggMoves]);
    this.ofCaught.add([this.#shinyIcon, this.traits]);
  }

  /** Made when it is first asked for. */
  get stats(): StatsContainer {
    // Being added late puts the chart above the children that are already there.
    if (!this.#stats) {
      this.#stats = new StatsContainer(11, 4).setScale(0.92).setVisible(false);
      this.add(this.#stats);
    }
    return this.#stats;
  }

  /** The chart of these values takes the picture's place; with none the picture is back. */
  showStats(ivs: number[] | null): void {
    this.stats.setVisible(!!ivs).updateIvs(ivs);
    this.showPicture(!ivs);
  }

  draw(choice: StarterChoice | null): void {
    // Stays null or undefined when nothing is selected, hence the optional reads below.
    const entry = choice && globalScene.gameData.bestiaryData[choice.species.speciesId];
    const { isEryouTeam } = this.#screen.party;
    // A squad may take anybody, and so has no secrets.
    const isOpen = !!choice && (!!entry?.caughtAttr || this.#screen.offersUncaught);
    // Null both for no selection and for a species never seen; the title tells the two apart with
    // "" and "???".
    const known = isOpen || entry?.seenAttr ? choice : null;
    // The title's number, the form and the picture use this one, which the screen may swap for
    // another than was chosen.
    const shown = known && this.#screen.fieldedOf(known);
    this.drawTitle(shown?.species.speciesId ?? 0, known ? this.#nameOf(known) : choice ? "???" : "", !!known?.shiny);
    this.numberText.setVisible(!!choice);
    this.uncaughtText.setVisible(!!choice && !isOpen);
    this.ofCaught.setVisible(isOpen);
    this.drawForm(shown && isOpen ? formOf(shown) : null, shown?.species.getFormNameToDisplay(shown.formIndex));
    if (shown) {
      // Without a skin for this species and form the key is null, and the ordinary picture is
      // shown.
      const skinKey = isEryouTeam ? eryouSkinKeyForSpecies(shown.species.speciesId, shown.formIndex) : null;
      // White leaves the picture as it is, while the grey darkens a species that was seen but not
      // caught.
      this.portrait.sprite.setTint(isOpen ? 0xffffff : SEEN_TINT);
      void (skinKey ? this.portrait.showSkin(skinKey, ERYOU_SKIN_SCALE) : this.portrait.show(shown.species, shown));
    } else {
      this.portrait.hide();
    }
    // Whatever is drawn in here may register tips again, so it belongs inside the refill. An open
    // choice is also a known one, which is why shown cannot be null here.
    this.tips.refill(() => {
      if (isOpen) {
        this.#drawLook(shown!);
        this.drawRecord(choice.species, choice.female);
        this.#drawMoves(choice);
        this.traits.draw(choice, shown!, this.#screen.preferencesOf(choice.species));
      }
    });
  }

  #nameOf({ species }: StarterChoice): string {
    const trained = this.#screen.party.isEryouTeam ? eryouDisplayOf(species) : undefined;
    const ownName = decodeNickname(this.#screen.preferencesOf(species).nickname, species.name);
    // A trained form's name goes before the trained species' name, and both before the player's
    // nickname.
    return trained?.form?.name ?? trained?.species.name ?? ownName;
  }

  #drawLook(choice: StarterChoice): void {
    const { shiny, variant } = choice;
    this.#shinyIcon.setVisible(shiny).setFrame(getVariantIcon(variant)).setTint(getVariantTint(variant));
    this.#lucara.setVisible(knowsLucara()).setFrame(frameOf(choice.lucaraType));
  }

  #drawMoves(choice: StarterChoice): void {
    const { gameData } = globalScene;
    const id = choice.species.speciesId;
    // Counts the moves that do not fit into the set: three beyond MOVESET_SIZE give "(+3)", none
    // or fewer give no note.
    const further = getStarterMoves(choice, this.#screen.party.isEryouTeam).length - MOVESET_SIZE;
    this.moves.draw(choice.moveset, further > 0 ? `(+${further})` : "");
    // One bit per slot: an eggMoves value of 5, binary 101, unlocks slots 0 and 2.
    const isUnlocked = (slot: number): boolean => !!(gameData.starterData[id]!.eggMoves & (1 << slot));
    this.eggMoves.draw(gameData.getEffectiveEggMoves(id), t("starterSelectUiHandler:eggMoves"), isUnlocked);
  }
}
