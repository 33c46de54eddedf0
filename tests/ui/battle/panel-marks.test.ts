import Phaser from "phaser";
import { expect, test } from "vitest";
import { applyQorvaEffect } from "../../../src/constellations/qorva-effects";
import { seaGuard } from "../../../src/constellations/series/sea-guard/layers";
import { controlBlocks } from "../../../src/field/critter/control-blocks";
import { fight, type Fighter } from "../../headless/fight";

const MESSAGE_WINDOW = new Phaser.Geom.Rectangle(0, -48, 320, 48);
const BOXES = { pbinfo_player: [128, 46], pbinfo_player_mini: [126, 46], pbinfo_enemy_mini: [130, 31] };
const MARKS = /^(icon_status_.+|icon_seaguard|icon_control_block)$/;

const boundsOf = (part: unknown): Phaser.Geom.Rectangle => (part as Phaser.GameObjects.Image).getBounds();

test.each([1, 2])("with %i on each side, all that series hang on a panel can be seen", async (count) => {
  const side = Array<Fighter>(count).fill(["LEAFKIT", 30]);
  const { scene } = await fight({ mine: side, foes: side });
  for (const [key, size] of Object.entries(BOXES)) {
    const [width, height] = size;
    scene.textures.addImage(key, Object.assign(document.createElement("canvas"), { width, height }) as never);
  }
  const panels = scene.getField(true).map((critter) => {
    seaGuard(critter).layers = 3;
    controlBlocks(critter).charges = 2;
    ["ling:atk", "ling:next", "olka:awareness", "olka:insight", "healer:guard", "shock:electrified"].forEach((key) =>
      applyQorvaEffect(critter, key),
    );
    critter.showInfo();
    return critter.getBattleInfo()!;
  });
  const hidden = panels.flatMap((panel, i) => {
    // The lower panel of a side lies before the upper one.
    const below = panels[i + 1]?.player === panel.player ? [boundsOf(panels[i + 1]!.getByName("box"))] : [];
    const marks = partsOf(panel).filter(({ name }) => MARKS.test(name));
    expect(marks).toHaveLength(panel.player ? 8 : 6);
    return marks.filter((mark) =>
      [MESSAGE_WINDOW, ...below].some((cover) => Phaser.Geom.Rectangle.Overlaps(boundsOf(mark), cover)),
    );
  });
  panels.forEach((panel) => panel.destroy());
  Object.keys(BOXES).forEach((key) => scene.textures.remove(key));
  expect(hidden.map(({ name }) => name)).toEqual([]);
});

function partsOf(object: Phaser.GameObjects.GameObject): Phaser.GameObjects.GameObject[] {
  return object instanceof Phaser.GameObjects.Container ? object.list.flatMap(partsOf) : [object];
}

test("the panels of a pair lie behind what covers the field", async () => {
  const side: Fighter[] = [
    ["SHELLIP", 30],
    ["EBBIN", 30],
  ];
  const { scene } = await fight({ mine: side, foes: side });
  const cover = scene.add.container();
  scene.fieldUI.add(cover);
  const critters = scene.getField(true);
  critters.forEach((critter) => critter.showInfo());
  const { fieldUI } = scene;
  const above = critters.filter((critter) => fieldUI.getIndex(critter.getBattleInfo()!) > fieldUI.getIndex(cover));
  cover.destroy();
  expect(above).toEqual([]);
});
