/** The engine's placeholder, to which every unknown texture key leads. */
export const MISSING_TEXTURE_KEY = "__MISSING";
