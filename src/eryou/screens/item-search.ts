const ID_PREFIX = /^(?:eryou_form_|eryou-item:)/;
const SIGNS = /[\s\p{P}\p{S}]/gu;

const normalize = (text: string): string =>
  text.normalize("NFKC").toLowerCase().replace(ID_PREFIX, "").replace(SIGNS, "");

/** What an item is found by. No word of a query holds a blank, so none matches across the two. */
export const eryouItemSearchText = (label: string, key: string): string => `${normalize(label)} ${normalize(key)}`;

/** Every word of the query, in any order; case, width and signs don't count. */
export function matchesEryouItemSearch(searchText: string, query: string): boolean {
  return query
    .normalize("NFKC")
    .split(/\s+/)
    .every((word) => searchText.includes(normalize(word)));
}
