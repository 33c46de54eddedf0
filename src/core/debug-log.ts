/** What the log can be switched on for. */
export type DebugChannel = "talent" | "ai" | "battle" | "pt";

let persistedConfig: string | null | undefined;

/** The switch of the page's address, else the stored one. */
export function resolvePersistedConfig(): string | null {
  if (typeof window === "undefined") {
    return null;
  }
  try {
    return new URLSearchParams(window.location.search).get("debug") || localStorage.getItem("PT_DEBUG");
  } catch {
    return null;
  }
}

/** The global `PT_DEBUG` counts at once, the page's own switch only as it was when first asked for. */
export function getConfig(): string | null {
  const { PT_DEBUG } = globalThis as { PT_DEBUG?: unknown };
  if (typeof PT_DEBUG === "string" && PT_DEBUG.trim()) {
    return PT_DEBUG.trim();
  }
  persistedConfig = persistedConfig === undefined ? resolvePersistedConfig() : persistedConfig;
  return persistedConfig;
}

export function isDebugEnabled(channel: DebugChannel): boolean {
  const config = getConfig();
  if (!config) {
    return false;
  }
  return ["1", "all", "*"].includes(config) || config.split(",").some((part) => part.trim() === channel);
}

export function debugLog(channel: DebugChannel, ...values: unknown[]): void {
  if (isDebugEnabled(channel)) {
    console.log(`[${channel}]`, ...values);
  }
}
