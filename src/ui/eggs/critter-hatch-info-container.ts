import type Phaser from "phaser";
import { starterColors } from "../../battle/scene/assets";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { padInt } from "../../core/numbers";
import { getEggTierForSpecies } from "../../data/starters/egg-tiers";
import type { Critter } from "../../field/critter";
import { allMoves } from "../../moves/all-moves";
import type { EggHatchData } from "../../eggs/egg-hatch-data";
import { isTullowKind } from "../../eggs/egg-species";
import { CritterInfoContainer } from "../critter-info/critter-info-container";
import { MovePlate } from "../critter-info/move-plate";
import { squeezeToFit } from "../text/fit";
import { addTextObject } from "../text/text";
import { addPortrait, loadPortrait, showPortrait } from "./portrait";

const NAME_WIDTH = 72;
const LETTERS = { fontSize: "74px" };

/** The summary's left side: one hatched creature, with its candies and egg moves. */
export class CritterHatchInfoContainer extends CritterInfoContainer {
  readonly eggMoves = [0, 1, 2, 3].map((slot) => new MovePlate(6, 6 + 7.5 * slot));
  readonly #parent: Phaser.GameObjects.Container;
  readonly #portrait = addPortrait(54, 74).setScale(0.8);
  readonly #number = addTextObject(101, 113, "", TextStyle.SUMMARY, LETTERS).setOrigin(1, 0.5);
  readonly #name = addTextObject(7, 113, "", TextStyle.SUMMARY, LETTERS).setOrigin(0, 0.5);
  readonly #egg = globalScene.add.image(14, 89, "egg_icons").setScale(2 / 3);
  readonly #candy = ["candy", "candy_overlay"].map((key) =>
    globalScene.add.image(6, 39, key).setOrigin(0).setScale(0.5),
  );
  readonly #candyCount = addTextObject(15, 38.5, "", TextStyle.SUMMARY, { fontSize: "56px" });
  /** Whose picture is on its way. */
  #awaited: Critter | null = null;

  constructor(parent: Phaser.GameObjects.Container, x = 115, y = 9) {
    super(x, y);
    this.#parent = parent;
  }

  override setup(): void {
    super.setup();
    this.changeToEggSummaryLayout();
    const candies = [...this.#candy, this.#candyCount];
    this.#parent.add([this.#portrait, this.#number, this.#name, this.#egg, ...candies, ...this.eggMoves, this]);
  }

  hideDisplayCritter(): void {
    this.#awaited = null;
    this.#portrait.setVisible(false).stop();
  }

  async #displayCritter(critter: Critter): Promise<void> {
    this.hideDisplayCritter();
    this.#awaited = critter;
    await loadPortrait(critter);
    // The cursor may have gone on meanwhile.
    if (this.#awaited === critter && this.scene) {
      this.#awaited = null;
      critter.getSpeciesForm().cry();
      showPortrait(this.#portrait, critter);
    }
  }

  showHatchInfo(hatch: EggHatchData): void {
    const { critter } = hatch;
    const { speciesId, name } = critter.species;
    const { gameData } = globalScene;
    const starter = gameData.starterData[speciesId]!;
    void this.#displayCritter(critter);
    void this.show(critter, {
      bestiaryEntry: hatch.getBestiary(),
      starterEntry: hatch.getStarterEntry(),
      eggInfo: true,
    });

    this.#candy.forEach((layer, i) => layer.setTint(Number.parseInt(starterColors[speciesId]?.[i] ?? "ffffff", 16)));
    this.#candyCount.setText(`x${starter.candyCount}`);
    this.#number.setText(padInt(speciesId, 4));
    squeezeToFit(this.#name.setText(name), NAME_WIDTH);
    this.#egg.setFrame(isTullowKind(speciesId) ? "tullow" : String(getEggTierForSpecies(critter.species) ?? 0));

    const moveIds = gameData.getEffectiveEggMoves(speciesId);
    this.eggMoves.forEach((plate, slot) => {
      const move = allMoves[moveIds[slot]!];
      const [isKnown, wasKnown] = [starter, hatch.getStarterEntry()].map(({ eggMoves }) => eggMoves & (1 << slot));
      plate.write(move && isKnown ? `${wasKnown ? "" : "(+) "}${move.name}` : "???", move?.type);
    });
  }
}
