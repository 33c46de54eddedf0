// A pack, once inflated: the length of its table in four bytes, the table of paths and sizes as JSON, then the files.

/** The title waits for this one alone. */
export const START_PACK = "packs/start.bin";

/** Comes while the player is at the title. */
export const LATER_PACK = "packs/later.bin";

/** So much of a picture tells its size. A pack holds no more of one whose pixels come another way. */
export const PNG_HEAD_BYTES = 24;
