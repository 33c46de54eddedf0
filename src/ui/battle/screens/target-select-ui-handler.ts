import { setQorvaTurnOrderFocus } from "../../../constellations/turn-order";
import { BattlerIndex } from "../../../core/enums/battle";
import { Button } from "../../../core/enums/button";
import { MoveCategory } from "../../../core/enums/move";
import type { MoveId } from "../../../core/enums/move-id";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { allMoves } from "../../../moves/all-moves";
import { getMoveTargets } from "../../../moves/targets";
import { revealBattleInfo, showBattleInfoForActorOnly } from "../info/squad-panels";
import { addChoiceZone, takesPointer } from "../pointing";
import { registerScreen } from "../../screens";
import { UiHandler } from "../../ui-handler";
import { showEffectiveness } from "./effectiveness";

interface TargetRequest {
  /** Of the creature that acts. */
  fieldIndex: number;
  /** None when a ball is thrown or a supporter acts. */
  move?: MoveId;
  /** Nobody, when the player has changed their mind. */
  choose: (targets: BattlerIndex[]) => void;
  /** Instead of those that the move or ball can reach. */
  candidates?: BattlerIndex[];
}

const critterAt = (index: BattlerIndex): Critter | undefined => globalScene.getField()[index];
const isPlayerSide = (index: BattlerIndex): boolean => !!critterAt(index)?.isPlayer();

/** The player points at whom a move or ball is meant for, or confirms all it will hit. */
export class TargetSelectUiHandler extends UiHandler<TargetRequest> {
  #fieldIndex = 0;
  #answer: TargetRequest["choose"] = () => {};
  #targets: BattlerIndex[] = [];
  #isMultiple = false;
  #isAttack = false;
  /** By the acting creature's place, whom it was last pointed at. */
  readonly #remembered = new Map<number, BattlerIndex>();
  #highlighted: Critter[] = [];
  #tweens: Phaser.Tweens.Tween[] = [];
  #zones!: Phaser.GameObjects.Container;

  constructor(mode: UiMode) {
    super(mode);
    this.cursor = -1;
  }

  override setup(): void {
    this.#zones = globalScene.add.container(0, -globalScene.scaledCanvas.height);
    this.getUi().add(this.#zones);
  }

  override show(request: TargetRequest): boolean {
    const { move, candidates } = request;
    super.show(request);
    this.#fieldIndex = request.fieldIndex;
    this.#answer = request.choose;
    this.#isAttack = !!move && allMoves[move]?.category !== MoveCategory.STATUS;
    this.#findTargets(move, candidates);
    if (!this.#targets.length) {
      return false;
    }
    this.#resetCursor();
    showEffectiveness(this.#user, move === undefined ? undefined : allMoves[move]);
    this.#targets.forEach((index) => this.#addZones(index));
    return true;
  }

  /** The creature can be pointed at, and so can its panel. */
  #addZones(index: BattlerIndex): void {
    const critter = critterAt(index);
    const box = critter?.battleInfo?.visible && critter.battleInfo.getByName<Phaser.GameObjects.Image>("box");
    const select = (): boolean => !this.#isMultiple && index !== this.cursor && this.setCursor(index);
    for (const picture of [critter?.getSprite(), box]) {
      if (picture) {
        const { x, y, width, height } = picture.getBounds();
        this.#zones.add(addChoiceZone([x / 6, y / 6, width / 6, height / 6], { mode: UiMode.TARGET_SELECT, select }));
      }
    }
  }

  /**
   * A press on a creature's card in a squad's display answers at once. Where an attack is aimed, an ally's is only marked:
   * on all other screens its card tells how it is.
   */
  selectSquadTarget(critter: Critter): boolean {
    const index = critter.getBattlerIndex();
    if (!takesPointer(UiMode.TARGET_SELECT) || !this.#targets.includes(index)) {
      return false;
    }
    if (this.setCursor(index) && this.#isAttack && isPlayerSide(index)) {
      this.getUi().playSelect();
      return true;
    }
    return this.getUi().processInput(Button.ACTION);
  }

  get #user(): Critter {
    return globalScene.getPlayerField()[this.#fieldIndex]!;
  }

  #findTargets(move: MoveId | undefined, candidates?: BattlerIndex[]): void {
    this.#isMultiple = false;
    if (candidates) {
      this.#targets = candidates;
    } else if (move !== undefined && allMoves[move]) {
      const { targets, multiple, primaryTargetSelect } = getMoveTargets(this.#user, move);
      this.#targets = targets;
      this.#isMultiple = multiple && !primaryTargetSelect;
    } else {
      this.#targets = globalScene
        .getEnemyField()
        .filter((enemy) => enemy.isActive(true))
        .map((enemy) => enemy.getBattlerIndex());
    }
  }

  #resetCursor(): void {
    const remembered = this.#remembered.get(this.#fieldIndex);
    const isStale =
      remembered === undefined ||
      remembered < BattlerIndex.ENEMY ||
      this.#user.battleSummonData?.waveTurnCount === 1 ||
      !this.#targets.includes(remembered);
    this.setCursor(isStale ? this.#targets[0]! : remembered);
  }

  override processInput(button: Button): boolean {
    let isUsed = false;
    if (button === Button.ACTION || button === Button.CANCEL) {
      this.#remembered.set(this.#fieldIndex, this.cursor);
      const chosen = this.#isMultiple ? this.#targets : [this.cursor];
      this.#answer(button === Button.ACTION ? chosen : []);
      isUsed = true;
    } else if (!this.#isMultiple) {
      isUsed = this.#move(button);
    }
    if (isUsed) {
      this.getUi().playSelect();
    }
    return isUsed;
  }

  #move(button: Button): boolean {
    if (button === Button.UP || button === Button.DOWN) {
      const target = this.#targets.find((index) => isPlayerSide(index) === (button === Button.DOWN));
      return target !== undefined && this.setCursor(target);
    }
    const step = { [Button.LEFT]: -1, [Button.RIGHT]: 1 }[button as Button.LEFT];
    const side = this.#targets.filter((index) => isPlayerSide(index) === isPlayerSide(this.cursor));
    if (!step || side.length < 2) {
      return false;
    }
    const at = Math.max(side.indexOf(this.cursor), 0);
    return this.setCursor(side[(at + step + side.length) % side.length]!);
  }

  override setCursor(cursor: number): boolean {
    this.#eraseCursor();
    const pointedAt = critterAt(cursor);
    this.#highlighted = (this.#isMultiple ? this.#targets.map(critterAt) : [pointedAt]).filter((critter) => !!critter);
    if (pointedAt && !this.#isMultiple) {
      revealBattleInfo(pointedAt);
    } else {
      setQorvaTurnOrderFocus(null);
    }
    const question = this.#isMultiple ? "aimAtAll" : "aimAt";
    this.getUi()
      .getMessageHandler()
      .showText(t(`fightUiHandler:${question}`, { critterName: getCritterNameWithAffix(pointedAt) }), { delay: 0 });
    const moved = super.setCursor(cursor);
    const flash = globalScene.tweens.addCounter({
      from: 1,
      to: 0.25,
      duration: fixedInt(450),
      ease: "Sine.easeInOut",
      yoyo: true,
      repeat: -1,
      repeatDelay: 150,
      onUpdate: (tween) => this.#highlighted.forEach((critter) => fade(critter, tween.getValue() ?? 1)),
    });
    const bobs = this.#highlighted.flatMap(({ battleInfo }) =>
      battleInfo
        ? globalScene.tweens.add({
            targets: battleInfo,
            y: { getStart: () => battleInfo.getBaseY(), getEnd: () => battleInfo.getBaseY() + 1 },
            duration: fixedInt(250),
            ease: "Linear",
            loop: -1,
            yoyo: true,
          })
        : [],
    );
    this.#tweens = [flash, ...bobs];
    return moved;
  }

  #eraseCursor(): void {
    this.#tweens.forEach((tween) => tween.stop());
    this.#tweens = [];
    for (const critter of this.#highlighted) {
      fade(critter, 1);
      // Behind its doll a creature is only half to be seen.
      critter.setAlpha(critter.getTag("SubstituteTag") ? 0.5 : 1);
      critter.battleInfo?.resetY();
    }
    this.#highlighted = [];
  }

  override clear(): void {
    super.clear();
    showBattleInfoForActorOnly(this.#user);
    setQorvaTurnOrderFocus(null);
    this.#zones.removeAll(true);
    showEffectiveness(this.#user);
    this.getUi().getMessageHandler().clearText();
    this.#eraseCursor();
  }
}
registerScreen(UiMode.TARGET_SELECT, () => new TargetSelectUiHandler(UiMode.TARGET_SELECT), {
  fade: "shared",
  leavesBattleInView: true,
  showsArenaFlyout: true,
  tapBesideLeaves: true,
});

/** With what it holds. */
function fade(critter: Critter, alpha: number): void {
  critter.setAlpha(alpha);
  const icons = globalScene.getModifierBar(true).getAll("name", String(critter.id));
  icons.forEach((icon) => (icon as Phaser.GameObjects.Container).setAlpha(alpha));
}

declare module "../../screens" {
  interface ScreenRequests {
    [UiMode.TARGET_SELECT]: TargetRequest;
  }
}
