import { TrainerType as T } from "../../core/enums/trainer-type";

/** People who are met again in another role keep the name, the looks and the party seed of the first. */
const DERIVED_TYPES: Partial<Record<T, T>> = {
  [T.MORVAUGHN_BOSS]: T.MORVAUGHN,
  [T.MORVAUGHN_BOSS_2]: T.MORVAUGHN,
  [T.IGNARD_2]: T.IGNARD,
  [T.THALOR_2]: T.THALOR,
  [T.VORGANE_2]: T.VORGANE,
  [T.HALCYR_2]: T.HALCYR,
  [T.CAUTHRIN_2]: T.CAUTHRIN,
  [T.LYSANDE_2]: T.LYSANDE,
  [T.BRANNOC_2]: T.BRANNOC,
  [T.CORDELLE_2]: T.CORDELLE,
  [T.CASSIARD_2]: T.CASSIARD,
  [T.MURIELLE_ELITE]: T.MURIELLE,
  [T.NAIRELLE_ELITE]: T.NAIRELLE,
  [T.GARRANE_ELITE]: T.GARRANE,
  [T.HOLLOWAY_ELITE]: T.HOLLOWAY,
  [T.WYVERIC_ELITE]: T.WYVERIC,
  [T.ORDWAY_ELITE]: T.ORDWAY,
  [T.VALDREN_CHAMPION]: T.VALDREN,
  [T.RIVAL_2]: T.RIVAL,
  [T.RIVAL_3]: T.RIVAL,
  [T.RIVAL_4]: T.RIVAL,
  [T.RIVAL_5]: T.RIVAL,
  [T.RIVAL_6]: T.RIVAL,
  [T.KESTREL_SHADOW]: T.KESTREL,
};

export const getDerivedType = (type: T): T => DERIVED_TYPES[type] ?? type;
