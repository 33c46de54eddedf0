import type { PostProcessorModule } from "i18next";

/** How a language joins a small word to the one behind it. */
interface Joining {
  /** Beginnings of words before which the small word loses its vowel. */
  elides: RegExp;
  /** Articles that a text may bring along, and what "de" makes of them. With a capital they belong to a name and stay. */
  articles: Record<string, string>;
}

/** French words whose h is silent begin like this. Before any other h the small word is whole: "de Hollick". */
const SILENT_H =
  "h(?:ab|alein|alluc|alt[eè]r|ame[cç]|armo|[eé]b|[eé]l[aeio]|[eé]m|[eé]r(?:b|it|o[iï])|eur[em]|ex|" +
  "i(?:er|pp|ron|sto|v)|om[emo]|on[no]|[oô]p|or(?:a|i|lo|m|r|t)|os|[oô]t[eo]|ui[ls]|u[iî]tr|um|y)";

const joinings: Record<string, Joining> = {
  fr: {
    elides: new RegExp(`^(?:(?!onz|oui)[aeiouàâæéèêëîïôœùûü]|y(?![aeiouéèê])|${SILENT_H})`, "iu"),
    articles: { le: "du", les: "des" },
  },
  // An i or u before another vowel is spoken as a consonant: "de iogurt".
  ca: { elides: /^h?(?![iu][aeiouàèéíòóú])[aeiouàèéíïòóúü]/iu, articles: { el: "del", els: "dels" } },
  it: { elides: /^[aeiouàèéìòù]/iu, articles: { il: "del", i: "dei" } },
};

/** A small word, then the next one, which may stand behind colours, faces and quotation marks. */
const MARK = /\[\[(de|que|le|la)\]\](\s)((?:@\[\w+\]\{|@\w\{[^}]*\}|[«“(]\s?)*)([^\s’'}]*)/gi;

/** Lets texts say `[[de]] {{name}}` where it may have to be "de Wimble", "d’Ebbin" or "du poison". */
export const elision = {
  type: "postProcessor",
  name: "elision",
  process(text: string, _key, _values, { language }: { language: string }) {
    const joining = joinings[language.slice(0, 2)];
    if (!joining || !text.includes("[[")) {
      return text;
    }
    return text.replace(MARK, (_all, small: string, gap: string, codes: string, word: string) => {
      const melted = joining.articles[word];
      if (melted) {
        return codes + (small === "de" ? melted : word);
      }
      return `${joining.elides.test(word) ? `${small.slice(0, -1)}’` : small + gap}${codes}${word}`;
    });
  },
} satisfies PostProcessorModule;
