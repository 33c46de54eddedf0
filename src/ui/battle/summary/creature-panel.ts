import Phaser from "phaser";
import { playShape } from "../../../anims/creature-colors";
import { starterColors } from "../../../battle/scene/assets";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { padInt } from "../../../core/numbers";
import { getGenderColor, getGenderSymbol } from "../../../core/rules/gender";
import { getSnareballAtlasKey } from "../../../core/rules/snareballs";
import { t } from "../../../core/text/i18n";
import { getStarterValueFriendshipCap, speciesStarterCosts } from "../../../data/starters/starter-costs";
import type { PlayerCritter } from "../../../field/player-critter";
import { FillingIcon } from "../../filling-icon";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { getTextColor } from "../../text/styles";
import { explain } from "./page";
import { ShinyStars } from "./shiny-stars";

const MAX_FRIENDSHIP = 255;

/** Who the creature is: its picture, name and level, and how well it knows the player. */
export class CreaturePanel extends Phaser.GameObjects.Container {
  readonly #shinyOverlay = globalScene.add.image(4, 32, "summary_overlay_shiny").setOrigin(0);
  readonly #number = addTextObject(6, 16, "", TextStyle.SUMMARY);
  readonly #sprite = globalScene.initCritterSprite(globalScene.add.sprite(53, 70, "critter__sub"), {
    ignoreOverride: true,
  });
  readonly #name = addTextObject(6, 111, "", TextStyle.SUMMARY);
  readonly #splicedIcon = globalScene.add.image(0, 115, "icon_spliced").setOrigin(0).setScale(0.75);
  readonly #stars = new ShinyStars(0, 115);
  readonly #ball = globalScene.add.sprite(96, 24, "snb").setScale(2 / 3);
  readonly #ribbon = globalScene.add.image(86, 146, "champion_ribbon").setOrigin(0);
  readonly #level = addTextObject(6, 128, "", TextStyle.SUMMARY_ALT);
  readonly #gender = addTextObject(92, 128, "", TextStyle.SUMMARY);
  readonly #candy = new FillingIcon(5, 146, "candy");
  readonly #candyCount = addTextObject(23, 145, "", TextStyle.SUMMARY);
  readonly #friendship = new FillingIcon(5, 162, "friendship");
  readonly #friendshipText = addTextObject(23, 161, "", TextStyle.SUMMARY);

  constructor() {
    super(globalScene, 0, 0);
    this.add([
      this.#shinyOverlay,
      this.#number,
      this.#sprite,
      this.#name,
      this.#splicedIcon,
      this.#stars,
      this.#ball,
      this.#ribbon,
      this.#level,
      this.#gender,
      this.#candy,
      this.#candyCount,
      this.#friendship,
      this.#friendshipText,
    ]);
    this.#splicedIcon.setInteractive();
  }

  show(critter: PlayerCritter): void {
    this.#showIdentity(critter);
    playShape(this.#sprite, critter);
    this.#showStars(critter);
    this.#showBonds(critter);
    critter.cry();
  }

  #showIdentity(critter: PlayerCritter): void {
    const style = critter.isShiny() ? TextStyle.SUMMARY_GOLD : TextStyle.SUMMARY;
    this.#number
      .setText(padInt(critter.species.speciesId, 4))
      .setColor(getTextColor(style, false, globalScene.uiTheme))
      .setShadowColor(getTextColor(style, true, globalScene.uiTheme));
    const marks = Number(critter.isFusion()) + Number(critter.isShiny());
    squeezeToFit(this.#name.setText(critter.getNameToRender()), 94 - 11 * marks);
    this.#ball.setFrame(getSnareballAtlasKey(critter.snareball));
    this.#level.setText(`${t("critterSummary:lv")}${critter.level}`);
    const gender = critter.getGender(true);
    this.#gender
      .setText(getGenderSymbol(gender))
      .setColor(getGenderColor(gender))
      .setShadowColor(getGenderColor(gender, true));
  }

  /** They follow the name. */
  #showStars(critter: PlayerCritter): void {
    this.#shinyOverlay.setVisible(critter.isShiny());
    const isFusion = critter.isFusion();
    const parents = [
      critter.species.getName(critter.formIndex),
      critter.fusionSpecies?.getName(critter.fusionFormIndex),
    ];
    this.#splicedIcon.setVisible(isFusion).setX(this.#name.x + this.#name.displayWidth + 2);
    explain(this.#splicedIcon, "", parents.join("/"));

    const before = isFusion ? this.#splicedIcon : this.#name;
    this.#stars.show(critter).setX(before.x + before.displayWidth + 1);
  }

  /** The candies of its kind, its own friendship, and whether its kind has won a classic run. */
  #showBonds(critter: PlayerCritter): void {
    const root = critter.species.getRootSpeciesId();
    const { starterData } = globalScene.gameData;
    const hasWon = (species: number): boolean => (starterData[species]?.classicWinCount ?? 0) > 0;
    this.#ribbon.setVisible(hasWon(root) && hasWon(critter.species.getRootSpeciesId(true)));

    const candyFriendship = starterData[root]?.friendship ?? 0;
    const cap = getStarterValueFriendshipCap(speciesStarterCosts[root]);
    this.#candy.fill(candyFriendship / cap, starterColors[root]);
    explain(this.#candy, "", `${candyFriendship}/${cap}`);
    this.#candyCount.setText(`x${starterData[root]?.candyCount ?? 0}`);

    this.#friendship.fill(critter.friendship / MAX_FRIENDSHIP);
    explain(this.#friendship, "", t("critterSummary:friendship"));
    this.#friendshipText.setText(`${critter.friendship || 0} / ${MAX_FRIENDSHIP}`);
  }
}
