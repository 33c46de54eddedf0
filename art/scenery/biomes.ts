import type { Soil } from "./ground";
import * as indoors from "./indoors";
import * as marks from "./landmarks";
import * as near from "./near";
import * as air from "./open-air";
import type { Painter } from "./paint";
import type { Stand } from "./platforms";
import { gardens, town } from "./town";

type Layers = readonly (readonly [Painter, number])[];

export interface Biome extends Soil {
  /** The sky's colour above and at the horizon. */
  readonly sky: readonly [number, number];
  /** From far to near, each with its colour. */
  readonly far: Layers;
  /** What comes after the ground. */
  readonly near?: Layers;
  readonly stand: Stand;
}

/** Every biome's look, by the name its pictures carry. */
export const BIOMES: Readonly<Record<string, Biome>> = {
  town: {
    sky: [0x58a8e8, 0xd0f0f8],
    far: [
      [air.clouds, 0xf8fcfc],
      [air.hills, 0x90c898],
      [town, 0x60b058],
    ],
    near: [
      [near.cobbles, 0xe0d0b0],
      [gardens, 0x489850],
    ],
    color: 0x90cc68,
    cover: "flowers",
    detail: 0xf8f0d0,
    stand: ["paving", 0xd8ccb0, 0xd89070],
  },
  plains: {
    sky: [0x58a8e8, 0xc8ecf8],
    far: [
      [air.clouds, 0xf8fcfc],
      [air.mountains, 0x98b8d8],
      [marks.farmland, 0x80c068],
    ],
    near: [
      [near.track, 0xe0c488],
      [marks.pasture, 0xb88858],
    ],
    color: 0x88c860,
    cover: "grass",
    detail: 0x58a048,
    stand: ["clearing", 0xd8bc80],
  },
  grass: {
    sky: [0x48a8d8, 0xd8f4e0],
    far: [
      [air.clouds, 0xf4faf4],
      [air.hills, 0x58a868],
      [air.canopy, 0x58a850],
    ],
    near: [
      [near.stream, 0x68b8e8],
      [marks.oak, 0x58b048],
      [near.blades, 0x48a040],
    ],
    color: 0x78c050,
    cover: "grass",
    detail: 0x3c9038,
    stand: ["clearing", 0xc8a870],
  },
  tall_grass: {
    sky: [0x5898c0, 0xe0ecc0],
    far: [
      [air.clouds, 0xfcf8e0],
      [air.hills, 0x78a878],
      [air.reeds, 0x88a848],
      [air.reeds, 0xb0c058],
      [marks.scarecrow, 0x5878b8],
    ],
    near: [
      [near.blades, 0x78a838],
      [near.motes, 0xf8f8c0],
    ],
    color: 0x6ca840,
    cover: "tall",
    detail: 0x8cb83c,
    stand: ["clearing", 0xd0c070],
  },
  metropolis: {
    sky: [0x4878b8, 0xf0d0b8],
    far: [
      [air.clouds, 0xf8e8e0],
      [air.city, 0x7888a8],
      [marks.monorail, 0xe05058],
    ],
    near: [[near.street, 0x585868]],
    color: 0xa0a0a8,
    cover: "tiles",
    detail: 0x787880,
    stand: ["paving", 0xc0c0c8, 0x6890c0],
  },
  forest: {
    sky: [0x58a878, 0xc8e8a8],
    far: [[marks.woods, 0x409048]],
    near: [
      [near.track, 0xa88c58],
      [near.shafts, 0xfff8b0],
      [near.thicket, 0x307840],
      [near.motes, 0xf0f8a0],
    ],
    color: 0x68984c,
    cover: "leaves",
    detail: 0xb09048,
    stand: ["clearing", 0xa88858],
  },
  sea: {
    sky: [0x4898e8, 0xe0f4fc],
    far: [
      [air.clouds, 0xfafcff],
      [air.sea, 0x3888c8],
      [air.islets, 0x68a080],
      [marks.lighthouse, 0xe05048],
      [marks.birds, 0xffffff],
    ],
    color: 0x4898d8,
    cover: "water",
    detail: 0x90d0f0,
    stand: ["shelf", 0xe8d098, 0xc8a070],
  },
  swamp: {
    sky: [0x587068, 0xb0b890],
    far: [
      [air.deadwood, 0x687058],
      [air.canopy, 0x4c6848],
      [air.mist, 0xa8b898],
      [air.reeds, 0x788048],
    ],
    near: [
      [near.pools, 0x589080],
      [marks.stiltHut, 0x786048],
      [near.blades, 0x587040],
      [near.motes, 0xd8f880],
    ],
    color: 0x788050,
    cover: "mud",
    detail: 0x587868,
    stand: ["clearing", 0x887050],
  },
  beach: {
    sky: [0x48a0e8, 0xd8f4f8],
    far: [
      [air.clouds, 0xfafafa],
      [air.sea, 0x3c98d0],
      [marks.boat, 0x0],
      [marks.birds, 0xffffff],
    ],
    near: [
      [near.surf, 0x70d0e0],
      [air.palms, 0x58a858],
    ],
    color: 0xf0d898,
    cover: "stones",
    detail: 0xd8b080,
    stand: ["shelf", 0xf8e4b0, 0xd8b080],
  },
  lake: {
    sky: [0x68b0e0, 0xf0f4e0],
    far: [
      [air.clouds, 0xfcfcf4],
      [air.mountains, 0x98b0c8],
      [air.pines, 0x508868],
      [air.sea, 0x58a8c8],
      [marks.boat, 0x0],
    ],
    near: [
      [near.surf, 0x70c0d8],
      [near.blades, 0x689848],
    ],
    color: 0x98b868,
    cover: "grass",
    detail: 0x689048,
    stand: ["clearing", 0xd0c090],
  },
  seabed: {
    sky: [0x1858a0, 0x48b0c8],
    far: [[indoors.underwater, 0x3890b8]],
    near: [
      [near.shafts, 0xd8ffff],
      [near.blades, 0x309878],
      [near.motes, 0xc8f8ff],
    ],
    color: 0x68a8b0,
    cover: "ripples",
    detail: 0x98d0c8,
    stand: ["shelf", 0xb8d0b8, 0x68a8b0],
  },
  mountain: {
    sky: [0x6890c8, 0xe0e4f0],
    far: [
      [air.clouds, 0xf4f4f8],
      [air.mountains, 0xa8b0d0],
      [marks.summit, 0x8880a0],
      [air.hills, 0x889868],
      [marks.birds, 0x484058],
    ],
    near: [
      [near.track, 0xd0bc98],
      [near.crags, 0x908890],
    ],
    color: 0xa89478,
    cover: "stones",
    detail: 0x786858,
    stand: ["shelf", 0xb0a8a0, 0x787078],
  },
  badlands: {
    sky: [0x78a0c0, 0xf8d8a8],
    far: [
      [air.clouds, 0xfff0d8],
      // Cooler than whoever lives here, so that they stand out.
      [air.mesas, 0x8a6c80],
      [marks.birds, 0x684048],
    ],
    near: [
      [near.track, 0xe8b880],
      [near.crags, 0x986878],
    ],
    color: 0xd09060,
    cover: "cracks",
    detail: 0x985840,
    stand: ["shelf", 0xe0a870, 0x985840],
  },
  cave: {
    sky: [0x282030, 0x403448],
    far: [[indoors.cave, 0x786070]],
    near: [
      [near.rails, 0x9898a8],
      [near.crags, 0x605068],
    ],
    color: 0x6c5868,
    cover: "stones",
    detail: 0x504050,
    stand: ["shelf", 0x908090, 0x504050],
  },
  desert: {
    sky: [0x68b0d8, 0xf8e4b8],
    far: [
      [air.clouds, 0xfff8e8],
      [air.dunes, 0xe0b068],
      [marks.colossus, 0xc89060],
    ],
    color: 0xe8c078,
    cover: "ripples",
    detail: 0xc89050,
    stand: ["shelf", 0xf0d498, 0xc89050],
  },
  ice_cave: {
    sky: [0x304878, 0x7090c0],
    far: [
      [indoors.cave, 0x7098c0],
      [indoors.crystals, 0x98d8f0],
    ],
    near: [
      [near.pools, 0x78b0e0],
      [near.crags, 0xa0d0f0],
      [near.motes, 0xffffff],
    ],
    color: 0x98c0e0,
    cover: "snow",
    detail: 0xc8e8f8,
    stand: ["shelf", 0xc8e8f8, 0x78a8d8],
  },
  meadow: {
    sky: [0xf0a0b0, 0xfff0d0],
    far: [
      [air.clouds, 0xfff0f0],
      [air.hills, 0x98c070],
      [air.canopy, 0xe890a8],
    ],
    near: [
      [near.stream, 0x98d0f0],
      [near.thicket, 0xf0a0b8],
      [near.motes, 0xffd8e8],
    ],
    color: 0xa0d068,
    cover: "flowers",
    detail: 0xf078a0,
    stand: ["clearing", 0xe8d8a0],
  },
  power_plant: {
    sky: [0x303848, 0x505868],
    far: [[indoors.powerPlant, 0x687888]],
    color: 0x808890,
    cover: "metal",
    detail: 0x586068,
    stand: ["plate", 0x9098a8, 0xf0c838],
  },
  volcano: {
    sky: [0x401828, 0xe06838],
    far: [
      [air.overcast, 0x683840],
      [air.volcano, 0x683840],
    ],
    near: [
      [near.stream, 0xf87828],
      [near.crags, 0x584048],
      [near.motes, 0xffb848],
    ],
    color: 0x785050,
    cover: "cracks",
    detail: 0xf07030,
    stand: ["shelf", 0x686068, 0xff9038],
  },
  graveyard: {
    sky: [0x282848, 0x786890],
    far: [
      [air.moon, 0xe8e8c8],
      [marks.chapel, 0x303050],
      [air.deadwood, 0x383048],
      [air.mist, 0x807898],
      [air.graves, 0x888898],
    ],
    near: [
      [near.cobbles, 0x8888a0],
      [near.motes, 0xa8e8e0],
    ],
    color: 0x686878,
    cover: "leaves",
    detail: 0x585060,
    stand: ["clearing", 0x787088],
  },
  dojo: {
    sky: [0x986848, 0xb88858],
    far: [[indoors.dojo, 0xb88858]],
    near: [[near.shafts, 0xfff0c0]],
    color: 0xd0a068,
    cover: "planks",
    detail: 0x986840,
    stand: ["mat", 0xd0d090, 0xc04848],
  },
  factory: {
    sky: [0x484850, 0x686870],
    far: [[indoors.factory, 0x5c6880]],
    near: [[near.rails, 0xb8b8c0]],
    color: 0x98908c,
    cover: "metal",
    detail: 0x686060,
    stand: ["plate", 0xa8a098, 0xe88838],
  },
  ruins: {
    sky: [0x78a8c8, 0xf0e8c8],
    far: [
      [air.clouds, 0xf8f4e8],
      [air.canopy, 0x688868],
      [air.columns, 0xc8b898],
    ],
    near: [
      [near.cobbles, 0xd8ccb0],
      [near.thicket, 0x609050],
    ],
    color: 0xb8a880,
    cover: "moss",
    detail: 0x88a058,
    stand: ["paving", 0xd0c4a0, 0x88a868],
  },
  wasteland: {
    sky: [0x685870, 0xd8a880],
    far: [
      [air.overcast, 0x907880],
      [air.mountains, 0x786470],
      [air.deadwood, 0x483c48],
    ],
    near: [
      [near.pools, 0x886898],
      [marks.ribs, 0xe0d4c0],
      [near.crags, 0x706070],
    ],
    color: 0x988478,
    cover: "bones",
    detail: 0x706058,
    stand: ["shelf", 0xa89888, 0x584858],
  },
  abyss: {
    sky: [0x100c20, 0x281840],
    far: [[indoors.depths, 0x483868]],
    near: [
      [near.crags, 0x382c58],
      [near.motes, 0xc068e0],
    ],
    color: 0x483c68,
    cover: "cracks",
    detail: 0x9850b8,
    stand: ["seal", 0x483868, 0xc058b0],
  },
  space: {
    sky: [0x100c28, 0x382858],
    far: [
      [air.stars, 0x9890d0],
      [air.planets, 0xa068b8],
    ],
    near: [[near.motes, 0xd8d0ff]],
    color: 0x504880,
    cover: "stars",
    detail: 0xb088f0,
    stand: ["seal", 0x484888, 0x78d8f0],
  },
  construction_site: {
    sky: [0x68a0d0, 0xf4e0c0],
    far: [
      [air.clouds, 0xfaf0e4],
      [air.city, 0x98a8b8],
      [air.cranes, 0xf0b838],
    ],
    near: [[near.track, 0xd8bc90]],
    color: 0xc0a078,
    cover: "stones",
    detail: 0x98785c,
    stand: ["plate", 0xa8a8b0, 0xf0b838],
  },
  jungle: {
    sky: [0x204838, 0x406848],
    far: [[air.jungle, 0x489050]],
    near: [
      [near.stream, 0x58b0a8],
      [near.shafts, 0xf0ffb0],
      [near.blades, 0x308848],
    ],
    color: 0x588848,
    cover: "tall",
    detail: 0x48a050,
    stand: ["clearing", 0x987850],
  },
  fairy_cave: {
    sky: [0x382858, 0x785898],
    far: [
      [indoors.cave, 0x886898],
      [indoors.glowcaps, 0xf890c0],
    ],
    near: [
      [near.pools, 0x88c8e8],
      [near.motes, 0xfff0c0],
    ],
    color: 0x906898,
    cover: "stars",
    detail: 0xf8b0d8,
    stand: ["shelf", 0xc098c8, 0xf8c8e8],
  },
  temple: {
    sky: [0x786050, 0x907058],
    far: [[indoors.temple, 0xa88868]],
    near: [[near.shafts, 0xffe0a0]],
    color: 0xb89870,
    cover: "tiles",
    detail: 0x806048,
    stand: ["paving", 0xd0b488, 0x58a8a0],
  },
  slum: {
    sky: [0x687888, 0xd0b8a0],
    far: [
      [air.overcast, 0xa09890],
      [air.city, 0x808490],
      [air.shacks, 0x988878],
    ],
    near: [
      [near.pools, 0x8898a8],
      [marks.laundry, 0x685848],
    ],
    color: 0x948c84,
    cover: "mud",
    detail: 0x706c70,
    stand: ["paving", 0xa8a098, 0xa87060],
  },
  snowy_forest: {
    sky: [0x385898, 0xd8dcf8],
    far: [
      [marks.aurora, 0x78f8c0],
      [air.mountains, 0xa8b8d8],
      [air.pines, 0x487890],
    ],
    near: [
      [near.track, 0xc8d8f0],
      [marks.cabin, 0x906848],
      [near.motes, 0xffffff],
    ],
    color: 0xe0ecf8,
    cover: "snow",
    detail: 0xa8c0e0,
    stand: ["shelf", 0xf0f8ff, 0xa8c0e0],
  },
  island: {
    sky: [0x38b0d8, 0xfff0c8],
    far: [
      [air.clouds, 0xffffff],
      [air.islets, 0x58a068],
      [air.sea, 0x38b8c0],
      [marks.birds, 0xffffff],
    ],
    near: [
      [near.surf, 0x78e0d8],
      [air.palms, 0x48b060],
      [near.thicket, 0x40a858],
    ],
    color: 0xc8d878,
    cover: "flowers",
    detail: 0xf87868,
    stand: ["clearing", 0xf0e0a8],
  },
  laboratory: {
    sky: [0x809098, 0xa8b8c0],
    far: [[indoors.laboratory, 0xb8c8d0]],
    color: 0xc0ccd0,
    cover: "tiles",
    detail: 0x889aa4,
    stand: ["seal", 0xc8d8e0, 0x38b8b0],
  },
  end: {
    sky: [0x180828, 0x482060],
    far: [[indoors.vortex, 0x8848b0]],
    near: [[near.motes, 0xf8c8f8]],
    color: 0x503878,
    cover: "stars",
    detail: 0xf0a0e8,
    stand: ["seal", 0x583888, 0xf0a0e8],
  },
};
