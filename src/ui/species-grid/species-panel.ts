import Phaser from "phaser";
import { CritterType, Gender, GrowthRate } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import { TextStyle } from "../../core/enums/text-style";
import { toReadableString } from "../../core/format";
import { globalScene } from "../../core/global-scene";
import { padInt } from "../../core/numbers";
import { getGenderColor, getGenderSymbol } from "../../core/rules/gender";
import { getGrowthRateColor } from "../../core/rules/growth";
import { getLuckTint } from "../../core/rules/variants";
import { t } from "../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../core/text/localized-sprites";
import { critterPrevolutions } from "../../data/evolutions/critter-evolutions";
import type { CritterSpecies, CritterSpeciesForm } from "../../data/species/critter-species";
import { getEggTierForSpecies } from "../../data/starters/egg-tiers";
import { getStarterValueFriendshipCap, speciesStarterCosts } from "../../data/starters/starter-costs";
import { FillingIcon } from "../filling-icon";
import { squeezeToFit } from "../text/fit";
import { addTextObject, colorAs, setTextColors } from "../text/text";
import { getCandyColors } from "./candy-upgrades";
import { PanelTips } from "./panel-tips";
import { Portrait } from "./portrait";

const OWN_EGG = new Set([SpeciesId.TULLOW, SpeciesId.TIDRIN]);

const addText = (x: number, y: number, size: number, text = "", style = TextStyle.SUMMARY): Phaser.GameObjects.Text =>
  addTextObject(x, y, text, style, { fontSize: `${size}px` });
/** Over the creature, which may be as pale as the letters. */
const addNote = (x: number, y: number, size: number): Phaser.GameObjects.Text =>
  addText(x, y, size).setShadow().setStroke("#181420", 8);
export const addIcon = (
  x: number,
  y: number,
  scale: number,
  texture: string,
  frame?: string,
): Phaser.GameObjects.Image => globalScene.add.image(x, y, texture, frame).setOrigin(0).setScale(scale);
export const frameOf = (type: CritterType): string => CritterType[type].toLowerCase();

/** The left third of a screen about one species: its picture, its name and what the player has got out of it. */
export abstract class SpeciesPanel extends Phaser.GameObjects.Container {
  readonly tips = new PanelTips();
  readonly numberText = addText(8, 6, 64);
  readonly nameText = addTextObject(6, 111, "", TextStyle.SUMMARY);
  readonly uncaughtText = addText(6, 127, 56, t("starterSelectUiHandler:uncaught"), TextStyle.SUMMARY_ALT);
  readonly portrait = new Portrait(50, 82);
  readonly #shinyOverlay = addIcon(6, 6, 1, "summary_overlay_shiny");
  readonly #gender = addTextObject(96, 111, "", TextStyle.SUMMARY);
  readonly #form = addNote(8, 42, 42);
  readonly #luckLabel = addText(6, 86.5, 48, t("common:luckIndicator"));
  readonly #luck = addText(8 + this.#luckLabel.displayWidth, 86.5, 48);
  readonly #types = [6, 24].map((x) => addIcon(x, 95, 0.5, getLocalizedAtlasKey("types")));
  readonly #growthLabel = addText(6, 103, 38, t("starterSelectUiHandler:growthRate"));
  readonly #growth = addText(8 + this.#growthLabel.displayWidth, 103, 38);
  readonly #candy = new FillingIcon(8, 17.5, "candy").setScale(0.5).disableInteractive();
  readonly #candyCount = addNote(17, 17, 48);
  readonly #caughtCount = addNote(17, 25, 48);
  readonly #egg = addIcon(8, 33, 0.25, "egg_icons");
  readonly #hatchedCount = addNote(17, 33, 48);
  readonly #candyZone = this.tips.addZone("CANDY", 6, 16, 30, 10);
  /** Around the picture; a chart may take their room. */
  protected readonly notes = globalScene.add.container(0, 0, [
    this.#candy,
    this.#candyCount,
    this.#candyZone,
    addIcon(8, 25, 0.25, "items", "snb"),
    this.#caughtCount,
    this.#egg,
    this.#hatchedCount,
  ]);
  protected readonly ofCaught = globalScene.add.container(0, 0, [
    this.notes,
    this.#gender,
    this.#luckLabel,
    this.#luck,
    this.#growthLabel,
    this.#growth,
  ]);

  constructor() {
    super(globalScene);
    this.add([this.#shinyOverlay, this.portrait, this.numberText, this.nameText, this.uncaughtText]);
    this.add([this.#form, ...this.#types, this.ofCaught]);
  }

  /** Takes the picture away with all that is written around it, or brings them back. */
  protected showPicture(isShown: boolean): void {
    [this.portrait, this.notes, this.#form].forEach((part) => part.setVisible(isShown));
  }

  protected drawTitle(id: number, name: string, shiny: boolean): void {
    colorAs(this.numberText, shiny ? TextStyle.SUMMARY_GOLD : TextStyle.SUMMARY).setText(padInt(id, 4));
    squeezeToFit(this.nameText.setText(name), 88);
    this.#shinyOverlay.setVisible(shiny);
  }

  protected drawForm(form: CritterSpeciesForm | null, name = ""): void {
    squeezeToFit(this.#form.setText(form ? name : ""), 60);
    drawTypes(this.#types, form);
  }

  /** An evolved species shows candies only where it is told whose. */
  protected drawRecord(species: CritterSpecies, female: boolean, starterId?: SpeciesId): void {
    const { gameData } = globalScene;
    const id = species.speciesId;
    const { caughtAttr, caughtCount, hatchedCount } = gameData.bestiaryData[id]!;
    const gender = species.malePercent === null ? Gender.GENDERLESS : female ? Gender.FEMALE : Gender.MALE;
    setTextColors(this.#gender, getGenderColor(gender), getGenderColor(gender, true)).setText(getGenderSymbol(gender));
    const rate = species.growthRate;
    const readable = toReadableString(GrowthRate[rate]);
    setTextColors(this.#growth, getGrowthRateColor(rate), getGrowthRateColor(rate, true));
    this.#growth.setText(t(`growth:${readable.replace(" ", "_")}`, { defaultValue: readable }));
    squeezeToFit(this.#growth, 68 - this.#growth.x);
    const luck = gameData.getBestiaryAttrLuck(caughtAttr);
    this.#luckLabel.setVisible(luck > 0);
    this.#luck.setVisible(luck > 0).setText(String(luck));
    this.#luck.setTint(getLuckTint(luck));
    this.#caughtCount.setText(String(caughtCount));
    const isRoot = !(id in critterPrevolutions);
    this.#egg.setVisible(isRoot).setFrame(OWN_EGG.has(id) ? "tullow" : (getEggTierForSpecies(species) ?? 0));
    this.#hatchedCount.setVisible(isRoot).setText(String(hatchedCount));
    [this.#candy, this.#candyCount].forEach((part) => part.setVisible(isRoot || starterId !== undefined));
    this.#drawCandies(starterId ?? id, isRoot);
  }

  /** Friendship fills the candy of the first of a line. */
  #drawCandies(starterId: SpeciesId, isRoot: boolean): void {
    const { candyCount, friendship } = globalScene.gameData.starterData[starterId]!;
    const cap = getStarterValueFriendshipCap(speciesStarterCosts[starterId]);
    this.#candy.fill(isRoot ? friendship / cap : 1, getCandyColors(starterId));
    this.#candyCount.setText(`x${candyCount}`);
    if (isRoot) {
      this.tips.set("CANDY", "", `${friendship}/${cap}`);
    }
  }
}

/** An icon for each type of the form; none without one. */
export function drawTypes(icons: Phaser.GameObjects.Image[], form: CritterSpeciesForm | null): void {
  [form?.type1 ?? null, form?.type2 ?? null].forEach((type, i) =>
    icons[i]!.setVisible(type !== null).setFrame(frameOf(type ?? CritterType.UNKNOWN)),
  );
}
