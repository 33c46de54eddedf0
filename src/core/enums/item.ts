export enum SnareballType {
  SNAREBALL = 0,
  GREAT_BALL = 1,
  ULTRA_BALL = 2,
  OUTLAW_BALL = 3,
  MASTER_BALL = 4,
  LUXURY_BALL = 5,
}

export enum BerryType {
  SITRUS = 0,
  LUM = 1,
  ENIGMA = 2,
  LIECHI = 3,
  GANLON = 4,
  PETAYA = 5,
  APICOT = 6,
  SALAC = 7,
  LANSAT = 8,
  STARF = 9,
  LEPPA = 10,
}

export enum ModifierTier {
  COMMON = 0,
  GREAT = 1,
  ULTRA = 2,
  OUTLAW = 3,
  MASTER = 4,
  LUXURY = 5,
}
