import { t } from "../../../core/text/i18n";
import { getFirstTeamNames } from "../../roster/first-team";

export interface EryouGuideChapter {
  title: string;
  /** One that begins with "· " begins a point; indented ones go on with it. */
  lines: string[];
}

/** In the order of their pages. The reward screen names the page of the sets. */
const TOPICS = `
  overview teams restricted levels breakthroughs evolutions items movesets switching protection
  pledges spread dungeons abyss stones questions cards subStats sets notOpen`
  .trim()
  .split(/\s+/);

export const GUIDE_PAGES = TOPICS.length;

export function eryouGuideChapters(): EryouGuideChapter[] {
  const names = getFirstTeamNames();
  return TOPICS.map((topic) => ({
    title: t(`eryou/guide:${topic}.title`),
    lines: t(`eryou/guide:${topic}.text`, { names }).split("\n"),
  }));
}
