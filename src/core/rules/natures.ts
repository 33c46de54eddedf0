import { Nature, Stat } from "../enums/creature";
import { TextStyle } from "../enums/text-style";
import { UiTheme } from "../enums/ui";
import { toReadableString } from "../format";
import { look } from "../look";
import { i18n, t } from "../text/i18n";

import { EFFECTIVE_STATS, getShortenedStatKey } from "./stats";

/** A nature's number is five times the place of the stat it raises plus the place of the one it lowers. */
const statOrder = [Stat.ATK, Stat.DEF, Stat.SPD, Stat.SPATK, Stat.SPDEF];

/** 1.1 for the stat that a nature raises, 0.9 for the one it lowers, 1 for all others. */
export function getNatureStatMultiplier(nature: Nature, stat: Stat): number {
  const raised = statOrder[Math.floor(nature / 5)];
  const lowered = statOrder[nature % 5];
  if (raised === lowered) {
    return 1;
  }
  return stat === raised ? 1.1 : stat === lowered ? 0.9 : 1;
}

interface NatureStyle {
  includeStatEffects?: boolean;
  forStarterSelect?: boolean;
  ignoreBBCode?: boolean;
  uiTheme?: UiTheme;
}

/** The nature's name. Its effect follows on the next line, or on the same one for the starter screen. */
export function getNatureName(
  nature: Nature,
  { includeStatEffects, forStarterSelect, ignoreBBCode, uiTheme = UiTheme.DEFAULT }: NatureStyle = {},
): string {
  const readable = toReadableString(Nature[nature]);
  const name = i18n.exists(`nature:${readable}`) ? t(`nature:${readable}`) : readable;
  if (!includeStatEffects) {
    return name;
  }

  const { WINDOW, SUMMARY_PINK, SUMMARY_BLUE, SUMMARY_ALT, SUMMARY_ALT_PINK, SUMMARY_ALT_BLUE } = TextStyle;
  const [base, gain, loss] = forStarterSelect
    ? [SUMMARY_ALT, SUMMARY_ALT_PINK, SUMMARY_ALT_BLUE]
    : [WINDOW, SUMMARY_PINK, SUMMARY_BLUE];
  const styled = (content: string, style = base): string =>
    ignoreBBCode ? content : look.getBBCodeFrag(content, style, uiTheme);
  const start = `${name}${forStarterSelect ? " " : "\n"}(`;
  const raised = EFFECTIVE_STATS.find((stat) => getNatureStatMultiplier(nature, stat) > 1);
  const lowered = EFFECTIVE_STATS.find((stat) => getNatureStatMultiplier(nature, stat) < 1);
  if (raised === undefined || lowered === undefined) {
    return styled(`${start}-)`);
  }
  return [
    styled(start),
    styled(`+${t(getShortenedStatKey(raised))}`, gain),
    styled("/"),
    styled(`-${t(getShortenedStatKey(lowered))}`, loss),
    styled(")"),
  ].join("");
}
