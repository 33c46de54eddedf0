import Phaser from "phaser";
import { allAbilities } from "../../../abilities/ability";
import { PassiveAttr } from "../../../core/enums/creature";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { getNatureName } from "../../../core/rules/natures";
import { t } from "../../../core/text/i18n";
import type { CritterSpecies } from "../../../data/species/critter-species";
import type { StarterAttributes } from "../../../save/starter-preferences";
import { getPanelTextSizes } from "../../species-grid/panel-texts";
import type { PanelTips } from "../../species-grid/panel-tips";
import { squeezeToFit } from "../../text/fit";
import { addBBCodeTextObject, addTextObject, colorAs } from "../../text/text";
import { formOf, type StarterChoice } from "./choice";

const HIDDEN_ABILITY = 2;
const RIGHT = 103;
const LINE_HEIGHT = 9;

/** The lines of the panel that name ability, passive and nature. */
export class Traits extends Phaser.GameObjects.Container {
  readonly abilityText: Phaser.GameObjects.Text;
  readonly critterPassiveText: Phaser.GameObjects.Text;
  readonly natureText: Phaser.GameObjects.Text;
  readonly #passiveMark = globalScene.add.image(0, 0, "icon_lock").setOrigin(0, 0.5).setScale(0.28);
  readonly #tips: PanelTips;

  constructor(tips: PanelTips) {
    const { info, x, yOffset } = getPanelTextSizes();
    super(globalScene, 0, 127 + yOffset);
    this.#tips = tips;
    const font = { fontSize: info };
    const labels = ["ability", "passive", "nature"].map((key, i) =>
      addTextObject(6, i * LINE_HEIGHT, t(`starterSelectUiHandler:${key}`), TextStyle.SUMMARY_ALT, font),
    );
    const left = Math.max(x, ...labels.map((label) => label.x + label.displayWidth + 2));
    this.abilityText = addTextObject(left, 0, "", TextStyle.SUMMARY_ALT, font);
    this.critterPassiveText = addTextObject(left, LINE_HEIGHT, "", TextStyle.SUMMARY_ALT, font);
    this.natureText = addBBCodeTextObject(left, 2 * LINE_HEIGHT, "", TextStyle.SUMMARY_ALT, font);
    this.add([...labels, this.abilityText, this.critterPassiveText, this.natureText, this.#passiveMark]);
    this.add([
      tips.addZone("ABILITY", 6, 0, RIGHT - 6, LINE_HEIGHT),
      tips.addZone("PASSIVE", 6, LINE_HEIGHT, RIGHT - 6, LINE_HEIGHT),
    ]);
  }

  /** The abilities are those of `shown`, the stage and form that would take the field. */
  draw(choice: StarterChoice, shown: StarterChoice, remembered: StarterAttributes): void {
    const room = RIGHT - this.abilityText.x;
    const ability = allAbilities[formOf(shown).getAbility(choice.abilityIndex) || shown.species.ability1]!;
    colorAs(
      this.abilityText,
      choice.abilityIndex === HIDDEN_ABILITY ? TextStyle.SUMMARY_ALT_GOLD : TextStyle.SUMMARY_ALT,
    );
    squeezeToFit(this.abilityText.setText(ability.name), room);
    this.#tips.set("ABILITY", ability.name, ability.description);
    this.#drawPassive(choice.species, shown, remembered, room);
    squeezeToFit(
      this.natureText.setText(
        getNatureName(choice.nature, {
          includeStatEffects: true,
          forStarterSelect: true,
          uiTheme: globalScene.uiTheme,
        }),
      ),
      room,
    );
  }

  #drawPassive(
    starter: CritterSpecies,
    { species, formIndex }: StarterChoice,
    { ptPassive = -1 }: StarterAttributes,
    room: number,
  ): void {
    const { gameData, gameMode, run } = globalScene;
    const passive = allAbilities[ptPassive] ?? allAbilities[species.getPassiveAbility(formIndex)]!;
    const { UNLOCKED, ENABLED } = PassiveAttr;
    // Where passives are sold, one service brings everybody's.
    const sold = run.ptStart.ptSoudachePendingPassiveService ? UNLOCKED | ENABLED : 0;
    const bits = gameMode.sellsPassives ? sold : gameData.starterData[starter.speciesId]!.passiveAttr;
    const isUnlocked = !!(bits & UNLOCKED);
    const works = isUnlocked && !!(bits & ENABLED);
    const text = squeezeToFit(this.critterPassiveText.setText(passive.name), room - 7).setAlpha(works ? 1 : 0.8);
    this.#passiveMark
      .setVisible(!works)
      .setTexture(isUnlocked ? "icon_stop" : "icon_lock")
      .setPosition(text.x + text.displayWidth + 1, text.y + text.displayHeight / 2);
    this.#tips.set("PASSIVE", passive.name, passive.description);
  }
}
