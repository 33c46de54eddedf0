/**
 * Eyes and small face marks, drawn by hand pixel by pixel, as seen on the creature's left (the
 * viewer's right) when it looks out of the picture to the left. The other eye is the mirror image.
 *
 *   K outline  W white  I iris  D iris in shade  G light  T tongue  A accent  . clear
 */
export const EYES: Record<string, readonly (readonly string[])[]> = {
  // Big, round and trusting.
  round: [
    ["WK", "KK", "KK"],
    [".KK", "KWK", "KKK", "KIK"],
    [".KK.", "KWWK", "KWKK", "KKKK", "KIIK"],
    [".KKK.", "KWWKK", "KWWKK", "KKKKK", "KDIIK", ".KIK."],
    [".KKKK.", "KWWKKK", "KWWKKK", "KKKKDK", "KDKDIK", "KIIIIK", ".KKKK."],
    [".KKKK.", "KKKKKK", "KWWKKK", "KWWKKK", "KKKKDK", "KDDDIK", "KIIIWK", ".KKKK."],
    ["..KKKK..", ".KKKKKKK", "KWWWKKKK", "KWWWKKKW", "KKWKKKDW", "KDKKKDDW", "KDIIIWIW", ".KIIIIK.", "..KKKK.."],
  ],
  // Bright, with a coloured iris in white.
  bright: [
    ["KK", "KI", "KK"],
    ["KKK", "IKW", "IKW"],
    ["KKKK", "WKIW", "WKIW", ".KK."],
    [".KKKK", "KWKIW", "WKKIW", "WKIIW", ".KKK."],
    [".KKKK.", "KWWKIK", "WWKKIW", "WKKIIW", "WKIIIW", ".KKKK."],
    [".KKKKK.", "KKKKKKK", "KWWKDWK", "KWKKDWW", "KKKKIWW", "KDIIIW.", ".KKKK.."],
    ["..KKKKK.", ".KKKKKKK", "KWWKDWWK", "KWWKKDWW", "KKKKKDWW", "KDKKIIWW", ".DIIIIW.", "..KKKK.."],
  ],
  // Brow drawn down towards the nose.
  fierce: [
    [".K", "KI", "KK"],
    ["..K", "KKW", "KIW"],
    ["...K", ".KKK", "KKIW", ".KIW"],
    ["....K", "..KKK", "KKKIW", "KWKIW", ".WKK."],
    [".....K", "...KKK", ".KKKIW", "KKWKIW", "KWWKIW", ".KKKK."],
    [".....KK", "...KKKK", ".KKKKWK", "KKWKIWW", "KDKKIWW", ".KIIWK.", "..KKK.."],
    ["......KK", "....KKKK", "..KKKKWK", "KKKWKDWW", "KDKKKIWW", ".KIIIWWK", "..KKKKK."],
  ],
  // Half closed and at peace.
  calm: [
    ["KK", "IK"],
    ["KKK", "WIK"],
    ["KKKK", "KIIW", ".KK."],
    ["KKKKK", "KWIIW", "WIIIW", ".KKK."],
    ["KKKKKK", "KWKIIK", "WKKIIW", "WKIIWW", ".KKKK."],
    ["KKKKKKK", "KKWKIIK", "WWKKIIW", "WWKIIWW", ".WWIIW.", "..KKK.."],
  ],
  // One who knows better.
  sly: [
    ["KK", "IW"],
    ["KKK", "KIW"],
    ["..KK", "KKKK", "KIWW"],
    ["...KK", "KKKKK", "KKIWW", ".KKK."],
    ["...KKK", "KKKKKK", "WKKIWW", ".WIIWK", "..KKK."],
    ["....KKK", "KKKKKKK", "KWKKDWW", "WDKKIWW", ".WIIIWK", "..KKKK."],
    ["....KKKK", "KKKKKKKK", "KKWKKDWW", "WDKKKIWW", ".WIIIIWK", "..KKKKK."],
  ],
  // Wide open, the pupil small.
  staring: [
    ["WW", "KW"],
    ["WWW", "KKW", "WWW"],
    [".KK.", "KWWK", "WKWW", ".WW."],
    [".KKK.", "KWWWK", "WKKWW", "WKKWW", ".WWW."],
    [".KKKK.", "KWWWWK", "KKKWWK", "KKKWWK", "KWWWWK", ".KKKK."],
    ["..KKK..", ".KWWWK.", "KWWWWWK", "KWKKWWK", "KWKKWWK", "KWWWWWK", ".KKKKK."],
    ["..KKKK..", ".KWWWWK.", "KWWWWWWK", "KWKKDWWK", "KWKKDWWK", "KWDIIWWK", ".KWWWWK.", "..KKKK.."],
  ],
  // Smiling shut.
  merry: [["KK"], [".K.", "K.K"], [".KK.", "K..K"], [".KKK.", "K...K"], [".KKKK.", "KK..KK", "K....K"]],
  // A plain shining bead.
  bead: [
    ["WK", "KK"],
    ["WK", "KK", "KK"],
    [".KK", "KWK", "KKK", ".KK"],
    [".KK.", "KWKK", "KKKK", "KKKK", ".KK."],
    [".KKK.", "KWWKK", "KWKKK", "KKKKK", "KKKKK", ".KKK."],
  ],
  // Light without a pupil, in a dark socket.
  glow: [
    ["WG", "GG"],
    [".GG", "GWG", "GG."],
    ["..GG", "GWWG", "GWG.", ".G.."],
    ["...KK", ".KKGG", "KGWWG", "KGWGK", ".KKK."],
    ["....KK", "..KKGG", "KKGWWG", "KGWWWG", "KGGGGK", ".KKKK."],
    [".....KK", "...KKGG", ".KKGWWG", "KGWWWWG", "KGWWWGK", ".KGGGK.", "..KKK.."],
  ],
  // Bright, with lashes.
  lashes: [
    ["KK", "KI", "KK"],
    ["KKK", "IKW", "IKW"],
    ["KKKKK", "WKIW.", "WKIWK", ".KK.."],
    [".KKKKK", "KWKIW.", "WKKIWK", "WKIIW.", ".KKK.."],
    [".KKKKKK", "KWWKIK.", "WWKKIWK", "WKKIIW.", "WKIIIW.", ".KKKK.."],
    [".KKKKKKK", "KWWKKIK.", "WWWKKIWK", "WKKKIIW.", "WKKIIIW.", "WWKIIWW.", ".KKKKK.."],
  ],
  // For icons.
  speck: [
    ["KK", "KK"],
    ["WK", "KK", "KK"],
    ["KWK", "KKK", ".KK"],
    [".KK", "KWK", "KKK", "KIK"],
  ],
  // Sewn on.
  button: [
    ["KK", "KK"],
    ["KKK", "KIK", "KKK"],
    [".KK.", "KIIK", "KIIK", ".KK."],
    [".KKK.", "KIIIK", "KKIKK", "KIIIK", ".KKK."],
    [".KKKK.", "KIIIIK", "KIKKIK", "KIKKIK", "KIIIIK", ".KKKK."],
  ],
  // For portraits.
  largeBright: [
    [
      "..KKKKK..",
      ".KKKKKKKK",
      "KKWWDDDWK",
      ".WDWWKKDW",
      ".WDWWKKDW",
      ".WDKKKKDW",
      ".WDDKKIDW",
      ".WDIIIIIW",
      "..DIIIID.",
      "...KKKK..",
    ],
  ],
  largeFierce: [
    [
      ".......KK",
      "....KKKKK",
      ".KKKKKKKK",
      "KKKKDDDWK",
      ".KDWWKKDW",
      ".WDWWKKDW",
      ".WDDKKIDW",
      "..DIIIID.",
      "...KKKK..",
    ],
  ],
  largeCalm: [["KKKKKKKK.", "KKKKKKKKK", ".WDWWKDW.", ".WDKKIDW.", ".WDIIIDW.", "..KIIIK.."]],
  largeMerry: [["..KKKKK..", ".KKKKKKK.", "KK.....KK", "K.......K"]],
  largeWide: [
    [
      "..KKKKK..",
      ".KWWWWWK.",
      "KWWWWWWWK",
      "KWWDDDWWK",
      "KWWDWKDWK",
      "KWWDKKDWK",
      "KWWWDDWWK",
      ".KWWWWWK.",
      "..KKKKK..",
    ],
  ],
};

export const MARKS: Record<string, readonly string[]> = {
  smile: ["K...K", ".KKK."],
  grin: ["K....K", ".KWWK.", "..KK.."],
  cat: ["K.K.K", ".K.K."],
  fang: ["KKKKK", ".W.W."],
  flat: ["KKKK"],
  open: [".KKK.", "KIIIK", ".KIK."],
  laugh: ["KKKK", "KTTK", ".KK."],
  smirk: ["....K", "KKKK."],
  pout: [".KK.", "K..K"],
  flush: ["TT"],
  tiny: ["KK"],
  // Of any mouth, in profile.
  corner: ["K..", ".KK"],
  nose: ["KK"],
  snout: ["KKK", ".K."],
  blush: ["AA"],
  wide: ["K.......K", ".KKKKKKK."],
  teeth: ["KWKWK", ".K.K."],
  stitch: ["K.K.K", "KKKKK", "K.K.K"],
  largeSmile: ["K.......K", ".KK...KK.", "...KKK..."],
  largeGrin: ["KKKKKKKKK", "KWWWWWWWK", ".KWWWWWK.", "..KKKKK.."],
  largeOpen: ["KKKKKKKK", "KWWWWWWK", "KKKKKKKK", ".KKKKKK.", "..KKKK.."],
  largeFlat: ["KKKKKKK"],
  largeSad: ["..KKK..", ".K...K."],
  largeTeeth: ["KKKKKKKKK", "KWWKWWKWK", "KWWKWWKWK", ".KKKKKKK."],
  largeGasp: [".KKK.", "KKKKK", "KKKKK", ".KKK."],
};

/** The same marks on a large face. */
export const WIDE_MARKS: Record<string, readonly string[] | undefined> = {
  smile: ["K....K", ".KKKK."],
  grin: ["KKKKKKK", "KWWWWWK", ".KKKKK."],
  cat: ["K..K..K", ".KK.KK."],
  fang: ["K.....K", ".KKKKK.", ".W...W."],
  laugh: ["KKKKKK", "KKKKKK", "KKTTTK", ".KTTK.", "..KK.."],
  smirk: [".....K", "KKKKK.", "...W.."],
  wide: ["K.........K", ".KK.....KK.", "...KKKKK..."],
  teeth: ["KKKKKKKKK", "KWKWWWKWK", ".KKKKKKK."],
  snout: ["KKKK", ".KK."],
  flush: ["TTT", "TTT"],
};
