import Phaser from "phaser";
import { TerrainType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { useLeanTint } from "../../../core/rendering/lean-quads";
import { fieldFx } from "../../../core/rendering/sprite-fx";
import { getTerrainColor } from "../../../field/arena/terrain-texts";
import { getTimeTint } from "./time-tint";

type RenderNodeManager = Phaser.Renderer.WebGL.RenderNodes.RenderNodeManager;
type Sprite = Phaser.GameObjects.Sprite;

/** Tells the pipeline which sprite its next quad belongs to. */
export class SpriteSubmitter extends Phaser.Renderer.WebGL.RenderNodes.SubmitterQuad {
  constructor(manager: RenderNodeManager) {
    super(manager, { name: "SpriteSubmitter", role: "Submitter", batchHandler: "BatchHandler" });
  }

  override run(...args: Parameters<Phaser.Renderer.WebGL.RenderNodes.SubmitterQuad["run"]>): void {
    const sprite = args[1] as Sprite;
    const { BatchHandler: pipeline } = sprite.customRenderNodes as { BatchHandler: FieldSpritePipeline };
    pipeline.sprite = sprite;
    super.run(...args);
  }
}

/** GLSL for what happens to a sprite's colour before and after the engine's own tint. */
interface Fragment {
  header: string;
  beforeTint?: string;
  afterTint: string;
}

/** Draws the field in the light of the hour and its ground in the terrain's hue. Each sprite is a batch of its own. */
export class FieldSpritePipeline extends Phaser.Renderer.WebGL.RenderNodes.BatchHandlerQuad {
  sprite!: Sprite;
  /** How much of the hour's colour and darkness a sprite takes on. */
  protected timeTintShare = 1;

  constructor(manager: RenderNodeManager, name = "FieldSprite", fragment = FIELD) {
    super(manager, { name, instancesPerBatch: 1 } as Phaser.Types.Renderer.WebGL.RenderNodes.BatchHandlerConfig);
    const { programManager } = this;
    const { header, beforeTint, afterTint } = fragment;
    const additions = {
      outVariables: "varying vec2 outPosition;",
      vertexProcess: "outPosition = inPosition;",
      fragmentHeader: BLENDING + header,
      fragmentProcess: beforeTint ?? "",
    };
    programManager.addAddition({ name: `${name}Colors`, additions }, programManager.getAdditionIndex("Tint"));
    programManager.addAddition({ name: `${name}Light`, additions: { fragmentProcess: afterTint } });
    useLeanTint(this);
  }

  /** What a sprite does not need is left out of its shader: without a graphics card, a branch not taken costs as much. */
  protected setFeature(feature: string, isNeeded: boolean): boolean {
    this.programManager[isNeeded ? "addFeature" : "removeFeature"](feature);
    return isNeeded;
  }

  override setupUniforms(context: Phaser.Renderer.WebGL.DrawingContext): void {
    super.setupUniforms(context);
    const share = fieldFx(this.sprite).ignoreTimeTint ? 0 : this.timeTintShare;
    const light = getTimeTint().map((channel) => (channel - 0.5) * 2 * share);
    // Hard light: a dark tint takes from the colour, a bright one from what it lacks to white.
    this.programManager.setUniform(
      "uLightFactor",
      light.map((channel) => 1 - Math.abs(channel)),
    );
    this.programManager.setUniform(
      "uLightOffset",
      light.map((channel) => Math.max(channel, 0)),
    );
    this.setupSpriteUniforms();
  }

  protected setupSpriteUniforms(): void {
    const { terrainColorRatio } = fieldFx(this.sprite);
    const [red, green, blue] = getTerrainColor(globalScene.arena?.terrain?.terrainType ?? TerrainType.NONE);
    if (this.setFeature("TERRAIN", terrainColorRatio > 0 && red + green + blue > 0)) {
      this.programManager.setUniform("uTerrainColor", [red / 255, green / 255, blue / 255]);
      this.programManager.setUniform("uTerrainColorRatio", terrainColorRatio);
    }
  }
}

const BLENDING = `
uniform vec3 uLightFactor;
uniform vec3 uLightOffset;

vec3 overlay(vec3 base, vec3 blend) {
  return mix(2.0 * base * blend, 1.0 - 2.0 * (1.0 - base) * (1.0 - blend), step(0.5, base));
}

float lowest(vec3 color) {
  return min(color.r, min(color.g, color.b));
}

float highest(vec3 color) {
  return max(color.r, max(color.g, color.b));
}

// The hue of one colour with the saturation and lightness of another. Gray has no hue to give.
vec3 withHue(vec3 color, vec3 hue) {
  float range = highest(hue) - lowest(hue);
  if (range < 0.001) {
    return color;
  }
  vec3 pure = (hue - lowest(hue)) / range;
  return (highest(color) + lowest(color)) / 2.0 + (highest(color) - lowest(color)) * (pure - 0.5);
}

// Takes and gives a colour that is multiplied by its alpha.
vec3 atThisHour(vec4 color) {
  return color.rgb * uLightFactor + uLightOffset * color.a;
}
`;

const FIELD: Fragment = {
  header: `
uniform vec3 uTerrainColor;
uniform float uTerrainColorRatio;
`,
  afterTint: `
fragColor.rgb = atThisHour(fragColor);
#ifdef FEATURE_TERRAIN
// The engine's texture coordinates start at the bottom.
if (outTexCoord.y < uTerrainColorRatio) {
  fragColor.rgb = withHue(fragColor.rgb, uTerrainColor);
}
#endif
`,
};
