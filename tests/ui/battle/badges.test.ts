import { expect, test } from "vitest";
import { createStatusIcon } from "../../../src/ui/battle/info/marks/badges";
import { fight, mine } from "../../headless/fight";

test("a rare coat without an icon of its own has the ordinary one on its badges", async () => {
  const battle = await fight({ mine: [["SHELLIP", 30]], foes: [["WIMBLE", 30]] });
  const critter = battle.critter(mine(0));
  const { textures } = battle.scene;
  const [atlas, plain] = [critter.getIconAtlasKey(), critter.getIconId()];
  const icons = textures.addImage(atlas, document.createElement("canvas") as unknown as HTMLImageElement)!;
  icons.add(plain, 0, 0, 0, 40, 30);
  Object.assign(critter, { shiny: true, variant: 0 });
  const entry = { key: "", title: "", describe: () => "", texture: "qorva_buffs", critterIcon: true };
  const { texture, frame } = createStatusIcon(entry, critter, 12);
  textures.remove(atlas);
  expect([texture.key, frame.name]).toEqual([atlas, plain]);
});
