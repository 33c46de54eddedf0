import Phaser from "phaser";
import { CritterType } from "../../../core/enums/creature";
import { Stat } from "../../../core/enums/creature";
import { ChallengeId } from "../../../core/enums/run";
import { TextStyle } from "../../../core/enums/text-style";
import { formatStat } from "../../../core/format";
import { globalScene } from "../../../core/global-scene";
import { getNatureName, getNatureStatMultiplier } from "../../../core/rules/natures";
import { getTypeRgb } from "../../../core/rules/type-chart";
import { getVariantTint } from "../../../core/rules/variants";
import { WIDE_LETTER } from "../../../core/text/fonts";
import { t } from "../../../core/text/i18n";
import { labelled } from "../../../core/text/labelled";
import type { Critter } from "../../../field/critter";
import type { CritterHeldItemModifier } from "../../../items/held-item";
import { modifierClasses } from "../../../items/modifier";
import { modifierSortFunc } from "../../../items/modifier-bar";
import type { SessionSaveData } from "../../../save/records/session-save-data";
import { squeezeToFit } from "../../text/fit";
import { addBBCodeTextObject, addTextObject } from "../../text/text";
import { isEndless } from "./facts-panel";
import { withCritter } from "./saved-run";

type Piece = Phaser.GameObjects.GameObject;

const WIDTH = 221;
const PITCH = 25.7;
const HEIGHT = PITCH - 1.7;
const INFO = { x: 28, width: 52 };
const TINY = { fontSize: "34px", lineSpacing: 1 };
const ROOMY_ITEMS = 12;
const SHOWN_ITEMS = 37;
const ITEMS_IN_ROW = 19;

export function createMemberRows(run: SessionSaveData): MemberRow[] {
  const held = run.modifiers.flatMap((data) => {
    const item = data.toModifier();
    // Without its holder in play, an item knows no limit to go by and is built as a single one.
    return modifierClasses.is(item, "CritterHeldItemModifier")
      ? Object.assign(item, { stackCount: data.stackCount })
      : [];
  });
  // A guest beside six leaves less height for each.
  const scale = Math.min(6 / run.party.length, 1);
  const isPassiveForAll =
    run.ptSoudachePassiveEnabled || run.challenges.some(({ id, value }) => id === ChallengeId.SUIJI && value === 3);
  return run.party.map((data, index) => {
    const own = held.filter(({ critterId }) => critterId === data.id).toSorted(modifierSortFunc);
    const y = 25 + PITCH * scale * index;
    const itemScale = isEndless(run) ? 0.25 : 0.5;
    return withCritter(data, (critter) => {
      critter.passive ||= isPassiveForAll;
      return new MemberRow(critter, y, own, itemScale).setScale(1, scale);
    });
  });
}

/** A member of a saved party, with either its details or what it holds. */
export class MemberRow extends Phaser.GameObjects.Container {
  readonly #details: Phaser.GameObjects.Container;
  readonly #items: Phaser.GameObjects.Container;

  constructor(critter: Critter, y: number, held: CritterHeldItemModifier[], itemScale: number) {
    super(globalScene, 96.5, y);
    const { add } = globalScene;
    this.#details = add.container(0, 0, [
      ...createInfo(critter),
      createStats(critter, 83, [Stat.HP, Stat.ATK, Stat.DEF]),
      createStats(critter, 107, [Stat.SPATK, Stat.SPDEF, Stat.SPD]),
      ...createMoves(critter),
    ]);
    this.#items = add.container(INFO.x, 0, createItems(critter, held, itemScale)).setVisible(false);
    const icon = globalScene.addCritterIcon(critter, 14, 0, { originY: 0, ignoreOverride: true }).setScale(0.75);
    this.add([createGround(critter), icon, this.#details, this.#items]);
  }

  showDetails(isOn: boolean): void {
    this.#details.setVisible(isOn);
    this.#items.setVisible(!isOn);
  }
}

function createGround(critter: Critter): Piece {
  const [first, second = first] = critter
    .getTypes({ ignoreOverride: true })
    .map((type) => new Phaser.Display.Color(...getTypeRgb(type)));
  return globalScene.add
    .rectangle(
      0,
      0,
      WIDTH,
      HEIGHT,
      Phaser.Display.Color.GetColor(0.55 * first.red, 0.55 * first.green, 0.55 * first.blue),
    )
    .setOrigin(0)
    .setRounded(3)
    .setStrokeStyle(1, second.color, 0.95);
}

function createInfo(critter: Critter): Piece[] {
  const label = (key: string): string => abbreviate(t(key));
  const passives = critter.hasPassive() ? critter.getAllPassiveAbilities().map(({ name }) => name) : [];
  const marks = createMarks(critter);
  const lines = [
    critter.getNameToRender(),
    `${t("saveSlotSelectUiHandler:lv")}${formatStat(critter.level, true)} - ${getNatureName(critter.getNature())}`,
    labelled(label("critterSummary:ability"), critter.getAbility(true).name),
    ...(passives.length > 0 ? [labelled(label("critterSummary:passive"), passives.join(" / "))] : []),
  ].map((line, i, all) => {
    const text = addTextObject(INFO.x, HEIGHT / 2 + (i - all.length / 2) * 5.6, line, TextStyle.SUMMARY, TINY);
    return squeezeToFit(text, INFO.width - (i === 0 ? 6 * marks.length : 0));
  });
  const { x, y, displayWidth } = lines[0]!;
  marks.forEach((mark, i) => mark.setPosition(x + displayWidth + 1 + 6 * i, y));
  return [...lines, ...marks];
}

/** Words of wide letters are short enough to stand whole. */
const abbreviate = (word: string): string => (WIDE_LETTER.test(word) ? word : word[0]!);

/** They follow the name: a star for a shiny one, two for two shiny halves, and the sign of a fusion. */
function createMarks(critter: Critter): Phaser.GameObjects.Container[] {
  const { add } = globalScene;
  const mark = (key: string, scale: number, tint?: number, offset = 0): Phaser.GameObjects.Image =>
    add.image(offset, offset, key).setOrigin(0).setScale(scale).setTint(tint);
  const marks: Phaser.GameObjects.Image[][] = [];
  if (critter.isFusion() && critter.shiny && critter.fusionShiny) {
    marks.push([
      mark("shiny_star_small_1", 0.65, getVariantTint(critter.variant)),
      mark("shiny_star_small_2", 0.5, getVariantTint(critter.fusionVariant), 1),
    ]);
  } else if (critter.isShiny()) {
    marks.push([mark("shiny_star_small", 0.65, getVariantTint(critter.getVariant()))]);
  }
  if (critter.isFusion()) {
    marks.push([mark("icon_spliced", 0.35)]);
  }
  return marks.map((images) => add.container(0, 0, images));
}

function createStats(critter: Critter, x: number, stats: Stat[]): Piece {
  const lines = stats.map((stat) => {
    const factor = getNatureStatMultiplier(critter.getNature(), stat);
    const arrow = factor === 1 ? "" : factor < 1 ? "[color=#40c8f8]↓[/color]" : "[color=#f89890]↑[/color]";
    return labelled(
      t(`critterInfo:Stat.${Stat[stat]}shortened`),
      formatStat(critter.getDisplayStat(stat), true) + arrow,
    );
  });
  const text = addBBCodeTextObject(x, HEIGHT / 2, lines.join("\n"), TextStyle.SUMMARY, TINY).setOrigin(0, 0.5);
  return squeezeToFit(text, stats.includes(Stat.HP) ? 23 : 26);
}

function createMoves(critter: Critter): Piece[] {
  return critter
    .getMoveset(true)
    .slice(0, 4)
    .flatMap((known, i) => {
      const [x, y] = [155 + 43 * (i % 2), HEIGHT / 2 + (i < 2 ? -4.5 : 4.5)];
      const type = CritterType[known?.getMove().type ?? CritterType.UNKNOWN]!.toLowerCase();
      const plate = globalScene.add.nineslice(x, y, "type_bgs", type, 84, 16, 2, 2, 2, 2).setScale(0.5);
      const name = addTextObject(x, y, known?.getName() ?? "-", TextStyle.PARTY, { fontSize: "36px" }).setOrigin(0.5);
      return [plate, squeezeToFit(name.setShadow(0, 0).setStroke("#303030", 8), 40)];
    });
}

function createItems(holder: Critter, held: CritterHeldItemModifier[], scale: number): Piece[] {
  // A few have room to be large.
  const isCrowded = held.length > ROOMY_ITEMS;
  const placeOf = (i: number): [number, number] =>
    isCrowded ? [(i % ITEMS_IN_ROW) * 10, 2 + Math.floor(i / ITEMS_IN_ROW) * 11] : [i * 15, 5];
  const icons = held.slice(0, SHOWN_ITEMS).map((item, i) => {
    const icon = item
      .getIcon(true)
      .setPosition(...placeOf(i))
      .setScale(isCrowded ? Math.min(scale, 0.35) : scale);
    const most = item.getMaxHeldItemCount(holder);
    const count = icon.list.find((part) => part instanceof Phaser.GameObjects.BitmapText);
    count?.setVisible(most > 1);
    if (item.stackCount < most) {
      count?.clearTint();
    }
    return icon;
  });
  return held.length > SHOWN_ITEMS ? [...icons, addTextObject(183, 9, "+", TextStyle.SUMMARY)] : icons;
}
