import { expect, test } from "vitest";
import { RevelationSpecialSet } from "../../src/core/enums/eryou";
import { GameModes } from "../../src/core/enums/run";
import { t } from "../../src/core/text/i18n";
import { resolveEryouHeldItem } from "../../src/eryou/items/held-items";
import { levelUp } from "../../src/eryou/roster/levels";
import { cloneEryouData } from "../../src/eryou/save/eryou-data";
import { getGameMode } from "../../src/run/game-mode/modes";
import { Page } from "../save/page";
import { four, wearSets } from "./fixtures";

const page = new Page();

test("the roster and a run with its form item outlive the page, and each loading of wave 1 gives the aegis shield", async () => {
  await page.begin(1);
  const { gameData } = page.scene;
  const data = gameData.getEryouData();
  const member = page.scene.getPlayerParty()[0]!;
  const root = member.species.getRootSpeciesId();
  data.goldCandy = 1;
  gameData.addPt(1000);
  expect(levelUp(data, root, 3).ok).toBe(true);
  wearSets(data, root, "hp", four(RevelationSpecialSet.AEGIS));
  page.scene.gameMode = getGameMode(GameModes.ERYOU);
  page.scene.eryouSession = { kind: "dungeon", level: 1 };
  page.scene.addModifier(resolveEryouHeldItem("eryou_form_rime_drive")!.newModifier(member));
  let isSaved = false;
  void gameData.saveAll({ skipAccountCheck: true, sync: true }).then((ok) => (isSaved = ok));
  await page.until(() => isSaved);
  const saved = cloneEryouData(data);

  for (const _ of ["continued", "continued again"]) {
    await page.open();
    expect(page.scene.gameData.getEryouData()).toEqual(saved);
    page.choose("menu:continue");
    await page.playUntil(() => page.scene.currentPhase?.phaseName === "TurnStartPhase" || page.shows("COMMAND"));
    const loaded = page.scene.getPlayerParty()[0]!;
    expect(loaded.getJiemingShield()).toBe(Math.floor(loaded.getMaxHp() * 0.2));
    expect(loaded.getHeldItems().map(({ type }) => type.id)).toContain("eryou_form_rime_drive");
    expect(page.scene.eryouSession!.onceFlags).toEqual({ aegisShield: true });
  }
  expect([page.scene.gameData.pt, t("eryou/revelations:set.aegis")]).toEqual([700, "Aegis"]);
});
