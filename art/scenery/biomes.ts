import * as indoors from "./indoors";
import * as air from "./open-air";
import type { Painter } from "./open-air";
import type { Soil } from "./ground";

export interface Biome extends Soil {
  /** The sky's colour above and at the horizon. */
  readonly sky: readonly [number, number];
  /** From far to near, each with its colour. */
  readonly far: readonly (readonly [Painter, number])[];
  /** What one stands on where the ground itself would not carry. */
  readonly stand?: Soil;
}

/** Every biome's look, by the name its pictures carry. */
export const BIOMES: Readonly<Record<string, Biome>> = {
  town: {
    sky: [0x58a8e8, 0xd0f0f8],
    far: [
      [air.clouds, 0xf4f8fa],
      [air.hills, 0x88c078],
      [air.houses, 0xf0e0c0],
    ],
    color: 0xa0c878,
    cover: "flowers",
    detail: 0xf0c058,
  },
  plains: {
    sky: [0x58a8e8, 0xc8ecf8],
    far: [
      [air.clouds, 0xf0f6fa],
      [air.mountains, 0x88a8c0],
      [air.hills, 0x70b868],
    ],
    color: 0x88c860,
    cover: "grass",
    detail: 0x58a048,
  },
  grass: {
    sky: [0x48a8d8, 0xd8f4e0],
    far: [
      [air.clouds, 0xf4faf4],
      [air.hills, 0x58a868],
      [air.canopy, 0x58a850],
    ],
    color: 0x78c050,
    cover: "grass",
    detail: 0x3c9038,
  },
  tall_grass: {
    sky: [0x5898c0, 0xe0ecc0],
    far: [
      [air.canopy, 0x588c58],
      [air.reeds, 0x88a848],
      [air.reeds, 0xa0b850],
    ],
    color: 0x6ca840,
    cover: "tall",
    detail: 0x8cb83c,
  },
  metropolis: {
    sky: [0x4878b8, 0xf0d0b8],
    far: [
      [air.clouds, 0xf8e8e0],
      [air.city, 0x7888a8],
    ],
    color: 0xa0a0a8,
    cover: "tiles",
    detail: 0x787880,
  },
  forest: {
    sky: [0x3c8c78, 0xa8d8a0],
    far: [
      [air.canopy, 0x3c7858],
      [air.canopy, 0x4c9848],
    ],
    color: 0x68984c,
    cover: "leaves",
    detail: 0xb09048,
  },
  sea: {
    sky: [0x4898e8, 0xe0f4fc],
    far: [
      [air.clouds, 0xfafcff],
      [air.sea, 0x3888c8],
      [air.islets, 0x68a080],
    ],
    color: 0x4898d8,
    cover: "water",
    detail: 0x90d0f0,
    stand: { color: 0xe8d098, cover: "stones", detail: 0xc8a070 },
  },
  swamp: {
    sky: [0x587068, 0xb0b890],
    far: [
      [air.deadwood, 0x687058],
      [air.canopy, 0x4c6848],
      [air.mist, 0xa8b898],
      [air.reeds, 0x788048],
    ],
    color: 0x788050,
    cover: "mud",
    detail: 0x587868,
  },
  beach: {
    sky: [0x48a0e8, 0xd8f4f8],
    far: [
      [air.clouds, 0xfafafa],
      [air.sea, 0x3c98d0],
      [air.palms, 0x58a858],
    ],
    color: 0xf0d898,
    cover: "stones",
    detail: 0xd8b080,
  },
  lake: {
    sky: [0x68b0e0, 0xf0f4e0],
    far: [
      [air.mountains, 0x98b0c8],
      [air.pines, 0x508868],
      [air.sea, 0x58a8c8],
      [air.reeds, 0x789848],
    ],
    color: 0x98b868,
    cover: "grass",
    detail: 0x689048,
  },
  seabed: {
    sky: [0x1858a0, 0x48b0c8],
    far: [[indoors.underwater, 0x3890b8]],
    color: 0x68a8b0,
    cover: "ripples",
    detail: 0x98d0c8,
  },
  mountain: {
    sky: [0x6890c8, 0xe0e4f0],
    far: [
      [air.clouds, 0xf4f4f8],
      [air.mountains, 0xa0a8c0],
      [air.mountains, 0x80788c],
      [air.hills, 0x988468],
    ],
    color: 0xa89478,
    cover: "stones",
    detail: 0x786858,
  },
  badlands: {
    sky: [0x78a0c0, 0xf8d8a8],
    far: [
      [air.sun, 0xf8d080],
      [air.mesas, 0xc87850],
    ],
    color: 0xd09060,
    cover: "cracks",
    detail: 0x985840,
  },
  cave: {
    sky: [0x282030, 0x403448],
    far: [[indoors.cave, 0x786070]],
    color: 0x6c5868,
    cover: "stones",
    detail: 0x504050,
  },
  desert: {
    sky: [0x68b0d8, 0xf8e4b8],
    far: [
      [air.sun, 0xfff0b0],
      [air.dunes, 0xe0b068],
    ],
    color: 0xe8c078,
    cover: "ripples",
    detail: 0xc89050,
  },
  ice_cave: {
    sky: [0x304878, 0x7090c0],
    far: [
      [indoors.cave, 0x7098c0],
      [indoors.crystals, 0x98d8f0],
    ],
    color: 0x98c0e0,
    cover: "snow",
    detail: 0xc8e8f8,
  },
  meadow: {
    sky: [0xf0a0b0, 0xfff0d0],
    far: [
      [air.clouds, 0xfff0f0],
      [air.hills, 0x98c070],
      [air.canopy, 0xe890a8],
    ],
    color: 0xa0d068,
    cover: "flowers",
    detail: 0xf078a0,
  },
  power_plant: {
    sky: [0x303848, 0x505868],
    far: [[indoors.powerPlant, 0x687888]],
    color: 0x808890,
    cover: "metal",
    detail: 0x586068,
  },
  volcano: {
    sky: [0x401828, 0xe06838],
    far: [
      [air.overcast, 0x683840],
      [air.volcano, 0x683840],
    ],
    color: 0x785050,
    cover: "cracks",
    detail: 0xf07030,
  },
  graveyard: {
    sky: [0x282848, 0x786890],
    far: [
      [air.moon, 0xe8e8c8],
      [air.deadwood, 0x383048],
      [air.mist, 0x807898],
      [air.graves, 0x888898],
    ],
    color: 0x686878,
    cover: "leaves",
    detail: 0x585060,
  },
  dojo: {
    sky: [0x986848, 0xb88858],
    far: [[indoors.dojo, 0xb88858]],
    color: 0xd0a068,
    cover: "planks",
    detail: 0x986840,
  },
  factory: {
    sky: [0x484850, 0x686870],
    far: [[indoors.factory, 0x887c78]],
    color: 0x98908c,
    cover: "metal",
    detail: 0x686060,
  },
  ruins: {
    sky: [0x78a8c8, 0xf0e8c8],
    far: [
      [air.clouds, 0xf8f4e8],
      [air.canopy, 0x688868],
      [air.columns, 0xc8b898],
    ],
    color: 0xb8a880,
    cover: "moss",
    detail: 0x88a058,
  },
  wasteland: {
    sky: [0x685870, 0xd8a880],
    far: [
      [air.overcast, 0x907880],
      [air.mountains, 0x786470],
      [air.deadwood, 0x483c48],
    ],
    color: 0x988478,
    cover: "bones",
    detail: 0x706058,
  },
  abyss: {
    sky: [0x100c20, 0x281840],
    far: [[indoors.depths, 0x483868]],
    color: 0x483c68,
    cover: "cracks",
    detail: 0x9850b8,
  },
  space: {
    sky: [0x100c28, 0x382858],
    far: [
      [air.stars, 0x9890d0],
      [air.planets, 0xa068b8],
    ],
    color: 0x504880,
    cover: "stars",
    detail: 0xb088f0,
  },
  construction_site: {
    sky: [0x68a0d0, 0xf4e0c0],
    far: [
      [air.clouds, 0xfaf0e4],
      [air.city, 0x98a8b8],
      [air.cranes, 0xf0b838],
    ],
    color: 0xc0a078,
    cover: "stones",
    detail: 0x98785c,
  },
  jungle: {
    sky: [0x204838, 0x406848],
    far: [[air.jungle, 0x489050]],
    color: 0x588848,
    cover: "tall",
    detail: 0x48a050,
  },
  fairy_cave: {
    sky: [0x382858, 0x785898],
    far: [
      [indoors.cave, 0x886898],
      [indoors.glowcaps, 0xf890c0],
    ],
    color: 0x906898,
    cover: "stars",
    detail: 0xf8b0d8,
  },
  temple: {
    sky: [0x786050, 0x907058],
    far: [[indoors.temple, 0xa88868]],
    color: 0xb89870,
    cover: "tiles",
    detail: 0x806048,
  },
  slum: {
    sky: [0x687888, 0xd0b8a0],
    far: [
      [air.overcast, 0xa09890],
      [air.city, 0x808490],
      [air.shacks, 0x988878],
    ],
    color: 0x948c84,
    cover: "mud",
    detail: 0x706c70,
  },
  snowy_forest: {
    sky: [0x7898c8, 0xe4ecf8],
    far: [
      [air.mountains, 0xa8b8d8],
      [air.pines, 0x487890],
    ],
    color: 0xe0ecf8,
    cover: "snow",
    detail: 0xa8c0e0,
  },
  island: {
    sky: [0x38b0d8, 0xfff0c8],
    far: [
      [air.sun, 0xfff0a0],
      [air.islets, 0x58a068],
      [air.sea, 0x38b8c0],
      [air.palms, 0x48b060],
    ],
    color: 0xc8d878,
    cover: "flowers",
    detail: 0xf87868,
  },
  laboratory: {
    sky: [0x809098, 0xa8b8c0],
    far: [[indoors.laboratory, 0xb8c8d0]],
    color: 0xc0ccd0,
    cover: "tiles",
    detail: 0x889aa4,
  },
  end: {
    sky: [0x180828, 0x482060],
    far: [[indoors.vortex, 0x8848b0]],
    color: 0x503878,
    cover: "stars",
    detail: 0xf0a0e8,
  },
};
