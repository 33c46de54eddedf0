import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { listPacks } from "../../scripts/packs";
import { loadCommonAnimAssets, loadEncounterAnimAssets, loadMoveAnimAssets } from "../../src/anims/anim-assets";
import * as records from "../../src/anims/anim-records";
import { getMoveVideoSpec } from "../../src/anims/move-videos";
import type { BattleScene } from "../../src/battle/battle-scene";
import { getLegendTheme } from "../../src/battle/battle/legend-themes";
import {
  queueEggSounds,
  queueFirstSounds,
  queueFurtherSounds,
  queueSharedPictures,
} from "../../src/loading/shared-assets";
import { getEnumValues } from "../../src/core/enumerations";
import { EncounterAnim } from "../../src/core/enums/battle-anim";
import { MoveCategory } from "../../src/core/enums/move";
import { MoveId } from "../../src/core/enums/move-id";
import { VoucherType } from "../../src/core/enums/item";
import { MusicPreference } from "../../src/core/enums/settings";
import { TrainerVariant } from "../../src/core/enums/trainer";
import { BiomeId } from "../../src/core/enums/world";
import { getVoucherTypeIcon } from "../../src/core/rules/vouchers";
import { START_PACK } from "../../src/core/startup/pack-format";
import { i18n } from "../../src/core/text/i18n";
import { languageCodes } from "../../src/core/text/languages";
import { allSpecies } from "../../src/data/species/all-species";
import { loadDigSounds } from "../../src/encounters/definitions/ultra/trash-to-treasure";
import { loadTrainerExclamation } from "../../src/encounters/intro/appearance";
import { loadSpotlightSound } from "../../src/encounters/definitions/common/uncommon-breed";
import { loadHeistSounds } from "../../src/encounters/shows/berry-heist";
import { loadJobSounds } from "../../src/encounters/shows/job-sounds";
import { loadSafariThrows } from "../../src/encounters/shows/safari-throws";
import { Arena } from "../../src/field/arena";
import type { Critter } from "../../src/field/critter";
import { allMoves } from "../../src/moves/all-moves";
import { timedEvents } from "../../src/run/events/timed-events";
import { trainerConfigs } from "../../src/trainers/trainer-configs";
import { TimedEventDisplay } from "../../src/ui/title/timed-event-display";
import { HeadlessGame } from "../headless/game";
import { makeAllKinds } from "../items/all-kinds";
import { FILES, getFrameNames, make } from "./supply";
import { findWrittenKeys } from "./written-keys";

// The game's own code says what it wants, and the loader writes it down. Creatures' pictures have a test of their own.

let scene: BattleScene;
/** The files of each key. */
const asked = new Map<string, string[]>();

const missing = (paths: Iterable<string>): string[] => [...new Set(paths)].filter((path) => !FILES.has(path));
const askedFiles = (): string[] => [...asked.values()].flat();
const moves = getEnumValues(MoveId).filter((move) => move !== MoveId.NONE);

beforeAll(async () => {
  ({ scene } = await HeadlessGame.start());
});

beforeEach(() => {
  asked.clear();
  const note = (key: string, ...rest: unknown[]) =>
    asked.set(
      key,
      rest.filter((path) => typeof path === "string"),
    );
  for (const kind of ["image", "spritesheet", "atlas", "audio", "video", "bitmapFont"] as const) {
    for (const loader of [scene.load, scene.backgroundLoad]) {
      vi.spyOn(loader, kind).mockImplementation(note as never);
    }
  }
});

afterEach(() => {
  vi.restoreAllMocks();
  Object.assign(scene.sys, { renderer: null });
  Object.assign(i18n, { resolvedLanguage: "en" });
});

function queueShared(): void {
  queueSharedPictures(scene);
  queueFirstSounds(scene);
  queueFurtherSounds(scene);
  queueEggSounds(scene);
}

test("what every run shares is there in every language, and the interface in both themes", () => {
  for (const resolvedLanguage of languageCodes) {
    Object.assign(i18n, { resolvedLanguage });
    queueShared();
  }
  expect(askedFiles()).toContain("images/ui/legacy/windows/window_1.png");
  expect(askedFiles()).toContain("images/types_zh-CN.json");
  expect(missing(askedFiles())).toEqual([]);
});

test("the first pack knows every shared picture: the title would wait for one that it lacks", () => {
  queueSharedPictures(scene);
  const pictures = askedFiles().filter((path) => !path.endsWith(".mp4"));
  const packed = new Set(listPacks(pictures).get(START_PACK));
  expect(pictures.filter((path) => !packed.has(path))).toEqual([]);
});

test("every event has a banner in every language, which no run asks for", () => {
  queueShared();
  expect(askedFiles().filter((path) => path.startsWith("images/events/"))).toEqual([]);
  for (const resolvedLanguage of languageCodes) {
    Object.assign(i18n, { resolvedLanguage });
    timedEvents.forEach((event) => new TimedEventDisplay(0, 0, event).setup());
  }
  expect(askedFiles()).toContain("images/events/valentines2025event-zh-CN.png");
  expect(missing(askedFiles())).toEqual([]);
});

test("every trainer has a picture and music, as a man, a woman and a pair", async () => {
  queueShared();
  for (const config of Object.values(trainerConfigs)) {
    const variants = [
      ...(config.doubleOnly ? [] : [TrainerVariant.DEFAULT]),
      ...(config.hasGenders ? [TrainerVariant.FEMALE] : []),
      ...(config.hasDouble || config.doubleOnly ? [TrainerVariant.DOUBLE] : []),
    ];
    await Promise.all(variants.map((variant) => config.loadAssets(variant)));
    const greetings = [config.encounterBgm, config.femaleEncounterBgm, config.doubleEncounterBgm];
    const themes = [config.battleBgm, config.mixedBattleBgm, ...greetings.map((tune) => tune && `encounter_${tune}`)];
    themes.forEach((theme) => theme && scene.loadBgm(theme));
    scene.loadBgm(config.victoryBgm);
  }
  expect(askedFiles()).toContain("images/trainer/youngster_f.png");
  expect(missing(askedFiles())).toEqual([]);
});

test("every biome has its music, every creature its cry, and the great ones their themes", () => {
  for (const biome of getEnumValues(BiomeId)) {
    scene.loadBgm(new Arena(biome, BiomeId[biome].toLowerCase()).bgm);
  }
  const cries: string[] = [];
  for (const species of allSpecies) {
    for (const [formIndex, form] of (species.forms.length > 0 ? species.forms : [species]).entries()) {
      cries.push(`audio/${form.getCryKey(formIndex)}.m4a`);
      for (const preference of getEnumValues(MusicPreference)) {
        scene.loadBgm(getLegendTheme({ species, getSpeciesForm: () => form } as unknown as Critter, preference));
      }
    }
  }
  expect(missing([...askedFiles(), ...cries])).toEqual([]);
});

test("every animation is there with its sheet and sounds, and only attacks are shown to strike", async () => {
  const fetched: string[] = [];
  vi.spyOn(scene, "cachedFetch").mockImplementation(async (url) => {
    fetched.push(url.replace("./", ""));
    return new Response((await make(fetched.at(-1)!)) as string, { headers: { "content-type": "application/json" } });
  });
  // Without a renderer no animation is fetched.
  Object.assign(scene.sys, { renderer: {} });
  await Promise.all([
    ...moves.map(records.initMoveAnim),
    records.initCommonAnims(),
    records.initEncounterAnims(getEnumValues(EncounterAnim)),
  ]);
  await Promise.all([loadMoveAnimAssets(moves), loadCommonAnimAssets(), loadEncounterAnimAssets()]);
  const films = moves
    .flatMap((move) => getMoveVideoSpec(move, true) ?? [])
    .map(({ key }) => `images/effects/${key}.mp4`);
  expect(fetched).toContain("battle-anims/fly-charging.json");
  expect(missing([...fetched, ...askedFiles(), ...films])).toEqual([]);

  const strikes = (move: MoveId): boolean =>
    records.moveAnims
      .get(move)![0]
      .getSoundResourceNames()
      .some((name) => /(Hit|Blast)\.wav$/.test(name));
  const misleading = moves.filter((move) => strikes(move) === (allMoves[move]!.category === MoveCategory.STATUS));
  expect(misleading.map((move) => MoveId[move])).toEqual([]);
});

test("every item has its icon and its sound", async () => {
  queueShared();
  const icons = new Set(await getFrameNames("images/items.json"));
  const types = makeAllKinds();
  const wanted = [...types.map(({ iconImage }) => iconImage), ...getEnumValues(VoucherType).map(getVoucherTypeIcon)];
  expect([...new Set(wanted)].filter((icon) => !icons.has(icon))).toEqual([]);
  expect(types.map(({ soundName }) => soundName).filter((sound) => !asked.has(sound))).toEqual([]);
});

test("every texture, frame, sound and track that the source names is loaded by somebody", async () => {
  queueShared();
  await loadTrainerExclamation();
  await Promise.all([loadSafariThrows(), loadHeistSounds(), loadDigSounds(), loadJobSounds(), loadSpotlightSound()]);
  const written = findWrittenKeys();
  const loaded = [...asked.keys(), ...scene.textures.getTextureKeys(), "__DEFAULT", "__WHITE"];
  const unknown: string[] = [];
  for (const { kind, key, texture, where } of written) {
    let names = loaded;
    if (kind === "frame") {
      const files = [...asked].flatMap(([name, paths]) => (!texture || texture.test(name) ? paths : []));
      // Creatures take long to draw, and their frames are never written out.
      const lists = files.filter((path) => path.endsWith(".json") && !/critter_icons_[1-9]/.test(path));
      names = (await Promise.all(lists.map(getFrameNames))).flat();
    } else if (kind === "music") {
      names = [...loaded, ...[...FILES].flatMap((path) => /^audio\/bgm\/(\w+)\.mp3$/.exec(path)?.[1] ?? [])];
    }
    if (!names.some((name) => key.test(name))) {
      unknown.push(`${kind} in ${where}`);
    }
  }
  expect(new Set(written.map(({ kind }) => kind)).size).toBe(4);
  expect([...new Set(unknown)]).toEqual([]);
});
