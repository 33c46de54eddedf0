import { bridge, isNativePlatform } from "../bridge";

/** `path` has no leading slash. Anybody can make the phone open an address: believe nothing that it says. */
export type LinkHandler = (address: string, path: string, parameters: URLSearchParams) => void;

const SCHEMES = ["vantrel", "http", "https"];
export const DEFAULT_ROUTE = "default";

const TAG = "DeepLinkHandler:";

/** Hands each address that the app is opened with to the handler of its path's first segment. The host doesn't count. */
export class DeepLinkHandler {
  readonly handlers = new Map<string, LinkHandler>();
  initialized = false;

  async initialize(): Promise<void> {
    if (this.initialized) {
      console.log(`${TAG} Already initialized`);
    } else if (!isNativePlatform()) {
      console.log(`${TAG} Not on native platform, skipping initialization`);
    } else {
      await bridge().app.listen("link", (address) => this.handleDeepLink(address));
      this.initialized = true;
      console.log(`${TAG} Initialized`);
    }
  }

  registerHandler(routeKey: string, handler: LinkHandler): void {
    this.handlers.set(routeKey, handler);
    console.log(`${TAG} Registered handler for path: ${routeKey}`);
  }

  unregisterHandler(routeKey: string): void {
    this.handlers.delete(routeKey);
    console.log(`${TAG} Unregistered handler for path: ${routeKey}`);
  }

  handleDeepLink(address: string): void {
    console.log(`${TAG} Processing URL: ${address}`);
    try {
      const { protocol, pathname, searchParams } = new URL(address);
      const scheme = protocol.slice(0, -1);
      if (!SCHEMES.includes(scheme)) {
        console.warn(`${TAG} Unsupported scheme: ${scheme}`);
        return;
      }
      const path = pathname.replace(/^\/+/, "");
      const routeKey = path.split("/")[0] || DEFAULT_ROUTE;
      const own = this.handlers.get(routeKey);
      console.log(`${TAG} ${own ? "Executing handler" : "No handler found"} for path: ${routeKey}`);
      (own ?? this.handlers.get(DEFAULT_ROUTE))?.(address, path, searchParams);
    } catch (error) {
      console.error(`${TAG} Error processing deep link`, error);
    }
  }

  /** As if the phone had just opened it. */
  testDeepLink(address: string): void {
    this.handleDeepLink(address);
  }

  async getLaunchUrl(): Promise<string | null> {
    try {
      return (isNativePlatform() && (await bridge().app.launchAddress())) || null;
    } catch (error) {
      console.error(`${TAG} Error getting launch URL`, error);
      return null;
    }
  }

  /** Ends every listener of the app, the back button's too. */
  async cleanup(): Promise<void> {
    if (isNativePlatform()) {
      await bridge().app.stopListening();
    }
    this.handlers.clear();
    this.initialized = false;
    console.log(`${TAG} Cleaned up`);
  }
}

export const deepLinkHandler = new DeepLinkHandler();
