import Phaser from "phaser";
import { BiomeId } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { randSeedInt } from "../core/random";

const WITHOUT_PROPS = new Set([
  BiomeId.TOWN,
  BiomeId.PLAINS,
  BiomeId.GRASS,
  BiomeId.TALL_GRASS,
  BiomeId.FOREST,
  BiomeId.SEA,
  BiomeId.SWAMP,
  BiomeId.DOJO,
  BiomeId.SPACE,
  BiomeId.SLUM,
]);

/** Names the biome's pictures. */
export const getBiomeKey = (biome: BiomeId): string => BiomeId[biome].toLowerCase();

export const getBiomeHasProps = (biome: BiomeId): boolean => !WITHOUT_PROPS.has(biome);

/** The ground under one side, with the props that stand on the enemy's. */
export class ArenaBase extends Phaser.GameObjects.Container {
  readonly player: boolean;
  readonly base: Phaser.GameObjects.Sprite;
  readonly props: Phaser.GameObjects.Sprite[];
  biome?: BiomeId;

  constructor(player: boolean) {
    super(globalScene, 0, 0);
    this.player = player;
    this.base = globalScene.addFieldSprite(0, 0, "town_a", { terrainColorRatio: 1 }).setOrigin(0);
    this.props = player
      ? []
      : Array.from({ length: 3 }, () =>
          globalScene.addFieldSprite(0, 0, "town_b", { terrainColorRatio: 1 }).setOrigin(0).setVisible(false),
        );
  }

  setBiome(biome: BiomeId): void {
    const key = getBiomeKey(biome);
    if (biome !== this.biome) {
      show(this.base, `${key}_${this.player ? "a" : "b"}`);
      this.add(this.base);
      this.biome = biome;
    }
    if (!this.player) {
      this.#chooseProps(biome, key);
    }
  }

  /** The wave's seed decides, so a wave that is set up again looks the same. */
  #chooseProps(biome: BiomeId, key: string): void {
    const hasProps = getBiomeHasProps(biome);
    let shown = 0;
    const choose = (): void => void (shown = hasProps ? randSeedInt(8) : 0);
    globalScene.executeWithSeedOffset(choose, globalScene.currentBattle?.waveIndex ?? 0, globalScene.waveSeed);
    this.props.forEach((prop, i) => {
      show(prop, hasProps ? `${key}_b_${i + 1}` : `${key}_b`);
      prop.setVisible((shown & (1 << i)) !== 0);
      this.add(prop);
    });
  }
}

/** A few platforms and props are atlases of frames: those move. */
function show(sprite: Phaser.GameObjects.Sprite, key: string): void {
  sprite.setTexture(key);
  const frames = sprite.texture.getFrameNames();
  if (frames.length <= 1) {
    sprite.stop();
    return;
  }
  if (!globalScene.anims.exists(key)) {
    const names = { zeroPad: 4, suffix: ".png", start: 1, end: frames.length };
    globalScene.anims.create({
      key,
      frames: globalScene.anims.generateFrameNames(key, names),
      frameRate: 12,
      repeat: -1,
    });
  }
  sprite.play(key);
}
