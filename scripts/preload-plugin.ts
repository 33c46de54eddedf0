import type { HtmlTagDescriptor, Plugin } from "vite";
import { START_PACK } from "../src/core/startup/pack-format.ts";
import { appVersion } from "../src/core/version.ts";

/** Every start needs these; English stands in for whatever another language lacks. */
const FILES: Record<string, string>[] = [
  { href: `./locales/en.json?v=${appVersion}`, as: "fetch" },
  { href: "./fonts/critter-virelle-pro.ttf", as: "font" },
  { href: "./fonts/quolith.ttf", as: "font" },
  // Needed only once the tables stand. On a slow line these come while the browser builds them.
  { href: "./manifest.json", as: "fetch", fetchpriority: "low" },
  { href: `./${START_PACK}`, as: "fetch", fetchpriority: "low" },
];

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
        const awaited = new Set<string>();
        const addWithImports = (fileName: string): void => {
          if (!awaited.has(fileName)) {
            awaited.add(fileName);
            chunks.find((chunk) => chunk.fileName === fileName)?.imports.forEach(addWithImports);
          }
        };
        chunks.filter(({ moduleIds }) => moduleIds.some(isAwaited)).forEach(({ fileName }) => addWithImports(fileName));
        return [
          ...[...awaited]
            .filter((fileName) => !html.includes(fileName))
            .map((fileName) => link({ rel: "modulepreload", href: `./${fileName}` })),
          ...FILES.map((file) => link({ rel: "preload", ...file })),
        ];
      },
    },
  };
}
