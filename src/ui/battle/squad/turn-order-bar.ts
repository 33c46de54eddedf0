import Phaser from "phaser";
import { getQorvaHudOrderState, updateQorvaTurnOrderBar } from "../../../constellations/turn-order";
import type { BattlerIndex } from "../../../core/enums/battle";
import { CritterType, Stat } from "../../../core/enums/creature";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { guarded } from "../../../core/guarded";
import { getTypeDamageMultiplier, getTypeName } from "../../../core/rules/type-chart";
import { t } from "../../../core/text/i18n";
import { levelText } from "../../../core/text/labelled";
import type { Critter } from "../../../field/critter";
import { addZone } from "../pointing";
import { isBattleInView } from "./squad-view";
import { addSquadWindow, label, onPress } from "./widgets";

const COLUMN_HEIGHT = 88;
const TALLEST_ENTRY = 14;
const ICON_SCALE = 0.25;
const DETAIL = { x: 17, y: 5, width: 80, padding: 3 };
const ENTRY_NAME = "qorva-turn-order-entry";
const ATTACK_TYPES = Array.from({ length: CritterType.FAIRY + 1 }, (_, type): CritterType => type);

let bar: TurnOrderBar | undefined;

/** At every frame. */
export function ensureQorvaTurnOrderBar(): void {
  if (globalScene.gameMode?.fightsInSquads && isBattleInView()) {
    guarded("The turn order could not be drawn:", refreshBar, undefined);
  } else {
    bar?.destroy();
    bar = undefined;
  }
}

function refreshBar(): void {
  const state = getQorvaHudOrderState();
  if (state.order.length === 0) {
    updateQorvaTurnOrderBar(deriveOrderFromField());
  }
  // Whoever has fallen since, or has left its place to another, is no longer to act.
  const field = globalScene.getField();
  const actors = state.order.flatMap((slot) => (field[slot]?.isActive(true) ? field[slot] : []));
  if (!bar?.shows(state.order, actors) || bar.parentContainer !== globalScene.fieldUI) {
    bar?.destroy();
    bar = new TurnOrderBar(state.order, actors);
    // The list of the field's effects opens over it.
    globalScene.fieldUI.add(bar).moveBelow<Phaser.GameObjects.GameObject>(bar, globalScene.arenaFlyout);
  }
  bar.focusOn(state.focus);
}

/** Until the first round of a wave has an order. */
function deriveOrderFromField(): BattlerIndex[] {
  return globalScene
    .getField(true)
    .toSorted((a, b) => b.getEffectiveStat(Stat.SPD) - a.getEffectiveStat(Stat.SPD))
    .map((critter) => critter.getBattlerIndex());
}

/** Who is still to act in a squad's round, from the top down. A press on one tells its weaknesses. */
class TurnOrderBar extends Phaser.GameObjects.Container {
  readonly #order: readonly BattlerIndex[];
  readonly #actors: readonly Critter[];
  readonly #icons = new Map<BattlerIndex | undefined, Phaser.GameObjects.Container>();
  #focus?: BattlerIndex;
  #bob?: Phaser.Tweens.Tween;
  #detail?: { of: Critter; panel: Phaser.GameObjects.Container };

  constructor(order: readonly BattlerIndex[], actors: readonly Critter[]) {
    super(globalScene, 12, -151);
    this.#order = order;
    this.#actors = actors;
    const height = Math.min(TALLEST_ENTRY, COLUMN_HEIGHT / actors.length);
    const createEntry = (actor: Critter, i: number) => this.#createEntry(actor, actor.getBattlerIndex(), i, height);
    this.setName("qorva-turn-order").add(actors.map(createEntry));
    const dismiss = (_pointer: unknown, pressed: Phaser.GameObjects.GameObject[]): void => {
      if (!pressed.some(({ name }) => name.startsWith(ENTRY_NAME))) {
        this.#closeDetail();
      }
    };
    globalScene.input.on("pointerdown", dismiss);
    this.once("destroy", () => {
      globalScene.input.off("pointerdown", dismiss);
      this.#bob?.remove();
    });
  }

  shows(order: readonly BattlerIndex[], actors: readonly Critter[]): boolean {
    return (
      order === this.#order &&
      actors.length === this.#actors.length &&
      actors.every((actor, i) => actor === this.#actors[i])
    );
  }

  focusOn(slot: BattlerIndex | undefined): void {
    if (slot === this.#focus) {
      return;
    }
    this.#bob?.remove();
    this.#icons.get(this.#focus)?.setY(0);
    this.#focus = slot;
    const targets = this.#icons.get(slot);
    this.#bob =
      targets &&
      globalScene.tweens.add({ targets, y: -2.5, duration: 1000, yoyo: true, repeat: -1, ease: "Sine.easeInOut" });
  }

  #createEntry(critter: Critter, slot: BattlerIndex, place: number, height: number): Phaser.GameObjects.Container {
    const { add } = globalScene;
    const [scale, alpha] = place === 0 ? [1.3 * ICON_SCALE, 1] : [ICON_SCALE, 0.7];
    const icon = globalScene
      .addCritterIcon(critter, 0, -16 * scale, { originY: 0 })
      .setScale(scale)
      .setAlpha(alpha);
    this.#icons.set(slot, add.container(0, 0, [icon]));
    const zone = addZone(-8, -height / 2, 16, height).setName(`${ENTRY_NAME}-${slot}`);
    return add.container(0, place * height, [
      addSquadWindow(-7.5, 0.4 - height / 2, 15, height - 0.8),
      this.#icons.get(slot)!,
      add.rectangle(-6.5, 0, 1, 0.6 * height, critter.isPlayer() ? 0x4aa3ff : 0xff5a5a).setAlpha(alpha),
      ...(place === 0 ? [add.image(-9, 0, "cursor").setScale(0.4)] : []),
      onPress(zone, () => this.#toggleDetail(critter)),
    ]);
  }

  #toggleDetail(critter: Critter): void {
    const wasOpen = this.#detail?.of === critter;
    this.#closeDetail();
    if (wasOpen) {
      return;
    }
    const { x, y, width, padding } = DETAIL;
    const text = label(padding, padding, 36, TextStyle.WINDOW, buildDetailLines(critter).join("\n"));
    text.setWordWrapWidth(6 * (width - 2 * padding), true);
    const window = addSquadWindow(0, 0, width, text.displayHeight + 2 * padding).setInteractive();
    const panel = globalScene.add.container(x, y, [window, text]).setName("qorva-turn-order-detail");
    this.#detail = { of: critter, panel };
    this.add(panel);
    globalScene.fieldUI.bringToTop(this);
  }

  #closeDetail(): void {
    this.#detail?.panel.destroy();
    this.#detail = undefined;
  }
}

function buildDetailLines(critter: Critter): string[] {
  return [
    `${critter.name} ${levelText(critter.level)}`,
    `${t("critterInfo:Stat.HPshortened")} ${critter.hp}/${critter.getMaxHp()}`,
    t("constellations/hud:order.weaknesses", { types: weaknessText(critter) }),
  ];
}

function weaknessText(critter: Critter): string {
  const defending = critter.getTypes({ includeLucaraType: true, forDefend: true });
  const weaknesses = ATTACK_TYPES.flatMap((attack) => {
    const factor = defending.reduce((product: number, type) => product * getTypeDamageMultiplier(attack, type), 1);
    return factor > 1 ? getTypeName(attack) + (factor > 2 ? `×${factor}` : "") : [];
  });
  return weaknesses.join(" ") || t("constellations/hud:order.none");
}
