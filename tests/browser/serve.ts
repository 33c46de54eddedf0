import type { TestProject } from "vitest/node";
import { findChromium } from "../../scripts/chromium";
import { startPageServer } from "../../scripts/page-server";

declare module "vitest" {
  interface ProvidedContext {
    chromium: string;
    address: string;
    data: string;
  }
}

export default async function serve({ provide }: TestProject): Promise<(() => Promise<void>) | undefined> {
  const chromium = findChromium() ?? "";
  provide("chromium", chromium);
  if (!chromium) {
    console.log("No Chromium here: the browser tests are skipped. Install it, or set CHROMIUM to its path.");
    return undefined;
  }
  const server = await startPageServer();
  provide("address", server.address);
  provide("data", server.data);
  return () => server.stop();
}
