/*
 * Builds the rows by which two species change form with the weather, each with species, form
 * before, form after and trigger. A weather trigger leads into a form and a revert trigger leads
 * back, so the lists of weathers given to the two do not overlap.
 */
import { AbilityId } from "../../../core/enums/ability-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { WeatherType as W } from "../../../core/enums/world";
import type { BattleFormRow } from "../row";
import { SpeciesFormChangeRevertWeatherFormTrigger, SpeciesFormChangeWeatherTrigger } from "../triggers";

const { WESSEN, CESSALY } = SpeciesId;
const { FORECAST, FLOWER_GIFT } = AbilityId;

const SUN = [W.SUNNY, W.HARSH_SUN, W.RIJING, W.YUEHUA];
const coats: [formKey: string, weathers: W[]][] = [
  ["sunny", SUN],
  ["rainy", [W.RAIN, W.HEAVY_RAIN]],
  ["snowy", [W.HAIL, W.SNOW]],
];
/**
 * NONE belongs here so that the end of the weather brings the plain form back. Rain is absent,
 * since it leads WESSEN from one coat straight to another.
 */
const OTHERS = [W.NONE, W.SANDSTORM, W.STRONG_WINDS, W.FOG];

export const weatherForms: BattleFormRow[] = [
  ...coats.flatMap(([coat, weathers]) =>
    ["", "sunny", "rainy", "snowy"]
      .filter((worn) => worn !== coat)
      .map((worn): BattleFormRow => [WESSEN, worn, coat, new SpeciesFormChangeWeatherTrigger(FORECAST, weathers)]),
  ),
  ...coats.map(([coat]): BattleFormRow => [
    WESSEN,
    coat,
    "",
    new SpeciesFormChangeRevertWeatherFormTrigger(FORECAST, OTHERS),
  ]),
  [CESSALY, "overcast", "sunshine", new SpeciesFormChangeWeatherTrigger(FLOWER_GIFT, SUN)],
  [
    CESSALY,
    "sunshine",
    "overcast",
    new SpeciesFormChangeRevertWeatherFormTrigger(FLOWER_GIFT, [...OTHERS, W.HAIL, W.HEAVY_RAIN, W.SNOW, W.RAIN]),
  ],
];
