import type { HtmlTagDescriptor, Plugin } from "vite";
import { START_PACK } from "../src/core/startup/pack-format.ts";
import { appVersion } from "../src/core/version.ts";

/** Every start needs these; English stands in for whatever another language lacks. */
const FIRST_FILES: [href: string, as: string][] = [
  [`./locales/en.json?v=${appVersion}`, "fetch"],
  ["./fonts/critter-virelle-pro.ttf", "font"],
  ["./fonts/quolith.ttf", "font"],
];

/** Needed only once the tables stand. On a slow line they come while the browser builds those. */
const SECOND_FILES = ["./manifest.json", `./${START_PACK}`];

/** The engine and the scenes. What they import only when they need it is not fetched ahead. */
const isAwaited = (id: string): boolean => /\/src\/(config|core\/startup\/engine)\.ts$/.test(id);

/** The page asks for its manifest, texts and scenes one after the other. With this the browser fetches all from the start. */
export function preloadScenes(): Plugin {
  const link = (attrs: Record<string, string>): HtmlTagDescriptor => ({
    tag: "link",
    attrs: { ...attrs, crossorigin: true },
    injectTo: "head",
  });
  return {
    name: "vantrel:preload",
    apply: "build",
    transformIndexHtml: {
      order: "post",
      handler: (html, { bundle = {} }) => {
        const chunks = Object.values(bundle).filter((file) => file.type === "chunk");
        const awaited = new Set(
          chunks.filter((chunk) => chunk.moduleIds.some(isAwaited)).map(({ fileName }) => fileName),
        );
        // What is added on the way gets its turn, too.
        awaited.forEach((name) =>
          chunks.find(({ fileName }) => fileName === name)?.imports.forEach((file) => awaited.add(file)),
        );
        return [
          ...[...awaited]
            .filter((fileName) => !html.includes(fileName))
            .map((fileName) => link({ rel: "modulepreload", href: `./${fileName}` })),
          ...FIRST_FILES.map(([href, as]) => link({ rel: "preload", href, as })),
          ...SECOND_FILES.map((href) => link({ rel: "preload", href, as: "fetch", fetchpriority: "low" })),
        ];
      },
    },
  };
}
