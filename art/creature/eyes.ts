/**
 * Eyes and small face marks, drawn by hand pixel by pixel, as seen on the creature's left (the
 * viewer's right) when it looks out of the picture to the left. The other eye is the mirror image.
 *
 *   K outline  W white  I iris  D iris in shade  . clear
 */
export const EYES: Record<string, readonly (readonly string[])[]> = {
  // Big, round and trusting.
  round: [
    ["KK", "WK", "KK"],
    [".KK", "KWK", "KKK", "KIK"],
    [".KK.", "KWWK", "KWKK", "KKKK", "KIIK"],
    [".KKK.", "KWWKK", "KWWKK", "KKKKK", "KDIIK", ".KIK."],
    [".KKKK.", "KWWKKK", "KWWKKK", "KKKKKK", "KDKKIK", "KDIIWK", ".KIIK."],
  ],
  // Bright, with a coloured iris in white.
  bright: [
    ["KK", "KI", "KK"],
    ["KKK", "IKW", "IKW"],
    ["KKKK", "WKIW", "WKIW", ".KK."],
    [".KKKK", "KWKIW", "WKKIW", "WKIIW", ".KKK."],
    [".KKKK.", "KWWKIK", "WWKKIW", "WKKIIW", "WKIIIW", ".KKKK."],
    [".KKKKK.", "KWWKKIK", "WWWKKIW", "WKKKIIW", "WKKIIIW", "WWKIIWW", ".KKKKK."],
  ],
  // Brow drawn down towards the nose.
  fierce: [
    [".K", "KI", "KK"],
    ["..K", "KKW", "KIW"],
    ["...K", ".KKK", "KKIW", ".KIW"],
    ["....K", "..KKK", "KKKIW", "KWKIW", ".WKK."],
    [".....K", "...KKK", ".KKKIW", "KKWKIW", "KWWKIW", ".KKKK."],
    ["......K", "....KKK", "..KKKWW", "KKKWKIW", "KWWWKIW", ".KWWKIK", "..KKKK."],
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
    ["KK", "IK"],
    ["KKK", "KWI", "KKI"],
    ["KKK.", "KWIK", "KIIK", ".KKK"],
    ["KKKK.", "KWWIK", "KWIIK", "KKIIK", ".KKKK"],
    ["KKKKK.", "KWWIIK", "KWIIIK", "KKIIIK", ".KKIIK", "..KKKK"],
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
  tiny: ["KK"],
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
