import { expect, onTestFinished, test, vi } from "vitest";
import { TimedEventManager } from "../../src/run/events/timed-event-manager";
import { TimedEventDisplay } from "../../src/ui/title/timed-event-display";
import { loadTexts } from "../core/texts";

test.each([
  ["2024-12-21T00:00Z", 1, 3, 0, 0],
  ["2024-12-25T12:00Z", 2, 3, 0, 20],
  ["2025-02-01T12:00Z", 1, 3, 1, 15],
  ["2025-02-15T12:00Z", 2, 3, 0, 20],
  ["2025-03-01T12:00Z", 1, 4, 0, 5],
  ["2025-03-04T00:00Z", 1, 3, 0, 0],
])("at %s shiny counts %d times, friendship %d times, luck is up %d, and %d species visit", (now, ...expected) => {
  const clock = vi.spyOn(Date, "now").mockReturnValue(Date.parse(now));
  onTestFinished(() => clock.mockRestore());
  const events = new TimedEventManager();
  expect([
    events.getShinyMultiplier(),
    events.getClassicFriendshipMultiplier(),
    events.getEventLuckBoost(),
    events.getEventEncounters().length,
  ]).toEqual(expected);
});

test("the countdown cuts days, hours and minutes off, and rounds the seconds", async () => {
  await loadTexts("en");
  const clock = vi.spyOn(Date, "now").mockReturnValue(0);
  onTestFinished(() => clock.mockRestore());
  const left = (seconds: number): string => TimedEventDisplay.prototype.timeToGo(new Date(seconds * 1000));
  expect([left(93_784.6), left(59.6)]).toEqual(["Event ends in 01d 02h 03m 05s", "Event ends in 00d 00h 00m 60s"]);
});
