import { MoneyFormat } from "./enums/settings";
import { padInt } from "./numbers";
import { groupDigits, writeDecimals } from "./text/numbers";

const SHORT_SUFFIXES = ["K", "M", "B", "T", "q"];

/** Four digits at most, cut and not rounded: 12345 is "12.34K". Below the threshold the number stands as it is. */
export function formatLargeNumber(value: number, threshold: number): string {
  if (value < threshold) {
    return value.toString();
  }
  const digits = value.toString();
  const suffix = SHORT_SUFFIXES[Math.ceil(digits.length / 3) - 2];
  if (!suffix) {
    return "?";
  }
  const whole = ((digits.length + 2) % 3) + 1;
  return groupDigits(Number(`${digits.slice(0, whole)}.${digits.slice(whole, whole + 2)}`)) + suffix;
}

const LONG_SUFFIXES = ["", "K", "M", "B", "t", "q", "Q", "s", "S", "o", "n", "d"];

/** Rounded to a fixed count of decimals, which whole thousands leave out: 1500 is "1.500K", 2000 is "2K". */
export function formatFancyLargeNumber(number: number, rounding = 3): string {
  let exponent = 0;
  while (exponent < LONG_SUFFIXES.length - 1 && number >= 1000 ** (exponent + 1)) {
    exponent++;
  }
  const short = number / 1000 ** exponent;
  const isPlain = exponent === 0 || Number.isInteger(short);
  return (isPlain ? short.toString() : writeDecimals(short, rounding)) + LONG_SUFFIXES[exponent];
}

export function formatMoney(format: MoneyFormat, amount: number): string {
  // The browser's first formatted number takes it long, and the title needs none.
  return format === MoneyFormat.ABBREVIATED || amount === 0 ? formatFancyLargeNumber(amount) : groupDigits(amount);
}

export function formatStat(stat: number, forHp = false): string {
  return formatLargeNumber(stat, forHp ? 100_000 : 1_000_000);
}

/** Days, hours, minutes and seconds, as 01:01:01:01. */
export function getPlayTimeString(seconds: number): string {
  const whole = Math.floor(seconds);
  return [whole / 86_400, (whole / 3600) % 24, (whole / 60) % 60, whole % 60]
    .map((part) => padInt(Math.floor(part), 2))
    .join(":");
}

/** SOME_KEY becomes Some Key. */
export function toReadableString(text?: string | null): string {
  return (text ?? "")
    .replaceAll("_", " ")
    .split(" ")
    .map((word) => word.slice(0, 1) + word.slice(1).toLowerCase())
    .join(" ");
}

/** some_key becomes Some Key. */
export function formatText(text: string): string {
  return text.split("_").map(capitalize).join(" ");
}

/** SOME_KEY becomes someKey, the form of most text keys. */
export function toCamelCaseString(text?: string | null): string {
  return (text ?? "")
    .split(/[_ ]/)
    .filter(Boolean)
    .map((part, i) => (i === 0 ? part.toLowerCase() : capitalize(part)))
    .join("");
}

export function capitalizeParts(text: string, separator: string, skipFirst = true, spaced = false): string | null {
  if (!text) {
    return null;
  }
  return text
    .toLowerCase()
    .split(separator)
    .map((part, i) => (skipFirst && i === 0 ? part : capitalize(part)))
    .join(spaced ? " " : "");
}

/** Three dots take the place of what is too long. */
export function truncateString(text: string, maxLength = 10): string {
  return text.length > maxLength ? `${text.slice(0, maxLength - 3)}...` : text;
}

function capitalize(word: string): string {
  return word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase();
}
