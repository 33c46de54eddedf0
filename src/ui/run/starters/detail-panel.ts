import Phaser from "phaser";
import { CritterType, Gender, GrowthRate } from "../../../core/enums/creature";
import { SpeciesId } from "../../../core/enums/species-id";
import { TextStyle } from "../../../core/enums/text-style";
import { toReadableString } from "../../../core/format";
import { globalScene } from "../../../core/global-scene";
import { padInt } from "../../../core/numbers";
import { getGenderColor, getGenderSymbol } from "../../../core/rules/gender";
import { getGrowthRateColor } from "../../../core/rules/growth";
import { getVariantIcon, getVariantTint, type Variant } from "../../../core/rules/variants";
import { t } from "../../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import { critterPrevolutions } from "../../../data/evolutions/critter-evolutions";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { getEggTierForSpecies } from "../../../data/starters/egg-tiers";
import { getStarterValueFriendshipCap, speciesStarterCosts } from "../../../data/starters/starter-costs";
import { decodeNickname } from "../../../field/critter/identity";
import { FillingIcon } from "../../filling-icon";
import { getCandyColors } from "../../species-grid/candy-upgrades";
import { StatsContainer } from "../../species-grid/stats-container";
import { squeezeToFit } from "../../text/fit";
import { addTextObject, colorAs, setTextColors } from "../../text/text";
import { formOf, knowsLucara, type StarterChoice } from "./choice";
import { MoveList } from "./move-list";
import { getStarterMoves, MOVESET_SIZE } from "./moveset";
import { PanelTips } from "./panel-tips";
import { Portrait } from "./portrait";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";
import { Traits } from "./traits";

const SEEN_TINT = 0x808080;
const OWN_EGG = new Set([SpeciesId.TULLOW, SpeciesId.TIDRIN]);

const addText = (x: number, y: number, size: number, text = "", style = TextStyle.SUMMARY): Phaser.GameObjects.Text =>
  addTextObject(x, y, text, style, { fontSize: `${size}px` });
const addIcon = (x: number, y: number, scale: number, texture: string, frame?: string): Phaser.GameObjects.Image =>
  globalScene.add.image(x, y, texture, frame).setOrigin(0).setScale(scale);
const frameOf = (type: CritterType): string => CritterType[type].toLowerCase();

/** The left third of the screen: all that is known of the selected species. */
export class DetailPanel extends Phaser.GameObjects.Container {
  readonly tips = new PanelTips();
  readonly numberText = addText(8, 6, 64);
  readonly nameText = addTextObject(6, 111, "", TextStyle.SUMMARY);
  readonly uncaughtText = addText(6, 127, 56, t("starterSelectUiHandler:uncaught"), TextStyle.SUMMARY_ALT);
  readonly portrait = new Portrait(50, 82);
  readonly traits = new Traits(this.tips);
  readonly moves = new MoveList(103, 17, 56);
  readonly eggMoves = new MoveList(104, 88.5, -17);
  readonly #screen: Screen;
  readonly #shinyOverlay = addIcon(6, 6, 1, "summary_overlay_shiny");
  readonly #shinyIcon = addIcon(8, 74, 0.6, "shiny_icons");
  readonly #gender = addTextObject(96, 111, "", TextStyle.SUMMARY);
  readonly #form = addText(8, 42, 42);
  readonly #luckLabel = addText(6, 86.5, 48, t("common:luckIndicator"));
  readonly #luck = addText(8 + this.#luckLabel.displayWidth, 86.5, 48);
  readonly #types = [6, 24].map((x) => addIcon(x, 95, 0.5, getLocalizedAtlasKey("types")));
  readonly #growthLabel = addText(6, 103, 38, t("starterSelectUiHandler:growthRate"));
  readonly #growth = addText(8 + this.#growthLabel.displayWidth, 103, 38);
  readonly #lucara = globalScene.add.image(94, 63, "button_lucara", "fire").setScale(0.75);
  readonly #candy = new FillingIcon(8, 17.5, "candy").setScale(0.5).disableInteractive();
  readonly #candyCount = addText(17, 17, 48);
  readonly #caughtCount = addText(17, 25, 48);
  readonly #egg = addIcon(8, 33, 0.25, "egg_icons");
  readonly #hatchedCount = addText(17, 33, 48);
  /** What only the first of a line has. */
  readonly #ofRoot = globalScene.add.container(0, 0, [
    this.#candy,
    this.#candyCount,
    this.#egg,
    this.#hatchedCount,
    this.tips.addZone("CANDY", 6, 16, 30, 10),
  ]);
  /** Around the picture; the chart takes their room. */
  readonly #notes = globalScene.add.container(0, 0, [
    this.#ofRoot,
    addIcon(8, 25, 0.25, "items", "snb"),
    this.#caughtCount,
    this.#form,
    this.#lucara,
    this.moves,
    this.eggMoves,
  ]);
  readonly #ofCaught = globalScene.add.container(0, 0, [
    this.#notes,
    this.#shinyIcon,
    this.#gender,
    this.#luckLabel,
    this.#luck,
    ...this.#types,
    this.#growthLabel,
    this.#growth,
    this.traits,
  ]);
  #stats?: StatsContainer;

  constructor(screen: Screen) {
    super(globalScene);
    this.#screen = screen;
    this.add([this.#shinyOverlay, this.portrait, this.numberText, this.nameText, this.uncaughtText, this.#ofCaught]);
  }

  /** Made when it is first asked for. */
  get stats(): StatsContainer {
    if (!this.#stats) {
      this.#stats = new StatsContainer(11, 4).setScale(0.92).setVisible(false);
      this.add(this.#stats);
    }
    return this.#stats;
  }

  /** The chart of these values takes the picture's place; with none the picture is back. */
  showStats(ivs: number[] | null): void {
    this.stats.setVisible(!!ivs).updateIvs(ivs);
    this.portrait.setVisible(!ivs);
    this.#notes.setVisible(!ivs);
  }

  draw(choice: StarterChoice | null): void {
    const entry = choice && globalScene.gameData.bestiaryData[choice.species.speciesId];
    const isCaught = !!entry?.caughtAttr;
    const known = isCaught || entry?.seenAttr ? choice : null;
    colorAs(this.numberText, known?.shiny ? TextStyle.SUMMARY_GOLD : TextStyle.SUMMARY);
    this.numberText.setText(padInt(known?.species.speciesId ?? 0, 4)).setVisible(!!choice);
    const name = known && decodeNickname(this.#screen.preferencesOf(known.species).nickname, known.species.name);
    squeezeToFit(this.nameText.setText(name ?? (choice ? "???" : "")), 88);
    this.uncaughtText.setVisible(!!choice && !isCaught);
    this.#shinyOverlay.setVisible(!!known?.shiny);
    this.#ofCaught.setVisible(isCaught);
    if (known) {
      this.portrait.sprite.setTint(isCaught ? 0xffffff : SEEN_TINT);
      void this.portrait.show(...this.#screen.displayOf(known.species, known));
    } else {
      this.portrait.hide();
    }
    this.tips.refill(() => {
      if (choice && isCaught) {
        this.#drawLook(choice);
        this.#drawRecord(choice.species);
        this.#drawMoves(choice);
        this.traits.draw(choice, this.#screen.preferencesOf(choice.species));
      }
    });
  }

  #drawLook(choice: StarterChoice): void {
    const { species, shiny, variant } = choice;
    this.#shinyIcon.setVisible(shiny).setFrame(getVariantIcon(variant)).setTint(getVariantTint(variant));
    const gender = species.malePercent === null ? Gender.GENDERLESS : choice.female ? Gender.FEMALE : Gender.MALE;
    setTextColors(this.#gender, getGenderColor(gender), getGenderColor(gender, true)).setText(getGenderSymbol(gender));
    squeezeToFit(this.#form.setText(species.getFormNameToDisplay(choice.formIndex)), 60);
    const { type1, type2 } = formOf(choice);
    [type1, type2].forEach((type, i) => this.#types[i]!.setVisible(type !== null).setFrame(frameOf(type ?? type1)));
    this.#lucara.setVisible(knowsLucara()).setFrame(frameOf(choice.lucaraType));
    const rate = species.growthRate;
    const readable = toReadableString(GrowthRate[rate]);
    setTextColors(this.#growth, getGrowthRateColor(rate), getGrowthRateColor(rate, true));
    this.#growth.setText(t(`growth:${readable.replace(" ", "_")}`, { defaultValue: readable }));
    squeezeToFit(this.#growth, 68 - this.#growth.x);
  }

  /** What the player has got out of the species so far. */
  #drawRecord(species: CritterSpecies): void {
    const { gameData } = globalScene;
    const id = species.speciesId;
    const { caughtAttr, caughtCount, hatchedCount } = gameData.bestiaryData[id]!;
    const luck = gameData.getBestiaryAttrLuck(caughtAttr);
    this.#luckLabel.setVisible(luck > 0);
    this.#luck.setVisible(luck > 0).setText(String(luck));
    this.#luck.setTint(getVariantTint(Phaser.Math.Clamp(luck - 1, 0, 2) as Variant));
    this.#caughtCount.setText(String(caughtCount));
    this.#ofRoot.setVisible(!(id in critterPrevolutions));
    if (this.#ofRoot.visible) {
      const { candyCount, friendship } = gameData.starterData[id]!;
      const cap = getStarterValueFriendshipCap(speciesStarterCosts[id]);
      this.#candy.fill(friendship / cap, getCandyColors(id));
      this.#candyCount.setText(`x${candyCount}`);
      this.tips.set("CANDY", "", `${friendship}/${cap}`);
      this.#egg.setFrame(OWN_EGG.has(id) ? "tullow" : (getEggTierForSpecies(species) ?? 0));
      this.#hatchedCount.setText(String(hatchedCount));
    }
  }

  #drawMoves(choice: StarterChoice): void {
    const { gameData } = globalScene;
    const id = choice.species.speciesId;
    const further = getStarterMoves(choice, this.#screen.party.isEryou).length - MOVESET_SIZE;
    this.moves.draw(choice.moveset, further > 0 ? `(+${further})` : "");
    const isUnlocked = (slot: number): boolean => !!(gameData.starterData[id]!.eggMoves & (1 << slot));
    this.eggMoves.draw(gameData.getEffectiveEggMoves(id), t("starterSelectUiHandler:eggMoves"), isUnlocked);
  }
}
