import { join } from "node:path";
import type { Connect, Plugin } from "vite";
import { LocalServer } from "../server/server.ts";

const REQUESTS = /^\/(account|admin|auth|daily|game|savedata)\//;

/**
 * Runs the local account server at the page's own address, unless VITE_API_BASE_URL names another one. DATA names a
 * folder for its files other than .data.
 */
export function localServer(): Plugin {
  function mount(middlewares: Connect.Server, root: string, env: Record<string, string>): void {
    if (env.VITE_API_BASE_URL) {
      return;
    }
    const server = new LocalServer(process.env.DATA ?? join(root, ".data"));
    middlewares.use((request, response, next) => {
      if (REQUESTS.test(request.url ?? "")) {
        void server.handle(request, response);
      } else if (/^\/(index\.html)?(\?|$)/.test(request.url ?? "") && request.headers.accept?.includes("text/html")) {
        void server.greet(request, response, next);
      } else {
        next();
      }
    });
  }

  return {
    name: "vantrel:server",
    config: ({ server }) => ({
      server: {
        // Tests have switched it off: to look through all folders takes as long as many tests do.
        watch:
          server?.watch === null
            ? null
            : { ignored: ["**/.cache/**", "**/.data/**", "**/dist/**", "**/screenshots/**", "**/scratch/**"] },
        // The development server shows any other file of the project. All but the last are its defaults.
        fs: { deny: [".env", ".env.*", "*.{crt,pem,key,p12,pfx,cer,der}", ".npmrc", "**/.git/**", "**/.data/**"] },
      },
    }),
    configureServer: ({ middlewares, config }) => mount(middlewares, config.root, config.env),
    configurePreviewServer: ({ middlewares, config }) => mount(middlewares, config.root, config.env),
  };
}
