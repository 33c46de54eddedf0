import type { Plugin } from "vite";

/** The page asks for its scenes last, once it has texts and fonts. With this the browser fetches them from the start. */
export function preloadScenes(): Plugin {
  return {
    name: "vantrel:preload",
    apply: "build",
    transformIndexHtml: {
      order: "post",
      handler: (html, { bundle = {} }) =>
        Object.values(bundle)
          .filter((file) => file.type === "chunk" && !html.includes(file.fileName))
          .map(({ fileName }) => ({
            tag: "link",
            attrs: { rel: "modulepreload", crossorigin: true, href: `./${fileName}` },
            injectTo: "head",
          })),
    },
  };
}
