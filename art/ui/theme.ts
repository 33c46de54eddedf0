/** The colours that an interface picture is drawn in, for each of the two themes. */
export interface Theme {
  readonly legacy: boolean;
  /** Outlines. */
  readonly ink: number;
  /** What texts stand on, its shaded rim and its lit places. */
  readonly fill: number;
  readonly deep: number;
  readonly raise: number;
  /** The message window's own ground: its letters are light in both themes. */
  readonly speech: number;
  /** Lines and quiet marks on the fill. */
  readonly edge: number;
  /** Labels drawn into a picture, and their shadow. */
  readonly label: number;
  readonly labelShadow: number;
  /** Light and dark edge of the frames 1 to 5. */
  readonly frames: readonly (readonly [light: number, dark: number])[];
  /** Size of a window's corners. */
  readonly corner: number;
}

/** Plum windows in a frame of the player's choice, with light letters. */
export const EVENING: Theme = {
  legacy: false,
  ink: 0x1c1824,
  fill: 0x3c3448,
  speech: 0x3c3448,
  deep: 0x2e2838,
  raise: 0x50465e,
  edge: 0x6b5a73,
  label: 0xf8f0dc,
  labelShadow: 0x2a2434,
  frames: [
    [0xdd5748, 0x7e4955],
    [0x48ddaa, 0x4d7574],
    [0xc5c5c5, 0x766d7e],
    [0xebc07c, 0x836c66],
    [0xe8e8e8, 0x919191],
  ],
  corner: 8,
};

/** Paper windows with dark letters. */
export const PAPER: Theme = {
  legacy: true,
  ink: 0x383448,
  fill: 0xf8f4e8,
  speech: 0x4c5078,
  deep: 0xe0d8c4,
  raise: 0xfffdf6,
  edge: 0xb8b09c,
  label: 0x585060,
  labelShadow: 0xded6b5,
  frames: [
    [0x8888c8, 0x484868],
    [0xe0a028, 0x902008],
    [0x88d880, 0x089040],
    [0x80b0e0, 0x104888],
    [0x8888c8, 0x484868],
  ],
  corner: 6,
};
