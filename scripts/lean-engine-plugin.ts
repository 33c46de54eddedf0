import { createRequire } from "node:module";
import { dirname, join } from "node:path";
import { normalizePath, type Plugin } from "vite";

const SOURCE = normalizePath(join(dirname(createRequire(import.meta.url).resolve("phaser/package.json")), "src"));
const ENTRY = `${SOURCE}/phaser-no-physics.js`;

/** Parts of the engine that the game has no use for. To use one, take it off this list. */
const UNUSED =
  `actions tilemaps curves CanvasFeatures blitter captureframe customcontext extern gradient group mesh2d noise particles
  pathfollower pointlight rope shader sky spritegpulayer stencil`.replaceAll(/\s+/g, "|");

/** As it loads, the engine opens a drawing context only to see whether it could. The game hands it one that is open. */
const TRIAL_CONTEXT = "Features.webGL = testWebGL()";

/** Asking the browser for each kind of compressed textures takes a while, and the game has none. */
const COMPRESSED_TEXTURES = "this.compression = this.getCompressedTextures()";

/** A canvas that is given its own size anew has to be made anew. */
const SAME_SIZE = /game\.canvas\.(width|height) = \1;/g;

const REQUIRED = new RegExp(`require\\('\\./(${UNUSED})\\b[^']*'\\)`, "g");
const USED = new RegExp(`\\bPhaser\\.(GameObjects\\.)?(physics|${UNUSED})|\\.(add|make)\\.(${UNUSED})\\w*\\(`, "i");

/**
 * Builds the engine from its source: for WebGL alone, and without what the game never calls. The browser then also
 * compiles its modules while they arrive, and not one by one when the page is waiting for them.
 */
export function leanEngine(): Plugin {
  return {
    name: "vantrel:lean-engine",
    apply: "build",
    enforce: "pre",
    config: () => ({
      define: {
        global: "globalThis",
        "typeof WEBGL_RENDERER": "true",
        "typeof FEATURE_SOUND": "true",
        "typeof CANVAS_RENDERER": "false",
        "typeof WEBGL_DEBUG": "false",
      },
    }),
    resolveId: { filter: { id: /^phaser$/ }, handler: () => ENTRY },
    transform: {
      filter: { code: [USED, REQUIRED, TRIAL_CONTEXT, COMPRESSED_TEXTURES, SAME_SIZE] },
      handler(code, id) {
        if (id === `${SOURCE}/device/Features.js`) {
          return { code: code.replace(TRIAL_CONTEXT, "Features.webGL = true"), map: null };
        }
        if (id === `${SOURCE}/renderer/webgl/WebGLRenderer.js`) {
          return { code: code.replaceAll(COMPRESSED_TEXTURES, "this.compression = {}"), map: null };
        }
        if (id === `${SOURCE}/core/CreateRenderer.js`) {
          return { code: code.replaceAll(SAME_SIZE, "if (game.canvas.$1 !== $1) { $& }"), map: null };
        }
        if ([ENTRY, `${SOURCE}/gameobjects/index.js`, `${SOURCE}/device/index.js`].includes(id)) {
          return { code: code.replaceAll(REQUIRED, "undefined"), map: null };
        }
        // The types and the tests know the whole engine, so nothing else would tell.
        const [use] = (!id.includes("/node_modules/") && USED.exec(code)) || [];
        return use ? this.error(`${use} is left out of the engine, see scripts/lean-engine-plugin.ts`) : undefined;
      },
    },
  };
}
