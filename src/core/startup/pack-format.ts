// A pack, once inflated: the length of its table in four bytes, the table of paths and sizes as JSON, then the files.

/** The title waits for this one alone. */
export const START_PACK = "packs/start.bin";

/** Pictures of other places. They come during the first turn, or at the title when a run can go on. */
export const LATER_PACK = "packs/later.bin";

/** The animations that any battle may show. They come while the player is at the title. */
export const ANIMS_PACK = "packs/anims.bin";

/** So much of a picture tells its size. A pack holds no more of one whose pixels come another way. */
export const PNG_HEAD_BYTES = 24;
