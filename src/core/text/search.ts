/** Texts as a search compares them: whoever types needs no accents, capitals or typographic signs. */
export function foldForSearch(text: string): string {
  return text
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .replace(/[’‘]/g, "'")
    .toLowerCase()
    .normalize("NFC");
}
