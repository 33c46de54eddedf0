import { expect, test } from "vitest";
import { drawPeople } from "../../art/people/draw";
import { LOOKS } from "../../art/people/looks";
import { paths, routes } from "../../art/people/routes";
import { TrainerType } from "../../src/core/enums/trainer-type";

/** Trainers who meet the player again in another role look as they did. */
const AGAIN = /_2$|_[3-6]$|_BOSS|_ELITE$|_CHAMPION$|_SHADOW$/;

test("every trainer has a look, either one or one for each sex", () => {
  const names = Object.values(TrainerType).filter((name) => typeof name === "string");
  const faceless = names.filter((name) => {
    const key = name.toLowerCase();
    return !LOOKS.has(key) && !(LOOKS.has(`${key}_m`) && LOOKS.has(`${key}_f`)) && !AGAIN.test(name);
  });
  expect(faceless).toEqual([]);
});

test("people are whole in their sprites", () => {
  for (const [key, looks] of [...LOOKS].filter((_, i) => i % 24 === 0)) {
    const [img] = drawPeople(looks);
    const box = img!.bounds();
    expect(box.x > 0 && box.y > 0 && box.x + box.w < img!.w && box.h > 40, `${key} is cut off`).toBe(true);
  }
});

test("each listed picture is made by a route", () => {
  const lost = paths().filter((path) => !routes.some(([expression]) => expression.test(path)));
  expect(lost).toEqual([]);
});
