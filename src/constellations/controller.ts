import type { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import { t } from "../core/text/i18n";
import type { CritterSpecies } from "../data/species/critter-species";
import type { NodeChoice, PtSoudacheData } from "../pt/records";
import {
  activateConstellation,
  awakeningError,
  constellationResetPtCost,
  resetConstellation,
  saveAwakeningChange,
} from "./awakening";
import {
  constellationChoice,
  constellationLevel,
  type ConstellationNode,
  getConstellations,
  hasExclusiveNode,
} from "./nodes";
import { type ConstellationPortrait, getConstellationPortraits } from "./portraits";

/** All that the star map knows of the save. */
export class ConstellationController {
  readonly root: SpeciesId;
  readonly species: CritterSpecies;
  readonly portraits: ConstellationPortrait[];
  readonly close: () => void;
  readonly #data: PtSoudacheData;

  constructor(data: PtSoudacheData, species: CritterSpecies, close: () => void) {
    this.root = species.getRootSpeciesId();
    this.species = species;
    this.portraits = getConstellationPortraits(this.root);
    this.close = close;
    this.#data = data;
  }

  nodes(): ConstellationNode[] {
    return getConstellations(this.root);
  }

  level(): number {
    return constellationLevel(this.#data, this.root);
  }

  stones(): number {
    return this.#data.juexingStoneCount ?? 0;
  }

  pt(): number {
    return globalScene.gameData.pt ?? 0;
  }

  choice(node: number): NodeChoice | undefined {
    return constellationChoice(this.#data, this.root, node);
  }

  hasExclusive(node: number): boolean {
    return hasExclusiveNode(this.root, node);
  }

  /** Answers what to tell the player. */
  async activate(choice?: NodeChoice): Promise<string> {
    await this.#change(() => activateConstellation(this.#data, this.root, choice));
    const node = this.level();
    return t("constellations/screen:lit", { node, name: this.nodes()[node - 1]!.name });
  }

  /** Answers what to tell the player. */
  async reset(): Promise<string> {
    if (this.pt() < constellationResetPtCost) {
      throw awakeningError("tooFewPt", { fee: constellationResetPtCost });
    }
    const level = this.level();
    let refund = 0;
    await this.#change(() => {
      refund = resetConstellation(this.#data, this.root);
      globalScene.gameData.addPt(-constellationResetPtCost);
    });
    return t("constellations/screen:wasReset", { level, refund });
  }

  async #change(apply: () => void): Promise<void> {
    const { gameData } = globalScene;
    const { pt } = gameData;
    const { juexingStoneCount, constellations, constellationChoices, constellationModes } = this.#data;
    const before = structuredClone({ juexingStoneCount, constellations, constellationChoices, constellationModes });
    const rollback = (): void => {
      Object.assign(this.#data, before);
      gameData.pt = pt;
    };
    await saveAwakeningChange(this.#data, apply, rollback, () => gameData.saveSystem());
    globalScene.playSound("se/buy");
  }
}
