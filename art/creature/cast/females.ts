/** What females wear or look like where they differ from the males: id and words. */
const TABLE = `
3 hues:apricot+cream+jade+lemon
16 marks:cape hues:mauve+blush+lilac+gold
18 marks:cape hues:mauve+blush+lilac+gold
21 marks:speckle hues:bark+ash+straw+rose
22 marks:speckle hues:bark+ash+straw+rose
35 hues:fawn+butter+teal+pink
42 marks:bands hues:coral+butter+gold+rose
43 marks:bands hues:coral+butter+gold+rose
57 horns:prongs hues:tan+fawn+brown+sand
153 marks:bands hues:apricot+butter+jade+gold
154 marks:bands hues:apricot+butter+jade+gold
182 horns:nose flower@crown*0.7~trim
188 hues:plum+blush+rose+lemon
215 horns:prongs hues:lavender+white+violet+ice
258 hues:orchid+butter+gold+plum
276 marks:bands hues:pearl+silver+slate+scarlet
321 bow@crown hues:orchid+blush+plum+azure
326 marks:bands hues:coral+cream+brown+gold
327 marks:bands hues:coral+cream+brown+gold
353 horns:prongs hues:fawn+cream+leaf+rose
362 horns:prongs hues:white+ice+azure+silver
363 marks:speckle hues:cream+white+rose+fawn
364 marks:speckle hues:cream+white+rose+fawn
368 marks:cape hues:chestnut+ivory+orchid+gold
379 marks:speckle hues:tan+cream+rose+pine
417 flower@crown*0.8~trim hues:ivory+white+bark+rose
440 tusk@cheeks*0.5 flower@crown*0.8~trim hues:lavender+white+violet+rose
467 marks:speckle hues:dust+cream+teal+amber
470 marks:speckle hues:ash+silver+orchid+gold
471 marks:speckle hues:ash+silver+orchid+gold
506 ears:cat flower@crown*0.7~trim hues:tan+cream+umber+gold
514 marks:speckle hues:white+pink+rose+aqua
536 flower@crown*0.7 hues:rose+coral+leaf+white
548 horns:prongs hues:ash+silver+slate+gold
562 hues:rose+butter+lilac+lemon
576 horns:prongs hues:lilac+white+amber+violet
584 flower@crown*0.7~trim hues:apricot+ivory+chestnut+gold
585 flower@crown*0.7~trim hues:apricot+ivory+chestnut+gold
587 hues:mint+butter+coral+rose
589 marks:speckle hues:dust+silver+brown+azure
634 marks:speckle hues:slate+white+coral+gold
642 marks:speckle hues:lavender+white+lemon+rose
673 marks:speckle hues:apricot+butter+rose+white
679 horns:prongs hues:lime+butter+rose+steel
698 ears:cat hues:white+ivory+rose+lemon
708 marks:speckle hues:rose+ivory+azure+gold
741 marks:speckle hues:white+ivory+rose+lilac
767 horns:prongs hues:lavender+white+rose+aqua
809 hues:fawn+cream+brown+teal
863 horns:prongs hues:cream+white+rose+gold
903 horns:none hues:mint+cream+pink+gold
961 horns:none hues:cream+white+lilac+gold
`;

/**
 * Built once, when the module loads. The number that opens a row becomes the key, because parseInt
 * stops at the space, and all after the first space becomes the words: the row for 16 gives
 * "marks:cape hues:mauve+blush+lilac+gold". The table begins and ends with a line break, so the
 * split yields empty strings, which the filter drops before they can turn into NaN keys. Rows must
 * start with the number, without indentation, or the cut would fall before it and leave it among
 * the words. If a number appears twice, the later row wins. Looking up a number without a row
 * gives undefined.
 */
export const FEMALES: ReadonlyMap<number, string> = new Map(
  TABLE.split("\n")
    .filter(Boolean)
    .map((row) => [Number.parseInt(row), row.slice(row.indexOf(" ") + 1)]),
);
