import { offerWideLetters } from "../text/fonts";
import { LANGUAGE_KEY } from "../text/i18n";
import { languageCodes } from "../text/languages";

// Until the engine draws, the page itself tells the player how things stand. Its texts come with the program's first file.

interface PageTexts {
  noWebgl: string;
  notCome: string;
}

const texts = import.meta.glob<PageTexts>("../../../locales/*/page.json", { eager: true, import: "default" });

/** Longer than the largest file takes on a slow line. */
const PATIENCE_MS = 45_000;

/** Fills the page's bar with what the browser fetches from the start, file by file. */
export function showArrivals(): void {
  const awaited = [...document.querySelectorAll<HTMLLinkElement>("link[rel$=preload]")].map(({ href }) => href);
  const come = new Set<string>();
  let patience: ReturnType<typeof setTimeout> | undefined;
  const observer = new PerformanceObserver((list) => {
    const bar = document.getElementById("startBar");
    clearTimeout(patience);
    if (!bar) {
      observer.disconnect();
      return;
    }
    list.getEntries().forEach(({ name }) => come.add(name));
    bar.style.setProperty("--come", `${awaited.filter((file) => come.has(file)).length / awaited.length}`);
    patience = setTimeout(() => tellOnPage("notCome"), PATIENCE_MS);
  });
  observer.observe({ type: "resource", buffered: true });
}

/** Says why there is no picture. Does nothing once there is one. */
export function tellOnPage(text: keyof PageTexts): void {
  const start = document.getElementById("start");
  if (start) {
    offerWideLetters();
    start.replaceChildren(findPageText(text));
  }
}

function findPageText(text: keyof PageTexts): string {
  const wanted = [localStorage.getItem(LANGUAGE_KEY), ...navigator.languages];
  const rootOf = (code: string | null): string | undefined => code?.split("-")[0];
  const [language = "en"] = wanted.flatMap(
    (code) =>
      languageCodes.find((known) => known === code) ??
      languageCodes.find((known) => rootOf(known) === rootOf(code)) ??
      [],
  );
  return texts[`../../../locales/${language}/page.json`]![text];
}

/** The engine's picture takes over. */
export function endStartScreen(): void {
  document.getElementById("start")?.remove();
}
