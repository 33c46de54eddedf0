import { languageCodes, isLanguage } from "../src/core/text/languages";
import { accept, findFaults } from "./texts-check";

// Tells what the languages lack beside the English texts: npm run texts [-- fr de]
//   npm run texts -- --accept fr   once all that it names has been read: what is said of French now is right

const options = process.argv.slice(2);
const languages = options.filter(isLanguage);

for (const language of languages.length > 0 ? languages : languageCodes.filter((code) => code !== "en")) {
  if (options.includes("--accept")) {
    accept(language);
  }
  const faults = findFaults(language);
  console.log([`${language}: ${faults.length === 0 ? "nothing to do" : faults.length}`, ...faults].join("\n  "));
}
