/** What the icons of the most adorned leave off or do otherwise, by id: in so few pixels it would be mere dirt. */
export const ICON_WORDS: Readonly<Record<number, string>> = {
  529: "bare",
  789: "marks:plain",
  854: "bare marks:plain",
  933: "bare marks:plain headSize:0.9",
  943: "bare bull/stand marks:plain tail:none",
  944: "bare brute/stand marks:plain bandana",
  945: "bare brute/stand marks:plain butterflywings*0.9",
};
