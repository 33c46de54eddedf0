import { chromium } from "playwright-core";
import { expect, inject, test } from "vitest";
import { showing, Visit } from "../../bench/visit";

/** Shows the title for a moment after the first press, as if the next one had led on from it. */
const HASTY_PAGE = `<div id="touchControls"></div><script>
  addEventListener("keydown", () => {
    const { dataset } = document.getElementById("touchControls");
    dataset.uiMode ??= "TITLE";
    setTimeout(() => (dataset.uiMode = "STARTER_SELECT"), 30);
  });
</script>`;

test.skipIf(!inject("chromium"))("a measured visitor who presses past the title has been there", async () => {
  const browser = await chromium.launch({ executablePath: inject("chromium") });
  const visit = await Visit.start(browser, `data:text/html,${encodeURIComponent(HASTY_PAGE)}`, showing("TITLE"));
  await visit.pressUntilArrival();
  expect(await visit.page.locator(showing("STARTER_SELECT")).count()).toBe(1);
  await browser.close();
});
