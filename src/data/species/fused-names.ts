/** Two letters, then as little as possible up to vowels or the like. */
const SYLLABLE = /[a-z]{2}.*?[aeiouy(?:$)\-']+/i;
const OPEN_SYLLABLE = /[a-z]{2}.*?[aeiouy(?:$)\-']/i;

/** The first half of one name and the second half of the other. Names without Latin letters are simply joined. */
export function getFusedSpeciesName(nameA: string, nameB: string): string {
  const a = splitOffTitles(nameA);
  const b = splitOffTitles(nameB);
  const firstHalf = a.words.length === 1 ? (SYLLABLE.exec(a.words[0]!)?.[0] ?? a.words[0]!) : a.words.at(-1)!;
  const secondHalf = b.words.length === 1 ? getSecondHalf(b.words[0]!, firstHalf.at(-1)) : b.words.at(-1)!;
  return [
    a.prefix || b.prefix,
    ...a.words.slice(0, -1).map((word) => `${word} `),
    firstHalf,
    secondHalf.slice(0, 1).toLowerCase() + secondHalf.slice(1),
    b.suffix || a.suffix,
  ].join("");
}

/** "Old Tessaro Prime" is Tessaro with a word before and one behind. */
function splitOffTitles(name: string): { prefix: string; words: string[]; suffix: string } {
  const prefix = /^\S+ /.exec(name)?.[0] ?? "";
  const rest = name.slice(prefix.length);
  const suffix = / \S+$/.exec(rest)?.[0] ?? "";
  return { prefix, words: rest.slice(0, rest.length - suffix.length).split(" "), suffix };
}

function getSecondHalf(word: string, previousLetter?: string): string {
  const match = OPEN_SYLLABLE.exec(word);
  if (!match) {
    return word;
  }
  const ending = match[0].slice(2);
  const tail = word.slice(match.index + match[0].length);
  const half = (/[-']/.test(ending) ? ending + tail : tail) || ending;
  if (!previousLetter || half[0] !== previousLetter) {
    return half;
  }
  if ("aiu".includes(previousLetter)) {
    return half.slice(1);
  }
  let runLength = 0;
  while (half[runLength] === previousLetter) {
    runLength++;
  }
  return runLength === half.length ? half : half.slice(runLength);
}
