/** A file's content, or nothing when there is no such file after all. */
export type Made = Uint8Array | string | undefined;

/**
 * Which paths (without a leading slash) a function makes; it gets what the expression's groups found. Each folder here
 * has a `routes.ts` that exports `routes: readonly Route[]` and `paths(): string[]`, the list of all files that exist.
 */
export type Route = readonly [RegExp, (...parts: string[]) => Made | Promise<Made>];
