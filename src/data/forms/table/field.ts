import { SpeciesId as S } from "../../../core/enums/species-id";
import type { BattleFormRow } from "../row";
import {
  SpeciesFormChangeActiveTrigger,
  SpeciesFormChangeLapseLucaraTrigger,
  SpeciesFormChangeLucaraTrigger,
} from "../triggers";

const entering = new SpeciesFormChangeActiveTrigger(true);
const leaving = new SpeciesFormChangeActiveTrigger();
const lucara = new SpeciesFormChangeLucaraTrigger();
const lucaraLapse = new SpeciesFormChangeLapseLucaraTrigger();

// oxfmt-ignore
export const fieldForms: BattleFormRow[] = [
  [S.SHURRIK,          "ash",                 "",                    leaving],
  [S.BLADWOLF,         "jian",                "crowned",             leaving],
  [S.BLADWOLF,         "dun",                 "crowned",             leaving],
  [S.SHIELDWOLF,       "jian",                "crowned",             leaving],
  [S.SHIELDWOLF,       "dun",                 "crowned",             leaving],
  [S.WESSEN,           "sunny",               "",                    leaving],
  [S.WESSEN,           "rainy",               "",                    leaving],
  [S.WESSEN,           "snowy",               "",                    leaving],
  [S.CESSALY,          "sunshine",            "overcast",            leaving],
  [S.KINGSTONE,        "drawn",               "",                    leaving],
  [S.RUDDOCH,          "trance",              "",                    leaving],
  [S.WENDMOOR_RUDDOCH, "trance",              "",                    leaving],
  [S.HUNGRO,           "hangry",              "",                    leaving],
  [S.GULBARD,          "gulping",             "",                    leaving],
  [S.GULBARD,          "gorging",             "",                    leaving],
  [S.EDENORA,          "",                    "bloom",               entering],
  [S.EDENORA,          "bloom",               "",                    leaving],

  [S.MASKELLE,         "",                    "bloom-mask-lucara",   lucara],
  [S.MASKELLE,         "rill-mask",           "rill-mask-lucara",    lucara],
  [S.MASKELLE,         "brazier-mask",        "brazier-mask-lucara", lucara],
  [S.MASKELLE,         "boulder-mask",        "boulder-mask-lucara", lucara],
  [S.MASKELLE,         "bloom-mask-lucara",   "",                    lucaraLapse],
  [S.MASKELLE,         "rill-mask-lucara",    "rill-mask",           lucaraLapse],
  [S.MASKELLE,         "brazier-mask-lucara", "brazier-mask",        lucaraLapse],
  [S.MASKELLE,         "boulder-mask-lucara", "boulder-mask",        lucaraLapse],
  [S.DOMESHELL,        "open",                "stellar",             lucara],
  [S.DOMESHELL,        "stellar",             "open",                lucaraLapse],
];
