export enum EggTier {
  COMMON = 0,
  RARE = 1,
  EPIC = 2,
  LEGENDARY = 3,
}

export enum GachaType {
  MOVE = 0,
  LEGENDARY = 1,
  SHINY = 2,
}
