import { expect, onTestFinished, test } from "vitest";
import { hslToHex, rgbHexToRgba, rgbToHsv } from "../../src/core/colors";
import { CritterType } from "../../src/core/enums/creature";
import { getEnumKeys, getEnumValues } from "../../src/core/enumerations";
import * as format from "../../src/core/format";
import { padInt, toDamageValue } from "../../src/core/numbers";
import { getIvsFromId } from "../../src/core/rules/stats";
import { i18n } from "../../src/core/text/i18n";
import { writePercent } from "../../src/core/text/numbers";

test.each<[unknown, unknown]>([
  [format.formatLargeNumber(999, 1000), "999"],
  [format.formatLargeNumber(1000, 1000), "1K"],
  [format.formatLargeNumber(1050, 1000), "1.05K"],
  [format.formatLargeNumber(12345, 1000), "12.34K"],
  [format.formatLargeNumber(123456789, 1000), "123.45M"],
  [format.formatLargeNumber(10 ** 18, 1000), "?"],
  [format.formatStat(999999), "999999"],
  [format.formatStat(100000, true), "100K"],
  [format.formatFancyLargeNumber(999), "999"],
  [format.formatFancyLargeNumber(1500), "1.500K"],
  [format.formatFancyLargeNumber(1234567), "1.235M"],
  [format.formatFancyLargeNumber(10 ** 15), "1q"],
  [format.getPlayTimeString(90061), "01:01:01:01"],
  [format.toReadableString("SOME_KEY"), "Some Key"],
  [format.toCamelCaseString("SOME_KEY_NAME"), "someKeyName"],
  [format.truncateString("elevenchars"), "elevenc..."],
  [padInt(5, 2, "  "), "  5"],
  [toDamageValue(20 / 5), 4],
  [toDamageValue(0.4), 1],
  [toDamageValue(0.4, 0), 0],
  [getIvsFromId(0x12345678), [9, 3, 8, 21, 19, 24]],
  [getIvsFromId(0x80000000), [0, 0, 0, 0, 0, 0]],
  [rgbHexToRgba("#a0b0c0"), { r: 0, g: 0, b: 0, a: 255 }],
  [rgbToHsv(0, 0, 255), [240, 1, 255]],
  [hslToHex(120, 1, 0.25), "#008000"],
])("%j is written %j", (value, expected) => {
  expect(value).toEqual(expected);
});

test.each([
  ["en", "1.500K", "12.34K", "8.5%"],
  ["de", "1,500K", "12,34K", "8,5\u00a0%"],
])("%s has its own sign between a figure and its fraction", (language, sum, stat, share) => {
  const before = i18n.resolvedLanguage;
  onTestFinished(() => void (i18n.resolvedLanguage = before));
  i18n.resolvedLanguage = language;
  const figures = [format.formatFancyLargeNumber(1500), format.formatLargeNumber(12345, 1000), writePercent(0.085)];
  expect(figures).toEqual([sum, stat, share]);
});

test("enumerations with a negative value list their names from 0 on and their numbers as declared", () => {
  expect(getEnumKeys(CritterType).at(0)).toBe("NORMAL");
  expect(getEnumKeys(CritterType).at(-1)).toBe("UNKNOWN");
  expect(getEnumValues(CritterType).slice(0, 2)).toEqual([-1, 0]);
});
