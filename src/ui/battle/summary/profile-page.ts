import type { Ability } from "../../../abilities/ability";
import { CritterType, Nature } from "../../../core/enums/creature";
import { SummaryUiPage } from "../../../core/enums/menus";
import { PlayerGender } from "../../../core/enums/settings";
import { TextStyle } from "../../../core/enums/text-style";
import { UiTheme } from "../../../core/enums/ui";
import { toReadableString } from "../../../core/format";
import { globalScene } from "../../../core/global-scene";
import { getNatureName } from "../../../core/rules/natures";
import { getLuckTint, getVariantTint, type Variant } from "../../../core/rules/variants";
import { t } from "../../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import { getBiomeName } from "../../../data/biomes/biome-names";
import type { PlayerCritter } from "../../../field/player-critter";
import { achvs } from "../../../save/achvs";
import { squeezeToFit } from "../../text/fit";
import { escapeRichText, getBBCodeFrag } from "../../text/markup";
import { ScrollingText } from "../../text/scrolling-text";
import { closeLines } from "../../text/styles";
import { addBBCodeTextObject, addTextObject } from "../../text/text";
import { createAbilityLabel, getPromptTexture, SummaryPage } from "./page";

const DESCRIPTION = { x: 8, y: 73, width: 1200, lines: 2 };

interface AbilityEntry {
  parts: (Phaser.GameObjects.Components.Visible & Phaser.GameObjects.GameObject)[];
}

/** Where the creature comes from, its types and what it is able to do. */
export class ProfilePage extends SummaryPage {
  readonly #critter: PlayerCritter;
  readonly #ability: AbilityEntry;
  readonly #passive?: AbilityEntry;
  #isPassiveShown = false;

  constructor(critter: PlayerCritter) {
    super(SummaryUiPage.PROFILE);
    this.#critter = critter;
    this.#addOwner();
    this.#addTypes();
    this.#addLuck();
    this.#ability = this.#addAbility("ability", critter.getAbility(true), true);
    if (critter.hasPassive()) {
      const [passive] = critter.getAllPassiveAbilities();
      this.#passive = passive && this.#addAbility("passive", passive, false);
      const hasGrid = hasTriplePassives(critter);
      this.add(globalScene.add.image(203, hasGrid ? 57 : 61, getPromptTexture()).setScale(hasGrid ? 0.8 : 1));
    }
    this.#addMemo();
    this.#addDescription();
  }

  #addOwner(): void {
    const { trainerId } = globalScene.gameData;
    this.add([
      createOwnerLine(globalScene.player.name || t("critterSummary:unknown")),
      addTextObject(141, 19, `${t("critterSummary:idNo")}${trainerId}`, TextStyle.SUMMARY_ALT),
    ]);
  }

  #addTypes(): void {
    const label = addTextObject(7, 34, `${t("critterSummary:type")}/`, TextStyle.SUMMARY_ALT);
    const types = this.#critter.getTypes({ ignoreOverride: true }).slice(0, 2);
    const icons = types.map((type, i) =>
      globalScene.add
        .image(7 + label.displayWidth + 9 + 34 * i, 42, getLocalizedAtlasKey("types"), CritterType[type].toLowerCase())
        .setOrigin(0, 0.5),
    );
    this.add([label, ...icons]);
    if (achvs.LUCARALIZE.id in globalScene.gameData.achvUnlocks) {
      const frame = CritterType[this.#critter.getLucaraType()].toLowerCase();
      this.add(globalScene.add.image(200, 34, "button_lucara", frame));
    }
  }

  #addLuck(): void {
    const luck = this.#critter.getLuck();
    if (luck) {
      const label = addTextObject(141, 34, t("common:luckIndicator"), TextStyle.SUMMARY_ALT);
      const value = addTextObject(label.x + label.displayWidth + 2, 34, String(luck), TextStyle.SUMMARY);
      const isOnDark = globalScene.uiTheme === UiTheme.LEGACY;
      value.setTint(isOnDark ? getLuckTint(luck) : getVariantTint(Math.min(luck - 1, 2) as Variant));
      this.add([label, value]);
    }
  }

  #addAbility(kind: "ability" | "passive", ability: Ability, isShown: boolean): AbilityEntry {
    const { x, y, width, lines } = DESCRIPTION;
    const label = createAbilityLabel(7, 55, kind);
    const name = addTextObject(56, 54, ability.name, TextStyle.SUMMARY_ALT);
    const description = addTextObject(x, y, "", TextStyle.WINDOW_ALT, {
      wordWrap: { width: width, useAdvancedWrap: true },
    });
    new ScrollingText(description, lines).show(ability.description);
    const parts = [label, name, description];
    parts.forEach((part) => part.setVisible(isShown));
    this.add(parts);
    return { parts };
  }

  #addMemo(): void {
    const { metBiome, metLevel, metWave } = this.#critter;
    const nature = this.#critter.getNature();
    const { uiTheme } = globalScene;
    const mark = (value: string | number): string =>
      getBBCodeFrag(String(value), TextStyle.SUMMARY_RED, uiTheme) + getBBCodeFrag("", TextStyle.WINDOW_ALT, uiTheme);
    const memo = t("critterSummary:memoString", {
      metFragment: t(`critterSummary:metFragment.${metBiome === -1 ? "apparently" : "normal"}`, {
        biome: mark(getBiomeName(metBiome)),
        level: mark(metLevel),
        wave: mark(metWave || t("critterSummary:unknownTrainer")),
      }),
      natureFragment: t(`critterSummary:natureFragment.${toReadableString(Nature[nature])}`, {
        nature: mark(toReadableString(getNatureName(nature))),
      }),
    });
    const options = { wordWrap: { width: 1200, useAdvancedWrap: true }, ...closeLines(30) };
    this.add(addBBCodeTextObject(8, 112, memo, TextStyle.WINDOW_ALT, options));
  }

  #addDescription(): void {
    const options = {
      fontSize: "56px",
      wordWrap: { width: 1200, useAdvancedWrap: true },
      ...closeLines(14),
    };
    this.add(addTextObject(8, 158, this.#critter.species.getDescription(), TextStyle.WINDOW_ALT, options));
  }

  override get hasOtherSide(): boolean {
    return !!this.#passive;
  }

  /** The ability and the first passive one take turns. */
  override turn(): void {
    if (this.#passive) {
      this.#isPassiveShown = !this.#isPassiveShown;
      this.#passive.parts.forEach((part) => part.setVisible(this.#isPassiveShown));
      this.#ability.parts.forEach((part) => part.setVisible(!this.#isPassiveShown));
    }
  }
}

/** A long name makes way for the number beside it. */
export function createOwnerLine(username: string): Phaser.GameObjects.Text {
  const { SUMMARY_ALT_PINK, SUMMARY_ALT_BLUE } = TextStyle;
  const style = globalScene.gameData.gender === PlayerGender.FEMALE ? SUMMARY_ALT_PINK : SUMMARY_ALT_BLUE;
  const name = getBBCodeFrag(escapeRichText(username), style, globalScene.uiTheme);
  return squeezeToFit(addBBCodeTextObject(7, 19, `${t("critterSummary:ot")}/${name}`, TextStyle.SUMMARY_ALT), 130);
}

/** They are shown side by side. */
export const hasTriplePassives = ({ customCritterData }: PlayerCritter): boolean =>
  !!customCritterData.triplePassives?.length;
