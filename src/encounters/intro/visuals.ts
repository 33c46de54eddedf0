import Phaser from "phaser";
import { doShinySparkleAnim } from "../../anims/shiny-sparkle";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { useCritterPipeline } from "../../core/rendering/sprite-fx";
import type { Variant } from "../../core/rules/variants";
import { createNumberedAnimation, untilLoaded } from "../../core/rendering/late-atlases";
import { tintSprite, tryPlaySprite, untintSprite } from "../../trainers/trainer/sprites";
import type { MysteryEncounter } from "../mystery-encounter";
import { getSpriteKeysFromSpecies, type SpriteKeys } from "./sprite-keys";

type Sprite = Phaser.GameObjects.Sprite;

interface Looks {
  isCritter?: boolean;
  isItem?: boolean;
  isShiny?: boolean;
  variant?: Variant;
  hasShadow?: boolean;
  yShadow?: number;
  /** With neither of them, or both 0, it stands in a row with the others. */
  x?: number;
  y?: number;
  scale?: number;
  alpha?: number;
  hidden?: boolean;
  /** The alpha of a black veil over it. */
  tint?: number;
  repeat?: boolean;
  startFrame?: number;
  disableAnimation?: boolean;
}

/** One of an encounter's cast: any picture by its keys, or a creature by its species. */
export type IntroSpriteConfig = Looks & (SpriteKeys | { species: SpeciesId });

type Figure = Looks & SpriteKeys;

/** Where enemies stand: higher up, the platform would end before their feet, and the screen before their heads. */
export const GROUND_Y = 84;
/** The middle of the platform, and the width of the row on it. */
const MIDDLE = 4;
const ROW_WIDTH = 80;
const FRAME_RATE = 10;
const SPARKLE_DELAY_MS = 500;

/** The people, creatures and things of an encounter, on the enemy's platform. */
export class MysteryEncounterIntroVisuals extends Phaser.GameObjects.Container {
  readonly encounter: MysteryEncounter;
  readonly enterFromRight: boolean;
  readonly spriteConfigs: Figure[];
  readonly shinySparkleSprites: { sprite: Sprite; variant: Variant }[] = [];
  /** Each figure with the twin over it that takes its tint. */
  readonly #pairs: [sprite: Sprite, tintSprite: Sprite][];

  constructor(encounter: MysteryEncounter) {
    super(globalScene, -72, GROUND_Y);
    this.encounter = encounter;
    this.enterFromRight = encounter.enterIntroVisualsFromRight;
    this.spriteConfigs = encounter.spriteConfigs.map(toFigure);
    this.#pairs = this.spriteConfigs.map((figure) => {
      const [x, y] = placeOf(figure, this.spriteConfigs);
      if (figure.isCritter && figure.isShiny) {
        const sprite = globalScene.add.sprite(x, y, "shiny").setOrigin(0.5, 1).setVisible(false);
        this.shinySparkleSprites.push({ sprite, variant: figure.variant ?? 0 });
      }
      return [createSprite(figure, x, y), createSprite({ ...figure, hasShadow: false, hidden: true }, x, y)];
    });
    const sparkles = globalScene.add.container(
      0,
      0,
      this.shinySparkleSprites.map(({ sprite }) => sprite),
    );
    this.add([...this.#pairs.flat(), sparkles]);
  }

  async loadAssets(): Promise<void> {
    const colors = this.spriteConfigs.map(queueFiles);
    await untilLoaded();
    for (const { spriteKey } of this.spriteConfigs.filter(({ isItem }) => !isItem)) {
      createNumberedAnimation(spriteKey, FRAME_RATE);
    }
    await Promise.all(colors);
  }

  /** Once the pictures are there. */
  initSprite(): void {
    this.spriteConfigs.forEach(({ spriteKey, isItem, tint }, i) => {
      const pair = this.getSpriteAtIndex(i);
      for (const sprite of pair) {
        const frame = isItem ? spriteKey : "0001.png";
        if (sprite.setTexture(isItem ? "items" : spriteKey).texture.has(frame)) {
          sprite.setFrame(frame);
        }
      }
      if (tint) {
        this.tint(pair[1], 0, tint);
      }
    });
  }

  playAnim(): void {
    this.spriteConfigs.forEach(({ spriteKey: key, isItem, disableAnimation, repeat, startFrame = 0 }, i) => {
      if (!isItem && !disableAnimation) {
        const frames = globalScene.anims.get(key)?.frames.length || 1;
        tryPlaySprite(...this.getSpriteAtIndex(i), { key, repeat: repeat ? -1 : 0, startFrame: startFrame % frames });
      }
    });
  }

  playShinySparkles(): void {
    for (const { sprite, variant } of this.shinySparkleSprites) {
      globalScene.time.delayedCall(SPARKLE_DELAY_MS, () => sprite.active && doShinySparkleAnim(sprite, variant));
    }
  }

  getSpriteAtIndex(index: number): [sprite: Sprite, tintSprite: Sprite] {
    return this.#pairs[index]!;
  }

  getSprites(): Sprite[] {
    return this.#pairs.map(([sprite]) => sprite);
  }

  getTintSprites(): Sprite[] {
    return this.#pairs.map(([, sprite]) => sprite);
  }

  tint(sprite: Sprite, color: number, alpha?: number, duration?: number, ease?: string): void {
    tintSprite(sprite, color, alpha, duration, ease);
  }

  untint(sprite: Sprite, duration?: number, ease?: string): void {
    untintSprite(sprite, duration, ease);
  }

  /** Also shows those who began hidden. */
  override setVisible(visible: boolean): this {
    this.getSprites().forEach((sprite) => sprite.setVisible(visible));
    return super.setVisible(visible);
  }
}

function toFigure(config: IntroSpriteConfig): Figure {
  return "species" in config
    ? {
        ...config,
        ...getSpriteKeysFromSpecies(config.species, false, 0, config.isShiny, config.variant),
        isCritter: true,
      }
    : { ...config };
}

function placeOf(figure: Figure, cast: Figure[]): [x: number, y: number] {
  const [homeX, homeY] = figure.isItem ? [-19, 2] : [0, 0];
  if (figure.x || figure.y) {
    return [figure.x ? MIDDLE + figure.x : homeX, homeY + (figure.y ?? 0)];
  }
  const row = cast.filter(({ x, y }) => !x && !y);
  const spacing = Math.round(ROW_WIDTH / row.length);
  return [MIDDLE - ROW_WIDTH / 2 + (row.indexOf(figure) + 0.5) * spacing, homeY];
}

function createSprite(figure: Figure, x: number, y: number): Sprite {
  const { spriteKey, isCritter, isShiny, variant = 0 } = figure;
  const sprite = globalScene.addFieldSprite(x, y, figure.isItem ? "items" : spriteKey);
  useCritterPipeline(sprite, {
    tone: [0, 0, 0, 0],
    hasShadow: !!figure.hasShadow,
    yShadowOffset: figure.yShadow ?? 0,
    ignoreOverride: false,
    lucaraColor: null,
    isLucaralized: false,
    ...(isCritter && isShiny && { spriteKey, shiny: true, variant }),
  });
  return sprite
    .setOrigin(0.5, 1)
    .setScale(figure.scale ?? 1)
    .setAlpha(figure.alpha ?? 1)
    .setVisible(!figure.hidden);
}

/** Answers the loading of a shiny creature's colours, which goes its own way. */
async function queueFiles({ spriteKey, fileRoot, isCritter, isItem, isShiny, variant = 0 }: Figure): Promise<void> {
  if (!isCritter) {
    globalScene.loadAtlas(isItem ? "items" : spriteKey, isItem ? "" : fileRoot);
    return;
  }
  globalScene.loadCritterAtlas(spriteKey, fileRoot);
  if (isShiny) {
    await globalScene.loadCritterVariantAssets(spriteKey, fileRoot.replace(/^variant\/|_[1-3]$/g, ""), variant);
  }
}
