import { expect, test } from "vitest";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TrainerSlot } from "../../src/core/enums/trainer";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { EnemyCritter } from "../../src/field/enemy-critter";
import { fight } from "../headless/fight";

test("a foe that was rolled shiny is drawn with its own picture, not with its sparkle", async () => {
  await fight({ mine: [["SHELLIP", 5]], foes: [["WIMBLE", 5]] });
  const foe = new EnemyCritter(getCritterSpecies(SpeciesId.WIMBLE)!, 5, TrainerSlot.NONE);
  foe.trySetShiny(65536);
  foe.init();
  expect(foe.shiny).toBe(true);
  expect([foe.getSprite(), foe.getTintSprite()]).not.toContain(foe.shinySparkle);
  foe.destroy();
});
