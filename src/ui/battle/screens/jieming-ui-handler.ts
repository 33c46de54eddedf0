import { findCritterIcon } from "../../../battle/scene/sprites";
import { isSkillReady, skillCooldownRemaining } from "../../../constellations/jieming/cooldowns";
import { getJiemingCounterFor, getJiemingSkillsFor, type JiemingSkill } from "../../../constellations/jieming/modules";
import { getJiemingCritter, getJiemingTargets } from "../../../constellations/jieming/supporter";
import type { BattlerIndex } from "../../../core/enums/battle";
import { Button } from "../../../core/enums/button";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { registerScreen } from "../../screens";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { UiHandler } from "../../ui-handler";
import { addWindow } from "../../window";
import { addChoiceZone } from "../pointing";
import { usesSquadHud } from "../squad/squad-view";
import type { TurnRequest } from "./turn-screen";

/** Three skills, and the way back. */
const ROWS = 4;
const WIDTH = 96;
const PADDING = 6.75;
const PITCH = 14;
const COUNTER_STRIP = PITCH * 1.15;
const HEIGHT = Math.ceil(PADDING + ROWS * PITCH + COUNTER_STRIP);
const DESCRIPTION_LINES = 4;
const DESCRIPTION_SIZES = [72, 65, 58, 50, 43];

const topOf = (row: number): number => PADDING + COUNTER_STRIP + PITCH * row - HEIGHT - 3;

/** The supporter's skills. Using one costs the creature whose command is asked for nothing. */
export class JiemingUiHandler extends UiHandler<TurnRequest> {
  #container!: Phaser.GameObjects.Container;
  #rows!: { name: Phaser.GameObjects.Text; wait: Phaser.GameObjects.Text }[];
  #arrow!: Phaser.GameObjects.Image;
  #counter!: Phaser.GameObjects.Text;
  #icon!: Phaser.GameObjects.Image;
  #user!: Critter;
  #skills: JiemingSkill[] = [];
  #fieldIndex = 0;

  override setup(): void {
    const font = { fontSize: "72px" };
    this.#rows = Array.from({ length: ROWS }, (_, row) => ({
      name: addTextObject(PADDING + 7, topOf(row), "", TextStyle.WINDOW, font),
      wait: addTextObject(WIDTH - PADDING, topOf(row), "", TextStyle.STATS_LABEL, font).setOrigin(1, 0),
    }));
    const zones = this.#rows.map((_, row) =>
      addChoiceZone([2, topOf(row), WIDTH - 4, PITCH - 1], {
        mode: UiMode.JIEMING,
        select: () => row !== this.cursor && this.setCursor(row),
        atOnce: row === ROWS - 1,
      }),
    );
    this.#counter = addTextObject(WIDTH - PADDING, topOf(-0.5), "", TextStyle.WINDOW, { fontSize: "58px" }).setOrigin(
      1,
      0.5,
    );
    this.#icon = globalScene.add.image(0, topOf(-0.5), "cursor");
    this.#arrow = globalScene.add.image(PADDING + 2, 0, "cursor");
    this.#container = globalScene.add
      .container(0, 0, [addWindow(0, 0, WIDTH, HEIGHT).setOrigin(0, 1), this.#counter, this.#icon, this.#arrow])
      .add([...this.#rows.flatMap(({ name, wait }) => [name, wait]), ...zones])
      .setVisible(false);
    this.getUi().add(this.#container);
  }

  override show(request: TurnRequest): boolean {
    const user = getJiemingCritter();
    if (!user) {
      return false;
    }
    super.show(request);
    this.#fieldIndex = request.fieldIndex;
    this.#user = user;
    this.#skills = [...getJiemingSkillsFor(user)];
    this.#rows.forEach(({ name, wait }, row) => {
      const skill = this.#skills[row];
      const left = skill ? skillCooldownRemaining(user, skill) : 0;
      const alpha = left > 0 || skill?.unavailableReason?.(user) ? 0.4 : 1;
      squeezeToFit(name.setText(skill?.name ?? t("constellations/jieming:cancel")).setAlpha(alpha), WIDTH - 34);
      wait.setText(left > 0 ? String(left) : "").setAlpha(alpha);
    });
    this.#showCounter(user);
    this.setCursor(0);
    const [x, y] = usesSquadHud(globalScene.gameMode) ? [85, -64] : [80, -49];
    this.#container.setPosition(x, y).setVisible(true);
    return true;
  }

  /** The icon says who supports, whether it counts anything or not. */
  #showCounter(user: Critter): void {
    const count = getJiemingCounterFor(user)?.read(user);
    const [atlas, frame] = findCritterIcon(globalScene, user);
    const hasIcon = globalScene.textures.exists(atlas) && globalScene.textures.get(atlas).has(frame);
    this.#counter.setText(count ? `${count.value}/${count.max}` : "");
    this.#icon.setVisible(hasIcon);
    if (hasIcon) {
      this.#icon.setTexture(atlas, frame).setScale((PITCH * 0.85) / this.#icon.frame.cutHeight);
      this.#icon.setX(this.#counter.x - this.#counter.displayWidth - PITCH * 0.6);
    } else {
      console.warn(`[解明角标] 图集 ${atlas} 里没有帧 ${frame}`);
    }
  }

  override setCursor(cursor: number): boolean {
    const moved = super.setCursor(cursor);
    this.#arrow.setY(topOf(cursor + 0.5));
    const skill = this.#skills[cursor];
    if (skill) {
      const left = skillCooldownRemaining(this.#user, skill);
      this.#describe(
        left > 0 ? `${t("constellations/jieming:cooling", { left })}\n${skill.description}` : skill.description,
      );
    }
    return moved;
  }

  /** As large as the message box allows. */
  #describe(description: string): void {
    const box = this.getUi().getMessageHandler();
    const { text } = box;
    box.clearText();
    box.useWholeWidth();
    text.setMaxLines(DESCRIPTION_LINES).setText(description);
    DESCRIPTION_SIZES.some(
      (size) =>
        text.setFontSize(size).getWrappedText(description).length <= DESCRIPTION_LINES && text.displayHeight <= 38,
    );
    text.setY(-Math.max(text.displayHeight - 32, 0) / 2);
  }

  override processInput(button: Button): boolean {
    const skill = this.#skills[this.cursor];
    const confirms = button === Button.ACTION || button === Button.SUBMIT;
    let isUsed = true;
    if (button === Button.CANCEL || (confirms && !skill)) {
      this.#goBack();
    } else if (confirms) {
      isUsed = this.#choose(skill!);
      if (!isUsed) {
        this.getUi().playError();
      }
    } else if (button === Button.UP) {
      isUsed = this.cursor > 0 && this.setCursor(this.cursor - 1);
    } else {
      isUsed = button === Button.DOWN && this.cursor < this.#skills.length - 1 && this.setCursor(this.cursor + 1);
    }
    if (isUsed) {
      this.getUi().playSelect();
    }
    return isUsed;
  }

  #choose(skill: JiemingSkill): boolean {
    if (!isSkillReady(this.#user, skill)) {
      return false;
    }
    const reason = skill.unavailableReason?.(this.#user);
    if (reason) {
      this.#describe(t("constellations/jieming:blocked", { skill: skill.name, reason }));
      return false;
    }
    if (skill.needsAllyTarget && (skill.targetRequired?.(this.#user) ?? true)) {
      return this.#aim(skill, getJiemingTargets());
    }
    if (skill.needsEnemyTarget) {
      return this.#aim(
        skill,
        globalScene.getEnemyField().filter((enemy) => enemy.isActive(true)),
      );
    }
    this.#confirm(skill);
    return true;
  }

  #aim(skill: JiemingSkill, candidates: Critter[]): boolean {
    const ui = this.getUi();
    const fieldIndex = this.#fieldIndex;
    const choose = ([target]: BattlerIndex[]): void =>
      target === undefined ? void ui.setMode(UiMode.JIEMING, { fieldIndex }) : this.#confirm(skill, target);
    if (candidates.length > 0) {
      const places = candidates.map((critter) => critter.getBattlerIndex());
      void ui.setMode(UiMode.TARGET_SELECT, { fieldIndex, choose, candidates: places });
    }
    return candidates.length > 0;
  }

  #confirm(skill: JiemingSkill, target?: BattlerIndex): void {
    const phase = globalScene.getCurrentPhase();
    if (phases.is(phase, "CommandPhase") && phase.handleJiemingCommand(skill.id, target)) {
      phase.end();
    } else {
      this.#goBack();
    }
  }

  #goBack(): void {
    void this.getUi().setMode(UiMode.COMMAND, { fieldIndex: this.#fieldIndex });
  }

  override clear(): void {
    super.clear();
    this.#container.setVisible(false);
    this.#skills = [];
    const box = this.getUi().getMessageHandler();
    box.clearText();
    box.text.setFontSize(box.originalMessageFontSize).setMaxLines(2).setY(0);
  }
}
registerScreen(UiMode.JIEMING, () => new JiemingUiHandler(UiMode.JIEMING), { leavesBattleInView: true });

declare module "../../screens" {
  interface ScreenRequests {
    [UiMode.JIEMING]: TurnRequest;
  }
}
