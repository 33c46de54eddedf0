/** The page comes from a development server, a host with a port, or straight from a disk. */
export const isLocal = isLocalAddress(window.location);

/** Whether the local server has answered. Means nothing where `isLocal` is false. */
export let isLocalServerConnected = true;

export function isLocalAddress({ hostname, port }: Pick<Location, "hostname" | "port">): boolean {
  return hostname === "" || (port !== "" && /^(localhost|\d+\.\d+\.\d+\.\d+)$/.test(hostname));
}

/** On a local page, finds out whether the server runs too: `ask` is any request that it always answers. */
export async function localPing(ask: () => Promise<unknown>): Promise<void> {
  if (!isLocal) {
    return;
  }
  isLocalServerConnected = Boolean(await ask().catch(() => undefined));
  console.log("isLocalServerConnected:", isLocalServerConnected);
}
