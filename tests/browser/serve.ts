import type { TestProject } from "vitest/node";
import { findChromium } from "../../scripts/chromium";
import { startPageServer } from "../../scripts/page-server";

declare module "vitest" {
  interface ProvidedContext {
    chromium: string;
    address: string;
    data: string;
    /** Of the page as it ships; empty where it was not built. */
    release: string;
  }
}

export default async function serve({ provide }: TestProject): Promise<(() => Promise<void>) | undefined> {
  const chromium = findChromium() ?? "";
  provide("chromium", chromium);
  provide("release", "");
  if (!chromium) {
    console.log("No Chromium here: the browser tests are skipped. Install it, or set CHROMIUM to its path.");
    return undefined;
  }
  process.env.VITE_CHANNEL_PAGE = "https://videos.example";
  const server = await startPageServer();
  const release = process.env.RELEASE ? await startPageServer(process.env.RELEASE) : undefined;
  provide("address", server.address);
  provide("data", server.data);
  provide("release", release?.address ?? "");
  return async () => {
    await Promise.all([server.stop(), release?.stop()]);
  };
}
